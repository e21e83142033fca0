/*
 * Plays the player's death, from zero health to the way out by hospital or ambulance. Both ways
 * meet in passOut, which shows the transition and ends the scene three seconds later; the end
 * handler then restores health and the HUD.
 */
import type { ClientFeature } from '../../page/client/game.ts';
import { player, tellMoney, tellPlayer } from '../player/client.ts';

const hospitalPrice = 50;
const reasons = { criticalDamage: 0, ambulanceMissed: 1 };

export const client: ClientFeature = (game) => ({
  scenes: {
    /** The hospital opens after ten seconds; the ambulance never comes in its fifteen. */
    death(scene) {
      const me = game.state(player);
      function setHealth(health: number) {
        me.health = health;
        tellPlayer(game);
      }
      function passOut(reason: number) {
        game.tell('death:showTransition', [reason]);
        scene.after(3000, () => scene.end());
      }
      setHealth(0);
      game.tell('hud:hide');
      game.tell('death:show', [hospitalPrice, 10]);
      game.tell('death:toggleTutorial', [true]);
      // Showing the same screen again with 0 seconds left opens the hospital. The returned
      // function calls this timer off.
      const keepLocked = scene.after(10_000, () => game.tell('death:show', [hospitalPrice, 0]));
      scene.on('death:onCallAmbulance', () => {
        // Otherwise the ten-second timer could still open the hospital in the middle of the
        // ambulance's fifteen.
        keepLocked();
        game.tell('death:setAmbulanceTimer', [15]);
        scene.after(15_000, () => passOut(reasons.ambulanceMissed));
      });
      scene.on('death:onHospitalRespawn', () => {
        me.reals -= hospitalPrice;
        tellMoney(game);
        passOut(reasons.criticalDamage);
      });
      scene.onEnd(() => {
        game.tell('death:toggleTutorial', [false]);
        game.tell('death:hide');
        game.tell('hud:restore');
        setHealth(100);
      });
    },
  },
});
