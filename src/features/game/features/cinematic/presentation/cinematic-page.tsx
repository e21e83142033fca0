/*
 * Draws the cinematic layer from the session state and hands playback events back to the
 * interactor, tagged with the request id so that a report names the request it belongs to. While
 * the session is holding, the page stays but the video is gone.
 */
import { useRef } from 'react';
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { AppCinematic } from '#shared/widgets/cinematics/app-cinematic.tsx';
import { CinematicInteractor } from '../domain/cinematic-interactor.ts';
import { type CinematicRequest, cinematicTypes } from '../domain/cinematic-session.ts';
import { CinematicCubit } from './cinematic-cubit.ts';
import styles from './cinematic-page.module.css';

/** Black over the whole game, which no touch reaches; on it the video while one plays. */
export default function CinematicPage() {
  const { kind, request } = useBlocState(CinematicCubit);
  return (
    <div className={styles.page}>
      {kind === 'CinematicPlaying' && <CinematicPlayer key={request.requestId} {...request} />}
    </div>
  );
}

function CinematicPlayer({ requestId, type }: CinematicRequest) {
  const interactor = getIt.get(CinematicInteractor);
  // Belongs to one request: a new requestId changes the key, which remounts the player and resets
  // this to false.
  const hasStarted = useRef(false);
  return (
    <AppCinematic
      cinematic={cinematicTypes[type]}
      onPlayback={({ duration }) => {
        // NaN and 0 both fail `duration > 0`, so the start is reported once, with the first usable
        // duration.
        if (hasStarted.current || !(duration > 0)) return;
        hasStarted.current = true;
        interactor.onPlaybackStarted(requestId, duration);
      }}
      onCompleted={() => interactor.onPlaybackCompleted(requestId)}
      onFailed={(error) => interactor.onPlaybackFailed(requestId, error)}
    />
  );
}
