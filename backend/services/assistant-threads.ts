/*
 * Keeps the conversation lines of each account in memory and serves them as a page, singly, or by
 * adding one. The same three routes are registered under both paths and share one map, so a line
 * added under one path can be read under the other.
 */
import { Hono } from 'hono';
import { asUser, found, readBody, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

interface Line {
  id: string;
  threadId: string;
  role: string;
  text: string;
  createdAt: string;
}

const THREADS = ['chat', 'improve', 'notifs', 'swarm'];
const ROLES = ['user', 'assistant'];
const LONGEST_TEXT = 8000;
/** Older backends have the second one. */
const PATHS = ['/v1/assistant/sessions', '/v1/workspace/threads'];

/** What people and the assistant have said to each other. */
export function assistantThreads(platform: Platform): Hono {
  const service = new Hono();
  /** By account, the oldest first. */
  const held = new Map<string, Line[]>();
  const linesOf = (userId: string) => held.get(userId) ?? [];

  for (const path of PATHS) {
    service.get(
      path,
      asUser(platform, ({ id }, context) => {
        const count = (name: string, otherwise: number) =>
          Number(context.req.query(name) ?? otherwise);
        const offset = count('offset', 0);
        const lines = linesOf(id);
        const items = lines.slice(offset, offset + count('limit', 50));
        return found(context, { items, total: lines.length });
      }),
    );

    service.get(
      `${path}/:line`,
      asUser(platform, ({ id }, context) => {
        const item = linesOf(id).find((line) => line.id === context.req.param('line'));
        return item ? found(context, { item }) : refuse(context, 404, 'There is no such line');
      }),
    );

    service.post(
      path,
      asUser(platform, async ({ id }, context) => {
        const { threadId, role, text, ...more } = await readBody(context);
        // The text must hold more than white space, though it is stored untrimmed; 8000 characters
        // still pass.
        const isLine =
          THREADS.includes(String(threadId)) &&
          ROLES.includes(String(role)) &&
          typeof text === 'string' &&
          text.trim() !== '' &&
          text.length <= LONGEST_TEXT;
        if (!isLine) return refuse(context, 422, 'This is no line of a conversation');
        // Read after the body has arrived. Nothing is awaited between here and the saving, so two
        // requests cannot take the same number.
        const lines = linesOf(id);
        // The extra fields come first, so a request cannot override the id, the time or the
        // checked fields.
        const item: Line = {
          ...more,
          id: `ln-${lines.length + 1}`,
          threadId: String(threadId),
          role: String(role),
          text,
          createdAt: new Date().toISOString(),
        };
        held.set(id, [...lines, item]);
        return found(context, { item });
      }),
    );
  }
  return service;
}
