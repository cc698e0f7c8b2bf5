/*
 * Keeps the notes and tasks of an account: lists them by pages, adds new ones at the front, and
 * changes, ticks or deletes them by id. Both lists share the same code, and the address says which
 * is meant. Each row remembers when its text last changed, and by that a change which follows too
 * quickly is noted in `crossed`.
 */
import type { Services } from './server.ts';

/** A note, or a to-do. */
export interface Row {
  id: string;
  title: string;
  text: string;
  createdAt: string;
  done?: boolean;
  source?: string;
  kind?: string;
  /** When its words have come. */
  at: number;
}
export type List = 'notes' | 'tasks';

const LONGEST = 2000;
const LONGEST_TITLE = 80;
/** Whoever sends other words so soon after can't have read these. */
const AT_ONCE_MS = 10_000;
/**
 * A group in each pattern, so the name arrives in `parts`. It admits these two names only, which
 * is what makes the casts to `List` hold.
 */
const LISTS = '(notes|tasks)';
const NONE = { status: 404, body: { ok: false } };

export const WORKSPACE: Services = [
  [
    new RegExp(`^GET /v1/workspace/${LISTS}$`),
    ({ account, parts: [list = ''], query }) => {
      const from = Number(query.get('offset') ?? 0);
      const rows = account[list as List].slice(from, from + Number(query.get('limit') ?? 50));
      return { body: { ok: true, data: { [list]: rows } } };
    },
  ],
  [
    new RegExp(`^POST /v1/workspace/${LISTS}$`),
    ({ account, body, headers, once, parts: [list = ''], server }) => {
      const { title, text, createdAt, source, kind } = body;
      if (!text || text.length > LONGEST) return { status: 400, body: { ok: false } };
      // The request id serves as the key. Without one, `once` falls back to the idempotency key.
      const row = once(() => {
        const at = createdAt ?? new Date(server.now()).toISOString();
        const words = { title: asTitle(title), text: text.trim(), source, kind };
        const made: Row = { id: server.nextId('w'), ...words, createdAt: at, at: server.now() };
        if (list === 'tasks') made.done = false;
        account[list as List].unshift(made);
        // A copy, since later changes are written into the row itself. A repeated request is thus
        // answered with the row as it was made.
        return { ...made };
      }, headers['x-request-id']);
      return { body: { ok: true, data: { [list.slice(0, -1)]: row } } };
    },
  ],
  [
    new RegExp(`^(\\w+) /v1/workspace/${LISTS}/([^/]+)(?:/(done|reopen))?$`),
    ({ account, body, parts: [method, list = '', id, tick], server }) => {
      const rows = account[list as List];
      const row = rows.find((one) => one.id === id);
      if (!row) return tick ? { body: { found: false } } : NONE;
      if (tick) {
        row.done = tick === 'done';
        return { body: { found: true, ...(row.done ? { done: true } : { reopened: true }) } };
      }
      if (method === 'DELETE') rows.splice(rows.indexOf(row), 1);
      // A text that was too long from the start may stay as it is.
      else if (body.text.length > LONGEST && body.text !== row.text)
        return { status: 400, body: {} };
      else {
        const { title, text, kind = row.kind } = body;
        // Has to come before the assignment, while the row still has the old text. Words that come
        // 9 seconds after the last ones count as crossed, after 10 they don't.
        if (server.now() - row.at < AT_ONCE_MS) account.crossed.add(row.text);
        // Only another text starts the time anew. A changed title or kind leaves it.
        if (text !== row.text) row.at = server.now();
        Object.assign(row, { title: asTitle(title), text: text.trim(), kind });
      }
      return { body: { ok: true, data: {} } };
    },
  ],
];

/**
 * The first trim keeps leading blanks from using up the 80 characters, the second removes a blank
 * on which the cut may end.
 */
function asTitle(title: string): string {
  return title.trim().slice(0, LONGEST_TITLE).trim();
}
