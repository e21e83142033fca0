/*
 * Maps output file names to pictures for menu, HUD and spawn overlays. The menu actions share one
 * table and one frame, the two information panels come from `infoPanel`, and the remaining entries
 * are single glyphs or hand-drawn paths. Everything is built once, when the module loads, and
 * leaves through the default export.
 */
import {
  box,
  cord,
  family,
  line,
  oval,
  patch,
  picture,
  place,
  shape,
  solid,
} from '../parts/drawing.ts';
import { emblem, glyph } from '../parts/glyph.ts';
import { complaint, dancer, menuIcons } from '../parts/menu-icons.ts';
import { ink, paper, type Tone, tones } from '../parts/palette.ts';

const { gold, red, green, blue } = tones;

/**
 * The sign is drawn twice: the `ink` copy sits at y 51 and the `paper` copy at 46, so 5 units of
 * the dark one show below as a shadow. The dark copy must stay first, because later SVG shapes
 * cover earlier ones.
 */
const infoPanel = (sign: string, tone: Tone) =>
  picture(
    376,
    96,
    patch(box(0, 0, 376, 96, 16), ink, 0.72),
    solid('M18 3h94L96 93H18Q3 93 3 78V18Q3 3 18 3z', tone, { depth: 6, outline: 6 }),
    emblem(sign, 52, 51, 62, ink),
    emblem(sign, 52, 46, 62, paper),
  );

const actions = {
  ic_menu_shop: menuIcons.shop,
  menu_inventory: menuIcons.inventory,
  menu_navigator: menuIcons.navigator,
  menu_animation: dancer,
  menu_family: menuIcons.family,
  menu_player_list: menuIcons.players_list,
  menu_report: complaint,
  menu_promocode: menuIcons.promo,
};

/**
 * Both 56s are half of 112, so changing the frame of the menu pictures means changing them too. In
 * the spawn frame, the inner patch runs from x 17 to 551 and down to 811, which leaves 7 units
 * beside and below the card.
 */
export default {
  ...family('*.svg', actions, (parts) => picture(112, 112, place(56, 56, 0.52, ...parts))),
  'hud_menu.svg': glyph('view-grid', 72),
  'actions_menu_close.svg': glyph('close', 104),
  'actions_menu_settings.svg': glyph('cog', 56),
  'gps_active.svg': infoPanel('navigation-variant', blue),
  'greenzone.svg': infoPanel('shield-check', green),
  'event_queue/event_queue_duel.svg': glyph('sword-cross', 56),
  'event_queue/event_queue_hell_race.svg': glyph('flag-checkered', 56),
  'death_ambulance_icon.svg': glyph('ambulance', 62, gold.base),
  'death_pulse_icon.svg': picture(
    256,
    256,
    solid(
      'M128 226C60 176 20 140 20 92 20 28 100 14 128 72 156 14 236 28 236 92 236 140 196 176 128 226z',
      red,
    ),
    cord('M14 128h62l20-42 34 88 24-62 12 16h76', 12, paper),
    patch(oval(64, 68, 14, 9), paper, 0.7),
  ),
  'death_pulse_line.svg': picture(
    2560,
    320,
    line('M0 176h506l40-66 54 132 66-226 62 226 32-66h1040l26-32 32 66 28-34H2560', 8, red.base),
  ),
  'spawn_title_bg.svg': picture(
    800,
    88,
    shape('M16 4h780l-14 80H4z', gold.base),
    patch('M12 68h769l-2 12H9z', gold.dark),
  ).replace('<svg ', '<svg preserveAspectRatio="none" '),
  'spawn_selected_frame.svg': picture(
    568,
    824,
    solid(box(6.5, 2.5, 555, 819), gold, { depth: 5, outline: 5 }),
    // The card lies on it, from 24 4 to 544 804.
    patch(box(17, 0, 534, 811), ink),
  ),
};
