/*
 * Holds the English texts of a game client in one flat object, from sign-in and file download to
 * the shop, casino and seasonal events. A fixed text is a plain string; a text with changing
 * values is an arrow function that puts its arguments into a template when called. Where the noun
 * depends on a number, the function hands two finished sentences to a shared plural helper, which
 * chooses one. No arithmetic, rounding or number formatting happens here, so values appear just as
 * the caller passes them. Markers such as asterisks, tildes and accent tags stay in the returned
 * text for the display code to interpret.
 */
import { pluralFor } from './plural.ts';

/**
 * Bound to English once and then used by the arrow functions in en at the moment they are called.
 * Each use passes the number and an object with the keys one and other, the two categories English
 * has for counted things: one belongs to 1, other to the remaining whole numbers, 0 included. Both
 * sentences are built before the helper chooses, so neither may rely on the other being skipped.
 */
const plural = pluralFor('en');

/**
 * Shared by the event queue title, the Halloween tab and the Halloween activity title, so the
 * three can't drift apart. It has to be declared above en, because the object literal reads it
 * while the module loads; placed below, the read would throw a ReferenceError.
 */
const darkDuel = 'Dark Duel';
/**
 * Same arrangement as darkDuel: one spelling for the queue title, the tab and the activity title.
 * A change here shows in all three places at once.
 */
const hellRace = 'Hell Race';
/**
 * One closing message for six Halloween descriptions: the main event, the night, the witching
 * hours, the family wars, the duel and the race. If one activity needs its own farewell, give that
 * entry its own string instead of editing this one. The curly apostrophe is an ordinary character,
 * so it doesn't end the single-quoted string.
 */
const eventFinished = 'That was fun! Let’s do it again next year';

/**
 * The object has no type annotation and no const assertion, so plain entries are typed as string
 * and the others as functions with their own parameter lists. Changing an entry from text to
 * function, or adding a parameter, therefore changes the type its users see. Similar texts often
 * sit under separate keys, such as retry and retryAction; editing one leaves the other as it was.
 */
