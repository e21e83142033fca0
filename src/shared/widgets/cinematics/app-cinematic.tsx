import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type Cinematic, subtitleAt, type VideoPlayback } from '#core/cinematics/cinematic.ts';
import { CinematicVoiceOverController } from '#core/cinematics/cinematic-voice-over-controller.ts';
import { VideoLifecycleController } from '#core/cinematics/video-lifecycle-controller.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { AppResponsiveWrapper } from '../app-responsive-wrapper.tsx';
import styles from './app-cinematic.module.css';

interface AppCinematicProps {
  cinematic: Cinematic;
  /** One of these two is called, once for a video. */
  onCompleted(): void;
  onFailed(error: unknown): void;
  onPlayback?(playback: VideoPlayback): void;
}

/** Covers its box with a video, which its voice-over and its subtitles follow. */
export function AppCinematic(props: AppCinematicProps) {
  const { cinematic } = props;
  const { videoAsset, voiceOverAsset } = cinematic;
  const video = useRef<HTMLVideoElement>(null);
  const voiceOver = useRef<CinematicVoiceOverController>(undefined);
  const [isOpen, setIsOpen] = useState(false);
  const [isPlaying, setIsPlaying] = useState(false);

  useEffect(() => {
    voiceOver.current = voiceOverAsset
      ? new CinematicVoiceOverController(voiceOverAsset)
      : undefined;
    return () => voiceOver.current?.dispose();
  }, [voiceOverAsset]);

  const follow = (playback: VideoPlayback) => {
    setIsPlaying(playback.isPlaying);
    voiceOver.current?.syncTo(playback);
  };
  const onPlayback = useEffectEvent((playback: VideoPlayback) => {
    setIsOpen(true);
    follow(playback);
    props.onPlayback?.(playback);
  });
  const onCompleted = useEffectEvent(() => props.onCompleted());
  const onFailed = useEffectEvent((error: unknown) => {
    follow({ position: 0, duration: 0, isPlaying: false });
    props.onFailed(error);
  });

  useEffect(() => {
    if (!video.current) return;
    const listener = { onPlayback, onCompleted, onFailed };
    const player = new VideoLifecycleController(
      video.current,
      videoAsset,
      new AppLifecycle(),
      listener,
    );
    return () => player.dispose();
  }, [videoAsset]);

  return (
    <div className={styles.cinematic}>
      {/* Until it is open, a web view would draw a play button of its own. */}
      {/* biome-ignore lint/a11y/useMediaCaption: the subtitles are drawn below */}
      <video ref={video} hidden={!isOpen} preload="auto" playsInline disableRemotePlayback />
      {Boolean(cinematic.subtitles?.length) && (
        <Subtitles cinematic={cinematic} video={video} isPlaying={isPlaying} />
      )}
    </div>
  );
}

function Subtitles(props: {
  cinematic: Cinematic;
  video: RefObject<HTMLVideoElement | null>;
  isPlaying: boolean;
}) {
  const { cinematic, video, isPlaying } = props;
  const [text, setText] = useState<string>();
  // A video tells its position only four times a second, but knows it at every frame.
  useEffect(() => {
    let frame = 0;
    const show = () => {
      setText(subtitleAt(cinematic, (video.current?.currentTime ?? 0) * 1000)?.text);
      if (isPlaying) frame = requestAnimationFrame(show);
    };
    show();
    return () => cancelAnimationFrame(frame);
  }, [cinematic, video, isPlaying]);
  return (
    <AppResponsiveWrapper>{text && <p className={styles.subtitle}>{text}</p>}</AppResponsiveWrapper>
  );
}
