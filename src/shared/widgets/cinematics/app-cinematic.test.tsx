import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { Cinematic } from '#core/cinematics/cinematic.ts';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { render } from '#kit/render.tsx';
import { AppCinematic } from './app-cinematic.tsx';

const videoAsset = '/assets/video/ftue_outro.mp4';

function focus(hasFocus: boolean) {
  vi.spyOn(document, 'hasFocus').mockReturnValue(hasFocus);
  window.dispatchEvent(new Event(hasFocus ? 'focus' : 'blur'));
}

async function watch(cinematic: Cinematic) {
  const ends: string[] = [];
  await render(
    <AppCinematic
      cinematic={cinematic}
      onCompleted={() => ends.push('completed')}
      onFailed={() => ends.push('failed')}
    />,
  );
  return { ends, video: document.querySelector('video') as HTMLVideoElement };
}

beforeEach(() => focus(true));
test('voice and subtitles follow the video, which waits for the player', async () => {
  await userEvent.click(document.documentElement, { force: true });
  focus(false);
  const play = vi.spyOn(HTMLMediaElement.prototype, 'play');
  const { ends, video } = await watch({
    videoAsset,
    voiceOverAsset: '/assets/audio/cinematics/ftue_outro_en.m4a',
    subtitles: [{ start: 3000, end: 6001, text: 'Farewell' }],
  });
  await expect.poll(() => video.hidden).toBe(false);
  expect(play).not.toHaveBeenCalled();
  await expect.element(page.getByText('Farewell')).not.toBeInTheDocument();

  video.currentTime = 3;
  focus(true);
  const voice = () => play.mock.contexts.find((it) => it instanceof HTMLAudioElement);
  await expect.poll(voice).toBeDefined();
  expect(voice()?.currentTime).toBeGreaterThan(2.7);
  focus(false);
  await expect.poll(() => [video.paused, voice()?.paused]).toEqual([true, true]);
  await expect.element(page.getByText('Farewell')).toBeVisible();

  video.currentTime = 5.8;
  focus(true);
  await expect.poll(() => ends).toEqual(['completed']);
});

test('a missing voice-over is reported once, and the video goes on', async () => {
  const { ends, video } = await watch({ videoAsset, voiceOverAsset: '/assets/svg/ic_star.svg' });
  const reports = () => getIt.get(Talker).history.filter(({ level }) => level === 'error');
  await expect.poll(() => reports().length > 0 && !video.hidden).toBe(true);
  video.currentTime = 5.8;
  await expect.poll(() => ends).toEqual(['completed']);
  expect(reports()).toMatchObject([{ message: expect.stringContaining('failed to load') }]);
});

test('what is no video fails', async () => {
  const { ends } = await watch({ videoAsset: '/assets/svg/ic_star.svg' });
  await expect.poll(() => ends).toEqual(['failed']);
});
