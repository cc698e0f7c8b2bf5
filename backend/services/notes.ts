import { Hono } from 'hono';
import { asUser, found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

interface Note {
  id: string;
  text: string;
  title: string;
  hostAppId: string;
  userId: string;
  source: string;
  kind: string;
  createdAt: string;
}

/** What people note down, in the app itself and in its micro-apps. */
export function notes(platform: Platform): Hono {
  const service = new Hono();
  /** The newest first. */
  const held: Note[] = [];

  service.get(
    '/v1/notes',
    asUser(platform, ({ id }, context) => {
      const host = context.req.query('host');
      const own = held.filter(({ userId, hostAppId }) => userId === id && hostAppId === host);
      return found(context, { notes: own });
    }),
  );

  service.post(
    '/v1/notes',
    asUser(platform, async ({ id }, context) => {
      const { text, hostAppId, ...asked } = await readTexts(context);
      if (!text?.trim() || !hostAppId) return refuse(context, 422, 'A text and its app are needed');
      const note = {
        id: `n${held.length + 1}`,
        text,
        title: asked.title ?? text.slice(0, 80),
        hostAppId,
        userId: id,
        source: asked.source ?? 'other-app',
        kind: asked.kind ?? 'ideas',
        createdAt: asked.createdAt ?? new Date().toISOString(),
      };
      held.unshift(note);
      return found(context, { note });
    }),
  );
  return service;
}
