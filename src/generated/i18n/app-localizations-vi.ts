/*
 * Holds the Vietnamese text of a mobile game client as one constant object, from sign-in and file
 * download to shop, casino and seasonal events. Fixed texts are plain strings that a caller reads;
 * texts that need run-time values are arrow functions that a caller must call, and they return a
 * filled template literal. The Messages type, imported for compile time only, gives the arrow
 * parameters their types and has the compiler check the keys. Three texts shared by several keys
 * sit in constants above the object. Nothing here formats, rounds or validates: arguments enter
 * the text as they arrive, and highlight marks such as asterisks, tildes and accent tags stay in
 * the result.
 */
import type { Messages } from './app-localizations.ts';

/**
 * Shared by three keys: the event queue title, the Halloween tab and the Halloween activity title.
 * Editing it here keeps the mode's name the same in all three places. It has to be declared above
 * the object, because the object literal reads the constant while the module loads, and reading a
 * const before its declaration throws.
 */
const darkDuel = 'Quyết đấu bóng đêm';
/**
 * Used like the constant above for the queue title, the tab and the activity title of the race, so
 * a player sees one name for the mode wherever it is listed.
 */
const hellRace = 'Đường đua địa ngục';
/**
 * Closing text for six Halloween descriptions: the main event, the night, the witching hours, the
 * family wars, the dark duel and the hell race. It invites the player back next year, so an
 * activity that returns sooner needs its own string instead of this constant.
 */
const eventFinished = 'Vui quá! Hẹn bạn năm sau chơi tiếp nhé';

/**
 * Keys are the contract with the rest of the program, and property order has no effect. Function
 * parameters are matched by position, not by name: renaming one here is harmless, but swapping two
 * of the same type still compiles and puts the values in the wrong places. Check the parameter
 * order before reordering words, since a Vietnamese sentence may use the values in a different
 * order from the parameter list. No function uses this, so each can be passed around on its own.
 */
