/*
 * Holds the player's numbers in a state that other features share, and tells the interface about
 * them. Inside the feature, `change` writes values and sends them all again, while money goes out
 * separately through `tellMoney`. The opening sends everything once and switches the HUD on; the
 * answers then serve single questions from the same state. The scenes play a wound, a fight, a
 * drive and a payday by changing these numbers over time.
 */
import { float } from '../../page/client/float.ts';
import type { ClientFeature, Game } from '../../page/client/game.ts';
import { advance } from '../game/steering.ts';

/** What the client knows of the player. Who changes it calls `tellPlayer` or `tellMoney`. */
export const player = () => ({
  name: 'Ana_Souza',
  health: 100,
  armour: 60,
  satiety: 80,
  reals: 12_500,
  coins: 500,
  vipSeconds: 0,
  level: 7,
  exp: 12,
  wanted: 0,
  /** 0 is the world, 1 the casino. */
  location: 0,
  /** For businesses and for vehicles. */
  slots: [
    { count: 1, free: 1 },
    { count: 3, free: 2 },
  ],
  inHand: 0,
  weapons: [
    { id: 0, ammo: 0, clip: 0 },
    { id: 24, ammo: 70, clip: 7 },
    { id: 30, ammo: 120, clip: 30 },
    { id: 25, ammo: 24, clip: 8 },
    { id: 5, ammo: 1, clip: 1 },
  ],
});

/** The numbers of the HUD's elements. */
const openingElements = {
  specialOffer: 8,
  playerBlock: 1,
  buttons: 2,
  serverInfo: 3,
  shop: 4,
  pass: 14,
};
/**
 * Not among the opening elements, because only the drive shows it.
 */
const speedometer = 5;

/**
 * What the level needs in all: 32 at level 7.
 */
const expFor = (level: number) => 4 * (level + 1);

/**
 * It sends the whole set each time, so a caller needn't say what has changed.
 */
export function tellPlayer(game: Game): void {
  const me = game.state(player);
  const weapon = me.weapons[me.inHand];
  game.tell('player:hp', [float(me.health)]);
  game.tell('player:armour', [float(me.armour)]);
  game.tell('player:satiety', [me.satiety]);
  game.tell('player:level', [me.level]);
  game.tell('player:exp', [me.exp, expFor(me.level)]);
  game.tell('player:wanted', [me.wanted]);
  game.tell('player:weaponId', [weapon?.id ?? 0]);
  game.tell('player:weaponAmmo', [weapon?.ammo ?? 0, weapon?.clip ?? 0]);
  // Slot 0 stands for empty hands.
  game.tell('player:weaponEquipped', [me.inHand > 0]);
}

/** The classic HUD follows the first two calls, everything else the other two. */
export function tellMoney(game: Game): void {
  const { reals, coins } = game.state(player);
  game.tell('player:realsAmount', [reals]);
  game.tell('player:velnoCoinsAmount', [coins]);
  game.tell('player:sendInfo', [0, reals]);
  game.tell('player:sendInfo', [1, coins]);
}

