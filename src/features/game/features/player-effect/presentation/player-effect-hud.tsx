/*
 * Shows the icon of the current effect until its deadline, with a card of title, description and
 * time left that a tap toggles. The cubit holds both the effect and the card's visibility, while
 * the countdown supplies the milliseconds left and reports the end back to the cubit. A press
 * elsewhere closes the open card.
 */
import { useEffect, useMemo, useRef } from 'react';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { cssColor } from '#core/color/color.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { TextRuns } from '#shared/widgets/text/text-runs.tsx';
import { TooltipAnchor } from '#shared/widgets/tooltip/tooltip-anchor.tsx';
import { type PlayerEffect, parseDescription } from '../domain/player-effect.ts';
import { PlayerEffectCubit } from './player-effect-cubit.ts';
import styles from './player-effect-hud.module.css';

/** The effect's icon, and over it the card that a tap opens. */
export function PlayerEffectHud() {
  const cubit = useBloc(PlayerEffectCubit);
  const { effect, detailsVisible } = useBlocState(PlayerEffectCubit);
  const group = useRef<HTMLDivElement>(null);

  useEffect(() => {
    // The listener exists only while the card is open; the cleanup removes it when the card closes
    // or the component unmounts.
    if (!detailsVisible) return;
    const onTouch = ({ target }: PointerEvent) => {
      // A press inside the group is left to the button. If it hid the card here, the button's
      // toggle would open it again.
      if (!(target instanceof Node && group.current?.contains(target))) cubit.hideDetails();
    };
    // Capturing on the window comes before the handlers deeper in the page, so one that stops
    // propagation there can't keep the card open. Removal needs the same function and the same
    // capture flag.
    addEventListener('pointerdown', onTouch, { capture: true });
    return () => removeEventListener('pointerdown', onTouch, { capture: true });
  }, [cubit, detailsVisible]);

  // Stands below the hooks, which must run in the same order with and without an effect.
  if (!effect) return null;
  return (
    <CountdownBuilder endsAt={effect.deadline} onExpired={() => cubit.expire(effect)}>
      {(remaining) =>
        remaining > 0 && (
          <div ref={group} className={styles.group}>
            <TooltipAnchor
              side="top"
              gap={8}
              isVisible={detailsVisible}
              tooltip={<PlayerEffectCard effect={effect} remaining={remaining} />}
            >
              <BaseButton
                aria-label={effect.title}
                aria-expanded={detailsVisible}
                onPressed={() => cubit.toggleDetails()}
              >
                <Icon picture={effect.picture} />
              </BaseButton>
            </TooltipAnchor>
          </div>
        )
      }
    </CountdownBuilder>
  );
}

function Icon({ picture }: { picture: string }) {
  return (
    <AppImage
      src={`assets/images/player_effect/player_effect_${picture}.webp`}
      width={64}
      height={64}
    />
  );
}

function PlayerEffectCard({ effect, remaining }: { effect: PlayerEffect; remaining: number }) {
  const texts = useLocalizations();
  // Rounded up, so the last part of a second still reads as 1. For example, 3,725,000 ms gives
  // 3725 seconds and 62 minutes, shown as 1 hour 2 minutes, while 125,000 ms shows as 2 minutes 5
  // seconds.
  const seconds = Math.ceil(remaining / 1000);
  const minutes = Math.floor(seconds / 60);
  // The countdown renders the card repeatedly, so the accent is worked out again only when the
  // tone changes.
  const accent = useMemo(
    () =>
      ColorUtil.ensureContrast(
        tokenColor('--color-paper'),
        tokenColor(`--color-effect-${effect.tone}`),
        { targetRatio: 3 },
      ),
    [effect.tone],
  );
  const runs = parseDescription(effect.description).map(({ text, highlighted }) => ({
    text,
    className: highlighted ? styles.highlight : undefined,
  }));
  return (
    <div className={styles.card} style={{ '--accent': cssColor(accent) }}>
      <div className={styles.content}>
        <Icon picture={effect.picture} />
        <div>
          <p className={styles.title}>{effect.title}</p>
          <p>
            <TextRuns runs={runs} />
          </p>
          <p className={styles.title}>
            {minutes >= 60
              ? texts.playerEffectRemainingHoursMinutes(Math.floor(minutes / 60), minutes % 60)
              : texts.playerEffectRemaining(minutes, seconds % 60)}
          </p>
        </div>
      </div>
    </div>
  );
}