export const en = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'An error occurred',
  networkErrorMessageServiceUnavailable: 'Service temporarily unavailable, please try again later',
  networkErrorMessageDataFormat: 'Data reading issues',
  networkErrorMessageCertificate: 'SSL certificate issues',
  networkErrorMessageConnection: 'Connection issues',
  errorMessageAuth: 'Authorization error',
  facebookLoginNoAccessToken:
    'Facebook sign-in failed: no access token received. Please try again.',
  facebookLoginNotAvailable: 'Facebook sign-in is not available on this device.',
  facebookLoginOperationInProgress: 'Facebook sign-in is already in progress. Please wait.',
  facebookLoginError:
    'Failed to sign in with Facebook. Please try again or use another sign-in method.',
  googleSignInGenericError:
    'Something went wrong during Google sign-in. Please try again or use another sign-in method.',
  googleSignInNetworkError:
    'Unable to complete Google sign-in due to a network issue. Please check your internet connection and try again.',
  googleNoIdTokenError:
    "Google sign-in didn't complete successfully. Please try again or use another sign-in method.",
  googleUserMismatchError:
    "This Google account doesn't match the one previously used. Please sign in with the original account or try another sign-in method.",
  googleUiUnavailableError:
    'Unable to display the Google sign-in screen. Please restart the app and try again.',
  googleClientConfigError:
    'Google sign-in is temporarily unavailable due to a configuration issue. Please try again later or use another sign-in method.',
  errorMessageAlreadyExist: 'A character with this name already exists on this server',
  errorMessageBanned:
    'It appears that your account has been banned for not meeting the security requirements. Continued use has been restricted to protect data and ensure application stability. Please follow the recommended steps to resolve the issue or consult qualified specialists',
  errorMessageEmailRequired:
    'This method is available only if your Facebook account has an email address. Add an email in your Facebook settings or use an alternative login',

  // Words shared by many dialogs
  errorOccurred: 'An error occurred',
  confirmAction: 'Ok',
  retry: 'Retry',
  retryAction: 'Retry',
  tryAgain: 'Try again',
  later: 'Later',
  update: 'Update',
  closeApp: 'Close application',
  loading: 'Loading…',
  done: 'Done',

  // Splash
  splashStatusCompatibilityCheck: 'Checking compatibility...',
  splashStatusResourcesSetup: 'Configuring resources...',
  splashStatusPermissionsCheck: 'Checking permissions...',
  splashStatusUpdatesCheck: 'Checking for updates...',
  appUpdateDownloading: 'Downloading application update',
  downloadCompleted: 'Downloaded',
  gameLoading: 'Loading the game',
  apkValidationError: 'APK file verification is not possible.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno Never Sleeps',
  splashNotificationPermissionDescription:
    'Turn on notifications so you never miss important events!',
  splashNotificationPermissionTurnOn: 'Turn on',

  // Application update
  newVersionAvailable: 'New Version Available',
  newVersionDesc: 'We recommend updating the app to get new features and improvements.',
  updateRequired: 'Update Required',
  updateRequiredDesc:
    'Your app version is outdated. You must install the latest version to continue.',
  errorUpdateInstall: 'Update installation error',
  updateManually: 'Update manually',

  // Not enough storage
  insufficientStorageTitle: 'Insufficient space',
  // Both sizes arrive as finished text with their units, and the line break puts them under each
  // other. ('1.2 GB', '300 MB') gives 'Required: 1.2 GB' above 'Available: 300 MB'. As both
  // parameters are strings, swapping them compiles and reverses the meaning.
  insufficientStorageDescription: (required: string, available: string) =>
    `Required: ${required}\nAvailable: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Select APK version',
  apkVersionSelectFetchError:
    'An error occurred while fetching the list of available builds.\nDo you want to retry?',

  // Main screen
  accountVerification: 'Checking account…',
  fileVerificationProcess: 'Verifying files…',
  gameStart: 'PLAY',
  accountSwitch: 'Switch account',
  maintenanceBanner: 'Game update in progress',
  uid: 'UID',
  uidCopiedToBuffer: 'UID copied to clipboard',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Entry unavailable',
  gameAccessDeniedDefault: 'Entry is temporarily unavailable',
  gameIntegrityError: 'Game Integrity Error',
  gameIntegrityErrorDescription:
    'Game file modification detected. For security reasons, the game will now close.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency: string | number) => `Insufficient ${currency}`,
  // Takes the same union type as the title above, so one value can serve both; a number would
  // simply be turned into its digits. 'Reals' gives 'Go to Reals top-up?'.
  shopInsufficientFundsDescription: (currency: string | number) => `Go to ${currency} top-up?`,
  shopInsufficientFundsAction: 'Go',
  // The asterisks around the currency and the tildes around the amount are part of the result and
  // need a display that understands them, or they show as characters. The currency that is short
  // and the wording of the top-up are separate arguments, so they may differ. ('Reals', 50,
  // 'Reals') gives 'You do not have enough *Reals* (~50~) for this purchase. Go to Reals top-up?'.
  insufficientFundsPurchaseDescription: (
    currency: string | number,
    amount: string | number,
    topUp: string,
  ) =>
    `You do not have enough *${currency}* (~${amount}~) for this purchase. Go to ${topUp} top-up?`,

  // Text fields and load errors
  clearButtonTooltip: 'Clear',
  dialogTextFieldHint: 'Enter text...',
  dataLoadError: 'Failed to load data',

  // Sign-in
  googleLogin: 'Sign in with Google',
  facebookLogin: 'Sign in with Facebook',
  guestLogin: 'Sign in as Guest',
  termsConfirmation: 'I agree to the following:',
  licenseAgreement: 'License Agreement',
  privacyPolicy: 'Privacy Policy',
  acceptTermsRequired: 'Please accept the License Agreement and Privacy Policy before logging in',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Google account required',
  googleNoCredentialDescription:
    'To sign in with Google, make sure a Google account is added on your device and that "Sign-in prompts" is enabled in your Google account settings. You can open the settings to check.',
  googleNoCredentialOpenSettings: 'Open settings',
  googlePlayServicesTitle: 'Google Play Services update required',
  googlePlayServicesDescription:
    'This app requires Google Play Services to sign in with Google. Please update Google Play Services and try again.',
  googlePlayServicesUpdateAction: 'Update',

  // Server choice
  serverSelection: 'Choose the server',
  currentServer: 'Current server',
  chooseServer: 'Choose server',
  noCharacterOnThisServer: "You haven't created a character on this server yet",
  characterOnServer: 'Character on server',
  name: 'Name',
  property: 'Property',
  realEstate: 'Real estate',
  auto: 'Auto',

  // Main server
  mainServer: 'Main server',
  primaryServerDescription:
    'Daily rewards are credited here. Game event notifications come from here',
  primaryServerCharacterRequirement: 'You must have a character on the server to make it primary',
  primaryServerAutoAssignedTooltip:
    'Your current server was automatically set as the main server. Daily rewards will be credited there, and notifications about in-game events will come from it.\n\n  You can choose a different main server manually.',

  // Server list
  serverMaintenance: 'Technical maintenance',
  serverListLoading: 'Loading servers…',

  // Character creation
  characterCreation: 'Character Creation',
  characterDataTitle: 'Character data',
  characterFirstNamePlaceholder: 'Enter name',
  characterLastNamePlaceholder: 'Enter surname',
  characterCreateAction: 'Create',
  characterNameGeneration: 'Generating character name…',
  characterCreationProcess: 'Creating character…',
  characterNameInvalidNotification: 'Enter a valid first and last name',

  // Name rules
  characterNameRuleCharacters: 'Allowed characters: [A-Z] [a-z];',
  // Only states the limits and checks nothing, so the caller has to pass the same numbers its
  // validation uses. (2, 12) gives 'From 2 to 12 characters;'. The closing semicolon is part of
  // the text, as in the rules on allowed characters and total length.
  characterNameRuleLength: (min: number, max: number) => `From ${min} to ${max} characters;`,
  // The limit here is for both name fields together, not the per-field maximum that
  // characterNameRuleLength takes. With 20, it reads 'Name + surname: up to 20 characters;'.
  characterNameRuleTotalLength: (max: number) => `Name + surname: up to ${max} characters;`,
  characterNameRuleNoDigits: 'Digits are not allowed',
  characterNameRuleNotEmpty: 'The field cannot be empty',

  // Tutorial offer
  gameStartTutorialTitle: 'Take the tutorial',
  gameStartTutorialDescription:
    'Learn the basics of life in Velno: movement, vehicles, inventory and your first ways to earn. It only takes a few minutes.',
  gameStartTutorialAction: 'Take the tutorial',
  gameStartUpdatedTutorialTitle: 'The tutorial has been updated',
  gameStartUpdatedTutorialDescription:
    "We've updated the tutorial and made it more interesting and useful. Want to refresh the basics?",
  gameStartResumeTutorialTitle: 'Continue the tutorial?',
  gameStartResumeTutorialDescription:
    'You left the tutorial unfinished. Continue from where you stopped.',
  gameStartResumeTutorialAction: 'Continue',
  gameStartSkipTutorialAction: 'Skip',

  // Game-file download
  gameStartDownloadingFiles: (percent: number) => `Downloading files: ${percent}%`,
  fetchingFileHashes: 'Fetching file list…',
  // Expects a percentage on the 0 to 100 scale, since only the sign is added: 45 gives '45%',
  // while the fraction 0.45 would show as '0.45%'. Nothing is rounded, so a value such as 33.333
  // keeps its decimals unless the caller rounds it first.
  verifyingFilesProgress: (percent: number) => `Verifying files: ${percent}%`,
  // Here the progress is ready-made text and no percent sign is added, unlike
  // gameStartDownloadingFiles, which takes a number. Passing '45%' to this one gives the same line
  // as passing 45 to the other. The string form also leaves room for something like '120 MB of 1.5
  // GB'.
  downloadingFilesStatus: (progress: string) => `Downloading files: ${progress}`,
  // The three pieces come already formatted, each with its unit, in the order done, whole, rate.
  // ('120 MB', '1.5 GB', '4 MB/s') gives '120 MB of 1.5 GB (4 MB/s)'. All three are strings, so
  // the compiler can't catch a wrong order.
  downloadProgress: (downloaded: string, total: string, speed: string) =>
    `${downloaded} of ${total} (${speed})`,
  almostReady: 'Almost ready…',
  extendedLoadingInfo:
    'Extended loading is only for the first launch or big content updates. Future launches will be faster.',

  // Selling points shown while downloading
  loadingUsp1: 'From a humble street worker to a business tycoon: write your own success story!',
  loadingUsp2:
    'Form powerful alliances or start your own gang. In Velno, loyalty is your strongest weapon.',
  loadingUsp3:
    "Express your style! Customize everything from your character's look to the rims on your supercar.",
  loadingUsp4:
    'Experience high-octane chases and high-stakes encounters. Velno never sleeps, and neither does the action!',
  loadingUsp5:
    'Choose your path: uphold the law as a cop, save lives as a doctor, or rule the underworld.',
  loadingUsp6: 'Build your empire! Buy luxury homes and fill your garage with the fastest cars.',
  loadingUsp7: 'Explore a massive, vibrant open world with a soul and an energy all its own!',
  loadingUsp8: 'Use voice chat to make friends, negotiate deals, or challenge rivals in real-time.',

  // Download notification
  downloadNotificationTitle: 'Downloading game files',

  // Download errors
  fileListFetchError: 'An error occurred while fetching the file list.\nDo you want to retry?',
  downloadError:
    'An error occurred during the download.\n Do you want to download the update files?',
  verificationError: 'An error occurred during file verification.\nDo you want to retry?',
  downloadInsufficientStorageError:
    'Not enough space on your device. Please free up space and try again.',
  cacheCleanupError: 'Could not finish preparing the game files.\nDo you want to retry?',
  cacheValidationError:
    'Game files failed verification. Try again — we will download the latest version.',
  cacheValidationRestartHint: 'If the error persists, restart the app.',
  // The failed files are counted inside the total, not in addition to it. If 3 of 120 files did
  // not arrive, the call is (3, 120), not (3, 117), and the text is 'Failed to download 3 of 120
  // files'.
  downloadFailedFiles: (failed: number, total: number) =>
    `Failed to download ${failed} of ${total} files`,
  // The count does two jobs: it selects the sentence and appears in it. 1 gives '1 file failed
  // verification' and 4 gives '4 files failed verification'. Unlike downloadFailedFiles there is
  // no total, so the caller passes just the failures.
  verificationFailedFiles: (count: number) =>
    plural(count, {
      one: `${count} file failed verification`,
      other: `${count} files failed verification`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Purchase temporarily unavailable, please try again later',
  gpsActivated: 'GPS\nACTIVATED',
  greenZone: 'GREEN\nZONE',
  actionPromptLine1: 'Press',
  actionPromptLine2: 'for actions',

  // Actions menu
  actions: 'Actions',
  store: 'Store',
  inventory: 'Inventory',
  navigator: 'Navigator',
  animations: 'Animations',
  family: 'Family',
  playersList: 'Players',
  report: 'Report',
  promocode: 'Promocode',
  openSettings: 'Open settings',
  termsOfService: 'Terms of Use',
  removeAccount: 'Delete Account',

  // Chat
  chatMessagePlaceholder: 'Your message…',

  // Saved phrases
  binder: 'Message templates',
  binderDescription:
    'Press “Add” to create a new template. Long-pressing a message will delete it. Swipe right on a message to choose a color.',
  binderAdd: 'Add +',
  removed: 'Removed',
  binderNewTemplateTitle: 'New template',
  binderInputDescription: 'You can send multiple messages at the same time\nUse ";" to separate',
  binderInputPlaceholder: 'Your text…',
  chooseColor: 'Choose a color',
  choose: 'Choose',

  // Player list
  searchPlayer: 'Player search',
  id: 'ID',
  nickname: 'Nickname',
  level: 'Level',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes: number, seconds: number) => `Remaining: ${minutes}m ${seconds}s`,
  // The caller must split the time first, because minutes are not carried into hours: 125 minutes
  // have to come in as (2, 5), giving 'Remaining: 2h 5m'. Its neighbour above takes minutes and
  // seconds, also as two numbers, so choosing the wrong one of the pair compiles and shows the
  // wrong units.
  playerEffectRemainingHoursMinutes: (hours: number, minutes: number) =>
    `Remaining: ${hours}h ${minutes}m`,

  // Event queue
  eventQueueTitle: 'Event queue',
  // Puts the number of players who joined before the number of places. With
  // eventQueueDarkDuelTitle as the title, 5 players and 16 places, the entry reads 'Dark Duel:
  // 5/16'.
  eventQueueEntry: (gameTitle: string, joined: number, capacity: number) =>
    `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Map',

  // Rate us
  rateUsThanksForPlaying: 'Thanks for playing',
  rateUsLikeTheGame: 'Like the game?\nPlease rate us!',
  rateUsButton: 'RATE',

  // Death screen
  deathUnconsciousTitle: 'Unconscious',
  deathUnconsciousCritical:
    'You have suffered critical damage\nYou will be delivered to the hospital',
  deathUnconsciousAmbulanceMissed:
    'The medics did not reach your call in time.\nYou will be delivered to the hospital for free',
  deathInfoCriticalWound:
    'You have suffered a *critical injury*\nCall an ambulance or head to the hospital',
  deathInfoAmbulanceCalled:
    '*You have called an ambulance.* If the medics do not reach you in time, you will be sent to the hospital',
  deathActionCallAmbulance: 'Call ambulance',
  deathActionHospital: 'To hospital',
  deathRespawnAvailableIn: 'Available in:',
  // The countdown is ready text such as '0:45' and is fixed into the sentence at the time of the
  // call. A message that should keep counting has to be built again for each new value.
  deathHospitalLockedToast: (countdown: string) =>
    `You will be able to go to the hospital in ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'About medical assistance',
  deathInfoPopupAction: 'Got it!',
  deathInfoPopupIntro: 'You are badly wounded and cannot move.\nYou have two options:',
  deathInfoPopupAmbulanceTitle: 'Call an ambulance:',
  deathInfoPopupAmbulanceSignal: 'The medical team will receive your signal.',
  deathInfoPopupAmbulanceTimeout:
    'If the doctors fail to help you within *5 minutes*, you will be delivered to the hospital for treatment free of charge.',
  deathInfoPopupHospitalTitle: 'Go to the hospital:',
  deathInfoPopupHospitalSurrender: 'You can stop waiting for the doctors and give up.',
  deathInfoPopupHospitalTransfer:
    'In *1 minute* you will be delivered to the hospital for ~50R$~ and begin your recovery.',

  // Spawn selection
  spawnTitle: 'Select spawn location',
  spawnLocationLastPosition: 'Exit point',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Station',
  spawnLocationHouse: 'House',
  spawnLocationHotel: 'Hotel',
  spawnLocationFamilyHouse: 'Family house',
  spawnLocationOrgBase: 'Organization base',
  spawnRequirementLastPosition: 'More than 15 minutes have passed',
  spawnRequirementHouse: 'You need to own property',
  spawnRequirementHotel: 'You need to rent a hotel room',
  spawnRequirementFamilyHouse: 'You must be a member of a family',
  spawnRequirementOrgBase: 'You must be a member of an organization',
  spawnButtonConfirm: 'Confirm',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Hi! So, a new city, a new life? Welcome to Velno! It is hard to believe we will finally meet in person!',

  // Tutorial cards
  ftueDemoSpotlight: 'Tap the highlighted button',
  ftueMovementHint: 'Use the area on the left <accent>to move</accent>',
  ftueDemoHighlightOval: 'Oval pointer covers a wider area',
  ftueCameraRotationHint: 'Use the area on the right <accent>to rotate the camera</accent>',
  ftueRunAndJumpHint: 'Hold to <accent>accelerate</accent>, double-tap to <accent>jump</accent>',
  ftueScooterAccelerationHint: 'Use to <accent>accelerate</accent>',
  ftueScooterBrakeHint: 'Use to <accent>stop</accent> or <accent>reverse</accent>',
  ftueVehicleExitHint: 'Tap to <accent>exit the vehicle</accent>',
  ftueDemoTipCard: 'Hint card grows in height to fit longer text',
  ftueDemoCharacterMessage: 'Hey! This is how I will walk you through the city.',
  ftueQuestWidgetHint: 'Your <accent>current goal</accent> is shown here',
  ftuePhoneNavigatorHint: 'Use your phone to open the <accent>navigator</accent>',
  ftueNavigatorRouteHint: 'Use the navigator to <accent>build a route</accent>',
  ftueShopOpenHint: 'Open the <accent>shop</accent>',
  ftueFreeCaseShopOpenHint: 'A free case is waiting for you in the shop!',
  ftueCasesSectionHint: 'Go to the <accent>cases</accent> section',
  ftueCaseOpenHint: 'Click to open a <accent>case</accent>',
  ftueCaseStorageHint: 'Rewards can be found in <accent>storage</accent>',
  ftueVehicleRepairHint: 'Tap to <accent>interact with the vehicle</accent>',
  ftueHealthBarHint: 'This is your <accent>health indicator</accent>',
  ftueSatietyBarHint:
    'This is your <accent>hunger indicator</accent>. When it drops to 0 you start losing <accent>health</accent>',
  ftueInventoryOpenHint: 'Open the <accent>inventory</accent>',
  ftueInventoryItemSelectHint: 'Select an <accent>item</accent>',
  ftueInventoryItemUseHint: 'Use the <accent>item</accent>',
  ftueCarDealerSelectHint: 'Choose your <accent>car</accent>',
  ftueCarDealerColorHint: 'Tap to <accent>pick a color</accent>',
  ftueCarDealerBuyHint: 'Tap when you are ready to <accent>buy the vehicle</accent>',
  ftueCrouchHint: 'Double tap to <accent>crouch</accent> or <accent>stand up</accent>',
  ftueGreenZoneHint:
    'In the <accent>green zone</accent>, players do not take damage from each other.',
  ftueChatHint: '<accent>Chat</accent> for communicating with other players',
  ftueVoiceChatHint: '<accent>Voice chat</accent> with nearby players.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Tutorial popup',
  ftueDemoPopupBody: 'A panel above the dimmed screen',

  // Jump and run
  ftueJumpRunTitle: 'JUMP AND RUN',
  ftueJumpRunDoubleTap: 'Tap the button twice to <accent>jump</accent>',
  ftueJumpRunHold: 'Hold the button to start <accent>running</accent>',
  ftueJumpRunEnergy:
    'Running consumes energy. When the indicator fills up, stop and rest. After resting, you can run again.',
  ftueJumpRunAction: 'GOT IT!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'CONGRATULATIONS!',
  ftueDailyCaseRewardSubtitle: 'YOU HAVE COMPLETED THE TUTORIAL AND A REWARD IS AVAILABLE!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'CLAIM',

  // Tutorial videos
  ftueSkip: 'SKIP',
  ftueCinematicOutroLine1: "You'll find your way, right?",
  ftueCinematicOutroLine2: "Don't get lost!",

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Skip the tutorial?',
  ftueSkipConfirmDescription:
    'You can come back and continue the tutorial later. The matching task will be available in the tasks menu.',
  ftueSkipConfirmDescriptionHighlight: 'tasks menu',
  ftueSkipConfirmAction: 'Skip',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Free daily rewards',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Vehicles',
  menuSectionContacts: 'Contacts',
  menuSectionMessages: 'Messages',
  menuSectionOrganization: 'Organization',
  menuSectionTruckerOrders: 'Trucker',
  menuSectionCarTheft: 'Car Theft',
  menuSectionPlayersList: 'Players',
  menuSectionPromo: 'Promo',
  support: 'Support',
  settings: 'SETTINGS',

  // Wallet
  menuWalletTitle: 'Wallet',
  menuWalletChipsInfoTitle: 'Chips',
  menuWalletChipsInfoDescription:
    'A currency available for purchase at the “Fortuna” gaming house. Required to take part in games. Can be exchanged for Reals',
  goToCasino: 'To the casino',

  // Level card
  menuLevelCardTitle: (level: number) => `Level: ${level}`,
  // Experience gathered comes first and experience needed second, with EXP attached without a
  // space: (350, 1000) gives '350/1000EXP'. Numbers get no thousands separators, so 12500 shows as
  // '12500'.
  menuLevelCardExpValue: (currentExp: number, requiredExp: number) =>
    `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Skip tutorial',
  hardTutorialActionUnavailable: 'Will become available later',

  // Settings
  controls: 'Controls',
  game: 'Game',
  audio: 'Audio',
  display: 'Display',
  settingsAccountSection: 'Account',
  restoreDefaults: 'RESTORE DEFAULTS',

  // Settings: controls
  changeButtonPosition: 'CHANGE BUTTON POSITION',
  touchSteering: 'TOUCH STEERING',
  analogSensitivity: 'ANALOG SENSITIVITY',
  invertLook: 'INVERT LOOK',
  analogBikeSteering: 'ANALOG BIKE STEERING',
  autoClimb: 'AUTO CLIMB',
  change: 'CHANGE',

  // Settings: game
  targetingMode: 'TARGETING MODE',
  vehicleCameraHeight: 'VEHICLE CAMERA HEIGHT',
  maxFrameRate: 'MAX FRAME RATE',

  // Settings: audio
  sfx: 'SFX',
  music: 'Music',

  // Settings: display
  brightness: 'BRIGHTNESS',
  visualEffects: 'VISUAL EFFECTS',
  resolution: 'RESOLUTION',
  drawDistance: 'DRAW DISTANCE',
  shadows: 'SHADOWS',
  carReflections: 'CAR REFLECTIONS',

  // Settings: value chips
  analogue: 'Analogue',
  buttons: 'Buttons',
  low: 'Low',
  medium: 'Medium',
  high: 'High',
  maximum: 'Maximum',
  off: 'OFF',
  classic: 'Classic',
  additional: 'Additional',
  detailed: 'Detailed',
  autopilot: 'Autopilot',
  free: 'Free',

  // Settings: account
  settingsAccountUid: (accountId: string) => `Account: ${accountId}`,
  settingsAccountDeleteAction: 'Delete',
  settingsAccountLearnAction: 'Read',
  settingsAccountWriteAction: 'Write',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Must match the format - Name_Surname',
  shopInputRuleLatinLetters: 'Latin letters only',
  // The wording is inclusive: with 24, an input of exactly 24 characters still meets the rule. The
  // function only writes the limit down, so the check of the input has to use the same number.
  shopInputRuleMaxLength: (max: number) => `Maximum length — ${max} characters`,
  shopInputRuleUnderscoreSpecial: 'Required special character: "_"',
  shopInputRuleNoDigits: 'Digits are not allowed',
  // For inputs in which letters are allowed; shopInputRuleLengthDigitsRange has the same signature
  // and differs only in the noun. (3, 20) gives 'Length from 3 to 20 characters', with both ends
  // included.
  shopInputRuleLengthCharsRange: (min: number, max: number) =>
    `Length from ${min} to ${max} characters`,
  shopInputRuleDigitsOnly: 'Digits only',
  // Goes with inputs limited to digits, where 'characters' would suggest that letters are accepted
  // too. (4, 6) gives 'Length from 4 to 6 digits'. Passing the limits in the reverse order is not
  // detected.
  shopInputRuleLengthDigitsRange: (min: number, max: number) =>
    `Length from ${min} to ${max} digits`,
  shopInputRuleNotStartWithZero: 'Cannot start with 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Buy an additional slot for your vehicle.',
  shopSlotAutoBulletUnlimited: 'The maximum number of slots is unlimited.',
  // This limit is for a single purchase, while the line above it says the total has no limit. The
  // two don't contradict each other: with a limit of 10, a player who wants 25 slots needs three
  // purchases.
  shopSlotAutoBulletMaxPerPurchase: (max: number) =>
    `You can buy no more than ${max} slots at a time.`,
  // The full stop is inside both forms, so a change in punctuation must be made twice. 1 gives
  // 'You have 1 slot.' and 3 gives 'You have 3 slots.'.
  shopSlotAutoBulletOwned: (count: number) =>
    plural(count, { one: `You have ${count} slot.`, other: `You have ${count} slots.` }),
  shopSlotBusinessTitle: 'Buy a slot for your business.',
  // Business slots have an upper limit, so it is shown next to the number owned: (2, 5) gives 'You
  // have: 2/5'. The colon form has no counted noun and so needs no plural choice.
  shopSlotBusinessBulletOwned: (owned: number, max: number) => `You have: ${owned}/${max}`,
  // The number is what may still be bought, and it is not worked out from the entry above. For a
  // player with 2 of 5 slots the caller has to pass 3 itself, or the two lines will disagree.
  shopSlotBusinessBulletCanBuy: (count: number) => `You can buy more: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Would you like to purchase this vehicle?',
  shopDefaultDescriptionSkin: 'Would you like to purchase this skin?',
  shopDefaultDescriptionAccessory: 'Would you like to purchase this accessory?',
  shopPurchaseCloseButton: 'Close',

  // Purchase confirmation
  shopConfirmTitle: 'Purchase confirmation',
  // The count is the number being bought now, not the number owned afterwards. 1 gives 'Purchase 1
  // additional business slot?' and 3 gives 'Purchase 3 additional business slots?'. Each form is a
  // whole question, so the word order of one can change without touching the other.
  shopConfirmBusinessSlot: (count: number) =>
    plural(count, {
      one: `Purchase ${count} additional business slot?`,
      other: `Purchase ${count} additional business slots?`,
    }),
  // Separate from the business version because the noun sits inside the finished sentences and
  // can't be swapped from outside. A purchase of 2 reads 'Purchase 2 additional vehicle slots?'.
  shopConfirmCarSlot: (count: number) =>
    plural(count, {
      one: `Purchase ${count} additional vehicle slot?`,
      other: `Purchase ${count} additional vehicle slots?`,
    }),
  shopConfirmGender: 'Change gender? After changing gender, your appearance will become default.',
  // Shows the new name as it was passed, with no trimming or check. Validation has to come before
  // this question, since the rules for names are applied elsewhere and the text will repeat
  // whatever it is given.
  shopConfirmFamilyName: (name: string) => `Change family name to ${name}?`,
  // The nickname goes in unchanged, including the underscore that the format rule Name_Surname
  // asks for. The player thus confirms exactly the spelling that was passed in.
  shopConfirmNickname: (name: string) => `Change nickname to ${name}?`,
  // The number is typed as a string because it is an identifier and not a quantity: its digits are
  // shown as given, without grouping. '555123' gives 'Change SIM card number to 555123?'.
  shopConfirmSimCard: (number: string) => `Change SIM card number to ${number}?`,
  // Only the name is inserted, so anything else the player should see before paying, such as a
  // duration, must already be part of that name.
  shopConfirmVip: (name: string) => `Purchase ${name}?`,
  freePrice: 'Free',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Service temporarily unavailable, please try again later',
  shopPurchaseErrorSlotsMax: 'You have purchased the maximum number of slots.',
  shopPurchaseErrorPurchaseInProgress: 'Purchase is already in progress. Please wait.',
  shopPurchaseErrorNicknameInvalid: 'The specified nickname does not meet the rules.',
  shopPurchaseErrorFamilyNameInvalid: 'The specified family name does not meet the rules.',
  shopPurchaseErrorCantChangeFamilyName: 'You are not in a family or you are not its leader.',
  shopPurchaseErrorSimCardInvalid: 'The specified SIM card number does not meet the rules.',
  shopPurchaseErrorSkuNotFound: 'SKU not found',
  shopPurchaseErrorInsufficientFunds: 'Not enough funds to complete the purchase.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Item purchased successfully',
  // For offers, whose contents go to the inventory according to the fixed second sentence. The
  // function can't tell where the goods went, so the caller must choose this text only when that
  // sentence is true.
  shopPurchaseSuccessOffer: (title: string) =>
    `You successfully purchased ''${title}''! Items added to inventory.`,
  // What was bought is fixed in the text as reals, so currency here means the money paid and
  // stands next to the price. The next entry uses a parameter of the same name for the goods
  // instead, which is easy to mix up when copying a call.
  shopPurchaseSuccessReals: (quantity: string, price: string, currency: string) =>
    `You successfully purchased ${quantity} reals for ''${price} ${currency}''!`,
  // Here currency names what the player received, not what was paid: quantity '500' and currency
  // 'Velno Coins' belong together. There is no price in this sentence.
  shopPurchaseSuccessVelnoCoins: (quantity: string, currency: string) =>
    `You successfully purchased ''${quantity} ${currency}''!`,
  // One of two results of buying a vehicle, used when it went straight to the inventory. The
  // other, shopPurchaseSuccessTransportStorage, takes the same argument, so the choice rests
  // entirely with the caller, who knows where the vehicle ended up.
  shopPurchaseSuccessTransportInventory: (title: string) =>
    `You successfully purchased ${title}! Vehicle added to inventory.`,
  // The purchase still succeeded, but no vehicle slot was free, so the text tells the player to
  // look in Storage. Showing the inventory version in this case would send them to the wrong
  // place.
  shopPurchaseSuccessTransportStorage: (title: string) =>
    `You successfully purchased ${title}! Not enough vehicle slots, vehicle placed in Storage`,
  // Neutral wording that fits a skin as well as an accessory, since it names only the title. 'Red
  // cap' gives '"Red cap" purchased and added to inventory'. The next two entries speak of an
  // accessory and should not be used for a skin.
  shopPurchaseSuccessSkinsAccessories: (title: string) =>
    `"${title}" purchased and added to inventory`,
  // Says 'Accessory' outright and reports the inventory as its place. Its counterpart below covers
  // the same purchase when the inventory is full.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title: string) =>
    `You successfully purchased ${title}! Accessory added to inventory.`,
  // Reports a completed purchase, not a failure: the accessory was bought and waits in Storage
  // because the inventory had no room. It must therefore not be shown for a purchase that was
  // refused.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title: string) =>
    `You purchased ${title}, but there is no inventory space. Accessory placed in Storage`,
  shopPurchaseSuccessVip: (title: string) => `Congratulations! You purchased ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'You received additional business slots.',
  shopPurchaseSuccessCarSlot: 'You received additional vehicle slots.',
  shopPurchaseSuccessGender: 'Your game gender has been changed',
  // Expects the new name, because the sentence reports a change already made. Passing the old one
  // would compile and tell the player the opposite of what happened.
  shopPurchaseSuccessFamilyName: (name: string) => `Your family name has been changed to ${name}`,
  // The finished counterpart of shopConfirmNickname. Pass the same new nickname to both, so the
  // player sees the spelling they agreed to.
  shopPurchaseSuccessNickname: (name: string) => `Your nickname has been changed to ${name}`,
  shopPurchaseSuccessSimCard: (number: string) => `Your SIM card number is now ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Purchases can be credited with a delay of up to 5 minutes',

  // Purchase overlays
  shopPurchaseLoadingText: 'Processing purchase...',
  shopRefreshLoadingText: 'Updating shop...',
  pleaseWait: 'Please wait …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Purchase Velno Gems',
  shopGemsPurchaseDescription:
    'You will exchange Velno Coins for Velno Gems. Enter in the field below the *amount (in Velno Coins)* you want to exchange for Velno Gems.',
  // The rate is the number of gems received for one coin. 10 gives 'Rate: 1 VC=10VG'; the inverse,
  // 0.1, would tell the player that a coin buys a tenth of a gem.
  shopGemsPurchaseRate: (rate: number) => `Rate: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Continue',
  shopGemsPurchaseInvalidAmount: 'Enter a valid amount',
  shopGemsPurchaseConfirmTitle: 'Purchase confirmation',
  // Both amounts are passed in and the rate is not applied here, so the caller multiplies first.
  // At 10 gems per coin, 50 coins need the call ('50', '500'), which gives 'You will exchange 50
  // Velno Coins for 500 Velno Gems. Purchase?'.
  shopGemsPurchaseConfirmDescription: (coins: string, gems: string) =>
    `You will exchange ${coins} Velno Coins for ${gems} Velno Gems. Purchase?`,
  // Takes the gems received, not the coins spent. In the exchange of 50 coins for 500 gems the
  // argument is '500'.
  shopGemsPurchaseSuccess: (gems: string) => `You purchased ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Insufficient Velno Gems',
  // The coins to spend come first and the gems they bring second.
  // shopCaseOpenX10InsufficientDescription takes the two in the opposite order, and since all are
  // strings a call copied from one to the other compiles with the amounts swapped.
  shopCaseInsufficientGemsDescription: (coins: string, gems: string) =>
    `Not enough Velno Gems to purchase! Exchange ${coins} Velno Coins for ${gems} Velno Gems and open the case?`,

  // Web checkout
  payment: 'Payment',

  // Sign-in on the website
  aghanimAuthProcessing: 'Confirming your sign-in on the website…',
  aghanimAuthConfirmed: 'Sign-in on the website confirmed',
  aghanimAuthLoginRequired: 'Sign in to the game to confirm sign-in on the website',
  aghanimAuthServerRequired: 'Select a server in the game, then scan the QR code again',
  aghanimAuthExpired: 'The sign-in link has expired. Scan the QR code on the website again',
  aghanimAuthRejected: 'Sign-in on the website is not available for this account',
  aghanimAuthFailed: 'Could not confirm sign-in on the website',
  aghanimAuthRetry: 'Retry',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Dust',
  currencyCasinoChips: 'Casino chips',
  currencyHalloween: 'Pumpkins',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Main',
  shopNavCases: 'Cases',
  shopNavStorage: 'Storage',
  shopUnavailable: 'We are working on improving the service. The service will be restored shortly',
  productsEmpty: 'No available products',
  shopBonusMore: 'MORE',
  shopAnimatedAccessoryLabel: 'ANIMATED',

  // VIP
  shopVipActivated: 'ACTIVATED',
  // The remaining time is finished text with units, for example '3d 4h'. The result is a snapshot
  // and has to be built again as the time runs down.
  shopVipEndsIn: (time: string) => `Ends in ${time}`,
  shopVipNotActivated: 'NOT ACTIVATED',
  shopVipSelectToExtend: 'Select to extend:',
  shopVipSelectToActivate: 'Select to activate:',
  // The plus sign is fixed, so the number should be positive. 1 gives '+1 DAY' and 30 gives '+30
  // DAYS'; both forms are written in capitals here and nothing changes the case later in this
  // code.
  shopVipBonusDays: (days: number) => plural(days, { one: `+${days} DAY`, other: `+${days} DAYS` }),
  shopVipBenefitsTitle: 'VIP BENEFITS:',
  shopVipBenefitsSubtitle: 'VIP status benefits:',
  shopVipBenefitSalary: '*+50%* to salary. Maximum 1500 per day.',
  shopVipBenefitExperience: '*+100%* experience',
  shopVipBenefitHp: '*+50 HP* when revived by medics and when spawning in the hospital',
  shopVipBenefitTransport: 'Call transportation to yourself',
  shopVipBenefitPriority: 'Priority in the queue if the server is full',
  shopVipBenefitHome: 'Extension of the maximum home payment period from 7 to 21 days',
  shopVipBenefitChat: 'Access to the VIP chat is unlocked:\n*/vip* - toggle VIP chat on/off',
  shopVipBenefitFortuneWheel: '1 free Fortune Wheel spin available after an extra hour of play',

  // Cases
  shopCaseLimitedBadge: 'LIMITED',
  shopCaseSaleBadge: 'SALE',
  // Uses the multiplication sign, so 10 gives 'OPEN ×10'. The texts for opening ten cases use the
  // letter x instead, which matters when searching for one or the other.
  shopCaseOpenCount: (count: number) => `OPEN ×${count}`,
  shopCaseDailyNotOwned:
    "You don't have a Daily case! Play for 20 minutes and get a case in RozOra.",
  shopCaseSpecialNotOwned: "You don't have a Special case! Dust items in storage to get a case.",

  // Case drop rates
  shopCaseDropRateTitle: (name: string) => `${name} drop rates`,
  shopCaseDropRateGotIt: 'Got it',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Confirmation',
  shopCaseOpenConfirmDescription: (count: number) => `Open ${count} case?`,
  shopCaseOpenConfirmButton: 'Open',
  shopCasePurchaseConfirmTitle: 'Purchase confirmation',
  // Inserts only the case name, without price or quantity. 'Auto Case' gives 'Purchase Auto
  // Case?'.
  shopCasePurchaseConfirmDescription: (name: string) => `Purchase ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Purchase confirmation',
  // The ten is fixed in the text and only the case name varies. This fits a player who has enough
  // cases; the two entries below deal with missing cases and missing gems.
  shopCaseOpenX10ConfirmDescription: (name: string) => `Open x10 ${name}?`,
  // The last sentence promises that all 10 cases will be opened, so owned and missing must add up
  // to 10. Nothing here checks that. With 7 owned, missing is 3 and price is the cost of those 3:
  // (7, 'Auto Case', 3, '300') asks to 'Buy 3 cases for 300 Velno Gems'. The price is text, so the
  // caller can format it.
  shopCaseOpenX10BuyMoreDescription: (
    owned: number,
    name: string,
    missing: number,
    price: string,
  ) =>
    `You have ${owned} ${name}.\nBuy ${missing} cases for ${price} Velno Gems and open cases?\nAfter purchase you will open all 10 cases.`,
  shopCaseOpenX10ConfirmButton: 'Open x10',
  // Gems come first here and coins second, the reverse of shopCaseInsufficientGemsDescription.
  // ('1000', '100') speaks of '1000 Velno Gems' that are lacking and an exchange of '100 Velno
  // Coins'. The calculation from gems to coins has to be done by the caller.
  shopCaseOpenX10InsufficientDescription: (gems: string, coins: string) =>
    `Not enough ${gems} Velno Gems to open 10 cases. Exchange ${coins} Velno Coins and open cases? After purchasing, you will open all 10 cases.`,

  // Case opening scene
  shopCaseProcessingText: 'Processing...',
  shopCaseOpeningTapToOpen: 'TAP TO OPEN THE CASE',

  // Case rewards
  shopCaseRewardSkip: 'SKIP',
  shopCaseRewardRemaining: 'Remaining',
  shopCaseRewardClaim: 'CLAIM ALL',
  shopCaseRewardDisenchant: 'DISENCHANT',
  shopCaseRewardsClaimedSuccess: 'Rewards added to storage!',
  shopCaseRewardSelectAll: 'Select all',
  shopCaseRewardYouReceived: 'YOU RECEIVED',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Dust confirmation',
  // The amount is what the player will get, announced before the action. The word Dust is added
  // here, so pass '40' and not '40 Dust'. The line break sets the gain apart from the question.
  shopCaseSprayConfirmDescription: (amount: string) =>
    `Are you sure you want to dust the item?\nYou will receive: ${amount} Dust`,
  shopCaseSprayConfirmButton: 'Dust',
  // Has the same wording as storageDustSuccess, which takes a number where this one takes text. A
  // change of wording in one needs the same change in the other for the two messages to stay
  // alike.
  shopCaseSpraySuccess: (amount: string) => `Items dusted. You received ${amount} Dust`,

  // Special case
  shopCaseSpecialCaseReceived: (count: number) => `Special Case x${count}`,
  shopCaseTapToContinue: 'Tap to continue',

  // Cases help
  shopCasesHelpTitle: 'Cases help',
  shopCaseTutorialStep1Title: 'CASES',
  shopCaseTutorialStep1:
    "Open cases and receive random rewards of different types and rarities! The higher an item's rarity, the more valuable the reward.",
  shopCaseTutorialStep2Title: 'DISMANTLE ITEMS',
  shopCaseTutorialStep2:
    "You can disenchant unwanted items to get Dust and fill the disenchant gauge. When the gauge is full, you'll get a Special Case for free! \n\nIMPORTANT: experience and currencies cannot be disenchanted.",
  shopCaseTutorialStep3Title: 'HOW TO GET A SPECIAL CASE?',
  shopCaseTutorialStep3:
    'After opening cases, select items to dismantle by clicking on their cards. The selected items show the amount of Dust you will receive. After selection, the "Dismantle" button becomes active. \n\nATTENTION! This action cannot be undone after confirmation!',
  shopCaseTutorialStep4Title: 'REWARD STORAGE',
  shopCaseTutorialStep4:
    'All rewards obtained from cases and items for which there was not enough space in the main inventory are stored here. \n\nIn the storage, you can dismantle an item or take it into your inventory.',
  shopCaseTutorialGotIt: 'Got it!',

  // Storage
  storageSelectItems:
    'Select one or more items. Send them to inventory or dust them in exchange for Dust currency.',
  storageTakeAction: 'Take',
  storageDustAction: 'Dust',

  // Storage: item details
  storageItemsInInventory: (count: number) => `Items in inventory: ${count}`,
  storageSelectAction: 'Select available action',
  storageShelfLife: 'Shelf life:',
  storageShelfLifeUnlimited: 'unlimited',

  // Storage: VIP item
  storageVipCanActivate: (days: number) => `You can activate VIP for ${days} days`,
  storageVipStatusLabel: 'VIP status: ',
  storageVipStatusActive: 'active',
  storageVipStatusNotActive: 'not activated',
  // The brackets belong to the text, so it can follow the status: 'VIP status: ' and 'active' join
  // directly because the label ends in a space. This piece has no space in front, so '(remaining
  // 5d)' needs one from whoever puts the parts together.
  storageVipRemaining: (time: string) => `(remaining ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Enter quantity to dust',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount: number) => `Items dusted. You received ${amount} Dust`,
  storageMoveToInventorySuccess: 'Item(s) added to inventory',
  storageItemExpiredWarning: 'This item has expired and can no longer be used',
  storageNoAutoSlotsWarning: 'Not enough vehicle slots',
  storageNoSpaceWarning: 'Free up space in your inventory first!',
  storageBuySlotsAction: 'Buy',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'DICE',
  casinoSlotsTitle: 'SLOT MACHINE',
  fortuneWheelTitle: 'FORTUNE WHEEL',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Your bet is accepted',
  casinoDiceConfirmOrIncrease: 'Enter amount',
  casinoDiceWaitGameEnd: 'Wait for the game to end',
  casinoDiceWaiting: 'Waiting',
  casinoDiceGameFinished: 'Game finished.',
  casinoDiceGameInProgress: 'Game already in progress',
  // No unit is added, although the parameter is called seconds: '12' gives 'Next in: 12'. The unit
  // is a separate entry, casinoDiceSecondsSuffix.
  casinoDiceNextIn: (seconds: string) => `Next in: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // The amount is inserted without a currency word, so '500' gives 'Maximum bet 500'. If the unit
  // should be visible, it has to come with the argument.
  casinoDiceMaxBet: (amount: string) => `Maximum bet ${amount}`,
  casinoDicePlaceBet: 'Place bet',
  // Differs from the entry above only by naming the table as the source of the limit. Both take
  // the same kind of argument, so the caller decides which limit is being stated.
  casinoDiceTableMaxBet: (amount: string) => `Table maximum bet ${amount}`,
  casinoYou: 'You',

  // Blackjack
  casinoBlackjackPlaceBets: 'Place your bets!',
  casinoBlackjackGameStartsIn: 'Game starts in:',
  casinoBlackjackTurnPhase: 'Turn phase:',
  casinoBlackjackHitOrStand: 'Stand or take another card?',
  casinoBlackjackStand: 'Stand',
  casinoBlackjackHit: 'Take another card',
  casinoBlackjackYourBet: 'Your bet',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Free',
  casinoBlackjackBetPlaced: 'Bet placed',
  casinoBlackjackNoBet: 'No bet',
  casinoBlackjackDealer: 'DEALER',
  // Ends without punctuation so that a result can be attached. The result entries that follow
  // start with a space for this purpose: 'Points: 21' plus ' (Blackjack)' reads 'Points: 21
  // (Blackjack)'. Removing that leading space would run the words together.
  casinoBlackjackPoints: (points: string) => `Points: ${points}`,
  casinoBlackjackResultBlackjack: ' (Blackjack)',
  casinoBlackjackResultWin: ' (win)',
  casinoBlackjackResultBust: ' (fall)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'No free seats at this table',
  casinoBlackjackGameInProgressWait: 'Game in progress, wait for a new one',
  casinoBlackjackBetAlreadyPlaced: 'You have already placed a bet, wait for the game to start',
  casinoBlackjackMaxCardsTaken: 'You have taken the maximum number of cards',
  casinoBlackjackWaitNewGame: 'Wait for a new game to start',
  casinoBlackjackLose: 'You lost. Better luck next time!',
  casinoBlackjackPush: 'Draw. Your bet is returned',
  casinoBlackjackBust: 'Bust, game over. Better luck next time!',
  casinoBlackjackYouWonTitle: 'You won:',
  // A fragment that makes sense under a heading such as casinoBlackjackYouWonTitle: 'You won:'
  // followed by '250 chips'. The heading already has the colon.
  casinoBlackjackChipsAmount: (amount: string) => `${amount} chips`,
  casinoBlackjackCongratsBlackjack: 'Congratulations! Blackjack!',
  // The complete sentence for places without a separate heading. '250' gives 'You won 250 chips';
  // under the heading 'You won:' it would repeat itself, so casinoBlackjackChipsAmount is the one
  // to use there.
  casinoBlackjackYouWon: (amount: string) => `You won ${amount} chips`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# GAME RULES\n\n## OBJECTIVE\n\nGet as many points as possible, but no more than 21, and more than the dealer.\n\n## GAMEPLAY\n\nThe player and dealer each receive 2 cards.\n\nThe dealer has one card face up, one face down.\n\n## WINNING\n\nYou win if:\n- you have more points than the dealer\n- the dealer has more than 21',

  // Dice
  casinoDiceBetPhase: 'Set bet',
  casinoDiceWaitingPlayersPhase: 'Waiting for players',
  casinoDiceRollPhase: 'Current round',
  casinoDiceConfirmParticipation: 'Support the bet and confirm participation',
  casinoDiceRollHint: 'Roll the dice.\nThe highest value wins',
  casinoDiceAlreadyRolled: 'You already rolled.\nWait for other players',
  casinoDiceRoll: 'Roll dice',

  // Dice: bank and seats
  casinoDiceBank: 'Bank',
  // The result is the same for any argument: the amount is accepted but not inserted, which the
  // leading underscore marks. The text ends with a space, so the sum can be placed right after it
  // as a separate piece.
  casinoDiceWinnerTakes: (_amount: string) => 'Winner takes: ',
  casinoDiceEmptySlot: 'Empty',
  casinoDiceNotRolled: "Didn't roll",

  // Dice: notices
  casinoDiceMinBetReached: 'This is the minimum bet',
  casinoDiceMaxBetReached: 'This is the maximum bet',
  casinoDiceBetAlreadyPlaced: "You've already placed a bet, wait for the game to start",
  casinoDiceAlreadyRolledHint: "You've already rolled the dice, wait for the other players",
  casinoDiceGameFinishedHint: 'The game is over, wait for a new one to start',
  casinoDiceGameOverForYou: 'The game is over for you',
  casinoDiceYouWonTitle: 'YOU WON:',
  // Gives the same text as casinoBlackjackChipsAmount, but under its own key, so the wording for
  // dice can change alone. It fits under casinoDiceYouWonTitle, which already ends in a colon.
  casinoDiceWinChips: (amount: string) => `${amount} chips`,

  // Slot machine
  casinoSlotsTotalBet: 'TOTAL BET',
  casinoSlotsYouWonTitle: 'YOU WON',
  casinoSlotsSuperWinTitle: 'SUPER WIN!',
  casinoSlotsWinChipsLabel: 'chips',
  casinoSlotsWaitMessage: 'Wait for the result',
  casinoSlotsErrorMessage: 'Error. Check your internet connection.',
  casinoSlotsJackpotTitle: 'JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Spin',
  casinoVipFreeSpinsInfo: '1 free spin every day after 2h in game!',
  casinoNextFreeSpinIn: 'Next in:',
  casinoFreeSpinAvailableLabel: 'Free spin',
  casinoFreeSpinAvailableStatus: 'available',
  casinoVipDescriptionLocked: '1 free spin per day after additional 1h in game.',
  casinoVipDescriptionUnlocked: '+1 free spin in',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Fortune wheel - drop chances',
  casinoWheelInfoGuaranteedRewardLabel: 'One reward from the list is guaranteed:',
  confirmCta: 'CONFIRM',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'YOU WON:',
  casinoWheelWinChipsLabel: 'chips',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'BUY CHIPS',
  // The rate is the price of one chip in R$, the opposite direction to shopGemsPurchaseRate, which
  // states what one paid coin brings. 100 gives '*Rate: 1 chip = 100 R$.*'. The asterisks enclose
  // the whole line, full stop included. The dollar sign in R$ is plain text because no opening
  // brace follows it.
  casinoChipsPurchaseRate: (rate: number) => `*Rate: 1 chip = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Enter the number of chips to buy',
  casinoChipsInputHint: 'Enter value',
  buy: 'Buy',
  casinoChipsPurchaseConfirmTitle: 'PURCHASE CONFIRMATION',
  // The price is the first argument although the chips come first in the sentence. At 100 R$ per
  // chip, 50 chips are ('5000', '50'), giving 'Buy *50 chips* for *5000 R$*. Purchase?'. Swapped
  // arguments compile, as both are strings, and would offer 5000 chips for 50 R$.
  casinoChipsPurchaseConfirmBody: (price: string, chips: string) =>
    `Buy *${chips} chips* for *${price} R$*. Purchase?`,
  casinoChipsRealsCurrencyName: 'Reals',

  // Selling chips
  casinoChipsSellTitle: 'SELL CHIPS',
  casinoChipsSellEnterAmount: 'Enter the number of chips to sell',
  casinoChipsSellAction: 'Sell',

  // Leaving the casino
  casinoExitConfirmTitle: 'Exit',
  casinoExitConfirmBody: 'You will lose your bet, are you sure you want to leave the game?',
  casinoExitConfirmStay: 'Stay',
  casinoExitConfirmLeave: 'Leave',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Available to buy',
  dealerSoldOut: 'SOLD OUT',

  // Car dealer: colors
  dealerTabBodyColor: 'Primary color',
  dealerTabWheelColor: 'Secondary color',
  dealerColorGray: 'Gray',
  dealerColorLightBlue: 'Light blue',
  dealerColorBlue: 'Blue',
  dealerColorRed: 'Red',
  dealerColorBurgundy: 'Burgundy',
  dealerColorBrown: 'Brown',
  dealerColorYellow: 'Yellow',
  dealerColorOrange: 'Orange',
  dealerColorGreen: 'Green',
  dealerColorDarkGreen: 'Dark green',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Purple',
  dealerColorWhite: 'White',
  dealerColorBlack: 'Black',
  // Describes a color by its number alone: 17 gives 'Color 17'. The named colors above hold no
  // numbers, so matching an id to one of those names is up to the caller.
  dealerColorNumber: (colorId: number) => `Color ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Successful purchase! You can summon the car via the parking meter',
  dealerPurchaseSuccessFamily: "Successful purchase! The car has been added to your family's fleet",
  dealerNotAvailable: 'This car is out of stock. Watch for assortment updates!',
  dealerFamilyColorOnly: 'You can only buy a car for your family in the family color.',
  dealerColorLocked: 'This color is not available yet',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Not enough car slots',
  dealerNoSlotsDescription: 'All your car slots are occupied. Go to purchase an additional slot?',
  dealerGoTo: 'Go',
  dealerTestDriveButton: 'Test drive',
  // The vehicle name is placed in the middle of the question without quotes, so it should be the
  // display name and not an internal key. The matching button text is dealerTestDriveStartAction.
  dealerTestDriveConfirm: (vehicleName: string) => `Start a test drive of ${vehicleName}?`,
  dealerTestDriveStartAction: 'Start',
  dealerPurchaseConfirm: 'Do you want to purchase this vehicle?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'CAR DEALERSHIP ASSORTMENT',
  dealerAssortmentSchedulePrefix: 'The car dealership assortment is updated ',
  dealerAssortmentScheduleHighlight: 'on Mondays at 00:00',
  dealerAssortmentDescription:
    'You can view all cars, but only models currently in stock can be purchased.\nCheck back at the car dealership to keep up with assortment updates.',
  // Takes the time left as text, not the date of the next update. The schedule itself is written
  // out in dealerAssortmentScheduleHighlight, Mondays at 00:00, so the countdown passed here
  // should run towards that moment.
  dealerAssortmentRefreshIn: (time: string) => `Assortment refresh in: ${time}`,

  // Garage
  garageEmpty: "You don't have any vehicles yet!",

  // Styling center
  neonType: 'Neon type',
  neonColor: 'Neon color',
  lightsColor: 'Headlight color',
  windowTintColor: 'Tint color',
  bodyColor: 'Body color',
  wheelColor: 'Wheel color',
  vinyl: 'Vinyl',
  stroboscopes: 'Strobes',

  // Styling center: variants
  noNeon: 'No neon',
  staticNeon: 'Static',
  blinkingNeon: 'Blinking',
  sharpNeon: 'Sharp',
  rainbowNeon: 'Smooth',
  noStrobe: 'No strobe',
  policeStrobe: 'Police',
  strobeMode2: 'Mode 2',
  strobeMode3: 'Mode 3',
  strobeMode4: 'Mode 4',
  noVinyl: 'No vinyl',

  // Styling center: dialogs
  neonTypeIncompatible: 'You cannot select a color for this neon type!',
  cancel: 'Cancel',
  install: 'Install',

  // Tire service
  suspensionHeight: 'Suspension height',
  tireWidth: 'Tire width',
  wheelSpacers: 'Spacers',
  frontCamber: 'Front alignment',
  rearCamber: 'Rear alignment',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'REWARDS',
  velnoPassNavDailyTasks: 'DAILY TASKS',
  velnoPassNavWeeklyTasks: 'WEEKLY TASKS',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time: string) => `Ends in ${time}`,
  velnoPassOpenCta: 'OPEN!',
  velnoPassUpgradeCta: 'UPGRADE!',
  velnoPassActivatedCta: 'ACTIVATED',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp: number, expPerLevel: number) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Weekly limit: ',
  // Meant to follow velnoPassWeeklyLimitPrefix, which ends in a space: (300, 1000) completes it to
  // 'Weekly limit: 300/1000XP'. XP comes last and without a space here, whereas
  // velnoPassXpProgressLabel puts it in front.
  velnoPassWeeklyXpAmount: (weeklyTaskExp: number, weeklyTaskExpLimit: number) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ LEVELS',
  velnoPassMaxLevelCta: 'MAX LVL',
  velnoPassCollectAllCta: 'COLLECT ALL',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'UNAVAILABLE',
  velnoPassActivatePremiumCaption: 'Unlock the Premium rewards line!',
  velnoPassActivatePremiumCta: 'ACTIVATE VELNO PASS',
  velnoPassRewardClaimedCta: 'CLAIMED',
  velnoPassRewardCollectCta: 'COLLECT',
  storageVipActivateAction: 'Activate',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded:
    "Can't claim the reward: the Velno Pass season has already ended",
  velnoPassRewardClaimError: 'Failed to claim the reward. Please try again later',
  velnoPassRewardsAddedToStorage: "Rewards added to 'Storage'!",
  shopCaseRewardTapToContinue: 'TAP TO CONTINUE',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Buy levels',
  velnoPassBuyLevelsShopSubtitle: 'Buy levels to speed up your progress in Velno Pass!',
  // Brings its own full stop, which the two lines below don't have. If the three are ever joined
  // into one paragraph, the punctuation has to be evened out first.
  velnoPassBuyLevelsStatCurrentLevel: (level: number) => `Your level now: ${level}.`,
  // The highest level of the pass, passed in and not stored here. It should come from the same
  // source as the current level, so that the two figures can be compared.
  velnoPassBuyLevelsStatMaxLevel: (level: number) => `Maximum level: ${level}`,
  // The number still open to purchase is not derived from the two lines above. At level 40 with a
  // maximum of 50, for example, a value above 10 would contradict them, and nothing here would
  // notice.
  velnoPassBuyLevelsStatCanPurchase: (levels: number) => `You can purchase: ${levels}`,
  velnoPassBuyLevelsNotAvailable: "You can't purchase levels right now.",
  velnoPassBuyLevelsProcessing: 'Processing...',
  velnoPassBuyLevelsInvalidQuantity: 'Enter a valid number of levels to buy.',
  velnoPassBuyLevelsConfirmTitle: 'PURCHASE CONFIRMATION',
  velnoPassBuyLevelsConfirmBody: (levels: number) => `Purchase ${levels} Velno Pass levels?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Insufficient Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Go to top up Velno Coins?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'GO',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'LEVEL UP!',
  velnoPassLevelUpSubtitle: (levels: number) => `+${levels} LEVEL VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'TAP TO CONTINUE',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Get instantly:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Access to premium rewards line',
  velnoPassSubscriptionsPremiumBulletTasks: 'Access to premium tasks',
  velnoPassSubscriptionsExclusiveHeader: 'Includes premium pass and lets you instantly get:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 levels Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 Auto Case',
  // Only the vehicle name reaches the text; the second argument is accepted and left out, as its
  // underscore marks. The gift case has its own bullet in
  // velnoPassSubscriptionsExclusiveBulletCase, so adding it here would list it twice. The single
  // quotes are visible characters, because the template is delimited by backticks.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName: string, _caseLine: string) =>
    `Exclusive vehicle '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 lvl',
  // The level is the target to reach, not the number of levels still missing. For a player at
  // level 30 and a target of 50 the argument is 50.
  velnoPassSubscriptionsPromoUnlockHint: (level: number) =>
    `Unlock 'Velno Pass Premium' and raise the level to '${level}' to get all 'exclusive rewards' this season`,
  // The vehicle comes first and the case second, while the two purchase success texts take them
  // the other way round. The gift of 10 levels is written into the sentence, as it also is in the
  // bullet, the label and those success texts, so a different gift means editing all of them.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName: string, caseName: string) =>
    `Upgrade your 'VELNO PASS' to 'Exclusive' and instantly get '10 pass levels', plus exclusive '${vehicleName}' and '${caseName}' as a gift!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price: string) =>
    `Are you sure you want to buy Velno Pass Premium for ${price}?`,
  // No currency word follows the price, so it has to be part of the argument: '1000 Velno Coins'
  // gives a complete question, '1000' leaves the currency open. The Premium and upgrade versions
  // work the same way.
  velnoPassPurchaseConfirmBodyExclusive: (price: string) =>
    `Are you sure you want to buy Velno Pass Exclusive for ${price}?`,
  // For a player who already has the Premium pass. The price must be that of the upgrade, since
  // the sentence offers no hint that something was already paid.
  velnoPassPurchaseConfirmBodyUpgrade: (price: string) =>
    `Are you sure you want to upgrade to Velno Pass Exclusive for ${price}?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium activated!',
  // The case name comes before the vehicle name, the reverse of
  // velnoPassSubscriptionsUpgradeDescription. ('Auto Case', 'Roadster') gives 'You got 10 Velno
  // Pass levels, Auto Case and Roadster! Rewards added to Storage.'. The 10 is fixed and does not
  // follow the number of levels really granted.
  velnoPassPurchaseSuccessExclusive: (caseName: string, vehicleName: string) =>
    `You got 10 Velno Pass levels, ${caseName} and ${vehicleName}! Rewards added to Storage.`,
  // Same arguments in the same order as the direct purchase above, so one call site can switch
  // between the two. Only the opening differs, as the player here moves up from Premium.
  velnoPassPurchaseSuccessUpgrade: (caseName: string, vehicleName: string) =>
    `You upgraded to Velno Pass Exclusive! You got 10 levels, ${caseName} and ${vehicleName}. Rewards added to Storage.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'RECEIVE',
  velnoPassTaskCompletedLabel: 'COMPLETED',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Works for daily and weekly tasks alike because it doesn't name the period. The caller must
  // therefore pass the time that belongs to the list on screen.
  velnoPassTasksRefreshIn: (time: string) => `Tasks refresh in: ${time}`,
  velnoPassTasksResetCta: 'RESET TASKS',
  velnoPassTaskTrackingStarted: 'Task is being tracked',
  velnoPassTaskTrackingStopped: 'You are no longer tracking this task',
  reals: 'Reals',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'CONFIRMATION',
  velnoPassTasksResetBodyDaily: 'Reset <hl>daily</hl> tasks?',
  velnoPassTasksResetBodyWeekly: 'Reset <hl>weekly</hl> tasks?',
  velnoPassTasksResetSubtitle: "Completed tasks won't be refreshed",

  // Season pass: load error
  tryLater: 'Try again later',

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
  halloweenTabFinished: 'Finished',
  // Carries both label and time for use on a tab. halloweenEventStartsInLabel is the label without
  // a value, for layouts that draw the countdown separately.
  halloweenTabStartsIn: (time: string) => `Starts in: ${time}`,
  halloweenEventStartsInLabel: 'Event starts in:',
  halloweenEventTimerLabel: 'Event ends in:',
  halloweenEventFinished: 'Event is over!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Earn pumpkins, spend pumpkins and take prize places in the rating to get even more pumpkins!\n\nHead to the cemetery to visit the event shop and turn your car into a pumpkin!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'On the night of October 31, all of Velno takes to the streets to celebrate Halloween. Be in the game at midnight — the spirits have a gift for everyone!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Week of surprises: from 13:00 to 00:00, every hour we give gifts to random residents of Velno! Everyone in the city takes part. Stay online to try your luck!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Fight other families for control of the streets. Show your influence!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Free-for-all in a closed arena: fight other players and earn pumpkins every day',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'One lap around the night city: cross the finish line and earn pumpkins every day!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Go',
  halloweenEventNotStarted: 'The event hasn’t started yet',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'To join the event you need',
  // Second half of a sentence begun by halloweenLevelRequirementLabel, hence the small first
  // letter. The label has no space at its end, so joining them in one line needs one: 'To join the
  // event you need' and 'level 5'.
  halloweenLevelRequirementValue: (level: number) => `level ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'A new day brings new rewards! Play for 30 minutes and get a special gift from the Halloween spirits!',
  // Shows the number as it is, so days should count from 1. A list index starting at 0 needs 1
  // added, or the first gift appears as 'Day 0'.
  halloweenAdventDay: (day: number) => `Day ${day}`,
  halloweenAdventNextRewardLabel: 'Next reward in:',
  halloweenAdventClaim: 'Claim',
  halloweenAdventClaimAll: 'Claim all',
  halloweenAdventClaimNotYet: "It's not time to claim the reward yet",

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Strange things are happening in Velno: talking pumpkins are popping up here and there! Explore the world to find them all, learn what they want to say and get a special reward!',
  halloweenAnomaliesProgressLabel: 'Hidden pumpkins found:',
  // The count is how many pumpkins the reward asks for, not how many were found; the progress has
  // its own label above. 1 gives 'Special reward for 1 pumpkin!' and 20 gives 'Special reward for
  // 20 pumpkins!'. When the reward opens, the fixed text in halloweenAnomaliesRewardClaimable
  // takes over.
  halloweenAnomaliesRewardLocked: (count: number) =>
    plural(count, {
      one: `Special reward for ${count} pumpkin!`,
      other: `Special reward for ${count} pumpkins!`,
    }),
  halloweenAnomaliesRewardClaimable: 'Claim reward',
  halloweenAnomaliesRewardClaimed: 'Reward claimed',
  // Ends in a full stop, so another sentence such as halloweenAnomaliesHurryUp can follow it: 'New
  // wave in 2h.' and then 'Hurry up!'.
  halloweenAnomaliesNextWave: (time: string) => `New wave in ${time}.`,
  halloweenAnomaliesHurryUp: 'Hurry up!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'The event is about to begin. Get ready to compete in the rating!',
  halloweenRatingPlaceColumn: 'Place',
  halloweenRatingPlayerColumn: 'Player',
  halloweenRatingScoreColumn: 'Points',
  halloweenRatingRewardsColumn: 'Rewards',
  // Marks the player's own row in the rating by adding ' (you)' to the name. A number is accepted
  // as well and becomes its digits. The function can't tell whose row it is, so call it only for
  // the current player.
  halloweenRatingCurrentPlayer: (name: string | number) => `${name} (you)`,
  halloweenRatingNoPointsHint: 'Earn event currency to get into the rating',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Reward already claimed',
  halloweenRewardNotAvailable: 'This reward is not available yet',
  halloweenRatingRewardNotAvailable: 'No reward for your place',
  halloweenRatingUnavailable: 'The rating is no longer available',

  // Halloween: shop
  halloweenShopInfoTitle: 'How the shop works',
  // The two arguments surround the heading 'Purchase limits' and nothing else, which lets the
  // caller supply the color marks its display understands. With '[' and ']' the heading becomes
  // '[Purchase limits]'. They belong together as a pair; an opening mark without its end could
  // color the rest of the text. The line breaks and bullets are ordinary characters.
  halloweenShopInfoContent: (colorStart: string, colorEnd: string) =>
    `Exchange Caveiras, special event coins, for exclusive items: skins, accessories, vehicles and useful consumables.\nEarn Caveiras by taking part in event activities and opening themed cases.\n\n${colorStart}Purchase limits${colorEnd}\nSome items are available in limited quantities. The number on each card shows how many more units you can buy.\n• Limits with the refresh icon reset daily at 00:00 server time.\n• Limits without the icon apply to the whole event and don't reset.`,
  halloweenShopClosesIn: 'Shop closes in:',
  // The first number is what can still be bought, not what was bought. With a limit of 5 and 2
  // already taken, the call is (3, 5) and the text 'Available: 3/5'.
  halloweenShopAvailable: (left: number, limit: number) => `Available: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Purchase confirmation',
  // Item and price are wrapped in asterisks for emphasis, while the currency stays outside them.
  // ('Red mask', '50', 'Caveiras') gives 'Buy *Red mask* for *50* Caveiras?'. An asterisk inside
  // the item name would disturb the pairing.
  halloweenShopPurchaseQuestion: (item: string, price: string, currency: string) =>
    `Buy *${item}* for *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Tap to enter quantity',
  halloweenShopLimitReachedEvent: "You can't buy any more of this item",
  halloweenShopLimitReachedDaily: 'Daily limit reached. Come back later!',
  halloweenShopNotEnoughCurrency: 'Not enough currency',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Destroy your opponents!',
  darkDuelVictory: 'Victory',
  darkDuelMatchOver: 'Match over',
  // Shown to the player who made the kill, so the name is the victim's. Passing the viewer's own
  // name would make the sentence wrong without any error.
  darkDuelYouKilled: (name: string) => `You killed ${name}`,
  // The reverse view of the same event: the reader is the victim and the name is the killer's.
  // When A defeats B, A gets the previous text with B, and B gets this one with A.
  darkDuelYouWereKilled: (name: string) => `You were killed by ${name}`,
  // The choice between the forms depends on the rounds alone; the weapon name is just inserted.
  // ('Rifle', 1) gives 'Received: Rifle + 1 round' and ('Rifle', 30) gives 'Received: Rifle + 30
  // rounds'. The count is the first argument to the helper although it is the second parameter
  // here.
  darkDuelWeaponReceived: (weapon: string, rounds: number) =>
    plural(rounds, {
      one: `Received: ${weapon} + ${rounds} round`,
      other: `Received: ${weapon} + ${rounds} rounds`,
    }),
  // The line for onlookers, with both names given. The killer goes first; the order carries the
  // whole meaning, and two strings can be swapped without a compile error.
  darkDuelKillFeedEntry: (killer: string, victim: string) => `${killer} killed ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Race over. You are out of the race',

  // Family war
  warLeaders: 'LEADERBOARD',

  // Deliveries
  guaranaDelivery: 'Guarana Delivery',
  mafia: 'Mafia:',
  time: 'Time:',
  details: 'More Details',
  materialsDelivery: 'Materials Delivery',
  deliveryStatus: 'Status:',
  materialsQuantity: 'Amount:',

  // Quest
  questWidgetCompleted: 'Completed',

  // Banners
  promoBannerDetails: 'Go!',
  bannerSuperSaleBadge: 'SUPER SALE',
  ftubStatusAvailable: 'AVAILABLE:',

  // Daily-reward subscription
  velnoDawnTitle: 'VELNO DAWN SUBSCRIPTION',
  velnoDawnActivated: 'ACTIVATED',
  // The amount is passed in, so it has to agree with the figures written in velnoDawnInfoBody. By
  // those, a full run of 28 days has 4 Fridays at 75 and 24 other days at 35, which is 1140, plus
  // 100 at once: 1240 Velno Gems if no day is missed. The two entries below continue the sentence:
  // 'for 28 subscription days to' and 'buy cases'.
  velnoDawnTotalReward: (amount: number) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'for 28 subscription days to',
  velnoDawnDurationPurpose: 'buy cases',
  velnoDawnPurchaseBonusTitle: 'GET IT IMMEDIATELY WITH YOUR PURCHASE',
  velnoDawnMultiplePurchases: 'Can be purchased multiple times',
  // Counts subscriptions that can still be bought, out of the highest number allowed. The
  // information text sets a limit of 168 active days, which is 6 runs of 28, so with 2 running the
  // matching call is (4, 6) and gives 'Available: 4/6'.
  velnoDawnAvailability: (left: number, max: number) => `Available: ${left}/${max}`,
  velnoDawnBuy: 'BUY NOW',
  velnoDawnFullAvailableLine1: 'New subscription available',
  // Continues velnoDawnFullAvailableLine1 on a second line, which is why it starts with a small
  // letter: 'New subscription available' and below it 'in 3d'. On its own it is not a complete
  // message.
  velnoDawnFullAvailableLine2: (time: string) => `in ${time}`,
  // Takes a number and ends without a full stop. velnoDawnRewardDaysRemainingLine has the same
  // words but takes text and adds a full stop, so the two are not interchangeable.
  velnoDawnDaysRemaining: (days: number) => `Days remaining: ${days}`,
  // The time should run to the next reward, which according to the information text can be
  // collected after 05:00 server time. A countdown to midnight would promise it too early.
  velnoDawnNextReward: (time: string) => `Next credit in: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn is a 28-day subscription.\n\nReceive Velno Gems every day for 28 days. You get 100 Velno Gems immediately, then 35 VG from Saturday to Thursday and 75 VG every Friday.\n\nEnter the game after 05:00 server time to receive the daily reward. Missed days are not rewarded.\n\nThe subscription does not renew automatically. The maximum active duration is 168 days. Velno Gems can only be used to buy cases.',
  velnoDawnInfoOk: 'GOT IT!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'SUBSCRIPTION ACTIVATION',
  // Active and left are texts and are not checked against each other. Under the limit of 168 days,
  // or 6 subscriptions, 2 active leave 4: ('Velno Dawn', '2', '4') reads 'You have 2 active
  // subscriptions and can activate 4 more.' after the name.
  velnoDawnConfirmationSummary: (name: string, active: string, left: string) =>
    `You are activating ${name}. You have ${active} active subscriptions and can activate ${left} more.`,
  velnoDawnConfirmationRules:
    'Daily rewards are granted only after entering the game. Missed days are not rewarded.',
  // The bonus must include its unit, because the sentence adds only a full stop: '100 Velno Gems'
  // gives 'Activation grants 100 Velno Gems.'. An argument that ends in a full stop would produce
  // two.
  velnoDawnConfirmationBonus: (bonus: string) => `Activation grants ${bonus}.`,
  velnoDawnActivate: 'ACTIVATE',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'DAILY VELNO DAWN SUBSCRIPTION REWARD',
  // Needs the unit inside the argument, unlike velnoDawnRewardReceived, which takes a bare number
  // and writes VG itself. '35 VG' gives 'Credited: 35 VG.'.
  velnoDawnRewardCreditedLine: (amount: string) => `Credited: ${amount}.`,
  // The days are passed as text here, so the caller converts the number first. '12' gives 'Days
  // remaining: 12.', with the full stop supplied by the template.
  velnoDawnRewardDaysRemainingLine: (days: string) => `Days remaining: ${days}.`,
  // Should be given the balance after the credit, since the text says 'now'. With 200 before and
  // 35 credited that is 235. Unlike the two lines above, it ends without a full stop.
  velnoDawnRewardBalanceLine: (balance: string) => `Your balance is now: ${balance}`,
  velnoDawnGreat: 'GREAT',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount: number) =>
    `Velno Dawn subscription activated! ${amount} VG credited.`,
  // Expects the bare number and adds VG on its own. By the information text that is 75 on a Friday
  // and 35 on the other days; the 100 paid at activation belong to velnoDawnActivationSuccess
  // above.
  velnoDawnRewardReceived: (amount: number) =>
    `Velno Dawn daily reward received. ${amount} VG credited.`,
  shopPurchaseErrorGeneric: 'Purchase failed, please try again later',

  // First top-up bonus
  ftubTitle: 'First Top-Up Bonus',
  ftubSubtitleFree: 'FREE ACCESSORY!',
  ftubTagline: 'Power up your style. Top up any amount of Velno Coins and choose one',
  ftubCtaTopUp: 'TOP UP NOW',
  ftubCtaChoose: 'Choose accessory',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Free accessory unlocks after buying VC',
  ftubPopupHintAvailable: 'Choose your free accessory',
  ftubPopupCtaGetVc: 'Get VC',
  ftubPopupCtaClaim: 'Claim',
  // The single quotes around the name are shown to the player. The text names Storage as the
  // place, so it fits only after the accessory has been claimed and put there.
  ftubActionLabelClaimed: (accessory: string) => `Accessory '${accessory}' added to Storage`,
};
