// Four fairies wake the garden, a ship brings Tivvy into it, and Zaveda leaves her four bubbles.

import type { Beat, Happening, Person, Row } from '../../story.ts';
import { flies, landed } from '../flying.ts';
import { closer, wholeGarden } from './view.ts';

/** The next one comes before she has flown far: there is nothing to look at in a garden with somebody in its corner. */
const leaves = (after: Beat['after'], who: Person, does: string, ticks: number, next: Happening): Beat => ({
  after,
  send: { [who]: does },
  later: { ticks, hush: landed, ...next },
});

export const waking: readonly Row[] = [
  // Zir paints a rainbow.
  { when: 'j_zir1', after: 'zir1Came', send: { zir: 'normal' }, hush: landed, asks: 'zir' },
  {
    wish: 'j_zir1',
    tap: 'zir',
    next: 'e_zazor1',
    send: { zir: 'fly_rainbow' },
    play: { day: 1, 'flowers/bed': 1 },
    ...flies,
  },
  { after: 'rainbowAppeared', show: 'rainbow', send: { zir: 'i_am_rainbow_fairy' }, hush: landed },
  leaves('zirSaidRainbowFairy', 'zir', 'go_out', 34, {
    cast: { zazor: 'zazor1' },
    send: { zazor: 'come_in1' },
    ...flies,
  }),
  { after: 'zir1Gone', cast: { zir: null } },

  // Zazor opens the flowers.
  { when: 'e_zazor1', after: 'zazor1Came', send: { zazor: 'normal' }, hush: landed, asks: 'zazor' },
  {
    wish: 'e_zazor1',
    tap: 'zazor',
    next: 'a_zaveda1',
    hide: 'flowers',
    send: { zazor: 'fly_flower' },
    play: { budLight: 1 },
    ...flies,
  },
  { after: 'flowersAppeared', show: 'flowers', send: { flowers: 1, zazor: 'i_am_gardenFairy' }, hush: landed },
  leaves('IAmGardenFairy', 'zazor', 'go_out', 4, { cast: { zaveda: 'zaveda1' }, send: { zaveda: 'come_in1' } }),
  { after: 'zazor1Gone', cast: { zazor: null } },

  // Zaveda makes the trees grow.
  { when: 'a_zaveda1', after: 'zaveda1Came', send: { zaveda: 'normal' }, hush: landed, asks: 'zaveda' },
  { wish: 'a_zaveda1', tap: 'zaveda', next: 'l_dazoz1', send: { zaveda: 'fly_grow_flower' }, ...flies },
  {
    after: 'zavedaGrowingFlowers',
    send: { flowers: 2 },
    play: { trees: 1, topTree: 1 },
    sound: 'CrownCloudAppear_Frondisel',
  },
  { after: 'flowersGrowen', send: { zaveda: 'i_am_nature_spirit' }, hush: landed },
  leaves('IAmNatureSpirit', 'zaveda', 'go_out1', 36, {
    cast: { dazoz: 'dazoz1' },
    send: { dazoz: 'come_in1' },
    ...flies,
  }),
  { after: 'zaveda1GoOut', cast: { zaveda: null } },

  // Dazoz plays, and the animals come.
  { when: 'l_dazoz1', after: 'dazoz1Came', send: { dazoz: 'normal' }, hush: landed, asks: 'dazoz' },
  { wish: 'l_dazoz1', tap: 'dazoz', next: 'h_ship', send: { dazoz: 'fly_piccolo' } },
  {
    after: 'flyPiccoloDone',
    show: 'animals',
    send: { animals: 1, cat: 'jump_in', charli: 'fly_in' },
    loop: { birdAmbienceSND: 'BirdAmbience_Frondisel' },
  },
  // They stay for as long as they can. The rabbit is the last one: when it is gone, so is the music.
  {
    after: 'jumpDone',
    later: {
      ticks: 12,
      send: { cat: 'jump_out' },
      later: {
        ticks: 14,
        play: { 'animals/rabbit/r1': 'going_out' },
        later: { ticks: 18, send: { charli: 'fly_out' } },
      },
    },
  },
  {
    after: 'playPiccoloDone',
    hide: 'animals',
    send: { animals: 0, cat: 'blank', charli: 'blank', dazoz: 'go_out1' },
    hush: ['piccoloSND', 'birdAmbienceSND'],
    later: { ticks: 28, hush: landed, show: 'ship', play: { ship: 1 }, sound: 'TivvyEntry_Frondisel' },
  },
  { after: 'dazoz1Gone', cast: { dazoz: null } },

  // A ship comes flying, with Tivvy in it.
  {
    when: 'h_ship',
    tap: 'ship',
    while: { ship: 'stopShip1' },
    next: 'l_dazoz2',
    play: { ship: 'playShip1' },
    sound: 'TivvyEntry_Frondisel',
    also: closer(400, 212, 1.5, 24),
  },
  {
    after: 'tivvyComing',
    cast: { tivvy: 'ship/baby' },
    send: { tivvy: 'come_out_of_ship' },
    later: { ticks: 44, also: wholeGarden() },
  },
  {
    after: 'babyAppeared',
    cast: { tivvy: 'baby1', zaveda: 'zaveda2', dazoz: 'dazoz2' },
    send: { tivvy: 'thanx', zaveda: 'look_baby1', dazoz: 'look_baby1' },
    play: { ship: 'playShip2' },
    hush: landed,
  },

  // Dazoz plays for her, and Zaveda leaves her four bubbles.
  { after: 'tivvySaidthanx', send: { tivvy: 'normal', zaveda: 'look_dazoz2', dazoz: 'normal' }, asks: 'dazoz' },
  {
    wish: 'l_dazoz2',
    tap: 'dazoz',
    next: 'a_zaveda2',
    send: { dazoz: 'play_piccolo1', tivvy: 'clap_dazoz2', zaveda: 'look_dazoz2' },
    loop: { clapSND: 'ClapSound_Frondisel', piccoloSND: 'Piccolo_Frondisel' },
    also: closer(510, 262, 1.4),
  },
  {
    after: 'playPiccoloDone1',
    send: { tivvy: 'normal', zaveda: 'normal', dazoz: 'go_out2' },
    hush: ['piccoloSND', 'clapSND'],
    also: wholeGarden(),
  },
  { after: 'dazoz2Gone', cast: { dazoz: null }, hush: landed, hand: 'click_zaveda2' },
  {
    when: 'a_zaveda2',
    tap: 'zaveda',
    while: { hand1: 'click_zaveda2' },
    send: { zaveda: 'throw_bubble', tivvy: 'look_zaveda2' },
    sound: { fairyFlySND: 'FairyFlying_Frondisel' },
  },
  {
    after: 'zaveda2Gone',
    cast: { zaveda: null },
    show: 'bubble1',
    // Where hers lay, they begin to bob.
    play: { 'bubble1/bubble01': 0, 'bubble1/bubble02': 0, 'bubble1/bubble03': 0, 'bubble1/bubble04': 0 },
    send: { tivvy: 'look_prop' },
    hush: landed,
  },
  { after: 'lookedBubbles', next: 'click_bubble1', send: { tivvy: 'normal' } },
];
