/**
 * Everything that is said in the game, and the same words for the speech bubbles.
 *
 *   lines.HiBirdie_Frondisel          who speaks, in which mood, in which words; the key is the sound clip's id
 *   bubbleRows('textb', 0)            the rows of text that a phrase book shows on a frame: ['Hi, birdie!']
 *
 * The players are three years old: short sentences, words they know, and a kind tone even in a quarrel. After a change
 * `npm run audio` lets the cast speak the new words.
 */

export type Speaker = 'Tivvy' | 'Zaveda' | 'Zazor' | 'Zir' | 'Duvad' | 'Vir' | 'Bee';

/**
 * The closed list makes a misspelt mood in a line an error when types are checked. Nothing in this
 * module acts on the mood; voice only stores it beside the words. It has nothing to do with
 * audio/moods.ts, where laughs and sobs are scripted without words and without this type.
 */
export type Mood = 'calm' | 'happy' | 'excited' | 'curious' | 'pleading' | 'sad' | 'proud';

/**
 * One spoken line, built by voice below. Its ticks are written by hand and never worked out from
 * the words: 'Hi, birdie!' has 30 ticks, or 1.25 seconds, while 'Who is she?', just as short, has
 * 111, or more than 4.6 seconds. New words therefore leave the old length standing until somebody
 * changes that number too.
 */
export interface Line {
  /**
   * Comes from the function that wrote the line, not from the key. ThanxDuvad_Frondisel, for one,
   * is said by Duvad, and MiasChallenge_Frondisel by Vir.
   */
  speaker: Speaker;
  mood: Mood;
  /** How long the bubble (or, without one, the speaker's pose) lasts from the first sound on, 24 ticks a second. */
  ticks: number;
  /** The words as the bubble breaks them into rows, top row first. */
  rows: readonly string[];
}

/**
 * Takes the speaker first and hands back a function for the rest, so that an entry in lines reads
 * like a script. The words break only at a bar with one space on either side: 'Every time, | it is
 * the same | cartoon!' gives three rows without stray spaces. Nothing is trimmed, so a bar that
 * lacks a space stays in the text, and a second space ends up in a row. Words without a bar make a
 * single row.
 */
const voice =
  (speaker: Speaker) =>
  (mood: Mood, ticks: number, words: string): Line => ({ speaker, mood, ticks, rows: words.split(' | ') });

/**
 * One function for each member of Speaker, under the same name. A new speaker needs both: the name
 * in the union, or voice will not accept it, and a constant here, so that lines can use it.
 */
const Tivvy = voice('Tivvy');
const Zaveda = voice('Zaveda');
const Zazor = voice('Zazor');
const Zir = voice('Zir');
const Duvad = voice('Duvad');
const Vir = voice('Vir');
const Bee = voice('Bee');

/**
 * Has no type annotation on purpose of its keys: as a Record<string, Line> it would reduce LineId
 * to any string, and a misspelt id in phraseBooks would pass the type check. The keys reach
 * further than the bubbles. mannerOf in audio/manners.ts looks an id up here and gives it the part
 * 'voice' if it is found, 'noise' if not, unless its own table says otherwise. Words may change
 * freely under a key, but a renamed key is another sound to everything that asks for it.
 */
