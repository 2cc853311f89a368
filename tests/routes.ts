import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Route {
  address: string;
  pageName?: string;
}

/** Every route file of the app with its address; `ids` fill the parameters, such as `roleId`. */
export function routes(ids: Record<string, string>, folder = 'src/app', path = ''): Route[] {
  return readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const name = entry.name.replace(/\.tsx$/, '');
    if (entry.isDirectory()) return routes(ids, join(folder, name), `${path}/${name}`);
    if (/^[_+]/.test(name)) return [];
    const segment = name === 'index' ? '' : `/${name.replace(/^\[(.*)\]$/, (_, id: string) => ids[id] ?? id)}`;
    const pageName = /pageName="(\w+)"/.exec(readFileSync(join(folder, entry.name), 'utf8'))?.[1];
    return [{ address: `${path}${segment}` || '/', pageName }];
  });
}
