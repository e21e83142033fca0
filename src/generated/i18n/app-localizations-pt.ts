/*
 * Supplies the Portuguese interface texts as two objects of one shared type, European wording
 * first and Brazilian wording second. The Brazilian object begins as a spread of the European one
 * and then lists its replacements, so an edit to the first object also reaches Brazil wherever no
 * replacement follows. Fixed texts are plain strings, while texts with values in them are arrow
 * functions that insert their arguments as given, so formatting and arithmetic belong to the
 * caller. Texts whose grammar depends on a count hand a singular and a plural version to one
 * selector used by both objects. Everything is built once when the module loads and nothing here
 * changes it afterwards.
 */
import type { Messages } from './app-localizations.ts';
import { pluralFor } from './plural.ts';

/**
 * One selector serves both objects, so Portugal and Brazil split counts into `one` and `other` at
 * the same point. It has to exist before an entry is called, not before the objects are built,
 * since the arrows look it up when they run. An entry passes both sentences already filled in; the
 * selector picks between finished texts and inserts nothing itself.
 */
const plural = pluralFor('pt');

/**
 * Used for the queue title, the Halloween tab and the activity title, so the three places show one
 * name. Brazil replaces none of these entries and therefore takes the same name through the
 * spread.
 */
const darkDuel = 'Duelo Sombrio';
/**
 * Feeds the same three kinds of entry as the duel name above: queue, tab and activity title. A
 * separate Brazilian name would need all three keys replaced in the second object, or the queue
 * and the event page would disagree.
 */
const hellRace = 'Corrida Infernal';
/**
 * Closing line for six entries: the main event, the night, the witching hours, the family wars,
 * the duel and the race. Sharing the constant keeps the finished activities saying the same thing
 * in the European object.
 */
const eventFinished = 'Foi divertido! Para o ano há mais';
/**
 * Brazilian counterpart of the line above, set on the same six keys in the second object. If
 * another activity is given `eventFinished` in the first object, it needs a matching replacement
 * with this constant, because the spread would otherwise carry the European sentence into Brazil.
 */
const eventFinishedBr = 'Foi demais! Ano que vem tem mais';

/**
 * The `Messages` annotation gives the arrow parameters their types and rejects keys the type
 * doesn't know. The texts address the player as "tu"; a new entry in that form also needs a "você"
 * version below, and the spread hides its absence from the type checker. Marks such as *…*, ~…~,
 * <accent> and <hl> are plain characters here, so keep them in pairs. Some entries depend on each
 * other: the highlight phrase "menu de missões" occurs word for word in the skip description of
 * both objects.
 */
