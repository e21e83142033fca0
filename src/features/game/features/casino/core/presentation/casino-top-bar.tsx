/*
 * Draws the casino's top bar with the counters of reals and chips. The bar provides both balance
 * cubits around Counters, which reads their numbers, so the pages that use the bar need not
 * provide them. The place decides the look of the counters and whether chips can be bought from
 * here.
 */
import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { classNames } from '#shared/widgets/class-names.ts';
import { OverlayCurrencyItem } from '#shared/widgets/overlay-scaffold/overlay-currency-item.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import { CasinoChipsBalanceCubit, CasinoRealBalanceCubit } from './balance-cubits.ts';
import { chipPicture, realsPicture } from './casino-pictures.ts';
import styles from './casino-top-bar.module.css';

interface CasinoTopBarProps {
  title?: ReactNode;
  onClose?: () => void;
  /** At a table the counters are in its colours; over the exchange they glow and have no plus. */
  place?: 'machine' | 'table' | 'exchange';
}

export function CasinoTopBar({ title, onClose, place = 'machine' }: CasinoTopBarProps) {
  return (
    <OverlayTopBar isCompact title={title} onClose={onClose}>
      <BlocProvider blocs={[CasinoRealBalanceCubit, CasinoChipsBalanceCubit]}>
        <Counters place={place} />
      </BlocProvider>
    </OverlayTopBar>
  );
}

/**
 * A component of its own because the balance cubits are provided inside CasinoTopBar, and a hook
 * reads only from providers above its component. GameNavigationCubit isn't provided here, so it
 * must come from above the bar.
 */
function Counters({ place }: Pick<CasinoTopBarProps, 'place'>) {
  const navigation = useBloc(GameNavigationCubit);
  const reals = useBlocState(CasinoRealBalanceCubit);
  const chips = useBlocState(CasinoChipsBalanceCubit);
  // Set for a table alone; a machine and the exchange pass no background.
  const background = place === 'table' ? 'assets/svg/casino/casino_dice_counter_bg.svg' : undefined;
  const className = classNames(place === 'exchange' && styles.glowing);
  // The plus beside the chips opens the 'casinoChipsBuy' screen, so it is left out over the
  // exchange. The reals get no plus in any place.
  return (
    <>
      <div className={className}>
        <OverlayCurrencyItem icon={realsPicture} amount={reals} background={background} />
      </div>
      <div className={className} data-testid="casino-chips">
        <OverlayCurrencyItem
          icon={chipPicture}
          amount={chips}
          background={background}
          onPlus={place === 'exchange' ? undefined : () => navigation.openScreen('casinoChipsBuy')}
        />
      </div>
    </>
  );
}

/** The name of a table: the title of every full screen, on a ribbon in place of the plate. */
export function CasinoTitleRibbon(props: { children: string; onHelp?: () => void }) {
  // The class stands after the spread, so the ribbon holds over a class that comes in with the
  // props.
  return <OverlayTitle {...props} className={styles.ribbon} />;
}
