/*
 * Builds ideas from two fixed lists with a counter that runs on from call to call. The counter and
 * the first idea of the last call, kept by language, live as long as the service, so an answer
 * depends on the calls before it. While the wish `silent` is set, neither of them changes.
 */
import { Hono } from 'hono';
import { readBody } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What an idea is made of: the numbers of an idea pick one of each. */
const SUBJECTS = [
  ['night trains', 'an empty platform'],
  ['lost gloves', 'the left one'],
  ['first snow', 'a street without a footprint'],
  ['night markets', 'the smell of ginger'],
  ['old lighthouses', 'the keeper’s cat'],
  ['rainy Sundays', 'drops on a tin roof'],
  ['paper boats', 'a puddle as wide as a sea'],
  ['borrowed umbrellas', 'a stranger at the bus stop'],
  ['small kitchens', 'a pot that never gets cold'],
  ['quiet libraries', 'a book that nobody has opened'],
  ['moonlit roofs', 'one window that is still lit'],
  ['long walks', 'a letter in a bottle'],
  ['balcony bees', 'a very small map'],
] as const;
/**
 * Thirteen subjects and four kinds share no factor, so a pair comes back only after 52 ideas.
 */
const KINDS = [
  { what: 'picture', category: 'visual', icon: 'photo', tone: 'cyan' },
  { what: 'game', category: 'coding', icon: 'code', tone: 'violet' },
  { what: 'song', category: 'music', icon: 'mic', tone: 'sky' },
  { what: 'story', category: 'notes', icon: 'note', tone: 'teal' },
] as const;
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
    // A missing or zero count becomes 5, and 50 becomes 20. The repeated idea comes on top of
    // that.
    const length = Math.min(Number(count) || 5, MOST);
    const news = Array.from({ length }, () => describeSpark(made++));
    // Two calls for 2 ideas give 101 and 102, then 101, 103 and 104. The empty list of a first
    // call vanishes in `flat`.
    const repeated = last.get(locale) ?? [];
    if (news[0]) last.set(locale, news[0]);
    return context.json({ ok: true, data: { sparks: [repeated, news].flat() } });
  });
  return service;
}

function describeSpark(index: number) {
  // Index 14 picks subject 1 and kind 2: `sp-115`, "A song of lost gloves".
  const [subject, beginning] = SUBJECTS[index % SUBJECTS.length] ?? SUBJECTS[0];
  const { what, ...look } = KINDS[index % KINDS.length] ?? KINDS[0];
  return {
    id: `sp-${FIRST_NUMBER + index}`,
    kicker: 'Today',
    title: `A ${what} of ${subject}`,
    body: `Begin with ${beginning}`,
    prompt: `Make a ${what} of ${subject}. Begin with ${beginning}.`,
    ...look,
  };
}
