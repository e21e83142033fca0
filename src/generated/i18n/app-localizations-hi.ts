/*
 * Supplies the Hindi interface text as one object, hi, whose entries are either finished strings
 * or small functions that place runtime values into a sentence. Module constants are evaluated
 * first, so the object can reuse three shared phrases while the plural selector waits for a call.
 * Values go in exactly as given: no entry formats numbers, adds separators, converts units or
 * escapes text, so arguments must arrive ready to show. Asterisks, tildes and angle-bracket marks
 * inside the texts are ordinary characters here and leave the module unchanged. Where a noun
 * changes with its count, the function builds both forms and the selector picks one.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Built once when the module loads and shared by the three entries whose wording changes with a
 * count. The language code fixes the plural rules, so a copy of this module for another language
 * needs its own code here, together with the forms that language uses.
 */
const plural = pluralFor('hi');

/**
 * Shared by the event queue title, the event tab and the activity title, so the mode carries one
 * name in all three places. It must stay above the object, because those properties read it while
 * the object is being built and a const cannot be read before its declaration has run.
 */
const darkDuel = 'डार्क ड्यूल';
/**
 * Feeds the queue title, the tab and the activity title in the same way, so renaming the race here
 * changes all three together. Writing the name directly into one of them would let it drift from
 * the others.
 */
const hellRace = 'नरक की रेस';
/**
 * Closing message used as the finished description of six entries: the main event, the night, the
 * witching hours, the family wars, the duel and the race. It mentions meeting again next year, so
 * an activity that returns sooner needs its own text instead of this constant.
 */
const eventFinished = 'मज़ा आ गया! अगले साल फिर मिलेंगे';

/**
 * The Messages annotation makes the compiler reject a misspelled or unknown key and a missing
 * required one, and it also gives the arrow function parameters their types, which is why none are
 * written out. Calls pass arguments by position, so a function may reorder values inside its
 * sentence to suit Hindi, but its parameter order has to stay in line with the type.
 */
