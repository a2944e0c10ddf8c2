// What Tivvy does by herself in the globe's room and on her plate in the sky, and what the story hears of it.
import assert from 'node:assert/strict';
import test from 'node:test';
import { joinsPoses, playsBeats, type Seam, watch } from '../../../../../test/diary.ts';

/**
 * The surprise clips ask `currentBaby` for its label when they end, so the game has to hold the
 * watched character. Whatever is in `changes` wins over level 5.
 */
function room(label: string, changes = {}) {
  const seen = watch('Step4', 'baby1', label, { currentLevel: 5, ...changes });
  seen.game.currentBaby = seen.character;
  return seen;
}

/**
 * She is a part inside a part here, so the label is set by hand once the place stands on frame 1.
 * The place's baby7 is not the state of that name. The returned `character` replaces the one from
 * `watch`.
 */
function sky(label: string) {
  const seen = watch('Step4', 'baby1', '', { currentLevel: 5 });
  seen.place.stopAt(1);
  const character = seen.place.part('baby7').part('baby');
  character.stopAt(label);
  seen.game.currentBaby = character;
  return { ...seen, character };
}

// Steps count from one, and a beat runs on into the state it leads to. For look_globe, the next
// clip speaks on its frame 5 and has 128 frames: after 44 steps that gives 50 and 172.
test('each beat in the room plays once, tells the story when it ends, and leads on to the next', () => {
  playsBeats(room, {
    look_poster1: [['65 WatchSound', '95 movedHandOnPoster'], 'move_hand_on_poster'],
    look_poster: [['59 WatchSound', '100 showRandomHint'], 'remember_herself'],
    headPhone: [['112 headPhoneDone']],
    look_butterFlyJar: [['75 actionHDone']],
    musicPlayer_thinking: [['63 actionHDone']],
    think_ribbon: [
      [
        ...['89 Ribbon', '109 RibbonMove', '160 hush RibbonMove'],
        ...['176 hush Ribbon', '176 Ribbon', '214 ribbonDone'],
      ],
      'ribbon',
    ],
    dance_step1: [['96 danceStep1Done']],
    dance_step2: [['39 FootTapping', '118 hush FootTapping', '144 danceStep2Done']],
    dance_step3: [['105 danceStepDone']],
    dance_step4: [['28 Jump', '64 Jump', '89 danceStepDone']],
    look_globe: [['50 ThisMagicalGlobeCanFulfillMyWish', '172 lookGlobeDone'], 'lamp_can_fulfill_wish'],
    drink_juice: [['28 juiceDone']],
    smell: [['5 Smelling', '95 flowersDone'], 'look_flower'],
    no_perfume: [['10 No'], 'normal'],
    think_crown: [['44 FingerClap', '80 actionHDone']],
    look_here_there: [['63 Frasteted', '138 actionHDone'], 'sad1'],
    shake_globe_dialog: [['2 TivvyGrr', '39 DesparateIWantCrown', '105 desparatelyWantCrown']],
    panic: [['4 TivvyScared'], 'look_zaveda_scared'],
    bubble_bottle: [['25 HighLight', '75 surprisedForFloor'], 'surprisingly_look_floor'],
    go_up: [['35 tivvyGoneUp1']],
  });
});

// The surprise takes 52 steps, and the shout that follows is heard at 62, within the same beat.
test('in the sky she shouts for the crown, and her jump ends with the crown won', () => {
  playsBeats(sky, {
    surprised_looking_crown: [['10 Surprise', '62 TivvyShoutCrown', '102 actionHDone'], 'shout_crown'],
    jump: [['18 Jump', '77 Hurray', '116 CrownCollected', '124 crown2Collected'], 'hurray_crown'],
    wow_leaves: [['10 Surprise', '52 wowLeavesDone']],
  });
});

// The crown changes hands between steps 16 and 18. Step 25 is already the next state, whose crown1
// is another part and has to show the same frame 3.
test('there is one crown: it leaves the sky when she has it, and stays in her hand when she cheers', () => {
  const { place, character, pass } = sky('jump');
  const [inSky, inHand] = [place.part('crown'), character.part('baby8').part('crown1')];
  inSky.visible = true;
  pass(16);
  assert.deepEqual([inSky.visible, inHand.frame], [true, 0]);
  pass(2);
  assert.deepEqual([inSky.visible, inHand.frame], [false, 3]);
  pass(7);
  assert.deepEqual([character.label, character.part('baby9').part('crown1').frame], ['hurray_crown', 3]);
});

// Six of these are checked against her normal pose, the other two against the state that follows
// them.
test('she goes from one pose into the next without a jump', () => {
  joinsPoses(room, [
    ...['dance_step1', 'dance_step3', 'dance_step4', 'think_crown', 'very_nice', 'juice_surprised'].map(
      (label): Seam => [label, 205, 'normal'],
    ),
    ['think_ribbon', 78, 'ribbon'],
    ['drink_juice', 27, 'messy_mouth'],
  ]);
});
