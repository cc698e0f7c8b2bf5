import { type Context, Hono } from 'hono';
import { found, readBody } from '../http.ts';
import type { Platform } from '../platform.ts';

/** The micro-app, a line about it, and its heat. */
const SAMPLES = [
  ['app_0a1b2c3d4e', 'Shares and tips', '1.2k'],
  ['app_5f6a7b8c9d', 'Ten herbs and their thirst', '860'],
  ['app_smart_memo', 'Tick it and it is gone', '3.4k'],
  ['app_water_tracker', 'Eight a day, counted', '2.1k'],
  ['app_habits', 'Streaks that forgive', '1.9k'],
  ['app_poster_studio', 'Slogans come along', '740'],
  ['app_luzhanqi', 'Against a friend or the phone', '5.6k'],
  ['app_compass', 'Tilt and heading', '510'],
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
export function recommendations({ shelf }: Platform): Hono {
  const service = new Hono();
  const startedAt = Date.now();

  /** Each list begins with another sample. */
  const listFor = (context: Context, id: string, first: number, limit: number) => {
    const { origin } = new URL(context.req.url);
    return [...SAMPLES.slice(first), ...SAMPLES.slice(0, first)]
      .slice(0, limit)
      .map(([appId, detail, hot], place) => {
        const app = shelf.find(appId);
        return {
          id: `${id}-${place + 1}`,
          title: app?.title,
          subtitle: app?.subtitle,
          detail,
          meta: 'App',
          tag: app?.domain_label,
          hot,
          cover: `${origin}/covers/${app?.cover ?? 'app'}.png`,
          appId,
          ...(app?.cdn_url !== null && {
            cdnUrl: `${origin}/apps/${appId.slice(4, 6)}/${appId}/v1/index.html`,
          }),
          open: { appId },
          createdAt: new Date(startedAt - (place + 1) * HOUR_MS).toISOString(),
          score: 95 - place * 4,
        };
      });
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
