/*
 * Supplies the Indonesian wording of the user interface as one object that is built when the
 * module loads and then exported. Fixed wording is stored as plain strings, and wording that
 * depends on runtime values is stored as arrow functions that callers invoke with those values.
 * The functions hold no state, so they can be called in whatever order the screens need. Arguments
 * go into the text as they come, without rounding, grouping or unit conversion, so formatting
 * belongs to the caller. One message chooses between two wordings through a plural helper, and a
 * few titles and phrases are shared through constants declared above the object.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * The argument is the language code for Indonesian and has nothing to do with the exported
 * constant of the same name, nor with the entry that labels a player's ID. The helper is created
 * once at load and reused by shopSlotAutoBulletOwned, the one message here that selects its
 * wording by count.
 */
const plural = pluralFor('id');

/**
 * Shared by the event queue title, the Halloween tab and the Halloween activity title, so a new
 * wording here changes the three together. It has to stand above the object, because the object
 * reads it at load and a const cannot be read before its declaration.
 */
const darkDuel = 'Duel Kegelapan';
/**
 * Feeds the same three places for the race as the constant above does for the duel: the queue
 * entry, the tab and the activity title. Writing the name directly into one of them would let the
 * screens drift apart.
 */
const hellRace = 'Balapan Neraka';
/**
 * Used as the closing text of six Halloween entries: the main event, the night, the witching
 * hours, the family wars, the duel and the race. It promises a repeat next year, so an activity
 * that will not return needs its own string. The short notice in halloweenEventFinished is
 * separate and does not read this constant.
 */
const eventFinished = 'Seru banget! Tahun depan kita ulangi lagi';

/**
 * The Messages annotation does two jobs: it checks the entries against the shared type, and it
 * gives the arrow functions their parameter types, since none of them declares its own. Parameter
 * names are local to this object and arguments bind by position, so renaming a parameter here is
 * harmless while reordering parameters changes what the user reads.
 */