export const hi: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'कोई गड़बड़ी हुई',
  networkErrorMessageServiceUnavailable: 'सेवा अभी उपलब्ध नहीं है, थोड़ी देर बाद कोशिश करें',
  networkErrorMessageDataFormat: 'डेटा पढ़ने में दिक्कत हुई',
  networkErrorMessageCertificate: 'SSL सर्टिफ़िकेट में दिक्कत है',
  networkErrorMessageConnection: 'कनेक्शन में दिक्कत है',
  errorMessageAuth: 'साइन इन में गड़बड़ी हुई',
  facebookLoginNoAccessToken: 'Facebook से साइन इन नहीं हुआ: ऐक्सेस टोकन नहीं मिला। दोबारा कोशिश करें।',
  facebookLoginNotAvailable: 'इस डिवाइस पर Facebook से साइन इन नहीं हो सकता।',
  facebookLoginOperationInProgress: 'Facebook से साइन इन पहले से चल रहा है। थोड़ा रुकें।',
  facebookLoginError: 'Facebook से साइन इन नहीं हुआ। दोबारा कोशिश करें या साइन इन का दूसरा तरीका चुनें।',
  googleSignInGenericError:
    'Google से साइन इन करते समय कुछ गड़बड़ हो गई। दोबारा कोशिश करें या साइन इन का दूसरा तरीका चुनें।',
  googleSignInNetworkError:
    'नेटवर्क में दिक्कत की वजह से Google से साइन इन नहीं हुआ। अपना इंटरनेट कनेक्शन देखें और दोबारा कोशिश करें।',
  googleNoIdTokenError: 'Google से साइन इन पूरा नहीं हुआ। दोबारा कोशिश करें या साइन इन का दूसरा तरीका चुनें।',
  googleUserMismatchError:
    'यह Google अकाउंट वह नहीं है जिससे आपने पहले साइन इन किया था। पुराने अकाउंट से साइन इन करें या दूसरा तरीका चुनें।',
  googleUiUnavailableError:
    'Google की साइन इन स्क्रीन नहीं खुली। ऐप को फिर से चालू करें और दोबारा कोशिश करें।',
  googleClientConfigError:
    'सेटअप की गड़बड़ी की वजह से Google से साइन इन अभी बंद है। थोड़ी देर बाद कोशिश करें या साइन इन का दूसरा तरीका चुनें।',
  errorMessageAlreadyExist: 'इस सर्वर पर इस नाम का किरदार पहले से है',
  errorMessageBanned:
    'लगता है कि सुरक्षा की शर्तें पूरी न करने की वजह से आपका अकाउंट बैन कर दिया गया है। डेटा की सुरक्षा और ऐप की स्थिरता के लिए इसका इस्तेमाल रोक दिया गया है। इसे ठीक करने के लिए बताए गए कदम उठाएं या जानकारों से सलाह लें',
  errorMessageEmailRequired:
    'यह तरीका तभी चलेगा जब आपके Facebook अकाउंट में ईमेल पता हो। Facebook की सेटिंग में ईमेल जोड़ें या दूसरे तरीके से साइन इन करें',

  // Words shared by many dialogs
  errorOccurred: 'कोई गड़बड़ी हुई',
  confirmAction: 'ठीक है',
  retry: 'फिर कोशिश करें',
  retryAction: 'फिर कोशिश करें',
  tryAgain: 'दोबारा कोशिश करें',
  later: 'बाद में',
  update: 'अपडेट करें',
  closeApp: 'ऐप बंद करें',
  loading: 'लोड हो रहा है…',
  done: 'हो गया',

  // Splash
  splashStatusCompatibilityCheck: 'डिवाइस की जांच हो रही है...',
  splashStatusResourcesSetup: 'गेम का सामान तैयार हो रहा है...',
  splashStatusPermissionsCheck: 'अनुमतियों की जांच हो रही है...',
  splashStatusUpdatesCheck: 'अपडेट ढूंढे जा रहे हैं...',
  appUpdateDownloading: 'ऐप का अपडेट डाउनलोड हो रहा है',
  downloadCompleted: 'डाउनलोड हुआ',
  gameLoading: 'गेम लोड हो रहा है',
  apkValidationError: 'APK फ़ाइल की जांच नहीं हो सकी।',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno कभी नहीं सोता',
  splashNotificationPermissionDescription: 'नोटिफ़िकेशन चालू करें, ताकि कोई भी बड़ा इवेंट छूट न जाए!',
  splashNotificationPermissionTurnOn: 'चालू करें',

  // Application update
  newVersionAvailable: 'नया वर्शन आ गया है',
  newVersionDesc: 'नए फ़ीचर और सुधार पाने के लिए ऐप अपडेट कर लें।',
  updateRequired: 'अपडेट ज़रूरी है',
  updateRequiredDesc: 'आपके ऐप का वर्शन पुराना हो गया है। आगे बढ़ने के लिए नया वर्शन इंस्टॉल करें।',
  errorUpdateInstall: 'अपडेट इंस्टॉल नहीं हुआ',
  updateManually: 'खुद अपडेट करें',

  // Not enough storage
  insufficientStorageTitle: 'जगह कम है',
  // Puts the needed space on the first line and the free space on the second, split by a line
  // break. No unit is added, so the arguments have to carry it: '2 GB' and '500 MB' give two
  // complete lines, while bare numbers would appear without any measure.
  insufficientStorageDescription: (required, available) => `ज़रूरत: ${required}\nखाली: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'APK का वर्शन चुनें',
  apkVersionSelectFetchError: 'वर्शन की सूची लाने में गड़बड़ी हुई।\nफिर कोशिश करें?',

  // Main screen
  accountVerification: 'अकाउंट की जांच हो रही है…',
  fileVerificationProcess: 'फ़ाइलों की जांच हो रही है…',
  gameStart: 'खेलें',
  accountSwitch: 'अकाउंट बदलें',
  maintenanceBanner: 'गेम अपडेट हो रहा है',
  uid: 'UID',
  uidCopiedToBuffer: 'UID कॉपी हो गया',

  // Game access and file integrity
  gameAccessDeniedTitle: 'एंट्री बंद है',
  gameAccessDeniedDefault: 'एंट्री फ़िलहाल बंद है',
  gameIntegrityError: 'गेम की फ़ाइलों में गड़बड़ी',
  gameIntegrityErrorDescription: 'गेम की फ़ाइलों में बदलाव मिला है। सुरक्षा के लिए गेम अब बंद हो जाएगा।',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `बैलेंस कम है: ${currency}`,
  // The currency name opens the sentence and is followed by a postposition, so it should be a
  // plain name or an amount with its name, not a full phrase. The matching title above takes the
  // same value after a colon.
  shopInsufficientFundsDescription: (currency) => `${currency} का टॉप-अप करें?`,
  shopInsufficientFundsAction: 'शॉप खोलें',
  // The currency is wrapped in asterisks and the amount in tildes within round brackets, so 'R$'
  // and 50 give the name between asterisks, then 50 between tildes in the brackets. Both pairs of
  // marks must survive editing as pairs. The third value is inserted bare before the top-up
  // question, so it needs its own unit if one is to be shown.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `इस खरीदारी के लिए बैलेंस कम है: *${currency}* (~${amount}~)। ${topUp} का टॉप-अप करें?`,

  // Text fields and load errors
  clearButtonTooltip: 'मिटाएं',
  dialogTextFieldHint: 'यहां लिखें...',
  dataLoadError: 'डेटा लोड नहीं हुआ',

  // Sign-in
  googleLogin: 'Google से साइन इन करें',
  facebookLogin: 'Facebook से साइन इन करें',
  guestLogin: 'मेहमान बनकर खेलें',
  termsConfirmation: 'मुझे मंज़ूर है:',
  licenseAgreement: 'लाइसेंस समझौता',
  privacyPolicy: 'प्राइवेसी पॉलिसी',
  acceptTermsRequired: 'साइन इन से पहले लाइसेंस समझौता और प्राइवेसी पॉलिसी मंज़ूर करें',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Google अकाउंट चाहिए',
  googleNoCredentialDescription:
    'Google से साइन इन करने के लिए डिवाइस में Google अकाउंट जोड़ें और उसकी सेटिंग में “साइन इन के अनुरोध” चालू रखें। जांचने के लिए आप सेटिंग खोल सकते हैं।',
  googleNoCredentialOpenSettings: 'सेटिंग खोलें',
  googlePlayServicesTitle: 'Google Play सेवाएं अपडेट करें',
  googlePlayServicesDescription:
    'Google से साइन इन करने के लिए इस ऐप को Google Play सेवाएं चाहिए। उन्हें अपडेट करें और दोबारा कोशिश करें।',
  googlePlayServicesUpdateAction: 'अपडेट करें',

  // Server choice
  serverSelection: 'सर्वर चुनें',
  currentServer: 'मौजूदा सर्वर',
  chooseServer: 'सर्वर चुनें',
  noCharacterOnThisServer: 'इस सर्वर पर आपने अभी किरदार नहीं बनाया है',
  characterOnServer: 'सर्वर पर किरदार',
  name: 'नाम',
  property: 'संपत्ति',
  realEstate: 'घर और ज़मीन',
  auto: 'गाड़ियां',

  // Main server
  mainServer: 'मुख्य सर्वर',
  primaryServerDescription: 'रोज़ के इनाम यहीं आते हैं। गेम के इवेंट के नोटिफ़िकेशन भी यहीं से मिलते हैं',
  primaryServerCharacterRequirement: 'मुख्य सर्वर बनाने के लिए उस पर आपका किरदार होना चाहिए',
  primaryServerAutoAssignedTooltip:
    'आपका मौजूदा सर्वर अपने-आप मुख्य सर्वर बन गया है। रोज़ के इनाम इसी पर आएंगे और गेम के इवेंट के नोटिफ़िकेशन भी यहीं से मिलेंगे।\n\n  आप चाहें तो खुद कोई और मुख्य सर्वर चुन सकते हैं।',

  // Server list
  serverMaintenance: 'मरम्मत चल रही है',
  serverListLoading: 'सर्वर लोड हो रहे हैं…',

  // Character creation
  characterCreation: 'किरदार बनाएं',
  characterDataTitle: 'किरदार की जानकारी',
  characterFirstNamePlaceholder: 'नाम लिखें',
  characterLastNamePlaceholder: 'सरनेम लिखें',
  characterCreateAction: 'बनाएं',
  characterNameGeneration: 'किरदार का नाम सोचा जा रहा है…',
  characterCreationProcess: 'किरदार बन रहा है…',
  characterNameInvalidNotification: 'सही नाम और सरनेम लिखें',

  // Name rules
  characterNameRuleCharacters: 'इन अक्षरों की इजाज़त है: [A-Z] [a-z];',
  // With 2 and 20 the rule reads as a range from 2 to 20 letters. The closing semicolon belongs to
  // the text, as it does in the neighbouring character and total-length rules, whereas the two
  // rules after them end without one.
  characterNameRuleLength: (min, max) => `${min} से ${max} अक्षर;`,
  // The limit covers first name and surname added together, so with 24 a name of 10 letters leaves
  // 14 for the surname. It is separate from the range above, and a pair can satisfy that range
  // twice and still exceed this sum.
  characterNameRuleTotalLength: (max) => `नाम + सरनेम: ज़्यादा से ज़्यादा ${max} अक्षर;`,
  characterNameRuleNoDigits: 'अंक नहीं चलेंगे',
  characterNameRuleNotEmpty: 'यह जगह खाली नहीं छोड़ी जा सकती',

  // Tutorial offer
  gameStartTutorialTitle: 'ट्यूटोरियल खेलें',
  gameStartTutorialDescription:
    'Velno में जीने के तौर-तरीके सीखें: चलना-फिरना, गाड़ियां, इन्वेंट्री और कमाई के पहले तरीके। बस कुछ मिनट लगेंगे।',
  gameStartTutorialAction: 'ट्यूटोरियल खेलें',
  gameStartUpdatedTutorialTitle: 'ट्यूटोरियल अपडेट हो गया है',
  gameStartUpdatedTutorialDescription:
    'नया ट्यूटोरियल पहले से ज़्यादा मज़ेदार और काम का है। बुनियादी बातें फिर से देख लें?',
  gameStartResumeTutorialTitle: 'ट्यूटोरियल जारी रखें?',
  gameStartResumeTutorialDescription: 'ट्यूटोरियल अधूरा रह गया था। जहां छोड़ा था, वहीं से शुरू करें।',
  gameStartResumeTutorialAction: 'जारी रखें',
  gameStartSkipTutorialAction: 'छोड़ें',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `फ़ाइलें डाउनलोड हो रही हैं: ${percent}%`,
  fetchingFileHashes: 'फ़ाइलों की सूची आ रही है…',
  // Expects a figure on the 0 to 100 scale, since only the percent sign is added: 45 becomes 45%,
  // but a fraction such as 0.45 would be shown as 0.45%. Rounding also has to happen before the
  // call, or the decimals appear in full.
  verifyingFilesProgress: (percent) => `फ़ाइलों की जांच हो रही है: ${percent}%`,
  // Unlike the percentage entries nearby, this one adds no percent sign. The value may therefore
  // be any finished progress text, such as '45%' or '12 / 80', and a bare 45 would be shown
  // without a unit.
  downloadingFilesStatus: (progress) => `फ़ाइलें डाउनलोड हो रही हैं: ${progress}`,
  // Joins three ready-made pieces, for example '12 MB', '80 MB' and '3 MB/s' into 12 MB / 80 MB (3
  // MB/s). The spaces, slash and brackets come from here, so the arguments should not bring their
  // own.
  downloadProgress: (downloaded, total, speed) => `${downloaded} / ${total} (${speed})`,
  almostReady: 'बस हो ही गया…',
  extendedLoadingInfo: 'ज़्यादा समय सिर्फ़ पहली बार या बड़े अपडेट के बाद लगता है। आगे से गेम जल्दी खुलेगा।',

  // Selling points shown while downloading
  loadingUsp1: 'सड़क के मामूली मज़दूर से बिज़नेस के बादशाह तक: अपनी कामयाबी की कहानी खुद लिखें!',
  loadingUsp2: 'ताकतवर दोस्त बनाएं या अपना गैंग खड़ा करें। Velno में वफ़ादारी ही सबसे बड़ा हथियार है।',
  loadingUsp3: 'अपना स्टाइल दिखाएं! किरदार के लुक से लेकर सुपरकार के रिम तक, सब कुछ अपने हिसाब से सजाएं।',
  loadingUsp4: 'तूफ़ानी कार चेज़ और जान की बाज़ी वाली भिड़ंत। Velno कभी नहीं सोता, और यहां का ऐक्शन भी नहीं!',
  loadingUsp5: 'अपनी राह चुनें: पुलिस बनकर कानून संभालें, डॉक्टर बनकर जान बचाएं या अंडरवर्ल्ड पर राज करें।',
  loadingUsp6: 'अपना साम्राज्य बनाएं! आलीशान घर खरीदें और गैराज को सबसे तेज़ कारों से भर दें।',
  loadingUsp7: 'एक विशाल, रंगीन ओपन वर्ल्ड घूमें, जिसकी अपनी रूह है और अपना ही जोश!',
  loadingUsp8: 'वॉइस चैट पर दोस्त बनाएं, सौदे पटाएं या दुश्मनों को सीधे ललकारें।',

  // Download notification
  downloadNotificationTitle: 'गेम की फ़ाइलें डाउनलोड हो रही हैं',

  // Download errors
  fileListFetchError: 'फ़ाइलों की सूची लाने में गड़बड़ी हुई।\nफिर कोशिश करें?',
  downloadError: 'डाउनलोड में गड़बड़ी हुई।\n अपडेट की फ़ाइलें डाउनलोड करें?',
  verificationError: 'फ़ाइलों की जांच में गड़बड़ी हुई।\nफिर कोशिश करें?',
  downloadInsufficientStorageError: 'डिवाइस में जगह कम है। थोड़ी जगह खाली करें और दोबारा कोशिश करें।',
  cacheCleanupError: 'गेम की फ़ाइलें तैयार नहीं हो सकीं।\nफिर कोशिश करें?',
  cacheValidationError:
    'गेम की फ़ाइलें जांच में सही नहीं निकलीं। दोबारा कोशिश करें — हम नया वर्शन डाउनलोड कर देंगे।',
  cacheValidationRestartHint: 'गड़बड़ी बनी रहे, तो ऐप को फिर से चालू करें।',
  // Hindi states the total first, so the two values appear in the reverse of their parameter
  // order: failed 3 and total 20 read as "of 20, 3 files". Swapping the arguments would still give
  // a fluent sentence with the wrong meaning. The noun stays plural whatever the failed count is.
  downloadFailedFiles: (failed, total) => `${total} में से ${failed} फ़ाइलें डाउनलोड नहीं हुईं`,
  // Both the noun and the verb ending change with the number, so whole sentences are supplied
  // instead of a single swapped word. For 1 the singular sentence fits, for 5 the plural one. Both
  // strings are built before the selector is called, and both contain the count, so the number is
  // shown whichever form is returned.
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} फ़ाइल जांच में सही नहीं निकली`,
      other: `${count} फ़ाइलें जांच में सही नहीं निकलीं`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'खरीदारी अभी बंद है, थोड़ी देर बाद कोशिश करें',
  gpsActivated: 'GPS\nचालू है',
  greenZone: 'ग्रीन\nज़ोन',
  actionPromptLine1: 'दबाएं',
  actionPromptLine2: 'ऐक्शन के लिए',

  // Actions menu
  actions: 'ऐक्शन',
  store: 'शॉप',
  inventory: 'इन्वेंट्री',
  navigator: 'नेविगेटर',
  animations: 'एनिमेशन',
  family: 'फ़ैमिली',
  playersList: 'खिलाड़ी',
  report: 'शिकायत',
  promocode: 'प्रोमो कोड',
  openSettings: 'सेटिंग खोलें',
  termsOfService: 'इस्तेमाल की शर्तें',
  removeAccount: 'अकाउंट मिटाएं',

  // Chat
  chatMessagePlaceholder: 'आपका मैसेज…',

  // Saved phrases
  binder: 'मैसेज टेम्प्लेट',
  binderDescription:
    'नया टेम्प्लेट बनाने के लिए “जोड़ें” दबाएं। मिटाने के लिए मैसेज को दबाकर रखें। रंग चुनने के लिए मैसेज को दाईं ओर स्वाइप करें।',
  binderAdd: 'जोड़ें +',
  removed: 'मिटाया गया',
  binderNewTemplateTitle: 'नया टेम्प्लेट',
  binderInputDescription: 'एक साथ कई मैसेज भेजे जा सकते हैं\nउन्हें “;” से अलग करें',
  binderInputPlaceholder: 'आपका टेक्स्ट…',
  chooseColor: 'रंग चुनें',
  choose: 'चुनें',

  // Player list
  searchPlayer: 'खिलाड़ी खोजें',
  id: 'ID',
  nickname: 'निकनेम',
  level: 'लेवल',
  ping: 'पिंग',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `बाकी: ${minutes} मि. ${seconds} से.`,
  // Takes hours first, while the entry above it starts with minutes, so the two cannot trade
  // arguments. Values are neither carried nor padded: 1 and 5 show as 1 hour 5 minutes, and 75
  // minutes must already have been split into 1 and 15.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `बाकी: ${hours} घं. ${minutes} मि.`,

  // Event queue
  eventQueueTitle: 'इवेंट की कतार',
  // Players who have joined come before the capacity, so a title with 3 and 10 ends in 3/10. The
  // title is passed in, which lets one format serve both of the queue titles defined below.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'नक्शा',

  // Rate us
  rateUsThanksForPlaying: 'खेलने के लिए शुक्रिया',
  rateUsLikeTheGame: 'गेम पसंद आया?\nहमें रेटिंग दें!',
  rateUsButton: 'रेटिंग दें',

  // Death screen
  deathUnconsciousTitle: 'बेहोश',
  deathUnconsciousCritical: 'आपको गंभीर चोट लगी है\nआपको अस्पताल ले जाया जाएगा',
  deathUnconsciousAmbulanceMissed: 'डॉक्टर समय पर नहीं पहुंच पाए।\nआपको मुफ़्त में अस्पताल ले जाया जाएगा',
  deathInfoCriticalWound: 'आपको *गंभीर चोट* लगी है\nएम्बुलेंस बुलाएं या अस्पताल जाएं',
  deathInfoAmbulanceCalled:
    '*आपने एम्बुलेंस बुलाई है।* अगर डॉक्टर समय पर नहीं पहुंचे, तो आपको अस्पताल भेज दिया जाएगा',
  deathActionCallAmbulance: 'एम्बुलेंस बुलाएं',
  deathActionHospital: 'अस्पताल जाएं',
  deathRespawnAvailableIn: 'इंतज़ार करें:',
  // The countdown sits in the middle of the sentence, before a postposition meaning "in". It
  // should be a bare duration such as '0:45', because a value that already contains "in" would
  // repeat the word.
  deathHospitalLockedToast: (countdown) => `आप ${countdown} में अस्पताल जा सकेंगे`,

  // Medical assistance
  deathInfoPopupTitle: 'इलाज के बारे में',
  deathInfoPopupAction: 'समझ आ गया!',
  deathInfoPopupIntro: 'आप बुरी तरह घायल हैं और हिल नहीं सकते।\nआपके पास दो रास्ते हैं:',
  deathInfoPopupAmbulanceTitle: 'एम्बुलेंस बुलाएं:',
  deathInfoPopupAmbulanceSignal: 'डॉक्टरों की टीम को आपका सिग्नल मिल जाएगा।',
  deathInfoPopupAmbulanceTimeout:
    'अगर डॉक्टर *5 मिनट* में मदद नहीं कर पाए, तो आपको मुफ़्त इलाज के लिए अस्पताल ले जाया जाएगा।',
  deathInfoPopupHospitalTitle: 'अस्पताल जाएं:',
  deathInfoPopupHospitalSurrender: 'आप चाहें तो डॉक्टरों का इंतज़ार छोड़कर हार मान सकते हैं।',
  deathInfoPopupHospitalTransfer:
    '*1 मिनट* में आपको ~50R$~ में अस्पताल पहुंचा दिया जाएगा और आप ठीक होने लगेंगे।',

  // Spawn selection
  spawnTitle: 'कहां से शुरू करना है?',
  spawnLocationLastPosition: 'पिछली जगह',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'स्टेशन',
  spawnLocationHouse: 'घर',
  spawnLocationHotel: 'होटल',
  spawnLocationFamilyHouse: 'फ़ैमिली का घर',
  spawnLocationOrgBase: 'संगठन का अड्डा',
  spawnRequirementLastPosition: '15 मिनट से ज़्यादा हो चुके हैं',
  spawnRequirementHouse: 'आपके पास अपना घर होना चाहिए',
  spawnRequirementHotel: 'होटल में कमरा किराये पर लेना होगा',
  spawnRequirementFamilyHouse: 'आपको किसी फ़ैमिली में होना चाहिए',
  spawnRequirementOrgBase: 'आपको किसी संगठन में होना चाहिए',
  spawnButtonConfirm: 'पक्का करें',

  // Tutorial character
  ftueDemoCharacterName: 'मनु',
  ftueManuWelcomeMessage:
    'हैलो! तो, नया शहर, नई ज़िंदगी? Velno में आपका स्वागत है! यकीन नहीं होता कि आखिरकार हमारी आमने-सामने मुलाकात होगी!',

  // Tutorial cards
  ftueDemoSpotlight: 'चमकते बटन पर टैप करें',
  ftueMovementHint: '<accent>चलने के लिए</accent> बाईं ओर का हिस्सा इस्तेमाल करें',
  ftueDemoHighlightOval: 'अंडाकार घेरा ज़्यादा जगह दिखाता है',
  ftueCameraRotationHint: '<accent>कैमरा घुमाने के लिए</accent> दाईं ओर का हिस्सा इस्तेमाल करें',
  ftueRunAndJumpHint:
    '<accent>तेज़ दौड़ने</accent> के लिए दबाकर रखें, <accent>कूदने</accent> के लिए दो बार टैप करें',
  ftueScooterAccelerationHint: '<accent>रफ़्तार बढ़ाने</accent> के लिए इसे दबाएं',
  ftueScooterBrakeHint: '<accent>रुकने</accent> या <accent>पीछे जाने</accent> के लिए इसे दबाएं',
  ftueVehicleExitHint: '<accent>गाड़ी से उतरने</accent> के लिए टैप करें',
  ftueDemoTipCard: 'लंबे टेक्स्ट के लिए सुझाव वाला कार्ड ऊंचा हो जाता है',
  ftueDemoCharacterMessage: 'हैलो! ऐसे ही हम साथ मिलकर पूरा शहर घूमेंगे।',
  ftueQuestWidgetHint: 'आपका <accent>मौजूदा लक्ष्य</accent> यहां दिखता है',
  ftuePhoneNavigatorHint: 'फ़ोन से <accent>नेविगेटर</accent> खोलें',
  ftueNavigatorRouteHint: 'नेविगेटर से <accent>रास्ता बनाएं</accent>',
  ftueShopOpenHint: '<accent>शॉप</accent> खोलें',
  ftueFreeCaseShopOpenHint: 'शॉप में एक फ़्री केस आपका इंतज़ार कर रहा है!',
  ftueCasesSectionHint: '<accent>केस</accent> वाले सेक्शन में जाएं',
  ftueCaseOpenHint: '<accent>केस</accent> खोलने के लिए टैप करें',
  ftueCaseStorageHint: 'इनाम <accent>स्टोरेज</accent> में मिलेंगे',
  ftueVehicleRepairHint: '<accent>गाड़ी के विकल्प देखने</accent> के लिए टैप करें',
  ftueHealthBarHint: 'यह आपकी <accent>सेहत का मीटर</accent> है',
  ftueSatietyBarHint:
    'यह आपकी <accent>भूख का मीटर</accent> है। इसके 0 पर आते ही <accent>सेहत</accent> घटने लगती है',
  ftueInventoryOpenHint: '<accent>इन्वेंट्री</accent> खोलें',
  ftueInventoryItemSelectHint: 'कोई <accent>आइटम</accent> चुनें',
  ftueInventoryItemUseHint: '<accent>आइटम</accent> इस्तेमाल करें',
  ftueCarDealerSelectHint: 'अपनी <accent>कार</accent> चुनें',
  ftueCarDealerColorHint: '<accent>रंग चुनने</accent> के लिए टैप करें',
  ftueCarDealerBuyHint: '<accent>गाड़ी खरीदने</accent> का मन बन जाए, तो टैप करें',
  ftueCrouchHint: '<accent>झुकने</accent> या <accent>खड़े होने</accent> के लिए दो बार टैप करें',
  ftueGreenZoneHint: '<accent>ग्रीन ज़ोन</accent> में खिलाड़ी एक-दूसरे को नुकसान नहीं पहुंचा सकते।',
  ftueChatHint: 'दूसरे खिलाड़ियों से बात करने के लिए <accent>चैट</accent>',
  ftueVoiceChatHint: 'आस-पास के खिलाड़ियों से <accent>वॉइस चैट</accent>।',

  // Tutorial popup
  ftueDemoPopupTitle: 'ट्यूटोरियल विंडो',
  ftueDemoPopupBody: 'धुंधली स्क्रीन के ऊपर एक पैनल',

  // Jump and run
  ftueJumpRunTitle: 'कूदें और दौड़ें',
  ftueJumpRunDoubleTap: '<accent>कूदने</accent> के लिए बटन दो बार टैप करें',
  ftueJumpRunHold: '<accent>दौड़ने</accent> के लिए बटन दबाकर रखें',
  ftueJumpRunEnergy:
    'दौड़ने से ताकत खर्च होती है। मीटर भर जाए, तो रुककर आराम करें। उसके बाद आप फिर दौड़ सकते हैं।',
  ftueJumpRunAction: 'समझ आ गया!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'बधाई हो!',
  ftueDailyCaseRewardSubtitle: 'आपने ट्यूटोरियल पूरा कर लिया और इनाम आपका इंतज़ार कर रहा है!',
  ftueDailyCaseRewardName: 'डेली केस',
  ftueDailyCaseRewardClaim: 'क्लेम करें',

  // Tutorial videos
  ftueSkip: 'छोड़ें',
  ftueCinematicOutroLine1: 'रास्ता तो मिल जाएगा, है ना?',
  ftueCinematicOutroLine2: 'कहीं खो मत जाना!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'ट्यूटोरियल छोड़ें?',
  ftueSkipConfirmDescription:
    'आप बाद में लौटकर ट्यूटोरियल जारी रख सकते हैं। इसका टास्क आपको टास्क मेन्यू में मिलेगा।',
  ftueSkipConfirmDescriptionHighlight: 'टास्क मेन्यू',
  ftueSkipConfirmAction: 'छोड़ें',

  // Phone tiles
  menuSectionFreeDailyRewards: 'रोज़ के फ़्री इनाम',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'गाड़ियां',
  menuSectionContacts: 'कॉन्टैक्ट',
  menuSectionMessages: 'मैसेज',
  menuSectionOrganization: 'संगठन',
  menuSectionTruckerOrders: 'ट्रक ड्राइवर',
  menuSectionCarTheft: 'कार चोरी',
  menuSectionPlayersList: 'खिलाड़ी',
  menuSectionPromo: 'प्रोमो',
  support: 'सपोर्ट',
  settings: 'सेटिंग',

  // Wallet
  menuWalletTitle: 'वॉलेट',
  menuWalletChipsInfoTitle: 'चिप्स',
  menuWalletChipsInfoDescription:
    'यह करेंसी “फ़ॉर्च्यूना” गेमिंग हाउस में मिलती है। वहां के गेम खेलने के लिए चाहिए। इसे रियल में बदला जा सकता है',
  goToCasino: 'कसीनो जाएं',

  // Level card
  menuLevelCardTitle: (level) => `लेवल: ${level}`,
  // The unit is attached directly to the second number with no space, so 150 and 400 give
  // 150/400EXP. Current experience comes first and the amount required for the level second.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'ट्यूटोरियल छोड़ें',
  hardTutorialActionUnavailable: 'यह बाद में खुलेगा',

  // Settings
  controls: 'कंट्रोल',
  game: 'गेम',
  audio: 'आवाज़',
  display: 'स्क्रीन',
  settingsAccountSection: 'अकाउंट',
  restoreDefaults: 'डिफ़ॉल्ट पर लौटाएं',

  // Settings: controls
  changeButtonPosition: 'बटनों की जगह बदलें',
  touchSteering: 'टच स्टीयरिंग',
  analogSensitivity: 'एनालॉग की संवेदनशीलता',
  invertLook: 'कैमरा उल्टा करें',
  analogBikeSteering: 'बाइक की एनालॉग स्टीयरिंग',
  autoClimb: 'ऑटो चढ़ाई',
  change: 'बदलें',

  // Settings: game
  targetingMode: 'निशाने का मोड',
  vehicleCameraHeight: 'गाड़ी में कैमरे की ऊंचाई',
  maxFrameRate: 'अधिकतम फ़्रेम रेट',

  // Settings: audio
  sfx: 'SFX',
  music: 'म्यूज़िक',

  // Settings: display
  brightness: 'चमक',
  visualEffects: 'विज़ुअल इफ़ेक्ट',
  resolution: 'रिज़ॉल्यूशन',
  drawDistance: 'नज़र की दूरी',
  shadows: 'परछाइयां',
  carReflections: 'कार पर परछाईं',

  // Settings: value chips
  analogue: 'एनालॉग',
  buttons: 'बटन',
  low: 'कम',
  medium: 'मध्यम',
  high: 'ज़्यादा',
  maximum: 'अधिकतम',
  off: 'बंद',
  classic: 'क्लासिक',
  additional: 'अतिरिक्त',
  detailed: 'बारीक',
  autopilot: 'ऑटो',
  free: 'मैनुअल',

  // Settings: account
  settingsAccountUid: (accountId) => `अकाउंट: ${accountId}`,
  settingsAccountDeleteAction: 'मिटाएं',
  settingsAccountLearnAction: 'पढ़ें',
  settingsAccountWriteAction: 'लिखें',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'ऐसे लिखें: Name_Surname',
  shopInputRuleLatinLetters: 'सिर्फ़ अंग्रेज़ी के अक्षर',
  // States an upper bound alone, with no semicolon, unlike the similar limit in the character-name
  // rules. With 24 it says at most 24 letters. The number is for display, so the check that
  // enforces it must use the same value.
  shopInputRuleMaxLength: (max) => `ज़्यादा से ज़्यादा ${max} अक्षर`,
  shopInputRuleUnderscoreSpecial: 'यह चिह्न ज़रूरी है: “_”',
  shopInputRuleNoDigits: 'अंक नहीं चलेंगे',
  // This range counts letters, while the digit range a few entries below counts digits. The
  // wording differs in just the last word, so a field limited to digits needs that other entry to
  // describe its rule correctly.
  shopInputRuleLengthCharsRange: (min, max) => `${min} से ${max} अक्षर`,
  shopInputRuleDigitsOnly: 'सिर्फ़ अंक',
  // Both ends of the range describe the length, not the value: 3 and 6 allow 123 as well as
  // 123456. The separate rule about a leading zero is needed beside it, because 012 also has three
  // digits.
  shopInputRuleLengthDigitsRange: (min, max) => `${min} से ${max} अंक`,
  shopInputRuleNotStartWithZero: 'शुरुआत 0 से नहीं हो सकती',

  // Product popup: slots
  shopSlotAutoTitle: 'अपनी गाड़ियों के लिए एक और स्लॉट खरीदें।',
  shopSlotAutoBulletUnlimited: 'स्लॉट की कोई सीमा नहीं है।',
  // The limit applies to one purchase, not to ownership, which the fixed line above describes as
  // unlimited. With 5, a player may buy five slots now and five more in a later purchase, and the
  // two lines do not contradict each other.
  shopSlotAutoBulletMaxPerPurchase: (max) => `एक बार में ज़्यादा से ज़्यादा ${max} स्लॉट खरीदे जा सकते हैं।`,
  // The number follows a colon instead of standing before a noun, so the wording fits 0, 1 or 12
  // without a plural choice.
  shopSlotAutoBulletOwned: (count) => `आपके स्लॉट: ${count}।`,
  shopSlotBusinessTitle: 'अपने बिज़नेस के लिए स्लॉट खरीदें।',
  // Owned slots come first and the ceiling second: 3 and 10 give 3/10. Business slots show a
  // ceiling here, whereas the car-slot text gives just the owned number because it declares no
  // overall limit.
  shopSlotBusinessBulletOwned: (owned, max) => `आपके पास: ${owned}/${max}`,
  // Shows how many more can be bought as a separate figure. It is not worked out from the owned
  // and maximum values of the line above, so for 3/10 the caller has to pass 7 for the two lines
  // to agree.
  shopSlotBusinessBulletCanBuy: (count) => `और खरीद सकते हैं: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'क्या आप यह गाड़ी खरीदना चाहते हैं?',
  shopDefaultDescriptionSkin: 'क्या आप यह स्किन खरीदना चाहते हैं?',
  shopDefaultDescriptionAccessory: 'क्या आप यह एक्सेसरी खरीदना चाहते हैं?',
  shopPurchaseCloseButton: 'बंद करें',

  // Purchase confirmation
  shopConfirmTitle: 'खरीदारी पक्की करें',
  // The word for "more" follows the number, so the count is the number being added and not the
  // resulting total. The noun for slot looks the same for 1 and 4 in this position, and no plural
  // choice is needed.
  shopConfirmBusinessSlot: (count) => `बिज़नेस के लिए ${count} और स्लॉट खरीदें?`,
  // Same pattern as the business-slot question, with the vehicle slots named instead. Someone who
  // owns 3 slots and buys 2 should see 2 here, not 5.
  shopConfirmCarSlot: (count) => `गाड़ियों के लिए ${count} और स्लॉट खरीदें?`,
  shopConfirmGender: 'जेंडर बदलें? इसके बाद आपका लुक डिफ़ॉल्ट हो जाएगा।',
  // The new name is placed before the verb, so the sentence asks about changing to it. Passing the
  // old name would produce an equally natural question with the opposite meaning.
  shopConfirmFamilyName: (name) => `फ़ैमिली का नाम बदलकर ${name} करें?`,
  shopConfirmNickname: (name) => `निकनेम बदलकर ${name} करें?`,
  // The number goes in as given, so any grouping or leading characters have to be present in the
  // argument. A SIM number is best passed as text, since a numeric value cannot keep leading
  // zeros.
  shopConfirmSimCard: (number) => `SIM कार्ड का नंबर बदलकर ${number} करें?`,
  // Carries the product name alone and neither the price nor the length of the status. If the days
  // matter to the buyer, they have to be part of the name that is passed.
  shopConfirmVip: (name) => `${name} खरीदें?`,
  freePrice: 'फ़्री',

  // Purchase errors
  shopPurchaseErrorNetwork: 'सेवा अभी उपलब्ध नहीं है, थोड़ी देर बाद कोशिश करें',
  shopPurchaseErrorSlotsMax: 'आप सारे स्लॉट खरीद चुके हैं।',
  shopPurchaseErrorPurchaseInProgress: 'एक खरीदारी पहले से चल रही है। थोड़ा रुकें।',
  shopPurchaseErrorNicknameInvalid: 'यह निकनेम नियमों के हिसाब से सही नहीं है।',
  shopPurchaseErrorFamilyNameInvalid: 'फ़ैमिली का यह नाम नियमों के हिसाब से सही नहीं है।',
  shopPurchaseErrorCantChangeFamilyName: 'आप किसी फ़ैमिली में नहीं हैं या उसके लीडर नहीं हैं।',
  shopPurchaseErrorSimCardInvalid: 'SIM कार्ड का यह नंबर नियमों के हिसाब से सही नहीं है।',
  shopPurchaseErrorSkuNotFound: 'यह सामान नहीं मिला',
  shopPurchaseErrorInsufficientFunds: 'खरीदारी के लिए बैलेंस कम है।',

  // Purchase success
  shopPurchaseSuccessDefault: 'खरीदारी हो गई',
  shopPurchaseSuccessOffer: (title) => `आपने ''${title}'' खरीद लिया! आइटम इन्वेंट्री में जोड़ दिए गए हैं।`,
  // Payment is named before the goods, so the parameters appear out of order: quantity 1000, price
  // 10 and a currency read as "for 10 of that currency, 1000 reals". Quantity is the first
  // argument although it is printed last, which is easy to reverse because both are numbers.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `आपने ''${price} ${currency}'' में ${quantity} रियल खरीद लिए!`,
  // The first argument is the number bought and the second is the name printed after it. Despite
  // the parameter being called a currency, this is the thing received and not the means of
  // payment, which the sentence leaves out.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `आपने ''${quantity} ${currency}'' खरीद लिए!`,
  // The verb is feminine to agree with the Hindi word for vehicle, whatever the title itself is,
  // so this sentence should not be reused for goods of another kind. It reports delivery to the
  // inventory; the next entry covers storage.
  shopPurchaseSuccessTransportInventory: (title) =>
    `आपने ${title} खरीद ली! गाड़ी इन्वेंट्री में जोड़ दी गई है।`,
  // Used for the same purchase when the vehicle slots run out: the text gives that shortage as the
  // reason for placing it in storage. Choosing between this and the inventory version is left to
  // the caller, and the wrong choice would send the player to the wrong place.
  shopPurchaseSuccessTransportStorage: (title) =>
    `आपने ${title} खरीद ली! गाड़ियों के स्लॉट कम हैं, इसलिए गाड़ी स्टोरेज में रखी गई है`,
  // Covers skins and accessories together, so it uses a neutral masculine form and puts the title
  // in quotation marks. The two entries below name an accessory outright and take feminine verbs,
  // which makes them unsuitable for a skin.
  shopPurchaseSuccessSkinsAccessories: (title) => `“${title}” खरीदकर इन्वेंट्री में जोड़ दिया गया`,
  // Feminine verb forms match the word for accessory in the second sentence. The title needs no
  // gender information of its own, because the agreement is fixed in the template.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `आपने ${title} खरीद ली! एक्सेसरी इन्वेंट्री में जोड़ दी गई है।`,
  // Explains a full inventory as the cause of the move to storage, in contrast to the vehicle
  // version, where missing slots are the cause. Purchase and placement are one sentence here, so
  // the item is confirmed as bought even though it did not fit.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `आपने ${title} खरीद ली, पर इन्वेंट्री में जगह नहीं है। एक्सेसरी स्टोरेज में रखी गई है`,
  shopPurchaseSuccessVip: (title) => `बधाई हो! आपने ''${title}'' खरीद लिया!`,
  shopPurchaseSuccessBusinessSlot: 'आपको बिज़नेस के लिए और स्लॉट मिल गए।',
  shopPurchaseSuccessCarSlot: 'आपको गाड़ियों के लिए और स्लॉट मिल गए।',
  shopPurchaseSuccessGender: 'गेम में आपका जेंडर बदल गया है',
  // Placing the name after a colon avoids attaching a Hindi postposition to it, so a family name
  // in any script or of any gender fits without changing its form. The nickname and SIM entries
  // below rely on the same device.
  shopPurchaseSuccessFamilyName: (name) => `आपकी फ़ैमिली का नया नाम: ${name}`,
  shopPurchaseSuccessNickname: (name) => `आपका नया निकनेम: ${name}`,
  shopPurchaseSuccessSimCard: (number) => `आपके SIM कार्ड का नया नंबर: ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'खरीदा हुआ सामान आने में 5 मिनट तक लग सकते हैं',

  // Purchase overlays
  shopPurchaseLoadingText: 'खरीदारी हो रही है...',
  shopRefreshLoadingText: 'शॉप अपडेट हो रही है...',
  pleaseWait: 'थोड़ा रुकें …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Velno Gems खरीदें',
  shopGemsPurchaseDescription:
    'आप Velno Coins के बदले Velno Gems लेंगे। नीचे वह *मात्रा (Velno Coins में)* लिखें जिसे आप Velno Gems में बदलना चाहते हैं।',
  // The left side is fixed at one coin, so the argument is the number of gems for a single coin:
  // 10 gives 1 VC=10VG. A rate expressed the other way round, coins per gem, would have to be
  // inverted before the call.
  shopGemsPurchaseRate: (rate) => `रेट: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'जारी रखें',
  shopGemsPurchaseInvalidAmount: 'सही मात्रा लिखें',
  shopGemsPurchaseConfirmTitle: 'खरीदारी पक्की करें',
  // What is paid comes first and what is received second. At a rate of 10, coins 5 and gems 50 ask
  // about giving 5 coins for 50 gems. The product is not computed here, so both numbers must come
  // from the same calculation.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `${coins} Velno Coins देकर ${gems} Velno Gems लें?`,
  // Reports the gems alone, so this argument matches the second one of the confirmation above, not
  // the first. For 5 coins exchanged into 50 gems it takes 50.
  shopGemsPurchaseSuccess: (gems) => `आपने ${gems} Velno Gems खरीद लिए`,
  shopCaseInsufficientGemsTitle: 'Velno Gems कम हैं',
  // One question covers two steps, exchanging coins and then opening the case, so agreeing to it
  // stands for both. Coins are the first argument, as in the exchange confirmation, while the
  // ten-case variant further down takes gems first.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `खरीदने के लिए Velno Gems कम हैं! ${coins} Velno Coins देकर ${gems} Velno Gems लें और केस खोलें?`,

  // Web checkout
  payment: 'पेमेंट',

  // Sign-in on the website
  aghanimAuthProcessing: 'वेबसाइट पर साइन इन पक्का हो रहा है…',
  aghanimAuthConfirmed: 'वेबसाइट पर साइन इन हो गया',
  aghanimAuthLoginRequired: 'वेबसाइट पर साइन इन पक्का करने के लिए गेम में साइन इन करें',
  aghanimAuthServerRequired: 'गेम में सर्वर चुनें, फिर QR कोड दोबारा स्कैन करें',
  aghanimAuthExpired: 'साइन इन का लिंक पुराना हो गया है। वेबसाइट का QR कोड दोबारा स्कैन करें',
  aghanimAuthRejected: 'इस अकाउंट से वेबसाइट पर साइन इन नहीं हो सकता',
  aghanimAuthFailed: 'वेबसाइट पर साइन इन पक्का नहीं हो सका',
  aghanimAuthRetry: 'फिर कोशिश करें',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'डस्ट',
  currencyCasinoChips: 'कसीनो के चिप्स',
  currencyHalloween: 'कद्दू',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'होम',
  shopNavCases: 'केस',
  shopNavStorage: 'स्टोरेज',
  shopUnavailable: 'हम सेवा को बेहतर बना रहे हैं। शॉप जल्द ही फिर खुलेगी',
  productsEmpty: 'अभी कोई सामान नहीं है',
  shopBonusMore: 'और',
  shopAnimatedAccessoryLabel: 'एनिमेटेड',

  // VIP
  shopVipActivated: 'चालू है',
  // The time stands before a postposition meaning "in", so a spelled-out Hindi unit needs its
  // oblique form there, घंटे and not घंटा. Compact forms such as '3:20' avoid the question.
  shopVipEndsIn: (time) => `${time} में खत्म`,
  shopVipNotActivated: 'चालू नहीं है',
  shopVipSelectToExtend: 'बढ़ाने के लिए चुनें:',
  shopVipSelectToActivate: 'चालू करने के लिए चुनें:',
  // The plus sign is part of the text, so the argument should be an unsigned number: 3 gives +3
  // days. The Hindi word for day has the same form for one and for several here, which is why no
  // plural selection is made.
  shopVipBonusDays: (days) => `+${days} दिन`,
  shopVipBenefitsTitle: 'VIP के फ़ायदे:',
  shopVipBenefitsSubtitle: 'VIP स्टेटस के फ़ायदे:',
  shopVipBenefitSalary: 'सैलरी पर *+50%*। रोज़ ज़्यादा से ज़्यादा 1500।',
  shopVipBenefitExperience: '*+100%* अनुभव',
  shopVipBenefitHp: 'डॉक्टर के होश में लाने पर और अस्पताल से शुरू करने पर *+50 HP*',
  shopVipBenefitTransport: 'अपनी गाड़ी को पास बुलाने की सुविधा',
  shopVipBenefitPriority: 'सर्वर भरा हो, तो कतार में पहले मौका',
  shopVipBenefitHome: 'घर के भुगतान की मियाद: 7 की जगह 21 दिन',
  shopVipBenefitChat: 'VIP चैट की सुविधा:\n*/vip* - VIP चैट चालू या बंद करें',
  shopVipBenefitFortuneWheel: 'एक घंटा और खेलने पर किस्मत के पहिये का 1 फ़्री स्पिन',

  // Cases
  shopCaseLimitedBadge: 'लिमिटेड',
  shopCaseSaleBadge: 'सेल',
  // Uses the multiplication sign, so 10 gives ×10. Some later case texts use the Latin letter x
  // instead, and a search for one character will not find the other.
  shopCaseOpenCount: (count) => `खोलें ×${count}`,
  shopCaseDailyNotOwned: 'आपके पास डेली केस नहीं है! 20 मिनट खेलें और RozOra में केस पाएं।',
  shopCaseSpecialNotOwned: 'आपके पास स्पेशल केस नहीं है! इसे पाने के लिए स्टोरेज के आइटम का डस्ट बनाएं।',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `${name}: इनाम मिलने के चांस`,
  shopCaseDropRateGotIt: 'समझ आ गया',

  // Opening cases
  shopCaseOpenConfirmTitle: 'पक्का करें',
  // The noun keeps one form for 1 and for 10, so a plain template is enough. This asks about
  // opening cases, with no price or purchase mentioned, unlike the purchase confirmation two
  // entries below.
  shopCaseOpenConfirmDescription: (count) => `${count} केस खोलें?`,
  shopCaseOpenConfirmButton: 'खोलें',
  shopCasePurchaseConfirmTitle: 'खरीदारी पक्की करें',
  // Asks to buy the named case without showing a quantity or a price. The name must identify the
  // case by itself, since nothing else in the sentence does.
  shopCasePurchaseConfirmDescription: (name) => `${name} खरीदें?`,
  shopCaseOpenX10ConfirmTitle: 'खरीदारी पक्की करें',
  // The number ten is fixed in the text and is not a parameter. The same ten is written into the
  // two longer descriptions and the button label that follow, so a different batch size means
  // editing those strings together.
  shopCaseOpenX10ConfirmDescription: (name) => `${name} x10 खोलें?`,
  // The text promises that all 10 cases will be opened, so owned and missing have to add up to 10:
  // owned 3 goes with missing 7. The name is printed before the owned count although it is the
  // second argument. Price is the gem cost for the missing cases, not for one case or for all ten.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `आपके पास ${name}: ${owned}।\n${missing} और केस ${price} Velno Gems में खरीदकर खोलें?\nखरीदने के बाद आप सभी 10 केस खोलेंगे।`,
  shopCaseOpenX10ConfirmButton: 'x10 खोलें',
  // Gems are the shortfall and coins the amount exchanged to cover it. If ten cases cost 500 gems
  // and the player has 380, gems is 120, and at 10 gems per coin the coins value is 12. Gems come
  // first here, the reverse of the single-case entry, so arguments cannot be copied between the
  // two.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `10 केस खोलने के लिए ${gems} Velno Gems कम हैं। ${coins} Velno Coins बदलकर केस खोलें? खरीदने के बाद आप सभी 10 केस खोलेंगे।`,

  // Case opening scene
  shopCaseProcessingText: 'बस एक पल...',
  shopCaseOpeningTapToOpen: 'केस खोलने के लिए टैप करें',

  // Case rewards
  shopCaseRewardSkip: 'छोड़ें',
  shopCaseRewardRemaining: 'बाकी',
  shopCaseRewardClaim: 'सब क्लेम करें',
  shopCaseRewardDisenchant: 'डस्ट बनाएं',
  shopCaseRewardsClaimedSuccess: 'इनाम स्टोरेज में जोड़ दिए गए!',
  shopCaseRewardSelectAll: 'सभी चुनें',
  shopCaseRewardYouReceived: 'आपको मिला',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'डस्ट बनाना पक्का करें',
  // Shows the yield before the player commits, on its own line after the question. The amount is
  // the dust to be received, not the number of items, and should equal the one later given to the
  // success message so that the promise and the result match.
  shopCaseSprayConfirmDescription: (amount) =>
    `क्या आप वाकई इस आइटम का डस्ट बनाना चाहते हैं?\nआपको मिलेगा: ${amount} डस्ट`,
  shopCaseSprayConfirmButton: 'डस्ट बनाएं',
  // Worded identically to the storage success message further down, though each has its own key. A
  // change of tone or terminology in one should be repeated in the other, or the same action will
  // be reported differently on two screens.
  shopCaseSpraySuccess: (amount) => `आइटम का डस्ट बन गया। आपको ${amount} डस्ट मिला`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `स्पेशल केस x${count}`,
  shopCaseTapToContinue: 'आगे बढ़ने के लिए टैप करें',

  // Cases help
  shopCasesHelpTitle: 'केस के बारे में',
  shopCaseTutorialStep1Title: 'केस',
  shopCaseTutorialStep1:
    'केस खोलें और अलग-अलग तरह के दुर्लभ इनाम पाएं! किसको क्या मिलेगा, यह किस्मत तय करती है। आइटम जितना दुर्लभ, इनाम उतना कीमती।',
  shopCaseTutorialStep2Title: 'आइटम का डस्ट बनाएं',
  shopCaseTutorialStep2:
    'जो आइटम नहीं चाहिए, उनका डस्ट बनाएं और डस्ट का मीटर भरें। मीटर भरते ही आपको एक स्पेशल केस फ़्री मिलेगा! \n\nध्यान दें: अनुभव और करेंसी का डस्ट नहीं बनता।',
  shopCaseTutorialStep3Title: 'स्पेशल केस कैसे मिलेगा?',
  shopCaseTutorialStep3:
    'केस खोलने के बाद उन आइटम के कार्ड पर टैप करें जिनका डस्ट बनाना है। चुने हुए आइटम पर दिखेगा कि कितना डस्ट मिलेगा। आइटम चुनते ही “डस्ट बनाएं” बटन चालू हो जाएगा। \n\nसावधान! पक्का करने के बाद इसे वापस नहीं लिया जा सकता!',
  shopCaseTutorialStep4Title: 'इनाम का स्टोरेज',
  shopCaseTutorialStep4:
    'केस से मिले सारे इनाम यहां रहते हैं, और वे आइटम भी जिनके लिए मुख्य इन्वेंट्री में जगह नहीं थी। \n\nस्टोरेज में आप आइटम का डस्ट बना सकते हैं या उसे इन्वेंट्री में ले सकते हैं।',
  shopCaseTutorialGotIt: 'समझ आ गया!',

  // Storage
  storageSelectItems: 'एक या ज़्यादा आइटम चुनें। उन्हें इन्वेंट्री में भेजें या उनका डस्ट बनाएं।',
  storageTakeAction: 'ले लें',
  storageDustAction: 'डस्ट बनाएं',

  // Storage: item details
  storageItemsInInventory: (count) => `इन्वेंट्री में आइटम: ${count}`,
  storageSelectAction: 'बताएं, क्या करना है',
  storageShelfLife: 'कब तक रहेगा:',
  storageShelfLifeUnlimited: 'हमेशा',

  // Storage: VIP item
  storageVipCanActivate: (days) => `आप ${days} दिन के लिए VIP चालू कर सकते हैं`,
  storageVipStatusLabel: 'VIP स्टेटस: ',
  storageVipStatusActive: 'चालू है',
  storageVipStatusNotActive: 'चालू नहीं है',
  // The brackets are included, so the value reads as an addition to the status printed before it.
  // A bare duration such as '2:15' is expected, because the word for "remaining" is supplied after
  // it.
  storageVipRemaining: (time) => `(${time} बाकी)`,

  // Storage: quantities
  storageDustEnterQuantity: 'कितने आइटम का डस्ट बनाना है?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `आइटम का डस्ट बन गया। आपको ${amount} डस्ट मिला`,
  storageMoveToInventorySuccess: 'इन्वेंट्री में जोड़ दिया गया',
  storageItemExpiredWarning: 'इस आइटम की मियाद खत्म हो गई है, अब यह काम नहीं आएगा',
  storageNoAutoSlotsWarning: 'गाड़ियों के स्लॉट कम हैं',
  storageNoSpaceWarning: 'पहले इन्वेंट्री में जगह बनाएं!',
  storageBuySlotsAction: 'खरीदें',

  // Casino: titles
  casinoBlackjackTitle: 'ब्लैकजैक',
  casinoDiceTitle: 'पासे',
  casinoSlotsTitle: 'स्लॉट मशीन',
  fortuneWheelTitle: 'किस्मत का पहिया',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'आपका दांव लग गया',
  casinoDiceConfirmOrIncrease: 'रकम लिखें',
  casinoDiceWaitGameEnd: 'गेम खत्म होने का इंतज़ार करें',
  casinoDiceWaiting: 'इंतज़ार',
  casinoDiceGameFinished: 'गेम खत्म।',
  casinoDiceGameInProgress: 'गेम पहले से चल रहा है',
  // No unit is printed after the number, and the suffix for seconds is a separate entry just
  // below. A caller that wants the unit visible has to put it into the argument, for example
  // '10s'.
  casinoDiceNextIn: (seconds) => `अगला गेम ${seconds} में`,
  casinoDiceSecondsSuffix: 's',
  // States a maximum bet without saying whose it is, while the entry two below names the table.
  // When a table limit of 500 and a different personal limit are both in play, the table wording
  // is the one that removes the doubt.
  casinoDiceMaxBet: (amount) => `सबसे बड़ा दांव ${amount}`,
  casinoDicePlaceBet: 'दांव लगाएं',
  casinoDiceTableMaxBet: (amount) => `टेबल का सबसे बड़ा दांव ${amount}`,
  casinoYou: 'आप',

  // Blackjack
  casinoBlackjackPlaceBets: 'अपने दांव लगाएं!',
  casinoBlackjackGameStartsIn: 'गेम शुरू होने में:',
  casinoBlackjackTurnPhase: 'चाल का समय:',
  casinoBlackjackHitOrStand: 'रुकेंगे या एक और कार्ड लेंगे?',
  casinoBlackjackStand: 'रुकें',
  casinoBlackjackHit: 'एक और कार्ड लें',
  casinoBlackjackYourBet: 'आपका दांव',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'खाली',
  casinoBlackjackBetPlaced: 'दांव लग गया',
  casinoBlackjackNoBet: 'दांव नहीं लगा',
  casinoBlackjackDealer: 'डीलर',
  // The points follow a colon and end the string. The result labels below start with a space and a
  // bracket, so one of them can be appended directly: 21 followed by the blackjack label needs no
  // extra separator.
  casinoBlackjackPoints: (points) => `पॉइंट: ${points}`,
  casinoBlackjackResultBlackjack: ' (ब्लैकजैक)',
  casinoBlackjackResultWin: ' (जीत)',
  casinoBlackjackResultBust: ' (बस्ट)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'इस टेबल पर कोई सीट खाली नहीं है',
  casinoBlackjackGameInProgressWait: 'गेम चल रहा है, नए गेम का इंतज़ार करें',
  casinoBlackjackBetAlreadyPlaced: 'आप दांव लगा चुके हैं, गेम शुरू होने का इंतज़ार करें',
  casinoBlackjackMaxCardsTaken: 'अब और कार्ड नहीं ले सकते',
  casinoBlackjackWaitNewGame: 'नया गेम शुरू होने का इंतज़ार करें',
  casinoBlackjackLose: 'आप हार गए। अगली बार किस्मत साथ देगी!',
  casinoBlackjackPush: 'बराबरी। आपका दांव लौटा दिया गया',
  casinoBlackjackBust: 'बस्ट, गेम खत्म। अगली बार किस्मत साथ देगी!',
  casinoBlackjackYouWonTitle: 'आपकी जीत:',
  // The word for chips keeps this plural form for any amount, so 1 and 250 use the same template.
  // The sentence version two entries below repeats the amount inside a full message.
  casinoBlackjackChipsAmount: (amount) => `${amount} चिप्स`,
  casinoBlackjackCongratsBlackjack: 'बधाई हो! ब्लैकजैक!',
  // Here the amount is part of a complete sentence with a verb, so it should stay a bare number.
  // Passing the result of the chips-amount entry above would print the word for chips twice.
  casinoBlackjackYouWon: (amount) => `आपने ${amount} चिप्स जीते`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# गेम के नियम\n\n## मकसद\n\nज़्यादा से ज़्यादा पॉइंट बनाएं: डीलर से ज़्यादा, पर 21 से ऊपर नहीं।\n\n## गेम कैसे चलता है\n\nखिलाड़ी और डीलर, दोनों को 2-2 कार्ड मिलते हैं।\n\nडीलर का एक कार्ड खुला रहता है और एक बंद।\n\n## जीत\n\nआप जीतते हैं, अगर:\n- आपके पॉइंट डीलर से ज़्यादा हों\n- डीलर के पॉइंट 21 से ऊपर चले जाएं',

  // Dice
  casinoDiceBetPhase: 'दांव लगाएं',
  casinoDiceWaitingPlayersPhase: 'खिलाड़ियों का इंतज़ार',
  casinoDiceRollPhase: 'मौजूदा राउंड',
  casinoDiceConfirmParticipation: 'बराबर का दांव लगाएं और खेलना पक्का करें',
  casinoDiceRollHint: 'पासे फेंकें।\nसबसे बड़ा अंक जीतेगा',
  casinoDiceAlreadyRolled: 'आप पासे फेंक चुके हैं।\nबाकी खिलाड़ियों का इंतज़ार करें',
  casinoDiceRoll: 'पासे फेंकें',

  // Dice: bank and seats
  casinoDiceBank: 'पॉट',
  // Takes no arguments and returns a constant, yet it is still a function, so it has to be called;
  // used like the plain strings around it, it would hand over the function instead of the text.
  // The trailing space separates the label from whatever is placed after it and would be lost by
  // trimming.
  casinoDiceWinnerTakes: () => 'जीतने वाले को मिलेगा: ',
  casinoDiceEmptySlot: 'खाली',
  casinoDiceNotRolled: 'पासे नहीं फेंके',

  // Dice: notices
  casinoDiceMinBetReached: 'इससे छोटा दांव नहीं लग सकता',
  casinoDiceMaxBetReached: 'इससे बड़ा दांव नहीं लग सकता',
  casinoDiceBetAlreadyPlaced: 'आप दांव लगा चुके हैं, गेम शुरू होने का इंतज़ार करें',
  casinoDiceAlreadyRolledHint: 'आप पासे फेंक चुके हैं, बाकी खिलाड़ियों का इंतज़ार करें',
  casinoDiceGameFinishedHint: 'गेम खत्म हो गया, नए गेम का इंतज़ार करें',
  casinoDiceGameOverForYou: 'आपके लिए गेम खत्म',
  casinoDiceYouWonTitle: 'आपकी जीत:',
  // Has the same output as the blackjack amount but belongs to the dice result, so either game can
  // be reworded without affecting the other. The value is the number of chips won, with no sign
  // added.
  casinoDiceWinChips: (amount) => `${amount} चिप्स`,

  // Slot machine
  casinoSlotsTotalBet: 'कुल दांव',
  casinoSlotsYouWonTitle: 'आपकी जीत',
  casinoSlotsSuperWinTitle: 'सुपर जीत!',
  casinoSlotsWinChipsLabel: 'चिप्स',
  casinoSlotsWaitMessage: 'नतीजे का इंतज़ार करें',
  casinoSlotsErrorMessage: 'गड़बड़ी हुई। अपना इंटरनेट कनेक्शन देखें।',
  casinoSlotsJackpotTitle: 'जैकपॉट!',

  // Fortune wheel
  casinoSpinPriceLabel: 'स्पिन',
  casinoVipFreeSpinsInfo: '2 घंटे खेलने पर हर दिन 1 फ़्री स्पिन!',
  casinoNextFreeSpinIn: 'अगला स्पिन:',
  casinoFreeSpinAvailableLabel: 'फ़्री स्पिन',
  casinoFreeSpinAvailableStatus: 'तैयार है',
  casinoVipDescriptionLocked: '1 घंटा और खेलने पर हर दिन 1 फ़्री स्पिन।',
  casinoVipDescriptionUnlocked: '+1 फ़्री स्पिन मिलने में',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'किस्मत का पहिया - इनाम मिलने के चांस',
  casinoWheelInfoGuaranteedRewardLabel: 'इनमें से एक इनाम पक्का है:',
  confirmCta: 'पक्का करें',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'आपकी जीत:',
  casinoWheelWinChipsLabel: 'चिप्स',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'चिप्स खरीदें',
  // The dollar sign before the closing asterisk is literal, since a template reads it as special
  // just when an opening brace follows. A rate of 5 gives one chip = 5 R$, with the whole phrase
  // between a single pair of asterisks.
  casinoChipsPurchaseRate: (rate) => `*रेट: 1 चिप = ${rate} R$*`,
  casinoChipsPurchaseEnterAmount: 'कितने चिप्स खरीदने हैं?',
  casinoChipsInputHint: 'संख्या लिखें',
  buy: 'खरीदें',
  casinoChipsPurchaseConfirmTitle: 'खरीदारी पक्की करें',
  // The price is printed first and is the first argument, followed by the chips. At a rate of 5,
  // buying 100 chips takes price 500 and chips 100. Each figure sits with its unit inside its own
  // pair of asterisks, so the units have to stay within the marks if the wording is changed.
  casinoChipsPurchaseConfirmBody: (price, chips) => `*${price} R$* में *${chips} चिप्स* खरीदें?`,
  casinoChipsRealsCurrencyName: 'रियल',

  // Selling chips
  casinoChipsSellTitle: 'चिप्स बेचें',
  casinoChipsSellEnterAmount: 'कितने चिप्स बेचने हैं?',
  casinoChipsSellAction: 'बेचें',

  // Leaving the casino
  casinoExitConfirmTitle: 'बाहर जाएं',
  casinoExitConfirmBody: 'आपका दांव चला जाएगा। क्या आप वाकई गेम छोड़ना चाहते हैं?',
  casinoExitConfirmStay: 'रुकें',
  casinoExitConfirmLeave: 'छोड़ें',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'खरीदने के लिए तैयार',
  dealerSoldOut: 'बिक गई',

  // Car dealer: colors
  dealerTabBodyColor: 'मुख्य रंग',
  dealerTabWheelColor: 'दूसरा रंग',
  dealerColorGray: 'स्लेटी',
  dealerColorLightBlue: 'आसमानी',
  dealerColorBlue: 'नीला',
  dealerColorRed: 'लाल',
  dealerColorBurgundy: 'मरून',
  dealerColorBrown: 'भूरा',
  dealerColorYellow: 'पीला',
  dealerColorOrange: 'नारंगी',
  dealerColorGreen: 'हरा',
  dealerColorDarkGreen: 'गहरा हरा',
  dealerColorMagenta: 'रानी गुलाबी',
  dealerColorPurple: 'बैंगनी',
  dealerColorWhite: 'सफ़ेद',
  dealerColorBlack: 'काला',
  // Labels a colour by its number when no name is used: id 7 gives the word for colour followed by
  // 7. It does not look up the named colours above, so the caller decides which ids have a name.
  dealerColorNumber: (colorId) => `रंग ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'कार आपकी हुई! इसे पार्किंग मीटर से बुलाया जा सकता है',
  dealerPurchaseSuccessFamily: 'कार आपकी हुई! इसे आपकी फ़ैमिली की गाड़ियों में जोड़ दिया गया है',
  dealerNotAvailable: 'यह कार अभी स्टॉक में नहीं है। नए स्टॉक पर नज़र रखें!',
  dealerFamilyColorOnly: 'फ़ैमिली के लिए कार सिर्फ़ फ़ैमिली के रंग में खरीदी जा सकती है।',
  dealerColorLocked: 'यह रंग अभी नहीं मिल सकता',

  // Car dealer: popups
  dealerNoSlotsTitle: 'कार के स्लॉट कम हैं',
  dealerNoSlotsDescription: 'कार के सारे स्लॉट भर चुके हैं। एक और स्लॉट खरीदें?',
  dealerGoTo: 'शॉप खोलें',
  dealerTestDriveButton: 'टेस्ट ड्राइव',
  // The vehicle name is followed by a feminine possessive that agrees with "test drive", not with
  // the vehicle. Any model name can therefore be inserted without adjusting the grammar.
  dealerTestDriveConfirm: (vehicleName) => `${vehicleName} की टेस्ट ड्राइव शुरू करें?`,
  dealerTestDriveStartAction: 'शुरू करें',
  dealerPurchaseConfirm: 'क्या आप यह गाड़ी खरीदना चाहते हैं?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'कार शोरूम का स्टॉक',
  dealerAssortmentSchedulePrefix: 'कार शोरूम में नया स्टॉक आता है: ',
  dealerAssortmentScheduleHighlight: 'हर सोमवार 00:00 बजे',
  dealerAssortmentDescription:
    'आप सारी कारें देख सकते हैं, पर खरीद सिर्फ़ वही सकते हैं जो अभी स्टॉक में हैं।\nनए स्टॉक की खबर रखने के लिए कार शोरूम आते रहें।',
  // The value is time left until the stock changes, not a clock time, since the wording before the
  // colon speaks of the stock arriving. The fixed weekly moment is given separately in the
  // schedule text above.
  dealerAssortmentRefreshIn: (time) => `नया स्टॉक आने में: ${time}`,

  // Garage
  garageEmpty: 'आपके पास अभी कोई गाड़ी नहीं है!',

  // Styling center
  neonType: 'नियॉन का टाइप',
  neonColor: 'नियॉन का रंग',
  lightsColor: 'हेडलाइट का रंग',
  windowTintColor: 'शीशों का रंग',
  bodyColor: 'बॉडी का रंग',
  wheelColor: 'पहियों का रंग',
  vinyl: 'विनाइल',
  stroboscopes: 'स्ट्रोब',

  // Styling center: variants
  noNeon: 'नियॉन नहीं',
  staticNeon: 'स्थिर',
  blinkingNeon: 'टिमटिमाता',
  sharpNeon: 'झटकेदार',
  rainbowNeon: 'स्मूद',
  noStrobe: 'स्ट्रोब नहीं',
  policeStrobe: 'पुलिस',
  strobeMode2: 'मोड 2',
  strobeMode3: 'मोड 3',
  strobeMode4: 'मोड 4',
  noVinyl: 'विनाइल नहीं',

  // Styling center: dialogs
  neonTypeIncompatible: 'इस टाइप के नियॉन का रंग नहीं चुना जा सकता!',
  cancel: 'रद्द करें',
  install: 'लगाएं',

  // Tire service
  suspensionHeight: 'सस्पेंशन की ऊंचाई',
  tireWidth: 'टायर की चौड़ाई',
  wheelSpacers: 'स्पेसर',
  frontCamber: 'आगे का कैंबर',
  rearCamber: 'पीछे का कैंबर',

  // Speedometer
  speedometerUnitKmh: 'किमी/घं',

  // Season pass
  velnoPassNavRewards: 'इनाम',
  velnoPassNavDailyTasks: 'डेली टास्क',
  velnoPassNavWeeklyTasks: 'वीकली टास्क',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `${time} में खत्म`,
  velnoPassOpenCta: 'खोलें!',
  velnoPassUpgradeCta: 'अपग्रेड करें!',
  velnoPassActivatedCta: 'चालू है',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'हफ़्ते की लिमिट: ',
  // Builds the figure to follow the weekly-limit label above, whose trailing space joins the two.
  // Values 300 and 1000 give 300/1000XP, with the unit attached directly. Earned experience comes
  // first and the limit second.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ लेवल',
  velnoPassMaxLevelCta: 'मैक्स लेवल',
  velnoPassCollectAllCta: 'सब क्लेम करें',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'उपलब्ध नहीं',
  velnoPassActivatePremiumCaption: 'Premium इनामों की लाइन खोलें!',
  velnoPassActivatePremiumCta: 'VELNO PASS चालू करें',
  velnoPassRewardClaimedCta: 'क्लेम हो गया',
  velnoPassRewardCollectCta: 'क्लेम करें',
  storageVipActivateAction: 'चालू करें',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'इनाम क्लेम नहीं हो सकता: Velno Pass का सीज़न खत्म हो चुका है',
  velnoPassRewardClaimError: 'इनाम क्लेम नहीं हुआ। थोड़ी देर बाद कोशिश करें',
  velnoPassRewardsAddedToStorage: "इनाम 'स्टोरेज' में जोड़ दिए गए!",
  shopCaseRewardTapToContinue: 'आगे बढ़ने के लिए टैप करें',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'लेवल खरीदें',
  velnoPassBuyLevelsShopSubtitle: 'लेवल खरीदें और Velno Pass में तेज़ी से आगे बढ़ें!',
  // Ends with a full stop, while the two lines below it do not. All three describe levels but mean
  // different things: where the player stands, the highest level there is, and how many may be
  // bought.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `आपका मौजूदा लेवल: ${level}।`,
  velnoPassBuyLevelsStatMaxLevel: (level) => `मैक्स लेवल: ${level}`,
  // Takes a number of levels, not a target level. For a player at level 12 with a maximum of 50,
  // the figure in keeping with the lines above would be at most 38. No subtraction happens here,
  // so the caller must supply it.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `खरीद सकते हैं: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'अभी आप लेवल नहीं खरीद सकते।',
  velnoPassBuyLevelsProcessing: 'बस एक पल...',
  velnoPassBuyLevelsInvalidQuantity: 'लेवल की सही संख्या लिखें।',
  velnoPassBuyLevelsConfirmTitle: 'खरीदारी पक्की करें',
  // The argument is the quantity being bought, placed before a noun that has the same form for 1
  // and 5. A buyer going from level 12 to 17 should therefore see 5 and not 17.
  velnoPassBuyLevelsConfirmBody: (levels) => `Velno Pass के ${levels} लेवल खरीदें?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Velno Coins कम हैं',
  velnoPassBuyLevelsCurrencyInfoBody: 'Velno Coins का टॉप-अप करें?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'शॉप खोलें',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'लेवल बढ़ गया!',
  // The plus sign is added here, so a gain from level 12 to 17 is passed as 5 and shown as +5.
  // Passing the new level would announce a far larger jump than took place.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} लेवल VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'आगे बढ़ने के लिए टैप करें',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'तुरंत पाएं:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Premium इनामों की लाइन',
  velnoPassSubscriptionsPremiumBulletTasks: 'Premium टास्क',
  velnoPassSubscriptionsExclusiveHeader: 'Premium पास के साथ तुरंत यह भी पाएं:',
  velnoPassSubscriptionsExclusiveBulletLevels: 'Velno Pass के +10 लेवल',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 ऑटो केस',
  // The vehicle name is set between single quotation marks, and the template is delimited by
  // backticks, so those marks need no escaping. A name that brings its own quotation marks would
  // show them twice.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) => `एक्सक्लूसिव गाड़ी '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 लेवल',
  // The level is the one the player has to reach to collect the season's exclusive rewards, not
  // the current one. It appears between quotation marks like the other highlighted phrases in the
  // sentence, so the marks should stay balanced if the text is reworded.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `'Velno Pass Premium' खोलें और लेवल '${level}' तक पहुंचकर इस सीज़न के सारे 'एक्सक्लूसिव इनाम' पाएं`,
  // Vehicle comes before case here, but the two purchase success messages take the case first.
  // Both values are names, so a swap would go unnoticed until someone read the text. The ten
  // levels are fixed in the wording, as they are in the bullet, the label and both success
  // messages, and have to be changed in all of them together.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `अपने 'VELNO PASS' को 'Exclusive' में अपग्रेड करें और तुरंत पाएं 'पास के 10 लेवल', साथ में एक्सक्लूसिव '${vehicleName}' और '${caseName}' तोहफ़े में!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `क्या आप वाकई ${price} में Velno Pass Premium खरीदना चाहते हैं?`,
  // The price is inserted before the word for "in" without a unit, so it has to include the
  // currency, for instance '500 VC'. The premium and upgrade questions beside it expect the same
  // kind of value.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `क्या आप वाकई ${price} में Velno Pass Exclusive खरीदना चाहते हैं?`,
  // Asks about moving up from an existing pass, so the price should be the cost of that step and
  // not of the full exclusive pass. The sentence structure is otherwise close to its neighbour,
  // which makes the two keys easy to mix up.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `क्या आप वाकई ${price} में Velno Pass Exclusive पर अपग्रेड करना चाहते हैं?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium चालू हो गया!',
  // Lists the fixed ten levels, then the case, then the vehicle, in the order of the parameters.
  // It also tells the player that the rewards are in storage, so it should be shown after they
  // have been placed there.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `आपको Velno Pass के 10 लेवल, ${caseName} और ${vehicleName} मिले! इनाम स्टोरेज में जोड़ दिए गए हैं।`,
  // Takes the same arguments in the same order as the exclusive success message, but opens by
  // confirming the new pass, which suits a player who has just upgraded. The ten levels are again
  // part of the text and not a value.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `अब आपके पास Velno Pass Exclusive है! आपको 10 लेवल, ${caseName} और ${vehicleName} मिले। इनाम स्टोरेज में जोड़ दिए गए हैं।`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'क्लेम करें',
  velnoPassTaskCompletedLabel: 'पूरा हुआ',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Because the time follows a colon, a duration in any form fits, whether '5:30' or spelled-out
  // hours. It is the time remaining before new tasks arrive.
  velnoPassTasksRefreshIn: (time) => `नए टास्क आने में: ${time}`,
  velnoPassTasksResetCta: 'टास्क रीसेट करें',
  velnoPassTaskTrackingStarted: 'यह टास्क ट्रैक हो रहा है',
  velnoPassTaskTrackingStopped: 'अब यह टास्क ट्रैक नहीं हो रहा',
  reals: 'रियल',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'पक्का करें',
  velnoPassTasksResetBodyDaily: '<hl>डेली</hl> टास्क रीसेट करें?',
  velnoPassTasksResetBodyWeekly: '<hl>वीकली</hl> टास्क रीसेट करें?',
  velnoPassTasksResetSubtitle: 'पूरे हो चुके टास्क नहीं बदलेंगे',

  // Season pass: load error
  tryLater: 'थोड़ी देर बाद कोशिश करें',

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
  halloweenTabFinished: 'खत्म',
  // Gives a tab that has not opened yet its remaining time, such as '2:00'. The separate finished
  // label just above serves the other end of the activity's life.
  halloweenTabStartsIn: (time) => `शुरू होने में: ${time}`,
  halloweenEventStartsInLabel: 'इवेंट शुरू होने में:',
  halloweenEventTimerLabel: 'इवेंट खत्म होने में:',
  halloweenEventFinished: 'इवेंट खत्म हो गया!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'कद्दू कमाएं, कद्दू उड़ाएं और रैंकिंग में ऊपर पहुंचकर और भी ज़्यादा कद्दू पाएं!\n\nकब्रिस्तान आएं, इवेंट की शॉप देखें और अपनी कार को कद्दू बना दें!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    '31 अक्टूबर की रात पूरा Velno हैलोवीन मनाने सड़कों पर उतरेगा। आधी रात को गेम में रहें — भूतों के पास सबके लिए एक तोहफ़ा है!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'सरप्राइज़ वाला हफ़्ता: 13:00 से 00:00 तक हर घंटे Velno के कुछ लकी लोगों को तोहफ़े मिलेंगे! पूरा शहर इसमें शामिल है। ऑनलाइन रहें और किस्मत आज़माएं!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'सड़कों पर कब्ज़े के लिए दूसरी फ़ैमिलियों से भिड़ें। दिखा दें कि यहां किसका राज है!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription: 'बंद अखाड़े में सब एक-दूसरे के दुश्मन: बाकी खिलाड़ियों से लड़ें और हर दिन कद्दू कमाएं',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription: 'रात के शहर का एक चक्कर: फ़िनिश लाइन पार करें और हर दिन कद्दू कमाएं!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'चलें',
  halloweenEventNotStarted: 'इवेंट अभी शुरू नहीं हुआ है',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'इवेंट में आने के लिए चाहिए',
  // Puts the word for level before the number and completes the requirement label above it, so 5
  // reads as "needed to enter the event: level 5". It states the threshold, not the player's own
  // level.
  halloweenLevelRequirementValue: (level) => `लेवल ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription: 'नया दिन, नए इनाम! 30 मिनट खेलें और हैलोवीन के भूतों से एक खास तोहफ़ा पाएं!',
  // The number works as a day's position in the calendar, so the first day should be passed as 1.
  // A zero-based index would label the opening day as day 0, since nothing is added here.
  halloweenAdventDay: (day) => `दिन ${day}`,
  halloweenAdventNextRewardLabel: 'अगला इनाम मिलने में:',
  halloweenAdventClaim: 'क्लेम करें',
  halloweenAdventClaimAll: 'सब क्लेम करें',
  halloweenAdventClaimNotYet: 'इनाम क्लेम करने का समय अभी नहीं आया',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Velno में अजीब बातें हो रही हैं: जगह-जगह बोलने वाले कद्दू निकल रहे हैं! दुनिया घूमकर सबको ढूंढें, सुनें कि वे क्या कहना चाहते हैं और खास इनाम पाएं!',
  halloweenAnomaliesProgressLabel: 'छिपे हुए कद्दू मिले:',
  // The noun changes before the postposition: one pumpkin keeps its base form, several take the
  // plural oblique, so 1 and 10 need different words, कद्दू and कद्दुओं. The verbless ending is
  // the same in both. The count is the number needed for the reward, while finds so far have their
  // own label above.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `${count} कद्दू के बदले खास इनाम!`,
      other: `${count} कद्दुओं के बदले खास इनाम!`,
    }),
  halloweenAnomaliesRewardClaimable: 'इनाम क्लेम करें',
  halloweenAnomaliesRewardClaimed: 'इनाम क्लेम हो गया',
  // The full stop closes the sentence, and the separate call to hurry below can follow it. The
  // time precedes a word meaning "in", so it should be a bare duration.
  halloweenAnomaliesNextWave: (time) => `नई लहर ${time} में।`,
  halloweenAnomaliesHurryUp: 'जल्दी करें!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription: 'इवेंट बस शुरू होने वाला है। रैंकिंग की टक्कर के लिए तैयार हो जाएं!',
  halloweenRatingPlaceColumn: 'रैंक',
  halloweenRatingPlayerColumn: 'खिलाड़ी',
  halloweenRatingScoreColumn: 'पॉइंट',
  halloweenRatingRewardsColumn: 'इनाम',
  // Appends the Hindi word for "you" in brackets, which marks the player's own row even when
  // someone else in the ranking has the same or a similar name. It belongs to that row alone.
  halloweenRatingCurrentPlayer: (name) => `${name} (आप)`,
  halloweenRatingNoPointsHint: 'रैंकिंग में आने के लिए इवेंट की करेंसी कमाएं',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'इनाम पहले ही क्लेम हो चुका है',
  halloweenRewardNotAvailable: 'यह इनाम अभी नहीं मिल सकता',
  halloweenRatingRewardNotAvailable: 'आपकी रैंक पर कोई इनाम नहीं है',
  halloweenRatingUnavailable: 'रैंकिंग अब बंद हो चुकी है',

  // Halloween: shop
  halloweenShopInfoTitle: 'शॉप कैसे चलती है',
  // The two arguments surround just the heading about purchase limits, so they should be an
  // opening and a closing mark that work as a pair. They are inserted as given, which keeps the
  // choice of colour outside the translation. The bullets explain two limits: one with a refresh
  // icon that resets daily at 00:00 server time, and one without it that lasts for the whole
  // event.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `इवेंट के खास सिक्के Caveiras देकर एक्सक्लूसिव आइटम लें: स्किन, एक्सेसरी, गाड़ियां और काम की चीज़ें।\nCaveiras कमाने के लिए इवेंट में हिस्सा लें और थीम वाले केस खोलें।\n\n${colorStart}खरीदने की लिमिट${colorEnd}\nकुछ आइटम गिने-चुने हैं। हर कार्ड पर लिखा है कि आप ऐसे कितने और खरीद सकते हैं।\n• रिफ़्रेश आइकॉन वाली लिमिट हर दिन सर्वर के समय से 00:00 बजे रीसेट होती है।\n• बिना आइकॉन वाली लिमिट पूरे इवेंट के लिए है और रीसेट नहीं होती।`,
  halloweenShopClosesIn: 'शॉप बंद होने में:',
  // The first number is what remains, not what has been bought. With a limit of 5 and two
  // purchases made, left is 3 and the text shows 3/5. That is the opposite direction to the owned
  // slot count in the main shop.
  halloweenShopAvailable: (left, limit) => `बचे हैं: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'खरीदारी पक्की करें',
  // Item and price each stand between asterisks, while the currency name stays outside them. The
  // price should be a bare number for this reason: a currency included in it would be printed
  // twice, once inside the marks and once after them.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `*${item}* को *${price}* ${currency} में खरीदें?`,
  halloweenShopQuantityHint: 'संख्या लिखने के लिए टैप करें',
  halloweenShopLimitReachedEvent: 'आप यह आइटम और नहीं खरीद सकते',
  halloweenShopLimitReachedDaily: 'आज की लिमिट पूरी हो गई। बाद में आएं!',
  halloweenShopNotEnoughCurrency: 'बैलेंस कम है',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'दुश्मनों का सफ़ाया करें!',
  darkDuelVictory: 'जीत',
  darkDuelMatchOver: 'मैच खत्म',
  // The argument is the defeated opponent, and the player is the one acting. The next entry has
  // the roles reversed with an equally simple signature, so the key has to be chosen from the
  // player's side of the event.
  darkDuelYouKilled: (name) => `आपने ${name} को मार गिराया`,
  // Here the argument is the attacker, and the marker for the doer follows the name directly. The
  // name keeps its form in front of that marker, so no declension is needed.
  darkDuelYouWereKilled: (name) => `${name} ने आपको मार गिराया`,
  // The plural choice depends on the rounds alone; the weapon name is identical in both forms. One
  // round gives the singular word for bullet and 30 gives the plural, with the number printed
  // after a plus sign in either case. The first argument is text and the second has to be a
  // number, because it drives the selection.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `मिला: ${weapon} + ${rounds} गोली`,
      other: `मिला: ${weapon} + ${rounds} गोलियां`,
    }),
  // Killer first, victim second, both in the parameters and in the sentence, with separate Hindi
  // markers after each name. This is the neutral version for a feed about other players, whereas
  // the two entries above speak to the player directly.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} ने ${victim} को मार गिराया`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'रेस खत्म। आप रेस से बाहर हो गए',

  // Family war
  warLeaders: 'सबसे आगे',

  // Deliveries
  guaranaDelivery: 'ग्वाराना की डिलीवरी',
  mafia: 'माफ़िया:',
  time: 'समय:',
  details: 'और जानें',
  materialsDelivery: 'सामान की डिलीवरी',
  deliveryStatus: 'स्टेटस:',
  materialsQuantity: 'मात्रा:',

  // Quest
  questWidgetCompleted: 'पूरा हुआ',

  // Banners
  promoBannerDetails: 'चलें!',
  bannerSuperSaleBadge: 'सुपर सेल',
  ftubStatusAvailable: 'उपलब्ध:',

  // Daily-reward subscription
  velnoDawnTitle: 'VELNO DAWN सब्सक्रिप्शन',
  velnoDawnActivated: 'चालू है',
  // Shows the full reward of the subscription. By the fixed rates in the information text, four
  // weeks bring 24 days at 35 and 4 Fridays at 75, which is 840 + 300 = 1140, and the 100 paid at
  // once raise it to 1240. The sum is not made here, so a change of rates has to reach both the
  // text and this argument.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: '28 दिन के सब्सक्रिप्शन में',
  velnoDawnDurationPurpose: 'केस खरीदने के लिए',
  velnoDawnPurchaseBonusTitle: 'खरीदते ही तुरंत पाएं',
  velnoDawnMultiplePurchases: 'कई बार खरीदा जा सकता है',
  // Remaining purchases come before the maximum, so 4 and 6 mean that four can still be bought.
  // Reading the first number as the quantity owned would reverse the meaning.
  velnoDawnAvailability: (left, max) => `उपलब्ध: ${left}/${max}`,
  velnoDawnBuy: 'अभी खरीदें',
  velnoDawnFullAvailableLine1: 'नया सब्सक्रिप्शन',
  // Completes the heading in the line above, which names a new subscription, with the moment it
  // becomes available. The two are separate strings, so rewording either requires reading them
  // together.
  velnoDawnFullAvailableLine2: (time) => `${time} में मिलेगा`,
  // Counts days, not subscriptions: two stacked subscriptions with none used up would be 56. The
  // number after the colon needs no plural form.
  velnoDawnDaysRemaining: (days) => `बाकी दिन: ${days}`,
  // Expects the time until the next daily reward. The information text places that reward after
  // 05:00 server time, so a countdown aimed at local midnight would disagree with it.
  velnoDawnNextReward: (time) => `अगला इनाम आने में: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn 28 दिन का सब्सक्रिप्शन है।\n\n28 दिन तक हर दिन Velno Gems पाएं। 100 Velno Gems तुरंत मिलेंगे, फिर शनिवार से गुरुवार तक रोज़ 35 VG और हर शुक्रवार 75 VG।\n\nरोज़ का इनाम पाने के लिए सर्वर के समय से 05:00 बजे के बाद गेम में आएं। जिस दिन नहीं आएंगे, उस दिन का इनाम नहीं मिलेगा।\n\nसब्सक्रिप्शन अपने-आप रिन्यू नहीं होता। यह ज़्यादा से ज़्यादा 168 दिन चालू रह सकता है। Velno Gems से सिर्फ़ केस खरीदे जा सकते हैं।',
  velnoDawnInfoOk: 'समझ आ गया!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'सब्सक्रिप्शन चालू करें',
  // Names the subscription, then gives the number already running and the number that can still be
  // added. With 28 days apiece and the 168-day ceiling from the information text, six fit in
  // total, so active 2 goes with left 4. Neither figure is derived here.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `आप ${name} चालू कर रहे हैं। चालू सब्सक्रिप्शन: ${active}। अभी और चालू कर सकते हैं: ${left}।`,
  velnoDawnConfirmationRules:
    'रोज़ का इनाम गेम में आने पर ही मिलता है। जिस दिन नहीं आएंगे, उस दिन का इनाम नहीं मिलेगा।',
  // The bonus is printed after a colon without a unit, so it should arrive complete, for example
  // '100 VG'. The success message further down adds the unit by itself and needs a bare number
  // instead.
  velnoDawnConfirmationBonus: (bonus) => `चालू करने पर मिलेगा: ${bonus}।`,
  velnoDawnActivate: 'चालू करें',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'VELNO DAWN सब्सक्रिप्शन का आज का इनाम',
  // The amount stands alone between the label and the full stop, so the currency has to be part of
  // the argument. This differs from the daily notice below, which supplies the unit.
  velnoDawnRewardCreditedLine: (amount) => `मिला: ${amount}।`,
  // Same wording as the remaining-days label above but closed with a full stop, because it is one
  // of several sentences about the reward. The value should already exclude the day that has just
  // been paid if the reader is to see what is still to come.
  velnoDawnRewardDaysRemainingLine: (days) => `बाकी दिन: ${days}।`,
  // Shows the balance after the credit: 200 gems and a reward of 35 should be passed as 235. The
  // line adds neither the reward nor a unit.
  velnoDawnRewardBalanceLine: (balance) => `अब आपका बैलेंस: ${balance}`,
  velnoDawnGreat: 'बढ़िया',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) => `Velno Dawn सब्सक्रिप्शन चालू हो गया! आपको ${amount} VG मिले।`,
  // The unit is fixed in the text, so the amount is a bare number: 35 on an ordinary day or 75 on
  // a Friday, according to the rates in the information text. A value that already carries the
  // unit would show it twice.
  velnoDawnRewardReceived: (amount) => `Velno Dawn का आज का इनाम आ गया। आपको ${amount} VG मिले।`,
  shopPurchaseErrorGeneric: 'खरीदारी नहीं हुई, थोड़ी देर बाद कोशिश करें',

  // First top-up bonus
  ftubTitle: 'पहले टॉप-अप का बोनस',
  ftubSubtitleFree: 'फ़्री एक्सेसरी!',
  ftubTagline: 'अपना स्टाइल चमकाएं। Velno Coins का कोई भी टॉप-अप करें और एक चुनें',
  ftubCtaTopUp: 'टॉप-अप करें',
  ftubCtaChoose: 'एक्सेसरी चुनें',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'VC खरीदने पर फ़्री एक्सेसरी खुलेगी',
  ftubPopupHintAvailable: 'अपनी फ़्री एक्सेसरी चुनें',
  ftubPopupCtaGetVc: 'VC पाएं',
  ftubPopupCtaClaim: 'क्लेम करें',
  // Reports that the chosen accessory went to storage, with its name between single quotation
  // marks and a feminine verb that agrees with the word for accessory. It should follow a
  // completed claim, since the wording treats the transfer as done.
  ftubActionLabelClaimed: (accessory) => `एक्सेसरी '${accessory}' स्टोरेज में जोड़ दी गई`,
};
