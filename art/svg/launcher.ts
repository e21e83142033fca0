/*
 * Maps launcher picture names to glyphs, simple frames and a shadow. The two skin frames share one
 * drawing and differ just in tone.
 */
import { box, line, patch, picture, turn, within } from '../parts/drawing.ts';
import { glyph } from '../parts/glyph.ts';
import { ink, type Tone, tones } from '../parts/palette.ts';

/**
 * Inset by 3 because the border is 6 wide and centred on this path, so its outer edge meets the
 * picture's edge exactly.
 */
const card = box(3, 3, 267, 294, 26);
/**
 * The border goes last, covering the edges of both fills.
 */
const skinFrame = ({ base, dark }: Tone) =>
  picture(
    273,
    300,
    patch(card, base),
    within(card, patch('M0 210l273-70v160H0z', dark)),
    line(card, 6),
  );

export default {
  'ic_back.svg': glyph('chevron-left'),
  'ic_signal.svg': glyph('signal'),
  'ic_group.svg': glyph('account-multiple'),
  'ic_maintenance.svg': glyph('tools'),
  'create_character/character_creation_edit_icon.svg': glyph('pencil', 48, tones.steel.base),
  'create_character/character_creation_field_error_frame.svg': picture(
    535,
    103,
    line(box(4, 4, 527, 93, 22), 8, tones.red.base),
  ),
  'create_character/character_creation_portrait_shadow.svg': picture(
    212,
    215,
    turn(-2, 106, 107, patch(box(3, 6, 206, 206), ink, 0.4)),
  ),
  'create_character/character_creation_skin_frame_male.svg': skinFrame(tones.blue),
  'create_character/character_creation_skin_frame_female.svg': skinFrame(tones.pink),
};