export const id: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Terjadi kesalahan',
  networkErrorMessageServiceUnavailable: 'Layanan sedang tidak tersedia, coba lagi nanti',
  networkErrorMessageDataFormat: 'Data gagal dibaca',
  networkErrorMessageCertificate: 'Sertifikat SSL bermasalah',
  networkErrorMessageConnection: 'Koneksi bermasalah',
  errorMessageAuth: 'Otorisasi gagal',
  facebookLoginNoAccessToken: 'Gagal login dengan Facebook: token akses tidak diterima. Coba lagi.',
  facebookLoginNotAvailable: 'Login dengan Facebook tidak tersedia di perangkat ini.',
  facebookLoginOperationInProgress: 'Login dengan Facebook sedang diproses. Tunggu sebentar.',
  facebookLoginError: 'Gagal login dengan Facebook. Coba lagi atau pakai cara login lain.',
  googleSignInGenericError:
    'Ada masalah saat login dengan Google. Coba lagi atau pakai cara login lain.',
  googleSignInNetworkError:
    'Tidak bisa login dengan Google karena jaringan bermasalah. Periksa koneksi internetmu, lalu coba lagi.',
  googleNoIdTokenError: 'Login dengan Google belum berhasil. Coba lagi atau pakai cara login lain.',
  googleUserMismatchError:
    'Akun Google ini berbeda dari yang kamu pakai sebelumnya. Login dengan akun semula atau pakai cara login lain.',
  googleUiUnavailableError:
    'Layar login Google tidak bisa ditampilkan. Buka ulang aplikasi, lalu coba lagi.',
  googleClientConfigError:
    'Login dengan Google sedang tidak tersedia karena masalah konfigurasi. Coba lagi nanti atau pakai cara login lain.',
  errorMessageAlreadyExist: 'Karakter dengan nama ini sudah ada di server ini',
  errorMessageBanned:
    'Sepertinya akunmu diblokir karena tidak memenuhi syarat keamanan. Akses dibatasi untuk melindungi data dan menjaga kestabilan aplikasi. Ikuti langkah yang disarankan untuk mengatasinya atau hubungi ahlinya',
  errorMessageEmailRequired:
    'Cara ini hanya bisa dipakai kalau akun Facebook-mu punya alamat email. Tambahkan email di pengaturan Facebook atau pakai cara login lain',

  // Words shared by many dialogs
  errorOccurred: 'Terjadi kesalahan',
  confirmAction: 'Oke',
  retry: 'Ulangi',
  retryAction: 'Ulangi',
  tryAgain: 'Coba lagi',
  later: 'Nanti',
  update: 'Perbarui',
  closeApp: 'Tutup aplikasi',
  loading: 'Memuat…',
  done: 'Selesai',

  // Splash
  splashStatusCompatibilityCheck: 'Memeriksa kompatibilitas...',
  splashStatusResourcesSetup: 'Menyiapkan sumber daya...',
  splashStatusPermissionsCheck: 'Memeriksa izin...',
  splashStatusUpdatesCheck: 'Memeriksa pembaruan...',
  appUpdateDownloading: 'Mengunduh pembaruan aplikasi',
  downloadCompleted: 'Terunduh',
  gameLoading: 'Memuat game',
  apkValidationError: 'File APK tidak bisa diverifikasi.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno Tak Pernah Tidur',
  splashNotificationPermissionDescription:
    'Nyalakan notifikasi biar kamu tidak ketinggalan event penting!',
  splashNotificationPermissionTurnOn: 'Nyalakan',

  // Application update
  newVersionAvailable: 'Versi Baru Tersedia',
  newVersionDesc: 'Perbarui aplikasi untuk menikmati fitur baru dan berbagai peningkatan.',
  updateRequired: 'Wajib Diperbarui',
  updateRequiredDesc: 'Versi aplikasimu sudah usang. Pasang versi terbaru untuk melanjutkan.',
  errorUpdateInstall: 'Pembaruan gagal dipasang',
  updateManually: 'Perbarui manual',

  // Not enough storage
  insufficientStorageTitle: 'Ruang tidak cukup',
  // The line break puts the two figures on separate lines. No unit is added, so it has to come
  // with the arguments: '2 GB' and '500 MB' give "Dibutuhkan: 2 GB" above "Tersedia: 500 MB",
  // while bare numbers would leave the user guessing.
  insufficientStorageDescription: (required, available) =>
    `Dibutuhkan: ${required}\nTersedia: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Pilih versi APK',
  apkVersionSelectFetchError: 'Daftar versi yang tersedia gagal diambil.\nMau coba lagi?',

  // Main screen
  accountVerification: 'Memeriksa akun…',
  fileVerificationProcess: 'Memverifikasi file…',
  gameStart: 'MAIN',
  accountSwitch: 'Ganti akun',
  maintenanceBanner: 'Game sedang diperbarui',
  uid: 'UID',
  uidCopiedToBuffer: 'UID disalin',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Belum bisa masuk',
  gameAccessDeniedDefault: 'Untuk sementara kamu belum bisa masuk',
  gameIntegrityError: 'File Game Bermasalah',
  gameIntegrityErrorDescription:
    'Ada file game yang diubah. Demi keamanan, game akan ditutup sekarang.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `${currency} tidak cukup`,
  // The currency name lands in the middle of a question here but opens the sentence in the title
  // entry above. A name that reads well in both positions, such as Velno Coins, is therefore the
  // best argument.
  shopInsufficientFundsDescription: (currency) => `Mau top up ${currency}?`,
  shopInsufficientFundsAction: 'Ke toko',
  // Takes the lacking currency, its amount and the thing to top up, in that order. The last one is
  // separate from the first, so the closing question can name something else. The asterisks and
  // tildes are ordinary characters to the template and stay in the returned text, so a rewording
  // should keep them paired around the same values.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Kamu tidak punya cukup *${currency}* (~${amount}~) untuk pembelian ini. Mau top up ${topUp}?`,

  // Text fields and load errors
  clearButtonTooltip: 'Hapus',
  dialogTextFieldHint: 'Masukkan teks...',
  dataLoadError: 'Data gagal dimuat',

  // Sign-in
  googleLogin: 'Login dengan Google',
  facebookLogin: 'Login dengan Facebook',
  guestLogin: 'Login sebagai Tamu',
  termsConfirmation: 'Saya menyetujui:',
  licenseAgreement: 'Perjanjian Lisensi',
  privacyPolicy: 'Kebijakan Privasi',
  acceptTermsRequired: 'Setujui dulu Perjanjian Lisensi dan Kebijakan Privasi sebelum login',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Perlu akun Google',
  googleNoCredentialDescription:
    'Untuk login dengan Google, pastikan ada akun Google di perangkatmu dan “Permintaan login” aktif di pengaturan akun itu. Kamu bisa memeriksanya di pengaturan.',
  googleNoCredentialOpenSettings: 'Buka pengaturan',
  googlePlayServicesTitle: 'Layanan Google Play perlu diperbarui',
  googlePlayServicesDescription:
    'Login dengan Google membutuhkan Layanan Google Play. Perbarui dulu, lalu coba lagi.',
  googlePlayServicesUpdateAction: 'Perbarui',

  // Server choice
  serverSelection: 'Pilih servermu',
  currentServer: 'Server saat ini',
  chooseServer: 'Pilih server',
  noCharacterOnThisServer: 'Kamu belum punya karakter di server ini',
  characterOnServer: 'Karakter di server',
  name: 'Nama',
  property: 'Aset',
  realEstate: 'Properti',
  auto: 'Kendaraan',

  // Main server
  mainServer: 'Server utama',
  primaryServerDescription:
    'Hadiah harian masuk ke sini. Notifikasi event game juga datang dari sini',
  primaryServerCharacterRequirement:
    'Kamu harus punya karakter di server ini untuk menjadikannya server utama',
  primaryServerAutoAssignedTooltip:
    'Servermu saat ini otomatis menjadi server utama. Hadiah harian akan masuk ke sana, dan notifikasi event game akan datang dari sana.\n\n  Kamu bisa memilih server utama lain secara manual.',

  // Server list
  serverMaintenance: 'Pemeliharaan teknis',
  serverListLoading: 'Memuat server…',

  // Character creation
  characterCreation: 'Pembuatan Karakter',
  characterDataTitle: 'Data karakter',
  characterFirstNamePlaceholder: 'Masukkan nama depan',
  characterLastNamePlaceholder: 'Masukkan nama belakang',
  characterCreateAction: 'Buat',
  characterNameGeneration: 'Mencari nama karakter…',
  characterCreationProcess: 'Membuat karakter…',
  characterNameInvalidNotification: 'Masukkan nama depan dan nama belakang yang valid',

  // Name rules
  characterNameRuleCharacters: 'Karakter yang boleh dipakai: [A-Z] [a-z];',
  // The lower bound comes first: 2 and 12 give "2 sampai 12 karakter;". The bounds are not
  // compared, so swapped arguments would print a reversed range. The closing semicolon belongs to
  // the text, as in the rule about permitted letters.
  characterNameRuleLength: (min, max) => `${min} sampai ${max} karakter;`,
  // This limit covers first and last name together, unlike the range rule, which says nothing of a
  // sum. With 20, a first name of 12 characters leaves 8 for the last name.
  characterNameRuleTotalLength: (max) => `Nama depan + belakang: maksimal ${max} karakter;`,
  characterNameRuleNoDigits: 'Tidak boleh ada angka',
  characterNameRuleNotEmpty: 'Kolom ini tidak boleh kosong',

  // Tutorial offer
  gameStartTutorialTitle: 'Ikuti tutorial',
  gameStartTutorialDescription:
    'Pelajari dasar-dasar hidup di Velno: bergerak, kendaraan, inventaris, dan cara pertama cari uang. Cuma beberapa menit, kok.',
  gameStartTutorialAction: 'Ikuti tutorial',
  gameStartUpdatedTutorialTitle: 'Tutorialnya sudah diperbarui',
  gameStartUpdatedTutorialDescription:
    'Tutorialnya kami perbarui, jadi lebih seru dan berguna. Mau mengulang dasar-dasarnya?',
  gameStartResumeTutorialTitle: 'Lanjutkan tutorial?',
  gameStartResumeTutorialDescription:
    'Tutorialmu belum selesai. Lanjutkan dari tempat kamu berhenti.',
  gameStartResumeTutorialAction: 'Lanjutkan',
  gameStartSkipTutorialAction: 'Lewati',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Mengunduh file: ${percent}%`,
  fetchingFileHashes: 'Mengambil daftar file…',
  // The percent sign is added here, so the caller passes 45 and not '45%'. The number is not
  // rounded: 45.678 would appear with its three decimals, which makes the text jump in width while
  // the check runs.
  verifyingFilesProgress: (percent) => `Memverifikasi file: ${percent}%`,
  // Unlike gameStartDownloadingFiles, which has the same opening words, this one adds no percent
  // sign. The argument must be finished text: '45%' here reads exactly like 45 passed to the other
  // entry, and a bare 45 would have no unit.
  downloadingFilesStatus: (progress) => `Mengunduh file: ${progress}`,
  // Expects three finished pieces of text: '120 MB', '1 GB' and '5 MB/s' give "120 MB dari 1 GB (5
  // MB/s)". The parentheses are fixed, so an empty speed would leave a bare pair of them at the
  // end.
  downloadProgress: (downloaded, total, speed) => `${downloaded} dari ${total} (${speed})`,
  almostReady: 'Hampir siap…',
  extendedLoadingInfo:
    'Pemuatan lama hanya terjadi saat pertama kali dibuka atau ada pembaruan besar. Selanjutnya akan lebih cepat.',

  // Selling points shown while downloading
  loadingUsp1: 'Dari pekerja jalanan sampai jadi raja bisnis: tulis kisah suksesmu sendiri!',
  loadingUsp2:
    'Bangun aliansi kuat atau dirikan gengmu sendiri. Di Velno, kesetiaan adalah senjata terkuatmu.',
  loadingUsp3:
    'Tunjukkan gayamu! Atur semuanya, dari penampilan karakter sampai velg mobil supermu.',
  loadingUsp4:
    'Kejar-kejaran gila dan aksi penuh risiko. Velno tak pernah tidur, begitu juga keseruannya!',
  loadingUsp5:
    'Pilih jalanmu: tegakkan hukum sebagai polisi, selamatkan nyawa sebagai dokter, atau kuasai dunia hitam.',
  loadingUsp6: 'Bangun kerajaanmu! Beli rumah mewah dan penuhi garasimu dengan mobil tercepat.',
  loadingUsp7: 'Jelajahi dunia terbuka yang luas dan hidup, dengan jiwa dan energinya sendiri!',
  loadingUsp8:
    'Pakai obrolan suara untuk cari teman, nego bisnis, atau menantang rival secara langsung.',

  // Download notification
  downloadNotificationTitle: 'Mengunduh file game',

  // Download errors
  fileListFetchError: 'Daftar file gagal diambil.\nMau coba lagi?',
  downloadError: 'Terjadi kesalahan saat mengunduh.\n Mau unduh file pembaruannya?',
  verificationError: 'Terjadi kesalahan saat memverifikasi file.\nMau coba lagi?',
  downloadInsufficientStorageError:
    'Ruang di perangkatmu tidak cukup. Kosongkan sedikit ruang, lalu coba lagi.',
  cacheCleanupError: 'File game gagal disiapkan.\nMau coba lagi?',
  cacheValidationError:
    'File game tidak lolos verifikasi. Coba lagi — kami akan mengunduh versi terbaru.',
  cacheValidationRestartHint: 'Kalau masih gagal, buka ulang aplikasinya.',
  // The failed count goes first and the total second: 3 and 120 give "3 dari 120 file gagal
  // diunduh". Swapping them would still produce a fluent sentence, so the mistake is easy to miss
  // on screen.
  downloadFailedFiles: (failed, total) => `${failed} dari ${total} file gagal diunduh`,
  // Indonesian nouns keep the same form after a number, so 1 and 5 fit the same wording and no
  // plural choice is needed. Zero also gives a complete sentence, which means the caller has to
  // decide whether there is something to report.
  verificationFailedFiles: (count) => `${count} file tidak lolos verifikasi`,

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Pembelian sedang tidak tersedia, coba lagi nanti',
  gpsActivated: 'GPS\nAKTIF',
  greenZone: 'ZONA\nHIJAU',
  actionPromptLine1: 'Tekan',
  actionPromptLine2: 'untuk aksi',

  // Actions menu
  actions: 'Aksi',
  store: 'Toko',
  inventory: 'Inventaris',
  navigator: 'Navigasi',
  animations: 'Animasi',
  family: 'Keluarga',
  playersList: 'Pemain',
  report: 'Laporkan',
  promocode: 'Kode promo',
  openSettings: 'Buka pengaturan',
  termsOfService: 'Ketentuan Penggunaan',
  removeAccount: 'Hapus Akun',

  // Chat
  chatMessagePlaceholder: 'Pesanmu…',

  // Saved phrases
  binder: 'Templat pesan',
  binderDescription:
    'Tekan “Tambah” untuk membuat templat baru. Tekan lama sebuah pesan untuk menghapusnya. Geser pesan ke kanan untuk memilih warna.',
  binderAdd: 'Tambah +',
  removed: 'Dihapus',
  binderNewTemplateTitle: 'Templat baru',
  binderInputDescription: 'Kamu bisa kirim beberapa pesan sekaligus\nPisahkan dengan “;”',
  binderInputPlaceholder: 'Teksmu…',
  chooseColor: 'Pilih warna',
  choose: 'Pilih',

  // Player list
  searchPlayer: 'Cari pemain',
  id: 'ID',
  nickname: 'Nickname',
  level: 'Level',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Sisa: ${minutes} mnt ${seconds} dtk`,
  // The first argument means hours here but minutes in the entry above, so the pair 1 and 30 reads
  // as "1 jam 30 mnt" in this one and "1 mnt 30 dtk" in the other. Nothing is carried over: 0 and
  // 90 print 90 minutes, so the caller splits the time first.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Sisa: ${hours} jam ${minutes} mnt`,

  // Event queue
  eventQueueTitle: 'Antrean event',
  // Joined players come before capacity: 'Duel Kegelapan', 3 and 10 give "Duel Kegelapan: 3/10".
  // The title is an argument, so one entry serves different games; it should arrive already
  // translated, as the two titles below are.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Peta',

  // Rate us
  rateUsThanksForPlaying: 'Makasih sudah main',
  rateUsLikeTheGame: 'Suka gamenya?\nKasih kami rating, ya!',
  rateUsButton: 'NILAI',

  // Death screen
  deathUnconsciousTitle: 'Pingsan',
  deathUnconsciousCritical: 'Kamu terluka parah\nKamu akan dibawa ke rumah sakit',
  deathUnconsciousAmbulanceMissed:
    'Tim medis tidak datang tepat waktu.\nKamu akan dibawa ke rumah sakit, gratis',
  deathInfoCriticalWound: 'Kamu *terluka parah*\nPanggil ambulans atau pergi ke rumah sakit',
  deathInfoAmbulanceCalled:
    '*Kamu sudah memanggil ambulans.* Kalau tim medis tidak datang tepat waktu, kamu akan dibawa ke rumah sakit',
  deathActionCallAmbulance: 'Panggil ambulans',
  deathActionHospital: 'Ke rumah sakit',
  deathRespawnAvailableIn: 'Tersedia dalam:',
  // The countdown follows the word for "in" and ends the sentence, so it should be a readable time
  // such as '0:45'. A bare 45 would be shown with no hint that it means seconds.
  deathHospitalLockedToast: (countdown) => `Kamu bisa ke rumah sakit dalam ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'Soal bantuan medis',
  deathInfoPopupAction: 'Paham!',
  deathInfoPopupIntro: 'Kamu terluka parah dan tidak bisa bergerak.\nAda dua pilihan:',
  deathInfoPopupAmbulanceTitle: 'Panggil ambulans:',
  deathInfoPopupAmbulanceSignal: 'Tim medis akan menerima sinyalmu.',
  deathInfoPopupAmbulanceTimeout:
    'Kalau dokter tidak menolongmu dalam *5 menit*, kamu akan dibawa ke rumah sakit untuk dirawat secara gratis.',
  deathInfoPopupHospitalTitle: 'Pergi ke rumah sakit:',
  deathInfoPopupHospitalSurrender: 'Kamu boleh berhenti menunggu dokter dan menyerah.',
  deathInfoPopupHospitalTransfer:
    'Dalam *1 menit* kamu akan dibawa ke rumah sakit dengan biaya ~50R$~ dan mulai memulihkan diri.',

  // Spawn selection
  spawnTitle: 'Pilih lokasi muncul',
  spawnLocationLastPosition: 'Posisi terakhir',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Stasiun',
  spawnLocationHouse: 'Rumah',
  spawnLocationHotel: 'Hotel',
  spawnLocationFamilyHouse: 'Rumah keluarga',
  spawnLocationOrgBase: 'Markas organisasi',
  spawnRequirementLastPosition: 'Sudah lewat lebih dari 15 menit',
  spawnRequirementHouse: 'Kamu harus punya properti',
  spawnRequirementHotel: 'Kamu harus menyewa kamar hotel',
  spawnRequirementFamilyHouse: 'Kamu harus jadi anggota keluarga',
  spawnRequirementOrgBase: 'Kamu harus jadi anggota organisasi',
  spawnButtonConfirm: 'Konfirmasi',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Hai! Jadi, kota baru, hidup baru, nih? Selamat datang di Velno! Nggak nyangka akhirnya kita bakal ketemu langsung!',

  // Tutorial cards
  ftueDemoSpotlight: 'Ketuk tombol yang disorot',
  ftueMovementHint: 'Pakai area kiri <accent>untuk bergerak</accent>',
  ftueDemoHighlightOval: 'Penunjuk oval mencakup area yang lebih luas',
  ftueCameraRotationHint: 'Pakai area kanan <accent>untuk memutar kamera</accent>',
  ftueRunAndJumpHint:
    'Tahan untuk <accent>lari lebih cepat</accent>, ketuk dua kali untuk <accent>melompat</accent>',
  ftueScooterAccelerationHint: 'Tekan untuk <accent>ngegas</accent>',
  ftueScooterBrakeHint: 'Tekan untuk <accent>mengerem</accent> atau <accent>mundur</accent>',
  ftueVehicleExitHint: 'Ketuk untuk <accent>turun dari kendaraan</accent>',
  ftueDemoTipCard: 'Kartu petunjuk ini memanjang supaya teks panjang tetap muat',
  ftueDemoCharacterMessage: 'Hei! Begini caraku menemanimu keliling kota.',
  ftueQuestWidgetHint: '<accent>Tujuanmu saat ini</accent> ada di sini',
  ftuePhoneNavigatorHint: 'Buka <accent>navigasi</accent> lewat ponselmu',
  ftueNavigatorRouteHint: 'Pakai navigasi untuk <accent>membuat rute</accent>',
  ftueShopOpenHint: 'Buka <accent>toko</accent>',
  ftueFreeCaseShopOpenHint: 'Ada peti gratis menunggumu di toko!',
  ftueCasesSectionHint: 'Buka bagian <accent>peti</accent>',
  ftueCaseOpenHint: 'Ketuk untuk membuka <accent>peti</accent>',
  ftueCaseStorageHint: 'Hadiahmu ada di <accent>gudang</accent>',
  ftueVehicleRepairHint: 'Ketuk untuk <accent>berinteraksi dengan kendaraan</accent>',
  ftueHealthBarHint: 'Ini <accent>bar nyawamu</accent>',
  ftueSatietyBarHint:
    'Ini <accent>bar laparmu</accent>. Kalau turun sampai 0, <accent>nyawamu</accent> mulai berkurang',
  ftueInventoryOpenHint: 'Buka <accent>inventaris</accent>',
  ftueInventoryItemSelectHint: 'Pilih <accent>item</accent>',
  ftueInventoryItemUseHint: 'Pakai <accent>item</accent> itu',
  ftueCarDealerSelectHint: 'Pilih <accent>mobilmu</accent>',
  ftueCarDealerColorHint: 'Ketuk untuk <accent>memilih warna</accent>',
  ftueCarDealerBuyHint: 'Sudah mantap? Ketuk untuk <accent>membeli kendaraan</accent>',
  ftueCrouchHint: 'Ketuk dua kali untuk <accent>jongkok</accent> atau <accent>berdiri</accent>',
  ftueGreenZoneHint: 'Di <accent>zona hijau</accent>, pemain tidak bisa saling melukai.',
  ftueChatHint: '<accent>Obrolan</accent> untuk ngobrol dengan pemain lain',
  ftueVoiceChatHint: '<accent>Obrolan suara</accent> dengan pemain di sekitarmu.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Jendela tutorial',
  ftueDemoPopupBody: 'Panel di atas layar yang digelapkan',

  // Jump and run
  ftueJumpRunTitle: 'LOMPAT DAN LARI',
  ftueJumpRunDoubleTap: 'Ketuk tombol dua kali untuk <accent>melompat</accent>',
  ftueJumpRunHold: 'Tahan tombol untuk mulai <accent>berlari</accent>',
  ftueJumpRunEnergy:
    'Berlari menguras energi. Kalau indikatornya penuh, berhenti dan istirahatlah. Setelah itu kamu bisa lari lagi.',
  ftueJumpRunAction: 'PAHAM!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'SELAMAT!',
  ftueDailyCaseRewardSubtitle: 'TUTORIAL SELESAI, HADIAHMU SUDAH MENUNGGU!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'KLAIM',

  // Tutorial videos
  ftueSkip: 'LEWATI',
  ftueCinematicOutroLine1: 'Kamu pasti tahu jalannya, kan?',
  ftueCinematicOutroLine2: 'Jangan nyasar, ya!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Lewati tutorial?',
  ftueSkipConfirmDescription:
    'Kamu bisa kembali dan melanjutkan tutorial nanti. Misinya akan tersedia di menu misi.',
  ftueSkipConfirmDescriptionHighlight: 'menu misi',
  ftueSkipConfirmAction: 'Lewati',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Hadiah harian',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Kendaraan',
  menuSectionContacts: 'Kontak',
  menuSectionMessages: 'Pesan',
  menuSectionOrganization: 'Organisasi',
  menuSectionTruckerOrders: 'Sopir Truk',
  menuSectionCarTheft: 'Curi Mobil',
  menuSectionPlayersList: 'Pemain',
  menuSectionPromo: 'Promo',
  support: 'Bantuan',
  settings: 'PENGATURAN',

  // Wallet
  menuWalletTitle: 'Dompet',
  menuWalletChipsInfoTitle: 'Chip',
  menuWalletChipsInfoDescription:
    'Mata uang yang bisa dibeli di rumah judi “Fortuna”. Dibutuhkan untuk ikut permainan. Bisa ditukar dengan real',
  goToCasino: 'Ke kasino',

  // Level card
  menuLevelCardTitle: (level) => `Level: ${level}`,
  // Progress comes first and the requirement second, with EXP attached without a space: 350 and
  // 1000 give "350/1000EXP". There is no clamping, so progress beyond the requirement would show
  // as 1200/1000EXP.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Lewati tutorial',
  hardTutorialActionUnavailable: 'Baru bisa dipakai nanti',

  // Settings
  controls: 'Kontrol',
  game: 'Permainan',
  audio: 'Audio',
  display: 'Tampilan',
  settingsAccountSection: 'Akun',
  restoreDefaults: 'RESET PENGATURAN',

  // Settings: controls
  changeButtonPosition: 'UBAH POSISI TOMBOL',
  touchSteering: 'KEMUDI SENTUH',
  analogSensitivity: 'SENSITIVITAS ANALOG',
  invertLook: 'BALIK ARAH KAMERA',
  analogBikeSteering: 'KEMUDI MOTOR ANALOG',
  autoClimb: 'PANJAT OTOMATIS',
  change: 'UBAH',

  // Settings: game
  targetingMode: 'MODE BIDIK',
  vehicleCameraHeight: 'TINGGI KAMERA KENDARAAN',
  maxFrameRate: 'FPS MAKSIMAL',

  // Settings: audio
  sfx: 'SFX',
  music: 'Musik',

  // Settings: display
  brightness: 'KECERAHAN',
  visualEffects: 'EFEK VISUAL',
  resolution: 'RESOLUSI',
  drawDistance: 'JARAK PANDANG',
  shadows: 'BAYANGAN',
  carReflections: 'PANTULAN MOBIL',

  // Settings: value chips
  analogue: 'Analog',
  buttons: 'Tombol',
  low: 'Rendah',
  medium: 'Sedang',
  high: 'Tinggi',
  maximum: 'Maksimal',
  off: 'MATI',
  classic: 'Klasik',
  additional: 'Tambahan',
  detailed: 'Detail',
  autopilot: 'Autopilot',
  free: 'Bebas',

  // Settings: account
  settingsAccountUid: (accountId) => `Akun: ${accountId}`,
  settingsAccountDeleteAction: 'Hapus',
  settingsAccountLearnAction: 'Baca',
  settingsAccountWriteAction: 'Tulis',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Harus sesuai format - Name_Surname',
  shopInputRuleLatinLetters: 'Hanya huruf Latin',
  // States an upper bound alone, for fields with no minimum worth mentioning. The wording makes
  // the bound inclusive: with 24, a text of exactly 24 characters still meets the rule, so the
  // validation has to agree with that.
  shopInputRuleMaxLength: (max) => `Panjang maksimal — ${max} karakter`,
  shopInputRuleUnderscoreSpecial: 'Karakter khusus wajib: “_”',
  shopInputRuleNoDigits: 'Tidak boleh ada angka',
  // For fields with both a minimum and a maximum, the minimum given first. It counts characters of
  // whatever kind; fields limited to digits have their own wording further down.
  shopInputRuleLengthCharsRange: (min, max) => `Panjang ${min} sampai ${max} karakter`,
  shopInputRuleDigitsOnly: 'Hanya angka',
  // Differs from the character range by its last word, which speaks of digits. It fits beside the
  // digits-only rule, where the word for characters would suggest that letters are accepted; 6 and
  // 6 would print "Panjang 6 sampai 6 angka".
  shopInputRuleLengthDigitsRange: (min, max) => `Panjang ${min} sampai ${max} angka`,
  shopInputRuleNotStartWithZero: 'Tidak boleh diawali 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Beli slot tambahan untuk kendaraanmu.',
  shopSlotAutoBulletUnlimited: 'Jumlah slot tidak dibatasi.',
  // The bullet above says that the number of slots is unlimited, so this maximum has to be read as
  // a limit for a single purchase. With 10, a player who wants 25 slots needs three purchases: 10,
  // 10 and 5.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Maksimal ${max} slot sekali beli.`,
  // Both wordings are built before the helper is called, since the object literal is evaluated
  // first, and the helper then receives them with the count. The noun is the same in both; the
  // first merely adds a word with the sense of "so far just". CLDR gives Indonesian a single
  // plural category, other, so that entry must read well for whatever number arrives: 5 gives
  // "Kamu punya 5 slot."
  shopSlotAutoBulletOwned: (count) =>
    plural(count, {
      one: `Kamu baru punya ${count} slot.`,
      other: `Kamu punya ${count} slot.`,
    }),
  shopSlotBusinessTitle: 'Beli slot untuk bisnismu.',
  // Owned slots come before the maximum, so 3 and 5 give "Kamu punya: 3/5". The order matters
  // because the reversed pair would look like a player above the limit.
  shopSlotBusinessBulletOwned: (owned, max) => `Kamu punya: ${owned}/${max}`,
  // The remaining number is not worked out from the bullet above; the caller supplies it. The two
  // lines must agree: with 3 of 5 slots owned, the matching value here is 2.
  shopSlotBusinessBulletCanBuy: (count) => `Masih bisa beli: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Mau beli kendaraan ini?',
  shopDefaultDescriptionSkin: 'Mau beli skin ini?',
  shopDefaultDescriptionAccessory: 'Mau beli aksesori ini?',
  shopPurchaseCloseButton: 'Tutup',

  // Purchase confirmation
  shopConfirmTitle: 'Konfirmasi pembelian',
  // The count is the number of slots being bought now, not the total after the purchase. A player
  // with 3 slots who buys 2 should see 2 in the question.
  shopConfirmBusinessSlot: (count) => `Beli ${count} slot bisnis tambahan?`,
  // Follows the business question with the vehicle wording in its place. The two are separate
  // entries, so a change of tone in one has to be repeated in the other to keep the confirmations
  // alike.
  shopConfirmCarSlot: (count) => `Beli ${count} slot kendaraan tambahan?`,
  shopConfirmGender: 'Ganti gender? Penampilanmu akan kembali ke bawaan.',
  // Takes the new family name and leaves the current one out, so the player confirms the exact
  // value to be set. An empty name would leave a gap before the question mark; the check has to
  // happen before this dialog.
  shopConfirmFamilyName: (name) => `Ganti nama keluarga jadi ${name}?`,
  // The nickname is shown as typed, underscore included: Name_Surname gives "Ganti nickname jadi
  // Name_Surname?". Replacing the underscore with a space for looks would hide the form that the
  // input rules ask for.
  shopConfirmNickname: (name) => `Ganti nickname jadi ${name}?`,
  // The number is the requested one and is printed without grouping. What the player sees is
  // therefore exactly the digits passed in, which makes a typing error visible before the
  // purchase.
  shopConfirmSimCard: (number) => `Ganti nomor kartu SIM jadi ${number}?`,
  // The template does not add the word VIP, so the argument must be the full product name. Passing
  // just a duration would give a question about buying some days, with no sign of what they are
  // for.
  shopConfirmVip: (name) => `Beli ${name}?`,
  freePrice: 'Gratis',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Layanan sedang tidak tersedia, coba lagi nanti',
  shopPurchaseErrorSlotsMax: 'Kamu sudah membeli semua slot yang bisa dibeli.',
  shopPurchaseErrorPurchaseInProgress: 'Pembelian sedang diproses. Tunggu sebentar.',
  shopPurchaseErrorNicknameInvalid: 'Nickname ini tidak sesuai aturan.',
  shopPurchaseErrorFamilyNameInvalid: 'Nama keluarga ini tidak sesuai aturan.',
  shopPurchaseErrorCantChangeFamilyName: 'Kamu tidak punya keluarga atau bukan pemimpinnya.',
  shopPurchaseErrorSimCardInvalid: 'Nomor kartu SIM ini tidak sesuai aturan.',
  shopPurchaseErrorSkuNotFound: 'Produk tidak ditemukan',
  shopPurchaseErrorInsufficientFunds: 'Saldomu tidak cukup untuk pembelian ini.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Pembelian berhasil',
  // Tells the player that the item is already in the inventory, so it fits purchases that end up
  // there. Products that can land in storage have entries of their own below, which name that
  // place.
  shopPurchaseSuccessOffer: (title) =>
    `Kamu berhasil membeli ''${title}''! Itemnya sudah masuk inventaris.`,
  // The third argument names the currency that was paid, not the one received, because the word
  // for reals is fixed in the text. The order is the bought quantity, then the price, then the
  // currency of that price.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Kamu berhasil membeli ${quantity} real seharga ''${price} ${currency}''!`,
  // Here the currency argument names what was bought, the reverse of its role in the reals message
  // above. No price is mentioned, so passing the paid currency would announce the wrong purchase.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `Kamu berhasil membeli ''${quantity} ${currency}''!`,
  // One of two outcomes for a bought vehicle: this one says that it went to the inventory. The
  // choice between them is the caller's, and a wrong one would send the player to look in the
  // wrong place.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Kamu berhasil membeli ${title}! Kendaraannya sudah masuk inventaris.`,
  // The other vehicle outcome: the purchase succeeded, but for lack of vehicle slots the vehicle
  // went to storage. The reason is fixed in the sentence, so the entry does not suit a vehicle
  // stored for some other cause.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Kamu berhasil membeli ${title}! Slot kendaraanmu tidak cukup, jadi kendaraannya disimpan di gudang`,
  // The wording does not say whether the title is a skin or an accessory, so it reads correctly
  // for both. The next two entries do use the word for accessory and are narrower for that reason.
  shopPurchaseSuccessSkinsAccessories: (title) => `“${title}” dibeli dan masuk inventaris`,
  // Names the product as an accessory and says it is in the inventory. Showing it for a skin would
  // mislabel the purchase; the neutral entry above covers that case.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Kamu berhasil membeli ${title}! Aksesorinya sudah masuk inventaris.`,
  // The purchase went through even though the inventory is full, and the sentence says both, so
  // the player does not take the missing item for a failed payment. Use it when the accessory was
  // really sent to storage.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Kamu membeli ${title}, tapi inventarismu penuh. Aksesorinya disimpan di gudang`,
  // The length of the VIP status is not mentioned by the template. If the player should see how
  // long it lasts, the title itself has to contain it, as with the name in the confirmation
  // question.
  shopPurchaseSuccessVip: (title) => `Selamat! Kamu membeli ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Kamu mendapat slot bisnis tambahan.',
  shopPurchaseSuccessCarSlot: 'Kamu mendapat slot kendaraan tambahan.',
  shopPurchaseSuccessGender: 'Gender karaktermu sudah diganti',
  // The text says what the family name is now, so it takes the new name and belongs after the
  // change has succeeded. The question with the same value is shopConfirmFamilyName.
  shopPurchaseSuccessFamilyName: (name) => `Nama keluargamu sekarang ${name}`,
  // The hyphen joins the Indonesian ending for "your" to a foreign word and is not a separator, so
  // it should stay when the sentence is edited. The argument is the nickname after the change.
  shopPurchaseSuccessNickname: (name) => `Nickname-mu sekarang ${name}`,
  // As with the nickname, the hyphen is spelling: Indonesian attaches the ending for "your" to an
  // abbreviation in this way. The number is the new one, and passing the former would contradict
  // the word for "now".
  shopPurchaseSuccessSimCard: (number) => `Nomor kartu SIM-mu sekarang ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Pembelian bisa terlambat masuk hingga 5 menit',

  // Purchase overlays
  shopPurchaseLoadingText: 'Memproses pembelian...',
  shopRefreshLoadingText: 'Memperbarui toko...',
  pleaseWait: 'Tunggu sebentar …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Beli Velno Gems',
  shopGemsPurchaseDescription:
    'Kamu akan menukar Velno Coins dengan Velno Gems. Masukkan di bawah ini *jumlah Velno Coins* yang mau kamu tukar.',
  // The rate is the number of gems given for one coin. With a rate of 2 the line reads "Kurs: 1
  // VC=2VG", and 50 coins would bring 100 gems; passing coins per gem would state the exchange
  // upside down.
  shopGemsPurchaseRate: (rate) => `Kurs: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Lanjutkan',
  shopGemsPurchaseInvalidAmount: 'Masukkan jumlah yang valid',
  shopGemsPurchaseConfirmTitle: 'Konfirmasi pembelian',
  // Coins spent come first and gems received second. No multiplication takes place here, so the
  // caller computes the pair: at 2 gems per coin, 50 and 100 give "Tukar 50 Velno Coins dengan 100
  // Velno Gems?".
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Tukar ${coins} Velno Coins dengan ${gems} Velno Gems?`,
  // Takes the gems received, the second value of the question above, not the coins spent. For the
  // exchange of 50 coins into 100 gems, the right argument is 100.
  shopGemsPurchaseSuccess: (gems) => `Kamu membeli ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Velno Gems tidak cukup',
  // Keeps the order of the plain exchange, coins and then gems, but the question covers two
  // actions: exchanging the coins and opening the case. Whoever handles the confirmation has to do
  // both for the text to be true.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Velno Gems-mu tidak cukup! Tukar ${coins} Velno Coins dengan ${gems} Velno Gems dan buka petinya?`,

  // Web checkout
  payment: 'Pembayaran',

  // Sign-in on the website
  aghanimAuthProcessing: 'Mengonfirmasi login di situs…',
  aghanimAuthConfirmed: 'Login di situs dikonfirmasi',
  aghanimAuthLoginRequired: 'Login ke game dulu untuk mengonfirmasi login di situs',
  aghanimAuthServerRequired: 'Pilih server di game, lalu pindai ulang kode QR',
  aghanimAuthExpired: 'Tautan login sudah kedaluwarsa. Pindai ulang kode QR di situs',
  aghanimAuthRejected: 'Akun ini tidak bisa dipakai untuk login di situs',
  aghanimAuthFailed: 'Login di situs gagal dikonfirmasi',
  aghanimAuthRetry: 'Coba lagi',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Debu',
  currencyCasinoChips: 'Chip kasino',
  currencyHalloween: 'Labu',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Utama',
  shopNavCases: 'Peti',
  shopNavStorage: 'Gudang',
  shopUnavailable: 'Kami sedang meningkatkan layanan ini. Sebentar lagi normal kembali',
  productsEmpty: 'Tidak ada produk',
  shopBonusMore: 'BONUS',
  shopAnimatedAccessoryLabel: 'ANIMASI',

  // VIP
  shopVipActivated: 'AKTIF',
  // Expects a finished duration such as '3 hari', since no unit follows. The season pass has an
  // entry with identical wording under its own key, so a change that should apply to both must be
  // made twice.
  shopVipEndsIn: (time) => `Berakhir dalam ${time}`,
  shopVipNotActivated: 'BELUM AKTIF',
  shopVipSelectToExtend: 'Pilih untuk memperpanjang:',
  shopVipSelectToActivate: 'Pilih untuk mengaktifkan:',
  // The plus sign and the word for days are added here, so a bonus of 3 is passed as 3 and becomes
  // "+3 HARI". A value that already has a sign would show two.
  shopVipBonusDays: (days) => `+${days} HARI`,
  shopVipBenefitsTitle: 'KEUNTUNGAN VIP:',
  shopVipBenefitsSubtitle: 'Keuntungan status VIP:',
  shopVipBenefitSalary: '*+50%* gaji. Maksimal 1500 per hari.',
  shopVipBenefitExperience: '*+100%* pengalaman',
  shopVipBenefitHp: '*+50 HP* saat ditolong tim medis dan saat muncul di rumah sakit',
  shopVipBenefitTransport: 'Panggil kendaraan ke tempatmu',
  shopVipBenefitPriority: 'Prioritas antrean kalau server penuh',
  shopVipBenefitHome: 'Batas waktu bayar rumah diperpanjang dari 7 jadi 21 hari',
  shopVipBenefitChat: 'Akses ke obrolan VIP terbuka:\n*/vip* - nyalakan atau matikan obrolan VIP',
  shopVipBenefitFortuneWheel: '1 putaran gratis Roda Fortuna setelah main satu jam ekstra',

  // Cases
  shopCaseLimitedBadge: 'TERBATAS',
  shopCaseSaleBadge: 'DISKON',
  // Uses the multiplication sign, while other case texts write a plain letter x, as in x10. A
  // search for one form will miss the other when these labels are changed; 10 gives "BUKA ×10".
  shopCaseOpenCount: (count) => `BUKA ×${count}`,
  shopCaseDailyNotOwned:
    'Kamu tidak punya peti harian! Main 20 menit dan dapatkan petinya di RozOra.',
  shopCaseSpecialNotOwned:
    'Kamu tidak punya peti spesial! Hancurkan item di gudang untuk mendapatkannya.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Peluang hadiah ${name}`,
  shopCaseDropRateGotIt: 'Paham',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Konfirmasi',
  // Asks about a number of cases without naming them, so it suits cases the player already has.
  // The questions below that take a name are for buying or for the batch of ten.
  shopCaseOpenConfirmDescription: (count) => `Buka ${count} peti?`,
  shopCaseOpenConfirmButton: 'Buka',
  shopCasePurchaseConfirmTitle: 'Konfirmasi pembelian',
  // Gives neither price nor quantity, just the name of the case. If the player must see the cost
  // before agreeing, it has to be shown elsewhere in the dialog.
  shopCasePurchaseConfirmDescription: (name) => `Beli ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Konfirmasi pembelian',
  // The batch size of ten is part of the wording here, in the button label and in the two longer
  // descriptions that follow. A different batch size therefore means editing the texts, not
  // passing another argument.
  shopCaseOpenX10ConfirmDescription: (name) => `Buka ${name} x10?`,
  // For a player who has some cases but fewer than ten. The caller works out the missing number: 7
  // owned means 3 missing, since the text promises that ten will be opened. The price reads as the
  // cost of the missing cases together, not of one case. Two line breaks split the text into the
  // stock, the question and the consequence.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Kamu punya ${owned} ${name}.\nBeli ${missing} peti lagi seharga ${price} Velno Gems lalu buka semuanya?\nSetelah membeli, kamu akan membuka 10 peti sekaligus.`,
  shopCaseOpenX10ConfirmButton: 'Buka x10',
  // Gems come first and coins second, the opposite of shopCaseInsufficientGemsDescription, so
  // arguments cannot be copied from one call to the other. The gems are the shortfall, not the
  // full price: with 450 gems in hand and 500 needed, pass 50 together with the coins that buy
  // those 50.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Kurang ${gems} Velno Gems untuk membuka 10 peti. Tukar ${coins} Velno Coins dan buka petinya? Setelah membeli, kamu akan membuka 10 peti sekaligus.`,

  // Case opening scene
  shopCaseProcessingText: 'Memproses...',
  shopCaseOpeningTapToOpen: 'KETUK UNTUK MEMBUKA PETI',

  // Case rewards
  shopCaseRewardSkip: 'LEWATI',
  shopCaseRewardRemaining: 'Tersisa',
  shopCaseRewardClaim: 'KLAIM SEMUA',
  shopCaseRewardDisenchant: 'HANCURKAN',
  shopCaseRewardsClaimedSuccess: 'Hadiah sudah masuk gudang!',
  shopCaseRewardSelectAll: 'Pilih semua',
  shopCaseRewardYouReceived: 'KAMU DAPAT',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Konfirmasi penghancuran',
  // Shows the yield before the player agrees, so the amount has to be the one that will really be
  // credited. The word for dust is written into the text instead of being read from currencyDust;
  // renaming that currency means changing this line as well.
  shopCaseSprayConfirmDescription: (amount) =>
    `Yakin mau menghancurkan item ini?\nKamu akan dapat: ${amount} Debu`,
  shopCaseSprayConfirmButton: 'Hancurkan',
  // Reports the same amount that the confirmation above announced. storageDustSuccess holds an
  // identical sentence for the storage screen, so the two should be edited together.
  shopCaseSpraySuccess: (amount) => `Item dihancurkan. Kamu dapat ${amount} Debu`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Peti Spesial x${count}`,
  shopCaseTapToContinue: 'Ketuk untuk melanjutkan',

  // Cases help
  shopCasesHelpTitle: 'Soal peti',
  shopCaseTutorialStep1Title: 'PETI',
  shopCaseTutorialStep1:
    'Buka peti dan dapatkan hadiah acak dari berbagai jenis dan kelangkaan! Makin langka itemnya, makin berharga hadiahnya.',
  shopCaseTutorialStep2Title: 'HANCURKAN ITEM',
  shopCaseTutorialStep2:
    'Hancurkan item yang tidak kamu butuhkan untuk mendapat Debu dan mengisi bar penghancuran. Begitu barnya penuh, kamu dapat peti spesial gratis! \n\nPENTING: pengalaman dan mata uang tidak bisa dihancurkan.',
  shopCaseTutorialStep3Title: 'BAGAIMANA CARA DAPAT PETI SPESIAL?',
  shopCaseTutorialStep3:
    'Setelah membuka peti, pilih item yang mau dihancurkan dengan mengetuk kartunya. Item yang dipilih menunjukkan jumlah Debu yang akan kamu dapat. Setelah itu, tombol “Hancurkan” akan aktif. \n\nPERHATIAN! Setelah dikonfirmasi, tindakan ini tidak bisa dibatalkan!',
  shopCaseTutorialStep4Title: 'GUDANG HADIAH',
  shopCaseTutorialStep4:
    'Semua hadiah dari peti dan item yang tidak muat di inventaris utama disimpan di sini. \n\nDi gudang, kamu bisa menghancurkan item atau mengambilnya ke inventaris.',
  shopCaseTutorialGotIt: 'Paham!',

  // Storage
  storageSelectItems:
    'Pilih satu item atau lebih. Kirim ke inventaris atau hancurkan untuk mendapat Debu.',
  storageTakeAction: 'Ambil',
  storageDustAction: 'Hancurkan',

  // Storage: item details
  storageItemsInInventory: (count) => `Item di inventaris: ${count}`,
  storageSelectAction: 'Pilih tindakan',
  storageShelfLife: 'Masa simpan:',
  storageShelfLifeUnlimited: 'tanpa batas',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Kamu bisa mengaktifkan VIP selama ${days} hari`,
  storageVipStatusLabel: 'Status VIP: ',
  storageVipStatusActive: 'aktif',
  storageVipStatusNotActive: 'belum aktif',
  // The parentheses come from the template, so the argument is just the duration: '3 hari' gives
  // "(sisa 3 hari)". There is no leading space; placed straight after the status word it would
  // stick to it, so the gap must come from the layout or the caller.
  storageVipRemaining: (time) => `(sisa ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Mau menghancurkan berapa?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Item dihancurkan. Kamu dapat ${amount} Debu`,
  storageMoveToInventorySuccess: 'Item masuk inventaris',
  storageItemExpiredWarning: 'Item ini sudah kedaluwarsa dan tidak bisa dipakai lagi',
  storageNoAutoSlotsWarning: 'Slot kendaraan tidak cukup',
  storageNoSpaceWarning: 'Kosongkan dulu inventarismu!',
  storageBuySlotsAction: 'Beli',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'DADU',
  casinoSlotsTitle: 'MESIN SLOT',
  fortuneWheelTitle: 'RODA FORTUNA',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Taruhanmu diterima',
  casinoDiceConfirmOrIncrease: 'Masukkan jumlah',
  casinoDiceWaitGameEnd: 'Tunggu permainan selesai',
  casinoDiceWaiting: 'Menunggu',
  casinoDiceGameFinished: 'Permainan selesai.',
  casinoDiceGameInProgress: 'Permainan sedang berlangsung',
  // Prints the number without a unit: 15 gives "Berikutnya dalam: 15". The letter for seconds is a
  // separate entry just below, so adding a unit to this sentence could show it twice where the two
  // are combined.
  casinoDiceNextIn: (seconds) => `Berikutnya dalam: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Says nothing about a table, in contrast to casinoDiceTableMaxBet. Which of the two limits
  // applies is for the caller to decide, because the texts differ by a single word.
  casinoDiceMaxBet: (amount) => `Taruhan maksimal ${amount}`,
  casinoDicePlaceBet: 'Bertaruh',
  // The added word ties the limit to the table. Showing the general limit with this text, or the
  // reverse, would give the player a believable but wrong reason for a refused bet.
  casinoDiceTableMaxBet: (amount) => `Taruhan maksimal meja ${amount}`,
  casinoYou: 'Kamu',

  // Blackjack
  casinoBlackjackPlaceBets: 'Pasang taruhanmu!',
  casinoBlackjackGameStartsIn: 'Mulai dalam:',
  casinoBlackjackTurnPhase: 'Giliran main:',
  casinoBlackjackHitOrStand: 'Cukup atau tambah kartu?',
  casinoBlackjackStand: 'Cukup',
  casinoBlackjackHit: 'Tambah kartu',
  casinoBlackjackYourBet: 'Taruhanmu',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Kosong',
  casinoBlackjackBetPlaced: 'Sudah pasang',
  casinoBlackjackNoBet: 'Belum pasang',
  casinoBlackjackDealer: 'BANDAR',
  // The result endings that follow start with a space, so they can be appended directly: 21 and
  // the first ending give "Poin: 21 (blackjack)". The total is taken as given; no card values are
  // added up here.
  casinoBlackjackPoints: (points) => `Poin: ${points}`,
  casinoBlackjackResultBlackjack: ' (blackjack)',
  casinoBlackjackResultWin: ' (menang)',
  casinoBlackjackResultBust: ' (hangus)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'Tidak ada kursi kosong di meja ini',
  casinoBlackjackGameInProgressWait: 'Permainan sedang berlangsung, tunggu yang berikutnya',
  casinoBlackjackBetAlreadyPlaced: 'Kamu sudah pasang taruhan, tunggu permainan dimulai',
  casinoBlackjackMaxCardsTaken: 'Jumlah kartumu sudah maksimal',
  casinoBlackjackWaitNewGame: 'Tunggu permainan baru dimulai',
  casinoBlackjackLose: 'Kamu kalah. Semoga lain kali beruntung!',
  casinoBlackjackPush: 'Seri. Taruhanmu dikembalikan',
  casinoBlackjackBust: 'Hangus, permainan selesai. Semoga lain kali beruntung!',
  casinoBlackjackYouWonTitle: 'Kamu menang:',
  // A bare amount that completes the title above it, which ends in a colon. For a full sentence
  // there is casinoBlackjackYouWon; using both together would announce the win twice.
  casinoBlackjackChipsAmount: (amount) => `${amount} chip`,
  casinoBlackjackCongratsBlackjack: 'Selamat! Blackjack!',
  // A complete sentence that stands alone, unlike the title and amount pair. With 200 it reads
  // "Kamu menang 200 chip"; it does not say whether the original bet is included, so the caller
  // settles what the amount means.
  casinoBlackjackYouWon: (amount) => `Kamu menang ${amount} chip`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# ATURAN MAIN\n\n## TUJUAN\n\nKumpulkan poin sebanyak mungkin, tapi jangan lebih dari 21, dan kalahkan poin bandar.\n\n## CARA MAIN\n\nPemain dan bandar masing-masing mendapat 2 kartu.\n\nSatu kartu bandar terbuka, satu lagi tertutup.\n\n## MENANG\n\nKamu menang kalau:\n- poinmu lebih tinggi dari poin bandar\n- poin bandar lebih dari 21',

  // Dice
  casinoDiceBetPhase: 'Tentukan taruhan',
  casinoDiceWaitingPlayersPhase: 'Menunggu pemain',
  casinoDiceRollPhase: 'Ronde saat ini',
  casinoDiceConfirmParticipation: 'Samakan taruhan dan konfirmasi ikut main',
  casinoDiceRollHint: 'Lempar dadunya.\nNilai tertinggi menang',
  casinoDiceAlreadyRolled: 'Kamu sudah melempar.\nTunggu pemain lain',
  casinoDiceRoll: 'Lempar dadu',

  // Dice: bank and seats
  casinoDiceBank: 'Pot',
  // A function even though it uses no argument, so it has to be called; placing the entry itself
  // on screen would not yield the text. The trailing space separates the label from an amount
  // written after it and would be lost if the string were trimmed.
  casinoDiceWinnerTakes: () => 'Pemenang dapat: ',
  casinoDiceEmptySlot: 'Kosong',
  casinoDiceNotRolled: 'Tidak lempar',

  // Dice: notices
  casinoDiceMinBetReached: 'Ini taruhan minimal',
  casinoDiceMaxBetReached: 'Ini taruhan maksimal',
  casinoDiceBetAlreadyPlaced: 'Kamu sudah pasang taruhan, tunggu permainan dimulai',
  casinoDiceAlreadyRolledHint: 'Kamu sudah melempar dadu, tunggu pemain lain',
  casinoDiceGameFinishedHint: 'Permainan selesai, tunggu yang baru dimulai',
  casinoDiceGameOverForYou: 'Permainanmu sudah selesai',
  casinoDiceYouWonTitle: 'KAMU MENANG:',
  // The same text as the blackjack amount, kept under its own key for the dice screen, where it
  // follows a title in capitals. Changing the word for chips means updating both.
  casinoDiceWinChips: (amount) => `${amount} chip`,

  // Slot machine
  casinoSlotsTotalBet: 'TOTAL TARUHAN',
  casinoSlotsYouWonTitle: 'KAMU MENANG',
  casinoSlotsSuperWinTitle: 'MENANG BESAR!',
  casinoSlotsWinChipsLabel: 'chip',
  casinoSlotsWaitMessage: 'Tunggu hasilnya',
  casinoSlotsErrorMessage: 'Terjadi kesalahan. Periksa koneksi internetmu.',
  casinoSlotsJackpotTitle: 'JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Putar',
  casinoVipFreeSpinsInfo: '1 putaran gratis tiap hari setelah main 2 jam!',
  casinoNextFreeSpinIn: 'Berikutnya dalam:',
  casinoFreeSpinAvailableLabel: 'Putaran gratis',
  casinoFreeSpinAvailableStatus: 'tersedia',
  casinoVipDescriptionLocked: '1 putaran gratis per hari setelah main 1 jam ekstra.',
  casinoVipDescriptionUnlocked: '+1 putaran gratis dalam',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Roda Fortuna - peluang hadiah',
  casinoWheelInfoGuaranteedRewardLabel: 'Pasti dapat satu hadiah dari daftar ini:',
  confirmCta: 'KONFIRMASI',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'KAMU MENANG:',
  casinoWheelWinChipsLabel: 'chip',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'BELI CHIP',
  // The rate is the price of one chip in reals: at 10, buying 100 chips costs 1000. The asterisks
  // enclose the whole sentence including its full stop, so words added to it should stay between
  // them.
  casinoChipsPurchaseRate: (rate) => `*Kurs: 1 chip = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Mau beli berapa chip?',
  casinoChipsInputHint: 'Masukkan angka',
  buy: 'Beli',
  casinoChipsPurchaseConfirmTitle: 'KONFIRMASI PEMBELIAN',
  // The price is the first argument although the chips are read first in the sentence. For 100
  // chips costing 1000 reals the call takes 1000 and then 100; following the reading order instead
  // would offer 1000 chips for 100 reals.
  casinoChipsPurchaseConfirmBody: (price, chips) => `Beli *${chips} chip* seharga *${price} R$*?`,
  casinoChipsRealsCurrencyName: 'Real',

  // Selling chips
  casinoChipsSellTitle: 'JUAL CHIP',
  casinoChipsSellEnterAmount: 'Mau jual berapa chip?',
  casinoChipsSellAction: 'Jual',

  // Leaving the casino
  casinoExitConfirmTitle: 'Keluar',
  casinoExitConfirmBody: 'Taruhanmu akan hilang. Yakin mau keluar dari permainan?',
  casinoExitConfirmStay: 'Tetap main',
  casinoExitConfirmLeave: 'Keluar',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Bisa dibeli',
  dealerSoldOut: 'HABIS',

  // Car dealer: colors
  dealerTabBodyColor: 'Warna utama',
  dealerTabWheelColor: 'Warna kedua',
  dealerColorGray: 'Abu-abu',
  dealerColorLightBlue: 'Biru muda',
  dealerColorBlue: 'Biru',
  dealerColorRed: 'Merah',
  dealerColorBurgundy: 'Merah marun',
  dealerColorBrown: 'Cokelat',
  dealerColorYellow: 'Kuning',
  dealerColorOrange: 'Oranye',
  dealerColorGreen: 'Hijau',
  dealerColorDarkGreen: 'Hijau tua',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Ungu',
  dealerColorWhite: 'Putih',
  dealerColorBlack: 'Hitam',
  // Labels a color by number, for cases where none of the named colors above applies. The number
  // is shown unchanged, so 37 gives "Warna 37", and a color that has a name should use its own
  // entry to stay readable.
  dealerColorNumber: (colorId) => `Warna ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Pembelian berhasil! Kamu bisa memanggil mobilnya lewat mesin parkir',
  dealerPurchaseSuccessFamily: 'Pembelian berhasil! Mobilnya sudah masuk armada keluargamu',
  dealerNotAvailable: 'Mobil ini sedang kosong. Pantau terus koleksi barunya!',
  dealerFamilyColorOnly: 'Mobil untuk keluarga hanya bisa dibeli dalam warna keluarga.',
  dealerColorLocked: 'Warna ini belum tersedia',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Slot kendaraan tidak cukup',
  dealerNoSlotsDescription: 'Semua slot kendaraanmu sudah terisi. Mau beli slot tambahan?',
  dealerGoTo: 'Ke toko',
  dealerTestDriveButton: 'Test drive',
  // Repeats the vehicle name so the player can check the choice before the drive starts. The name
  // goes straight before the question mark, so it should come without punctuation of its own.
  dealerTestDriveConfirm: (vehicleName) => `Mulai test drive ${vehicleName}?`,
  dealerTestDriveStartAction: 'Mulai',
  dealerPurchaseConfirm: 'Mau beli kendaraan ini?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'KOLEKSI DEALER MOBIL',
  dealerAssortmentSchedulePrefix: 'Koleksi dealer mobil diperbarui ',
  dealerAssortmentScheduleHighlight: 'tiap Senin pukul 00:00',
  dealerAssortmentDescription:
    'Kamu bisa melihat semua mobil, tapi hanya model yang tersedia yang bisa dibeli.\nMampir lagi ke dealer mobil biar tidak ketinggalan koleksi baru.',
  // The text supplies the colon and the space, and the argument supplies the whole duration, unit
  // included. The schedule entries above state Monday at midnight as fixed wording, so a countdown
  // to some other moment would contradict them.
  dealerAssortmentRefreshIn: (time) => `Koleksi baru dalam: ${time}`,

  // Garage
  garageEmpty: 'Kamu belum punya kendaraan!',

  // Styling center
  neonType: 'Jenis neon',
  neonColor: 'Warna neon',
  lightsColor: 'Warna lampu',
  windowTintColor: 'Warna kaca film',
  bodyColor: 'Warna bodi',
  wheelColor: 'Warna velg',
  vinyl: 'Vinil',
  stroboscopes: 'Strobo',

  // Styling center: variants
  noNeon: 'Tanpa neon',
  staticNeon: 'Statis',
  blinkingNeon: 'Berkedip',
  sharpNeon: 'Menyentak',
  rainbowNeon: 'Halus',
  noStrobe: 'Tanpa strobo',
  policeStrobe: 'Polisi',
  strobeMode2: 'Mode 2',
  strobeMode3: 'Mode 3',
  strobeMode4: 'Mode 4',
  noVinyl: 'Tanpa vinil',

  // Styling center: dialogs
  neonTypeIncompatible: 'Jenis neon ini tidak bisa dipilih warnanya!',
  cancel: 'Batal',
  install: 'Pasang',

  // Tire service
  suspensionHeight: 'Tinggi suspensi',
  tireWidth: 'Lebar ban',
  wheelSpacers: 'Spacer',
  frontCamber: 'Camber depan',
  rearCamber: 'Camber belakang',

  // Speedometer
  speedometerUnitKmh: 'km/jam',

  // Season pass
  velnoPassNavRewards: 'HADIAH',
  velnoPassNavDailyTasks: 'MISI HARIAN',
  velnoPassNavWeeklyTasks: 'MISI MINGGUAN',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Berakhir dalam ${time}`,
  velnoPassOpenCta: 'BUKA!',
  velnoPassUpgradeCta: 'TINGKATKAN!',
  velnoPassActivatedCta: 'AKTIF',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Batas mingguan: ',
  // Completes velnoPassWeeklyLimitPrefix, which ends in a space: with 1200 and 5000 the two read
  // "Batas mingguan: 1200/5000XP". The unit is XP and attached at the end, whereas the progress
  // label above puts it in front and the phone's level card writes EXP.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ LEVEL',
  velnoPassMaxLevelCta: 'LEVEL MAX',
  velnoPassCollectAllCta: 'KLAIM SEMUA',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'BELUM TERSEDIA',
  velnoPassActivatePremiumCaption: 'Buka jalur hadiah Premium!',
  velnoPassActivatePremiumCta: 'AKTIFKAN VELNO PASS',
  velnoPassRewardClaimedCta: 'DIKLAIM',
  velnoPassRewardCollectCta: 'KLAIM',
  storageVipActivateAction: 'Aktifkan',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'Hadiah tidak bisa diklaim: musim Velno Pass sudah berakhir',
  velnoPassRewardClaimError: 'Hadiah gagal diklaim. Coba lagi nanti',
  velnoPassRewardsAddedToStorage: "Hadiah sudah masuk 'Gudang'!",
  shopCaseRewardTapToContinue: 'KETUK UNTUK MELANJUTKAN',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Beli level',
  velnoPassBuyLevelsShopSubtitle: 'Beli level biar progresmu di Velno Pass makin cepat!',
  // First of three figures for the level purchase, and the one that ends with a full stop. It
  // takes the level before buying; with 12 the line reads "Levelmu sekarang: 12."
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Levelmu sekarang: ${level}.`,
  // The highest level that can be reached, passed in and not stored in the text, so a season with
  // a different cap needs no new wording here.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Level maksimal: ${level}`,
  // A number of levels, not a target level. It is not derived from the two lines above, so the
  // caller keeps them consistent: at level 12 with a cap of 50, at most 38 levels remain.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Kamu bisa beli: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Saat ini kamu belum bisa membeli level.',
  velnoPassBuyLevelsProcessing: 'Memproses...',
  velnoPassBuyLevelsInvalidQuantity: 'Masukkan jumlah level yang valid.',
  velnoPassBuyLevelsConfirmTitle: 'KONFIRMASI PEMBELIAN',
  // The argument is how many levels are bought. Passing the level to be reached would overstate
  // the purchase: going from 12 to 15 is a purchase of 3.
  velnoPassBuyLevelsConfirmBody: (levels) => `Beli ${levels} level Velno Pass?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Velno Coins tidak cukup',
  velnoPassBuyLevelsCurrencyInfoBody: 'Mau top up Velno Coins?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'KE TOKO',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'NAIK LEVEL!',
  // Shows the levels gained, with the plus sign added here. Moving from 12 to 15 takes 3 and gives
  // "+3 LEVEL DI VELNO PASS"; passing the new level would claim a gain of 15.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} LEVEL DI VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'KETUK UNTUK MELANJUTKAN',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Langsung dapat:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Akses ke jalur hadiah Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Akses ke misi Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Sudah termasuk Premium, plus langsung dapat:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 level Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 Peti Mobil',
  // One of the bullets for the higher tier, and the one that varies, since the vehicle is an
  // argument. Its neighbors state ten levels and one car case as fixed text, so a change of those
  // rewards means editing strings.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Kendaraan eksklusif '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 lvl',
  // The level is the one to reach, and the sentence sets two conditions: owning Premium and
  // getting to that level. The single quotes are ordinary characters between backticks and so
  // remain in the result.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Buka 'Velno Pass Premium' dan capai level '${level}' untuk mendapat semua 'hadiah eksklusif' musim ini`,
  // Takes the vehicle first and the case second, the reverse of the two success messages below.
  // Both are names, so a swap would still read smoothly. The ten levels are fixed here, in the
  // bullet and short label above, and in both success messages, five places to change together.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Tingkatkan 'VELNO PASS' ke 'Exclusive' dan langsung dapat '10 level', plus hadiah eksklusif '${vehicleName}' dan '${caseName}'!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Yakin mau beli Velno Pass Premium seharga ${price}?`,
  // The price must include its currency, because none is added: '500 VC' reads well, a bare 500
  // does not. This is for a player who buys the tier outright.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Yakin mau beli Velno Pass Exclusive seharga ${price}?`,
  // For a player who already has a lower tier and moves up, so the price should be that of the
  // upgrade. Passing the full price of the tier would show the wrong cost, as the sentence gives
  // no other hint.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Yakin mau naik ke Velno Pass Exclusive seharga ${price}?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium aktif!',
  // The case name comes before the vehicle name, matching the order in the sentence but not the
  // order of the upgrade description. The text says that the rewards are already in storage, so it
  // belongs after they have been granted.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Kamu dapat 10 level Velno Pass, ${caseName}, dan ${vehicleName}! Hadiah sudah masuk gudang.`,
  // The upgrade counterpart of the message above, with the same argument order. It opens by saying
  // which tier the player now has, which would sound odd after a direct purchase.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Sekarang kamu punya Velno Pass Exclusive! Kamu dapat 10 level, ${caseName}, dan ${vehicleName}. Hadiah sudah masuk gudang.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'KLAIM',
  velnoPassTaskCompletedLabel: 'SELESAI',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // One countdown text for task lists generally; it does not say daily or weekly. The caller
  // passes the time left for the list on screen, already formatted with its unit.
  velnoPassTasksRefreshIn: (time) => `Misi baru dalam: ${time}`,
  velnoPassTasksResetCta: 'RESET MISI',
  velnoPassTaskTrackingStarted: 'Misi sedang dilacak',
  velnoPassTaskTrackingStopped: 'Misi ini tidak lagi dilacak',
  reals: 'Real',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'KONFIRMASI',
  velnoPassTasksResetBodyDaily: 'Reset misi <hl>harian</hl>?',
  velnoPassTasksResetBodyWeekly: 'Reset misi <hl>mingguan</hl>?',
  velnoPassTasksResetSubtitle: 'Misi yang sudah selesai tidak akan diganti',

  // Season pass: load error
  tryLater: 'Coba lagi nanti',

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
  halloweenTabFinished: 'Selesai',
  // Carries its own time, which suits a narrow tab. halloweenEventStartsInLabel is a label without
  // a value, so the time beside it has to be displayed separately.
  halloweenTabStartsIn: (time) => `Mulai dalam: ${time}`,
  halloweenEventStartsInLabel: 'Event mulai dalam:',
  halloweenEventTimerLabel: 'Event berakhir dalam:',
  halloweenEventFinished: 'Event sudah selesai!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Kumpulkan labu, belanjakan labu, dan rebut posisi juara di peringkat untuk mendapat lebih banyak labu!\n\nMampir ke kuburan untuk mengunjungi toko event dan mengubah mobilmu jadi labu!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'Di malam 31 Oktober, seluruh Velno turun ke jalan merayakan Halloween. Masuklah ke game saat tengah malam — para arwah punya hadiah untuk semua orang!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Minggu penuh kejutan: dari pukul 13:00 sampai 00:00, tiap jam kami bagi-bagi hadiah untuk warga Velno yang terpilih secara acak! Seluruh kota ikut serta. Tetap online dan coba keberuntunganmu!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Lawan keluarga lain untuk menguasai jalanan. Tunjukkan siapa yang berkuasa!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Satu lawan semua di arena tertutup: hadapi pemain lain dan kumpulkan labu setiap hari',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Satu putaran keliling kota di malam hari: capai garis finis dan kumpulkan labu setiap hari!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Ayo',
  halloweenEventNotStarted: 'Event belum dimulai',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Untuk ikut event ini, kamu harus',
  // Finishes the sentence begun by halloweenLevelRequirementLabel, hence the lower-case start:
  // with 5 the two read "Untuk ikut event ini, kamu harus mencapai level 5". The label has no
  // trailing space, so the gap has to come from where they are joined.
  halloweenLevelRequirementValue: (level) => `mencapai level ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Hari baru, hadiah baru! Main 30 menit dan dapatkan hadiah spesial dari arwah Halloween!',
  // Days are shown as passed in, so counting should start at 1. A list index that starts at 0
  // needs 1 added first, or the first day would be titled "Hari 0".
  halloweenAdventDay: (day) => `Hari ${day}`,
  halloweenAdventNextRewardLabel: 'Hadiah berikutnya dalam:',
  halloweenAdventClaim: 'Klaim',
  halloweenAdventClaimAll: 'Klaim semua',
  halloweenAdventClaimNotYet: 'Belum waktunya mengklaim hadiah ini',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Ada yang aneh di Velno: labu yang bisa bicara bermunculan di mana-mana! Jelajahi dunia untuk menemukan semuanya, dengarkan apa yang mau mereka sampaikan, dan dapatkan hadiah spesial!',
  halloweenAnomaliesProgressLabel: 'Labu tersembunyi ditemukan:',
  // The count is the number of pumpkins that the reward is offered for, not the number found so
  // far. The found number has its own label above, so mixing them would make the goal appear to
  // move.
  halloweenAnomaliesRewardLocked: (count) => `Hadiah spesial untuk ${count} labu!`,
  halloweenAnomaliesRewardClaimable: 'Klaim hadiah',
  halloweenAnomaliesRewardClaimed: 'Hadiah diklaim',
  // The time stands inside a sentence that ends with a full stop, so it should have no closing
  // period. '2 jam' gives "Gelombang baru dalam 2 jam."
  halloweenAnomaliesNextWave: (time) => `Gelombang baru dalam ${time}.`,
  halloweenAnomaliesHurryUp: 'Buruan!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'Event sebentar lagi dimulai. Bersiaplah bersaing di peringkat!',
  halloweenRatingPlaceColumn: 'Posisi',
  halloweenRatingPlayerColumn: 'Pemain',
  halloweenRatingScoreColumn: 'Poin',
  halloweenRatingRewardsColumn: 'Hadiah',
  // Marks the player's own row by adding the word for "you" in parentheses. The function cannot
  // tell whose name it gets, so the caller must use it for that one row and show the other names
  // plain.
  halloweenRatingCurrentPlayer: (name) => `${name} (kamu)`,
  halloweenRatingNoPointsHint: 'Kumpulkan mata uang event untuk masuk peringkat',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Hadiah sudah diklaim',
  halloweenRewardNotAvailable: 'Hadiah ini belum tersedia',
  halloweenRatingRewardNotAvailable: 'Tidak ada hadiah untuk posisimu',
  halloweenRatingUnavailable: 'Peringkat sudah tidak tersedia',

  // Halloween: shop
  halloweenShopInfoTitle: 'Cara kerja toko',
  // The two arguments are an opening and a closing marker set around the heading about purchase
  // limits, which keeps the color format out of the translation. With '[' and ']' the heading
  // becomes "[Batas pembelian]", and two empty strings leave it plain. The event coin's name and
  // the daily reset at 00:00 server time are fixed wording, so a change to either must be made
  // here by hand.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Tukarkan Caveiras, koin khusus event, dengan item eksklusif: skin, aksesori, kendaraan, dan item sekali pakai yang berguna.\nDapatkan Caveiras dengan ikut aktivitas event dan membuka peti bertema.\n\n${colorStart}Batas pembelian${colorEnd}\nJumlah beberapa item terbatas. Angka di tiap kartu menunjukkan berapa banyak lagi yang bisa kamu beli.\n• Batas dengan ikon pembaruan direset tiap hari pukul 00:00 waktu server.\n• Batas tanpa ikon berlaku sepanjang event dan tidak direset.`,
  halloweenShopClosesIn: 'Toko tutup dalam:',
  // The first number is what can still be bought, not what has been bought. After 2 purchases from
  // a limit of 5 the call takes 3 and 5 and gives "Tersedia: 3/5".
  halloweenShopAvailable: (left, limit) => `Tersedia: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Konfirmasi pembelian',
  // The currency is an argument here, while the help text above names the event coin directly, so
  // the two can disagree if just one is changed. The asterisks enclose the item and the price, and
  // the currency stays outside them.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `Beli *${item}* seharga *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Ketuk untuk memasukkan jumlah',
  halloweenShopLimitReachedEvent: 'Kamu tidak bisa membeli item ini lagi',
  halloweenShopLimitReachedDaily: 'Batas harian tercapai. Balik lagi nanti, ya!',
  halloweenShopNotEnoughCurrency: 'Saldo tidak cukup',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Habisi lawan-lawanmu!',
  darkDuelVictory: 'Menang',
  darkDuelMatchOver: 'Pertandingan selesai',
  // The name is the victim's, because the player is the one who scored. The next entry has the
  // same shape with the roles reversed, so picking the wrong one turns a win into a death.
  darkDuelYouKilled: (name) => `Kamu membunuh ${name}`,
  // The name is the killer's, and the message is addressed to the player who was defeated.
  // Indonesian puts the name directly after the passive verb, so no word for "by" is missing.
  darkDuelYouWereKilled: (name) => `Kamu dibunuh ${name}`,
  // The weapon name comes first and the ammunition second: 'AK-47' and 30 give "Dapat: AK-47 + 30
  // peluru". Zero rounds would still be printed, which reads oddly for a weapon that needs no
  // ammunition.
  darkDuelWeaponReceived: (weapon, rounds) => `Dapat: ${weapon} + ${rounds} peluru`,
  // Describes a kill between two named players, the killer first. Nothing here replaces the
  // player's own name with the word for "you"; the two entries above serve for that.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} membunuh ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Balapan selesai. Kamu tersingkir',

  // Family war
  warLeaders: 'PAPAN ATAS',

  // Deliveries
  guaranaDelivery: 'Antar Guarana',
  mafia: 'Mafia:',
  time: 'Waktu:',
  details: 'Selengkapnya',
  materialsDelivery: 'Antar Material',
  deliveryStatus: 'Status:',
  materialsQuantity: 'Jumlah:',

  // Quest
  questWidgetCompleted: 'Selesai',

  // Banners
  promoBannerDetails: 'Ayo!',
  bannerSuperSaleBadge: 'SUPER DISKON',
  ftubStatusAvailable: 'TERSEDIA:',

  // Daily-reward subscription
  velnoDawnTitle: 'LANGGANAN VELNO DAWN',
  velnoDawnActivated: 'AKTIF',
  // Joined with the next two entries it forms one sentence about the gems received over the 28
  // days. By the information text below, those days bring 24 times 35 plus 4 times 75, or 1140,
  // for a player who collects daily, and 1240 with the 100 given at once. The caller decides which
  // total to show, and it should match that text.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'selama 28 hari langganan untuk',
  velnoDawnDurationPurpose: 'beli peti',
  velnoDawnPurchaseBonusTitle: 'LANGSUNG DAPAT SAAT MEMBELI',
  velnoDawnMultiplePurchases: 'Bisa dibeli berkali-kali',
  // The number still available comes first. The information text caps the active period at 168
  // days, which is six subscriptions of 28 days, so a player with two of them would see "Tersedia:
  // 4/6".
  velnoDawnAvailability: (left, max) => `Tersedia: ${left}/${max}`,
  velnoDawnBuy: 'BELI',
  velnoDawnFullAvailableLine1: 'Langganan baru tersedia',
  // The second half of a sentence split over two lines, hence the lower-case start. Together with
  // the line above, '3 hari' reads "Langganan baru tersedia dalam 3 hari"; alone it has no
  // subject.
  velnoDawnFullAvailableLine2: (time) => `dalam ${time}`,
  // Has no closing full stop, which distinguishes it from velnoDawnRewardDaysRemainingLine. With
  // several subscriptions stacked the number can exceed 28, and the text allows for that.
  velnoDawnDaysRemaining: (days) => `Sisa hari: ${days}`,
  // The duration must include its unit. The information text ties the daily reward to 05:00 server
  // time, so the countdown should run to that hour and not to midnight.
  velnoDawnNextReward: (time) => `Hadiah berikutnya dalam: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn adalah langganan 28 hari.\n\nDapatkan Velno Gems setiap hari selama 28 hari. Kamu langsung dapat 100 Velno Gems, lalu 35 VG dari Sabtu sampai Kamis dan 75 VG tiap Jumat.\n\nMasuk ke game setelah pukul 05:00 waktu server untuk menerima hadiah harian. Hari yang terlewat tidak mendapat hadiah.\n\nLangganan tidak diperpanjang otomatis. Masa aktif maksimalnya 168 hari. Velno Gems hanya bisa dipakai untuk membeli peti.',
  velnoDawnInfoOk: 'PAHAM!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'AKTIVASI LANGGANAN',
  // Takes the subscription name, the number active and the number that can still be activated. The
  // last two are not checked against each other: with the limit of six implied by the information
  // text, 2 active leaves 4.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Kamu akan mengaktifkan ${name}. Kamu punya ${active} langganan aktif dan bisa mengaktifkan ${left} lagi.`,
  velnoDawnConfirmationRules:
    'Hadiah harian hanya diberikan kalau kamu masuk ke game. Hari yang terlewat tidak mendapat hadiah.',
  // The bonus needs its unit, because the template adds just the full stop: '100 Velno Gems' gives
  // "Aktivasi ini memberimu 100 Velno Gems." The same figure stands as fixed wording in the
  // information text.
  velnoDawnConfirmationBonus: (bonus) => `Aktivasi ini memberimu ${bonus}.`,
  velnoDawnActivate: 'AKTIFKAN',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'HADIAH HARIAN LANGGANAN VELNO DAWN',
  // No currency is added, so the argument must contain it, as in '35 VG'. The two notices further
  // down do add VG themselves and take the bare number, so one prepared value cannot serve both.
  velnoDawnRewardCreditedLine: (amount) => `Kamu dapat: ${amount}.`,
  // Ends with a full stop, matching the credited line above it. The figure should be the days left
  // after today's reward has been counted, so that it agrees with the credit just announced.
  velnoDawnRewardDaysRemainingLine: (days) => `Sisa hari: ${days}.`,
  // Takes the balance after the reward was credited: 100 before and 35 received means 135. As in
  // the credited line, the currency has to be part of the argument.
  velnoDawnRewardBalanceLine: (balance) => `Saldomu sekarang: ${balance}`,
  velnoDawnGreat: 'MANTAP',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) => `Langganan Velno Dawn aktif! Kamu dapat ${amount} VG.`,
  // Adds VG itself, so it takes 35 and not '35 VG', which would print the unit twice. Ordinary
  // days bring 35 and Fridays 75 according to the information text; the amount is passed in, so
  // this sentence fits both.
  velnoDawnRewardReceived: (amount) =>
    `Hadiah harian Velno Dawn diterima. Kamu dapat ${amount} VG.`,
  shopPurchaseErrorGeneric: 'Pembelian gagal, coba lagi nanti',

  // First top-up bonus
  ftubTitle: 'Bonus Top Up Pertama',
  ftubSubtitleFree: 'AKSESORI GRATIS!',
  ftubTagline: 'Makin keren! Top up Velno Coins berapa pun dan pilih satu aksesori',
  ftubCtaTopUp: 'TOP UP',
  ftubCtaChoose: 'Pilih aksesori',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Aksesori gratis terbuka setelah kamu beli VC',
  ftubPopupHintAvailable: 'Pilih aksesori gratismu',
  ftubPopupCtaGetVc: 'Beli VC',
  ftubPopupCtaClaim: 'Ambil',
  // Tells the player that the accessory went to storage and not to the inventory, so it should
  // appear once it has been placed there. The single quotes set the name apart and remain in the
  // text.
  ftubActionLabelClaimed: (accessory) => `Aksesori '${accessory}' sudah masuk gudang`,
};