export const lines = {
  // In the bedroom
  EveryTimeSameCartoon_Frondisel: Tivvy('sad', 64, 'Every time, | it is the same | cartoon!'),
  ThisStepIKnowWell_Frondisel: Tivvy('happy', 61, 'I know | this step! | I know it well!'),
  SuchALovelyDreamItWas_Frondisel: Tivvy('happy', 105, 'That was | such a | lovely dream!'),

  // In the sky
  HiBirdie_Frondisel: Tivvy('happy', 30, 'Hi, birdie!'),
  LetsCollectCrown_Frondisel: Tivvy('happy', 76, "Come on, | let's go and get | the crown!"),
  ThereIsOneCrown_Frondisel: Tivvy('excited', 57, 'Oh, look! | There is a crown!'),
  WeHaveToCollectCrown_Frondisel: Tivvy('excited', 58, 'We have to catch | that crown!'),
  IHaveToJustCollect2Crowns_Frondisel: Tivvy('happy', 80, 'Now I need just | two more crowns!'),
  SmthngIsThereLetsGo_Frondisel: Tivvy('curious', 97, "Something is | over there. | Let's go and see!"),
  WhoIsShe_Frondisel: Zaveda('curious', 111, 'Who is she?'),

  // In the fairy garden
  WowBeautifulFlowers_Frondisel: Tivvy('excited', 66, 'Wow! What | beautiful flowers!'),
  HelloWelcomeToFairyLand_Frondisel: Zaveda('happy', 84, 'Hello! Welcome | to Fairyland!'),
  LetsgetThisCrown_Frondisel: Tivvy('excited', 63, "Let's get | this crown!"),
  SadlyIWantCrown_Frondisel: Tivvy('sad', 60, 'Oh, I want that | crown so much.'),
  PlayingGameWant3Crowns_Frondisel: Tivvy('calm', 90, 'I am playing | a game. I need | three crowns!'),
  HelpToGetCrown_Frondisel: Tivvy('pleading', 83, 'Will you help me | to get this crown, | please?'),
  SorryYouCantGetSheIsNotAlive_Frondisel: Zaveda('sad', 83, "I am sorry, | you can't have it. | She is not awake."),
  WhatHappenedToHer_Frondisel: Tivvy('sad', 74, 'What happened | to her?'),
  FairyLostCompitionBecameIce_Frondisel: Zaveda('sad', 83, 'This fairy lost | a dance contest | and turned to ice.'),
  IceFairySpelledMagicOnHer_Frondisel: Zaveda('sad', 80, 'The Ice Fairy | put a spell | on her.'),
  SomeoneHasToDefeatThenFairyWillBeAlive_Frondisel: Zaveda(
    'calm',
    127,
    'Someone has to win | against the Ice Fairy. | Then this fairy | will wake up again.',
  ),
  MiasChallenge_Frondisel: Vir('proud', 65, 'Who can dance | better than me?'),
  IWillDefeatHerFairyAlive_Frondisel: Tivvy('proud', 52, 'I will win, and | wake the fairy up!'),
  YouDoPracticeHere_Frondisel: Zaveda(
    'happy',
    109,
    'This is the fairy house. | Here you can practise | and have a rest.',
  ),

  // In the room of the magic globe
  IAmThirstyINeedSmthngToDrink_Frondisel: Tivvy('sad', 80, 'I am thirsty. | I need something | to drink.'),
  ThisMagicalGlobeCanFulfillMyWish_Frondisel: Tivvy('excited', 111, 'This magic globe | can make my wish | come true!'),
  IWantBeautilBalletDress_Frondisel: Tivvy('happy', 72, 'I wish for | a beautiful | ballet dress!'),
  IWantCrown_Frondisel: Tivvy('happy', 48, 'I wish for | a crown!'),
  DesparateIWantCrown_Frondisel: Tivvy('pleading', 63, 'Please, please! | I really want | that crown!'),
  WhatAreYouDoing_Frondisel: Zaveda('curious', 62, 'What are | you doing?'),
  WantedCrownAskedGlobe_Frondisel: Tivvy('calm', 61, 'I want a crown, | so I asked | the globe.'),
  GlobeHasOnly2WishesRemaing_Frondisel: Zaveda('calm', 84, 'The globe | has only two | wishes left.'),
  YesINeedCrown_Frondisel: Tivvy('happy', 31, 'Yes, the crown!'),
  GetReadyForDance_Frondisel: Zaveda('happy', 80, 'Get ready to | dance! A crown | is on the way!'),
  No_Frondisel: Tivvy('calm', 48, 'No, no, no!'),
  Appreciate_Frondisel: Tivvy('happy', 63, 'Ooh, how lovely!'),
  Superb_Frondisel: Tivvy('excited', 37, 'Superb!'),
  Perfect_Frondisel: Tivvy('happy', 36, 'Perfect!'),
  TivvyShoutCrown_Frondisel: Tivvy('excited', 40, 'Crown!'),

  // On the garden stage and in the make-up room
  RescueMe_Frondisel: Bee('pleading', 66, 'Help! | Please | rescue | me!'),
  Wait_Frondisel: Tivvy('excited', 44, 'Wait, wait!'),
  Beautiful_Frondisel: Tivvy('excited', 49, 'Oh! You are | so beautiful!'),
  ThanxToRescueIMGardenFairy_Frondisel: Zazor('happy', 57, 'Thank you for | saving me! I am | the Garden Fairy.'),
  HiIAmTivvyHereToDefeatFairy_Frondisel: Tivvy('happy', 95, 'Hi, I am Tivvy! | I will win against | the Ice Fairy!'),
  AllTheBest_Frondisel: Zazor('excited', 51, 'All the best!'),
  AnotherSurpriseInBuds_Frondisel: Zazor('happy', 79, 'There is | another | surprise for | you in the | flower buds!'),
  IWlGoAndComeInSmtym_Frondisel: Zazor('calm', 57, 'I must | go now. | See you | soon!'),
  BeautifulHairStyleCrownForYou_Frondisel: Zazor('happy', 57, 'What lovely | hair! A crown | for you!'),
  CanYouShoeMeAnyDance_Frondisel: Zazor('curious', 57, 'Can you | show me | a dance?'),
  Sure_Frondisel: Tivvy('happy', 28, 'Sure!'),
  Bravo_Frondisel: Zazor('excited', 48, 'Bravo!'),
  SurpriseForYouInFlowers_Frondisel: Zazor('happy', 61, 'There is | a surprise | for you in | the flowers!'),
  PleaseClickOnFlower_Frondisel: Tivvy('happy', 39, 'Please tap | a flower!'),
  ThanxForMakeup_Frondisel: Tivvy('happy', 40, 'Thank you | for my | make-up!'),
  URReadyForDanceShow_Frondisel: Zazor('happy', 52, 'You are | ready for | the dance | show!'),

  // In the frozen garden
  IAmNatureSpirit_Frondisel: Zaveda('happy', 76, 'I am the spirit | of nature.'),
  IAmGardenFairy_Frondisel: Zazor('happy', 57, 'I am the | Garden Fairy!'),
  IAmRainbowFairy_Frondisel: Zir('happy', 52, 'I am the | Rainbow Fairy!'),
  UHvChallengedMe_Frondisel: Vir('proud', 79, 'So, you want | to dance | against me?'),
  Yes_Frondisel: Tivvy('proud', 24, 'Yes!'),
  OkLetsBegin_Frondisel: Vir('proud', 64, "OK then, | let's begin!"),
  NeverDoThisAgn_Frondisel: Tivvy('calm', 66, 'Please never | turn anyone | to ice again.'),
  SorryBalletDancer_Frondisel: Vir('sad', 51, 'I am sorry, | ballet dancer.'),
  ItsOkDuvad_Frondisel: Duvad('calm', 34, "It's OK."),
  GoodGiveMeHifi_Frondisel: Tivvy('happy', 70, 'Good! Now | give me a | high five!'),
  TivvyDefeatedIceFairy_Frondisel: Zir('excited', 72, 'Tivvy has won | against | the Ice Fairy!'),
  ThanxDuvad_Frondisel: Duvad('happy', 36, 'Thank you!'),
  ThisCrownIsForYou_Frondisel: Duvad('happy', 48, 'This crown | is for you.'),
  IWonCrown_Frondisel: Tivvy('excited', 49, 'I did it! | I won the crown!'),
  ByeTCVir_Frondisel: Vir('calm', 36, 'Bye, take care!'),
  Bye_Frondisel: Tivvy('happy', 19, 'Bye!'),

  // Everywhere
  Wow_Frondisel: Tivvy('excited', 21, 'Wow!'),
  Hurray_Frondisel: Tivvy('excited', 18, 'Hurray!'),
  Ok_Frondisel: Tivvy('happy', 21, 'OK!'),
  ThanxSound_Frondisel: Tivvy('happy', 21, 'Thank you!'),
};

