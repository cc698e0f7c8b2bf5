/*
 * Holds a desk of notes and tasks for each account, and one common map of uploaded files. Requests
 * come in through `asUser` or `asUserOnce`, `deskOf` finds the desk of the account, and `readRow`
 * checks and fills in what was sent before anything is stored. Notes and tasks share their routes
 * for changing and deleting, but have their own for listing and adding. Everything lives in
 * memory, as long as the service does.
 */
import { type Context, Hono } from 'hono';
import type { Account } from '../accounts.ts';
import { asUser, asUserOnce, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

interface Row {
  id: string;
  title: string;
  text: string;
  createdAt: string;
}

interface Note extends Row {
  source: string;
  kind?: string;
  assetRefs?: string[];
}

interface Task extends Row {
  done: boolean;
}

/** The newest first. */
interface Desk {
  notes: Note[];
  tasks: Task[];
}

interface Asset {
  userId: string;
  name: string;
  mime: string;
  bytes: ArrayBuffer;
}

/**
 * Measured with `length`, that is in UTF-16 units. The refusals below spell the number out and
 * must change with it.
 */
const LONGEST_TEXT = 2000;
const MOST_BYTES = 8 * 1024 * 1024;

/** An account's notes, to-dos and the files that belong to them. A test lays out Ana's: `workspace: { notes, tasks }`. */
export function workspace(platform: Platform): Hono {
  const service = new Hono();
  // Steering replaces the lists inside this object, so handlers must go through `deskOf` each time
  // and not hold on to a list.
  const anas = platform.wishes<Desk>('workspace', { notes: [], tasks: [] });
  const others = new Map<string, Desk>();
  const assets = new Map<string, Asset>();
  // One counter for notes, tasks and files: a first note is `wn_1001`, a task after it `wt_2002`,
  // a file after that `ast_3003`.
  let made = 0;

  function deskOf({ id, username }: Account): Desk {
    if (username === 'ana') return anas;
    const desk = others.get(id) ?? { notes: [], tasks: [] };
    // Stored even while empty, or what a route adds to a new desk would be lost.
    others.set(id, desk);
    return desk;
  }

  /** Null for what is no note or to-do. Other apps have written longer texts, which may stay. */
  async function readRow(context: Context, held = '') {
    const { text, content, title, kind, source, createdAt, assetRefs } = await readBody(context);
    const words = asText(text) ?? asText(content);
    // `held` is the text the row has now. A row with 2,500 characters can get a new title if its
    // text is sent along unchanged, but no other text of that length.
    if (!words || (words.length > LONGEST_TEXT && words !== held)) return null;
    return {
      title: asText(title) ?? words.slice(0, 80),
      text: words,
      kind: asText(kind),
      source: asText(source) ?? 'today',
      createdAt: asText(createdAt) ?? new Date().toISOString(),
      assetRefs: Array.isArray(assetRefs) ? assetRefs.map(String) : undefined,
    };
  }

  const pageOf = <T>(context: Context, rows: T[]): T[] => {
    // A parameter left out must stay undefined for the defaults to apply, as `Number(undefined)`
    // would be NaN. `offset=50&limit=25` gives the rows 50 to 74.
    const [offset = 0, limit = 50] = ['offset', 'limit'].map((name) => {
      const asked = context.req.query(name);
      return asked === undefined ? undefined : Number(asked);
    });
    return rows.slice(offset, offset + limit);
  };

  for (const list of ['notes', 'tasks'] as const) {
    const path = `/v1/workspace/${list}`;

    service.put(
      `${path}/:id`,
      asUser(platform, async (account, context) => {
        const row = deskOf(account)[list].find(({ id }) => id === context.req.param('id'));
        if (!row) return refuse(context, 404, 'It is gone');
        const changes = await readRow(context, row.text);
        if (!changes) return refuse(context, 400, 'A text of at most 2,000 characters is needed');
        // The row keeps its id, source and creation time. Without a title in the request, the
        // first 80 characters of the text become the title.
        const { title, text, kind } = changes;
        // For a task, or without a `kind`, the last argument is false or undefined, which
        // `Object.assign` passes over.
        Object.assign(row, { title, text }, list === 'notes' && kind && { kind });
        return list === 'notes' ? found(context, { note: row }) : context.json({ task: row });
      }),
    );

    service.delete(
      `${path}/:id`,
      asUser(platform, (account, context) => {
        const desk = deskOf(account);
        const place = desk[list].findIndex(({ id }) => id === context.req.param('id'));
        if (place < 0) return refuse(context, 404, 'It is gone');
        desk[list].splice(place, 1);
        return found(context, {});
      }),
    );
  }

  service.get(
    '/v1/workspace/notes',
    asUser(platform, (account, context) =>
      found(context, { notes: pageOf(context, deskOf(account).notes) }),
    ),
  );

  service.post(
    '/v1/workspace/notes',
    asUserOnce(platform, 'x-request-id', async (account, context) => {
      const row = await readRow(context);
      if (!row) return refuse(context, 400, 'A text of at most 2,000 characters is needed');
      // Nothing is awaited between taking the number and adding the note, so the list stays in the
      // order of the ids.
      const note = { id: `wn_${1001 + made++}`, ...row };
      deskOf(account).notes.unshift(note);
      return found(context, { note });
    }),
  );

  service.get(
    '/v1/workspace/tasks',
    asUser(platform, (account, context) =>
      context.json({ tasks: pageOf(context, deskOf(account).tasks) }),
    ),
  );

  service.post(
    '/v1/workspace/tasks',
    asUserOnce(platform, 'x-request-id', async (account, context) => {
      const row = await readRow(context);
      if (!row) return refuse(context, 400, 'A text of at most 2,000 characters is needed');
      // The rest of what `readRow` returns belongs to notes and is left out of a task.
      const { title, text, createdAt } = row;
      const task = { id: `wt_${2001 + made++}`, title, text, done: false, createdAt };
      deskOf(account).tasks.unshift(task);
      return context.json({ task });
    }),
  );

  for (const [action, done] of [
    ['done', true],
    ['reopen', false],
  ] as const) {
    service.post(
      `/v1/workspace/tasks/:id/${action}`,
      asUser(platform, (account, context) => {
        const task = deskOf(account).tasks.find(({ id }) => id === context.req.param('id'));
        // A missing task is an ordinary answer here, while changing or deleting one gives a 404.
        if (!task) return context.json({ found: false });
        // Sets the state and does not toggle it, so a repeated request ends in the same state.
        task.done = done;
        return context.json({ found: true, ...(done ? { done } : { reopened: true }) });
      }),
    );
  }

  service.post(
    '/v1/workspace/assets',
    asUser(platform, async ({ id: userId }, context) => {
      const file = await readFile(context);
      if (!file) return refuse(context, 400, 'A file is needed');
      // A file of exactly 8 MiB, 8,388,608 bytes, still passes.
      if (file.size > MOST_BYTES) return refuse(context, 413, 'The file is too large');
      const { name, type: mime, size } = file;
      const assetId = `ast_${3001 + made++}`;
      // The map is common to all accounts, so the owner is stored too: reading a file compares it
      // with the caller.
      assets.set(assetId, { userId, name, mime, bytes: await file.arrayBuffer() });
      return found(context, { asset: { assetId, name, mime, size } });
    }),
  );

  service.get(
    '/v1/workspace/assets/:id',
    asUser(platform, ({ id }, context) => {
      const asset = assets.get(context.req.param('id') ?? '');
      if (!asset) return refuse(context, 404, 'There is no such file');
      if (asset.userId !== id) return refuse(context, 403, 'This file is somebody else’s');
      // Header values cannot carry every character, so the name is percent-encoded: `Ä.png` is
      // sent as `%C3%84.png`.
      return context.body(asset.bytes, 200, {
        'content-type': asset.mime || 'application/octet-stream',
        'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(asset.name)}`,
      });
    }),
  );
  return service;
}

function asText(value: unknown): string | undefined {
  // Blank text and values of other types both become undefined, so that `??` in `readRow` goes on
  // to the next choice.
  return (typeof value === 'string' && value.trim()) || undefined;
}

/** The part "file" of a form. */
async function readFile(context: Context): Promise<File | null> {
  // The content type carries the boundary between the parts, without which the form cannot be
  // taken apart.
  const headers = { 'content-type': context.req.header('content-type') ?? '' };
  const form = new Response(await context.req.arrayBuffer(), { headers });
  // A body that is no form ends as null, and of several files the first counts. A plain text field
  // of this name is a string and is turned down below.
  const file = (await form.formData().catch(() => null))?.getAll('file')[0];
  return file instanceof File ? file : null;
}
