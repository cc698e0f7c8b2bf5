/*
 * Checks how detailView turns a list seed and a server answer into what the sheet shows, and how
 * coverSize fits the cover to the window. The helper fills in a bare content item, so each case
 * names only the fields it is about.
 */
import type { DiscoverContent } from '@/kernel/bff/discover/content-item';
import type { ContentSeed } from '@/kernel/surfaces/overlay/content-queue';
import { coverSize } from './cover-size';
import { detailView, type PieceForm } from './detail-view';

const PICTURE = 'https://a.example/covers/a.png';
const SONG = 'https://a.example/media/night.wav';
/**
 * No media file may be recognised in this address: detailView sets pageUrl for an app only then.
 */
const PAGE = 'https://a.example/apps/0a/app_1/v1/index.html';

/**
 * A null `given` stands for a server that has not answered and is passed on as null. Otherwise
 * `given` is spread last and overrides the defaults.
 */
const view = (
  given: Partial<DiscoverContent> | null,
  seed: Partial<ContentSeed> = {},
  locale = 'en',
) => {
  const content = given && {
    ...{ contentId: 'cnt_1', id: 'cnt_1', title: 'Harbour', kind: null, channel: null },
    ...{ mediaUrl: null, open: null, meta: null, detail: null, hot: null, author: null },
    ...{ fetchedAt: null, ...given },
  };
  return detailView({ id: 'cnt_1', title: 'Harbour', ...seed }, content, null, locale);
};

// The last column is a fragment of the expected cover. The address ending in /x has no known file
// type and becomes the cover only because the form came out as a picture. The article has a known
// kind, so its title is not searched for app words.
test.each<[string, Partial<DiscoverContent>, PieceForm, string]>([
  ['a song, with the picture of its card', { kind: 'music', mediaUrl: SONG }, 'sound', 'seen.png'],
  ['an app by its page', { kind: 'app', mediaUrl: PAGE }, 'app', 'seen.png'],
  ['a picture', { kind: 'simple', mediaUrl: PICTURE }, 'picture', PICTURE],
  ['a picture that does not say so', { mediaUrl: 'https://a.example/x' }, 'picture', '/x'],
  ['an article about apps', { kind: 'article', title: 'Best app' }, 'picture', 'seen.png'],
  ['an app by its words', { title: 'Calculator' }, 'app', 'seen.png'],
])('%s is taken for what it is', (_, content, form, cover) => {
  const shown = view(content, { cover: 'https://a.example/seen.png' });
  expect(shown.form).toBe(form);
  expect(shown.cover).toContain(cover);
  expect(shown.pageUrl).toBe(content.mediaUrl === PAGE ? PAGE : undefined);
});

test('the words are those of the server, and before it answers those of the list', () => {
  const seed = { title: '夜曲 · Nocturne', meta: 'Music', hot: '12' };
  expect(view(null, seed)).toMatchObject({
    piece: { title: 'Nocturne', hot: '12' },
    chips: ['Music', 'Popularity 12'],
    channel: null,
  });
  // The server's 13 replaces the list's 12. The tag equals the kind label and is dropped, which
  // leaves the third chip to the date.
  const told = { kind: 'music', meta: 'Music', hot: '13', channel: 'music' } as const;
  expect(view({ ...told, fetchedAt: '2026-01-05T09:30' }, seed)).toMatchObject({
    chips: ['Music', 'Popularity 13', '2026-01-05 09:30'],
    channel: { id: 'music', label: 'Music' },
  });
});

test('what the server calls a kind or a channel reads in one language, and once', () => {
  const chips = (given: Partial<DiscoverContent> | null, meta: string) =>
    view(given, { meta }, 'de').chips;
  expect(chips(null, 'Music')).toEqual(['Musik']);
  expect(chips({ kind: 'music', meta: 'Music' }, 'Music')).toEqual(['Musik']);
  // The tag reads the same as the label of the theater channel and is dropped. Jazz in the next
  // case matches no label and stays.
  expect(chips({ kind: 'video', channel: 'theater', meta: 'Series' }, '')).toEqual(['Video']);
  expect(chips({ kind: 'music', meta: 'Jazz' }, '')).toEqual(['Musik', 'Jazz']);
});

// Heights are 9/16 of the width, rounded: 220 gives 123.75, so 124. The middle row leaves 24
// points beside the cover.
test.each([
  [200, 220, 124],
  [375, 351, 197],
  [1000, 560, 315],
])('in a window of %s points the cover takes %s by %s', (window, width, height) => {
  expect(coverSize(window)).toEqual({ width, height });
});
