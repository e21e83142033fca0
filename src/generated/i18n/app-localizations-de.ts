/*
 * Supplies the German interface texts as one object of plain strings and small functions. Fixed
 * texts can be read directly. Texts with variable parts are arrow functions that insert their
 * arguments unchanged, so number formatting, units and countdown layout have to be done before the
 * call. A few entries pass a count through the shared plural helper to pick between a singular and
 * a plural sentence. Three constants at the top hold wording that appears under several keys.
 * Nothing here keeps state or depends on call order after the module has loaded.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Built once at load and shared by the entries below that inflect with a count. They pass the
 * number and an object with a one and an other text. Both texts are template strings, so both are
 * built before plural runs and just one is used. German needs no further forms for whole numbers:
 * 1 takes one, while 0, 2 and 21 take other.
 */
const plural = pluralFor('de');

/**
 * Used for the event queue title, the Halloween tab and the Halloween event title, so the three
 * places show the same name. A wording change here reaches all three, while texts that merely
 * describe the duel have to be edited separately.
 */
const darkDuel = 'Dunkles Duell';
/**
 * Shared in the same way by the queue title, the tab and the event title of the race. It has to be
 * declared above the object, because the object reads it while it is being built.
 */
const hellRace = 'Höllenrennen';
/**
 * Closing line for six Halloween descriptions: the main event, the night, the witching hours, the
 * family wars, the duel and the race. The key halloweenEventFinished has a similar name but holds
 * its own, different text. To give one event its own farewell, replace the constant at that key
 * instead of editing it here.
 */
const eventFinished = 'Das hat Spaß gemacht! Nächstes Jahr wieder';

/**
 * The Messages annotation ties the keys to a shared contract: a key it does not declare is a type
 * error, and the arrow functions take their parameter types from it. Several keys hold equal text,
 * for example retry and retryAction, so a wording change may have to be made more than once.
 * Asterisks, tildes, apostrophes, accent and hl tags stay in the strings as ordinary characters.
 * Nothing here interprets them, so translations should keep them paired around the same words.
 */
