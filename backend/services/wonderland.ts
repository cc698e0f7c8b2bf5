/*
 * Turns two compact tables into a leaderboard and a list of comments, once, when the service is
 * made. The results become the record `wonderland`, which the two reading routes look up at each
 * request, so steered lists replace them at once. Likes and follows are acknowledged without
 * touching that record.
 */
import { Hono } from 'hono';
import { found } from '../http.ts';
import type { Platform } from '../platform.ts';

/**
 * The order is the ranking: nothing sorts by the second value, so a new entry has to be put in its
 * right place.
 */
const CREATORS = [
  ['Mira', 12840],
  ['Jonas', 11020],
  ['Papercrane', 9760],
  ['Lumi', 8450],
  ['Tomasz the Patient', 7900],
  ['Ida', 6120],
  ['Nightowl', 5480],
  ['Sana', 4310],
  ['Old Harbour', 3290],
  ['Ben', 2150],
  ['Ana', 980],
] as const;

/**
 * The lengths of these two lists are repeated below as `% 4` and `% 3` and must change together
 * with them.
 */
const COLORS = ['#8B7CFF', '#22D3EE', '#34D399', '#38BDF8'];
const ACCENTS = ['violet', 'mint', 'cyan'];

/** From a few words to some lines. */
const COMMENTS = [
  ['Jonas', '5 min ago', 'The dream parser made my morning', 12],
  ['Mira', '12 min ago', 'My cat won. Again.', 48],
  [
    'Lumi',
    '20 min ago',
    'I wrote down the oddest dream of the year, got a sentence about a lighthouse, turned it into a poster, and now it hangs in the kitchen. My brother asks each time who painted it. I say that it was the lighthouse, and somehow nobody has doubted it so far. Thank you for a very good and very silly Sunday!',
    31,
  ],
  ['Ida', '35 min ago', 'Two chips too many and it still worked', 7],
  ['Sana', '1 h ago', 'The wooden fish is my coffee break now', 64],
  ['Ben', '1 h ago', 'Ten out of ten, would roll again', 3],
  ['Nightowl', '2 h ago', 'Breathing in, breathing out, back to work. It does help.', 25],
  [
    'Papercrane',
    '3 h ago',
    'Collided jazz with origami. There is an app for that, and I made it.',
    18,
  ],
  ['Tomasz', '5 h ago', 'A small thing that makes a long train ride shorter', 9],
  ['Old Harbour', '8 h ago', 'Kept three sparks, made one song, sang it badly. Lovely.', 14],
  ['Ana', 'Yesterday', 'Who else has a satchel full of half ideas?', 22],
  ['Greta', 'Yesterday', 'More dungeons, please', 5],
] as const;

/** Who is liked, and what people say. Guests read and tap as well. */
export function wonderland(platform: Platform): Hono {
  const service = new Hono();
  // Place 4, "Tomasz the Patient", becomes `u-tomasz-the-patient` with rank 5 and the colors 0 and
  // 1, since the places wrap around. The casts to `object[]` let a test put in entries of another
  // shape.
  const wish = platform.wishes('wonderland', {
    leaders: CREATORS.map(([handle, earnings], place) => ({
      id: `u-${handle.toLowerCase().replaceAll(' ', '-')}`,
      rank: place + 1,
      handle,
      initial: handle.slice(0, 1),
      avatar_colors: [COLORS[place % 4], COLORS[(place + 1) % 4]],
      earnings,
    })) as object[],
    comments: COMMENTS.map(([author, time, body, likes], place) => ({
      id: `c-${place + 1}`,
      author,
      time,
      body,
      accent: ACCENTS[place % 3],
      likes,
    })) as object[],
  });

  service.get('/api/v1/mobile/wonderland/leaderboard', (context) => {
    // Taken from the record here and not when the service is made, or a list steered later would
    // go unseen.
    const { leaders } = wish;
    return found(context, { count: leaders.length, fetched_at: new Date().toISOString(), leaders });
  });
  service.get('/api/v1/mobile/wonderland/comments/hot', (context) => {
    const { comments } = wish;
    return found(context, {
      count: comments.length,
      fetched_at: new Date().toISOString(),
      comments,
    });
  });
  // The id is not looked at, so an unknown one is answered the same way, and the `likes` in the
  // list stay as they are.
  service.post('/api/v1/wonder/comments/:id/like', (context) => context.json({ ok: true }));
  service.post('/api/v1/wonder/users/:id/follow', (context) => context.json({ ok: true }));
  return service;
}
