// The sky of Tivvy's dream (level 3). She falls through the clouds under her parachute, meets a parrot, wins her first
// crown, follows a wave of music and finds the fairies, in whose garden she lands.

import { radians } from '../../kit/matrix.ts';
import { quadInOut, sineOut, tween } from '../../kit/tween.ts';
import type { Play, Scene } from '../story.ts';
import { crownsWon } from './crowns.ts';
import { laughter } from './joy.ts';

/** The crown comes by on the left, then on the right, then on the left again. */
const left = [245.4, 79.5, 0.951, 0.951] as const;
const right = [546, 79.5, -0.951, 0.951] as const;

/** From there comes the music. */
const fromBelow = { about: [740, 450] } as const;

/** Among the fairies stands one who is frozen. */
const frozen = { about: [278, 340] } as const;

/** The cloud with the crown takes the last bit of its way by itself. */
function glideUp(level: Play) {
  const cloud = level.find('crownCloud')!;
  const { y } = cloud;
  cloud.y = 470.7;
  tween(level.time, cloud).to({ y }, 500, sineOut);
}

/** Sent down, she sinks at once, and for a while the clouds rush past her. */
function fall(level: Play) {
  const tivvy = level.find('tivvy')!;
  const { y } = tivvy;
  tween(level.time, tivvy)
    .to({ y: y + 3 }, 500, sineOut)
    .to({ y }, 2200, quadInOut);
  const rush = { frames: 0 };
  const off = level.time.ticking(() => {
    for (const name of ['cloud1', 'cloud2']) {
      const clouds = level.find(name)!;
      const round = clouds.plan.frames - 2;
      clouds.playFrom(1 + ((clouds.frame - 1 + Math.round(rush.frames)) % round));
    }
  });
  tween(level.time, rush).to({ frames: 3 }, 400).wait(900).to({ frames: 0 }, 1400).call(off);
}

/** The fairies' realm lies below the stage. It comes near slowly, so that there is time to wonder what it is, then a little
 * faster, and settles: its own last bit of the way is the shorter, the higher it has come by then. */
function risingRealm() {
  let place = 0;
  const realm = (level: Play) => level.find('BG1')!;
  return {
    comesNear(level: Play) {
      place = realm(level).y;
      tween(level.time, realm(level)).to({ y: place - 190 }, 3800, (part) => part * part);
    },
    rises(level: Play) {
      // Thinner and thinner, the last clouds hide nobody who dances there.
      for (const name of ['cloud1', 'cloud2']) {
        tween(level.time, level.find(name)!).to({ opacity: 0 }, 2400, (part) => part * part);
      }
      tween(level.time, realm(level))
        .to({ y: place - 470 }, 1900, (part) => part * (0.68 + 0.32 * part))
        .call(() => level.happen({ later: { ticks: 1, play: { sky1: 1, BG1: 1 } } }))
        .to({ y: place }, 875, (part) => part * (2 - part));
    },
  };
}

/** Whatever she does, the wind rocks her a little below the top of her parachute. It lets go of her before she lands, and
 * while she flies to where her double takes over. */
function rockedByWind() {
  const [seconds, reach, height] = [4.2, 1.7, 185];
  const places = new Map<string, number>();
  let wind = 1;
  return (level: Play) => {
    const hushed = ['go_back', 'go_down2'].includes(level.find('tivvy')?.label ?? '');
    wind = hushed ? wind * 0.9 : Math.min(1, wind + 0.02);
    const turn = wind * reach * Math.sin((level.time.now / 1000 / seconds) * 2 * Math.PI);
    for (const name of ['baby1', 'baby2']) {
      const tivvy = level.find(name)!;
      if (!places.has(name)) places.set(name, tivvy.x);
      tivvy.turn = turn;
      tivvy.x = places.get(name)! - height * Math.sin(radians(turn));
    }
  };
}

