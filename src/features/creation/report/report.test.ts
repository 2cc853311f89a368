/*
 * Checks the pure helpers behind the report: texts turned into distances on the radar, ranked
 * characters placed on the podium, and changes of a metric written out.
 */
import { formatTop3Roles, metricsOf } from './metrics';
import { CENTRE, RADIUS, valuePoints } from './radar';

test.each([
  ['0%', 0],
  ['50%', 0.495],
  ['100%', 0.99],
  ['150%', 0.99],
  ['-5%', 0],
  ['%', 0],
  ['0.3', 0.297],
])('"%s" lies %d radii up the first axis', (value, radii) => {
  // Axis 0 points up, so y is the centre minus the distance: "50%" gives 0.5 × 0.99 = 0.495 radii.
  expect(valuePoints([value, '', ''])[0]!.y).toBeCloseTo(CENTRE - radii * RADIUS);
});

test.each([
  ['', '---'],
  ['a', '-a-'],
  ['ab', 'ba-'],
  ['abcd', 'bac'],
])('"%s" stand on the podium as "%s"', (best, podium) => {
  const roles = [...best].map((role_id) => ({ role_id, role_name: '', role_avatar_full: '' }));
  expect(formatTop3Roles(roles).map(({ role }) => role.role_id || '-')).toEqual([...podium]);
});

test('only a count that came as "0" gets a plus', () => {
  const metrics = metricsOf({ favourite_inc_str: '0', follower_inc_str: '+4' });
  expect(metrics.slice(0, 3).map(({ delta }) => delta)).toEqual(['+0', '+4', '0']);
});