export const de: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Ein Fehler ist aufgetreten',
  networkErrorMessageServiceUnavailable:
    'Der Dienst ist gerade nicht verfügbar, versuch es später noch mal',
  networkErrorMessageDataFormat: 'Fehler beim Lesen der Daten',
  networkErrorMessageCertificate: 'Problem mit dem SSL-Zertifikat',
  networkErrorMessageConnection: 'Verbindungsprobleme',
  errorMessageAuth: 'Fehler bei der Anmeldung',
  facebookLoginNoAccessToken:
    'Anmeldung mit Facebook fehlgeschlagen: Es kam kein Zugriffstoken an. Versuch es noch mal.',
  facebookLoginNotAvailable: 'Die Anmeldung mit Facebook ist auf diesem Gerät nicht verfügbar.',
  facebookLoginOperationInProgress: 'Die Anmeldung mit Facebook läuft schon. Einen Moment noch.',
  facebookLoginError:
    'Anmeldung mit Facebook fehlgeschlagen. Versuch es noch mal oder melde dich anders an.',
  googleSignInGenericError:
    'Bei der Anmeldung mit Google ist etwas schiefgelaufen. Versuch es noch mal oder melde dich anders an.',
  googleSignInNetworkError:
    'Die Anmeldung mit Google ist an einem Netzwerkproblem gescheitert. Prüf deine Internetverbindung und versuch es noch mal.',
  googleNoIdTokenError:
    'Die Anmeldung mit Google wurde nicht abgeschlossen. Versuch es noch mal oder melde dich anders an.',
  googleUserMismatchError:
    'Bisher hast du ein anderes Google-Konto benutzt. Melde dich mit dem ursprünglichen Konto oder auf anderem Weg an.',
  googleUiUnavailableError:
    'Die Google-Anmeldung lässt sich nicht anzeigen. Starte die App neu und versuch es noch mal.',
  googleClientConfigError:
    'Die Anmeldung mit Google ist wegen eines Konfigurationsfehlers gerade nicht verfügbar. Versuch es später noch mal oder melde dich anders an.',
  errorMessageAlreadyExist: 'Auf diesem Server gibt es schon einen Charakter mit diesem Namen',
  errorMessageBanned:
    'Dein Konto wurde offenbar gesperrt, weil es die Sicherheitsanforderungen nicht erfüllt. Die Nutzung ist eingeschränkt, damit Daten geschützt bleiben und die App stabil läuft. Folge den empfohlenen Schritten oder wende dich an Fachleute',
  errorMessageEmailRequired:
    'Das geht nur, wenn in deinem Facebook-Konto eine E-Mail-Adresse hinterlegt ist. Trag sie in den Facebook-Einstellungen ein oder melde dich anders an',

  // Words shared by many dialogs
  errorOccurred: 'Ein Fehler ist aufgetreten',
  confirmAction: 'OK',
  retry: 'Noch mal',
  retryAction: 'Noch mal',
  tryAgain: 'Erneut versuchen',
  later: 'Später',
  update: 'Updaten',
  closeApp: 'App schließen',
  loading: 'Wird geladen…',
  done: 'Fertig',

  // Splash
  splashStatusCompatibilityCheck: 'Kompatibilität wird geprüft...',
  splashStatusResourcesSetup: 'Ressourcen werden eingerichtet...',
  splashStatusPermissionsCheck: 'Berechtigungen werden geprüft...',
  splashStatusUpdatesCheck: 'Suche nach Updates...',
  appUpdateDownloading: 'App-Update wird heruntergeladen',
  downloadCompleted: 'Heruntergeladen',
  gameLoading: 'Spiel wird geladen',
  apkValidationError: 'Die APK-Datei lässt sich nicht prüfen.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno schläft nie',
  splashNotificationPermissionDescription:
    'Schalte Mitteilungen ein und verpasse kein wichtiges Event mehr!',
  splashNotificationPermissionTurnOn: 'Einschalten',

  // Application update
  newVersionAvailable: 'Neue Version verfügbar',
  newVersionDesc: 'Hol dir das Update: Es bringt neue Funktionen und Verbesserungen.',
  updateRequired: 'Update erforderlich',
  updateRequiredDesc:
    'Deine App-Version ist veraltet. Installiere die neueste Version, um weiterzuspielen.',
  errorUpdateInstall: 'Fehler beim Installieren des Updates',
  updateManually: 'Manuell updaten',

  // Not enough storage
  insufficientStorageTitle: 'Zu wenig Speicherplatz',
  // Both sizes must arrive with their unit, since the text adds none. With '2 GB' and '500 MB' the
  // result is two lines, "Benötigt: 2 GB" and "Verfügbar: 500 MB". The needed size comes first,
  // and swapping the arguments would still read as a valid message.
  insufficientStorageDescription: (required, available) =>
    `Benötigt: ${required}\nVerfügbar: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'APK-Version wählen',
  apkVersionSelectFetchError:
    'Die Liste der verfügbaren Versionen konnte nicht geladen werden.\nNoch mal versuchen?',

  // Main screen
  accountVerification: 'Konto wird geprüft…',
  fileVerificationProcess: 'Dateien werden geprüft…',
  gameStart: 'SPIELEN',
  accountSwitch: 'Konto wechseln',
  maintenanceBanner: 'Das Spiel wird gerade aktualisiert',
  uid: 'UID',
  uidCopiedToBuffer: 'UID kopiert',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Kein Zugang',
  gameAccessDeniedDefault: 'Der Zugang ist vorübergehend gesperrt',
  gameIntegrityError: 'Fehler in den Spieldateien',
  gameIntegrityErrorDescription:
    'Die Spieldateien wurden verändert. Aus Sicherheitsgründen wird das Spiel jetzt beendet.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Nicht genug ${currency}`,
  // Takes the same kind of currency name as the title above, placed in the sentence without
  // inflection. It must therefore be a form that fits after both "Nicht genug" and "Jetzt", such
  // as "Velno Coins".
  shopInsufficientFundsDescription: (currency) => `Jetzt ${currency} aufladen?`,
  shopInsufficientFundsAction: 'Zum Shop',
  // Keeps the currency that is short apart from the thing to top up, because the two may differ.
  // With 'Velno Gems', '50' and 'Velno Coins' it reads "Für diesen Kauf hast du nicht genug *Velno
  // Gems* (~50~). Jetzt Velno Coins aufladen?". The asterisks, tildes and brackets belong to the
  // template, so the arguments should come without them.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Für diesen Kauf hast du nicht genug *${currency}* (~${amount}~). Jetzt ${topUp} aufladen?`,

  // Text fields and load errors
  clearButtonTooltip: 'Leeren',
  dialogTextFieldHint: 'Text eingeben...',
  dataLoadError: 'Die Daten konnten nicht geladen werden',

  // Sign-in
  googleLogin: 'Mit Google anmelden',
  facebookLogin: 'Mit Facebook anmelden',
  guestLogin: 'Als Gast anmelden',
  termsConfirmation: 'Ich stimme zu:',
  licenseAgreement: 'Lizenzvereinbarung',
  privacyPolicy: 'Datenschutzerklärung',
  acceptTermsRequired:
    'Stimme vor der Anmeldung der Lizenzvereinbarung und der Datenschutzerklärung zu',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Google-Konto erforderlich',
  googleNoCredentialDescription:
    'Um dich mit Google anzumelden, brauchst du ein Google-Konto auf deinem Gerät. Außerdem müssen in den Einstellungen des Kontos „Anmeldeaufforderungen“ aktiviert sein. Beides kannst du in den Einstellungen prüfen.',
  googleNoCredentialOpenSettings: 'Einstellungen öffnen',
  googlePlayServicesTitle: 'Google Play-Dienste aktualisieren',
  googlePlayServicesDescription:
    'Für die Anmeldung mit Google braucht die App die Google Play-Dienste. Aktualisiere sie und versuch es noch mal.',
  googlePlayServicesUpdateAction: 'Updaten',

  // Server choice
  serverSelection: 'Wähle deinen Server',
  currentServer: 'Aktueller Server',
  chooseServer: 'Server wählen',
  noCharacterOnThisServer: 'Auf diesem Server hast du noch keinen Charakter',
  characterOnServer: 'Charakter auf dem Server',
  name: 'Name',
  property: 'Besitz',
  realEstate: 'Immobilien',
  auto: 'Fahrzeuge',

  // Main server
  mainServer: 'Hauptserver',
  primaryServerDescription:
    'Hier landen deine täglichen Belohnungen. Von hier kommen die Mitteilungen zu Events im Spiel',
  primaryServerCharacterRequirement:
    'Nur ein Server, auf dem du einen Charakter hast, kann dein Hauptserver werden',
  primaryServerAutoAssignedTooltip:
    'Dein aktueller Server wurde automatisch zum Hauptserver. Dort werden dir die täglichen Belohnungen gutgeschrieben und von dort kommen die Mitteilungen zu Events im Spiel.\n\n  Du kannst jederzeit selbst einen anderen Hauptserver wählen.',

  // Server list
  serverMaintenance: 'Wartungsarbeiten',
  serverListLoading: 'Server werden geladen…',

  // Character creation
  characterCreation: 'Charakter erstellen',
  characterDataTitle: 'Daten zum Charakter',
  characterFirstNamePlaceholder: 'Vorname eingeben',
  characterLastNamePlaceholder: 'Nachname eingeben',
  characterCreateAction: 'Erstellen',
  characterNameGeneration: 'Name wird ausgesucht…',
  characterCreationProcess: 'Charakter wird erstellt…',
  characterNameInvalidNotification: 'Gib einen gültigen Vor- und Nachnamen ein',

  // Name rules
  characterNameRuleCharacters: 'Erlaubte Zeichen: [A-Z] [a-z];',
  // The closing semicolon is part of the text, as in the rule before and the rule after, so the
  // three read as items of one list. With 2 and 16 the result is "2 bis 16 Zeichen;". The bounds
  // are printed as given, and neither their order nor the name itself is checked here.
  characterNameRuleLength: (min, max) => `${min} bis ${max} Zeichen;`,
  // States a limit on both names together, separate from the length range above. With 24 it gives
  // "Vorname + Nachname: bis zu 24 Zeichen;", so two names that each fit their own range can still
  // be too long as a pair.
  characterNameRuleTotalLength: (max) => `Vorname + Nachname: bis zu ${max} Zeichen;`,
  characterNameRuleNoDigits: 'Ziffern sind nicht erlaubt',
  characterNameRuleNotEmpty: 'Das Feld darf nicht leer sein',

  // Tutorial offer
  gameStartTutorialTitle: 'Tutorial spielen',
  gameStartTutorialDescription:
    'Lerne, wie das Leben in Velno läuft: Bewegung, Fahrzeuge, Inventar und wie du dein erstes Geld verdienst. Das dauert nur ein paar Minuten.',
  gameStartTutorialAction: 'Tutorial spielen',
  gameStartUpdatedTutorialTitle: 'Neues im Tutorial',
  gameStartUpdatedTutorialDescription:
    'Wir haben das Tutorial überarbeitet: Es ist jetzt spannender und nützlicher. Lust, die Grundlagen aufzufrischen?',
  gameStartResumeTutorialTitle: 'Tutorial fortsetzen?',
  gameStartResumeTutorialDescription:
    'Du bist mit dem Tutorial noch nicht fertig. Mach da weiter, wo du aufgehört hast.',
  gameStartResumeTutorialAction: 'Fortsetzen',
  gameStartSkipTutorialAction: 'Überspringen',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Dateien werden geladen: ${percent}%`,
  fetchingFileHashes: 'Dateiliste wird abgerufen…',
  // The percent sign is added here, so the argument is a bare number on a scale of 0 to 100. 42
  // gives "Dateien werden geprüft: 42%", whereas a fraction such as 0.42 would show as "0.42%".
  // There is no rounding, so long decimals would appear in full.
  verifyingFilesProgress: (percent) => `Dateien werden geprüft: ${percent}%`,
  // Opens with the same words as gameStartDownloadingFiles but adds no percent sign. The argument
  // has to be finished progress text: a bare 42 would show as "Dateien werden geladen: 42", with
  // no hint of what is being counted.
  downloadingFilesStatus: (progress) => `Dateien werden geladen: ${progress}`,
  // Joins three ready-made pieces, so sizes and speed must already carry units and German decimal
  // commas. '120 MB', '1,5 GB' and '8 MB/s' become "120 MB von 1,5 GB (8 MB/s)". The brackets
  // around the speed are supplied here.
  downloadProgress: (downloaded, total, speed) => `${downloaded} von ${total} (${speed})`,
  almostReady: 'Gleich geht’s los…',
  extendedLoadingInfo:
    'So lange dauert es nur beim ersten Start und bei großen Updates. Danach geht es schneller.',

  // Selling points shown while downloading
  loadingUsp1:
    'Vom kleinen Straßenjobber zum großen Wirtschaftsboss: Schreib deine eigene Erfolgsgeschichte!',
  loadingUsp2:
    'Schmiede mächtige Bündnisse oder gründe deine eigene Gang. In Velno ist Loyalität deine stärkste Waffe.',
  loadingUsp3:
    'Zeig deinen Stil! Gestalte alles selbst, vom Look deines Charakters bis zu den Felgen deines Supersportwagens.',
  loadingUsp4:
    'Rasante Verfolgungsjagden, riskante Deals: Velno schläft nie, und die Action macht auch keine Pause!',
  loadingUsp5:
    'Wähle deinen Weg: Sorg bei der Polizei für Ordnung, rette im Krankenhaus Leben oder beherrsche die Unterwelt.',
  loadingUsp6:
    'Bau dein Imperium auf! Kauf dir Luxusvillen und stell dir die schnellsten Autos in die Garage.',
  loadingUsp7:
    'Entdecke eine riesige, pulsierende offene Welt mit eigener Seele und ganz eigener Energie!',
  loadingUsp8:
    'Finde im Sprachchat Freunde, handle Deals aus oder fordere deine Rivalen in Echtzeit heraus.',

  // Download notification
  downloadNotificationTitle: 'Spieldateien werden geladen',

  // Download errors
  fileListFetchError: 'Die Dateiliste konnte nicht abgerufen werden.\nNoch mal versuchen?',
  downloadError: 'Beim Herunterladen ist ein Fehler aufgetreten.\n Update-Dateien herunterladen?',
  verificationError: 'Beim Prüfen der Dateien ist ein Fehler aufgetreten.\nNoch mal versuchen?',
  downloadInsufficientStorageError:
    'Auf deinem Gerät ist zu wenig Platz. Schaff etwas Platz und versuch es noch mal.',
  cacheCleanupError: 'Die Spieldateien konnten nicht vorbereitet werden.\nNoch mal versuchen?',
  cacheValidationError:
    'Mit den Spieldateien stimmt etwas nicht. Versuch es noch mal – wir laden die neueste Version.',
  cacheValidationRestartHint: 'Wenn der Fehler bleibt, starte die App neu.',
  // The failed count comes first and the overall count second: 3 and 120 give "3 von 120 Dateien
  // konnten nicht geladen werden". Swapped arguments would still produce a fluent sentence with
  // the wrong meaning.
  downloadFailedFiles: (failed, total) =>
    `${failed} von ${total} Dateien konnten nicht geladen werden`,
  // The verb changes along with the noun, so each form is a whole sentence rather than a swapped
  // word. 1 gives "1 Datei hat die Prüfung nicht bestanden", and 3 gives "3 Dateien haben die
  // Prüfung nicht bestanden". The same count selects the form and is printed in it.
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} Datei hat die Prüfung nicht bestanden`,
      other: `${count} Dateien haben die Prüfung nicht bestanden`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Kaufen ist gerade nicht möglich, versuch es später noch mal',
  gpsActivated: 'GPS\nAKTIV',
  greenZone: 'GRÜNE\nZONE',
  actionPromptLine1: 'Drücken',
  actionPromptLine2: 'für\nAktionen',

  // Actions menu
  actions: 'Aktionen',
  store: 'Shop',
  inventory: 'Inventar',
  navigator: 'Navi',
  animations: 'Animationen',
  family: 'Familie',
  playersList: 'Spieler',
  report: 'Melden',
  promocode: 'Promo-Code',
  openSettings: 'Einstellungen öffnen',
  termsOfService: 'Nutzungsbedingungen',
  removeAccount: 'Konto löschen',

  // Chat
  chatMessagePlaceholder: 'Deine Nachricht…',

  // Saved phrases
  binder: 'Nachrichtenvorlagen',
  binderDescription:
    'Tippe auf „Hinzufügen“, um eine neue Vorlage anzulegen. Halte eine Nachricht gedrückt, um sie zu löschen. Wische sie nach rechts, um eine Farbe zu wählen.',
  binderAdd: 'Hinzufügen +',
  removed: 'Gelöscht',
  binderNewTemplateTitle: 'Neue Vorlage',
  binderInputDescription: 'Du kannst mehrere Nachrichten auf einmal senden\nTrenne sie mit „;“',
  binderInputPlaceholder: 'Dein Text…',
  chooseColor: 'Farbe wählen',
  choose: 'Wählen',

  // Player list
  searchPlayer: 'Spieler suchen',
  id: 'ID',
  nickname: 'Nickname',
  level: 'Level',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Noch ${minutes} Min. ${seconds} Sek.`,
  // Counterpart of the minutes and seconds text above for longer effects, with the choice between
  // them left to the caller. The split is the caller's task too: 125 minutes must arrive as 2 and
  // 5 to give "Noch 2 Std. 5 Min.". Values are not padded, and minutes above 59 are not carried
  // into hours.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Noch ${hours} Std. ${minutes} Min.`,

  // Event queue
  eventQueueTitle: 'Warteschlange',
  // Filled places come before the total, so 'Höllenrennen', 3 and 10 give "Höllenrennen: 3/10".
  // The title is expected to be localized already, and the two title entries that follow hold such
  // names.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Karte',

  // Rate us
  rateUsThanksForPlaying: 'Danke, dass du mitspielst',
  rateUsLikeTheGame: 'Gefällt dir das Spiel?\nDann bewerte uns!',
  rateUsButton: 'BEWERTEN',

  // Death screen
  deathUnconsciousTitle: 'Bewusstlos',
  deathUnconsciousCritical: 'Du hast kritischen Schaden erlitten\nMan bringt dich ins Krankenhaus',
  deathUnconsciousAmbulanceMissed:
    'Der Rettungsdienst war nicht rechtzeitig da.\nMan bringt dich kostenlos ins Krankenhaus',
  deathInfoCriticalWound:
    'Du bist *lebensgefährlich verletzt*\nRuf den Rettungswagen oder lass dich ins Krankenhaus bringen',
  deathInfoAmbulanceCalled:
    '*Du hast den Rettungswagen gerufen.* Kommt er nicht rechtzeitig, landest du im Krankenhaus',
  deathActionCallAmbulance: 'Rettungswagen rufen',
  deathActionHospital: 'Krankenhaus',
  deathRespawnAvailableIn: 'Verfügbar in:',
  // The countdown stands in the middle of the sentence, so it must be readable by itself. '0:45'
  // gives "Du kannst in 0:45 ins Krankenhaus", while a bare 45 would leave out the unit.
  deathHospitalLockedToast: (countdown) => `Du kannst in ${countdown} ins Krankenhaus`,

  // Medical assistance
  deathInfoPopupTitle: 'So wirst du versorgt',
  deathInfoPopupAction: 'Alles klar!',
  deathInfoPopupIntro:
    'Du bist schwer verletzt und kannst dich nicht bewegen.\nDu hast zwei Möglichkeiten:',
  deathInfoPopupAmbulanceTitle: 'Rettungswagen rufen:',
  deathInfoPopupAmbulanceSignal: 'Der Rettungsdienst empfängt dein Signal.',
  deathInfoPopupAmbulanceTimeout:
    'Hilft dir innerhalb von *5 Minuten* niemand, kommst du kostenlos zur Behandlung ins Krankenhaus.',
  deathInfoPopupHospitalTitle: 'Ins Krankenhaus:',
  deathInfoPopupHospitalSurrender: 'Du musst nicht auf Hilfe warten und kannst aufgeben.',
  deathInfoPopupHospitalTransfer:
    'Nach *1 Minute* bringt man dich für ~50R$~ ins Krankenhaus, wo du wieder zu Kräften kommst.',

  // Spawn selection
  spawnTitle: 'Wähle deinen Startpunkt',
  spawnLocationLastPosition: 'Letzte Position',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Bahnhof',
  spawnLocationHouse: 'Haus',
  spawnLocationHotel: 'Hotel',
  spawnLocationFamilyHouse: 'Haus der Familie',
  spawnLocationOrgBase: 'Basis der Organisation',
  spawnRequirementLastPosition: 'Das ist über 15 Minuten her',
  spawnRequirementHouse: 'Du brauchst eine eigene Immobilie',
  spawnRequirementHotel: 'Du brauchst ein Hotelzimmer',
  spawnRequirementFamilyHouse: 'Du musst zu einer Familie gehören',
  spawnRequirementOrgBase: 'Du musst zu einer Organisation gehören',
  spawnButtonConfirm: 'Bestätigen',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Hi! Na, neue Stadt, neues Leben? Willkommen in Velno! Kaum zu glauben, dass wir uns endlich persönlich treffen!',

  // Tutorial cards
  ftueDemoSpotlight: 'Tippe auf die markierte Taste',
  ftueMovementHint: 'Mit dem Bereich links <accent>bewegst du dich</accent>',
  ftueDemoHighlightOval: 'Der ovale Zeiger deckt einen größeren Bereich ab',
  ftueCameraRotationHint: 'Mit dem Bereich rechts <accent>drehst du die Kamera</accent>',
  ftueRunAndJumpHint:
    'Halten, um zu <accent>rennen</accent>, doppelt tippen, um zu <accent>springen</accent>',
  ftueScooterAccelerationHint: 'Hier gibst du <accent>Gas</accent>',
  ftueScooterBrakeHint:
    'Hier kannst du <accent>bremsen</accent> oder <accent>rückwärtsfahren</accent>',
  ftueVehicleExitHint: 'Tippe, um <accent>auszusteigen</accent>',
  ftueDemoTipCard: 'Die Hinweiskarte wächst mit, damit auch längere Texte hineinpassen',
  ftueDemoCharacterMessage: 'Hey! So führe ich dich durch die Stadt.',
  ftueQuestWidgetHint: 'Hier siehst du dein <accent>aktuelles Ziel</accent>',
  ftuePhoneNavigatorHint: 'Öffne auf deinem Handy das <accent>Navi</accent>',
  ftueNavigatorRouteHint: 'Lass dir vom Navi eine <accent>Route berechnen</accent>',
  ftueShopOpenHint: 'Öffne den <accent>Shop</accent>',
  ftueFreeCaseShopOpenHint: 'Im Shop wartet eine Gratiskiste auf dich!',
  ftueCasesSectionHint: 'Geh zum Bereich <accent>Kisten</accent>',
  ftueCaseOpenHint: 'Tippe, um eine <accent>Kiste</accent> zu öffnen',
  ftueCaseStorageHint: 'Deine Belohnungen findest du im <accent>Lager</accent>',
  ftueVehicleRepairHint: 'Tippe, um <accent>mit dem Fahrzeug zu interagieren</accent>',
  ftueHealthBarHint: 'Das ist deine <accent>Gesundheitsanzeige</accent>',
  ftueSatietyBarHint:
    'Das ist deine <accent>Sättigungsanzeige</accent>. Fällt sie auf 0, verlierst du <accent>Gesundheit</accent>',
  ftueInventoryOpenHint: 'Öffne das <accent>Inventar</accent>',
  ftueInventoryItemSelectHint: 'Wähle einen <accent>Gegenstand</accent>',
  ftueInventoryItemUseHint: 'Benutze den <accent>Gegenstand</accent>',
  ftueCarDealerSelectHint: 'Such dir ein <accent>Auto</accent> aus',
  ftueCarDealerColorHint: 'Tippe, um eine <accent>Farbe zu wählen</accent>',
  ftueCarDealerBuyHint: 'Entschieden? Dann tippe, um <accent>das Fahrzeug zu kaufen</accent>',
  ftueCrouchHint:
    'Tippe doppelt, um dich zu <accent>ducken</accent> oder wieder <accent>aufzustehen</accent>',
  ftueGreenZoneHint:
    'In der <accent>grünen Zone</accent> können Spieler einander keinen Schaden zufügen.',
  ftueChatHint: 'Im <accent>Chat</accent> schreibst du mit anderen Spielern',
  ftueVoiceChatHint: 'Im <accent>Sprachchat</accent> redest du mit Spielern in der Nähe.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Tutorial-Fenster',
  ftueDemoPopupBody: 'Ein Fenster über dem abgedunkelten Bildschirm',

  // Jump and run
  ftueJumpRunTitle: 'SPRINGEN UND RENNEN',
  ftueJumpRunDoubleTap: 'Tippe zweimal auf die Taste, um zu <accent>springen</accent>',
  ftueJumpRunHold: 'Halte die Taste gedrückt, um zu <accent>rennen</accent>',
  ftueJumpRunEnergy:
    'Rennen kostet Energie. Ist die Anzeige voll, bleib stehen und ruh dich aus. Danach kannst du wieder rennen.',
  ftueJumpRunAction: 'ALLES KLAR!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'GLÜCKWUNSCH!',
  ftueDailyCaseRewardSubtitle: 'DU HAST DAS TUTORIAL GESCHAFFT UND EINE BELOHNUNG WARTET AUF DICH!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'ABHOLEN',

  // Tutorial videos
  ftueSkip: 'ÜBERSPRINGEN',
  ftueCinematicOutroLine1: 'Du findest dich zurecht, oder?',
  ftueCinematicOutroLine2: 'Verlauf dich nicht!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Tutorial überspringen?',
  ftueSkipConfirmDescription:
    'Du kannst später zurückkommen und das Tutorial fortsetzen. Die passende Aufgabe findest du im Aufgabenmenü.',
  ftueSkipConfirmDescriptionHighlight: 'Aufgabenmenü',
  ftueSkipConfirmAction: 'Überspringen',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Tagesgeschenke',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Fahrzeuge',
  menuSectionContacts: 'Kontakte',
  menuSectionMessages: 'Nachrichten',
  menuSectionOrganization: 'Organisation',
  menuSectionTruckerOrders: 'Lkw-Jobs',
  menuSectionCarTheft: 'Autoklau',
  menuSectionPlayersList: 'Spieler',
  menuSectionPromo: 'Promo',
  support: 'Support',
  settings: 'EINSTELLUNGEN',

  // Wallet
  menuWalletTitle: 'Geldbörse',
  menuWalletChipsInfoTitle: 'Chips',
  menuWalletChipsInfoDescription:
    'Diese Währung kaufst du im Casino „Fortuna“. Du brauchst sie, um dort mitzuspielen, und kannst sie in Reais umtauschen',
  goToCasino: 'Zum Casino',

  // Level card
  menuLevelCardTitle: (level) => `Level ${level}`,
  // Progress first, target second, with the unit attached directly: 350 and 500 give "350/500EXP".
  // There is no thousands grouping, so larger values have to be formatted by the caller if
  // separators are wanted.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Tutorial überspringen',
  hardTutorialActionUnavailable: 'Wird später freigeschaltet',

  // Settings
  controls: 'Steuerung',
  game: 'Spiel',
  audio: 'Audio',
  display: 'Anzeige',
  settingsAccountSection: 'Konto',
  restoreDefaults: 'ZURÜCKSETZEN',

  // Settings: controls
  changeButtonPosition: 'TASTENANORDNUNG',
  touchSteering: 'TOUCH-LENKUNG',
  analogSensitivity: 'STICK-EMPFINDLICHKEIT',
  invertLook: 'SICHT INVERTIEREN',
  analogBikeSteering: 'MOTORRAD PER STICK LENKEN',
  autoClimb: 'AUTOMATISCH KLETTERN',
  change: 'ÄNDERN',

  // Settings: game
  targetingMode: 'ZIELMODUS',
  vehicleCameraHeight: 'KAMERAHÖHE IM FAHRZEUG',
  maxFrameRate: 'MAX. BILDRATE',

  // Settings: audio
  sfx: 'SFX',
  music: 'Musik',

  // Settings: display
  brightness: 'HELLIGKEIT',
  visualEffects: 'VISUELLE EFFEKTE',
  resolution: 'AUFLÖSUNG',
  drawDistance: 'SICHTWEITE',
  shadows: 'SCHATTEN',
  carReflections: 'AUTOSPIEGELUNGEN',

  // Settings: value chips
  analogue: 'Stick',
  buttons: 'Tasten',
  low: 'Niedrig',
  medium: 'Mittel',
  high: 'Hoch',
  maximum: 'Maximum',
  off: 'AUS',
  classic: 'Klassisch',
  additional: 'Zusätzlich',
  detailed: 'Detailliert',
  autopilot: 'Autopilot',
  free: 'Frei',

  // Settings: account
  settingsAccountUid: (accountId) => `Konto: ${accountId}`,
  settingsAccountDeleteAction: 'Löschen',
  settingsAccountLearnAction: 'Lesen',
  settingsAccountWriteAction: 'Schreiben',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Format: Name_Surname',
  shopInputRuleLatinLetters: 'Nur lateinische Buchstaben',
  // Needs no plural helper, because "Zeichen" is the same word in singular and plural: both 1 and
  // 24 read correctly. Unlike the character name rules, these input rules end without a semicolon.
  shopInputRuleMaxLength: (max) => `Höchstens ${max} Zeichen`,
  shopInputRuleUnderscoreSpecial: 'Erforderliches Sonderzeichen: „_“',
  shopInputRuleNoDigits: 'Ziffern sind nicht erlaubt',
  // Same wording as characterNameRuleLength apart from the missing semicolon. The two are separate
  // entries, so an edit to one does not reach the other.
  shopInputRuleLengthCharsRange: (min, max) => `${min} bis ${max} Zeichen`,
  shopInputRuleDigitsOnly: 'Nur Ziffern',
  // Counts digits instead of characters, for number inputs. 3 and 8 give "3 bis 8 Ziffern". Equal
  // bounds are not merged: 6 and 6 would read "6 bis 6 Ziffern".
  shopInputRuleLengthDigitsRange: (min, max) => `${min} bis ${max} Ziffern`,
  shopInputRuleNotStartWithZero: 'Darf nicht mit 0 beginnen',

  // Product popup: slots
  shopSlotAutoTitle: 'Kauf dir einen weiteren Fahrzeugslot.',
  shopSlotAutoBulletUnlimited: 'Du kannst beliebig viele Slots haben.',
  // This cap applies to one purchase, whereas the bullet above says that the total owned is not
  // limited. Putting the number after "höchstens" avoids a noun behind it, so 1 and 5 both fit
  // without a plural choice.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Slots pro Kauf: höchstens ${max}.`,
  // Here the noun follows the number and must agree with it: 1 gives "Du hast 1 Slot.", 4 gives
  // "Du hast 4 Slots.". An owner of none gets the other form, "Du hast 0 Slots.".
  shopSlotAutoBulletOwned: (count) =>
    plural(count, { one: `Du hast ${count} Slot.`, other: `Du hast ${count} Slots.` }),
  shopSlotBusinessTitle: 'Kauf dir einen Slot für deine Firma.',
  // Business slots are shown against a maximum, unlike the vehicle slots above. 2 and 5 give "Du
  // hast: 2/5", meaning two already owned, not two left.
  shopSlotBusinessBulletOwned: (owned, max) => `Du hast: ${owned}/${max}`,
  // The number still open for purchase is passed in ready, since nothing here derives it from the
  // owned and maximum values of the line above. The caller has to keep both lines consistent, for
  // example 3 next to "2/5".
  shopSlotBusinessBulletCanBuy: (count) => `Du kannst noch kaufen: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Möchtest du dieses Fahrzeug kaufen?',
  shopDefaultDescriptionSkin: 'Möchtest du diesen Skin kaufen?',
  shopDefaultDescriptionAccessory: 'Möchtest du dieses Accessoire kaufen?',
  shopPurchaseCloseButton: 'Schließen',

  // Purchase confirmation
  shopConfirmTitle: 'Kauf bestätigen',
  // Adjective and noun both depend on the number: 1 gives "1 weiteren Firmenslot kaufen?" and 3
  // gives "3 weitere Firmenslots kaufen?". Keeping complete sentences in both forms avoids
  // assembling endings from parts.
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      one: `${count} weiteren Firmenslot kaufen?`,
      other: `${count} weitere Firmenslots kaufen?`,
    }),
  // Follows the same pattern as the business slot question, with the ending of "weitere" changing
  // too. If the sentence is reworded, both forms have to be changed, or the question would differ
  // between buying one slot and buying several.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      one: `${count} weiteren Fahrzeugslot kaufen?`,
      other: `${count} weitere Fahrzeugslots kaufen?`,
    }),
  shopConfirmGender: 'Geschlecht ändern? Dein Aussehen wird dabei auf Standard zurückgesetzt.',
  // The name is the new one, not the current one: 'Silva' gives "Familie in Silva umbenennen?". It
  // is inserted exactly as typed, so any rule for family names must be applied before the question
  // is shown.
  shopConfirmFamilyName: (name) => `Familie in ${name} umbenennen?`,
  // Also expects the new name. shopPurchaseSuccessNickname reports the change afterwards, and
  // passing it the same value keeps question and result in agreement.
  shopConfirmNickname: (name) => `Nickname in ${name} ändern?`,
  // The SIM number is inserted without grouping or padding. Any spacing wanted for readability has
  // to be in the argument already.
  shopConfirmSimCard: (number) => `Nummer der SIM-Karte in ${number} ändern?`,
  // The template does not mention VIP itself, so the argument must be the full product name. 'VIP
  // 30' would give "VIP 30 kaufen?".
  shopConfirmVip: (name) => `${name} kaufen?`,
  freePrice: 'Gratis',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Der Dienst ist gerade nicht verfügbar, versuch es später noch mal',
  shopPurchaseErrorSlotsMax: 'Mehr Slots kannst du nicht kaufen.',
  shopPurchaseErrorPurchaseInProgress: 'Der Kauf läuft schon. Einen Moment noch.',
  shopPurchaseErrorNicknameInvalid: 'Dieser Nickname entspricht nicht den Regeln.',
  shopPurchaseErrorFamilyNameInvalid: 'Dieser Name für die Familie entspricht nicht den Regeln.',
  shopPurchaseErrorCantChangeFamilyName: 'Du gehörst zu keiner Familie oder führst sie nicht an.',
  shopPurchaseErrorSimCardInvalid: 'Diese SIM-Kartennummer entspricht nicht den Regeln.',
  shopPurchaseErrorSkuNotFound: 'Artikel nicht gefunden',
  shopPurchaseErrorInsufficientFunds: 'Dein Guthaben reicht für diesen Kauf nicht aus.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Kauf erfolgreich',
  // The doubled apostrophes are not an escape inside backticks, so both characters on each side
  // are part of the result. The title goes between them without marks of its own. The second
  // sentence names the inventory as the destination, so this text suits offers delivered there.
  shopPurchaseSuccessOffer: (title) =>
    `Du hast ''${title}'' gekauft! Die Gegenstände sind in deinem Inventar.`,
  // What was bought is fixed as Reais, and the currency argument names what was paid. 1000, '9,99'
  // and '€' give "Du hast 1000 Reais für ''9,99 €'' gekauft!". Price and currency share one pair
  // of marks, with a space between them.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Du hast ${quantity} Reais für ''${price} ${currency}'' gekauft!`,
  // Here the currency argument is the thing bought, the opposite of its role in the Reais message
  // above. 500 and 'Velno Coins' give "Du hast ''500 Velno Coins'' gekauft!", with no price
  // mentioned.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `Du hast ''${quantity} ${currency}'' gekauft!`,
  // For a bought vehicle that went to the inventory. The storage variant below covers the other
  // outcome, so the choice between them must follow where the vehicle really ended up, or the
  // player would look in the wrong place.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Du hast ${title} gekauft! Das Fahrzeug ist in deinem Inventar.`,
  // For a vehicle that was paid for but found no free vehicle slot. The sentence gives that reason
  // along with the place, so the player learns that the purchase went through and why the vehicle
  // is in storage.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Du hast ${title} gekauft! Dir fehlt ein Fahrzeugslot, deshalb steht das Fahrzeug im Lager`,
  // Names neither a skin nor an accessory, so it fits both kinds of item. The German quotation
  // marks come from the template: the title should be passed without its own, or they would be
  // doubled.
  shopPurchaseSuccessSkinsAccessories: (title) => `„${title}“ gekauft und ins Inventar gelegt`,
  // Calls the item an accessory and places it in the inventory. Unlike the neutral message above,
  // the title stands in the running sentence without quotation marks.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Du hast ${title} gekauft! Das Accessoire ist in deinem Inventar.`,
  // Counterpart for a full inventory: the purchase succeeded, but the item went to storage. The
  // reason is inventory space, not a missing slot as in the vehicle message, so the two storage
  // texts are not interchangeable.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Du hast ${title} gekauft, aber dein Inventar ist voll. Das Accessoire liegt im Lager`,
  // Names no destination, unlike the item messages above. As in shopConfirmVip, the title must say
  // by itself which VIP product was bought.
  shopPurchaseSuccessVip: (title) => `Glückwunsch! Du hast ''${title}'' gekauft!`,
  shopPurchaseSuccessBusinessSlot: 'Du hast weitere Firmenslots erhalten.',
  shopPurchaseSuccessCarSlot: 'Du hast weitere Fahrzeugslots erhalten.',
  shopPurchaseSuccessGender: 'Das Geschlecht deines Charakters wurde geändert',
  // Completes the question in shopConfirmFamilyName and states the new name as already in force.
  // It should be chosen after the change has succeeded, not while the purchase is still running.
  shopPurchaseSuccessFamilyName: (name) => `Deine Familie heißt jetzt ${name}`,
  // The name ends the sentence without a full stop, so punctuation that belongs to a nickname
  // cannot be mistaken for part of the message.
  shopPurchaseSuccessNickname: (name) => `Dein Nickname ist jetzt ${name}`,
  // Sets the number between doubled apostrophes, while the question before the purchase shows it
  // bare. Only the digits should be passed, because the marks come from here.
  shopPurchaseSuccessSimCard: (number) => `Die Nummer deiner SIM-Karte ist jetzt ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Die Gutschrift kann bis zu 5 Minuten dauern',

  // Purchase overlays
  shopPurchaseLoadingText: 'Kauf wird bearbeitet...',
  shopRefreshLoadingText: 'Shop wird aktualisiert...',
  pleaseWait: 'Bitte warten …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Velno Gems kaufen',
  shopGemsPurchaseDescription:
    'Du tauschst Velno Coins gegen Velno Gems. Gib unten ein, *wie viele Velno Coins* du gegen Velno Gems tauschen möchtest.',
  // The coin side is fixed at 1, so the rate must mean gems received per coin. 10 gives "Kurs: 1
  // VC=10VG". Passing the reverse rate of 0.1 would still look like a valid line but state the
  // opposite exchange.
  shopGemsPurchaseRate: (rate) => `Kurs: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Weiter',
  shopGemsPurchaseInvalidAmount: 'Gib einen gültigen Betrag ein',
  shopGemsPurchaseConfirmTitle: 'Kauf bestätigen',
  // The amount given comes first, the amount received second. At ten gems per coin, 50 coins would
  // be passed as 50 and 500: "Du tauschst 50 Velno Coins gegen 500 Velno Gems. Kaufen?". The
  // product is not worked out or checked here.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Du tauschst ${coins} Velno Coins gegen ${gems} Velno Gems. Kaufen?`,
  // Confirms the gems received and leaves out the coins spent. The argument is therefore the
  // second value of the question above, not the amount the player typed.
  shopGemsPurchaseSuccess: (gems) => `Du hast ${gems} Velno Gems gekauft`,
  shopCaseInsufficientGemsTitle: 'Nicht genug Velno Gems',
  // Offers to exchange coins and open the case in one step. The order is coins, then gems,
  // matching the sentence. shopCaseOpenX10InsufficientDescription takes the two the other way
  // round, so a call copied from one to the other would swap the amounts.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Dir fehlen Velno Gems für diesen Kauf! ${coins} Velno Coins gegen ${gems} Velno Gems tauschen und die Kiste öffnen?`,

  // Web checkout
  payment: 'Bezahlung',

  // Sign-in on the website
  aghanimAuthProcessing: 'Anmeldung auf der Website wird bestätigt…',
  aghanimAuthConfirmed: 'Anmeldung auf der Website bestätigt',
  aghanimAuthLoginRequired:
    'Melde dich im Spiel an, um die Anmeldung auf der Website zu bestätigen',
  aghanimAuthServerRequired: 'Wähle im Spiel einen Server und scanne den QR-Code noch mal',
  aghanimAuthExpired:
    'Der Link zur Anmeldung ist abgelaufen. Scanne den QR-Code auf der Website noch mal',
  aghanimAuthRejected: 'Mit diesem Konto ist die Anmeldung auf der Website nicht möglich',
  aghanimAuthFailed: 'Die Anmeldung auf der Website konnte nicht bestätigt werden',
  aghanimAuthRetry: 'Erneut versuchen',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Staub',
  currencyCasinoChips: 'Casino-Chips',
  currencyHalloween: 'Kürbisse',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Start',
  shopNavCases: 'Kisten',
  shopNavStorage: 'Lager',
  shopUnavailable: 'Wir arbeiten gerade am Shop. Er ist bald wieder für dich da',
  productsEmpty: 'Keine Artikel verfügbar',
  shopBonusMore: 'EXTRA',
  shopAnimatedAccessoryLabel: 'ANIMIERT',

  // VIP
  shopVipActivated: 'AKTIVIERT',
  // German "in" is followed by the dative, so written-out durations must be inflected by the
  // caller: "3 Tagen", not "3 Tage". A clock-style countdown avoids the question.
  shopVipEndsIn: (time) => `Endet in ${time}`,
  shopVipNotActivated: 'NICHT AKTIVIERT',
  shopVipSelectToExtend: 'Zum Verlängern wählen:',
  shopVipSelectToActivate: 'Zum Aktivieren wählen:',
  // The plus sign and capital letters are part of both forms: 1 gives "+1 TAG" and 7 gives "+7
  // TAGE". The argument is the bare number of extra days without a sign.
  shopVipBonusDays: (days) => plural(days, { one: `+${days} TAG`, other: `+${days} TAGE` }),
  shopVipBenefitsTitle: 'VIP-VORTEILE:',
  shopVipBenefitsSubtitle: 'Das bringt dir der VIP-Status:',
  shopVipBenefitSalary: '*+50%* Gehalt. Maximal 1500 pro Tag.',
  shopVipBenefitExperience: '*+100%* Erfahrung',
  shopVipBenefitHp:
    '*+50 HP*, wenn dich der Rettungsdienst wiederbelebt oder du im Krankenhaus aufwachst',
  shopVipBenefitTransport: 'Lass dein Fahrzeug zu dir kommen',
  shopVipBenefitPriority: 'Vorrang in der Warteschlange, wenn der Server voll ist',
  shopVipBenefitHome: 'Dein Haus kannst du für 21 statt 7 Tage im Voraus bezahlen',
  shopVipBenefitChat: 'Zugang zum VIP-Chat:\n*/vip* - VIP-Chat ein- oder ausschalten',
  shopVipBenefitFortuneWheel: '1 Gratisdrehung am Glücksrad nach einer weiteren Stunde im Spiel',

  // Cases
  shopCaseLimitedBadge: 'LIMITIERT',
  shopCaseSaleBadge: 'RABATT',
  // The multiplication sign sits directly after the number and no noun follows, so 1 and 10 read
  // equally well as "1× ÖFFNEN" and "10× ÖFFNEN" without the plural helper.
  shopCaseOpenCount: (count) => `${count}× ÖFFNEN`,
  shopCaseDailyNotOwned: 'Du hast keine Tageskiste! Spiel 20 Minuten und hol dir eine in RozOra.',
  shopCaseSpecialNotOwned:
    'Du hast keine Spezialkiste! Zerlege Gegenstände im Lager, um eine zu bekommen.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Gewinnchancen: ${name}`,
  shopCaseDropRateGotIt: 'Alles klar',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Bestätigung',
  // After a multiplier the noun stays in the singular, so 1 gives "1× Kiste öffnen?" and 10 gives
  // "10× Kiste öffnen?". This asks about opening, whereas shopCasePurchaseConfirmDescription asks
  // about buying.
  shopCaseOpenConfirmDescription: (count) => `${count}× Kiste öffnen?`,
  shopCaseOpenConfirmButton: 'Öffnen',
  shopCasePurchaseConfirmTitle: 'Kauf bestätigen',
  // Asks about buying the named case and states neither price nor quantity. If either has to be
  // known before confirming, it must be shown outside this text.
  shopCasePurchaseConfirmDescription: (name) => `${name} kaufen?`,
  shopCaseOpenX10ConfirmTitle: 'Kauf bestätigen',
  // The quantity 10 is fixed in the text, as in the other entries of this group. Offering a
  // different bundle size would need new wording in each of them, not just another argument.
  shopCaseOpenX10ConfirmDescription: (name) => `10× ${name} öffnen?`,
  // Owned and missing cases should add up to 10, because the last sentence promises that ten are
  // opened. With 7, a case name, 3 and 300, the player is told that seven are there and asked to
  // buy three for 300 Velno Gems. The price therefore covers the missing cases, not the whole set.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Du hast ${owned}× ${name}.\nFehlende Kisten (${missing}) für ${price} Velno Gems kaufen und öffnen?\nNach dem Kauf öffnest du alle 10 Kisten.`,
  shopCaseOpenX10ConfirmButton: '10× öffnen',
  // Gems come first here and coins second, the reverse of shopCaseInsufficientGemsDescription. 200
  // and 20 mean that 200 Velno Gems are lacking and 20 Velno Coins would be exchanged. Swapped
  // values would still read smoothly, so check the order at each call.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Für 10 Kisten fehlen dir ${gems} Velno Gems. ${coins} Velno Coins tauschen und Kisten öffnen? Nach dem Kauf öffnest du alle 10 Kisten.`,

  // Case opening scene
  shopCaseProcessingText: 'Einen Moment...',
  shopCaseOpeningTapToOpen: 'TIPPE, UM DIE KISTE ZU ÖFFNEN',

  // Case rewards
  shopCaseRewardSkip: 'ÜBERSPRINGEN',
  shopCaseRewardRemaining: 'Übrig',
  shopCaseRewardClaim: 'ALLES ABHOLEN',
  shopCaseRewardDisenchant: 'ZERLEGEN',
  shopCaseRewardsClaimedSuccess: 'Die Belohnungen liegen im Lager!',
  shopCaseRewardSelectAll: 'Alle auswählen',
  shopCaseRewardYouReceived: 'DU ERHÄLTST',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Zerlegen bestätigen',
  // Shows what the player gets before an item is given up. "Staub" has no plural here, so any
  // amount fits without choosing a form. The line break separates the question from the yield.
  shopCaseSprayConfirmDescription: (amount) =>
    `Möchtest du den Gegenstand wirklich zerlegen?\nDu bekommst: ${amount} Staub`,
  shopCaseSprayConfirmButton: 'Zerlegen',
  // storageDustSuccess holds exactly the same sentence for the storage screen. The two are
  // independent entries, so a change of wording has to be made in both to keep the screens alike.
  shopCaseSpraySuccess: (amount) => `Gegenstände zerlegt. Du bekommst ${amount} Staub`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Spezialkiste ×${count}`,
  shopCaseTapToContinue: 'Tippe, um fortzufahren',

  // Cases help
  shopCasesHelpTitle: 'Alles über Kisten',
  shopCaseTutorialStep1Title: 'KISTEN',
  shopCaseTutorialStep1:
    'Öffne Kisten und freu dich auf zufällige Belohnungen aller Art! Je seltener ein Gegenstand, desto wertvoller ist er.',
  shopCaseTutorialStep2Title: 'GEGENSTÄNDE ZERLEGEN',
  shopCaseTutorialStep2:
    'Gegenstände, die du nicht brauchst, kannst du zerlegen. Dafür bekommst du Staub und füllst die Zerlege-Leiste. Ist sie voll, gibt es eine Spezialkiste gratis! \n\nWICHTIG: Erfahrung und Währungen lassen sich nicht zerlegen.',
  shopCaseTutorialStep3Title: 'WIE BEKOMME ICH EINE SPEZIALKISTE?',
  shopCaseTutorialStep3:
    'Tippe nach dem Öffnen auf die Karten der Gegenstände, die du zerlegen willst. Auf den ausgewählten Karten steht, wie viel Staub du bekommst. Danach wird die Taste „Zerlegen“ aktiv. \n\nACHTUNG! Einmal bestätigt, lässt sich das nicht rückgängig machen!',
  shopCaseTutorialStep4Title: 'LAGER FÜR BELOHNUNGEN',
  shopCaseTutorialStep4:
    'Hier liegen alle Belohnungen aus Kisten und alle Gegenstände, für die in deinem Inventar kein Platz war. \n\nDu kannst sie hier zerlegen oder ins Inventar nehmen.',
  shopCaseTutorialGotIt: 'Alles klar!',

  // Storage
  storageSelectItems:
    'Wähle einen oder mehrere Gegenstände. Leg sie ins Inventar oder zerlege sie und kassiere Staub.',
  storageTakeAction: 'Nehmen',
  storageDustAction: 'Zerlegen',

  // Storage: item details
  storageItemsInInventory: (count) => `Im Inventar: ${count}`,
  storageSelectAction: 'Was möchtest du tun?',
  storageShelfLife: 'Haltbarkeit:',
  storageShelfLifeUnlimited: 'unbegrenzt',

  // Storage: VIP item
  storageVipCanActivate: (days) => `VIP-Tage, die du aktivieren kannst: ${days}`,
  storageVipStatusLabel: 'VIP-Status: ',
  storageVipStatusActive: 'aktiv',
  storageVipStatusNotActive: 'nicht aktiviert',
  // The brackets are part of the text, so it can stand behind a status as a side note. After
  // "noch" a written duration takes the form "3 Tage", whereas the "Endet in" texts need "3
  // Tagen". One formatted string therefore does not suit both when units are spelled out.
  storageVipRemaining: (time) => `(noch ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Wie viele zerlegen?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Gegenstände zerlegt. Du bekommst ${amount} Staub`,
  storageMoveToInventorySuccess: 'Ins Inventar gelegt',
  storageItemExpiredWarning: 'Dieser Gegenstand ist abgelaufen und lässt sich nicht mehr benutzen',
  storageNoAutoSlotsWarning: 'Nicht genug Fahrzeugslots',
  storageNoSpaceWarning: 'Schaff zuerst Platz in deinem Inventar!',
  storageBuySlotsAction: 'Kaufen',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'WÜRFEL',
  casinoSlotsTitle: 'SPIELAUTOMAT',
  fortuneWheelTitle: 'GLÜCKSRAD',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Dein Einsatz steht',
  casinoDiceConfirmOrIncrease: 'Betrag eingeben',
  casinoDiceWaitGameEnd: 'Warte, bis das Spiel vorbei ist',
  casinoDiceWaiting: 'Warten',
  casinoDiceGameFinished: 'Spiel beendet.',
  casinoDiceGameInProgress: 'Das Spiel läuft schon',
  // Prints the number without a unit: 5 gives "Weiter in: 5". The letter for seconds is a separate
  // entry directly below, so adding it here as well could show it twice wherever the two are
  // combined.
  casinoDiceNextIn: (seconds) => `Weiter in: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // The amount is shown without a currency or the word Chips. If the unit matters on the screen,
  // it has to be part of the argument.
  casinoDiceMaxBet: (amount) => `Höchsteinsatz ${amount}`,
  casinoDicePlaceBet: 'Setzen',
  // Names the limit of the table explicitly, while the shorter text above speaks of a maximum bet
  // without saying whose. Keep the two apart where both limits can be shown and differ.
  casinoDiceTableMaxBet: (amount) => `Höchsteinsatz am Tisch ${amount}`,
  casinoYou: 'Du',

  // Blackjack
  casinoBlackjackPlaceBets: 'Macht eure Einsätze!',
  casinoBlackjackGameStartsIn: 'Spielbeginn in:',
  casinoBlackjackTurnPhase: 'Zeit zum Ziehen:',
  casinoBlackjackHitOrStand: 'Halten oder noch eine Karte?',
  casinoBlackjackStand: 'Halten',
  casinoBlackjackHit: 'Noch eine Karte',
  casinoBlackjackYourBet: 'Dein Einsatz',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Frei',
  casinoBlackjackBetPlaced: 'Gesetzt',
  casinoBlackjackNoBet: 'Kein Einsatz',
  casinoBlackjackDealer: 'DEALER',
  // The label comes first, so the number needs no matching noun form. The three result entries
  // below start with a space and a bracket, which lets them be appended directly: "Punkte: 21" and
  // " (Blackjack)" make "Punkte: 21 (Blackjack)". Trimming that space would glue the two parts
  // together.
  casinoBlackjackPoints: (points) => `Punkte: ${points}`,
  casinoBlackjackResultBlackjack: ' (Blackjack)',
  casinoBlackjackResultWin: ' (Sieg)',
  casinoBlackjackResultBust: ' (überkauft)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'An diesem Tisch ist kein Platz mehr frei',
  casinoBlackjackGameInProgressWait: 'Das Spiel läuft schon, warte auf das nächste',
  casinoBlackjackBetAlreadyPlaced: 'Du hast schon gesetzt, gleich geht es los',
  casinoBlackjackMaxCardsTaken: 'Mehr Karten kannst du nicht ziehen',
  casinoBlackjackWaitNewGame: 'Warte auf das nächste Spiel',
  casinoBlackjackLose: 'Verloren. Beim nächsten Mal klappt’s!',
  casinoBlackjackPush: 'Unentschieden. Du bekommst deinen Einsatz zurück',
  casinoBlackjackBust: 'Überkauft, das war’s. Beim nächsten Mal klappt’s!',
  casinoBlackjackYouWonTitle: 'Dein Gewinn:',
  // Holds just the amount with its unit, suited to standing under the separate heading
  // casinoBlackjackYouWonTitle. 250 gives "250 Chips".
  casinoBlackjackChipsAmount: (amount) => `${amount} Chips`,
  casinoBlackjackCongratsBlackjack: 'Glückwunsch! Blackjack!',
  // A complete sentence that needs no heading, in contrast to the bare amount two entries above.
  // Using it below "Dein Gewinn:" would say the same thing twice.
  casinoBlackjackYouWon: (amount) => `Du hast ${amount} Chips gewonnen`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# SPIELREGELN\n\n## ZIEL\n\nSammle so viele Punkte wie möglich: mehr als der Dealer, aber nicht mehr als 21.\n\n## ABLAUF\n\nDu und der Dealer bekommt je 2 Karten.\n\nBeim Dealer liegt eine Karte offen, die andere verdeckt.\n\n## GEWINN\n\nDu gewinnst, wenn:\n- du mehr Punkte hast als der Dealer\n- der Dealer mehr als 21 hat',

  // Dice
  casinoDiceBetPhase: 'Einsatz wählen',
  casinoDiceWaitingPlayersPhase: 'Warten auf Spieler',
  casinoDiceRollPhase: 'Aktuelle Runde',
  casinoDiceConfirmParticipation: 'Geh beim Einsatz mit und bestätige, dass du dabei bist',
  casinoDiceRollHint: 'Würfle.\nDie höchste Zahl gewinnt',
  casinoDiceAlreadyRolled: 'Du hast schon gewürfelt.\nWarte auf die anderen',
  casinoDiceRoll: 'Würfeln',

  // Dice: bank and seats
  casinoDiceBank: 'Pot',
  // A function although it takes no arguments, so callers must invoke it: using the property
  // itself as text would show a function instead of the words. The result ends with a colon and a
  // space, and the amount has to be added behind it by whoever displays it.
  casinoDiceWinnerTakes: () => 'Der Sieger bekommt: ',
  casinoDiceEmptySlot: 'Leer',
  casinoDiceNotRolled: 'Kein Wurf',

  // Dice: notices
  casinoDiceMinBetReached: 'Das ist der Mindesteinsatz',
  casinoDiceMaxBetReached: 'Das ist der Höchsteinsatz',
  casinoDiceBetAlreadyPlaced: 'Du hast schon gesetzt, gleich geht es los',
  casinoDiceAlreadyRolledHint: 'Du hast schon gewürfelt, warte auf die anderen',
  casinoDiceGameFinishedHint: 'Das Spiel ist vorbei, warte auf das nächste',
  casinoDiceGameOverForYou: 'Für dich ist das Spiel vorbei',
  casinoDiceYouWonTitle: 'DEIN GEWINN:',
  // Same output as the blackjack amount, kept under its own key for the dice screen. Changing one
  // of them leaves the other as it is.
  casinoDiceWinChips: (amount) => `${amount} Chips`,

  // Slot machine
  casinoSlotsTotalBet: 'GESAMTEINSATZ',
  casinoSlotsYouWonTitle: 'DEIN GEWINN',
  casinoSlotsSuperWinTitle: 'SUPERGEWINN!',
  casinoSlotsWinChipsLabel: 'Chips',
  casinoSlotsWaitMessage: 'Warte auf das Ergebnis',
  casinoSlotsErrorMessage: 'Fehler. Prüf deine Internetverbindung.',
  casinoSlotsJackpotTitle: 'JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Drehen',
  casinoVipFreeSpinsInfo: 'Jeden Tag 1 Gratisdrehung nach 2 Std. im Spiel!',
  casinoNextFreeSpinIn: 'Nächste in:',
  casinoFreeSpinAvailableLabel: 'Gratisdrehung',
  casinoFreeSpinAvailableStatus: 'verfügbar',
  casinoVipDescriptionLocked: '1 Gratisdrehung am Tag nach 1 weiteren Std. im Spiel.',
  casinoVipDescriptionUnlocked: '+1 Gratisdrehung in',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Glücksrad – Gewinnchancen',
  casinoWheelInfoGuaranteedRewardLabel: 'Eine dieser Belohnungen ist dir sicher:',
  confirmCta: 'BESTÄTIGEN',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'DEIN GEWINN:',
  casinoWheelWinChipsLabel: 'Chips',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'CHIPS KAUFEN',
  // The chip side is fixed at 1, so the rate is the price of one chip in R$. '0,5' gives "*Kurs: 1
  // Chip = 0,5 R$.*". The asterisks enclose the whole line including the full stop, so both must
  // remain if the text is edited.
  casinoChipsPurchaseRate: (rate) => `*Kurs: 1 Chip = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Wie viele Chips möchtest du kaufen?',
  casinoChipsInputHint: 'Anzahl eingeben',
  buy: 'Kaufen',
  casinoChipsPurchaseConfirmTitle: 'KAUF BESTÄTIGEN',
  // The parameters are price, then chips, but the sentence prints the chips first. A call with 50
  // and 100 therefore gives "*100 Chips* für *50 R$*. Kaufen?". Following the reading order when
  // calling it would swap amount and cost in the very question the player confirms.
  casinoChipsPurchaseConfirmBody: (price, chips) => `*${chips} Chips* für *${price} R$*. Kaufen?`,
  casinoChipsRealsCurrencyName: 'Reais',

  // Selling chips
  casinoChipsSellTitle: 'CHIPS VERKAUFEN',
  casinoChipsSellEnterAmount: 'Wie viele Chips möchtest du verkaufen?',
  casinoChipsSellAction: 'Verkaufen',

  // Leaving the casino
  casinoExitConfirmTitle: 'Spiel verlassen',
  casinoExitConfirmBody: 'Du verlierst deinen Einsatz. Möchtest du wirklich gehen?',
  casinoExitConfirmStay: 'Bleiben',
  casinoExitConfirmLeave: 'Gehen',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Jetzt erhältlich',
  dealerSoldOut: 'AUSVERKAUFT',

  // Car dealer: colors
  dealerTabBodyColor: 'Hauptfarbe',
  dealerTabWheelColor: 'Zweitfarbe',
  dealerColorGray: 'Grau',
  dealerColorLightBlue: 'Hellblau',
  dealerColorBlue: 'Blau',
  dealerColorRed: 'Rot',
  dealerColorBurgundy: 'Bordeaux',
  dealerColorBrown: 'Braun',
  dealerColorYellow: 'Gelb',
  dealerColorOrange: 'Orange',
  dealerColorGreen: 'Grün',
  dealerColorDarkGreen: 'Dunkelgrün',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Lila',
  dealerColorWhite: 'Weiß',
  dealerColorBlack: 'Schwarz',
  // Builds a label from the id alone: 126 gives "Farbe 126". It does not look up any of the color
  // names above, so a caller that wants "Rot" has to choose that entry itself.
  dealerColorNumber: (colorId) => `Farbe ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Gekauft! Du kannst das Auto an der Parkuhr zu dir rufen',
  dealerPurchaseSuccessFamily: 'Gekauft! Das Auto gehört jetzt zum Fuhrpark deiner Familie',
  dealerNotAvailable: 'Dieses Auto ist gerade nicht vorrätig. Behalte das Sortiment im Auge!',
  dealerFamilyColorOnly: 'Autos für die Familie gibt es nur in der Farbe der Familie.',
  dealerColorLocked: 'Diese Farbe ist noch nicht verfügbar',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Nicht genug Fahrzeugslots',
  dealerNoSlotsDescription: 'Alle deine Fahrzeugslots sind belegt. Einen weiteren Slot kaufen?',
  dealerGoTo: 'Zum Shop',
  dealerTestDriveButton: 'Probefahrt',
  // The name follows "mit" without an article, so it should be passed bare, as a model name.
  // 'Comet' gives "Probefahrt mit Comet starten?".
  dealerTestDriveConfirm: (vehicleName) => `Probefahrt mit ${vehicleName} starten?`,
  dealerTestDriveStartAction: 'Starten',
  dealerPurchaseConfirm: 'Möchtest du dieses Fahrzeug kaufen?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'SORTIMENT DES AUTOHAUSES',
  dealerAssortmentSchedulePrefix: 'Das Sortiment des Autohauses wechselt ',
  dealerAssortmentScheduleHighlight: 'montags um 00:00 Uhr',
  dealerAssortmentDescription:
    'Ansehen kannst du dir alle Autos, kaufen nur die, die gerade vorrätig sind.\nSchau regelmäßig im Autohaus vorbei, damit dir nichts Neues entgeht.',
  // The colon sets the time apart from the sentence, so a plain countdown such as "12:30:00" fits
  // without inflection. The fixed day and hour of the change are in
  // dealerAssortmentScheduleHighlight and do not follow from this value.
  dealerAssortmentRefreshIn: (time) => `Neues Sortiment in: ${time}`,

  // Garage
  garageEmpty: 'Du hast noch keine Fahrzeuge!',

  // Styling center
  neonType: 'Neon-Art',
  neonColor: 'Neonfarbe',
  lightsColor: 'Lichtfarbe',
  windowTintColor: 'Tönung',
  bodyColor: 'Lackfarbe',
  wheelColor: 'Felgenfarbe',
  vinyl: 'Folie',
  stroboscopes: 'Stroboskop',

  // Styling center: variants
  noNeon: 'Kein Neon',
  staticNeon: 'Statisch',
  blinkingNeon: 'Blinkend',
  sharpNeon: 'Hart',
  rainbowNeon: 'Sanft',
  noStrobe: 'Kein Stroboskop',
  policeStrobe: 'Polizei',
  strobeMode2: 'Modus 2',
  strobeMode3: 'Modus 3',
  strobeMode4: 'Modus 4',
  noVinyl: 'Keine Folie',

  // Styling center: dialogs
  neonTypeIncompatible: 'Für diese Neon-Art kannst du keine Farbe wählen!',
  cancel: 'Abbrechen',
  install: 'Übernehmen',

  // Tire service
  suspensionHeight: 'Fahrwerkshöhe',
  tireWidth: 'Reifenbreite',
  wheelSpacers: 'Spurplatten',
  frontCamber: 'Sturz vorn',
  rearCamber: 'Sturz hinten',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'BELOHNUNGEN',
  velnoPassNavDailyTasks: 'TAGESAUFGABEN',
  velnoPassNavWeeklyTasks: 'WOCHENAUFGABEN',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Endet in ${time}`,
  velnoPassOpenCta: 'ÖFFNEN!',
  velnoPassUpgradeCta: 'UPGRADEN!',
  velnoPassActivatedCta: 'AKTIVIERT',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Wochenlimit: ',
  // Experience earned this week comes first, the weekly cap second: 350 and 1000 give
  // "350/1000XP". velnoPassWeeklyLimitPrefix ends with a space, so joined to this amount it reads
  // "Wochenlimit: 350/1000XP".
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ LEVEL',
  velnoPassMaxLevelCta: 'MAX. LEVEL',
  velnoPassCollectAllCta: 'ALLES ABHOLEN',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'GESPERRT',
  velnoPassActivatePremiumCaption: 'Schalte die Premium-Belohnungen frei!',
  velnoPassActivatePremiumCta: 'VELNO PASS AKTIVIEREN',
  velnoPassRewardClaimedCta: 'ABGEHOLT',
  velnoPassRewardCollectCta: 'ABHOLEN',
  storageVipActivateAction: 'Aktivieren',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded:
    'Diese Belohnung gibt es nicht mehr: Die Saison im Velno Pass ist schon vorbei',
  velnoPassRewardClaimError:
    'Die Belohnung konnte nicht abgeholt werden. Versuch es später noch mal',
  velnoPassRewardsAddedToStorage: "Die Belohnungen sind im 'Lager'!",
  shopCaseRewardTapToContinue: 'TIPPE, UM FORTZUFAHREN',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Level kaufen',
  velnoPassBuyLevelsShopSubtitle: 'Kauf dir Level und komm im Velno Pass schneller voran!',
  // Ends with a full stop, unlike the two lines that follow. That difference becomes visible if
  // the three are shown together or joined into one text.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Dein Level: ${level}.`,
  // The argument is the highest level there is, not the highest the player has reached. It is
  // meant to be read against the current level in the line above.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Höchstes Level: ${level}`,
  // Expects a number of levels, not a level to reach. For a player at 40 with a top level of 50
  // that could be at most 10, and the subtraction is up to the caller.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Du kannst kaufen: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Du kannst gerade keine Level kaufen.',
  velnoPassBuyLevelsProcessing: 'Einen Moment...',
  velnoPassBuyLevelsInvalidQuantity: 'Gib eine gültige Anzahl ein.',
  velnoPassBuyLevelsConfirmTitle: 'KAUF BESTÄTIGEN',
  // "Level" is the same in singular and plural, so "1 Level" and "5 Level" both work and no plural
  // choice is needed. The price is not mentioned in this question.
  velnoPassBuyLevelsConfirmBody: (levels) => `${levels} Level im Velno Pass kaufen?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Nicht genug Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Jetzt Velno Coins aufladen?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'ZUM SHOP',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'LEVELAUFSTIEG!',
  // The number is the levels gained, shown with a plus sign, not the level reached. Rising from 12
  // to 15 should pass 3 and gives "+3 LEVEL IM VELNO PASS".
  velnoPassLevelUpSubtitle: (levels) => `+${levels} LEVEL IM VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'ZUM FORTFAHREN TIPPEN',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Sofort für dich:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Zugang zu den Premium-Belohnungen',
  velnoPassSubscriptionsPremiumBulletTasks: 'Zugang zu den Premium-Aufgaben',
  velnoPassSubscriptionsExclusiveHeader: 'Enthält den Premium-Pass und bringt dir sofort:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 Level im Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 Auto-Kiste',
  // The single apostrophes around the name belong to the text and need no escaping inside
  // backticks. The texts below use them in the same way around words that stand out, so the name
  // should come without its own.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Exklusives Fahrzeug '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 Level',
  // Three phrases are set between apostrophes: the pass, the level and the rewards. Each pair must
  // stay complete when the sentence is reworded. The level is the target to reach, given as a
  // plain number.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Schalte 'Velno Pass Premium' frei und erreiche Level '${level}', um alle 'exklusiven Belohnungen' dieser Saison zu bekommen`,
  // Takes the vehicle first and the case second, while both success messages further down take the
  // case first. Both values are names, so a swap would produce a believable sentence that calls
  // the case the exclusive item. The ten levels are fixed in the wording, as in the other
  // exclusive texts.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Mach aus deinem 'VELNO PASS' einen 'Exclusive' und hol dir sofort '10 Level'. Dazu gibt es '${vehicleName}' exklusiv und '${caseName}' geschenkt!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Möchtest du Velno Pass Premium wirklich für ${price} kaufen?`,
  // Adds no currency, so the price must include it, for example "500 Velno Coins". The same holds
  // for the other two purchase questions of this group.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Möchtest du Velno Pass Exclusive wirklich für ${price} kaufen?`,
  // For players who move up from the pass they already have. The price should be that of the
  // upgrade, not of the full exclusive pass named in the question above.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Möchtest du das Upgrade auf Velno Pass Exclusive wirklich für ${price} kaufen?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium ist aktiviert!',
  // Case name first, vehicle name second, the reverse of velnoPassSubscriptionsUpgradeDescription.
  // The wording promises ten levels and storage as the place of delivery, so both would have to be
  // edited here if the bundle changed.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Du hast 10 Level im Velno Pass, ${caseName} und ${vehicleName} bekommen! Die Belohnungen liegen im Lager.`,
  // Same argument order as the message above, but worded for an upgrade. The levels are again part
  // of the sentence and not an argument, so this text and
  // velnoPassSubscriptionsExclusiveBulletLevels have to be kept in step by hand.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Du hast jetzt Velno Pass Exclusive! Dazu gab es 10 Level, ${caseName} und ${vehicleName}. Die Belohnungen liegen im Lager.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'ABHOLEN',
  velnoPassTaskCompletedLabel: 'ERLEDIGT',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Does not say whether daily or weekly tasks are meant, so it can serve both lists. The caller
  // has to pass the time that belongs to the list on screen.
  velnoPassTasksRefreshIn: (time) => `Neue Aufgaben in: ${time}`,
  velnoPassTasksResetCta: 'AUFGABEN ERNEUERN',
  velnoPassTaskTrackingStarted: 'Du verfolgst jetzt diese Aufgabe',
  velnoPassTaskTrackingStopped: 'Du verfolgst diese Aufgabe nicht mehr',
  reals: 'Reais',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'BESTÄTIGUNG',
  velnoPassTasksResetBodyDaily: '<hl>Tagesaufgaben</hl> erneuern?',
  velnoPassTasksResetBodyWeekly: '<hl>Wochenaufgaben</hl> erneuern?',
  velnoPassTasksResetSubtitle: 'Erledigte Aufgaben werden nicht erneuert',

  // Season pass: load error
  tryLater: 'Versuch es später noch mal',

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
  halloweenTabFinished: 'Beendet',
  // The colon lets a bare countdown stand at the end. halloweenTabFinished is the matching text
  // for a tab whose event is over, so the caller decides which of the two applies.
  halloweenTabStartsIn: (time) => `Beginnt in: ${time}`,
  halloweenEventStartsInLabel: 'Event beginnt in:',
  halloweenEventTimerLabel: 'Event endet in:',
  halloweenEventFinished: 'Das Event ist vorbei!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Sammle Kürbisse, gib sie aus und erobere einen der vorderen Plätze in der Rangliste, dann bekommst du noch mehr davon!\n\nAuf dem Friedhof findest du den Event-Shop und kannst dein Auto in einen Kürbis verwandeln!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'In der Nacht des 31. Oktober ist ganz Velno auf der Straße und feiert Halloween. Sei um Mitternacht im Spiel – die Geister haben für jeden ein Geschenk!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Eine Woche voller Überraschungen: Von 13:00 bis 00:00 Uhr beschenken wir jede Stunde zufällig ausgewählte Bewohner von Velno! Die ganze Stadt macht mit. Bleib online und versuch dein Glück!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Kämpfe gegen andere Familien um die Kontrolle über die Straßen. Zeig, wer hier das Sagen hat!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Jeder gegen jeden in einer geschlossenen Arena: Besiege andere Spieler und verdiene täglich Kürbisse',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Eine Runde durch die nächtliche Stadt: Fahr ins Ziel und verdiene täglich Kürbisse!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Los',
  halloweenEventNotStarted: 'Das Event hat noch nicht begonnen',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Für dieses Event brauchst du',
  // Finishes the sentence begun by halloweenLevelRequirementLabel: "Für dieses Event brauchst du"
  // and "Level 10". Since the label breaks off before its object, rewording one half means
  // checking the other.
  halloweenLevelRequirementValue: (level) => `Level ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Neuer Tag, neue Belohnungen! Spiel 30 Minuten und hol dir ein besonderes Geschenk von den Halloween-Geistern!',
  // The argument is the position in the calendar, not a number of days. 5 gives "Tag 5", so it
  // needs no plural form.
  halloweenAdventDay: (day) => `Tag ${day}`,
  halloweenAdventNextRewardLabel: 'Nächste Belohnung in:',
  halloweenAdventClaim: 'Abholen',
  halloweenAdventClaimAll: 'Alles abholen',
  halloweenAdventClaimNotYet: 'Für diese Belohnung ist es noch zu früh',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'In Velno geht es nicht mit rechten Dingen zu: Überall tauchen sprechende Kürbisse auf! Durchstreife die Welt, finde sie alle, hör dir an, was sie zu sagen haben, und hol dir eine besondere Belohnung!',
  halloweenAnomaliesProgressLabel: 'Versteckte Kürbisse gefunden:',
  // The noun behind the count changes, while "Besondere Belohnung" stays the same in both forms. 1
  // gives "Besondere Belohnung für 1 Kürbis!" and 20 gives "Besondere Belohnung für 20 Kürbisse!".
  // The number is the amount required, as the found pumpkins have their own progress label above.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `Besondere Belohnung für ${count} Kürbis!`,
      other: `Besondere Belohnung für ${count} Kürbisse!`,
    }),
  halloweenAnomaliesRewardClaimable: 'Belohnung abholen',
  halloweenAnomaliesRewardClaimed: 'Belohnung abgeholt',
  // The time stands directly after "In" at the start of a running sentence, so a duration in words
  // has to be in the dative: "In 2 Stunden kommt die nächste Welle.".
  halloweenAnomaliesNextWave: (time) => `In ${time} kommt die nächste Welle.`,
  halloweenAnomaliesHurryUp: 'Beeil dich!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'Gleich geht das Event los. Mach dich bereit für den Kampf um die Rangliste!',
  halloweenRatingPlaceColumn: 'Platz',
  halloweenRatingPlayerColumn: 'Spieler',
  halloweenRatingScoreColumn: 'Punkte',
  halloweenRatingRewardsColumn: 'Belohnung',
  // Marks the row of the player who is looking at the list: 'Ana' gives "Ana (du)". For other rows
  // the plain name has to be used instead, because the note is added unconditionally.
  halloweenRatingCurrentPlayer: (name) => `${name} (du)`,
  halloweenRatingNoPointsHint: 'Verdiene Event-Währung, um in die Rangliste zu kommen',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Belohnung schon abgeholt',
  halloweenRewardNotAvailable: 'Diese Belohnung ist noch nicht verfügbar',
  halloweenRatingRewardNotAvailable: 'Für deinen Platz gibt es keine Belohnung',
  halloweenRatingUnavailable: 'Die Rangliste ist nicht mehr verfügbar',

  // Halloween: shop
  halloweenShopInfoTitle: 'So funktioniert der Shop',
  // The two arguments are markers placed directly before and after the heading "Kauflimits". With
  // '[' and ']' that line becomes "[Kauflimits]". The start marker must come first, and both are
  // needed to keep the effect to the heading. The text explains two kinds of limit: those with a
  // refresh symbol reset daily at 00:00 server time, the others last for the whole event.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Tausche Caveiras, die besonderen Münzen des Events, gegen exklusive Gegenstände: Skins, Accessoires, Fahrzeuge und nützliche Verbrauchsgüter.\nCaveiras verdienst du, wenn du bei den Aktivitäten des Events mitmachst und Event-Kisten öffnest.\n\n${colorStart}Kauflimits${colorEnd}\nManche Gegenstände gibt es nur in begrenzter Menge. Die Zahl auf der Karte zeigt, wie viele du noch kaufen kannst.\n• Limits mit dem Aktualisieren-Symbol werden täglich um 00:00 Uhr Serverzeit zurückgesetzt.\n• Limits ohne Symbol gelten für das ganze Event und werden nicht zurückgesetzt.`,
  halloweenShopClosesIn: 'Shop schließt in:',
  // The first number is what can still be bought, not what has been bought. After three of five
  // purchases the call is 2 and 5, giving "Verfügbar: 2/5".
  halloweenShopAvailable: (left, limit) => `Verfügbar: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Kauf bestätigen',
  // Item and price are set between asterisks, while the currency stays outside them. With
  // 'Laterne', 300 and 'Kürbisse' it reads "*Laterne* für *300* Kürbisse kaufen?". The price
  // should be the total if several pieces are bought, since the text has no place for a quantity.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `*${item}* für *${price}* ${currency} kaufen?`,
  halloweenShopQuantityHint: 'Tippe, um die Menge einzugeben',
  halloweenShopLimitReachedEvent: 'Mehr kannst du davon nicht kaufen',
  halloweenShopLimitReachedDaily: 'Tageslimit erreicht. Schau später wieder vorbei!',
  halloweenShopNotEnoughCurrency: 'Dein Guthaben reicht nicht aus',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Mach deine Gegner fertig!',
  darkDuelVictory: 'Sieg',
  darkDuelMatchOver: 'Match vorbei',
  // The name is the opponent who was defeated. It looks like the entry below, but the roles are
  // reversed, so picking the wrong one would tell the player the opposite of what happened.
  darkDuelYouKilled: (name) => `Du hast ${name} getötet`,
  // Here the name is the attacker and the player is the one killed. The name opens the sentence
  // and is inserted as it stands.
  darkDuelYouWereKilled: (name) => `${name} hat dich getötet`,
  // The form depends on the rounds, not on the weapon: a weapon with 1 gives "Patrone", with 30
  // "Patronen". With 0 the ammunition part still appears, as "+ 0 Patronen", so a weapon without
  // ammunition would need a different text.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `Erhalten: ${weapon} + ${rounds} Patrone`,
      other: `Erhalten: ${weapon} + ${rounds} Patronen`,
    }),
  // Used when both sides are named, in contrast to the two messages above that address the player.
  // The killer comes first, the victim second.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} hat ${victim} getötet`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Rennen vorbei. Du bist ausgeschieden',

  // Family war
  warLeaders: 'SPITZENREITER',

  // Deliveries
  guaranaDelivery: 'Guaraná-Lieferung',
  mafia: 'Mafia:',
  time: 'Zeit:',
  details: 'Mehr dazu',
  materialsDelivery: 'Materiallieferung',
  deliveryStatus: 'Status:',
  materialsQuantity: 'Menge:',

  // Quest
  questWidgetCompleted: 'Erledigt',

  // Banners
  promoBannerDetails: 'Los!',
  bannerSuperSaleBadge: 'SUPERRABATT',
  ftubStatusAvailable: 'VERFÜGBAR:',

  // Daily-reward subscription
  velnoDawnTitle: 'ABO VELNO DAWN',
  velnoDawnActivated: 'AKTIVIERT',
  // Forms the start of a phrase continued by the two entries below: an amount of Velno Gems, then
  // "in 28 Abo-Tagen für" and "neue Kisten". The amount is an argument, but the 28 days are fixed
  // there and in velnoDawnInfoBody, so a different term means editing both.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'in 28 Abo-Tagen für',
  velnoDawnDurationPurpose: 'neue Kisten',
  velnoDawnPurchaseBonusTitle: 'BEKOMMST DU SOFORT BEIM KAUF',
  velnoDawnMultiplePurchases: 'Mehrfach kaufbar',
  // Counts the subscriptions that can still be bought against the maximum, so the first number
  // falls as more are bought. This is the same reading as halloweenShopAvailable.
  velnoDawnAvailability: (left, max) => `Verfügbar: ${left}/${max}`,
  velnoDawnBuy: 'JETZT KAUFEN',
  velnoDawnFullAvailableLine1: 'Neues Abo verfügbar',
  // Second half of the line above, which is why it starts in lower case: "Neues Abo verfügbar" and
  // "in 3 Tagen". Durations in words need the dative here as well.
  velnoDawnFullAvailableLine2: (time) => `in ${time}`,
  // With the noun in the label, even 1 reads correctly as "Verbleibende Tage: 1", so no plural
  // choice is made.
  velnoDawnDaysRemaining: (days) => `Verbleibende Tage: ${days}`,
  // Announces the next credit of the subscription. According to the information text below, a
  // daily reward also requires entering the game after 05:00 server time, so the countdown alone
  // does not credit anything.
  velnoDawnNextReward: (time) => `Nächste Gutschrift in: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn ist ein Abo für 28 Tage.\n\n28 Tage lang bekommst du jeden Tag Velno Gems: 100 Velno Gems sofort, danach 35 VG von Samstag bis Donnerstag und 75 VG an jedem Freitag.\n\nFür die tägliche Belohnung musst du nach 05:00 Uhr Serverzeit ins Spiel kommen. Für verpasste Tage gibt es nichts.\n\nDas Abo verlängert sich nicht automatisch. Es kann höchstens 168 Tage am Stück laufen. Mit Velno Gems kannst du nur Kisten kaufen.',
  velnoDawnInfoOk: 'ALLES KLAR!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'ABO AKTIVIEREN',
  // Shows running subscriptions and how many more may be added. The information text allows 168
  // days in a row, which is six periods of 28, so a player with one running could see "Aktive
  // Abos: 1, weitere möglich: 5.". Both numbers come from the caller and are not checked against
  // each other.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Du aktivierst ${name}. Aktive Abos: ${active}, weitere möglich: ${left}.`,
  velnoDawnConfirmationRules:
    'Die tägliche Belohnung gibt es nur, wenn du ins Spiel kommst. Für verpasste Tage gibt es nichts.',
  // The bonus must include its unit, for example "100 Velno Gems", because the template adds just
  // the full stop.
  velnoDawnConfirmationBonus: (bonus) => `Für die Aktivierung bekommst du ${bonus}.`,
  velnoDawnActivate: 'AKTIVIEREN',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'TÄGLICHE BELOHNUNG AUS DEM ABO VELNO DAWN',
  // Expects the amount with its unit, unlike velnoDawnRewardReceived, which writes VG itself. '35
  // VG' gives "Gutgeschrieben: 35 VG.".
  velnoDawnRewardCreditedLine: (amount) => `Gutgeschrieben: ${amount}.`,
  // Differs from velnoDawnDaysRemaining by the closing full stop, which matches the credit line
  // above it. The two are separate entries, so neither follows changes to the other.
  velnoDawnRewardDaysRemainingLine: (days) => `Verbleibende Tage: ${days}.`,
  // Ends without a full stop, unlike the two lines above. The balance should be the one after the
  // credit if it is to agree with the amount shown in the same popup.
  velnoDawnRewardBalanceLine: (balance) => `Dein Guthaben: ${balance}`,
  velnoDawnGreat: 'SUPER',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Abo Velno Dawn aktiviert! Dir wurden ${amount} VG gutgeschrieben.`,
  // Writes the unit VG itself, so the amount is a bare number: 35 gives "Dir wurden 35 VG
  // gutgeschrieben.". A value prepared for velnoDawnRewardCreditedLine with its unit would show it
  // twice. The activation message above works the same way.
  velnoDawnRewardReceived: (amount) =>
    `Tägliche Belohnung aus Velno Dawn erhalten. Dir wurden ${amount} VG gutgeschrieben.`,
  shopPurchaseErrorGeneric: 'Der Kauf hat nicht geklappt, versuch es später noch mal',

  // First top-up bonus
  ftubTitle: 'Bonus fürs erste Aufladen',
  ftubSubtitleFree: 'GRATIS-ACCESSOIRE!',
  ftubTagline: 'Mehr Style für dich: Lade Velno Coins in beliebiger Höhe auf und such dir eins aus',
  ftubCtaTopUp: 'JETZT AUFLADEN',
  ftubCtaChoose: 'Accessoire wählen',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Kauf VC und schalte ein Gratis-Accessoire frei',
  ftubPopupHintAvailable: 'Wähle dein Gratis-Accessoire',
  ftubPopupCtaGetVc: 'VC holen',
  ftubPopupCtaClaim: 'Holen',
  // States that the chosen accessory is in storage, so it belongs after a successful claim. The
  // name is passed without the apostrophes, which the template puts around it.
  ftubActionLabelClaimed: (accessory) => `Das Accessoire '${accessory}' liegt im Lager`,
};
