import { Hono } from 'hono';
import { readBody } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What an idea is made of: the numbers of an idea pick one of each. */
const THINGS = ['map', 'clock', 'garden', 'radio', 'lighthouse', 'library', 'bridge'];
const SUBJECTS = [
  'small sounds',
  'lost gloves',
  'slow trains',
  'warm light',
  'first snow',
  'old letters',
  'quiet corners',
  'paper boats',
];
const LOOKS = [
  { category: 'visual', icon: 'photo', tone: 'cyan' },
  { category: 'coding', icon: 'code', tone: 'violet' },
  { category: 'music', icon: 'mic', tone: 'sky' },
  { category: 'notes', icon: 'note', tone: 'teal' },
];
const FIRST_NUMBER = 101;
const MOST = 20;

/** Ready ideas, new ones at each call, and once more the first of the call before. */
export function sparks(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('sparks', { silent: false });
  let made = 0;
  /** By language. */
  const last = new Map<string, object>();

  service.post('/api/v1/sparks/generate', async (context) => {
    const { count, locale: asked } = await readBody(context);
    const locale = String(asked);
    if (wish.silent) return context.json({ ok: true, data: { sparks: [] } });
    const length = Math.min(Number(count) || 5, MOST);
    const news = Array.from({ length }, () => describeSpark(made++));
    const repeated = last.get(locale) ?? [];
    if (news[0]) last.set(locale, news[0]);
    return context.json({ ok: true, data: { sparks: [repeated, news].flat() } });
  });
  return service;
}

function describeSpark(index: number) {
  const thing = THINGS[index % THINGS.length];
  const subject = SUBJECTS[index % SUBJECTS.length];
  const look = LOOKS[index % LOOKS.length];
  return {
    id: `sp-${FIRST_NUMBER + index}`,
    kicker: 'Today',
    title: `A ${thing} of ${subject}`,
    body: `Begin with ${subject}`,
    prompt: `Make a ${thing} of ${subject}, like one you’d find on a long walk`,
    ...look,
  };
}
