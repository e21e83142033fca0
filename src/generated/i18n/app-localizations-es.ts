/*
 * Holds the Spanish wording of a game client as one object whose entries are either ready strings
 * or small arrow functions that place runtime values into a sentence. Strings are fixed when the
 * module loads, while a function entry builds its text on each call from its arguments alone, so
 * nothing is cached or changed between calls. Entries whose noun or verb depends on a number hand
 * two finished sentences to a shared Spanish plural selector and return its choice. Wording that
 * must match across several screens sits in constants above the object. Values go in exactly as
 * passed, so rounding, units, time formatting and the choice of message belong to the caller.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * Created once at module load and shared by the seven entries that need agreement with a number.
 * Each of them passes the number plus a one and an other text. Both texts are template literals
 * built before the call, so the selector picks between finished sentences and never fills in the
 * number itself.
 */
const plural = pluralFor('es');

/**
 * Used for the queue title, the Halloween tab and the activity title, so a rename here reaches all
 * three. It has to stay above the object, because the object literal reads it while the module
 * loads and a const cannot be read before its declaration has run.
 */
const darkDuel = 'Duelo oscuro';
/**
 * Feeds three keys in the same way as the duel name: queue title, tab and activity title. The
 * queue line gets the name as an argument, so a caller that passes the queue title there shows the
 * same wording as the tab.
 */
const hellRace = 'Carrera infernal';
/**
 * Closing text shared by six finished descriptions: the main event, the night, the witching hours,
 * the family wars, the duel and the race. It names no activity, which is what lets one sentence
 * serve them all. An activity that needs its own farewell should get its own string instead of an
 * edit here.
 */
const eventFinished = '¡Qué divertido! El año que viene repetimos';

/**
 * The Messages annotation makes the compiler reject a missing required key or a key the type
 * doesn't know, and it also gives the arrow functions their parameter types, which is why none are
 * written here. Arguments are matched by position, not by name. Swapping two parameters of the
 * same type therefore compiles and shows the values in the wrong places, so the order has to be
 * kept in step with the callers.
 */
