/*
 * Draws the overlay for the wounded and the waiting phase: an info panel, a small menu and, only
 * while wounded, the hospital and ambulance buttons. The page picks its parts by the phase's kind,
 * and the buttons read affordability from the cubit. Taps go to `DeathScreenCubit`; a tap on the
 * locked hospital returns as an event, which the page shows as a label with the time left.
 */
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { noteArrival } from '#core/routing/unseen.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { useButtonRoom } from '#game/core/action-label/use-button-room.ts';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { MultiTouch } from '#game/core/touch/multi-touch.tsx';
import { HudMenuIconButton } from '#game/features/hud/presentation/hud-menu-icon-button.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import type { DeathWoundedPhase } from '../domain/death-phase.ts';
import { DeathScreenCubit } from './death-screen-cubit.ts';
import styles from './death-screen-page.module.css';

/**
 * Shared by both countdowns and the locked label, so that the same rest in milliseconds reads the
 * same in all three.
 */
const clock = (remaining: number) => TimeFormatter.formatCountdownPadded(remaining);

/** Over the game while the player lies wounded or waits for the ambulance. */
export default function DeathScreenPage() {
  const texts = useLocalizations();
  const read = useReadBloc();
  const phase = useBlocState(DeathScreenCubit, (state) => state.phase);
  // True while a dialog, the tutorial or the insufficient funds popup is up; `MultiTouch` is then
  // disabled. `Boolean` turns the flags that are still `undefined` into false.
  const isCovered = useBlocState(GameStatusCubit, (status) =>
    Boolean(status.dialog || status.isDeathInfoVisible || status.isInsufficientFundsVisible),
  );
  // No way out by the back gesture: the overlay goes only when the phase changes.
  useBackGesture(() => {});
  // Listens on the page itself rather than in the buttons, which are mounted anew when the price
  // changes. `remaining` is 0 if the unlock time has passed but the hospital is still locked, so
  // the label then shows a zero countdown.
  useBlocEvents(DeathScreenCubit, ({ remaining }) => {
    const text = texts.deathHospitalLockedToast(clock(remaining));
    read(ActionLabelCubit).showFromLauncher(5, 'warning', text);
  });
  // The unconscious phase has a page of its own. This return must stay below the hooks, since
  // React needs the same hooks in the same order on every render.
  if (!phase || phase.kind === 'unconscious') return null;
  return (
    <>
      <MultiTouch enabled={!isCovered} />
      <AppResponsiveWrapper>
        <div className={styles.veil} />
        <DeathInfoPanel
          arrivalAt={phase.kind === 'ambulanceCalled' ? phase.arrivalAt : undefined}
        />
        <DeathTopMenu />
        {phase.kind === 'criticallyWounded' && (
          // Who has pressed at one price does not pay another.
          <DeathActions key={phase.hospitalPrice} {...phase} />
        )}
      </AppResponsiveWrapper>
    </>
  );
}

/**
 * The arrival time alone selects the look: with one, the ambulance icon, its countdown and the
 * waiting text; without one, the pulse icon and the text about the critical wound.
 */
function DeathInfoPanel({ arrivalAt }: { arrivalAt?: Date }) {
  const texts = useLocalizations();
  return (
    <div className={classNames(styles.panel, arrivalAt && styles.waiting)}>
      {arrivalAt ? (
        <div className={styles.arrival}>
          <AppImage src="assets/svg/death_ambulance_icon.svg" width={62} height={62} />
          <CountdownBuilder endsAt={arrivalAt}>{clock}</CountdownBuilder>
        </div>
      ) : (
        <AppImage src="assets/svg/death_pulse_icon.svg" width={95} height={95} />
      )}
      <StyledText className={styles.info} patterns={[StyledPattern.stars(styles.accent)]}>
        {arrivalAt ? texts.deathInfoAmbulanceCalled : texts.deathInfoCriticalWound}
      </StyledText>
    </div>
  );
}

/**
 * Stays in both phases, so the shop and support can be reached while waiting for the ambulance
 * too.
 */
function DeathTopMenu() {
  const texts = useLocalizations();
  // The cubits are looked up when a button is pressed, as the menu shows nothing from their state.
  const read = useReadBloc();
  return (
    <div className={styles.menu}>
      <HudBlock id="modernSpecialOffers" />
      <HudMenuIconButton
        src="assets/images/hud/ic_hud_menu_shop.webp"
        image={[-12, -18, 119, 128]}
        aria-label={texts.store}
        onPressed={() => read(GameNavigationCubit).openScreen('shop')}
      />
      <HudMenuIconButton
        src="assets/images/hud/ic_hud_menu_support.webp"
        image={[-12, -18, 120, 128]}
        aria-label={texts.support}
        onPressed={() => read(DeathScreenCubit).openSupport()}
      />
    </div>
  );
}

/**
 * A locked hospital is drawn with two buttons. The visible one has no handler and is hidden from
 * screen readers, while `BaseButton` takes the tap and carries the same label. This way a locked
 * tap still reaches the cubit and is answered with the time left. The end of the countdown only
 * reports to the cubit; the second button goes once `hospitalUnlockAt` is absent from the phase.
 */
function DeathActions({
  hospitalPrice,
  hospitalUnlockAt,
  isAmbulanceRequested,
}: DeathWoundedPhase) {
  const texts = useLocalizations();
  const cubit = useBloc(DeathScreenCubit);
  // Only changes the look of the price. The button stays pressable without enough reals, because
  // that tap is what opens the insufficient funds popup.
  const canAfford = useBlocState(DeathScreenCubit, (state) => state.canAffordHospital);
  useButtonRoom({ bottom: '320px' });
  // One handler for both the open and the locked button: `requestHospitalRespawn` decides which
  // case it is.
  const onHospitalTap = () => cubit.onHospitalTap();
  // The ambulance button loses its handler as soon as a request is made, and gets it back if the
  // send fails, because the interactor then resets `isAmbulanceRequested`.
  return (
    <div ref={noteArrival} className={styles.actions}>
      {hospitalUnlockAt && (
        <p className={styles.timer}>
          {texts.deathRespawnAvailableIn}
          <b>
            <CountdownBuilder
              endsAt={hospitalUnlockAt}
              onExpired={() => cubit.onHospitalUnlockCountdownFinished()}
            >
              {clock}
            </CountdownBuilder>
          </b>
        </p>
      )}
      <div className={styles.hospital}>
        <DialogActionButton
          dialogStyle="blue"
          width={544}
          aria-hidden={hospitalUnlockAt && true}
          aria-label={texts.deathActionHospital}
          onPressed={hospitalUnlockAt ? undefined : onHospitalTap}
        >
          <span className={styles.face}>
            <AppTextWithBorder borderWidth={2}>{texts.deathActionHospital}</AppTextWithBorder>
            <span className={styles.divider} />
            <AppImage src="assets/images/reals_currency.webp" width={79} height={79} />
            <AppTextWithBorder
              className={classNames(!canAfford && styles.short)}
              position="outside"
            >
              {IntExtension.separated(hospitalPrice)}
            </AppTextWithBorder>
          </span>
        </DialogActionButton>
        {hospitalUnlockAt && (
          <BaseButton
            className={styles.catcher}
            aria-label={texts.deathActionHospital}
            onPressed={onHospitalTap}
          />
        )}
      </div>
      <DialogActionButton
        width={544}
        onPressed={isAmbulanceRequested ? undefined : () => cubit.onAmbulanceTap()}
      >
        {texts.deathActionCallAmbulance}
      </DialogActionButton>
    </div>
  );
}
