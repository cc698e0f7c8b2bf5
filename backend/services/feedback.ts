import { Hono } from 'hono';
import { found, readTexts, refuse } from '../http.ts';

const CATEGORIES = ['improve', 'bug', 'ux', 'other'];
const SHORTEST = 4;
const LONGEST = 2000;

/** Takes a word from anybody, and gives a reference by which they can ask after it. */
export function feedback(): Hono {
  const service = new Hono();
  let taken = 0;
  service.post('/api/v1/mobile/feedback', async (context) => {
    const { category = '', message = '' } = await readTexts(context);
    const { length } = message.trim();
    if (!CATEGORIES.includes(category) || length < SHORTEST || length > LONGEST) {
      return refuse(context, 422, 'This is no feedback');
    }
    taken += 1;
    return found(context, { reference: `FB-${String(taken).padStart(6, '0')}` });
  });
  return service;
}
