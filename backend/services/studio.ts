/*
 * Keeps the drafts of all accounts in one array in memory, and offers a fixed list of what can be
 * made. The draft routes get their account from `asUser` and compare its username in every search,
 * so a draft of somebody else is answered like one that does not exist. Creating and deleting put
 * a new array in place of the old one, while a change is written into the draft itself.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

const DRAFTS = '/v1/creation/drafts';

interface Draft {
  username: string;
  draft_id: string;
  body: string;
  title?: string;
  category?: string;
  preset_id?: string;
  updated_at: string;
}

/**
 * The order matters: videos take this list from the second entry on, so the first is offered for
 * images only.
 */
const RATIOS = [
  { id: '1:1', label: 'Square' },
  { id: '9:16', label: 'Phone' },
  { id: '16:9', label: 'Wide' },
];

/** By kind, what a work may be asked for in. */
const CAPABILITIES = [
  {
    id: 'visual',
    name: 'Images',
    models: [{ id: 'img-1', name: 'Studio', cost_credits: 10 }],
    aspect_ratios: RATIOS,
    styles: [
      { id: 'ink', label: 'Ink' },
      { id: 'watercolor', label: 'Watercolor' },
      { id: 'film', label: 'Film' },
    ],
  },
  {
    id: 'video',
    name: 'Videos',
    models: [{ id: 'clip-1', name: 'Clip', cost_credits: 20 }],
    aspect_ratios: RATIOS.slice(1),
    styles: [],
  },
];

/** What the composer needs beside the jobs: what can be chosen, and the texts that wait. */
export function studio(platform: Platform): Hono {
  const service = new Hono();
  let drafts: Draft[] = [];
  // Reads `drafts` at the time of the call, which it must, since the variable is assigned anew.
  const find = (username: string, id?: string) =>
    drafts.find((draft) => draft.username === username && draft.draft_id === id);
  // Takes the username out of what is sent.
  const describe = ({ username, ...draft }: Draft) => ({ ...draft, saved: true, mode: 'draft' });

  service.get('/api/v1/creation/capabilities', (context) =>
    found(context, { categories: CAPABILITIES }),
  );

  service.get(
    DRAFTS,
    asUser(platform, ({ username }, context) => {
      const items = drafts.filter((draft) => draft.username === username).map(describe);
      return found(context, { items, count: items.length });
    }),
  );

  service.get(
    `${DRAFTS}/:id`,
    asUser(platform, ({ username }, context) => {
      const draft = find(username, context.req.param('id'));
      return draft ? found(context, describe(draft)) : refuse(context, 404, 'No such draft');
    }),
  );

  service.post(
    DRAFTS,
    asUser(platform, async ({ username }, context) => {
      const { body = '', title, category, preset_id } = await readTexts(context);
      // Blank text is refused, but the text is stored as it came, with its outer spaces.
      if (!body.trim()) return refuse(context, 422, 'A draft needs a text');
      const draft_id = `draft:${randomUUID().slice(0, 8)}`;
      const updated_at = new Date().toISOString();
      const draft = { username, draft_id, body, title, category, preset_id, updated_at };
      // The newest stands first. A later change moves `updated_at` but not the place in the list.
      drafts = [draft, ...drafts];
      return found(context, { draft_id, saved: true, mode: 'draft', updated_at });
    }),
  );

  service.patch(
    `${DRAFTS}/:id`,
    asUser(platform, async ({ username }, context) => {
      const draft = find(username, context.req.param('id'));
      if (!draft) return refuse(context, 404, 'No such draft');
      const { body, title, category, preset_id } = await readTexts(context);
      const updated_at = new Date().toISOString();
      // Fields that were not sent are undefined here and would overwrite the stored ones. With
      // only a `title` sent, just `title` and `updated_at` change.
      const changes = Object.entries({ body, title, category, preset_id, updated_at });
      Object.assign(draft, Object.fromEntries(changes.filter(([, value]) => value !== undefined)));
      const { draft_id } = draft;
      return found(context, { draft_id, saved: true, mode: 'draft', updated_at });
    }),
  );

  service.delete(
    `${DRAFTS}/:id`,
    asUser(platform, ({ username }, context) => {
      const draft = find(username, context.req.param('id'));
      if (!draft) return refuse(context, 404, 'No such draft');
      // Compares the object itself, which works because `find` returns the very entry of this
      // array.
      drafts = drafts.filter((other) => other !== draft);
      return found(context, { deleted: true, draft_id: draft.draft_id });
    }),
  );
  return service;
}
