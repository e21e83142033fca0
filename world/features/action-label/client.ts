/*
 * Shows labels in the game's HUD and plays a scene that runs through their kinds. The scene waits
 * for an answer to an offer first, since the first label after it depends on that answer.
 */
import type { ClientFeature, Game } from '../../page/client/game.ts';

const styles = {
  warning: 0,
  addMoney: 1,
  subMoney: 2,
  notification: 3,
  offer: 6,
  info: 7,
  strip: 100,
};

export function showLabel(game: Game, style: keyof typeof styles, text: string, caption = '') {
  game.tell('actionLabel:show', [styles[style], caption, text, 3, null, '', '']);
}

const offerId = 42;
const offerSeconds = 20;

export const client: ClientFeature = (game) => ({
  scenes: {
    /** An offer, what comes of the answer, and then the other kinds. */
    async labels(scene) {
      game.tell('actionLabel:show', [
        styles.offer,
        'Rafa_Lima',
        'offers to wash your car for {FFD24D}R$ 50',
        offerSeconds,
        offerId,
        'Accept',
        'Decline',
      ]);
      // Whichever comes first settles the promise, and the other then has no effect. Clicks on
      // other labels are ignored by their id. Running out of time gives 0, which counts as
      // declining, as does every code but 1.
      const button = await new Promise((resolve) => {
        scene.on(
          'actionLabel:click',
          (id: number, code: number) => id === offerId && resolve(code),
        );
        scene.after(offerSeconds * 1000, () => resolve(0));
      });
      const labels: [keyof typeof styles, string, string?][] = [
        button === 1 ? ['subMoney', 'You paid R$ 50'] : ['info', 'You turned the offer down'],
        ['addMoney', 'You earned R$ 450', 'Payday'],
        ['warning', 'Your tank is almost empty'],
        ['notification', 'The parcel was delivered'],
        ['strip', 'You have entered the old port'],
      ];
      await scene.wait(200);
      for (const label of labels) {
        showLabel(game, ...label);
        await scene.wait(2500);
      }
      scene.end();
    },
  },
});
