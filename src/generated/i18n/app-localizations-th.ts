/*
 * Holds the Thai texts of the app in one constant object typed as Messages, so the compiler
 * reports a missing required key or an unknown one. Fixed texts are plain strings; texts with
 * run-time values are arrow functions that place their arguments in a template literal and return
 * the finished string. These functions do no arithmetic, rounding, range checks or plural choice,
 * so callers pass values ready for display, in the order of the parameters. Asterisks, tildes and
 * the accent and hl tags are ordinary characters here and reach the caller unchanged, to be
 * interpreted when the text is drawn. Texts shared by several event keys are constants declared
 * ahead of the object.
 */
import type { Messages } from './app-localizations.ts';

/**
 * Used as the value of three keys: the event queue title, the Halloween tab and the Halloween
 * activity title. Changing it here keeps them equal. It has to be declared before the object,
 * because the literal reads it while the module loads, and reading a const ahead of its
 * declaration throws a ReferenceError.
 */
const darkDuel = 'ดวลทมิฬ';
/**
 * Shared in the same way by the queue title, the Halloween tab and the activity title of the race.
 * Queue entries take their title as an argument, so passing one of these keys keeps the name in
 * the queue identical to the name on the tab.
 */
const hellRace = 'ซิ่งท้านรก';
/**
 * Closing text for six finished descriptions in the Halloween block: the main event, the night,
 * the witching hours, the family wars, the duel and the race. It names no activity, which is what
 * lets one sentence serve them all. It also invites the player back next year, so an activity that
 * returns sooner needs a text of its own.
 */
const eventFinished = 'สนุกสุดๆ ไปเลย! ปีหน้ามาเล่นกันอีกนะ';

/**
 * The annotation does two jobs: it checks the keys against Messages, and it gives the arrow
 * function parameters their types, which is why none are written below. Parameter names are local
 * to this object and are matched with Messages by position. Swapping two parameters of the same
 * type therefore still compiles and merely puts the values in the wrong places, so compare the
 * order with Messages before editing a function. The object is built once when the module loads
 * and is shared by its importers.
 */
