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
}
export type List = 'notes' | 'tasks';

const LONGEST = 2000;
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
      const row = once(() => {
        const at = createdAt ?? new Date(server.now()).toISOString();
        const made: Row = { id: server.nextId('w'), title, text, createdAt: at, source, kind };
        if (list === 'tasks') made.done = false;
        account[list as List].unshift(made);
        return { ...made };
      }, headers['x-request-id']);
      return { body: { ok: true, data: { [list.slice(0, -1)]: row } } };
    },
  ],
  [
    new RegExp(`^(\\w+) /v1/workspace/${LISTS}/([^/]+)(?:/(done|reopen))?$`),
    ({ account, body, parts: [method, list = '', id, tick] }) => {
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
      else Object.assign(row, { title: body.title, text: body.text, kind: body.kind ?? row.kind });
      return { body: { ok: true, data: {} } };
    },
  ],
];
