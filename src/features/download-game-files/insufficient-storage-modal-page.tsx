import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { InsufficientStorageDialog } from '#shared/widgets/app-dialog/insufficient-storage-dialog.tsx';
import { DownloadGameBloc } from './download-game-bloc.ts';

export default function InsufficientStorageModalPage(props: {
  requiredBytes: number;
  availableBytes: number;
}) {
  const bloc = useBloc(DownloadGameBloc);
  return <InsufficientStorageDialog {...props} onRetry={() => bloc.retry()} />;
}
