/*
 * Shows the exchange dialog for selling chips. The page provides the cubit, and the view hands it
 * to the dialog with the sell texts. No confirm is passed, so this side adds no question of its
 * own.
 */
import { BlocProvider, useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ChipsSellCubit } from './chips-exchange-cubits.ts';
import { ChipsExchangeDialog } from './chips-exchange-dialog.tsx';

export default function ChipsSellModalPage() {
  return (
    <BlocProvider blocs={[ChipsSellCubit]}>
      <ChipsSellView />
    </BlocProvider>
  );
}

function ChipsSellView() {
  const texts = useLocalizations();
  const cubit = useBloc(ChipsSellCubit);
  return (
    <ChipsExchangeDialog
      cubit={cubit}
      title={texts.casinoChipsSellTitle}
      prompt={texts.casinoChipsSellEnterAmount}
      action={texts.casinoChipsSellAction}
    />
  );
}
