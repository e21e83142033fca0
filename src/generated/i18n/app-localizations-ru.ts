/*
 * Holds the Russian text of the game interface as one object, from sign-in and file download to
 * the shop, the casino and seasonal events. Fixed phrases are plain strings; phrases with values
 * are small functions that build their text from the arguments on each call and keep no state.
 * Where a noun must agree with a number, the function hands the number and the possible wordings
 * to a plural picker set up for Russian. A few phrases that occur in several entries are
 * constants, read once while the object is built, so they have to stand above it. Markers such as
 * asterisks, tildes and accent tags are ordinary characters of the strings and must survive any
 * change of wording.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Binds the picker to Russian once, so the entries pass just a count and the wordings. For whole
 * numbers Russian uses one for 1, 21 and 101, few for 2 to 4 and 22 to 24, and many for 0, 5 to 20
 * and 25; other is left for fractions such as 1.5. The numbers 11 to 14 are many despite their
 * last digit. A table that mixes the forms up still compiles and simply shows bad grammar.
 */
const plural = pluralFor('ru');

/**
 * Shared by the queue title, the event tab and the event heading, so the three match. It is read
 * while the object literal is evaluated; declared below the object, it would throw a
 * ReferenceError on import.
 */
const darkDuel = 'Тёмная дуэль';
/**
 * Feeds the same three kinds of entry as the constant above. Replacing it with a literal in just
 * one of them would let a player queue for an event whose name differs from the one on its tab.
 */
const hellRace = 'Адская гонка';
/**
 * Closing line of six event entries. It names no event, which is what lets all six share it;
 * wording that fits a single event belongs in that event's own entry.
 */
const eventFinished = 'Было весело! Повторим в следующем году';

/**
 * The Messages annotation does two jobs. It makes the compiler reject an unknown key or a missing
 * required one, so a key is added or removed in the type and here together. It also gives the
 * arrow functions their parameter types, which is why none are written. Arguments are matched by
 * position, not by name: swapping two parameters of the same type, such as min and max, compiles
 * and shows the numbers the wrong way round.
 */