export const pt: Messages = {
  // Errors of every flow
  networkErrorMessageHttpUnknown: 'Ocorreu um erro',
  networkErrorMessageServiceUnavailable:
    'Serviço temporariamente indisponível, tenta novamente mais tarde',
  networkErrorMessageDataFormat: 'Erro ao ler os dados',
  networkErrorMessageCertificate: 'Erro no certificado SSL',
  networkErrorMessageConnection: 'Problemas de ligação',
  errorMessageAuth: 'Erro de autenticação',
  facebookLoginNoAccessToken:
    'Não foi possível iniciar sessão com o Facebook: não recebemos o token de acesso. Tenta novamente.',
  facebookLoginNotAvailable:
    'O início de sessão com o Facebook não está disponível neste dispositivo.',
  facebookLoginOperationInProgress:
    'O início de sessão com o Facebook já está a decorrer. Aguarda um momento.',
  facebookLoginError:
    'Não foi possível iniciar sessão com o Facebook. Tenta novamente ou escolhe outra forma de iniciar sessão.',
  googleSignInGenericError:
    'Algo correu mal ao iniciar sessão com o Google. Tenta novamente ou escolhe outra forma de iniciar sessão.',
  googleSignInNetworkError:
    'Não foi possível iniciar sessão com o Google devido a um problema de rede. Verifica a ligação à Internet e tenta novamente.',
  googleNoIdTokenError:
    'O início de sessão com o Google ficou a meio. Tenta novamente ou escolhe outra forma de iniciar sessão.',
  googleUserMismatchError:
    'Esta conta Google não é a que usaste da última vez. Inicia sessão com a conta original ou escolhe outra forma de iniciar sessão.',
  googleUiUnavailableError:
    'Não foi possível abrir o ecrã de início de sessão do Google. Reinicia a aplicação e tenta novamente.',
  googleClientConfigError:
    'O início de sessão com o Google está temporariamente indisponível devido a um erro de configuração. Tenta mais tarde ou escolhe outra forma de iniciar sessão.',
  errorMessageAlreadyExist: 'Já existe uma personagem com este nome neste servidor',
  errorMessageBanned:
    'Parece que a tua conta foi banida por não cumprir os requisitos de segurança. O acesso foi limitado para proteger os dados e manter a aplicação estável. Segue os passos recomendados para resolver o problema ou fala com especialistas qualificados',
  errorMessageEmailRequired:
    'Esta opção só está disponível se a tua conta do Facebook tiver um e-mail. Adiciona um nas definições do Facebook ou inicia sessão de outra forma',

  // Words shared by many dialogs
  errorOccurred: 'Ocorreu um erro',
  confirmAction: 'OK',
  retry: 'Repetir',
  retryAction: 'Repetir',
  tryAgain: 'Tentar novamente',
  later: 'Mais tarde',
  update: 'Atualizar',
  closeApp: 'Fechar a aplicação',
  loading: 'A carregar…',
  done: 'Concluído',

  // Splash
  splashStatusCompatibilityCheck: 'A verificar a compatibilidade...',
  splashStatusResourcesSetup: 'A configurar os recursos...',
  splashStatusPermissionsCheck: 'A verificar as permissões...',
  splashStatusUpdatesCheck: 'A procurar atualizações...',
  appUpdateDownloading: 'A transferir a atualização da aplicação',
  downloadCompleted: 'Transferido',
  gameLoading: 'A carregar o jogo',
  apkValidationError: 'Não foi possível verificar o ficheiro APK.',

  // Notification permission
  splashNotificationPermissionTitle: 'Velno nunca dorme',
  splashNotificationPermissionDescription:
    'Ativa as notificações para não perderes nenhum evento importante!',
  splashNotificationPermissionTurnOn: 'Ativar',

  // Application update
  newVersionAvailable: 'Nova versão disponível',
  newVersionDesc: 'Atualiza a aplicação para aproveitares as novidades e melhorias.',
  updateRequired: 'Atualização obrigatória',
  updateRequiredDesc:
    'A tua versão da aplicação está desatualizada. Instala a mais recente para continuares.',
  errorUpdateInstall: 'Erro ao instalar a atualização',
  updateManually: 'Atualizar manualmente',

  // Not enough storage
  insufficientStorageTitle: 'Espaço insuficiente',
  // Neither size gets a unit here, so both arrive formatted. The \n puts them on two lines: "2 GB"
  // and "500 MB" give "Necessário: 2 GB" above "Disponível: 500 MB". The needed size comes first;
  // swapped arguments still read as a valid message but say the opposite.
  insufficientStorageDescription: (required, available) =>
    `Necessário: ${required}\nDisponível: ${available}`,

  // Application build choice
  apkVersionSelectTitle: 'Escolhe a versão do APK',
  apkVersionSelectFetchError: 'Ocorreu um erro ao carregar a lista de versões.\nTentar novamente?',

  // Main screen
  accountVerification: 'A verificar a conta…',
  fileVerificationProcess: 'A verificar os ficheiros…',
  gameStart: 'JOGAR',
  accountSwitch: 'Mudar de conta',
  maintenanceBanner: 'Jogo em atualização',
  uid: 'UID',
  uidCopiedToBuffer: 'UID copiado',

  // Game access and file integrity
  gameAccessDeniedTitle: 'Acesso indisponível',
  gameAccessDeniedDefault: 'Acesso temporariamente indisponível',
  gameIntegrityError: 'Erro de integridade do jogo',
  gameIntegrityErrorDescription:
    'Detetámos alterações nos ficheiros do jogo. Por segurança, o jogo vai fechar.',

  // Insufficient funds
  shopInsufficientFundsTitle: (currency) => `Saldo insuficiente: ${currency}`,
  // Takes the same currency name as the title above. No article stands before the name, so the
  // sentence holds for a masculine, feminine or plural currency, and the infinitive lets Brazil
  // reuse it unchanged.
  shopInsufficientFundsDescription: (currency) => `Recarregar ${currency} agora?`,
  shopInsufficientFundsAction: 'Ir à loja',
  // `currency` is what the player lacks, `amount` goes with it in the brackets, and `topUp` names
  // what the question offers to recharge. With "Reais", 500 and "Reais" the middle reads "*Reais*
  // (~500~)". The asterisks and tildes are part of the returned string, and losing one of a pair
  // would leave a stray mark.
  insufficientFundsPurchaseDescription: (currency, amount, topUp) =>
    `Saldo insuficiente para esta compra: *${currency}* (~${amount}~). Recarregar ${topUp} agora?`,

  // Text fields and load errors
  clearButtonTooltip: 'Limpar',
  dialogTextFieldHint: 'Escreve aqui...',
  dataLoadError: 'Não foi possível carregar os dados',

  // Sign-in
  googleLogin: 'Iniciar sessão com o Google',
  facebookLogin: 'Iniciar sessão com o Facebook',
  guestLogin: 'Entrar como convidado',
  termsConfirmation: 'Aceito:',
  licenseAgreement: 'Contrato de licença',
  privacyPolicy: 'Política de privacidade',
  acceptTermsRequired:
    'Aceita o contrato de licença e a política de privacidade antes de iniciares sessão',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'É necessária uma conta Google',
  googleNoCredentialDescription:
    'Para iniciares sessão com o Google, adiciona uma conta Google ao dispositivo e ativa os “Pedidos de início de sessão” nas definições dessa conta. Podes abrir as definições para verificar.',
  googleNoCredentialOpenSettings: 'Abrir definições',
  googlePlayServicesTitle: 'Atualiza os Serviços do Google Play',
  googlePlayServicesDescription:
    'Para iniciares sessão com o Google, a aplicação precisa dos Serviços do Google Play. Atualiza-os e tenta novamente.',
  googlePlayServicesUpdateAction: 'Atualizar',

  // Server choice
  serverSelection: 'Escolhe o servidor',
  currentServer: 'Servidor atual',
  chooseServer: 'Escolher servidor',
  noCharacterOnThisServer: 'Ainda não criaste uma personagem neste servidor',
  characterOnServer: 'Personagem no servidor',
  name: 'Nome',
  property: 'Bens',
  realEstate: 'Imóveis',
  auto: 'Veículos',

  // Main server
  mainServer: 'Servidor principal',
  primaryServerDescription:
    'É aqui que recebes as recompensas diárias. É daqui que vêm as notificações dos eventos do jogo',
  primaryServerCharacterRequirement:
    'Para um servidor ser o principal, tens de ter lá uma personagem',
  primaryServerAutoAssignedTooltip:
    'O teu servidor atual passou automaticamente a ser o principal. É nele que vais receber as recompensas diárias e é dele que vêm as notificações dos eventos do jogo.\n\n  Podes escolher outro servidor principal manualmente.',

  // Server list
  serverMaintenance: 'Em manutenção',
  serverListLoading: 'A carregar os servidores…',

  // Character creation
  characterCreation: 'Criação de personagem',
  characterDataTitle: 'Dados da personagem',
  characterFirstNamePlaceholder: 'Escreve o nome',
  characterLastNamePlaceholder: 'Escreve o apelido',
  characterCreateAction: 'Criar',
  characterNameGeneration: 'A gerar o nome da personagem…',
  characterCreationProcess: 'A criar a personagem…',
  characterNameInvalidNotification: 'Escreve um nome e um apelido válidos',

  // Name rules
  characterNameRuleCharacters: 'Caracteres permitidos: [A-Z] [a-z];',
  // The limits are arguments, so a changed limit needs no new text: 2 and 20 give "De 2 a 20
  // caracteres;". The semicolon belongs to the string, as in the rule about permitted characters
  // above.
  characterNameRuleLength: (min, max) => `De ${min} a ${max} caracteres;`,
  // Here `max` covers both names added together, not one field as in the range above. Brazil
  // replaces this entry because "apelido" means a nickname there, and the surname is "sobrenome".
  characterNameRuleTotalLength: (max) => `Nome + apelido: até ${max} caracteres;`,
  characterNameRuleNoDigits: 'Não pode conter números',
  characterNameRuleNotEmpty: 'O campo não pode ficar vazio',

  // Tutorial offer
  gameStartTutorialTitle: 'Fazer o tutorial',
  gameStartTutorialDescription:
    'Aprende o essencial da vida em Velno: movimento, veículos, inventário e as primeiras formas de ganhar dinheiro. São só uns minutos.',
  gameStartTutorialAction: 'Fazer o tutorial',
  gameStartUpdatedTutorialTitle: 'Tutorial atualizado',
  gameStartUpdatedTutorialDescription:
    'Atualizámos o tutorial: está mais interessante e mais útil. Queres recordar o essencial?',
  gameStartResumeTutorialTitle: 'Continuar o tutorial?',
  gameStartResumeTutorialDescription: 'Deixaste o tutorial a meio. Continua de onde ficaste.',
  gameStartResumeTutorialAction: 'Continuar',
  gameStartSkipTutorialAction: 'Saltar',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `A transferir ficheiros: ${percent}%`,
  fetchingFileHashes: 'A obter a lista de ficheiros…',
  // Adds the percent sign but doesn't scale or round. Passing 45 gives "45%", while 0.45 would
  // print "0.45%", so the caller turns a fraction into a 0–100 figure first.
  verifyingFilesProgress: (percent) => `A verificar ficheiros: ${percent}%`,
  // Adds no sign or unit, unlike the percentage entries nearby. `progress` must therefore be
  // complete when it arrives: passing a bare 45 prints "A transferir ficheiros: 45" with nothing
  // to say what it measures.
  downloadingFilesStatus: (progress) => `A transferir ficheiros: ${progress}`,
  // Joins three values that are already formatted: "120 MB", "300 MB" and "5 MB/s" give "120 MB de
  // 300 MB (5 MB/s)". The only word in it is "de", which is the same in Brazil, so the second
  // object leaves this entry alone.
  downloadProgress: (downloaded, total, speed) => `${downloaded} de ${total} (${speed})`,
  almostReady: 'Quase pronto…',
  extendedLoadingInfo:
    'O carregamento só demora mais no primeiro arranque e nas grandes atualizações. Das próximas vezes, é mais rápido.',

  // Selling points shown while downloading
  loadingUsp1: 'De simples biscateiro a magnata dos negócios: escreve a tua história de sucesso!',
  loadingUsp2:
    'Forja alianças poderosas ou cria o teu próprio gangue. Em Velno, a lealdade é a tua melhor arma.',
  loadingUsp3:
    'Mostra o teu estilo! Personaliza tudo, do visual da personagem às jantes do teu supercarro.',
  loadingUsp4:
    'Perseguições a alta velocidade e confrontos de cortar a respiração. Velno nunca dorme, e a ação também não!',
  loadingUsp5:
    'Escolhe o teu caminho: faz cumprir a lei na polícia, salva vidas no hospital ou domina o submundo.',
  loadingUsp6:
    'Constrói o teu império! Compra casas de luxo e enche a garagem com os carros mais rápidos.',
  loadingUsp7: 'Explora um mundo aberto enorme e vibrante, com alma e energia próprias!',
  loadingUsp8:
    'Usa o chat de voz para fazer amigos, fechar negócios ou desafiar rivais em tempo real.',

  // Download notification
  downloadNotificationTitle: 'A transferir os ficheiros do jogo',

  // Download errors
  fileListFetchError: 'Ocorreu um erro ao obter a lista de ficheiros.\nTentar novamente?',
  downloadError:
    'Ocorreu um erro durante a transferência.\n Transferir os ficheiros da atualização?',
  verificationError: 'Ocorreu um erro ao verificar os ficheiros.\nTentar novamente?',
  downloadInsufficientStorageError:
    'Não há espaço suficiente no dispositivo. Liberta espaço e tenta novamente.',
  cacheCleanupError: 'Não foi possível preparar os ficheiros do jogo.\nTentar novamente?',
  cacheValidationError:
    'Os ficheiros do jogo falharam na verificação. Tenta novamente — vamos transferir a versão mais recente.',
  cacheValidationRestartHint: 'Se o erro continuar, reinicia a aplicação.',
  // The failed count comes before the total: 3 and 10 give "Não foi possível transferir 3 de 10
  // ficheiros". Both are counts, so a swap would still produce a believable sentence, with the
  // wrong meaning.
  downloadFailedFiles: (failed, total) =>
    `Não foi possível transferir ${failed} de ${total} ficheiros`,
  // The verb changes with the noun, "ficheiro falhou" against "ficheiros falharam", so whole
  // sentences are passed instead of a noun with an added ending. Both templates are filled on each
  // call and one is returned: 1 gives "1 ficheiro falhou na verificação", 4 gives "4 ficheiros
  // falharam na verificação".
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} ficheiro falhou na verificação`,
      other: `${count} ficheiros falharam na verificação`,
    }),

  // HUD
  currencyRealsTopUpCode: 'R$',
  shopPurchaseUnavailable: 'Compra temporariamente indisponível, tenta novamente mais tarde',
  gpsActivated: 'GPS\nATIVADO',
  greenZone: 'ZONA\nVERDE',
  actionPromptLine1: 'Toca',
  actionPromptLine2: 'para agir',

  // Actions menu
  actions: 'Ações',
  store: 'Loja',
  inventory: 'Inventário',
  navigator: 'GPS',
  animations: 'Animações',
  family: 'Família',
  playersList: 'Jogadores',
  report: 'Denunciar',
  promocode: 'Código promo',
  openSettings: 'Abrir definições',
  termsOfService: 'Termos de utilização',
  removeAccount: 'Eliminar conta',

  // Chat
  chatMessagePlaceholder: 'A tua mensagem…',

  // Saved phrases
  binder: 'Modelos de mensagem',
  binderDescription:
    'Toca em “Adicionar” para criar um modelo. Mantém o dedo numa mensagem para a eliminar. Desliza-a para a direita para escolher uma cor.',
  binderAdd: 'Adicionar +',
  removed: 'Removido',
  binderNewTemplateTitle: 'Novo modelo',
  binderInputDescription: 'Podes enviar várias mensagens de uma vez\nSepara-as com “;”',
  binderInputPlaceholder: 'O teu texto…',
  chooseColor: 'Escolhe uma cor',
  choose: 'Escolher',

  // Player list
  searchPlayer: 'Procurar jogador',
  id: 'ID',
  nickname: 'Nick',
  level: 'Nível',
  ping: 'Ping',

  // Player effects
  playerEffectRemaining: (minutes, seconds) => `Restam: ${minutes}m ${seconds}s`,
  // Leaves out seconds, where the entry above leaves out hours, so the caller picks one by how
  // much time remains. The parts must already be split: 1 and 5 give "Restam: 1h 5m", without zero
  // padding, and 75 minutes would stay 75 instead of becoming an hour and a quarter.
  playerEffectRemainingHoursMinutes: (hours, minutes) => `Restam: ${hours}h ${minutes}m`,

  // Event queue
  eventQueueTitle: 'Fila do evento',
  // Players already in the queue come before its capacity: "Duelo Sombrio", 3 and 10 give "Duelo
  // Sombrio: 3/10". The title is an argument, so the two names below can be passed in and the
  // layout stays the same for either game.
  eventQueueEntry: (gameTitle, joined, capacity) => `${gameTitle}: ${joined}/${capacity}`,
  eventQueueDarkDuelTitle: darkDuel,
  eventQueueHellRaceTitle: hellRace,

  // Map
  map: 'Mapa',

  // Rate us
  rateUsThanksForPlaying: 'Obrigado por jogares',
  rateUsLikeTheGame: 'Gostas do jogo?\nDá-nos a tua avaliação!',
  rateUsButton: 'AVALIAR',

  // Death screen
  deathUnconsciousTitle: 'Inconsciente',
  deathUnconsciousCritical: 'Sofreste danos críticos\nVão levar-te para o hospital',
  deathUnconsciousAmbulanceMissed:
    'Os médicos não chegaram a tempo.\nVão levar-te para o hospital de graça',
  deathInfoCriticalWound:
    'Sofreste um *ferimento crítico*\nChama uma ambulância ou vai para o hospital',
  deathInfoAmbulanceCalled:
    '*Chamaste uma ambulância.* Se os médicos não chegarem a tempo, vais para o hospital',
  deathActionCallAmbulance: 'Chamar ambulância',
  deathActionHospital: 'Ir ao hospital',
  deathRespawnAvailableIn: 'Disponível em:',
  // "Daqui a" already means "from now", so `countdown` has to be a bare duration: "0:45" gives
  // "Podes ir para o hospital daqui a 0:45". A value with its own preposition would say it twice.
  deathHospitalLockedToast: (countdown) => `Podes ir para o hospital daqui a ${countdown}`,

  // Medical assistance
  deathInfoPopupTitle: 'Sobre a assistência médica',
  deathInfoPopupAction: 'Entendido!',
  deathInfoPopupIntro: 'Estás em estado grave e não te consegues mexer.\nTens duas opções:',
  deathInfoPopupAmbulanceTitle: 'Chamar uma ambulância:',
  deathInfoPopupAmbulanceSignal: 'A equipa médica vai receber o teu sinal.',
  deathInfoPopupAmbulanceTimeout:
    'Se os médicos não te ajudarem em *5 minutos*, vão levar-te para o hospital e o tratamento é grátis.',
  deathInfoPopupHospitalTitle: 'Ir para o hospital:',
  deathInfoPopupHospitalSurrender: 'Podes deixar de esperar pelos médicos e desistir.',
  deathInfoPopupHospitalTransfer:
    'Daqui a *1 minuto*, vão levar-te para o hospital por ~50R$~ e começas a recuperar.',

  // Spawn selection
  spawnTitle: 'Escolhe onde queres aparecer',
  spawnLocationLastPosition: 'Última posição',
  spawnLocationNewbieVillage: 'Vila Antiga',
  spawnLocationStation: 'Estação',
  spawnLocationHouse: 'Casa',
  spawnLocationHotel: 'Hotel',
  spawnLocationFamilyHouse: 'Casa da família',
  spawnLocationOrgBase: 'Base da organização',
  spawnRequirementLastPosition: 'Já se passaram mais de 15 minutos',
  spawnRequirementHouse: 'É preciso ter um imóvel',
  spawnRequirementHotel: 'É preciso alugar um quarto de hotel',
  spawnRequirementFamilyHouse: 'É preciso fazer parte de uma família',
  spawnRequirementOrgBase: 'É preciso fazer parte de uma organização',
  spawnButtonConfirm: 'Confirmar',

  // Tutorial character
  ftueDemoCharacterName: 'Manu',
  ftueManuWelcomeMessage:
    'Olá! Então, cidade nova, vida nova? Que bom ter-te em Velno! Nem acredito que nos vamos finalmente conhecer ao vivo!',

  // Tutorial cards
  ftueDemoSpotlight: 'Toca no botão em destaque',
  ftueMovementHint: 'Usa a área da esquerda <accent>para te moveres</accent>',
  ftueDemoHighlightOval: 'O destaque oval cobre uma área maior',
  ftueCameraRotationHint: 'Usa a área da direita <accent>para rodar a câmara</accent>',
  ftueRunAndJumpHint:
    'Mantém premido para <accent>correr</accent>, toca duas vezes para <accent>saltar</accent>',
  ftueScooterAccelerationHint: 'Este botão serve para <accent>acelerar</accent>',
  ftueScooterBrakeHint:
    'Este botão serve para <accent>travar</accent> ou <accent>fazer marcha atrás</accent>',
  ftueVehicleExitHint: 'Toca para <accent>sair do veículo</accent>',
  ftueDemoTipCard: 'A dica cresce em altura para caber um texto mais longo',
  ftueDemoCharacterMessage: 'Olá! É assim que te vou mostrar a cidade.',
  ftueQuestWidgetHint: 'Aqui aparece o <accent>objetivo atual</accent>',
  ftuePhoneNavigatorHint: 'Usa o telemóvel para abrir o <accent>GPS</accent>',
  ftueNavigatorRouteHint: 'Usa o GPS para <accent>traçar um percurso</accent>',
  ftueShopOpenHint: 'Abre a <accent>loja</accent>',
  ftueFreeCaseShopOpenHint: 'Tens uma caixa grátis à tua espera na loja!',
  ftueCasesSectionHint: 'Vai à secção das <accent>caixas</accent>',
  ftueCaseOpenHint: 'Toca para abrir uma <accent>caixa</accent>',
  ftueCaseStorageHint: 'As recompensas ficam no <accent>armazém</accent>',
  ftueVehicleRepairHint: 'Toca para <accent>interagir com o veículo</accent>',
  ftueHealthBarHint: 'Esta é a <accent>barra de vida</accent>',
  ftueSatietyBarHint:
    'Esta é a <accent>barra de fome</accent>. Quando chega a 0, a <accent>vida</accent> começa a baixar',
  ftueInventoryOpenHint: 'Abre o <accent>inventário</accent>',
  ftueInventoryItemSelectHint: 'Escolhe um <accent>item</accent>',
  ftueInventoryItemUseHint: 'Usa o <accent>item</accent>',
  ftueCarDealerSelectHint: 'Escolhe o teu <accent>carro</accent>',
  ftueCarDealerColorHint: 'Toca para <accent>escolher uma cor</accent>',
  ftueCarDealerBuyHint: 'Toca quando quiseres <accent>comprar o veículo</accent>',
  ftueCrouchHint:
    'Toca duas vezes para te <accent>agachares</accent> ou <accent>levantares</accent>',
  ftueGreenZoneHint: 'Na <accent>zona verde</accent>, os jogadores não causam dano uns aos outros.',
  ftueChatHint: '<accent>Chat</accent> para falar com outros jogadores',
  ftueVoiceChatHint: '<accent>Chat de voz</accent> com os jogadores por perto.',

  // Tutorial popup
  ftueDemoPopupTitle: 'Janela do tutorial',
  ftueDemoPopupBody: 'Um painel por cima do ecrã escurecido',

  // Jump and run
  ftueJumpRunTitle: 'SALTAR E CORRER',
  ftueJumpRunDoubleTap: 'Toca duas vezes no botão para <accent>saltar</accent>',
  ftueJumpRunHold: 'Mantém o botão premido para <accent>correr</accent>',
  ftueJumpRunEnergy:
    'Correr gasta energia. Quando o indicador encher, para e descansa. Depois, já podes voltar a correr.',
  ftueJumpRunAction: 'ENTENDIDO!',

  // Tutorial reward
  ftueDailyCaseRewardTitle: 'PARABÉNS!',
  ftueDailyCaseRewardSubtitle: 'CONCLUÍSTE O TUTORIAL E TENS UMA RECOMPENSA À TUA ESPERA!',
  ftueDailyCaseRewardName: 'DAILY CASE',
  ftueDailyCaseRewardClaim: 'RESGATAR',

  // Tutorial videos
  ftueSkip: 'SALTAR',
  ftueCinematicOutroLine1: 'Dás com o caminho, não dás?',
  ftueCinematicOutroLine2: 'Não te percas!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Saltar o tutorial?',
  ftueSkipConfirmDescription:
    'Podes voltar e continuar o tutorial mais tarde. A missão correspondente vai estar no menu de missões.',
  ftueSkipConfirmDescriptionHighlight: 'menu de missões',
  ftueSkipConfirmAction: 'Saltar',

  // Phone tiles
  menuSectionFreeDailyRewards: 'Brindes diários',
  velnoPassTitle: 'VELNO PASS',
  menuSectionVehicles: 'Veículos',
  menuSectionContacts: 'Contactos',
  menuSectionMessages: 'Mensagens',
  menuSectionOrganization: 'Organização',
  menuSectionTruckerOrders: 'Camionista',
  menuSectionCarTheft: 'Roubo de carros',
  menuSectionPlayersList: 'Jogadores',
  menuSectionPromo: 'Promo',
  support: 'Suporte',
  settings: 'DEFINIÇÕES',

  // Wallet
  menuWalletTitle: 'Carteira',
  menuWalletChipsInfoTitle: 'Fichas',
  menuWalletChipsInfoDescription:
    'Moeda à venda na casa de jogos “Fortuna”. Necessária para entrar nos jogos. Pode ser trocada por reais',
  goToCasino: 'Ir ao casino',

  // Level card
  menuLevelCardTitle: (level) => `Nível: ${level}`,
  // Experience gained so far comes before the amount required, and the unit follows without a
  // space: 250 and 1000 give "250/1000EXP". The season pass label puts "XP" in front instead, so
  // the two aren't interchangeable.
  menuLevelCardExpValue: (currentExp, requiredExp) => `${currentExp}/${requiredExp}EXP`,

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Saltar tutorial',
  hardTutorialActionUnavailable: 'Disponível mais tarde',

  // Settings
  controls: 'Controlos',
  game: 'Jogo',
  audio: 'Áudio',
  display: 'Ecrã',
  settingsAccountSection: 'Conta',
  restoreDefaults: 'REPOR PREDEFINIÇÕES',

  // Settings: controls
  changeButtonPosition: 'MUDAR POSIÇÃO DOS BOTÕES',
  touchSteering: 'DIREÇÃO POR TOQUE',
  analogSensitivity: 'SENSIBILIDADE DO ANALÓGICO',
  invertLook: 'INVERTER CÂMARA',
  analogBikeSteering: 'ANALÓGICO NA MOTA',
  autoClimb: 'ESCALADA AUTOMÁTICA',
  change: 'ALTERAR',

  // Settings: game
  targetingMode: 'MODO DE MIRA',
  vehicleCameraHeight: 'ALTURA DA CÂMARA NO VEÍCULO',
  maxFrameRate: 'FPS MÁXIMO',

  // Settings: audio
  sfx: 'SFX',
  music: 'Música',

  // Settings: display
  brightness: 'BRILHO',
  visualEffects: 'EFEITOS VISUAIS',
  resolution: 'RESOLUÇÃO',
  drawDistance: 'DISTÂNCIA DE VISÃO',
  shadows: 'SOMBRAS',
  carReflections: 'REFLEXOS NOS CARROS',

  // Settings: value chips
  analogue: 'Analógico',
  buttons: 'Botões',
  low: 'Baixo',
  medium: 'Médio',
  high: 'Alto',
  maximum: 'Máximo',
  off: 'DESL.',
  classic: 'Clássico',
  additional: 'Adicional',
  detailed: 'Detalhado',
  autopilot: 'Automático',
  free: 'Livre',

  // Settings: account
  settingsAccountUid: (accountId) => `Conta: ${accountId}`,
  settingsAccountDeleteAction: 'Eliminar',
  settingsAccountLearnAction: 'Ler',
  settingsAccountWriteAction: 'Escrever',

  // Product popup: input rules
  shopInputRuleNameSurnameFormat: 'Formato obrigatório: Name_Surname',
  shopInputRuleLatinLetters: 'Apenas letras latinas',
  // States only an upper bound, for rules that set no minimum; with a minimum, the range entry
  // below fits. A limit of 24 gives "Comprimento máximo: 24 caracteres".
  shopInputRuleMaxLength: (max) => `Comprimento máximo: ${max} caracteres`,
  shopInputRuleUnderscoreSpecial: 'Caractere especial obrigatório: “_”',
  shopInputRuleNoDigits: 'Não pode conter números',
  // Same words as the character-name length rule but without the closing semicolon. Reusing one
  // key for the other would change the punctuation of that rule list, so a new wording has to be
  // made in both places.
  shopInputRuleLengthCharsRange: (min, max) => `De ${min} a ${max} caracteres`,
  shopInputRuleDigitsOnly: 'Apenas números',
  // Counts digits instead of characters, which matches the digits-only rule above it. Limits of 3
  // and 8 give "De 3 a 8 dígitos"; the smaller number goes first, as in the other ranges.
  shopInputRuleLengthDigitsRange: (min, max) => `De ${min} a ${max} dígitos`,
  shopInputRuleNotStartWithZero: 'Não pode começar com 0',

  // Product popup: slots
  shopSlotAutoTitle: 'Compra mais um slot para os teus veículos.',
  shopSlotAutoBulletUnlimited: 'Não há limite para o número de slots.',
  // This cap applies to a single purchase. The line above says there is no limit on the slots a
  // player may own, so `max` here must not be mistaken for a total such as the one in the
  // business-slot text.
  shopSlotAutoBulletMaxPerPurchase: (max) => `Máximo de slots por compra: ${max}.`,
  // The full stop sits inside both versions because the selector returns a finished sentence. A
  // count of 1 gives "Tens 1 slot." and 4 gives "Tens 4 slots."; Brazil replaces the entry because
  // of the verb "Tens".
  shopSlotAutoBulletOwned: (count) =>
    plural(count, { one: `Tens ${count} slot.`, other: `Tens ${count} slots.` }),
  shopSlotBusinessTitle: 'Compra um slot para os teus negócios.',
  // Business slots do have a ceiling, so the owned count is shown against it: 2 and 5 give "Tens:
  // 2/5". The vehicle version above shows the owned count alone.
  shopSlotBusinessBulletOwned: (owned, max) => `Tens: ${owned}/${max}`,
  // Expects the number still available, not the ceiling. With 2 of 5 owned the caller does the
  // subtraction and passes 3. The colon keeps the sentence correct for any count without the
  // plural selector.
  shopSlotBusinessBulletCanBuy: (count) => `Ainda podes comprar: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Queres comprar este veículo?',
  shopDefaultDescriptionSkin: 'Queres comprar esta skin?',
  shopDefaultDescriptionAccessory: 'Queres comprar este acessório?',
  shopPurchaseCloseButton: 'Fechar',

  // Purchase confirmation
  shopConfirmTitle: 'Confirmar compra',
  // Noun and adjective both change, and "adicional" becomes "adicionais", which no added "s" would
  // produce. That is why each version is written out: 1 gives "Comprar 1 slot adicional para
  // negócios?" and 3 gives "Comprar 3 slots adicionais para negócios?".
  shopConfirmBusinessSlot: (count) =>
    plural(count, {
      one: `Comprar ${count} slot adicional para negócios?`,
      other: `Comprar ${count} slots adicionais para negócios?`,
    }),
  // Differs from the business question only in its last noun. The two are separate keys, so a
  // change to the shared wording has to be made in both, in the singular and in the plural.
  shopConfirmCarSlot: (count) =>
    plural(count, {
      one: `Comprar ${count} slot adicional para veículos?`,
      other: `Comprar ${count} slots adicionais para veículos?`,
    }),
  shopConfirmGender: 'Mudar de género? A tua aparência volta a ser a predefinida.',
  // The question mark follows the name directly: "Silva" gives "Mudar o nome da família para
  // Silva?". The infinitive addresses nobody in particular, so the sentence also works in Brazil,
  // where the verb forms for the player differ.
  shopConfirmFamilyName: (name) => `Mudar o nome da família para ${name}?`,
  // Shows the new nick, not the current one, since it follows "para". No article or adjective
  // agrees with it, so any nick fits the sentence.
  shopConfirmNickname: (name) => `Mudar o nick para ${name}?`,
  // The digits go in without grouping or spacing: 123456 gives "para 123456?". If the number
  // should be shown in blocks, the caller has to pass it that way.
  shopConfirmSimCard: (number) => `Mudar o número do cartão SIM para ${number}?`,
  // The text itself never says that a VIP status is being bought, so `name` has to carry that.
  // Passing only a duration would leave a question such as "Comprar 30 dias?".
  shopConfirmVip: (name) => `Comprar ${name}?`,
  freePrice: 'Grátis',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Serviço temporariamente indisponível, tenta novamente mais tarde',
  shopPurchaseErrorSlotsMax: 'Já compraste o número máximo de slots.',
  shopPurchaseErrorPurchaseInProgress: 'Já há uma compra em curso. Aguarda um momento.',
  shopPurchaseErrorNicknameInvalid: 'O nick que escolheste não cumpre as regras.',
  shopPurchaseErrorFamilyNameInvalid: 'O nome de família que escolheste não cumpre as regras.',
  shopPurchaseErrorCantChangeFamilyName: 'Não fazes parte de uma família ou não a lideras.',
  shopPurchaseErrorSimCardInvalid: 'O número de cartão SIM que escolheste não cumpre as regras.',
  shopPurchaseErrorSkuNotFound: 'Produto não encontrado',
  shopPurchaseErrorInsufficientFunds: 'Saldo insuficiente para concluir a compra.',

  // Purchase success
  shopPurchaseSuccessDefault: 'Compra concluída com sucesso',
  // Two single quotes in a template literal are two ordinary characters, not an escape for one.
  // The title "Kit" therefore comes back as ''Kit'', and the other purchase texts written this way
  // behave the same.
  shopPurchaseSuccessOffer: (title) =>
    `Compraste ''${title}''! Os itens foram adicionados ao inventário.`,
  // `quantity` is what the player received in reais; `price` and `currency` together are what was
  // paid. With 1000, 5 and "VC" the text says "Compraste 1000 reais por ''5 VC''!". The quote
  // marks surround price and currency as one unit.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Compraste ${quantity} reais por ''${price} ${currency}''!`,
  // Although the key mentions one currency, its name isn't in the text and comes from the second
  // argument. Quantity and currency share one pair of quote marks, so 100 and "Velno Coins" read
  // as a single phrase.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) => `Compraste ''${quantity} ${currency}''!`,
  // For a vehicle that went to the inventory; the entry after it covers the storage case. The
  // choice rests with the caller, which must know where the purchase ended up before it picks a
  // text.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Compraste ${title}! O veículo foi adicionado ao inventário.`,
  // Gives the reason for the detour, no free vehicle slots, so it fits that one outcome and not
  // other causes of storage delivery. "O veículo" supplies the masculine subject, which leaves the
  // sentence independent of the gender of `title`.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Compraste ${title}! Não tens slots de veículos livres, por isso o veículo ficou no armazém`,
  // Doesn't name the kind of product, so it suits a skin as well as an accessory; the two entries
  // after it say "acessório". It also contains no verb aimed at the player, which is why Brazil
  // can inherit it.
  shopPurchaseSuccessSkinsAccessories: (title) => `Compra adicionada ao inventário: “${title}”`,
  // Says outright that the item is an accessory, so a skin passed here would be described wrongly.
  // The neutral entry above is the one that fits either kind.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Compraste ${title}! O acessório foi adicionado ao inventário.`,
  // Blames missing inventory space, where the vehicle version blames missing vehicle slots. Using
  // one for the other would send the player to free up the wrong thing.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Compraste ${title}, mas não tens espaço no inventário. O acessório ficou no armazém`,
  // `title` is the complete product name, because the sentence around it doesn't mention VIP. The
  // congratulation works in both variants; only "Compraste" forces a Brazilian replacement.
  shopPurchaseSuccessVip: (title) => `Parabéns! Compraste ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Recebeste slots adicionais para negócios.',
  shopPurchaseSuccessCarSlot: 'Recebeste slots adicionais para veículos.',
  shopPurchaseSuccessGender: 'O género da tua personagem foi alterado',
  // Talks about the family, not to the player, so there is no "teu" to adapt and the spread serves
  // Brazil. The two entries after it do contain "teu" and are replaced in the second object.
  shopPurchaseSuccessFamilyName: (name) => `O novo nome da família é ${name}`,
  // Expects the nick as it stands after the change; the old one doesn't appear. It comes last with
  // no punctuation after it, so nothing can be mistaken for part of the nick.
  shopPurchaseSuccessNickname: (name) => `O teu novo nick é ${name}`,
  // Puts the number in doubled quote marks, while the nick and family texts above show their value
  // bare. The confirmation question before the purchase also shows the number without marks.
  shopPurchaseSuccessSimCard: (number) => `O teu novo número de cartão SIM é ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'As compras podem demorar até 5 minutos a ser creditadas',

  // Purchase overlays
  shopPurchaseLoadingText: 'A processar a compra...',
  shopRefreshLoadingText: 'A atualizar a loja...',
  pleaseWait: 'Aguarda …',

  // Coin-to-gem exchange
  shopGemsPurchaseTitle: 'Comprar Velno Gems',
  shopGemsPurchaseDescription:
    'Vais trocar Velno Coins por Velno Gems. Escreve no campo abaixo a *quantidade (em Velno Coins)* que queres trocar por Velno Gems.',
  // The coin side is fixed at 1, so `rate` is the number of gems for a single coin: 10 gives
  // "Câmbio: 1 VC=10VG". A rate per hundred coins would be wrong here without dividing it first.
  shopGemsPurchaseRate: (rate) => `Câmbio: 1 VC=${rate}VG`,
  shopGemsPurchaseContinue: 'Continuar',
  shopGemsPurchaseInvalidAmount: 'Escreve uma quantidade válida',
  shopGemsPurchaseConfirmTitle: 'Confirmar compra',
  // Coins given up come first, gems received second. Nothing checks one against the other: at 10
  // gems per coin, 50 coins need 500 as the second argument, worked out by the caller.
  shopGemsPurchaseConfirmDescription: (coins, gems) =>
    `Trocar ${coins} Velno Coins por ${gems} Velno Gems?`,
  // Reports the gems received, not the coins spent, so it takes the second figure of the
  // confirmation above. Passing the coin amount would understate or overstate the result whenever
  // the rate isn't 1.
  shopGemsPurchaseSuccess: (gems) => `Compraste ${gems} Velno Gems`,
  shopCaseInsufficientGemsTitle: 'Velno Gems insuficientes',
  // Keeps the coins-then-gems order of the exchange question above, even though the sentence opens
  // with the missing gems. The ten-case version further down takes gems first, so arguments can't
  // be copied from one call to the other.
  shopCaseInsufficientGemsDescription: (coins, gems) =>
    `Faltam Velno Gems para a compra! Trocar ${coins} Velno Coins por ${gems} Velno Gems e abrir a caixa?`,

  // Web checkout
  payment: 'Pagamento',

  // Sign-in on the website
  aghanimAuthProcessing: 'A confirmar o início de sessão no site…',
  aghanimAuthConfirmed: 'Início de sessão no site confirmado',
  aghanimAuthLoginRequired: 'Inicia sessão no jogo para confirmares o início de sessão no site',
  aghanimAuthServerRequired: 'Escolhe um servidor no jogo e lê novamente o código QR',
  aghanimAuthExpired:
    'A ligação de início de sessão expirou. Lê novamente o código QR que está no site',
  aghanimAuthRejected: 'O início de sessão no site não está disponível para esta conta',
  aghanimAuthFailed: 'Não foi possível confirmar o início de sessão no site',
  aghanimAuthRetry: 'Repetir',

  // Currencies and rewards
  velnoCoins: 'Velno Coins',
  currencyVelnoGem: 'Velno Gem',
  currencyDust: 'Pó',
  currencyCasinoChips: 'Fichas de casino',
  currencyHalloween: 'Abóboras',
  gameRewardVipTitle: 'VIP',

  // Shop
  shopNavMain: 'Início',
  shopNavCases: 'Caixas',
  shopNavStorage: 'Armazém',
  shopUnavailable: 'Estamos a melhorar o serviço. Voltamos em breve',
  productsEmpty: 'Nenhum produto disponível',
  shopBonusMore: 'MAIS',
  shopAnimatedAccessoryLabel: 'ANIMADO',

  // VIP
  shopVipActivated: 'ATIVADO',
  // `time` is a duration with its units, as the text adds none: "3d 4h" gives "Termina em 3d 4h".
  // A calendar date after "em" would read differently, as the day on which it ends.
  shopVipEndsIn: (time) => `Termina em ${time}`,
  shopVipNotActivated: 'NÃO ATIVADO',
  shopVipSelectToExtend: 'Escolhe para prolongar:',
  shopVipSelectToActivate: 'Escolhe para ativar:',
  // The capitals are written into both versions, so nothing has to convert the result afterwards.
  // A count of 1 gives "+1 DIA" and 7 gives "+7 DIAS"; the plus sign is part of the text, so the
  // number arrives without one.
  shopVipBonusDays: (days) => plural(days, { one: `+${days} DIA`, other: `+${days} DIAS` }),
  shopVipBenefitsTitle: 'VANTAGENS VIP:',
  shopVipBenefitsSubtitle: 'Vantagens do estatuto VIP:',
  shopVipBenefitSalary: '*+50%* no salário. Máximo de 1500 por dia.',
  shopVipBenefitExperience: '*+100%* de experiência',
  shopVipBenefitHp: '*+50 HP* na reanimação pelos médicos e ao aparecer no hospital',
  shopVipBenefitTransport: 'Chamar o veículo até ti',
  shopVipBenefitPriority: 'Prioridade na fila se o servidor estiver cheio',
  shopVipBenefitHome: 'Prazo máximo para pagar a casa: 21 dias em vez de 7',
  shopVipBenefitChat: 'Acesso ao chat VIP:\n*/vip* - ativar ou desativar o chat VIP',
  shopVipBenefitFortuneWheel: '1 giro grátis na Roda da Fortuna após mais uma hora de jogo',

  // Cases
  shopCaseLimitedBadge: 'LIMITADA',
  shopCaseSaleBadge: 'PROMO',
  // Uses the multiplication sign ×, not the letter x found in the fixed ten-case texts: 10 gives
  // "ABRIR ×10". A search for one form won't find the other.
  shopCaseOpenCount: (count) => `ABRIR ×${count}`,
  shopCaseDailyNotOwned:
    'Não tens nenhuma caixa diária! Joga 20 minutos e recebe uma caixa em RozOra.',
  shopCaseSpecialNotOwned:
    'Não tens nenhuma caixa especial! Pulveriza itens no armazém para receberes uma.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Probabilidades: ${name}`,
  shopCaseDropRateGotIt: 'Entendido',

  // Opening cases
  shopCaseOpenConfirmTitle: 'Confirmação',
  // "Caixa" stays singular because the multiplier carries the number, so no plural selection is
  // needed: 3 gives "Abrir caixa ×3?". Written as "3 caixas" it would need one.
  shopCaseOpenConfirmDescription: (count) => `Abrir caixa ×${count}?`,
  shopCaseOpenConfirmButton: 'Abrir',
  shopCasePurchaseConfirmTitle: 'Confirmar compra',
  // Asks about buying, while the entry above asks about opening. The case name follows the verb
  // without an article, so it can have any gender.
  shopCasePurchaseConfirmDescription: (name) => `Comprar ${name}?`,
  shopCaseOpenX10ConfirmTitle: 'Confirmar compra',
  // The ten is fixed in the text, not an argument, so another batch size would need a new entry or
  // a parameter. The following texts for the same flow also have "10 caixas" written in.
  shopCaseOpenX10ConfirmDescription: (name) => `Abrir ${name} x10?`,
  // `owned` and `missing` should add up to the ten cases named in the last line: with 7 owned,
  // `missing` is 3. `price` is the cost of those missing cases together, in gems. The four values
  // go in unchecked, so a wrong difference would show up directly in the dialog.
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Tens ${owned} ${name}.\nComprar as que faltam (${missing}) por ${price} Velno Gems e abrir tudo?\nDepois da compra, abres as 10 caixas.`,
  shopCaseOpenX10ConfirmButton: 'Abrir x10',
  // Takes the gem shortfall first and the coins second, the reverse of the single-case text above.
  // Both are amounts, so a swap gives a fluent but false offer: 300 and 30 must read "Faltam 300
  // Velno Gems" and "Trocar 30 Velno Coins".
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Faltam ${gems} Velno Gems para abrires 10 caixas. Trocar ${coins} Velno Coins e abrir as caixas? Depois da compra, abres as 10 caixas.`,

  // Case opening scene
  shopCaseProcessingText: 'A processar...',
  shopCaseOpeningTapToOpen: 'TOCA PARA ABRIR A CAIXA',

  // Case rewards
  shopCaseRewardSkip: 'SALTAR',
  shopCaseRewardRemaining: 'Restam',
  shopCaseRewardClaim: 'RESGATAR TUDO',
  shopCaseRewardDisenchant: 'PULVERIZAR',
  shopCaseRewardsClaimedSuccess: 'Recompensas adicionadas ao armazém!',
  shopCaseRewardSelectAll: 'Selecionar tudo',
  shopCaseRewardYouReceived: 'RECEBESTE',

  // Dusting case rewards
  shopCaseSprayConfirmTitle: 'Confirmar pulverização',
  // "Pó" keeps its capital as the name of the currency, matching the currency entry. The amount is
  // what the player will gain if they confirm, so it has to be worked out before the item is
  // destroyed.
  shopCaseSprayConfirmDescription: (amount) =>
    `Queres mesmo pulverizar o item?\nVais receber: ${amount} de Pó`,
  shopCaseSprayConfirmButton: 'Pulverizar',
  // The storage screen has its own entry with the same sentence. Changing the wording of one
  // leaves the other as it was, so edit them together, in both objects.
  shopCaseSpraySuccess: (amount) => `Itens pulverizados. Recebeste ${amount} de Pó`,

  // Special case
  shopCaseSpecialCaseReceived: (count) => `Caixa Especial x${count}`,
  shopCaseTapToContinue: 'Toca para continuar',

  // Cases help
  shopCasesHelpTitle: 'Sobre as caixas',
  shopCaseTutorialStep1Title: 'CAIXAS',
  shopCaseTutorialStep1:
    'Abre caixas e recebe recompensas aleatórias de vários tipos e raridades! Quanto mais raro o item, mais valiosa a recompensa.',
  shopCaseTutorialStep2Title: 'PULVERIZAR ITENS',
  shopCaseTutorialStep2:
    'Podes pulverizar os itens que não queres para receberes Pó e encheres a barra de pulverização. Quando a barra estiver cheia, ganhas uma caixa especial grátis! \n\nIMPORTANTE: a experiência e as moedas não podem ser pulverizadas.',
  shopCaseTutorialStep3Title: 'COMO OBTER UMA CAIXA ESPECIAL?',
  shopCaseTutorialStep3:
    'Depois de abrires as caixas, toca nos cartões dos itens que queres pulverizar. Os itens selecionados mostram quanto Pó vais receber. Feita a seleção, o botão “Pulverizar” fica ativo. \n\nATENÇÃO! Depois de confirmares, não dá para voltar atrás!',
  shopCaseTutorialStep4Title: 'ARMAZÉM DE RECOMPENSAS',
  shopCaseTutorialStep4:
    'Aqui ficam todas as recompensas das caixas e os itens que não couberam no inventário principal. \n\nNo armazém, podes pulverizar um item ou levá-lo para o inventário.',
  shopCaseTutorialGotIt: 'Entendido!',

  // Storage
  storageSelectItems:
    'Escolhe um ou mais itens. Envia-os para o inventário ou pulveriza-os em troca de Pó.',
  storageTakeAction: 'Levar',
  storageDustAction: 'Pulverizar',

  // Storage: item details
  storageItemsInInventory: (count) => `Itens no inventário: ${count}`,
  storageSelectAction: 'Escolhe uma ação disponível',
  storageShelfLife: 'Validade:',
  storageShelfLifeUnlimited: 'ilimitada',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Podes ativar o VIP por ${days} dias`,
  storageVipStatusLabel: 'Estatuto VIP: ',
  storageVipStatusActive: 'ativo',
  storageVipStatusNotActive: 'não ativado',
  // Starts in lower case and in brackets because it trails the status words: "Estatuto VIP: ",
  // "ativo" and "(restam 3d)" make up one line. The label ends with a space but "ativo" doesn't,
  // so the gap before the bracket has to come from the caller.
  storageVipRemaining: (time) => `(restam ${time})`,

  // Storage: quantities
  storageDustEnterQuantity: 'Quantos itens queres pulverizar?',
  storageQuantityMax: 'MAX',

  // Storage: notices
  storageDustSuccess: (amount) => `Itens pulverizados. Recebeste ${amount} de Pó`,
  storageMoveToInventorySuccess: 'Adicionado ao inventário',
  storageItemExpiredWarning: 'Este item expirou e já não pode ser usado',
  storageNoAutoSlotsWarning: 'Faltam slots de veículos',
  storageNoSpaceWarning: 'Primeiro, liberta espaço no inventário!',
  storageBuySlotsAction: 'Comprar',

  // Casino: titles
  casinoBlackjackTitle: 'BLACKJACK',
  casinoDiceTitle: 'DADOS',
  casinoSlotsTitle: 'SLOTS',
  fortuneWheelTitle: 'RODA DA FORTUNA',

  // Casino: phases and bets
  casinoDiceBetAccepted: 'Aposta confirmada',
  casinoDiceConfirmOrIncrease: 'Valor da aposta',
  casinoDiceWaitGameEnd: 'Aguarda o fim do jogo',
  casinoDiceWaiting: 'Em espera',
  casinoDiceGameFinished: 'Fim do jogo.',
  casinoDiceGameInProgress: 'O jogo já começou',
  // The unit isn't included; it is the separate suffix entry below. A value of 12 gives "Próximo
  // em: 12", and the "s" is added by whoever puts the line together.
  casinoDiceNextIn: (seconds) => `Próximo em: ${seconds}`,
  casinoDiceSecondsSuffix: 's',
  // Leaves open whose limit it is, while the table entry below says "da mesa". Showing a table
  // limit through this one would hide where the restriction comes from.
  casinoDiceMaxBet: (amount) => `Aposta máxima: ${amount}`,
  casinoDicePlaceBet: 'Apostar',
  // The limit belongs to the table, as "da mesa" says. Where both limits are shown, the wording is
  // the only thing that tells them apart, so the two calls must not be exchanged.
  casinoDiceTableMaxBet: (amount) => `Aposta máxima da mesa: ${amount}`,
  casinoYou: 'Tu',

  // Blackjack
  casinoBlackjackPlaceBets: 'Façam as apostas!',
  casinoBlackjackGameStartsIn: 'O jogo começa em:',
  casinoBlackjackTurnPhase: 'Tempo de jogada:',
  casinoBlackjackHitOrStand: 'Parar ou pedir outra carta?',
  casinoBlackjackStand: 'Parar',
  casinoBlackjackHit: 'Pedir outra carta',
  casinoBlackjackYourBet: 'A tua aposta',

  // Blackjack: seats and points
  casinoBlackjackFreeSeat: 'Livre',
  casinoBlackjackBetPlaced: 'Aposta feita',
  casinoBlackjackNoBet: 'Sem aposta',
  casinoBlackjackDealer: 'DEALER',
  // The result texts below begin with a space so that they can follow this one directly: "Pontos:
  // 21" and " (Blackjack)" join as "Pontos: 21 (Blackjack)". Trimming those strings would glue the
  // bracket to the score.
  casinoBlackjackPoints: (points) => `Pontos: ${points}`,
  casinoBlackjackResultBlackjack: ' (Blackjack)',
  casinoBlackjackResultWin: ' (vitória)',
  casinoBlackjackResultBust: ' (rebentou)',

  // Blackjack: notices
  casinoBlackjackNoFreeSeats: 'Não há lugares livres nesta mesa',
  casinoBlackjackGameInProgressWait: 'Jogo em curso, aguarda o próximo',
  casinoBlackjackBetAlreadyPlaced: 'Já fizeste a tua aposta, aguarda o início do jogo',
  casinoBlackjackMaxCardsTaken: 'Número máximo de cartas atingido',
  casinoBlackjackWaitNewGame: 'Aguarda o início de um novo jogo',
  casinoBlackjackLose: 'Perdeste. Mais sorte para a próxima!',
  casinoBlackjackPush: 'Empate. A aposta foi devolvida',
  casinoBlackjackBust: 'Rebentaste, fim do jogo. Mais sorte para a próxima!',
  casinoBlackjackYouWonTitle: 'Ganhaste:',
  // Contains the amount and nothing about winning, because the title above already says
  // "Ganhaste:". With no verb in it, Brazil inherits this entry while replacing the title.
  casinoBlackjackChipsAmount: (amount) => `${amount} fichas`,
  casinoBlackjackCongratsBlackjack: 'Parabéns! Blackjack!',
  // The one-sentence form, for use without the separate title. Together with that title it would
  // announce the win twice.
  casinoBlackjackYouWon: (amount) => `Ganhaste ${amount} fichas`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# REGRAS DO JOGO\n\n## OBJETIVO\n\nFaz o máximo de pontos possível, sem passar de 21, e mais do que o dealer.\n\n## COMO SE JOGA\n\nO jogador e o dealer recebem 2 cartas cada um.\n\nO dealer tem uma carta virada para cima e outra virada para baixo.\n\n## VITÓRIA\n\nGanhas se:\n- tiveres mais pontos do que o dealer\n- o dealer passar de 21',

  // Dice
  casinoDiceBetPhase: 'Fase de apostas',
  casinoDiceWaitingPlayersPhase: 'À espera de jogadores',
  casinoDiceRollPhase: 'Ronda atual',
  casinoDiceConfirmParticipation: 'Cobrir a aposta e confirmar a participação',
  casinoDiceRollHint: 'Lança os dados.\nGanha o valor mais alto',
  casinoDiceAlreadyRolled: 'Já lançaste os dados.\nAguarda os outros jogadores',
  casinoDiceRoll: 'Lançar dados',

  // Dice: bank and seats
  casinoDiceBank: 'Pote',
  // A function even though the text needs no value: TypeScript accepts an arrow with fewer
  // parameters than its type declares, and callers still have to call it. The trailing space
  // separates the text from the amount placed after it, so it must survive trimming.
  casinoDiceWinnerTakes: () => 'O vencedor leva: ',
  casinoDiceEmptySlot: 'Vazio',
  casinoDiceNotRolled: 'Não lançou',

  // Dice: notices
  casinoDiceMinBetReached: 'Esta é a aposta mínima',
  casinoDiceMaxBetReached: 'Esta é a aposta máxima',
  casinoDiceBetAlreadyPlaced: 'Já fizeste a tua aposta, aguarda o início do jogo',
  casinoDiceAlreadyRolledHint: 'Já lançaste os dados, aguarda os outros jogadores',
  casinoDiceGameFinishedHint: 'O jogo acabou, aguarda o início do próximo',
  casinoDiceGameOverForYou: 'O jogo acabou para ti',
  casinoDiceYouWonTitle: 'GANHASTE:',
  // Completes the title "GANHASTE:" above, like the pair in the blackjack texts. The slot machine
  // goes one step further and keeps only the noun "fichas" as an entry, with the number outside.
  casinoDiceWinChips: (amount) => `${amount} fichas`,

  // Slot machine
  casinoSlotsTotalBet: 'APOSTA TOTAL',
  casinoSlotsYouWonTitle: 'GANHASTE',
  casinoSlotsSuperWinTitle: 'SUPER VITÓRIA!',
  casinoSlotsWinChipsLabel: 'fichas',
  casinoSlotsWaitMessage: 'Aguarda o resultado',
  casinoSlotsErrorMessage: 'Erro. Verifica a ligação à Internet.',
  casinoSlotsJackpotTitle: 'JACKPOT!',

  // Fortune wheel
  casinoSpinPriceLabel: 'Girar',
  casinoVipFreeSpinsInfo: '1 giro grátis por dia após 2 h de jogo!',
  casinoNextFreeSpinIn: 'Próximo em:',
  casinoFreeSpinAvailableLabel: 'Giro grátis',
  casinoFreeSpinAvailableStatus: 'disponível',
  casinoVipDescriptionLocked: '1 giro grátis por dia após mais 1 h de jogo.',
  casinoVipDescriptionUnlocked: '+1 giro grátis em',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Roda da Fortuna: probabilidades',
  casinoWheelInfoGuaranteedRewardLabel: 'Uma recompensa da lista é garantida:',
  confirmCta: 'CONFIRMAR',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'GANHASTE:',
  casinoWheelWinChipsLabel: 'fichas',
  casinoWheelWinRealsLabel: 'R$',
  casinoWheelWinVelnoCoinsLabel: 'Velno Coins',

  // Buying chips
  casinoChipsPurchaseTitle: 'COMPRAR FICHAS',
  // Here the 1 stands for the thing being bought, so `rate` is the price of one chip in reais: 100
  // gives "1 ficha = 100 R$". The gem rate works the other way round, with the 1 on the paying
  // side. The asterisks enclose the whole sentence, full stop included.
  casinoChipsPurchaseRate: (rate) => `*Câmbio: 1 ficha = ${rate} R$.*`,
  casinoChipsPurchaseEnterAmount: 'Quantas fichas comprar?',
  casinoChipsInputHint: 'Quantidade',
  buy: 'Comprar',
  casinoChipsPurchaseConfirmTitle: 'CONFIRMAR COMPRA',
  // The arguments run in the opposite order to the text: price first, chips second. At 100 R$ per
  // chip, a purchase of 5 is called with 500 and 5 and reads "Comprar *5 fichas* por *500 R$*?".
  // Each pair of asterisks covers the number and its unit.
  casinoChipsPurchaseConfirmBody: (price, chips) => `Comprar *${chips} fichas* por *${price} R$*?`,
  casinoChipsRealsCurrencyName: 'Reais',

  // Selling chips
  casinoChipsSellTitle: 'VENDER FICHAS',
  casinoChipsSellEnterAmount: 'Quantas fichas vender?',
  casinoChipsSellAction: 'Vender',

  // Leaving the casino
  casinoExitConfirmTitle: 'Sair',
  casinoExitConfirmBody: 'Vais perder a aposta. Queres mesmo sair do jogo?',
  casinoExitConfirmStay: 'Ficar',
  casinoExitConfirmLeave: 'Sair',

  // Car dealer
  dealerTitle: 'CAR DEALER',
  dealerAvailableToBuy: 'Disponível para compra',
  dealerSoldOut: 'ESGOTADO',

  // Car dealer: colors
  dealerTabBodyColor: 'Cor principal',
  dealerTabWheelColor: 'Cor secundária',
  dealerColorGray: 'Cinzento',
  dealerColorLightBlue: 'Azul-claro',
  dealerColorBlue: 'Azul',
  dealerColorRed: 'Vermelho',
  dealerColorBurgundy: 'Bordô',
  dealerColorBrown: 'Castanho',
  dealerColorYellow: 'Amarelo',
  dealerColorOrange: 'Laranja',
  dealerColorGreen: 'Verde',
  dealerColorDarkGreen: 'Verde-escuro',
  dealerColorMagenta: 'Magenta',
  dealerColorPurple: 'Roxo',
  dealerColorWhite: 'Branco',
  dealerColorBlack: 'Preto',
  // Identifies a colour by number alone, without looking for a match among the names above: 12
  // gives "Cor 12". Showing a proper name means choosing one of those entries instead of calling
  // this.
  dealerColorNumber: (colorId) => `Cor ${colorId}`,

  // Car dealer: notices
  dealerPurchaseSuccess: 'Compra concluída! Podes chamar o carro através do parquímetro',
  dealerPurchaseSuccessFamily: 'Compra concluída! O carro já está na frota da tua família',
  dealerNotAvailable: 'Este carro está esgotado. Fica de olho nas novidades do stand!',
  dealerFamilyColorOnly: 'Só podes comprar um carro para a família na cor da família.',
  dealerColorLocked: 'Esta cor ainda não está disponível',

  // Car dealer: popups
  dealerNoSlotsTitle: 'Faltam slots de carros',
  dealerNoSlotsDescription: 'Todos os slots de carros estão ocupados. Comprar um slot adicional?',
  dealerGoTo: 'Ir à loja',
  dealerTestDriveButton: 'Test drive',
  // The colon separates the vehicle name from the sentence, so no article has to agree with it.
  // The question mark comes right after the name.
  dealerTestDriveConfirm: (vehicleName) => `Começar o test drive: ${vehicleName}?`,
  dealerTestDriveStartAction: 'Começar',
  dealerPurchaseConfirm: 'Comprar este veículo?',

  // Car dealer: assortment
  dealerAssortmentTitle: 'CARROS DO STAND',
  dealerAssortmentSchedulePrefix: 'Os carros do stand mudam ',
  dealerAssortmentScheduleHighlight: 'às segundas-feiras, às 00:00',
  dealerAssortmentDescription:
    'Podes ver todos os carros, mas só podes comprar os modelos em stock.\nPassa pelo stand para ficares a par das novidades.',
  // Counts down to the change that the schedule text above places on Mondays at 00:00. That
  // schedule is fixed text, so a different day or hour means editing it in the first object, or
  // the countdown and the sentence would contradict each other.
  dealerAssortmentRefreshIn: (time) => `Novos carros no stand em: ${time}`,

  // Garage
  garageEmpty: 'Ainda não tens veículos!',

  // Styling center
  neonType: 'Tipo de neon',
  neonColor: 'Cor do neon',
  lightsColor: 'Cor dos faróis',
  windowTintColor: 'Cor da película',
  bodyColor: 'Cor da pintura',
  wheelColor: 'Cor das jantes',
  vinyl: 'Vinil',
  stroboscopes: 'Estrobo',

  // Styling center: variants
  noNeon: 'Sem neon',
  staticNeon: 'Fixo',
  blinkingNeon: 'Intermitente',
  sharpNeon: 'Brusco',
  rainbowNeon: 'Suave',
  noStrobe: 'Sem estrobo',
  policeStrobe: 'Polícia',
  strobeMode2: 'Modo 2',
  strobeMode3: 'Modo 3',
  strobeMode4: 'Modo 4',
  noVinyl: 'Sem vinil',

  // Styling center: dialogs
  neonTypeIncompatible: 'Não é possível escolher a cor deste tipo de neon!',
  cancel: 'Cancelar',
  install: 'Instalar',

  // Tire service
  suspensionHeight: 'Altura da suspensão',
  tireWidth: 'Largura dos pneus',
  wheelSpacers: 'Espaçadores',
  frontCamber: 'Camber dianteiro',
  rearCamber: 'Camber traseiro',

  // Speedometer
  speedometerUnitKmh: 'km/h',

  // Season pass
  velnoPassNavRewards: 'RECOMPENSAS',
  velnoPassNavDailyTasks: 'MISSÕES DIÁRIAS',
  velnoPassNavWeeklyTasks: 'MISSÕES SEMANAIS',

  // Season pass: preview banner
  velnoPassEndsInLabel: (time) => `Termina em ${time}`,
  velnoPassOpenCta: 'ABRIR!',
  velnoPassUpgradeCta: 'MELHORAR!',
  velnoPassActivatedCta: 'ATIVADO',

  // Season pass: level progress
  velnoPassXpProgressLabel: (exp, expPerLevel) => `XP ${exp}/${expPerLevel}`,
  velnoPassWeeklyLimitPrefix: 'Limite semanal: ',
  // Follows the prefix above, which ends in a space: together they read "Limite semanal:
  // 300/1000XP". The points earned come first and the weekly cap second, with no space before the
  // unit.
  velnoPassWeeklyXpAmount: (weeklyTaskExp, weeklyTaskExpLimit) =>
    `${weeklyTaskExp}/${weeklyTaskExpLimit}XP`,
  velnoPassAddLevelsCta: '+ NÍVEIS',
  velnoPassMaxLevelCta: 'NÍVEL MÁX.',
  velnoPassCollectAllCta: 'RESGATAR TODAS',

  // Season pass: reward preview
  velnoPassRewardUnavailableCta: 'INDISPONÍVEL',
  velnoPassActivatePremiumCaption: 'Desbloqueia a linha de recompensas Premium!',
  velnoPassActivatePremiumCta: 'ATIVAR VELNO PASS',
  velnoPassRewardClaimedCta: 'RESGATADA',
  velnoPassRewardCollectCta: 'RESGATAR',
  storageVipActivateAction: 'Ativar',

  // Season pass: rewards
  velnoPassRewardClaimSeasonEnded:
    'Não é possível resgatar a recompensa: a temporada do Velno Pass já acabou',
  velnoPassRewardClaimError: 'Não foi possível resgatar a recompensa neste momento',
  velnoPassRewardsAddedToStorage: "Recompensas adicionadas ao 'Armazém'!",
  shopCaseRewardTapToContinue: 'TOCA PARA CONTINUAR',

  // Season pass: buying levels
  velnoPassBuyLevelsModalTitle: 'Comprar níveis',
  velnoPassBuyLevelsShopSubtitle: 'Compra níveis para avançares mais depressa no Velno Pass!',
  // Ends with a full stop, unlike the two statistics after it. Brazil replaces it because of
  // "teu"; 12 gives "O teu nível atual: 12.".
  velnoPassBuyLevelsStatCurrentLevel: (level) => `O teu nível atual: ${level}.`,
  // Has no word addressing the player, so Brazil inherits it although its two neighbours are
  // replaced. When the lines are shown together in Brazil, this one still comes from the first
  // object.
  velnoPassBuyLevelsStatMaxLevel: (level) => `Nível máximo: ${level}`,
  // `levels` is the room left, not the ceiling. At level 40 of 50 the caller passes 10, since
  // nothing here subtracts the two figures above.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Podes comprar: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Neste momento, não podes comprar níveis.',
  velnoPassBuyLevelsProcessing: 'A processar...',
  velnoPassBuyLevelsInvalidQuantity: 'Escreve um número de níveis válido.',
  velnoPassBuyLevelsConfirmTitle: 'CONFIRMAR COMPRA',
  // The number stands in brackets after a fixed plural, so the sentence needs no singular version:
  // 5 gives "Comprar níveis do Velno Pass (5)?".
  velnoPassBuyLevelsConfirmBody: (levels) => `Comprar níveis do Velno Pass (${levels})?`,
  velnoPassBuyLevelsCurrencyInfoTitle: 'Velno Coins insuficientes',
  velnoPassBuyLevelsCurrencyInfoBody: 'Recarregar Velno Coins agora?',
  velnoPassBuyLevelsCurrencyInfoFiatCta: 'IR À LOJA',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'SUBISTE DE NÍVEL!',
  // "NÍV." is an abbreviation that covers singular and plural, so +1 and +3 share one text. The
  // argument is the number of levels gained, not the level reached; passing the latter would show
  // a jump that never happened.
  velnoPassLevelUpSubtitle: (levels) => `+${levels} NÍV. VELNO PASS`,
  velnoPassLevelUpTapToContinue: 'TOCAR PARA CONTINUAR',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Recebe já:',
  velnoPassSubscriptionsPremiumBulletRewards: 'Acesso à linha de recompensas Premium',
  velnoPassSubscriptionsPremiumBulletTasks: 'Acesso às missões Premium',
  velnoPassSubscriptionsExclusiveHeader: 'Inclui o passe Premium e ainda recebes já:',
  velnoPassSubscriptionsExclusiveBulletLevels: '+10 níveis do Velno Pass',
  velnoPassSubscriptionsExclusiveBulletCase: '+1 caixa de carros',
  // The single quotes are plain characters inside the backticks and come back with the name:
  // "Falcão" gives "Veículo exclusivo 'Falcão'". The name isn't declined or preceded by an
  // article.
  velnoPassSubscriptionsExclusiveBulletVehicle: (vehicleName) =>
    `Veículo exclusivo '${vehicleName}'`,
  velnoPassSubscriptionsPlus10LvlLabel: '+10 níveis',
  // Quote marks surround three parts: the pass name, the level and the reward phrase. They are
  // part of the result, so a reworded version should keep three complete pairs, as the Brazilian
  // one does. `level` is the level to be reached, not the current one.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Desbloqueia o 'Velno Pass Premium' e chega ao nível '${level}' para receberes todas as 'recompensas exclusivas' desta temporada`,
  // The vehicle comes before the case here, while the two success messages further down take the
  // case first. Both are names, so a swap only shows on screen. The ten levels are fixed in the
  // text and would not follow a change to the offer.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Melhora o teu 'VELNO PASS' para 'Exclusive' e recebe já '10 níveis do passe', o exclusivo '${vehicleName}' e '${caseName}' de oferta!`,

  // Season pass: purchase
  velnoPassPurchaseConfirmBodyPremium: (price) => `Comprar o Velno Pass Premium por ${price}?`,
  // Adds no currency after the price, so it must be part of `price`: "500 Velno Coins" gives a
  // full question, a bare 500 doesn't. The Premium question above works the same way and differs
  // only in the pass name.
  velnoPassPurchaseConfirmBodyExclusive: (price) => `Comprar o Velno Pass Exclusive por ${price}?`,
  // "Melhorar para" suits a player who already holds a pass, "Comprar" one who doesn't. The caller
  // must tell the two cases apart and pass the matching price, as the text can't reveal a mix-up.
  velnoPassPurchaseConfirmBodyUpgrade: (price) =>
    `Melhorar para o Velno Pass Exclusive por ${price}?`,
  velnoPassPurchaseSuccessPremium: 'Velno Pass Premium ativado!',
  // The case name goes first and the vehicle second, the reverse of the upgrade description above.
  // Passing "Caixa" and "Falcão" gives "Chegaram 10 níveis do Velno Pass, Caixa e Falcão!". The
  // ten levels are written into the sentence.
  velnoPassPurchaseSuccessExclusive: (caseName, vehicleName) =>
    `Chegaram 10 níveis do Velno Pass, ${caseName} e ${vehicleName}! Recompensas adicionadas ao armazém.`,
  // Takes the same arguments in the same order as the direct purchase above, so the two calls can
  // be exchanged without touching them. The promised levels, case and vehicle match as well; a
  // change to that bundle affects both texts.
  velnoPassPurchaseSuccessUpgrade: (caseName, vehicleName) =>
    `Agora é Velno Pass Exclusive! Chegaram 10 níveis, ${caseName} e ${vehicleName}. Recompensas adicionadas ao armazém.`,
  velnoPassCurrencyName: 'Velno Coins',

  // Season pass: tasks
  velnoPassTaskClaimCta: 'RESGATAR',
  velnoPassTaskCompletedLabel: 'CONCLUÍDA',
  velnoPassTaskPremiumTag: 'PREMIUM',
  // The daily and weekly pages aren't told apart in this text, so the meaning rests on passing the
  // remaining time of the list on display.
  velnoPassTasksRefreshIn: (time) => `Novas missões em: ${time}`,
  velnoPassTasksResetCta: 'REINICIAR MISSÕES',
  velnoPassTaskTrackingStarted: 'Estás a seguir esta missão',
  velnoPassTaskTrackingStopped: 'Deixaste de seguir esta missão',
  reals: 'Reais',

  // Season pass: task reset
  velnoPassTasksResetTitle: 'CONFIRMAÇÃO',
  velnoPassTasksResetBodyDaily: 'Reiniciar as missões <hl>diárias</hl>?',
  velnoPassTasksResetBodyWeekly: 'Reiniciar as missões <hl>semanais</hl>?',
  velnoPassTasksResetSubtitle: 'As missões concluídas não serão renovadas',

  // Season pass: load error
  tryLater: 'Indisponível neste momento',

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
  halloweenTabFinished: 'Encerrado',
  // For the short tab caption, with label and time in one string. The event page uses a label
  // without a value, which leaves its timer to be shown separately.
  halloweenTabStartsIn: (time) => `Começa em: ${time}`,
  halloweenEventStartsInLabel: 'O evento começa em:',
  halloweenEventTimerLabel: 'O evento termina em:',
  halloweenEventFinished: 'O evento acabou!',

  // Halloween activities
  halloweenEventTitle: 'Halloween 2026',
  halloweenEventDescription:
    'Ganha abóboras, gasta abóboras e conquista um lugar no topo da classificação para ganhares ainda mais abóboras!\n\nPassa pelo cemitério para visitares a loja do evento e transformares o teu carro numa abóbora!',
  halloweenEventFinishedDescription: eventFinished,
  halloweenNightTitle: 'Halloween night',
  halloweenNightDescription:
    'Na noite de 31 de outubro, toda a cidade de Velno sai à rua para festejar o Halloween. Entra no jogo à meia-noite — os espíritos têm um presente para cada um!',
  halloweenNightFinishedDescription: eventFinished,
  halloweenWitchingHoursTitle: 'Velno Witching hours',
  halloweenWitchingHoursDescription:
    'Semana de surpresas: das 13:00 às 00:00, de hora a hora, damos presentes a habitantes de Velno escolhidos ao acaso! Toda a cidade participa. Fica no jogo e tenta a tua sorte!',
  halloweenWitchingHoursFinishedDescription: eventFinished,
  halloweenFamilyWarsTitle: 'Family wars',
  halloweenFamilyWarsDescription:
    'Luta contra outras famílias pelo controlo das ruas. Mostra quem manda!',
  halloweenFamilyWarsFinishedDescription: eventFinished,
  halloweenDarkDuelTitle: darkDuel,
  halloweenDarkDuelDescription:
    'Todos contra todos numa arena fechada: enfrenta outros jogadores e ganha abóboras todos os dias',
  halloweenDarkDuelFinishedDescription: eventFinished,
  halloweenHellRaceTitle: hellRace,
  halloweenHellRaceDescription:
    'Uma volta à cidade em plena noite: corta a meta e ganha abóboras todos os dias!',
  halloweenHellRaceFinishedDescription: eventFinished,
  halloweenEventAction: 'Vamos',
  halloweenEventNotStarted: 'O evento ainda não começou',

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Para entrares no evento, precisas do',
  // Starts in lower case because it finishes the label above: "Para entrares no evento, precisas
  // do" and "nível 10". Brazil replaces just the label, and its version also ends in "do", so this
  // half fits both. A label with another ending would break the sentence.
  halloweenLevelRequirementValue: (level) => `nível ${level}`,

  // Halloween: advent calendar
  halloweenAdventTitle: 'Spooky advent',
  halloweenAdventDescription:
    'Novo dia, novas recompensas! Joga 30 minutos e recebe um presente especial dos espíritos do Halloween!',
  // The number is shown as passed, so a zero-based index needs 1 added before the call; otherwise
  // the calendar would open with "Dia 0".
  halloweenAdventDay: (day) => `Dia ${day}`,
  halloweenAdventNextRewardLabel: 'Próxima recompensa em:',
  halloweenAdventClaim: 'Resgatar',
  halloweenAdventClaimAll: 'Resgatar tudo',
  halloweenAdventClaimNotYet: 'Ainda é cedo para resgatares a recompensa',

  // Halloween: anomalies
  halloweenAnomaliesTitle: 'Freaking anomalies',
  halloweenAnomaliesDescription:
    'Passam-se coisas estranhas em Velno: há abóboras falantes a aparecer por todo o lado! Explora o mundo, encontra-as todas, descobre o que têm para dizer e recebe uma recompensa especial!',
  halloweenAnomaliesProgressLabel: 'Abóboras escondidas encontradas:',
  // Only the noun varies, but the whole sentence is passed twice so that the exclamation mark and
  // word order stay with it. A count of 1 gives "por 1 abóbora!" and 10 gives "por 10 abóboras!".
  // Brazil uses the same words and inherits the entry.
  halloweenAnomaliesRewardLocked: (count) =>
    plural(count, {
      one: `Recompensa especial por ${count} abóbora!`,
      other: `Recompensa especial por ${count} abóboras!`,
    }),
  halloweenAnomaliesRewardClaimable: 'Resgata a recompensa',
  halloweenAnomaliesRewardClaimed: 'Recompensa resgatada',
  // "Daqui a" needs a duration after it, and the full stop follows at once: "2h" gives "Nova vaga
  // daqui a 2h.". A duration ending in an abbreviation with its own full stop would end up with
  // two.
  halloweenAnomaliesNextWave: (time) => `Nova vaga daqui a ${time}.`,
  halloweenAnomaliesHurryUp: 'Despacha-te!',

  // Halloween: rating
  halloweenRatingTitle: 'Hall-o-Rating',
  halloweenRatingUpcomingDescription:
    'O evento está quase a começar. Prepara-te para lutar por um lugar na classificação!',
  halloweenRatingPlaceColumn: 'Lugar',
  halloweenRatingPlayerColumn: 'Jogador',
  halloweenRatingScoreColumn: 'Pontos',
  halloweenRatingRewardsColumn: 'Recompensas',
  // Marks the player's own row by adding "(tu)" after the name. Callers that compare or sort names
  // should use the plain name, because this result no longer equals it.
  halloweenRatingCurrentPlayer: (name) => `${name} (tu)`,
  halloweenRatingNoPointsHint: 'Ganha moedas do evento para entrares na classificação',

  // Halloween: reward claims
  halloweenRewardAlreadyClaimed: 'Recompensa já resgatada',
  halloweenRewardNotAvailable: 'Esta recompensa ainda não está disponível',
  halloweenRatingRewardNotAvailable: 'O teu lugar não dá direito a recompensa',
  halloweenRatingUnavailable: 'A classificação já não está disponível',

  // Halloween: shop
  halloweenShopInfoTitle: 'Como funciona a loja',
  // `colorStart` and `colorEnd` are put around the heading "Limites de compra" untouched, so they
  // must be an opening and a closing mark that fit together; swapped, they would leave the heading
  // unstyled or colour the wrong stretch. The reset hour and the two limit rules are fixed text,
  // so a changed rule needs an edit here and in the Brazilian version.
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Troca Caveiras, as moedas especiais do evento, por itens exclusivos: skins, acessórios, veículos e consumíveis úteis.\nGanha Caveiras ao participares nas atividades do evento e ao abrires caixas temáticas.\n\n${colorStart}Limites de compra${colorEnd}\nAlguns itens são limitados. O número em cada cartão mostra quantas unidades ainda podes comprar.\n• Os limites com o ícone de renovação são repostos todos os dias às 00:00, hora do servidor.\n• Os limites sem o ícone valem para todo o evento e não são repostos.`,
  halloweenShopClosesIn: 'A loja fecha em:',
  // Shows what is still left, not what has been bought. After 2 purchases out of 5 the call is 3
  // and 5, giving "Disponível: 3/5". The business-slot text counts the opposite way, with the
  // owned number first.
  halloweenShopAvailable: (left, limit) => `Disponível: ${left}/${limit}`,
  halloweenShopPurchaseTitle: 'Confirmar compra',
  // Item and price stand between asterisks, the currency doesn't. With "Máscara", 50 and
  // "Caveiras" it reads "Comprar *Máscara* por *50* Caveiras?". Passing a price that already
  // includes its currency would name the currency twice.
  halloweenShopPurchaseQuestion: (item, price, currency) =>
    `Comprar *${item}* por *${price}* ${currency}?`,
  halloweenShopQuantityHint: 'Tocar para inserir a quantidade',
  halloweenShopLimitReachedEvent: 'Não podes comprar mais unidades deste item',
  halloweenShopLimitReachedDaily: 'Atingiste o limite de hoje. Volta mais tarde!',
  halloweenShopNotEnoughCurrency: 'Saldo insuficiente',

  // Dark duel
  darkDuelFight: 'FIGHT!',
  darkDuelFightDescription: 'Destrói os teus adversários!',
  darkDuelVictory: 'Vitória',
  darkDuelMatchOver: 'O combate acabou',
  // `name` is the defeated opponent. In the next entry the same parameter name stands for the
  // winner, so the direction of the kill decides which of the two is called.
  darkDuelYouKilled: (name) => `Mataste ${name}`,
  // Here `name` is the opponent who did the killing and opens the sentence. European Portuguese
  // puts the pronoun after the verb with a hyphen, "matou-te", a form that Brazil replaces.
  darkDuelYouWereKilled: (name) => `${name} matou-te`,
  // The count that matters for the grammar is `rounds`; the weapon name is inserted unchanged in
  // both versions. "Pistola" with 1 gives "Recebido: Pistola + 1 bala" and with 30 gives
  // "Recebido: Pistola + 30 balas". Having no verb aimed at the player, it serves Brazil too.
  darkDuelWeaponReceived: (weapon, rounds) =>
    plural(rounds, {
      one: `Recebido: ${weapon} + ${rounds} bala`,
      other: `Recebido: ${weapon} + ${rounds} balas`,
    }),
  // The killer comes first in the arguments and in the sentence. It speaks of third parties, so
  // Brazil keeps it; for kills that involve the player, the two entries above have their own
  // wording.
  darkDuelKillFeedEntry: (killer, victim) => `${killer} matou ${victim}`,

  // Hell race
  hellRaceStart: 'START!',
  hellRaceElimination: 'ELIMINATION',
  hellRaceFinish: 'FINISH',
  hellRaceEliminated: 'A corrida acabou. Ficaste de fora',

  // Family war
  warLeaders: 'LÍDERES',

  // Deliveries
  guaranaDelivery: 'Entrega de guaraná',
  mafia: 'Máfia:',
  time: 'Tempo:',
  details: 'Ver mais',
  materialsDelivery: 'Entrega de materiais',
  deliveryStatus: 'Estado:',
  materialsQuantity: 'Quantidade:',

  // Quest
  questWidgetCompleted: 'Concluída',

  // Banners
  promoBannerDetails: 'Vamos!',
  bannerSuperSaleBadge: 'SUPER PROMO',
  ftubStatusAvailable: 'DISPONÍVEL:',

  // Daily-reward subscription
  velnoDawnTitle: 'ASSINATURA VELNO DAWN',
  velnoDawnActivated: 'ATIVADA',
  // First piece of a sentence that runs through the next two entries: "500 VELNO GEMS", "em 28
  // dias de assinatura para", "comprar caixas". The amount should therefore be the total over
  // those 28 days, not a daily figure.
  velnoDawnTotalReward: (amount) => `${amount} VELNO GEMS`,
  velnoDawnDurationPrefix: 'em 28 dias de assinatura para',
  velnoDawnDurationPurpose: 'comprar caixas',
  velnoDawnPurchaseBonusTitle: 'ENTREGA IMEDIATA COM A COMPRA',
  velnoDawnMultiplePurchases: 'Pode ser comprada várias vezes',
  // Counts what can still be bought, as in the event shop: with 1 of 6 used, the call is 5 and 6.
  // The information text gives a ceiling of 168 days, which is six terms of 28.
  velnoDawnAvailability: (left, max) => `Disponível: ${left}/${max}`,
  velnoDawnBuy: 'COMPRAR JÁ',
  velnoDawnFullAvailableLine1: 'Nova assinatura disponível',
  // Second line of the message that begins above with "Nova assinatura disponível", hence the
  // lower case: the two read "Nova assinatura disponível em 3d". Shown alone it has no subject.
  velnoDawnFullAvailableLine2: (time) => `em ${time}`,
  // The number follows a colon, so 1 and 20 use the same words. The reward dialog has a near copy
  // of this line that ends with a full stop.
  velnoDawnDaysRemaining: (days) => `Dias restantes: ${days}`,
  // Waits for a moment set by the server clock: the information text lets the reward be collected
  // after 05:00 server time. The remaining time should be measured against that clock, or the line
  // would be off for players in another time zone.
  velnoDawnNextReward: (time) => `Próximo crédito em: ${time}`,

  // Daily-reward subscription: information
  velnoDawnInfoBody:
    'Velno Dawn é uma assinatura de 28 dias.\n\nSão Velno Gems todos os dias, durante 28 dias: 100 Velno Gems logo na ativação e, depois, 35 VG por dia de sábado a quinta-feira e 75 VG todas as sextas-feiras.\n\nPara receber a recompensa diária, é preciso entrar no jogo depois das 05:00, hora do servidor. Os dias perdidos não dão recompensa.\n\nA assinatura não é renovada automaticamente. A duração máxima é de 168 dias. As Velno Gems só podem ser usadas para comprar caixas.',
  velnoDawnInfoOk: 'ENTENDIDO!',

  // Daily-reward subscription: activation
  velnoDawnConfirmationTitle: 'ATIVAÇÃO DA ASSINATURA',
  // `active` counts the subscriptions already running and `left` how many more may be activated.
  // "Velno Dawn", 2 and 4 give "Assinaturas ativas: 2. Ainda podes ativar: 4.". Both are counts in
  // neighbouring positions, so their order needs care.
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Vais ativar ${name}. Assinaturas ativas: ${active}. Ainda podes ativar: ${left}.`,
  velnoDawnConfirmationRules:
    'Só recebes a recompensa diária depois de entrares no jogo. Os dias perdidos não dão recompensa.',
  // The bonus needs its unit or name inside the argument, as "dá direito a:" introduces it without
  // one. The sentence adds its own full stop, so the value should come without.
  velnoDawnConfirmationBonus: (bonus) => `A ativação dá direito a: ${bonus}.`,
  velnoDawnActivate: 'ATIVAR',

  // Daily-reward subscription: reward
  velnoDawnRewardTitle: 'RECOMPENSA DIÁRIA DA ASSINATURA VELNO DAWN',
  // First of three lines in the reward dialog. The currency isn't added here, so `amount` must
  // contain it: "35 VG" gives "Creditado: 35 VG.".
  velnoDawnRewardCreditedLine: (amount) => `Creditado: ${amount}.`,
  // The closing full stop is what sets this line apart from the shop version further up. Joining
  // the lines of the dialog into one paragraph works because this one and the line above end as
  // sentences.
  velnoDawnRewardDaysRemainingLine: (days) => `Dias restantes: ${days}.`,
  // Expects the balance after the credit, as "agora" says; the earlier figure would contradict the
  // credited amount two lines above. This line has no full stop, and it is the one of the three
  // that Brazil replaces, because of "teu".
  velnoDawnRewardBalanceLine: (balance) => `O teu saldo é agora: ${balance}`,
  velnoDawnGreat: 'ÓTIMO',

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) => `Assinatura Velno Dawn ativada! Recebeste ${amount} VG.`,
  // Adds "VG" itself, unlike the "Creditado" line of the dialog above. The number must therefore
  // come bare: 35 gives "Recebeste 35 VG.", while "35 VG" would show the unit twice.
  velnoDawnRewardReceived: (amount) =>
    `Aqui está a tua recompensa diária Velno Dawn. Recebeste ${amount} VG.`,
  shopPurchaseErrorGeneric: 'Não foi possível concluir a compra neste momento',

  // First top-up bonus
  ftubTitle: 'Bónus da primeira recarga',
  ftubSubtitleFree: 'ACESSÓRIO GRÁTIS!',
  ftubTagline:
    'Dá um toque extra ao teu estilo. Recarrega qualquer valor em Velno Coins e escolhe um',
  ftubCtaTopUp: 'RECARREGAR JÁ',
  ftubCtaChoose: 'Escolher acessório',

  // First top-up bonus: accessory
  ftubPopupHintLocked: 'O acessório grátis fica disponível após a compra de VC',
  ftubPopupHintAvailable: 'Acessório grátis à escolha',
  ftubPopupCtaGetVc: 'Obter VC',
  ftubPopupCtaClaim: 'Resgatar já',
  // Confirms that the free accessory went to storage, not to the inventory as in some purchase
  // texts. The quotes around the name are part of the string, and Brazil inherits the line as it
  // stands.
  ftubActionLabelClaimed: (accessory) => `Acessório '${accessory}' adicionado ao armazém`,
};

