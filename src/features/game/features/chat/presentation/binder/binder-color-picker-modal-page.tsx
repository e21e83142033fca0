/*
 * Lets the player choose a phrase colour with a picker or from fixed swatches. The colour is held
 * in the picker's form, turned into the app's colour for the preview, and packed into one number
 * only when the player confirms. Cancelling or closing hands over no colour from here.
 */
import { useState } from 'react';
import { type RgbaColor, RgbaColorPicker } from 'react-colorful';
import { cssColor } from '#core/color/color.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { argbOf, colorOfArgb } from '../../domain/binder-item.ts';
import styles from './binder-color-picker-modal-page.module.css';

/**
 * Opaque colours in 0xAARRGGBB form. A swatch is marked as pressed when its number equals the
 * picked colour, so at half opacity none is. The keys also serve as the labels for screen readers.
 */
const swatches = Object.entries({
  red: 0xfff44336,
  green: 0xff4caf50,
  blue: 0xff2196f3,
  yellow: 0xffffeb3b,
  purple: 0xff9c27b0,
  orange: 0xffff9800,
  cyan: 0xff00bcd4,
  teal: 0xff009688,
  pink: 0xffe91e63,
  lime: 0xffcddc39,
  indigo: 0xff3f51b5,
  amber: 0xffffc107,
});

/** Answers with a colour, as 0xAARRGGBB. */
export default function BinderColorPickerModalPage(props: {
  /**
   * Read for the first render only; a later change doesn't move the picker.
   */
  currentColor: number;
  pop: Pop<number>;
}) {
  const { currentColor, pop } = props;
  const texts = useLocalizations();
  // In the picker's own form: one that came back rounded would lose the hue of a grey.
  const [picked, setPicked] = useState(() => pickerColorOf(currentColor));
  // The picker counts red, green and blue from 0 to 255 but alpha from 0 to 1, so alpha isn't
  // divided.
  const color = {
    red: picked.r / 255,
    green: picked.g / 255,
    blue: picked.b / 255,
    alpha: picked.a,
  };
  return (
    <AppDialogScaffold
      title={texts.chooseColor}
      size="large"
      height="100%"
      dim="overUi"
      onClose={pop}
      actions={
        <>
          <DialogActionButton dialogStyle="blue" onPressed={pop}>
            {texts.cancel}
          </DialogActionButton>
          <DialogActionButton onPressed={() => pop(argbOf(color))}>
            {texts.choose}
          </DialogActionButton>
        </>
      }
    >
      <div className={styles.picker} style={{ '--picked': cssColor(color) }}>
        <RgbaColorPicker color={picked} onChange={setPicked} />
        <div className={styles.preview} />
        <div className={styles.swatches}>
          {swatches.map(([name, argb]) => (
            <button
              key={name}
              type="button"
              className={styles.swatch}
              style={{ '--swatch': cssColor(colorOfArgb(argb)) }}
              aria-label={name}
              aria-pressed={argb === argbOf(color)}
              onClick={() => setPicked(pickerColorOf(argb))}
            />
          ))}
        </div>
      </div>
    </AppDialogScaffold>
  );
}

/**
 * Unpacks the number byte by byte: 0xfff44336 gives r 244, g 67, b 54 and a 1. The unsigned shift
 * matters for alpha, as a signed one would make -1 of the top byte 0xff.
 */
function pickerColorOf(argb: number): RgbaColor {
  return {
    r: (argb >>> 16) & 0xff,
    g: (argb >>> 8) & 0xff,
    b: argb & 0xff,
    a: (argb >>> 24) / 255,
  };
}
