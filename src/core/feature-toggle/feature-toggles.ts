import { FeatureToggle } from './feature-toggle.ts';

/** Every toggle of the application. */
export const featureToggles = {
  jankStats: new FeatureToggle(
    'jank_stats_enabled',
    false,
    'Включить сбор jank-метрик по экранам (Firebase Performance)',
  ),
  ompFfiAnalytics: new FeatureToggle(
    'omp_ffi_analytics_enabled',
    false,
    'Сбор агрегированных метрик входящих ZIR FFI-вызовов',
  ),
  modernHud: new FeatureToggle(
    'modern_hud_enabled',
    true,
    'Новый (modern) HUD вместо классического',
  ),
  clientInitBackground: new FeatureToggle(
    'client_init_background_enabled',
    false,
    'initClient/initEvent в фоновом потоке Android (ANR на входе в игру)',
  ),
  ompInboundWorker: new FeatureToggle(
    'omp_inbound_worker_enabled',
    false,
    'Приём ZIR в фоне: разбор JSON и доставка небольшими пакетами',
  ),
  clientLibsBackgroundLoad: new FeatureToggle(
    'client_libs_background_load_enabled',
    false,
    'Загрузка библиотек клиента в фоновом потоке Android (ANR на входе в игру)',
  ),
  directClientUpdate: new FeatureToggle(
    'direct_client_update_enabled',
    false,
    'Обновление direct-клиента через кеш (Android direct/dev)',
  ),
  unpackWhileDownload: new FeatureToggle(
    'unpack_while_download_enabled',
    true,
    'Распаковка zip по мере скачивания (фоновая распаковка)',
  ),
  tiktok: new FeatureToggle(
    'tiktok_enabled',
    true,
    'TikTok Business SDK: инициализация и события Registration/Purchase',
  ),
  splashNotificationPermission: new FeatureToggle(
    'splash_notification_permission_enabled',
    false,
    'Запрос разрешения на уведомления на splash-экране',
  ),
  userxHeatmapDev: new FeatureToggle(
    'userx_heatmap_dev_enabled',
    false,
    'Тепловая карта тапов UserX на dev-флаворах',
    'local',
  ),
  userxHeatmap: new FeatureToggle(
    'userx_heatmap_enabled',
    true,
    'Тепловая карта тапов UserX (релизные флаворы)',
  ),
  aghanimGameAuthorization: new FeatureToggle(
    'aghanim_game_authorization_enabled',
    true,
    'Хаб Aghanim из игры через game-initiated авторизацию лаунчера',
  ),
  outgoingColorTagSanitizer: new FeatureToggle(
    'outgoing_color_tag_sanitizer_enabled',
    true,
    'Вырезание цветовых тегов вида {RRGGBB} в исходящих сообщениях',
  ),
  newMenuPhone: new FeatureToggle(
    'new_menu_phone_enabled',
    true,
    'Кнопка телефона в HUD открывает новое меню лаунчера',
  ),
  maintenance: new FeatureToggle(
    'maintenance_enabled',
    false,
    'Техработы: плашка на главном экране, fail-closed проверки входа',
  ),
  carDealerFamilyColorLock: new FeatureToggle(
    'car_dealer_family_color_lock_enabled',
    true,
    'Блокировка выбора цвета в автосалоне при покупке для семьи',
  ),
};
