/*
 * Builds the public channels out of samples, published works and pieces that a wish adds, and
 * serves them as lists or one by one. All channels are put together anew on each request, since
 * the addresses carry the request's origin and the publications can change in between. The feed
 * picks one channel or mixes them, while the content route searches them for an id. Both therefore
 * see the same pieces.
 */
import { type Context, Hono } from 'hono';
import { found, refuse } from '../http.ts';
import { isPublic, type Platform, type Publication } from '../platform.ts';

const DISCOVER = '/api/v1/mobile/discover';
const HOUR_MS = 3_600_000;

/**
 * Only id and title are certain; the rest depends on where a piece comes from. Samples have a
 * number in hot and either a cover or a media file, and the built-in apps have open with the
 * address of their page.
 */
interface Piece {
  id: string;
  title: string;
  detail?: string;
  meta?: string;
  hot?: number;
  author?: string;
  kind?: string;
  cover_url?: string;
  media_url?: string;
  created_at?: string;
  open?: object;
}

/**
 * The fields are told apart by their order alone. The name gives both the id and the cover: "fox"
 * becomes cnt_fox and /covers/fox.png.
 */
type Sample = readonly [name: string, title: string, detail: string, author: string, hot: number];

/** "recommend" shows them all, but for what stands in channels that the app doesn't know of itself. */
// biome-ignore format: a line a piece
const SAMPLES: Record<string, { meta: string; kind: string; pieces: readonly Sample[] }> = {
  music: { meta: 'Music', kind: 'music', pieces: [
    ['harbour', 'Moonlit harbor', 'Piano over quiet water.', 'mira', 128],
    ['nocturne', '夜曲 · Nocturne', '一首安静的夜曲。A quiet nocturne.', 'mira', 96],
    ['kitchen', 'Kitchen Samba', 'Spoons, pans and a bass line.', 'tomas', 74],
    ['attic', 'Rain on the Attic', 'Forty minutes to fall asleep to.', 'yuki', 212],
    ['tram', 'Last Tram Blues', 'A guitar, a bell, an empty street.', 'leo', 41],
  ] },
  theater: { meta: 'Series', kind: 'video', pieces: [
    ['kite', 'The Kite Thief', 'Episode one: a string without a kite.', 'noor', 305],
    ['tunnel', 'Tunnel of Lanterns', 'Two sisters look for the way up.', 'noor', 187],
    ['ferry', 'Ferry at Four', 'Everybody on board has a secret.', 'emil', 66],
    ['robot', 'Grandma and the Robot', 'He learns to knit. She learns to reboot.', 'paula', 419],
  ] },
  agents: { meta: 'Assistant', kind: 'simple', pieces: [
    ['packing', 'Packing Helper', 'Asks three questions, then writes your list.', 'ben', 58],
    ['grammar', 'Gentle Grammar', 'Corrects you and says why.', 'ines', 143],
    ['bikes', 'Bike Doctor', 'Describe the noise, get the repair.', 'tomas', 39],
  ] },
  insights: { meta: 'Briefs', kind: 'article', pieces: [
    ['apps2026', 'The best app of 2026', 'What ten thousand people opened every day.', 'ana', 512],
    ['sleep', 'Why naps work', 'Twenty minutes, and not one more.', 'yuki', 88],
    ['bread', 'The chemistry of bread', 'Time does most of the kneading.', 'paula', 131],
    ['maps', 'How maps lie', 'Every flat world leaves something out.', 'emil', 77],
    ['trees', 'Streets with trees', 'Ten degrees cooler on a summer day.', 'ines', 102],
  ] },
  creative: { meta: 'Image', kind: 'simple', pieces: [
    ['fox', 'Fox in the Snow', 'Watercolor, two colors only.', 'mira', 264],
    ['city', 'City of Paper', 'Folded towers at sunrise.', 'leo', 119],
    ['tea', 'Tea with a Whale', 'A picture for a nursery wall.', 'noor', 95],
    ['masks', 'Four Masks', 'One for each season.', 'ines', 53],
    ['poster', 'Jazz Night Poster', 'Brass, blue light and a date.', 'tomas', 71],
    ['cactus', 'Cactus Portraits', 'They hold very still.', 'ben', 0],
  ] },
  gardens: { meta: 'Gardens', kind: 'simple', pieces: [
    ['balcony', 'A Balcony in June', 'Tomatoes, mint and one brave bee.', 'ben', 37],
    ['moss', 'Moss in a Jar', 'Water it once a month.', 'yuki', 24],
  ] },
};

/**
 * These make up the channel "apps". The address of the page is cut from the app id: app_0a1b2c3d4e
 * lies under /apps/0a/.
 */
const APPS = [
  { id: 'cnt_tips', title: 'Tip Splitter', app: 'app_0a1b2c3d4e', cover: 'tips' },
  { id: 'cnt_garden', title: 'Balcony Garden', app: 'app_5f6a7b8c9d', cover: 'garden' },
];

/** What lies in place of a picture: the song or the film itself. */
const FILES: Record<string, string> = { attic: 'attic.wav', robot: 'robot.webm' };

/** Where a work goes that somebody publishes. */
const CHANNEL_OF_KIND: Record<string, string> = {
  music: 'music',
  podcast: 'music',
  video: 'theater',
  manga: 'theater',
  text: 'insights',
  analysis: 'insights',
  code: 'apps',
  visual: 'creative',
};