export const es: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Se ha producido un error',
  networkErrorMessageServiceUnavailable: 'Servicio no disponible por ahora, inténtalo más tarde',
  networkErrorMessageDataFormat: 'Error al leer los datos',
  networkErrorMessageCertificate: 'Error del certificado SSL',
  networkErrorMessageConnection: 'Problemas de conexión',
  errorMessageAuth: 'Error de autorización',
  facebookLoginNoAccessToken:
    'No se pudo iniciar sesión con Facebook: no se recibió el token de acceso. Inténtalo de nuevo.',
  facebookLoginNotAvailable:
    'El inicio de sesión con Facebook no está disponible en este dispositivo.',
  facebookLoginOperationInProgress: 'Ya se está iniciando sesión con Facebook. Espera un momento.',
  facebookLoginError:
    'No se pudo iniciar sesión con Facebook. Inténtalo de nuevo o elige otro método.',
  googleSignInGenericError:
    'Algo salió mal al iniciar sesión con Google. Inténtalo de nuevo o elige otro método.',
  googleSignInNetworkError:
    'No se pudo iniciar sesión con Google por un problema de red. Revisa tu conexión a internet e inténtalo de nuevo.',
  googleNoIdTokenError:
    'El inicio de sesión con Google no se completó. Inténtalo de nuevo o elige otro método.',
  googleUserMismatchError:
    'Esta cuenta de Google no coincide con la que usaste antes. Inicia sesión con la cuenta original o elige otro método.',
  googleUiUnavailableError:
    'No se pudo abrir la pantalla de inicio de sesión de Google. Reinicia la aplicación e inténtalo de nuevo.',
  googleClientConfigError:
    'El inicio de sesión con Google no está disponible por un problema de configuración. Inténtalo más tarde o elige otro método.',
  errorMessageAlreadyExist: 'Ya existe un personaje con ese nombre en este servidor',
  errorMessageBanned:
    'Parece que tu cuenta ha sido bloqueada por no cumplir los requisitos de seguridad. El acceso se ha restringido para proteger los datos y garantizar la estabilidad de la aplicación. Sigue los pasos recomendados para resolver el problema o consulta a un especialista',
  errorMessageEmailRequired:
    'Este método solo funciona si tu cuenta de Facebook tiene un correo electrónico. Añádelo en los ajustes de Facebook o entra de otra forma',

  // Words shared by many dialogs
  errorOccurred: 'Se ha producido un error',
  confirmAction: 'Aceptar',
  retry: 'Reintentar',
  retryAction: 'Reintentar',
  tryAgain: 'Intentar de nuevo',
  later: 'Más tarde',
  update: 'Actualizar',
  closeApp: 'Cerrar la aplicación',
  loading: 'Cargando…',
  done: 'Listo',

  // Splash
  splashStatusCompatibilityCheck: 'Comprobando la compatibilidad...',
  splashStatusResourcesSetup: 'Configurando los recursos...',
  splashStatusPermissionsCheck: 'Comprobando los permisos...',
  splashStatusUpdatesCheck: 'Buscando actualizaciones...',
  appUpdateDownloading: 'Descargando la actualización de la aplicación',
  downloadCompleted: 'Descargado',
  gameLoading: 'Cargando el juego',
  apkValidationError: 'No se pudo verificar el archivo APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno nunca duerme',
  splashNotificationPermissionDescription:
    '¡Activa las notificaciones y no te pierdas ningún evento importante!',
  splashNotificationPermissionTurnOn: 'Activar',

  // Application update
  newVersionAvailable: 'Nueva versión disponible',
  newVersionDesc: 'Actualiza la aplicación para disfrutar de las novedades y mejoras.',
  updateRequired: 'Actualización necesaria',
  updateRequiredDesc:
    'Tu versión de la aplicación está desactualizada. Instala la más reciente para continuar.',
  errorUpdateInstall: 'Error al instalar la actualización',
  updateManually: 'Actualizar manualmente',

  // Not enough storage
  insufficientStorageTitle: 'Espacio insuficiente',
  // Puts the required size on the first line and the available size on the second, split by a
  // newline character, so the view has to allow two lines. No unit is added: '2 GB' and '500 MB'
  // give 'Necesario: 2 GB' above 'Disponible: 500 MB', while bare numbers would appear without a
  // unit.
  insufficientStorageDescription: (required, available) =>
    `Necesario: ${required}\nDisponible: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Elige la versión del APK',
  apkVersionSelectFetchError:
    'Se ha producido un error al obtener la lista de versiones disponibles.\n¿Quieres reintentarlo?',

  // Main screen
  accountVerification: 'Comprobando la cuenta…',
  fileVerificationProcess: 'Verificando los archivos…',
  gameStart: 'JUGAR',
  accountSwitch: 'Cambiar de cuenta',
  maintenanceBanner: 'Estamos actualizando el juego',
  uid: 'UID',
  uidCopiedToBuffer: 'UID copiado al portapapeles',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Acceso no disponible',
  gameAccessDeniedDefault: 'El acceso no está disponible por ahora',
  gameIntegrityError: 'Error de integridad del juego',
  gameIntegrityErrorDescription:
    'Se han detectado archivos del juego modificados. Por seguridad, el juego se cerrará.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Saldo insuficiente: ${currency}`,
  // Asks about the same currency that the matching title reports as short. The name lands in the
  // middle of a question right after the verb, so it should be a form that reads well there
  // without an article, such as 'Velno Coins'.
  shopInsufficientFundsDescription: (currency) => `¿Quieres recargar ${currency}?`,
  shopInsufficientFundsAction: 'Ir',
  // Takes two currency names because the one that is short and the one to top up are separate
  // arguments and may differ. The asterisks around the first name and the tildes around the amount
  // are part of the returned string, with the parentheses outside the tildes. Whatever displays
  // the text has to interpret those marks, and a rewording must keep them in pairs.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Saldo insuficiente para esta compra: *${currency}* (~${amount}~). ¿Quieres recargar ${topUp}?`,

  // Text fields and load errors
  clearButtonTooltip: 'Borrar',
  dialogTextFieldHint: 'Escribe un texto...',
  dataLoadError: 'No se pudieron cargar los datos',

  // Sign-in
  googleLogin: 'Entrar con Google',
  facebookLogin: 'Entrar con Facebook',
  guestLogin: 'Entrar como invitado',
  termsConfirmation: 'Acepto lo siguiente:',
  licenseAgreement: 'Acuerdo de licencia',
  privacyPolicy: 'Política de privacidad',
  acceptTermsRequired:
    'Acepta el Acuerdo de licencia y la Política de privacidad antes de iniciar sesión',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Necesitas una cuenta de Google',
  googleNoCredentialDescription:
    'Para entrar con Google, añade una cuenta de Google a tu dispositivo y activa “Solicitudes de inicio de sesión” en los ajustes de esa cuenta. Puedes abrir los ajustes para comprobarlo.',
  googleNoCredentialOpenSettings: 'Abrir ajustes',
  googlePlayServicesTitle: 'Actualiza los Servicios de Google Play',
  googlePlayServicesDescription:
    'Esta aplicación necesita los Servicios de Google Play para iniciar sesión con Google. Actualízalos e inténtalo de nuevo.',
  googlePlayServicesUpdateAction: 'Actualizar',

  // Server choice
  serverSelection: 'Elige el servidor',
  currentServer: 'Servidor actual',
  chooseServer: 'Elegir servidor',
  noCharacterOnThisServer: 'Aún no tienes un personaje en este servidor',
  characterOnServer: 'Personaje en el servidor',
  name: 'Nombre',
  property: 'Propiedades',
  realEstate: 'Inmuebles',
  auto: 'Vehículos',

  // Main server
  mainServer: 'Servidor principal',
  primaryServerDescription:
    'Aquí recibes las recompensas diarias. Desde aquí te llegan los avisos de los eventos del juego',
  primaryServerCharacterRequirement:
    'Para que este servidor sea el principal, necesitas un personaje en él',
  primaryServerAutoAssignedTooltip:
    'Tu servidor actual se ha convertido automáticamente en el principal. En él recibirás las recompensas diarias y desde él te llegarán los avisos de los eventos del juego.\n\n  Puedes elegir otro servidor principal manualmente.',

  // Server list
  serverMaintenance: 'Mantenimiento técnico',
  serverListLoading: 'Cargando servidores…',

  // Character creation
  characterCreation: 'Creación de personaje',
  characterDataTitle: 'Datos del personaje',
  characterFirstNamePlaceholder: 'Escribe el nombre',
  characterLastNamePlaceholder: 'Escribe el apellido',
  characterCreateAction: 'Crear',
  characterNameGeneration: 'Generando un nombre…',
  characterCreationProcess: 'Creando el personaje…',
  characterNameInvalidNotification: 'Escribe un nombre y un apellido válidos',

  // Name rules
  characterNameRuleCharacters: 'Caracteres permitidos: [A-Z] [a-z];',
  // Per-field limit, with the minimum first: 2 and 16 give 'De 2 a 16 caracteres;'. The semicolon
  // belongs to the text because this is one item in a run of rules, as in the allowed-characters
  // rule above it. The numbers are only displayed here, so they must come from the same limits
  // that the input check uses.
  characterNameRuleLength: (min, max) => `De ${min} a ${max} caracteres;`,
  // Limit for first name and surname taken together, separate from the per-field range. Both can
  // matter at once: with a field maximum of 16 and a total of 24, two names of 14 letters each
  // satisfy the field rule but reach 28 and break this one.
  characterNameRuleTotalLength: (max) => `Nombre + apellido: hasta ${max} caracteres;`,
  characterNameRuleNoDigits: 'No se permiten números',
  characterNameRuleNotEmpty: 'El campo no puede estar vacío',

  // Tutorial offer
  gameStartTutorialTitle: 'Juega el tutorial',
  gameStartTutorialDescription:
    'Aprende lo básico de la vida en Velno: cómo moverte, los vehículos, el inventario y tus primeras formas de ganar dinero. Solo te llevará unos minutos.',
  gameStartTutorialAction: 'Jugar el tutorial',
  gameStartUpdatedTutorialTitle: 'El tutorial se ha actualizado',
  gameStartUpdatedTutorialDescription:
    'Hemos renovado el tutorial: ahora es más interesante y útil. ¿Quieres repasar lo básico?',
  gameStartResumeTutorialTitle: '¿Continuar el tutorial?',
  gameStartResumeTutorialDescription: 'Dejaste el tutorial a medias. Sigue desde donde lo dejaste.',
  gameStartResumeTutorialAction: 'Continuar',
  gameStartSkipTutorialAction: 'Saltar',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Descargando archivos: ${percent}%`,
  fetchingFileHashes: 'Obteniendo la lista de archivos…',
  // Adds the percent sign itself, so the argument is a bare number on a scale of 0 to 100. Passing
  // 45 gives '45%', while a fraction such as 0.45 would read '0.45%'. No rounding takes place, so
  // a long decimal would be shown in full.
  verifyingFilesProgress: (percent) => `Verificando archivos: ${percent}%`,
  // Shares its opening words with the percentage version used at game start but adds no sign after
  // the value. The caller passes progress that is already complete, for example '45%' or '12 de
  // 80', and a bare 45 would be shown without any unit.
  downloadingFilesStatus: (progress) => `Descargando archivos: ${progress}`,
  // All three values arrive already formatted, units included. With '12 MB', '80 MB' and '3 MB/s'
  // the result is '12 MB de 80 MB (3 MB/s)'. The amount done comes first and the total second, and
  // the speed must carry its own 'per second' part because only the parentheses are added here.
  downloadProgress: (downloaded, total, speed) => `${downloaded} de ${total} (${speed})`,
  almostReady: 'Ya casi está…',
  extendedLoadingInfo:
    'La carga solo es larga la primera vez o con las grandes actualizaciones. Las próximas serán más rápidas.',

  // Selling points shown while downloading
  loadingUsp1:
    'De ganarte la vida en la calle a ser un magnate: ¡escribe tu propia historia de éxito!',
  loadingUsp2:
    'Forja alianzas poderosas o crea tu propia banda. En Velno, la lealtad es tu mejor arma.',
  loadingUsp3:
    '¡Marca tu estilo! Personalízalo todo, desde el look de tu personaje hasta las ruedas de tu superdeportivo.',
  loadingUsp4:
    'Vive persecuciones a toda velocidad y encuentros en los que te lo juegas todo. Velno nunca duerme, ¡y la acción tampoco!',
  loadingUsp5:
    'Elige tu camino: haz cumplir la ley en la policía, salva vidas en el hospital o domina el mundo del crimen.',
  loadingUsp6:
    '¡Construye tu imperio! Compra casas de lujo y llena tu garaje con los autos más rápidos.',
  loadingUsp7: '¡Explora un mundo abierto enorme y vibrante, con alma y energía propias!',
  loadingUsp8:
    'Usa el chat de voz para hacer amigos, cerrar tratos o desafiar a tus rivales en tiempo real.',

  // Download notification
  downloadNotificationTitle: 'Descargando los archivos del juego',

  // Download errors
  fileListFetchError:
    'Se ha producido un error al obtener la lista de archivos.\n¿Quieres reintentarlo?',
  downloadError:
    'Se ha producido un error durante la descarga.\n ¿Quieres descargar los archivos de la actualización?',
  verificationError: 'Se ha producido un error al verificar los archivos.\n¿Quieres reintentarlo?',
  downloadInsufficientStorageError:
    'No hay espacio suficiente en tu dispositivo. Libera espacio e inténtalo de nuevo.',
  cacheCleanupError: 'No se pudieron preparar los archivos del juego.\n¿Quieres reintentarlo?',
  cacheValidationError:
    'Los archivos del juego no superaron la verificación. Inténtalo de nuevo y descargaremos la última versión.',
  cacheValidationRestartHint: 'Si el error continúa, reinicia la aplicación.',
  // The number of failures comes before the total, in the arguments as well as in the sentence: 3
  // and 120 read as 3 of 120 files. Swapping them would still compile if both are numbers and
  // would claim that 120 of 3 files failed.
  downloadFailedFiles: (failed, total) => `No se pudieron descargar ${failed} de ${total} archivos`,
  // Needs the plural selector because the verb changes along with the noun: 1 goes with 'archivo
  // no superó' and 4 with 'archivos no superaron'. Whole sentences are therefore kept per form
  // instead of attaching an ending to one word. Unlike the download failure text, it gives no
  // total.
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} archivo no superó la verificación`,
      other: `${count} archivos no superaron la verificación`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Compra no disponible por ahora, inténtalo más tarde',
  gpsActivated: 'GPS\nACTIVADO',
  greenZone: 'ZONA\nVERDE',
  actionPromptLine1: 'Toca para',
  actionPromptLine2: 'ver acciones',

  // Actions menu
  actions: 'Acciones',
  store: 'Tienda',
  inventory: 'Inventario',
  navigator: 'GPS',
  animations: 'Animaciones',
  family: 'Familia',
  playersList: 'Jugadores',
  report: 'Reportar',
  promocode: 'Código promo',
  openSettings: 'Abrir ajustes',
  termsOfService: 'Términos de uso',
  removeAccount: 'Eliminar cuenta',

  // Chat
  chatMessagePlaceholder: 'Tu mensaje…',

  // Saved phrases
  binder: 'Plantillas de mensajes',
  binderDescription:
    'Toca “Añadir” para crear una plantilla. Mantén presionado un mensaje para eliminarlo. Deslízalo a la derecha para elegir un color.',
  binderAdd: 'Añadir +',
  removed: 'Eliminado',
  binderNewTemplateTitle: 'Nueva plantilla',
  binderInputDescription: 'Puedes enviar varios mensajes a la vez\nSepáralos con “;”',
  binderInputPlaceholder: 'Tu texto…',
  chooseColor: 'Elige un color',
  choose: 'Elegir',

  // Player list
  searchPlayer: 'Buscar jugador',
  id: 'ID',
  nickname: 'Apodo',
  level: 'Nivel',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Restante: ${minutes} min ${seconds} s`,
  // Counterpart of the minutes-and-seconds text for longer effects. The caller chooses between
  // them and splits the time: 65 minutes must arrive as 1 and 5 to give 'Restante: 1 h 5 min'.
  // Values aren't padded or carried over, so passing 0 and 65 would show '0 h 65 min'.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Restante: ${hours} h ${minutes} min`,

  // Event queue
  eventQueueTitle: 'Cola del evento',
  // Expects a title that is already translated, such as one of the two queue titles below,
  // followed by the players who have joined and then the places available. 'Duelo oscuro', 3 and
  // 10 give 'Duelo oscuro: 3/10'. Nothing here compares the two numbers, so a full queue looks
  // like any other.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Mapa',

  // Rate us
  rateUsThanksForPlaying: 'Gracias por jugar',
  rateUsLikeTheGame: '¿Te gusta el juego?\n¡Danos tu valoración!',
  rateUsButton: 'VALORAR',

  // Death screen
  deathUnconsciousTitle: 'Inconsciente',
  deathUnconsciousCritical: 'Has sufrido daños críticos\nTe llevarán al hospital',
  deathUnconsciousAmbulanceMissed:
    'Los médicos no llegaron a tiempo.\nTe llevarán gratis al hospital',
  deathInfoCriticalWound:
    'Has sufrido una *herida crítica*\nLlama a una ambulancia o ve al hospital',
  deathInfoAmbulanceCalled:
    '*Has llamado a una ambulancia.* Si los médicos no llegan a tiempo, irás al hospital',
  deathActionCallAmbulance: 'Pedir ambulancia',
  deathActionHospital: 'Al hospital',
  deathRespawnAvailableIn: 'Disponible en:',
  // The countdown follows 'en', so it must be a duration such as '0:45' and not a clock time. The
  // string is built once per call and doesn't tick; a notice that should count down has to ask for
  // the text again with a new value.
  deathHospitalLockedToast: (countdown) => `Podrás ir al hospital en ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'Sobre la asistencia médica',
  deathInfoPopupAction: '¡Entendido!',
  deathInfoPopupIntro: 'Tienes heridas graves y no puedes moverte.\nTienes dos opciones:',
  deathInfoPopupAmbulanceTitle: 'Llamar a una ambulancia:',
  deathInfoPopupAmbulanceSignal: 'El equipo médico recibirá tu señal.',
  deathInfoPopupAmbulanceTimeout:
    'Si los médicos no logran ayudarte en *5 minutos*, te llevarán gratis al hospital para tratarte.',
  deathInfoPopupHospitalTitle: 'Ir al hospital:',
  deathInfoPopupHospitalSurrender: 'Puedes dejar de esperar a los médicos y rendirte.',
  deathInfoPopupHospitalTransfer:
    'En *1 minuto* te llevarán al hospital por ~50R$~ y empezarás a recuperarte.',

  // Spawn selection
  spawnTitle: 'Elige dónde aparecer',
  spawnLocationLastPosition: 'Última posición',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Estación',
  spawnLocationHouse: 'Casa',
  spawnLocationHotel: 'Hotel',
  spawnLocationFamilyHouse: 'Casa de la familia',
  spawnLocationOrgBase: 'Base de la organización',
  spawnRequirementLastPosition: 'Han pasado más de 15 minutos',
  spawnRequirementHouse: 'Necesitas tener una propiedad',
  spawnRequirementHotel: 'Necesitas alquilar una habitación de hotel',
  spawnRequirementFamilyHouse: 'Necesitas pertenecer a una familia',
  spawnRequirementOrgBase: 'Necesitas pertenecer a una organización',
  spawnButtonConfirm: 'Confirmar',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    '¡Hola! Ciudad nueva, vida nueva, ¿eh? ¡Te doy la bienvenida a Velno! ¡No puedo creer que por fin vayamos a conocernos en persona!',

  // Tutorial cards
  ftueDemoSpotlight: 'Toca el botón resaltado',
  ftueMovementHint: 'Usa la zona izquierda <accent>para moverte</accent>',
  ftueDemoHighlightOval: 'El puntero ovalado abarca una zona más amplia',
  ftueCameraRotationHint: 'Usa la zona derecha <accent>para girar la cámara</accent>',
  ftueRunAndJumpHint:
    'Mantén presionado para <accent>correr</accent>, toca dos veces para <accent>saltar</accent>',
  ftueScooterAccelerationHint: 'Úsalo para <accent>acelerar</accent>',
  ftueScooterBrakeHint: 'Úsalo para <accent>frenar</accent> o <accent>dar marcha atrás</accent>',
  ftueVehicleExitHint: 'Toca para <accent>salir del vehículo</accent>',
  ftueDemoTipCard: 'La tarjeta de consejo crece en altura para que quepan textos más largos',
  ftueDemoCharacterMessage: '¡Hola! Así te iré guiando por la ciudad.',
  ftueQuestWidgetHint: 'Aquí se muestra tu <accent>objetivo actual</accent>',
  ftuePhoneNavigatorHint: 'Usa el teléfono para abrir el <accent>GPS</accent>',
  ftueNavigatorRouteHint: 'Usa el GPS para <accent>trazar una ruta</accent>',
  ftueShopOpenHint: 'Abre la <accent>tienda</accent>',
  ftueFreeCaseShopOpenHint: '¡Una caja gratis te espera en la tienda!',
  ftueCasesSectionHint: 'Ve a la sección de <accent>cajas</accent>',
  ftueCaseOpenHint: 'Toca para abrir una <accent>caja</accent>',
  ftueCaseStorageHint: 'Encontrarás las recompensas en el <accent>almacén</accent>',
  ftueVehicleRepairHint: 'Toca para <accent>interactuar con el vehículo</accent>',
  ftueHealthBarHint: 'Este es tu <accent>indicador de salud</accent>',
  ftueSatietyBarHint:
    'Este es tu <accent>indicador de hambre</accent>. Cuando baja a 0, empiezas a perder <accent>salud</accent>',
  ftueInventoryOpenHint: 'Abre el <accent>inventario</accent>',
  ftueInventoryItemSelectHint: 'Elige un <accent>objeto</accent>',
  ftueInventoryItemUseHint: 'Usa el <accent>objeto</accent>',
  ftueCarDealerSelectHint: 'Elige tu <accent>auto</accent>',
  ftueCarDealerColorHint: 'Toca para <accent>elegir un color</accent>',
  ftueCarDealerBuyHint: 'Toca cuando quieras <accent>comprar el vehículo</accent>',
  ftueCrouchHint: 'Toca dos veces para <accent>agacharte</accent> o <accent>levantarte</accent>',
  ftueGreenZoneHint:
    'En la <accent>zona verde</accent>, los jugadores no pueden hacerse daño entre sí.',
  ftueChatHint: '<accent>Chat</accent> para hablar con otros jugadores',
  ftueVoiceChatHint: '<accent>Chat de voz</accent> con los jugadores cercanos.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Ventana del tutorial',
  ftueDemoPopupBody: 'Un panel sobre la pantalla oscurecida',

  // Jump and run
  ftueJumpRunTitle: 'SALTAR Y CORRER',
  ftueJumpRunDoubleTap: 'Toca el botón dos veces para <accent>saltar</accent>',
  ftueJumpRunHold: 'Mantén presionado el botón para empezar a <accent>correr</accent>',
  ftueJumpRunEnergy:
    'Correr consume energía. Cuando el indicador se llene, para y descansa. Después podrás volver a correr.',
  ftueJumpRunAction: '¡ENTENDIDO!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: '¡FELICIDADES!',
  ftueDailyCaseRewardSubtitle: '¡HAS COMPLETADO EL TUTORIAL Y TE ESPERA UNA RECOMPENSA!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'RECLAMAR',

  // Tutorial videos
  ftueSkip: 'SALTAR',
  ftueCinematicOutroLine1: 'Sabrás llegar, ¿verdad?',
  ftueCinematicOutroLine2: '¡No te pierdas!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: '¿Saltar el tutorial?',
  ftueSkipConfirmDescription:
    'Puedes volver y continuar el tutorial más tarde. Encontrarás la misión correspondiente en el menú de misiones.',
  ftueSkipConfirmDescriptionHighlight: 'menú de misiones',
  ftueSkipConfirmAction: 'Saltar',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Regalos diarios',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Vehículos',
  menuSectionContacts: 'Contactos',
  menuSectionMessages: 'Mensajes',
  menuSectionOrganization: 'Organización',
  menuSectionTruckerOrders: 'Camionero',
  menuSectionCarTheft: 'Robo de autos',
  menuSectionPlayersList: 'Jugadores',
  menuSectionPromo: 'Promo',
  support: 'Soporte',
  settings: 'AJUSTES',

  // Wallet
  menuWalletTitle: 'Billetera',
  menuWalletChipsInfoTitle: 'Fichas',
  menuWalletChipsInfoDescription:
    'Moneda que puedes comprar en la casa de juego “Fortuna”. La necesitas para participar en los juegos. Se puede canjear por reales',
  goToCasino: 'Al casino',

  // Level card
  menuLevelCardTitle: (level) => `Nivel: ${level}`,
  // The unit is attached directly to the second number, so 120 and 500 give '120/500EXP'. The
  // first value is the experience already earned and the second the amount required. The season
  // pass uses a different layout and the shorter 'XP', so the two texts are not interchangeable.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Saltar tutorial',
  hardTutorialActionUnavailable: 'Estará disponible más adelante',

  // Settings
  controls: 'Controles',
  game: 'Juego',
  audio: 'Audio',
  display: 'Pantalla',
  settingsAccountSection: 'Cuenta',
  restoreDefaults: 'RESTABLECER AJUSTES',

  // Settings: controls
  changeButtonPosition: 'CAMBIAR POSICIÓN DE BOTONES',
  touchSteering: 'DIRECCIÓN TÁCTIL',
  analogSensitivity: 'SENSIBILIDAD ANALÓGICA',
  invertLook: 'INVERTIR CÁMARA',
  analogBikeSteering: 'DIRECCIÓN ANALÓGICA EN MOTOS',
  autoClimb: 'ESCALADA AUTOMÁTICA',
  change: 'CAMBIAR',

  // Settings: game
  targetingMode: 'MODO DE APUNTADO',
  vehicleCameraHeight: 'ALTURA DE CÁMARA EN VEHÍCULOS',
  maxFrameRate: 'FPS MÁXIMOS',

  // Settings: audio
  sfx: 'SFX',
  music: 'Música',

  // Settings: display
  brightness: 'BRILLO',
  visualEffects: 'EFECTOS VISUALES',
  resolution: 'RESOLUCIÓN',
  drawDistance: 'DISTANCIA DE VISIÓN',
  shadows: 'SOMBRAS',
  carReflections: 'REFLEJOS EN LOS AUTOS',

  // Settings: value chips
  analogue: 'Analógica',
  buttons: 'Botones',
  low: 'Baja',
  medium: 'Media',
  high: 'Alta',
  maximum: 'Máxima',
  off: 'NO',
  classic: 'Clásicas',
  additional: 'Adicionales',
  detailed: 'Detallada',
  autopilot: 'Automático',
  free: 'Libre',

  // Settings: account
  settingsAccountUid: (accountId) => `Cuenta: ${accountId}`,
  settingsAccountDeleteAction: 'Eliminar',
  settingsAccountLearnAction: 'Leer',
  settingsAccountWriteAction: 'Escribir',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Usa el formato Name_Surname',
  shopInputRuleLatinLetters: 'Solo letras latinas',
  // States an upper limit alone, for inputs without a minimum worth showing. Where both ends
  // matter, the range version further down fits better, since it names the minimum as well.
  shopInputRuleMaxLength: (max) => `Longitud máxima: ${max} caracteres`,
  shopInputRuleUnderscoreSpecial: 'Carácter especial obligatorio: “_”',
  shopInputRuleNoDigits: 'No se permiten números',
  // Same sentence as the length rule of character creation but without the closing semicolon,
  // because product rules stand on their own. The two keys are independent, so a change of wording
  // in one does not reach the other.
  shopInputRuleLengthCharsRange: (min, max) => `De ${min} a ${max} caracteres`,
  shopInputRuleDigitsOnly: 'Solo números',
  // Says 'dígitos' where the neighbouring range says 'caracteres', so it suits inputs that accept
  // numbers alone. It describes how many digits are typed, not the size of the value: 3 and 6 mean
  // anything from three to six digits.
  shopInputRuleLengthDigitsRange: (min, max) => `De ${min} a ${max} dígitos`,
  shopInputRuleNotStartWithZero: 'No puede empezar por 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Compra un espacio adicional para tus vehículos.',
  shopSlotAutoBulletUnlimited: 'No hay límite de espacios.',
  // The limit here applies to a single purchase, not to the number of slots a player may own. Its
  // counterpart for players without a cap is the fixed 'no limit' sentence just above, and the
  // caller decides which of them applies.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Puedes comprar hasta ${max} espacios a la vez.`,
  // The verb 'Tienes' stays the same and just the noun changes, giving 'Tienes 1 espacio.' or
  // 'Tienes 5 espacios.'. In Spanish zero goes with the plural noun, so the other text is also the
  // one worded for a player who owns none.
  shopSlotAutoBulletOwned: (count) =>
    plural(count, { one: `Tienes ${count} espacio.`, other: `Tienes ${count} espacios.` }),
  shopSlotBusinessTitle: 'Compra un espacio para tu negocio.',
  // Shows slots owned against the highest number allowed, so 2 and 5 give 'Tienes: 2/5'. The slash
  // form needs no plural handling, unlike the vehicle slot text, which spells out the noun.
  shopSlotBusinessBulletOwned: (owned, max) => `Tienes: ${owned}/${max}`,
  // Takes the number still open to purchase and does not derive it. If 2 of 5 slots are owned, the
  // caller has to pass 3, and the value should come from the same two numbers shown in the owned
  // line, or the popup would contradict itself.
  shopSlotBusinessBulletCanBuy: (count) => `Aún puedes comprar: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: '¿Quieres comprar este vehículo?',
  shopDefaultDescriptionSkin: '¿Quieres comprar este aspecto?',
  shopDefaultDescriptionAccessory: '¿Quieres comprar este accesorio?',
  shopPurchaseCloseButton: 'Cerrar',

  // Purchase confirmation
  shopConfirmTitle: 'Confirmar compra',
  // Noun and adjective both change with the number: 'espacio adicional' for 1, 'espacios
  // adicionales' for 3. That is why both full questions are written out. The vehicle version below
  // differs in its last word alone, so a rewording of one usually belongs in the other too.
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      one: `¿Comprar ${count} espacio adicional para negocios?`,
      other: `¿Comprar ${count} espacios adicionales para negocios?`,
    }),
  // Confirms vehicle slots and keeps the number visible even for a single one: 1 gives '¿Comprar 1
  // espacio adicional para vehículos?'. The player thus sees the quantity that was chosen before
  // agreeing.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      one: `¿Comprar ${count} espacio adicional para vehículos?`,
      other: `¿Comprar ${count} espacios adicionales para vehículos?`,
    }),
  shopConfirmGender: '¿Cambiar de género? Tu apariencia volverá a ser la predeterminada.',
  // The new name is the last thing before the question mark and is inserted without quotes or
  // trimming. Stray spaces around it would therefore be visible, so the value passed should be the
  // one that will really be submitted.
  shopConfirmFamilyName: (name) => `¿Cambiar el nombre de la familia a ${name}?`,
  // Shows the nickname exactly as it is given, underscore included if it has one. The input rules
  // above are separate texts and this function applies none of them, so the check must have
  // happened before the question is asked.
  shopConfirmNickname: (name) => `¿Cambiar tu apodo a ${name}?`,
  // Puts the requested SIM number into the question without grouping its digits. If the number
  // should be shown in groups, the caller has to pass it already split.
  shopConfirmSimCard: (number) => `¿Cambiar el número de tu tarjeta SIM a ${number}?`,
  // The sentence doesn't mention VIP itself, so the argument has to be a full product name that
  // makes sense on its own. Passing just a duration would leave the player with a question that
  // doesn't say what is being bought.
  shopConfirmVip: (name) => `¿Comprar ${name}?`,
  freePrice: 'Gratis',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Servicio no disponible por ahora, inténtalo más tarde',
  shopPurchaseErrorSlotsMax: 'Ya has comprado el máximo de espacios.',
  shopPurchaseErrorPurchaseInProgress: 'La compra ya está en curso. Espera un momento.',
  shopPurchaseErrorNicknameInvalid: 'Ese apodo no cumple las reglas.',
  shopPurchaseErrorFamilyNameInvalid: 'Ese nombre de familia no cumple las reglas.',
  shopPurchaseErrorCantChangeFamilyName: 'No perteneces a una familia o no la lideras.',
  shopPurchaseErrorSimCardInvalid: 'Ese número de tarjeta SIM no cumple las reglas.',
  shopPurchaseErrorSkuNotFound: 'Artículo no encontrado',
  shopPurchaseErrorInsufficientFunds: 'No tienes fondos suficientes para esta compra.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Compra realizada con éxito',
  // States that the items are in the inventory, so it fits an offer whose contents were delivered
  // there. The title names the whole offer, and the plural 'Los objetos' refers to its contents
  // and stays fixed whatever their number.
  shopPurchaseSuccessOffer: (title) =>
    `¡Has comprado ''${title}''! Los objetos están en tu inventario.`,
  // Takes three values in the order they appear: how many reals were bought, the price and the
  // currency of that price. 'reales' is what the player received and is fixed in the text, while
  // the currency argument is what was paid with. A space is already placed between price and
  // currency.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `¡Has comprado ${quantity} reales por ''${price} ${currency}''!`,
  // Has no price, unlike the reals version, and takes the name of the coins as its second
  // argument. Amount and name are joined by a space, so the name is passed without one in front.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `¡Has comprado ''${quantity} ${currency}''!`,
  // One of two outcomes for a bought vehicle; this one says that it went to the inventory. The
  // choice depends on where the vehicle really ended up, which the caller must know, because the
  // function receives nothing except the title.
  shopPurchaseSuccessTransportInventory: (title) =>
    `¡Has comprado ${title}! El vehículo está en tu inventario.`,
  // Outcome for a purchase that succeeded while no vehicle slot was free. It gives the reason as
  // well as the place, so it should not be used for vehicles that reach storage for another cause.
  // The purchase itself is still reported as complete.
  shopPurchaseSuccessTransportStorage: (title) =>
    `¡Has comprado ${title}! No te quedan espacios para vehículos, así que te espera en el almacén`,
  // Reports where the item is and leaves out the words about buying, so it can be read without
  // assuming a purchase has just taken place. The two entries after it do mention the purchase and
  // also call the item an accessory.
  shopPurchaseSuccessSkinsAccessories: (title) => `“${title}” ya está en tu inventario`,
  // Calls the item 'El accesorio' in fixed text, so it reads correctly for accessories, whereas
  // the shorter sentence before it names no kind of item. The title appears just once and the
  // second sentence refers back to it.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `¡Has comprado ${title}! El accesorio está en tu inventario.`,
  // Used when an accessory was bought but did not fit in the inventory. It tells the player both
  // facts, that the purchase went through and that the item is waiting in storage, so that a
  // missing item is not mistaken for a failed payment.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Has comprado ${title}, pero no cabe en tu inventario. El accesorio te espera en el almacén`,
  // Congratulates on a VIP purchase without saying how long it lasts or whether it is already
  // active. Any duration the player should see has to be part of the title that is passed in.
  shopPurchaseSuccessVip: (title) => `¡Felicidades! ¡Has comprado ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Has recibido espacios adicionales para negocios.',
  shopPurchaseSuccessCarSlot: 'Has recibido espacios adicionales para vehículos.',
  shopPurchaseSuccessGender: 'Has cambiado el género de tu personaje',
  // Speaks of 'Tu familia', so it is worded for the player who made the change. The name passed
  // should be the new one: it is the only name in the sentence, and an old one would read as if
  // nothing had changed.
  shopPurchaseSuccessFamilyName: (name) => `Tu familia ahora se llama ${name}`,
  // Confirms the result with the new nickname, where the earlier question asked about it. Passing
  // the same value to both keeps the two messages consistent for the player.
  shopPurchaseSuccessNickname: (name) => `Tu nuevo apodo es ${name}`,
  // Follows a SIM number change and shows the number now in use. As in the question, digits are
  // printed without grouping, so both texts should be given the same representation.
  shopPurchaseSuccessSimCard: (number) => `Tu nuevo número de tarjeta SIM es ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'Tu compra puede tardar hasta 5 minutos en llegar',

  // Purchase overlays
  shopPurchaseLoadingText: 'Procesando la compra...',
  shopRefreshLoadingText: 'Actualizando la tienda...',
  pleaseWait: 'Espera un momento …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Comprar Velno Gems',
  shopGemsPurchaseDescription:
    'Vas a canjear Velno Coins por Velno Gems. Escribe abajo la *cantidad de Velno Coins* que quieres canjear por Velno Gems.',
  // The rate is the number of gems for one coin, not the reverse. With a rate of 10 the text is
  // 'Cambio: 1 VC=10VG', and 5 coins then correspond to 50 gems in the confirmation that follows.
  shopGemsPurchaseRate: (rate) => `Cambio: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Continuar',
  shopGemsPurchaseInvalidAmount: 'Escribe una cantidad válida',
  shopGemsPurchaseConfirmTitle: 'Confirmar compra',
  // Coins given up come first and gems received second, in the arguments and in the sentence.
  // Neither is computed from the rate here: for 5 coins at 10 gems each the caller passes 5 and
  // 50.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `¿Quieres canjear ${coins} Velno Coins por ${gems} Velno Gems?`,
  // Mentions the gems received and leaves out the coins spent. It therefore takes the second value
  // of the confirmation above, and passing the coin amount by mistake would still produce a
  // believable but false sentence.
  shopGemsPurchaseSuccess: (gems) => `Has comprado ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Velno Gems insuficientes',
  // Combines two steps in one question, exchanging coins and then opening the case, so agreeing to
  // it has to lead to both. The order is coins first and gems second, as in the plain exchange.
  // The text for opening ten cases takes the same two values the other way round.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `¡No tienes suficientes Velno Gems! ¿Canjear ${coins} Velno Coins por ${gems} Velno Gems y abrir la caja?`,

  // Web checkout
  payment: 'Pago',

  // Sign-in on the website
  aghanimAuthProcessing: 'Confirmando tu inicio de sesión en el sitio web…',
  aghanimAuthConfirmed: 'Inicio de sesión en el sitio web confirmado',
  aghanimAuthLoginRequired: 'Entra al juego para confirmar el inicio de sesión en el sitio web',
  aghanimAuthServerRequired: 'Elige un servidor en el juego y vuelve a escanear el código QR',
  aghanimAuthExpired:
    'El enlace de inicio de sesión ha caducado. Vuelve a escanear el código QR del sitio web',
  aghanimAuthRejected: 'Esta cuenta no puede iniciar sesión en el sitio web',
  aghanimAuthFailed: 'No se pudo confirmar el inicio de sesión en el sitio web',
  aghanimAuthRetry: 'Reintentar',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Polvo',
  currencyCasinoChips: 'Fichas de casino',
  currencyHalloween: 'Calabazas',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Inicio',
  shopNavCases: 'Cajas',
  shopNavStorage: 'Almacén',
  shopUnavailable: 'Estamos mejorando el servicio. Volverá a funcionar muy pronto',
  productsEmpty: 'No hay artículos disponibles',
  shopBonusMore: 'EXTRA',
  shopAnimatedAccessoryLabel: 'ANIMADO',

  // VIP
  shopVipActivated: 'ACTIVADO',
  // Needs a remaining duration after 'en', for example '3 d 4 h', and not an end date. It is the
  // text for an active VIP state; without one, the fixed 'NO ACTIVADO' label is the matching
  // wording.
  shopVipEndsIn: (time) => `Termina en ${time}`,
  shopVipNotActivated: 'NO ACTIVADO',
  shopVipSelectToExtend: 'Elige para extender:',
  shopVipSelectToActivate: 'Elige para activar:',
  // The plus sign is part of both forms because the days are a bonus on top of the chosen product:
  // 1 gives '+1 DÍA' and 3 gives '+3 DÍAS'. A value passed with its own plus sign would show two.
  shopVipBonusDays: (days) => plural(days, { one: `+${days} DÍA`, other: `+${days} DÍAS` }),
  shopVipBenefitsTitle: 'VENTAJAS VIP:',
  shopVipBenefitsSubtitle: 'Ventajas del estado VIP:',
  shopVipBenefitSalary: '*+50%* de salario. Máximo 1500 al día.',
  shopVipBenefitExperience: '*+100%* de experiencia',
  shopVipBenefitHp: '*+50 HP* cuando te reaniman los médicos y cuando apareces en el hospital',
  shopVipBenefitTransport: 'Llama a tu vehículo para que venga hasta ti',
  shopVipBenefitPriority: 'Prioridad en la cola si el servidor está lleno',
  shopVipBenefitHome: 'El plazo máximo para pagar la casa pasa de 7 a 21 días',
  shopVipBenefitChat: 'Acceso al chat VIP:\n*/vip* - activar o desactivar el chat VIP',
  shopVipBenefitFortuneWheel:
    '1 giro gratis de la rueda de la fortuna tras una hora extra de juego',

  // Cases
  shopCaseLimitedBadge: 'LIMITADA',
  shopCaseSaleBadge: 'OFERTA',
  // Uses the multiplication sign, so 10 gives 'ABRIR ×10'. A number in this layout needs no plural
  // form, which lets one text cover single and multiple openings.
  shopCaseOpenCount: (count) => `ABRIR ×${count}`,
  shopCaseDailyNotOwned:
    '¡No tienes ninguna caja diaria! Juega 20 minutos y consigue una en RozOra.',
  shopCaseSpecialNotOwned:
    '¡No tienes ninguna caja especial! Pulveriza objetos en el almacén para conseguir una.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Probabilidades: ${name}`,
  shopCaseDropRateGotIt: 'Entendido',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Confirmación',
  // Already contains the word 'caja', so it takes just the number and says nothing about which
  // case is opened. The purchase question below works the other way: it takes the name and no
  // number.
  shopCaseOpenConfirmDescription: (count) => `¿Abrir caja ×${count}?`,
  shopCaseOpenConfirmButton: 'Abrir',
  shopCasePurchaseConfirmTitle: 'Confirmar compra',
  // The name has to include the word for a case if the player is meant to read it, since the
  // sentence adds none. It asks about buying and does not mention opening, unlike the ten-case
  // texts that follow.
  shopCasePurchaseConfirmDescription: (name) => `¿Comprar ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Confirmar compra',
  // The ten is written into the text, so this entry cannot be reused for another batch size. It
  // covers the case where nothing more has to be bought; the next entry is the one for a player
  // who owns fewer than ten.
  shopCaseOpenX10ConfirmDescription: (name) => `¿Abrir ${name} x10?`,
  // Worded for a player who owns some of the ten cases but not all. Owned and missing should add
  // up to 10: with 4 owned, 6 are missing, and the price must be the cost of those 6 in Velno
  // Gems, not of the full set. The missing number stands in parentheses, so the surrounding words
  // need no change between one and several. The arguments follow the order of the text: owned,
  // name, missing, price.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Tienes ${owned} de 10: ${name}.\n¿Comprar las que faltan (${missing}) por ${price} Velno Gems y abrirlas?\nTras la compra abrirás las 10 cajas.`,
  shopCaseOpenX10ConfirmButton: 'Abrir x10',
  // Gems come first here and coins second, the reverse of the single-case text about insufficient
  // gems. The gems are the amount still lacking and the coins are what will be exchanged to cover
  // it. A player with 300 gems who needs 1000 lacks 700, and 700 is the value to pass.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Te faltan ${gems} Velno Gems para abrir 10 cajas. ¿Canjear ${coins} Velno Coins y abrirlas? Tras la compra abrirás las 10 cajas.`,

  // Case opening scene
  shopCaseProcessingText: 'Procesando...',
  shopCaseOpeningTapToOpen: 'TOCA PARA ABRIR LA CAJA',

  // Case rewards
  shopCaseRewardSkip: 'SALTAR',
  shopCaseRewardRemaining: 'Quedan',
  shopCaseRewardClaim: 'RECLAMAR TODO',
  shopCaseRewardDisenchant: 'PULVERIZAR',
  shopCaseRewardsClaimedSuccess: '¡Recompensas añadidas al almacén!',
  shopCaseRewardSelectAll: 'Seleccionar todo',
  shopCaseRewardYouReceived: 'HAS RECIBIDO',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Pulverizar objetos',
  // Asks before the objects are turned into dust, which the help text says can't be undone. The
  // amount is the dust that will be received and goes on a second line. It should be computed
  // before the question is shown, so that the player agrees to the real figure.
  shopCaseSprayConfirmDescription: (amount) =>
    `¿Seguro que quieres pulverizar el objeto?\nRecibirás ${amount} de polvo`,
  shopCaseSprayConfirmButton: 'Pulverizar',
  // Reports the dust actually received, after the action has finished. The storage section has a
  // key with identical wording, and the two are separate strings, so a change of phrasing has to
  // be made in both to keep them alike.
  shopCaseSpraySuccess: (amount) => `Objetos pulverizados. Has recibido ${amount} de polvo`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Caja especial x${count}`,
  shopCaseTapToContinue: 'Toca para continuar',

  // Cases help
  shopCasesHelpTitle: 'Todo sobre las cajas',
  shopCaseTutorialStep1Title: 'CAJAS',
  shopCaseTutorialStep1:
    '¡Abre cajas y consigue recompensas al azar de distintos tipos y rarezas! Cuanto más raro es el objeto, más valiosa es la recompensa.',
  shopCaseTutorialStep2Title: 'PULVERIZA OBJETOS',
  shopCaseTutorialStep2:
    'Pulveriza los objetos que no quieras para conseguir polvo y llenar la barra de polvo. Cuando se llene, ¡recibirás una caja especial gratis! \n\nIMPORTANTE: la experiencia y las monedas no se pueden pulverizar.',
  shopCaseTutorialStep3Title: '¿CÓMO CONSIGO UNA CAJA ESPECIAL?',
  shopCaseTutorialStep3:
    'Después de abrir cajas, toca las tarjetas de los objetos que quieras pulverizar. En los objetos seleccionados verás cuánto polvo vas a recibir y se activará el botón “Pulverizar”. \n\n¡ATENCIÓN! Una vez confirmada, esta acción no se puede deshacer.',
  shopCaseTutorialStep4Title: 'ALMACÉN DE RECOMPENSAS',
  shopCaseTutorialStep4:
    'Aquí se guardan todas las recompensas de las cajas y los objetos que no cupieron en el inventario principal. \n\nEn el almacén puedes pulverizar un objeto o pasarlo a tu inventario.',
  shopCaseTutorialGotIt: '¡Entendido!',

  // Storage
  storageSelectItems:
    'Selecciona uno o varios objetos. Envíalos al inventario o pulverízalos para conseguir polvo.',
  storageTakeAction: 'Retirar',
  storageDustAction: 'Pulverizar',

  // Storage: item details
  storageItemsInInventory: (count) => `Objetos en el inventario: ${count}`,
  storageSelectAction: 'Elige una acción disponible',
  storageShelfLife: 'Vigencia:',
  storageShelfLifeUnlimited: 'ilimitada',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Días de VIP que puedes activar: ${days}`,
  storageVipStatusLabel: 'Estado VIP: ',
  storageVipStatusActive: 'activo',
  storageVipStatusNotActive: 'no activado',
  // Brings its own parentheses because it is an addition to the VIP status, as in 'Estado VIP:
  // activo (restante: 3 d)'. The label above ends in a space for the same reason, but no space
  // separates the status from this part, so the layout has to provide it.
  storageVipRemaining: (time) => `(restante: ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: '¿Cuántos quieres pulverizar?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Objetos pulverizados. Has recibido ${amount} de polvo`,
  storageMoveToInventorySuccess: 'Añadido al inventario',
  storageItemExpiredWarning: 'Este objeto ha caducado y ya no se puede usar',
  storageNoAutoSlotsWarning: 'No te quedan espacios para vehículos',
  storageNoSpaceWarning: '¡Primero haz sitio en el inventario!',
  storageBuySlotsAction: 'Comprar',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'DADOS',
  casinoSlotsTitle: 'TRAGAMONEDAS',
  fortuneWheelTitle: 'RUEDA DE LA FORTUNA',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Apuesta aceptada',
  casinoDiceConfirmOrIncrease: 'Escribe la cantidad',
  casinoDiceWaitGameEnd: 'Espera a que termine la partida',
  casinoDiceWaiting: 'Esperando',
  casinoDiceGameFinished: 'Partida terminada.',
  casinoDiceGameInProgress: 'La partida ya ha empezado',
  // Ends with the bare number, without a unit. The suffix 's' is a separate entry next to it, so
  // the caller decides whether to append it: 12 gives 'Siguiente en: 12', or '12s' once the suffix
  // is joined on.
  casinoDiceNextIn: (seconds) => `Siguiente en: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Says 'maximum bet' without saying whose or why, whereas the table version below ties the limit
  // to the table. Where the two limits differ, the wrong key would show a number that doesn't
  // match its label.
  casinoDiceMaxBet: (amount) => `Apuesta máxima: ${amount}`,
  casinoDicePlaceBet: 'Apostar',
  // Names the table as the source of the limit. The function does not compare it with other limits
  // or with the player's balance, so it is plain information and not a check.
  casinoDiceTableMaxBet: (amount) => `Apuesta máxima de la mesa: ${amount}`,
  casinoYou: 'Tú',

  // Blackjack
  casinoBlackjackPlaceBets: '¡Haz tu apuesta!',
  casinoBlackjackGameStartsIn: 'La partida empieza en:',
  casinoBlackjackTurnPhase: 'Tiempo de turno:',
  casinoBlackjackHitOrStand: '¿Te plantas o pides otra carta?',
  casinoBlackjackStand: 'Plantarse',
  casinoBlackjackHit: 'Pedir carta',
  casinoBlackjackYourBet: 'Tu apuesta',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Libre',
  casinoBlackjackBetPlaced: 'Apuesta hecha',
  casinoBlackjackNoBet: 'Sin apuesta',
  casinoBlackjackDealer: 'CRUPIER',
  // Starts a line that can be completed with one of the result endings below. Those begin with a
  // space, so joining them directly works: 22 points plus the bust ending gives 'Puntos: 22 (se
  // pasa)'. Removing that leading space would glue the two parts together.
  casinoBlackjackPoints: (points) => `Puntos: ${points}`,
  casinoBlackjackResultBlackjack: ' (Blackjack)',
  casinoBlackjackResultWin: ' (gana)',
  casinoBlackjackResultBust: ' (se pasa)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'No hay sitios libres en esta mesa',
  casinoBlackjackGameInProgressWait: 'Hay una partida en curso, espera a la siguiente',
  casinoBlackjackBetAlreadyPlaced: 'Ya has apostado, espera a que empiece la partida',
  casinoBlackjackMaxCardsTaken: 'Ya tienes el máximo de cartas',
  casinoBlackjackWaitNewGame: 'Espera a que empiece una nueva partida',
  casinoBlackjackLose: 'Has perdido. ¡Más suerte la próxima vez!',
  casinoBlackjackPush: 'Empate. Recuperas tu apuesta',
  casinoBlackjackBust: 'Te has pasado, fin de la partida. ¡Más suerte la próxima vez!',
  casinoBlackjackYouWonTitle: 'Has ganado:',
  // Just the amount and the word for chips, because the title 'Has ganado:' stands separately
  // above it. The next chip text contains the verb as well, so placing that one under the title
  // would say the same thing twice.
  casinoBlackjackChipsAmount: (amount) => `${amount} fichas`,
  casinoBlackjackCongratsBlackjack: '¡Felicidades! ¡Blackjack!',
  // A complete sentence for places where no title is shown. It takes the same amount as the short
  // version, which avoids having to assemble a sentence from two translated pieces.
  casinoBlackjackYouWon: (amount) => `Has ganado ${amount} fichas`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# REGLAS DEL JUEGO\n\n## OBJETIVO\n\nSuma todos los puntos que puedas sin pasarte de 21 y supera al crupier.\n\n## CÓMO SE JUEGA\n\nEl jugador y el crupier reciben 2 cartas cada uno.\n\nEl crupier tiene una carta boca arriba y otra boca abajo.\n\n## CÓMO SE GANA\n\nGanas si:\n- tienes más puntos que el crupier\n- el crupier se pasa de 21',

  // Dice
  casinoDiceBetPhase: 'Haz tu apuesta',
  casinoDiceWaitingPlayersPhase: 'Esperando jugadores',
  casinoDiceRollPhase: 'Ronda actual',
  casinoDiceConfirmParticipation: 'Iguala la apuesta y confirma tu participación',
  casinoDiceRollHint: 'Lanza los dados.\nGana el valor más alto',
  casinoDiceAlreadyRolled: 'Ya has lanzado.\nEspera a los demás jugadores',
  casinoDiceRoll: 'Lanzar dados',

  // Dice: bank and seats
  casinoDiceBank: 'Bote',
  // This is a function even though it takes no argument, so callers must invoke it like the other
  // parametrised entries; using it as a string would not give the text. It contains no amount. The
  // trailing space leaves room for whatever is placed after it, so it should not be trimmed away.
  casinoDiceWinnerTakes: () => 'El ganador se lleva: ',
  casinoDiceEmptySlot: 'Vacío',
  casinoDiceNotRolled: 'Sin lanzar',

  // Dice: notices
  casinoDiceMinBetReached: 'Esta es la apuesta mínima',
  casinoDiceMaxBetReached: 'Esta es la apuesta máxima',
  casinoDiceBetAlreadyPlaced: 'Ya has apostado, espera a que empiece la partida',
  casinoDiceAlreadyRolledHint: 'Ya has lanzado los dados, espera a los demás jugadores',
  casinoDiceGameFinishedHint: 'La partida ha terminado, espera a que empiece otra',
  casinoDiceGameOverForYou: 'La partida ha terminado para ti',
  casinoDiceYouWonTitle: 'HAS GANADO:',
  // Pairs with the upper-case dice title above it, in the same way as the blackjack title and
  // amount. It returns the same words as the blackjack version but stays a separate key, so each
  // game can be worded on its own.
  casinoDiceWinChips: (amount) => `${amount} fichas`,

  // Slot machine
  casinoSlotsTotalBet: 'APUESTA TOTAL',
  casinoSlotsYouWonTitle: 'HAS GANADO',
  casinoSlotsSuperWinTitle: '¡SUPERPREMIO!',
  casinoSlotsWinChipsLabel: 'fichas',
  casinoSlotsWaitMessage: 'Espera el resultado',
  casinoSlotsErrorMessage: 'Error. Revisa tu conexión a internet.',
  casinoSlotsJackpotTitle: '¡JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Girar',
  casinoVipFreeSpinsInfo: '¡1 giro gratis cada día tras 2 h de juego!',
  casinoNextFreeSpinIn: 'Siguiente en:',
  casinoFreeSpinAvailableLabel: 'Giro gratis',
  casinoFreeSpinAvailableStatus: 'disponible',
  casinoVipDescriptionLocked: '1 giro gratis al día tras 1 h más de juego.',
  casinoVipDescriptionUnlocked: '+1 giro gratis en',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Rueda de la fortuna: probabilidades',
  casinoWheelInfoGuaranteedRewardLabel: 'Una recompensa de la lista, garantizada:',
  confirmCta: 'CONFIRMAR',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'HAS GANADO:',
  casinoWheelWinChipsLabel: 'fichas',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'COMPRAR FICHAS',
  // The rate is the price of one chip in reals, so 10 gives '1 ficha = 10 R$'. Opening and closing
  // asterisks enclose the whole sentence, including the final full stop, and both must stay for
  // the pair to match.
  casinoChipsPurchaseRate: (rate) => `*Cambio: 1 ficha = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: '¿Cuántas fichas quieres comprar?',
  casinoChipsInputHint: 'Escribe un valor',
  buy: 'Comprar',
  casinoChipsPurchaseConfirmTitle: 'CONFIRMAR COMPRA',
  // The arguments come in the opposite order to the sentence: price first, chips second, while the
  // text names the chips first. At a rate of 10, buying 50 chips is a call with 500 and 50 and
  // reads as 50 chips for 500 R$. Reversing them would ask about 500 chips for 50 R$.
  casinoChipsPurchaseConfirmBody: (price, chips) =>
    `¿Quieres comprar *${chips} fichas* por *${price} R$*?`,
  casinoChipsRealsCurrencyName: 'Reales',

  // Selling chips
  casinoChipsSellTitle: 'VENDER FICHAS',
  casinoChipsSellEnterAmount: '¿Cuántas fichas quieres vender?',
  casinoChipsSellAction: 'Vender',

  // Leaving the casino
  casinoExitConfirmTitle: 'Salir',
  casinoExitConfirmBody: 'Perderás tu apuesta. ¿Seguro que quieres salir de la partida?',
  casinoExitConfirmStay: 'Quedarse',
  casinoExitConfirmLeave: 'Salir',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'A la venta',
  dealerSoldOut: 'AGOTADO',

  // Car dealer: colors
  dealerTabBodyColor: 'Color principal',
  dealerTabWheelColor: 'Color secundario',
  dealerColorGray: 'Gris',
  dealerColorLightBlue: 'Celeste',
  dealerColorBlue: 'Azul',
  dealerColorRed: 'Rojo',
  dealerColorBurgundy: 'Granate',
  dealerColorBrown: 'Marrón',
  dealerColorYellow: 'Amarillo',
  dealerColorOrange: 'Naranja',
  dealerColorGreen: 'Verde',
  dealerColorDarkGreen: 'Verde oscuro',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Morado',
  dealerColorWhite: 'Blanco',
  dealerColorBlack: 'Negro',
  // Labels a colour by its identifier, giving 'Color 12' for 12. The named colours above are
  // independent strings and nothing here links an identifier to one of them, so that lookup, and
  // the decision to use this text instead, belongs to the caller.
  dealerColorNumber: (colorId) => `Color ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: '¡Compra realizada! Puedes llamar a tu auto desde un parquímetro',
  dealerPurchaseSuccessFamily:
    '¡Compra realizada! El auto ya forma parte de la flota de tu familia',
  dealerNotAvailable: 'Este auto está agotado. ¡Atención a las novedades del catálogo!',
  dealerFamilyColorOnly: 'Los autos para tu familia solo se venden en el color de la familia.',
  dealerColorLocked: 'Este color aún no está disponible',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Sin espacios para vehículos',
  dealerNoSlotsDescription:
    'Todos tus espacios para vehículos están ocupados. ¿Quieres comprar uno más?',
  dealerGoTo: 'Ir',
  dealerTestDriveButton: 'Probar',
  // Asks before a test drive starts, with the vehicle name placed straight after the verb. The
  // title is used as received, so it should be the display name and not an internal identifier.
  dealerTestDriveConfirm: (vehicleName) => `¿Salir a probar ${vehicleName}?`,
  dealerTestDriveStartAction: 'Empezar',
  dealerPurchaseConfirm: '¿Quieres comprar este vehículo?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'CATÁLOGO DEL CONCESIONARIO',
  dealerAssortmentSchedulePrefix: 'El catálogo del concesionario se renueva ',
  dealerAssortmentScheduleHighlight: 'los lunes a las 00:00',
  dealerAssortmentDescription:
    'Puedes ver todos los autos, pero solo comprar los modelos que haya en ese momento.\nPásate por el concesionario para estar al tanto de las novedades del catálogo.',
  // Gives the time left until the catalogue changes, while the schedule texts above state the
  // fixed moment, Mondays at 00:00. Both describe the same event, so a change to the schedule has
  // to be made in the wording as well as in the value behind this countdown.
  dealerAssortmentRefreshIn: (time) => `El catálogo se renueva en: ${time}`,

  // Garage
  garageEmpty: '¡Aún no tienes vehículos!',

  // Styling center
  neonType: 'Tipo de neón',
  neonColor: 'Color del neón',
  lightsColor: 'Color de faros',
  windowTintColor: 'Color del tinte',
  bodyColor: 'Color de carrocería',
  wheelColor: 'Color de ruedas',
  vinyl: 'Vinilo',
  stroboscopes: 'Estrobos',

  // Styling center: variants
  noNeon: 'Sin neón',
  staticNeon: 'Fijo',
  blinkingNeon: 'Parpadeante',
  sharpNeon: 'Brusco',
  rainbowNeon: 'Suave',
  noStrobe: 'Sin estrobos',
  policeStrobe: 'Policía',
  strobeMode2: 'Modo 2',
  strobeMode3: 'Modo 3',
  strobeMode4: 'Modo 4',
  noVinyl: 'Sin vinilo',

  // Styling center: dialogs
  neonTypeIncompatible: '¡Este tipo de neón no permite elegir color!',
  cancel: 'Cancelar',
  install: 'Instalar',

  // Tire service
  suspensionHeight: 'Altura de la suspensión',
  tireWidth: 'Ancho de neumáticos',
  wheelSpacers: 'Separadores',
  frontCamber: 'Inclinación delantera',
  rearCamber: 'Inclinación trasera',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'RECOMPENSAS',
  velnoPassNavDailyTasks: 'MISIONES DIARIAS',
  velnoPassNavWeeklyTasks: 'MISIONES SEMANALES',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Termina en ${time}`,
  velnoPassOpenCta: '¡ABRIR!',
  velnoPassUpgradeCta: '¡MEJORAR!',
  velnoPassActivatedCta: 'ACTIVADO',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Límite semanal: ',
  // Completes the weekly limit prefix, which ends in a space: 300 and 1000 give 'Límite semanal:
  // 300/1000XP' when joined. Here the unit is attached after the second number, while the level
  // progress label puts 'XP' in front, so the two are not built alike.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ NIVELES',
  velnoPassMaxLevelCta: 'NIV. MÁX.',
  velnoPassCollectAllCta: 'RECLAMAR TODO',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'NO DISPONIBLE',
  velnoPassActivatePremiumCaption: '¡Desbloquea las recompensas Premium!',
  velnoPassActivatePremiumCta: 'ACTIVAR VELNO PASS',
  velnoPassRewardClaimedCta: 'RECLAMADA',
  velnoPassRewardCollectCta: 'RECLAMAR',
  storageVipActivateAction: 'Activar',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded:
    'No puedes reclamar la recompensa: la temporada de Velno Pass ya ha terminado',
  velnoPassRewardClaimError: 'No se pudo reclamar la recompensa. Inténtalo más tarde',
  velnoPassRewardsAddedToStorage: "¡Recompensas añadidas al 'Almacén'!",
  shopCaseRewardTapToContinue: 'TOCA PARA CONTINUAR',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Comprar niveles',
  velnoPassBuyLevelsShopSubtitle: '¡Compra niveles y avanza más rápido en Velno Pass!',
  // Ends with a full stop, unlike the two lines after it, so the three texts are easiest to show
  // on separate lines. The level is the one reached before the purchase.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Tu nivel actual: ${level}.`,
  // Gives the highest level of the pass, which bounds the purchase: at level 40 of 50 no more than
  // 10 levels are left. The function just prints the number, so the amount offered next has to
  // respect it.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Nivel máximo: ${level}`,
  // The number of levels the player may still buy, worked out by the caller. The colon layout
  // means that 1 and 10 read equally well. When nothing can be bought, the fixed sentence right
  // below is the clearer message.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Puedes comprar: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Ahora mismo no puedes comprar niveles.',
  velnoPassBuyLevelsProcessing: 'Procesando...',
  velnoPassBuyLevelsInvalidQuantity: 'Escribe un número de niveles válido.',
  velnoPassBuyLevelsConfirmTitle: 'CONFIRMAR COMPRA',
  // The quantity stands in parentheses after the noun, so 'niveles' can stay plural and no plural
  // selection is needed. The price isn't part of the question and has to be shown elsewhere if the
  // player should see it here.
  velnoPassBuyLevelsConfirmBody: (levels) => `¿Comprar niveles de Velno Pass (${levels})?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Velno Coins insuficientes',
  velnoPassBuyLevelsCurrencyInfoBody: '¿Quieres recargar Velno Coins?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'IR',

  // Season pass: level-up
  velnoPassLevelUpTitle: '¡NUEVO NIVEL!',
  // Shows the gain and not the level reached: going from 7 to 10 is a call with 3 and gives '+3
  // NIV.'. The abbreviation works for one level as well as for several, so a single text is
  // enough.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} NIV. DE VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'TOCA PARA CONTINUAR',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Consigue al instante:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Acceso a las recompensas Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Acceso a las misiones Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Incluye el pase Premium y te da al instante:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 niveles de Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 caja de autos',
  // The vehicle name sits between single quotes that belong to the text. It stands in a list with
  // the fixed bonuses of ten levels and one case, so it names the one item of that list that
  // varies from call to call.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Vehículo exclusivo '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 niv.',
  // Tells players which level opens all the exclusive rewards, once they also hold the Premium
  // pass. The level is an argument, so the threshold can change without touching the translation.
  // The single quotes around the names and the number are returned as part of the string.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Desbloquea 'Velno Pass Premium' y llega al nivel '${level}' para conseguir todas las 'recompensas exclusivas' de esta temporada`,
  // Vehicle first and case second, which is the reverse of the two success messages further down.
  // Both are probably plain names, so a mix-up would go unnoticed by the compiler. The ten levels
  // are written into the sentence, as they are in the bullet above, and would have to be changed
  // in each text together.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Mejora tu 'VELNO PASS' a 'Exclusive' y consigue al instante '10 niveles del pase'. ¡Y de regalo te llevas en exclusiva '${vehicleName}' y '${caseName}'!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) =>
    `¿Seguro que quieres comprar Velno Pass Premium por ${price}?`,
  // For buying Exclusive outright, without owning a lower pass. The price ends the question and no
  // currency is added, so the value should already include it, for example '500 Velno Coins'.
  velnoPassPurchaseConfirmBodyExclusive: (price) =>
    `¿Seguro que quieres comprar Velno Pass Exclusive por ${price}?`,
  // For players who move up from an existing pass, hence 'mejorar' instead of 'comprar'. The price
  // to pass is the cost of the upgrade. Using the outright price here would ask the player to
  // confirm the wrong sum.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `¿Seguro que quieres mejorar a Velno Pass Exclusive por ${price}?`,
  velnoPassPurchaseSuccessPremium: '¡Velno Pass Premium activado!',
  // Case first and vehicle second, unlike the upgrade description above. The ten levels are fixed
  // wording and the message sends the player to storage, so it should be shown once the rewards
  // have been placed there.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `¡Has conseguido 10 niveles de Velno Pass, ${caseName} y ${vehicleName}! Las recompensas están en el almacén.`,
  // Uses the same argument order as the outright purchase, case and then vehicle, so the two
  // success texts can be called alike. The difference is the opening, which says that the player
  // now has Exclusive.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `¡Ya tienes Velno Pass Exclusive! Has conseguido 10 niveles, ${caseName} y ${vehicleName}. Las recompensas están en el almacén.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'RECLAMAR',
  velnoPassTaskCompletedLabel: 'COMPLETADA',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // Worded without saying daily or weekly, so it serves either list of tasks. The caller passes
  // the time left for the list on screen, since the function cannot tell which one is being shown.
  velnoPassTasksRefreshIn: (time) => `Nuevas misiones en: ${time}`,
  velnoPassTasksResetCta: 'RENOVAR MISIONES',
  velnoPassTaskTrackingStarted: 'Estás siguiendo esta misión',
  velnoPassTaskTrackingStopped: 'Ya no sigues esta misión',
  reals: 'Reales',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'CONFIRMACIÓN',
  velnoPassTasksResetBodyDaily: '¿Renovar las misiones <hl>diarias</hl>?',
  velnoPassTasksResetBodyWeekly: '¿Renovar las misiones <hl>semanales</hl>?',
  velnoPassTasksResetSubtitle: 'Las misiones completadas no se renovarán',

  // Season pass: load error
  tryLater: 'Inténtalo más tarde',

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
  halloweenTabFinished: 'Finalizado',
  // Text for a tab that hasn't opened yet, while the fixed 'Finalizado' covers one that is over.
  // The time is what remains until the start, already formatted, and must fit on a tab.
  halloweenTabStartsIn: (time) => `Empieza en: ${time}`,
  halloweenEventStartsInLabel: 'El evento empieza en:',
  halloweenEventTimerLabel: 'El evento termina en:',
  halloweenEventFinished: '¡El evento ha terminado!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    '¡Gana calabazas, gasta calabazas y entra en los puestos premiados de la clasificación para llevarte aún más calabazas!\n\n¡Ve al cementerio para visitar la tienda del evento y convertir tu auto en una calabaza!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'La noche del 31 de octubre, todo Velno sale a la calle para celebrar Halloween. Entra al juego a medianoche: ¡los espíritus tienen regalos para todos!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Semana de sorpresas: de 13:00 a 00:00, ¡cada hora hacemos regalos a habitantes de Velno elegidos al azar! Participa toda la ciudad. ¡Sigue en línea y prueba suerte!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Lucha contra otras familias por el control de las calles. ¡Demuestra quién manda aquí!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Todos contra todos en una arena cerrada: lucha contra otros jugadores y gana calabazas cada día',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Una vuelta por la ciudad de noche: ¡cruza la meta y gana calabazas cada día!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Ir',
  halloweenEventNotStarted: 'El evento aún no ha empezado',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Para unirte al evento necesitas',
  // Lower case and without a full stop because it continues the label above: together they read
  // 'Para unirte al evento necesitas nivel 5'. Capitalising it would break the sentence in two.
  halloweenLevelRequirementValue: (level) => `nivel ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    '¡Nuevo día, nuevas recompensas! ¡Juega 30 minutos y recibe un regalo especial de los espíritus de Halloween!',
  // The number is printed as received, so a list counted from 0 has to be shifted by one before
  // the call: index 0 should be passed as 1 to give 'Día 1'.
  halloweenAdventDay: (day) => `Día ${day}`,
  halloweenAdventNextRewardLabel: 'Próxima recompensa en:',
  halloweenAdventClaim: 'Reclamar',
  halloweenAdventClaimAll: 'Reclamar todo',
  halloweenAdventClaimNotYet: 'Aún no es hora de reclamar la recompensa',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'En Velno pasan cosas raras: ¡por todas partes aparecen calabazas que hablan! ¡Explora el mundo, encuéntralas todas, descubre qué quieren contarte y consigue una recompensa especial!',
  halloweenAnomaliesProgressLabel: 'Calabazas ocultas encontradas:',
  // The count is the number of pumpkins the reward is given for, not how many have been found,
  // which has a label of its own above. The noun alone changes between the forms. This is the text
  // for the locked state; two fixed strings below cover the claimable and the claimed ones.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `¡Recompensa especial por ${count} calabaza!`,
      other: `¡Recompensa especial por ${count} calabazas!`,
    }),
  halloweenAnomaliesRewardClaimable: 'Reclamar recompensa',
  halloweenAnomaliesRewardClaimed: 'Recompensa reclamada',
  // Closes with a full stop so that the fixed call to hurry can follow as a second sentence. The
  // time is the wait until the next wave, inserted after 'en'.
  halloweenAnomaliesNextWave: (time) => `Nueva oleada en ${time}.`,
  halloweenAnomaliesHurryUp: '¡Date prisa!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'El evento está a punto de empezar. ¡Prepárate para competir en la clasificación!',
  halloweenRatingPlaceColumn: 'Puesto',
  halloweenRatingPlayerColumn: 'Jugador',
  halloweenRatingScoreColumn: 'Puntos',
  halloweenRatingRewardsColumn: 'Premios',
  // Marks the viewer's own row in the table by adding '(tú)' after the name. It must be applied to
  // that row alone; other players keep their plain name.
  halloweenRatingCurrentPlayer: (name) => `${name} (tú)`,
  halloweenRatingNoPointsHint: 'Gana monedas del evento para entrar en la clasificación',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Ya has reclamado esta recompensa',
  halloweenRewardNotAvailable: 'Esta recompensa aún no está disponible',
  halloweenRatingRewardNotAvailable: 'Tu puesto no tiene recompensa',
  halloweenRatingUnavailable: 'La clasificación ya no está disponible',

  // Halloween: shop
  halloweenShopInfoTitle: 'Cómo funciona la tienda',
  // The two arguments are not data but an opening and a closing marker, placed on either side of
  // the heading about purchase limits. That way the translation fixes which words are highlighted
  // and the caller decides how. They have to form a matching pair, or the style could run on into
  // the bullet points. The reset time of 00:00 and the rule about the icon are plain text here and
  // must follow the shop's real behaviour.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Canjea Caveiras, las monedas especiales del evento, por objetos exclusivos: aspectos, accesorios, vehículos y consumibles útiles.\nGana Caveiras participando en las actividades del evento y abriendo cajas temáticas.\n\n${colorStart}Límites de compra${colorEnd}\nAlgunos objetos tienen unidades limitadas. El número de cada tarjeta indica cuántas más puedes comprar.\n• Los límites con el icono de actualización se reinician cada día a las 00:00 (hora del servidor).\n• Los límites sin icono valen para todo el evento y no se reinician.`,
  halloweenShopClosesIn: 'La tienda cierra en:',
  // Units still available to this player come first and the limit second, so 2 left out of 5 reads
  // 'Disponibles: 2/5'. This counts down, the opposite of the owned-slots text, where the first
  // number grows with purchases.
  halloweenShopAvailable: (left, limit) => `Disponibles: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Confirmar compra',
  // Item and price are each enclosed in asterisks, but the currency stays outside them, so any
  // emphasis covers the number and not its unit. A space already separates the two. The order of
  // the arguments follows the sentence.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `¿Comprar *${item}* por *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Toca para escribir la cantidad',
  halloweenShopLimitReachedEvent: 'Ya no puedes comprar más unidades de este objeto',
  halloweenShopLimitReachedDaily: 'Has alcanzado el límite diario. ¡Vuelve más tarde!',
  halloweenShopNotEnoughCurrency: 'Saldo insuficiente',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: '¡Acaba con tus rivales!',
  darkDuelVictory: 'Victoria',
  darkDuelMatchOver: 'Fin del combate',
  // Speaks to the player who scored, so the name to pass is that of the defeated rival. The next
  // entry is the mirror image for the player who lost.
  darkDuelYouKilled: (name) => `Has eliminado a ${name}`,
  // Here the name is that of the opponent who won. Both texts take a single name, so passing the
  // right one is up to the caller: with the wrong key the outcome would be reported the other way
  // round.
  darkDuelYouWereKilled: (name) => `Te ha eliminado ${name}`,
  // The plural form follows the number of rounds, and the weapon name is the same in both texts: 1
  // gives '+ 1 bala' and 30 gives '+ 30 balas'. The weapon comes first among the arguments, while
  // the selector receives the second one.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `Recibido: ${weapon} + ${rounds} bala`,
      other: `Recibido: ${weapon} + ${rounds} balas`,
    }),
  // Third-person version for everyone watching, so it needs both names, with the killer first.
  // Reversing them would still give a correct sentence that states the opposite result.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} ha eliminado a ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'Fin de la carrera. Quedas fuera',

  // Family war
  warLeaders: 'LÍDERES',

  // Deliveries
  guaranaDelivery: 'Entrega de guaraná',
  mafia: 'Mafia:',
  time: 'Tiempo:',
  details: 'Más detalles',
  materialsDelivery: 'Entrega de materiales',
  deliveryStatus: 'Estado:',
  materialsQuantity: 'Cantidad:',

  // Quest
  questWidgetCompleted: 'Completada',

  // Banners
  promoBannerDetails: '¡Vamos!',
  bannerSuperSaleBadge: 'SUPEROFERTA',
  ftubStatusAvailable: 'DISPONIBLE:',

  // Daily-reward subscription
  velnoDawnTitle: 'SUSCRIPCIÓN VELNO DAWN',
  velnoDawnActivated: 'ACTIVADA',
  // The unit is part of the text, so the argument is a bare number. It is inserted with the
  // default conversion, which adds no thousands separators: 1130 is shown as '1130 VELNO GEMS'.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'en 28 días de suscripción para',
  velnoDawnDurationPurpose: 'comprar cajas',
  velnoDawnPurchaseBonusTitle: 'LLÉVATELO AL INSTANTE CON TU COMPRA',
  velnoDawnMultiplePurchases: 'Se puede comprar varias veces',
  // The remaining activations come before the maximum. The information text below gives 28 days
  // per subscription and 168 active days at most, which makes six subscriptions, so a maximum
  // shown here should agree with that wording.
  velnoDawnAvailability: (left, max) => `Disponibles: ${left}/${max}`,
  velnoDawnBuy: 'COMPRAR',
  velnoDawnFullAvailableLine1: 'Nueva suscripción disponible',
  // Second half of a message whose first line is the fixed text above: 'Nueva suscripción
  // disponible' and then 'en 3 d'. It starts in lower case for that reason and makes little sense
  // if shown alone.
  velnoDawnFullAvailableLine2: (time) => `en ${time}`,
  // Colon layout, so one remaining day needs no special form. The reward window has the same
  // wording with a full stop at the end, because there it is one of several sentences.
  velnoDawnDaysRemaining: (days) => `Días restantes: ${days}`,
  // Counts down to the next daily reward. The information text says rewards are collected after
  // 05:00 server time, so the value should be measured against the server clock and not the one on
  // the device.
  velnoDawnNextReward: (time) => `Próxima entrega en: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn es una suscripción de 28 días.\n\nRecibe Velno Gems todos los días durante 28 días. Te llevas 100 Velno Gems al instante y luego 35 VG de sábado a jueves y 75 VG cada viernes.\n\nPara recibir la recompensa diaria, entra al juego después de las 05:00 (hora del servidor). Los días que no entres no tienen recompensa.\n\nLa suscripción no se renueva automáticamente. La duración activa máxima es de 168 días. Las Velno Gems solo sirven para comprar cajas.',
  velnoDawnInfoOk: '¡ENTENDIDO!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'ACTIVAR SUSCRIPCIÓN',
  // Sums up the step before it is taken: the product name, the subscriptions active now and how
  // many more can be activated. With 2 active out of six, the caller passes 2 and 4. Both figures
  // use the colon layout, which avoids separate wording for one.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Vas a activar ${name}. Suscripciones activas: ${active}. Aún puedes activar: ${left}.`,
  velnoDawnConfirmationRules:
    'Solo recibes la recompensa diaria si entras al juego. Los días que no entres no tienen recompensa.',
  // The bonus is a finished phrase with its unit, such as '100 Velno Gems', since nothing is added
  // except the full stop. A bare number would leave the player without knowing what is received.
  velnoDawnConfirmationBonus: (bonus) => `Al activarla recibes ${bonus}.`,
  velnoDawnActivate: 'ACTIVAR',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'RECOMPENSA DIARIA DE LA SUSCRIPCIÓN VELNO DAWN',
  // Adds no unit, so the amount must carry it: '35 VG' gives 'Has recibido: 35 VG.'. The two
  // notices further down append 'VG' themselves, and sharing one formatted value among them would
  // print the unit twice.
  velnoDawnRewardCreditedLine: (amount) => `Has recibido: ${amount}.`,
  // The number should be the days left after today's reward has been counted, if it is to match
  // the line above it, which reports that reward as already received.
  velnoDawnRewardDaysRemainingLine: (days) => `Días restantes: ${days}.`,
  // Last of the three reward lines and the one without a full stop. The balance needs to be read
  // after the reward was credited, because the text says 'ahora' and stands beneath the amount
  // just received.
  velnoDawnRewardBalanceLine: (balance) => `Tu saldo ahora: ${balance}`,
  velnoDawnGreat: 'GENIAL',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `¡Suscripción Velno Dawn activada! Has recibido ${amount} VG.`,
  // Notice for the daily reward, whereas the entry above it announces an activation. Both add 'VG'
  // themselves and expect a bare number: 75 gives 'has recibido 75 VG.'.
  velnoDawnRewardReceived: (amount) =>
    `Recompensa diaria de Velno Dawn: has recibido ${amount} VG.`,
  shopPurchaseErrorGeneric: 'No se pudo completar la compra, inténtalo más tarde',

  // First top-up bonus
  ftubTitle: 'Bono por tu primera recarga',
  ftubSubtitleFree: '¡ACCESORIO GRATIS!',
  ftubTagline:
    'Dale un toque a tu estilo. Recarga cualquier cantidad de Velno Coins y elige un accesorio',
  ftubCtaTopUp: 'RECARGAR',
  ftubCtaChoose: 'Elegir accesorio',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'El accesorio gratis se desbloquea al comprar VC',
  ftubPopupHintAvailable: 'Elige tu accesorio gratis',
  ftubPopupCtaGetVc: 'Comprar VC',
  ftubPopupCtaClaim: 'Obtener',
  // Confirms that the free accessory has been added to storage, with its name in single quotes
  // that belong to the text. It is the state after the choice; the two hints above cover the
  // stages before it, locked and ready to choose.
  ftubActionLabelClaimed: (accessory) => `Accesorio '${accessory}' añadido al almacén`,
};
