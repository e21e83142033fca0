import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { getIt } from '#core/di/get-it.ts';
import { AppImageProviderFactory } from '#core/image/app-image-provider-factory.ts';
import { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { ClassSourceTalkerFilter } from '#core/log/class-source-talker-filter.ts';
import { recordText, Talker } from '#core/log/talker.ts';
import { ImageCacheTuning } from '#core/remote-config/image-cache-tuning.ts';
import { registerKit } from '#kit/register-kit.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';

declare global {
  interface Window {
    scrollGrid: typeof scrollGrid;
  }
}

const cell = { width: 420, height: 315 };
const nextFrame = () => new Promise(requestAnimationFrame);

async function visibleAppear(): Promise<void> {
  const visible = [...document.images].filter((picture) => {
    const { top, bottom } = picture.getBoundingClientRect();
    return bottom > 0 && top < innerHeight;
  });
  const hasCome = (it: HTMLImageElement) => it.complete && it.naturalWidth > 1;
  await Promise.all(
    visible.map(async (picture) => {
      while (!hasCome(picture)) await nextFrame();
      await picture.decode().catch(() => {});
    }),
  );
}

/** Screen by screen to the end, each as soon as its pictures are there. */
async function scrollGrid(urls: string[], isPlain: boolean) {
  const report = (record: Parameters<typeof recordText>[0]) => console.error(recordText(record));
  const observer = { onLog() {}, onException: report, onError: report };
  await getIt.build(registerKit, (it) =>
    it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), observer)),
  );
  // As in the application, whose cache is open before its first grid.
  if (!isPlain) await getIt.get(ImageLoadInteractor).onAppStart();
  const memory = getIt.get(AppImageProviderFactory).dynamicPartition;
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  const gridOf = (urls: string[]) => (
    <AppResponsiveWrapper>
      <div
        id="grid"
        style={{ display: 'flex', flexWrap: 'wrap', height: '100%', overflow: 'auto' }}
      >
        {urls.map((url) =>
          isPlain ? (
            <img key={url} loading="lazy" src={url} alt="" style={cell} />
          ) : (
            <AppImage key={url} src={url} style={cell} />
          ),
        )}
      </div>
    </AppResponsiveWrapper>
  );
  root.render(gridOf([]));
  await nextFrame();

  let longestTaskMs = 0;
  new PerformanceObserver((tasks) => {
    longestTaskMs = Math.max(longestTaskMs, ...tasks.getEntries().map((it) => it.duration));
  }).observe({ type: 'longtask' });
  await new Promise((resolve) => setTimeout(resolve));

  const start = performance.now();
  flushSync(() => root.render(gridOf(urls)));
  await visibleAppear();
  const firstScreenMs = performance.now() - start;
  const grid = document.getElementById('grid') as HTMLElement;
  let decodedBytes = 0;
  while (grid.scrollTop + grid.clientHeight < grid.scrollHeight - 4) {
    grid.scrollTop += grid.clientHeight;
    await nextFrame();
    await visibleAppear();
    decodedBytes = Math.max(decodedBytes, memory.byteSize);
  }
  const wholeGridMs = performance.now() - start;
  const budgetBytes = getIt.get(ImageCacheTuning).dynamicMemoryBytes;
  await getIt.reset();
  return { firstScreenMs, wholeGridMs, longestTaskMs, decodedBytes, budgetBytes };
}

window.scrollGrid = scrollGrid;
