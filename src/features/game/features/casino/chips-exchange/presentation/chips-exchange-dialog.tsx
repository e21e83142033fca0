/*
 * Draws the form shared by both exchange screens and connects it to the cubit it is given. Typed
 * text goes to the cubit as a number, the cubit's state decides whether the action button works
 * and how far the input may go, and pressing the button runs the optional confirmation and then
 * the order. Closing by button or back gesture goes through cubit.hide, which also tells the
 * client.
 */
import { useState } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useSelectedState } from '#core/bloc/use-selected-state.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { AppDialogImage } from '#shared/widgets/app-dialog/app-dialog-image.tsx';
import { AppDialogTitle } from '#shared/widgets/app-dialog/app-dialog-title.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PictureActionButton } from '#shared/widgets/buttons/picture-action-button.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { QuantityInput } from '#shared/widgets/quantity-input/quantity-input.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import { chipPicture } from '../../core/presentation/casino-pictures.ts';
import { CasinoTopBar } from '../../core/presentation/casino-top-bar.tsx';
import { type ChipsExchangeCubit, canContinue } from './chips-exchange-cubits.ts';
import styles from './chips-exchange-dialog.module.css';

interface ChipsExchangeDialogProps {
  cubit: ChipsExchangeCubit;
  title: string;
  prompt: string;
  action: string;
  /** Asked first: whether the order goes out. */
  confirm?: () => Promise<boolean>;
}

/** The form for buying chips and for selling them. */
export function ChipsExchangeDialog({
  cubit,
  title,
  prompt,
  action,
  confirm,
}: ChipsExchangeDialogProps) {
  const texts = useLocalizations();
  const state = useSelectedState(cubit, (state) => state);
  // The text is kept here because the cubit holds just a number: an empty field and a typed 0 are
  // both 0 there.
  const [entered, setEntered] = useState('');
  const { info } = state;
  const isActive = canContinue(state);
  const labels = useBloc(ActionLabelCubit);
  async function exchange() {
    // Declining ends here, before anything is sent. The cubit reads the entered amount after this
    // wait, when submit runs.
    if (confirm && !(await confirm())) return;
    // A warning appears just for silence from the client. A finished order has already closed the
    // screen, while a refusal or an ignored second press returns without a message.
    if ((await cubit.submit()) !== 'unknown') return;
    labels.showFromLauncher(3, 'warning', texts.networkErrorMessageConnection);
  }
  const close = () => cubit.hide();
  useBackGesture(close);
  return (
    <AppDialogImage
      dim="overGame"
      onClose={close}
      header={
        <div className={styles.header}>
          <CasinoTopBar place="exchange" />
        </div>
      }
      image={<AppImage src={chipPicture} fit="contain" width={581} height={588} />}
      priceSlot={
        <PictureActionButton
          type={isActive ? 'gold' : 'gray'}
          className={styles.action}
          disabled={!isActive}
          onPressed={() => void exchange()}
        >
          {action}
        </PictureActionButton>
      }
    >
      <AppDialogTitle>{title}</AppDialogTitle>
      <div className={styles.description} data-kind={cubit.kind}>
        {info ? (
          <StyledText patterns={[StyledPattern.stars(styles.rate)]}>
            {texts.casinoChipsPurchaseRate(info.realsPerChip)}
          </StyledText>
        ) : (
          <CircularProgress size={48} strokeWidth={6} />
        )}
        <p>{prompt}</p>
      </div>
      <QuantityInput
        value={entered}
        onChanged={(text) => {
          setEntered(text);
          // Number('') is 0, so clearing the field turns the action button off through
          // canContinue.
          cubit.setChips(Number(text));
        }}
        min={0}
        max={state.limit}
        maxButtonValue={state.maxButtonChips}
        enabled={info !== undefined && !state.isLoading}
        hintText={texts.casinoChipsInputHint}
        fieldHeight={88}
        maxButtonWidth={176}
        maxButtonHeight={88}
        maxButtonType="casinoBlue"
      />
    </AppDialogImage>
  );
}
