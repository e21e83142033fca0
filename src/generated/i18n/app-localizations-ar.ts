/*
 * Holds the Arabic wording of the application's texts in one object of type Messages, so the
 * compiler reports a key that is missing or misspelled. A fixed text is a string; one that needs
 * values is a function that puts its arguments into the sentence and keeps no state. Counts that
 * change the noun go through plural, set up once for Arabic, and wording used in several entries
 * is a constant above the object. Markers such as asterisks, tildes and accent tags reach the
 * caller untouched, so a changed translation has to keep them paired.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Picks a wording by count. CLDR gives Arabic six forms: zero, one and two for exactly those
 * numbers, few for 3 to 10, many for 11 to 99, and other for the rest, such as 100. Above a
 * hundred the last two digits decide, so 103 is few again and 111 is many.
 */
const plural = pluralFor('ar');

/**
 * Shared by the event queue, the hub's tab and the activity's title, so that the three can't drift
 * apart.
 */
const darkDuel = 'نزال الظلام';
/**
 * Used in the same three places as the name above: queue, tab and title.
 */
const hellRace = 'سباق الجحيم';
/**
 * One farewell for six finished activities. It says "see you next year", so an activity that
 * returns sooner needs its own text.
 */
const eventFinished = 'كان وقتًا ممتعًا! نلتقي مجددًا في العام المقبل';