/** From where it was caught to its place among the three. */
function fly(level: Play) {
  const { x, y } = level.find('movingCloud/cloud11')!.toStage(16, -26);
  const crown = level.find('crown1')!.at(x, y, 0.785);
  tween(level.time, crown)
    .to({ x: 246.5, y: 28.3, scaleX: 0.397, scaleY: 0.397 }, 600)
    .call(() => {
      crown.x = -500;
      crownsWon(1)(level);
      level.happen({
        sound: 'CrownCollected_Frondisel',
        later: { ticks: 10, send: { tivvy: 'hurray' }, about: [325, 28] },
      });
    });
}

export const sky = (): Scene => {
  const realm = risingRealm();
  return {
    symbol: 'Step2',
    plays: ['MusicWave_Frondisel', 'IngameSound2_Frondisel', 'Nature_Frondisel'],
    hidden: ['baby1', 'baby2', 'bird1', 'bird2', 'musicWave', 'crownCloud'],
    bubbles: { baby2: [616, 236, -1] },
    tick: rockedByWind(),
    guests: ['bird1', 'bird2'],

    levels: {
      3: {
        next: 'h_cloud',
        hand: 'click_cloud',
        loop: { skyAmbienceSND: ['SkyAmbience_Frondisel', 0.1] },
        also: crownsWon(0),
      },
    },

    story: [
      // A touch on the clouds, and she comes down through them. A parrot joins her.
      {
        when: 'h_cloud',
        tap: 'hitCloud',
        while: { hand1: 'click_cloud' },
        next: 'h_Dbird',
        cast: { tivvy: 'baby1' },
        show: 'bird1',
        send: { tivvy: 'come_down' },
        about: 'bird1',
        play: { firstCloud: 'parts', cloud1: 1, cloud2: 1, bird1: 1 },
        loop: { birdComingSND: 'BirdComing_Frondisel' },
      },
      { after: 'tivvyInSky', send: { tivvy: 'hi_bird' }, about: 'bird1' },
      {
        wish: 'h_Dbird',
        carry: 'bird1',
        picked: { hush: 'birdFlyingSND' },
        to: 'tivvy',
        next: 'h_baby1',
        send: { tivvy: 'pamper_bird' },
        sound: { birdChirpSND: 'BirdChirp_Frondisel' },
      },

      // A cloud carries a crown. Without its cloud the crown rises and rises, until it is caught.
      {
        wish: 'h_baby1',
        tap: 'tivvy',
        next: 'h_crownCloud',
        send: { tivvy: 'go_down' },
        about: [140, 470],
        sound: 'Excited_Frondisel',
        also: fall,
      },
      {
        after: 'appearCrownCloud',
        hide: 'movingCloud',
        show: 'crownCloud',
        sound: 'CrownCloudAppear_Frondisel',
        also: glideUp,
        later: { ticks: 10, send: { tivvy: 'look_crown' }, about: 'crownCloud' },
      },
      {
        wish: 'h_crownCloud',
        asked: { hand: 'click_crownCloud' },
        tap: 'crownCloud',
        next: 'h_crown',
        send: { tivvy: 'look_crown1', crownCloud: 1 },
        about: 'crownCloud',
        sound: 'Switch_Frondisel',
      },
      {
        after: 'crownCloudGone',
        send: { tivvy: 'excited' },
        about: 'crownCloud',
        sound: 'Excited_Frondisel',
      },
      {
        after: 'tivvySawCrown',
        hide: 'crownCloud',
        show: 'movingCloud',
        put: { movingCloud: left },
        send: { tivvy: 'normal', 'movingCloud/cloud11': 2 },
        about: 'movingCloud/cloud11',
        play: { movingCloud: 25 },
        later: { ticks: 120, send: { tivvy: 'collect_crown' } },
      },
      {
        when: 'h_crown',
        after: 'crownCloudMoving',
        if: (level) => level.find('movingCloud')!.scaleX > 0,
        put: { movingCloud: right },
        play: { movingCloud: 1 },
      },
      { when: 'h_crown', after: 'crownCloudMoving', put: { movingCloud: left }, play: { movingCloud: 1 } },
      {
        when: 'h_crown',
        tap: 'movingCloud',
        // It comes with a hand of its own.
        leads: () => false,
        while: { 'movingCloud/cloud11': 2 },
        next: 'h_baby2',
        hide: 'movingCloud',
        // She may still be saying that they need it.
        hush: 'okSND',
        send: { tivvy: 'normal' },
        about: 'crown1',
        sound: 'RightSelection_Frondisel',
        also: fly,
      },
      { after: 'just2Crowns', send: { tivvy: 'laugh' }, ...laughter({ send: { tivvy: 'normal' }, asks: 'tivvy' }) },

      // Music comes by, and she follows it.
      {
        wish: 'h_baby2',
        tap: 'tivvy',
        next: 'h_baby3',
        send: { tivvy: 'go_down1' },
        ...fromBelow,
        sound: 'Excited_Frondisel',
        also: fall,
      },
      { after: 'somethingIsThere', send: { tivvy: 'normal' }, hand: 'click2_go_back' },
      {
        when: 'h_baby3',
        tap: 'tivvy',
        while: { hand1: 'click2_go_back' },
        next: 'h_baby4',
        send: { tivvy: 'go_back' },
        ...fromBelow,
      },
      {
        after: 'tivvyWentBack',
        cast: { tivvy: 'baby2' },
        send: { tivvy: 'see_dancing_fairy' },
        about: [400, 470],
        also: realm.comesNear,
      },

      // The fairies' realm comes up out of the clouds, and two of them dance there.
      {
        after: 'skyGoingUp',
        cast: { zazor: 'BG1/BG2/zazor', dazoz: 'BG1/BG2/dazoz' },
        also: realm.rises,
        // She leaps into the picture: nobody wonders what it is that shows at its lower edge.
        later: { ticks: 13, send: { zazor: 'dance', dazoz: 'dance' } },
      },
      { after: 'isCan1', later: { ticks: 20, send: { tivvy: 'wow' }, ...frozen } },
      { after: 'tivvySaidWow', next: 'clickFairies', send: { tivvy: 'see_dancing_fairy1' } },
      { after: 'fairiesLookAtTivvy', send: { zazor: 'look_tivvy2' } },
      { after: 'fairiesSawTivvy', send: { zazor: 'who_is_she', dazoz: 'look_zazor' } },
      { after: 'zazorWhoIsShe', send: { zazor: 'normal', dazoz: 'normal' }, hand: 'click_fairy' },
      {
        when: 'clickFairies',
        tap: 'zazor',
        while: { hand1: 'click_fairy' },
        next: 'h_baby4',
        // They greet her first, or it would look as if they ran away from her.
        send: { zazor: 'watch', dazoz: 'watch' },
        about: 'tivvy',
        sound: 'LaughZaveda_Frondisel',
        later: {
          ticks: 34,
          send: { zazor: 'go_inside', dazoz: 'go_inside' },
          sound: { fairyFlySND: 'FairyFly_Frondisel' },
        },
      },

      // When the fairies have gone, she sees who has stayed, and wonders. Then she wants to get down there.
      {
        when: 'h_baby4',
        after: 'actionHDone',
        send: { tivvy: 'look_crown1' },
        ...frozen,
        sound: 'WatchSound_Frondisel',
        later: { ticks: 48, send: { tivvy: 'normal' }, asks: 'tivvy' },
      },
      // After each of her greetings she has a wish.
      { after: 'actionHDone', send: { tivvy: 'normal' }, asks: 'tivvy' },

      // She lands in their garden.
      { wish: 'h_baby4', tap: 'tivvy', send: { tivvy: 'go_down2' }, about: [560, 470], resume: 'BG1' },
      { after: 'goingNext', ends: true },
    ],
  };
};
