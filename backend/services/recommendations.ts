import { type Context, Hono } from 'hono';
import { found, readBody } from '../http.ts';

/** Title, subtitle, detail, tag, heat, picture, and the micro-app that it opens. Those of the app's own have no page. */
const SAMPLES = [
  ['Tip Splitter', 'Split a bill', 'Shares and tips', 'Finance', '1.2k', 'tips', 'app_0a1b2c3d4e'],
  [
    'Balcony Garden',
    'What to water, and when',
    'Ten herbs and their thirst',
    'Home',
    '860',
    'garden',
    'app_5f6a7b8c9d',
  ],
  [
    'Smart Memo',
    'Lists that stay short',
    'Tick it and it is gone',
    'Productivity',
    '3.4k',
    'memo',
    'app_smart_memo',
  ],
  [
    'Water Tracker',
    'A glass at a time',
    'Eight a day, counted',
    'Health',
    '2.1k',
    'water',
    'app_water_tracker',
  ],
  [
    'Habit Steps',
    'One small thing a day',
    'Streaks that forgive',
    'Health',
    '1.9k',
    'habits',
    'app_habits',
  ],
  [
    'Poster Studio',
    'A photo, a line, a poster',
    'Slogans come along',
    'Design',
    '740',
    'poster',
    'app_poster_studio',
  ],
  [
    'Flip Chess',
    'Turn a piece, take a piece',
    'Against a friend or the phone',
    'Games',
    '5.6k',
    'chess',
    'app_luzhanqi',
  ],
  [
    'Pocket Compass',
    'Which way is north',
    'Tilt and heading',
    'Travel',
    '510',
    'compass',
    'app_compass',
  ],
] as const;

const SECTIONS = [
  'home_apps',
  'home_hot',
  'home_feed',
  'home_hero',
  'wonder_board',
  'wonder_featured',
  'wonder_lab',
  'assistant_agents',
];
const CHANNELS = ['recommend', 'apps', 'music', 'theater', 'agents', 'insights', 'creative'];

const HOUR_MS = 3_600_000;

/** What Home, Wonder, Explore and the assistant show to everybody. */
export function recommendations(): Hono {
  const service = new Hono();
  const startedAt = Date.now();

  /** Each list begins with another sample. */
  const listFor = (context: Context, id: string, first: number, limit: number) => {
    const { origin } = new URL(context.req.url);
    return [...SAMPLES.slice(first), ...SAMPLES.slice(0, first)]
      .slice(0, limit)
      .map(([title, subtitle, detail, tag, hot, cover, appId], place) => ({
        id: `${id}-${place + 1}`,
        title,
        subtitle,
        detail,
        meta: 'App',
        tag,
        hot,
        cover: `${origin}/covers/${cover}.png`,
        appId,
        ...(/^app_[0-9a-f]{10}$/.test(appId) && {
          cdnUrl: `${origin}/apps/${appId.slice(4, 6)}/${appId}/v1/index.html`,
        }),
        open: { appId },
        createdAt: new Date(startedAt - (place + 1) * HOUR_MS).toISOString(),
        score: 95 - place * 4,
      }));
  };

  service.post('/api/v1/mobile/recommendations/batch', async (context) => {
    const { sections, channels, limit } = await readBody(context);
    const most = typeof limit === 'number' ? limit : 10;
    const listsOf = (known: string[], asked: unknown) =>
      Object.fromEntries(
        known.flatMap((id, place) =>
          Array.isArray(asked) && asked.includes(id)
            ? [[id, listFor(context, id, place, most)]]
            : [],
        ),
      );
    const lists = { sections: listsOf(SECTIONS, sections), channels: listsOf(CHANNELS, channels) };
    const count = Object.values({ ...lists.sections, ...lists.channels }).flat().length;
    return found(context, { ...lists, count, fetched_at: new Date().toISOString() });
  });
  return service;
}
