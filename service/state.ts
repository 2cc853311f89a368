import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

type Rows = Map<string, unknown>;

const RETRY_MS = 2000;

/**
 * Everything that the service remembers: tables of plain records, found by their id.
 * Kept in one file between runs; without a file it lives as long as the service.
 */
export class State {
  private tables = new Map<string, Rows>();
  private pending?: NodeJS.Timeout;
  /** What was wrong with the last write: it is said once, not at every try. */
  private problem = '';

  constructor(
    private file = '',
    private say: (line: string) => void = () => {},
  ) {
    if (file) this.load();
  }

  rows(table: string): Rows {
    let rows = this.tables.get(table);
    if (!rows) this.tables.set(table, (rows = new Map()));
    return rows;
  }

  tableNames = () => [...this.tables.keys()];

  /** "table/key" of every row that holds this text anywhere, however deep. Reads everything: not for common calls. */
  rowsWith(text: string): string[] {
    const stored = JSON.stringify(text).slice(1, -1);
    return [...this.tables].flatMap(([name, rows]) =>
      [...rows].filter((entry) => JSON.stringify(entry).includes(stored)).map(([key]) => `${name}/${key}`),
    );
  }

  clear() {
    this.tables.clear();
    this.changed();
  }

  /**
   * Cascading delete for a user or a conversation: in every table, the row under its id and the rows that name it,
   * in `field` or else in any.
   */
  forget(id: string, field?: 'convId') {
    const names = (row: Record<string, unknown>) =>
      field ? row[field] === id : Object.values(row).includes(id);
    for (const rows of this.tables.values())
      for (const [key, row] of rows)
        if (key === id || names(row as Record<string, unknown>)) rows.delete(key);
    this.changed();
  }

  /** Called after every answered call; work that runs by itself says so too. Many changes make one write. */
  changed() {
    if (this.file) this.pending ??= setTimeout(this.save, 300);
  }

  /** Written whole under another name first: a stop half-way leaves the old file as it was. */
  save = () => {
    if (!this.file) return;
    clearTimeout(this.pending);
    this.pending = undefined;
    let problem = '';
    // Row by row: one that cannot be written is left out, and keeps no other from the disk.
    const textOf = (row: [string, unknown]) => {
      try {
        return JSON.stringify(row);
      } catch (error) {
        problem = `The record ${row[0]} cannot be kept. ${String(error)}`;
        return [];
      }
    };
    try {
      const tables = [...this.tables].map(
        ([name, rows]) => `["${name}",[${[...rows].flatMap(textOf).join()}]]`,
      );
      mkdirSync(dirname(this.file), { recursive: true });
      writeFileSync(`${this.file}.new`, `[${tables.join()}]`);
      renameSync(`${this.file}.new`, this.file);
    } catch (error) {
      problem = `${this.file} could not be written; trying again. ${String(error)}`;
      this.pending = setTimeout(this.save, RETRY_MS).unref();
    }
    if (problem && problem !== this.problem) this.say(problem);
    this.problem = problem;
  };

  private load() {
    try {
      const tables = JSON.parse(readFileSync(this.file, 'utf8')) as [string, [string, unknown][]][];
      this.tables = new Map(tables.map(([name, rows]) => [name, new Map(rows)]));
    } catch (problem) {
      if ((problem as NodeJS.ErrnoException).code === 'ENOENT') return;
      renameSync(this.file, `${this.file}.broken`);
      this.say(`${this.file} could not be read. It is kept as ${this.file}.broken; starting afresh.`);
    }
  }
}

/**
 * Declares a table where its records are understood: `export const users = table<User>('users')`,
 * then `users(state).get(id)`. Rows are changed in place. A row that holds a user's id is deleted with that user,
 * one with a `convId` with that conversation.
 */
export const table =
  <Row>(name: string) =>
  (state: State) =>
    state.rows(name) as Map<string, Row>;
