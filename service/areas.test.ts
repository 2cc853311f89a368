/** @jest-environment ./service/testing/test-environment.js */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import type { Endpoint } from '../src/core/endpoint';
import { serveEachTest, service } from './testing/running-service';

const FOLDER = join(__dirname, '../src/core/api');

const lineOf = ({ method, path }: Pick<Endpoint<never, unknown>, 'method' | 'path'>) => `${method} ${path}`;

serveEachTest();

test('every endpoint of the app has exactly one handler', () => {
  // Endpoints are exported functions that carry a `path`; other exports are dropped.
  // `requireActual` reads the real modules even where a mock exists.
  const declared = readdirSync(FOLDER)
    .filter((file) => !file.includes('.test.'))
    .flatMap((file) => Object.values(jest.requireActual<object>(join(FOLDER, file))))
    .filter((value) => typeof value === 'function' && 'path' in value);
  // Only the declared side loses its duplicates, so a second handler for an endpoint fails the
  // test just as a missing one does.
  expect(service.answers.map(lineOf).sort()).toEqual([...new Set(declared.map(lineOf))].sort());
});
