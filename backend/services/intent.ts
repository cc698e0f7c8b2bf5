import { Hono } from 'hono';
import { found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';
import { branchOf } from '../request-words.ts';

/** Tells what a request is for, by its words. What names nothing is for a text. */
export function intent(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('intent', {
    confidence: 0.9,
    missing: [] as string[],
    restated: '',
  });
  service.post('/v1/intent/route', async (context) => {
    const { prompt } = await readTexts(context);
    if (!prompt) return refuse(context, 422, 'What is wanted?');
    const branch = branchOf(prompt) ?? 'writing';
    return found(context, { ...wish, branch, candidates: [branch, 'writing', 'analysis'] });
  });
  return service;
}
