import type { Scene } from './scene';

/** Happen to anybody, of whatever temper, age and century. Whole sentences, like a character's own tales. */
const COMMON_TALES = [
  'I once waited an hour for somebody who was waiting for me just round the corner.',
  'I am always early, and then I hide, so as not to seem eager.',
  'The best advice I ever got was meant for the person behind me.',
  'I once said goodbye to somebody, and then we walked off in the same direction.',
  'I looked everywhere for a thing that I was holding, and two people helped me.',
  'I know a short cut that takes twice as long, and I always take it.',
  'I once laughed at a joke three days late and all alone, and it was worth the wait.',
  'My lucky number has never done anything for me, but we have stayed in touch.',
  'I was once mistaken for somebody important, and I enjoyed it for nearly an hour.',
  'I can keep any secret, and my face can keep none.',
  'I have apologised to a door, and I meant it.',
  'I tried to do nothing at all for ten minutes, and I was done after four.',
  'I once said yes because I had not been listening, and it was one of the best days I ever had.',
  'I remember every song I ever heard, and not one of the reasons why I came into a room.',
  'I once clapped at the wrong moment, and the whole hall joined in.',
  'I have won exactly one quarrel, and I had to say sorry for it afterwards.',
  'Somebody once thanked me for a thing that I had not done, and I have been trying to deserve it since.',
  'I practise difficult talks beforehand, and the other side never keeps to the text.',
  'I once got lost on purpose, and I was found much too soon.',
  'I keep one small stone from every place that I did not want to leave.',
  'I changed my mind in the middle of a sentence once, and finished it out of politeness.',
  'I ask the way even when I know it, since people are at their kindest when they point.',
  'I brought back something that I had borrowed, ten years late, and nobody had missed it.',
  'I learned a poem by heart to impress somebody, and now I am the only one who still knows it.',
  'I hum when I am nervous, and I am told that it is always the same tune.',
  'I once forgot my own birthday, and it was the most restful one so far.',
  'There is a story that I tell only in the dark, and it is not even sad.',
  'I was told to wait for a sign, and I have read a great many signs since.',
  'I wave at people whom I do not know, and by now some of them are friends.',
  'I have talked myself out of a hundred adventures and into two, and those two were enough.',
  'I kept a promise that everybody else had forgotten, and I have rarely been so pleased with myself.',
  'I once won a prize for taking part, and I was the only one who had.',
  'My listening face looks worried, so people stop and ask me what is wrong.',
];

/** Something out of the character's life: its own tales first. */
export const tale = ({ pick, manner }: Scene) => pick('tale', manner.tales, COMMON_TALES);
