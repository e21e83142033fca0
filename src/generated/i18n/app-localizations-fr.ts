/*
 * Supplies the French wording of the app as one object literal that the compiler checks against
 * the Messages type. Fixed wording is held as plain strings, while texts that carry run-time
 * values are arrow functions that build a new string on each call, so nothing is cached between
 * calls. Seven of the functions hand their number to a plural helper created once at load. The
 * others use a template literal with no rounding, digit grouping or unit conversion, so callers
 * must pass values ready for display. Three constants placed ahead of the object hold wording that
 * several keys share.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Created once while the module loads and shared by the seven entries that inflect for number. A
 * call site passes the number plus two finished sentences, so both templates are evaluated and one
 * of them is used. The number is interpolated in the singular form too instead of a written 1,
 * which matters because French also uses the singular for zero: 0 fichier, 1 fichier, 2 fichiers.
 */
const plural = pluralFor('fr');

/**
 * Read by three keys: the event queue title, the Halloween tab and the Halloween activity title. A
 * change here renames the mode in those three places together. The constant has to stay above the
 * object, because the literal reads it while the module loads and a const cannot be read before
 * its declaration has run.
 */
const darkDuel = 'Duel des ténèbres';
/**
 * Shared in the same way by the queue title, the Halloween tab and the activity title of the race.
 * The texts shown during the race itself, such as hellRaceStart and hellRaceEliminated, are
 * written out separately and do not follow a change made here.
 */
const hellRace = 'Course infernale';
/**
 * Closing text of six finished descriptions: the whole event, Halloween night, witching hours,
 * family wars, the duel and the race. To give one activity its own ending, replace the reference
 * at its key, since an edit here changes the six together. The wording promises a return next
 * year, so it fits yearly events. The curly apostrophes need no escape in a single-quoted literal,
 * whereas a straight one would end the string.
 */
const eventFinished = 'C’était génial ! On remet ça l’année prochaine';

