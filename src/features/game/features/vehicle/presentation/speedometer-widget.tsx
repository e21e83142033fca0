/*
 * Draws the dashboard of the driven vehicle, with engine and light switches on either side of a
 * dial. Dashboard renders the slower readings through React, while Speed writes needle and number
 * straight into the DOM as the speed changes. Both read the same SpeedometerCubit, which the outer
 * widget provides.
 */
import { useRef } from 'react';
import { useBlocPainter } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppIcon } from '#shared/widgets/app-icon.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { SpeedometerCubit } from './speedometer-cubit.ts';
import styles from './speedometer-widget.module.css';

/** The dial's scale ends here, 120 degrees to the right of its top. */
const topSpeed = 240;
/**
 * Compared with the rounded value, so 15.4 still counts as low and 15.5 does not.
 */
const lowFuel = 15;

export function SpeedometerWidget() {
  return (
    <BlocProvider blocs={[SpeedometerCubit]}>
      <Dashboard />
    </BlocProvider>
  );
}

function Dashboard() {
  const cubit = useBloc(SpeedometerCubit);
  const { speedometerUnitKmh } = useLocalizations();
  // Speed is left out, since the Speed component paints it without rendering the dashboard.
  const info = useBlocState(SpeedometerCubit, ({ speed: _, ...info }) => info);
  // Clamped first, as the value serves as a percentage: 104 becomes 100, and -3 becomes 0.
  const fuel = Math.round(Math.min(Math.max(info.fuel, 0), 100));
  return (
    <div className={styles.dashboard}>
      <BaseButton
        className={styles.switch}
        aria-label="Engine"
        aria-pressed={info.isEngineOn}
        onPressed={() => cubit.toggle('engine')}
      >
        <AppIcon src="assets/svg/vehicle/engine.svg" size={60} />
      </BaseButton>
      <div className={styles.dial}>
        <AppImage src="assets/images/hud/speedometer_dial.webp" width={264} height={264} />
        <Speed />
        <span className={styles.unit}>{speedometerUnitKmh}</span>
        <span className={styles.mileage}>
          {String(Math.trunc(Math.max(info.mileage, 0))).padStart(6, '0')}
        </span>
        <div
          className={styles.fuel}
          data-low={fuel <= lowFuel}
          role="img"
          aria-label={`Fuel ${fuel}`}
        >
          <AppIcon
            src={`assets/svg/vehicle/${info.isElectric ? 'charge' : 'fuel'}.svg`}
            size={32}
          />
          <span className={styles.gauge} style={{ '--level': `${fuel}%` }} />
        </div>
        <span
          className={styles.lock}
          data-locked={info.isLocked}
          role="img"
          aria-label={info.isLocked ? 'Locked' : 'Unlocked'}
        >
          <AppIcon
            src={`assets/svg/vehicle/${info.isLocked ? 'locked' : 'unlocked'}.svg`}
            size={32}
          />
        </span>
      </div>
      <BaseButton
        className={styles.switch}
        aria-label="Light"
        aria-pressed={info.isLightOn}
        onPressed={() => cubit.toggle('light')}
      >
        <AppIcon src="assets/svg/vehicle/light.svg" size={60} />
      </BaseButton>
    </div>
  );
}

function Speed() {
  const needle = useRef<HTMLSpanElement>(null);
  const number = useRef<HTMLSpanElement>(null);
  // Reversing shows as a positive speed, so -30 gives 30.
  useBlocPainter(
    SpeedometerCubit,
    ({ speed }) => Math.round(Math.abs(speed)),
    (speed) => {
      // Without the elements or the text node there is nothing to paint. The "0" in the markup is
      // what provides that node, so it can't be dropped.
      if (!needle.current || !number.current?.firstChild) return;
      // 0 points to -120 degrees, 120 straight up and 240 to 120 degrees. At 300 the needle stays
      // at the end while the number still reads 300.
      needle.current.style.transform = `rotate(${Math.min(speed, topSpeed) - 120}deg)`;
      number.current.firstChild.nodeValue = String(speed);
    },
  );
  return (
    <>
      <span ref={needle} className={styles.needle} />
      <span ref={number} className={styles.speed}>
        0
      </span>
    </>
  );
}
