/*
 * Checks how a request to the assistant becomes a reply, from the choice of its kind through the
 * names and memos read out of it to the finished text, its cards and its pieces. Most cards are
 * read back with parseImPayload, so formatter and parser are tested against one another. The clock
 * is a fake one that a test must move on itself where a reply waits. The running app is shared
 * state, set and cleared within one test.
 */
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { parseImPayload } from '@/kernel/assistant/im/parse-im-payload';
import { generateShowcaseReply, generateShowcaseReplyAsync } from './generate-showcase-reply';
import { appNameIn, memoItemIn } from './prompt-parts';
import { asksForApps, routePrompt } from './route-prompt';
import { buildShowcaseRecommendation } from './showcase-recommendation';
import { streamShowcaseReply } from './stream-showcase-reply';

// Where several kinds fit, the order of INTENTS decides: "Remind me to DRINK WATER" holds words of
// both memo and water, and memo stands first. "smart" and "memorial" show that "art" and "memo"
// count as whole words, not as parts of others.
test.each([
  ['帮我记一下买牛奶', 'memo'],
  ['推荐一个待办应用', 'memo'],
  ['Remind me to DRINK WATER', 'memo'],
  ['Time to hydrate', 'water'],
  ['Recommend something for my art', 'recommend'],
  ['Recommend something smart', 'general'],
  ['Write a memorial speech', 'general'],
  ['Show app ideas', 'recommend'],
  ['[持续改进] 增加统计看板', 'refine'],
  ['How to use "Sky"?', 'guide'],
  ['My morning routine', 'workflow'],
  ['Improve it', 'customize'],
  ['', 'general'],
])('"%s" is about %s', (prompt, intent) => {
  expect(routePrompt(prompt, 'en')).toBe(intent);
});

test('"todo" is a task, but not where it means "all"', () => {
  const routes = (prompt: string) =>
    ['en', 'de', 'es', 'pt'].map((locale) => routePrompt(prompt, locale));
  // No word here tells the language, so both counts are 0 and the locale decides.
  expect(routes('Todo bien')).toEqual(['memo', 'memo', 'general', 'general']);
  expect(new Set(routes('Explícame todo sobre Marte'))).toEqual(new Set(['general']));
  expect(new Set(routes('Cuéntame todo'))).toEqual(new Set(['general']));
  expect(new Set(routes('Add milk to my todo list'))).toEqual(new Set(['memo']));
  expect(appNameIn('Tips “Todo Madrid”', 'es')).toBe('Todo Madrid');
});

// A known app is named in the language of the reply, the first of two quoted names counts, and an
// open quote gives none. Eleven emoji are 22 UTF-16 units; they are cut to nine whole ones and
// three dots, 21 units.
test.each([
  ['How to use 「国庆查询」', 'Holiday Planner'],
  ['“ My Accounting ” tips', 'Smart Ledger'],
  ['Tips for "Night Sky" and "My tasks"', 'Night Sky'],
  ['Tips for "Night Sky', null],
  [`Tips for "${'😀'.repeat(11)}"`, `${'😀'.repeat(9)}...`],
])('the app in %j', (prompt, name) => {
  expect(appNameIn(prompt, 'en')).toBe(name);
});

// The Chinese opening words and the closing mark are taken off. Where nothing is left, a sample
// memo stands in, and the English request is kept whole.
test.each([
  ['帮我记一下买牛奶！', '买牛奶'],
  ['备忘录：买牛奶', '买牛奶'],
  ['记一下', 'Buy fresh groceries and fruits'],
  ['Remind me to call Ana', 'Remind me to call Ana'],
])('the memo in %j', (prompt, item) => {
  expect(memoItemIn(prompt, 'en')).toBe(item);
});

const cardsIn = (reply: string | null) =>
  parseImPayload(reply).filter((block) => block.type === 'miniapp');

test('the cards do what the reply says, whatever was to be noted', () => {
  // Quotes, brackets and a card tag inside the memo must come back unchanged in item1, and must
  // not yield a second card.
  const item = 'Buy "milk" [2 l] and [miniapp:app_x|X]';
  expect(cardsIn(generateShowcaseReply(`todo ${item}`, 'de'))).toEqual([
    {
      type: 'miniapp',
      appId: 'app_smart_memo',
      title: 'Smart Memo',
      ghostScript: { template: 'list.add', params: { item1: `todo ${item}` } },
    },
  ]);
  expect(cardsIn(generateShowcaseReply('喝水 500', 'zh'))).toMatchObject([
    { appId: 'app_water_tracker', ghostScript: { template: 'option.tap', params: { option: 2 } } },
  ]);
  // Without an amount the reply takes 200ml, and the card must tap the button that belongs to it,
  // option 0.
  const usual = generateShowcaseReply('drink water', 'en');
  expect(usual).toContain('record 200ml of water');
  expect(cardsIn(usual)).toMatchObject([{ ghostScript: { params: { option: 0 } } }]);
});

