/*
 * Pins down how a card's type is chosen and how its author is named. Both tables use small cards
 * that set only the fields a case is about, so each row shows which signal wins over another.
 */
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { getAuthorInfo } from './card-author';
import { detectContentType, isCardApp } from './card-kind';

/**
 * The default words match no list, so a card with nothing else set counts as 'visual'.
 */
const card = (given: Partial<ChannelCard>): ChannelCard => ({
  id: 'cnt_1',
  title: 'Moonlit harbour',
  body: '',
  tag: '',
  ...given,
});

test.each([
  ['a media kind, whatever its tag says', { kind: 'music', tag: '小程序' }, 'music'],
  [
    'a picture, though its id is that of an app',
    { id: 'app_1', cover: 'https://a.b/c.jpg?w=500' },
    'visual',
  ],
  [
    'an app of the catalog, whatever its label says',
    { id: 'app_1', appId: 'app_1', kind: 'Music' },
    'app',
  ],
  ['a poster that is written as code', { id: 'app_1', title: '海报 写代码' }, 'app'],
  ['an app by its page', { cdnUrl: 'https://a.example/apps/0a/x/v1/index.html' }, 'app'],
  ['an app by its tag', { tag: 'Tool' }, 'app'],
  ['words only where they stand alone', { tag: 'Happy hour' }, 'visual'],
  ['a report about costs, which is no "OST"', { title: 'Cost report' }, 'article'],
  ['music before film', { title: 'A movie evening', tag: 'Music' }, 'music'],
  ['something that plays', { play: true }, 'video'],
] as const)('shows %s', (_, given, type) => {
  expect(detectContentType(card(given))).toBe(type);
  // The two functions have to agree: a card is typed 'app' exactly when a press on it runs an app.
  expect(isCardApp(card(given))).toBe(type === 'app');
});

// An author is trimmed and wins over a handle in the text. A handle keeps its @ in the name but
// not in the initial, and a lone @ leaves no letter, hence 'A'.
test.each([
  [{ author: ' mira ', body: '@other' }, 'mira', 'M'],
  [{ body: 'By @nightowl, live' }, '@nightowl', 'N'],
  [{ author: '@', body: '' }, '@', 'A'],
  [{ body: 'nobody' }, 'Somebody', 'S'],
])('names the author of %j', (given, name, initial) => {
  expect(getAuthorInfo(given, 'Somebody')).toEqual({ name, initial });
});
