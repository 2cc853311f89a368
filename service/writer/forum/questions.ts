/*
 * Supplies the posts in which a member asks the forum something, together with the replies. Title,
 * body and thread are drawn as one unit, so a reply may lean on details of its own post: “Page
 * twelve is beautiful” is only funny because the body begs the finder to stop at page eleven.
 * Whoever changes a body has to read its thread as well. Nothing is computed here; the slots stay
 * in the text until writePost and writeComment fill them.
 */
import { hero, type Shape } from './shape';

export const QUESTIONS: Shape[] = [
  {
    title: 'New here. What do I need to know?',
    body: 'I found {topic} by accident at two in the morning and have read everything twice. What does everybody know that nobody writes down?',
    comments: [
      'Never ask about the teapot. You will be told when you are ready.',
      hero('Welcome. Whatever you have heard about me, wait for my version.'),
      'Your version is always longer and somehow worse.',
      'Read the old threads with a snack. They are a journey.',
      'Say hello to {persona}, who keeps the lights on here.',
      'And who has seen every one of us at our silliest.',
      'I was new last week. Now I have opinions and an archenemy.',
      'Nobody here knows what they are doing. It is very freeing.',
    ],
  },
  {
    title: 'What do you give {hero} as a present?',
    body: 'I owe {hero} a favour and I want to do it properly. My budget is small and my fear of getting it wrong is large.',
    comments: [
      'Something handmade. Crooked is fine, crooked shows effort.',
      hero('I can read this, you know. But do go on.'),
      'Close your eyes, this thread is a surprise.',
      'Food. It has never once been the wrong answer.',
      'I gave a potted plant last year. It has a name now.',
      'It has a better social life than I do.',
      'Write a real letter. People keep those for decades.',
      'Whatever it is, do not wrap it the night before. Learn from me.',
    ],
  },
  {
    title: 'How do I explain this place to my family?',
    body: 'At dinner I was asked what I keep smiling about. I said {topic} and then talked for forty minutes. Nobody has asked me anything since.',
    comments: [
      'I tell mine it is a book club. It is nearly true.',
      'I made slides. Do not make slides.',
      'How many slides? I need a number.',
      hero('Bring them along. I am told I make a memorable first impression.'),
      'My grandmother joined to check on me and now posts more than I do.',
      'Tell her the soup recipe changed my life.',
      'Forty minutes is the short version, well done.',
      'Some things cannot be explained, only caught, like a cold.',
    ],
  },
  {
    title: 'Has anybody ever won an argument with {hero}?',
    body: 'I came with three good points and a source. I left agreeing with everything and carrying somebody else’s bags. What happened?',
    comments: [
      hero('You made your points very nicely. They were simply wrong.'),
      'I won once. Then I woke up.',
      'Even in my dreams it ends in a draw.',
      'The trick is to agree straight away. It causes total confusion.',
      'I hear {persona} managed it with a single raised eyebrow.',
      'I was there. You could have heard a pin drop.',
      'It is the pause before the answer. It gets me every time.',
      'Did you at least get a tip for the bags?',
    ],
  },
  {
    title: 'Lost: one green notebook',
    body: 'It holds all my notes on {topic} and one poem that must never be read. If you find it, stop at page eleven.',
    comments: [
      'Found it. Page twelve is beautiful and you should tell them.',
      'Have you looked in the last place you were happy?',
      'That is the bakery, and it is the first place I would look too.',
      hero('I may have seen it. I may have corrected two commas.'),
      'Put up posters with a sad drawing. It worked for my umbrella.',
      'Your umbrella came back because it was in your other hand.',
      'Now all I want in life is to read the poem.',
      'This is why I keep my notes in a code that even I cannot read.',
    ],
  },
];
