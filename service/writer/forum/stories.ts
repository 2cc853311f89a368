/*
 * Supplies the stock of ready-made posts for the forum, each a finished scene in the form that
 * Shape lays down. A plain string is a comment by some other member, while hero() wraps one in an
 * object, so that whoever reads the list can tell the character's own words by their type. Slots
 * in braces stay in the text as they are, since nothing is filled in here.
 */
import { hero, type Shape } from './shape';

/**
 * The order of the comments is part of each text. The third and the sixth answer their neighbour
 * above: in the cake story the third, about the saw, replies to the character's slice in second
 * place, so moving either one breaks the joke. Each story has eight comments and exactly one
 * hero() line, which never takes the third or sixth place. Slots stand only in titles and bodies,
 * at least one per story, and the comments do without. The wording around {hero} avoids “he” and
 * “she”, so that it suits any character; keep to that in new stories.
 */
export const STORIES: Shape[] = [
  {
    title: 'I got lost and {hero} walked me home',
    body: 'It was pouring, I had taken the wrong turn twice, and there was {hero}. We took an hour for a ten-minute walk. I now suspect that we were both lost.',
    comments: [
      hero('It was the scenic route. I stand by every puddle.'),
      'This is the sweetest thing I have read all day.',
      'Same, and I spent the day reading a cake menu.',
      'I saw you two pass my window three times.',
      'What did you talk about for a whole hour?',
      'If it was like my walk: everything, and then soup.',
      'Getting lost with the right person counts as a trip.',
      'I am going to stand in the rain and look confused.',
    ],
  },
  {
    title: 'My first day went badly, please laugh',
    body: 'I wanted to make a good impression on everybody from {topic}. I waved back at somebody who was not waving at me, then walked into a cupboard and stayed there out of pride.',
    comments: [
      'How long were you in the cupboard?',
      'That cupboard has sheltered many of us.',
      'I left biscuits on the top shelf for the next person.',
      hero('I saw nothing. You left with great dignity, for what it is worth.'),
      'I was the one waving. I would have waved at you too.',
      'Now kiss. Or at least have lunch.',
      'On my first day I called the person in charge “Mum”.',
      'It only gets better from here, mostly because it has to.',
    ],
  },
  {
    title: 'The night the lights went out',
    body: 'Everything went dark, so we sat on the floor around one candle and {hero} told a story. When the power came back, somebody quietly switched the lights off again.',
    comments: [
      'That was me and I would do it again.',
      hero('I never did get to the ending. Bring another candle.'),
      'I have bought forty. Name the evening.',
      'I missed it because I was looking for a torch. Never be prepared.',
      'Somebody held my hand at the scary part. Who are you?',
      'Sorry, I thought you were my bag.',
      'We should do this once a month, on purpose.',
      'I still think about the bit with the well.',
    ],
  },
  {
    title: 'I tried to bake a cake for {persona}',
    body: 'The recipe said forty minutes. I got talking about {topic}. The result is small, black and, I believe, load-bearing.',
    comments: [
      'Cover it in cream and call it rustic.',
      hero('I had a slice. I would like that counted as bravery.'),
      'You had a slice? With what, a saw?',
      'It is the thought that counts, and the smoke alarm.',
      'May I have it? My table wobbles.',
      'Get in line, I need a doorstop.',
      'Come round on Sunday and we will make one together.',
      'Every good baker has a brick in their past.',
    ],
  },
  {
    title: 'One year here today',
    body: 'A year ago I only meant to ask one question about {topic}. I never got an answer, but I got all of you, which is noisier and better.',
    comments: [
      'Happy anniversary! What was the question?',
      'I am not crying, my screen is just blurry.',
      'Mine too. Must be going round.',
      hero('I remember your first post. You apologised three times in it.'),
      'One year! You are officially furniture now.',
      'The good kind, that everybody wants to sit next to.',
      'Speech! Oh, that was the speech. Another speech!',
      'Here is to the next one, and to never answering the question.',
    ],
  },
];
