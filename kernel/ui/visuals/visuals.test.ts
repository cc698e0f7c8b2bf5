/*
 * The tables pin which hint wins when several speak at once, both for the type of a work and for
 * the look of a data item. Most rows differ from a neighbour in one hint only, so a failing row
 * points at the step whose order or word list has changed.
 */
import { resolveDataTypeVisual } from './data-type-visual';
import { extractMonogram } from './monogram';
import { getWorkTypeLabel, resolveWorkType, resolveWorkVisual } from './work-visual';

// A type word beats an app id, so the photo with an app id stays an image. The poster in the title
// beats the video in the tag, until "开发一个" marks the text as something to be written: then video
// wins. Without a video word the poster still gives an image, by the later picture words.
test.each([
  [{}, 'article'],
  [{ type: 'Manga' }, 'video'],
  [{ type: 'photo', appId: 'app_0123456789' }, 'image'],
  [{ appId: 'app_0123456789', title: 'Music box' }, 'app'],
  [{ id: 'app_stub' }, 'app'],
  // Short words count only by themselves: these hold "ep" and "app".
  [{ title: 'Weekly report' }, 'article'],
  [{ title: 'Happy steps' }, 'article'],
  [{ title: 'Second EP' }, 'music'],
  [{ title: 'Miniapp for chores' }, 'app'],
  [{ tag: '视频', title: '海报' }, 'image'],
  [{ title: '开发一个视频播放器和海报' }, 'video'],
  [{ title: '开发一个海报' }, 'image'],
  [{ title: '贪吃蛇' }, 'app'],
])('%j is of type %s', (work, type) => {
  expect(resolveWorkType(work)).toBe(type);
});

// "constructor" is a name that every plain object inherits, so it shows that only the table's own
// keys count as types.
test('a type is named in the language asked for, and an unknown one not at all', () => {
  expect(resolveWorkVisual({ type: 'music', locale: 'de-AT' }).label).toBe('Musik');
  expect(getWorkTypeLabel('constructor', 'en')).toBe('');
});

// The title "天气" decides nothing by itself, which lets those rows show what each other field does.
// "an app." counts as the word and "happy" does not.
test.each([
  [{ title: '代码助手' }, 'code', undefined],
  [{ title: 'Quick Notes' }, 'monogram_auto', 'QN'],
  [{ title: 'Team Dev Board' }, 'code', undefined],
  [{ title: 'The Cold Chain log' }, 'monogram_tool', 'CN'],
  [{ title: '番茄时钟', channel: 'music' }, 'focus', undefined],
  [{ title: '雨', play: true }, 'music', undefined],
  [{ title: '天气', appId: 'app_0123456789' }, 'microapp', undefined],
  [{ title: '天气', body: 'an app.' }, 'microapp', undefined],
  [{ title: '天气', channel: 'recommend', body: 'happy' }, 'creative', undefined],
  [{ title: '天气', domain: '跨国商业' }, 'business', undefined],
  [{ title: '天气', id: 'STORY_1' }, 'writing', undefined],
])('%j looks like %s', (subject, key, monogram) => {
  expect(resolveDataTypeVisual(subject)).toMatchObject({ key, monogram });
});

// Two words give their initials and the digit is passed over. One word gives two letters, not
// always its first two. Titles with Chinese characters or only digits give none.
test.each([
  ['Calculator', 'CA'],
  ['  quick notes 2', 'QN'],
  ['Simulation', 'SM'],
  ['AI 助手', undefined],
  ['2048', undefined],
])('the letters of "%s" are %s', (title, letters) => {
  expect(extractMonogram(title)).toBe(letters);
});