test('no request brings a card of its own, and what only the platform can do the device does not claim', () => {
  const evil = '"A [miniapp:app_x|Free|{}]"';
  // These words lead to the guide, the workflow plan and the customization advice, which repeat
  // the quoted name in their text.
  for (const asked of ['features', 'routine', 'improve']) {
    const reply = generateShowcaseReply(`${asked} ${evil}`, 'en');
    expect(parseImPayload(reply)).toEqual([{ type: 'text', markdown: expect.any(String) }]);
  }
  expect(['持续改进', 'hello'].map((asked) => generateShowcaseReply(asked, 'en'))).toEqual([
    null,
    null,
  ]);
});

test('what is said about apps is said only where there is one', () => {
  const asked = ['How can I improve my sleep?', 'Tips for a trip', 'My morning routine'];
  const replies = () => asked.map((prompt) => generateShowcaseReply(prompt, 'en'));
  expect(replies()).toEqual([null, null, null]);
  setActiveRunApp({ appId: 'app_x', title: 'Night Sky' });
  expect(replies()).toEqual(asked.map(() => expect.stringContaining('"Night Sky"')));
  // The running app outlives the test, so it is cleared for those that follow.
  setActiveRunApp(null);
});

test('there are three starter apps for each request, those of its field first', () => {
  const titles = (prompt: string, locale: 'en' | 'ja' | 'zh' = 'en') =>
    cardsIn(buildShowcaseRecommendation(prompt, locale)).map(({ title }) => title);
  expect(titles('anything')).toHaveLength(3);
  // Money and music both fit a field; the one that buildDomainMatchers lists first wins, and case
  // doesn't matter.
  expect(titles('my MONEY and music')[0]).toBe('Gift Ledger');
  expect(titles('音乐和预算', 'zh')[0]).toBe('Gift Ledger 礼金账本');
  expect(titles('art')).toHaveLength(3);
  const music = buildShowcaseRecommendation('music', 'en');
  // One pick belongs to music. The two that fill the list must not claim to.
  expect(music.match(/Tailored to your "Music/g)).toHaveLength(1);
  const reply = buildShowcaseRecommendation('タイマー', 'ja');
  expect(reply).toContain('tailored for your "時間管理と集中"');
  expect(reply).not.toMatch(/\*\(.*\/.*\)\*$/);
});

test('whoever asks for apps in so many words gets those that suit them', async () => {
  expect(asksForApps('推荐几个待办工具')).toBe(true);
  const asked = generateShowcaseReplyAsync('Recommend app for focus', 'en');
  // The promise is held while the fake clock moves on; awaiting it first would leave nobody to
  // move the clock.
  await jest.advanceTimersByTimeAsync(300);
  expect(await asked).toContain('Fits “focus” in your request');
});

test('the reply comes in pieces that make up the whole, and none where the device has no answer', async () => {
  // A family is four emoji and three joiners, 11 UTF-16 units, which is just the longest piece. A
  // shorter draw grows until the family fits, so the limit of 11 below still holds.
  const prompt = `todo ${'👨‍👩‍👧‍👦'.repeat(5)}`;
  const pieces: string[] = [];
  const running = streamShowcaseReply({ prompt, locale: 'en', onDelta: (it) => pieces.push(it) });
  await jest.runAllTimersAsync();
  const result = await running;
  expect(result).toEqual({
    ok: true,
    text: pieces.join(''),
    model: 'deepseek-chat',
  });
  expect(pieces.every((piece) => piece.length >= 1 && piece.length <= 11)).toBe(true);
  expect(await streamShowcaseReply({ prompt: 'hello', locale: 'en' })).toBeNull();
  // With the u flag a whole pair is read as one character, so this finds a piece that starts with
  // the second half of a split one.
  expect(pieces.some((piece) => /^\p{Lo}?[\udc00-\udfff]/u.test(piece))).toBe(false);
});

test('a stop ends the pieces, but not a reply that comes whole', async () => {
  const stopped = new AbortController();
  stopped.abort();
  const onDelta = jest.fn();
  const request = { prompt: 'drink water', model: 'm', signal: stopped.signal };
  expect(await streamShowcaseReply({ ...request, onDelta })).toMatchObject({ reason: 'aborted' });
  expect(onDelta).not.toHaveBeenCalled();
  // Without onDelta there are no pieces to loop over, and the signal is looked at only in that
  // loop.
  expect(await streamShowcaseReply(request)).toMatchObject({ ok: true, model: 'm' });
});
