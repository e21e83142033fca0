/*
 * Draws three panels of the HUD: the family war and the two deliveries. Each exported widget
 * provides its own cubit and puts a content component under it, which reads the state and draws
 * it. The war and guarana panels also send a command to the server side through their cubit when
 * pressed, while the materials panel only displays.
 */
import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { cssColor } from '#core/color/color.ts';
import { ColorUtil } from '#core/color/color-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './hud-panels.module.css';
import { FamilyWarCubit, GuaranaDeliveryCubit, MaterialsDeliveryCubit } from './panel-cubits.ts';

/**
 * The provider and its reader are separate components because a hook sees only providers above the
 * component that calls it. Reading the cubit in the widget itself would miss the one provided
 * here.
 */
export const FamilyWarWidget = () => (
  <BlocProvider blocs={[FamilyWarCubit]}>
    <FamilyWarContent />
  </BlocProvider>
);

export const GuaranaDeliveryWidget = () => (
  <BlocProvider blocs={[GuaranaDeliveryCubit]}>
    <GuaranaDeliveryContent />
  </BlocProvider>
);

export const MaterialsDeliveryWidget = () => (
  <BlocProvider blocs={[MaterialsDeliveryCubit]}>
    <MaterialsDeliveryContent />
  </BlocProvider>
);

/**
 * Families are drawn in the order they arrive, and the first one gets the logo. The names can be
 * hidden as a group, while the title and the time stay.
 */
function FamilyWarContent() {
  // The cubit is needed for its command, and the state for what is drawn.
  const war = useBloc(FamilyWarCubit);
  const { showNames, families, time } = useBlocState(FamilyWarCubit);
  // The whole panel is one button. The localization hook inside it has to stay outside the
  // showNames condition, since hooks must run in the same order on every render.
  return (
    <BaseButton className={styles.war} onPressed={() => war.callTabletopCommand()}>
      <div className={styles.title}>{useLocalizations().warLeaders}</div>
      {showNames &&
        families.map(({ name, color, score }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two families may have one name
          <div key={place} className={styles.family}>
            {place === 0 && <span className={styles.logo} />}
            <b style={{ color: cssColor(ColorUtil.fromRGBA(color)) }}>{name}</b>
            <span className={styles.score}>{`: ${score}`}</span>
          </div>
        ))}
      <div className={styles.warTime}>{TimeFormatter.formatCountdown(time * 1000)}</div>
    </BaseButton>
  );
}

/**
 * The time arrives in seconds and is multiplied by 1000 for the formatter, so 95 becomes 95000. An
 * empty status text leaves out the notice paragraph, but the details button remains.
 */
function GuaranaDeliveryContent() {
  const delivery = useBloc(GuaranaDeliveryCubit);
  const { hijackerName, statusText, timeInSeconds } = useBlocState(GuaranaDeliveryCubit);
  const texts = useLocalizations();
  return (
    <section className={styles.guarana}>
      <div className={styles.title}>{texts.guaranaDelivery}</div>
      <ValueRow label={texts.mafia}>{hijackerName}</ValueRow>
      <ValueRow label={texts.time}>
        {TimeFormatter.formatCountdownPadded(timeInSeconds * 1000)}
      </ValueRow>
      {statusText && <p className={styles.notice}>{statusText}</p>}
      <AppButton className={styles.details} onPressed={() => delivery.sendMoreDetailsCommand()}>
        {texts.details}
      </AppButton>
    </section>
  );
}

function MaterialsDeliveryContent() {
  const { statusText, count, materials, notifyText } = useBlocState(MaterialsDeliveryCubit);
  const texts = useLocalizations();
  // Count and total are joined into one string, so 3 of 10 reads "3/10" and a count of 0 is still
  // printed. The status has a row of its own, while the notice appears only when it has text.
  return (
    <section className={styles.materials}>
      <div className={styles.title}>{texts.materialsDelivery}</div>
      <ValueRow label={texts.deliveryStatus}>{statusText}</ValueRow>
      <ValueRow label={texts.materialsQuantity}>{`${count}/${materials}`}</ValueRow>
      {notifyText && <p className={styles.notice}>{notifyText}</p>}
    </section>
  );
}

/**
 * One labelled line, shared by both delivery panels. Only the value goes through the auto-sizing
 * text; the label is a plain span.
 */
function ValueRow({ label, children }: { label: string; children: ReactNode }) {
  return (
    <div className={styles.row}>
      <span>{label}</span>
      <AutoSizeText className={styles.value}>{children}</AutoSizeText>
    </div>
  );
}
