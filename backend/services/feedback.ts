import { Hono } from 'hono';
import { found, readTexts, refuse } from '../http.ts';

const CATEGORIES = ['improve', 'bug', 'ux', 'other'];
const SHORTEST = 4;
const LONGEST = 2000;

/** Takes a word from anybody, and gives a reference by which they can ask after it. */
export function feedback(): Hono {
  const service = new Hono();
  /** References by the keys of what was sent, or by their own numbers. */
  const taken = new Map<string, string>();
  service.post('/api/v1/mobile/feedback', async (context) => {
    const { category = '', message = '' } = await readTexts(context);
    const { length } = message.trim();
    if (!CATEGORIES.includes(category) || length < SHORTEST || length > LONGEST) {
      return refuse(context, 422, 'This is no feedback');
    }
    const number = String(taken.size + 1).padStart(6, '0');
    const key = context.req.header('idempotency-key') ?? number;
    const reference = taken.get(key) ?? `FB-${number}`;
    taken.set(key, reference);
    return found(context, { reference });
  });
  return service;
}
