import type { GameFeature } from './core/host/game-feature.ts';
import { actionButton } from './features/action-button/registrations.ts';
import { actionLabel } from './features/action-label/registrations.ts';
import { actionsMenu } from './features/actions-menu/registrations.ts';
import { banner } from './features/banner/registrations.ts';
import { cameraEditor } from './features/camera-editor/registrations.ts';
import { cases } from './features/cases/registrations.ts';
import { casino } from './features/casino/registrations.ts';
import { chat } from './features/chat/registrations.ts';
import { cinematic } from './features/cinematic/registrations.ts';
import { death } from './features/death/registrations.ts';
import { dialog } from './features/dialog/registrations.ts';
import { eventQueue } from './features/event-queue/registrations.ts';
import { fileCheck } from './features/file-check/registrations.ts';
import { firstTopUpBonus } from './features/first-top-up-bonus/registrations.ts';
import { ftue } from './features/ftue/registrations.ts';
import { halloween } from './features/halloween/registrations.ts';
import { hud } from './features/hud/registrations.ts';
import { infoPanels } from './features/info-panels/registrations.ts';
import { mapOverlay } from './features/map-overlay/registrations.ts';
import { menu } from './features/menu/registrations.ts';
import { miniEvents } from './features/mini-events/registrations.ts';
import { npcDialogue } from './features/npc-dialogue/registrations.ts';
import { offer } from './features/offer/registrations.ts';
import { playerEffect } from './features/player-effect/registrations.ts';
import { playerList } from './features/player-list/registrations.ts';
import { purchase } from './features/purchase/registrations.ts';
import { quest } from './features/quest/registrations.ts';
import { rateUs } from './features/rate-us/registrations.ts';
import { clientServices } from './features/registrations.ts';
import { rewards } from './features/rewards/registrations.ts';
import { settingsMenu } from './features/settings-menu/registrations.ts';
import { shop } from './features/shop/registrations.ts';
import { spawnSelect } from './features/spawn-select/registrations.ts';
import { specialOffers } from './features/special-offers/registrations.ts';
import { storage } from './features/storage/registrations.ts';
import { vehicle } from './features/vehicle/registrations.ts';
import { velnoDawn } from './features/velno-dawn/registrations.ts';
import { velnoPass } from './features/velno-pass/registrations.ts';

/** Every in-game feature, by the alphabet: nothing depends on this order. */
export const features: readonly GameFeature[] = [
  // One a line.
  actionButton,
  actionLabel,
  actionsMenu,
  banner,
  cameraEditor,
  cases,
  casino,
  chat,
  cinematic,
  clientServices,
  death,
  dialog,
  eventQueue,
  fileCheck,
  firstTopUpBonus,
  ftue,
  halloween,
  hud,
  infoPanels,
  mapOverlay,
  menu,
  miniEvents,
  npcDialogue,
  playerEffect,
  playerList,
  offer,
  purchase,
  quest,
  rateUs,
  rewards,
  settingsMenu,
  shop,
  specialOffers,
  spawnSelect,
  storage,
  vehicle,
  velnoDawn,
  velnoPass,
];