export const client: ClientFeature = (game) => {
  const me = game.state(player);
  const { picture } = game.client;
  function change(values: Partial<typeof me>) {
    // It writes into the shared object instead of replacing it, so everyone who holds it sees the
    // new values.
    Object.assign(me, values);
    tellPlayer(game);
  }
  // Set only while the drive runs; at other times commands pass without effect here.
  let onCommand: ((name: string) => void) | undefined;
  const tellTime = () => game.tell('serverTime:update', [Math.floor(Date.now() / 1000)]);

  return {
    async opening() {
      tellPlayer(game);
      tellMoney(game);
      tellTime();
      game.every(60_000, tellTime);
      for (const element of Object.values(openingElements))
        game.tell('hud:toggle', [element, true]);
      // Asked after the HUD is filled, so a slow launcher delays only the server info. An empty
      // nickname keeps the present name.
      me.name = String((await game.resultOf('launcher:getNickname')) || me.name);
      game.tell('serverInfo:refreshServerInfo', [me.name, 42, '2.8.1']);
    },
    answers: {
      async 'player:getInfo'(type: number) {
        const known = [me.reals, me.coins, me.vipSeconds][type];
        // Types 0 to 2 are amounts, and `??` lets an amount of 0 stand. Any other type gets the
        // gender, as 0 or 1.
        const count = known ?? ((await game.resultOf('launcher:getGender')) === 0 ? 0 : 1);
        game.tell('player:sendInfo', [type, count]);
      },
      'command:call': (name: string) => onCommand?.(name),
      'player:getLocation': () => game.tell('player:sendLocation', [me.location]),
      'player:getSlotInfo'(type: number) {
        const { count, free } = me.slots[type] ?? { count: -1, free: -1 };
        game.tell('player:sendSlotInfo', [type, count, free]);
      },
      'hud:swipeWeapon'(side: number) {
        const { length } = me.weapons;
        // Side 2 goes forward, any other back. Adding `length - 1` avoids a negative index: from
        // slot 0 of five it leads to 4.
        change({ inHand: (me.inHand + (side === 2 ? 1 : length - 1)) % length });
      },
    },
    scenes: {
      async wounded(scene) {
        change({ health: 40 });
        await scene.wait(3000);
        // From 40 it takes six steps, three seconds, to reach 100.
        scene.every(500, () => {
          change({ health: me.health + 10 });
          if (me.health >= 100) scene.end();
        });
      },

      fight(scene) {
        change({ health: 100, armour: 100, inHand: 2, wanted: 1 });
        scene.onEnd(() => change({ health: 100, armour: 60, inHand: 0, wanted: 0 }));
        let round = 0;
        scene.every(250, () => {
          const weapon = me.weapons[me.inHand];
          // The clip never shows 0: after 1 it starts again at 7. The total ammunition isn't used
          // up.
          if (weapon?.ammo) weapon.clip = weapon.clip > 1 ? weapon.clip - 1 : 7;
          round++;
          // The values are worked out before any is written, so the health loss depends on the
          // armour before this round. Armour lasts 20 rounds at 1 health each, which leaves 80;
          // another 20 rounds at 3 bring health to its floor of 20. The wanted level reaches 6 in
          // round 30.
          change({
            armour: Math.max(me.armour - 5, 0),
            health: Math.max(me.health - (me.armour > 0 ? 1 : 3), 20),
            wanted: Math.min(1 + Math.floor(round / 6), 6),
          });
          if (round === 60) scene.end();
        });
      },

      /** Half a minute at the wheel, and longer for who plays with the switches. */
      drive(scene) {
        const car = { fuel: 72, mileage: 18_204, engine: true, light: false, speed: 0 };
        const tellCar = () => {
          const { fuel, mileage, engine, light } = car;
          const info = [Math.round(fuel), 0, Math.round(mileage), engine, light, true, false];
          game.tell('speedometer:updateInfo', info);
        };
        // 600 ticks of 50 milliseconds are the half minute; using a switch starts the count again.
        let ticksLeft = 600;
        // Not the scene's own answer, which would keep every other command from its feature.
        onCommand = (name) => {
          if (name !== 'engine' && name !== 'light') return;
          car[name] = !car[name];
          ticksLeft = 600;
          tellCar();
        };
        tellCar();
        game.tell('hud:toggle', [speedometer, true]);
        picture.change({ isDriving: true });
        scene.every(50, () => {
          // The target swings between 70 and 170, or is 0 with the engine off. Each tick closes 4
          // percent of the gap, so the car gathers and loses speed gradually.
          const wanted = car.engine ? 120 + 50 * Math.sin(ticksLeft / 50) : 0;
          car.speed += (wanted - car.speed) * 0.04;
          car.fuel = Math.max(car.fuel - car.speed / 4000, 0);
          car.mileage += car.speed / 6000;
          game.tell('speedometer:updateSpeed', [Math.round(car.speed)]);
          if (!picture.isStill) advance(picture, car.speed / 100, 0);
          // The speed goes out on every tick, the rest about once a second.
          if (ticksLeft % 20 === 0) tellCar();
          if (--ticksLeft === 0) scene.end();
        });
        // The cleanup hangs on the scene's end, so it also runs when the scene is stopped early.
        scene.onEnd(() => {
          onCommand = undefined;
          game.tell('hud:toggle', [speedometer, false]);
          game.tell('speedometer:reset');
          picture.change({ isDriving: false });
        });
      },

      payday() {
        me.reals += 4750;
        // `change` doesn't send money, so it needs its own call.
        tellMoney(game);
        change({ level: me.level + 1, exp: 0 });
      },
    },
  };
};
