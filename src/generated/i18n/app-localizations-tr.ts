/*
 * Supplies the Turkish texts of a game client as one object that has to satisfy the imported
 * Messages type. Fixed texts are plain strings to be read, while texts with runtime values are
 * arrow functions to be called, each returning a finished sentence. Nothing here keeps state,
 * computes or formats: arguments are placed into the sentence by ordinary string conversion, so
 * rounding, units, digit grouping and choosing between related texts are up to the caller.
 * Asterisks, tildes, tags and line breaks are part of the strings and leave here untouched. The
 * import is type-only, so it is erased and loads nothing at run time.
 */
import type { Messages } from './app-localizations.ts';

/**
 * One event name read by three keys: the event queue title, the seasonal hub tab and the activity
 * title. Keeping it in a constant makes the three agree. It has to stand above the object, because
 * the literal reads it while the module is being evaluated, and a const read before its
 * declaration throws a ReferenceError.
 */
const darkDuel = 'Karanlık Düello';
/**
 * Like the constant above, this feeds a queue title, a hub tab and an activity title, so an edit
 * here changes all three places at once. The in-race texts further down (start, elimination,
 * finish) are separate strings and don't follow it.
 */
const hellRace = 'Cehennem Yarışı';
/**
 * Closing line shared by six finished descriptions: the main event, the night, the witching hours,
 * the family wars, the duel and the race. If one of them needs its own farewell, replace the
 * reference at that key instead of editing this text, or the other five change too.
 */
const eventFinished = 'Çok eğlendik! Seneye yine bekleriz';

/**
 * The annotation does the checking: a required key left out, or a key Messages doesn't know, fails
 * to compile. It also gives the arrow functions their parameter types, which is why none are
 * written here. Arguments are matched by position, so renaming a parameter is harmless, but
 * swapping two of the same type still compiles and puts the values in the wrong places of the
 * sentence.
 */