/**
 * The exact keys of lines, so this type grows with each new entry. SoundId in audio/manners.ts
 * takes it in as well, which lets a line have manners before recorded.json knows its clip.
 */
export type LineId = keyof typeof lines;

/** Rows of their own stand where no clip is spoken, or where one clip goes with differing words. */
type Bubble = LineId | readonly string[];

/**
 * Shared by two phrase books: Tivvy's spreads these frames in among her own, her double's is this
 * very object. A change here shows in both. In Tivvy's book the spread comes first, so an entry of
 * her own with the same number would win; at present she has none for 0, 1 or 22 to 25.
 */
const skyBubbles: Record<number, Bubble> = {
  0: 'HiBirdie_Frondisel',
  1: 'IHaveToJustCollect2Crowns_Frondisel',
  22: 'LetsCollectCrown_Frondisel',
  23: 'ThereIsOneCrown_Frondisel',
  24: 'WeHaveToCollectCrown_Frondisel',
  25: 'SmthngIsThereLetsGo_Frondisel',
};

/** The phrase books by their speakers. Some scenes have one of their own. */
export const bookOf = {
  tivvy: 'textb',
  tivvysDouble: 'textb_1',
  tivvyInBed: 'textbpp',
  tivvyAmongFlowers: 'textbnewww',
  tivvyShouts: 'textbppp',
  tivvyAnswers: 'textbpppp',
  zaveda: 'textbcopy',
  zavedaInTheSky: 'textbcopy12365',
  bee: 'textbcopy2',
  zazor: 'textbcopy3',
  zir: 'textbcopy4',
  vir: 'textbcopy5',
  duvad: 'textbcopy6',
};

