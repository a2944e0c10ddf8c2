// One thing is missing: a crown. The globe does not hear Tivvy, she shakes it, and a storm comes up that brings Zaveda.

import type { Play, Row } from '../../story.ts';
import { landed } from '../flying.ts';
import { applause } from '../joy.ts';
import { carriedTo } from '../places.ts';
import { atGlobe, globe, tivvyAsks } from './moments.ts';

/** As long as the storm is there, it rattles at the whole room. */
function rattle(level: Play) {
  const still = [0, 0];
  const off = level.time.ticking(() => {
    const blows = level.sees('wind');
    const [x, y] = (blows ? level.shuffled([0, 1, 2, 3, 4]) : still) as [number, number];
    level.clip.at(x, y);
    if (!blows) off();
  });
}

export const crown: readonly Row[] = [
  // One thing is missing, and the globe does not hear her. She shakes it, and a storm comes up.
  { wish: 'h_baby6', tap: 'tivvy', next: 'h_baby13', send: { tivvy: 'dance_step1' } },
  {
    when: 'h_baby13',
    after: 'danceStep1Done',
    send: { tivvy: 'normal' },
    later: { ticks: 10, send: { tivvy: 'think_crown' } },
  },
  { wish: 'h_baby13', ...carriedTo('baby4'), behind: 'table', next: 'h_baby7', ...tivvyAsks, ...atGlobe },
  { wish: 'h_baby7', tap: 'tivvy', next: 'h_baby8', hide: globe, send: { tivvy: 'i_want_crown' }, ...atGlobe },
  {
    after: 'askedForCrwonToGlobe',
    show: globe,
    send: { tivvy: 'look_here_there' },
    // Has it heard her?
    later: { ticks: 60, ...atGlobe },
  },
  { wish: 'h_baby8', tap: 'tivvy', next: 'a_zaveda2', hide: globe, send: { tivvy: 'shake_globe_dialog' }, ...atGlobe },
  {
    after: 'desparatelyWantCrown',
    show: globe,
    send: { tivvy: 'sad2', window: 1 },
    about: 'window',
    later: {
      ticks: 10,
      show: 'wind',
      send: { tivvy: 'wind_scared', window: 2 },
      about: 'window',
      play: { wind: 1, curtains: 1, plant1: 1, plant2: 1 },
      loop: { windSND: 'Wind_Frondisel' },
      also: rattle,
    },
  },
  {
    after: 'endShakeEffect',
    cast: { zaveda: 'zaveda' },
    hide: 'wind',
    send: { wind: 0, tivvy: 'sees_spark', zaveda: 'come_in' },
    hush: 'windSND',
  },

  // It is Zaveda. The globe has only two wishes left; the crown is to be danced for.
  { after: 'zavedaCame', send: { zaveda: 'normal' }, hush: landed, asks: 'zaveda' },
  { wish: 'a_zaveda2', tap: 'zaveda', next: 'a_zaveda1', send: { zaveda: 'wat_r_u_doing' } },
  { after: 'whatRUDoing', send: { tivvy: 'want_crown_asked_globe', zaveda: 'look_tivvy5' } },
  {
    after: 'wantCrownSoAskedToGlobe',
    send: { tivvy: 'look_zaveda_scared', zaveda: 'globe_has_2wishes_remaining' },
  },
  { after: 'only2WishesRemaining', send: { tivvy: 'yes', zaveda: 'look_tivvy5' } },
  { after: 'yesINeedCrown', send: { tivvy: 'normal', zaveda: 'normal' }, asks: 'zaveda' },
  {
    wish: 'a_zaveda1',
    tap: 'zaveda',
    next: 'h_baby9',
    send: { zaveda: 'get_ready_for_dance' },
    about: 'bubbleBottle',
    later: { ticks: 22, play: { bottleShines: 1 } },
  },
  {
    after: 'getReadyForDance',
    send: { tivvy: 'clap', zaveda: 'look_tivvy5' },
    ...applause({ send: { tivvy: 'wave', zaveda: 'go_out' } }),
  },
  { after: 'zavedaGoOut', cast: { zaveda: null }, hush: landed, ...tivvyAsks },
];
