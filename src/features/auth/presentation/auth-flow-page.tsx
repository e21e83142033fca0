import { useMemo } from 'react';
import { AnalyticsErrorParserInteractor } from '#core/analytics/analytics-error-parser-interactor.ts';
import { useBlocListener } from '#core/bloc/bloc-listeners.ts';
import { BlocProvider, useBlocState, useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import {
  type AppError,
  GoogleNoCredentialError,
  GooglePlayServicesError,
} from '#core/error/app-error.ts';
import { fullMessage } from '#core/error/ui-message.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { appModalRoute, appRoute, to } from '#core/routing/app-route.ts';
import { useNestedRouter } from '#core/routing/router-hooks.ts';
import { RouterOutlet } from '#core/routing/router-outlet.tsx';
import { AuthBloc } from './auth-bloc.ts';
import {
  AuthErrorModalPage,
  GoogleNoCredentialErrorModalPage,
  GooglePlayServicesErrorModalPage,
} from './auth-modals.tsx';
import { AuthPage } from './auth-page.tsx';

const routes = {
  auth: appRoute('AuthRoute', AuthPage),
  playServices: appModalRoute(
    'GooglePlayServicesErrorModalRoute',
    GooglePlayServicesErrorModalPage,
  ),
  noCredential: appModalRoute(
    'GoogleNoCredentialErrorModalRoute',
    GoogleNoCredentialErrorModalPage,
  ),
  error: appModalRoute('AuthErrorModalRoute', AuthErrorModalPage),
};

function modalFor(error: AppError) {
  if (error instanceof GooglePlayServicesError) return to(routes.playServices);
  if (error instanceof GoogleNoCredentialError) return to(routes.noCredential);
  return to(routes.error, { error });
}

const blocs = [AuthBloc];

export default function AuthFlowPage() {
  return (
    <BlocProvider blocs={blocs}>
      <AuthFlow />
    </BlocProvider>
  );
}

function AuthFlow() {
  const read = useReadBloc();
  const texts = useLocalizations();
  const error = useBlocState(AuthBloc, (state) => state.error);
  const pages = useMemo(() => [to(routes.auth), ...(error ? [modalFor(error)] : [])], [error]);
  useBlocListener(AuthBloc, (state, previous) => {
    if (state.error && !previous.error) {
      getIt
        .get(AnalyticsErrorParserInteractor)
        .loggingError(state.error, fullMessage(state.error, texts));
    }
  });
  return (
    <RouterOutlet
      router={useNestedRouter(() => Object.values(routes))}
      pages={pages}
      onPop={() => read(AuthBloc).clearError()}
    />
  );
}
