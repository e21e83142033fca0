/*
 * Draws the phone's header: battery, signal and server time, and one button that either closes the
 * phone or leads back from vehicles to home. The readings come from MenuPhoneHeaderCubit, while
 * MenuPhoneScreenCubit decides which of its two roles the button has.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import type { BatteryStatusEntity } from '#core/device-services/battery-interactor.ts';
import { useHaptic } from '#core/haptic/use-haptic.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { MenuPhoneHeaderCubit, signalBars } from './blocs/menu-phone-header-cubit.ts';
import { MenuPhoneScreenCubit } from './blocs/menu-phone-screen-cubit.ts';
import styles from './phone-header.module.css';

const cross =
  'M51 30l12-11 17.5 17L98 19l12 11-17.5 17.5L110 65 98 76 80.5 59 63 76 51 65l17.5-17.5z';
const backArrow = 'M41 37l22-15v9h30a19.5 19.5 0 0 1 0 39H68V58h25a7.5 7.5 0 0 0 0-15H63v9z';

export function PhoneHeader() {
  const vibrate = useHaptic();
  const navigation = useBloc(GameNavigationCubit);
  const screens = useBloc(MenuPhoneScreenCubit);
  const { serverTime, pingMs, battery } = useBlocState(MenuPhoneHeaderCubit);
  // While vehicles are opening, the button is still a cross and closes the phone. While they are
  // closing it stays an arrow, but a press then does nothing, as showHome starts from vehicles
  // alone.
  const isBack = useBlocState(
    MenuPhoneScreenCubit,
    (screen) => screen === 'vehicles' || screen === 'closingVehicles',
  );
  return (
    <header className={styles.header}>
      <div className={styles.status}>
        <PhoneBatteryIndicator {...battery} />
        <PhoneSignalIndicator bars={signalBars(pingMs)} />
        <span>{TimeFormatter.formatClockTime(serverTime)}</span>
      </div>
      <BaseButton
        className={styles.button}
        aria-label={isBack ? 'Back' : 'Close'}
        onPointerDown={() => vibrate()}
        onPressed={isBack ? screens.showHome : () => navigation.closeScreen('phone')}
      >
        <svg viewBox="0 0 160 96" aria-hidden="true">
          <path d={isBack ? backArrow : cross} />
        </svg>
      </BaseButton>
    </header>
  );
}

/**
 * Bars are 12 wide at a pitch of 14, so the fourth ends at 42 + 12 = 54, the full width. With bars
 * = 2 the first two are opaque and the others are dimmed to 0.3.
 */
const PhoneSignalIndicator = ({ bars }: { bars: number }) => (
  <svg width={54} height={40} viewBox="0 0 54 40" role="img" aria-label={`Signal ${bars}/4`}>
    {[12, 24, 32, 40].map((height, bar) => (
      <rect
        key={height}
        x={14 * bar}
        y={40 - height}
        width={12}
        height={height}
        opacity={bar < bars ? 1 : 0.3}
      />
    ))}
  </svg>
);

/**
 * The level is a fraction from 0 to 1. The colour goes by the raw level and charging comes before
 * low, so a battery at 0.1 on its charger isn't shown as low.
 */
function PhoneBatteryIndicator({ level, isCharging }: BatteryStatusEntity) {
  // A sliver shows even when it is empty.
  const t = Math.min(Math.max(level, 0.081), 1);
  // The two right-hand corners of the charge, which slide along the slanted case while the left
  // ones stay. At t = 1 they are about (38, 5) and (36.16, 26.08); an empty battery, with t =
  // 0.081, still reaches x = 6.75 from a left edge at 4.
  const rightEdge = `${4 + 34 * t} ${6.8333 - 1.8333 * t} ${4.9189 + 31.2433 * t} ${27 - 0.9167 * t}`;
  return (
    <svg width={56} height={40} viewBox="0 0 44 32" preserveAspectRatio="none" aria-hidden="true">
      <path className={styles.battery} d="M1.1 4 41 1.8l-.5 9.2h2.4v9h-3l-.8 9L2.2 30.2z" />
      <path
        className={isCharging ? styles.charging : level < 0.2 ? styles.low : undefined}
        d={`M4 6.8333 ${rightEdge} 4.9189 27z`}
      />
      {isCharging && <path className={styles.bolt} d="M15 16l9-9-2 7h6l-10 11 2-9z" />}
    </svg>
  );
}
