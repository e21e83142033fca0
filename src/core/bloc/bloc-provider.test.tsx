/*
 * Checks that a provider makes its state holders through the locator, repaints only the readers of
 * a changed piece, and closes the holders when it is unmounted. Each test registers a factory,
 * renders into a detached element, and wraps renders and updates in `act` so that effects and
 * repaints have run before the checks.
 */
import { act } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { BaseBloc } from './base-bloc.ts';
import { BlocProvider, type ReadBloc, useBlocState, useReadBloc } from './bloc-provider.tsx';

class StatusesCubit extends BaseBloc<{ health: number; money: number }> {
  constructor() {
    super({ health: 100, money: 5 });
  }

  update(change: { health?: number; money?: number }) {
    this.safeEmit({ ...this.state, ...change });
  }
}

let painted = 0;
function Health() {
  painted++;
  // The selector returns a new object each time, so the paint count holds only if pieces are
  // compared by value, not by identity.
  const piece = useBlocState(StatusesCubit, ({ health }) => ({ health }));
  return <b>{piece.health}</b>;
}

test('a component repaints only when the piece it reads changes', async () => {
  // Catches the holder that the provider makes, which the test could not reach otherwise.
  const made: StatusesCubit[] = [];
  await getIt.build((it) => {
    it.factory(StatusesCubit, () => {
      const cubit = new StatusesCubit();
      made.push(cubit);
      return cubit;
    });
  });
  const host = document.createElement('div');
  const root = createRoot(host);
  await act(() =>
    root.render(
      <BlocProvider blocs={[StatusesCubit]}>
        <Health />
      </BlocProvider>,
    ),
  );
  const [cubit] = made;
  await act(async () => cubit?.update({ money: 7 }));
  expect([host.textContent, painted]).toEqual(['100', 1]);
  await act(async () => cubit?.update({ health: 40 }));
  expect([host.textContent, painted]).toEqual(['40', 2]);
  await act(() => root.unmount());
  expect(cubit?.isClosed).toBe(true);
});

/**
 * Hands the read function out of the tree, as a handler that outlives its page would keep it.
 */
function Reader({ onRead }: { onRead: (read: ReadBloc) => void }) {
  onRead(useReadBloc());
  return null;
}

test.each([true, false])(
  'a handler that outlives its page finds a closed holder (read before: %s)',
  async (wasRead) => {
    await getIt.build((it) => it.factory(StatusesCubit));
    let read: ReadBloc | undefined;
    const root = createRoot(document.createElement('div'));
    await act(() =>
      root.render(
        <BlocProvider blocs={[StatusesCubit]} eager={wasRead}>
          <Reader onRead={(it) => (read = it)} />
        </BlocProvider>,
      ),
    );
    await act(() => root.unmount());
    // With `eager` the holder existed and was closed by the unmount; without it this very call
    // makes one, which the closed scope closes at once.
    expect(read?.(StatusesCubit).isClosed).toBe(true);
  },
);
