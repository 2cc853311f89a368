import { hero, type Shape } from './shape';

/** The first post of a forum. */
export const HOUSE_RULES: Shape[] = [
  {
    title: 'The doors are open',
    body: 'This is {topic}, and you are early enough to choose your own chair. Only one thing was written down in advance: {rule} Everything else we find out by getting it wrong.',
    comments: [
      'Is this chair taken? It has a coat on it.',
      hero('That is my coat. The chair next to it is the better one.'),
      'I have tried both, and that is true.',
      'I brought a plant. Every new place needs a plant.',
      'Who made the banner? It says “Welcomb”, and I would like to keep it.',
      'Then I am very welcomb. Thank you.',
      'Three cheers for {persona}, who has been moving furniture since dawn.',
      'I have already got something wrong. What did we find out?',
    ],
  },
  {
    title: 'House rules, please read',
    body: 'Welcome to {topic}. The sign over the door says: {rule} Beyond that: be kind, mark your spoilers, and put things back where you found them.',
    comments: [
      'Read, understood, and already forgotten in part.',
      'Is there a rule against double posts?',
      'Is there a rule against double posts? Sorry, had to.',
      hero('I am told that several of these were written because of me.'),
      'Thank you, {persona}, for opening this place.',
      'Seconded. It already feels like home, crumbs and all.',
      'Where do I put back an idea that I found here?',
      'Short and fair. I give it a week.',
    ],
  },
  {
    title: 'Before anybody asks',
    body: 'Yes, this is {topic}. Yes, you may stay. The founding papers hold a single line: {rule} Questions go below, and complaints go into the teapot.',
    comments: [
      'My complaint did not fit through the spout.',
      'How long may we stay?',
      'Nobody has ever told me to leave, and I have given them reasons.',
      hero('I signed the papers. I was promised cake.'),
      'There are founding papers? I thought this just happened to us.',
      'It did, and then {persona} wrote it down.',
      'I emptied the teapot. Somebody wants longer evenings.',
      'No questions. I only wanted to be on the first page.',
    ],
  },
  {
    title: 'A few words at the beginning',
    body: 'Everybody who cares about {topic} is in the right room. {persona} asked me to read this out: {rule} I have read it out. My part is done, and I was very nervous.',
    comments: [
      'You did that beautifully. The pause was brave.',
      'It was no pause, I had lost the page.',
      'Nobody noticed. We thought that you were moved.',
      'Could you read it out again? I came late and I am in the doorway.',
      hero('I offered to do the voices. Next time.'),
      'I would pay to hear that.',
      'Now somebody has to write the second post, and it will not be me.',
      'Too late, you have just begun.',
    ],
  },
];

/** Under the user's posts, one thread for each in turn. None of them knows more of the author than the name. */
export const ON_OWN_POSTS: Shape['comments'][] = [
  [
    'I was hoping somebody would bring this up.',
    'I read this twice, and the second time I nodded.',
    'I got as far as three times and made tea.',
    hero('I saw this and came at once. Tell me more.'),
    'There is more to this story, I can feel it.',
    'There always is. Pull up a chair.',
    'Good to see you posting, {persona}.',
    'This is going to be the thread of the week.',
  ],
  [
    hero('You have my full attention, {persona}. That is rare.'),
    'I was only going to look in for a minute.',
    'Nobody has ever managed that here.',
    'I have questions. About eleven of them.',
    'Can we pin this somewhere?',
    'I have printed it, if that helps.',
    'Brave of you to say it out loud.',
    'I shall be quoting this at dinner.',
  ],
  [
    'Well, there goes my quiet afternoon.',
    'Has anybody shown this to {hero} yet?',
    hero('Four people have. I am still thinking about it.'),
    'I started three answers and deleted them all.',
    'I am on your side, {persona}, whichever that is.',
    'Such loyalty, and so little reading.',
    'This explains more than you think.',
    'I would like a second part, with a map.',
  ],
  [
    'First! And I even read it.',
    'I did not have an opinion a minute ago. Now I have two.',
    'Lend me one, I came unprepared.',
    'This is what {topic} was made for.',
    hero('I meant to scroll past, and here I am.'),
    'That is the highest praise you will get, {persona}.',
    'I will sleep on it and come back louder.',
    'Whatever happens next, I was here.',
  ],
];

/** Fit under any post, once its own comments are used up. */
export const REMARKS = [
  'I came for the post and stayed for the comments.',
  'Saving this for a rainy day.',
  'Late as always. What did I miss?',
  'I read this out loud and now the whole bus is involved.',
  'This is why I never get to bed on time.',
  'I have nothing to add, I just like it here.',
  'Somebody should be writing all this down.',
  'I changed my mind twice while scrolling.',
  'Please post an update when there is one.',
  'This thread has everything.',
  'I want to hear what {persona} makes of all this.',
  'My tea went cold and I regret nothing.',
  'Only in {topic} could this happen.',
  'Long-time reader, first comment. Hello!',
];

/** The same, for a comment that answers the one before it. */
export const RETORTS = [
  'You took the words right out of my mouth.',
  'I knew I would find you down here.',
  'You say that in every thread, and you are always right.',
  'Move over, I am sitting with you.',
  'That makes two of us.',
  'I laughed, and I am in a waiting room.',
  'Put that on a mug.',
];

/** Set before a remark when it comes round again. */
export const OPENERS = [
  'Well.',
  'Honestly?',
  'Oh dear.',
  'Ha!',
  'All right.',
  'Listen.',
  'Goodness.',
  'Hm.',
  'For the record:',
  'Not to be dramatic, but:',
];

/** The same, before words of comfort. */
export const QUIET_OPENERS = [
  'Still here.',
  'I came back to say it again.',
  'Once more, because it is true:',
];

/** What a member answers to a comment by the user. */
export const ANSWERS = [
  'I had not looked at it that way, {persona}. Go on.',
  'Finally somebody says it.',
  'I was about to write the same, only worse.',
  'You may be on to something there, {persona}.',
  'I will be thinking about that all evening.',
  'Bold of you, {persona}. I like it.',
  'Now this thread is getting somewhere.',
  'I am not sure I agree, but I want to hear the rest.',
  'You say that as if it were nothing, {persona}.',
  'I read that twice. It holds.',
  'There is more where that came from, I can tell.',
  'I was only passing by, and now I have sat down.',
  'Thank you, {persona}. I had been waiting for somebody to go first.',
  'I would not have dared to write that, and I am glad that you did.',
  'Hm. Now I have to start thinking again from the beginning.',
  'Keep talking, {persona}. Some of us are taking notes.',
];
