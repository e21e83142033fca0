/*
 * Shows what stands beside the wheel: a VIP card, the time of the next free spin and the spin
 * button. Everything is read from the wheel's cubit, and taps go back to it. Both free spins, the
 * VIP one and the ordinary one, share one small component that shows either a countdown or that
 * the spin is available. When a countdown runs out the cubit is told, and its new state redraws
 * the panel.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import {
  CasinoActionButton,
  CasinoChips,
  CasinoHint,
  CasinoPhasePanel,
} from '../../core/presentation/casino-controls.tsx';
import { canSpin } from '../../core/presentation/spin-cubit.ts';
import { CasinoWheelCubit } from './casino-wheel-cubit.ts';
import styles from './wheel-controls.module.css';

export function WheelControls() {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoWheelCubit);
  const data = useBlocState(CasinoWheelCubit);
  // Nothing is drawn until the cubit has data. The hooks stand above this return because React
  // needs the same hooks in the same order on each render.
  if (!data) return null;
  const { isVip, hasFreeSpin } = data;
  // Handed to the button only when there is no free spin. A price the player can't afford is still
  // shown, but styled differently.
  const price = (
    <CasinoChips
      amount={data.spinPrice}
      size={56}
      className={classNames(styles.price, !data.canAffordPaid && styles.tooDear)}
    />
  );
  // The VIP card reacts only in the idle phase. During a spin it gets no handler, so the player
  // can't leave for the shop halfway.
  return (
    <>
      <BaseButton
        className={classNames(styles.vipCard, isVip && styles.unlocked)}
        onPressed={data.spinPhase === 'idle' ? () => cubit.goToVipShop() : undefined}
      >
        <AppImage src="assets/images/casino/casino_vip_crown.webp" width={112} />
        <AutoSizeText lines={3} className={styles.vipText}>
          {isVip ? (
            <NextFreeSpin at={data.vipFreeSpinAt} label={texts.casinoVipDescriptionUnlocked} />
          ) : (
            <p>{texts.casinoVipDescriptionLocked}</p>
          )}
        </AutoSizeText>
        <AppImage src="assets/svg/casino/casino_vip_info_badge.svg" width={56} height={56} />
      </BaseButton>
      <CasinoPhasePanel>
        <CasinoHint>{texts.casinoVipFreeSpinsInfo}</CasinoHint>
        <div className={styles.freeSpin}>
          <NextFreeSpin at={data.freeSpinAt} label={texts.casinoNextFreeSpinIn} />
        </div>
      </CasinoPhasePanel>
      <CasinoActionButton
        isEnabled={canSpin(data)}
        price={!hasFreeSpin && price}
        onPressed={() => cubit.onSpinTap()}
      >
        {texts.casinoSpinPriceLabel}
      </CasinoActionButton>
    </>
  );
}

/** Without a time the spin is there to be had. */
function NextFreeSpin({ at, label }: { at: Date | undefined; label: string }) {
  const texts = useLocalizations();
  const cubit = useBloc(CasinoWheelCubit);
  // The same check serves both callers, so a missing date means available for the VIP spin too.
  if (!at) {
    return (
      <p>
        {texts.casinoFreeSpinAvailableLabel}{' '}
        <b className={styles.available}>{texts.casinoFreeSpinAvailableStatus}</b>
      </p>
    );
  }
  // Ticks once a minute (60,000 ms). The bdi element keeps the time's own writing direction apart
  // from that of the label, which matters in right-to-left languages.
  return (
    <CountdownBuilder
      endsAt={at}
      tickInterval={60_000}
      onExpired={() => void cubit.onFreeSpinTimerExpired()}
    >
      {(remaining) => (
        <p>
          {label} <bdi className={styles.time}>{TimeFormatter.formatProductCompact(remaining)}</bdi>
        </p>
      )}
    </CountdownBuilder>
  );
}