/** What the phrase books show, by symbol and frame. A frame that is missing here shows no words. */
export const phraseBooks: Record<string, Record<number, Bubble>> = {
  [bookOf.tivvy]: {
    ...skyBubbles,
    2: 'SadlyIWantCrown_Frondisel',
    3: 'ThanxSound_Frondisel',
    4: 'PlayingGameWant3Crowns_Frondisel',
    5: 'HelpToGetCrown_Frondisel',
    6: 'WhatHappenedToHer_Frondisel',
    7: 'IWillDefeatHerFairyAlive_Frondisel',
    8: 'IAmThirstyINeedSmthngToDrink_Frondisel',
    9: 'IWantBeautilBalletDress_Frondisel',
    10: 'IWantCrown_Frondisel',
    11: 'ThisMagicalGlobeCanFulfillMyWish_Frondisel',
    12: 'YesINeedCrown_Frondisel',
    13: 'Wait_Frondisel',
    14: 'HiIAmTivvyHereToDefeatFairy_Frondisel',
    15: 'Yes_Frondisel',
    16: ['Welcome!'],
    17: ['Follow me!'],
    18: 'IWonCrown_Frondisel',
    19: 'SuchALovelyDreamItWas_Frondisel',
    21: 'Ok_Frondisel',
    26: 'NeverDoThisAgn_Frondisel',
    27: 'DesparateIWantCrown_Frondisel',
    28: 'WantedCrownAskedGlobe_Frondisel',
  },
  [bookOf.tivvysDouble]: skyBubbles,
  [bookOf.tivvyInBed]: { 0: 'EveryTimeSameCartoon_Frondisel', 1: 'ThisStepIKnowWell_Frondisel' },
  [bookOf.tivvyAmongFlowers]: { 0: 'WowBeautifulFlowers_Frondisel', 1: 'LetsgetThisCrown_Frondisel' },
  [bookOf.tivvyShouts]: { 0: 'TivvyShoutCrown_Frondisel' },
  [bookOf.tivvyAnswers]: {
    0: 'Sure_Frondisel',
    1: 'PleaseClickOnFlower_Frondisel',
    2: 'ThanxForMakeup_Frondisel',
    3: 'Beautiful_Frondisel',
    4: 'ThanxSound_Frondisel',
    5: 'Ok_Frondisel',
    6: 'GoodGiveMeHifi_Frondisel',
  },
  [bookOf.zaveda]: {
    0: 'HelloWelcomeToFairyLand_Frondisel',
    1: 'SorryYouCantGetSheIsNotAlive_Frondisel',
    2: 'FairyLostCompitionBecameIce_Frondisel',
    3: 'IceFairySpelledMagicOnHer_Frondisel',
    4: 'YouDoPracticeHere_Frondisel',
    5: 'WhatAreYouDoing_Frondisel',
    6: 'GlobeHasOnly2WishesRemaing_Frondisel',
    7: 'GetReadyForDance_Frondisel',
    8: 'IAmNatureSpirit_Frondisel',
    9: 'SomeoneHasToDefeatThenFairyWillBeAlive_Frondisel',
    10: ['Hello! There is', 'so much to see!'],
  },
  [bookOf.zavedaInTheSky]: { 11: 'WhoIsShe_Frondisel' },
  [bookOf.bee]: { 0: 'RescueMe_Frondisel' },
  [bookOf.zazor]: {
    0: 'ThanxToRescueIMGardenFairy_Frondisel',
    1: 'AllTheBest_Frondisel',
    2: 'IWlGoAndComeInSmtym_Frondisel',
    3: 'BeautifulHairStyleCrownForYou_Frondisel',
    4: 'CanYouShoeMeAnyDance_Frondisel',
    5: 'AnotherSurpriseInBuds_Frondisel',
    6: 'URReadyForDanceShow_Frondisel',
    7: 'IAmGardenFairy_Frondisel',
    8: 'SurpriseForYouInFlowers_Frondisel',
    12: 'Bravo_Frondisel',
  },
  [bookOf.zir]: { 0: 'IAmRainbowFairy_Frondisel', 1: 'TivvyDefeatedIceFairy_Frondisel' },
  [bookOf.vir]: {
    0: 'UHvChallengedMe_Frondisel',
    1: 'OkLetsBegin_Frondisel',
    3: 'SorryBalletDancer_Frondisel',
    4: 'ByeTCVir_Frondisel',
    5: 'SorryBalletDancer_Frondisel',
  },
  [bookOf.duvad]: { 0: 'ThanxDuvad_Frondisel', 1: 'ThisCrownIsForYou_Frondisel', 2: 'ItsOkDuvad_Frondisel' },
};

