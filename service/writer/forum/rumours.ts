/*
 * Supplies gossip about the hero, the user's persona and the topic, and also sets the length of
 * the whole text list. The writer walks over these entries by index and takes at each step the
 * rumour, question, story, theory and review with that index, where there is one. So the first
 * round opens with the street lamp, goes on to the newcomer's question, and ends with the twin and
 * the afternoon review. Polls and house rules are drawn from lists of their own.
 */
import { hero, type Shape } from './shape';

/**
 * Five entries make five rounds. Taking one away would also drop the fifth question, and texts of
 * another kind beyond the fifth are reached only once there is a rumour with the same index. Slots
 * may stand anywhere and more than once, as the replacement covers the whole text: “{hero} can
 * sing?!” becomes “Aria can sing?!”. Only topic, rule, hero, persona and user are known; a slot
 * with another name would appear in the post as written, braces included.
 */
export const RUMOURS: Shape[] = [
  {
    title: 'Was that {hero} last night?',
    body: 'I could swear I saw {hero} under a street lamp, arguing about {topic} with somebody in a very large hat. Who was the hat?',
    comments: [
      hero('It was not an argument. It was a discussion. A loud one.'),
      'You see {hero} everywhere. Last week it was a coat stand.',
      'To be fair, the coat stand had real presence.',
      'Pictures or it did not happen.',
      'I know the hat. The hat has asked for privacy.',
      'Blink twice if the hat is in the room with you.',
      'I heard it from two streets away and I am on the hat’s side.',
      'Some of us were trying to sleep. Who won?',
    ],
  },
  {
    title: 'Somebody keeps leaving flowers for {persona}',
    body: 'Third morning in a row, always before sunrise, never a card. I am not saying I know who. I am saying {hero} has had pollen on one sleeve all week.',
    comments: [
      'The pollen is evidence and I want it on the record.',
      hero('Many people have sleeves. I have no further comment.'),
      'That is the guiltiest sentence I have ever read.',
      'Leave them alone, this is the only nice thing in my week.',
      'What kind of flowers? It matters. There is a whole language.',
      'Daisies. It means either devotion or that daisies were nearby.',
      'So that is where my front garden went.',
      'I will be on the bench at dawn with a flask, who is joining?',
    ],
  },
  {
    title: 'I hear something big is coming',
    body: 'A friend of a friend says that {topic} will not be the same after next week. That is all I was told, and I was told it in a whisper.',
    comments: [
      'Your friend of a friend also promised us a comet.',
      'I saw crates being carried in. One of them was humming.',
      'Humming what? This could be important.',
      hero('I know nothing about it, and it is going to be wonderful.'),
      'If it is a party, I need notice. I have one good shirt.',
      'We know. We are all very fond of the shirt.',
      'Please let it be longer opening hours.',
      'I have decided to be excited now and find out why later.',
    ],
  },
  {
    title: '{hero} can sing?!',
    body: 'I walked past an open window and heard the whole second verse, with feeling. When I clapped, the window closed very slowly.',
    comments: [
      hero('That was the kettle.'),
      'A kettle with a lovely sense of timing, from what I hear.',
      'Mine only knows the one note. I feel cheated.',
      'You should never have clapped. It is like startling a deer.',
      'Talent night is next month. I am just mentioning it.',
      'I have already put the name on the list, in ink.',
      'Nobody knows the second verse by accident.',
      'The slow window is the best part of this story.',
    ],
  },
  {
    title: 'Who is behind the midnight notes?',
    body: 'Little folded notes keep turning up, each with one kind sentence. Mine said “You were right to try.” I have not recovered.',
    comments: [
      'Mine said “Drink some water.” Less poetic, equally true.',
      'The handwriting leans left. Start there.',
      'Half of this forum leans left after midnight.',
      hero('Whoever it is would probably like to stay unknown. I imagine.'),
      'I have not had one yet and I am being very brave about it.',
      'Look under your doormat. Just a feeling.',
      'Let us not solve this one. I like it as it is.',
      'I have started writing them too, so good luck with the investigation.',
    ],
  },
];
