/*
 * Checks what a tap on a card sets off and in which order. The mocks of analytics, chat and
 * navigation all write into one list of steps, so each row compares a whole sequence and not just
 * single calls.
 */
import { openChat } from '@/actions/open-chat';
import { triggerEvent } from '@/core/analytics';
import { openRole } from '@/core/navigation';

import { openCard } from './open-card';

// Jest lifts these calls above the imports, so `open-card` already receives the mocks when it
// loads.
jest.mock('@/actions/open-chat', () => ({ openChat: jest.fn() }));
jest.mock('@/core/analytics', () => ({ triggerEvent: jest.fn() }));
jest.mock('@/core/navigation', () => ({ openRole: jest.fn() }));
jest.mock('@/platform/network');
jest.mock('@/platform/secrets');
jest.mock('@/platform/storage');

const role = { id: 'r1', role_name: 'Juno' };

/**
 * Each call starts a new list and points the mocks at it, so two taps in one test do not mix.
 * `openRole` records its parameters, the others a name.
 */
function tap(id: string, list: Parameters<typeof openCard>[1]) {
  const steps: unknown[] = [];
  jest.mocked(triggerEvent).mockImplementation(async (name) => void steps.push(name));
  jest.mocked(openChat).mockImplementation(() => void steps.push('chat'));
  jest.mocked(openRole).mockImplementation((_id, params) => void steps.push(params));
  openCard({ ...role, id }, { ...list, onCardClick: () => steps.push('host') });
  return steps;
}

test.each([
  [{ source: 'profile-collected', searchType: 'kept' }, ['character_click', 'host', { source: 'kept' }]],
  [
    { source: 'banner', options: { title: 'Fair' } },
    ['character_click', 'host', { source: '', eventName: 'banner_character_chat', bannername: 'Fair' }],
  ],
  [{ source: 'creator' }, ['character_click', 'host', { source: '' }]],
  [{ source: 'similar' }, ['character_click', 'host', 'similar_click']],
  [{ source: 'my-create' }, ['host', 'chat']],
  [{}, ['host', 'chat']],
])('a tap in the list %j', (list, steps) => {
  expect(tap('r1', list)).toEqual(steps);
  // Without an id nothing happens in any of these lists: no event, no callback, no page.
  expect(tap('', list)).toEqual([]);
});
