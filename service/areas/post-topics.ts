/*
 * Lists ready-made post texts by category and counts how often each is chosen. A choice raises a
 * stored counter under the topic's id, and the list adds that counter to an invented base number,
 * so popular topics rise unless the app asks for 'recent'.
 */
import { getTrendingTopicApi, updateTrendingTopicApi } from '../../src/core/api/post';
import type { Area } from '../area';
import { answer } from '../http/answer';
import { refuse } from '../http/refusal';
import { TOPICS } from '../sample/topics';
import { table } from '../state';
import { numberOf } from '../writer/pick';

/** How often a topic was chosen here, under its id. */
const choices = table<{ count: number }>('topic-choices');

/**
 * Ids come from the position within a category, starting at 1. Reordering the sample texts would
 * move the stored counts to other topics.
 */
const ALL = Object.entries(TOPICS).flatMap(([category, texts]) =>
  texts.map((text, index) => ({ id: `${category}-${index + 1}`, category, text })),
);

/** Ready-made texts for a post. */
export const postTopics: Area = {
  answers: [
    answer(getTrendingTopicApi, ({ category, sort }, { state }) => {
      const items = ALL.filter((topic) => topic.category === category).map(({ id, text }) => {
        // Sample topics come with a past.
        const earlier = 20 + (numberOf(text) % 900);
        return { id, text, talkedCount: earlier + (choices(state).get(id)?.count ?? 0) };
      });
      // Sorting in place is fine here: `filter` and `map` made a new array, so `ALL` keeps its
      // order for 'recent'.
      return { items: sort === 'recent' ? items : items.sort((a, b) => b.talkedCount - a.talkedCount) };
    }),

    answer(updateTrendingTopicApi, ({ topicId }, { state }) => {
      const { id } = ALL.find((topic) => topic.id === topicId) ?? refuse(400, 'There is no such topic.');
      choices(state).set(id, { count: (choices(state).get(id)?.count ?? 0) + 1 });
      return null;
    }),
  ],
};