export const tr: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Bir hata oluştu',
  networkErrorMessageServiceUnavailable:
    'Hizmet şu an kullanılamıyor, lütfen daha sonra tekrar dene',
  networkErrorMessageDataFormat: 'Veriler okunamadı',
  networkErrorMessageCertificate: 'SSL sertifikası sorunu',
  networkErrorMessageConnection: 'Bağlantı sorunu',
  errorMessageAuth: 'Giriş hatası',
  facebookLoginNoAccessToken:
    'Facebook ile giriş yapılamadı: erişim anahtarı alınamadı. Lütfen tekrar dene.',
  facebookLoginNotAvailable: 'Bu cihazda Facebook ile giriş yapılamıyor.',
  facebookLoginOperationInProgress: 'Facebook ile giriş zaten sürüyor. Lütfen bekle.',
  facebookLoginError:
    'Facebook ile giriş yapılamadı. Tekrar dene veya başka bir giriş yöntemi seç.',
  googleSignInGenericError:
    'Google ile giriş sırasında bir sorun çıktı. Tekrar dene veya başka bir giriş yöntemi seç.',
  googleSignInNetworkError:
    'Ağ sorunu yüzünden Google ile giriş yapılamadı. İnternet bağlantını kontrol edip tekrar dene.',
  googleNoIdTokenError:
    'Google ile giriş tamamlanamadı. Tekrar dene veya başka bir giriş yöntemi seç.',
  googleUserMismatchError:
    'Daha önce başka bir Google hesabı kullanmıştın. O hesapla giriş yap veya başka bir giriş yöntemi seç.',
  googleUiUnavailableError:
    'Google giriş ekranı açılamadı. Uygulamayı yeniden başlatıp tekrar dene.',
  googleClientConfigError:
    'Bir yapılandırma hatası yüzünden şu an Google ile giriş yapılamıyor. Daha sonra tekrar dene veya başka bir giriş yöntemi seç.',
  errorMessageAlreadyExist: 'Bu sunucuda aynı isimde bir karakter zaten var',
  errorMessageBanned:
    'Görünüşe göre hesabın, güvenlik kurallarına uymadığı için engellendi. Verileri korumak ve uygulamanın sorunsuz çalışmasını sağlamak için erişimin kısıtlandı. Sorunu çözmek için önerilen adımları izle veya bir uzmana danış',
  errorMessageEmailRequired:
    'Bu yöntemi yalnızca Facebook hesabında kayıtlı bir e-posta adresi varsa kullanabilirsin. Facebook ayarlarından e-posta ekle veya başka bir yöntemle giriş yap',

  // Words shared by many dialogs
  errorOccurred: 'Bir hata oluştu',
  confirmAction: 'Tamam',
  retry: 'Tekrar dene',
  retryAction: 'Tekrar dene',
  tryAgain: 'Yeniden dene',
  later: 'Daha sonra',
  update: 'Güncelle',
  closeApp: 'Uygulamayı kapat',
  loading: 'Yükleniyor…',
  done: 'Bitti',

  // Splash
  splashStatusCompatibilityCheck: 'Uyumluluk kontrol ediliyor...',
  splashStatusResourcesSetup: 'Kaynaklar hazırlanıyor...',
  splashStatusPermissionsCheck: 'İzinler kontrol ediliyor...',
  splashStatusUpdatesCheck: 'Güncellemeler kontrol ediliyor...',
  appUpdateDownloading: 'Uygulama güncellemesi indiriliyor',
  downloadCompleted: 'İndirildi',
  gameLoading: 'Oyun yükleniyor',
  apkValidationError: 'APK dosyası doğrulanamadı.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno Hiç Uyumaz',
  splashNotificationPermissionDescription:
    'Bildirimleri aç, önemli etkinliklerin hiçbirini kaçırma!',
  splashNotificationPermissionTurnOn: 'Aç',

  // Application update
  newVersionAvailable: 'Yeni sürüm hazır',
  newVersionDesc: 'Yeni özellikler ve iyileştirmeler için uygulamayı güncellemeni öneririz.',
  updateRequired: 'Güncelleme gerekli',
  updateRequiredDesc: 'Uygulamanın sürümü eski. Devam etmek için son sürümü yüklemelisin.',
  errorUpdateInstall: 'Güncelleme yüklenemedi',
  updateManually: 'Elle güncelle',

  // Not enough storage
  insufficientStorageTitle: 'Yetersiz alan',
  // Required space comes first and free space second, each on its own line. No unit is added, so
  // pass formatted sizes: '2 GB' and '500 MB' give 'Gereken: 2 GB', a line break, then 'Boş: 500
  // MB'. Bare byte counts would be printed as long ungrouped digits.
  insufficientStorageDescription: (required, available) =>
    `Gereken: ${required}\nBoş: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'APK sürümünü seç',
  apkVersionSelectFetchError: 'Sürüm listesi alınırken bir hata oluştu.\nTekrar denensin mi?',

  // Main screen
  accountVerification: 'Hesap kontrol ediliyor…',
  fileVerificationProcess: 'Dosyalar doğrulanıyor…',
  gameStart: 'OYNA',
  accountSwitch: 'Hesap değiştir',
  maintenanceBanner: 'Oyun güncelleniyor',
  uid: 'UID',
  uidCopiedToBuffer: 'UID kopyalandı',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Giriş kapalı',
  gameAccessDeniedDefault: 'Giriş geçici olarak kapalı',
  gameIntegrityError: 'Oyun dosyası hatası',
  gameIntegrityErrorDescription:
    'Oyun dosyalarının değiştirildiği tespit edildi. Güvenlik nedeniyle oyun şimdi kapanacak.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Yetersiz ${currency}`,
  // The currency name opens the sentence as it is, with no Turkish case ending, so the plain form
  // used for the title fits here too: 'Real' gives 'Yetersiz Real' there and 'Real yüklemek ister
  // misin?' here.
  shopInsufficientFundsDescription: (currency) => `${currency} yüklemek ister misin?`,
  shopInsufficientFundsAction: 'Git',
  // The currency that is lacking and the one to top up are separate arguments, so they may differ.
  // With 'Real', 50 and '50 Real' the result says that there is not enough Real (50) and asks
  // whether to load 50 Real. The asterisks around the currency and the tildes around the amount
  // are literal characters in the result; edit them in pairs so that neither mark is left open.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Bu satın alma için yeterli *${currency}* (~${amount}~) yok. ${topUp} yüklemek ister misin?`,

  // Text fields and load errors
  clearButtonTooltip: 'Temizle',
  dialogTextFieldHint: 'Metin gir...',
  dataLoadError: 'Veriler yüklenemedi',

  // Sign-in
  googleLogin: 'Google ile giriş yap',
  facebookLogin: 'Facebook ile giriş yap',
  guestLogin: 'Misafir olarak gir',
  termsConfirmation: 'Şunları kabul ediyorum:',
  licenseAgreement: 'Lisans Sözleşmesi',
  privacyPolicy: 'Gizlilik Politikası',
  acceptTermsRequired:
    'Giriş yapmadan önce Lisans Sözleşmesi’ni ve Gizlilik Politikası’nı kabul etmelisin',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Google hesabı gerekli',
  googleNoCredentialDescription:
    'Google ile giriş yapmak için cihazına bir Google hesabı ekle ve hesabının ayarlarında “Oturum açma istemleri” seçeneğini aç. Bunları ayarlardan kontrol edebilirsin.',
  googleNoCredentialOpenSettings: 'Ayarları aç',
  googlePlayServicesTitle: 'Google Play Hizmetleri’ni güncelle',
  googlePlayServicesDescription:
    'Google ile giriş yapmak için Google Play Hizmetleri gerekiyor. Güncelleyip tekrar dene.',
  googlePlayServicesUpdateAction: 'Güncelle',

  // Server choice
  serverSelection: 'Sunucunu seç',
  currentServer: 'Şu anki sunucu',
  chooseServer: 'Sunucu seç',
  noCharacterOnThisServer: 'Bu sunucuda henüz karakterin yok',
  characterOnServer: 'Sunucudaki karakter',
  name: 'İsim',
  property: 'Mal varlığı',
  realEstate: 'Gayrimenkul',
  auto: 'Araç',

  // Main server
  mainServer: 'Ana sunucu',
  primaryServerDescription:
    'Günlük ödüllerin bu sunucuya gelir. Oyun etkinliklerinin bildirimleri de buradan gönderilir',
  primaryServerCharacterRequirement: 'Bir sunucuyu ana sunucu yapmak için orada karakterin olmalı',
  primaryServerAutoAssignedTooltip:
    'Şu anki sunucun otomatik olarak ana sunucu seçildi. Günlük ödüllerin oraya gelecek, oyun etkinliklerinin bildirimleri de oradan gönderilecek.\n\n  Dilersen başka bir ana sunucu seçebilirsin.',

  // Server list
  serverMaintenance: 'Teknik bakım',
  serverListLoading: 'Sunucular yükleniyor…',

  // Character creation
  characterCreation: 'Karakter oluşturma',
  characterDataTitle: 'Karakter bilgileri',
  characterFirstNamePlaceholder: 'İsim gir',
  characterLastNamePlaceholder: 'Soyisim gir',
  characterCreateAction: 'Oluştur',
  characterNameGeneration: 'Karaktere isim bulunuyor…',
  characterCreationProcess: 'Karakter oluşturuluyor…',
  characterNameInvalidNotification: 'Geçerli bir isim ve soyisim gir',

  // Name rules
  characterNameRuleCharacters: 'Kullanılabilen karakterler: [A-Z] [a-z];',
  // Both bounds are inclusive in the wording: 2 and 20 read as at least 2, at most 20 characters.
  // The closing semicolon belongs to the text, as in the character-set rule above. The product
  // popup has the same sentence without it under shopInputRuleLengthCharsRange, so the two keys
  // are not interchangeable.
  characterNameRuleLength: (min, max) => `En az ${min}, en fazla ${max} karakter;`,
  // The limit covers first name and surname together, while the rule above gives a range for a
  // length on its own. A name can therefore satisfy the range and still break this one: with a
  // range up to 20 and a total of 24, two parts of 15 characters make 30.
  characterNameRuleTotalLength: (max) => `İsim + soyisim: en fazla ${max} karakter;`,
  characterNameRuleNoDigits: 'Rakam kullanılamaz',
  characterNameRuleNotEmpty: 'Bu alan boş bırakılamaz',

  // Tutorial offer
  gameStartTutorialTitle: 'Eğitime başla',
  gameStartTutorialDescription:
    'Velno’da hayatın temellerini öğren: hareket, araçlar, envanter ve ilk paranı kazanmanın yolları. Sadece birkaç dakika sürer.',
  gameStartTutorialAction: 'Eğitime başla',
  gameStartUpdatedTutorialTitle: 'Eğitim yenilendi',
  gameStartUpdatedTutorialDescription:
    'Eğitimi yeniledik, artık daha eğlenceli ve daha faydalı. Temel bilgileri tazelemek ister misin?',
  gameStartResumeTutorialTitle: 'Eğitime devam edilsin mi?',
  gameStartResumeTutorialDescription: 'Eğitimi yarıda bıraktın. Kaldığın yerden devam et.',
  gameStartResumeTutorialAction: 'Devam et',
  gameStartSkipTutorialAction: 'Atla',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Dosyalar indiriliyor: %${percent}`,
  fetchingFileHashes: 'Dosya listesi alınıyor…',
  // Turkish writes the percent sign before the number, so the sign is already in the template and
  // the argument has to be a bare figure: 45 gives '%45'. A value such as '45%' would show two
  // signs, and a fraction such as 0.45 would be printed as '%0.45', since nothing is multiplied or
  // rounded here.
  verifyingFilesProgress: (percent) => `Dosyalar doğrulanıyor: %${percent}`,
  // Unlike the percentage texts around it, this one adds no sign or unit, so the argument must be
  // complete in itself. Passing '%45' or '12/80' reads correctly, while a bare 45 leaves the
  // player without a scale.
  downloadingFilesStatus: (progress) => `Dosyalar indiriliyor: ${progress}`,
  // A purely positional layout without translatable words. The values '120 MB', '800 MB' and '5
  // MB/s' give '120 MB / 800 MB (5 MB/s)'. Units come from the caller, and the speed is not
  // derived from the two sizes.
  downloadProgress: (downloaded, total, speed) => `${downloaded} / ${total} (${speed})`,
  almostReady: 'Neredeyse hazır…',
  extendedLoadingInfo:
    'Yükleme yalnızca ilk açılışta ve büyük güncellemelerde uzun sürer. Sonraki açılışlar daha hızlı olacak.',

  // Selling points shown while downloading
  loadingUsp1: 'Sokakta üç kuruşa çalışmaktan iş dünyasının zirvesine: kendi başarı hikâyeni yaz!',
  loadingUsp2:
    'Güçlü ittifaklar kur veya kendi çeteni topla. Velno’da en güçlü silahın sadakattir.',
  loadingUsp3:
    'Tarzını konuştur! Karakterinin görünüşünden süper arabanın jantlarına kadar her şeyi kendine göre değiştir.',
  loadingUsp4:
    'Nefes kesen kovalamacalar, her şeyin ortaya konduğu hesaplaşmalar. Velno hiç uyumaz, aksiyon da hiç bitmez!',
  loadingUsp5:
    'Yolunu seç: polis olup kanunu koru, doktor olup hayat kurtar veya yeraltı dünyasına hükmet.',
  loadingUsp6: 'İmparatorluğunu kur! Lüks evler al, garajını en hızlı arabalarla doldur.',
  loadingUsp7: 'Kendine has ruhu ve enerjisiyle capcanlı, dev bir açık dünyayı keşfet!',
  loadingUsp8:
    'Sesli sohbette arkadaş edin, pazarlık yap veya rakiplerine gerçek zamanlı olarak meydan oku.',

  // Download notification
  downloadNotificationTitle: 'Oyun dosyaları indiriliyor',

  // Download errors
  fileListFetchError: 'Dosya listesi alınırken bir hata oluştu.\nTekrar denensin mi?',
  downloadError: 'İndirme sırasında bir hata oluştu.\n Güncelleme dosyaları indirilsin mi?',
  verificationError: 'Dosyalar doğrulanırken bir hata oluştu.\nTekrar denensin mi?',
  downloadInsufficientStorageError: 'Cihazında yeterli alan yok. Biraz yer açıp tekrar dene.',
  cacheCleanupError: 'Oyun dosyaları hazırlanamadı.\nTekrar denensin mi?',
  cacheValidationError: 'Oyun dosyaları doğrulanamadı. Tekrar dene — en son sürümü indireceğiz.',
  cacheValidationRestartHint: 'Hata devam ederse uygulamayı yeniden başlat.',
  // The sentence reverses the parameters, because Turkish names the whole before the part. Calling
  // it with failed 3 and total 120 gives '120 dosyadan 3 tanesi indirilemedi', meaning 3 of 120
  // files. Keep passing the failed count first even though it is printed second.
  downloadFailedFiles: (failed, total) => `${total} dosyadan ${failed} tanesi indirilemedi`,
  // One template serves every count, since a Turkish noun stays singular after a number: 1 and 5
  // both take 'dosya'. Zero has no special case and would read as a statement that 0 files failed,
  // so whether to show the text at all is decided before the call.
  verificationFailedFiles: (count) => `${count} dosya doğrulanamadı`,

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Şu an satın alma yapılamıyor, lütfen daha sonra tekrar dene',
  gpsActivated: 'GPS\nAÇIK',
  greenZone: 'YEŞİL\nBÖLGE',
  actionPromptLine1: 'Eylemler',
  actionPromptLine2: 'için bas',

  // Actions menu
  actions: 'Eylemler',
  store: 'Mağaza',
  inventory: 'Envanter',
  navigator: 'Navigasyon',
  animations: 'Animasyonlar',
  family: 'Aile',
  playersList: 'Oyuncular',
  report: 'Şikâyet et',
  promocode: 'Promo kodu',
  openSettings: 'Ayarları aç',
  termsOfService: 'Kullanım Koşulları',
  removeAccount: 'Hesabı sil',

  // Chat
  chatMessagePlaceholder: 'Mesajın…',

  // Saved phrases
  binder: 'Mesaj şablonları',
  binderDescription:
    'Yeni şablon oluşturmak için “Ekle”ye bas. Bir mesajı silmek için üzerine basılı tut. Renk seçmek için mesajı sağa kaydır.',
  binderAdd: 'Ekle +',
  removed: 'Silindi',
  binderNewTemplateTitle: 'Yeni şablon',
  binderInputDescription: 'Aynı anda birden fazla mesaj gönderebilirsin\nAralarına “;” koy',
  binderInputPlaceholder: 'Metnin…',
  chooseColor: 'Renk seç',
  choose: 'Seç',

  // Player list
  searchPlayer: 'Oyuncu ara',
  id: 'ID',
  nickname: 'Takma ad',
  level: 'Seviye',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Kalan: ${minutes} dk ${seconds} sn`,
  // Counterpart of playerEffectRemaining for longer times, with hours and minutes in place of
  // minutes and seconds. The caller picks the key and splits the time: 65 minutes must arrive as 1
  // and 5 to read '1 sa 5 dk'. Passing 0 and 65 would print '0 sa 65 dk', because nothing is
  // carried over or padded.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Kalan: ${hours} sa ${minutes} dk`,

  // Event queue
  eventQueueTitle: 'Etkinlik sırası',
  // The title is an argument and not a fixed word, so one template can serve several queues. The
  // two title keys that follow hold localised names that suit it: the duel with 3 joined and a
  // capacity of 10 gives 'Karanlık Düello: 3/10'.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Harita',

  // Rate us
  rateUsThanksForPlaying: 'Oynadığın için teşekkürler',
  rateUsLikeTheGame: 'Oyunu beğendin mi?\nBizi değerlendir!',
  rateUsButton: 'PUAN VER',

  // Death screen
  deathUnconsciousTitle: 'Baygınsın',
  deathUnconsciousCritical: 'Ağır hasar aldın\nHastaneye götürüleceksin',
  deathUnconsciousAmbulanceMissed:
    'Sağlık ekibi çağrına zamanında yetişemedi.\nÜcretsiz olarak hastaneye götürüleceksin',
  deathInfoCriticalWound: '*Ağır yaralandın*\nAmbulans çağır veya hastaneye git',
  deathInfoAmbulanceCalled:
    '*Ambulans çağırdın.* Sağlık ekibi zamanında yetişemezse hastaneye gönderileceksin',
  deathActionCallAmbulance: 'Ambulans çağır',
  deathActionHospital: 'Hastaneye git',
  deathRespawnAvailableIn: 'Kalan süre:',
  // The word after the value means 'from now', so the argument has to be a remaining duration and
  // not a time of day: '00:45' reads as 45 seconds to go. The help popup further down states the
  // wait as a fixed one minute in its own text, which does not follow this value.
  deathHospitalLockedToast: (countdown) => `${countdown} sonra hastaneye gidebilirsin`,

  // Medical assistance
  deathInfoPopupTitle: 'Tıbbi yardım hakkında',
  deathInfoPopupAction: 'Anladım!',
  deathInfoPopupIntro: 'Ağır yaralısın ve hareket edemiyorsun.\nİki seçeneğin var:',
  deathInfoPopupAmbulanceTitle: 'Ambulans çağır:',
  deathInfoPopupAmbulanceSignal: 'Sağlık ekibi sinyalini alır.',
  deathInfoPopupAmbulanceTimeout:
    'Doktorlar *5 dakika* içinde yardımına yetişemezse tedavi için ücretsiz olarak hastaneye götürülürsün.',
  deathInfoPopupHospitalTitle: 'Hastaneye git:',
  deathInfoPopupHospitalSurrender: 'Doktorları beklemeyi bırakıp pes edebilirsin.',
  deathInfoPopupHospitalTransfer:
    '*1 dakika* sonra ~50R$~ karşılığında hastaneye götürülür ve iyileşmeye başlarsın.',

  // Spawn selection
  spawnTitle: 'Başlangıç noktanı seç',
  spawnLocationLastPosition: 'Son konum',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'İstasyon',
  spawnLocationHouse: 'Ev',
  spawnLocationHotel: 'Otel',
  spawnLocationFamilyHouse: 'Aile evi',
  spawnLocationOrgBase: 'Organizasyon üssü',
  spawnRequirementLastPosition: 'Üzerinden 15 dakikadan fazla geçti',
  spawnRequirementHouse: 'Kendi evin olmalı',
  spawnRequirementHotel: 'Otelde oda tutmalısın',
  spawnRequirementFamilyHouse: 'Bir aileye üye olmalısın',
  spawnRequirementOrgBase: 'Bir organizasyona üye olmalısın',
  spawnButtonConfirm: 'Onayla',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Selam! Demek yeni şehir, yeni hayat, ha? Velno’ya hoş geldin! Sonunda yüz yüze tanışacağımıza inanamıyorum!',

  // Tutorial cards
  ftueDemoSpotlight: 'Parlayan tuşa dokun',
  ftueMovementHint: 'Soldaki alanı kullanarak <accent>hareket et</accent>',
  ftueDemoHighlightOval: 'Oval işaretçi daha geniş bir alanı kaplar',
  ftueCameraRotationHint: 'Sağdaki alanı kullanarak <accent>kamerayı döndür</accent>',
  ftueRunAndJumpHint:
    'Basılı tutarak <accent>hızlan</accent>, iki kez dokunarak <accent>zıpla</accent>',
  ftueScooterAccelerationHint: 'Bununla <accent>gaza bas</accent>',
  ftueScooterBrakeHint: 'Bununla <accent>dur</accent> veya <accent>geri git</accent>',
  ftueVehicleExitHint: 'Dokunarak <accent>araçtan in</accent>',
  ftueDemoTipCard: 'İpucu kartı uzun metinler sığsın diye aşağı doğru büyür',
  ftueDemoCharacterMessage: 'Selam! Şehri sana işte böyle gezdireceğim.',
  ftueQuestWidgetHint: '<accent>Şu anki hedefin</accent> burada yazar',
  ftuePhoneNavigatorHint: 'Telefonundan <accent>navigasyonu</accent> aç',
  ftueNavigatorRouteHint: 'Navigasyonla <accent>rota oluştur</accent>',
  ftueShopOpenHint: '<accent>Mağazayı</accent> aç',
  ftueFreeCaseShopOpenHint: 'Mağazada seni ücretsiz bir kasa bekliyor!',
  ftueCasesSectionHint: '<accent>Kasalar</accent> bölümüne git',
  ftueCaseOpenHint: 'Dokun ve bir <accent>kasa</accent> aç',
  ftueCaseStorageHint: 'Ödüllerin <accent>depoda</accent> seni bekliyor',
  ftueVehicleRepairHint: 'Dokunarak <accent>araçla etkileşime geç</accent>',
  ftueHealthBarHint: 'Bu senin <accent>sağlık göstergen</accent>',
  ftueSatietyBarHint:
    'Bu senin <accent>tokluk göstergen</accent>. 0 olunca <accent>sağlık</accent> kaybetmeye başlarsın',
  ftueInventoryOpenHint: '<accent>Envanteri</accent> aç',
  ftueInventoryItemSelectHint: 'Bir <accent>eşya</accent> seç',
  ftueInventoryItemUseHint: '<accent>Eşyayı</accent> kullan',
  ftueCarDealerSelectHint: '<accent>Arabanı</accent> seç',
  ftueCarDealerColorHint: 'Dokunarak <accent>renk seç</accent>',
  ftueCarDealerBuyHint: 'Hazır olduğunda dokun ve <accent>aracı satın al</accent>',
  ftueCrouchHint: 'İki kez dokunarak <accent>çömel</accent> veya <accent>ayağa kalk</accent>',
  ftueGreenZoneHint: '<accent>Yeşil bölgede</accent> oyuncular birbirine hasar veremez.',
  ftueChatHint: '<accent>Sohbette</accent> diğer oyuncularla yazışabilirsin',
  ftueVoiceChatHint: '<accent>Sesli sohbette</accent> yakınındaki oyuncularla konuşabilirsin.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Eğitim penceresi',
  ftueDemoPopupBody: 'Karartılmış ekranın üzerinde bir panel',

  // Jump and run
  ftueJumpRunTitle: 'ZIPLA VE KOŞ',
  ftueJumpRunDoubleTap: '<accent>Zıplamak</accent> için tuşa iki kez dokun',
  ftueJumpRunHold: '<accent>Koşmak</accent> için tuşu basılı tut',
  ftueJumpRunEnergy:
    'Koşmak enerji harcar. Gösterge dolunca durup dinlen. Dinlendikten sonra yeniden koşabilirsin.',
  ftueJumpRunAction: 'ANLADIM!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'TEBRİKLER!',
  ftueDailyCaseRewardSubtitle: 'EĞİTİMİ TAMAMLADIN, ÖDÜLÜN SENİ BEKLİYOR!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'AL',

  // Tutorial videos
  ftueSkip: 'ATLA',
  ftueCinematicOutroLine1: 'Yolunu bulursun, değil mi?',
  ftueCinematicOutroLine2: 'Sakın kaybolma!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Eğitim atlansın mı?',
  ftueSkipConfirmDescription:
    'Daha sonra dönüp eğitime devam edebilirsin. İlgili görevi görevler menüsünde bulacaksın.',
  ftueSkipConfirmDescriptionHighlight: 'görevler menüsünde',
  ftueSkipConfirmAction: 'Atla',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Günlük ödüller',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Araçlar',
  menuSectionContacts: 'Kişiler',
  menuSectionMessages: 'Mesajlar',
  menuSectionOrganization: 'Organizasyon',
  menuSectionTruckerOrders: 'Kamyoncu',
  menuSectionCarTheft: 'Araba çalma',
  menuSectionPlayersList: 'Oyuncular',
  menuSectionPromo: 'Promo',
  support: 'Destek',
  settings: 'AYARLAR',

  // Wallet
  menuWalletTitle: 'Cüzdan',
  menuWalletChipsInfoTitle: 'Çip',
  menuWalletChipsInfoDescription:
    '“Fortuna” kumarhanesinden satın alınan para birimi. Oyunlara katılmak için gerekir. Real ile değiştirilebilir',
  goToCasino: 'Kumarhaneye git',

  // Level card
  menuLevelCardTitle: (level) => `Seviye: ${level}`,
  // Current experience comes before the amount required, and the unit is attached without a space:
  // 120 and 500 give '120/500EXP'. The season pass has its own progress label with 'XP' in front,
  // so changing the look of one leaves the other as it was.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Eğitimi atla',
  hardTutorialActionUnavailable: 'Daha sonra açılacak',

  // Settings
  controls: 'Kontroller',
  game: 'Oyun',
  audio: 'Ses',
  display: 'Görüntü',
  settingsAccountSection: 'Hesap',
  restoreDefaults: 'VARSAYILANA DÖN',

  // Settings: controls
  changeButtonPosition: 'TUŞLARIN YERİ',
  touchSteering: 'DOKUNMATİK DİREKSİYON',
  analogSensitivity: 'ANALOG HASSASİYETİ',
  invertLook: 'TERS KAMERA',
  analogBikeSteering: 'ANALOG MOTOSİKLET KONTROLÜ',
  autoClimb: 'OTO TIRMANMA',
  change: 'DEĞİŞTİR',

  // Settings: game
  targetingMode: 'NİŞAN ALMA MODU',
  vehicleCameraHeight: 'ARAÇ KAMERASI YÜKSEKLİĞİ',
  maxFrameRate: 'MAKS. KARE HIZI',

  // Settings: audio
  sfx: 'SES EFEKTLERİ',
  music: 'Müzik',

  // Settings: display
  brightness: 'PARLAKLIK',
  visualEffects: 'GÖRSEL EFEKTLER',
  resolution: 'ÇÖZÜNÜRLÜK',
  drawDistance: 'GÖRÜŞ MESAFESİ',
  shadows: 'GÖLGELER',
  carReflections: 'ARABA YANSIMALARI',

  // Settings: value chips
  analogue: 'Analog',
  buttons: 'Tuşlar',
  low: 'Düşük',
  medium: 'Orta',
  high: 'Yüksek',
  maximum: 'Maksimum',
  off: 'KAPALI',
  classic: 'Klasik',
  additional: 'Ek',
  detailed: 'Ayrıntılı',
  autopilot: 'Otopilot',
  free: 'Serbest',

  // Settings: account
  settingsAccountUid: (accountId) => `Hesap: ${accountId}`,
  settingsAccountDeleteAction: 'Sil',
  settingsAccountLearnAction: 'Oku',
  settingsAccountWriteAction: 'Yaz',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Biçim: Name_Surname',
  shopInputRuleLatinLetters: 'Yalnızca Latin harfleri',
  // The limit itself is still allowed by this wording: 24 means that 24 characters pass and 25 do
  // not. The number should come from the same limit the input check uses, because the text has no
  // link to that check and would otherwise promise a different length.
  shopInputRuleMaxLength: (max) => `En fazla ${max} karakter`,
  shopInputRuleUnderscoreSpecial: 'Gerekli özel karakter: “_”',
  shopInputRuleNoDigits: 'Rakam kullanılamaz',
  // Range rule for free text. Its neighbour shopInputRuleLengthDigitsRange has the same shape but
  // counts digits, so the choice of key depends on what the field accepts. With 3 and 24 this one
  // reads at least 3, at most 24 characters.
  shopInputRuleLengthCharsRange: (min, max) => `En az ${min}, en fazla ${max} karakter`,
  shopInputRuleDigitsOnly: 'Yalnızca rakam',
  // Meant for numeric input, as the noun is 'rakam' (digit) and not 'karakter'. If both bounds are
  // equal, for example 6 and 6, it still prints both numbers, as there is no shorter form for an
  // exact length.
  shopInputRuleLengthDigitsRange: (min, max) => `En az ${min}, en fazla ${max} rakam`,
  shopInputRuleNotStartWithZero: '0 ile başlayamaz',

  // Product popup: slots
  shopSlotAutoTitle: 'Araçların için ek slot satın al.',
  shopSlotAutoBulletUnlimited: 'Slot sayısında sınır yok.',
  // The limit applies to a single purchase and not to ownership; the line above this one says that
  // the number of slots is unlimited. Mixing this value up with an ownership cap would make the
  // two bullets contradict each other.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Tek seferde en fazla ${max} slot alabilirsin.`,
  // Takes the number already owned. The possessive ending sits on the fixed word 'slot', so the
  // number needs no suffix and any count fits: 3 gives '3 slotun var', and 0 gives '0 slotun var'.
  shopSlotAutoBulletOwned: (count) => `${count} slotun var.`,
  shopSlotBusinessTitle: 'İşletmen için slot satın al.',
  // Owned slots stand before the cap, so 2 of 5 is printed as '2/5'. Other counters in this
  // object, such as halloweenShopAvailable, put what is left in the first place, so check the
  // label before reusing a value between them.
  shopSlotBusinessBulletOwned: (owned, max) => `Sahip olduğun: ${owned}/${max}`,
  // Holds what can still be bought, which is not computed from the bullet above. For 2 owned and a
  // cap of 5 the caller has to pass 3; passing the cap itself would contradict the '2/5' shown
  // beside it.
  shopSlotBusinessBulletCanBuy: (count) => `Daha alabileceğin: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Bu aracı satın almak ister misin?',
  shopDefaultDescriptionSkin: 'Bu kostümü satın almak ister misin?',
  shopDefaultDescriptionAccessory: 'Bu aksesuarı satın almak ister misin?',
  shopPurchaseCloseButton: 'Kapat',

  // Purchase confirmation
  shopConfirmTitle: 'Satın alma onayı',
  // The count is the number of slots being bought now, not the total afterwards. Someone who has 2
  // and adds 1 must see 1 here, or the confirmation describes a different order.
  shopConfirmBusinessSlot: (count) => `${count} ek işletme slotu satın alınsın mı?`,
  // Same question as for business slots with the noun for vehicles, so the slot kind is decided by
  // the choice of key and not by an argument.
  shopConfirmCarSlot: (count) => `${count} ek araç slotu satın alınsın mı?`,
  shopConfirmGender: 'Cinsiyet değiştirilsin mi? Görünüşün varsayılana dönecek.',
  // The new name stands bare and the word 'olarak' (as) follows it. That wording avoids a case
  // ending on the name, which in Turkish changes with the last vowel: 'Kasa' would need 'Kasa'yı'
  // but 'Otel' would need 'Otel'i'. Keep inserted names free of suffixes when rewording, since a
  // template cannot choose the right ending.
  shopConfirmFamilyName: (name) => `Ailenin adı ${name} olarak değiştirilsin mi?`,
  // The name is inserted exactly as received, so pass the form that will really be applied. If the
  // nickname is trimmed or normalised after this dialog, the player confirms something other than
  // what is stored.
  shopConfirmNickname: (name) => `Takma adın ${name} olarak değiştirilsin mi?`,
  // Digits are shown without grouping. Passing the number as a string keeps its written form,
  // whereas a numeric value is shown as its plain decimal digits, which would drop any leading
  // zero.
  shopConfirmSimCard: (number) => `SIM kart numaran ${number} olarak değiştirilsin mi?`,
  // Asks about a product by its full name, with neither price nor duration in the sentence. If
  // those matter to the decision, they have to be part of the name or appear elsewhere in the
  // dialog.
  shopConfirmVip: (name) => `${name} satın alınsın mı?`,
  freePrice: 'Ücretsiz',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Hizmet şu an kullanılamıyor, lütfen daha sonra tekrar dene',
  shopPurchaseErrorSlotsMax: 'Alabileceğin tüm slotları satın aldın.',
  shopPurchaseErrorPurchaseInProgress: 'Satın alma zaten sürüyor. Lütfen bekle.',
  shopPurchaseErrorNicknameInvalid: 'Bu takma ad kurallara uymuyor.',
  shopPurchaseErrorFamilyNameInvalid: 'Bu aile adı kurallara uymuyor.',
  shopPurchaseErrorCantChangeFamilyName: 'Bir ailede değilsin veya ailenin lideri değilsin.',
  shopPurchaseErrorSimCardInvalid: 'Bu SIM kart numarası kurallara uymuyor.',
  shopPurchaseErrorSkuNotFound: 'Ürün bulunamadı',
  shopPurchaseErrorInsufficientFunds: 'Bakiyen bu satın alma için yeterli değil.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Satın alma başarılı',
  // The marks on each side of the title are two separate apostrophes, not one double quote
  // character, and both are part of the result. Code that searches for or compares this text has
  // to expect the pairs.
  shopPurchaseSuccessOffer: (title) => `''${title}'' satın aldın! Eşyalar envanterine eklendi.`,
  // Arguments come as quantity, price and currency, but the sentence names the payment first.
  // Calling it with 100, 5 and 'USD' says that 100 Real were bought for 5 USD. The bought currency
  // is fixed in the text, so the currency argument is the one paid with.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `''${price} ${currency}'' karşılığında ${quantity} Real satın aldın!`,
  // Here the currency argument is what was bought, the opposite of its role in the text above, and
  // the price is not mentioned at all. Reusing the arguments of that call would show the payment
  // currency as the thing received.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `''${quantity} ${currency}'' satın aldın!`,
  // Success text for a vehicle that went straight to the inventory. It shares its trigger with the
  // storage variant below, so the caller must know where the vehicle ended up before picking a
  // key.
  shopPurchaseSuccessTransportInventory: (title) =>
    `${title} satın aldın! Araç envanterine eklendi.`,
  // States a reason as well as a place: the vehicle is in storage because there was no free
  // vehicle slot. Use it just for that case, since a vehicle stored for another cause would come
  // with a false explanation.
  shopPurchaseSuccessTransportStorage: (title) =>
    `${title} satın aldın! Yeterli araç slotun olmadığı için araç depoya kondu`,
  // Covers costumes and accessories alike, because it names no product kind. The two variants that
  // follow say 'aksesuar' outright and would be wrong for a costume.
  shopPurchaseSuccessSkinsAccessories: (title) => `“${title}” satın alındı ve envantere eklendi`,
  // The accessory counterpart of the vehicle message, for the case where the item fitted into the
  // inventory. If the delivery was redirected, the storage variant has to be used, or the player
  // looks for the item in the wrong place.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `${title} satın aldın! Aksesuar envanterine eklendi.`,
  // Tells the player that the purchase worked although the inventory was full. The middle word
  // 'ama' (but) links the two facts, so the sentence must keep both: dropping the second half
  // would hide where the accessory is.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `${title} satın aldın ama envanterinde yer yok. Aksesuar depoya kondu`,
  shopPurchaseSuccessVip: (title) => `Tebrikler! ''${title}'' satın aldın!`,
  shopPurchaseSuccessBusinessSlot: 'Yeni işletme slotların hazır.',
  shopPurchaseSuccessCarSlot: 'Yeni araç slotların hazır.',
  shopPurchaseSuccessGender: 'Karakterinin cinsiyeti değişti',
  // A label followed by a colon keeps the name out of the grammar of the sentence, so it takes no
  // ending. The name is the new one, after the change has gone through, while the confirmation
  // text uses the requested name as a question.
  shopPurchaseSuccessFamilyName: (name) => `Ailenin yeni adı: ${name}`,
  shopPurchaseSuccessNickname: (name) => `Yeni takma adın: ${name}`,
  // Shows the number that is now in effect and adds two apostrophes on each side. The confirmation
  // question for the same change prints the number without these marks.
  shopPurchaseSuccessSimCard: (number) => `Yeni SIM kart numaran: ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Satın aldıklarının hesabına geçmesi 5 dakikayı bulabilir',

  // Purchase overlays
  shopPurchaseLoadingText: 'Satın alma işleniyor...',
  shopRefreshLoadingText: 'Mağaza güncelleniyor...',
  pleaseWait: 'Lütfen bekle …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Velno Gems satın al',
  shopGemsPurchaseDescription:
    'Velno Coins verip Velno Gems alacaksın. Velno Gems için harcamak istediğin *miktarı (Velno Coins olarak)* aşağıya gir.',
  // The rate is the number of VG received for 1 VC. At a rate of 2 the text is 'Kur: 1 VC=2VG',
  // and 100 coins should then lead to 200 gems in the confirmation below. The multiplication is
  // done by the caller; passing the inverse rate would still look valid.
  shopGemsPurchaseRate: (rate) => `Kur: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Devam et',
  shopGemsPurchaseInvalidAmount: 'Geçerli bir miktar gir',
  shopGemsPurchaseConfirmTitle: 'Satın alma onayı',
  // Coins paid come first and gems received second, as in the sentence. With a rate of 2, the call
  // with 100 and 200 says that 100 coins are exchanged for 200 gems. Swapped numbers would
  // announce the reverse deal without any error.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `${coins} Velno Coins karşılığında ${gems} Velno Gems alacaksın. Satın alınsın mı?`,
  // Repeats the gems credited and leaves out the coins spent, so it needs the second value of the
  // confirmation and not the first.
  shopGemsPurchaseSuccess: (gems) => `${gems} Velno Gems satın aldın`,
  shopCaseInsufficientGemsTitle: 'Yetersiz Velno Gems',
  // Offers an exchange and the opening of a case in one step, so accepting it has to do both. The
  // order of arguments is coins, then gems, as in the plain exchange. Note that the text for
  // opening ten cases takes the same two amounts the other way round.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Bu satın alma için yeterli Velno Gems yok! ${coins} Velno Coins karşılığında ${gems} Velno Gems alıp kasayı açmak ister misin?`,

  // Web checkout
  payment: 'Ödeme',

  // Sign-in on the website
  aghanimAuthProcessing: 'Web sitesindeki girişin onaylanıyor…',
  aghanimAuthConfirmed: 'Web sitesindeki girişin onaylandı',
  aghanimAuthLoginRequired: 'Web sitesindeki girişini onaylamak için oyuna giriş yap',
  aghanimAuthServerRequired: 'Oyunda bir sunucu seç, sonra QR kodunu tekrar tara',
  aghanimAuthExpired: 'Giriş bağlantısının süresi doldu. Web sitesindeki QR kodunu tekrar tara',
  aghanimAuthRejected: 'Bu hesapla web sitesine giriş yapılamıyor',
  aghanimAuthFailed: 'Web sitesindeki girişin onaylanamadı',
  aghanimAuthRetry: 'Tekrar dene',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Toz',
  currencyCasinoChips: 'Kumarhane çipi',
  currencyHalloween: 'Balkabağı',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Vitrin',
  shopNavCases: 'Kasalar',
  shopNavStorage: 'Depo',
  shopUnavailable: 'Mağazayı geliştiriyoruz. Çok yakında yeniden açılacak',
  productsEmpty: 'Satışta ürün yok',
  shopBonusMore: 'EKSTRA',
  shopAnimatedAccessoryLabel: 'ANİMASYONLU',

  // VIP
  shopVipActivated: 'ETKİN',
  // Expects a duration such as '3 gün', which becomes '3 gün sonra bitiyor' (ends in 3 days). An
  // end date in this place would read as 'after that date' and lose the meaning.
  shopVipEndsIn: (time) => `${time} sonra bitiyor`,
  shopVipNotActivated: 'ETKİN DEĞİL',
  shopVipSelectToExtend: 'Uzatmak için seç:',
  shopVipSelectToActivate: 'Etkinleştirmek için seç:',
  // The plus sign is fixed, so the argument should be a positive bare number: 7 gives '+7 GÜN'.
  // Zero would show '+0 GÜN' and a negative value would carry two signs, so a product without
  // bonus days needs the badge left out by the caller.
  shopVipBonusDays: (days) => `+${days} GÜN`,
  shopVipBenefitsTitle: 'VIP AVANTAJLARI:',
  shopVipBenefitsSubtitle: 'VIP statüsünün avantajları:',
  shopVipBenefitSalary: 'Maaşa *+%50*. Günde en fazla 1500.',
  shopVipBenefitExperience: '*+%100* tecrübe',
  shopVipBenefitHp: 'Sağlık ekibi seni kurtarınca ve hastanede uyanınca *+50 HP*',
  shopVipBenefitTransport: 'Aracını yanına çağırma',
  shopVipBenefitPriority: 'Sunucu doluyken sırada öncelik',
  shopVipBenefitHome: 'Ev ödemesinde en uzun süre 7 gün yerine 21 gün',
  shopVipBenefitChat: 'VIP sohbetine erişim:\n*/vip* - VIP sohbetini aç/kapat',
  shopVipBenefitFortuneWheel: 'Oyunda bir saat daha geçirince Şans Çarkı’nı 1 kez ücretsiz çevirme',

  // Cases
  shopCaseLimitedBadge: 'SINIRLI',
  shopCaseSaleBadge: 'İNDİRİM',
  // Uses the multiplication sign and not the letter x, matching shopCaseOpenX10ConfirmButton. A
  // font or a search that handles just the letter would miss it. The count is the number of cases
  // opened by the press, not the number owned.
  shopCaseOpenCount: (count) => `AÇ ×${count}`,
  shopCaseDailyNotOwned: 'Günlük Kasan yok! 20 dakika oyna ve RozOra’dan bir kasa al.',
  shopCaseSpecialNotOwned: 'Özel Kasan yok! Kasa kazanmak için depodaki eşyaları parçala.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Çıkma oranları: ${name}`,
  shopCaseDropRateGotIt: 'Anladım',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Onay',
  // Asks about cases that are simply opened, with no purchase or price in the wording. Flows that
  // spend currency first have their own texts below, which mention the cost.
  shopCaseOpenConfirmDescription: (count) => `${count} kasa açılsın mı?`,
  shopCaseOpenConfirmButton: 'Aç',
  shopCasePurchaseConfirmTitle: 'Satın alma onayı',
  // Asks for a purchase without giving a quantity, so it fits a single case. The ten-case flow has
  // separate texts in which the number is spelled out.
  shopCasePurchaseConfirmDescription: (name) => `${name} satın alınsın mı?`,
  shopCaseOpenX10ConfirmTitle: 'Satın alma onayı',
  // The batch size is written into the text and is not an argument. Four texts of this flow
  // contain the number ten: this one, the offer to buy the missing cases, the button and the
  // message about missing gems. A different batch size means editing each of them.
  shopCaseOpenX10ConfirmDescription: (name) => `10 adet ${name} açılsın mı?`,
  // For a player who has some of the ten cases. The last line promises ten openings, so owned and
  // missing must add up to 10: owning 4 means 6 missing. The price covers the missing cases
  // together and not one of them; at 50 gems each the caller passes 300. None of this is checked
  // here.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Elinde ${owned} adet ${name} var.\n${missing} kasayı ${price} Velno Gems karşılığında alıp kasaları açmak ister misin?\nSatın aldıktan sonra 10 kasanın hepsini açacaksın.`,
  shopCaseOpenX10ConfirmButton: 'Aç ×10',
  // Takes gems first and coins second, the reverse of shopCaseInsufficientGemsDescription. The
  // gems are the shortfall and not the full price: with 300 needed and 120 owned, pass 180, plus
  // the coins it costs to obtain those. As both are printed as plain values, swapped arguments go
  // unnoticed.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `10 kasa açmak için ${gems} Velno Gems eksik. ${coins} Velno Coins harcayıp kasaları açmak ister misin? Satın aldıktan sonra 10 kasanın hepsini açacaksın.`,

  // Case opening scene
  shopCaseProcessingText: 'İşleniyor...',
  shopCaseOpeningTapToOpen: 'KASAYI AÇMAK İÇİN DOKUN',

  // Case rewards
  shopCaseRewardSkip: 'ATLA',
  shopCaseRewardRemaining: 'Kalan',
  shopCaseRewardClaim: 'HEPSİNİ AL',
  shopCaseRewardDisenchant: 'PARÇALA',
  shopCaseRewardsClaimedSuccess: 'Ödüller depoya eklendi!',
  shopCaseRewardSelectAll: 'Tümünü seç',
  shopCaseRewardYouReceived: 'KAZANDIKLARIN',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Parçalama onayı',
  // Names the gain before the item is destroyed, so the amount has to be the one that will be
  // credited. The unit 'Toz' is in the text, so pass a bare number: 40 gives '40 Toz'. The help
  // text says that the step cannot be undone once confirmed.
  shopCaseSprayConfirmDescription: (amount) =>
    `Bu eşyayı parçalamak istediğine emin misin?\nKazanacağın: ${amount} Toz`,
  shopCaseSprayConfirmButton: 'Parçala',
  // Word for word the same as storageDustSuccess. They are two independent strings, one for the
  // reward scene and one for storage, so a wording change should be made in both to keep them
  // alike.
  shopCaseSpraySuccess: (amount) => `Eşyalar parçalandı. ${amount} Toz kazandın`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Özel Kasa ×${count}`,
  shopCaseTapToContinue: 'Devam etmek için dokun',

  // Cases help
  shopCasesHelpTitle: 'Kasalar hakkında',
  shopCaseTutorialStep1Title: 'KASALAR',
  shopCaseTutorialStep1:
    'Kasaları aç, farklı türde ve nadirlikte rastgele ödüller kazan! Eşya ne kadar nadirse ödül o kadar değerlidir.',
  shopCaseTutorialStep2Title: 'EŞYALARI PARÇALA',
  shopCaseTutorialStep2:
    'İşine yaramayan eşyaları parçalayıp Toz kazanabilir ve parçalama göstergesini doldurabilirsin. Gösterge dolunca bir Özel Kasa bedava! \n\nÖNEMLİ: Tecrübe ve para birimleri parçalanamaz.',
  shopCaseTutorialStep3Title: 'ÖZEL KASA NASIL ALINIR?',
  shopCaseTutorialStep3:
    'Kasaları açtıktan sonra parçalamak istediğin eşyaların kartlarına dokun. Seçtiğin eşyaların üzerinde kaç Toz kazanacağın yazar. Seçimini yapınca “Parçala” tuşu etkinleşir. \n\nDİKKAT! Onayladıktan sonra bu işlem geri alınamaz!',
  shopCaseTutorialStep4Title: 'ÖDÜL DEPOSU',
  shopCaseTutorialStep4:
    'Kasalardan çıkan tüm ödüller ve ana envanterine sığmayan eşyalar burada durur. \n\nDepodaki bir eşyayı parçalayabilir veya envanterine alabilirsin.',
  shopCaseTutorialGotIt: 'Anladım!',

  // Storage
  storageSelectItems:
    'Bir veya daha fazla eşya seç. Envanterine gönder ya da parçalayıp Toz kazan.',
  storageTakeAction: 'Al',
  storageDustAction: 'Parçala',

  // Storage: item details
  storageItemsInInventory: (count) => `Envanterdeki adet: ${count}`,
  storageSelectAction: 'Ne yapmak istediğini seç',
  storageShelfLife: 'Saklama süresi:',
  storageShelfLifeUnlimited: 'sınırsız',

  // Storage: VIP item
  storageVipCanActivate: (days) => `${days} günlük VIP etkinleştirebilirsin`,
  storageVipStatusLabel: 'VIP durumu: ',
  storageVipStatusActive: 'etkin',
  storageVipStatusNotActive: 'etkin değil',
  // Brackets are included but no leading space. The status label before it does end in a space, so
  // 'VIP durumu: ' and 'etkin' can be joined directly, while whatever puts this piece after the
  // status has to supply the gap itself.
  storageVipRemaining: (time) => `(kalan: ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Kaç tanesi parçalansın?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Eşyalar parçalandı. ${amount} Toz kazandın`,
  storageMoveToInventorySuccess: 'Envantere eklendi',
  storageItemExpiredWarning: 'Bu eşyanın süresi doldu, artık kullanılamaz',
  storageNoAutoSlotsWarning: 'Yeterli araç slotu yok',
  storageNoSpaceWarning: 'Önce envanterinde yer aç!',
  storageBuySlotsAction: 'Satın al',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'ZAR',
  casinoSlotsTitle: 'SLOT MAKİNESİ',
  fortuneWheelTitle: 'ŞANS ÇARKI',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Bahsin kabul edildi',
  casinoDiceConfirmOrIncrease: 'Miktar gir',
  casinoDiceWaitGameEnd: 'Oyunun bitmesini bekle',
  casinoDiceWaiting: 'Bekleniyor',
  casinoDiceGameFinished: 'Oyun bitti.',
  casinoDiceGameInProgress: 'Oyun çoktan başladı',
  // Prints the seconds without a unit: 12 gives 'Sıradaki: 12'. The abbreviation has its own key,
  // casinoDiceSecondsSuffix, so a suffix put into the argument as well could appear twice.
  casinoDiceNextIn: (seconds) => `Sıradaki: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // States the highest bet as an amount without a unit. The text does not say whose limit it is;
  // when the table sets it, casinoDiceTableMaxBet names the table explicitly.
  casinoDiceMaxBet: (amount) => `En yüksek bahis ${amount}`,
  casinoDicePlaceBet: 'Bahis yap',
  // The possessive wording ties the limit to the table, so the value should be the table's own
  // cap. If a player's balance is the lower bound, this sentence would give the wrong reason.
  casinoDiceTableMaxBet: (amount) => `Masanın en yüksek bahsi ${amount}`,
  casinoYou: 'Sen',

  // Blackjack
  casinoBlackjackPlaceBets: 'Bahisler açıldı!',
  casinoBlackjackGameStartsIn: 'Oyun başlıyor:',
  casinoBlackjackTurnPhase: 'Hamle süresi:',
  casinoBlackjackHitOrStand: 'Kalacak mısın, kart mı çekeceksin?',
  casinoBlackjackStand: 'Kal',
  casinoBlackjackHit: 'Kart çek',
  casinoBlackjackYourBet: 'Bahsin',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Boş',
  casinoBlackjackBetPlaced: 'Bahis tamam',
  casinoBlackjackNoBet: 'Bahis yok',
  casinoBlackjackDealer: 'KRUPİYE',
  // Designed to take a result after it: the three result strings begin with a space and a bracket.
  // For a hand of 23, which exceeds the 21 named in the rules, 'Puan: 23' followed by the bust
  // result gives 'Puan: 23 (yandı)'. Trimming those strings would glue the bracket to the number.
  casinoBlackjackPoints: (points) => `Puan: ${points}`,
  casinoBlackjackResultBlackjack: ' (Blackjack)',
  casinoBlackjackResultWin: ' (kazandı)',
  casinoBlackjackResultBust: ' (yandı)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'Bu masada boş yer yok',
  casinoBlackjackGameInProgressWait: 'Oyun sürüyor, yenisini bekle',
  casinoBlackjackBetAlreadyPlaced: 'Bahsini yaptın, oyunun başlamasını bekle',
  casinoBlackjackMaxCardsTaken: 'Daha fazla kart çekemezsin',
  casinoBlackjackWaitNewGame: 'Yeni oyunun başlamasını bekle',
  casinoBlackjackLose: 'Kaybettin. Bir dahaki sefere!',
  casinoBlackjackPush: 'Berabere. Bahsin iade edildi',
  casinoBlackjackBust: 'Yandın, oyun bitti. Bir dahaki sefere!',
  casinoBlackjackYouWonTitle: 'Kazancın:',
  // A bare amount with its unit and no verb, fit for display under the separate winnings title.
  // The sentence form, with the verb included, is casinoBlackjackYouWon.
  casinoBlackjackChipsAmount: (amount) => `${amount} çip`,
  casinoBlackjackCongratsBlackjack: 'Tebrikler! Blackjack!',
  // A complete sentence, so it stands alone without the winnings title; showing both would
  // announce the win twice. The amount takes no plural ending: 1 and 500 both use 'çip'.
  casinoBlackjackYouWon: (amount) => `${amount} çip kazandın`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# OYUN KURALLARI\n\n## AMAÇ\n\nMümkün olduğunca çok puan topla: krupiyeden fazla olsun ama 21’i geçmesin.\n\n## OYNANIŞ\n\nOyuncuya ve krupiyeye ikişer kart dağıtılır.\n\nKrupiyenin bir kartı açık, diğeri kapalıdır.\n\n## KAZANMA\n\nŞu durumlarda kazanırsın:\n- puanın krupiyeninkinden yüksekse\n- krupiye 21’i geçerse',

  // Dice
  casinoDiceBetPhase: 'Bahsi belirle',
  casinoDiceWaitingPlayersPhase: 'Oyuncular bekleniyor',
  casinoDiceRollPhase: 'Şu anki tur',
  casinoDiceConfirmParticipation: 'Bahsi gör ve katılımını onayla',
  casinoDiceRollHint: 'Zar at.\nEn yüksek sayı kazanır',
  casinoDiceAlreadyRolled: 'Zarını attın.\nDiğer oyuncuları bekle',
  casinoDiceRoll: 'Zar at',

  // Dice: bank and seats
  casinoDiceBank: 'Pot',
  // A function without parameters, so it has to be called like the texts with values; reading the
  // property alone yields the function and not the string. TypeScript accepts a function that
  // takes fewer parameters than its type declares, so an argument passed to it is ignored. The
  // amount is not in the text, and the trailing space leaves room for it to follow.
  casinoDiceWinnerTakes: () => 'Kazananın alacağı: ',
  casinoDiceEmptySlot: 'Boş',
  casinoDiceNotRolled: 'Atmadı',

  // Dice: notices
  casinoDiceMinBetReached: 'En düşük bahis bu',
  casinoDiceMaxBetReached: 'En yüksek bahis bu',
  casinoDiceBetAlreadyPlaced: 'Bahsini yaptın, oyunun başlamasını bekle',
  casinoDiceAlreadyRolledHint: 'Zarını attın, diğer oyuncuları bekle',
  casinoDiceGameFinishedHint: 'Oyun bitti, yenisinin başlamasını bekle',
  casinoDiceGameOverForYou: 'Oyun senin için bitti',
  casinoDiceYouWonTitle: 'KAZANCIN:',
  // Gives the same result as casinoBlackjackChipsAmount for the same amount, but belongs to the
  // dice game. The wheel and the slot machine instead keep the unit in a label of its own, so
  // there the number is drawn separately.
  casinoDiceWinChips: (amount) => `${amount} çip`,

  // Slot machine
  casinoSlotsTotalBet: 'TOPLAM BAHİS',
  casinoSlotsYouWonTitle: 'KAZANCIN',
  casinoSlotsSuperWinTitle: 'SÜPER KAZANÇ!',
  casinoSlotsWinChipsLabel: 'çip',
  casinoSlotsWaitMessage: 'Sonucu bekle',
  casinoSlotsErrorMessage: 'Hata. İnternet bağlantını kontrol et.',
  casinoSlotsJackpotTitle: 'JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Çevir',
  casinoVipFreeSpinsInfo: 'Her gün oyunda 2 saat geçirince 1 ücretsiz çevirme!',
  casinoNextFreeSpinIn: 'Sıradaki:',
  casinoFreeSpinAvailableLabel: 'Ücretsiz çevirme',
  casinoFreeSpinAvailableStatus: 'hazır',
  casinoVipDescriptionLocked: 'Oyunda 1 saat daha geçirince günde 1 ücretsiz çevirme.',
  casinoVipDescriptionUnlocked: '+1 ücretsiz çevirme:',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Şans Çarkı - çıkma oranları',
  casinoWheelInfoGuaranteedRewardLabel: 'Listedeki ödüllerden biri kesin senin:',
  confirmCta: 'ONAYLA',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'KAZANCIN:',
  casinoWheelWinChipsLabel: 'çip',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'ÇİP SATIN AL',
  // The rate is the price of one chip in R$, so it grows as chips get dearer. The gem exchange
  // states its rate the other way, as units received per unit paid. At a rate of 2, buying 50
  // chips costs 100. The asterisks enclose the whole line.
  casinoChipsPurchaseRate: (rate) => `*Kur: 1 çip = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Kaç çip almak istiyorsun?',
  casinoChipsInputHint: 'Miktar gir',
  buy: 'Satın al',
  casinoChipsPurchaseConfirmTitle: 'SATIN ALMA ONAYI',
  // Price comes first and chips second. Continuing with a rate of 2, the values 100 and 50 say
  // that 50 chips are received for 100 R$. Each pair of asterisks encloses the number together
  // with its unit, so a unit must not be passed in the argument too.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `*${price} R$* karşılığında *${chips} çip* alacaksın. Satın alınsın mı?`,
  casinoChipsRealsCurrencyName: 'Real',

  // Selling chips
  casinoChipsSellTitle: 'ÇİP SAT',
  casinoChipsSellEnterAmount: 'Kaç çip satmak istiyorsun?',
  casinoChipsSellAction: 'Sat',

  // Leaving the casino
  casinoExitConfirmTitle: 'Çıkış',
  casinoExitConfirmBody: 'Bahsini kaybedeceksin. Oyundan çıkmak istediğine emin misin?',
  casinoExitConfirmStay: 'Kal',
  casinoExitConfirmLeave: 'Çık',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Satışta',
  dealerSoldOut: 'TÜKENDİ',

  // Car dealer: colors
  dealerTabBodyColor: 'Ana renk',
  dealerTabWheelColor: 'İkinci renk',
  dealerColorGray: 'Gri',
  dealerColorLightBlue: 'Açık mavi',
  dealerColorBlue: 'Mavi',
  dealerColorRed: 'Kırmızı',
  dealerColorBurgundy: 'Bordo',
  dealerColorBrown: 'Kahverengi',
  dealerColorYellow: 'Sarı',
  dealerColorOrange: 'Turuncu',
  dealerColorGreen: 'Yeşil',
  dealerColorDarkGreen: 'Koyu yeşil',
  dealerColorMagenta: 'Macenta',
  dealerColorPurple: 'Mor',
  dealerColorWhite: 'Beyaz',
  dealerColorBlack: 'Siyah',
  // Builds a label from an identifier, 17 giving 'Renk 17', and so works for a colour that has no
  // named key above. It does no lookup: passing the identifier of a named colour still prints the
  // number and not the name.
  dealerColorNumber: (colorId) => `Renk ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Hayırlı olsun! Arabanı parkmetreden çağırabilirsin',
  dealerPurchaseSuccessFamily: 'Hayırlı olsun! Araba ailenin filosuna katıldı',
  dealerNotAvailable: 'Bu araba stokta yok. Stok yenilemelerini takip et!',
  dealerFamilyColorOnly: 'Ailene yalnızca aile renginde araba alabilirsin.',
  dealerColorLocked: 'Bu renk henüz açılmadı',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Yeterli araç slotu yok',
  dealerNoSlotsDescription: 'Tüm araç slotların dolu. Ek slot satın almak ister misin?',
  dealerGoTo: 'Git',
  dealerTestDriveButton: 'Test sürüşü',
  // The vehicle name is followed by the separate word 'ile' (with) and not by its suffixed form,
  // which would have to change with the last vowel of the name. This keeps the question correct
  // for any model.
  dealerTestDriveConfirm: (vehicleName) => `${vehicleName} ile test sürüşü başlasın mı?`,
  dealerTestDriveStartAction: 'Başla',
  dealerPurchaseConfirm: 'Bu aracı satın almak ister misin?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'GALERİNİN STOKU',
  dealerAssortmentSchedulePrefix: 'Galeride stok yenileme zamanı: ',
  dealerAssortmentScheduleHighlight: 'her pazartesi 00:00',
  dealerAssortmentDescription:
    'Tüm arabalara bakabilirsin ama yalnızca stoktaki modelleri satın alabilirsin.\nYeni gelenleri kaçırmamak için galeriye sık sık uğra.',
  // Takes the time left until new stock. The schedule itself, every Monday at 00:00, is fixed text
  // in dealerAssortmentScheduleHighlight, so a changed schedule needs that string edited while
  // this countdown follows its argument. The prefix key ends in a space so that the highlighted
  // part can follow it directly.
  dealerAssortmentRefreshIn: (time) => `Yeni stoka kalan süre: ${time}`,

  // Garage
  garageEmpty: 'Henüz hiç aracın yok!',

  // Styling center
  neonType: 'Neon türü',
  neonColor: 'Neon rengi',
  lightsColor: 'Far rengi',
  windowTintColor: 'Cam filmi rengi',
  bodyColor: 'Gövde rengi',
  wheelColor: 'Jant rengi',
  vinyl: 'Kaplama',
  stroboscopes: 'Çakar',

  // Styling center: variants
  noNeon: 'Neon yok',
  staticNeon: 'Sabit',
  blinkingNeon: 'Yanıp sönen',
  sharpNeon: 'Sert',
  rainbowNeon: 'Yumuşak',
  noStrobe: 'Çakar yok',
  policeStrobe: 'Polis',
  strobeMode2: 'Mod 2',
  strobeMode3: 'Mod 3',
  strobeMode4: 'Mod 4',
  noVinyl: 'Kaplama yok',

  // Styling center: dialogs
  neonTypeIncompatible: 'Bu neon türü için renk seçemezsin!',
  cancel: 'İptal',
  install: 'Uygula',

  // Tire service
  suspensionHeight: 'Süspansiyon yüksekliği',
  tireWidth: 'Lastik genişliği',
  wheelSpacers: 'Flanş',
  frontCamber: 'Ön kamber',
  rearCamber: 'Arka kamber',

  // Speedometer
  speedometerUnitKmh: 'km/sa',

  // Season pass
  velnoPassNavRewards: 'ÖDÜLLER',
  velnoPassNavDailyTasks: 'GÜNLÜK GÖREVLER',
  velnoPassNavWeeklyTasks: 'HAFTALIK GÖREVLER',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `${time} sonra bitiyor`,
  velnoPassOpenCta: 'AÇ!',
  velnoPassUpgradeCta: 'YÜKSELT!',
  velnoPassActivatedCta: 'ETKİN',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Haftalık sınır: ',
  // Goes with velnoPassWeeklyLimitPrefix, whose trailing space separates the two pieces: together,
  // 300 of 1000 read 'Haftalık sınır: 300/1000XP'. The first number is what has been earned this
  // week and not what is left.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ SEVİYE',
  velnoPassMaxLevelCta: 'MAKS. SEVİYE',
  velnoPassCollectAllCta: 'HEPSİNİ AL',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'KİLİTLİ',
  velnoPassActivatePremiumCaption: 'Premium ödüllerin kilidini aç!',
  velnoPassActivatePremiumCta: 'VELNO PASS’İ ETKİNLEŞTİR',
  velnoPassRewardClaimedCta: 'ALINDI',
  velnoPassRewardCollectCta: 'AL',
  storageVipActivateAction: 'Etkinleştir',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'Bu ödülü alamazsın: Velno Pass sezonu sona erdi',
  velnoPassRewardClaimError: 'Ödül alınamadı. Lütfen daha sonra tekrar dene',
  velnoPassRewardsAddedToStorage: "Ödüller 'Depo'ya eklendi!",
  shopCaseRewardTapToContinue: 'DEVAM ETMEK İÇİN DOKUN',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Seviye satın al',
  velnoPassBuyLevelsShopSubtitle: 'Seviye satın al, Velno Pass’te daha hızlı ilerle!',
  // First of three related figures that have to be consistent, as each is passed separately. A
  // player at level 12 with a top level of 50 should see 12, 50 and at most 38 levels to buy.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Şu anki seviyen: ${level}.`,
  // The highest level that exists, not the highest one this player can afford. It limits the
  // purchase together with the current level, but that subtraction happens outside this text.
  velnoPassBuyLevelsStatMaxLevel: (level) => `En yüksek seviye: ${level}`,
  // A number of levels and not a target level. At level 12 of 50 the value is 38; passing 50 would
  // suggest that fifty more levels could be added.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Satın alabileceğin: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Şu an seviye satın alamazsın.',
  velnoPassBuyLevelsProcessing: 'İşleniyor...',
  velnoPassBuyLevelsInvalidQuantity: 'Geçerli bir seviye sayısı gir.',
  velnoPassBuyLevelsConfirmTitle: 'SATIN ALMA ONAYI',
  // Names the quantity but neither the price nor the resulting level, so the dialog has to show
  // the cost elsewhere if the player is to see it before confirming.
  velnoPassBuyLevelsConfirmBody: (levels) => `${levels} Velno Pass seviyesi satın alınsın mı?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Yetersiz Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Velno Coins yüklemek ister misin?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'GİT',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'SEVİYE ATLADIN!',
  // Stored in capitals on purpose, with the dotted 'İ' of Turkish. Calling toUpperCase() on a
  // lower-case text would turn 'i' into 'I' and misspell the word; toLocaleUpperCase('tr') would
  // be needed. The argument is the number of levels gained, shown with a plus sign, and not the
  // level reached.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} VELNO PASS SEVİYESİ`,
  velnoPassLevelUpTapToContinue: 'DEVAM ETMEK İÇİN DOKUN',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Hemen senin olsun:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Premium ödüllere erişim',
  velnoPassSubscriptionsPremiumBulletTasks: 'Premium görevlere erişim',
  velnoPassSubscriptionsExclusiveHeader: 'Premium dahil, üstelik hemen senin olacaklar:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 Velno Pass seviyesi',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 Oto Kasa',
  // The single quotes belong to the result and enclose the name alone, leaving the words for
  // 'special vehicle' outside. Pass the name without quotes of its own, or they are doubled.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) => `Özel araç '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 sv.',
  // The full stop after the closing quote makes the number an ordinal, so 30 reads as the 30th
  // level. The quotes enclose the digits alone and the stop stays outside. The argument is a level
  // to reach and not a number of levels still missing.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Bu sezonun tüm 'özel ödüllerini' almak için 'Velno Pass Premium' kilidini aç ve '${level}'. seviyeye ulaş`,
  // Vehicle first, case second. The two success texts for the same products take them in the
  // opposite order, so copying an argument list between them names the car as the case. The ten
  // levels are fixed text here, in the success messages and in the +10 labels, and have to change
  // together.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `'VELNO PASS' sürümünü 'Exclusive' yap, anında '10 seviye' atla! Üstelik özel araç '${vehicleName}' ve '${caseName}' hediye!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Velno Pass Premium’u ${price} karşılığında satın almak istediğine emin misin?`,
  // The sentence supplies no currency, so the price must bring its unit: a bare 1500 would leave
  // the player guessing what is charged. The same goes for the Premium and the upgrade question on
  // either side.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Velno Pass Exclusive’i ${price} karşılığında satın almak istediğine emin misin?`,
  // Puts the price at the start, unlike the two questions above. It is meant for a player who
  // moves up to Exclusive, so the amount should be what the upgrade costs and not the full price
  // of Exclusive.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `${price} karşılığında Velno Pass Exclusive’e yükseltmek istediğine emin misin?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium etkinleştirildi!',
  // Case first and vehicle second, the reverse of velnoPassSubscriptionsUpgradeDescription. The
  // text also promises ten levels and delivery to storage, so it should be shown after those have
  // been granted.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `10 Velno Pass seviyesi, ${caseName} ve ${vehicleName} kazandın! Ödüller depoya eklendi.`,
  // Same argument order as the direct purchase above. The wording differs because the player
  // already had the pass: it announces the new tier first and then lists what came with it.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Artık Velno Pass Exclusive sahibisin! 10 seviye, ${caseName} ve ${vehicleName} kazandın. Ödüller depoya eklendi.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'AL',
  velnoPassTaskCompletedLabel: 'TAMAMLANDI',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // A label with the remaining time after the colon, so the value needs no grammatical ending and
  // may be in any format, for example '05:30:00'. The time is fixed at the moment of the call; a
  // live countdown has to call this again on every tick.
  velnoPassTasksRefreshIn: (time) => `Yeni görevlere kalan süre: ${time}`,
  velnoPassTasksResetCta: 'GÖREVLERİ YENİLE',
  velnoPassTaskTrackingStarted: 'Görev takip ediliyor',
  velnoPassTaskTrackingStopped: 'Bu görevi artık takip etmiyorsun',
  reals: 'Real',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'ONAY',
  velnoPassTasksResetBodyDaily: '<hl>Günlük</hl> görevler yenilensin mi?',
  velnoPassTasksResetBodyWeekly: '<hl>Haftalık</hl> görevler yenilensin mi?',
  velnoPassTasksResetSubtitle: 'Tamamlanan görevler yenilenmez',

  // Season pass: load error
  tryLater: 'Daha sonra tekrar dene',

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
  halloweenTabFinished: 'Bitti',
  // Tab text for an activity that lies ahead, built around a duration: '2 gün' gives '2 gün sonra
  // başlıyor'. Once the time has run out, a value of zero would still claim that it is about to
  // start, so the caller must switch to another text.
  halloweenTabStartsIn: (time) => `${time} sonra başlıyor`,
  halloweenEventStartsInLabel: 'Başlamasına kalan süre:',
  halloweenEventTimerLabel: 'Bitmesine kalan süre:',
  halloweenEventFinished: 'Etkinlik sona erdi!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Balkabağı kazan, balkabağı harca, sıralamada ödüllü yerlere çık ve daha da çok balkabağı topla!\n\nMezarlığa uğra: etkinlik mağazası orada, arabanı balkabağına çevirmek de cabası!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    '31 Ekim gecesi bütün Velno, Cadılar Bayramı’nı kutlamak için sokaklara dökülüyor. Gece yarısı oyunda ol — ruhların herkese bir hediyesi var!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Sürprizlerle dolu bir hafta: 13:00 ile 00:00 arasında her saat başı rastgele seçilen Velno sakinlerine hediye dağıtıyoruz! Bütün şehir katılıyor. Oyunda kal, şansını dene!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Sokakların kontrolü için diğer ailelerle savaş. Buraların patronu kim, herkese göster!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Kapalı arenada herkes tek başına: diğer oyuncularla dövüş ve her gün balkabağı kazan',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Gece vakti şehirde tek tur: bitiş çizgisini geç ve her gün balkabağı kazan!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Git',
  halloweenEventNotStarted: 'Etkinlik henüz başlamadı',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Etkinliğe katılma şartı:',
  // In Turkish a full stop after a number makes it an ordinal, so 10 becomes '10. seviye', the
  // 10th level. The stop is not the end of a sentence and must not be removed as stray
  // punctuation.
  halloweenLevelRequirementValue: (level) => `${level}. seviye`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Yeni gün, yeni ödüller! 30 dakika oyna, Cadılar Bayramı ruhlarından özel bir hediye kap!',
  // Ordinal form again: 5 gives '5. gün', the 5th day. The number is printed as received, so a
  // zero-based index has to be raised by one first, or the calendar starts at day 0.
  halloweenAdventDay: (day) => `${day}. gün`,
  halloweenAdventNextRewardLabel: 'Sıradaki ödüle kalan süre:',
  halloweenAdventClaim: 'Al',
  halloweenAdventClaimAll: 'Hepsini al',
  halloweenAdventClaimNotYet: 'Bu ödülü almak için henüz erken',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Velno’da tuhaf şeyler oluyor: dört bir yanda konuşan balkabakları beliriyor! Dünyayı keşfet, hepsini bul, ne söylemek istediklerini öğren ve özel bir ödül kazan!',
  halloweenAnomaliesProgressLabel: 'Bulunan gizli balkabağı:',
  // The count is the number of pumpkins needed for the prize and not the number found so far,
  // which has its own progress label. The case ending sits on the noun and not on the number, so
  // any count fits without change.
  halloweenAnomaliesRewardLocked: (count) => `${count} balkabağına özel ödül!`,
  halloweenAnomaliesRewardClaimable: 'Ödülü al',
  halloweenAnomaliesRewardClaimed: 'Ödül alındı',
  // The duration stands in the middle of the sentence, before 'sonra' (later). It needs a spoken
  // or clock-like length such as '3 sa', and it should be dropped once no further wave is due, as
  // there is no wording for that case.
  halloweenAnomaliesNextWave: (time) => `Yeni dalga ${time} sonra geliyor.`,
  halloweenAnomaliesHurryUp: 'Acele et!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription: 'Etkinlik başlamak üzere. Sıralamada yarışmaya hazırlan!',
  halloweenRatingPlaceColumn: 'Sıra',
  halloweenRatingPlayerColumn: 'Oyuncu',
  halloweenRatingScoreColumn: 'Puan',
  halloweenRatingRewardsColumn: 'Ödüller',
  // Marks the reader's own row with '(sen)', meaning 'you'. Applying it to other rows would label
  // them as the reader too, so the comparison with the current player has to be made before
  // choosing this text.
  halloweenRatingCurrentPlayer: (name) => `${name} (sen)`,
  halloweenRatingNoPointsHint: 'Sıralamaya girmek için etkinlik parası kazan',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Bu ödülü zaten aldın',
  halloweenRewardNotAvailable: 'Bu ödül henüz açılmadı',
  halloweenRatingRewardNotAvailable: 'Bulunduğun sıraya ödül yok',
  halloweenRatingUnavailable: 'Sıralama artık kullanılamıyor',

  // Halloween: shop
  halloweenShopInfoTitle: 'Mağaza nasıl çalışır?',
  // The two arguments wrap just the heading about purchase limits: one opens the colouring and the
  // other closes it, in whatever notation the display understands. Swapping them would leave the
  // remaining text coloured or show broken marks. The body describes fixed rules, namely daily
  // limits that reset at 00:00 server time and limits that last for the whole event, so it has to
  // be edited when those rules change.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Etkinliğe özel para olan Caveiras ile sadece burada bulunan eşyaları al: kostümler, aksesuarlar, araçlar ve işe yarar sarf malzemeleri.\nCaveiras kazanmak için etkinliklere katıl ve temalı kasaları aç.\n\n${colorStart}Satın alma sınırları${colorEnd}\nBazı eşyaların sayısı sınırlıdır. Karttaki sayı, o eşyadan daha kaç tane alabileceğini gösterir.\n• Yenileme simgesi olan sınırlar her gün sunucu saatiyle 00:00’da sıfırlanır.\n• Simgesi olmayan sınırlar tüm etkinlik boyunca geçerlidir ve sıfırlanmaz.`,
  halloweenShopClosesIn: 'Kapanmasına kalan süre:',
  // The first number is what can still be bought. With a limit of 5 and 2 already taken, pass 3
  // and 5 to get 'Kalan: 3/5'. Passing the number bought would show 2 and understate what is left.
  halloweenShopAvailable: (left, limit) => `Kalan: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Satın alma onayı',
  // Asterisks surround the item and the price but not the currency, which stays outside the marked
  // part. The price is the total for the order: 3 pieces at 20 must arrive as 60, since the text
  // has no place for a quantity.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `*${item}* için *${price}* ${currency} harcansın mı?`,
  halloweenShopQuantityHint: 'Miktar girmek için dokun',
  halloweenShopLimitReachedEvent: 'Bu eşyadan daha fazla alamazsın',
  halloweenShopLimitReachedDaily: 'Günlük sınıra ulaştın. Daha sonra yine uğra!',
  halloweenShopNotEnoughCurrency: 'Bakiyen yetersiz',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Rakiplerini yok et!',
  darkDuelVictory: 'Zafer',
  darkDuelMatchOver: 'Maç bitti',
  // Addressed to the killer, with the victim as argument. The words 'adlı oyuncuyu' (the player
  // named) carry the object ending, so the nickname stays exactly as the player wrote it.
  darkDuelYouKilled: (name) => `${name} adlı oyuncuyu öldürdün`,
  // Addressed to the victim, and the argument is the killer. The name is the subject here, which
  // takes no ending in Turkish, so no helper words are needed as they are in the line above.
  darkDuelYouWereKilled: (name) => `${name} seni öldürdü`,
  // The plus sign is ordinary text and nothing is added up: a weapon name and 30 rounds give the
  // name followed by '+ 30 mermi'. The rounds are those handed out with the weapon.
  darkDuelWeaponReceived: (weapon, rounds) => `Alındı: ${weapon} + ${rounds} mermi`,
  // Third-person form for an event between two players. The comma after the killer is needed
  // because both names stand next to each other; without it they could be read as one. Swapping
  // the arguments turns the result of the fight around.
  darkDuelKillFeedEntry: (killer, victim) => `${killer}, ${victim} adlı oyuncuyu öldürdü`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Yarış bitti. Elendin',

  // Family war
  warLeaders: 'LİDERLER',

  // Deliveries
  guaranaDelivery: 'Guarana teslimatı',
  mafia: 'Mafya:',
  time: 'Süre:',
  details: 'Ayrıntılar',
  materialsDelivery: 'Malzeme teslimatı',
  deliveryStatus: 'Durum:',
  materialsQuantity: 'Miktar:',

  // Quest
  questWidgetCompleted: 'Tamamlandı',

  // Banners
  promoBannerDetails: 'Haydi!',
  bannerSuperSaleBadge: 'SÜPER İNDİRİM',
  ftubStatusAvailable: 'KALAN:',

  // Daily-reward subscription
  velnoDawnTitle: 'VELNO DAWN ABONELİĞİ',
  velnoDawnActivated: 'ETKİN',
  // Adds the currency itself, so the argument is a bare number. It is the reward of the whole
  // subscription, and velnoDawnDurationPrefix next to it supplies the matching period of 28 days.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: '28 günlük abonelik boyunca',
  velnoDawnDurationPurpose: 'kasa almak için',
  velnoDawnPurchaseBonusTitle: 'SATIN ALIR ALMAZ SENİN',
  velnoDawnMultiplePurchases: 'Birden fazla kez alınabilir',
  // Counts down, like the event shop counter: the first number is how many can still be taken, and
  // the second is the maximum. With 2 of 6 in use the text is 'Kalan: 4/6'.
  velnoDawnAvailability: (left, max) => `Kalan: ${left}/${max}`,
  velnoDawnBuy: 'HEMEN AL',
  velnoDawnFullAvailableLine1: 'Yeni abonelik',
  // Second half of a sentence that starts in velnoDawnFullAvailableLine1. Together they say that a
  // new subscription can be obtained after the given time, so showing this line alone or in the
  // reverse order leaves it without a subject.
  velnoDawnFullAvailableLine2: (time) => `${time} sonra alınabilir`,
  // Shown without a full stop, while velnoDawnRewardDaysRemainingLine has the same words with one.
  // The first is a label and the second is a sentence among others, so the two should not be
  // merged.
  velnoDawnDaysRemaining: (days) => `Kalan gün: ${days}`,
  // Time until the next daily reward. The information text puts the daily change at 05:00 server
  // time, so a countdown computed from the device's own midnight would disagree with it.
  velnoDawnNextReward: (time) => `Sıradaki ödüle kalan süre: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn, 28 günlük bir aboneliktir.\n\n28 gün boyunca her gün Velno Gems al. 100 Velno Gems hemen hesabına geçer; sonra cumartesiden perşembeye 35 VG, her cuma 75 VG alırsın.\n\nGünlük ödülü almak için sunucu saatiyle 05:00’ten sonra oyuna gir. Kaçırdığın günler için ödül verilmez.\n\nAbonelik otomatik olarak yenilenmez. En fazla 168 gün etkin kalabilir. Velno Gems yalnızca kasa almak için kullanılabilir.',
  velnoDawnInfoOk: 'ANLADIM!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'ABONELİK ETKİNLEŞTİRME',
  // Lists the name, the subscriptions active and those that can still be activated. The
  // information text gives a run of 28 days and a ceiling of 168, which is six full runs, so with
  // 2 active the remaining value would be 4. The sum is not checked here.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `${name} etkinleştiriliyor. Etkin aboneliklerin: ${active}, daha etkinleştirebileceğin: ${left}.`,
  velnoDawnConfirmationRules:
    'Günlük ödül yalnızca oyuna girdiğinde verilir. Kaçırdığın günler için ödül verilmez.',
  // The bonus must include its unit, because the sentence adds just a full stop. The activation
  // notice further down behaves differently and appends 'VG' itself, so the same argument does not
  // suit both.
  velnoDawnConfirmationBonus: (bonus) => `Etkinleştirme hediyesi: ${bonus}.`,
  velnoDawnActivate: 'ETKİNLEŞTİR',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'VELNO DAWN ABONELİĞİNİN GÜNLÜK ÖDÜLÜ',
  // First of three lines about a credited reward. The amount needs its own unit: the text ends
  // right after it, so a bare 35 would not say what was received.
  velnoDawnRewardCreditedLine: (amount) => `Hesabına geçen: ${amount}.`,
  // Counts the days that remain of the subscription, not the days already used. The caller decides
  // whether the current day is included; the text shows the number unchanged, down to 0.
  velnoDawnRewardDaysRemainingLine: (days) => `Kalan gün: ${days}.`,
  // The label says new balance, so the value has to be read after the reward was added: with 100
  // before and 35 credited, pass 135. Using the older figure would make the line contradict the
  // credited amount above it.
  velnoDawnRewardBalanceLine: (balance) => `Yeni bakiyen: ${balance}`,
  velnoDawnGreat: 'HARİKA',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Velno Dawn aboneliği etkinleştirildi! Hesabına ${amount} VG geçti.`,
  // Appends 'VG' itself, so pass a bare number such as 35 or 75, the daily amounts named in the
  // information text. A value that already has a unit would show it twice. The text reports a
  // finished credit and belongs after the claim has succeeded.
  velnoDawnRewardReceived: (amount) =>
    `Velno Dawn günlük ödülünü aldın. Hesabına ${amount} VG geçti.`,
  shopPurchaseErrorGeneric: 'Satın alma başarısız, lütfen daha sonra tekrar dene',

  // First top-up bonus
  ftubTitle: 'İlk Yükleme Bonusu',
  ftubSubtitleFree: 'ÜCRETSİZ AKSESUAR!',
  ftubTagline: 'Tarzına güç kat. Dilediğin kadar Velno Coins yükle, birini seç',
  ftubCtaTopUp: 'HEMEN YÜKLE',
  ftubCtaChoose: 'Aksesuar seç',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Ücretsiz aksesuar, VC satın alınca açılır',
  ftubPopupHintAvailable: 'Ücretsiz aksesuarını seç',
  ftubPopupCtaGetVc: 'VC al',
  ftubPopupCtaClaim: 'Al',
  // The accessory name is quoted and followed by a fixed noun that carries the ending, so any name
  // fits unchanged. It also says that the item went to storage, so it suits a completed claim and
  // not the moment of choosing.
  ftubActionLabelClaimed: (accessory) => `'${accessory}' aksesuarı depoya eklendi`,
};
