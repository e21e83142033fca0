import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import styles from './hud-button.module.css';
import type { HudButtonProps } from './hud-button.tsx';

interface HudMenuIconButtonProps extends HudButtonProps {
  src: string;
  /** The side of the square that takes the taps. */
  size?: number;
  /** Where the picture lies; it may reach out of the square. */
  image: readonly [x: number, y: number, width: number, height: number];
  /** Without it there is no dot. */
  badge?: false | readonly [x: number, y: number, size: number];
}

/** A large picture as a button, as in the modern HUD's menu. */
export function HudMenuIconButton(props: HudMenuIconButtonProps) {
  const {
    as: Button = BaseButton,
    src,
    size = 96,
    image,
    badge,
    className,
    children,
    ...button
  } = props;
  const [x, y, width, height] = image;
  return (
    <Button
      className={classNames(styles.icon, className)}
      style={{ width: size, height: size, '--x': `${x}px`, '--y': `${y}px` }}
      {...button}
    >
      <AppImage src={src} fit="contain" width={width} height={height} />
      {badge && (
        <span
          className={styles.dot}
          style={{ left: badge[0], top: badge[1], width: badge[2], height: badge[2] }}
        />
      )}
      {children}
    </Button>
  );
}
