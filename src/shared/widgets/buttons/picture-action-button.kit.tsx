import { useLocalizations } from '#core/locale/use-localizations.ts';
import { BannerActionButton } from './banner-action-button.tsx';
import { GameButtonLabel } from './game-button-label.tsx';
import styles from './picture-action-button.kit.module.css';
import { type ActionButtonType, PictureActionButton } from './picture-action-button.tsx';

const types: ActionButtonType[] = [
  'gold',
  'green',
  'gray',
  'purple',
  'casinoBlue',
  'casinoOrange',
  'newGreen',
  'newOrange',
];
const press = () => {};

export function Types() {
  const { buy } = useLocalizations();
  return types.map((type) => (
    <PictureActionButton key={type} type={type} className={styles.wide} onPressed={press}>
      {buy}
    </PictureActionButton>
  ));
}

export function Sizes() {
  const { buy, closeApp } = useLocalizations();
  return (
    <>
      <PictureActionButton type="gold" viewType="compact" onPressed={press}>
        {buy}
      </PictureActionButton>
      <PictureActionButton type="gold" className={styles.narrow} onPressed={press}>
        {closeApp}
      </PictureActionButton>
      <PictureActionButton type="gold" isLoading onPressed={press}>
        {buy}
      </PictureActionButton>
    </>
  );
}

export function OutlinedLabel() {
  const { closeApp } = useLocalizations();
  return (
    <PictureActionButton type="newGreen" className={styles.wide} onPressed={press}>
      <GameButtonLabel>{closeApp}</GameButtonLabel>
    </PictureActionButton>
  );
}

export function Banner() {
  const { gameStart } = useLocalizations();
  return <BannerActionButton onPressed={press}>{gameStart}</BannerActionButton>;
}
