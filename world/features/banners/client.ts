import type { ClientFeature } from '../../page/client/game.ts';
import { tutorialStart } from '../tutorial/client.ts';

export const client: ClientFeature = (game) => {
  const enterServer = () => game.tell('launcher:onServerEntered');
  const open = (screen: unknown) => screen && game.tell('navigation:push', [String(screen)]);
  return {
    // The tutorial's map is on no server: it tells of the entry when it is over.
    opening: () => game.state(tutorialStart).isDue() || enterServer(),
    answers: {
      'banner:onClickButton': (_: string, payload?: string) =>
        open(JSON.parse(payload ?? '{}').screen),
      'command:call': (name: string) => name === 'aghanimclick' && open('/shop?category=offers'),
    },
    scenes: {
      async banners() {
        const accountKey = await game.resultOf('launcher:getAccountKey');
        // Past the phone, which may be offline.
        await fetch(`/world/host/outside/banners/renew/${accountKey}`, { method: 'POST' });
        enterServer();
      },
    },
  };
};
