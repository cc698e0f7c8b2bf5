import { Hono } from 'hono';
import { found, readTexts, refuse } from '../http.ts';
import type { Platform } from '../platform.ts';

/** Tells what a request is for: a text, until a test wishes something else. */
export function intent(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('intent', {
    branch: 'writing' as string | null,
    confidence: 0.9,
    candidates: ['writing', 'analysis'],
    missing: [] as string[],
    restated: '',
  });
  service.post('/v1/intent/route', async (context) => {
    const { prompt } = await readTexts(context);
    return prompt ? found(context, wish) : refuse(context, 422, 'What is wanted?');
  });
  return service;
}
