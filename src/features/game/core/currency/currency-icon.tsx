import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { PlayerBalanceCubit } from './player-balance-cubit.ts';
import type { BalanceCurrencyCode } from './player-balance-entity.ts';

/** The back end's icon of a balance; its place stays free while there is none. */
export function CurrencyIcon({ code, size = 64 }: { code: BalanceCurrencyCode; size?: number }) {
  const url = useBlocState(PlayerBalanceCubit, ({ balances }) => balances?.icons[code]);
  return url ? (
    <AppImage src={url} fit="contain" width={size} height={size} />
  ) : (
    <div style={{ flex: 'none', width: size, height: size }} />
  );
}