// The mark \u200E keeps "50%", "R$" or "/vip" in their own order within right-to-left text.
export const ar: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'حدث خطأ',
  networkErrorMessageServiceUnavailable: 'الخدمة غير متاحة مؤقتًا، حاول لاحقًا',
  networkErrorMessageDataFormat: 'خطأ في قراءة البيانات',
  networkErrorMessageCertificate: 'مشكلة في شهادة SSL',
  networkErrorMessageConnection: 'مشكلة في الاتصال',
  errorMessageAuth: 'خطأ في تسجيل الدخول',
  facebookLoginNoAccessToken: 'تعذّر تسجيل الدخول عبر Facebook: لم نستلم رمز الوصول. حاول مرة أخرى.',
  facebookLoginNotAvailable: 'تسجيل الدخول عبر Facebook غير متاح على هذا الجهاز.',
  facebookLoginOperationInProgress: 'جارٍ تسجيل الدخول عبر Facebook. انتظر قليلًا.',
  facebookLoginError: 'تعذّر تسجيل الدخول عبر Facebook. حاول مرة أخرى أو اختر طريقة دخول أخرى.',
  googleSignInGenericError:
    'حدث خطأ أثناء تسجيل الدخول عبر Google. حاول مرة أخرى أو اختر طريقة دخول أخرى.',
  googleSignInNetworkError:
    'تعذّر تسجيل الدخول عبر Google بسبب مشكلة في الشبكة. تحقق من اتصالك بالإنترنت وحاول مرة أخرى.',
  googleNoIdTokenError: 'لم يكتمل تسجيل الدخول عبر Google. حاول مرة أخرى أو اختر طريقة دخول أخرى.',
  googleUserMismatchError:
    'حساب Google هذا يختلف عن الحساب الذي استخدمته من قبل. سجّل الدخول بالحساب الأصلي أو اختر طريقة دخول أخرى.',
  googleUiUnavailableError:
    'تعذّر عرض شاشة تسجيل الدخول عبر Google. أعد تشغيل التطبيق وحاول مرة أخرى.',
  googleClientConfigError:
    'تسجيل الدخول عبر Google غير متاح مؤقتًا بسبب خطأ في الإعداد. حاول لاحقًا أو اختر طريقة دخول أخرى.',
  errorMessageAlreadyExist: 'توجد شخصية بهذا الاسم على هذا الخادم',
  errorMessageBanned:
    'يبدو أن حسابك محظور لعدم استيفاء متطلبات الأمان. قيّدنا استخدامه لحماية البيانات واستقرار التطبيق. اتبع الخطوات الموصى بها لحل المشكلة أو استعن بمختصين',
  errorMessageEmailRequired:
    'هذه الطريقة متاحة فقط إذا كان حسابك على Facebook مرتبطًا ببريد إلكتروني. أضف بريدك في إعدادات Facebook أو اختر طريقة دخول أخرى',

  // Words shared by many dialogs
  errorOccurred: 'حدث خطأ',
  confirmAction: 'حسنًا',
  retry: 'إعادة المحاولة',
  retryAction: 'إعادة المحاولة',
  tryAgain: 'حاول مجددًا',
  later: 'لاحقًا',
  update: 'تحديث',
  closeApp: 'إغلاق التطبيق',
  loading: 'جارٍ التحميل…',
  done: 'تم',

  // Splash
  splashStatusCompatibilityCheck: 'جارٍ التحقق من التوافق...',
  splashStatusResourcesSetup: 'جارٍ إعداد الموارد...',
  splashStatusPermissionsCheck: 'جارٍ التحقق من الأذونات...',
  splashStatusUpdatesCheck: 'جارٍ البحث عن تحديثات...',
  appUpdateDownloading: 'جارٍ تنزيل تحديث التطبيق',
  downloadCompleted: 'تم تنزيل \u200E',
  gameLoading: 'جارٍ تحميل اللعبة',
  apkValidationError: 'تعذّر التحقق من ملف APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'لا تنام Velno أبدًا',
  splashNotificationPermissionDescription: 'فعّل الإشعارات كي لا تفوتك الأحداث المهمة!',
  splashNotificationPermissionTurnOn: 'تفعيل',

  // Application update
  newVersionAvailable: 'يتوفر إصدار جديد',
  newVersionDesc: 'ننصحك بتحديث التطبيق: مزايا جديدة وتحسينات بانتظارك.',
  updateRequired: 'التحديث مطلوب',
  updateRequiredDesc: 'إصدار التطبيق لديك قديم. ثبّت أحدث إصدار للمتابعة.',
  errorUpdateInstall: 'خطأ في تثبيت التحديث',
  updateManually: 'تحديث يدوي',

  // Not enough storage
  insufficientStorageTitle: 'المساحة غير كافية',
  // No unit is added, so a size has to bring its own, such as 1.5 GB. After Arabic letters the
  // digits would join the right-to-left text and GB would land to their left; the mark before each
  // size makes number and unit one left-to-right run.
  insufficientStorageDescription: (required, available) =>
    `المطلوب: \u200E${required}\nالمتاح: \u200E${available}`,

  // Application build choice
  apkVersionSelectTitle: 'اختر إصدار APK',
  apkVersionSelectFetchError: 'حدث خطأ أثناء جلب قائمة الإصدارات.\nهل تريد إعادة المحاولة؟',

  // Main screen
  accountVerification: 'جارٍ التحقق من الحساب…',
  fileVerificationProcess: 'جارٍ فحص الملفات…',
  gameStart: 'العب',
  accountSwitch: 'تبديل الحساب',
  maintenanceBanner: 'جارٍ تحديث اللعبة',
  uid: 'UID',
  uidCopiedToBuffer: 'تم نسخ UID',

  // Game access and file integrity
  gameAccessDeniedTitle: 'الدخول غير متاح',
  gameAccessDeniedDefault: 'الدخول غير متاح مؤقتًا',
  gameIntegrityError: 'خطأ في سلامة ملفات اللعبة',
  gameIntegrityErrorDescription: 'اكتشفنا تعديلًا في ملفات اللعبة. ستُغلق اللعبة الآن لدواعٍ أمنية.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `رصيد ${currency} غير كافٍ`,
  // Asks whether to go on to the top-up. The name goes in as given, with no article or ending
  // added, so it has to read well after the Arabic for "topping up".
  shopInsufficientFundsDescription: (currency) => `هل تريد الانتقال إلى شحن ${currency}؟`,
  shopInsufficientFundsAction: 'انتقال',
  // Takes two names for money: currency says what is short, topUp what to refill, so the two can
  // be worded differently. The mark after topUp keeps a closing symbol, as in R$, beside its
  // letter; without it the $ would move to the question mark's side.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `ليس لديك ما يكفي من *${currency}* (~${amount}~) لهذا الشراء. هل تريد الانتقال إلى شحن ${topUp}\u200E؟`,

  // Text fields and load errors
  clearButtonTooltip: 'مسح',
  dialogTextFieldHint: 'أدخل النص...',
  dataLoadError: 'تعذّر تحميل البيانات',

  // Sign-in
  googleLogin: 'الدخول عبر Google',
  facebookLogin: 'الدخول عبر Facebook',
  guestLogin: 'الدخول كضيف',
  termsConfirmation: 'أوافق على ما يلي:',
  licenseAgreement: 'اتفاقية الترخيص',
  privacyPolicy: 'سياسة الخصوصية',
  acceptTermsRequired: 'وافق على اتفاقية الترخيص وسياسة الخصوصية قبل تسجيل الدخول',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'يلزم حساب Google',
  googleNoCredentialDescription:
    'لتسجيل الدخول عبر Google، أضف حساب Google إلى جهازك وفعّل «طلبات تسجيل الدخول» في إعدادات الحساب. يمكنك فتح الإعدادات للتحقق.',
  googleNoCredentialOpenSettings: 'فتح الإعدادات',
  googlePlayServicesTitle: 'يلزم تحديث خدمات Google Play',
  googlePlayServicesDescription:
    'يحتاج التطبيق إلى خدمات Google Play لتسجيل الدخول عبر Google. حدّثها وحاول مرة أخرى.',
  googlePlayServicesUpdateAction: 'تحديث',

  // Server choice
  serverSelection: 'اختر الخادم',
  currentServer: 'الخادم الحالي',
  chooseServer: 'اختيار الخادم',
  noCharacterOnThisServer: 'ليست لديك شخصية على هذا الخادم بعد',
  characterOnServer: 'شخصيتك على الخادم',
  name: 'الاسم',
  property: 'الممتلكات',
  realEstate: 'العقارات',
  auto: 'المركبات',

  // Main server
  mainServer: 'الخادم الرئيسي',
  primaryServerDescription: 'تصل إليه مكافآتك اليومية، ومنه تأتيك إشعارات فعاليات اللعبة',
  primaryServerCharacterRequirement: 'أنشئ شخصية على الخادم أولًا لتجعله رئيسيًا',
  primaryServerAutoAssignedTooltip:
    'أصبح خادمك الحالي هو الخادم الرئيسي تلقائيًا. ستصل إليه مكافآتك اليومية، ومنه ستأتيك إشعارات فعاليات اللعبة.\n\n  يمكنك اختيار خادم رئيسي آخر يدويًا.',

  // Server list
  serverMaintenance: 'أعمال صيانة',
  serverListLoading: 'جارٍ تحميل الخوادم…',

  // Character creation
  characterCreation: 'إنشاء الشخصية',
  characterDataTitle: 'بيانات الشخصية',
  characterFirstNamePlaceholder: 'أدخل الاسم',
  characterLastNamePlaceholder: 'أدخل اللقب',
  characterCreateAction: 'إنشاء',
  characterNameGeneration: 'نختار اسمًا لشخصيتك…',
  characterCreationProcess: 'جارٍ إنشاء الشخصية…',
  characterNameInvalidNotification: 'أدخل اسمًا ولقبًا صحيحين',

  // Name rules
  characterNameRuleCharacters: 'الأحرف المسموح بها: [A-Z] [a-z]؛',
  // Limits for one name field: 2 and 12 read "number of characters: from 2 to 12". It closes with
  // an Arabic semicolon, as an item in the list of rules.
  characterNameRuleLength: (min, max) => `عدد الأحرف: من ${min} إلى ${max}؛`,
  // Counts the first and last name together, unlike the rule above, so both limits can apply to
  // the same input.
  characterNameRuleTotalLength: (max) => `مجموع أحرف الاسم واللقب: ${max} كحد أقصى؛`,
  characterNameRuleNoDigits: 'الأرقام غير مسموح بها',
  characterNameRuleNotEmpty: 'لا يمكن ترك الحقل فارغًا',

  // Tutorial offer
  gameStartTutorialTitle: 'ابدأ التدريب',
  gameStartTutorialDescription:
    'تعلّم أساسيات الحياة في Velno: الحركة والمركبات والحقيبة وأولى طرق كسب المال. لن يستغرق الأمر سوى بضع دقائق.',
  gameStartTutorialAction: 'بدء التدريب',
  gameStartUpdatedTutorialTitle: 'حدّثنا التدريب',
  gameStartUpdatedTutorialDescription:
    'حدّثنا التدريب وصار أمتع وأكثر فائدة. هل تريد مراجعة الأساسيات؟',
  gameStartResumeTutorialTitle: 'متابعة التدريب؟',
  gameStartResumeTutorialDescription: 'لم تُكمل التدريب بعد. تابع من حيث توقفت.',
  gameStartResumeTutorialAction: 'متابعة',
  gameStartSkipTutorialAction: 'تخطي',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `تنزيل الملفات: \u200E${percent}%`,
  fetchingFileHashes: 'جارٍ جلب قائمة الملفات…',
  // Expects the bare number, since the sign is added here: 45 gives 45%. Without the mark the
  // digits would count as part of the Arabic text and the percent sign would appear on their other
  // side.
  verifyingFilesProgress: (percent) => `فحص الملفات: \u200E${percent}%`,
  // Takes progress as finished text, not as a number, and adds no percent sign; the mark starts a
  // left-to-right run, so that digits and units inside it keep their order.
  downloadingFilesStatus: (progress) => `تنزيل الملفات: \u200E${progress}`,
  // Adds only the slash and the brackets. Units have to be in the values already: 12 MB, 80 MB and
  // 3 MB/s give "12 MB / 80 MB (3 MB/s)".
  downloadProgress: (downloaded, total, speed) => `${downloaded} / ${total} (${speed})`,
  almostReady: 'جاهز تقريبًا…',
  extendedLoadingInfo:
    'يطول التحميل عند التشغيل الأول أو مع التحديثات الكبيرة فقط. في المرات القادمة سيكون أسرع.',

  // Selling points shown while downloading
  loadingUsp1: 'من عامل بسيط في الشارع إلى قطب أعمال: اكتب قصة نجاحك بنفسك!',
  loadingUsp2: 'اعقد تحالفات قوية أو أسّس عصابتك. في Velno، الولاء أقوى أسلحتك.',
  loadingUsp3: 'أظهر أسلوبك! خصّص كل شيء، من مظهر شخصيتك إلى عجلات سيارتك الخارقة.',
  loadingUsp4:
    'مطاردات تحبس الأنفاس ومواجهات لا مجال فيها للخطأ. لا تنام Velno أبدًا، والإثارة فيها لا تهدأ!',
  loadingUsp5: 'اختر طريقك: طبّق القانون شرطيًا، أو أنقذ الأرواح طبيبًا، أو احكم العالم السفلي.',
  loadingUsp6: 'ابنِ إمبراطوريتك! اشترِ منازل فاخرة واملأ مرأبك بأسرع السيارات.',
  loadingUsp7: 'استكشف عالمًا مفتوحًا ضخمًا نابضًا بالحياة، له روحه وطاقته الخاصة!',
  loadingUsp8: 'كوّن صداقات واعقد الصفقات وتحدَّ خصومك مباشرةً عبر الدردشة الصوتية.',

  // Download notification
  downloadNotificationTitle: 'جارٍ تنزيل ملفات اللعبة',

  // Download errors
  fileListFetchError: 'حدث خطأ أثناء جلب قائمة الملفات.\nهل تريد إعادة المحاولة؟',
  downloadError: 'حدث خطأ أثناء التنزيل.\n هل تريد تنزيل ملفات التحديث؟',
  verificationError: 'حدث خطأ أثناء فحص الملفات.\nهل تريد إعادة المحاولة؟',
  downloadInsufficientStorageError:
    'لا توجد مساحة كافية على جهازك. وفّر بعض المساحة وحاول مرة أخرى.',
  cacheCleanupError: 'تعذّر تجهيز ملفات اللعبة.\nهل تريد إعادة المحاولة؟',
  cacheValidationError: 'لم تجتز ملفات اللعبة الفحص. حاول مرة أخرى — سننزّل أحدث نسخة.',
  cacheValidationRestartHint: 'إذا تكرر الخطأ، فأعد تشغيل التطبيق.',
  // The failed files come first, then the total: 3 and 120 read "some files could not be
  // downloaded: 3 of 120".
  downloadFailedFiles: (failed, total) => `تعذّر تنزيل بعض الملفات: ${failed} من ${total}`,
  // One file gets a sentence without a digit. Other counts stand after a colon, where the noun
  // needn't agree with the number, so 2, 5 and 40 share one wording: "files that did not pass the
  // check: 5".
  verificationFailedFiles: (count) =>
    plural(count, {
      one: 'ملف واحد لم يجتز الفحص',
      other: `ملفات لم تجتز الفحص: ${count}`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'الشراء غير متاح مؤقتًا، حاول لاحقًا',
  gpsActivated: 'GPS\nمفعّل',
  greenZone: 'منطقة\nخضراء',
  actionPromptLine1: 'اضغط',
  actionPromptLine2: 'للإجراءات',

  // Actions menu
  actions: 'الإجراءات',
  store: 'المتجر',
  inventory: 'الحقيبة',
  navigator: 'الملاحة',
  animations: 'الحركات',
  family: 'العائلة',
  playersList: 'اللاعبون',
  report: 'إبلاغ',
  promocode: 'رمز ترويجي',
  openSettings: 'فتح الإعدادات',
  termsOfService: 'شروط الاستخدام',
  removeAccount: 'حذف الحساب',

  // Chat
  chatMessagePlaceholder: 'رسالتك…',

  // Saved phrases
  binder: 'قوالب الرسائل',
  binderDescription:
    'اضغط «إضافة» لإنشاء قالب جديد. اضغط مطولًا على الرسالة لحذفها، واسحبها إلى اليسار لاختيار لونها.',
  binderAdd: 'إضافة +',
  removed: 'تم الحذف',
  binderNewTemplateTitle: 'قالب جديد',
  binderInputDescription: 'يمكنك إرسال عدة رسائل دفعة واحدة\nافصل بينها بالعلامة «;»',
  binderInputPlaceholder: 'نصك…',
  chooseColor: 'اختر لونًا',
  choose: 'اختيار',

  // Player list
  searchPlayer: 'البحث عن لاعب',
  id: 'ID',
  nickname: 'اسم اللاعب',
  level: 'المستوى',
  ping: 'البينغ',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `المتبقي: ${minutes} د ${seconds} ث`,
  // For times of an hour or more, in hours and minutes: 1 and 5 read "remaining: 1 h 5 min" with
  // Arabic abbreviations. The entry above takes minutes and seconds, so the caller has to choose
  // between the two by the time left.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `المتبقي: ${hours} س ${minutes} د`,

  // Event queue
  eventQueueTitle: 'انتظار الفعالية',
  // Players who joined come before the places: 7 and 20 give "title: 7/20". The title is passed in
  // already translated, for instance from one of the two entries below.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'الخريطة',

  // Rate us
  rateUsThanksForPlaying: 'شكرًا لأنك تلعب معنا',
  rateUsLikeTheGame: 'هل أعجبتك اللعبة؟\nقيّمنا من فضلك!',
  rateUsButton: 'تقييم',

  // Death screen
  deathUnconsciousTitle: 'فاقد الوعي',
  deathUnconsciousCritical: 'تعرضت لإصابة بالغة\nسيجري نقلك إلى المستشفى',
  deathUnconsciousAmbulanceMissed:
    'لم يصل المسعفون في الوقت المناسب.\nسيجري نقلك إلى المستشفى مجانًا',
  deathInfoCriticalWound: 'تعرضت *لإصابة خطيرة*\nاستدعِ الإسعاف أو توجه إلى المستشفى',
  deathInfoAmbulanceCalled:
    '*استدعيت الإسعاف.* إذا لم يصل المسعفون في الوقت المناسب، فستُنقل إلى المستشفى',
  deathActionCallAmbulance: 'استدعاء الإسعاف',
  deathActionHospital: 'إلى المستشفى',
  deathRespawnAvailableIn: 'متاح بعد:',
  // The countdown follows the Arabic for "after", so it has to be a length of time such as 0:45,
  // not a time of day.
  deathHospitalLockedToast: (countdown) => `يمكنك الذهاب إلى المستشفى بعد ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'عن المساعدة الطبية',
  deathInfoPopupAction: 'فهمت!',
  deathInfoPopupIntro: 'إصابتك خطيرة ولا تستطيع الحركة.\nأمامك خياران:',
  deathInfoPopupAmbulanceTitle: 'استدعاء الإسعاف:',
  deathInfoPopupAmbulanceSignal: 'سيستلم الفريق الطبي نداءك.',
  deathInfoPopupAmbulanceTimeout:
    'إذا لم يتمكن الأطباء من إسعافك خلال *5 دقائق*، فستُنقل إلى المستشفى للعلاج مجانًا.',
  deathInfoPopupHospitalTitle: 'الذهاب إلى المستشفى:',
  deathInfoPopupHospitalSurrender: 'يمكنك الاستسلام بدلًا من انتظار الأطباء.',
  deathInfoPopupHospitalTransfer:
    'بعد *دقيقة واحدة* ستُنقل إلى المستشفى مقابل ~50R$\u200E~ ويبدأ تعافيك.',

  // Spawn selection
  spawnTitle: 'اختر مكان الظهور',
  spawnLocationLastPosition: 'آخر موقع',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'المحطة',
  spawnLocationHouse: 'المنزل',
  spawnLocationHotel: 'الفندق',
  spawnLocationFamilyHouse: 'منزل العائلة',
  spawnLocationOrgBase: 'مقر المنظمة',
  spawnRequirementLastPosition: 'مر أكثر من 15 دقيقة',
  spawnRequirementHouse: 'يجب أن تملك عقارًا',
  spawnRequirementHotel: 'يجب أن تستأجر غرفة في الفندق',
  spawnRequirementFamilyHouse: 'يجب أن تنضم إلى عائلة',
  spawnRequirementOrgBase: 'يجب أن تنضم إلى منظمة',
  spawnButtonConfirm: 'تأكيد',

  // Tutorial character
  ftueDemoCharacterName: 'مانو',
  ftueManuWelcomeMessage:
    'أهلًا! مدينة جديدة وحياة جديدة إذن؟ مرحبًا بك في Velno! لا أصدّق أننا سنلتقي أخيرًا وجهًا لوجه!',

  // Tutorial cards
  ftueDemoSpotlight: 'اضغط على الزر المضيء',
  ftueMovementHint: 'استخدم المنطقة اليسرى <accent>للتحرك</accent>',
  ftueDemoHighlightOval: 'المؤشر البيضوي يغطي مساحة أوسع',
  ftueCameraRotationHint: 'استخدم المنطقة اليمنى <accent>لتدوير الكاميرا</accent>',
  ftueRunAndJumpHint: 'اضغط مطولًا <accent>للإسراع</accent>، واضغط مرتين <accent>للقفز</accent>',
  ftueScooterAccelerationHint: 'اضغط <accent>للإسراع</accent>',
  ftueScooterBrakeHint: 'اضغط <accent>للتوقف</accent> أو <accent>للرجوع إلى الخلف</accent>',
  ftueVehicleExitHint: 'اضغط <accent>للخروج من المركبة</accent>',
  ftueDemoTipCard: 'بطاقة التلميح تزداد ارتفاعًا لتتسع لنص أطول',
  ftueDemoCharacterMessage: 'مرحبًا! هكذا سأرشدك في أنحاء المدينة.',
  ftueQuestWidgetHint: 'هنا يظهر <accent>هدفك الحالي</accent>',
  ftuePhoneNavigatorHint: 'افتح <accent>الملاحة</accent> من هاتفك',
  ftueNavigatorRouteHint: 'استخدم الملاحة <accent>لتحديد مسارك</accent>',
  ftueShopOpenHint: 'افتح <accent>المتجر</accent>',
  ftueFreeCaseShopOpenHint: 'صندوق مجاني بانتظارك في المتجر!',
  ftueCasesSectionHint: 'انتقل إلى قسم <accent>الصناديق</accent>',
  ftueCaseOpenHint: 'اضغط لفتح <accent>الصندوق</accent>',
  ftueCaseStorageHint: 'تجد مكافآتك في <accent>المخزن</accent>',
  ftueVehicleRepairHint: 'اضغط <accent>للتفاعل مع المركبة</accent>',
  ftueHealthBarHint: 'هذا <accent>مؤشر صحتك</accent>',
  ftueSatietyBarHint:
    'هذا <accent>مؤشر الشبع</accent>. إذا هبط إلى 0، فستبدأ بفقدان <accent>صحتك</accent>',
  ftueInventoryOpenHint: 'افتح <accent>الحقيبة</accent>',
  ftueInventoryItemSelectHint: 'اختر <accent>عنصرًا</accent>',
  ftueInventoryItemUseHint: 'استخدم <accent>العنصر</accent>',
  ftueCarDealerSelectHint: 'اختر <accent>سيارتك</accent>',
  ftueCarDealerColorHint: 'اضغط <accent>لاختيار اللون</accent>',
  ftueCarDealerBuyHint: 'اضغط حين تصبح مستعدًا <accent>لشراء المركبة</accent>',
  ftueCrouchHint: 'اضغط مرتين <accent>للانحناء</accent> أو <accent>للوقوف</accent>',
  ftueGreenZoneHint: 'في <accent>المنطقة الخضراء</accent> لا يلحق اللاعبون الضرر ببعضهم.',
  ftueChatHint: '<accent>الدردشة</accent> للتواصل مع اللاعبين الآخرين',
  ftueVoiceChatHint: '<accent>الدردشة الصوتية</accent> مع اللاعبين القريبين منك.',

  // Tutorial popup
  ftueDemoPopupTitle: 'نافذة التدريب',
  ftueDemoPopupBody: 'لوحة فوق الشاشة المعتمة',

  // Jump and run
  ftueJumpRunTitle: 'القفز والركض',
  ftueJumpRunDoubleTap: 'اضغط على الزر مرتين <accent>للقفز</accent>',
  ftueJumpRunHold: 'اضغط على الزر مطولًا <accent>للركض</accent>',
  ftueJumpRunEnergy:
    'الركض يستهلك الطاقة. حين يمتلئ المؤشر، توقف واسترح. وبعد الراحة يمكنك الركض من جديد.',
  ftueJumpRunAction: 'فهمت!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'تهانينا!',
  ftueDailyCaseRewardSubtitle: 'أكملت التدريب، ومكافأتك بانتظارك!',
  ftueDailyCaseRewardName: 'الصندوق اليومي',
  ftueDailyCaseRewardClaim: 'استلام',

  // Tutorial videos
  ftueSkip: 'تخطي',
  ftueCinematicOutroLine1: 'ستجد طريقك، أليس كذلك؟',
  ftueCinematicOutroLine2: 'إياك أن تضيع!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'تخطي التدريب؟',
  ftueSkipConfirmDescription:
    'يمكنك العودة ومتابعة التدريب لاحقًا. ستجد المهمة الخاصة به في قائمة المهام.',
  ftueSkipConfirmDescriptionHighlight: 'قائمة المهام',
  ftueSkipConfirmAction: 'تخطي',

  // Phone tiles
  menuSectionFreeDailyRewards: 'هدايا يومية',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'المركبات',
  menuSectionContacts: 'جهات الاتصال',
  menuSectionMessages: 'الرسائل',
  menuSectionOrganization: 'المنظمة',
  menuSectionTruckerOrders: 'سائق شاحنة',
  menuSectionCarTheft: 'سرقة السيارات',
  menuSectionPlayersList: 'اللاعبون',
  menuSectionPromo: 'العروض',
  support: 'الدعم',
  settings: 'الإعدادات',

  // Wallet
  menuWalletTitle: 'المحفظة',
  menuWalletChipsInfoTitle: 'الرقائق',
  menuWalletChipsInfoDescription:
    'عملة تشتريها من دار الألعاب «فورتونا». تحتاج إليها للمشاركة في الألعاب، ويمكنك تحويلها إلى ريالات',
  goToCasino: 'إلى الكازينو',

  // Level card
  menuLevelCardTitle: (level) => `المستوى: ${level}`,
  // Needs no direction mark: a single slash between digits belongs to the number in the
  // bidirectional rules, so 120 and 500 stay "120/500EXP" even in a right-to-left line.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'تخطي التدريب',
  hardTutorialActionUnavailable: 'سيتاح لك لاحقًا',

  // Settings
  controls: 'التحكم',
  game: 'اللعبة',
  audio: 'الصوت',
  display: 'الشاشة',
  settingsAccountSection: 'الحساب',
  restoreDefaults: 'استعادة الافتراضي',

  // Settings: controls
  changeButtonPosition: 'تغيير مواضع الأزرار',
  touchSteering: 'التوجيه باللمس',
  analogSensitivity: 'حساسية العصا',
  invertLook: 'عكس الكاميرا',
  analogBikeSteering: 'توجيه الدراجة بالعصا',
  autoClimb: 'التسلق التلقائي',
  change: 'تغيير',

  // Settings: game
  targetingMode: 'وضع التصويب',
  vehicleCameraHeight: 'ارتفاع كاميرا المركبة',
  maxFrameRate: 'أقصى معدل إطارات',

  // Settings: audio
  sfx: 'SFX',
  music: 'الموسيقى',

  // Settings: display
  brightness: 'السطوع',
  visualEffects: 'المؤثرات البصرية',
  resolution: 'الدقة',
  drawDistance: 'مدى الرؤية',
  shadows: 'الظلال',
  carReflections: 'انعكاسات السيارات',

  // Settings: value chips
  analogue: 'عصا',
  buttons: 'أزرار',
  low: 'منخفض',
  medium: 'متوسط',
  high: 'مرتفع',
  maximum: 'أقصى',
  off: 'إيقاف',
  classic: 'كلاسيكي',
  additional: 'إضافي',
  detailed: 'مفصّل',
  autopilot: 'تلقائي',
  free: 'حر',

  // Settings: account
  settingsAccountUid: (accountId) => `الحساب: ${accountId}`,
  settingsAccountDeleteAction: 'حذف',
  settingsAccountLearnAction: 'قراءة',
  settingsAccountWriteAction: 'مراسلة',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'الصيغة المطلوبة: Name_Surname',
  shopInputRuleLatinLetters: 'أحرف لاتينية فقط',
  // States an upper limit alone; the entry with a range further down is for inputs that also have
  // a lower one.
  shopInputRuleMaxLength: (max) => `أقصى عدد للأحرف: ${max}`,
  shopInputRuleUnderscoreSpecial: 'الرمز الإلزامي: «_»',
  shopInputRuleNoDigits: 'الأرقام غير مسموح بها',
  // Speaks of characters, so it suits names: 3 and 20 read "number of characters: from 3 to 20".
  shopInputRuleLengthCharsRange: (min, max) => `عدد الأحرف: من ${min} إلى ${max}`,
  shopInputRuleDigitsOnly: 'أرقام فقط',
  // The same range worded for digits, for inputs that are numbers. Choosing the wrong one of the
  // two would tell the player that letters are allowed.
  shopInputRuleLengthDigitsRange: (min, max) => `عدد الأرقام: من ${min} إلى ${max}`,
  shopInputRuleNotStartWithZero: 'لا يمكن أن يبدأ بالرقم 0',

  // Product popup: slots
  shopSlotAutoTitle: 'اشترِ خانة إضافية لمركباتك.',
  shopSlotAutoBulletUnlimited: 'لا حد أقصى لعدد الخانات.',
  // Limits one purchase, not the total owned; the line before it says that the total has no limit.
  shopSlotAutoBulletMaxPerPurchase: (max) => `أقصى عدد من الخانات في كل عملية شراء: ${max}.`,
  // A single slot is written out in words. Any other count stands at the end after a colon, so 3
  // reads "number of your slots: 3." and the noun keeps one form.
  shopSlotAutoBulletOwned: (count) =>
    plural(count, { one: 'لديك خانة واحدة.', other: `عدد خاناتك: ${count}.` }),
  shopSlotBusinessTitle: 'اشترِ خانة لمشروعك.',
  // The first number is what the player owns, not what is left: 2 and 5 mean two owned of five
  // possible.
  shopSlotBusinessBulletOwned: (owned, max) => `لديك: ${owned}/${max}`,
  // The counterpart of the line above, giving what can still be bought; with 2 owned of 5, the
  // caller passes 3.
  shopSlotBusinessBulletCanBuy: (count) => `يمكنك شراء المزيد: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'هل تريد شراء هذه المركبة؟',
  shopDefaultDescriptionSkin: 'هل تريد شراء هذا الزي؟',
  shopDefaultDescriptionAccessory: 'هل تريد شراء هذا الإكسسوار؟',
  shopPurchaseCloseButton: 'إغلاق',

  // Purchase confirmation
  shopConfirmTitle: 'تأكيد الشراء',
  // All six forms are given because the number stands right before the noun. One and two carry the
  // count in the noun itself and show no digit. Few takes the plural, as in 5, while many and
  // other take the singular, so 12 and 100 share a wording but need an entry each.
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      zero: 'هل تريد شراء 0 خانة إضافية للمشاريع؟',
      one: 'هل تريد شراء خانة إضافية للمشاريع؟',
      two: 'هل تريد شراء خانتين إضافيتين للمشاريع؟',
      few: `هل تريد شراء ${count} خانات إضافية للمشاريع؟`,
      many: `هل تريد شراء ${count} خانة إضافية للمشاريع؟`,
      other: `هل تريد شراء ${count} خانة إضافية للمشاريع؟`,
    }),
  // Follows the business-slot question form by form, with only the word for what the slot holds
  // changed. A correction to the grammar of one belongs in the other as well.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      zero: 'هل تريد شراء 0 خانة إضافية للمركبات؟',
      one: 'هل تريد شراء خانة إضافية للمركبات؟',
      two: 'هل تريد شراء خانتين إضافيتين للمركبات؟',
      few: `هل تريد شراء ${count} خانات إضافية للمركبات؟`,
      many: `هل تريد شراء ${count} خانة إضافية للمركبات؟`,
      other: `هل تريد شراء ${count} خانة إضافية للمركبات؟`,
    }),
  shopConfirmGender: 'هل تريد تغيير جنس الشخصية؟ سيعود مظهرك بعدها إلى الشكل الافتراضي.',
  // Shows the new name, not the present one, so that the player can check the spelling before
  // paying.
  shopConfirmFamilyName: (name) => `هل تريد تغيير اسم العائلة إلى ${name}؟`,
  // Asks about the player's own name, the family's being the question above. The name is inserted
  // exactly as typed.
  shopConfirmNickname: (name) => `هل تريد تغيير اسم اللاعب إلى ${name}؟`,
  // The number goes in as it is given, with no grouping or leading zeros added, so it should
  // arrive the way the player is to see it.
  shopConfirmSimCard: (number) => `هل تريد تغيير رقم شريحة SIM إلى ${number}؟`,
  // A general "do you want to buy" around a name. The duration isn't mentioned here, so it has to
  // be part of the name if the player should see it.
  shopConfirmVip: (name) => `هل تريد شراء ${name}؟`,
  freePrice: 'مجانًا',

  // Purchase errors
  shopPurchaseErrorNetwork: 'الخدمة غير متاحة مؤقتًا، حاول لاحقًا',
  shopPurchaseErrorSlotsMax: 'اشتريت أقصى عدد ممكن من الخانات.',
  shopPurchaseErrorPurchaseInProgress: 'عملية الشراء جارية. انتظر قليلًا.',
  shopPurchaseErrorNicknameInvalid: 'اسم اللاعب لا يتوافق مع القواعد.',
  shopPurchaseErrorFamilyNameInvalid: 'اسم العائلة لا يتوافق مع القواعد.',
  shopPurchaseErrorCantChangeFamilyName: 'لست عضوًا في عائلة أو لست قائدها.',
  shopPurchaseErrorSimCardInvalid: 'رقم شريحة SIM لا يتوافق مع القواعد.',
  shopPurchaseErrorSkuNotFound: 'المنتج غير موجود',
  shopPurchaseErrorInsufficientFunds: 'رصيدك لا يكفي لإتمام الشراء.',

  // Purchase success
  shopPurchaseSuccessDefault: 'تم الشراء بنجاح',
  // Says that several items went to the bag, so it fits an offer with contents and not a single
  // product.
  shopPurchaseSuccessOffer: (title) => `اشتريت ''${title}''! أُضيفت العناصر إلى الحقيبة.`,
  // Three values in reading order: quantity received, price, then the price's currency. With 1000,
  // 10 and a currency code it reads "you bought 1000 reals for 10" and the code.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `اشتريت ${quantity} من الريالات مقابل ''${price} ${currency}''!`,
  // Here currency names what was bought, while in the entry above it names what was paid with.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `اشتريت ''${quantity} ${currency}''!`,
  // For a vehicle that found a free slot; it tells the player to look in the bag.
  shopPurchaseSuccessTransportInventory: (title) => `اشتريت ${title}! أُضيفت المركبة إلى الحقيبة.`,
  // For the same purchase without enough vehicle slots: the sentence gives that reason and points
  // to the storage. The caller has to know where the vehicle went, as the text doesn't decide it.
  shopPurchaseSuccessTransportStorage: (title) =>
    `اشتريت ${title}! لا توجد خانات كافية للمركبات، لذا نُقلت المركبة إلى المخزن`,
  // Leaves open whether the product is a skin or an accessory, unlike the next two, which both say
  // "accessory".
  shopPurchaseSuccessSkinsAccessories: (title) => `تم شراء «${title}» وإضافته إلى الحقيبة`,
  // The accessory reached the bag; the next entry is for when there was no room.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `اشتريت ${title}! أُضيف الإكسسوار إلى الحقيبة.`,
  // Confirms the purchase first and only then says that the bag is full, so that the player
  // doesn't take the notice for a failure.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `اشتريت ${title}، لكن لا مكان في الحقيبة. نُقل الإكسسوار إلى المخزن`,
  // The title has to name the product in full, since the sentence adds no word such as VIP of its
  // own.
  shopPurchaseSuccessVip: (title) => `تهانينا! اشتريت ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'حصلت على خانات إضافية للمشاريع.',
  shopPurchaseSuccessCarSlot: 'حصلت على خانات إضافية للمركبات.',
  shopPurchaseSuccessGender: 'تم تغيير جنس شخصيتك',
  // Reports the new name as already in force, so it belongs after the server's answer and not
  // after the tap.
  shopPurchaseSuccessFamilyName: (name) => `اسم عائلتك الآن ${name}`,
  // The counterpart of the nickname question among the confirmations; it takes the same new name.
  shopPurchaseSuccessNickname: (name) => `اسمك في اللعبة الآن ${name}`,
  // Takes the new number, as the SIM question does, and states it as the present one.
  shopPurchaseSuccessSimCard: (number) => `رقم شريحة SIM الآن ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'قد تتأخر إضافة المشتريات حتى 5 دقائق',

  // Purchase overlays
  shopPurchaseLoadingText: 'جارٍ إتمام الشراء...',
  shopRefreshLoadingText: 'جارٍ تحديث المتجر...',
  pleaseWait: 'انتظر قليلًا …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'شراء Velno Gems',
  shopGemsPurchaseDescription:
    'ستحوّل Velno Coins إلى Velno Gems. أدخل في الحقل أدناه *المبلغ (من Velno Coins)* الذي تريد تحويله إلى Velno Gems.',
  // The rate is gems for one coin: 10 gives "1 VC=10VG". The mark makes the whole equation one
  // left-to-right run; without it the leading 1 would be drawn on the other side of VC.
  shopGemsPurchaseRate: (rate) => `سعر الصرف: \u200E1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'متابعة',
  shopGemsPurchaseInvalidAmount: 'أدخل مبلغًا صحيحًا',
  shopGemsPurchaseConfirmTitle: 'تأكيد الشراء',
  // Coins given come before gems received, in the arguments as in the sentence: 50 and 500 read
  // "you will convert 50 Velno Coins into 500 Velno Gems".
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `ستحوّل ${coins} Velno Coins إلى ${gems} Velno Gems. هل تؤكد الشراء؟`,
  // Names only the gems received; the coins spent were shown in the question before.
  shopGemsPurchaseSuccess: (gems) => `اشتريت ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'رصيد Velno Gems غير كافٍ',
  // Joins two steps in one question, converting the coins and opening the case, so agreeing has to
  // do both. The order is coins, then gems.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `رصيد Velno Gems لا يكفي للشراء! هل تريد تحويل ${coins} Velno Coins إلى ${gems} Velno Gems وفتح الصندوق؟`,

  // Web checkout
  payment: 'الدفع',

  // Sign-in on the website
  aghanimAuthProcessing: 'جارٍ تأكيد دخولك إلى الموقع…',
  aghanimAuthConfirmed: 'تم تأكيد الدخول إلى الموقع',
  aghanimAuthLoginRequired: 'سجّل الدخول إلى اللعبة لتأكيد دخولك إلى الموقع',
  aghanimAuthServerRequired: 'اختر خادمًا في اللعبة، ثم امسح رمز QR مرة أخرى',
  aghanimAuthExpired: 'انتهت صلاحية رابط الدخول. امسح رمز QR على الموقع مرة أخرى',
  aghanimAuthRejected: 'الدخول إلى الموقع غير متاح لهذا الحساب',
  aghanimAuthFailed: 'تعذّر تأكيد الدخول إلى الموقع',
  aghanimAuthRetry: 'إعادة المحاولة',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'الغبار',
  currencyCasinoChips: 'رقائق الكازينو',
  currencyHalloween: 'اليقطين',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'الرئيسية',
  shopNavCases: 'الصناديق',
  shopNavStorage: 'المخزن',
  shopUnavailable: 'نعمل على تحسين الخدمة، وستعود قريبًا',
  productsEmpty: 'لا توجد منتجات متاحة',
  shopBonusMore: 'زيادة',
  shopAnimatedAccessoryLabel: 'متحرك',

  // VIP
  shopVipActivated: 'مفعّل',
  // The time stands after the Arabic for "after" and has to be a remaining length, such as 3 days,
  // with its unit included.
  shopVipEndsIn: (time) => `ينتهي بعد ${time}`,
  shopVipNotActivated: 'غير مفعّل',
  shopVipSelectToExtend: 'اختر مدة التمديد:',
  shopVipSelectToActivate: 'اختر مدة التفعيل:',
  // A label with a plus sign, so even the forms for 1 and 2 keep their digit, unlike the slot
  // questions. The noun still changes: 3 takes the plural, 15 the singular with its accusative
  // ending, and 100 the plain singular.
  shopVipBonusDays: (days) =>
    plural(days, {
      zero: '+0 يوم',
      one: '+1 يوم',
      two: '+2 يوم',
      few: `+${days} أيام`,
      many: `+${days} يومًا`,
      other: `+${days} يوم`,
    }),
  shopVipBenefitsTitle: 'مزايا VIP:',
  shopVipBenefitsSubtitle: 'ما تحصل عليه مع VIP:',
  shopVipBenefitSalary: 'زيادة الراتب بنسبة *\u200E50%*، وبحد أقصى 1500 في اليوم.',
  shopVipBenefitExperience: 'زيادة الخبرة بنسبة *\u200E100%*',
  shopVipBenefitHp: 'زيادة *50 HP* حين ينعشك المسعفون وحين تظهر في المستشفى',
  shopVipBenefitTransport: 'استدعاء مركبتك إلى مكانك',
  shopVipBenefitPriority: 'أولوية في قائمة الانتظار إذا امتلأ الخادم',
  shopVipBenefitHome: 'تمديد أقصى مدة لدفع تكاليف المنزل من 7 أيام إلى 21 يومًا',
  shopVipBenefitChat: 'دردشة VIP متاحة لك:\nلتشغيلها أو إيقافها: *\u200E/vip*',
  shopVipBenefitFortuneWheel: 'لفة مجانية لعجلة الحظ بعد ساعة لعب إضافية',

  // Cases
  shopCaseLimitedBadge: 'محدود',
  shopCaseSaleBadge: 'خصم',
  // The number of cases to open follows a multiplication sign, so the verb and the noun needn't
  // agree with it.
  shopCaseOpenCount: (count) => `فتح ×${count}`,
  shopCaseDailyNotOwned: 'ليس لديك صندوق يومي! العب 20 دقيقة واحصل عليه في RozOra.',
  shopCaseSpecialNotOwned: 'ليس لديك صندوق خاص! فكّك العناصر في المخزن لتحصل عليه.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `فرص الحصول: ${name}`,
  shopCaseDropRateGotIt: 'فهمت',

  // Opening cases
  shopCaseOpenConfirmTitle: 'تأكيد',
  // The count is set in brackets after the plural noun, which makes one sentence do for 1, 3 or 10
  // without plural.
  shopCaseOpenConfirmDescription: (count) => `هل تريد فتح الصناديق (${count})؟`,
  shopCaseOpenConfirmButton: 'فتح',
  shopCasePurchaseConfirmTitle: 'تأكيد الشراء',
  // Asks about buying one case by name. Opening several at once has its own texts below, with the
  // number ten fixed in them.
  shopCasePurchaseConfirmDescription: (name) => `هل تريد شراء ${name}؟`,
  shopCaseOpenX10ConfirmTitle: 'تأكيد الشراء',
  // Ten is part of the wording, not an argument, so another batch size would need a new text.
  shopCaseOpenX10ConfirmDescription: (name) => `هل تريد فتح ${name} x10؟`,
  // For a player who owns some of the ten cases. The text promises that all ten will be opened, so
  // missing has to be ten less owned: with 4 owned, pass 6, and the price of those 6 in gems.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `لديك ${owned} من ${name}.\nهل تريد شراء الصناديق الناقصة (${missing}) مقابل ${price} Velno Gems وفتحها؟\nبعد الشراء ستفتح الصناديق العشرة كلها.`,
  shopCaseOpenX10ConfirmButton: 'فتح x10',
  // Takes the missing gems first and the coins to convert second, the reverse of the single-case
  // text above. Swapped values would still read as a sensible sentence, so the mistake is easy to
  // overlook.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `ينقصك ${gems} Velno Gems لفتح 10 صناديق. هل تريد تحويل ${coins} Velno Coins وفتح الصناديق؟ بعد الشراء ستفتح الصناديق العشرة كلها.`,

  // Case opening scene
  shopCaseProcessingText: 'جارٍ المعالجة...',
  shopCaseOpeningTapToOpen: 'اضغط لفتح الصندوق',

  // Case rewards
  shopCaseRewardSkip: 'تخطي',
  shopCaseRewardRemaining: 'المتبقي',
  shopCaseRewardClaim: 'استلام الكل',
  shopCaseRewardDisenchant: 'تفكيك',
  shopCaseRewardsClaimedSuccess: 'أُضيفت المكافآت إلى المخزن!',
  shopCaseRewardSelectAll: 'تحديد الكل',
  shopCaseRewardYouReceived: 'حصلت على',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'تأكيد التفكيك',
  // Worded as "an amount of dust", which keeps the noun the same for every number; the question
  // itself speaks of one item.
  shopCaseSprayConfirmDescription: (amount) =>
    `هل تريد حقًا تفكيك العنصر؟\nستحصل على ${amount} من الغبار`,
  shopCaseSprayConfirmButton: 'تفكيك',
  // Says "items" in the plural while the question above speaks of one. Its wording is the same as
  // storageDustSuccess, so the two should be changed together.
  shopCaseSpraySuccess: (amount) => `تم تفكيك العناصر. حصلت على ${amount} من الغبار`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `الصندوق الخاص x${count}`,
  shopCaseTapToContinue: 'اضغط للمتابعة',

  // Cases help
  shopCasesHelpTitle: 'دليل الصناديق',
  shopCaseTutorialStep1Title: 'الصناديق',
  shopCaseTutorialStep1:
    'افتح الصناديق واربح مكافآت عشوائية متنوعة الأنواع والندرة! كلما كان العنصر أندر، كانت المكافأة أثمن.',
  shopCaseTutorialStep2Title: 'تفكيك العناصر',
  shopCaseTutorialStep2:
    'فكّك العناصر التي لا تحتاج إليها لتحصل على الغبار وتملأ شريط التفكيك. حين يمتلئ الشريط، تحصل على صندوق خاص مجانًا! \n\nمهم: لا يمكن تفكيك الخبرة والعملات.',
  shopCaseTutorialStep3Title: 'كيف تحصل على الصندوق الخاص؟',
  shopCaseTutorialStep3:
    'بعد فتح الصناديق، اختر العناصر التي تريد تفكيكها بالضغط على بطاقاتها. يظهر على العناصر المحددة مقدار الغبار الذي ستحصل عليه. بعد الاختيار يصبح زر «تفكيك» متاحًا. \n\nانتبه! لا يمكن التراجع عن هذا الإجراء بعد تأكيده!',
  shopCaseTutorialStep4Title: 'مخزن المكافآت',
  shopCaseTutorialStep4:
    'هنا تجد كل مكافآت الصناديق والعناصر التي لم تتسع لها حقيبتك. \n\nمن المخزن يمكنك تفكيك العنصر أو أخذه إلى حقيبتك.',
  shopCaseTutorialGotIt: 'فهمت!',

  // Storage
  storageSelectItems: 'حدّد عنصرًا أو أكثر، ثم انقله إلى الحقيبة أو فكّكه مقابل الغبار.',
  storageTakeAction: 'أخذ',
  storageDustAction: 'تفكيك',

  // Storage: item details
  storageItemsInInventory: (count) => `العدد في الحقيبة: ${count}`,
  storageSelectAction: 'اختر إجراءً متاحًا',
  storageShelfLife: 'مدة الصلاحية:',
  storageShelfLifeUnlimited: 'غير محدودة',

  // Storage: VIP item
  storageVipCanActivate: (days) => `يمكنك تفعيل VIP. المدة بالأيام: ${days}`,
  storageVipStatusLabel: 'حالة VIP: ',
  storageVipStatusActive: 'مفعّل',
  storageVipStatusNotActive: 'غير مفعّل',
  // The brackets are part of the text, so the caller adds none.
  storageVipRemaining: (time) => `(المتبقي ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'كم عنصرًا تريد أن تفكّك؟',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `تم تفكيك العناصر. حصلت على ${amount} من الغبار`,
  storageMoveToInventorySuccess: 'تمت الإضافة إلى الحقيبة',
  storageItemExpiredWarning: 'انتهت صلاحية هذا العنصر ولم يعد صالحًا للاستخدام',
  storageNoAutoSlotsWarning: 'لا توجد خانات كافية للمركبات',
  storageNoSpaceWarning: 'أفرغ مكانًا في حقيبتك أولًا!',
  storageBuySlotsAction: 'شراء',

  // Casino: titles
  casinoBlackjackTitle: 'بلاك جاك',
  casinoDiceTitle: 'النرد',
  casinoSlotsTitle: 'ماكينة الحظ',
  fortuneWheelTitle: 'عجلة الحظ',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'تم قبول رهانك',
  casinoDiceConfirmOrIncrease: 'أدخل المبلغ',
  casinoDiceWaitGameEnd: 'انتظر نهاية اللعبة',
  casinoDiceWaiting: 'انتظار',
  casinoDiceGameFinished: 'انتهت اللعبة.',
  casinoDiceGameInProgress: 'اللعبة جارية الآن',
  // Gives the seconds without a unit: 12 reads "next in: 12". The unit is a separate entry just
  // below, for a caller that wants to show it.
  casinoDiceNextIn: (seconds) => `التالية بعد: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Names no owner of the limit; the table's own limit has a separate text two entries below.
  casinoDiceMaxBet: (amount) => `أقصى رهان ${amount}`,
  casinoDicePlaceBet: 'راهن',
  // Adds "for the table" to the wording above, so that the player can tell the two limits apart
  // when both are on the screen.
  casinoDiceTableMaxBet: (amount) => `أقصى رهان للطاولة ${amount}`,
  casinoYou: 'أنت',

  // Blackjack
  casinoBlackjackPlaceBets: 'ضعوا رهاناتكم!',
  casinoBlackjackGameStartsIn: 'تبدأ اللعبة بعد:',
  casinoBlackjackTurnPhase: 'دور اللاعبين:',
  casinoBlackjackHitOrStand: 'تتوقف أم تسحب ورقة أخرى؟',
  casinoBlackjackStand: 'توقف',
  casinoBlackjackHit: 'سحب ورقة أخرى',
  casinoBlackjackYourBet: 'رهانك',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'شاغر',
  casinoBlackjackBetPlaced: 'وُضع الرهان',
  casinoBlackjackNoBet: 'بلا رهان',
  casinoBlackjackDealer: 'الموزّع',
  // Points after a colon, so 1 and 21 use the same noun form. The results below begin with a
  // space, which lets them be joined straight to this text: "points: 21 (blackjack)".
  casinoBlackjackPoints: (points) => `النقاط: ${points}`,
  casinoBlackjackResultBlackjack: ' (بلاك جاك)',
  casinoBlackjackResultWin: ' (فوز)',
  casinoBlackjackResultBust: ' (تجاوز 21)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'لا مقاعد شاغرة على هذه الطاولة',
  casinoBlackjackGameInProgressWait: 'اللعبة جارية، انتظر لعبة جديدة',
  casinoBlackjackBetAlreadyPlaced: 'وضعت رهانك بالفعل، انتظر بدء اللعبة',
  casinoBlackjackMaxCardsTaken: 'سحبت أقصى عدد من الأوراق',
  casinoBlackjackWaitNewGame: 'انتظر بدء لعبة جديدة',
  casinoBlackjackLose: 'خسرت. حظًا أوفر في المرة القادمة!',
  casinoBlackjackPush: 'تعادل. عاد إليك رهانك',
  casinoBlackjackBust: 'تجاوزت 21 وانتهت اللعبة. حظًا أوفر في المرة القادمة!',
  casinoBlackjackYouWonTitle: 'ربحت:',
  // Goes with the title "you won" above it, so it names only the chips and doesn't repeat the
  // verb.
  casinoBlackjackChipsAmount: (amount) => `الرقائق: ${amount}`,
  casinoBlackjackCongratsBlackjack: 'تهانينا! بلاك جاك!',
  // The full sentence, for places that have no separate title; "of the chips" spares the noun from
  // agreeing with the amount.
  casinoBlackjackYouWon: (amount) => `ربحت ${amount} من الرقائق`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# قواعد اللعبة\n\n## الهدف\n\nاجمع أكبر عدد ممكن من النقاط دون تجاوز 21، وتفوّق على الموزّع.\n\n## سير اللعب\n\nيحصل كل من اللاعب والموزّع على ورقتين.\n\nإحدى ورقتي الموزّع مكشوفة والأخرى مقلوبة.\n\n## الفوز\n\nتفوز إذا:\n- كانت نقاطك أكثر من نقاط الموزّع\n- تجاوز الموزّع 21',

  // Dice
  casinoDiceBetPhase: 'ضع رهانك',
  casinoDiceWaitingPlayersPhase: 'بانتظار اللاعبين',
  casinoDiceRollPhase: 'الجولة الحالية',
  casinoDiceConfirmParticipation: 'ضع رهانًا مماثلًا لتأكيد مشاركتك',
  casinoDiceRollHint: 'ارمِ النرد.\nصاحب أعلى رقم يفوز',
  casinoDiceAlreadyRolled: 'رميت النرد بالفعل.\nانتظر بقية اللاعبين',
  casinoDiceRoll: 'رمي النرد',

  // Dice: bank and seats
  casinoDiceBank: 'الحصيلة',
  // Returns the label alone and uses no argument. It ends with a colon and a space, so that a
  // value can be set right after it.
  casinoDiceWinnerTakes: () => 'يأخذ الفائز: ',
  casinoDiceEmptySlot: 'فارغ',
  casinoDiceNotRolled: 'لم يرمِ',

  // Dice: notices
  casinoDiceMinBetReached: 'هذا هو أدنى رهان',
  casinoDiceMaxBetReached: 'هذا هو أقصى رهان',
  casinoDiceBetAlreadyPlaced: 'وضعت رهانك بالفعل، انتظر بدء اللعبة',
  casinoDiceAlreadyRolledHint: 'رميت النرد بالفعل، انتظر بقية اللاعبين',
  casinoDiceGameFinishedHint: 'انتهت اللعبة، انتظر بدء لعبة جديدة',
  casinoDiceGameOverForYou: 'انتهت اللعبة بالنسبة إليك',
  casinoDiceYouWonTitle: 'ربحت:',
  // The same wording as in blackjack, kept under its own key so that one game's text can change
  // without the other's.
  casinoDiceWinChips: (amount) => `الرقائق: ${amount}`,

  // Slot machine
  casinoSlotsTotalBet: 'إجمالي الرهان',
  casinoSlotsYouWonTitle: 'ربحت',
  casinoSlotsSuperWinTitle: 'فوز خارق!',
  casinoSlotsWinChipsLabel: 'رقاقة',
  casinoSlotsWaitMessage: 'انتظر النتيجة',
  casinoSlotsErrorMessage: 'حدث خطأ. تحقق من اتصالك بالإنترنت.',
  casinoSlotsJackpotTitle: 'جاكبوت!',

  // Fortune wheel
  casinoSpinPriceLabel: 'لفة',
  casinoVipFreeSpinsInfo: 'لفة مجانية كل يوم بعد ساعتين من اللعب!',
  casinoNextFreeSpinIn: 'التالية بعد:',
  casinoFreeSpinAvailableLabel: 'لفة مجانية',
  casinoFreeSpinAvailableStatus: 'متاحة',
  casinoVipDescriptionLocked: 'لفة مجانية كل يوم بعد ساعة لعب إضافية.',
  casinoVipDescriptionUnlocked: 'لفة مجانية إضافية بعد',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'عجلة الحظ - فرص الحصول',
  casinoWheelInfoGuaranteedRewardLabel: 'مكافأة واحدة مضمونة من القائمة:',
  confirmCta: 'تأكيد',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'ربحت:',
  casinoWheelWinChipsLabel: 'رقاقة',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'شراء الرقائق',
  // The rate is the price of a single chip in R$. The first mark keeps number and currency in
  // left-to-right order, the second holds the $ beside its R; the full stop after it then falls at
  // the left end, where an Arabic sentence stops.
  casinoChipsPurchaseRate: (rate) => `*السعر: رقاقة واحدة = \u200E${rate} R$\u200E.*`,
  casinoChipsPurchaseEnterAmount: 'كم رقاقة تريد أن تشتري؟',
  casinoChipsInputHint: 'أدخل العدد',
  buy: 'شراء',
  casinoChipsPurchaseConfirmTitle: 'تأكيد الشراء',
  // The arguments come in the opposite order to the sentence: price first, though the text names
  // the chips first. Price 500 and chips 50 read "buying 50 chips for 500 R$". The two marks
  // enclose the price for the same reason as in the rate above.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `شراء *${chips} من الرقائق* مقابل *\u200E${price} R$\u200E*. هل تؤكد الشراء؟`,
  casinoChipsRealsCurrencyName: 'الريالات',

  // Selling chips
  casinoChipsSellTitle: 'بيع الرقائق',
  casinoChipsSellEnterAmount: 'كم رقاقة تريد أن تبيع؟',
  casinoChipsSellAction: 'بيع',

  // Leaving the casino
  casinoExitConfirmTitle: 'الخروج',
  casinoExitConfirmBody: 'ستخسر رهانك. هل تريد حقًا مغادرة اللعبة؟',
  casinoExitConfirmStay: 'بقاء',
  casinoExitConfirmLeave: 'مغادرة',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'متاحة للشراء',
  dealerSoldOut: 'نفدت الكمية',

  // Car dealer: colors
  dealerTabBodyColor: 'اللون الأساسي',
  dealerTabWheelColor: 'اللون الثانوي',
  dealerColorGray: 'رمادي',
  dealerColorLightBlue: 'سماوي',
  dealerColorBlue: 'أزرق',
  dealerColorRed: 'أحمر',
  dealerColorBurgundy: 'عنابي',
  dealerColorBrown: 'بني',
  dealerColorYellow: 'أصفر',
  dealerColorOrange: 'برتقالي',
  dealerColorGreen: 'أخضر',
  dealerColorDarkGreen: 'أخضر داكن',
  dealerColorMagenta: 'أرجواني',
  dealerColorPurple: 'بنفسجي',
  dealerColorWhite: 'أبيض',
  dealerColorBlack: 'أسود',
  // Names a color by its number, 7 giving "color 7", where the named entries above offer no word
  // for it.
  dealerColorNumber: (colorId) => `اللون ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'تم الشراء بنجاح! يمكنك استدعاء السيارة من عدّاد الموقف',
  dealerPurchaseSuccessFamily: 'تم الشراء بنجاح! أُضيفت السيارة إلى أسطول عائلتك',
  dealerNotAvailable: 'هذه السيارة غير متوفرة حاليًا. ترقّب تحديث التشكيلة!',
  dealerFamilyColorOnly: 'لا يمكنك شراء سيارة لعائلتك إلا بلون العائلة.',
  dealerColorLocked: 'هذا اللون غير متاح بعد',

  // Car dealer: popups
  dealerNoSlotsTitle: 'لا توجد خانات كافية للمركبات',
  dealerNoSlotsDescription: 'كل خانات مركباتك مشغولة. هل تريد الانتقال إلى شراء خانة إضافية؟',
  dealerGoTo: 'انتقال',
  dealerTestDriveButton: 'تجربة قيادة',
  // The model's name ends the question and is left in its own script; the Arabic question mark
  // after it returns the line to right-to-left.
  dealerTestDriveConfirm: (vehicleName) => `هل تريد بدء تجربة قيادة ${vehicleName}؟`,
  dealerTestDriveStartAction: 'بدء',
  dealerPurchaseConfirm: 'هل تريد شراء هذه المركبة؟',

  // Car dealer: assortment
  dealerAssortmentTitle: 'تشكيلة معرض السيارات',
  dealerAssortmentSchedulePrefix: 'تتجدد تشكيلة معرض السيارات ',
  dealerAssortmentScheduleHighlight: 'كل يوم اثنين الساعة 00:00',
  dealerAssortmentDescription:
    'يمكنك مشاهدة كل السيارات، لكن الشراء متاح للطرازات المتوفرة حاليًا فقط.\nزُر معرض السيارات من حين إلى آخر لتتابع تحديث التشكيلة.',
  // Expects the time left until the next assortment. The weekly moment itself, Monday at 00:00, is
  // fixed in the texts above, so a changed schedule has to be corrected there.
  dealerAssortmentRefreshIn: (time) => `تتجدد التشكيلة بعد: ${time}`,

  // Garage
  garageEmpty: 'ليست لديك أي مركبة بعد!',

  // Styling center
  neonType: 'نوع النيون',
  neonColor: 'لون النيون',
  lightsColor: 'لون المصابيح',
  windowTintColor: 'لون التظليل',
  bodyColor: 'لون الهيكل',
  wheelColor: 'لون العجلات',
  vinyl: 'الملصقات',
  stroboscopes: 'الوميض',

  // Styling center: variants
  noNeon: 'بلا نيون',
  staticNeon: 'ثابت',
  blinkingNeon: 'وامض',
  sharpNeon: 'حاد',
  rainbowNeon: 'انسيابي',
  noStrobe: 'بلا وميض',
  policeStrobe: 'الشرطة',
  strobeMode2: 'الوضع 2',
  strobeMode3: 'الوضع 3',
  strobeMode4: 'الوضع 4',
  noVinyl: 'بلا ملصقات',

  // Styling center: dialogs
  neonTypeIncompatible: 'لا يمكنك اختيار لون لهذا النوع من النيون!',
  cancel: 'إلغاء',
  install: 'تركيب',

  // Tire service
  suspensionHeight: 'ارتفاع التعليق',
  tireWidth: 'عرض الإطارات',
  wheelSpacers: 'فواصل العجلات',
  frontCamber: 'ميل العجلات الأمامية',
  rearCamber: 'ميل العجلات الخلفية',

  // Speedometer
  speedometerUnitKmh: 'كم/س',

  // Season pass
  velnoPassNavRewards: 'المكافآت',
  velnoPassNavDailyTasks: 'المهام اليومية',
  velnoPassNavWeeklyTasks: 'المهام الأسبوعية',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `ينتهي بعد ${time}`,
  velnoPassOpenCta: 'افتح!',
  velnoPassUpgradeCta: 'ترقية!',
  velnoPassActivatedCta: 'مفعّل',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'الحد الأسبوعي: ',
  // Earned experience, then the week's limit: 300 and 1000 give "300/1000XP". The prefix above is
  // a separate text, so this one can be styled on its own.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ مستويات',
  velnoPassMaxLevelCta: 'أقصى مستوى',
  velnoPassCollectAllCta: 'استلام الكل',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'غير متاحة',
  velnoPassActivatePremiumCaption: 'افتح مسار مكافآت Premium!',
  velnoPassActivatePremiumCta: 'تفعيل VELNO PASS',
  velnoPassRewardClaimedCta: 'تم الاستلام',
  velnoPassRewardCollectCta: 'استلام',
  storageVipActivateAction: 'تفعيل',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'لا يمكن استلام المكافأة: انتهى موسم Velno Pass',
  velnoPassRewardClaimError: 'تعذّر استلام المكافأة. حاول لاحقًا',
  velnoPassRewardsAddedToStorage: "أُضيفت المكافآت إلى 'المخزن'!",
  shopCaseRewardTapToContinue: 'اضغط للمتابعة',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'شراء المستويات',
  velnoPassBuyLevelsShopSubtitle: 'اشترِ المستويات لتتقدم أسرع في Velno Pass!',
  // One of three lines of figures: the present level, the highest one, and how many can be bought.
  // At level 12 of 50 this reads "your level now: 12."
  velnoPassBuyLevelsStatCurrentLevel: (level) => `مستواك الآن: ${level}.`,
  // Gives the ceiling itself, not the distance to it.
  velnoPassBuyLevelsStatMaxLevel: (level) => `أقصى مستوى: ${level}`,
  // A number of levels, not a level to reach. A player at level 12 of 50 can buy at most 38, so
  // the caller passes 38 or less.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `يمكنك شراء: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'لا يمكنك شراء المستويات الآن.',
  velnoPassBuyLevelsProcessing: 'جارٍ المعالجة...',
  velnoPassBuyLevelsInvalidQuantity: 'أدخل عددًا صحيحًا من المستويات.',
  velnoPassBuyLevelsConfirmTitle: 'تأكيد الشراء',
  // "Of the levels of Velno Pass" keeps the noun unchanged whether 1, 5 or 12 are bought, so
  // plural isn't needed.
  velnoPassBuyLevelsConfirmBody: (levels) => `هل تريد شراء ${levels} من مستويات Velno Pass؟`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'رصيد Velno Coins غير كافٍ',
  velnoPassBuyLevelsCurrencyInfoBody: 'هل تريد الانتقال إلى شحن Velno Coins؟',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'انتقال',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'مستوى جديد!',
  // The plus sign is in the text and the argument is the number of levels gained, not the new
  // level: going from 12 to 15 passes 3 and reads "+3".
  velnoPassLevelUpSubtitle: (levels) => `مستوى VELNO PASS: +${levels}`,
  velnoPassLevelUpTapToContinue: 'اضغط للمتابعة',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'احصل فورًا على:',
  velnoPassSubscriptionsPremiumBulletRewards: 'مسار مكافآت Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'مهام Premium',
  velnoPassSubscriptionsExclusiveHeader: 'يشمل Premium، وتحصل معه فورًا على:',
  velnoPassSubscriptionsExclusiveBulletLevels: '10 مستويات إضافية في Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: 'صندوق سيارات إضافي',
  // The single quotes around the vehicle's name belong to the text and reach the caller with it;
  // the name itself should come without any.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) => `المركبة الحصرية '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 مستويات',
  // The level is the one at which the season's exclusive rewards are complete, and it is quoted
  // like the two other phrases. All three pairs of quotes have to survive a change of wording.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `افتح 'Velno Pass Premium' وارفع مستواك إلى '${level}' لتحصل على كل 'المكافآت الحصرية' لهذا الموسم`,
  // Vehicle first, case second. The two success texts below take the same names in the reverse
  // order, so a call can't be copied from one to the other. The ten levels are fixed in the
  // wording.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `رقِّ 'VELNO PASS' إلى 'Exclusive' واحصل فورًا على '10 مستويات'، ومعها المركبة الحصرية '${vehicleName}' و'${caseName}' هدية لك!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `هل تريد حقًا شراء Velno Pass Premium مقابل ${price}؟`,
  // Differs from the Premium question above in the product's name only. The price comes with its
  // currency, as the sentence names none.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `هل تريد حقًا شراء Velno Pass Exclusive مقابل ${price}؟`,
  // Asks about moving up from a pass already owned, so the price should be that of the upgrade and
  // not of the full Exclusive pass.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `هل تريد حقًا الترقية إلى Velno Pass Exclusive مقابل ${price}؟`,
  velnoPassPurchaseSuccessPremium: 'تم تفعيل Velno Pass Premium!',
  // Case first, vehicle second, in the order the sentence lists them. The Arabic "and" is written
  // directly onto each name, so a name must not begin with a space.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `حصلت على 10 مستويات في Velno Pass و${caseName} و${vehicleName}! أُضيفت المكافآت إلى المخزن.`,
  // The same rewards as above for a player who upgraded, opening with the new pass instead of the
  // levels. The argument order is the same, which lets one call site choose between the two.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `أصبح لديك Velno Pass Exclusive! حصلت على 10 مستويات و${caseName} و${vehicleName}. أُضيفت المكافآت إلى المخزن.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'استلام',
  velnoPassTaskCompletedLabel: 'مكتملة',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Serves daily and weekly tasks alike, because it mentions no period; the caller passes the time
  // left for the list on display.
  velnoPassTasksRefreshIn: (time) => `تتجدد المهام بعد: ${time}`,
  velnoPassTasksResetCta: 'تجديد المهام',
  velnoPassTaskTrackingStarted: 'يجري الآن تتبّع المهمة',
  velnoPassTaskTrackingStopped: 'لم تعد تتتبّع هذه المهمة',
  reals: 'الريالات',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'تأكيد',
  velnoPassTasksResetBodyDaily: 'هل تريد تجديد المهام <hl>اليومية</hl>؟',
  velnoPassTasksResetBodyWeekly: 'هل تريد تجديد المهام <hl>الأسبوعية</hl>؟',
  velnoPassTasksResetSubtitle: 'المهام المكتملة لن تتجدد',

  // Season pass: load error
  tryLater: 'حاول لاحقًا',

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
  halloweenTabFinished: 'انتهت',
  // For a tab whose activity is still to come: the time is how long until it starts, not its date.
  halloweenTabStartsIn: (time) => `تبدأ بعد: ${time}`,
  halloweenEventStartsInLabel: 'تبدأ الفعالية بعد:',
  halloweenEventTimerLabel: 'تنتهي الفعالية بعد:',
  halloweenEventFinished: 'انتهت الفعالية!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'اجمع اليقطين وأنفقه وتقدّم إلى المراكز الأولى في التصنيف لتربح المزيد منه!\n\nتوجه إلى المقبرة لزيارة متجر الفعالية وتحويل سيارتك إلى يقطينة!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'في ليلة 31 أكتوبر تخرج Velno كلها إلى الشوارع للاحتفال بالهالوين. كن في اللعبة عند منتصف الليل — لدى الأرواح هدية للجميع!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'أسبوع المفاجآت: كل ساعة من 13:00 إلى 00:00 نختار عشوائيًا سكانًا من Velno ونهديهم جوائز! المدينة كلها تشارك. ابقَ متصلًا وجرّب حظك!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription: 'نافس العائلات الأخرى للسيطرة على الشوارع. أثبت نفوذك!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'حلبة مغلقة والكل ضد الكل: قاتل اللاعبين الآخرين واربح اليقطين كل يوم',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription: 'لفة واحدة حول المدينة ليلًا: اعبر خط النهاية واربح اليقطين كل يوم!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'انطلق',
  halloweenEventNotStarted: 'لم تبدأ الفعالية بعد',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'للمشاركة في الفعالية تحتاج إلى',
  // The second half of the label above, which ends with "you need": level 5 completes it as "to
  // take part in the event you need level 5". The two are split so that the level can be styled.
  halloweenLevelRequirementValue: (level) => `المستوى ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'يوم جديد ومكافآت جديدة! العب 30 دقيقة واحصل على هدية خاصة من أرواح الهالوين!',
  // Numbers the days with a plain figure, 3 giving "day 3", which avoids the ordinals that Arabic
  // would have to inflect.
  halloweenAdventDay: (day) => `اليوم ${day}`,
  halloweenAdventNextRewardLabel: 'المكافأة التالية بعد:',
  halloweenAdventClaim: 'استلام',
  halloweenAdventClaimAll: 'استلام الكل',
  halloweenAdventClaimNotYet: 'لم يحن وقت استلام المكافأة بعد',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'أمور غريبة تحدث في Velno: يقطينات ناطقة تظهر هنا وهناك! استكشف العالم واعثر عليها كلها، واسمع ما تريد قوله، واحصل على مكافأة خاصة!',
  halloweenAnomaliesProgressLabel: 'اليقطين المخفي الذي وجدته:',
  // One and two are spoken by the noun alone. From three on the digit appears, with the plural for
  // 3 to 10 and the singular for 11 and more: 5 and 20 therefore get different nouns. The count is
  // the number of pumpkins the reward asks for.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: 'مكافأة خاصة مقابل يقطينة واحدة!',
      two: 'مكافأة خاصة مقابل يقطينتين!',
      few: `مكافأة خاصة مقابل ${count} يقطينات!`,
      many: `مكافأة خاصة مقابل ${count} يقطينة!`,
      other: `مكافأة خاصة مقابل ${count} يقطينة!`,
    }),
  halloweenAnomaliesRewardClaimable: 'استلام المكافأة',
  halloweenAnomaliesRewardClaimed: 'تم استلام المكافأة',
  // Ends with a full stop, so that the separate call to hurry below can follow as a sentence of
  // its own.
  halloweenAnomaliesNextWave: (time) => `موجة جديدة بعد ${time}.`,
  halloweenAnomaliesHurryUp: 'أسرع!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription: 'الفعالية على وشك أن تبدأ. استعد للمنافسة في التصنيف!',
  halloweenRatingPlaceColumn: 'المركز',
  halloweenRatingPlayerColumn: 'اللاعب',
  halloweenRatingScoreColumn: 'النقاط',
  halloweenRatingRewardsColumn: 'المكافآت',
  // Marks the player's own row by adding "you" in brackets after the name.
  halloweenRatingCurrentPlayer: (name) => `${name} (أنت)`,
  halloweenRatingNoPointsHint: 'اجمع عملة الفعالية لتدخل التصنيف',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'استلمت هذه المكافأة من قبل',
  halloweenRewardNotAvailable: 'هذه المكافأة غير متاحة بعد',
  halloweenRatingRewardNotAvailable: 'لا مكافأة لمركزك',
  halloweenRatingUnavailable: 'لم يعد التصنيف متاحًا',

  // Halloween: shop
  halloweenShopInfoTitle: 'كيف يعمل المتجر',
  // The two arguments are the opening and closing marks of a colored heading, placed around
  // "purchase limits". They come from the caller so that the wording doesn't depend on how color
  // is written, and they have to form a pair, or the rest of the text would take the color too.
  // The bullets rely on the line breaks in the string.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `استبدل Caveiras، عملات الفعالية الخاصة، بعناصر حصرية: أزياء وإكسسوارات ومركبات ومواد استهلاكية مفيدة.\nاجمع Caveiras بالمشاركة في أنشطة الفعالية وفتح الصناديق الخاصة بها.\n\n${colorStart}حدود الشراء${colorEnd}\nبعض العناصر متوفر بكميات محدودة. يوضح الرقم على كل بطاقة كم قطعة أخرى يمكنك شراؤها.\n• الحدود التي تحمل رمز التحديث تتجدد يوميًا الساعة 00:00 بتوقيت الخادم.\n• الحدود التي لا تحمل الرمز تسري طوال الفعالية ولا تتجدد.`,
  halloweenShopClosesIn: 'يغلق المتجر بعد:',
  // The first number is what can still be bought, not what was bought: with a limit of 5 and 2
  // taken, it reads "available: 3/5".
  halloweenShopAvailable: (left, limit) => `المتاح: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'تأكيد الشراء',
  // Item and price stand between asterisks, the currency outside them. The currency follows the
  // Arabic for "of", so it should be a name such as the event's coin and not a symbol.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `هل تريد شراء *${item}* مقابل *${price}* من ${currency}؟`,
  halloweenShopQuantityHint: 'اضغط لإدخال الكمية',
  halloweenShopLimitReachedEvent: 'لا يمكنك شراء المزيد من هذا العنصر',
  halloweenShopLimitReachedDaily: 'بلغت الحد اليومي. عد لاحقًا!',
  halloweenShopNotEnoughCurrency: 'العملة لا تكفي',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'اسحق خصومك!',
  darkDuelVictory: 'النصر',
  darkDuelMatchOver: 'انتهت المباراة',
  // The player is the one who scored, and the name is the opponent's.
  darkDuelYouKilled: (name) => `قضيت على ${name}`,
  // The reverse of the message above: the name is again the opponent's, now as the one who acts.
  // Mixing up the two keys would turn the result around.
  darkDuelYouWereKilled: (name) => `قضى عليك ${name}`,
  // The form depends on the rounds; the weapon's name is merely inserted. One and two rounds are
  // expressed by the noun without a digit, while 5 takes the plural and 30 the singular. The "and"
  // is joined to the digit, as Arabic writes it.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `حصلت على ${weapon} وطلقة واحدة`,
      two: `حصلت على ${weapon} وطلقتين`,
      few: `حصلت على ${weapon} و${rounds} طلقات`,
      many: `حصلت على ${weapon} و${rounds} طلقة`,
      other: `حصلت على ${weapon} و${rounds} طلقة`,
    }),
  // The Arabic preposition between the names matters for more than grammar: two Latin names side
  // by side would merge into one left-to-right run, and the victim could be read as the killer.
  darkDuelKillFeedEntry: (killer, victim) => `قضى ${killer} على ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'انتهى السباق. خرجت من المنافسة',

  // Family war
  warLeaders: 'الصدارة',

  // Deliveries
  guaranaDelivery: 'توصيل الغوارانا',
  mafia: 'المافيا:',
  time: 'الوقت:',
  details: 'التفاصيل',
  materialsDelivery: 'توصيل المواد',
  deliveryStatus: 'الحالة:',
  materialsQuantity: 'الكمية:',

  // Quest
  questWidgetCompleted: 'مكتملة',

  // Banners
  promoBannerDetails: 'انطلق!',
  bannerSuperSaleBadge: 'خصم خارق',
  ftubStatusAvailable: 'متاح:',

  // Daily-reward subscription
  velnoDawnTitle: 'اشتراك VELNO DAWN',
  velnoDawnActivated: 'مفعّل',
  // Contains no Arabic at all, since the currency's name stays in Latin capitals; the amount is
  // the sum for the whole subscription.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'طوال 28 يومًا من الاشتراك',
  velnoDawnDurationPurpose: 'لشراء الصناديق',
  velnoDawnPurchaseBonusTitle: 'احصل عليها فور الشراء',
  velnoDawnMultiplePurchases: 'يمكن شراؤه أكثر من مرة',
  // Subscriptions still to be had, then the most allowed: 4 and 6 mean that two are already taken.
  velnoDawnAvailability: (left, max) => `المتاح: ${left}/${max}`,
  velnoDawnBuy: 'اشترِ الآن',
  velnoDawnFullAvailableLine1: 'يتاح اشتراك جديد',
  // Completes the line above, "a new subscription becomes available", with "after" and the time.
  // The sentence is cut in two for the layout, so both halves have to be shown together.
  velnoDawnFullAvailableLine2: (time) => `بعد ${time}`,
  // The days follow a colon, which lets 1, 5 and 28 share one wording.
  velnoDawnDaysRemaining: (days) => `الأيام المتبقية: ${days}`,
  // Counts down to the next daily reward. The information text below names 05:00 server time as
  // the hour, so the time passed here should lead to that same moment.
  velnoDawnNextReward: (time) => `المكافأة التالية بعد: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'مدة اشتراك Velno Dawn هي 28 يومًا.\n\nاحصل على Velno Gems كل يوم طوال 28 يومًا: 100 Velno Gems فورًا، ثم 35 VG يوميًا من السبت إلى الخميس و75 VG كل جمعة.\n\nادخل اللعبة بعد الساعة 05:00 بتوقيت الخادم لتستلم مكافأتك اليومية. لا مكافأة عن الأيام الفائتة.\n\nلا يتجدد الاشتراك تلقائيًا. أقصى مدة لسريانه 168 يومًا. تُستخدم Velno Gems لشراء الصناديق فقط.',
  velnoDawnInfoOk: 'فهمت!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'تفعيل الاشتراك',
  // After the name come two counts: the subscriptions now active and how many more can be
  // activated. With 2 active of 6 allowed, pass 2 and 4, not 2 and 6.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `ستفعّل ${name}. اشتراكاتك السارية: ${active}، ويمكنك تفعيل المزيد: ${left}.`,
  velnoDawnConfirmationRules:
    'تُمنح المكافأة اليومية بعد دخول اللعبة فقط. لا مكافأة عن الأيام الفائتة.',
  // The bonus is inserted whole, amount and currency together, because the sentence names no
  // currency.
  velnoDawnConfirmationBonus: (bonus) => `عند التفعيل تحصل على ${bonus}.`,
  velnoDawnActivate: 'تفعيل',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'مكافأة اشتراك VELNO DAWN اليومية',
  // Adds no currency, unlike the notices below that write VG themselves, so the amount has to come
  // with its unit.
  velnoDawnRewardCreditedLine: (amount) => `أُضيف إلى رصيدك: ${amount}.`,
  // Worded like the remaining-days text above but closed with a full stop, as one of the reward
  // dialog's lines.
  velnoDawnRewardDaysRemainingLine: (days) => `الأيام المتبقية: ${days}.`,
  // The balance after the reward was added. A value read before the credit would contradict the
  // line that announces it.
  velnoDawnRewardBalanceLine: (balance) => `رصيدك الآن: ${balance}`,
  velnoDawnGreat: 'رائع',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `تم تفعيل اشتراك Velno Dawn! أُضيف ${amount} VG إلى رصيدك.`,
  // Takes the bare number and writes VG after it: 35 gives "35 VG were added to your balance". An
  // amount that already has its unit would show it twice.
  velnoDawnRewardReceived: (amount) =>
    `استلمت مكافأة Velno Dawn اليومية. أُضيف ${amount} VG إلى رصيدك.`,
  shopPurchaseErrorGeneric: 'تعذّر الشراء، حاول لاحقًا',

  // First top-up bonus
  ftubTitle: 'مكافأة الشحن الأول',
  ftubSubtitleFree: 'إكسسوار مجاني!',
  ftubTagline: 'ارتقِ بأسلوبك. اشحن أي مبلغ من Velno Coins واختر إكسسوارك',
  ftubCtaTopUp: 'اشحن الآن',
  ftubCtaChoose: 'اختيار إكسسوار',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'يُفتح الإكسسوار المجاني بعد شراء VC',
  ftubPopupHintAvailable: 'اختر إكسسوارك المجاني',
  ftubPopupCtaGetVc: 'شراء VC',
  ftubPopupCtaClaim: 'استلام',
  // Confirms the free accessory by name and says that it is in the storage, not in the bag, so
  // that the player looks in the right place.
  ftubActionLabelClaimed: (accessory) => `أُضيف الإكسسوار '${accessory}' إلى المخزن`,
};