export const th: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'เกิดข้อผิดพลาด',
  networkErrorMessageServiceUnavailable: 'ระบบไม่พร้อมให้บริการชั่วคราว ลองใหม่ภายหลัง',
  networkErrorMessageDataFormat: 'อ่านข้อมูลไม่สำเร็จ',
  networkErrorMessageCertificate: 'ใบรับรอง SSL มีปัญหา',
  networkErrorMessageConnection: 'การเชื่อมต่อมีปัญหา',
  errorMessageAuth: 'ยืนยันตัวตนไม่สำเร็จ',
  facebookLoginNoAccessToken: 'เข้าสู่ระบบด้วย Facebook ไม่สำเร็จ เพราะไม่ได้รับโทเค็นเข้าใช้งาน ลองใหม่อีกครั้ง',
  facebookLoginNotAvailable: 'อุปกรณ์นี้ไม่รองรับการเข้าสู่ระบบด้วย Facebook',
  facebookLoginOperationInProgress: 'กำลังเข้าสู่ระบบด้วย Facebook อยู่ รอสักครู่',
  facebookLoginError: 'เข้าสู่ระบบด้วย Facebook ไม่สำเร็จ ลองใหม่อีกครั้งหรือเข้าสู่ระบบด้วยวิธีอื่น',
  googleSignInGenericError: 'เกิดปัญหาระหว่างเข้าสู่ระบบด้วย Google ลองใหม่อีกครั้งหรือเข้าสู่ระบบด้วยวิธีอื่น',
  googleSignInNetworkError:
    'เข้าสู่ระบบด้วย Google ไม่สำเร็จเพราะเครือข่ายมีปัญหา ตรวจสอบอินเทอร์เน็ตแล้วลองใหม่อีกครั้ง',
  googleNoIdTokenError: 'การเข้าสู่ระบบด้วย Google ไม่เสร็จสมบูรณ์ ลองใหม่อีกครั้งหรือเข้าสู่ระบบด้วยวิธีอื่น',
  googleUserMismatchError: 'บัญชี Google นี้ไม่ตรงกับบัญชีที่เคยใช้ เข้าสู่ระบบด้วยบัญชีเดิมหรือลองวิธีอื่น',
  googleUiUnavailableError: 'เปิดหน้าจอเข้าสู่ระบบของ Google ไม่ได้ ปิดแล้วเปิดแอปใหม่ จากนั้นลองอีกครั้ง',
  googleClientConfigError:
    'เข้าสู่ระบบด้วย Google ไม่ได้ชั่วคราวเพราะการตั้งค่ามีปัญหา ลองใหม่ภายหลังหรือเข้าสู่ระบบด้วยวิธีอื่น',
  errorMessageAlreadyExist: 'มีตัวละครชื่อนี้บนเซิร์ฟเวอร์นี้แล้ว',
  errorMessageBanned:
    'ดูเหมือนบัญชีของคุณถูกแบนเพราะไม่เป็นไปตามข้อกำหนดด้านความปลอดภัย เราจำกัดการใช้งานเพื่อปกป้องข้อมูลและรักษาเสถียรภาพของแอป ทำตามขั้นตอนที่แนะนำเพื่อแก้ปัญหา หรือปรึกษาผู้เชี่ยวชาญ',
  errorMessageEmailRequired:
    'วิธีนี้ใช้ได้เฉพาะบัญชี Facebook ที่มีอีเมล เพิ่มอีเมลในการตั้งค่า Facebook หรือเข้าสู่ระบบด้วยวิธีอื่น',

  // Words shared by many dialogs
  errorOccurred: 'เกิดข้อผิดพลาด',
  confirmAction: 'ตกลง',
  retry: 'ลองใหม่',
  retryAction: 'ลองใหม่',
  tryAgain: 'ลองอีกครั้ง',
  later: 'ไว้ทีหลัง',
  update: 'อัปเดต',
  closeApp: 'ปิดแอป',
  loading: 'กำลังโหลด…',
  done: 'เสร็จสิ้น',

  // Splash
  splashStatusCompatibilityCheck: 'กำลังตรวจสอบความเข้ากันได้...',
  splashStatusResourcesSetup: 'กำลังเตรียมทรัพยากร...',
  splashStatusPermissionsCheck: 'กำลังตรวจสอบสิทธิ์...',
  splashStatusUpdatesCheck: 'กำลังตรวจหาอัปเดต...',
  appUpdateDownloading: 'กำลังดาวน์โหลดอัปเดตแอป',
  downloadCompleted: 'ดาวน์โหลดแล้ว',
  gameLoading: 'กำลังโหลดเกม',
  apkValidationError: 'ตรวจสอบไฟล์ APK ไม่ได้',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno ไม่เคยหลับใหล',
  splashNotificationPermissionDescription: 'เปิดการแจ้งเตือนไว้ จะได้ไม่พลาดเหตุการณ์สำคัญ!',
  splashNotificationPermissionTurnOn: 'เปิด',

  // Application update
  newVersionAvailable: 'มีเวอร์ชันใหม่แล้ว',
  newVersionDesc: 'อัปเดตแอปเลย มีฟีเจอร์ใหม่และการปรับปรุงรออยู่',
  updateRequired: 'ต้องอัปเดต',
  updateRequiredDesc: 'แอปของคุณเป็นเวอร์ชันเก่า ติดตั้งเวอร์ชันล่าสุดเพื่อเล่นต่อ',
  errorUpdateInstall: 'ติดตั้งอัปเดตไม่สำเร็จ',
  updateManually: 'อัปเดตเอง',

  // Not enough storage
  insufficientStorageTitle: 'พื้นที่ไม่พอ',
  // Shows the two amounts on separate lines, the needed space first and the free space second. No
  // unit is added and the shortfall is not worked out, so the arguments have to carry their units:
  // '2 GB' and '500 MB' give 'ต้องการ: 2 GB' above 'เหลืออยู่: 500 MB'. Swapping them would tell
  // the player that there is enough room.
  insufficientStorageDescription: (required, available) =>
    `ต้องการ: ${required}\nเหลืออยู่: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'เลือกเวอร์ชัน APK',
  apkVersionSelectFetchError: 'ดึงรายการเวอร์ชันไม่สำเร็จ\nลองใหม่ไหม?',

  // Main screen
  accountVerification: 'กำลังตรวจสอบบัญชี…',
  fileVerificationProcess: 'กำลังตรวจสอบไฟล์…',
  gameStart: 'เล่น',
  accountSwitch: 'สลับบัญชี',
  maintenanceBanner: 'กำลังอัปเดตเกม',
  uid: 'UID',
  uidCopiedToBuffer: 'คัดลอก UID แล้ว',

  // Game access and file integrity
  gameAccessDeniedTitle: 'เข้าเกมไม่ได้',
  gameAccessDeniedDefault: 'เข้าเกมไม่ได้ชั่วคราว',
  gameIntegrityError: 'ไฟล์เกมไม่สมบูรณ์',
  gameIntegrityErrorDescription: 'พบว่าไฟล์เกมถูกดัดแปลง เกมจะปิดลงเพื่อความปลอดภัย',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `${currency} ไม่พอ`,
  // Continues the title above, so both should receive the same currency name. It is worded as a
  // question that the action text below answers with 'ไปเลย'; if one is turned into a statement,
  // the other has to be reworded too.
  shopInsufficientFundsDescription: (currency) => `ไปเติม ${currency} ไหม?`,
  shopInsufficientFundsAction: 'ไปเลย',
  // The currency stands between asterisks and the amount between tildes, both inside the sentence,
  // so the marks must stay in pairs for whatever styles them. The thing to top up is a separate
  // argument because it need not be the currency that ran short. With 'Velno Gems', 50 and 'Velno
  // Coins' the player reads that Velno Gems are lacking, with 50 in the brackets, and is asked
  // about topping up Velno Coins.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `คุณมี *${currency}* ไม่พอ (~${amount}~) สำหรับการซื้อนี้ ไปเติม ${topUp} ไหม?`,

  // Text fields and load errors
  clearButtonTooltip: 'ล้าง',
  dialogTextFieldHint: 'พิมพ์ข้อความ...',
  dataLoadError: 'โหลดข้อมูลไม่สำเร็จ',

  // Sign-in
  googleLogin: 'เข้าสู่ระบบด้วย Google',
  facebookLogin: 'เข้าสู่ระบบด้วย Facebook',
  guestLogin: 'เล่นแบบผู้เยี่ยมชม',
  termsConfirmation: 'ฉันยอมรับ:',
  licenseAgreement: 'ข้อตกลงสิทธิ์การใช้งาน',
  privacyPolicy: 'นโยบายความเป็นส่วนตัว',
  acceptTermsRequired: 'ยอมรับข้อตกลงสิทธิ์การใช้งานและนโยบายความเป็นส่วนตัวก่อนเข้าสู่ระบบ',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'ต้องมีบัญชี Google',
  googleNoCredentialDescription:
    'หากต้องการเข้าสู่ระบบด้วย Google ให้เพิ่มบัญชี Google ในอุปกรณ์ และเปิด “ข้อความแจ้งให้ลงชื่อเข้าใช้” ในการตั้งค่าบัญชี Google ตรวจสอบได้ในการตั้งค่า',
  googleNoCredentialOpenSettings: 'เปิดการตั้งค่า',
  googlePlayServicesTitle: 'ต้องอัปเดตบริการ Google Play',
  googlePlayServicesDescription:
    'แอปนี้ต้องใช้บริการ Google Play ในการเข้าสู่ระบบด้วย Google อัปเดตแล้วลองใหม่อีกครั้ง',
  googlePlayServicesUpdateAction: 'อัปเดต',

  // Server choice
  serverSelection: 'เลือกเซิร์ฟเวอร์',
  currentServer: 'เซิร์ฟเวอร์ปัจจุบัน',
  chooseServer: 'เลือกเซิร์ฟเวอร์',
  noCharacterOnThisServer: 'คุณยังไม่มีตัวละครบนเซิร์ฟเวอร์นี้',
  characterOnServer: 'ตัวละครบนเซิร์ฟเวอร์',
  name: 'ชื่อ',
  property: 'ทรัพย์สิน',
  realEstate: 'อสังหาริมทรัพย์',
  auto: 'รถ',

  // Main server
  mainServer: 'เซิร์ฟเวอร์หลัก',
  primaryServerDescription: 'รางวัลรายวันจะเข้าที่นี่ และการแจ้งเตือนอีเวนต์ในเกมก็จะมาจากที่นี่',
  primaryServerCharacterRequirement: 'ต้องมีตัวละครบนเซิร์ฟเวอร์นี้ก่อนจึงจะตั้งเป็นเซิร์ฟเวอร์หลักได้',
  primaryServerAutoAssignedTooltip:
    'เซิร์ฟเวอร์ปัจจุบันของคุณถูกตั้งเป็นเซิร์ฟเวอร์หลักโดยอัตโนมัติ รางวัลรายวันจะเข้าที่นั่น และการแจ้งเตือนอีเวนต์ในเกมก็จะมาจากเซิร์ฟเวอร์นั้น\n\n  คุณเลือกเซิร์ฟเวอร์หลักอื่นเองได้',

  // Server list
  serverMaintenance: 'ปิดปรับปรุง',
  serverListLoading: 'กำลังโหลดเซิร์ฟเวอร์…',

  // Character creation
  characterCreation: 'สร้างตัวละคร',
  characterDataTitle: 'ข้อมูลตัวละคร',
  characterFirstNamePlaceholder: 'ใส่ชื่อ',
  characterLastNamePlaceholder: 'ใส่นามสกุล',
  characterCreateAction: 'สร้าง',
  characterNameGeneration: 'กำลังสุ่มชื่อตัวละคร…',
  characterCreationProcess: 'กำลังสร้างตัวละคร…',
  characterNameInvalidNotification: 'ใส่ชื่อและนามสกุลให้ถูกต้อง',

  // Name rules
  characterNameRuleCharacters: 'ใช้ได้เฉพาะ: [A-Z] [a-z];',
  // Both bounds belong to the allowed range: 2 and 12 give 'ยาว 2 ถึง 12 ตัวอักษร;'. The text has
  // no limits of its own, so pass the same numbers that the input check uses, or the rule on
  // screen will differ from the rule applied. The closing semicolon is part of the text, as in the
  // neighbouring character and total length rules.
  characterNameRuleLength: (min, max) => `ยาว ${min} ถึง ${max} ตัวอักษร;`,
  // Limits the first name and surname taken together, in addition to the length range above. The
  // wording is 'no more than', so the bound itself is allowed: with 20, names of 8 and 12 letters
  // still fit, while 9 and 12 do not.
  characterNameRuleTotalLength: (max) => `ชื่อ + นามสกุล: ไม่เกิน ${max} ตัวอักษร;`,
  characterNameRuleNoDigits: 'ห้ามใช้ตัวเลข',
  characterNameRuleNotEmpty: 'ห้ามเว้นว่าง',

  // Tutorial offer
  gameStartTutorialTitle: 'เล่นบทฝึกสอน',
  gameStartTutorialDescription:
    'เรียนรู้พื้นฐานการใช้ชีวิตใน Velno ทั้งการเคลื่อนไหว รถ กระเป๋า และวิธีหาเงินก้อนแรก ใช้เวลาแค่ไม่กี่นาที',
  gameStartTutorialAction: 'เล่นบทฝึกสอน',
  gameStartUpdatedTutorialTitle: 'บทฝึกสอนอัปเดตแล้ว',
  gameStartUpdatedTutorialDescription: 'เราปรับบทฝึกสอนให้สนุกและมีประโยชน์กว่าเดิม อยากทบทวนพื้นฐานไหม?',
  gameStartResumeTutorialTitle: 'เล่นบทฝึกสอนต่อไหม?',
  gameStartResumeTutorialDescription: 'คุณยังเล่นบทฝึกสอนไม่จบ เล่นต่อจากจุดเดิมได้เลย',
  gameStartResumeTutorialAction: 'เล่นต่อ',
  gameStartSkipTutorialAction: 'ข้าม',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `กำลังดาวน์โหลดไฟล์: ${percent}%`,
  fetchingFileHashes: 'กำลังดึงรายการไฟล์…',
  // The percent sign is added here, so the argument is a bare number on a scale of 0 to 100. 42
  // gives '42%' at the end, while a fraction such as 0.42 would read as 0.42%. Nothing is rounded,
  // so a long decimal would be shown in full.
  verifyingFilesProgress: (percent) => `กำลังตรวจสอบไฟล์: ${percent}%`,
  // Has the same Thai wording as gameStartDownloadingFiles but adds no percent sign. The argument
  // must therefore be a complete piece of text, with its unit or sign; a bare 42 would leave the
  // player guessing what it counts. The result of downloadProgress would fit here as it stands.
  downloadingFilesStatus: (progress) => `กำลังดาวน์โหลดไฟล์: ${progress}`,
  // Order is received, total, speed, with the brackets round the speed supplied here. '120 MB',
  // '480 MB' and '5 MB/s' give '120 MB จาก 480 MB (5 MB/s)'. Units come with the arguments, so the
  // first two should use the same unit to stay comparable.
  downloadProgress: (downloaded, total, speed) => `${downloaded} จาก ${total} (${speed})`,
  almostReady: 'ใกล้พร้อมแล้ว…',
  extendedLoadingInfo: 'จะโหลดนานเฉพาะตอนเปิดครั้งแรกหรือมีอัปเดตใหญ่เท่านั้น ครั้งต่อไปจะเร็วขึ้น',

  // Selling points shown while downloading
  loadingUsp1: 'จากคนหาเช้ากินค่ำสู่เจ้าพ่อธุรกิจ เขียนเรื่องราวความสำเร็จในแบบของคุณ!',
  loadingUsp2: 'จับมือกับพันธมิตรสุดแกร่งหรือตั้งแก๊งของตัวเอง ใน Velno ความภักดีคืออาวุธที่ร้ายที่สุด',
  loadingUsp3: 'โชว์สไตล์ของคุณ! แต่งได้ทุกอย่าง ตั้งแต่ลุคตัวละครไปจนถึงล้อซูเปอร์คาร์',
  loadingUsp4: 'ไล่ล่าสุดเดือด ปะทะแบบเดิมพันสูง Velno ไม่เคยหลับใหล และความมันก็ไม่เคยหยุด!',
  loadingUsp5: 'เลือกเส้นทางของคุณ เป็นตำรวจผดุงกฎหมาย เป็นหมอช่วยชีวิต หรือครองโลกใต้ดิน',
  loadingUsp6: 'สร้างอาณาจักรของคุณ! ซื้อบ้านหรูและสะสมรถที่แรงที่สุดไว้เต็มโรงรถ',
  loadingUsp7: 'สำรวจโลกเปิดกว้างใหญ่สีสันจัดจ้านที่มีชีวิตและพลังในแบบของตัวเอง!',
  loadingUsp8: 'ใช้แชตเสียงหาเพื่อนใหม่ ต่อรองดีล หรือท้าคู่แข่งกันสดๆ',

  // Download notification
  downloadNotificationTitle: 'กำลังดาวน์โหลดไฟล์เกม',

  // Download errors
  fileListFetchError: 'ดึงรายการไฟล์ไม่สำเร็จ\nลองใหม่ไหม?',
  downloadError: 'เกิดข้อผิดพลาดระหว่างดาวน์โหลด\n ดาวน์โหลดไฟล์อัปเดตไหม?',
  verificationError: 'เกิดข้อผิดพลาดระหว่างตรวจสอบไฟล์\nลองใหม่ไหม?',
  downloadInsufficientStorageError: 'พื้นที่ในอุปกรณ์ไม่พอ เพิ่มพื้นที่ว่างแล้วลองใหม่อีกครั้ง',
  cacheCleanupError: 'เตรียมไฟล์เกมไม่สำเร็จ\nลองใหม่ไหม?',
  cacheValidationError: 'ไฟล์เกมไม่ผ่านการตรวจสอบ ลองอีกครั้ง — เราจะดาวน์โหลดเวอร์ชันล่าสุดให้',
  cacheValidationRestartHint: 'หากยังเจอปัญหาเดิม ให้ปิดแล้วเปิดแอปใหม่',
  // The failed count comes first and the total second: 3 and 120 give 'ดาวน์โหลดไม่สำเร็จ 3 จาก
  // 120 ไฟล์'. Zero has no special case and would produce a failure message about 0 files, so the
  // caller decides whether there is anything to report.
  downloadFailedFiles: (failed, total) => `ดาวน์โหลดไม่สำเร็จ ${failed} จาก ${total} ไฟล์`,
  // One form covers 1 file and 100 files, because Thai nouns do not change with number. That is
  // why none of the counting texts here branch on the count. Unlike the download message above,
  // this one gives no total.
  verificationFailedFiles: (count) => `ไม่ผ่านการตรวจสอบ ${count} ไฟล์`,

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'ซื้อไม่ได้ชั่วคราว ลองใหม่ภายหลัง',
  gpsActivated: 'GPS\nเปิดแล้ว',
  greenZone: 'โซน\nสีเขียว',
  actionPromptLine1: 'แตะ',
  actionPromptLine2: 'เพื่อดูคำสั่ง',

  // Actions menu
  actions: 'คำสั่ง',
  store: 'ร้านค้า',
  inventory: 'กระเป๋า',
  navigator: 'ระบบนำทาง',
  animations: 'ท่าทาง',
  family: 'แฟมิลี่',
  playersList: 'ผู้เล่น',
  report: 'รายงาน',
  promocode: 'โค้ดโปรโมชัน',
  openSettings: 'เปิดการตั้งค่า',
  termsOfService: 'เงื่อนไขการใช้งาน',
  removeAccount: 'ลบบัญชี',

  // Chat
  chatMessagePlaceholder: 'ข้อความของคุณ…',

  // Saved phrases
  binder: 'เทมเพลตข้อความ',
  binderDescription: 'กด “เพิ่ม” เพื่อสร้างเทมเพลตใหม่ กดค้างที่ข้อความเพื่อลบ ปัดข้อความไปทางขวาเพื่อเลือกสี',
  binderAdd: 'เพิ่ม +',
  removed: 'ลบแล้ว',
  binderNewTemplateTitle: 'เทมเพลตใหม่',
  binderInputDescription: 'ส่งหลายข้อความพร้อมกันได้\nใช้ “;” คั่นแต่ละข้อความ',
  binderInputPlaceholder: 'ข้อความของคุณ…',
  chooseColor: 'เลือกสี',
  choose: 'เลือก',

  // Player list
  searchPlayer: 'ค้นหาผู้เล่น',
  id: 'ID',
  nickname: 'ชื่อในเกม',
  level: 'เลเวล',
  ping: 'ปิง',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `เหลือ: ${minutes} นาที ${seconds} วิ`,
  // Counterpart of the minutes and seconds form above, for times of an hour or more. The caller
  // splits the duration and picks the form: 125 seconds is 2 and 5 for the one above, while 3725
  // seconds is 1 and 2 here, giving 'เหลือ: 1 ชม. 2 นาที', with the last 5 seconds left out. A
  // zero part is still printed.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `เหลือ: ${hours} ชม. ${minutes} นาที`,

  // Event queue
  eventQueueTitle: 'คิวอีเวนต์',
  // The number of players who have joined goes before the capacity: 3 and 10 with the duel title
  // give 'ดวลทมิฬ: 3/10'. The title is inserted as passed, so it should already be in Thai; the
  // two title keys that follow hold such names.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'แผนที่',

  // Rate us
  rateUsThanksForPlaying: 'ขอบคุณที่เล่นกับเรา',
  rateUsLikeTheGame: 'ชอบเกมนี้ไหม?\nให้คะแนนเราหน่อยนะ!',
  rateUsButton: 'ให้คะแนน',

  // Death screen
  deathUnconsciousTitle: 'หมดสติ',
  deathUnconsciousCritical: 'คุณบาดเจ็บสาหัส\nกำลังจะถูกส่งไปโรงพยาบาล',
  deathUnconsciousAmbulanceMissed: 'หน่วยแพทย์มาไม่ทันเวลา\nคุณจะถูกส่งไปโรงพยาบาลฟรี',
  deathInfoCriticalWound: 'คุณ*บาดเจ็บสาหัส*\nเรียกรถพยาบาลหรือไปโรงพยาบาล',
  deathInfoAmbulanceCalled: '*คุณเรียกรถพยาบาลแล้ว* หากหน่วยแพทย์มาไม่ทัน คุณจะถูกส่งไปโรงพยาบาล',
  deathActionCallAmbulance: 'เรียกรถพยาบาล',
  deathActionHospital: 'ไปโรงพยาบาล',
  deathRespawnAvailableIn: 'ใช้ได้ในอีก:',
  // The countdown must arrive already formatted, for example '0:45', since the sentence adds no
  // unit after it. deathRespawnAvailableIn expresses a similar wait as a label ending in a colon,
  // without the value, so the two are not interchangeable.
  deathHospitalLockedToast: (countdown) => `ไปโรงพยาบาลได้ในอีก ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'ความช่วยเหลือทางการแพทย์',
  deathInfoPopupAction: 'เข้าใจแล้ว!',
  deathInfoPopupIntro: 'คุณบาดเจ็บสาหัสและขยับไม่ได้\nคุณมีสองทางเลือก:',
  deathInfoPopupAmbulanceTitle: 'เรียกรถพยาบาล:',
  deathInfoPopupAmbulanceSignal: 'หน่วยแพทย์จะได้รับสัญญาณของคุณ',
  deathInfoPopupAmbulanceTimeout: 'หากหมอมาช่วยไม่ทันภายใน *5 นาที* คุณจะถูกส่งไปรักษาที่โรงพยาบาลฟรี',
  deathInfoPopupHospitalTitle: 'ไปโรงพยาบาล:',
  deathInfoPopupHospitalSurrender: 'ไม่ต้องรอหมอ ยอมแพ้ได้เลย',
  deathInfoPopupHospitalTransfer: 'ภายใน *1 นาที* คุณจะถูกส่งไปโรงพยาบาลในราคา ~50R$~ และเริ่มพักฟื้น',

  // Spawn selection
  spawnTitle: 'เลือกจุดเกิด',
  spawnLocationLastPosition: 'จุดที่ออกเกม',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'สถานี',
  spawnLocationHouse: 'บ้าน',
  spawnLocationHotel: 'โรงแรม',
  spawnLocationFamilyHouse: 'บ้านแฟมิลี่',
  spawnLocationOrgBase: 'ฐานองค์กร',
  spawnRequirementLastPosition: 'ผ่านไปเกิน 15 นาทีแล้ว',
  spawnRequirementHouse: 'ต้องมีบ้านเป็นของตัวเอง',
  spawnRequirementHotel: 'ต้องเช่าห้องในโรงแรม',
  spawnRequirementFamilyHouse: 'ต้องเป็นสมาชิกแฟมิลี่',
  spawnRequirementOrgBase: 'ต้องเป็นสมาชิกองค์กร',
  spawnButtonConfirm: 'ยืนยัน',

  // Tutorial character
  ftueDemoCharacterName: 'มานู',
  ftueManuWelcomeMessage:
    'หวัดดี! เมืองใหม่ ชีวิตใหม่ล่ะสิ? ยินดีต้อนรับสู่ Velno! ไม่อยากเชื่อเลยว่าในที่สุดเราจะได้เจอตัวจริงกันแล้ว!',

  // Tutorial cards
  ftueDemoSpotlight: 'แตะปุ่มที่สว่างอยู่',
  ftueMovementHint: 'ใช้พื้นที่ด้านซ้าย<accent>เพื่อเคลื่อนที่</accent>',
  ftueDemoHighlightOval: 'ตัวชี้วงรีครอบคลุมพื้นที่กว้างกว่า',
  ftueCameraRotationHint: 'ใช้พื้นที่ด้านขวา<accent>เพื่อหมุนกล้อง</accent>',
  ftueRunAndJumpHint: 'กดค้างเพื่อ<accent>เร่งความเร็ว</accent> แตะสองครั้งเพื่อ<accent>กระโดด</accent>',
  ftueScooterAccelerationHint: 'กดเพื่อ<accent>เร่งความเร็ว</accent>',
  ftueScooterBrakeHint: 'กดเพื่อ<accent>เบรก</accent>หรือ<accent>ถอยหลัง</accent>',
  ftueVehicleExitHint: 'แตะเพื่อ<accent>ลงจากรถ</accent>',
  ftueDemoTipCard: 'การ์ดคำใบ้จะสูงขึ้นเพื่อให้พอดีกับข้อความยาวๆ',
  ftueDemoCharacterMessage: 'ไง! ฉันจะคอยพาเที่ยวทั่วเมืองแบบนี้แหละ',
  ftueQuestWidgetHint: '<accent>เป้าหมายปัจจุบัน</accent>ของคุณจะแสดงตรงนี้',
  ftuePhoneNavigatorHint: 'ใช้โทรศัพท์เปิด<accent>ระบบนำทาง</accent>',
  ftueNavigatorRouteHint: 'ใช้ระบบนำทางเพื่อ<accent>กำหนดเส้นทาง</accent>',
  ftueShopOpenHint: 'เปิด<accent>ร้านค้า</accent>',
  ftueFreeCaseShopOpenHint: 'มีกล่องฟรีรอคุณอยู่ในร้านค้า!',
  ftueCasesSectionHint: 'ไปที่หมวด<accent>กล่อง</accent>',
  ftueCaseOpenHint: 'แตะเพื่อเปิด<accent>กล่อง</accent>',
  ftueCaseStorageHint: 'รางวัลอยู่ใน<accent>คลัง</accent>',
  ftueVehicleRepairHint: 'แตะเพื่อ<accent>ใช้คำสั่งกับรถ</accent>',
  ftueHealthBarHint: 'นี่คือ<accent>แถบพลังชีวิต</accent>ของคุณ',
  ftueSatietyBarHint:
    'นี่คือ<accent>แถบความอิ่ม</accent>ของคุณ ถ้าลดเหลือ 0 คุณจะเริ่มเสีย<accent>พลังชีวิต</accent>',
  ftueInventoryOpenHint: 'เปิด<accent>กระเป๋า</accent>',
  ftueInventoryItemSelectHint: 'เลือก<accent>ไอเทม</accent>',
  ftueInventoryItemUseHint: 'ใช้<accent>ไอเทม</accent>',
  ftueCarDealerSelectHint: 'เลือก<accent>รถ</accent>ของคุณ',
  ftueCarDealerColorHint: 'แตะเพื่อ<accent>เลือกสี</accent>',
  ftueCarDealerBuyHint: 'พร้อมเมื่อไหร่ แตะเพื่อ<accent>ซื้อรถ</accent>',
  ftueCrouchHint: 'แตะสองครั้งเพื่อ<accent>ย่อตัว</accent>หรือ<accent>ลุกขึ้น</accent>',
  ftueGreenZoneHint: 'ใน<accent>โซนสีเขียว</accent> ผู้เล่นจะทำร้ายกันไม่ได้',
  ftueChatHint: '<accent>แชต</accent>ไว้คุยกับผู้เล่นคนอื่น',
  ftueVoiceChatHint: '<accent>แชตเสียง</accent>กับผู้เล่นใกล้ๆ',

  // Tutorial popup
  ftueDemoPopupTitle: 'หน้าต่างบทฝึกสอน',
  ftueDemoPopupBody: 'แผงที่อยู่เหนือหน้าจอมืด',

  // Jump and run
  ftueJumpRunTitle: 'กระโดดและวิ่ง',
  ftueJumpRunDoubleTap: 'แตะปุ่มสองครั้งเพื่อ<accent>กระโดด</accent>',
  ftueJumpRunHold: 'กดปุ่มค้างเพื่อเริ่ม<accent>วิ่ง</accent>',
  ftueJumpRunEnergy: 'การวิ่งใช้พลังงาน พอแถบเต็มให้หยุดพัก พักแล้วก็วิ่งต่อได้',
  ftueJumpRunAction: 'เข้าใจแล้ว!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'ยินดีด้วย!',
  ftueDailyCaseRewardSubtitle: 'คุณเล่นบทฝึกสอนจบแล้ว มีรางวัลรอให้รับ!',
  ftueDailyCaseRewardName: 'กล่องรายวัน',
  ftueDailyCaseRewardClaim: 'รับ',

  // Tutorial videos
  ftueSkip: 'ข้าม',
  ftueCinematicOutroLine1: 'ไปเองถูกใช่ไหม?',
  ftueCinematicOutroLine2: 'อย่าหลงล่ะ!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'ข้ามบทฝึกสอนไหม?',
  ftueSkipConfirmDescription: 'คุณกลับมาเล่นบทฝึกสอนต่อทีหลังได้ ภารกิจนี้จะอยู่ในเมนูภารกิจ',
  ftueSkipConfirmDescriptionHighlight: 'เมนูภารกิจ',
  ftueSkipConfirmAction: 'ข้าม',

  // Phone tiles
  menuSectionFreeDailyRewards: 'รางวัลฟรีรายวัน',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'รถ',
  menuSectionContacts: 'รายชื่อ',
  menuSectionMessages: 'ข้อความ',
  menuSectionOrganization: 'องค์กร',
  menuSectionTruckerOrders: 'คนขับรถบรรทุก',
  menuSectionCarTheft: 'ขโมยรถ',
  menuSectionPlayersList: 'ผู้เล่น',
  menuSectionPromo: 'โปรโมชัน',
  support: 'ฝ่ายช่วยเหลือ',
  settings: 'การตั้งค่า',

  // Wallet
  menuWalletTitle: 'กระเป๋าเงิน',
  menuWalletChipsInfoTitle: 'ชิป',
  menuWalletChipsInfoDescription: 'สกุลเงินที่ซื้อได้ที่บ่อน “ฟอร์ทูน่า” ใช้สำหรับร่วมเล่นเกม และแลกเป็นเรอัลได้',
  goToCasino: 'ไปคาสิโน',

  // Level card
  menuLevelCardTitle: (level) => `เลเวล: ${level}`,
  // The unit is attached without a space, so 350 and 1000 give '350/1000EXP'. The values are not
  // capped: if the first exceeds the second, the card shows it that way. Thousands are not grouped
  // either, unless the caller passes formatted text.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'ข้ามบทฝึกสอน',
  hardTutorialActionUnavailable: 'จะเปิดให้ใช้ภายหลัง',

  // Settings
  controls: 'การควบคุม',
  game: 'เกม',
  audio: 'เสียง',
  display: 'หน้าจอ',
  settingsAccountSection: 'บัญชี',
  restoreDefaults: 'คืนค่าเริ่มต้น',

  // Settings: controls
  changeButtonPosition: 'ปรับตำแหน่งปุ่ม',
  touchSteering: 'บังคับรถด้วยการสัมผัส',
  analogSensitivity: 'ความไวแอนะล็อก',
  invertLook: 'กลับทิศกล้อง',
  analogBikeSteering: 'บังคับมอเตอร์ไซค์ด้วยแอนะล็อก',
  autoClimb: 'ปีนอัตโนมัติ',
  change: 'เปลี่ยน',

  // Settings: game
  targetingMode: 'โหมดเล็งเป้า',
  vehicleCameraHeight: 'ความสูงกล้องในรถ',
  maxFrameRate: 'เฟรมเรตสูงสุด',

  // Settings: audio
  sfx: 'SFX',
  music: 'เพลง',

  // Settings: display
  brightness: 'ความสว่าง',
  visualEffects: 'เอฟเฟกต์ภาพ',
  resolution: 'ความละเอียด',
  drawDistance: 'ระยะการมองเห็น',
  shadows: 'เงา',
  carReflections: 'เงาสะท้อนบนรถ',

  // Settings: value chips
  analogue: 'แอนะล็อก',
  buttons: 'ปุ่ม',
  low: 'ต่ำ',
  medium: 'ปานกลาง',
  high: 'สูง',
  maximum: 'สูงสุด',
  off: 'ปิด',
  classic: 'คลาสสิก',
  additional: 'เพิ่มเติม',
  detailed: 'ละเอียด',
  autopilot: 'อัตโนมัติ',
  free: 'อิสระ',

  // Settings: account
  settingsAccountUid: (accountId) => `บัญชี: ${accountId}`,
  settingsAccountDeleteAction: 'ลบ',
  settingsAccountLearnAction: 'อ่าน',
  settingsAccountWriteAction: 'ติดต่อ',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'รูปแบบที่ถูกต้อง: Name_Surname',
  shopInputRuleLatinLetters: 'ใช้ได้เฉพาะตัวอักษรละติน',
  // States an inclusive upper bound: with 24, a text of 24 characters obeys the rule and one of 25
  // breaks it. No lower bound is mentioned, so an input that also has a minimum needs the range
  // form below.
  shopInputRuleMaxLength: (max) => `ยาวไม่เกิน ${max} ตัวอักษร`,
  shopInputRuleUnderscoreSpecial: 'ต้องมีอักขระพิเศษ: “_”',
  shopInputRuleNoDigits: 'ห้ามใช้ตัวเลข',
  // Both ends are allowed values. The unit is the word for letters or characters, which makes this
  // the form for names; a numeric input needs the digit form further down.
  shopInputRuleLengthCharsRange: (min, max) => `ยาว ${min} ถึง ${max} ตัวอักษร`,
  shopInputRuleDigitsOnly: 'ใช้ได้เฉพาะตัวเลข',
  // Same shape as the character range, but counted in 'หลัก', the Thai word for digits of a
  // number. 3 and 7 give 'ยาว 3 ถึง 7 หลัก'. The compiler cannot tell the two range texts apart,
  // as both take a minimum and a maximum, so the choice has to follow the kind of input.
  shopInputRuleLengthDigitsRange: (min, max) => `ยาว ${min} ถึง ${max} หลัก`,
  shopInputRuleNotStartWithZero: 'ห้ามขึ้นต้นด้วย 0',

  // Product popup: slots
  shopSlotAutoTitle: 'ซื้อช่องเก็บรถเพิ่ม',
  shopSlotAutoBulletUnlimited: 'ซื้อช่องได้ไม่จำกัดจำนวน',
  // The limit applies to one purchase, not to the total owned. The preceding text promises an
  // unlimited number of slots, and the two agree as long as this keeps saying 'per time': with 5,
  // a player who wants 12 slots buys 5, 5 and 2.
  shopSlotAutoBulletMaxPerPurchase: (max) => `ซื้อได้ไม่เกินครั้งละ ${max} ช่อง`,
  // Shows a bare count with no maximum beside it, which fits car slots being described as
  // unlimited. The business slot text below has a ceiling and therefore shows a pair.
  shopSlotAutoBulletOwned: (count) => `คุณมี ${count} ช่อง`,
  shopSlotBusinessTitle: 'ซื้อช่องสำหรับธุรกิจของคุณ',
  // Owned slots come first and the ceiling second, so 2 and 5 give 'คุณมี: 2/5'. The first number
  // grows with purchases, unlike the event shop's pair, where the first number is what remains.
  shopSlotBusinessBulletOwned: (owned, max) => `คุณมี: ${owned}/${max}`,
  // The remainder is passed in, not derived from the pair above. When both texts are shown
  // together they need to agree: with 2 owned out of 5, at most 3 more can be bought.
  shopSlotBusinessBulletCanBuy: (count) => `ซื้อเพิ่มได้: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'อยากซื้อรถคันนี้ไหม?',
  shopDefaultDescriptionSkin: 'อยากซื้อสกินนี้ไหม?',
  shopDefaultDescriptionAccessory: 'อยากซื้อเครื่องประดับชิ้นนี้ไหม?',
  shopPurchaseCloseButton: 'ปิด',

  // Purchase confirmation
  shopConfirmTitle: 'ยืนยันการซื้อ',
  // The count is the number of slots being added, not the total afterwards. A player with 2 slots
  // who buys 1 more should see 1 here, because the sentence says 'เพิ่ม', meaning in addition.
  shopConfirmBusinessSlot: (count) => `ซื้อช่องธุรกิจเพิ่ม ${count} ช่องไหม?`,
  // Takes the same argument as the business slot question but names car slots. Both accept a lone
  // count, so using the wrong key compiles and asks the player to confirm the wrong product.
  shopConfirmCarSlot: (count) => `ซื้อช่องเก็บรถเพิ่ม ${count} ช่องไหม?`,
  shopConfirmGender: 'เปลี่ยนเพศไหม? เมื่อเปลี่ยนแล้วรูปลักษณ์จะกลับเป็นค่าเริ่มต้น',
  // Expects the new family name, not the current one. It is placed without quotation marks, so the
  // spaces on either side in the template are what separate it from the Thai words, which are
  // otherwise written without gaps.
  shopConfirmFamilyName: (name) => `เปลี่ยนชื่อแฟมิลี่เป็น ${name} ไหม?`,
  // Follows the family name question, but the subject is the player's own name in the game. The
  // value is shown as passed, so what the player confirms here should be exactly the text that is
  // then submitted.
  shopConfirmNickname: (name) => `เปลี่ยนชื่อในเกมเป็น ${name} ไหม?`,
  // Digits are shown without grouping or separators. Pass the same value to
  // shopPurchaseSuccessSimCard afterwards, so that the player sees the number they agreed to.
  shopConfirmSimCard: (number) => `เปลี่ยนเบอร์ซิมเป็น ${number} ไหม?`,
  // The sentence itself never mentions VIP, so the argument has to be a product name that makes
  // sense alone. A bare duration would read as buying some days of nothing in particular. Price is
  // not part of the question either.
  shopConfirmVip: (name) => `ซื้อ ${name} ไหม?`,
  freePrice: 'ฟรี',

  // Purchase errors
  shopPurchaseErrorNetwork: 'ระบบไม่พร้อมให้บริการชั่วคราว ลองใหม่ภายหลัง',
  shopPurchaseErrorSlotsMax: 'คุณซื้อช่องครบจำนวนสูงสุดแล้ว',
  shopPurchaseErrorPurchaseInProgress: 'กำลังดำเนินการซื้ออยู่ รอสักครู่',
  shopPurchaseErrorNicknameInvalid: 'ชื่อในเกมนี้ไม่ตรงตามกฎ',
  shopPurchaseErrorFamilyNameInvalid: 'ชื่อแฟมิลี่นี้ไม่ตรงตามกฎ',
  shopPurchaseErrorCantChangeFamilyName: 'คุณไม่ได้อยู่ในแฟมิลี่หรือไม่ได้เป็นหัวหน้า',
  shopPurchaseErrorSimCardInvalid: 'เบอร์ซิมนี้ไม่ตรงตามกฎ',
  shopPurchaseErrorSkuNotFound: 'ไม่พบสินค้า',
  shopPurchaseErrorInsufficientFunds: 'เงินไม่พอสำหรับการซื้อนี้',

  // Purchase success
  shopPurchaseSuccessDefault: 'ซื้อสำเร็จ',
  // Tells the player that the item is already in the inventory, so it suits purchases delivered
  // there. Vehicles and accessories have separate texts for the case where delivery goes to
  // storage instead.
  shopPurchaseSuccessOffer: (title) => `คุณซื้อ ''${title}'' แล้ว! ไอเทมเข้ากระเป๋าเรียบร้อย`,
  // The sentence names reals as the thing bought, so the quantity needs no unit. The currency is
  // the one paid with and directly follows the price: 1000, '19.90' and 'BRL' report 1000 reals
  // for 19.90 BRL.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `คุณซื้อ ${quantity} เรอัลในราคา ''${price} ${currency}'' แล้ว!`,
  // Here the currency names what was bought, while in the reals text above it names what was paid.
  // Passing the payment currency would announce that the player had purchased it.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `คุณซื้อ ''${quantity} ${currency}'' แล้ว!`,
  // For a vehicle that reached the inventory. Whether this text or the storage one applies depends
  // on the result of the delivery, which the caller must know before choosing; the title alone
  // does not decide it.
  shopPurchaseSuccessTransportInventory: (title) => `คุณซื้อ ${title} แล้ว! รถเข้ากระเป๋าเรียบร้อย`,
  // Says both where the vehicle went and why: there were not enough car slots, so it was sent to
  // storage. The reason is fixed in the sentence, which makes it wrong for a vehicle stored for
  // any other cause.
  shopPurchaseSuccessTransportStorage: (title) => `คุณซื้อ ${title} แล้ว! ช่องเก็บรถไม่พอ รถจึงถูกส่งไปที่คลัง`,
  // Avoids naming the kind of goods, so it reads correctly for a skin as well as for an accessory.
  // The two variants that follow do say accessory in their second half.
  shopPurchaseSuccessSkinsAccessories: (title) => `ซื้อ “${title}” แล้ว และเพิ่มเข้ากระเป๋าเรียบร้อย`,
  // Variant for an accessory that went into the inventory. Its partner below covers a full
  // inventory, so the pair describes the two outcomes of one purchase and just one of them should
  // be shown.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `คุณซื้อ ${title} แล้ว! เครื่องประดับเข้ากระเป๋าเรียบร้อย`,
  // Used when the inventory had no room: the purchase itself succeeded, and the text goes on to
  // explain that the accessory is waiting in storage. Without that second half the player would
  // look for it in the wrong place.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `คุณซื้อ ${title} แล้ว แต่กระเป๋าเต็ม เครื่องประดับจึงถูกส่งไปที่คลัง`,
  // Mentions no place of delivery and no duration. If the length of the status matters to the
  // player, it has to be contained in the title that is passed in.
  shopPurchaseSuccessVip: (title) => `ยินดีด้วย! คุณซื้อ ''${title}'' แล้ว!`,
  shopPurchaseSuccessBusinessSlot: 'คุณได้รับช่องธุรกิจเพิ่ม',
  shopPurchaseSuccessCarSlot: 'คุณได้รับช่องเก็บรถเพิ่ม',
  shopPurchaseSuccessGender: 'เปลี่ยนเพศตัวละครแล้ว',
  // Confirms the change asked about in shopConfirmFamilyName and should be given the same name. It
  // is phrased as already done, so it belongs after the change has succeeded.
  shopPurchaseSuccessFamilyName: (name) => `เปลี่ยนชื่อแฟมิลี่เป็น ${name} แล้ว`,
  // Completes shopConfirmNickname. The name is the new one; passing the old one would tell the
  // player that nothing had changed.
  shopPurchaseSuccessNickname: (name) => `เปลี่ยนชื่อในเกมเป็น ${name} แล้ว`,
  // Unlike the two rename messages, this presents the number as the player's current one, not as a
  // change. The digits are inserted without grouping, just as in the confirmation question.
  shopPurchaseSuccessSimCard: (number) => `เบอร์ซิมใหม่ของคุณคือ ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'สินค้าอาจเข้าช้าได้ถึง 5 นาที',

  // Purchase overlays
  shopPurchaseLoadingText: 'กำลังดำเนินการซื้อ...',
  shopRefreshLoadingText: 'กำลังอัปเดตร้านค้า...',
  pleaseWait: 'รอสักครู่ …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'ซื้อ Velno Gems',
  shopGemsPurchaseDescription:
    'คุณกำลังจะแลก Velno Coins เป็น Velno Gems ใส่ *จำนวน (Velno Coins)* ที่ต้องการแลกเป็น Velno Gems ในช่องด้านล่าง',
  // The rate is the number of gems received for one coin, in that direction. With a rate of 10 the
  // line ends in '1 VC=10VG', and 5 coins become 50 gems. Passing coins per gem would turn the
  // statement upside down.
  shopGemsPurchaseRate: (rate) => `อัตราแลก: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'ต่อไป',
  shopGemsPurchaseInvalidAmount: 'ใส่จำนวนให้ถูกต้อง',
  shopGemsPurchaseConfirmTitle: 'ยืนยันการซื้อ',
  // What the player gives comes first, what the player gets second. The two are not checked
  // against the rate shown earlier: at 10 gems a coin, the caller has to work out 50 itself and
  // pass 5 and 50.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `คุณจะแลก ${coins} Velno Coins เป็น ${gems} Velno Gems ซื้อเลยไหม?`,
  // Reports the gems alone, without the coins spent. The amount should be the one that was
  // confirmed in the preceding question, so that both dialogs tell the same story.
  shopGemsPurchaseSuccess: (gems) => `คุณซื้อ ${gems} Velno Gems แล้ว`,
  shopCaseInsufficientGemsTitle: 'Velno Gems ไม่พอ',
  // Offers to exchange coins and open the case in one step. The arguments are coins first and gems
  // second, in the order of the sentence. shopCaseOpenX10InsufficientDescription takes the same
  // kinds of amounts the other way round, so a call copied from one to the other swaps them
  // without warning.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Velno Gems ไม่พอซื้อ! แลก ${coins} Velno Coins เป็น ${gems} Velno Gems แล้วเปิดกล่องเลยไหม?`,

  // Web checkout
  payment: 'การชำระเงิน',

  // Sign-in on the website
  aghanimAuthProcessing: 'กำลังยืนยันการเข้าสู่ระบบบนเว็บไซต์…',
  aghanimAuthConfirmed: 'ยืนยันการเข้าสู่ระบบบนเว็บไซต์แล้ว',
  aghanimAuthLoginRequired: 'เข้าสู่ระบบในเกมก่อนเพื่อยืนยันการเข้าสู่ระบบบนเว็บไซต์',
  aghanimAuthServerRequired: 'เลือกเซิร์ฟเวอร์ในเกม แล้วสแกนคิวอาร์โค้ดอีกครั้ง',
  aghanimAuthExpired: 'ลิงก์เข้าสู่ระบบหมดอายุแล้ว สแกนคิวอาร์โค้ดบนเว็บไซต์อีกครั้ง',
  aghanimAuthRejected: 'บัญชีนี้เข้าสู่ระบบบนเว็บไซต์ไม่ได้',
  aghanimAuthFailed: 'ยืนยันการเข้าสู่ระบบบนเว็บไซต์ไม่สำเร็จ',
  aghanimAuthRetry: 'ลองใหม่',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'ฝุ่น',
  currencyCasinoChips: 'ชิปคาสิโน',
  currencyHalloween: 'ฟักทอง',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'หน้าหลัก',
  shopNavCases: 'กล่อง',
  shopNavStorage: 'คลัง',
  shopUnavailable: 'เรากำลังปรับปรุงระบบ อีกไม่นานจะกลับมาใช้ได้ตามปกติ',
  productsEmpty: 'ไม่มีสินค้า',
  shopBonusMore: 'แถม',
  shopAnimatedAccessoryLabel: 'ขยับได้',

  // VIP
  shopVipActivated: 'ใช้งานอยู่',
  // The time is a finished piece of text with its unit, such as '3 วัน', and not a date: the
  // wording means 'expires in another'. A date would make the sentence read wrongly.
  shopVipEndsIn: (time) => `หมดอายุในอีก ${time}`,
  shopVipNotActivated: 'ยังไม่เปิดใช้',
  shopVipSelectToExtend: 'เลือกเพื่อต่ออายุ:',
  shopVipSelectToActivate: 'เลือกเพื่อเปิดใช้:',
  // The plus sign is fixed, so the argument is a positive number of days: 7 gives '+7 วัน'. A
  // value that brought its own sign would show two of them.
  shopVipBonusDays: (days) => `+${days} วัน`,
  shopVipBenefitsTitle: 'สิทธิพิเศษ VIP:',
  shopVipBenefitsSubtitle: 'สิทธิพิเศษของสถานะ VIP:',
  shopVipBenefitSalary: 'เงินเดือน *+50%* สูงสุด 1500 ต่อวัน',
  shopVipBenefitExperience: 'ค่าประสบการณ์ *+100%*',
  shopVipBenefitHp: '*+50 HP* เมื่อหน่วยแพทย์ชุบชีวิตและเมื่อเกิดที่โรงพยาบาล',
  shopVipBenefitTransport: 'เรียกรถมาหาตัวได้',
  shopVipBenefitPriority: 'ได้คิวก่อนเมื่อเซิร์ฟเวอร์เต็ม',
  shopVipBenefitHome: 'จ่ายค่าบ้านล่วงหน้าได้นานขึ้น จาก 7 เป็น 21 วัน',
  shopVipBenefitChat: 'เข้าแชต VIP ได้:\n*/vip* - เปิดหรือปิดแชต VIP',
  shopVipBenefitFortuneWheel: 'หมุนวงล้อนำโชคฟรี 1 ครั้ง เมื่อเล่นเพิ่มอีก 1 ชั่วโมง',

  // Cases
  shopCaseLimitedBadge: 'จำนวนจำกัด',
  shopCaseSaleBadge: 'ลดราคา',
  // Uses the multiplication sign, whereas the texts for opening ten cases use the letter x. A
  // search for 'x10' therefore does not find this text, which produces its number from the
  // argument.
  shopCaseOpenCount: (count) => `เปิด ×${count}`,
  shopCaseDailyNotOwned: 'คุณไม่มีกล่องรายวัน! เล่น 20 นาทีแล้วรับกล่องใน RozOra',
  shopCaseSpecialNotOwned: 'คุณไม่มีกล่องพิเศษ! ย่อยไอเทมในคลังเพื่อรับกล่อง',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `อัตราดรอปของ ${name}`,
  shopCaseDropRateGotIt: 'เข้าใจแล้ว',

  // Opening cases
  shopCaseOpenConfirmTitle: 'ยืนยัน',
  // Asks about opening and mentions no payment. When cases have to be bought first, one of the
  // purchase texts below is needed, since this one would hide the cost from the player.
  shopCaseOpenConfirmDescription: (count) => `เปิด ${count} กล่องไหม?`,
  shopCaseOpenConfirmButton: 'เปิด',
  shopCasePurchaseConfirmTitle: 'ยืนยันการซื้อ',
  // Concerns a purchase without a count, so it reads as one case. Neither price nor quantity is in
  // the sentence.
  shopCasePurchaseConfirmDescription: (name) => `ซื้อ ${name} ไหม?`,
  shopCaseOpenX10ConfirmTitle: 'ยืนยันการซื้อ',
  // The ten is written into the text and not passed in, so this cannot serve another batch size.
  // The same holds for the button label and the other two texts of the ten-case flow.
  shopCaseOpenX10ConfirmDescription: (name) => `เปิด ${name} x10 ไหม?`,
  // The name comes second in the arguments but first in the sentence, ahead of the owned count.
  // The last line promises that all 10 cases will be opened, so owned and missing must add up to
  // 10: with 7 owned, 3 are missing, and the price covers those 3, not the full ten. Nothing here
  // checks the sum.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `คุณมี ${name} ${owned} กล่อง\nซื้อเพิ่มอีก ${missing} กล่องในราคา ${price} Velno Gems แล้วเปิดเลยไหม?\nซื้อแล้วคุณจะเปิดครบทั้ง 10 กล่อง`,
  shopCaseOpenX10ConfirmButton: 'เปิด x10',
  // Gems come first and are the shortfall, not the full price; coins come second and are what is
  // exchanged to cover it. If opening costs 100 gems and the player has 60, the first argument is
  // 40. At 10 gems a coin the second would be 4.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `ขาดอีก ${gems} Velno Gems จึงจะเปิด 10 กล่องได้ แลก ${coins} Velno Coins แล้วเปิดเลยไหม? ซื้อแล้วคุณจะเปิดครบทั้ง 10 กล่อง`,

  // Case opening scene
  shopCaseProcessingText: 'กำลังดำเนินการ...',
  shopCaseOpeningTapToOpen: 'แตะเพื่อเปิดกล่อง',

  // Case rewards
  shopCaseRewardSkip: 'ข้าม',
  shopCaseRewardRemaining: 'เหลือ',
  shopCaseRewardClaim: 'รับทั้งหมด',
  shopCaseRewardDisenchant: 'ย่อย',
  shopCaseRewardsClaimedSuccess: 'รางวัลเข้าคลังแล้ว!',
  shopCaseRewardSelectAll: 'เลือกทั้งหมด',
  shopCaseRewardYouReceived: 'คุณได้รับ',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'ยืนยันการย่อย',
  // Puts the question on the first line and the gain on the second, so the player sees the dust
  // amount before agreeing. The help text warns that dusting cannot be undone, which makes a
  // correct amount matter here.
  shopCaseSprayConfirmDescription: (amount) => `แน่ใจไหมว่าจะย่อยไอเทมนี้?\nคุณจะได้รับฝุ่น: ${amount}`,
  shopCaseSprayConfirmButton: 'ย่อย',
  // Repeats the gain once the item is gone, so the amount should equal the one in the
  // confirmation. storageDustSuccess has the same wording under another key; a change made to one
  // must be made to the other to keep the two screens alike.
  shopCaseSpraySuccess: (amount) => `ย่อยไอเทมแล้ว ได้รับฝุ่น ${amount}`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `กล่องพิเศษ x${count}`,
  shopCaseTapToContinue: 'แตะเพื่อไปต่อ',

  // Cases help
  shopCasesHelpTitle: 'คู่มือกล่อง',
  shopCaseTutorialStep1Title: 'กล่อง',
  shopCaseTutorialStep1: 'เปิดกล่องลุ้นรางวัลสุ่มหลากหลายประเภทและความหายาก! ยิ่งไอเทมหายาก รางวัลก็ยิ่งมีค่า',
  shopCaseTutorialStep2Title: 'ย่อยไอเทม',
  shopCaseTutorialStep2:
    'ไอเทมที่ไม่ต้องการเอามาย่อยได้ คุณจะได้ฝุ่นและเติมแถบการย่อย พอแถบเต็มก็รับกล่องพิเศษฟรีไปเลย! \n\nสำคัญ: ค่าประสบการณ์และสกุลเงินย่อยไม่ได้',
  shopCaseTutorialStep3Title: 'รับกล่องพิเศษได้ยังไง?',
  shopCaseTutorialStep3:
    'เปิดกล่องแล้วแตะการ์ดไอเทมที่อยากย่อย ไอเทมที่เลือกจะแสดงจำนวนฝุ่นที่จะได้รับ เมื่อเลือกแล้วปุ่ม “ย่อย” จะกดได้ \n\nระวัง! ยืนยันแล้วจะย้อนกลับไม่ได้!',
  shopCaseTutorialStep4Title: 'คลังรางวัล',
  shopCaseTutorialStep4:
    'รางวัลทั้งหมดจากกล่องและไอเทมที่ล้นกระเป๋าหลักจะอยู่ที่นี่ \n\nไอเทมในคลังจะย่อยหรือย้ายเข้ากระเป๋าก็ได้',
  shopCaseTutorialGotIt: 'เข้าใจแล้ว!',

  // Storage
  storageSelectItems: 'เลือกไอเทมอย่างน้อยหนึ่งชิ้น แล้วส่งเข้ากระเป๋าหรือย่อยเป็นฝุ่น',
  storageTakeAction: 'หยิบ',
  storageDustAction: 'ย่อย',

  // Storage: item details
  storageItemsInInventory: (count) => `ไอเทมในกระเป๋า: ${count}`,
  storageSelectAction: 'เลือกสิ่งที่ต้องการทำ',
  storageShelfLife: 'อายุการเก็บ:',
  storageShelfLifeUnlimited: 'ไม่จำกัด',

  // Storage: VIP item
  storageVipCanActivate: (days) => `เปิดใช้ VIP ได้ ${days} วัน`,
  storageVipStatusLabel: 'สถานะ VIP: ',
  storageVipStatusActive: 'ใช้งานอยู่',
  storageVipStatusNotActive: 'ยังไม่เปิดใช้',
  // The brackets belong to the text, so the result can stand after the VIP status: 'สถานะ VIP: ',
  // then 'ใช้งานอยู่', then '(เหลือ 3 วัน)'. It has no leading space, so whoever joins the parts
  // supplies the gap before the bracket.
  storageVipRemaining: (time) => `(เหลือ ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'ใส่จำนวนที่จะย่อย',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `ย่อยไอเทมแล้ว ได้รับฝุ่น ${amount}`,
  storageMoveToInventorySuccess: 'ไอเทมเข้ากระเป๋าแล้ว',
  storageItemExpiredWarning: 'ไอเทมนี้หมดอายุแล้ว ใช้ไม่ได้อีก',
  storageNoAutoSlotsWarning: 'ช่องเก็บรถไม่พอ',
  storageNoSpaceWarning: 'จัดที่ว่างในกระเป๋าก่อน!',
  storageBuySlotsAction: 'ซื้อ',

  // Casino: titles
  casinoBlackjackTitle: 'แบล็กแจ็ก',
  casinoDiceTitle: 'ลูกเต๋า',
  casinoSlotsTitle: 'สล็อตแมชชีน',
  fortuneWheelTitle: 'วงล้อนำโชค',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'รับเดิมพันของคุณแล้ว',
  casinoDiceConfirmOrIncrease: 'ใส่จำนวน',
  casinoDiceWaitGameEnd: 'รอให้เกมจบก่อน',
  casinoDiceWaiting: 'กำลังรอ',
  casinoDiceGameFinished: 'เกมจบแล้ว',
  casinoDiceGameInProgress: 'เกมเริ่มไปแล้ว',
  // Ends with the bare number and no unit: 12 gives 'รอบต่อไปในอีก: 12'. The letter for seconds is
  // a separate text just below, so a screen that wants it has to append it.
  casinoDiceNextIn: (seconds) => `รอบต่อไปในอีก: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Gives a maximum bet without saying whose it is. The similar text two entries below speaks of
  // the table's maximum, so showing one in place of the other changes what the player is told
  // about the limit.
  casinoDiceMaxBet: (amount) => `เดิมพันสูงสุด ${amount}`,
  casinoDicePlaceBet: 'วางเดิมพัน',
  // States the limit of the table. casinoDiceMaxBetReached, the notice for reaching the maximum,
  // contains no amount, so a player who needs the figure has to get it from a text like this one.
  casinoDiceTableMaxBet: (amount) => `เดิมพันสูงสุดของโต๊ะ ${amount}`,
  casinoYou: 'คุณ',

  // Blackjack
  casinoBlackjackPlaceBets: 'วางเดิมพันเลย!',
  casinoBlackjackGameStartsIn: 'เกมเริ่มในอีก:',
  casinoBlackjackTurnPhase: 'ตาผู้เล่น:',
  casinoBlackjackHitOrStand: 'หยุดหรือจั่วเพิ่ม?',
  casinoBlackjackStand: 'หยุด',
  casinoBlackjackHit: 'จั่วเพิ่ม',
  casinoBlackjackYourBet: 'เดิมพันของคุณ',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'ว่าง',
  casinoBlackjackBetPlaced: 'วางเดิมพันแล้ว',
  casinoBlackjackNoBet: 'ไม่มีเดิมพัน',
  casinoBlackjackDealer: 'เจ้ามือ',
  // The result texts that follow begin with a space and an opening bracket so that they can be
  // joined straight onto this one: 'แต้ม: 21' and ' (แบล็กแจ็ก)' make 'แต้ม: 21 (แบล็กแจ็ก)'.
  // Trimming those strings would glue the bracket to the number.
  casinoBlackjackPoints: (points) => `แต้ม: ${points}`,
  casinoBlackjackResultBlackjack: ' (แบล็กแจ็ก)',
  casinoBlackjackResultWin: ' (ชนะ)',
  casinoBlackjackResultBust: ' (แต้มเกิน)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'โต๊ะนี้ไม่มีที่ว่าง',
  casinoBlackjackGameInProgressWait: 'เกมกำลังดำเนินอยู่ รอเกมใหม่',
  casinoBlackjackBetAlreadyPlaced: 'คุณวางเดิมพันแล้ว รอเกมเริ่ม',
  casinoBlackjackMaxCardsTaken: 'คุณจั่วไพ่ครบจำนวนสูงสุดแล้ว',
  casinoBlackjackWaitNewGame: 'รอเกมใหม่เริ่ม',
  casinoBlackjackLose: 'คุณแพ้ ไว้แก้มือตาหน้า!',
  casinoBlackjackPush: 'เสมอ ได้เดิมพันคืน',
  casinoBlackjackBust: 'แต้มเกิน จบเกม ไว้แก้มือตาหน้า!',
  casinoBlackjackYouWonTitle: 'คุณชนะได้:',
  // Just the amount with its unit, without a verb. It completes the title above, which ends in a
  // colon: 'คุณชนะได้:' followed by '200 ชิป'.
  casinoBlackjackChipsAmount: (amount) => `${amount} ชิป`,
  casinoBlackjackCongratsBlackjack: 'ยินดีด้วย! แบล็กแจ็ก!',
  // The whole statement in one string, for a place with no separate title. Shown under
  // casinoBlackjackYouWonTitle it would say twice that the player has won.
  casinoBlackjackYouWon: (amount) => `คุณชนะได้ ${amount} ชิป`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# กติกา\n\n## เป้าหมาย\n\nทำแต้มให้ได้มากที่สุดแต่ไม่เกิน 21 และต้องมากกว่าเจ้ามือ\n\n## วิธีเล่น\n\nผู้เล่นและเจ้ามือได้ไพ่คนละ 2 ใบ\n\nไพ่ของเจ้ามือหงายหนึ่งใบ คว่ำหนึ่งใบ\n\n## การชนะ\n\nคุณชนะเมื่อ:\n- คุณมีแต้มมากกว่าเจ้ามือ\n- เจ้ามือมีแต้มเกิน 21',

  // Dice
  casinoDiceBetPhase: 'วางเดิมพัน',
  casinoDiceWaitingPlayersPhase: 'รอผู้เล่น',
  casinoDiceRollPhase: 'รอบปัจจุบัน',
  casinoDiceConfirmParticipation: 'วางเดิมพันให้เท่ากันเพื่อยืนยันเข้าร่วม',
  casinoDiceRollHint: 'ทอยลูกเต๋า\nใครแต้มสูงสุดชนะ',
  casinoDiceAlreadyRolled: 'คุณทอยแล้ว\nรอผู้เล่นคนอื่น',
  casinoDiceRoll: 'ทอยลูกเต๋า',

  // Dice: bank and seats
  casinoDiceBank: 'กองกลาง',
  // A function although it inserts nothing, so it has to be called like the texts with arguments
  // to obtain the string. TypeScript accepts a function with fewer parameters than its declared
  // type lists, so any argument passed would be ignored. The result ends in a colon and a space,
  // which keeps a value placed after it from touching the colon.
  casinoDiceWinnerTakes: () => 'ผู้ชนะได้: ',
  casinoDiceEmptySlot: 'ว่าง',
  casinoDiceNotRolled: 'ไม่ได้ทอย',

  // Dice: notices
  casinoDiceMinBetReached: 'นี่คือเดิมพันขั้นต่ำแล้ว',
  casinoDiceMaxBetReached: 'นี่คือเดิมพันสูงสุดแล้ว',
  casinoDiceBetAlreadyPlaced: 'คุณวางเดิมพันแล้ว รอเกมเริ่ม',
  casinoDiceAlreadyRolledHint: 'คุณทอยลูกเต๋าแล้ว รอผู้เล่นคนอื่น',
  casinoDiceGameFinishedHint: 'เกมจบแล้ว รอเกมใหม่เริ่ม',
  casinoDiceGameOverForYou: 'เกมนี้จบแล้วสำหรับคุณ',
  casinoDiceYouWonTitle: 'คุณชนะได้:',
  // Has the same wording as casinoBlackjackChipsAmount but its own key, so either game can be
  // reworded without affecting the other. It continues casinoDiceYouWonTitle, which ends in a
  // colon.
  casinoDiceWinChips: (amount) => `${amount} ชิป`,

  // Slot machine
  casinoSlotsTotalBet: 'เดิมพันรวม',
  casinoSlotsYouWonTitle: 'คุณชนะได้',
  casinoSlotsSuperWinTitle: 'ชนะสุดปัง!',
  casinoSlotsWinChipsLabel: 'ชิป',
  casinoSlotsWaitMessage: 'รอผลก่อน',
  casinoSlotsErrorMessage: 'เกิดข้อผิดพลาด ตรวจสอบอินเทอร์เน็ตของคุณ',
  casinoSlotsJackpotTitle: 'แจ็กพอต!',

  // Fortune wheel
  casinoSpinPriceLabel: 'หมุน',
  casinoVipFreeSpinsInfo: 'หมุนฟรี 1 ครั้งทุกวัน เมื่อเล่นครบ 2 ชม.!',
  casinoNextFreeSpinIn: 'ครั้งต่อไปในอีก:',
  casinoFreeSpinAvailableLabel: 'หมุนฟรี',
  casinoFreeSpinAvailableStatus: 'พร้อมแล้ว',
  casinoVipDescriptionLocked: 'หมุนฟรีวันละ 1 ครั้ง เมื่อเล่นเพิ่มอีก 1 ชม.',
  casinoVipDescriptionUnlocked: 'หมุนฟรี +1 ครั้งในอีก',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'วงล้อนำโชค - อัตราดรอป',
  casinoWheelInfoGuaranteedRewardLabel: 'ได้แน่นอน 1 รางวัลจากรายการนี้:',
  confirmCta: 'ยืนยัน',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'คุณชนะได้:',
  casinoWheelWinChipsLabel: 'ชิป',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'ซื้อชิป',
  // The rate is the price of one chip in R$, so with a rate of 2, a purchase of 100 chips costs
  // 200 R$. The asterisks enclose the entire line, not just the number, and both must remain for
  // the pair to be recognised.
  casinoChipsPurchaseRate: (rate) => `*อัตราแลก: 1 ชิป = ${rate} R$*`,
  casinoChipsPurchaseEnterAmount: 'ใส่จำนวนชิปที่จะซื้อ',
  casinoChipsInputHint: 'ใส่จำนวน',
  buy: 'ซื้อ',
  casinoChipsPurchaseConfirmTitle: 'ยืนยันการซื้อ',
  // The arguments are price then chips, but the sentence mentions the chips first. For 100 chips
  // at 200 R$ the call passes 200 and then 100. Reversing them yields a believable sentence with
  // the wrong cost, which is hard to notice. Both units are supplied here, inside the asterisks.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `ซื้อ *${chips} ชิป* ในราคา *${price} R$* ยืนยันไหม?`,
  casinoChipsRealsCurrencyName: 'เรอัล',

  // Selling chips
  casinoChipsSellTitle: 'ขายชิป',
  casinoChipsSellEnterAmount: 'ใส่จำนวนชิปที่จะขาย',
  casinoChipsSellAction: 'ขาย',

  // Leaving the casino
  casinoExitConfirmTitle: 'ออก',
  casinoExitConfirmBody: 'คุณจะเสียเงินเดิมพัน แน่ใจไหมว่าจะออกจากเกม?',
  casinoExitConfirmStay: 'อยู่ต่อ',
  casinoExitConfirmLeave: 'ออก',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'มีขาย',
  dealerSoldOut: 'ขายหมด',

  // Car dealer: colors
  dealerTabBodyColor: 'สีหลัก',
  dealerTabWheelColor: 'สีรอง',
  dealerColorGray: 'เทา',
  dealerColorLightBlue: 'ฟ้า',
  dealerColorBlue: 'น้ำเงิน',
  dealerColorRed: 'แดง',
  dealerColorBurgundy: 'เลือดหมู',
  dealerColorBrown: 'น้ำตาล',
  dealerColorYellow: 'เหลือง',
  dealerColorOrange: 'ส้ม',
  dealerColorGreen: 'เขียว',
  dealerColorDarkGreen: 'เขียวเข้ม',
  dealerColorMagenta: 'บานเย็น',
  dealerColorPurple: 'ม่วง',
  dealerColorWhite: 'ขาว',
  dealerColorBlack: 'ดำ',
  // Labels a colour by its number, so 3 gives 'สี 3'. The named colours above are bare words
  // without 'สี' in front; here the word is needed, because a number alone would not say what it
  // refers to.
  dealerColorNumber: (colorId) => `สี ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'ซื้อสำเร็จ! เรียกรถได้ที่มิเตอร์จอดรถ',
  dealerPurchaseSuccessFamily: 'ซื้อสำเร็จ! รถเข้าโรงรถของแฟมิลี่แล้ว',
  dealerNotAvailable: 'รถคันนี้หมดสต็อก รอติดตามรถล็อตใหม่ได้เลย!',
  dealerFamilyColorOnly: 'ซื้อรถให้แฟมิลี่ได้เฉพาะสีประจำแฟมิลี่เท่านั้น',
  dealerColorLocked: 'สีนี้ยังไม่เปิดให้ใช้',

  // Car dealer: popups
  dealerNoSlotsTitle: 'ช่องเก็บรถไม่พอ',
  dealerNoSlotsDescription: 'ช่องเก็บรถของคุณเต็มแล้ว ไปซื้อช่องเพิ่มไหม?',
  dealerGoTo: 'ไปเลย',
  dealerTestDriveButton: 'ทดลองขับ',
  // The verb in the question is repeated by the action text below, 'เริ่ม', so the two should be
  // changed together. The vehicle name stands between spaces and is not translated or altered.
  dealerTestDriveConfirm: (vehicleName) => `เริ่มทดลองขับ ${vehicleName} ไหม?`,
  dealerTestDriveStartAction: 'เริ่ม',
  dealerPurchaseConfirm: 'อยากซื้อรถคันนี้ไหม?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'รถในโชว์รูม',
  dealerAssortmentSchedulePrefix: 'รถในโชว์รูมจะเปลี่ยนใหม่ ',
  dealerAssortmentScheduleHighlight: 'ทุกวันจันทร์เวลา 00:00',
  dealerAssortmentDescription: 'คุณดูรถได้ทุกคัน แต่ซื้อได้เฉพาะรุ่นที่มีในสต็อก\nแวะมาที่โชว์รูมบ่อยๆ เพื่อดูรถล็อตใหม่',
  // Takes a formatted remaining time, not a moment. The schedule texts above announce the change
  // for Mondays at 00:00, so the countdown should end at that same point: at 22:00 on Sunday it
  // would show 2 hours.
  dealerAssortmentRefreshIn: (time) => `รถล็อตใหม่มาในอีก: ${time}`,

  // Garage
  garageEmpty: 'คุณยังไม่มีรถ!',

  // Styling center
  neonType: 'แบบไฟนีออน',
  neonColor: 'สีไฟนีออน',
  lightsColor: 'สีไฟหน้า',
  windowTintColor: 'สีฟิล์ม',
  bodyColor: 'สีตัวถัง',
  wheelColor: 'สีล้อ',
  vinyl: 'สติกเกอร์',
  stroboscopes: 'ไฟสโตรบ',

  // Styling center: variants
  noNeon: 'ไม่มีนีออน',
  staticNeon: 'นิ่ง',
  blinkingNeon: 'กะพริบ',
  sharpNeon: 'ฉับไว',
  rainbowNeon: 'นุ่มนวล',
  noStrobe: 'ไม่มีไฟสโตรบ',
  policeStrobe: 'ตำรวจ',
  strobeMode2: 'โหมด 2',
  strobeMode3: 'โหมด 3',
  strobeMode4: 'โหมด 4',
  noVinyl: 'ไม่มีสติกเกอร์',

  // Styling center: dialogs
  neonTypeIncompatible: 'ไฟนีออนแบบนี้เลือกสีไม่ได้!',
  cancel: 'ยกเลิก',
  install: 'ติดตั้ง',

  // Tire service
  suspensionHeight: 'ความสูงช่วงล่าง',
  tireWidth: 'ความกว้างยาง',
  wheelSpacers: 'สเปเซอร์',
  frontCamber: 'แคมเบอร์หน้า',
  rearCamber: 'แคมเบอร์หลัง',

  // Speedometer
  speedometerUnitKmh: 'กม./ชม.',

  // Season pass
  velnoPassNavRewards: 'รางวัล',
  velnoPassNavDailyTasks: 'ภารกิจรายวัน',
  velnoPassNavWeeklyTasks: 'ภารกิจรายสัปดาห์',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `จบในอีก ${time}`,
  velnoPassOpenCta: 'เปิดเลย!',
  velnoPassUpgradeCta: 'อัปเกรดเลย!',
  velnoPassActivatedCta: 'ใช้งานอยู่',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'ลิมิตรายสัปดาห์: ',
  // Experience earned from weekly tasks precedes its limit: 300 and 1000 give '300/1000XP'. The
  // prefix above ends in a space so that this can follow it directly. The season level label
  // writes the unit in front instead, as in 'XP 300/1000'. No capping takes place, so a value over
  // the limit is shown as passed.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ เลเวล',
  velnoPassMaxLevelCta: 'เลเวลสูงสุด',
  velnoPassCollectAllCta: 'รับทั้งหมด',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'ยังรับไม่ได้',
  velnoPassActivatePremiumCaption: 'ปลดล็อกสายรางวัล Premium!',
  velnoPassActivatePremiumCta: 'เปิดใช้ VELNO PASS',
  velnoPassRewardClaimedCta: 'รับแล้ว',
  velnoPassRewardCollectCta: 'รับ',
  storageVipActivateAction: 'เปิดใช้',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'รับรางวัลไม่ได้ เพราะซีซัน Velno Pass จบไปแล้ว',
  velnoPassRewardClaimError: 'รับรางวัลไม่สำเร็จ ลองใหม่ภายหลัง',
  velnoPassRewardsAddedToStorage: "รางวัลเข้า 'คลัง' แล้ว!",
  shopCaseRewardTapToContinue: 'แตะเพื่อไปต่อ',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'ซื้อเลเวล',
  velnoPassBuyLevelsShopSubtitle: 'ซื้อเลเวลเพื่อไปได้ไวขึ้นใน Velno Pass!',
  // First of three figures about buying levels: where the player is now. Together with the maximum
  // it lets the player judge the number in the third text.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `เลเวลตอนนี้: ${level}`,
  // The ceiling is passed in and not written into the text, so a season with a different number of
  // levels needs no new translation.
  velnoPassBuyLevelsStatMaxLevel: (level) => `เลเวลสูงสุด: ${level}`,
  // A number of levels, not a level to reach. At level 12 with a maximum of 50, no more than 38
  // could be bought. The subtraction is left to the caller, and the three figures contradict each
  // other on screen if it is skipped.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `ซื้อได้: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'ตอนนี้ยังซื้อเลเวลไม่ได้',
  velnoPassBuyLevelsProcessing: 'กำลังดำเนินการ...',
  velnoPassBuyLevelsInvalidQuantity: 'ใส่จำนวนเลเวลที่จะซื้อให้ถูกต้อง',
  velnoPassBuyLevelsConfirmTitle: 'ยืนยันการซื้อ',
  // The argument is how many levels are bought, not the target level. Going from 12 to 15 is a
  // purchase of 3. The cost is not mentioned in this question.
  velnoPassBuyLevelsConfirmBody: (levels) => `ซื้อ ${levels} เลเวลของ Velno Pass ไหม?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Velno Coins ไม่พอ',
  velnoPassBuyLevelsCurrencyInfoBody: 'ไปเติม Velno Coins ไหม?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'ไปเลย',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'เลเวลอัป!',
  // Shows the gain behind a fixed plus sign: rising from 12 to 15 gives '+3 เลเวล VELNO PASS'.
  // Passing the new level would announce a gain of 15.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} เลเวล VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'แตะเพื่อไปต่อ',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'รับทันที:',
  velnoPassSubscriptionsPremiumBulletRewards: 'สิทธิ์รับรางวัลสาย Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'สิทธิ์ทำภารกิจ Premium',
  velnoPassSubscriptionsExclusiveHeader: 'รวม Premium ไว้แล้ว และรับเพิ่มทันที:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 เลเวล Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 กล่องรถ',
  // The apostrophes round the vehicle name are part of the visible text. They need no escaping
  // because the template is delimited by backticks; turned into a single-quoted string, they would
  // end it early.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) => `รถสุดพิเศษ '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 เลเวล',
  // Names two conditions: unlocking Premium and reaching the given level. The level is inserted
  // between apostrophes, like the other stressed phrases here, and should be the one at which the
  // last exclusive reward becomes available, since the sentence promises all of them.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `ปลดล็อก 'Velno Pass Premium' แล้วอัปเลเวลให้ถึง '${level}' เพื่อรับ 'รางวัลสุดพิเศษ' ทั้งหมดของซีซันนี้`,
  // Vehicle first, case second, as in the sentence. The success texts below take the case first.
  // The ten levels are written into the text, and the same figure appears in the bullet, the short
  // label and both Exclusive success messages, so a change in the number granted means editing all
  // of these.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `อัปเกรด 'VELNO PASS' เป็น 'Exclusive' แล้วรับทันที '10 เลเวล' พร้อมรถสุดพิเศษ '${vehicleName}' และ '${caseName}' เป็นของขวัญ!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `แน่ใจไหมว่าจะซื้อ Velno Pass Premium ในราคา ${price}?`,
  // No currency is added after the price, so the argument has to include it, for example '500
  // Velno Coins'. velnoPassCurrencyName holds the currency name separately and can be used to
  // build that value.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `แน่ใจไหมว่าจะซื้อ Velno Pass Exclusive ในราคา ${price}?`,
  // For a player who already has Premium and moves up to Exclusive, so the price is that of the
  // step, not of a full Exclusive purchase. As with the other two questions, it must arrive with
  // its currency.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `แน่ใจไหมว่าจะอัปเกรดเป็น Velno Pass Exclusive ในราคา ${price}?`,
  velnoPassPurchaseSuccessPremium: 'เปิดใช้ Velno Pass Premium แล้ว!',
  // Case first, vehicle second, the reverse of velnoPassSubscriptionsUpgradeDescription. Both
  // arguments are names, so a swap passes unnoticed by the compiler and does no more than reorder
  // the list. The text also says that the rewards are already in storage, so it belongs after they
  // have been granted.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `คุณได้ 10 เลเวล Velno Pass, ${caseName} และ ${vehicleName}! รางวัลเข้าคลังแล้ว`,
  // Same argument order as the Exclusive message above, but it speaks of an upgrade. The ten
  // levels are fixed in this sentence too and have to match what the upgrade really grants.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `คุณอัปเกรดเป็น Velno Pass Exclusive แล้ว! ได้รับ 10 เลเวล, ${caseName} และ ${vehicleName} รางวัลทั้งหมดเข้าคลังแล้ว`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'รับ',
  velnoPassTaskCompletedLabel: 'สำเร็จแล้ว',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Does not say whether daily or weekly tasks are meant, so one text serves both lists. The time
  // must therefore be the one that belongs to the list on screen.
  velnoPassTasksRefreshIn: (time) => `ภารกิจใหม่มาในอีก: ${time}`,
  velnoPassTasksResetCta: 'รีเซ็ตภารกิจ',
  velnoPassTaskTrackingStarted: 'กำลังติดตามภารกิจนี้',
  velnoPassTaskTrackingStopped: 'เลิกติดตามภารกิจนี้แล้ว',
  reals: 'เรอัล',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'ยืนยัน',
  velnoPassTasksResetBodyDaily: 'รีเซ็ตภารกิจ<hl>รายวัน</hl>ไหม?',
  velnoPassTasksResetBodyWeekly: 'รีเซ็ตภารกิจ<hl>รายสัปดาห์</hl>ไหม?',
  velnoPassTasksResetSubtitle: 'ภารกิจที่ทำสำเร็จแล้วจะไม่เปลี่ยนใหม่',

  // Season pass: load error
  tryLater: 'ลองใหม่ภายหลัง',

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
  halloweenTabFinished: 'จบแล้ว',
  // Label for a tab whose activity has not begun, with the remaining time already formatted. After
  // the end, the fixed text above takes its place, so no negative or zero time should be passed
  // here to signal an ending.
  halloweenTabStartsIn: (time) => `เริ่มในอีก: ${time}`,
  halloweenEventStartsInLabel: 'อีเวนต์เริ่มในอีก:',
  halloweenEventTimerLabel: 'อีเวนต์จบในอีก:',
  halloweenEventFinished: 'อีเวนต์จบแล้ว!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'หาฟักทอง ใช้ฟักทอง แล้วไต่อันดับไปคว้ารางวัลเพื่อรับฟักทองเพิ่มอีก!\n\nไปที่สุสานเพื่อแวะร้านค้าอีเวนต์และเสกรถของคุณให้เป็นฟักทอง!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'คืนวันที่ 31 ตุลาคม ชาว Velno ทั้งเมืองจะออกมาฉลองฮาโลวีนบนท้องถนน อยู่ในเกมตอนเที่ยงคืนนะ — เหล่าวิญญาณมีของขวัญให้ทุกคน!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'สัปดาห์แห่งเซอร์ไพรส์: ตั้งแต่ 13:00 ถึง 00:00 เราสุ่มแจกของขวัญให้ชาว Velno ทุกชั่วโมง! ทุกคนในเมืองมีสิทธิ์ลุ้น ออนไลน์ไว้แล้วมาลองดวงกัน!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription: 'สู้กับแฟมิลี่อื่นเพื่อยึดครองท้องถนน แสดงอิทธิพลให้ทุกคนเห็น!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription: 'ตัวใครตัวมันในสนามปิด สู้กับผู้เล่นคนอื่นแล้วเก็บฟักทองได้ทุกวัน',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription: 'ซิ่งรอบเมืองยามค่ำคืนหนึ่งรอบ เข้าเส้นชัยแล้วรับฟักทองได้ทุกวัน!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'ลุยเลย',
  halloweenEventNotStarted: 'อีเวนต์ยังไม่เริ่ม',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'จะเข้าร่วมอีเวนต์ได้ต้องมี',
  // Finishes the sentence begun by the label above: 'จะเข้าร่วมอีเวนต์ได้ต้องมี' followed by
  // 'เลเวล 5'. Neither half makes sense alone, and the label has to come first. Keeping them
  // separate allows the level to be drawn in a different style.
  halloweenLevelRequirementValue: (level) => `เลเวล ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription: 'วันใหม่ รางวัลใหม่! เล่น 30 นาทีแล้วรับของขวัญพิเศษจากวิญญาณฮาโลวีน!',
  // The number is printed as given, so it has to count from 1. An array index passed directly
  // would label the first day 'วันที่ 0'.
  halloweenAdventDay: (day) => `วันที่ ${day}`,
  halloweenAdventNextRewardLabel: 'รางวัลถัดไปในอีก:',
  halloweenAdventClaim: 'รับ',
  halloweenAdventClaimAll: 'รับทั้งหมด',
  halloweenAdventClaimNotYet: 'ยังไม่ถึงเวลารับรางวัล',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'มีเรื่องประหลาดเกิดขึ้นใน Velno ฟักทองพูดได้โผล่มาเต็มไปหมด! ออกสำรวจให้ทั่ว ตามหาให้ครบ ฟังว่าพวกมันอยากบอกอะไร แล้วรับรางวัลพิเศษ!',
  halloweenAnomaliesProgressLabel: 'ฟักทองที่หาเจอแล้ว:',
  // Expects the total needed for the reward, not the number still to be found. With 3 of 10
  // pumpkins found, the argument remains 10. The two fixed texts below replace this one once the
  // reward can be claimed and after it has been.
  halloweenAnomaliesRewardLocked: (count) => `รางวัลพิเศษเมื่อเจอฟักทอง ${count} ลูก!`,
  halloweenAnomaliesRewardClaimable: 'รับรางวัล',
  halloweenAnomaliesRewardClaimed: 'รับรางวัลแล้ว',
  // The time is a remaining duration in finished form. The sentence ends with it, so a unit that
  // is missing from the argument is missing on screen.
  halloweenAnomaliesNextWave: (time) => `ระลอกใหม่มาในอีก ${time}`,
  halloweenAnomaliesHurryUp: 'รีบหน่อย!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription: 'อีเวนต์ใกล้เริ่มแล้ว เตรียมตัวชิงอันดับกันได้เลย!',
  halloweenRatingPlaceColumn: 'อันดับ',
  halloweenRatingPlayerColumn: 'ผู้เล่น',
  halloweenRatingScoreColumn: 'คะแนน',
  halloweenRatingRewardsColumn: 'รางวัล',
  // Marks the player's own row by adding the word for 'you' in brackets after the name. Other rows
  // need the plain name; giving them this text would label several players as the reader.
  halloweenRatingCurrentPlayer: (name) => `${name} (คุณ)`,
  halloweenRatingNoPointsHint: 'เก็บสกุลเงินอีเวนต์เพื่อติดอันดับ',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'รับรางวัลไปแล้ว',
  halloweenRewardNotAvailable: 'ยังรับรางวัลนี้ไม่ได้',
  halloweenRatingRewardNotAvailable: 'อันดับของคุณไม่มีรางวัล',
  halloweenRatingUnavailable: 'ดูอันดับไม่ได้แล้ว',

  // Halloween: shop
  halloweenShopInfoTitle: 'ร้านค้าใช้ยังไง',
  // The two arguments are not data but the opening and closing marks that colour the heading about
  // purchase limits. They come from the caller so that the translation does not depend on one
  // markup syntax, and they must form a matching pair, or the colour could run on into the bullet
  // points. The limit rules below the heading, including the daily reset at 00:00 server time, are
  // fixed text and have to be edited if the shop's rules change.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `นำ Caveiras เหรียญพิเศษของอีเวนต์ มาแลกไอเทมสุดพิเศษ ทั้งสกิน เครื่องประดับ รถ และของใช้ที่มีประโยชน์\nรับ Caveiras ได้จากการร่วมกิจกรรมอีเวนต์และเปิดกล่องธีมอีเวนต์\n\n${colorStart}ลิมิตการซื้อ${colorEnd}\nไอเทมบางชิ้นมีจำนวนจำกัด ตัวเลขบนการ์ดบอกว่าซื้อเพิ่มได้อีกกี่ชิ้น\n• ลิมิตที่มีไอคอนรีเฟรชจะรีเซ็ตทุกวันเวลา 00:00 ตามเวลาเซิร์ฟเวอร์\n• ลิมิตที่ไม่มีไอคอนจะนับตลอดอีเวนต์และไม่รีเซ็ต`,
  halloweenShopClosesIn: 'ร้านค้าปิดในอีก:',
  // The first number is what remains, not what was bought: with a limit of 5 and 2 already bought,
  // pass 3 and 5 to get 'เหลือ: 3/5'. This is the opposite of the owned and joined pairs earlier,
  // where the first number goes up.
  halloweenShopAvailable: (left, limit) => `เหลือ: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'ยืนยันการซื้อ',
  // Item and price each stand inside their own pair of asterisks, while the currency follows
  // outside them, so styling applied to the price does not reach the currency. The price should be
  // a bare amount, or the currency would appear twice.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `ซื้อ *${item}* ในราคา *${price}* ${currency} ไหม?`,
  halloweenShopQuantityHint: 'แตะเพื่อใส่จำนวน',
  halloweenShopLimitReachedEvent: 'ซื้อไอเทมนี้เพิ่มไม่ได้แล้ว',
  halloweenShopLimitReachedDaily: 'ครบลิมิตวันนี้แล้ว ไว้แวะมาใหม่นะ!',
  halloweenShopNotEnoughCurrency: 'สกุลเงินไม่พอ',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'กำจัดคู่แข่งให้หมด!',
  darkDuelVictory: 'ชัยชนะ',
  darkDuelMatchOver: 'จบแมตช์',
  // The name is the victim's, seen from the player who made the kill. The next text is for the
  // other side and expects the opposite person.
  darkDuelYouKilled: (name) => `คุณสังหาร ${name}`,
  // The name is the killer's, as the reader is the one who died. Both texts take a single name, so
  // the compiler cannot detect that the wrong player was passed.
  darkDuelYouWereKilled: (name) => `คุณถูก ${name} สังหาร`,
  // The word for ammunition and its counter are supplied here, so the second argument is a bare
  // number: 30 gives 'กระสุน 30 นัด'. A weapon without ammunition would still be announced with 0
  // rounds, as there is no shorter form.
  darkDuelWeaponReceived: (weapon, rounds) => `ได้รับ: ${weapon} + กระสุน ${rounds} นัด`,
  // For onlookers, with both players named: the killer first and the victim second. Reversing them
  // gives a valid sentence that reports the opposite result. The two texts above replace one of
  // the names with 'you'.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} สังหาร ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'จบการแข่ง คุณตกรอบแล้ว',

  // Family war
  warLeaders: 'แฟมิลี่ผู้นำ',

  // Deliveries
  guaranaDelivery: 'ส่งกวารานา',
  mafia: 'มาเฟีย:',
  time: 'เวลา:',
  details: 'ดูเพิ่มเติม',
  materialsDelivery: 'ส่งวัสดุ',
  deliveryStatus: 'สถานะ:',
  materialsQuantity: 'จำนวน:',

  // Quest
  questWidgetCompleted: 'สำเร็จแล้ว',

  // Banners
  promoBannerDetails: 'ลุยเลย!',
  bannerSuperSaleBadge: 'ลดกระหน่ำ',
  ftubStatusAvailable: 'เหลือ:',

  // Daily-reward subscription
  velnoDawnTitle: 'แพ็กสมาชิก VELNO DAWN',
  velnoDawnActivated: 'ใช้งานอยู่',
  // The unit is fixed in capitals, so the amount is a bare number. The duration prefix below
  // continues the thought by saying that the total is spread over a 28-day subscription, so this
  // should be the sum for the whole period and not one day's share.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'ตลอดแพ็กสมาชิก 28 วัน สำหรับ',
  velnoDawnDurationPurpose: 'ซื้อกล่อง',
  velnoDawnPurchaseBonusTitle: 'ซื้อแล้วรับทันที',
  velnoDawnMultiplePurchases: 'ซื้อซ้ำได้หลายครั้ง',
  // Remaining purchases before the maximum, as in the event shop. The information text limits
  // continuous use to 168 days, which is 6 periods of 28 days; after 2 purchases under such a
  // limit, the pair would be 4 and 6.
  velnoDawnAvailability: (left, max) => `เหลือ: ${left}/${max}`,
  velnoDawnBuy: 'ซื้อเลย',
  velnoDawnFullAvailableLine1: 'ซื้อแพ็กสมาชิกใหม่ได้',
  // Second half of a message split over two lines. The first line says that a new subscription can
  // be bought, and this one says in how long, so it has no meaning alone and the order cannot be
  // reversed.
  velnoDawnFullAvailableLine2: (time) => `ในอีก ${time}`,
  // Carries its unit, so the argument is a whole number of days. The reward dialog has an
  // identical text under velnoDawnRewardDaysRemainingLine, and the wording should be kept the same
  // in both.
  velnoDawnDaysRemaining: (days) => `เหลืออีก ${days} วัน`,
  // The time is a countdown, not a clock time. According to the information text, the daily reward
  // needs a login after 05:00 server time, so the countdown should be measured against the
  // server's clock and not the device's.
  velnoDawnNextReward: (time) => `รางวัลถัดไปเข้าในอีก: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn คือแพ็กสมาชิก 28 วัน\n\nรับ Velno Gems ทุกวันตลอด 28 วัน เริ่มด้วย 100 Velno Gems ทันที จากนั้นรับ 35 VG ทุกวันเสาร์ถึงพฤหัสบดี และ 75 VG ทุกวันศุกร์\n\nเข้าเกมหลัง 05:00 ตามเวลาเซิร์ฟเวอร์เพื่อรับรางวัลรายวัน วันที่พลาดไปจะไม่ได้รางวัลย้อนหลัง\n\nแพ็กสมาชิกไม่ต่ออายุอัตโนมัติ ใช้งานต่อเนื่องได้นานสุด 168 วัน Velno Gems ใช้ซื้อกล่องได้เท่านั้น',
  velnoDawnInfoOk: 'เข้าใจแล้ว!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'เปิดใช้แพ็กสมาชิก',
  // The second argument is the number of subscriptions active now, the third how many more may be
  // activated. With 28-day periods and the 168-day ceiling from the information text, 2 active
  // leaves 4. The sentence does not derive one from the other, so both have to be taken at the
  // same moment.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `คุณกำลังเปิดใช้ ${name} ตอนนี้มีแพ็กสมาชิกที่ใช้งานอยู่ ${active} แพ็ก และเปิดใช้ได้อีก ${left} แพ็ก`,
  velnoDawnConfirmationRules: 'ต้องเข้าเกมจึงจะได้รางวัลรายวัน วันที่พลาดไปจะไม่ได้รางวัลย้อนหลัง',
  // The bonus must include its unit, for example '100 Velno Gems', because the sentence ends right
  // after it.
  velnoDawnConfirmationBonus: (bonus) => `เปิดใช้แล้วรับ ${bonus}`,
  velnoDawnActivate: 'เปิดใช้',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'รางวัลรายวันจากแพ็กสมาชิก VELNO DAWN',
  // Adds no unit, so the amount has to come with one. The notice velnoDawnRewardReceived below
  // reports the same kind of reward but appends 'VG' itself, so the same argument cannot be handed
  // to both.
  velnoDawnRewardCreditedLine: (amount) => `ได้รับ: ${amount}`,
  // Days left after the reward just credited, if the dialog is to match the state the player
  // returns to. The text is the same as in velnoDawnDaysRemaining, but lives under its own key.
  velnoDawnRewardDaysRemainingLine: (days) => `เหลืออีก ${days} วัน`,
  // Shows the balance exactly as passed, without a unit. Since it stands with the credited amount,
  // it should already include it: 200 before and 35 credited makes 235.
  velnoDawnRewardBalanceLine: (balance) => `ยอดคงเหลือ: ${balance}`,
  velnoDawnGreat: 'เยี่ยม',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) => `เปิดใช้แพ็กสมาชิก Velno Dawn แล้ว! ได้รับ ${amount} VG`,
  // The unit is appended here, so pass the bare number: 35 ends the sentence with '35 VG', whereas
  // '35 VG' would show the unit twice. The activation notice above follows the same rule.
  velnoDawnRewardReceived: (amount) => `รับรางวัลรายวัน Velno Dawn แล้ว ได้รับ ${amount} VG`,
  shopPurchaseErrorGeneric: 'ซื้อไม่สำเร็จ ลองใหม่ภายหลัง',

  // First top-up bonus
  ftubTitle: 'โบนัสเติมเงินครั้งแรก',
  ftubSubtitleFree: 'เครื่องประดับฟรี!',
  ftubTagline: 'อัปสไตล์ให้ปัง เติม Velno Coins เท่าไหร่ก็ได้แล้วเลือกได้หนึ่งชิ้น',
  ftubCtaTopUp: 'เติมเลย',
  ftubCtaChoose: 'เลือกเครื่องประดับ',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'ซื้อ VC เพื่อปลดล็อกเครื่องประดับฟรี',
  ftubPopupHintAvailable: 'เลือกเครื่องประดับฟรีของคุณ',
  ftubPopupCtaGetVc: 'ซื้อ VC',
  ftubPopupCtaClaim: 'รับ',
  // Says that the accessory is in storage, not in the inventory, so the player knows where to
  // fetch it. The apostrophes round the name are visible characters and set it apart from the Thai
  // text, which has no spaces between words.
  ftubActionLabelClaimed: (accessory) => `เครื่องประดับ '${accessory}' เข้าคลังแล้ว`,
};