export const vi: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Đã xảy ra lỗi',
  networkErrorMessageServiceUnavailable: 'Dịch vụ tạm thời gián đoạn, vui lòng thử lại sau',
  networkErrorMessageDataFormat: 'Lỗi đọc dữ liệu',
  networkErrorMessageCertificate: 'Lỗi chứng chỉ SSL',
  networkErrorMessageConnection: 'Lỗi kết nối',
  errorMessageAuth: 'Lỗi xác thực',
  facebookLoginNoAccessToken:
    'Đăng nhập Facebook thất bại: không nhận được mã truy cập. Vui lòng thử lại.',
  facebookLoginNotAvailable: 'Thiết bị này không hỗ trợ đăng nhập bằng Facebook.',
  facebookLoginOperationInProgress: 'Đang đăng nhập bằng Facebook. Vui lòng chờ.',
  facebookLoginError:
    'Không thể đăng nhập bằng Facebook. Vui lòng thử lại hoặc chọn cách đăng nhập khác.',
  googleSignInGenericError:
    'Đã có trục trặc khi đăng nhập bằng Google. Vui lòng thử lại hoặc chọn cách đăng nhập khác.',
  googleSignInNetworkError:
    'Không thể đăng nhập bằng Google do lỗi mạng. Hãy kiểm tra kết nối internet rồi thử lại.',
  googleNoIdTokenError:
    'Đăng nhập bằng Google chưa hoàn tất. Vui lòng thử lại hoặc chọn cách đăng nhập khác.',
  googleUserMismatchError:
    'Đây không phải tài khoản Google bạn đã dùng trước đó. Hãy đăng nhập bằng tài khoản cũ hoặc chọn cách đăng nhập khác.',
  googleUiUnavailableError:
    'Không thể mở màn hình đăng nhập Google. Hãy khởi động lại ứng dụng rồi thử lại.',
  googleClientConfigError:
    'Đăng nhập bằng Google tạm thời gián đoạn do lỗi cấu hình. Vui lòng thử lại sau hoặc chọn cách đăng nhập khác.',
  errorMessageAlreadyExist: 'Máy chủ này đã có nhân vật mang tên đó',
  errorMessageBanned:
    'Có vẻ tài khoản của bạn đã bị khóa vì không đáp ứng yêu cầu bảo mật. Quyền truy cập bị hạn chế để bảo vệ dữ liệu và giữ cho ứng dụng hoạt động ổn định. Hãy làm theo các bước được đề xuất để khắc phục hoặc liên hệ chuyên gia',
  errorMessageEmailRequired:
    'Cách này chỉ dùng được khi tài khoản Facebook của bạn có email. Hãy thêm email trong cài đặt Facebook hoặc đăng nhập bằng cách khác',

  // Words shared by many dialogs
  errorOccurred: 'Đã xảy ra lỗi',
  confirmAction: 'OK',
  retry: 'Thử lại',
  retryAction: 'Thử lại',
  tryAgain: 'Thử lại',
  later: 'Để sau',
  update: 'Cập nhật',
  closeApp: 'Đóng ứng dụng',
  loading: 'Đang tải…',
  done: 'Xong',

  // Splash
  splashStatusCompatibilityCheck: 'Đang kiểm tra tương thích...',
  splashStatusResourcesSetup: 'Đang thiết lập tài nguyên...',
  splashStatusPermissionsCheck: 'Đang kiểm tra quyền...',
  splashStatusUpdatesCheck: 'Đang kiểm tra bản cập nhật...',
  appUpdateDownloading: 'Đang tải bản cập nhật ứng dụng',
  downloadCompleted: 'Đã tải',
  gameLoading: 'Đang vào trò chơi',
  apkValidationError: 'Không thể kiểm tra tệp APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno không bao giờ ngủ',
  splashNotificationPermissionDescription: 'Bật thông báo để không bỏ lỡ sự kiện quan trọng nào!',
  splashNotificationPermissionTurnOn: 'Bật',

  // Application update
  newVersionAvailable: 'Đã có phiên bản mới',
  newVersionDesc: 'Hãy cập nhật ứng dụng để trải nghiệm tính năng mới và các cải tiến.',
  updateRequired: 'Cần cập nhật',
  updateRequiredDesc: 'Ứng dụng của bạn đã cũ. Hãy cài phiên bản mới nhất để tiếp tục.',
  errorUpdateInstall: 'Lỗi cài đặt bản cập nhật',
  updateManually: 'Cập nhật thủ công',

  // Not enough storage
  insufficientStorageTitle: 'Không đủ dung lượng',
  // Needed space comes first, free space second, on two lines split by the newline. Units are not
  // added, so the arguments must carry them: "2 GB" and "500 MB" give "Cần: 2 GB" above "Còn: 500
  // MB".
  insufficientStorageDescription: (required, available) => `Cần: ${required}\nCòn: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Chọn phiên bản APK',
  apkVersionSelectFetchError: 'Đã xảy ra lỗi khi lấy danh sách phiên bản.\nBạn có muốn thử lại?',

  // Main screen
  accountVerification: 'Đang kiểm tra tài khoản…',
  fileVerificationProcess: 'Đang kiểm tra tệp…',
  gameStart: 'CHƠI',
  accountSwitch: 'Đổi tài khoản',
  maintenanceBanner: 'Trò chơi đang được cập nhật',
  uid: 'UID',
  uidCopiedToBuffer: 'Đã sao chép UID',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Không thể vào trò chơi',
  gameAccessDeniedDefault: 'Tạm thời chưa thể vào trò chơi',
  gameIntegrityError: 'Lỗi toàn vẹn trò chơi',
  gameIntegrityErrorDescription:
    'Phát hiện tệp trò chơi bị chỉnh sửa. Vì lý do bảo mật, trò chơi sẽ đóng lại.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Không đủ ${currency}`,
  // Body for the title built by shopInsufficientFundsTitle; both take the currency name, so pass
  // the same one to keep the dialog consistent. "Velno Coins" gives "Đi nạp Velno Coins nhé?", and
  // the action label "Đi" answers that question.
  shopInsufficientFundsDescription: (currency) => `Đi nạp ${currency} nhé?`,
  shopInsufficientFundsAction: 'Đi',
  // Takes two currency names because the one that is short and the one to top up can differ. With
  // "Velno Gems", 50 and "Velno Coins" the text says that Velno Gems are short, shows 50 in
  // brackets and offers to top up Velno Coins. The asterisks around the first name and the tildes
  // around the amount are part of the returned string, so keep both marks in pairs when rewording,
  // and keep them out of the arguments.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Bạn không đủ *${currency}* (~${amount}~) để mua món này. Đi nạp ${topUp} nhé?`,

  // Text fields and load errors
  clearButtonTooltip: 'Xóa',
  dialogTextFieldHint: 'Nhập nội dung...',
  dataLoadError: 'Không thể tải dữ liệu',

  // Sign-in
  googleLogin: 'Đăng nhập bằng Google',
  facebookLogin: 'Đăng nhập bằng Facebook',
  guestLogin: 'Chơi với tư cách khách',
  termsConfirmation: 'Tôi đồng ý với:',
  licenseAgreement: 'Thỏa thuận cấp phép',
  privacyPolicy: 'Chính sách quyền riêng tư',
  acceptTermsRequired:
    'Hãy đồng ý với Thỏa thuận cấp phép và Chính sách quyền riêng tư trước khi đăng nhập',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Cần có tài khoản Google',
  googleNoCredentialDescription:
    'Để đăng nhập bằng Google, hãy thêm tài khoản Google vào thiết bị và bật “Lời nhắc đăng nhập” trong cài đặt tài khoản Google. Bạn có thể mở cài đặt để kiểm tra.',
  googleNoCredentialOpenSettings: 'Mở cài đặt',
  googlePlayServicesTitle: 'Cần cập nhật Dịch vụ Google Play',
  googlePlayServicesDescription:
    'Ứng dụng cần Dịch vụ Google Play để đăng nhập bằng Google. Hãy cập nhật Dịch vụ Google Play rồi thử lại.',
  googlePlayServicesUpdateAction: 'Cập nhật',

  // Server choice
  serverSelection: 'Chọn máy chủ',
  currentServer: 'Máy chủ hiện tại',
  chooseServer: 'Chọn máy chủ',
  noCharacterOnThisServer: 'Bạn chưa có nhân vật nào trên máy chủ này',
  characterOnServer: 'Nhân vật trên máy chủ',
  name: 'Tên',
  property: 'Tài sản',
  realEstate: 'Bất động sản',
  auto: 'Xe',

  // Main server
  mainServer: 'Máy chủ chính',
  primaryServerDescription:
    'Phần thưởng hằng ngày được gửi về đây. Thông báo sự kiện trong trò chơi cũng đến từ đây',
  primaryServerCharacterRequirement:
    'Bạn phải có nhân vật trên máy chủ thì mới đặt làm máy chủ chính được',
  primaryServerAutoAssignedTooltip:
    'Máy chủ hiện tại của bạn đã được tự động đặt làm máy chủ chính. Phần thưởng hằng ngày sẽ được gửi về đó, thông báo sự kiện trong trò chơi cũng đến từ đó.\n\n  Bạn có thể tự chọn máy chủ chính khác.',

  // Server list
  serverMaintenance: 'Bảo trì kỹ thuật',
  serverListLoading: 'Đang tải danh sách máy chủ…',

  // Character creation
  characterCreation: 'Tạo nhân vật',
  characterDataTitle: 'Thông tin nhân vật',
  characterFirstNamePlaceholder: 'Nhập tên',
  characterLastNamePlaceholder: 'Nhập họ',
  characterCreateAction: 'Tạo',
  characterNameGeneration: 'Đang nghĩ tên cho nhân vật…',
  characterCreationProcess: 'Đang tạo nhân vật…',
  characterNameInvalidNotification: 'Hãy nhập họ và tên hợp lệ',

  // Name rules
  characterNameRuleCharacters: 'Ký tự cho phép: [A-Z] [a-z];',
  // Both bounds are included in the allowed range: 2 and 20 give "Từ 2 đến 20 ký tự;". The closing
  // semicolon is part of the text, as in the rule before and the rule after, so these three read
  // as items of one list.
  characterNameRuleLength: (min, max) => `Từ ${min} đến ${max} ký tự;`,
  // This limit covers first and last name added together, unlike the range above. With a limit of
  // 20, a first name of 12 characters leaves at most 8 for the last name, even if the range above
  // would allow more.
  characterNameRuleTotalLength: (max) => `Tên + họ: tối đa ${max} ký tự;`,
  characterNameRuleNoDigits: 'Không được dùng chữ số',
  characterNameRuleNotEmpty: 'Không được để trống',

  // Tutorial offer
  gameStartTutorialTitle: 'Chơi phần hướng dẫn',
  gameStartTutorialDescription:
    'Làm quen với cuộc sống ở Velno: di chuyển, lái xe, dùng túi đồ và kiếm những đồng tiền đầu tiên. Chỉ mất vài phút thôi.',
  gameStartTutorialAction: 'Chơi hướng dẫn',
  gameStartUpdatedTutorialTitle: 'Phần hướng dẫn đã được cập nhật',
  gameStartUpdatedTutorialDescription:
    'Phần hướng dẫn mới thú vị và hữu ích hơn hẳn. Bạn có muốn ôn lại những điều cơ bản?',
  gameStartResumeTutorialTitle: 'Chơi tiếp phần hướng dẫn?',
  gameStartResumeTutorialDescription:
    'Bạn chưa chơi hết phần hướng dẫn. Hãy tiếp tục từ chỗ đã dừng.',
  gameStartResumeTutorialAction: 'Tiếp tục',
  gameStartSkipTutorialAction: 'Bỏ qua',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Đang tải tệp: ${percent}%`,
  fetchingFileHashes: 'Đang lấy danh sách tệp…',
  // The percent sign is added here, so pass a bare number on the 0 to 100 scale. A fraction is not
  // converted: 0.42 would read "0.42%", and 33.333 would keep all its decimals. Scale and round
  // before the call.
  verifyingFilesProgress: (percent) => `Đang kiểm tra tệp: ${percent}%`,
  // Starts with the same words as gameStartDownloadingFiles but adds no percent sign. The argument
  // is therefore a finished progress text with its own units, for instance one in the form that
  // downloadProgress builds.
  downloadingFilesStatus: (progress) => `Đang tải tệp: ${progress}`,
  // All three values must arrive formatted with their units, because only the linking word and the
  // brackets are supplied here. "120 MB", "480 MB" and "5 MB/s" give "120 MB trên 480 MB (5
  // MB/s)".
  downloadProgress: (downloaded, total, speed) => `${downloaded} trên ${total} (${speed})`,
  almostReady: 'Sắp xong rồi…',
  extendedLoadingInfo:
    'Chỉ lần đầu mở trò chơi hoặc khi có bản cập nhật lớn mới tải lâu thế này. Những lần sau sẽ nhanh hơn.',

  // Selling points shown while downloading
  loadingUsp1:
    'Từ kẻ làm thuê đầu đường đến ông trùm kinh doanh: hãy tự viết nên câu chuyện thành công của bạn!',
  loadingUsp2:
    'Lập liên minh hùng mạnh hoặc dựng băng đảng riêng. Ở Velno, lòng trung thành là vũ khí lợi hại nhất.',
  loadingUsp3: 'Thể hiện cá tính! Tùy chỉnh mọi thứ, từ diện mạo nhân vật đến bộ mâm của siêu xe.',
  loadingUsp4:
    'Những pha rượt đuổi nghẹt thở, những cuộc đối đầu một mất một còn. Velno không bao giờ ngủ, và bạn cũng chẳng kịp chán đâu!',
  loadingUsp5:
    'Chọn con đường của bạn: làm cảnh sát giữ gìn luật pháp, làm bác sĩ cứu người hay thống trị thế giới ngầm.',
  loadingUsp6:
    'Xây dựng đế chế của bạn! Mua những căn nhà sang trọng và lấp đầy gara bằng những chiếc xe nhanh nhất.',
  loadingUsp7: 'Khám phá thế giới mở rộng lớn, rực rỡ, có hồn và tràn đầy năng lượng!',
  loadingUsp8:
    'Dùng chat thoại để kết bạn, thương lượng làm ăn hoặc thách thức đối thủ theo thời gian thực.',

  // Download notification
  downloadNotificationTitle: 'Đang tải tệp trò chơi',

  // Download errors
  fileListFetchError: 'Đã xảy ra lỗi khi lấy danh sách tệp.\nBạn có muốn thử lại?',
  downloadError: 'Đã xảy ra lỗi khi tải xuống.\n Bạn có muốn tải các tệp cập nhật?',
  verificationError: 'Đã xảy ra lỗi khi kiểm tra tệp.\nBạn có muốn thử lại?',
  downloadInsufficientStorageError:
    'Thiết bị không đủ dung lượng. Hãy giải phóng bộ nhớ rồi thử lại.',
  cacheCleanupError: 'Không thể chuẩn bị xong tệp trò chơi.\nBạn có muốn thử lại?',
  cacheValidationError:
    'Tệp trò chơi không vượt qua kiểm tra. Hãy thử lại — chúng tôi sẽ tải phiên bản mới nhất.',
  cacheValidationRestartHint: 'Nếu vẫn còn lỗi, hãy khởi động lại ứng dụng.',
  // The failed count goes first and the total second: 3 and 120 give "Không tải được 3 trên 120
  // tệp". Swapped numbers would still compile and would report more failures than files.
  downloadFailedFiles: (failed, total) => `Không tải được ${failed} trên ${total} tệp`,
  // Vietnamese nouns do not change with number, so one template serves 1 and 5 alike and no plural
  // branch is needed. The same holds for the other counted messages in this object. Zero is not
  // special-cased and would print "0 tệp".
  verificationFailedFiles: (count) => `${count} tệp không vượt qua kiểm tra`,

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Hiện chưa thể mua, vui lòng thử lại sau',
  gpsActivated: 'GPS\nĐÃ BẬT',
  greenZone: 'VÙNG\nXANH',
  actionPromptLine1: 'Nhấn để',
  actionPromptLine2: 'hành động',

  // Actions menu
  actions: 'Hành động',
  store: 'Cửa hàng',
  inventory: 'Túi đồ',
  navigator: 'Chỉ đường',
  animations: 'Động tác',
  family: 'Gia tộc',
  playersList: 'Người chơi',
  report: 'Tố cáo',
  promocode: 'Mã quà tặng',
  openSettings: 'Mở cài đặt',
  termsOfService: 'Điều khoản sử dụng',
  removeAccount: 'Xóa tài khoản',

  // Chat
  chatMessagePlaceholder: 'Tin nhắn của bạn…',

  // Saved phrases
  binder: 'Mẫu tin nhắn',
  binderDescription:
    'Nhấn “Thêm” để tạo mẫu mới. Nhấn giữ tin nhắn để xóa. Vuốt tin nhắn sang phải để chọn màu.',
  binderAdd: 'Thêm +',
  removed: 'Đã xóa',
  binderNewTemplateTitle: 'Mẫu mới',
  binderInputDescription: 'Bạn có thể gửi nhiều tin nhắn cùng lúc\nDùng “;” để ngăn cách',
  binderInputPlaceholder: 'Nội dung của bạn…',
  chooseColor: 'Chọn màu',
  choose: 'Chọn',

  // Player list
  searchPlayer: 'Tìm người chơi',
  id: 'ID',
  nickname: 'Biệt danh',
  level: 'Cấp',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Còn lại: ${minutes} phút ${seconds} giây`,
  // Longer form of playerEffectRemaining, with hours and minutes in place of minutes and seconds;
  // the caller picks between them. Nothing is carried over here, so the time has to be split
  // beforehand: 4500 seconds must arrive as 1 and 15, while 0 and 75 would print 75 minutes as
  // they stand.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Còn lại: ${hours} giờ ${minutes} phút`,

  // Event queue
  eventQueueTitle: 'Hàng chờ sự kiện',
  // Joins a mode title with its fill level. The title can come from the two entries below: the
  // dark duel title with 7 and 20 gives "Quyết đấu bóng đêm: 7/20". Players who have joined stand
  // before the slash, capacity after it.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Bản đồ',

  // Rate us
  rateUsThanksForPlaying: 'Cảm ơn bạn đã chơi',
  rateUsLikeTheGame: 'Bạn thích trò chơi chứ?\nHãy đánh giá cho chúng tôi nhé!',
  rateUsButton: 'ĐÁNH GIÁ',

  // Death screen
  deathUnconsciousTitle: 'Bất tỉnh',
  deathUnconsciousCritical: 'Bạn đã chịu sát thương chí mạng\nBạn sẽ được đưa đến bệnh viện',
  deathUnconsciousAmbulanceMissed:
    'Đội cấp cứu không đến kịp.\nBạn sẽ được đưa đến bệnh viện miễn phí',
  deathInfoCriticalWound: 'Bạn bị *thương rất nặng*\nHãy gọi cấp cứu hoặc đến bệnh viện',
  deathInfoAmbulanceCalled:
    '*Bạn đã gọi cấp cứu.* Nếu đội cấp cứu không đến kịp, bạn sẽ được đưa đến bệnh viện',
  deathActionCallAmbulance: 'Gọi cấp cứu',
  deathActionHospital: 'Đến bệnh viện',
  deathRespawnAvailableIn: 'Sẵn sàng sau:',
  // The countdown ends the sentence and gets no unit, so it must arrive as readable text such as
  // "00:45". The string is fixed at the moment of the call; showing a running countdown takes a
  // new call for each update.
  deathHospitalLockedToast: (countdown) => `Bạn có thể đến bệnh viện sau ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'Về hỗ trợ y tế',
  deathInfoPopupAction: 'Đã hiểu!',
  deathInfoPopupIntro: 'Bạn bị thương nặng và không thể di chuyển.\nBạn có hai lựa chọn:',
  deathInfoPopupAmbulanceTitle: 'Gọi cấp cứu:',
  deathInfoPopupAmbulanceSignal: 'Đội cấp cứu sẽ nhận được tín hiệu của bạn.',
  deathInfoPopupAmbulanceTimeout:
    'Nếu bác sĩ không cứu được bạn trong *5 phút*, bạn sẽ được đưa đến bệnh viện điều trị miễn phí.',
  deathInfoPopupHospitalTitle: 'Đến bệnh viện:',
  deathInfoPopupHospitalSurrender: 'Bạn có thể thôi chờ bác sĩ và bỏ cuộc.',
  deathInfoPopupHospitalTransfer:
    'Sau *1 phút*, bạn sẽ được đưa đến bệnh viện với giá ~50R$~ và bắt đầu hồi phục.',

  // Spawn selection
  spawnTitle: 'Chọn nơi xuất hiện',
  spawnLocationLastPosition: 'Nơi đã thoát',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Nhà ga',
  spawnLocationHouse: 'Nhà',
  spawnLocationHotel: 'Khách sạn',
  spawnLocationFamilyHouse: 'Nhà gia tộc',
  spawnLocationOrgBase: 'Căn cứ tổ chức',
  spawnRequirementLastPosition: 'Đã quá 15 phút',
  spawnRequirementHouse: 'Bạn cần sở hữu nhà đất',
  spawnRequirementHotel: 'Bạn cần thuê phòng khách sạn',
  spawnRequirementFamilyHouse: 'Bạn phải là thành viên của một gia tộc',
  spawnRequirementOrgBase: 'Bạn phải là thành viên của một tổ chức',
  spawnButtonConfirm: 'Xác nhận',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Chào bạn! Thành phố mới, cuộc đời mới chứ hả? Chào mừng đến với Velno! Khó tin là cuối cùng tụi mình cũng sắp được gặp nhau!',

  // Tutorial cards
  ftueDemoSpotlight: 'Nhấn vào nút đang sáng',
  ftueMovementHint: 'Dùng vùng bên trái <accent>để di chuyển</accent>',
  ftueDemoHighlightOval: 'Con trỏ hình bầu dục bao được vùng rộng hơn',
  ftueCameraRotationHint: 'Dùng vùng bên phải <accent>để xoay camera</accent>',
  ftueRunAndJumpHint: 'Nhấn giữ để <accent>chạy</accent>, nhấn đúp để <accent>nhảy</accent>',
  ftueScooterAccelerationHint: 'Dùng để <accent>tăng tốc</accent>',
  ftueScooterBrakeHint: 'Dùng để <accent>phanh</accent> hoặc <accent>lùi xe</accent>',
  ftueVehicleExitHint: 'Nhấn để <accent>xuống xe</accent>',
  ftueDemoTipCard: 'Thẻ gợi ý tự cao thêm để vừa với đoạn chữ dài hơn',
  ftueDemoCharacterMessage: 'Chào! Mình sẽ dẫn bạn đi khắp thành phố như thế này nhé.',
  ftueQuestWidgetHint: '<accent>Mục tiêu hiện tại</accent> của bạn nằm ở đây',
  ftuePhoneNavigatorHint: 'Dùng điện thoại để mở <accent>Chỉ đường</accent>',
  ftueNavigatorRouteHint: 'Dùng Chỉ đường để <accent>vạch lộ trình</accent>',
  ftueShopOpenHint: 'Mở <accent>cửa hàng</accent>',
  ftueFreeCaseShopOpenHint: 'Một rương miễn phí đang chờ bạn trong cửa hàng!',
  ftueCasesSectionHint: 'Vào mục <accent>rương</accent>',
  ftueCaseOpenHint: 'Nhấn để mở <accent>rương</accent>',
  ftueCaseStorageHint: 'Phần thưởng nằm trong <accent>kho</accent>',
  ftueVehicleRepairHint: 'Nhấn để <accent>tương tác với xe</accent>',
  ftueHealthBarHint: 'Đây là <accent>thanh máu</accent> của bạn',
  ftueSatietyBarHint:
    'Đây là <accent>thanh độ no</accent> của bạn. Khi tụt về 0, bạn sẽ bắt đầu mất <accent>máu</accent>',
  ftueInventoryOpenHint: 'Mở <accent>túi đồ</accent>',
  ftueInventoryItemSelectHint: 'Chọn một <accent>vật phẩm</accent>',
  ftueInventoryItemUseHint: 'Dùng <accent>vật phẩm</accent>',
  ftueCarDealerSelectHint: 'Chọn <accent>xe</accent> của bạn',
  ftueCarDealerColorHint: 'Nhấn để <accent>chọn màu</accent>',
  ftueCarDealerBuyHint: 'Nhấn khi bạn đã sẵn sàng <accent>mua xe</accent>',
  ftueCrouchHint: 'Nhấn đúp để <accent>ngồi xuống</accent> hoặc <accent>đứng dậy</accent>',
  ftueGreenZoneHint:
    'Trong <accent>vùng xanh</accent>, người chơi không thể gây sát thương cho nhau.',
  ftueChatHint: '<accent>Chat</accent> để trò chuyện với người chơi khác',
  ftueVoiceChatHint: '<accent>Chat thoại</accent> với người chơi ở gần.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Cửa sổ hướng dẫn',
  ftueDemoPopupBody: 'Bảng nổi trên màn hình được làm tối',

  // Jump and run
  ftueJumpRunTitle: 'NHẢY VÀ CHẠY',
  ftueJumpRunDoubleTap: 'Nhấn nút hai lần để <accent>nhảy</accent>',
  ftueJumpRunHold: 'Nhấn giữ nút để bắt đầu <accent>chạy</accent>',
  ftueJumpRunEnergy:
    'Chạy sẽ tốn thể lực. Khi thanh báo đầy, hãy dừng lại nghỉ. Nghỉ xong là bạn chạy tiếp được.',
  ftueJumpRunAction: 'ĐÃ HIỂU!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'CHÚC MỪNG!',
  ftueDailyCaseRewardSubtitle: 'BẠN ĐÃ HOÀN THÀNH PHẦN HƯỚNG DẪN VÀ CÓ PHẦN THƯỞNG ĐANG CHỜ!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'NHẬN',

  // Tutorial videos
  ftueSkip: 'BỎ QUA',
  ftueCinematicOutroLine1: 'Bạn tự tìm được đường mà, phải không?',
  ftueCinematicOutroLine2: 'Đừng đi lạc nhé!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Bỏ qua phần hướng dẫn?',
  ftueSkipConfirmDescription:
    'Bạn có thể quay lại chơi tiếp phần hướng dẫn sau. Nhiệm vụ tương ứng sẽ có trong menu nhiệm vụ.',
  ftueSkipConfirmDescriptionHighlight: 'menu nhiệm vụ',
  ftueSkipConfirmAction: 'Bỏ qua',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Quà mỗi ngày',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Xe',
  menuSectionContacts: 'Danh bạ',
  menuSectionMessages: 'Tin nhắn',
  menuSectionOrganization: 'Tổ chức',
  menuSectionTruckerOrders: 'Lái xe tải',
  menuSectionCarTheft: 'Trộm xe',
  menuSectionPlayersList: 'Người chơi',
  menuSectionPromo: 'Ưu đãi',
  support: 'Hỗ trợ',
  settings: 'CÀI ĐẶT',

  // Wallet
  menuWalletTitle: 'Ví',
  menuWalletChipsInfoTitle: 'Chip',
  menuWalletChipsInfoDescription:
    'Loại tiền có thể mua tại sòng bài “Fortuna”. Cần có để tham gia các trò chơi ở đó. Có thể đổi sang real',
  goToCasino: 'Đến sòng bài',

  // Level card
  menuLevelCardTitle: (level) => `Cấp: ${level}`,
  // The unit follows the second number with no space, so 120 and 500 give "120/500EXP". The second
  // value is the experience required, not the amount still missing, which would be 380 here.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Bỏ qua hướng dẫn',
  hardTutorialActionUnavailable: 'Sẽ mở khóa sau',

  // Settings
  controls: 'Điều khiển',
  game: 'Trò chơi',
  audio: 'Âm thanh',
  display: 'Hiển thị',
  settingsAccountSection: 'Tài khoản',
  restoreDefaults: 'KHÔI PHỤC MẶC ĐỊNH',

  // Settings: controls
  changeButtonPosition: 'ĐỔI VỊ TRÍ NÚT',
  touchSteering: 'LÁI XE CẢM ỨNG',
  analogSensitivity: 'ĐỘ NHẠY CẦN ANALOG',
  invertLook: 'ĐẢO NGƯỢC CAMERA',
  analogBikeSteering: 'LÁI XE MÁY BẰNG CẦN ANALOG',
  autoClimb: 'TỰ ĐỘNG LEO TRÈO',
  change: 'ĐỔI',

  // Settings: game
  targetingMode: 'CHẾ ĐỘ NGẮM',
  vehicleCameraHeight: 'ĐỘ CAO CAMERA KHI LÁI XE',
  maxFrameRate: 'FPS TỐI ĐA',

  // Settings: audio
  sfx: 'SFX',
  music: 'Nhạc',

  // Settings: display
  brightness: 'ĐỘ SÁNG',
  visualEffects: 'HIỆU ỨNG HÌNH ẢNH',
  resolution: 'ĐỘ PHÂN GIẢI',
  drawDistance: 'TẦM NHÌN XA',
  shadows: 'ĐỔ BÓNG',
  carReflections: 'PHẢN CHIẾU TRÊN XE',

  // Settings: value chips
  analogue: 'Cần analog',
  buttons: 'Nút bấm',
  low: 'Thấp',
  medium: 'Vừa',
  high: 'Cao',
  maximum: 'Tối đa',
  off: 'TẮT',
  classic: 'Cổ điển',
  additional: 'Bổ sung',
  detailed: 'Chi tiết',
  autopilot: 'Tự động',
  free: 'Tự do',

  // Settings: account
  settingsAccountUid: (accountId) => `Tài khoản: ${accountId}`,
  settingsAccountDeleteAction: 'Xóa',
  settingsAccountLearnAction: 'Đọc',
  settingsAccountWriteAction: 'Viết',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Đúng định dạng Name_Surname',
  shopInputRuleLatinLetters: 'Chỉ dùng chữ cái Latinh',
  // The limit itself is still allowed: with 20, a text of exactly 20 characters satisfies the rule
  // as worded. This entry only words the rule; the check on the input is not made here.
  shopInputRuleMaxLength: (max) => `Tối đa ${max} ký tự`,
  shopInputRuleUnderscoreSpecial: 'Bắt buộc có ký tự “_”',
  shopInputRuleNoDigits: 'Không được dùng chữ số',
  // Counts characters of any kind, with both ends included: 3 and 20 give "Dài từ 3 đến 20 ký tự".
  shopInputRuleLengthCharsRange: (min, max) => `Dài từ ${min} đến ${max} ký tự`,
  shopInputRuleDigitsOnly: 'Chỉ dùng chữ số',
  // Same pattern as the character range above, but the unit is digits, so it suits numeric input
  // and goes with the digits-only and no-leading-zero rules around it. Using the character version
  // there would wrongly suggest that letters count.
  shopInputRuleLengthDigitsRange: (min, max) => `Dài từ ${min} đến ${max} chữ số`,
  shopInputRuleNotStartWithZero: 'Không được bắt đầu bằng 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Mua thêm ô chứa xe.',
  shopSlotAutoBulletUnlimited: 'Không giới hạn số ô.',
  // The value caps a single purchase, not the number of slots a player may own. The bullet above
  // says that the total is unlimited, so the two do not contradict each other: with a cap of 10,
  // two purchases can add 20 slots.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Mỗi lần mua được tối đa ${max} ô.`,
  // States the slots the player already has, without a maximum, which fits car slots because their
  // number is unlimited. Business slots have a ceiling and use an owned/max form instead.
  shopSlotAutoBulletOwned: (count) => `Bạn đang có ${count} ô.`,
  shopSlotBusinessTitle: 'Mua ô doanh nghiệp.',
  // Owned slots come before the slash and the ceiling after it, so 2 and 5 read "Bạn có: 2/5".
  // Several other counters in this object put the remaining amount first, so do not reuse their
  // arguments here.
  shopSlotBusinessBulletOwned: (owned, max) => `Bạn có: ${owned}/${max}`,
  // Expects the number still open to purchase, not the number owned. No subtraction is done here:
  // next to "2/5" in the bullet above, the caller has to work out the 3 itself.
  shopSlotBusinessBulletCanBuy: (count) => `Có thể mua thêm: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Bạn muốn mua chiếc xe này?',
  shopDefaultDescriptionSkin: 'Bạn muốn mua trang phục này?',
  shopDefaultDescriptionAccessory: 'Bạn muốn mua phụ kiện này?',
  shopPurchaseCloseButton: 'Đóng',

  // Purchase confirmation
  shopConfirmTitle: 'Xác nhận mua',
  // The count is the number of slots being added, not the new total. Going from 2 slots to 3 must
  // be confirmed with 1.
  shopConfirmBusinessSlot: (count) => `Mua thêm ${count} ô doanh nghiệp?`,
  // Counterpart of the business-slot question for car slots; again the value is the quantity being
  // bought. The wording is the same apart from the kind of slot, so a change to one usually
  // belongs in both.
  shopConfirmCarSlot: (count) => `Mua thêm ${count} ô chứa xe?`,
  shopConfirmGender: 'Đổi giới tính? Sau khi đổi, ngoại hình của bạn sẽ trở về mặc định.',
  // The new name is placed without quotes and directly before the question mark, so any stray
  // space at its end would show up in the sentence. The old name is not mentioned.
  shopConfirmFamilyName: (name) => `Đổi tên gia tộc thành ${name}?`,
  // Takes the new nickname as the player will see it. Its format is not checked here; the input
  // rules and the invalid-nickname error have their own texts.
  shopConfirmNickname: (name) => `Đổi biệt danh thành ${name}?`,
  // The parameter is a SIM number, not a quantity. It is inserted digit for digit without
  // grouping, so any separators have to be in the argument already.
  shopConfirmSimCard: (number) => `Đổi số SIM thành ${number}?`,
  // The product name is the sole detail in this question; price and duration do not appear. If the
  // player should see them before confirming, they have to be shown elsewhere in the dialog or be
  // part of the name.
  shopConfirmVip: (name) => `Mua ${name}?`,
  freePrice: 'Miễn phí',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Dịch vụ tạm thời gián đoạn, vui lòng thử lại sau',
  shopPurchaseErrorSlotsMax: 'Bạn đã mua tối đa số ô.',
  shopPurchaseErrorPurchaseInProgress: 'Giao dịch đang được xử lý. Vui lòng chờ.',
  shopPurchaseErrorNicknameInvalid: 'Biệt danh này không đúng quy định.',
  shopPurchaseErrorFamilyNameInvalid: 'Tên gia tộc này không đúng quy định.',
  shopPurchaseErrorCantChangeFamilyName: 'Bạn không thuộc gia tộc nào hoặc không phải tộc trưởng.',
  shopPurchaseErrorSimCardInvalid: 'Số SIM này không đúng quy định.',
  shopPurchaseErrorSkuNotFound: 'Không tìm thấy sản phẩm',
  shopPurchaseErrorInsufficientFunds: 'Bạn không đủ tiền để mua.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Mua thành công',
  // The doubled apostrophes are ordinary characters in a template literal, so the result contains
  // them on both sides of the title. The message ends by saying that the item is in the inventory,
  // so it does not suit an offer whose content goes elsewhere.
  shopPurchaseSuccessOffer: (title) => `Bạn đã mua ''${title}''! Vật phẩm đã vào túi đồ.`,
  // Quantity is the number of reals received, while price and currency describe what was paid.
  // 100, 5 and "USD" give 100 reals for "5 USD"; the pairs of apostrophes enclose price and
  // currency together, so the two are marked as one unit.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Bạn đã mua ${quantity} real với giá ''${price} ${currency}''!`,
  // Unlike the message for reals, this one names no price: both values describe what was received.
  // The currency name is a parameter, so the text is not tied to one coin name, although the key
  // mentions one.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `Bạn đã mua ''${quantity} ${currency}''!`,
  // For a vehicle that reached the inventory. The caller decides between this and the storage
  // variant below according to where the vehicle went; nothing here checks for free slots.
  shopPurchaseSuccessTransportInventory: (title) => `Bạn đã mua ${title}! Xe đã vào túi đồ.`,
  // For a vehicle bought without a free car slot. The purchase still succeeded, so the text first
  // confirms it and then explains that the vehicle was moved to storage, where the player has to
  // look for it.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Bạn đã mua ${title}! Không đủ ô chứa xe nên xe được chuyển vào kho`,
  // Neutral wording that names no kind of item, so it fits a skin as well as an accessory. The
  // title stands in curly quotation marks here, not in apostrophes as in some messages nearby.
  shopPurchaseSuccessSkinsAccessories: (title) => `Đã mua “${title}” và thêm vào túi đồ`,
  // Calls the item an accessory and says it reached the inventory. It pairs with the storage
  // message below, and the destination decides which one is true.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Bạn đã mua ${title}! Phụ kiện đã vào túi đồ.`,
  // For a purchase that succeeded while the inventory was full. The title is followed by a comma
  // because the sentence goes on to the reason and the new location, so the argument should carry
  // no punctuation of its own.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Bạn đã mua ${title}, nhưng túi đồ hết chỗ. Phụ kiện được chuyển vào kho`,
  // Takes the bought VIP product's name and returns it between doubled apostrophes. It says
  // nothing about where the product went or how long it lasts.
  shopPurchaseSuccessVip: (title) => `Chúc mừng! Bạn đã mua ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Bạn đã nhận thêm ô doanh nghiệp.',
  shopPurchaseSuccessCarSlot: 'Bạn đã nhận thêm ô chứa xe.',
  shopPurchaseSuccessGender: 'Đã đổi giới tính nhân vật',
  // Reports a finished change, so the argument must be the new family name. Passing the old one
  // would compile and tell the player that nothing changed.
  shopPurchaseSuccessFamilyName: (name) => `Tên gia tộc của bạn đã đổi thành ${name}`,
  // Pairs with shopConfirmNickname: the same new nickname goes into the question before the
  // purchase and into this message after it.
  shopPurchaseSuccessNickname: (name) => `Biệt danh của bạn đã đổi thành ${name}`,
  // Returns the new SIM number between doubled apostrophes. Give it in the same form as in the
  // confirmation question, so that the player recognises the number.
  shopPurchaseSuccessSimCard: (number) => `Số SIM mới của bạn là ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Món hàng đã mua có thể đến chậm tối đa 5 phút',

  // Purchase overlays
  shopPurchaseLoadingText: 'Đang xử lý giao dịch...',
  shopRefreshLoadingText: 'Đang cập nhật cửa hàng...',
  pleaseWait: 'Vui lòng chờ …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Mua Velno Gems',
  shopGemsPurchaseDescription:
    'Bạn sẽ đổi Velno Coins lấy Velno Gems. Hãy nhập vào ô bên dưới *số Velno Coins* bạn muốn đổi sang Velno Gems.',
  // The rate is the number of gems for one coin. A rate of 10 gives "Tỷ giá: 1 VC=10VG", so 5
  // coins buy 50 gems. The inverse rate, 0.1, would print just as readily and state the opposite
  // deal.
  shopGemsPurchaseRate: (rate) => `Tỷ giá: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Tiếp tục',
  shopGemsPurchaseInvalidAmount: 'Hãy nhập số lượng hợp lệ',
  shopGemsPurchaseConfirmTitle: 'Xác nhận mua',
  // Coins spent come first, gems received second. At a rate of 10 the arguments are 5 and 50. The
  // product is not worked out here, so the caller has to use the rate that was shown to the
  // player.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Bạn sẽ đổi ${coins} Velno Coins lấy ${gems} Velno Gems. Mua chứ?`,
  // Names only the gems gained. A caller that still holds both values from the confirmation must
  // pass the second one, 50 in an exchange of 5 coins for 50 gems.
  shopGemsPurchaseSuccess: (gems) => `Bạn đã mua ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Không đủ Velno Gems',
  // Takes coins first and gems second, like the exchange confirmation above. The ten-case message
  // further down takes gems first, so the arguments cannot be copied from one call to the other.
  // Accepting leads to two steps, the exchange and then the opening of the case, and the text
  // announces both.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Không đủ Velno Gems để mua! Đổi ${coins} Velno Coins lấy ${gems} Velno Gems rồi mở rương nhé?`,

  // Web checkout
  payment: 'Thanh toán',

  // Sign-in on the website
  aghanimAuthProcessing: 'Đang xác nhận đăng nhập trên trang web…',
  aghanimAuthConfirmed: 'Đã xác nhận đăng nhập trên trang web',
  aghanimAuthLoginRequired: 'Hãy đăng nhập vào trò chơi để xác nhận đăng nhập trên trang web',
  aghanimAuthServerRequired: 'Hãy chọn máy chủ trong trò chơi rồi quét lại mã QR',
  aghanimAuthExpired: 'Liên kết đăng nhập đã hết hạn. Hãy quét lại mã QR trên trang web',
  aghanimAuthRejected: 'Tài khoản này không thể đăng nhập trên trang web',
  aghanimAuthFailed: 'Không thể xác nhận đăng nhập trên trang web',
  aghanimAuthRetry: 'Thử lại',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Bụi',
  currencyCasinoChips: 'Chip sòng bài',
  currencyHalloween: 'Bí ngô',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Trang chủ',
  shopNavCases: 'Rương',
  shopNavStorage: 'Kho',
  shopUnavailable: 'Chúng tôi đang nâng cấp dịch vụ. Cửa hàng sẽ sớm mở lại',
  productsEmpty: 'Không có sản phẩm nào',
  shopBonusMore: 'THÊM',
  shopAnimatedAccessoryLabel: 'CHUYỂN ĐỘNG',

  // VIP
  shopVipActivated: 'ĐÃ KÍCH HOẠT',
  // The time is a ready text with its units, such as "3 ngày"; a bare number would leave the
  // player guessing between days and hours.
  shopVipEndsIn: (time) => `Kết thúc sau ${time}`,
  shopVipNotActivated: 'CHƯA KÍCH HOẠT',
  shopVipSelectToExtend: 'Chọn để gia hạn:',
  shopVipSelectToActivate: 'Chọn để kích hoạt:',
  // The plus sign and the unit in capitals are supplied here, so pass the bare number of extra
  // days: 7 gives "+7 NGÀY". A negative value would show both signs.
  shopVipBonusDays: (days) => `+${days} NGÀY`,
  shopVipBenefitsTitle: 'ĐẶC QUYỀN VIP:',
  shopVipBenefitsSubtitle: 'Đặc quyền của trạng thái VIP:',
  shopVipBenefitSalary: '*+50%* tiền lương. Tối đa 1500 mỗi ngày.',
  shopVipBenefitExperience: '*+100%* kinh nghiệm',
  shopVipBenefitHp: '*+50 HP* khi được cấp cứu và khi xuất hiện trong bệnh viện',
  shopVipBenefitTransport: 'Gọi xe đến tận nơi',
  shopVipBenefitPriority: 'Ưu tiên trong hàng chờ khi máy chủ đầy',
  shopVipBenefitHome: 'Thời hạn trả tiền nhà tối đa tăng từ 7 lên 21 ngày',
  shopVipBenefitChat: 'Mở khóa kênh chat VIP:\n*/vip* - bật/tắt chat VIP',
  shopVipBenefitFortuneWheel: '1 lượt quay miễn phí ở vòng quay may mắn sau khi chơi thêm một giờ',

  // Cases
  shopCaseLimitedBadge: 'GIỚI HẠN',
  shopCaseSaleBadge: 'GIẢM GIÁ',
  // Uses the multiplication sign, while the ten-case texts below write the letter x. Keep that in
  // mind when searching for or comparing these labels. A count of 10 gives "MỞ ×10".
  shopCaseOpenCount: (count) => `MỞ ×${count}`,
  shopCaseDailyNotOwned:
    'Bạn chưa có rương hằng ngày! Hãy chơi 20 phút và nhận rương trong RozOra.',
  shopCaseSpecialNotOwned:
    'Bạn chưa có rương đặc biệt! Hãy phân rã vật phẩm trong kho để nhận rương.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Tỷ lệ trúng: ${name}`,
  shopCaseDropRateGotIt: 'Đã hiểu',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Xác nhận',
  // Asks about opening cases and mentions no price, which separates it from the purchase question
  // below. One count-neutral sentence covers 1 and 10 cases.
  shopCaseOpenConfirmDescription: (count) => `Mở ${count} rương?`,
  shopCaseOpenConfirmButton: 'Mở',
  shopCasePurchaseConfirmTitle: 'Xác nhận mua',
  // Asks about buying a named case. The price is not part of the sentence, so a caller who wants
  // it visible has to show it separately.
  shopCasePurchaseConfirmDescription: (name) => `Mua ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Xác nhận mua',
  // The ten is written into the text and is not a parameter, so this question is right only for a
  // batch of ten. A different batch size needs a new wording here and in the other entries with
  // X10 in their keys.
  shopCaseOpenX10ConfirmDescription: (name) => `Mở x10 ${name}?`,
  // For a player who owns some of the ten cases but not all. Owned and missing must add up to 10,
  // because the last line promises ten openings: 7 owned means 3 missing. The price is the cost in
  // Velno Gems of the missing cases together, not of a single one. At 100 gems a case the
  // arguments are 7, the case name, 3 and 300.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Bạn có ${owned} ${name}.\nMua thêm ${missing} rương với giá ${price} Velno Gems rồi mở luôn?\nSau khi mua, bạn sẽ mở cả 10 rương.`,
  shopCaseOpenX10ConfirmButton: 'Mở x10',
  // The gem shortfall comes first and the coins to exchange second, the reverse of
  // shopCaseInsufficientGemsDescription. With 300 gems missing and 10 gems to a coin, the
  // arguments are 300 and 30. If both parameters are numbers, the compiler cannot notice a swap,
  // and the player would be quoted the wrong exchange.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Còn thiếu ${gems} Velno Gems để mở 10 rương. Đổi ${coins} Velno Coins rồi mở rương nhé? Sau khi mua, bạn sẽ mở cả 10 rương.`,

  // Case opening scene
  shopCaseProcessingText: 'Đang xử lý...',
  shopCaseOpeningTapToOpen: 'NHẤN ĐỂ MỞ RƯƠNG',

  // Case rewards
  shopCaseRewardSkip: 'BỎ QUA',
  shopCaseRewardRemaining: 'Còn lại',
  shopCaseRewardClaim: 'NHẬN TẤT CẢ',
  shopCaseRewardDisenchant: 'PHÂN RÃ',
  shopCaseRewardsClaimedSuccess: 'Phần thưởng đã vào kho!',
  shopCaseRewardSelectAll: 'Chọn tất cả',
  shopCaseRewardYouReceived: 'BẠN NHẬN ĐƯỢC',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Xác nhận phân rã',
  // The amount is the dust the player will receive, not the number of items given up. It should be
  // the total for the whole selection, since the text shows a single figure, and the case help
  // warns that the step cannot be undone.
  shopCaseSprayConfirmDescription: (amount) =>
    `Bạn có chắc muốn phân rã vật phẩm này?\nBạn sẽ nhận được: ${amount} bụi`,
  shopCaseSprayConfirmButton: 'Phân rã',
  // Confirms the dust actually received, in the past tense. Should the final amount differ from
  // the one in the question above, this is the place for the final one.
  shopCaseSpraySuccess: (amount) => `Đã phân rã vật phẩm. Bạn nhận được ${amount} bụi`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Rương đặc biệt x${count}`,
  shopCaseTapToContinue: 'Nhấn để tiếp tục',

  // Cases help
  shopCasesHelpTitle: 'Tìm hiểu về rương',
  shopCaseTutorialStep1Title: 'RƯƠNG',
  shopCaseTutorialStep1:
    'Mở rương để nhận phần thưởng ngẫu nhiên đủ loại, đủ độ hiếm! Vật phẩm càng hiếm thì phần thưởng càng giá trị.',
  shopCaseTutorialStep2Title: 'PHÂN RÃ VẬT PHẨM',
  shopCaseTutorialStep2:
    'Bạn có thể phân rã những vật phẩm không cần đến để lấy bụi và làm đầy thanh phân rã. Thanh đầy là bạn nhận ngay một rương đặc biệt miễn phí! \n\nQUAN TRỌNG: không thể phân rã kinh nghiệm và các loại tiền.',
  shopCaseTutorialStep3Title: 'LÀM SAO ĐỂ CÓ RƯƠNG ĐẶC BIỆT?',
  shopCaseTutorialStep3:
    'Sau khi mở rương, hãy nhấn vào thẻ của những vật phẩm bạn muốn phân rã. Trên vật phẩm đã chọn có ghi số bụi bạn sẽ nhận được. Chọn xong, nút “Phân rã” sẽ sáng lên. \n\nCHÚ Ý! Sau khi xác nhận thì không thể hoàn tác!',
  shopCaseTutorialStep4Title: 'KHO PHẦN THƯỞNG',
  shopCaseTutorialStep4:
    'Đây là nơi cất mọi phần thưởng từ rương và những vật phẩm không còn chỗ trong túi đồ chính. \n\nTrong kho, bạn có thể phân rã vật phẩm hoặc lấy về túi đồ.',
  shopCaseTutorialGotIt: 'Đã hiểu!',

  // Storage
  storageSelectItems:
    'Chọn một hoặc nhiều vật phẩm. Chuyển chúng vào túi đồ hoặc phân rã để đổi lấy bụi.',
  storageTakeAction: 'Lấy',
  storageDustAction: 'Phân rã',

  // Storage: item details
  storageItemsInInventory: (count) => `Số lượng trong túi đồ: ${count}`,
  storageSelectAction: 'Chọn thao tác',
  storageShelfLife: 'Hạn dùng:',
  storageShelfLifeUnlimited: 'không giới hạn',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Bạn có thể kích hoạt ${days} ngày VIP`,
  storageVipStatusLabel: 'Trạng thái VIP: ',
  storageVipStatusActive: 'đang hoạt động',
  storageVipStatusNotActive: 'chưa kích hoạt',
  // Starts in lower case and inside brackets because it is an addition to the VIP status, as in
  // "đang hoạt động (còn 3 ngày)". The result has no leading space, so whoever joins the pieces
  // has to supply the gap; storageVipStatusLabel, by contrast, ends with its own space.
  storageVipRemaining: (time) => `(còn ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Nhập số lượng muốn phân rã',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Đã phân rã vật phẩm. Bạn nhận được ${amount} bụi`,
  storageMoveToInventorySuccess: 'Đã thêm vào túi đồ',
  storageItemExpiredWarning: 'Vật phẩm này đã hết hạn và không dùng được nữa',
  storageNoAutoSlotsWarning: 'Không đủ ô chứa xe',
  storageNoSpaceWarning: 'Hãy dọn chỗ trong túi đồ trước đã!',
  storageBuySlotsAction: 'Mua',

  // Casino: titles
  casinoBlackjackTitle: 'XÌ DÁCH',
  casinoDiceTitle: 'XÚC XẮC',
  casinoSlotsTitle: 'MÁY ĐÁNH BẠC',
  fortuneWheelTitle: 'VÒNG QUAY MAY MẮN',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Đã nhận cược của bạn',
  casinoDiceConfirmOrIncrease: 'Nhập mức cược',
  casinoDiceWaitGameEnd: 'Hãy chờ ván này kết thúc',
  casinoDiceWaiting: 'Đang chờ',
  casinoDiceGameFinished: 'Ván chơi kết thúc.',
  casinoDiceGameInProgress: 'Ván chơi đang diễn ra',
  // No unit is printed: 12 gives "Ván mới sau: 12". The letter for seconds is a separate entry
  // right below, so adding a unit inside this template could double it wherever the two are shown
  // together.
  casinoDiceNextIn: (seconds) => `Ván mới sau: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // General bet limit, with no currency or chip unit after the number. If a unit is wanted, it has
  // to be part of the argument.
  casinoDiceMaxBet: (amount) => `Cược tối đa ${amount}`,
  casinoDicePlaceBet: 'Đặt cược',
  // Limit of the table, told apart from the limit above by the words "của bàn". The two values can
  // differ, so choose the message by whose limit is being reported.
  casinoDiceTableMaxBet: (amount) => `Cược tối đa của bàn ${amount}`,
  casinoYou: 'Bạn',

  // Blackjack
  casinoBlackjackPlaceBets: 'Đặt cược đi nào!',
  casinoBlackjackGameStartsIn: 'Ván chơi bắt đầu sau:',
  casinoBlackjackTurnPhase: 'Lượt chơi:',
  casinoBlackjackHitOrStand: 'Dằn hay rút thêm bài?',
  casinoBlackjackStand: 'Dằn',
  casinoBlackjackHit: 'Rút thêm bài',
  casinoBlackjackYourBet: 'Cược của bạn',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Trống',
  casinoBlackjackBetPlaced: 'Đã cược',
  casinoBlackjackNoBet: 'Chưa cược',
  casinoBlackjackDealer: 'NHÀ CÁI',
  // Made to stand before one of the three result texts below. Those begin with a space, so "Điểm:
  // 21" followed by the blackjack result reads "Điểm: 21 (xì dách)". Trimming that leading space
  // would glue the bracket to the number.
  casinoBlackjackPoints: (points) => `Điểm: ${points}`,
  casinoBlackjackResultBlackjack: ' (xì dách)',
  casinoBlackjackResultWin: ' (thắng)',
  casinoBlackjackResultBust: ' (quắc)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'Bàn này hết chỗ rồi',
  casinoBlackjackGameInProgressWait: 'Ván chơi đang diễn ra, hãy chờ ván mới',
  casinoBlackjackBetAlreadyPlaced: 'Bạn đã đặt cược, hãy chờ ván chơi bắt đầu',
  casinoBlackjackMaxCardsTaken: 'Bạn đã rút tối đa số lá bài',
  casinoBlackjackWaitNewGame: 'Hãy chờ ván mới bắt đầu',
  casinoBlackjackLose: 'Bạn thua rồi. Chúc may mắn lần sau!',
  casinoBlackjackPush: 'Hòa. Bạn được hoàn lại tiền cược',
  casinoBlackjackBust: 'Quắc rồi, ván chơi kết thúc. Chúc may mắn lần sau!',
  casinoBlackjackYouWonTitle: 'Bạn thắng:',
  // Bare amount that fits under the title "Bạn thắng:", which already says that the player won.
  // For a message that stands alone, use casinoBlackjackYouWon.
  casinoBlackjackChipsAmount: (amount) => `${amount} chip`,
  casinoBlackjackCongratsBlackjack: 'Chúc mừng! Xì dách!',
  // Complete sentence with the win stated inside it, so it needs no title. Showing it below "Bạn
  // thắng:" would say the same thing twice.
  casinoBlackjackYouWon: (amount) => `Bạn thắng ${amount} chip`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# LUẬT CHƠI\n\n## MỤC TIÊU\n\nĐạt càng nhiều điểm càng tốt, nhưng không quá 21 và phải hơn nhà cái.\n\n## CÁCH CHƠI\n\nNgười chơi và nhà cái mỗi bên nhận 2 lá bài.\n\nNhà cái có một lá ngửa, một lá úp.\n\n## CHIẾN THẮNG\n\nBạn thắng nếu:\n- bạn nhiều điểm hơn nhà cái\n- nhà cái quá 21 điểm',

  // Dice
  casinoDiceBetPhase: 'Đặt cược',
  casinoDiceWaitingPlayersPhase: 'Đang chờ người chơi',
  casinoDiceRollPhase: 'Vòng hiện tại',
  casinoDiceConfirmParticipation: 'Theo cược và xác nhận tham gia',
  casinoDiceRollHint: 'Hãy tung xúc xắc.\nĐiểm cao nhất sẽ thắng',
  casinoDiceAlreadyRolled: 'Bạn đã tung rồi.\nHãy chờ những người chơi khác',
  casinoDiceRoll: 'Tung xúc xắc',

  // Dice: bank and seats
  casinoDiceBank: 'Tổng cược',
  // A function although it takes no values, so it must be called; placing the entry itself into a
  // text would not yield the label. Turning it into a plain string would make existing calls
  // throw. The trailing space leaves room for a prize shown right after it.
  casinoDiceWinnerTakes: () => 'Người thắng nhận: ',
  casinoDiceEmptySlot: 'Trống',
  casinoDiceNotRolled: 'Không tung',

  // Dice: notices
  casinoDiceMinBetReached: 'Đây là mức cược tối thiểu',
  casinoDiceMaxBetReached: 'Đây là mức cược tối đa',
  casinoDiceBetAlreadyPlaced: 'Bạn đã đặt cược, hãy chờ ván chơi bắt đầu',
  casinoDiceAlreadyRolledHint: 'Bạn đã tung xúc xắc, hãy chờ những người chơi khác',
  casinoDiceGameFinishedHint: 'Ván chơi đã kết thúc, hãy chờ ván mới',
  casinoDiceGameOverForYou: 'Ván chơi của bạn đã kết thúc',
  casinoDiceYouWonTitle: 'BẠN THẮNG:',
  // Same wording as the blackjack amount, kept as a separate key so that the dice window can
  // change on its own. It fits below the title "BẠN THẮNG:".
  casinoDiceWinChips: (amount) => `${amount} chip`,

  // Slot machine
  casinoSlotsTotalBet: 'TỔNG CƯỢC',
  casinoSlotsYouWonTitle: 'BẠN THẮNG',
  casinoSlotsSuperWinTitle: 'THẮNG LỚN!',
  casinoSlotsWinChipsLabel: 'chip',
  casinoSlotsWaitMessage: 'Hãy chờ kết quả',
  casinoSlotsErrorMessage: 'Lỗi. Hãy kiểm tra kết nối internet.',
  casinoSlotsJackpotTitle: 'NỔ HŨ!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Quay',
  casinoVipFreeSpinsInfo: '1 lượt quay miễn phí mỗi ngày sau 2 giờ chơi!',
  casinoNextFreeSpinIn: 'Lượt mới sau:',
  casinoFreeSpinAvailableLabel: 'Lượt quay miễn phí',
  casinoFreeSpinAvailableStatus: 'đã sẵn sàng',
  casinoVipDescriptionLocked: '1 lượt quay miễn phí mỗi ngày sau khi chơi thêm 1 giờ.',
  casinoVipDescriptionUnlocked: '+1 lượt quay miễn phí sau',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Vòng quay may mắn - tỷ lệ trúng',
  casinoWheelInfoGuaranteedRewardLabel: 'Chắc chắn nhận một phần thưởng trong danh sách:',
  confirmCta: 'XÁC NHẬN',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'BẠN TRÚNG:',
  casinoWheelWinChipsLabel: 'chip',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'MUA CHIP',
  // The rate is the price of one chip in R$: with 2, a hundred chips cost 200 R$. The asterisks
  // enclose the whole sentence including its full stop, so the mark covers the complete line and
  // not just the number.
  casinoChipsPurchaseRate: (rate) => `*Tỷ giá: 1 chip = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Nhập số chip muốn mua',
  casinoChipsInputHint: 'Nhập số lượng',
  buy: 'Mua',
  casinoChipsPurchaseConfirmTitle: 'XÁC NHẬN MUA',
  // The price comes first in the parameter list, yet the sentence names the chips first. At 2 R$ a
  // chip, buying 50 chips means the arguments 100 and 50, which read as 50 chips for 100 R$.
  // Following the order of the sentence would reverse the deal. The units stand inside the
  // asterisks and are added here.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `Mua *${chips} chip* với giá *${price} R$*. Xác nhận mua?`,
  casinoChipsRealsCurrencyName: 'Real',

  // Selling chips
  casinoChipsSellTitle: 'BÁN CHIP',
  casinoChipsSellEnterAmount: 'Nhập số chip muốn bán',
  casinoChipsSellAction: 'Bán',

  // Leaving the casino
  casinoExitConfirmTitle: 'Thoát',
  casinoExitConfirmBody: 'Bạn sẽ mất tiền cược. Bạn có chắc muốn rời ván chơi?',
  casinoExitConfirmStay: 'Ở lại',
  casinoExitConfirmLeave: 'Rời đi',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Có thể mua',
  dealerSoldOut: 'HẾT HÀNG',

  // Car dealer: colors
  dealerTabBodyColor: 'Màu chính',
  dealerTabWheelColor: 'Màu phụ',
  dealerColorGray: 'Xám',
  dealerColorLightBlue: 'Xanh da trời',
  dealerColorBlue: 'Xanh dương',
  dealerColorRed: 'Đỏ',
  dealerColorBurgundy: 'Đỏ rượu vang',
  dealerColorBrown: 'Nâu',
  dealerColorYellow: 'Vàng',
  dealerColorOrange: 'Cam',
  dealerColorGreen: 'Xanh lá',
  dealerColorDarkGreen: 'Xanh lá đậm',
  dealerColorMagenta: 'Hồng cánh sen',
  dealerColorPurple: 'Tím',
  dealerColorWhite: 'Trắng',
  dealerColorBlack: 'Đen',
  // Labels a colour by its id instead of by name, so 7 gives "Màu 7". The colours with names of
  // their own are listed above and do not pass through this function.
  dealerColorNumber: (colorId) => `Màu ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Mua thành công! Bạn có thể gọi xe tại trụ thu phí đỗ xe',
  dealerPurchaseSuccessFamily: 'Mua thành công! Xe đã được thêm vào đội xe của gia tộc',
  dealerNotAvailable: 'Mẫu xe này đã hết hàng. Hãy chờ đợt xe mới nhé!',
  dealerFamilyColorOnly: 'Xe cho gia tộc chỉ có thể mua theo màu của gia tộc.',
  dealerColorLocked: 'Màu này chưa mở khóa',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Không đủ ô chứa xe',
  dealerNoSlotsDescription: 'Tất cả ô chứa xe của bạn đã đầy. Đi mua thêm ô nhé?',
  dealerGoTo: 'Đi',
  dealerTestDriveButton: 'Lái thử',
  // The vehicle name is set directly before the question mark, without quotes. Confirming starts a
  // test drive and not a purchase, which has its own question below.
  dealerTestDriveConfirm: (vehicleName) => `Bắt đầu lái thử ${vehicleName}?`,
  dealerTestDriveStartAction: 'Bắt đầu',
  dealerPurchaseConfirm: 'Bạn muốn mua chiếc xe này?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'CÁC MẪU XE Ở ĐẠI LÝ',
  dealerAssortmentSchedulePrefix: 'Đại lý xe đổi mẫu mới ',
  dealerAssortmentScheduleHighlight: 'vào 00:00 thứ Hai hằng tuần',
  dealerAssortmentDescription:
    'Bạn có thể xem mọi mẫu xe, nhưng chỉ mua được những mẫu đang còn hàng.\nHãy ghé đại lý thường xuyên để không bỏ lỡ các mẫu mới.',
  // Gives the time left until the next assortment. The texts above promise a change at 00:00 on
  // Mondays, so the countdown should run towards that moment, or the window contradicts itself.
  // The value must be formatted already.
  dealerAssortmentRefreshIn: (time) => `Đổi mẫu mới sau: ${time}`,

  // Garage
  garageEmpty: 'Bạn chưa có chiếc xe nào!',

  // Styling center
  neonType: 'Kiểu đèn neon',
  neonColor: 'Màu đèn neon',
  lightsColor: 'Màu đèn pha',
  windowTintColor: 'Màu phim kính',
  bodyColor: 'Màu thân xe',
  wheelColor: 'Màu mâm xe',
  vinyl: 'Tem xe',
  stroboscopes: 'Đèn chớp',

  // Styling center: variants
  noNeon: 'Không đèn neon',
  staticNeon: 'Sáng đều',
  blinkingNeon: 'Nhấp nháy',
  sharpNeon: 'Chuyển gắt',
  rainbowNeon: 'Chuyển mượt',
  noStrobe: 'Không đèn chớp',
  policeStrobe: 'Cảnh sát',
  strobeMode2: 'Chế độ 2',
  strobeMode3: 'Chế độ 3',
  strobeMode4: 'Chế độ 4',
  noVinyl: 'Không tem',

  // Styling center: dialogs
  neonTypeIncompatible: 'Kiểu đèn neon này không chọn được màu!',
  cancel: 'Hủy',
  install: 'Lắp',

  // Tire service
  suspensionHeight: 'Độ cao giảm xóc',
  tireWidth: 'Độ rộng lốp',
  wheelSpacers: 'Đệm bánh xe',
  frontCamber: 'Góc nghiêng trước',
  rearCamber: 'Góc nghiêng sau',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'PHẦN THƯỞNG',
  velnoPassNavDailyTasks: 'NHIỆM VỤ NGÀY',
  velnoPassNavWeeklyTasks: 'NHIỆM VỤ TUẦN',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Kết thúc sau ${time}`,
  velnoPassOpenCta: 'MỞ!',
  velnoPassUpgradeCta: 'NÂNG CẤP!',
  velnoPassActivatedCta: 'ĐÃ KÍCH HOẠT',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Giới hạn tuần: ',
  // Continues velnoPassWeeklyLimitPrefix, which ends with a space, so the two together read "Giới
  // hạn tuần: 300/1000XP". Earned experience comes first and the weekly limit second, with the
  // unit attached directly.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ CẤP',
  velnoPassMaxLevelCta: 'CẤP TỐI ĐA',
  velnoPassCollectAllCta: 'NHẬN TẤT CẢ',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'CHƯA MỞ',
  velnoPassActivatePremiumCaption: 'Mở khóa phần thưởng Premium!',
  velnoPassActivatePremiumCta: 'KÍCH HOẠT VELNO PASS',
  velnoPassRewardClaimedCta: 'ĐÃ NHẬN',
  velnoPassRewardCollectCta: 'NHẬN',
  storageVipActivateAction: 'Kích hoạt',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'Không thể nhận thưởng: mùa Velno Pass đã kết thúc',
  velnoPassRewardClaimError: 'Không thể nhận thưởng. Vui lòng thử lại sau',
  velnoPassRewardsAddedToStorage: "Phần thưởng đã vào 'Kho'!",
  shopCaseRewardTapToContinue: 'NHẤN ĐỂ TIẾP TỤC',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Mua cấp',
  velnoPassBuyLevelsShopSubtitle: 'Mua cấp để tiến nhanh hơn trong Velno Pass!',
  // Takes a level number, the position the player has reached. Unlike the two lines that follow,
  // this text ends with a full stop.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Cấp hiện tại của bạn: ${level}.`,
  // Also a level number, the highest one that can be reached, and not the number of levels left to
  // climb.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Cấp tối đa: ${level}`,
  // Here the value is a quantity of levels. A player on level 12 of 50 has 38 levels ahead; the
  // difference is not worked out here and has to be passed in, lower if a purchase limit applies.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Bạn có thể mua: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Hiện bạn không thể mua cấp.',
  velnoPassBuyLevelsProcessing: 'Đang xử lý...',
  velnoPassBuyLevelsInvalidQuantity: 'Hãy nhập số cấp hợp lệ.',
  velnoPassBuyLevelsConfirmTitle: 'XÁC NHẬN MUA',
  // The value is how many levels to buy, not the target level. Going from 12 to 17 is confirmed
  // with 5.
  velnoPassBuyLevelsConfirmBody: (levels) => `Mua ${levels} cấp Velno Pass?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Không đủ Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Đi nạp Velno Coins nhé?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'ĐI',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'LÊN CẤP!',
  // Shows the gain and not the new level: reaching 17 from 12 reads "+5 CẤP VELNO PASS". The plus
  // sign is included, so pass an unsigned number.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} CẤP VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'NHẤN ĐỂ TIẾP TỤC',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Nhận ngay:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Nhận thêm phần thưởng Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Làm thêm nhiệm vụ Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Gồm cả Premium và cho bạn nhận ngay:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 cấp Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 rương xe',
  // The apostrophes around the name are part of the result, and the other texts of this
  // subscription group put them around key words too. The vehicle is a parameter, while the levels
  // and the case in the two bullets above are fixed words.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) => `Xe độc quyền '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 cấp',
  // Names two conditions, the Premium pass and a certain level, and the level is the sole variable
  // part. Three stretches stand between apostrophes, the level among them, so keep the marks in
  // pairs when rewording.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Mở khóa 'Velno Pass Premium' và đạt cấp '${level}' để nhận mọi 'phần thưởng độc quyền' của mùa này`,
  // Takes the vehicle first and the case second. The two success messages of the purchase group
  // take them the other way round, and if both are strings a swap compiles unnoticed. The ten
  // levels are fixed in the text, as they are in the bullets above and in those success messages,
  // so a new amount has to be changed in all of them.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Nâng cấp 'VELNO PASS' lên 'Exclusive' để nhận ngay '10 cấp', kèm quà tặng độc quyền '${vehicleName}' và '${caseName}'!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Bạn có chắc muốn mua Velno Pass Premium với giá ${price}?`,
  // Matches the Premium question above except for the pass name. No currency is added, so the
  // price must bring its own: "500 Velno Coins" reads correctly, while a bare 500 leaves the unit
  // open.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Bạn có chắc muốn mua Velno Pass Exclusive với giá ${price}?`,
  // For a player who moves up to Exclusive from a pass already owned. The price is the cost of the
  // upgrade, so passing the full Exclusive price would misstate what is about to be paid.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Bạn có chắc muốn nâng cấp lên Velno Pass Exclusive với giá ${price}?`,
  velnoPassPurchaseSuccessPremium: 'Đã kích hoạt Velno Pass Premium!',
  // The case comes first and the vehicle second, the reverse of
  // velnoPassSubscriptionsUpgradeDescription. The ten levels are written into the sentence. The
  // message says that the rewards are in storage, so it belongs after they have been credited.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Bạn nhận được 10 cấp Velno Pass, ${caseName} và ${vehicleName}! Phần thưởng đã vào kho.`,
  // Same parameter order and the same rewards as the Exclusive purchase above; only the opening
  // differs, since the player upgraded instead of buying directly. Keep the two in step when the
  // contents of the pass change.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Bạn đã lên Velno Pass Exclusive! Bạn nhận được 10 cấp, ${caseName} và ${vehicleName}. Phần thưởng đã vào kho.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'NHẬN',
  velnoPassTaskCompletedLabel: 'HOÀN THÀNH',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Serves daily and weekly tasks alike because it does not say which set is renewed. The caller
  // chooses the countdown that belongs to the list on display.
  velnoPassTasksRefreshIn: (time) => `Nhiệm vụ mới sau: ${time}`,
  velnoPassTasksResetCta: 'ĐỔI NHIỆM VỤ',
  velnoPassTaskTrackingStarted: 'Đang theo dõi nhiệm vụ',
  velnoPassTaskTrackingStopped: 'Bạn đã ngừng theo dõi nhiệm vụ này',
  reals: 'Real',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'XÁC NHẬN',
  velnoPassTasksResetBodyDaily: 'Đổi nhiệm vụ <hl>hằng ngày</hl>?',
  velnoPassTasksResetBodyWeekly: 'Đổi nhiệm vụ <hl>hằng tuần</hl>?',
  velnoPassTasksResetSubtitle: 'Nhiệm vụ đã hoàn thành sẽ không được đổi',

  // Season pass: load error
  tryLater: 'Hãy thử lại sau',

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
  halloweenTabFinished: 'Đã kết thúc',
  // Unlike halloweenEventStartsInLabel, which leaves the countdown to a separate element, this tab
  // text contains it. Pass finished text, for example "2 ngày".
  halloweenTabStartsIn: (time) => `Bắt đầu sau: ${time}`,
  halloweenEventStartsInLabel: 'Sự kiện bắt đầu sau:',
  halloweenEventTimerLabel: 'Sự kiện kết thúc sau:',
  halloweenEventFinished: 'Sự kiện đã kết thúc!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Kiếm bí ngô, tiêu bí ngô và giành thứ hạng cao trên bảng xếp hạng để có thêm thật nhiều bí ngô!\n\nHãy đến nghĩa trang ghé cửa hàng sự kiện và biến xe của bạn thành bí ngô!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'Đêm 31 tháng 10, cả Velno đổ ra đường mừng Halloween. Hãy có mặt trong trò chơi lúc nửa đêm — các hồn ma có quà cho tất cả mọi người!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Tuần lễ bất ngờ: từ 13:00 đến 00:00, cứ mỗi giờ chúng tôi lại tặng quà cho những cư dân Velno ngẫu nhiên! Cả thành phố đều tham gia. Hãy ở lại trong trò chơi để thử vận may!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Chiến đấu với các gia tộc khác để giành quyền kiểm soát đường phố. Hãy cho họ biết ai là trùm!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Mạnh ai nấy đánh trong đấu trường khép kín: hạ gục người chơi khác và kiếm bí ngô mỗi ngày',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Một vòng quanh thành phố về đêm: cán đích và kiếm bí ngô mỗi ngày!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Đi',
  halloweenEventNotStarted: 'Sự kiện chưa bắt đầu',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Để tham gia sự kiện, bạn cần đạt',
  // Starts in lower case because it completes halloweenLevelRequirementLabel: the label followed
  // by the value for 5 reads "Để tham gia sự kiện, bạn cần đạt cấp 5". Neither part has a space at
  // the seam, so the layout or the caller provides it.
  halloweenLevelRequirementValue: (level) => `cấp ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Ngày mới, phần thưởng mới! Hãy chơi 30 phút để nhận món quà đặc biệt từ các hồn ma Halloween!',
  // The number is printed as given, so a zero-based index would label the first day "Ngày 0". Add
  // one beforehand if the days are kept as an index.
  halloweenAdventDay: (day) => `Ngày ${day}`,
  halloweenAdventNextRewardLabel: 'Phần thưởng tiếp theo sau:',
  halloweenAdventClaim: 'Nhận',
  halloweenAdventClaimAll: 'Nhận tất cả',
  halloweenAdventClaimNotYet: 'Chưa đến lúc nhận thưởng',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Velno đang có chuyện lạ: khắp nơi mọc lên những quả bí ngô biết nói! Hãy khám phá thế giới, tìm cho đủ, nghe xem chúng muốn nói gì và nhận phần thưởng đặc biệt!',
  halloweenAnomaliesProgressLabel: 'Bí ngô ẩn đã tìm thấy:',
  // The count is the number of pumpkins needed for the special reward, not the number found so
  // far; the progress label above is the place for the latter. The value stays the same while the
  // player collects.
  halloweenAnomaliesRewardLocked: (count) => `Phần thưởng đặc biệt cho ${count} quả bí ngô!`,
  halloweenAnomaliesRewardClaimable: 'Nhận thưởng',
  halloweenAnomaliesRewardClaimed: 'Đã nhận thưởng',
  // The full stop is added after the time, so the argument should not end with one. "2 giờ" gives
  // "Đợt mới sau 2 giờ."
  halloweenAnomaliesNextWave: (time) => `Đợt mới sau ${time}.`,
  halloweenAnomaliesHurryUp: 'Nhanh lên!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'Sự kiện sắp bắt đầu. Hãy sẵn sàng tranh tài trên bảng xếp hạng!',
  halloweenRatingPlaceColumn: 'Hạng',
  halloweenRatingPlayerColumn: 'Người chơi',
  halloweenRatingScoreColumn: 'Điểm',
  halloweenRatingRewardsColumn: 'Thưởng',
  // Marks the player's own row by adding "(bạn)" after the name. The result is for display;
  // comparing it with a plain name would fail because of the suffix.
  halloweenRatingCurrentPlayer: (name) => `${name} (bạn)`,
  halloweenRatingNoPointsHint: 'Hãy kiếm tiền sự kiện để lên bảng xếp hạng',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Phần thưởng này đã được nhận',
  halloweenRewardNotAvailable: 'Phần thưởng này chưa mở',
  halloweenRatingRewardNotAvailable: 'Thứ hạng của bạn không có thưởng',
  halloweenRatingUnavailable: 'Bảng xếp hạng không còn nữa',

  // Halloween: shop
  halloweenShopInfoTitle: 'Cửa hàng hoạt động thế nào',
  // The two parameters are markers rather than content: the first goes before the heading about
  // purchase limits and the second right after it, so they have to form an opening and closing
  // pair. With "[" and "]" the heading becomes "[Giới hạn mua]". The rest is fixed text that
  // explains two kinds of limit, one reset daily at 00:00 server time and one lasting the whole
  // event. They correspond to the two limit-reached messages below.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Đổi Caveiras, đồng xu đặc biệt của sự kiện, lấy vật phẩm độc quyền: trang phục, phụ kiện, xe và các món tiêu hao hữu ích.\nKiếm Caveiras bằng cách tham gia hoạt động sự kiện và mở rương theo chủ đề.\n\n${colorStart}Giới hạn mua${colorEnd}\nMột số vật phẩm có số lượng giới hạn. Con số trên mỗi thẻ cho biết bạn còn mua được bao nhiêu.\n• Giới hạn có biểu tượng làm mới sẽ đặt lại lúc 00:00 hằng ngày theo giờ máy chủ.\n• Giới hạn không có biểu tượng áp dụng cho cả sự kiện và không đặt lại.`,
  halloweenShopClosesIn: 'Cửa hàng đóng cửa sau:',
  // Shows what is left to buy and not what has been bought. With a limit of 5 and 2 purchases the
  // arguments are 3 and 5, giving "Còn: 3/5".
  halloweenShopAvailable: (left, limit) => `Còn: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Xác nhận mua',
  // The asterisks enclose the item and the price, while the currency stays outside the marked
  // part. Keep the price a bare number, so that the currency is not named twice.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `Mua *${item}* với giá *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Nhấn để nhập số lượng',
  halloweenShopLimitReachedEvent: 'Bạn không thể mua thêm vật phẩm này',
  halloweenShopLimitReachedDaily: 'Đã hết lượt mua hôm nay. Hãy quay lại sau!',
  halloweenShopNotEnoughCurrency: 'Không đủ tiền',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Tiêu diệt mọi đối thủ!',
  darkDuelVictory: 'Chiến thắng',
  darkDuelMatchOver: 'Hết trận',
  // Seen by the winner of a fight; the argument is the opponent who fell, not the player reading
  // it.
  darkDuelYouKilled: (name) => `Bạn đã hạ ${name}`,
  // Passive counterpart of the message above. The argument is again the opponent, who this time is
  // the one that won.
  darkDuelYouWereKilled: (name) => `Bạn bị ${name} hạ`,
  // Weapon name first, then the number of bullets that come with it; the word for bullets is added
  // here. "AK-47" and 30 give "Nhận được: AK-47 + 30 viên đạn".
  darkDuelWeaponReceived: (weapon, rounds) => `Nhận được: ${weapon} + ${rounds} viên đạn`,
  // Neutral line about two named players, in contrast to the two personal messages above. The one
  // who scored comes first and the one who fell second; swapped names produce a valid sentence
  // with the opposite meaning.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} đã hạ ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Cuộc đua kết thúc. Bạn đã bị loại',

  // Family war
  warLeaders: 'DẪN ĐẦU',

  // Deliveries
  guaranaDelivery: 'Giao guarana',
  mafia: 'Mafia:',
  time: 'Thời gian:',
  details: 'Chi tiết',
  materialsDelivery: 'Giao vật liệu',
  deliveryStatus: 'Trạng thái:',
  materialsQuantity: 'Số lượng:',

  // Quest
  questWidgetCompleted: 'Hoàn thành',

  // Banners
  promoBannerDetails: 'Xem ngay!',
  bannerSuperSaleBadge: 'SIÊU GIẢM GIÁ',
  ftubStatusAvailable: 'CÒN:',

  // Daily-reward subscription
  velnoDawnTitle: 'GÓI VELNO DAWN',
  velnoDawnActivated: 'ĐÃ KÍCH HOẠT',
  // Total of gems from one pack. By the figures in velnoDawnInfoBody, 28 days hold four Fridays at
  // 75 and 24 other days at 35, which makes 300 + 840 = 1140, and the 100 paid at once brings it
  // to 1240. The amount comes from the caller, so a changed reward has to be updated in that fixed
  // text as well. The two duration entries below continue the sentence.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'trong 28 ngày dùng gói để',
  velnoDawnDurationPurpose: 'mua rương',
  velnoDawnPurchaseBonusTitle: 'NHẬN NGAY KHI MUA',
  velnoDawnMultiplePurchases: 'Có thể mua nhiều lần',
  // Packs that can still be bought, out of the maximum. The information text allows at most 168
  // days at 28 days a pack, so the maximum works out at 168 / 28 = 6, and a player with two active
  // packs would see "Còn: 4/6".
  velnoDawnAvailability: (left, max) => `Còn: ${left}/${max}`,
  velnoDawnBuy: 'MUA NGAY',
  velnoDawnFullAvailableLine1: 'Có thể mua gói mới',
  // Second half of a sentence that velnoDawnFullAvailableLine1 begins, which is why it starts in
  // lower case. Shown alone, it would not say what becomes available. The time must include its
  // unit.
  velnoDawnFullAvailableLine2: (time) => `sau ${time}`,
  // Takes a bare number, because the label already says that days are counted. With several packs
  // active the figure can be above 28, up to the 168 days named in the information text.
  velnoDawnDaysRemaining: (days) => `Số ngày còn lại: ${days}`,
  // Counts down to the next daily reward. The information text lets players collect after 05:00
  // server time, so the countdown should aim at that hour and not at midnight.
  velnoDawnNextReward: (time) => `Lần nhận tiếp theo sau: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn là gói 28 ngày.\n\nNhận Velno Gems mỗi ngày trong suốt 28 ngày. Bạn nhận ngay 100 Velno Gems, sau đó là 35 VG mỗi ngày từ thứ Bảy đến thứ Năm và 75 VG vào thứ Sáu hằng tuần.\n\nĐể nhận phần thưởng hằng ngày, hãy vào trò chơi sau 05:00 theo giờ máy chủ. Ngày nào không vào thì không có thưởng.\n\nGói không tự động gia hạn. Thời hạn tối đa là 168 ngày. Velno Gems chỉ dùng để mua rương.',
  velnoDawnInfoOk: 'ĐÃ HIỂU!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'KÍCH HOẠT GÓI',
  // Active is the number of packs already running and left is how many more can be activated. With
  // the maximum of six that follows from 168 days, two running packs leave 4. Both numbers come
  // from the caller and describe the state before the purchase is confirmed.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Bạn đang kích hoạt ${name}. Bạn có ${active} gói đang hoạt động và có thể kích hoạt thêm ${left} gói.`,
  velnoDawnConfirmationRules:
    'Bạn chỉ nhận được phần thưởng hằng ngày khi vào trò chơi. Ngày nào không vào thì không có thưởng.',
  // The bonus needs its unit inside the argument, since only a full stop follows it: "100 Velno
  // Gems" gives "Kích hoạt để nhận 100 Velno Gems."
  velnoDawnConfirmationBonus: (bonus) => `Kích hoạt để nhận ${bonus}.`,
  velnoDawnActivate: 'KÍCH HOẠT',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'PHẦN THƯỞNG HẰNG NGÀY CỦA GÓI VELNO DAWN',
  // Adds no unit, in contrast to velnoDawnRewardReceived, so pass a text like "35 VG". A bare 35
  // would not say what was credited.
  velnoDawnRewardCreditedLine: (amount) => `Đã nhận: ${amount}.`,
  // Nearly the same as velnoDawnDaysRemaining but with a closing full stop, as this line belongs
  // to the lines of the reward window.
  velnoDawnRewardDaysRemainingLine: (days) => `Số ngày còn lại: ${days}.`,
  // Balance after the reward, without a unit or a full stop. If the old balance was 200 and the
  // reward is 35, the expected value is 235; the sum is not made here.
  velnoDawnRewardBalanceLine: (balance) => `Số dư hiện tại: ${balance}`,
  velnoDawnGreat: 'TUYỆT VỜI',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Đã kích hoạt gói Velno Dawn! Bạn nhận được ${amount} VG.`,
  // The unit VG is added here, so pass the bare number. By the information text that is 35 on most
  // days and 75 on Fridays. An argument that already ends in VG, as the line for the reward window
  // needs, would show the unit twice.
  velnoDawnRewardReceived: (amount) =>
    `Đã nhận phần thưởng hằng ngày của Velno Dawn. Bạn nhận được ${amount} VG.`,
  shopPurchaseErrorGeneric: 'Mua không thành công, vui lòng thử lại sau',

  // First top-up bonus
  ftubTitle: 'Quà nạp lần đầu',
  ftubSubtitleFree: 'PHỤ KIỆN MIỄN PHÍ!',
  ftubTagline: 'Nâng tầm phong cách. Nạp Velno Coins bao nhiêu cũng được và chọn một phụ kiện',
  ftubCtaTopUp: 'NẠP NGAY',
  ftubCtaChoose: 'Chọn phụ kiện',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Phụ kiện miễn phí mở khóa sau khi mua VC',
  ftubPopupHintAvailable: 'Chọn phụ kiện miễn phí của bạn',
  ftubPopupCtaGetVc: 'Mua VC',
  ftubPopupCtaClaim: 'Nhận',
  // The accessory's name stands between single apostrophes, and the text says that it went to
  // storage and not to the inventory. Show it after the claim has succeeded, since it tells the
  // player where to look.
  ftubActionLabelClaimed: (accessory) => `Phụ kiện '${accessory}' đã vào kho`,
};
