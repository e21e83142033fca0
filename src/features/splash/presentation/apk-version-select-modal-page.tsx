/*
 * Shows the published builds in a table and hands the tapped one to the splash. The page provides
 * the cubit that loads the list, and the modal draws a spinner, an error with a retry, or the
 * table, depending on that cubit's state. Installing and closing are left to the splash cubit,
 * which outlives this page's own.
 */
import { ApkVersionSelectCubit } from '#core/apk-integrity-check/apk-version-select-cubit.ts';
import {
  type LastApkFileInfo,
  launcherVersionCodeOf,
} from '#core/apk-integrity-check/last-apk-file-info.ts';
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogTable } from '#shared/widgets/app-dialog/app-dialog-table.tsx';
import { AppModalHost } from '#shared/widgets/app-modal/app-modal-host.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import { SplashCubit } from './splash-cubit.ts';

/**
 * Kept outside the component so that renders pass the same array.
 */
const blocs = [ApkVersionSelectCubit];

/** Lets a developer install any published build. */
export default function ApkVersionSelectModalPage() {
  return (
    <BlocProvider blocs={blocs}>
      <ApkVersionSelectModal />
    </BlocProvider>
  );
}

function ApkVersionSelectModal() {
  const texts = useLocalizations();
  // Not among the blocs provided here, so it has to come from outside this page.
  const splash = useBloc(SplashCubit);
  const cubit = useBloc(ApkVersionSelectCubit);
  const state = useBlocState(ApkVersionSelectCubit);
  if (state.kind === 'loading') {
    return (
      <AppModalHost dim="overGame">
        <CircularProgress />
      </AppModalHost>
    );
  }
  if (state.kind === 'failure') {
    return (
      <AppDialogMessage
        dim="overGame"
        title={texts.errorOccurred}
        message={texts.apkVersionSelectFetchError}
        primaryText={texts.retryAction}
        onPrimary={() => void cubit.load()}
      />
    );
  }
  const { builds, versionCode } = state;
  // Compares the launcher's version code, which is worked out from the build, and not the build's
  // own versionCode field.
  const isCurrent = (build: LastApkFileInfo) => launcherVersionCodeOf(build) === versionCode;
  const text = (build: LastApkFileInfo) =>
    `${build.versionName} (${launcherVersionCodeOf(build)})${isCurrent(build) ? ' — current' : ''}`;
  // The highlighted index is -1 when the installed build is not in the list.
  return (
    <AppDialogScaffold dim="overGame" title={texts.apkVersionSelectTitle}>
      <AppDialogTable
        rows={builds}
        columns={[{ text }]}
        highlightedRow={builds.findIndex(isCurrent)}
        onRowTap={(index) => {
          const build = builds[index];
          // Guards against an index without a build. A tap on the running build installs nothing
          // and just lets the splash go on.
          if (build)
            void (isCurrent(build)
              ? splash.dismissSoftUpdate()
              : splash.installSelectedBuild(build));
        }}
      />
    </AppDialogScaffold>
  );
}