export const ru: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Произошла ошибка',
  networkErrorMessageServiceUnavailable: 'Сервис временно недоступен, попробуйте позже',
  networkErrorMessageDataFormat: 'Ошибка чтения данных',
  networkErrorMessageCertificate: 'Ошибка SSL-сертификата',
  networkErrorMessageConnection: 'Проблемы с подключением',
  errorMessageAuth: 'Ошибка авторизации',
  facebookLoginNoAccessToken:
    'Не удалось войти через Facebook: токен доступа не получен. Попробуйте ещё раз.',
  facebookLoginNotAvailable: 'Вход через Facebook недоступен на этом устройстве.',
  facebookLoginOperationInProgress: 'Вход через Facebook уже выполняется. Подождите.',
  facebookLoginError:
    'Не удалось войти через Facebook. Попробуйте ещё раз или выберите другой способ входа.',
  googleSignInGenericError:
    'При входе через Google что-то пошло не так. Попробуйте ещё раз или выберите другой способ входа.',
  googleSignInNetworkError:
    'Не удалось войти через Google из-за проблем с сетью. Проверьте подключение к интернету и попробуйте ещё раз.',
  googleNoIdTokenError:
    'Вход через Google не завершён. Попробуйте ещё раз или выберите другой способ входа.',
  googleUserMismatchError:
    'Раньше вы входили с другим аккаунтом Google. Войдите с прежним аккаунтом или выберите другой способ входа.',
  googleUiUnavailableError:
    'Не удалось открыть экран входа через Google. Перезапустите приложение и попробуйте ещё раз.',
  googleClientConfigError:
    'Вход через Google временно недоступен из-за ошибки настройки. Попробуйте позже или выберите другой способ входа.',
  errorMessageAlreadyExist: 'Персонаж с таким именем уже есть на этом сервере',
  errorMessageBanned:
    'Похоже, ваш аккаунт заблокирован за несоблюдение требований безопасности. Доступ ограничен, чтобы защитить данные и обеспечить стабильную работу приложения. Выполните рекомендованные действия или обратитесь к специалистам',
  errorMessageEmailRequired:
    'Этот способ доступен, только если к аккаунту Facebook привязана почта. Добавьте её в настройках Facebook или войдите другим способом',

  // Words shared by many dialogs
  errorOccurred: 'Произошла ошибка',
  confirmAction: 'ОК',
  retry: 'Повторить',
  retryAction: 'Повторить',
  tryAgain: 'Попробовать снова',
  later: 'Позже',
  update: 'Обновить',
  closeApp: 'Закрыть приложение',
  loading: 'Загрузка…',
  done: 'Готово',

  // Splash
  splashStatusCompatibilityCheck: 'Проверка совместимости...',
  splashStatusResourcesSetup: 'Настройка ресурсов...',
  splashStatusPermissionsCheck: 'Проверка разрешений...',
  splashStatusUpdatesCheck: 'Проверка обновлений...',
  appUpdateDownloading: 'Загрузка обновления приложения',
  downloadCompleted: 'Загружено',
  gameLoading: 'Загрузка игры',
  apkValidationError: 'Не удалось проверить файл APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno никогда не спит',
  splashNotificationPermissionDescription:
    'Включите уведомления, чтобы не пропустить важные события!',
  splashNotificationPermissionTurnOn: 'Включить',

  // Application update
  newVersionAvailable: 'Доступна новая версия',
  newVersionDesc: 'Рекомендуем обновить приложение: вас ждут новые возможности и улучшения.',
  updateRequired: 'Требуется обновление',
  updateRequiredDesc: 'Версия приложения устарела. Чтобы продолжить, установите последнюю версию.',
  errorUpdateInstall: 'Ошибка установки обновления',
  updateManually: 'Обновить вручную',

  // Not enough storage
  insufficientStorageTitle: 'Недостаточно места',
  // Neither size gets a unit here, so the caller supplies finished text: «2 ГБ» and «500 МБ» give
  // «Требуется: 2 ГБ» and, on a second line, «Доступно: 500 МБ». The line break belongs to the
  // message.
  insufficientStorageDescription: (required, available) =>
    `Требуется: ${required}\nДоступно: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Выберите версию APK',
  apkVersionSelectFetchError: 'При получении списка сборок произошла ошибка.\nПовторить попытку?',

  // Main screen
  accountVerification: 'Проверка аккаунта…',
  fileVerificationProcess: 'Проверка файлов…',
  gameStart: 'ИГРАТЬ',
  accountSwitch: 'Сменить аккаунт',
  maintenanceBanner: 'Идёт обновление игры',
  uid: 'UID',
  uidCopiedToBuffer: 'UID скопирован',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Вход недоступен',
  gameAccessDeniedDefault: 'Вход временно недоступен',
  gameIntegrityError: 'Ошибка целостности игры',
  gameIntegrityErrorDescription:
    'Обнаружено изменение файлов игры. В целях безопасности игра будет закрыта.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Не хватает: ${currency}`,
  // The currency stands after a colon, so its name can stay in the nominative: «Реалы» gives
  // «Перейти к пополнению: Реалы?». Working it into the sentence, as in «пополнению реалов», would
  // need a declined form that the argument does not carry.
  shopInsufficientFundsDescription: (currency) => `Перейти к пополнению: ${currency}?`,
  shopInsufficientFundsAction: 'Перейти',
  // The third value comes right after «пополнению», so it has to fit there grammatically, while
  // the currency stands after a colon and needs no declension. Asterisks and tildes wrap the first
  // two values in pairs: «Реалы» and 50 give *Реалы* (~50~). A value that itself contained one of
  // these signs would upset the pairing.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Для этой покупки не хватает: *${currency}* (~${amount}~). Перейти к пополнению ${topUp}?`,

  // Text fields and load errors
  clearButtonTooltip: 'Очистить',
  dialogTextFieldHint: 'Введите текст...',
  dataLoadError: 'Не удалось загрузить данные',

  // Sign-in
  googleLogin: 'Войти через Google',
  facebookLogin: 'Войти через Facebook',
  guestLogin: 'Войти как гость',
  termsConfirmation: 'Я принимаю:',
  licenseAgreement: 'Лицензионное соглашение',
  privacyPolicy: 'Политика конфиденциальности',
  acceptTermsRequired: 'Перед входом примите лицензионное соглашение и политику конфиденциальности',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Нужен аккаунт Google',
  googleNoCredentialDescription:
    'Чтобы войти через Google, добавьте на устройство аккаунт Google и включите в его настройках «Запросы на вход». Проверить это можно в настройках.',
  googleNoCredentialOpenSettings: 'Открыть настройки',
  googlePlayServicesTitle: 'Обновите Сервисы Google Play',
  googlePlayServicesDescription:
    'Для входа через Google приложению нужны Сервисы Google Play. Обновите их и попробуйте ещё раз.',
  googlePlayServicesUpdateAction: 'Обновить',

  // Server choice
  serverSelection: 'Выберите сервер',
  currentServer: 'Текущий сервер',
  chooseServer: 'Выбрать сервер',
  noCharacterOnThisServer: 'На этом сервере у вас ещё нет персонажа',
  characterOnServer: 'Персонаж на сервере',
  name: 'Имя',
  property: 'Имущество',
  realEstate: 'Недвижимость',
  auto: 'Транспорт',

  // Main server
  mainServer: 'Основной сервер',
  primaryServerDescription:
    'Сюда начисляются ежедневные награды. Отсюда приходят уведомления о событиях игры',
  primaryServerCharacterRequirement: 'Чтобы сделать сервер основным, создайте на нём персонажа',
  primaryServerAutoAssignedTooltip:
    'Ваш текущий сервер автоматически стал основным. На него будут начисляться ежедневные награды, с него будут приходить уведомления о событиях в игре.\n\n  Основной сервер можно сменить вручную.',

  // Server list
  serverMaintenance: 'Технические работы',
  serverListLoading: 'Загрузка серверов…',

  // Character creation
  characterCreation: 'Создание персонажа',
  characterDataTitle: 'Данные персонажа',
  characterFirstNamePlaceholder: 'Введите имя',
  characterLastNamePlaceholder: 'Введите фамилию',
  characterCreateAction: 'Создать',
  characterNameGeneration: 'Подбираем имя персонажа…',
  characterCreationProcess: 'Создаём персонажа…',
  characterNameInvalidNotification: 'Введите корректные имя и фамилию',

  // Name rules
  characterNameRuleCharacters: 'Допустимые символы: [A-Z] [a-z];',
  // The noun is fixed as «символов», the form that follows upper limits like 20 or 24, so no
  // plural lookup takes place. It agrees with max, the number next to it, and min has no influence
  // on it.
  characterNameRuleLength: (min, max) => `От ${min} до ${max} символов;`,
  // After «до» the noun is in the genitive, so two wordings cover whole limits: 21 takes
  // «символа», while 20, 22 and 25 all take «символов», the text in other. That is why few has no
  // wording of its own, unlike in plain counts, where 22 would take «символа».
  characterNameRuleTotalLength: (max) =>
    plural(max, {
      one: `Имя + фамилия: до ${max} символа;`,
      other: `Имя + фамилия: до ${max} символов;`,
    }),
  characterNameRuleNoDigits: 'Цифры не допускаются',
  characterNameRuleNotEmpty: 'Поле не может быть пустым',

  // Tutorial offer
  gameStartTutorialTitle: 'Пройти обучение',
  gameStartTutorialDescription:
    'Освойте основы жизни в Velno: движение, транспорт, инвентарь и первые способы заработка. Это займёт всего пару минут.',
  gameStartTutorialAction: 'Пройти обучение',
  gameStartUpdatedTutorialTitle: 'Обучение обновлено',
  gameStartUpdatedTutorialDescription:
    'Мы обновили обучение: теперь оно интереснее и полезнее. Хотите освежить основы?',
  gameStartResumeTutorialTitle: 'Продолжить обучение?',
  gameStartResumeTutorialDescription:
    'Вы не закончили обучение. Продолжите с того места, где остановились.',
  gameStartResumeTutorialAction: 'Продолжить',
  gameStartSkipTutorialAction: 'Пропустить',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Загрузка файлов: ${percent}%`,
  fetchingFileHashes: 'Получаем список файлов…',
  // The percent sign is added here, so the argument is a bare number on a scale of 100: 42 gives
  // «42%», whereas 0.42 would show as «0.42%». Nothing is rounded, so a long decimal would be
  // printed in full.
  verifyingFilesProgress: (percent) => `Проверка файлов: ${percent}%`,
  // Unlike the percent entries nearby, this one adds no sign after the value, so the progress text
  // must already carry its percent sign or units.
  downloadingFilesStatus: (progress) => `Загрузка файлов: ${progress}`,
  // Expects three finished texts with units: «120 МБ», «1,5 ГБ» and «8 МБ/с» give «120 МБ из 1,5
  // ГБ (8 МБ/с)». The brackets are printed in any case, so a speed that is not known yet needs
  // some text of its own.
  downloadProgress: (downloaded, total, speed) => `${downloaded} из ${total} (${speed})`,
  almostReady: 'Почти готово…',
  extendedLoadingInfo:
    'Долгая загрузка бывает только при первом запуске и крупных обновлениях. Дальше будет быстрее.',

  // Selling points shown while downloading
  loadingUsp1: 'От скромного уличного работяги до бизнес-магната: напишите свою историю успеха!',
  loadingUsp2:
    'Заключайте сильные союзы или соберите свою банду. В Velno верность — главное оружие.',
  loadingUsp3: 'Покажите свой стиль! Настройте всё: от внешности персонажа до дисков на суперкаре.',
  loadingUsp4:
    'Безумные погони и стычки с высокими ставками. Velno никогда не спит, и скучать здесь некогда!',
  loadingUsp5:
    'Выберите свой путь: следите за порядком в полиции, спасайте жизни в больнице или правьте преступным миром.',
  loadingUsp6:
    'Постройте свою империю! Купите роскошные дома и заполните гараж самыми быстрыми машинами.',
  loadingUsp7: 'Исследуйте огромный яркий открытый мир со своей душой и своей энергией!',
  loadingUsp8:
    'Заводите друзей, договаривайтесь о сделках и бросайте вызов соперникам в голосовом чате.',

  // Download notification
  downloadNotificationTitle: 'Загрузка файлов игры',

  // Download errors
  fileListFetchError: 'При получении списка файлов произошла ошибка.\nПовторить попытку?',
  downloadError: 'При загрузке произошла ошибка.\n Загрузить файлы обновления?',
  verificationError: 'При проверке файлов произошла ошибка.\nПовторить попытку?',
  downloadInsufficientStorageError:
    'На устройстве недостаточно места. Освободите его и попробуйте ещё раз.',
  cacheCleanupError: 'Не удалось подготовить файлы игры.\nПовторить попытку?',
  cacheValidationError:
    'Файлы игры не прошли проверку. Попробуйте ещё раз — мы загрузим последнюю версию.',
  cacheValidationRestartHint: 'Если ошибка повторится, перезапустите приложение.',
  // Putting the counts after a colon frees «файлы» from agreeing with them: «1 из 40» and «5 из
  // 40» read equally well without a plural lookup. The failed count comes first, then the total.
  downloadFailedFiles: (failed, total) => `Не удалось загрузить файлы: ${failed} из ${total}`,
  // Noun and verb both change with the count, so each wording is a whole sentence: 1 and 21 give
  // «файл не прошёл», 3 gives «файла не прошли», 5 and 11 give «файлов не прошли». The wording in
  // other repeats few because a fraction also takes the genitive singular. The printed number is
  // the same one that picks the form; rounding only one of them could make the two disagree.
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} файл не прошёл проверку`,
      few: `${count} файла не прошли проверку`,
      many: `${count} файлов не прошли проверку`,
      other: `${count} файла не прошли проверку`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Покупка временно недоступна, попробуйте позже',
  gpsActivated: 'GPS\nВКЛЮЧЁН',
  greenZone: 'ЗЕЛЁНАЯ\nЗОНА',
  actionPromptLine1: 'Нажмите',
  actionPromptLine2: 'для действий',

  // Actions menu
  actions: 'Действия',
  store: 'Магазин',
  inventory: 'Инвентарь',
  navigator: 'Навигатор',
  animations: 'Анимации',
  family: 'Семья',
  playersList: 'Игроки',
  report: 'Жалоба',
  promocode: 'Промокод',
  openSettings: 'Открыть настройки',
  termsOfService: 'Условия использования',
  removeAccount: 'Удалить аккаунт',

  // Chat
  chatMessagePlaceholder: 'Ваше сообщение…',

  // Saved phrases
  binder: 'Шаблоны сообщений',
  binderDescription:
    'Нажмите «Добавить», чтобы создать шаблон. Чтобы удалить сообщение, удерживайте его. Чтобы выбрать цвет, смахните сообщение вправо.',
  binderAdd: 'Добавить +',
  removed: 'Удалено',
  binderNewTemplateTitle: 'Новый шаблон',
  binderInputDescription: 'Можно отправить сразу несколько сообщений\nРазделяйте их знаком «;»',
  binderInputPlaceholder: 'Ваш текст…',
  chooseColor: 'Выберите цвет',
  choose: 'Выбрать',

  // Player list
  searchPlayer: 'Поиск игрока',
  id: 'ID',
  nickname: 'Никнейм',
  level: 'Уровень',
  ping: 'Пинг',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Осталось: ${minutes} мин ${seconds} с`,
  // Longer counterpart of the minutes-and-seconds entry above. The caller chooses between them and
  // splits the time: 90 minutes must arrive as 1 and 30, since 0 and 90 would print «0 ч 90 мин».
  // The abbreviations «ч» and «мин» do not change with the number, so no plural forms are needed.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Осталось: ${hours} ч ${minutes} мин`,

  // Event queue
  eventQueueTitle: 'Очередь на событие',
  // The title is an argument, so one entry serves different queues. Joined comes before capacity:
  // 3 and 10 with the dark duel title give «Тёмная дуэль: 3/10».
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Карта',

  // Rate us
  rateUsThanksForPlaying: 'Спасибо, что играете',
  rateUsLikeTheGame: 'Нравится игра?\nПоставьте нам оценку!',
  rateUsButton: 'ОЦЕНИТЬ',

  // Death screen
  deathUnconsciousTitle: 'Без сознания',
  deathUnconsciousCritical: 'Вы получили критический урон\nВас доставят в больницу',
  deathUnconsciousAmbulanceMissed:
    'Медики не успели на ваш вызов.\nВас бесплатно доставят в больницу',
  deathInfoCriticalWound:
    'Вы получили *критическое ранение*\nВызовите скорую или отправляйтесь в больницу',
  deathInfoAmbulanceCalled: '*Вы вызвали скорую.* Если медики не успеют, вы отправитесь в больницу',
  deathActionCallAmbulance: 'Вызвать скорую',
  deathActionHospital: 'В больницу',
  deathRespawnAvailableIn: 'Доступно через:',
  // The countdown follows «через» as ready text, for example «0:45» or «45 с». A bare number would
  // leave the player guessing the unit.
  deathHospitalLockedToast: (countdown) => `Отправиться в больницу можно будет через ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'О медицинской помощи',
  deathInfoPopupAction: 'Понятно!',
  deathInfoPopupIntro: 'Вы тяжело ранены и не можете двигаться.\nУ вас есть два варианта:',
  deathInfoPopupAmbulanceTitle: 'Вызвать скорую:',
  deathInfoPopupAmbulanceSignal: 'Бригада медиков получит ваш сигнал.',
  deathInfoPopupAmbulanceTimeout:
    'Если врачи не помогут вам за *5 минут*, вас бесплатно доставят в больницу на лечение.',
  deathInfoPopupHospitalTitle: 'Отправиться в больницу:',
  deathInfoPopupHospitalSurrender: 'Можно не ждать врачей и сдаться.',
  deathInfoPopupHospitalTransfer:
    'Через *1 минуту* вас доставят в больницу за ~50R$~, и вы начнёте восстанавливаться.',

  // Spawn selection
  spawnTitle: 'Выберите место появления',
  spawnLocationLastPosition: 'Место выхода',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Вокзал',
  spawnLocationHouse: 'Дом',
  spawnLocationHotel: 'Отель',
  spawnLocationFamilyHouse: 'Дом семьи',
  spawnLocationOrgBase: 'База организации',
  spawnRequirementLastPosition: 'Прошло больше 15 минут',
  spawnRequirementHouse: 'Нужна своя недвижимость',
  spawnRequirementHotel: 'Нужно снять номер в отеле',
  spawnRequirementFamilyHouse: 'Нужно состоять в семье',
  spawnRequirementOrgBase: 'Нужно состоять в организации',
  spawnButtonConfirm: 'Подтвердить',

  // Tutorial character
  ftueDemoCharacterName: 'Ману',
  ftueManuWelcomeMessage:
    'Привет! Ну что, новый город — новая жизнь? Добро пожаловать в Velno! Не верится, что мы наконец встретимся лично!',

  // Tutorial cards
  ftueDemoSpotlight: 'Нажмите на подсвеченную кнопку',
  ftueMovementHint: 'Используйте область слева,\n<accent>чтобы двигаться</accent>',
  ftueDemoHighlightOval: 'Овальный указатель охватывает область побольше',
  ftueCameraRotationHint: 'Используйте область справа, <accent>чтобы вращать камеру</accent>',
  ftueRunAndJumpHint:
    'Удерживайте, чтобы <accent>ускориться</accent>, нажмите дважды, чтобы <accent>прыгнуть</accent>',
  ftueScooterAccelerationHint: 'Нажмите, чтобы <accent>ускориться</accent>',
  ftueScooterBrakeHint:
    'Нажмите, чтобы <accent>затормозить</accent> или <accent>сдать назад</accent>',
  ftueVehicleExitHint: 'Нажмите, чтобы <accent>выйти из транспорта</accent>',
  ftueDemoTipCard: 'Карточка подсказки растёт в высоту, чтобы вместить длинный текст',
  ftueDemoCharacterMessage: 'Привет! Вот так я и проведу тебя по городу.',
  ftueQuestWidgetHint: 'Здесь показана ваша <accent>текущая цель</accent>',
  ftuePhoneNavigatorHint: 'Откройте <accent>навигатор</accent> в телефоне',
  ftueNavigatorRouteHint: '<accent>Постройте маршрут</accent> в навигаторе',
  ftueShopOpenHint: 'Откройте <accent>магазин</accent>',
  ftueFreeCaseShopOpenHint: 'В магазине вас ждёт бесплатный кейс!',
  ftueCasesSectionHint: 'Перейдите в раздел <accent>«Кейсы»</accent>',
  ftueCaseOpenHint: 'Нажмите, чтобы открыть <accent>кейс</accent>',
  ftueCaseStorageHint: 'Награды лежат в <accent>хранилище</accent>',
  ftueVehicleRepairHint: 'Нажмите, чтобы <accent>взаимодействовать с транспортом</accent>',
  ftueHealthBarHint: 'Это ваш <accent>индикатор здоровья</accent>',
  ftueSatietyBarHint:
    'Это ваш <accent>индикатор сытости</accent>. Когда он упадёт до 0, вы начнёте терять <accent>здоровье</accent>',
  ftueInventoryOpenHint: 'Откройте <accent>инвентарь</accent>',
  ftueInventoryItemSelectHint: 'Выберите <accent>предмет</accent>',
  ftueInventoryItemUseHint: 'Используйте <accent>предмет</accent>',
  ftueCarDealerSelectHint: 'Выберите <accent>машину</accent>',
  ftueCarDealerColorHint: 'Нажмите, чтобы <accent>выбрать цвет</accent>',
  ftueCarDealerBuyHint: 'Нажмите, когда будете готовы <accent>купить транспорт</accent>',
  ftueCrouchHint: 'Нажмите дважды, чтобы <accent>присесть</accent> или <accent>встать</accent>',
  ftueGreenZoneHint: 'В <accent>зелёной зоне</accent> игроки не наносят друг другу урон.',
  ftueChatHint: '<accent>Чат</accent> для общения с другими игроками',
  ftueVoiceChatHint: '<accent>Голосовой чат</accent> с игроками поблизости.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Окно обучения',
  ftueDemoPopupBody: 'Панель поверх затемнённого экрана',

  // Jump and run
  ftueJumpRunTitle: 'ПРЫЖКИ И БЕГ',
  ftueJumpRunDoubleTap: 'Нажмите кнопку дважды, чтобы <accent>прыгнуть</accent>',
  ftueJumpRunHold: 'Удерживайте кнопку, чтобы <accent>побежать</accent>',
  ftueJumpRunEnergy:
    'Бег расходует энергию. Когда индикатор заполнится, остановитесь и отдохните. После отдыха можно бежать снова.',
  ftueJumpRunAction: 'ПОНЯТНО!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'ПОЗДРАВЛЯЕМ!',
  ftueDailyCaseRewardSubtitle: 'ВЫ ПРОШЛИ ОБУЧЕНИЕ, И ВАС ЖДЁТ НАГРАДА!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'ЗАБРАТЬ',

  // Tutorial videos
  ftueSkip: 'ПРОПУСТИТЬ',
  ftueCinematicOutroLine1: 'Дорогу ведь найдёшь?',
  ftueCinematicOutroLine2: 'Не потеряйся!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Пропустить обучение?',
  ftueSkipConfirmDescription:
    'Вы сможете вернуться и продолжить обучение позже. Нужное задание появится в меню заданий.',
  ftueSkipConfirmDescriptionHighlight: 'меню заданий',
  ftueSkipConfirmAction: 'Пропустить',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Награды дня',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Транспорт',
  menuSectionContacts: 'Контакты',
  menuSectionMessages: 'Сообщения',
  menuSectionOrganization: 'Организация',
  menuSectionTruckerOrders: 'Дальнобой',
  menuSectionCarTheft: 'Угон авто',
  menuSectionPlayersList: 'Игроки',
  menuSectionPromo: 'Промо',
  support: 'Поддержка',
  settings: 'НАСТРОЙКИ',

  // Wallet
  menuWalletTitle: 'Кошелёк',
  menuWalletChipsInfoTitle: 'Фишки',
  menuWalletChipsInfoDescription:
    'Валюта, которую можно купить в игорном доме «Фортуна». Нужна для участия в играх. Обменивается на реалы',
  goToCasino: 'В казино',

  // Level card
  menuLevelCardTitle: (level) => `Уровень: ${level}`,
  // The unit is attached to the second number without a space: 250 and 1000 give «250/1000EXP».
  // Nothing caps the first value, so experience above the requirement is shown as it comes.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Пропустить обучение',
  hardTutorialActionUnavailable: 'Станет доступно позже',

  // Settings
  controls: 'Управление',
  game: 'Игра',
  audio: 'Звук',
  display: 'Экран',
  settingsAccountSection: 'Аккаунт',
  restoreDefaults: 'СБРОСИТЬ НАСТРОЙКИ',

  // Settings: controls
  changeButtonPosition: 'РАСПОЛОЖЕНИЕ КНОПОК',
  touchSteering: 'СЕНСОРНОЕ УПРАВЛЕНИЕ',
  analogSensitivity: 'ЧУВСТВИТЕЛЬНОСТЬ СТИКА',
  invertLook: 'ИНВЕРСИЯ КАМЕРЫ',
  analogBikeSteering: 'СТИК ДЛЯ МОТОЦИКЛА',
  autoClimb: 'АВТОПОДЪЁМ',
  change: 'ИЗМЕНИТЬ',

  // Settings: game
  targetingMode: 'РЕЖИМ ПРИЦЕЛИВАНИЯ',
  vehicleCameraHeight: 'ВЫСОТА КАМЕРЫ В ТРАНСПОРТЕ',
  maxFrameRate: 'МАКС. ЧАСТОТА КАДРОВ',

  // Settings: audio
  sfx: 'SFX',
  music: 'Музыка',

  // Settings: display
  brightness: 'ЯРКОСТЬ',
  visualEffects: 'ВИЗУАЛЬНЫЕ ЭФФЕКТЫ',
  resolution: 'РАЗРЕШЕНИЕ',
  drawDistance: 'ДАЛЬНОСТЬ ПРОРИСОВКИ',
  shadows: 'ТЕНИ',
  carReflections: 'ОТРАЖЕНИЯ НА МАШИНАХ',

  // Settings: value chips
  analogue: 'Стик',
  buttons: 'Кнопки',
  low: 'Низко',
  medium: 'Средне',
  high: 'Высоко',
  maximum: 'Максимум',
  off: 'ВЫКЛ.',
  classic: 'Классика',
  additional: 'Дополнительно',
  detailed: 'Детально',
  autopilot: 'Автопилот',
  free: 'Свободно',

  // Settings: account
  settingsAccountUid: (accountId) => `Аккаунт: ${accountId}`,
  settingsAccountDeleteAction: 'Удалить',
  settingsAccountLearnAction: 'Читать',
  settingsAccountWriteAction: 'Написать',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Формат: Name_Surname',
  shopInputRuleLatinLetters: 'Только латинские буквы',
  shopInputRuleMaxLength: (max) => `Максимальная длина — ${max} символов`,
  shopInputRuleUnderscoreSpecial: 'Обязательный символ: «_»',
  shopInputRuleNoDigits: 'Цифры не допускаются',
  // The noun agrees with the number beside it, so only max matters for its form: 3 and 20 give
  // «Длина от 3 до 20 символов». The form is fixed and suits limits that take the genitive plural.
  shopInputRuleLengthCharsRange: (min, max) => `Длина от ${min} до ${max} символов`,
  shopInputRuleDigitsOnly: 'Только цифры',
  // Says «цифр» where the range rule above says «символов», for fields that accept digits alone. A
  // change to the sentence pattern has to be made in both entries to keep the list of rules
  // uniform.
  shopInputRuleLengthDigitsRange: (min, max) => `Длина от ${min} до ${max} цифр`,
  shopInputRuleNotStartWithZero: 'Не может начинаться с 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Купите дополнительный слот для транспорта.',
  shopSlotAutoBulletUnlimited: 'Количество слотов не ограничено.',
  shopSlotAutoBulletMaxPerPurchase: (max) => `Максимум слотов за одну покупку: ${max}.`,
  // There is no many wording here: the genitive plural «слотов», needed for 0, 5 and 11, is held
  // by other. So 1 takes «слот», 3 takes «слота» and 5 takes «слотов». In entries that do list
  // many, other holds the fraction form instead, so the two patterns must not be mixed when an
  // entry is copied.
  shopSlotAutoBulletOwned: (count) =>
    plural(count, {
      one: `У вас ${count} слот.`,
      few: `У вас ${count} слота.`,
      other: `У вас ${count} слотов.`,
    }),
  shopSlotBusinessTitle: 'Купите слот для бизнеса.',
  // Owned comes first, so two slots out of five show as 2/5. The transport text above gives no
  // maximum, because those slots are described to the player as unlimited.
  shopSlotBusinessBulletOwned: (owned, max) => `У вас есть: ${owned}/${max}`,
  // Takes the remaining number itself and subtracts nothing: with 2 of 5 slots owned the caller
  // passes 3. Zero is printed like any other number, so leaving the line out at the limit is up to
  // the caller.
  shopSlotBusinessBulletCanBuy: (count) => `Можно купить ещё: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Хотите купить этот транспорт?',
  shopDefaultDescriptionSkin: 'Хотите купить этот скин?',
  shopDefaultDescriptionAccessory: 'Хотите купить этот аксессуар?',
  shopPurchaseCloseButton: 'Закрыть',

  // Purchase confirmation
  shopConfirmTitle: 'Подтверждение покупки',
  // Adjective and noun do not change in step. 1 takes «дополнительный слот», 2 takes
  // «дополнительных слота», a plural adjective beside a singular noun, and 5 takes «дополнительных
  // слотов», the text in other. Changing either word means checking it in each of the three
  // wordings.
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      one: `Купить ${count} дополнительный слот для бизнеса?`,
      few: `Купить ${count} дополнительных слота для бизнеса?`,
      other: `Купить ${count} дополнительных слотов для бизнеса?`,
    }),
  // Follows the same three forms as the business entry above, with other again holding the
  // genitive plural. Each wording is a full sentence, so a change to the shared part has to be
  // repeated in six templates across the two entries.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      one: `Купить ${count} дополнительный слот для транспорта?`,
      few: `Купить ${count} дополнительных слота для транспорта?`,
      other: `Купить ${count} дополнительных слотов для транспорта?`,
    }),
  shopConfirmGender: 'Сменить пол? Внешность персонажа станет стандартной.',
  // The new name follows «на» without being declined, so the sentence holds for names in any
  // script. The question mark comes straight after it, so the name should arrive without trailing
  // spaces.
  shopConfirmFamilyName: (name) => `Сменить название семьи на ${name}?`,
  shopConfirmNickname: (name) => `Сменить никнейм на ${name}?`,
  shopConfirmSimCard: (number) => `Сменить номер SIM-карты на ${number}?`,
  // The name is the direct object of «Купить». A name in Latin letters works unchanged, while a
  // Russian feminine one would have to arrive in the accusative.
  shopConfirmVip: (name) => `Купить ${name}?`,
  freePrice: 'Бесплатно',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Сервис временно недоступен, попробуйте позже',
  shopPurchaseErrorSlotsMax: 'Вы купили максимальное количество слотов.',
  shopPurchaseErrorPurchaseInProgress: 'Покупка уже выполняется. Подождите.',
  shopPurchaseErrorNicknameInvalid: 'Никнейм не соответствует правилам.',
  shopPurchaseErrorFamilyNameInvalid: 'Название семьи не соответствует правилам.',
  shopPurchaseErrorCantChangeFamilyName: 'Вы не состоите в семье или не являетесь её лидером.',
  shopPurchaseErrorSimCardInvalid: 'Номер SIM-карты не соответствует правилам.',
  shopPurchaseErrorSkuNotFound: 'Товар не найден',
  shopPurchaseErrorInsufficientFunds: 'Недостаточно средств для покупки.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Покупка прошла успешно',
  shopPurchaseSuccessOffer: (title) => `Вы купили ''${title}''! Предметы добавлены в инвентарь.`,
  // The quantity stands in brackets after «реалы», so 1 and 500 both fit without plural forms.
  // Price and currency are separate arguments joined by a space; a price that already carried its
  // currency sign would show it twice.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Вы купили реалы (${quantity}) за ''${price} ${currency}''!`,
  // Both values describe what was received: the quantity, then the name of its unit. In the entry
  // above the last argument is the currency paid with, so the two calls differ in meaning although
  // both end in a currency.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `Вы купили ''${quantity} ${currency}''!`,
  // Paired with the storage entry that follows. The text states where the vehicle went, and
  // neither function checks it, so the caller must know the outcome before choosing one.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Вы купили ${title}! Транспорт добавлен в инвентарь.`,
  // For a purchase that succeeded while no transport slot was free. It opens by confirming the
  // purchase, so it does not suit a purchase that was refused for lack of slots.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Вы купили ${title}! Не хватает слотов для транспорта, он отправлен в хранилище`,
  // The impersonal «Куплено и добавлено» with the title at the end needs no agreement with the
  // item's gender, so it fits a skin as well as an accessory. The two entries below say
  // «Аксессуар» outright and suit accessories only.
  shopPurchaseSuccessSkinsAccessories: (title) => `Куплено и добавлено в инвентарь: «${title}»`,
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Вы купили ${title}! Аксессуар добавлен в инвентарь.`,
  // Reports two facts, that the item was bought and that it went to storage because the inventory
  // is full. Without the second one the player would look for it in the wrong place.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Вы купили ${title}, но в инвентаре нет места. Аксессуар отправлен в хранилище`,
  shopPurchaseSuccessVip: (title) => `Поздравляем! Вы купили ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Вы получили дополнительные слоты для бизнеса.',
  shopPurchaseSuccessCarSlot: 'Вы получили дополнительные слоты для транспорта.',
  shopPurchaseSuccessGender: 'Пол персонажа изменён',
  // The new value stands after a colon, so a name of any gender or script fits without declension.
  // The nickname and SIM card entries below use the same pattern.
  shopPurchaseSuccessFamilyName: (name) => `Новое название семьи: ${name}`,
  shopPurchaseSuccessNickname: (name) => `Ваш новый никнейм: ${name}`,
  shopPurchaseSuccessSimCard: (number) => `Ваш новый номер SIM-карты: ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Покупка может быть зачислена с задержкой до 5 минут',

  // Purchase overlays
  shopPurchaseLoadingText: 'Обработка покупки...',
  shopRefreshLoadingText: 'Обновление магазина...',
  pleaseWait: 'Подождите …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Покупка Velno Gems',
  shopGemsPurchaseDescription:
    'Вы обменяете Velno Coins на Velno Gems. Введите в поле ниже *количество Velno Coins*, которое хотите обменять на Velno Gems.',
  // The rate is how many gems one coin gives, not the reverse: 10 shows as «1 VC=10VG». Passing
  // coins per gem would display the exchange upside down.
  shopGemsPurchaseRate: (rate) => `Курс: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Продолжить',
  shopGemsPurchaseInvalidAmount: 'Введите корректное количество',
  shopGemsPurchaseConfirmTitle: 'Подтверждение покупки',
  // Coins are given away and gems received, in that order: 5 and 50 give «Вы обменяете 5 Velno
  // Coins на 50 Velno Gems. Купить?». The Latin currency names are not declined, so no plural
  // forms are needed. The function does not convert, so both sums have to match the rate shown by
  // the entry above.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Вы обменяете ${coins} Velno Coins на ${gems} Velno Gems. Купить?`,
  shopGemsPurchaseSuccess: (gems) => `Вы купили ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Недостаточно Velno Gems',
  // One answer covers two steps, the exchange and the opening of the case, so the action behind
  // the confirmation has to do both. Coins is the sum to give and gems the sum that it yields, in
  // the same order as in the exchange dialog.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Для покупки не хватает Velno Gems! Обменять ${coins} Velno Coins на ${gems} Velno Gems и открыть кейс?`,

  // Web checkout
  payment: 'Оплата',

  // Sign-in on the website
  aghanimAuthProcessing: 'Подтверждаем вход на сайте…',
  aghanimAuthConfirmed: 'Вход на сайте подтверждён',
  aghanimAuthLoginRequired: 'Войдите в игру, чтобы подтвердить вход на сайте',
  aghanimAuthServerRequired: 'Выберите сервер в игре и отсканируйте QR-код ещё раз',
  aghanimAuthExpired: 'Ссылка для входа устарела. Отсканируйте QR-код на сайте ещё раз',
  aghanimAuthRejected: 'Вход на сайте недоступен для этого аккаунта',
  aghanimAuthFailed: 'Не удалось подтвердить вход на сайте',
  aghanimAuthRetry: 'Повторить',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Пыль',
  currencyCasinoChips: 'Фишки казино',
  currencyHalloween: 'Тыквы',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Главная',
  shopNavCases: 'Кейсы',
  shopNavStorage: 'Хранилище',
  shopUnavailable: 'Мы улучшаем сервис. Скоро он снова заработает',
  productsEmpty: 'Нет доступных товаров',
  shopBonusMore: 'ЕЩЁ',
  shopAnimatedAccessoryLabel: 'АНИМАЦИЯ',

  // VIP
  shopVipActivated: 'АКТИВИРОВАН',
  // The time follows «через» as ready text with its unit: «3 дня» reads right, a bare 3 does not.
  shopVipEndsIn: (time) => `Закончится через ${time}`,
  shopVipNotActivated: 'НЕ АКТИВИРОВАН',
  shopVipSelectToExtend: 'Выберите, чтобы продлить:',
  shopVipSelectToActivate: 'Выберите, чтобы активировать:',
  // Badge text in capitals: 1 and 21 take «ДЕНЬ», 3 takes «ДНЯ», 7 and 30 take «ДНЕЙ», and other
  // repeats few for fractions. The plus is fixed text, so the argument is a positive number
  // without a sign; -3 would show as «+-3».
  shopVipBonusDays: (days) =>
    plural(days, {
      one: `+${days} ДЕНЬ`,
      few: `+${days} ДНЯ`,
      many: `+${days} ДНЕЙ`,
      other: `+${days} ДНЯ`,
    }),
  shopVipBenefitsTitle: 'ПРЕИМУЩЕСТВА VIP:',
  shopVipBenefitsSubtitle: 'Преимущества VIP-статуса:',
  shopVipBenefitSalary: '*+50%* к зарплате. Максимум 1500 в день.',
  shopVipBenefitExperience: '*+100%* опыта',
  shopVipBenefitHp: '*+50 HP* при реанимации медиками и при появлении в больнице',
  shopVipBenefitTransport: 'Вызов транспорта к себе',
  shopVipBenefitPriority: 'Приоритет в очереди, если сервер заполнен',
  shopVipBenefitHome: 'Максимальный срок оплаты дома — 21 день вместо 7',
  shopVipBenefitChat: 'Открыт доступ к VIP-чату:\n*/vip* — включить или выключить VIP-чат',
  shopVipBenefitFortuneWheel: '1 бесплатное вращение колеса фортуны за дополнительный час в игре',

  // Cases
  shopCaseLimitedBadge: 'ЛИМИТ',
  shopCaseSaleBadge: 'СКИДКА',
  // The sign before the count is the multiplication sign ×, not the Latin x of the ten-case
  // dialogs, so a text search for x10 does not find this label. 10 gives «ОТКРЫТЬ ×10».
  shopCaseOpenCount: (count) => `ОТКРЫТЬ ×${count}`,
  shopCaseDailyNotOwned:
    'У вас нет ежедневного кейса! Поиграйте 20 минут и получите кейс в RozOra.',
  shopCaseSpecialNotOwned:
    'У вас нет особого кейса! Распыляйте предметы в хранилище, чтобы его получить.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Шансы выпадения: ${name}`,
  shopCaseDropRateGotIt: 'Понятно',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Подтверждение',
  shopCaseOpenConfirmDescription: (count) => `Открыть ${count} кейс?`,
  shopCaseOpenConfirmButton: 'Открыть',
  shopCasePurchaseConfirmTitle: 'Подтверждение покупки',
  shopCasePurchaseConfirmDescription: (name) => `Купить ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Подтверждение покупки',
  // The ten is written into the text rather than passed in. The button, the buy-more question and
  // the text about missing gems say 10 as well, so another batch size means changing all of them
  // together.
  shopCaseOpenX10ConfirmDescription: (name) => `Открыть ${name} x10?`,
  // The name is the second argument although it is shown first. With 7 owned, 3 missing and a
  // price of 300, the text says that 7 are held and offers the other 3 for 300 Velno Gems. Missing
  // has to equal 10 minus owned, because the last sentence promises that all 10 cases open, and
  // the function does not check this. The price covers the missing cases together, not one of
  // them.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `У вас есть ${name}: ${owned}.\nКупить недостающие кейсы (${missing}) за ${price} Velno Gems и открыть?\nПосле покупки вы откроете все 10 кейсов.`,
  shopCaseOpenX10ConfirmButton: 'Открыть x10',
  // Takes the missing gems first and the coins to exchange second, the reverse of the single-case
  // text about missing gems. A swap would still give a fluent sentence, only with the wrong sums:
  // 40 and 4 must mean 40 gems short and 4 coins to give.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Чтобы открыть 10 кейсов, не хватает ${gems} Velno Gems. Обменять ${coins} Velno Coins и открыть кейсы? После покупки вы откроете все 10 кейсов.`,

  // Case opening scene
  shopCaseProcessingText: 'Обработка...',
  shopCaseOpeningTapToOpen: 'НАЖМИТЕ, ЧТОБЫ ОТКРЫТЬ КЕЙС',

  // Case rewards
  shopCaseRewardSkip: 'ПРОПУСТИТЬ',
  shopCaseRewardRemaining: 'Осталось',
  shopCaseRewardClaim: 'ЗАБРАТЬ ВСЁ',
  shopCaseRewardDisenchant: 'РАСПЫЛИТЬ',
  shopCaseRewardsClaimedSuccess: 'Награды добавлены в хранилище!',
  shopCaseRewardSelectAll: 'Выбрать всё',
  shopCaseRewardYouReceived: 'ВЫ ПОЛУЧИЛИ',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Подтверждение распыления',
  // Amount is the dust to be gained, not the number of items. It stands after a colon, so «пыль»
  // keeps one form, and the line break sets the outcome apart from the question.
  shopCaseSprayConfirmDescription: (amount) =>
    `Вы точно хотите распылить предмет?\nВы получите пыль: ${amount}`,
  shopCaseSprayConfirmButton: 'Распылить',
  // Shown after the fact, so the amount has to be the dust actually credited, whereas the
  // confirmation above announces it in advance.
  shopCaseSpraySuccess: (amount) => `Предметы распылены. Получено пыли: ${amount}`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Особый кейс x${count}`,
  shopCaseTapToContinue: 'Нажмите, чтобы продолжить',

  // Cases help
  shopCasesHelpTitle: 'О кейсах',
  shopCaseTutorialStep1Title: 'КЕЙСЫ',
  shopCaseTutorialStep1:
    'Открывайте кейсы и получайте случайные награды разных видов и редкости! Чем реже предмет, тем ценнее награда.',
  shopCaseTutorialStep2Title: 'РАСПЫЛЕНИЕ ПРЕДМЕТОВ',
  shopCaseTutorialStep2:
    'Ненужные предметы можно распылить: вы получите пыль и заполните шкалу распыления. Когда шкала заполнится, вы бесплатно получите особый кейс! \n\nВАЖНО: опыт и валюты распылить нельзя.',
  shopCaseTutorialStep3Title: 'КАК ПОЛУЧИТЬ ОСОБЫЙ КЕЙС?',
  shopCaseTutorialStep3:
    'Открыв кейсы, выберите предметы для распыления: нажмите на их карточки. На выбранных предметах указано, сколько пыли вы получите. После выбора кнопка «Распылить» станет активной. \n\nВНИМАНИЕ! После подтверждения это действие нельзя отменить!',
  shopCaseTutorialStep4Title: 'ХРАНИЛИЩЕ НАГРАД',
  shopCaseTutorialStep4:
    'Здесь лежат все награды из кейсов и предметы, которым не хватило места в основном инвентаре. \n\nПредмет из хранилища можно распылить или забрать в инвентарь.',
  shopCaseTutorialGotIt: 'Понятно!',

  // Storage
  storageSelectItems:
    'Выберите один или несколько предметов. Отправьте их в инвентарь или распылите и получите пыль.',
  storageTakeAction: 'Забрать',
  storageDustAction: 'Распылить',

  // Storage: item details
  storageItemsInInventory: (count) => `Предметов в инвентаре: ${count}`,
  storageSelectAction: 'Выберите доступное действие',
  storageShelfLife: 'Срок хранения:',
  storageShelfLifeUnlimited: 'не ограничен',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Можно активировать дней VIP: ${days}`,
  storageVipStatusLabel: 'VIP-статус: ',
  storageVipStatusActive: 'активен',
  storageVipStatusNotActive: 'не активирован',
  // The brackets are part of the text, as this is a remark placed beside the VIP status and not a
  // sentence. It makes sense only while some time is left, and the caller decides when to show it.
  storageVipRemaining: (time) => `(осталось ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Сколько предметов распылить?',
  storageQuantityMax: 'МАКС.',

  // Storage: notices
  storageDustSuccess: (amount) => `Предметы распылены. Получено пыли: ${amount}`,
  storageMoveToInventorySuccess: 'Добавлено в инвентарь',
  storageItemExpiredWarning: 'Срок хранения предмета истёк, его больше нельзя использовать',
  storageNoAutoSlotsWarning: 'Не хватает слотов для транспорта',
  storageNoSpaceWarning: 'Сначала освободите место в инвентаре!',
  storageBuySlotsAction: 'Купить',

  // Casino: titles
  casinoBlackjackTitle: 'БЛЭКДЖЕК',
  casinoDiceTitle: 'КОСТИ',
  casinoSlotsTitle: 'ИГРОВОЙ АВТОМАТ',
  fortuneWheelTitle: 'КОЛЕСО ФОРТУНЫ',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Ваша ставка принята',
  casinoDiceConfirmOrIncrease: 'Введите сумму',
  casinoDiceWaitGameEnd: 'Дождитесь конца игры',
  casinoDiceWaiting: 'Ожидание',
  casinoDiceGameFinished: 'Игра окончена.',
  casinoDiceGameInProgress: 'Игра уже идёт',
  // The text ends at the number. The letter «с» is the separate entry right below, so a unit added
  // here would appear twice wherever the two are joined.
  casinoDiceNextIn: (seconds) => `Следующая через: ${seconds}`,
  casinoDiceSecondsSuffix: 'с',
  casinoDiceMaxBet: (amount) => `Максимальная ставка: ${amount}`,
  casinoDicePlaceBet: 'Сделать ставку',
  // This limit belongs to the table, while the entry two above speaks of a maximum bet without
  // naming the table. They are separate texts for separate values, so a change to one does not
  // carry over to the other.
  casinoDiceTableMaxBet: (amount) => `Максимальная ставка за столом: ${amount}`,
  casinoYou: 'Вы',

  // Blackjack
  casinoBlackjackPlaceBets: 'Делайте ставки!',
  casinoBlackjackGameStartsIn: 'Игра начнётся через:',
  casinoBlackjackTurnPhase: 'Ход игроков:',
  casinoBlackjackHitOrStand: 'Хватит или взять ещё карту?',
  casinoBlackjackStand: 'Хватит',
  casinoBlackjackHit: 'Взять ещё карту',
  casinoBlackjackYourBet: 'Ваша ставка',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Свободно',
  casinoBlackjackBetPlaced: 'Ставка сделана',
  casinoBlackjackNoBet: 'Нет ставки',
  casinoBlackjackDealer: 'ДИЛЕР',
  // The result remarks below begin with a space, so they can be appended straight to this text: 21
  // followed by the blackjack remark reads «Очки: 21 (блэкджек)». A trailing space here would
  // double the gap.
  casinoBlackjackPoints: (points) => `Очки: ${points}`,
  casinoBlackjackResultBlackjack: ' (блэкджек)',
  casinoBlackjackResultWin: ' (победа)',
  casinoBlackjackResultBust: ' (перебор)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'За этим столом нет свободных мест',
  casinoBlackjackGameInProgressWait: 'Игра уже идёт, дождитесь новой',
  casinoBlackjackBetAlreadyPlaced: 'Вы уже сделали ставку, дождитесь начала игры',
  casinoBlackjackMaxCardsTaken: 'Вы взяли максимальное количество карт',
  casinoBlackjackWaitNewGame: 'Дождитесь начала новой игры',
  casinoBlackjackLose: 'Вы проиграли. Повезёт в следующий раз!',
  casinoBlackjackPush: 'Ничья. Ваша ставка возвращена',
  casinoBlackjackBust: 'Перебор, игра окончена. Повезёт в следующий раз!',
  casinoBlackjackYouWonTitle: 'Вы выиграли:',
  // The noun comes before the number, so «Фишки» stays the same for 1, 2 or 500 chips. Turning it
  // round into «500 фишек» would call for the plural picker.
  casinoBlackjackChipsAmount: (amount) => `Фишки: ${amount}`,
  casinoBlackjackCongratsBlackjack: 'Поздравляем! Блэкджек!',
  casinoBlackjackYouWon: (amount) => `Выигрыш в фишках: ${amount}`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# ПРАВИЛА ИГРЫ\n\n## ЦЕЛЬ\n\nНаберите как можно больше очков, но не больше 21 и больше, чем у дилера.\n\n## ХОД ИГРЫ\n\nИгрок и дилер получают по 2 карты.\n\nУ дилера одна карта открыта, другая закрыта.\n\n## ПОБЕДА\n\nВы выигрываете, если:\n- у вас больше очков, чем у дилера\n- у дилера больше 21',

  // Dice
  casinoDiceBetPhase: 'Сделайте ставку',
  casinoDiceWaitingPlayersPhase: 'Ожидание игроков',
  casinoDiceRollPhase: 'Текущий раунд',
  casinoDiceConfirmParticipation: 'Поддержите ставку и подтвердите участие',
  casinoDiceRollHint: 'Бросьте кости.\nПобеждает наибольшее значение',
  casinoDiceAlreadyRolled: 'Вы уже бросили кости.\nДождитесь других игроков',
  casinoDiceRoll: 'Бросить кости',

  // Dice: bank and seats
  casinoDiceBank: 'Банк',
  // A function without parameters, so it must be called like the entries that take values; read as
  // a plain property it yields the function and not the text. The winnings are not part of the
  // string: it ends in a colon and a space, ready for a value placed after it.
  casinoDiceWinnerTakes: () => 'Победитель забирает: ',
  casinoDiceEmptySlot: 'Пусто',
  casinoDiceNotRolled: 'Нет броска',

  // Dice: notices
  casinoDiceMinBetReached: 'Это минимальная ставка',
  casinoDiceMaxBetReached: 'Это максимальная ставка',
  casinoDiceBetAlreadyPlaced: 'Вы уже сделали ставку, дождитесь начала игры',
  casinoDiceAlreadyRolledHint: 'Вы уже бросили кости, дождитесь других игроков',
  casinoDiceGameFinishedHint: 'Игра окончена, дождитесь начала новой',
  casinoDiceGameOverForYou: 'Для вас игра окончена',
  casinoDiceYouWonTitle: 'ВЫ ВЫИГРАЛИ:',
  // Has the same wording as the blackjack chip amount but its own key, so rewording one leaves the
  // other as it was.
  casinoDiceWinChips: (amount) => `Фишки: ${amount}`,

  // Slot machine
  casinoSlotsTotalBet: 'ОБЩАЯ СТАВКА',
  casinoSlotsYouWonTitle: 'ВЫ ВЫИГРАЛИ',
  casinoSlotsSuperWinTitle: 'СУПЕРВЫИГРЫШ!',
  casinoSlotsWinChipsLabel: 'фишек',
  casinoSlotsWaitMessage: 'Дождитесь результата',
  casinoSlotsErrorMessage: 'Ошибка. Проверьте подключение к интернету.',
  casinoSlotsJackpotTitle: 'ДЖЕКПОТ!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Крутить',
  casinoVipFreeSpinsInfo: '1 бесплатное вращение каждый день после 2 ч в игре!',
  casinoNextFreeSpinIn: 'Следующее через:',
  casinoFreeSpinAvailableLabel: 'Бесплатное вращение',
  casinoFreeSpinAvailableStatus: 'доступно',
  casinoVipDescriptionLocked: '1 бесплатное вращение в день за дополнительный час в игре.',
  casinoVipDescriptionUnlocked: '+1 бесплатное вращение через',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Колесо фортуны — шансы выпадения',
  casinoWheelInfoGuaranteedRewardLabel: 'Гарантирована одна награда из списка:',
  confirmCta: 'ПОДТВЕРДИТЬ',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'ВЫ ВЫИГРАЛИ:',
  casinoWheelWinChipsLabel: 'фишек',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'КУПИТЬ ФИШКИ',
  // The asterisks enclose the whole line including the full stop, so the closing one has to stay
  // last. The rate is the price of a single chip in reals: 100 gives «1 фишка = 100 R$», and the
  // fixed «1 фишка» holds only for that direction.
  casinoChipsPurchaseRate: (rate) => `*Курс: 1 фишка = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Сколько фишек купить?',
  casinoChipsInputHint: 'Введите число',
  buy: 'Купить',
  casinoChipsPurchaseConfirmTitle: 'ПОДТВЕРЖДЕНИЕ ПОКУПКИ',
  // Price is the first argument but comes second in the text: 5000 and 50 give «Купить *фишки
  // (50)* за *5000 R$*». The count is bracketed so that «фишки» needs no agreement, and each pair
  // of asterisks takes in its whole phrase with the unit.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `Купить *фишки (${chips})* за *${price} R$*. Подтвердить?`,
  casinoChipsRealsCurrencyName: 'Реалы',

  // Selling chips
  casinoChipsSellTitle: 'ПРОДАТЬ ФИШКИ',
  casinoChipsSellEnterAmount: 'Сколько фишек продать?',
  casinoChipsSellAction: 'Продать',

  // Leaving the casino
  casinoExitConfirmTitle: 'Выход',
  casinoExitConfirmBody: 'Вы потеряете ставку. Точно хотите выйти из игры?',
  casinoExitConfirmStay: 'Остаться',
  casinoExitConfirmLeave: 'Выйти',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Доступно для покупки',
  dealerSoldOut: 'РАСПРОДАНО',

  // Car dealer: colors
  dealerTabBodyColor: 'Основной цвет',
  dealerTabWheelColor: 'Дополнительный цвет',
  dealerColorGray: 'Серый',
  dealerColorLightBlue: 'Голубой',
  dealerColorBlue: 'Синий',
  dealerColorRed: 'Красный',
  dealerColorBurgundy: 'Бордовый',
  dealerColorBrown: 'Коричневый',
  dealerColorYellow: 'Жёлтый',
  dealerColorOrange: 'Оранжевый',
  dealerColorGreen: 'Зелёный',
  dealerColorDarkGreen: 'Тёмно-зелёный',
  dealerColorMagenta: 'Пурпурный',
  dealerColorPurple: 'Фиолетовый',
  dealerColorWhite: 'Белый',
  dealerColorBlack: 'Чёрный',
  // Labels a colour by its number instead of by a shade, as the fixed names above do. An id of 0
  // is treated like any other and gives «Цвет 0».
  dealerColorNumber: (colorId) => `Цвет ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Покупка прошла успешно! Машину можно вызвать через паркомат',
  dealerPurchaseSuccessFamily: 'Покупка прошла успешно! Машина добавлена в автопарк семьи',
  dealerNotAvailable: 'Этой машины нет в наличии. Следите за обновлением ассортимента!',
  dealerFamilyColorOnly: 'Машину для семьи можно купить только в цвете семьи.',
  dealerColorLocked: 'Этот цвет пока недоступен',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Не хватает слотов для транспорта',
  dealerNoSlotsDescription:
    'Все слоты для транспорта заняты. Перейти к покупке дополнительного слота?',
  dealerGoTo: 'Перейти',
  dealerTestDriveButton: 'Тест-драйв',
  dealerTestDriveConfirm: (vehicleName) => `Начать тест-драйв ${vehicleName}?`,
  dealerTestDriveStartAction: 'Начать',
  dealerPurchaseConfirm: 'Хотите купить этот транспорт?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'АССОРТИМЕНТ АВТОСАЛОНА',
  dealerAssortmentSchedulePrefix: 'Ассортимент автосалона обновляется ',
  dealerAssortmentScheduleHighlight: 'по понедельникам в 00:00',
  dealerAssortmentDescription:
    'Посмотреть можно все машины, а купить — только те, что есть в наличии.\nЗаходите в автосалон, чтобы следить за обновлением ассортимента.',
  // The fixed texts above tell the player that the range changes on Mondays at 00:00, so the
  // countdown passed in has to run to that same moment or the screen contradicts itself.
  dealerAssortmentRefreshIn: (time) => `Ассортимент обновится через: ${time}`,

  // Garage
  garageEmpty: 'У вас пока нет транспорта!',

  // Styling center
  neonType: 'Тип неона',
  neonColor: 'Цвет неона',
  lightsColor: 'Цвет фар',
  windowTintColor: 'Цвет тонировки',
  bodyColor: 'Цвет кузова',
  wheelColor: 'Цвет дисков',
  vinyl: 'Винил',
  stroboscopes: 'Стробоскопы',

  // Styling center: variants
  noNeon: 'Без неона',
  staticNeon: 'Статичный',
  blinkingNeon: 'Мигающий',
  sharpNeon: 'Резкий',
  rainbowNeon: 'Плавный',
  noStrobe: 'Без стробоскопов',
  policeStrobe: 'Полиция',
  strobeMode2: 'Режим 2',
  strobeMode3: 'Режим 3',
  strobeMode4: 'Режим 4',
  noVinyl: 'Без винила',

  // Styling center: dialogs
  neonTypeIncompatible: 'Для этого типа неона нельзя выбрать цвет!',
  cancel: 'Отмена',
  install: 'Установить',

  // Tire service
  suspensionHeight: 'Высота подвески',
  tireWidth: 'Ширина шин',
  wheelSpacers: 'Проставки',
  frontCamber: 'Развал спереди',
  rearCamber: 'Развал сзади',

  // Speedometer
  speedometerUnitKmh: 'км/ч',

  // Season pass
  velnoPassNavRewards: 'НАГРАДЫ',
  velnoPassNavDailyTasks: 'ЗАДАНИЯ ДНЯ',
  velnoPassNavWeeklyTasks: 'ЗАДАНИЯ НЕДЕЛИ',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Закончится через ${time}`,
  velnoPassOpenCta: 'ОТКРЫТЬ!',
  velnoPassUpgradeCta: 'УЛУЧШИТЬ!',
  velnoPassActivatedCta: 'АКТИВИРОВАН',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Лимит недели: ',
  // Weekly experience earned against the weekly cap, with the unit attached to the second number:
  // 300 and 1000 give «300/1000XP». The prefix entry above already ends in a space, so none is
  // needed at the start here.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ УРОВНИ',
  velnoPassMaxLevelCta: 'МАКС. УР.',
  velnoPassCollectAllCta: 'ЗАБРАТЬ ВСЁ',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'НЕДОСТУПНО',
  velnoPassActivatePremiumCaption: 'Откройте линию наград Premium!',
  velnoPassActivatePremiumCta: 'АКТИВИРОВАТЬ VELNO PASS',
  velnoPassRewardClaimedCta: 'ПОЛУЧЕНО',
  velnoPassRewardCollectCta: 'ЗАБРАТЬ',
  storageVipActivateAction: 'Активировать',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded: 'Награду уже не забрать: сезон Velno Pass закончился',
  velnoPassRewardClaimError: 'Не удалось забрать награду. Попробуйте позже',
  velnoPassRewardsAddedToStorage: "Награды добавлены в 'Хранилище'!",
  shopCaseRewardTapToContinue: 'НАЖМИТЕ, ЧТОБЫ ПРОДОЛЖИТЬ',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Купить уровни',
  velnoPassBuyLevelsShopSubtitle: 'Купите уровни, чтобы быстрее продвигаться в Velno Pass!',
  // This line and the two after it describe one state: the current level, the maximum and how many
  // levels can be bought. At level 30 of 50 the last can be at most 20. Each function gets its own
  // number, so the caller has to take all three from the same data.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Ваш уровень сейчас: ${level}.`,
  velnoPassBuyLevelsStatMaxLevel: (level) => `Максимальный уровень: ${level}`,
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Можно купить: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Сейчас уровни купить нельзя.',
  velnoPassBuyLevelsProcessing: 'Обработка...',
  velnoPassBuyLevelsInvalidQuantity: 'Введите корректное количество уровней.',
  velnoPassBuyLevelsConfirmTitle: 'ПОДТВЕРЖДЕНИЕ ПОКУПКИ',
  velnoPassBuyLevelsConfirmBody: (levels) => `Купить уровни Velno Pass (${levels})?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Недостаточно Velno Coins',
  velnoPassBuyLevelsCurrencyInfoBody: 'Перейти к пополнению Velno Coins?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'ПЕРЕЙТИ',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'НОВЫЙ УРОВЕНЬ!',
  // Levels is the gain, not the level reached: going from 12 to 15 shows «+3 УР. VELNO PASS». The
  // abbreviation «УР.» has one form for all numbers, so no plural lookup is needed.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} УР. VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'КОСНИТЕСЬ, ЧТОБЫ ПРОДОЛЖИТЬ',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Получите сразу:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Доступ к линии наград Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Доступ к заданиям Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Включает Premium, а ещё вы сразу получите:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 уровней Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 автокейс',
  // Apostrophes enclose the vehicle name here, as they enclose key words in the promo and upgrade
  // texts below, so they have to be kept in pairs. «Эксклюзивный» agrees with «транспорт», which
  // lets the name stay undeclined.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Эксклюзивный транспорт '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 ур.',
  // Level is the target to reach, not the player's current one. Three spans are set in
  // apostrophes: the pass name, the level and «эксклюзивные награды». An odd number of apostrophes
  // would shift every pair after the gap.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Откройте 'Velno Pass Premium' и поднимите уровень до '${level}', чтобы получить все 'эксклюзивные награды' этого сезона`,
  // Takes the vehicle first and the case second, while the two purchase success texts below take
  // the case first. A swap would call the case exclusive, because «эксклюзивный» stands right
  // before the vehicle name. The ten levels are literal text, as in the bullet above.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Улучшите 'VELNO PASS' до 'Exclusive' и сразу получите '10 уровней', а ещё эксклюзивный '${vehicleName}' и '${caseName}' в подарок!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `Вы точно хотите купить Velno Pass Premium за ${price}?`,
  // The price comes as finished text with its currency, since the sentence adds none: «500 Velno
  // Coins», not 500. The Premium and upgrade questions around it expect the same.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `Вы точно хотите купить Velno Pass Exclusive за ${price}?`,
  // For a player who already has a pass: the question is about improving it, so the price is the
  // cost of the upgrade and not that of a new Exclusive pass.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Вы точно хотите улучшить пропуск до Velno Pass Exclusive за ${price}?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium активирован!',
  // The ten levels are written into the sentence, while the case and the vehicle are arguments. A
  // change to the number of levels granted has to be repeated here, in the two upgrade texts and
  // in the subscription labels that say +10.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Вы получили 10 уровней Velno Pass, ${caseName} и ${vehicleName}! Награды добавлены в хранилище.`,
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Теперь у вас Velno Pass Exclusive! Вы получили 10 уровней, ${caseName} и ${vehicleName}. Награды добавлены в хранилище.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'ПОЛУЧИТЬ',
  velnoPassTaskCompletedLabel: 'ВЫПОЛНЕНО',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Names no period, so it fits the daily and the weekly list alike; the caller passes the time
  // that belongs to the list on show.
  velnoPassTasksRefreshIn: (time) => `Задания обновятся через: ${time}`,
  velnoPassTasksResetCta: 'СБРОСИТЬ ЗАДАНИЯ',
  velnoPassTaskTrackingStarted: 'Задание отслеживается',
  velnoPassTaskTrackingStopped: 'Вы больше не отслеживаете это задание',
  reals: 'Реалы',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'ПОДТВЕРЖДЕНИЕ',
  velnoPassTasksResetBodyDaily: 'Сбросить <hl>ежедневные</hl> задания?',
  velnoPassTasksResetBodyWeekly: 'Сбросить <hl>еженедельные</hl> задания?',
  velnoPassTasksResetSubtitle: 'Выполненные задания не обновятся',

  // Season pass: load error
  tryLater: 'Попробуйте позже',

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
  halloweenTabFinished: 'Завершено',
  // Carries the time inside the sentence, while the two timer labels below stop at the colon and
  // leave the time to be shown separately.
  halloweenTabStartsIn: (time) => `Начнётся через: ${time}`,
  halloweenEventStartsInLabel: 'Событие начнётся через:',
  halloweenEventTimerLabel: 'Событие закончится через:',
  halloweenEventFinished: 'Событие завершено!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Зарабатывайте тыквы, тратьте тыквы и занимайте призовые места в рейтинге, чтобы получить ещё больше тыкв!\n\nЗагляните на кладбище: там вас ждёт магазин события, а ваша машина может превратиться в тыкву!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'В ночь с 31 октября на 1 ноября весь Velno выходит на улицы праздновать Хэллоуин. Будьте в игре в полночь — у духов есть подарок для каждого!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Неделя сюрпризов: с 13:00 до 00:00 мы каждый час дарим подарки случайным жителям Velno! Участвует весь город. Оставайтесь в игре и испытайте удачу!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Сражайтесь с другими семьями за контроль над улицами. Покажите, кто здесь главный!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Каждый сам за себя на закрытой арене: сражайтесь с другими игроками и каждый день зарабатывайте тыквы',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Один круг по ночному городу: доберитесь до финиша и каждый день зарабатывайте тыквы!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Вперёд',
  halloweenEventNotStarted: 'Событие ещё не началось',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Для участия в событии нужен',
  // Second half of a sentence: the label above ends in «нужен», which agrees with the masculine
  // «уровень» that opens this text. With 5 the two read «Для участия в событии нужен уровень 5».
  // Neither half has a space at the joint, so whatever puts them together adds the gap.
  halloweenLevelRequirementValue: (level) => `уровень ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Новый день — новые награды! Поиграйте 30 минут и получите особый подарок от духов Хэллоуина!',
  // The number is printed as passed, so days have to be counted from 1; an index starting at 0
  // would label the first day «День 0».
  halloweenAdventDay: (day) => `День ${day}`,
  halloweenAdventNextRewardLabel: 'Следующая награда через:',
  halloweenAdventClaim: 'Забрать',
  halloweenAdventClaimAll: 'Забрать всё',
  halloweenAdventClaimNotYet: 'Забирать награду ещё рано',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'В Velno творится что-то странное: повсюду появляются говорящие тыквы! Исследуйте мир, найдите их все, узнайте, что они хотят сказать, и получите особую награду!',
  halloweenAnomaliesProgressLabel: 'Найдено спрятанных тыкв:',
  // After «за» the noun is in the accusative, hence «тыкву» and not «тыква» for 1 and 21. 3 takes
  // «тыквы», 10 takes «тыкв», and other repeats few for fractions. Count is the number of pumpkins
  // the reward requires, not the number found so far.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `Особая награда за ${count} тыкву!`,
      few: `Особая награда за ${count} тыквы!`,
      many: `Особая награда за ${count} тыкв!`,
      other: `Особая награда за ${count} тыквы!`,
    }),
  halloweenAnomaliesRewardClaimable: 'Забрать награду',
  halloweenAnomaliesRewardClaimed: 'Награда получена',
  // The full stop closes the sentence, so the hurry-up text below can follow it. A time ending in
  // a dotted abbreviation, such as «2 мин.», would show two dots.
  halloweenAnomaliesNextWave: (time) => `Новая волна через ${time}.`,
  halloweenAnomaliesHurryUp: 'Поторопитесь!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'Событие вот-вот начнётся. Готовьтесь побороться за место в рейтинге!',
  halloweenRatingPlaceColumn: 'Место',
  halloweenRatingPlayerColumn: 'Игрок',
  halloweenRatingScoreColumn: 'Очки',
  halloweenRatingRewardsColumn: 'Награды',
  // Marks the player's own row, so it is meant for a single entry of the table; the other rows
  // show the bare name.
  halloweenRatingCurrentPlayer: (name) => `${name} (вы)`,
  halloweenRatingNoPointsHint: 'Зарабатывайте валюту события, чтобы попасть в рейтинг',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Награда уже получена',
  halloweenRewardNotAvailable: 'Эта награда пока недоступна',
  halloweenRatingRewardNotAvailable: 'За ваше место награды нет',
  halloweenRatingUnavailable: 'Рейтинг больше недоступен',

  // Halloween: shop
  halloweenShopInfoTitle: 'Как работает магазин',
  // The two arguments are markers, not words: one goes right before the heading «Лимиты на
  // покупку» and the other right after it, so they have to be a matching opening and closing mark.
  // The text also states shop rules: limits with the refresh icon reset daily at 00:00 server
  // time, and the others last for the whole event. A change to those rules has to be repeated
  // here.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Обменивайте Caveiras, особые монеты события, на эксклюзивные предметы: скины, аксессуары, транспорт и полезные расходники.\nЗарабатывайте Caveiras: участвуйте в активностях события и открывайте тематические кейсы.\n\n${colorStart}Лимиты на покупку${colorEnd}\nКоличество некоторых предметов ограничено. Число на карточке показывает, сколько ещё штук можно купить.\n• Лимиты со значком обновления сбрасываются каждый день в 00:00 по времени сервера.\n• Лимиты без значка действуют всё событие и не сбрасываются.`,
  halloweenShopClosesIn: 'Магазин закроется через:',
  // Left is what can still be bought, so an untouched limit of 5 shows 5/5 and a used-up one 0/5.
  // It counts down, unlike the business slot line, which shows what is already owned.
  halloweenShopAvailable: (left, limit) => `Доступно: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Подтверждение покупки',
  // Only the item and the price are in asterisks; the currency stays outside them. A price of 200
  // is printed as *200*, then a space and the currency name, so the price argument must not carry
  // a currency itself.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `Купить *${item}* за *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Нажмите, чтобы ввести количество',
  halloweenShopLimitReachedEvent: 'Больше купить этот предмет нельзя',
  halloweenShopLimitReachedDaily: 'Лимит на сегодня исчерпан. Заходите позже!',
  halloweenShopNotEnoughCurrency: 'Недостаточно валюты',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Уничтожьте соперников!',
  darkDuelVictory: 'Победа',
  darkDuelMatchOver: 'Матч окончен',
  darkDuelYouKilled: (name) => `Вы убили ${name}`,
  // Name is the killer here, whereas in the entry above it is the victim. The word «игрок» makes
  // the masculine «убил» correct whatever the name, so it has to stay if the text is shortened.
  darkDuelYouWereKilled: (name) => `Вас убил игрок ${name}`,
  // Only rounds goes to the picker; the weapon name is copied into each wording and has no
  // influence on the form. 1 and 21 take «патрон», 2 takes «патрона», 30 takes «патронов». All
  // four texts are built before one is chosen, which is harmless as the templates only insert
  // values.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `Получено: ${weapon} + ${rounds} патрон`,
      few: `Получено: ${weapon} + ${rounds} патрона`,
      many: `Получено: ${weapon} + ${rounds} патронов`,
      other: `Получено: ${weapon} + ${rounds} патрона`,
    }),
  // Names are not declined, so word order alone tells who killed whom: killer first, victim
  // second. The present tense «убивает» also avoids the gender that the past tense would need.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} убивает ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Гонка окончена. Вы выбыли',

  // Family war
  warLeaders: 'ЛИДЕРЫ',

  // Deliveries
  guaranaDelivery: 'Доставка гуараны',
  mafia: 'Мафия:',
  time: 'Время:',
  details: 'Подробнее',
  materialsDelivery: 'Доставка материалов',
  deliveryStatus: 'Статус:',
  materialsQuantity: 'Количество:',

  // Quest
  questWidgetCompleted: 'Выполнено',

  // Banners
  promoBannerDetails: 'Вперёд!',
  bannerSuperSaleBadge: 'СУПЕРСКИДКА',
  ftubStatusAvailable: 'ДОСТУПНО:',

  // Daily-reward subscription
  velnoDawnTitle: 'ПОДПИСКА VELNO DAWN',
  velnoDawnActivated: 'АКТИВИРОВАНА',
  // Amount is the total for the whole subscription, as the next two entries continue the phrase
  // with «за 28 дней подписки на» and «покупку кейсов». A daily amount would make the statement
  // wrong.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'за 28 дней подписки на',
  velnoDawnDurationPurpose: 'покупку кейсов',
  velnoDawnPurchaseBonusTitle: 'ПОЛУЧИТЕ СРАЗУ ПРИ ПОКУПКЕ',
  velnoDawnMultiplePurchases: 'Можно купить несколько раз',
  // Counts purchases, not days, and shows what is left first. The information text gives 168 days
  // as the longest term, which is six periods of 28 days, so a maximum of 6 would agree with it.
  velnoDawnAvailability: (left, max) => `Доступно: ${left}/${max}`,
  velnoDawnBuy: 'КУПИТЬ',
  velnoDawnFullAvailableLine1: 'Новая подписка будет доступна',
  // Second line of a notice whose first line ends in «доступна», hence the lower-case start. On
  // its own it makes no sense, so the two are shown together and in this order.
  velnoDawnFullAvailableLine2: (time) => `через ${time}`,
  // «Дней» stands before the colon in the genitive plural and fits any number, 1 included.
  // «Остался 1 день» would need plural forms for the verb as well as the noun.
  velnoDawnDaysRemaining: (days) => `Осталось дней: ${days}`,
  // The information text ties the daily reward to entering the game after 05:00 server time, so
  // the countdown has to aim at that hour and not at midnight on the device.
  velnoDawnNextReward: (time) => `Следующее начисление через: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn — подписка на 28 дней.\n\nПолучайте Velno Gems каждый день в течение 28 дней. Вы сразу получите 100 Velno Gems, затем по 35 VG с субботы по четверг и по 75 VG каждую пятницу.\n\nЧтобы получить ежедневную награду, заходите в игру после 05:00 по времени сервера. За пропущенные дни награда не начисляется.\n\nПодписка не продлевается автоматически. Максимальный срок действия — 168 дней. Velno Gems можно потратить только на кейсы.',
  velnoDawnInfoOk: 'ПОНЯТНО!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'АКТИВАЦИЯ ПОДПИСКИ',
  // Active and left are numbers of subscriptions, not days. Both stand after colons, so 1 and 4
  // read equally well, and the name is the object of «активируете» and has to fit there
  // undeclined.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Вы активируете ${name}. Активных подписок: ${active}, можно активировать ещё: ${left}.`,
  velnoDawnConfirmationRules:
    'Ежедневная награда начисляется только после входа в игру. За пропущенные дни награда не начисляется.',
  // The bonus is a whole phrase with its unit, for example «100 Velno Gems», the sum that the
  // information text promises at once. The full stop is added here.
  velnoDawnConfirmationBonus: (bonus) => `За активацию вы получите ${bonus}.`,
  velnoDawnActivate: 'АКТИВИРОВАТЬ',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'ЕЖЕДНЕВНАЯ НАГРАДА ПОДПИСКИ VELNO DAWN',
  // The line adds no unit, so the amount has to bring one: by the information text that is «35 VG»
  // on most days and «75 VG» on a Friday.
  velnoDawnRewardCreditedLine: (amount) => `Начислено: ${amount}.`,
  // Differs from the earlier days-remaining entry only in its closing full stop, so rewording one
  // calls for the same change in the other.
  velnoDawnRewardDaysRemainingLine: (days) => `Осталось дней: ${days}.`,
  velnoDawnRewardBalanceLine: (balance) => `Ваш баланс: ${balance}`,
  velnoDawnGreat: 'ОТЛИЧНО',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Подписка Velno Dawn активирована! Начислено ${amount} VG.`,
  // The unit VG is written into the text, as in the activation notice above, so the amount is a
  // bare number. Passing the «35 VG» that suits the credited line of the reward window would print
  // «35 VG VG».
  velnoDawnRewardReceived: (amount) =>
    `Ежедневная награда Velno Dawn получена. Начислено ${amount} VG.`,
  shopPurchaseErrorGeneric: 'Покупка не удалась, попробуйте позже',

  // First top-up bonus
  ftubTitle: 'Бонус за первое пополнение',
  ftubSubtitleFree: 'БЕСПЛАТНЫЙ АКСЕССУАР!',
  ftubTagline: 'Прокачайте стиль: пополните Velno Coins на любую сумму и выберите аксессуар',
  ftubCtaTopUp: 'ПОПОЛНИТЬ',
  ftubCtaChoose: 'Выбрать аксессуар',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'Бесплатный аксессуар откроется после покупки VC',
  ftubPopupHintAvailable: 'Выберите бесплатный аксессуар',
  ftubPopupCtaGetVc: 'Купить VC',
  ftubPopupCtaClaim: 'Забрать',
  // «Добавлен» agrees with the word «Аксессуар» and not with the name, so an accessory name of any
  // gender fits. The apostrophes need no escaping inside a template literal.
  ftubActionLabelClaimed: (accessory) => `Аксессуар '${accessory}' добавлен в хранилище`,
};