/** Brazil shares every text that it would not put differently. */
export const ptBr: Messages = {
  ...pt,

  // Errors of every flow
  networkErrorMessageServiceUnavailable: 'Serviço temporariamente indisponível, tente mais tarde',
  networkErrorMessageConnection: 'Problemas de conexão',
  facebookLoginNoAccessToken:
    'Não deu para entrar com o Facebook: não recebemos o token de acesso. Tente de novo.',
  facebookLoginNotAvailable: 'O login com o Facebook não está disponível neste aparelho.',
  facebookLoginOperationInProgress: 'O login com o Facebook já está em andamento. Aguarde.',
  facebookLoginError:
    'Não deu para entrar com o Facebook. Tente de novo ou escolha outra forma de login.',
  googleSignInGenericError:
    'Algo deu errado no login com o Google. Tente de novo ou escolha outra forma de login.',
  googleSignInNetworkError:
    'Não deu para entrar com o Google por causa de um problema de rede. Confira sua conexão com a internet e tente de novo.',
  googleNoIdTokenError:
    'O login com o Google não foi concluído. Tente de novo ou escolha outra forma de login.',
  googleUserMismatchError:
    'Esta conta Google não é a mesma que você usou antes. Entre com a conta original ou escolha outra forma de login.',
  googleUiUnavailableError:
    'Não deu para abrir a tela de login do Google. Reinicie o app e tente de novo.',
  googleClientConfigError:
    'O login com o Google está temporariamente indisponível por causa de um erro de configuração. Tente mais tarde ou escolha outra forma de login.',
  errorMessageAlreadyExist: 'Já existe um personagem com esse nome neste servidor',
  errorMessageBanned:
    'Parece que sua conta foi banida por não cumprir os requisitos de segurança. O acesso foi restrito para proteger os dados e manter o app estável. Siga os passos recomendados para resolver o problema ou procure especialistas qualificados',
  errorMessageEmailRequired:
    'Esta opção só funciona se a sua conta do Facebook tiver um e-mail. Adicione um nas configurações do Facebook ou use outra forma de login',

  // Words shared by many dialogs
  retry: 'Tentar de novo',
  retryAction: 'Tentar de novo',
  closeApp: 'Fechar o app',
  loading: 'Carregando…',

  // Splash
  splashStatusCompatibilityCheck: 'Verificando a compatibilidade...',
  splashStatusResourcesSetup: 'Configurando os recursos...',
  splashStatusPermissionsCheck: 'Verificando as permissões...',
  splashStatusUpdatesCheck: 'Procurando atualizações...',
  appUpdateDownloading: 'Baixando a atualização do app',
  downloadCompleted: 'Baixado',
  gameLoading: 'Carregando o jogo',
  apkValidationError: 'Não foi possível verificar o arquivo APK.',

  // Notification permission
  splashNotificationPermissionDescription:
    'Ative as notificações e não perca nenhum evento importante!',

  // Application update
  newVersionDesc: 'Atualize o app para curtir as novidades e melhorias.',
  updateRequiredDesc:
    'Sua versão do app está desatualizada. Instale a mais recente para continuar.',

  // Application build choice
  apkVersionSelectTitle: 'Escolha a versão do APK',

  // Main screen
  accountVerification: 'Verificando a conta…',
  fileVerificationProcess: 'Verificando os arquivos…',

  // Game access and file integrity
  gameIntegrityErrorDescription:
    'Detectamos alterações nos arquivos do jogo. Por segurança, o jogo será fechado.',

  // Text fields and load errors
  dialogTextFieldHint: 'Digite aqui...',

  // Sign-in
  googleLogin: 'Entrar com o Google',
  facebookLogin: 'Entrar com o Facebook',
  acceptTermsRequired: 'Aceite o contrato de licença e a política de privacidade antes de entrar',

  // Google sign-in dialogs
  googleNoCredentialTitle: 'Você precisa de uma conta Google',
  googleNoCredentialDescription:
    'Para entrar com o Google, adicione uma conta Google ao aparelho e ative as “Solicitações de login” nas configurações dela. Você pode abrir as configurações para conferir.',
  googleNoCredentialOpenSettings: 'Abrir configurações',
  googlePlayServicesTitle: 'Atualize o Google Play Services',
  googlePlayServicesDescription:
    'Para entrar com o Google, o app precisa do Google Play Services. Atualize e tente de novo.',

  // Server choice
  serverSelection: 'Escolha o servidor',
  noCharacterOnThisServer: 'Você ainda não criou um personagem neste servidor',

  // Main server
  primaryServerDescription:
    'É aqui que caem as recompensas diárias. É daqui que vêm as notificações dos eventos do jogo',
  primaryServerCharacterRequirement:
    'Para um servidor ser o principal, você precisa ter um personagem nele',
  primaryServerAutoAssignedTooltip:
    'Seu servidor atual virou automaticamente o principal. É nele que vão cair as recompensas diárias e é dele que vêm as notificações dos eventos do jogo.\n\n  Você pode escolher outro servidor principal manualmente.',

  // Server list
  serverListLoading: 'Carregando os servidores…',

  // Character creation
  characterDataTitle: 'Dados do personagem',
  characterFirstNamePlaceholder: 'Digite o nome',
  characterLastNamePlaceholder: 'Digite o sobrenome',
  characterNameGeneration: 'Gerando o nome do personagem…',
  characterCreationProcess: 'Criando o personagem…',
  characterNameInvalidNotification: 'Digite um nome e um sobrenome válidos',

  // Name rules
  characterNameRuleTotalLength: (max) => `Nome + sobrenome: até ${max} caracteres;`,

  // Tutorial offer
  gameStartTutorialDescription:
    'Aprenda o básico da vida em Velno: movimentação, veículos, inventário e os primeiros jeitos de ganhar dinheiro. Leva só alguns minutos.',
  gameStartUpdatedTutorialDescription:
    'Atualizamos o tutorial: ficou mais interessante e mais útil. Quer relembrar o básico?',
  gameStartResumeTutorialDescription: 'Você deixou o tutorial pela metade. Continue de onde parou.',
  gameStartSkipTutorialAction: 'Pular',

  // Game-file download
  gameStartDownloadingFiles: (percent) => `Baixando arquivos: ${percent}%`,
  fetchingFileHashes: 'Buscando a lista de arquivos…',
  // Takes effect because it comes after the spread; placed before it, the European text would win.
  // Brazil says "arquivos" for files and uses the gerund "Verificando", while the percentage is
  // handled as in the first object.
  verifyingFilesProgress: (percent) => `Verificando arquivos: ${percent}%`,
  // As in the European version, the progress text must bring its own unit or sign. The formatter
  // for sizes and speed isn't replaced, so the part after the colon can still come from the first
  // object.
  downloadingFilesStatus: (progress) => `Baixando arquivos: ${progress}`,
  extendedLoadingInfo:
    'O carregamento só demora mais na primeira vez e nas grandes atualizações. Depois, fica bem mais rápido.',

  // Selling points shown while downloading
  loadingUsp1: 'De trabalhador de rua a magnata dos negócios: escreva sua história de sucesso!',
  loadingUsp2:
    'Faça alianças poderosas ou monte sua própria gangue. Em Velno, lealdade é a sua melhor arma.',
  loadingUsp3:
    'Mostre seu estilo! Personalize tudo, do visual do personagem às rodas do seu supercarro.',
  loadingUsp4:
    'Perseguições insanas e confrontos de tirar o fôlego. Velno nunca dorme, e a ação também não!',
  loadingUsp5:
    'Escolha seu caminho: faça valer a lei na polícia, salve vidas no hospital ou domine o submundo.',
  loadingUsp6:
    'Construa seu império! Compre casas de luxo e encha a garagem com os carros mais rápidos.',
  loadingUsp7: 'Explore um mundo aberto gigante e vibrante, com alma e energia próprias!',
  loadingUsp8:
    'Use o chat de voz para fazer amigos, fechar negócios ou desafiar rivais em tempo real.',

  // Download notification
  downloadNotificationTitle: 'Baixando os arquivos do jogo',

  // Download errors
  fileListFetchError: 'Ocorreu um erro ao buscar a lista de arquivos.\nTentar de novo?',
  downloadError: 'Ocorreu um erro durante o download.\n Baixar os arquivos da atualização?',
  verificationError: 'Ocorreu um erro ao verificar os arquivos.\nTentar de novo?',
  downloadInsufficientStorageError:
    'Não há espaço suficiente no aparelho. Libere espaço e tente de novo.',
  cacheCleanupError: 'Não deu para preparar os arquivos do jogo.\nTentar de novo?',
  cacheValidationError:
    'Os arquivos do jogo não passaram na verificação. Tente de novo — vamos baixar a versão mais recente.',
  cacheValidationRestartHint: 'Se o erro continuar, reinicie o app.',
  // Recast with a noun, "Falha ao baixar 3 de 10 arquivos", but with the failed count still first.
  // A replacement has to keep the meaning of each position, as callers don't know which variant
  // they are using.
  downloadFailedFiles: (failed, total) => `Falha ao baixar ${failed} de ${total} arquivos`,
  // The negated verb also changes, "não passou" against "não passaram", so the sentence is again
  // written out twice. The same selector decides, which means that a given count takes the
  // singular in both variants or in neither.
  verificationFailedFiles: (count) =>
    plural(count, {
      one: `${count} arquivo não passou na verificação`,
      other: `${count} arquivos não passaram na verificação`,
    }),

  // HUD
  shopPurchaseUnavailable: 'Compra temporariamente indisponível, tente mais tarde',
  actionPromptLine1: 'Toque',

  // Actions menu
  openSettings: 'Abrir configurações',
  termsOfService: 'Termos de uso',
  removeAccount: 'Excluir conta',

  // Chat
  chatMessagePlaceholder: 'Sua mensagem…',

  // Saved phrases
  binderDescription:
    'Toque em “Adicionar” para criar um modelo. Segure uma mensagem para excluir. Deslize para a direita para escolher uma cor.',
  binderInputDescription: 'Você pode enviar várias mensagens de uma vez\nSepare com “;”',
  binderInputPlaceholder: 'Seu texto…',
  chooseColor: 'Escolha uma cor',

  // Rate us
  rateUsThanksForPlaying: 'Valeu por jogar',
  rateUsLikeTheGame: 'Curtiu o jogo?\nAvalie a gente!',

  // Death screen
  deathUnconsciousCritical: 'Você sofreu dano crítico\nVão te levar para o hospital',
  deathUnconsciousAmbulanceMissed:
    'Os médicos não chegaram a tempo.\nVão te levar para o hospital de graça',
  deathInfoCriticalWound:
    'Você sofreu um *ferimento crítico*\nChame uma ambulância ou vá para o hospital',
  deathInfoAmbulanceCalled:
    '*Você chamou uma ambulância.* Se os médicos não chegarem a tempo, você vai para o hospital',
  // "Em" replaces "daqui a", and the future "poderá" makes clear that the wait isn't over. The
  // countdown remains a bare duration, as in the first object: "0:45" gives "em 0:45".
  deathHospitalLockedToast: (countdown) => `Você poderá ir para o hospital em ${countdown}`,

  // Medical assistance
  deathInfoPopupIntro: 'Você está em estado grave e não consegue se mexer.\nVocê tem duas opções:',
  deathInfoPopupAmbulanceSignal: 'A equipe médica vai receber seu sinal.',
  deathInfoPopupAmbulanceTimeout:
    'Se os médicos não te ajudarem em *5 minutos*, vão te levar para o hospital e o tratamento sai de graça.',
  deathInfoPopupHospitalSurrender: 'Você pode parar de esperar os médicos e desistir.',
  deathInfoPopupHospitalTransfer:
    'Em *1 minuto*, vão te levar para o hospital por ~50R$~ e você começa a se recuperar.',

  // Spawn selection
  spawnTitle: 'Escolha onde aparecer',

  // Tutorial character
  ftueManuWelcomeMessage:
    'Oi! E aí, cidade nova, vida nova? Que bom ter você em Velno! Nem acredito que a gente finalmente vai se conhecer ao vivo!',

  // Tutorial cards
  ftueDemoSpotlight: 'Toque no botão destacado',
  ftueMovementHint: 'Use a área da esquerda <accent>para andar</accent>',
  ftueCameraRotationHint: 'Use a área da direita <accent>para girar a câmera</accent>',
  ftueRunAndJumpHint:
    'Segure para <accent>correr</accent>, toque duas vezes para <accent>pular</accent>',
  ftueScooterBrakeHint: 'Este botão serve para <accent>frear</accent> ou <accent>dar ré</accent>',
  ftueVehicleExitHint: 'Toque para <accent>sair do veículo</accent>',
  ftueDemoCharacterMessage: 'Oi! É assim que eu vou te mostrar a cidade.',
  ftuePhoneNavigatorHint: 'Use o celular para abrir o <accent>GPS</accent>',
  ftueNavigatorRouteHint: 'Use o GPS para <accent>traçar uma rota</accent>',
  ftueShopOpenHint: 'Abra a <accent>loja</accent>',
  ftueFreeCaseShopOpenHint: 'Tem uma caixa grátis te esperando na loja!',
  ftueCasesSectionHint: 'Vá para a seção de <accent>caixas</accent>',
  ftueCaseOpenHint: 'Toque para abrir uma <accent>caixa</accent>',
  ftueVehicleRepairHint: 'Toque para <accent>interagir com o veículo</accent>',
  ftueInventoryOpenHint: 'Abra o <accent>inventário</accent>',
  ftueInventoryItemSelectHint: 'Escolha um <accent>item</accent>',
  ftueInventoryItemUseHint: 'Use o <accent>item</accent>',
  ftueCarDealerSelectHint: 'Escolha seu <accent>carro</accent>',
  ftueCarDealerColorHint: 'Toque para <accent>escolher uma cor</accent>',
  ftueCarDealerBuyHint: 'Toque quando quiser <accent>comprar o veículo</accent>',
  ftueCrouchHint: 'Toque duas vezes para <accent>agachar</accent> ou <accent>levantar</accent>',

  // Tutorial popup
  ftueDemoPopupBody: 'Um painel sobre a tela escurecida',

  // Jump and run
  ftueJumpRunTitle: 'PULAR E CORRER',
  ftueJumpRunDoubleTap: 'Toque duas vezes no botão para <accent>pular</accent>',
  ftueJumpRunHold: 'Segure o botão para <accent>correr</accent>',
  ftueJumpRunEnergy:
    'Correr gasta energia. Quando o indicador encher, pare e descanse. Depois, é só voltar a correr.',

  // Tutorial reward
  ftueDailyCaseRewardSubtitle: 'VOCÊ CONCLUIU O TUTORIAL E TEM UMA RECOMPENSA TE ESPERANDO!',

  // Tutorial videos
  ftueSkip: 'PULAR',
  ftueCinematicOutroLine1: 'Você acha o caminho, né?',
  ftueCinematicOutroLine2: 'Não vai se perder, hein!',

  // Skipping the tutorial
  ftueSkipConfirmTitle: 'Pular o tutorial?',
  ftueSkipConfirmDescription:
    'Você pode voltar e continuar o tutorial depois. A missão correspondente vai estar no menu de missões.',
  ftueSkipConfirmAction: 'Pular',

  // Phone tiles
  menuSectionContacts: 'Contatos',
  menuSectionTruckerOrders: 'Caminhoneiro',
  settings: 'CONFIGURAÇÕES',

  // Wallet
  goToCasino: 'Ir ao cassino',

  // Tutorial in the phone menu
  ftueSkipTutorialButton: 'Pular tutorial',

  // Settings
  controls: 'Controles',
  display: 'Tela',
  restoreDefaults: 'RESTAURAR PADRÕES',

  // Settings: controls
  invertLook: 'INVERTER CÂMERA',
  analogBikeSteering: 'ANALÓGICO NA MOTO',

  // Settings: game
  vehicleCameraHeight: 'ALTURA DA CÂMERA NO VEÍCULO',

  // Settings: account
  settingsAccountDeleteAction: 'Excluir',

  // Product popup: slots
  shopSlotAutoTitle: 'Compre mais um slot para os seus veículos.',
  // "Você tem" is the same for any count, so only the noun differs: "Você tem 1 slot." and "Você
  // tem 4 slots.". The verb agrees with the player, not with the number of slots.
  shopSlotAutoBulletOwned: (count) =>
    plural(count, { one: `Você tem ${count} slot.`, other: `Você tem ${count} slots.` }),
  shopSlotBusinessTitle: 'Compre um slot para os seus negócios.',
  // Only the words before the colon change; owned still comes before the ceiling, so 2 and 5 give
  // "Você tem: 2/5". Reversing the fraction here would make the same call mean different things in
  // the two variants.
  shopSlotBusinessBulletOwned: (owned, max) => `Você tem: ${owned}/${max}`,
  // Still expects the remaining number, not the maximum. With 2 of 5 owned, the value is 3 and the
  // text is "Você ainda pode comprar: 3".
  shopSlotBusinessBulletCanBuy: (count) => `Você ainda pode comprar: ${count}`,

  // Product popup: defaults
  shopDefaultDescriptionTransport: 'Quer comprar este veículo?',
  shopDefaultDescriptionSkin: 'Quer comprar esta skin?',
  shopDefaultDescriptionAccessory: 'Quer comprar este acessório?',

  // Purchase confirmation
  shopConfirmGender: 'Mudar de gênero? Sua aparência vai voltar ao padrão.',

  // Purchase errors
  shopPurchaseErrorNetwork: 'Serviço temporariamente indisponível, tente mais tarde',
  shopPurchaseErrorSlotsMax: 'Você já comprou o máximo de slots.',
  shopPurchaseErrorPurchaseInProgress: 'Já tem uma compra em andamento. Aguarde.',
  shopPurchaseErrorNicknameInvalid: 'O nick que você escolheu não segue as regras.',
  shopPurchaseErrorFamilyNameInvalid: 'O nome de família que você escolheu não segue as regras.',
  shopPurchaseErrorCantChangeFamilyName: 'Você não faz parte de uma família ou não é líder dela.',
  shopPurchaseErrorSimCardInvalid: 'O número de cartão SIM que você escolheu não segue as regras.',

  // Purchase success
  shopPurchaseSuccessOffer: (title) =>
    `Você comprou ''${title}''! Os itens já estão no inventário.`,
  // The word "reais" for the purchased quantity is fixed in the sentence, while the paying
  // currency is an argument. Both variants keep price and currency inside one pair of doubled
  // quote marks.
  shopPurchaseSuccessReals: (quantity, price, currency) =>
    `Você comprou ${quantity} reais por ''${price} ${currency}''!`,
  // Only the verb phrase changes, from "Compraste" to "Você comprou". The currency still comes
  // from the caller, so its name isn't translated here.
  shopPurchaseSuccessVelnoCoins: (quantity, currency) =>
    `Você comprou ''${quantity} ${currency}''!`,
  // "Já está" describes the vehicle as being in the inventory now, so the text belongs after the
  // delivery and not before it. The choice between this and the storage version is made by the
  // caller, the same way for both variants.
  shopPurchaseSuccessTransportInventory: (title) =>
    `Você comprou ${title}! O veículo já está no inventário.`,
  // "Ele" refers back to the purchase, whereas the European text repeats "o veículo". The sentence
  // therefore leans on the title being a vehicle, and on the reason given, the lack of vehicle
  // slots, being the real one.
  shopPurchaseSuccessTransportStorage: (title) =>
    `Você comprou ${title}! Como faltam slots de veículos, ele foi para o armazém`,
  // Names the product as an accessory, like its European counterpart. The neutral text for skins
  // and accessories isn't replaced, so Brazil still has it through the spread.
  shopPurchaseSuccessSkinsAccessoriesInventory: (title) =>
    `Você comprou ${title}! O acessório já está no inventário.`,
  // The cause is a full inventory, and the item went to storage. Both facts are fixed in the
  // sentence, so it can't be reused for an accessory sent there for another reason.
  shopPurchaseSuccessSkinsAccessoriesStorage: (title) =>
    `Você comprou ${title}, mas não tem espaço no inventário. O acessório foi para o armazém`,
  // The congratulation is unchanged and only the verb is adapted. The doubled quote marks stay
  // literal, so the title "VIP" appears as ''VIP''.
  shopPurchaseSuccessVip: (title) => `Parabéns! Você comprou ''${title}''!`,
  shopPurchaseSuccessBusinessSlot: 'Você recebeu slots adicionais para negócios.',
  shopPurchaseSuccessCarSlot: 'Você recebeu slots adicionais para veículos.',
  shopPurchaseSuccessGender: 'O gênero do seu personagem foi alterado',
  // "Seu" without an article replaces "O teu". The family-name message isn't replaced, because it
  // has no possessive that refers to the player.
  shopPurchaseSuccessNickname: (name) => `Seu novo nick é ${name}`,
  // Keeps the doubled quote marks around the number, so any later treatment of those marks works
  // the same for both variants. Dropping them here alone would make Brazil look different.
  shopPurchaseSuccessSimCard: (number) => `Seu novo número de cartão SIM é ''${number}''`,
  shopPurchaseGooglePlayDelayNotice: 'As compras podem levar até 5 minutos para cair na conta',

  // Purchase overlays
  shopPurchaseLoadingText: 'Processando a compra...',
  shopRefreshLoadingText: 'Atualizando a loja...',
  pleaseWait: 'Aguarde …',

  // Coin-to-gem exchange
  shopGemsPurchaseDescription:
    'Você vai trocar Velno Coins por Velno Gems. Digite no campo abaixo a *quantidade (em Velno Coins)* que quer trocar por Velno Gems.',
  shopGemsPurchaseInvalidAmount: 'Digite uma quantidade válida',
  // Reports gems received, as in the first object. The rate and the confirmation question aren't
  // replaced, since neither contains a form of address.
  shopGemsPurchaseSuccess: (gems) => `Você comprou ${gems} Velno Gems`,

  // Sign-in on the website
  aghanimAuthProcessing: 'Confirmando seu login no site…',
  aghanimAuthConfirmed: 'Login no site confirmado',
  aghanimAuthLoginRequired: 'Entre no jogo para confirmar o login no site',
  aghanimAuthServerRequired: 'Escolha um servidor no jogo e escaneie o QR code de novo',
  aghanimAuthExpired: 'O link de login expirou. Escaneie de novo o QR code que está no site',
  aghanimAuthRejected: 'O login no site não está disponível para esta conta',
  aghanimAuthFailed: 'Não deu para confirmar o login no site',
  aghanimAuthRetry: 'Tentar de novo',

  // Currencies and rewards
  currencyCasinoChips: 'Fichas de cassino',

  // Shop
  shopUnavailable: 'Estamos melhorando o serviço. Já já a gente volta',

  // VIP
  shopVipSelectToExtend: 'Escolha para estender:',
  shopVipSelectToActivate: 'Escolha para ativar:',
  shopVipBenefitsSubtitle: 'Vantagens do status VIP:',
  shopVipBenefitTransport: 'Chamar o veículo até você',

  // Cases
  shopCaseDailyNotOwned:
    'Você não tem nenhuma caixa diária! Jogue 20 minutos e ganhe uma caixa em RozOra.',
  shopCaseSpecialNotOwned:
    'Você não tem nenhuma caixa especial! Pulverize itens no armazém para ganhar uma.',

  // Case drop rates
  shopCaseDropRateTitle: (name) => `Chances: ${name}`,

  // Opening cases
  shopCaseOpenX10BuyMoreDescription: (owned, name, missing, price) =>
    `Você tem ${owned} ${name}.\nComprar as que faltam (${missing}) por ${price} Velno Gems e abrir tudo?\nDepois da compra, você abre as 10 caixas.`,
  // Gems first and coins second, as in the European version and unlike the inherited single-case
  // text. With 300 and 30 it reads "Faltam 300 Velno Gems" and "Trocar 30 Velno Coins". The number
  // of cases is again fixed at 10, twice in the same text.
  shopCaseOpenX10InsufficientDescription: (gems, coins) =>
    `Faltam ${gems} Velno Gems para você abrir 10 caixas. Trocar ${coins} Velno Coins e abrir as caixas? Depois da compra, você abre as 10 caixas.`,

  // Case opening scene
  shopCaseProcessingText: 'Processando...',
  shopCaseOpeningTapToOpen: 'TOQUE PARA ABRIR A CAIXA',

  // Case rewards
  shopCaseRewardSkip: 'PULAR',
  shopCaseRewardYouReceived: 'VOCÊ RECEBEU',

  // Dusting case rewards
  shopCaseSprayConfirmDescription: (amount) =>
    `Quer mesmo pulverizar o item?\nVocê vai receber: ${amount} de Pó`,
  // Shares its wording with the Brazilian storage message, which is a key of its own further down.
  // A change to one should be repeated in the other, or the same action would be reported in two
  // ways.
  shopCaseSpraySuccess: (amount) => `Itens pulverizados. Você recebeu ${amount} de Pó`,

  // Special case
  shopCaseTapToContinue: 'Toque para continuar',

  // Cases help
  shopCaseTutorialStep1:
    'Abra caixas e ganhe recompensas aleatórias de vários tipos e raridades! Quanto mais raro o item, mais valiosa a recompensa.',
  shopCaseTutorialStep2:
    'Você pode pulverizar os itens que não quer para receber Pó e encher a barra de pulverização. Quando a barra encher, você ganha uma caixa especial de graça! \n\nIMPORTANTE: experiência e moedas não podem ser pulverizadas.',
  shopCaseTutorialStep3Title: 'COMO GANHAR UMA CAIXA ESPECIAL?',
  shopCaseTutorialStep3:
    'Depois de abrir as caixas, toque nos cards dos itens que quer pulverizar. Os itens selecionados mostram quanto Pó você vai receber. Feita a seleção, o botão “Pulverizar” fica ativo. \n\nATENÇÃO! Depois de confirmar, não dá para voltar atrás!',
  shopCaseTutorialStep4:
    'Aqui ficam todas as recompensas das caixas e os itens que não couberam no inventário principal. \n\nNo armazém, você pode pulverizar um item ou mandar para o inventário.',

  // Storage
  storageSelectItems:
    'Escolha um ou mais itens. Mande para o inventário ou pulverize em troca de Pó.',
  storageTakeAction: 'Pegar',

  // Storage: item details
  storageSelectAction: 'Escolha uma ação disponível',

  // Storage: VIP item
  storageVipCanActivate: (days) => `Você pode ativar o VIP por ${days} dias`,
  storageVipStatusLabel: 'Status VIP: ',

  // Storage: quantities
  storageDustEnterQuantity: 'Quantos itens você quer pulverizar?',

  // Storage: notices
  storageDustSuccess: (amount) => `Itens pulverizados. Você recebeu ${amount} de Pó`,
  storageItemExpiredWarning: 'Este item venceu e não pode mais ser usado',
  storageNoSpaceWarning: 'Libere espaço no inventário primeiro!',

  // Casino: titles
  casinoSlotsTitle: 'CAÇA-NÍQUEIS',

  // Casino: phases and bets
  casinoDiceWaitGameEnd: 'Espere o jogo acabar',
  casinoYou: 'Você',

  // Blackjack
  casinoBlackjackYourBet: 'Sua aposta',

  // Blackjack: seats and points
  casinoBlackjackResultBust: ' (estourou)',

  // Blackjack: notices
  casinoBlackjackGameInProgressWait: 'Jogo em andamento, espere o próximo',
  casinoBlackjackBetAlreadyPlaced: 'Você já apostou, espere o jogo começar',
  casinoBlackjackWaitNewGame: 'Espere um novo jogo começar',
  casinoBlackjackLose: 'Você perdeu. Mais sorte na próxima!',
  casinoBlackjackBust: 'Você estourou, fim de jogo. Mais sorte na próxima!',
  casinoBlackjackYouWonTitle: 'Você ganhou:',
  // The full sentence needs "Você ganhou", but the short amount line without a verb is inherited.
  // The title replaced just above goes with that short line, not with this one.
  casinoBlackjackYouWon: (amount) => `Você ganhou ${amount} fichas`,

  // Blackjack: rules
  casinoBlackjackRulesMarkdown:
    '# REGRAS DO JOGO\n\n## OBJETIVO\n\nFaça o máximo de pontos que puder, sem passar de 21, e mais que o dealer.\n\n## COMO JOGAR\n\nO jogador e o dealer recebem 2 cartas cada um.\n\nO dealer fica com uma carta aberta e outra fechada.\n\n## VITÓRIA\n\nVocê ganha se:\n- tiver mais pontos que o dealer\n- o dealer passar de 21',

  // Dice
  casinoDiceWaitingPlayersPhase: 'Esperando jogadores',
  casinoDiceRollPhase: 'Rodada atual',
  casinoDiceRollHint: 'Lance os dados.\nO maior valor ganha',
  casinoDiceAlreadyRolled: 'Você já lançou os dados.\nEspere os outros jogadores',

  // Dice: notices
  casinoDiceBetAlreadyPlaced: 'Você já apostou, espere o jogo começar',
  casinoDiceAlreadyRolledHint: 'Você já lançou os dados, espere os outros jogadores',
  casinoDiceGameFinishedHint: 'O jogo acabou, espere o próximo começar',
  casinoDiceGameOverForYou: 'O jogo acabou para você',
  casinoDiceYouWonTitle: 'VOCÊ GANHOU:',

  // Slot machine
  casinoSlotsYouWonTitle: 'VOCÊ GANHOU',
  casinoSlotsWaitMessage: 'Espere o resultado',
  casinoSlotsErrorMessage: 'Erro. Confira sua conexão com a internet.',

  // Fortune wheel: drop chances
  casinoWheelInfoTitle: 'Roda da Fortuna: chances',

  // Fortune wheel: wins
  casinoWheelYouWonTitle: 'VOCÊ GANHOU:',

  // Leaving the casino
  casinoExitConfirmBody: 'Você vai perder a aposta. Quer mesmo sair do jogo?',

  // Car dealer: colors
  dealerColorGray: 'Cinza',
  dealerColorBrown: 'Marrom',

  // Car dealer: notices
  dealerPurchaseSuccess: 'Compra concluída! Você pode chamar o carro pelo parquímetro',
  dealerPurchaseSuccessFamily: 'Compra concluída! O carro já está na frota da sua família',
  dealerNotAvailable: 'Este carro está esgotado. Fique de olho nas novidades da concessionária!',
  dealerFamilyColorOnly: 'Você só pode comprar um carro para a família na cor da família.',
  dealerColorLocked: 'Esta cor ainda não foi liberada',

  // Car dealer: assortment
  dealerAssortmentTitle: 'CARROS DA CONCESSIONÁRIA',
  dealerAssortmentSchedulePrefix: 'Os carros da concessionária mudam ',
  dealerAssortmentDescription:
    'Você pode ver todos os carros, mas só dá para comprar os modelos em estoque.\nPasse na concessionária para ficar por dentro das novidades.',
  // The dealer is called "concessionária" here instead of "stand". The highlighted day and hour
  // aren't replaced, so Brazil shows the same Monday schedule next to this countdown.
  dealerAssortmentRefreshIn: (time) => `Novos carros na concessionária em: ${time}`,

  // Garage
  garageEmpty: 'Você ainda não tem veículos!',

  // Styling center
  wheelColor: 'Cor das rodas',
  vinyl: 'Adesivo',

  // Styling center: variants
  policeStrobe: 'Policial',
  noVinyl: 'Sem adesivo',

  // Season pass: level progress
  velnoPassCollectAllCta: 'RESGATAR TUDO',

  // Season pass: reward preview
  velnoPassActivatePremiumCaption: 'Libere a linha de recompensas Premium!',

  // Season pass: rewards
  shopCaseRewardTapToContinue: 'TOQUE PARA CONTINUAR',

  // Season pass: buying levels
  velnoPassBuyLevelsShopSubtitle: 'Compre níveis para avançar mais rápido no Velno Pass!',
  // Keeps the closing full stop of the European text. The maximum-level line shown with it is
  // inherited and has none, so the two keep the same punctuation as in Portugal.
  velnoPassBuyLevelsStatCurrentLevel: (level) => `Seu nível atual: ${level}.`,
  // The value is the number of levels still open to the player: from level 40 with a maximum of
  // 50, it is 10. The colon form again avoids a singular version.
  velnoPassBuyLevelsStatCanPurchase: (levels) => `Você pode comprar: ${levels}`,
  velnoPassBuyLevelsNotAvailable: 'Você não pode comprar níveis agora.',
  velnoPassBuyLevelsProcessing: 'Processando...',
  velnoPassBuyLevelsInvalidQuantity: 'Digite um número de níveis válido.',

  // Season pass: level-up
  velnoPassLevelUpTitle: 'SUBIU DE NÍVEL!',

  // Season pass: subscriptions
  velnoPassSubscriptionsPremiumHeader: 'Receba na hora:',
  velnoPassSubscriptionsExclusiveHeader: 'Inclui o passe Premium e você ainda recebe na hora:',
  // Keeps the same three quoted parts as the European sentence: pass name, level and reward
  // phrase. If those marks are used for styling, a missing one would shift the styling over the
  // rest of the text.
  velnoPassSubscriptionsPromoUnlockHint: (level) =>
    `Libere o 'Velno Pass Premium' e chegue ao nível '${level}' para ganhar todas as 'recompensas exclusivas' desta temporada`,
  // The vehicle is still the first argument and the case the second, although the inherited
  // success messages take them the other way round. The article before 'Exclusive' stays outside
  // the quotes, so the quoted word itself is the same in both variants.
  velnoPassSubscriptionsUpgradeDescription: (vehicleName, caseName) =>
    `Melhore seu 'VELNO PASS' para o 'Exclusive' e receba na hora '10 níveis do passe', o exclusivo '${vehicleName}' e '${caseName}' de presente!`,

  // Season pass: tasks
  velnoPassTaskTrackingStarted: 'Você está acompanhando esta missão',
  velnoPassTaskTrackingStopped: 'Você parou de acompanhar esta missão',

  // Halloween activities
  halloweenEventDescription:
    'Ganhe abóboras, gaste abóboras e conquiste um lugar no topo do ranking para ganhar ainda mais abóboras!\n\nPasse no cemitério para visitar a loja do evento e transformar seu carro em abóbora!',
  halloweenEventFinishedDescription: eventFinishedBr,
  halloweenNightDescription:
    'Na noite de 31 de outubro, Velno inteira vai para a rua comemorar o Halloween. Esteja no jogo à meia-noite — os espíritos têm um presente para cada um!',
  halloweenNightFinishedDescription: eventFinishedBr,
  halloweenWitchingHoursDescription:
    'Semana de surpresas: das 13:00 às 00:00, de hora em hora, damos presentes a moradores sorteados de Velno! A cidade toda participa. Fique online e tente a sorte!',
  halloweenWitchingHoursFinishedDescription: eventFinishedBr,
  halloweenFamilyWarsDescription:
    'Enfrente outras famílias pelo controle das ruas. Mostre quem manda!',
  halloweenFamilyWarsFinishedDescription: eventFinishedBr,
  halloweenDarkDuelDescription:
    'Cada um por si numa arena fechada: enfrente outros jogadores e ganhe abóboras todos os dias',
  halloweenDarkDuelFinishedDescription: eventFinishedBr,
  halloweenHellRaceDescription:
    'Uma volta pela cidade de madrugada: cruze a linha de chegada e ganhe abóboras todos os dias!',
  halloweenHellRaceFinishedDescription: eventFinishedBr,

  // Halloween: required level
  halloweenLevelRequirementLabel: 'Para participar do evento, você precisa do',

  // Halloween: advent calendar
  halloweenAdventDescription:
    'Dia novo, recompensas novas! Jogue 30 minutos e ganhe um presente especial dos espíritos do Halloween!',
  halloweenAdventClaimNotYet: 'Ainda não é hora de resgatar a recompensa',

  // Halloween: anomalies
  halloweenAnomaliesDescription:
    'Tem coisa estranha acontecendo em Velno: abóboras falantes estão aparecendo por toda parte! Explore o mundo, ache todas, descubra o que elas querem dizer e ganhe uma recompensa especial!',
  halloweenAnomaliesRewardClaimable: 'Resgate a recompensa',
  // "Onda" replaces "vaga", which in Brazil usually means a vacancy or a parking space. The time
  // remains a duration: "2h" gives "Nova onda em 2h.".
  halloweenAnomaliesNextWave: (time) => `Nova onda em ${time}.`,
  halloweenAnomaliesHurryUp: 'Corre!',

  // Halloween: rating
  halloweenRatingUpcomingDescription:
    'O evento já vai começar. Prepare-se para disputar um lugar no ranking!',
  // Only the word in brackets differs from the European row. The player's own entry is still the
  // name followed by a marker, so code that needs the bare name must not take it from here.
  halloweenRatingCurrentPlayer: (name) => `${name} (você)`,
  halloweenRatingNoPointsHint: 'Ganhe moedas do evento para entrar no ranking',

  // Halloween: reward claims
  halloweenRatingRewardNotAvailable: 'Não há recompensa para a sua posição',
  halloweenRatingUnavailable: 'O ranking não está mais disponível',

  // Halloween: shop
  halloweenShopInfoContent: (colorStart, colorEnd) =>
    `Troque Caveiras, as moedas especiais do evento, por itens exclusivos: skins, acessórios, veículos e consumíveis úteis.\nGanhe Caveiras participando das atividades do evento e abrindo caixas temáticas.\n\n${colorStart}Limites de compra${colorEnd}\nAlguns itens são limitados. O número em cada card mostra quantas unidades você ainda pode comprar.\n• Os limites com o ícone de atualização são renovados todo dia às 00:00, no horário do servidor.\n• Os limites sem o ícone valem para o evento inteiro e não são renovados.`,
  halloweenShopLimitReachedEvent: 'Você não pode comprar mais unidades deste item',
  halloweenShopLimitReachedDaily: 'Você atingiu o limite de hoje. Volte mais tarde!',

  // Dark duel
  darkDuelFightDescription: 'Acabe com os adversários!',
  darkDuelMatchOver: 'Fim da partida',
  // As in the first object, `name` is the opponent who lost. The kill feed line is inherited,
  // because "matou" is also the correct form between two other players.
  darkDuelYouKilled: (name) => `Você matou ${name}`,
  // "Matou você" puts the pronoun after the verb without a hyphen, which is the everyday Brazilian
  // form. The name is still that of the opponent who won.
  darkDuelYouWereKilled: (name) => `${name} matou você`,

  // Hell race
  hellRaceEliminated: 'Fim da corrida. Você está fora',

  // Deliveries
  details: 'Saiba mais',
  deliveryStatus: 'Status:',

  // Daily-reward subscription: activation
  velnoDawnConfirmationSummary: (name, active, left) =>
    `Você vai ativar ${name}. Assinaturas ativas: ${active}. Você ainda pode ativar: ${left}.`,
  velnoDawnConfirmationRules:
    'A recompensa diária só cai depois que você entra no jogo. Os dias perdidos não dão recompensa.',

  // Daily-reward subscription: reward
  velnoDawnRewardBalanceLine: (balance) => `Seu saldo agora é: ${balance}`,

  // Daily-reward subscription: notices
  velnoDawnActivationSuccess: (amount) =>
    `Assinatura Velno Dawn ativada! Você recebeu ${amount} VG.`,
  // Adds "VG" after the number, so the amount comes without a unit: 35 gives "Você recebeu 35
  // VG.". The activation message above does the same, while the inherited "Creditado" line expects
  // the unit in its argument.
  velnoDawnRewardReceived: (amount) =>
    `Sua recompensa diária Velno Dawn chegou. Você recebeu ${amount} VG.`,

  // First top-up bonus
  ftubTitle: 'Bônus da primeira recarga',
  ftubTagline: 'Turbine seu estilo. Recarregue qualquer valor em Velno Coins e escolha um',
};