// The blanks before ! ? : ; % and inside « » are no-break spaces.
export const fr: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Une erreur est survenue',
  networkErrorMessageServiceUnavailable: 'Service momentanément indisponible, réessayez plus tard',
  networkErrorMessageDataFormat: 'Erreur de lecture des données',
  networkErrorMessageCertificate: 'Problème de certificat SSL',
  networkErrorMessageConnection: 'Problème de connexion',
  errorMessageAuth: 'Erreur d’authentification',
  facebookLoginNoAccessToken:
    'Échec de la connexion avec Facebook : aucun jeton d’accès reçu. Veuillez réessayer.',
  facebookLoginNotAvailable: 'La connexion avec Facebook n’est pas disponible sur cet appareil.',
  facebookLoginOperationInProgress: 'Connexion avec Facebook déjà en cours. Veuillez patienter.',
  facebookLoginError:
    'Échec de la connexion avec Facebook. Réessayez ou choisissez un autre mode de connexion.',
  googleSignInGenericError:
    'La connexion avec Google a rencontré un problème. Réessayez ou choisissez un autre mode de connexion.',
  googleSignInNetworkError:
    'Impossible de se connecter avec Google à cause d’un problème de réseau. Vérifiez votre connexion Internet et réessayez.',
  googleNoIdTokenError:
    'La connexion avec Google n’a pas abouti. Réessayez ou choisissez un autre mode de connexion.',
  googleUserMismatchError:
    'Ce compte Google n’est pas celui que vous utilisiez jusqu’ici. Connectez-vous avec le compte d’origine ou choisissez un autre mode de connexion.',
  googleUiUnavailableError:
    'Impossible d’afficher l’écran de connexion Google. Relancez l’application et réessayez.',
  googleClientConfigError:
    'La connexion avec Google est momentanément indisponible à cause d’un problème de configuration. Réessayez plus tard ou choisissez un autre mode de connexion.',
  errorMessageAlreadyExist: 'Un personnage porte déjà ce nom sur ce serveur',
  errorMessageBanned:
    'Votre compte semble avoir été banni pour non-respect des exigences de sécurité. L’accès est restreint afin de protéger les données et la stabilité de l’application. Suivez les étapes recommandées pour régler le problème ou adressez-vous à des spécialistes',
  errorMessageEmailRequired:
    'Ce mode de connexion exige un compte Facebook avec une adresse e-mail. Ajoutez-en une dans les paramètres de Facebook ou connectez-vous autrement',

  // Words shared by many dialogs
  errorOccurred: 'Une erreur est survenue',
  confirmAction: 'OK',
  retry: 'Réessayer',
  retryAction: 'Réessayer',
  tryAgain: 'Réessayer',
  later: 'Plus tard',
  update: 'Mettre à jour',
  closeApp: 'Fermer l’application',
  loading: 'Chargement…',
  done: 'Terminé',

  // Splash
  splashStatusCompatibilityCheck: 'Vérification de la compatibilité...',
  splashStatusResourcesSetup: 'Configuration des ressources...',
  splashStatusPermissionsCheck: 'Vérification des autorisations...',
  splashStatusUpdatesCheck: 'Recherche de mises à jour...',
  appUpdateDownloading: 'Téléchargement de la mise à jour',
  downloadCompleted: 'Téléchargé',
  gameLoading: 'Chargement du jeu',
  apkValidationError: 'Impossible de vérifier le fichier APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno ne dort jamais',
  splashNotificationPermissionDescription:
    'Activez les notifications pour ne rater aucun événement important !',
  splashNotificationPermissionTurnOn: 'Activer',

  // Application update
  newVersionAvailable: 'Nouvelle version disponible',
  newVersionDesc: 'Mettez l’application à jour pour profiter des nouveautés et des améliorations.',
  updateRequired: 'Mise à jour requise',
  updateRequiredDesc:
    'Votre version de l’application est trop ancienne. Installez la dernière version pour continuer.',
  errorUpdateInstall: 'Échec de l’installation de la mise à jour',
  updateManually: 'Mise à jour manuelle',

  // Not enough storage
  insufficientStorageTitle: 'Espace insuffisant',
  // The required size comes first and the free space second. The text adds no unit, so both must
  // arrive formatted: '2 Go' and '500 Mo' give "Requis : 2 Go", a line break, then "Disponible :
  // 500 Mo".
  insufficientStorageDescription: (required, available) =>
    `Requis : ${required}\nDisponible : ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Choisissez la version de l’APK',
  apkVersionSelectFetchError:
    'Impossible de récupérer la liste des versions disponibles.\nRéessayer ?',

  // Main screen
  accountVerification: 'Vérification du compte…',
  fileVerificationProcess: 'Vérification des fichiers…',
  gameStart: 'JOUER',
  accountSwitch: 'Changer de compte',
  maintenanceBanner: 'Mise à jour du jeu en cours',
  uid: 'UID',
  uidCopiedToBuffer: 'UID copié',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Accès indisponible',
  gameAccessDeniedDefault: 'L’accès est momentanément indisponible',
  gameIntegrityError: 'Intégrité du jeu compromise',
  gameIntegrityErrorDescription:
    'Des fichiers du jeu ont été modifiés. Par sécurité, le jeu va se fermer.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Pas assez de ${currency}`,
  // The currency name lands directly after "de", and a template cannot shorten that to d’ before a
  // vowel. Names that start with a consonant, such as Velno Coins or réals, read correctly here.
  shopInsufficientFundsDescription: (currency) => `Aller recharger votre solde de ${currency} ?`,
  shopInsufficientFundsAction: 'Y aller',
  // Two currency names are taken because what the buyer lacks and what has to be recharged may
  // differ: ('Velno Gems', 40, 'Velno Coins') reports missing gems and offers to top up coins. The
  // asterisks and tildes are ordinary characters of the returned string, so whatever displays it
  // has to expect them around the first name and the amount.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Vous n’avez pas assez de *${currency}* (~${amount}~) pour cet achat. Aller recharger votre solde de ${topUp} ?`,

  // Text fields and load errors
  clearButtonTooltip: 'Effacer',
  dialogTextFieldHint: 'Saisissez un texte...',
  dataLoadError: 'Échec du chargement des données',

  // Sign-in
  googleLogin: 'Continuer avec Google',
  facebookLogin: 'Continuer avec Facebook',
  guestLogin: 'Jouer en invité',
  termsConfirmation: 'J’accepte :',
  licenseAgreement: 'Contrat de licence',
  privacyPolicy: 'Politique de confidentialité',
  acceptTermsRequired:
    'Acceptez le contrat de licence et la politique de confidentialité avant de vous connecter',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Compte Google requis',
  googleNoCredentialDescription:
    'Pour vous connecter avec Google, ajoutez un compte Google à votre appareil et activez « Invites de connexion » dans les paramètres de ce compte. Vous pouvez ouvrir les paramètres pour vérifier.',
  googleNoCredentialOpenSettings: 'Paramètres',
  googlePlayServicesTitle: 'Mettez à jour les services Google Play',
  googlePlayServicesDescription:
    'La connexion avec Google passe par les services Google Play. Mettez-les à jour et réessayez.',
  googlePlayServicesUpdateAction: 'Mettre à jour',

  // Server choice
  serverSelection: 'Choisissez un serveur',
  currentServer: 'Serveur actuel',
  chooseServer: 'Choisir un serveur',
  noCharacterOnThisServer: 'Vous n’avez pas encore de personnage sur ce serveur',
  characterOnServer: 'Personnage sur le serveur',
  name: 'Nom',
  property: 'Patrimoine',
  realEstate: 'Immobilier',
  auto: 'Véhicules',

  // Main server
  mainServer: 'Serveur principal',
  primaryServerDescription:
    'Vous recevez ici vos récompenses quotidiennes. Les notifications d’événements viennent aussi d’ici',
  primaryServerCharacterRequirement:
    'Il vous faut un personnage sur ce serveur pour en faire le serveur principal',
  primaryServerAutoAssignedTooltip:
    'Votre serveur actuel est automatiquement devenu votre serveur principal. Vous y recevrez vos récompenses quotidiennes, et les notifications d’événements en viendront.\n\n  Vous pouvez choisir vous-même un autre serveur principal.',

  // Server list
  serverMaintenance: 'Maintenance technique',
  serverListLoading: 'Chargement des serveurs…',

  // Character creation
  characterCreation: 'Création du personnage',
  characterDataTitle: 'Identité du personnage',
  characterFirstNamePlaceholder: 'Entrez un prénom',
  characterLastNamePlaceholder: 'Entrez un nom',
  characterCreateAction: 'Créer',
  characterNameGeneration: 'Recherche d’un nom…',
  characterCreationProcess: 'Création du personnage…',
  characterNameInvalidNotification: 'Entrez un prénom et un nom valides',

  // Name rules
  characterNameRuleCharacters: 'Caractères autorisés : [A-Z] [a-z] ;',
  // Both bounds are inclusive as worded: 2 and 15 give "De 2 à 15 caractères ;". The closing
  // semicolon is there because the rule is one item of a list, like the rule on permitted
  // characters before it and the total length after it.
  characterNameRuleLength: (min, max) => `De ${min} à ${max} caractères ;`,
  // Limit on first and last name together, separate from the per-field range. Two names can each
  // respect the range and still break this rule: with 15 per field and 20 in total, 12 + 12 = 24
  // is too long.
  characterNameRuleTotalLength: (max) => `Prénom + nom : ${max} caractères maximum ;`,
  characterNameRuleNoDigits: 'Les chiffres sont interdits',
  characterNameRuleNotEmpty: 'Le champ ne peut pas être vide',

  // Tutorial offer
  gameStartTutorialTitle: 'Suivre le tutoriel',
  gameStartTutorialDescription:
    'Découvrez les bases de la vie à Velno : déplacements, véhicules, inventaire et premiers moyens de gagner de l’argent. Quelques minutes suffisent.',
  gameStartTutorialAction: 'Suivre le tutoriel',
  gameStartUpdatedTutorialTitle: 'Le tutoriel fait peau neuve',
  gameStartUpdatedTutorialDescription:
    'Nous avons revu le tutoriel : il est plus captivant et plus utile. Envie de réviser les bases ?',
  gameStartResumeTutorialTitle: 'Reprendre le tutoriel ?',
  gameStartResumeTutorialDescription:
    'Vous n’avez pas terminé le tutoriel. Reprenez là où vous en étiez.',
  gameStartResumeTutorialAction: 'Reprendre',
  gameStartSkipTutorialAction: 'Passer',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Téléchargement des fichiers : ${percent} %`,
  fetchingFileHashes: 'Chargement de la liste des fichiers…',
  // The percentage is expected on a scale of 0 to 100 and already rounded. 42 gives "42 %", while
  // a fraction such as 0.42 would be shown as "0.42 %" because nothing is multiplied here.
  verifyingFilesProgress: (percent) => `Vérification des fichiers : ${percent} %`,
  // Unlike gameStartDownloadingFiles, which starts with the same words, this entry adds no percent
  // sign. Its argument is free text that must be complete in itself, for example a string of the
  // kind downloadProgress returns.
  downloadingFilesStatus: (progress) => `Téléchargement des fichiers : ${progress}`,
  // Amounts and speed need their units before they get here: '120 Mo', '480 Mo' and '5 Mo/s'
  // become "120 Mo sur 480 Mo (5 Mo/s)". The part already fetched comes before the total.
  downloadProgress: (downloaded, total, speed) => `${downloaded} sur ${total} (${speed})`,
  almostReady: 'C’est presque prêt…',
  extendedLoadingInfo:
    'Le chargement n’est long qu’au premier lancement et lors des grosses mises à jour. Ensuite, ça ira plus vite.',

  // Selling points shown while downloading
  loadingUsp1:
    'Des petits boulots de rue à l’empire financier : écrivez votre propre success story !',
  loadingUsp2:
    'Nouez des alliances solides ou montez votre propre gang. À Velno, la loyauté est votre meilleure arme.',
  loadingUsp3:
    'Affichez votre style ! Personnalisez tout, du look de votre personnage aux jantes de votre supercar.',
  loadingUsp4:
    'Courses-poursuites explosives et coups à haut risque : Velno ne dort jamais, et l’action non plus !',
  loadingUsp5:
    'Choisissez votre voie : faites respecter la loi dans la police, sauvez des vies à l’hôpital ou régnez sur la pègre.',
  loadingUsp6:
    'Bâtissez votre empire ! Offrez-vous des villas de luxe et remplissez votre garage des bolides les plus rapides.',
  loadingUsp7:
    'Explorez un monde ouvert immense et vibrant, avec une âme et une énergie bien à lui !',
  loadingUsp8:
    'Avec le chat vocal, faites-vous des amis, négociez vos affaires ou défiez vos rivaux en temps réel.',

  // Download notification
  downloadNotificationTitle: 'Téléchargement des fichiers du jeu',

  // Download errors
  fileListFetchError: 'Impossible de récupérer la liste des fichiers.\nRéessayer ?',
  downloadError:
    'Une erreur est survenue pendant le téléchargement.\n Télécharger les fichiers de mise à jour ?',
  verificationError: 'Une erreur est survenue pendant la vérification des fichiers.\nRéessayer ?',
  downloadInsufficientStorageError:
    'Il n’y a pas assez d’espace sur votre appareil. Libérez de la place et réessayez.',
  cacheCleanupError: 'Impossible de terminer la préparation des fichiers du jeu.\nRéessayer ?',
  cacheValidationError:
    'Les fichiers du jeu n’ont pas passé la vérification. Réessayez : nous téléchargerons la dernière version.',
  cacheValidationRestartHint: 'Si l’erreur persiste, relancez l’application.',
  // The label-and-colon form keeps the noun independent of the numbers, so no plural call is
  // needed. The failures come first and the whole set second: 3 and 40 read "Fichiers non
  // téléchargés : 3 sur 40".
  downloadFailedFiles: (failed, total) => `Fichiers non téléchargés : ${failed} sur ${total}`,
  // Noun and verb both change with the count, from "fichier n’a" to "fichiers n’ont", which is why
  // two whole sentences are supplied and not a suffix. A count of 1 reads "1 fichier n’a pas passé
  // la vérification", a count of 3 reads "3 fichiers n’ont pas passé la vérification".
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} fichier n’a pas passé la vérification`,
      other: `${count} fichiers n’ont pas passé la vérification`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Achat momentanément indisponible, réessayez plus tard',
  gpsActivated: 'GPS\nACTIVÉ',
  greenZone: 'ZONE\nVERTE',
  actionPromptLine1: 'Appuyez',
  actionPromptLine2: 'pour voir\nles actions',

  // Actions menu
  actions: 'Actions',
  store: 'Boutique',
  inventory: 'Inventaire',
  navigator: 'GPS',
  animations: 'Animations',
  family: 'Famille',
  playersList: 'Joueurs',
  report: 'Signaler',
  promocode: 'Code promo',
  openSettings: 'Paramètres',
  termsOfService: 'Conditions d’utilisation',
  removeAccount: 'Supprimer le compte',

  // Chat
  chatMessagePlaceholder: 'Votre message…',

  // Saved phrases
  binder: 'Modèles de messages',
  binderDescription:
    'Appuyez sur « Ajouter » pour créer un modèle. Appuyez longuement sur un message pour le supprimer. Balayez-le vers la droite pour choisir une couleur.',
  binderAdd: 'Ajouter +',
  removed: 'Supprimé',
  binderNewTemplateTitle: 'Nouveau modèle',
  binderInputDescription: 'Vous pouvez envoyer plusieurs messages d’un coup\nSéparez-les par « ; »',
  binderInputPlaceholder: 'Votre texte…',
  chooseColor: 'Choisissez une couleur',
  choose: 'Choisir',

  // Player list
  searchPlayer: 'Chercher un joueur',
  id: 'ID',
  nickname: 'Pseudo',
  level: 'Niveau',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Encore ${minutes} min ${seconds} s`,
  // The caller splits the duration first: 135 minutes left are passed as 2 and 15 and read "Encore
  // 2 h 15 min". Values are not padded or carried over, so 90 minutes passed as 0 and 90 would be
  // shown just so. Choosing between this entry and the minutes-and-seconds one also falls to the
  // caller.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Encore ${hours} h ${minutes} min`,

  // Event queue
  eventQueueTitle: 'File d’attente',
  // Expects an already translated title, such as the value of eventQueueDarkDuelTitle, then the
  // number of players who joined and the number of places: 3 of 10 reads "Duel des ténèbres :
  // 3/10".
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle} : ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Carte',

  // Rate us
  rateUsThanksForPlaying: 'Merci de jouer avec nous',
  rateUsLikeTheGame: 'Le jeu vous plaît ?\nDonnez-nous une note !',
  rateUsButton: 'NOTER',

  // Death screen
  deathUnconsciousTitle: 'Sans connaissance',
  deathUnconsciousCritical: 'Vous avez subi des dégâts critiques\nOn vous emmène à l’hôpital',
  deathUnconsciousAmbulanceMissed:
    'Les secours ne sont pas arrivés à temps.\nOn vous emmène gratuitement à l’hôpital',
  deathInfoCriticalWound:
    'Vous avez une *blessure critique*\nAppelez une ambulance ou allez à l’hôpital',
  deathInfoAmbulanceCalled:
    '*Vous avez appelé une ambulance.* Si les secours n’arrivent pas à temps, direction l’hôpital',
  deathActionCallAmbulance: 'Ambulance',
  deathActionHospital: 'Hôpital',
  deathRespawnAvailableIn: 'Disponible dans :',
  // The countdown follows the word "dans" and must be formatted beforehand, for example '0:45'. An
  // elapsed countdown gets no wording of its own, so the caller has to stop using this text once
  // the hospital is open.
  deathHospitalLockedToast: (countdown) => `Vous pourrez aller à l’hôpital dans ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'Les secours, mode d’emploi',
  deathInfoPopupAction: 'Compris !',
  deathInfoPopupIntro:
    'Vos blessures sont graves et vous ne pouvez plus bouger.\nDeux options s’offrent à vous :',
  deathInfoPopupAmbulanceTitle: 'Appeler une ambulance :',
  deathInfoPopupAmbulanceSignal: 'L’équipe médicale recevra votre signal.',
  deathInfoPopupAmbulanceTimeout:
    'Si les médecins ne vous soignent pas dans les *5 minutes*, on vous emmènera gratuitement à l’hôpital.',
  deathInfoPopupHospitalTitle: 'Aller à l’hôpital :',
  deathInfoPopupHospitalSurrender: 'Vous pouvez renoncer à attendre les médecins.',
  deathInfoPopupHospitalTransfer:
    'Dans *1 minute*, on vous emmènera à l’hôpital pour ~50R$~ et vous commencerez à vous rétablir.',

  // Spawn selection
  spawnTitle: 'Où voulez-vous apparaître ?',
  spawnLocationLastPosition: 'Dernière position',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Gare',
  spawnLocationHouse: 'Maison',
  spawnLocationHotel: 'Hôtel',
  spawnLocationFamilyHouse: 'Maison de la famille',
  spawnLocationOrgBase: 'QG de l’organisation',
  spawnRequirementLastPosition: 'Plus de 15 minutes se sont écoulées',
  spawnRequirementHouse: 'Il vous faut un bien immobilier',
  spawnRequirementHotel: 'Il vous faut une chambre d’hôtel',
  spawnRequirementFamilyHouse: 'Vous devez faire partie d’une famille',
  spawnRequirementOrgBase: 'Vous devez faire partie d’une organisation',
  spawnButtonConfirm: 'Confirmer',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Salut ! Alors, nouvelle ville, nouvelle vie ? Bienvenue à Velno ! J’ai du mal à croire qu’on va enfin se voir en vrai !',

  // Tutorial cards
  ftueDemoSpotlight: 'Appuyez sur le bouton en surbrillance',
  ftueMovementHint: 'Utilisez la zone de gauche <accent>pour vous déplacer</accent>',
  ftueDemoHighlightOval: 'Le pointeur ovale couvre une zone plus large',
  ftueCameraRotationHint: 'Utilisez la zone de droite <accent>pour tourner la caméra</accent>',
  ftueRunAndJumpHint:
    'Maintenez pour <accent>accélérer</accent>, appuyez deux fois pour <accent>sauter</accent>',
  ftueScooterAccelerationHint: 'Appuyez pour <accent>accélérer</accent>',
  ftueScooterBrakeHint: 'Appuyez pour <accent>freiner</accent> ou <accent>reculer</accent>',
  ftueVehicleExitHint: 'Appuyez pour <accent>sortir du véhicule</accent>',
  ftueDemoTipCard: 'La carte d’astuce s’agrandit en hauteur quand le texte est long',
  ftueDemoCharacterMessage: 'Hé ! Voilà comment je vais te guider dans la ville.',
  ftueQuestWidgetHint: 'Votre <accent>objectif en cours</accent> s’affiche ici',
  ftuePhoneNavigatorHint: 'Ouvrez le <accent>GPS</accent> sur votre téléphone',
  ftueNavigatorRouteHint: 'Avec le GPS, <accent>tracez un itinéraire</accent>',
  ftueShopOpenHint: 'Ouvrez la <accent>boutique</accent>',
  ftueFreeCaseShopOpenHint: 'Une caisse gratuite vous attend dans la boutique !',
  ftueCasesSectionHint: 'Allez dans la section des <accent>caisses</accent>',
  ftueCaseOpenHint: 'Appuyez pour ouvrir une <accent>caisse</accent>',
  ftueCaseStorageHint: 'Retrouvez vos récompenses dans l’<accent>entrepôt</accent>',
  ftueVehicleRepairHint: 'Appuyez pour <accent>interagir avec le véhicule</accent>',
  ftueHealthBarHint: 'Voici votre <accent>jauge de vie</accent>',
  ftueSatietyBarHint:
    'Voici votre <accent>jauge de faim</accent>. Quand elle tombe à 0, vous commencez à perdre de la <accent>vie</accent>',
  ftueInventoryOpenHint: 'Ouvrez l’<accent>inventaire</accent>',
  ftueInventoryItemSelectHint: 'Sélectionnez un <accent>objet</accent>',
  ftueInventoryItemUseHint: 'Utilisez l’<accent>objet</accent>',
  ftueCarDealerSelectHint: 'Choisissez votre <accent>voiture</accent>',
  ftueCarDealerColorHint: 'Appuyez pour <accent>choisir une couleur</accent>',
  ftueCarDealerBuyHint: 'C’est décidé ? Appuyez pour <accent>acheter le véhicule</accent>',
  ftueCrouchHint:
    'Appuyez deux fois pour vous <accent>accroupir</accent> ou vous <accent>relever</accent>',
  ftueGreenZoneHint:
    'Dans la <accent>zone verte</accent>, les joueurs ne peuvent pas se blesser entre eux.',
  ftueChatHint: 'Le <accent>chat</accent> sert à parler avec les autres joueurs',
  ftueVoiceChatHint: 'Le <accent>chat vocal</accent> sert à parler aux joueurs proches.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Fenêtre du tutoriel',
  ftueDemoPopupBody: 'Un panneau par-dessus l’écran assombri',

  // Jump and run
  ftueJumpRunTitle: 'SAUTER ET COURIR',
  ftueJumpRunDoubleTap: 'Appuyez deux fois sur le bouton pour <accent>sauter</accent>',
  ftueJumpRunHold: 'Maintenez le bouton pour vous mettre à <accent>courir</accent>',
  ftueJumpRunEnergy:
    'Courir consomme de l’énergie. Quand la jauge est pleine, arrêtez-vous pour souffler. Après une pause, vous pourrez repartir.',
  ftueJumpRunAction: 'COMPRIS !',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'FÉLICITATIONS !',
  ftueDailyCaseRewardSubtitle: 'TUTORIEL TERMINÉ : UNE RÉCOMPENSE VOUS ATTEND !',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'RÉCUPÉRER',

  // Tutorial videos
  ftueSkip: 'PASSER',
  ftueCinematicOutroLine1: 'Tu trouveras ton chemin, hein ?',
  ftueCinematicOutroLine2: 'Ne te perds pas !',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Passer le tutoriel ?',
  ftueSkipConfirmDescription:
    'Vous pourrez reprendre le tutoriel plus tard. Le défi correspondant vous attendra dans le menu des défis.',
  ftueSkipConfirmDescriptionHighlight: 'menu des défis',
  ftueSkipConfirmAction: 'Passer',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Cadeaux du jour',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Véhicules',
  menuSectionContacts: 'Contacts',
  menuSectionMessages: 'Messages',
  menuSectionOrganization: 'Organisation',
  menuSectionTruckerOrders: 'Routier',
  menuSectionCarTheft: 'Vol auto',
  menuSectionPlayersList: 'Joueurs',
  menuSectionPromo: 'Promo',
  support: 'Assistance',
  settings: 'PARAMÈTRES',

  // Wallet
  menuWalletTitle: 'Portefeuille',
  menuWalletChipsInfoTitle: 'Jetons',
  menuWalletChipsInfoDescription:
    'La monnaie de la maison de jeu « Fortuna », à acheter sur place. Il en faut pour participer aux jeux. Elle s’échange contre des réals',
  goToCasino: 'Au casino',

  // Level card
  menuLevelCardTitle: (level) => `Niveau : ${level}`,
  // Current experience comes before the amount the level requires, with the unit attached directly
  // to the second number: 350 and 1000 give "350/1000EXP". The season pass labels use XP as their
  // unit, so the two families of texts are not interchangeable.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Passer le tutoriel',
  hardTutorialActionUnavailable: 'Disponible un peu plus tard',

  // Settings
  controls: 'Commandes',
  game: 'Jeu',
  audio: 'Audio',
  display: 'Affichage',
  settingsAccountSection: 'Compte',
  restoreDefaults: 'RÉINITIALISER',

  // Settings: controls
  changeButtonPosition: 'POSITION DES BOUTONS',
  touchSteering: 'DIRECTION TACTILE',
  analogSensitivity: 'SENSIBILITÉ DU STICK',
  invertLook: 'INVERSER LA VUE',
  analogBikeSteering: 'STICK POUR LES MOTOS',
  autoClimb: 'ESCALADE AUTO',
  change: 'MODIFIER',

  // Settings: game
  targetingMode: 'MODE DE VISÉE',
  vehicleCameraHeight: 'HAUTEUR CAMÉRA VÉHICULE',
  maxFrameRate: 'FPS MAX',

  // Settings: audio
  sfx: 'SFX',
  music: 'Musique',

  // Settings: display
  brightness: 'LUMINOSITÉ',
  visualEffects: 'EFFETS VISUELS',
  resolution: 'RÉSOLUTION',
  drawDistance: 'DISTANCE D’AFFICHAGE',
  shadows: 'OMBRES',
  carReflections: 'REFLETS DES VOITURES',

  // Settings: value chips
  analogue: 'Stick',
  buttons: 'Boutons',
  low: 'Bas',
  medium: 'Moyen',
  high: 'Élevé',
  maximum: 'Maximum',
  off: 'NON',
  classic: 'Classique',
  additional: 'Enrichi',
  detailed: 'Détaillé',
  autopilot: 'Pilote auto',
  free: 'Libre',

  // Settings: account
  settingsAccountUid: (accountId) => `Compte : ${accountId}`,
  settingsAccountDeleteAction: 'Supprimer',
  settingsAccountLearnAction: 'Lire',
  settingsAccountWriteAction: 'Écrire',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Format à respecter : Name_Surname',
  shopInputRuleLatinLetters: 'Lettres latines uniquement',
  // States an inclusive upper bound. The noun is fixed in the plural, so the text presumes a limit
  // of at least 2.
  shopInputRuleMaxLength: (max) => `Longueur maximale : ${max} caractères`,
  shopInputRuleUnderscoreSpecial: 'Caractère spécial obligatoire : « _ »',
  shopInputRuleNoDigits: 'Les chiffres sont interdits',
  // Range for input that may hold characters of several kinds. Both ends are permitted lengths: 3
  // and 20 give "Longueur de 3 à 20 caractères". It has no closing semicolon, unlike the character
  // name rules further up.
  shopInputRuleLengthCharsRange: (min, max) => `Longueur de ${min} à ${max} caractères`,
  shopInputRuleDigitsOnly: 'Chiffres uniquement',
  // Counterpart of the previous range for numeric input, counting digits instead of characters. It
  // pairs naturally with shopInputRuleDigitsOnly; the numbers are lengths and not the smallest and
  // largest value, so 4 and 7 accept 1000 as well as 9999999.
  shopInputRuleLengthDigitsRange: (min, max) => `Longueur de ${min} à ${max} chiffres`,
  shopInputRuleNotStartWithZero: 'Ne peut pas commencer par 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Achetez un emplacement de véhicule supplémentaire.',
  shopSlotAutoBulletUnlimited: 'Le nombre d’emplacements est illimité.',
  // Caps a single purchase and not the total owned, which the bullet just above calls unlimited.
  // With a maximum of 10, a player who wants 15 slots needs two purchases.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Emplacements par achat : ${max} maximum.`,
  // Only the noun varies, yet whole sentences are passed so that each form can be read and edited
  // as a unit: "Vous avez 1 emplacement." against "Vous avez 4 emplacements.". No ceiling is
  // mentioned, in contrast with the bullet for business slots.
  shopSlotAutoBulletOwned: (count) =>
    plural(count, {
      one: `Vous avez ${count} emplacement.`,
      other: `Vous avez ${count} emplacements.`,
    }),
  shopSlotBusinessTitle: 'Achetez un emplacement d’entreprise.',
  // Business slots do have a ceiling, so ownership is shown as a fraction: 2 owned out of 5 gives
  // "Vous en avez : 2/5". The pronoun "en" stands in for the noun, which removes the need for a
  // plural form.
  shopSlotBusinessBulletOwned: (owned, max) => `Vous en avez : ${owned}/${max}`,
  // Expects the remainder and does not compute it. To agree with the line above it must come from
  // the same numbers: 2 owned out of 5 means 3 is passed here.
  shopSlotBusinessBulletCanBuy: (count) => `Vous pouvez encore en acheter : ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Voulez-vous acheter ce véhicule ?',
  shopDefaultDescriptionSkin: 'Voulez-vous acheter ce skin ?',
  shopDefaultDescriptionAccessory: 'Voulez-vous acheter cet accessoire ?',
  shopPurchaseCloseButton: 'Fermer',

  // Purchase confirmation
  shopConfirmTitle: 'Confirmation de l’achat',
  // The adjective agrees along with the noun, giving "1 emplacement d’entreprise supplémentaire"
  // and "2 emplacements d’entreprise supplémentaires". The complement "d’entreprise" stays
  // singular in both forms because it names the kind of slot.
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      one: `Acheter ${count} emplacement d’entreprise supplémentaire ?`,
      other: `Acheter ${count} emplacements d’entreprise supplémentaires ?`,
    }),
  // Same agreement as for business slots, with "de véhicule" left unchanged. The two questions
  // differ in that complement alone, so the caller must pick the key that matches the product
  // being bought.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      one: `Acheter ${count} emplacement de véhicule supplémentaire ?`,
      other: `Acheter ${count} emplacements de véhicule supplémentaires ?`,
    }),
  shopConfirmGender: 'Changer de genre ? Votre apparence sera alors réinitialisée.',
  // Receives the new name, not the current one, and inserts it without quotation marks or
  // trimming, so stray blanks around it would show in the question.
  shopConfirmFamilyName: (name) => `Renommer votre famille en ${name} ?`,
  // The nickname appears exactly as typed, underscore included: 'Ana_Costa' gives "Changer votre
  // pseudo en Ana_Costa ?". What the player confirms is therefore the literal value passed in.
  shopConfirmNickname: (name) => `Changer votre pseudo en ${name} ?`,
  // Digits are shown as they arrive, without grouping, so 123456 stays in one block. Any spacing
  // wanted for legibility has to be part of the argument.
  shopConfirmSimCard: (number) => `Passer au numéro de carte SIM ${number} ?`,
  // No article is placed before the name, so the text works whatever its gender. Price and
  // duration are absent as well: if the buyer should see the duration here, the name itself must
  // include it, as in 'VIP 30 jours'.
  shopConfirmVip: (name) => `Acheter ${name} ?`,
  freePrice: 'Gratuit',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Service momentanément indisponible, réessayez plus tard',
  shopPurchaseErrorSlotsMax: 'Vous avez déjà acheté le maximum d’emplacements.',
  shopPurchaseErrorPurchaseInProgress: 'Achat déjà en cours. Veuillez patienter.',
  shopPurchaseErrorNicknameInvalid: 'Ce pseudo ne respecte pas les règles.',
  shopPurchaseErrorFamilyNameInvalid: 'Le nom choisi pour la famille ne respecte pas les règles.',
  shopPurchaseErrorCantChangeFamilyName: 'Vous n’avez pas de famille ou vous ne la dirigez pas.',
  shopPurchaseErrorSimCardInvalid: 'Ce numéro de carte SIM ne respecte pas les règles.',
  shopPurchaseErrorSkuNotFound: 'Article introuvable',
  shopPurchaseErrorInsufficientFunds: 'Solde insuffisant pour cet achat.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Achat réussi',
  // The second sentence says the items are in the inventory, so this text fits when delivery went
  // there. Purchases that may end up in storage have separate entries below.
  shopPurchaseSuccessOffer: (title) =>
    `Vous avez acheté ''${title}'' ! Les objets sont dans votre inventaire.`,
  // The currency argument is the one paid with, since the thing bought is written into the
  // sentence as réals. Quantity comes first and price second: 5000, 50 and 'Velno Coins' describe
  // 5000 réals bought for 50 coins.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Vous avez acheté ${quantity} réals pour ''${price} ${currency}'' !`,
  // Here the currency argument names what was bought, the opposite of its role in the réals
  // message just above. No price is mentioned, so 500 and 'Velno Coins' announce 500 coins
  // received.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `Vous avez acheté ''${quantity} ${currency}'' !`,
  // For a vehicle that reached the inventory. The title is followed by a sentence calling it "le
  // véhicule", so the agreement does not depend on the model name.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Vous avez acheté ${title} ! Le véhicule est dans votre inventaire.`,
  // Alternative to the previous text for a player with no free vehicle slot: the purchase
  // succeeded, but the vehicle waits in storage. Choosing between the two requires knowing where
  // the item was delivered.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Vous avez acheté ${title} ! Faute d’emplacement libre, le véhicule vous attend dans l’entrepôt`,
  // Placing the title after a colon lets the sentence work for a skin or an accessory of either
  // gender, with no participle that must agree with it.
  shopPurchaseSuccessSkinsAccessories: (title) => `Acheté et ajouté à l’inventaire : « ${title} »`,
  // Narrower than the previous entry: the second sentence says "L’accessoire", so it suits
  // accessories delivered to the inventory and would misname a skin.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Vous avez acheté ${title} ! L’accessoire est dans votre inventaire.`,
  // Storage variant for accessories, giving a full inventory as the cause. The vehicle counterpart
  // gives missing slots as its cause instead, so the two are not interchangeable.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Vous avez acheté ${title}, mais l’inventaire est plein. L’accessoire vous attend dans l’entrepôt`,
  // Confirms the purchase and says nothing about whether the status is running. The wording for
  // activation and remaining time is held by the storageVip entries.
  shopPurchaseSuccessVip: (title) => `Félicitations ! Vous avez acheté ''${title}'' !`,
  shopPurchaseSuccessBusinessSlot: 'Vous avez reçu des emplacements d’entreprise supplémentaires.',
  shopPurchaseSuccessCarSlot: 'Vous avez reçu des emplacements de véhicule supplémentaires.',
  shopPurchaseSuccessGender: 'Votre personnage a changé de genre',
  // Written in the present with "désormais", so it belongs after the rename has taken effect and
  // takes the new name. Its matching question before the purchase is shopConfirmFamilyName.
  shopPurchaseSuccessFamilyName: (name) => `Votre famille s’appelle désormais ${name}`,
  // Takes the same value that shopConfirmNickname displayed, so question and confirmation show one
  // identical spelling when both are given the same argument.
  shopPurchaseSuccessNickname: (name) => `Votre pseudo est désormais ${name}`,
  // Follows the change of number, as the two texts above follow theirs. The value is inserted
  // ungrouped, the same as in shopConfirmSimCard.
  shopPurchaseSuccessSimCard: (number) => `Votre numéro de carte SIM est désormais ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Vos achats peuvent mettre jusqu’à 5 minutes à arriver',

  // Purchase overlays
  shopPurchaseLoadingText: 'Achat en cours...',
  shopRefreshLoadingText: 'Actualisation de la boutique...',
  pleaseWait: 'Patientez …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Achat de Velno Gems',
  shopGemsPurchaseDescription:
    'Vous allez échanger des Velno Coins contre des Velno Gems. Indiquez ci-dessous le *montant (en Velno Coins)* à échanger.',
  // The rate is the number of gems obtained for one coin, not the reverse. A rate of 2 prints "1
  // VC=2VG", so 50 coins bring 100 gems.
  shopGemsPurchaseRate: (rate) => `Taux : 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Continuer',
  shopGemsPurchaseInvalidAmount: 'Entrez un montant valide',
  shopGemsPurchaseConfirmTitle: 'Confirmation de l’achat',
  // Coins given come first, gems received second. The amounts are not checked against the rate
  // here: with 2 gems per coin the caller passes 50 and 100, having done the multiplication
  // itself.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Échanger ${coins} Velno Coins contre ${gems} Velno Gems ?`,
  // Takes the gems received and not the coins spent. For the exchange of 50 coins at a rate of 2,
  // the right argument is 100.
  shopGemsPurchaseSuccess: (gems) => `Vous avez acheté ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Pas assez de Velno Gems',
  // A single yes covers two actions, the exchange and the opening of the case, so the handler
  // behind the dialog has to carry out both in that order. Arguments follow the same order as the
  // exchange confirmation: coins, then gems.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Vous n’avez pas assez de Velno Gems ! Échanger ${coins} Velno Coins contre ${gems} Velno Gems et ouvrir la caisse ?`,

  // Web checkout
  payment: 'Paiement',

  // Sign-in on the website
  aghanimAuthProcessing: 'Confirmation de votre connexion au site…',
  aghanimAuthConfirmed: 'Connexion au site confirmée',
  aghanimAuthLoginRequired: 'Connectez-vous au jeu pour confirmer la connexion au site',
  aghanimAuthServerRequired: 'Choisissez un serveur dans le jeu, puis scannez à nouveau le code QR',
  aghanimAuthExpired:
    'Le lien de connexion a expiré. Scannez à nouveau le code QR affiché sur le site',
  aghanimAuthRejected: 'Ce compte ne peut pas se connecter au site',
  aghanimAuthFailed: 'Impossible de confirmer la connexion au site',
  aghanimAuthRetry: 'Réessayer',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Poussière',
  currencyCasinoChips: 'Jetons de casino',
  currencyHalloween: 'Citrouilles',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Accueil',
  shopNavCases: 'Caisses',
  shopNavStorage: 'Entrepôt',
  shopUnavailable: 'Nous améliorons le service. Il sera très vite de retour',
  productsEmpty: 'Aucun article disponible',
  shopBonusMore: 'BONUS',
  shopAnimatedAccessoryLabel: 'ANIMÉ',

  // VIP
  shopVipActivated: 'ACTIVÉ',
  // The duration completes the phrase after "dans" and must include its unit: '3 j' gives "Expire
  // dans 3 j".
  shopVipEndsIn: (time) => `Expire dans ${time}`,
  shopVipNotActivated: 'NON ACTIVÉ',
  shopVipSelectToExtend: 'Choisissez une prolongation :',
  shopVipSelectToActivate: 'Choisissez une durée :',
  // Days added by a purchase, hence the plus sign written into both forms: "+1 JOUR" and "+30
  // JOURS". The sign is fixed text, so the argument has to be a positive amount.
  shopVipBonusDays: (days) => plural(days, { one: `+${days} JOUR`, other: `+${days} JOURS` }),
  shopVipBenefitsTitle: 'AVANTAGES VIP :',
  shopVipBenefitsSubtitle: 'Les avantages du statut VIP :',
  shopVipBenefitSalary: '*+50 %* de salaire. Maximum 1500 par jour.',
  shopVipBenefitExperience: '*+100 %* d’expérience',
  shopVipBenefitHp:
    '*+50 HP* quand les secours vous réaniment et quand vous apparaissez à l’hôpital',
  shopVipBenefitTransport: 'Appel de votre véhicule jusqu’à vous',
  shopVipBenefitPriority: 'Priorité dans la file d’attente si le serveur est plein',
  shopVipBenefitHome: 'Délai maximal de paiement du logement porté de 7 à 21 jours',
  shopVipBenefitChat: 'Accès au chat VIP :\n*/vip* - activer ou désactiver le chat VIP',
  shopVipBenefitFortuneWheel:
    '1 tour gratuit de la roue de la fortune après une heure de jeu supplémentaire',

  // Cases
  shopCaseLimitedBadge: 'LIMITÉE',
  shopCaseSaleBadge: 'PROMO',
  // Label for opening several cases in one go, with the multiplication sign ahead of the number:
  // 10 gives "OUVRIR ×10". The count says how many will be opened, not how many are owned.
  shopCaseOpenCount: (count) => `OUVRIR ×${count}`,
  shopCaseDailyNotOwned:
    'Vous n’avez pas de caisse quotidienne ! Jouez 20 minutes pour en obtenir une dans RozOra.',
  shopCaseSpecialNotOwned:
    'Vous n’avez pas de caisse spéciale ! Recyclez des objets de l’entrepôt pour en obtenir une.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Chances d’obtention : ${name}`,
  shopCaseDropRateGotIt: 'Compris',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Confirmation',
  // Asks about opening and mentions no cost, in contrast with the purchase questions that follow.
  // The singular "la caisse" stays correct for larger counts because the multiplier carries the
  // quantity: "Ouvrir la caisse ×3 ?".
  shopCaseOpenConfirmDescription: (count) => `Ouvrir la caisse ×${count} ?`,
  shopCaseOpenConfirmButton: 'Ouvrir',
  shopCasePurchaseConfirmTitle: 'Confirmation de l’achat',
  // Contains the name but no price, so the amount has to be visible elsewhere in the dialog if the
  // player is to see it before agreeing.
  shopCasePurchaseConfirmDescription: (name) => `Acheter ${name} ?`,
  shopCaseOpenX10ConfirmTitle: 'Confirmation de l’achat',
  // The number 10 is part of the wording and not a parameter. Another bundle size would mean
  // editing this text along with the other shopCaseOpenX10 entries that mention ten cases.
  shopCaseOpenX10ConfirmDescription: (name) => `Ouvrir ${name} x10 ?`,
  // For a player who owns some of the ten cases but not enough. The caller works out the gap and
  // its total cost: with 7 owned, missing is 3, and at 100 gems a case the price passed is 300,
  // not 100. Accepting means buying the missing cases and then opening all ten, as the last line
  // of the text announces.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Vous avez ${owned} × ${name}.\nAcheter les caisses manquantes (${missing}) pour ${price} Velno Gems et tout ouvrir ?\nAprès l’achat, vous ouvrirez les 10 caisses d’un coup.`,
  shopCaseOpenX10ConfirmButton: 'Ouvrir x10',
  // Gems come first here and coins second, the reverse of shopCaseInsufficientGemsDescription, so
  // arguments copied from one call to the other would be swapped. The gems are the shortfall and
  // not the full price: needing 1000 while holding 800 means passing 200, and at 2 gems per coin
  // the second argument is 100.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Il vous manque ${gems} Velno Gems pour ouvrir 10 caisses. Échanger ${coins} Velno Coins et ouvrir les caisses ? Après l’achat, vous ouvrirez les 10 caisses d’un coup.`,

  // Case opening scene
  shopCaseProcessingText: 'Traitement...',
  shopCaseOpeningTapToOpen: 'APPUYEZ POUR OUVRIR LA CAISSE',

  // Case rewards
  shopCaseRewardSkip: 'PASSER',
  shopCaseRewardRemaining: 'Restant',
  shopCaseRewardClaim: 'TOUT RÉCUPÉRER',
  shopCaseRewardDisenchant: 'RECYCLER',
  shopCaseRewardsClaimedSuccess: 'Récompenses ajoutées à l’entrepôt !',
  shopCaseRewardSelectAll: 'Tout sélectionner',
  shopCaseRewardYouReceived: 'VOUS RECEVEZ',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Confirmation du recyclage',
  // Announces the dust the player would gain, before anything has been recycled. The question
  // speaks of one object, "cet objet", so the amount should be the gain for that object.
  shopCaseSprayConfirmDescription: (amount) =>
    `Voulez-vous vraiment recycler cet objet ?\nPoussière à gagner : ${amount}`,
  shopCaseSprayConfirmButton: 'Recycler',
  // Shown after recycling, with the dust actually credited. The wording is the same as
  // storageDustSuccess but is held under a separate key, so a change of phrase has to be made in
  // both places to keep them alike.
  shopCaseSpraySuccess: (amount) => `Objets recyclés. Poussière reçue : ${amount}`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Caisse spéciale x${count}`,
  shopCaseTapToContinue: 'Appuyez pour continuer',

  // Cases help
  shopCasesHelpTitle: 'Tout sur les caisses',
  shopCaseTutorialStep1Title: 'CAISSES',
  shopCaseTutorialStep1:
    'Ouvrez des caisses et recevez des récompenses aléatoires de tous types et de toutes raretés ! Plus un objet est rare, plus il a de valeur.',
  shopCaseTutorialStep2Title: 'RECYCLER DES OBJETS',
  shopCaseTutorialStep2:
    'Recyclez les objets dont vous ne voulez pas : vous gagnez de la poussière et remplissez la jauge de recyclage. Une fois la jauge pleine, une caisse spéciale vous est offerte ! \n\nIMPORTANT : l’expérience et les monnaies ne se recyclent pas.',
  shopCaseTutorialStep3Title: 'COMMENT OBTENIR UNE CAISSE SPÉCIALE ?',
  shopCaseTutorialStep3:
    'Après avoir ouvert des caisses, appuyez sur les cartes des objets à recycler. Chaque objet sélectionné indique la poussière que vous recevrez. Le bouton « Recycler » devient alors actif. \n\nATTENTION ! Une fois confirmée, cette action est irréversible !',
  shopCaseTutorialStep4Title: 'ENTREPÔT DES RÉCOMPENSES',
  shopCaseTutorialStep4:
    'Ici vous attendent toutes les récompenses des caisses et les objets qui ne tenaient pas dans l’inventaire principal. \n\nDans l’entrepôt, vous pouvez recycler un objet ou le prendre dans votre inventaire.',
  shopCaseTutorialGotIt: 'Compris !',

  // Storage
  storageSelectItems:
    'Sélectionnez un ou plusieurs objets. Envoyez-les dans l’inventaire ou recyclez-les contre de la poussière.',
  storageTakeAction: 'Prendre',
  storageDustAction: 'Recycler',

  // Storage: item details
  storageItemsInInventory: (count) => `Objets dans l’inventaire : ${count}`,
  storageSelectAction: 'Choisissez une action',
  storageShelfLife: 'Durée de conservation :',
  storageShelfLifeUnlimited: 'illimitée',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Vous pouvez activer ${days} j de VIP`,
  storageVipStatusLabel: 'Statut VIP : ',
  storageVipStatusActive: 'actif',
  storageVipStatusNotActive: 'non activé',
  // Meant to follow a status word: storageVipStatusLabel, storageVipStatusActive and this text
  // read together as "Statut VIP : actif (encore 3 j)". There is no leading blank, so the
  // separation from the status has to come from the caller.
  storageVipRemaining: (time) => `(encore ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Quantité à recycler',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Objets recyclés. Poussière reçue : ${amount}`,
  storageMoveToInventorySuccess: 'Ajouté à l’inventaire',
  storageItemExpiredWarning: 'Cet objet a expiré et n’est plus utilisable',
  storageNoAutoSlotsWarning: 'Pas assez d’emplacements de véhicule',
  storageNoSpaceWarning: 'Faites d’abord de la place dans votre inventaire !',
  storageBuySlotsAction: 'Acheter',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'DÉS',
  casinoSlotsTitle: 'MACHINE À SOUS',
  fortuneWheelTitle: 'ROUE DE LA FORTUNE',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Votre mise est acceptée',
  casinoDiceConfirmOrIncrease: 'Entrez un montant',
  casinoDiceWaitGameEnd: 'Attendez la fin de la partie',
  casinoDiceWaiting: 'En attente',
  casinoDiceGameFinished: 'Partie terminée.',
  casinoDiceGameInProgress: 'Partie déjà en cours',
  // The text ends right after the number, and the letter for seconds is a separate entry,
  // casinoDiceSecondsSuffix. A caller that wants "Prochaine dans : 15 s" has to join the two.
  casinoDiceNextIn: (seconds) => `Prochaine dans : ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Does not say whose limit it is. When the limit belongs to the table, casinoDiceTableMaxBet
  // makes that explicit, so the two can be told apart on one screen.
  casinoDiceMaxBet: (amount) => `Mise maximale : ${amount}`,
  casinoDicePlaceBet: 'Miser',
  // Same amount format as the previous limit, without unit or digit grouping: 5000 is shown as
  // "5000" unless the caller passes a string that is already grouped.
  casinoDiceTableMaxBet: (amount) => `Mise maximale de la table : ${amount}`,
  casinoYou: 'Vous',

  // Blackjack
  casinoBlackjackPlaceBets: 'Faites vos jeux !',
  casinoBlackjackGameStartsIn: 'Début dans :',
  casinoBlackjackTurnPhase: 'Tour de jeu :',
  casinoBlackjackHitOrStand: 'Rester ou tirer une carte ?',
  casinoBlackjackStand: 'Rester',
  casinoBlackjackHit: 'Tirer une carte',
  casinoBlackjackYourBet: 'Votre mise',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Libre',
  casinoBlackjackBetPlaced: 'Mise placée',
  casinoBlackjackNoBet: 'Sans mise',
  casinoBlackjackDealer: 'CROUPIER',
  // The result texts that follow, such as " (gagné)", begin with a blank so they can be appended
  // directly: 20 points and a win become "Points : 20 (gagné)".
  casinoBlackjackPoints: (points) => `Points : ${points}`,
  casinoBlackjackResultBlackjack: ' (blackjack)',
  casinoBlackjackResultWin: ' (gagné)',
  casinoBlackjackResultBust: ' (sauté)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'Plus de place libre à cette table',
  casinoBlackjackGameInProgressWait: 'Partie en cours, attendez la prochaine',
  casinoBlackjackBetAlreadyPlaced: 'Vous avez déjà misé, attendez le début de la partie',
  casinoBlackjackMaxCardsTaken: 'Vous avez tiré le maximum de cartes',
  casinoBlackjackWaitNewGame: 'Attendez le début d’une nouvelle partie',
  casinoBlackjackLose: 'Perdu. La chance tournera la prochaine fois !',
  casinoBlackjackPush: 'Égalité. Votre mise vous est rendue',
  casinoBlackjackBust: 'Vous avez sauté, c’est perdu. La chance tournera la prochaine fois !',
  casinoBlackjackYouWonTitle: 'Vous gagnez :',
  // A bare amount without a verb, suited to stand under casinoBlackjackYouWonTitle, whose text
  // ends with a colon. The noun is fixed in the plural, so amounts of 2 or more are presumed.
  casinoBlackjackChipsAmount: (amount) => `${amount} jetons`,
  casinoBlackjackCongratsBlackjack: 'Félicitations ! Blackjack !',
  // Self-contained sentence with the same amount, for places that have no title above. Combined
  // with casinoBlackjackYouWonTitle it would say "Vous gagnez" twice.
  casinoBlackjackYouWon: (amount) => `Vous gagnez ${amount} jetons`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# RÈGLES DU JEU\n\n## BUT DU JEU\n\nObtenez le plus de points possible sans dépasser 21, et plus que le croupier.\n\n## DÉROULEMENT\n\nLe joueur et le croupier reçoivent chacun 2 cartes.\n\nLe croupier a une carte visible et une carte cachée.\n\n## VICTOIRE\n\nVous gagnez si :\n- vous avez plus de points que le croupier\n- le croupier dépasse 21',

  // Dice
  casinoDiceBetPhase: 'Fixez la mise',
  casinoDiceWaitingPlayersPhase: 'En attente de joueurs',
  casinoDiceRollPhase: 'Manche en cours',
  casinoDiceConfirmParticipation: 'Suivez la mise et confirmez votre participation',
  casinoDiceRollHint: 'Lancez les dés.\nLe plus grand score l’emporte',
  casinoDiceAlreadyRolled: 'Vous avez déjà lancé.\nAttendez les autres joueurs',
  casinoDiceRoll: 'Lancer',

  // Dice: bank and seats
  casinoDiceBank: 'Pot',
  // A function without parameters, although its text is constant, so it must be called:
  // casinoDiceWinnerTakes() yields the string, while the neighbouring entries are read directly.
  // The text ends with a blank so that the amount can be appended to it.
  casinoDiceWinnerTakes: () => 'Le gagnant rafle : ',
  casinoDiceEmptySlot: 'Vide',
  casinoDiceNotRolled: 'Pas lancé',

  // Dice: notices
  casinoDiceMinBetReached: 'C’est la mise minimale',
  casinoDiceMaxBetReached: 'C’est la mise maximale',
  casinoDiceBetAlreadyPlaced: 'Vous avez déjà misé, attendez le début de la partie',
  casinoDiceAlreadyRolledHint: 'Vous avez déjà lancé les dés, attendez les autres joueurs',
  casinoDiceGameFinishedHint: 'La partie est terminée, attendez la prochaine',
  casinoDiceGameOverForYou: 'La partie est terminée pour vous',
  casinoDiceYouWonTitle: 'VOUS GAGNEZ :',
  // Matches the blackjack amount word for word but belongs to the dice game, where it goes with
  // casinoDiceYouWonTitle. Editing one leaves the other as it was.
  casinoDiceWinChips: (amount) => `${amount} jetons`,

  // Slot machine
  casinoSlotsTotalBet: 'MISE TOTALE',
  casinoSlotsYouWonTitle: 'VOUS GAGNEZ',
  casinoSlotsSuperWinTitle: 'SUPER GAIN !',
  casinoSlotsWinChipsLabel: 'jetons',
  casinoSlotsWaitMessage: 'Attendez le résultat',
  casinoSlotsErrorMessage: 'Erreur. Vérifiez votre connexion Internet.',
  casinoSlotsJackpotTitle: 'JACKPOT !',

  // Fortune wheel
  casinoSpinPriceLabel: 'Tourner',
  casinoVipFreeSpinsInfo: '1 tour gratuit chaque jour après 2 h de jeu !',
  casinoNextFreeSpinIn: 'Prochain dans :',
  casinoFreeSpinAvailableLabel: 'Tour gratuit',
  casinoFreeSpinAvailableStatus: 'disponible',
  casinoVipDescriptionLocked: '1 tour gratuit par jour après 1 h de jeu en plus.',
  casinoVipDescriptionUnlocked: '+1 tour gratuit dans',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Roue de la fortune - chances d’obtention',
  casinoWheelInfoGuaranteedRewardLabel: 'Une récompense de la liste est garantie :',
  confirmCta: 'CONFIRMER',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'VOUS GAGNEZ :',
  casinoWheelWinChipsLabel: 'jetons',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'ACHETER DES JETONS',
  // Gives the price of one chip in réals, so the cost is chips multiplied by rate: at 10, buying
  // 50 chips costs 500 R$. The asterisks enclose the entire line, full stop included.
  casinoChipsPurchaseRate: (rate) => `*Taux : 1 jeton = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Combien de jetons voulez-vous acheter ?',
  casinoChipsInputHint: 'Entrez un nombre',
  buy: 'Acheter',
  casinoChipsPurchaseConfirmTitle: 'CONFIRMATION DE L’ACHAT',
  // The price is the first argument although the sentence mentions the chips first. A purchase of
  // 50 chips for 500 is called with (500, 50) and reads "Acheter *50 jetons* pour *500 R$* ?";
  // exchanging the arguments would offer 500 chips for 50.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `Acheter *${chips} jetons* pour *${price} R$* ?`,
  casinoChipsRealsCurrencyName: 'Réals',

  // Selling chips
  casinoChipsSellTitle: 'VENDRE DES JETONS',
  casinoChipsSellEnterAmount: 'Combien de jetons voulez-vous vendre ?',
  casinoChipsSellAction: 'Vendre',

  // Leaving the casino
  casinoExitConfirmTitle: 'Quitter',
  casinoExitConfirmBody: 'Vous perdrez votre mise. Voulez-vous vraiment quitter la partie ?',
  casinoExitConfirmStay: 'Rester',
  casinoExitConfirmLeave: 'Quitter',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Disponible à l’achat',
  dealerSoldOut: 'ÉPUISÉ',

  // Car dealer: colors
  dealerTabBodyColor: 'Couleur principale',
  dealerTabWheelColor: 'Couleur secondaire',
  dealerColorGray: 'Gris',
  dealerColorLightBlue: 'Bleu clair',
  dealerColorBlue: 'Bleu',
  dealerColorRed: 'Rouge',
  dealerColorBurgundy: 'Bordeaux',
  dealerColorBrown: 'Marron',
  dealerColorYellow: 'Jaune',
  dealerColorOrange: 'Orange',
  dealerColorGreen: 'Vert',
  dealerColorDarkGreen: 'Vert foncé',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Violet',
  dealerColorWhite: 'Blanc',
  dealerColorBlack: 'Noir',
  // Label built from the number alone, usable for a colour that has no named entry in the list
  // above. An id of 27 reads "Couleur 27", so the id itself is visible to the player.
  dealerColorNumber: (colorId) => `Couleur ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Achat réussi ! Appelez la voiture depuis un parcmètre',
  dealerPurchaseSuccessFamily: 'Achat réussi ! La voiture a rejoint la flotte de votre famille',
  dealerNotAvailable: 'Cette voiture n’est plus en stock. Guettez la prochaine sélection !',
  dealerFamilyColorOnly: 'Une voiture achetée pour votre famille doit être à ses couleurs.',
  dealerColorLocked: 'Cette couleur n’est pas encore disponible',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Pas assez d’emplacements',
  dealerNoSlotsDescription:
    'Tous vos emplacements de véhicule sont occupés. Aller en acheter un autre ?',
  dealerGoTo: 'Y aller',
  dealerTestDriveButton: 'Essayer',
  // Putting the name after "avec" avoids an article, so the question is correct for a model of
  // either gender.
  dealerTestDriveConfirm: (vehicleName) => `Faire un essai avec ${vehicleName} ?`,
  dealerTestDriveStartAction: 'Démarrer',
  dealerPurchaseConfirm: 'Voulez-vous acheter ce véhicule ?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'SÉLECTION DE LA CONCESSION',
  dealerAssortmentSchedulePrefix: 'La sélection de la concession change ',
  dealerAssortmentScheduleHighlight: 'chaque lundi à 00:00',
  dealerAssortmentDescription:
    'Vous pouvez admirer toutes les voitures, mais seuls les modèles en stock sont à vendre.\nRepassez à la concession pour découvrir les nouvelles sélections.',
  // Time left until the assortment changes, unit included. The fixed schedule, Monday at 00:00, is
  // worded separately in dealerAssortmentScheduleHighlight, so a change of schedule affects that
  // text as well as the value passed here.
  dealerAssortmentRefreshIn: (time) => `Nouvelle sélection dans : ${time}`,

  // Garage
  garageEmpty: 'Vous n’avez pas encore de véhicule !',

  // Styling center
  neonType: 'Type de néon',
  neonColor: 'Couleur du néon',
  lightsColor: 'Couleur des phares',
  windowTintColor: 'Teinte des vitres',
  bodyColor: 'Couleur carrosserie',
  wheelColor: 'Couleur des jantes',
  vinyl: 'Vinyle',
  stroboscopes: 'Strobos',

  // Styling center: variants
  noNeon: 'Sans néon',
  staticNeon: 'Fixe',
  blinkingNeon: 'Clignotant',
  sharpNeon: 'Saccadé',
  rainbowNeon: 'Fondu',
  noStrobe: 'Sans strobo',
  policeStrobe: 'Police',
  strobeMode2: 'Mode 2',
  strobeMode3: 'Mode 3',
  strobeMode4: 'Mode 4',
  noVinyl: 'Sans vinyle',

  // Styling center: dialogs
  neonTypeIncompatible: 'Ce type de néon ne permet pas de choisir la couleur !',
  cancel: 'Annuler',
  install: 'Installer',

  // Tire service
  suspensionHeight: 'Hauteur de suspension',
  tireWidth: 'Largeur des pneus',
  wheelSpacers: 'Élargisseurs',
  frontCamber: 'Carrossage avant',
  rearCamber: 'Carrossage arrière',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'RÉCOMPENSES',
  velnoPassNavDailyTasks: 'DÉFIS DU JOUR',
  velnoPassNavWeeklyTasks: 'DÉFIS HEBDO',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Fin dans ${time}`,
  velnoPassOpenCta: 'OUVRIR !',
  velnoPassUpgradeCta: 'AMÉLIORER !',
  velnoPassActivatedCta: 'ACTIVÉ',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Limite hebdo : ',
  // Completes velnoPassWeeklyLimitPrefix, which ends with a blank: 1200 earned out of 5000 reads
  // "Limite hebdo : 1200/5000XP". The pair is split in two entries, so the amount can be styled
  // apart from its label.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ NIVEAUX',
  velnoPassMaxLevelCta: 'NIV. MAX',
  velnoPassCollectAllCta: 'TOUT RÉCUPÉRER',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'INDISPONIBLE',
  velnoPassActivatePremiumCaption: 'Débloquez les récompenses Premium !',
  velnoPassActivatePremiumCta: 'ACTIVER VELNO PASS',
  velnoPassRewardClaimedCta: 'RÉCUPÉRÉE',
  velnoPassRewardCollectCta: 'RÉCUPÉRER',
  storageVipActivateAction: 'Activer',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded:
    'Trop tard pour cette récompense : la saison Velno Pass est terminée',
  velnoPassRewardClaimError: 'Impossible de récupérer la récompense. Réessayez plus tard',
  velnoPassRewardsAddedToStorage: "Récompenses envoyées dans votre 'Entrepôt' !",
  shopCaseRewardTapToContinue: 'APPUYEZ POUR CONTINUER',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Acheter des niveaux',
  velnoPassBuyLevelsShopSubtitle: 'Achetez des niveaux pour progresser plus vite dans Velno Pass !',
  // Level held before the purchase. It is the first of three figures that should agree with one
  // another: the current level, the maximum and the number that can still be bought.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Votre niveau actuel : ${level}.`,
  // The ceiling of the pass and not the highest level this player can afford, which is the subject
  // of the next line.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Niveau maximal : ${level}`,
  // The number of levels is computed by the caller. At level 12 with a maximum of 50, no more than
  // 50 − 12 = 38 levels can fit, so a larger figure would contradict the two lines above.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Vous pouvez en acheter : ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Impossible d’acheter des niveaux pour le moment.',
  velnoPassBuyLevelsProcessing: 'Traitement...',
  velnoPassBuyLevelsInvalidQuantity: 'Entrez un nombre de niveaux valide.',
  velnoPassBuyLevelsConfirmTitle: 'CONFIRMATION DE L’ACHAT',
  // The abbreviation "niv." is the same in singular and plural, which spares a plural call:
  // "Acheter 1 niv." and "Acheter 5 niv." are both correct.
  velnoPassBuyLevelsConfirmBody: (levels) => `Acheter ${levels} niv. Velno Pass ?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Pas assez de Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Aller recharger votre solde de Velno Coins ?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'Y ALLER',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'NIVEAU GAGNÉ !',
  // Takes the number of levels gained and not the level reached. Going from 10 to 12 means passing
  // 2, which gives "+2 NIV. VELNO PASS".
  velnoPassLevelUpSubtitle: (levels) => `+${levels} NIV. VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'TOUCHEZ POUR CONTINUER',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'À vous tout de suite :',
  velnoPassSubscriptionsPremiumBulletRewards: 'Accès aux récompenses Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Accès aux défis Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Pass Premium inclus et, sans attendre :',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 niveaux Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 caisse auto',
  // The straight quotes around the name need no escape inside a template literal and belong to the
  // returned text, as they do in the subscription texts that follow.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Véhicule exclusif '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 niv.',
  // Names two conditions that both have to be met, owning Premium and reaching the given level, so
  // the argument is the target level and not the player’s current one.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Débloquez 'Velno Pass Premium' et atteignez le niveau '${level}' pour obtenir toutes les 'récompenses exclusives' de la saison`,
  // The vehicle comes before the case in this parameter list, whereas the two purchase success
  // texts below take the case first. The ten levels are written into the sentence and recur in
  // velnoPassSubscriptionsExclusiveBulletLevels, velnoPassSubscriptionsPlus10LvlLabel and both
  // success texts, so a different bonus means editing them together.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Passez votre 'VELNO PASS' en 'Exclusive' et gagnez aussitôt '10 niveaux', avec en cadeau le véhicule exclusif '${vehicleName}' et '${caseName}' !`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Voulez-vous vraiment acheter Velno Pass Premium pour ${price} ?`,
  // The price must include its currency, since none is added: '1200 Velno Coins' and not 1200.
  // This is the question for buying Exclusive directly, without owning Premium first.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Voulez-vous vraiment acheter Velno Pass Exclusive pour ${price} ?`,
  // Question for a player moving up to Exclusive from a pass already held, hence "passer à" in
  // place of "acheter". The price to pass is the one for the upgrade, which may differ from that
  // of a direct purchase.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Voulez-vous vraiment passer à Velno Pass Exclusive pour ${price} ?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium activé !',
  // Case name first, vehicle name second, the reverse of velnoPassSubscriptionsUpgradeDescription.
  // Mixing them up would still yield a fluent sentence, so the mistake is easy to miss. The text
  // also states that the rewards are already in storage.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Vous recevez 10 niveaux Velno Pass, ${caseName} et ${vehicleName} ! Récompenses ajoutées à l’entrepôt.`,
  // Keeps the argument order of the direct purchase text above and promises the same ten levels,
  // case and vehicle. The difference lies in the opening, which welcomes the player to Exclusive
  // after an upgrade.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Vous voilà en Velno Pass Exclusive ! Vous recevez 10 niveaux, ${caseName} et ${vehicleName}. Récompenses ajoutées à l’entrepôt.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'RÉCUPÉRER',
  velnoPassTaskCompletedLabel: 'TERMINÉ',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // The heading does not say whether daily or weekly tasks are meant, so one text serves both
  // lists, provided the time passed belongs to the list on display.
  velnoPassTasksRefreshIn: (time) => `Nouveaux défis dans : ${time}`,
  velnoPassTasksResetCta: 'RÉINITIALISER',
  velnoPassTaskTrackingStarted: 'Vous suivez ce défi',
  velnoPassTaskTrackingStopped: 'Vous ne suivez plus ce défi',
  reals: 'Réals',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'CONFIRMATION',
  velnoPassTasksResetBodyDaily: 'Réinitialiser les défis <hl>quotidiens</hl> ?',
  velnoPassTasksResetBodyWeekly: 'Réinitialiser les défis <hl>hebdomadaires</hl> ?',
  velnoPassTasksResetSubtitle: 'Les défis terminés ne seront pas remplacés',

  // Season pass: load error
  tryLater: 'Réessayez plus tard',

  // Halloween hub
  halloweenHubTitle: 'Halloween 2026',
  halloweenTabEvent: 'Halloween',
  halloweenTabRating: 'Hall-o-rating',
  halloweenTabAnomalies: 'Freaking anomalies',
  halloweenTabWitchingHours: 'Velno witching hours',
  halloweenTabFamilyWars: 'Family wars. Pumpkin Cartel',
  halloweenTabDarkDuel: darkDuel,
  halloweenTabHellRace: hellRace,
  halloweenTabNight: 'Halloween night',
  halloweenTabAdvent: 'Spooky adventure',
  halloweenTabFinished: 'Terminé',
  // Label for a tab whose activity lies ahead. Once the activity is over, halloweenTabFinished
  // provides the wording, and the caller decides when to switch.
  halloweenTabStartsIn: (time) => `Début dans : ${time}`,
  halloweenEventStartsInLabel: 'Début de l’événement dans :',
  halloweenEventTimerLabel: 'Fin de l’événement dans :',
  halloweenEventFinished: 'L’événement est terminé !',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Gagnez des citrouilles, dépensez-les et grimpez au classement pour en gagner encore plus !\n\nDirection le cimetière : visitez la boutique de l’événement et changez votre voiture en citrouille !',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'Dans la nuit du 31 octobre, tout Velno descend dans la rue pour fêter Halloween. Soyez en jeu à minuit : les esprits ont un cadeau pour tout le monde !',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'La semaine des surprises : de 13:00 à 00:00, des habitants de Velno tirés au sort reçoivent un cadeau toutes les heures ! Toute la ville participe. Restez en ligne pour tenter votre chance !',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Affrontez les autres familles pour le contrôle des rues. Montrez qui fait la loi !',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Chacun pour soi dans une arène fermée : affrontez les autres joueurs et gagnez des citrouilles chaque jour',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Un tour de la ville en pleine nuit : franchissez la ligne d’arrivée et gagnez des citrouilles chaque jour !',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Y aller',
  halloweenEventNotStarted: 'L’événement n’a pas encore commencé',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Événement accessible dès le',
  // Second half of a sentence begun by halloweenLevelRequirementLabel, which explains the small
  // initial: together they read "Événement accessible dès le niveau 5". The label ends without a
  // blank, so the caller has to separate the two parts.
  halloweenLevelRequirementValue: (level) => `niveau ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Nouveau jour, nouvelles récompenses ! Jouez 30 minutes et recevez un cadeau spécial des esprits d’Halloween !',
  // The number is printed as given, without an offset. Code that counts days from zero must add 1
  // first, otherwise the calendar would open with "Jour 0".
  halloweenAdventDay: (day) => `Jour ${day}`,
  halloweenAdventNextRewardLabel: 'Prochaine récompense dans :',
  halloweenAdventClaim: 'Récupérer',
  halloweenAdventClaimAll: 'Tout récupérer',
  halloweenAdventClaimNotYet: 'Il est trop tôt pour récupérer cette récompense',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Il se passe des choses étranges à Velno : des citrouilles parlantes surgissent un peu partout ! Explorez le monde pour les trouver toutes, écoutez ce qu’elles ont à dire et gagnez une récompense spéciale !',
  halloweenAnomaliesProgressLabel: 'Citrouilles cachées trouvées :',
  // The count is the number of pumpkins required for the reward and not the number found so far.
  // "citrouille" takes its s in the second form: "pour 1 citrouille" against "pour 10
  // citrouilles".
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `Récompense spéciale pour ${count} citrouille !`,
      other: `Récompense spéciale pour ${count} citrouilles !`,
    }),
  halloweenAnomaliesRewardClaimable: 'Récupérer la récompense',
  halloweenAnomaliesRewardClaimed: 'Récompense récupérée',
  // The full stop is part of the text, so the duration should not bring its own: '2 h' gives
  // "Nouvelle vague dans 2 h.".
  halloweenAnomaliesNextWave: (time) => `Nouvelle vague dans ${time}.`,
  halloweenAnomaliesHurryUp: 'Faites vite !',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'L’événement va bientôt commencer. Préparez-vous à grimper au classement !',
  halloweenRatingPlaceColumn: 'Rang',
  halloweenRatingPlayerColumn: 'Joueur',
  halloweenRatingScoreColumn: 'Points',
  halloweenRatingRewardsColumn: 'Gains',
  // Marks the reader’s own row in the ranking by adding "(vous)" after the name. Applied to
  // another row, it would tell the player that someone else’s score is theirs.
  halloweenRatingCurrentPlayer: (name) => `${name} (vous)`,
  halloweenRatingNoPointsHint: 'Gagnez la monnaie de l’événement pour entrer au classement',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Récompense déjà récupérée',
  halloweenRewardNotAvailable: 'Cette récompense n’est pas encore disponible',
  halloweenRatingRewardNotAvailable: 'Pas de récompense pour votre rang',
  halloweenRatingUnavailable: 'Le classement n’est plus disponible',

  // Halloween: shop
  halloweenShopInfoTitle: 'La boutique, mode d’emploi',
  // The two arguments are opening and closing colour markers wrapped around the heading "Limites
  // d’achat", and they must match each other or the colour could spread past the heading. The rest
  // is fixed text, including the daily reset at 00:00 server time and the meaning of the refresh
  // icon, so a change to either rule has to be made in the wording too.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Échangez vos Caveiras, les pièces spéciales de l’événement, contre des objets exclusifs : skins, accessoires, véhicules et consommables bien utiles.\nGagnez des Caveiras en participant aux activités de l’événement et en ouvrant les caisses à thème.\n\n${colorStart}Limites d’achat${colorEnd}\nCertains articles sont en quantité limitée. Le nombre affiché sur chaque carte indique combien vous pouvez encore en acheter.\n• Les limites avec l’icône d’actualisation sont remises à zéro chaque jour à 00:00, heure du serveur.\n• Les limites sans icône valent pour tout l’événement et ne sont pas remises à zéro.`,
  halloweenShopClosesIn: 'Fermeture dans :',
  // Shows what can still be bought and not what was bought. With a limit of 5 and 2 already
  // purchased, the arguments are 3 and 5, giving "Disponible : 3/5".
  halloweenShopAvailable: (left, limit) => `Disponible : ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Confirmation de l’achat',
  // Item and price stand between asterisks while the currency stays outside the second pair:
  // ('Masque', 120, 'Caveiras') gives "Acheter *Masque* pour *120* Caveiras ?". When several units
  // are bought, the total has to be passed, because no quantity is mentioned.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `Acheter *${item}* pour *${price}* ${currency} ?`,
  halloweenShopQuantityHint: 'Appuyez pour entrer la quantité',
  halloweenShopLimitReachedEvent: 'Vous ne pouvez plus acheter cet article',
  halloweenShopLimitReachedDaily: 'Limite du jour atteinte. Revenez plus tard !',
  halloweenShopNotEnoughCurrency: 'Solde insuffisant',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Écrasez vos adversaires !',
  darkDuelVictory: 'Victoire',
  darkDuelMatchOver: 'Match terminé',
  // Addressed to the player who scored, so the name is that of the victim.
  darkDuelYouKilled: (name) => `Vous avez tué ${name}`,
  // Addressed to the player who was eliminated, so the name is that of the opponent. The two
  // messages describe one event from opposite sides and take different names.
  darkDuelYouWereKilled: (name) => `${name} a eu votre peau`,
  // The plural depends on the ammunition alone, while the weapon name is inserted unchanged. For
  // 'Pistolet', 1 round gives "Reçu : Pistolet + 1 balle" and 12 rounds give "Reçu : Pistolet + 12
  // balles".
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `Reçu : ${weapon} + ${rounds} balle`,
      other: `Reçu : ${weapon} + ${rounds} balles`,
    }),
  // Neutral version for onlookers, which needs both names. The killer comes first, and since
  // nothing else in the sentence tells the roles apart, reversed arguments would report the
  // opposite outcome.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} a tué ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Course terminée. Vous êtes hors course',

  // Family war
  warLeaders: 'EN TÊTE',

  // Deliveries
  guaranaDelivery: 'Livraison de guarana',
  mafia: 'Mafia :',
  time: 'Temps :',
  details: 'En savoir plus',
  materialsDelivery: 'Livraison de matériaux',
  deliveryStatus: 'Statut :',
  materialsQuantity: 'Quantité :',

  // Quest
  questWidgetCompleted: 'Terminé',

  // Banners
  promoBannerDetails: 'J’y vais !',
  bannerSuperSaleBadge: 'SUPER PROMO',
  ftubStatusAvailable: 'DISPONIBLE :',

  // Daily-reward subscription
  velnoDawnTitle: 'ABONNEMENT VELNO DAWN',
  velnoDawnActivated: 'ACTIVÉ',
  // Total over a subscription, computed by the caller. By the rules in velnoDawnInfoBody, 28 days
  // hold 4 Fridays at 75 and 24 other days at 35, that is 300 + 840 = 1140; counting the initial
  // 100 on top of those gives 1240 for a player who misses no day.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'en 28 jours d’abonnement pour',
  velnoDawnDurationPurpose: 'acheter des caisses',
  velnoDawnPurchaseBonusTitle: 'À VOUS DÈS L’ACHAT',
  velnoDawnMultiplePurchases: 'Peut être acheté plusieurs fois',
  // Remaining purchases before the maximum. velnoDawnInfoBody caps the active period at 168 days,
  // which is 6 subscriptions of 28 days, so a player with 2 of them running would see "Disponible
  // : 4/6".
  velnoDawnAvailability: (left, max) => `Disponible : ${left}/${max}`,
  velnoDawnBuy: 'ACHETER',
  velnoDawnFullAvailableLine1: 'Nouvel abonnement disponible',
  // Continues velnoDawnFullAvailableLine1 on a second line, hence the small initial: "Nouvel
  // abonnement disponible", then "dans 3 j". Alone it would be a fragment.
  velnoDawnFullAvailableLine2: (time) => `dans ${time}`,
  // The colon form reads correctly for 1 as well as 28, so no plural call is needed. The number is
  // a count of days without a unit, as the label already names it.
  velnoDawnDaysRemaining: (days) => `Jours restants : ${days}`,
  // Unlike the count of days above, this value needs its unit in the argument, for example '5 h'.
  velnoDawnNextReward: (time) => `Prochain versement dans : ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn est un abonnement de 28 jours.\n\nRecevez des Velno Gems chaque jour pendant 28 jours : 100 Velno Gems tout de suite, puis 35 VG du samedi au jeudi et 75 VG chaque vendredi.\n\nEntrez en jeu après 05:00, heure du serveur, pour recevoir la récompense du jour. Les jours manqués ne sont pas récompensés.\n\nL’abonnement ne se renouvelle pas automatiquement. Sa durée active ne peut pas dépasser 168 jours. Les Velno Gems servent uniquement à acheter des caisses.',
  velnoDawnInfoOk: 'COMPRIS !',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'ACTIVATION DE L’ABONNEMENT',
  // Takes the subscription name, the number already active and the number that can still be
  // activated. The six-subscription ceiling that follows from 168 days also bounds these figures,
  // so the last two should be taken from the same state to stay consistent.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Vous allez activer ${name}. Abonnements actifs : ${active}. Encore activables : ${left}.`,
  velnoDawnConfirmationRules:
    'La récompense du jour n’est versée que si vous entrez en jeu. Les jours manqués ne sont pas récompensés.',
  // The bonus has to name its currency, for example '100 Velno Gems', because the sentence adds
  // nothing after it but the full stop.
  velnoDawnConfirmationBonus: (bonus) => `L’activation vous rapporte ${bonus}.`,
  velnoDawnActivate: 'ACTIVER',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'RÉCOMPENSE DU JOUR DE L’ABONNEMENT VELNO DAWN',
  // Amount with its unit, as in '35 Velno Gems'. velnoDawnRewardReceived further down appends VG
  // by itself, so the argument that suits one of them does not suit the other.
  velnoDawnRewardCreditedLine: (amount) => `Vous recevez : ${amount}.`,
  // Same wording as velnoDawnDaysRemaining with a closing full stop, because here it stands among
  // sentences. The number should already take today’s reward into account if the player is to see
  // what is left.
  velnoDawnRewardDaysRemainingLine: (days) => `Jours restants : ${days}.`,
  // Expects the balance after the reward was credited: 200 gems plus a reward of 35 means passing
  // 235. No unit is added, so it has to be part of the argument when one is wanted.
  velnoDawnRewardBalanceLine: (balance) => `Votre nouveau solde : ${balance}`,
  velnoDawnGreat: 'GÉNIAL',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Abonnement Velno Dawn activé ! Vous recevez ${amount} VG.`,
  // Takes the bare number, since the unit is written in the sentence: 35 gives "Vous recevez 35
  // VG.". Passing '35 VG' would print the unit twice.
  velnoDawnRewardReceived: (amount) =>
    `Récompense Velno Dawn du jour récupérée. Vous recevez ${amount} VG.`,
  shopPurchaseErrorGeneric: 'L’achat a échoué, réessayez plus tard',

  // First top-up bonus
  ftubTitle: 'Bonus de première recharge',
  ftubSubtitleFree: 'ACCESSOIRE GRATUIT !',
  ftubTagline:
    'Boostez votre style. Rechargez vos Velno Coins, peu importe le montant, et choisissez un accessoire',
  ftubCtaTopUp: 'RECHARGER',
  ftubCtaChoose: 'Choisir l’accessoire',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Achetez des VC pour débloquer l’accessoire gratuit',
  ftubPopupHintAvailable: 'Choisissez votre accessoire gratuit',
  ftubPopupCtaGetVc: 'Acheter des VC',
  ftubPopupCtaClaim: 'Récupérer',
  // Closes the claim of the free accessory and tells the player that it went to storage, so it
  // belongs after the transfer has succeeded. Setting the name between quotes after the word
  // "Accessoire" keeps the participle in agreement with that word, whatever the gender of the
  // item.
  ftubActionLabelClaimed: (accessory) => `Accessoire '${accessory}' ajouté à l’entrepôt`,
};
