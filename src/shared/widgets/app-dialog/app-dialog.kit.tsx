/*
 * Sample screens of the dialogs, each an exported component that fills one of them with localized
 * texts. Together they cover the sizes, the optional slots and the states with and without a close
 * button. The handlers lead to `press`, which does nothing, so a dialog stays open whatever is
 * tapped. Only the two table samples keep state, for the row that is chosen. They share `players`,
 * whose names and colours are picked to be awkward.
 */
import { useState } from 'react';
import { ColorUtil } from '#core/color/color-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { AppImage } from '../app-image.tsx';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { PictureActionButton } from '../buttons/picture-action-button.tsx';
import { RarityLabel } from '../rarity/rarity-label.tsx';
import styles from './app-dialog.kit.module.css';
import { AppDialogImage } from './app-dialog-image.tsx';
import { AppDialogMessage } from './app-dialog-message.tsx';
import { AppDialogNotice } from './app-dialog-notice.tsx';
import { AppDialogOverlay } from './app-dialog-overlay.tsx';
import { AppDialogScaffold } from './app-dialog-scaffold.tsx';
import { AppDialogSearchField } from './app-dialog-search-field.tsx';
import { AppDialogTable } from './app-dialog-table.tsx';
import { AppDialogTitle } from './app-dialog-title.tsx';
import { AppErrorWidget } from './app-error-widget.tsx';

const press = () => {};

/**
 * Both a label and a handler are given for the second button, as it needs the two to appear.
 * `onClose` adds the cross and the tap beside the card.
 */
export function Message() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <AppDialogMessage
        title={texts.newVersionAvailable}
        message={texts.newVersionDesc}
        primaryText={texts.update}
        onPrimary={press}
        secondaryText={texts.later}
        onSecondary={press}
        onClose={press}
      />
    </KitScreen>
  );
}

/**
 * Twelve repeats are there to pass the 400 letters at which the dialog turns `large`: a text of 32
 * letters with its two line breaks gives 408. Without `onClose` there is no cross, and `isLoading`
 * blocks both buttons.
 */
export function LongMessage() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <AppDialogMessage
        dim="overUi"
        title={texts.updateRequiredDesc}
        message={`${texts.updateRequiredDesc}\n\n`.repeat(12)}
        primaryText={texts.update}
        onPrimary={press}
        secondaryText={texts.later}
        onSecondary={press}
        isLoading
      />
    </KitScreen>
  );
}

/**
 * A title and buttons without any content; the main action comes last.
 */
export function Compact() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <AppDialogScaffold
        size="compact"
        title={texts.errorOccurred}
        actions={
          <>
            <DialogActionButton dialogStyle="blue" onPressed={press}>
              {texts.cancel}
            </DialogActionButton>
            <DialogActionButton onPressed={press}>{texts.retry}</DialogActionButton>
          </>
        }
        onClose={press}
      />
    </KitScreen>
  );
}

/**
 * No `height` is set, so the card grows with the picture and the text. There is no `onClose`
 * either, which leaves the button as the one thing to press.
 */
export function Notice() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <AppDialogNotice
        title={texts.updateRequired}
        actions={<DialogActionButton onPressed={press}>{texts.update}</DialogActionButton>}
      >
        <AppImage src="assets/images/force_update_dialog_image.webp" width={1514} fit="contain" />
        <p className={styles.centered}>{texts.updateRequiredDesc}</p>
      </AppDialogNotice>
    </KitScreen>
  );
}

/**
 * Enough rows for 100 batches. Names and colours repeat every four players, and `id % 4` stays
 * within 0 to 3, so the fallbacks serve the type checker. Levels run from 0 to 89 and wrap: player
 * 13 has 91 % 90 = 1.
 */
const players = Array.from({ length: 1000 }, (_, id) => ({
  id,
  name: ['Los_Reis', '{FF0000}[VIP]{FFFFFF}Ana_Souza', 'Камиль_Мамедов', 'Kim'][id % 4] ?? '',
  color: ColorUtil.fromRGBA([0xffff00ff, 0x33ccffff, 0xffffffff, 0x8844aaff][id % 4] ?? 0),
  level: (id * 7) % 90,
}));

/**
 * The `100%` replaces the height that `large` would give. The shares add up to 1288, so the
 * nickname gets about 44% of the width. It has a `color`, which is why the tags in the name of
 * player 1 are dropped here.
 */
export function Table() {
  const texts = useLocalizations();
  const [selected, select] = useState(1);
  return (
    <KitScreen>
      <AppDialogScaffold
        size="large"
        height="100%"
        title={texts.playersList}
        subtitle={texts.updateRequiredDesc}
        actions={<DialogActionButton onPressed={press}>{texts.confirmAction}</DialogActionButton>}
        onClose={press}
      >
        <AppDialogTable
          rows={players}
          columns={[
            { header: texts.id, flex: 144, text: ({ id }) => `${id}` },
            { header: texts.nickname, flex: 568, text: (it) => it.name, color: (it) => it.color },
            { header: texts.level, flex: 352, text: ({ level }) => `${level}` },
            { header: texts.ping, flex: 224, text: () => '48' },
          ]}
          highlightedRow={selected}
          onRowTap={select}
        />
      </AppDialogScaffold>
    </KitScreen>
  );
}

/**
 * No column has a header, so the header row is left out, and two columns bring the `pairs` style.
 * Without a `color` the tags in the name of player 1 do show, until that row is chosen. The search
 * field is there for its look and filters nothing.
 */
export function TwoColumns() {
  const texts = useLocalizations();
  const [selected, select] = useState(0);
  return (
    <KitScreen>
      <AppDialogScaffold height="100%" title={texts.playersList} onClose={press}>
        <AppDialogSearchField placeholder={texts.searchPlayer} onChanged={press} />
        <AppDialogTable
          rows={players.slice(0, 5)}
          columns={[{ text: ({ name }) => name }, { text: ({ level }) => `${level}` }]}
          highlightedRow={selected}
          onRowTap={select}
        />
      </AppDialogScaffold>
    </KitScreen>
  );
}

/**
 * `AppDialogImage` has no title of its own, so the heading is passed among the children, where it
 * still names the dialog.
 */
export function Picture() {
  const texts = useLocalizations();
  return (
    <KitScreen>
      <AppDialogImage
        dim="overUi"
        image={<AppImage src="assets/images/shop/cardback_vertical_stroke.webp" width={620} />}
        badges={<RarityLabel rarity="epic" />}
        priceSlot={
          <PictureActionButton type="gold" viewType="compact" onPressed={press}>
            {texts.buy}
          </PictureActionButton>
        }
        onClose={press}
      >
        <AppDialogTitle>{texts.newVersionAvailable}</AppDialogTitle>
        <p>{texts.updateRequiredDesc}</p>
      </AppDialogImage>
    </KitScreen>
  );
}

/**
 * Width and height replace the default 1648 × 880, and the picture takes the place of the usual
 * frame.
 */
export function Overlay() {
  const { newVersionAvailable } = useLocalizations();
  return (
    <KitScreen>
      <AppDialogOverlay
        background="assets/images/ftub/choice_window.webp"
        width={1696}
        height={1005}
        onClose={press}
      >
        <AppDialogTitle className={styles.banner}>{newVersionAvailable}</AppDialogTitle>
      </AppDialogOverlay>
    </KitScreen>
  );
}

/**
 * Stands without the `KitScreen` that the other samples have around them.
 */
export function ErrorPanel() {
  return <AppErrorWidget details="503: shop" onRetry={press} />;
}