/** What people have made, for everybody to see. */
export function discover(platform: Platform): Hono {
  const service = new Hono();
  // Taken once, so that the samples keep their dates from one request to the next.
  const startedAt = Date.now();
  // A test puts its own pieces before the others of a channel: `{ music: [{ id, title, … }] }`.
  const wish = platform.wishes('discover', { added: {} as Record<string, Piece[]> });

  // The order of the steps decides what stands on top: samples first, then publications in front
  // of them, then the wished pieces in front of everything.
  const channels = (context: Context): Record<string, Piece[]> => {
    const { origin } = new URL(context.req.url);
    // The place in a channel is the age in hours: the third sample dates from three hours before
    // the start, so the samples run from new to old. A sample named in FILES gets the address of
    // that file instead of a cover.
    const sampled = Object.entries(SAMPLES).map(([channel, { meta, kind, pieces }]) => [
      channel,
      pieces.map(([name, title, detail, author, hot], place) => ({
        id: `cnt_${name}`,
        title,
        detail,
        meta,
        hot,
        author,
        kind,
        ...(FILES[name]
          ? { media_url: `${origin}/media/${FILES[name]}` }
          : { cover_url: `${origin}/covers/${name}.png` }),
        created_at: new Date(startedAt - (place + 1) * HOUR_MS).toISOString(),
      })),
    ]);
    const apps = APPS.map(({ id, title, app, cover }) => ({
      id,
      title,
      kind: 'app',
      cover_url: `${origin}/covers/${cover}.png`,
      open: { app_id: app, url: `${origin}/apps/${app.slice(4, 6)}/${app}/v1/index.html` },
    }));
    const lists: Record<string, Piece[]> = { ...Object.fromEntries(sampled), apps };
    // Each work is put at the front, so the walk goes backwards to keep the order of the
    // publications: with A before B, B goes in first and A ends up above it. A kind without a
    // channel of its own goes to "creative".
    for (const item of platform.publications.filter(isPublic).toReversed()) {
      lists[CHANNEL_OF_KIND[item.kind ?? ''] ?? 'creative']?.unshift(describe(item));
    }
    for (const [channel, added] of Object.entries(wish.added)) {
      // A channel that doesn't exist yet comes into being here. That can also be "recommend",
      // whose pieces the feed puts before its mixture.
      lists[channel] = [...added, ...(lists[channel] ?? [])];
    }
    return lists;
  };

  service.get(`${DISCOVER}/feed`, (context) => {
    const { channel = 'recommend', limit = '50' } = context.req.query();
    // Taking gardens out keeps it from the mixture, so its pieces show only when that channel is
    // asked for by name. Both are put back below for the choice; a channel that nobody knows, such
    // as "sports", gives an empty list.
    const { recommend = [], gardens = [], ...lists } = channels(context);
    const everywhere = [...recommend, ...takingTurns(Object.values(lists))];
    const items = { ...lists, gardens, recommend: everywhere }[channel] ?? [];
    return found(context, { items: items.slice(0, Number(limit)) });
  });

  service.get(`${DISCOVER}/content/:id`, (context) => {
    const id = context.req.param('id');
    const { origin } = new URL(context.req.url);
    // The first channel that holds the id wins and is named in the answer, which matters if a
    // wished piece repeats an id.
    for (const [channel, pieces] of Object.entries(channels(context))) {
      const piece = pieces.find((item) => item.id === id);
      if (!piece) continue;
      const { id: contentId, created_at, cover_url, media_url, open, ...told } = piece;
      // A file for pieces of this kind that have none of their own. The address is chosen in this
      // order: the app's page, the piece's own file, this file, the cover. So cnt_attic keeps
      // attic.wav, cnt_harbour gets night.wav, and cnt_fox, whose kind has no file, gets its
      // cover.
      const file = { music: 'night.wav', video: 'night.webm' }[piece.kind ?? ''];
      const page = open && 'url' in open ? open.url : undefined;
      return found(context, {
        ...told,
        content_id: contentId,
        channel,
        media_url: page ?? media_url ?? (file ? `${origin}/media/${file}` : cover_url),
        open: page ? 'run' : 'preview',
        fetched_at: new Date().toISOString(),
      });
    }
    return refuse(context, 404, 'No such piece');
  });
  return service;
}

/**
 * Brings a published work into the form of the samples. A text becomes an "article", the kind that
 * the samples in "insights" have; other kinds stay as they are.
 */
function describe({ contentId, title, summary, kind, ...rest }: Publication): Piece {
  return {
    id: contentId,
    title,
    detail: summary,
    kind: kind === 'text' ? 'article' : kind,
    author: rest.username,
    cover_url: rest.coverUrl,
    created_at: new Date(rest.publishedAt).toISOString(),
  };
}

/** The first of each list, then the second of each … */
function takingTurns(lists: Piece[][]): Piece[] {
  // Lists of different length are allowed: one that has run out adds nothing to the later rounds.
  // Out of [a, b, c] and [d] comes a, d, b, c.
  const longest = Math.max(...lists.map(({ length }) => length));
  return Array.from({ length: longest }, (_, place) =>
    lists.flatMap((list) => list[place] ?? []),
  ).flat();
}