/** The rows of text in a phrase book's bubble; none on a frame without words. */
export function bubbleRows(book: string, frame: number): readonly string[] {
  // An unknown book and a frame without an entry end alike, in an empty list and without an error.
  // Frame 20 of 'textb' is such a gap between 19 and 21. A caller cannot tell from the result
  // which of the two it was, so a mistyped book name shows up only as a bubble without words.
  const bubble = phraseBooks[book]?.[frame] ?? [];
  // Rows written straight into a book are finished, and so is the empty list from above. They have
  // to leave before the lookup, because `in` would turn ['Welcome!'] into the key 'Welcome!', find
  // no such line and throw. The caller gets the table's own array, not a copy, hence the readonly
  // return type.
  if (typeof bubble !== 'string') return bubble;
  // The types already demand a known id, but they are gone at run time. This check then names the
  // wrong id and the table that holds it, where reading rows from undefined would only give a
  // vague TypeError.
  if (!(bubble in lines)) throw new Error(`there is no line named ${bubble}: phraseBooks, in audio/lines.ts, has it`);
  // Frame 22 of 'textb' leads to LetsCollectCrown_Frondisel and so to "Come on,", "let's go and
  // get" and "the crown!". Frames that share an id, such as 3 and 5 in Vir's book, get the same
  // array.
  return lines[bubble].rows;
}
