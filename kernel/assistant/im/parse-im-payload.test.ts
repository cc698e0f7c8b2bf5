/*
 * Feeds whole messages to the payload parser and compares the blocks that come out. The tables
 * follow the order in which the parser tries its readers: JSON blocks first, then app tags, then
 * lists of answers, with plain text as the last resort. Further tests cover the writing of tags,
 * the time taken by awkward texts, and replies that are still growing, where the readable piece is
 * cut out first and then parsed.
 */
import { appTag, splitAtAppTags, withoutAppTags } from './app-tags';
import { readableSoFar } from './growing-reply';
import { parseImPayload } from './parse-im-payload';

const text = (markdown: string) => ({ type: 'text', markdown });
/**
 * Ids count from 1 by place, as the reader of numbered answers gives them.
 */
const options = (...labels: string[]) => ({
  type: 'options',
  items: labels.map((label, at) => ({ id: `opt-${at + 1}`, label })),
});
const json = (...blocks: unknown[]) => JSON.stringify({ blocks });

// JSON that gives no usable blocks is expected back as the text it was, as with the empty list or
// the 17 blocks. Single bad pieces cost less: nine options vanish while the "Hi" beside them
// stays. The blank first option still counts for the numbering, so "C" becomes "opt-3". A percent
// of 45 turns into 0.45, and values out of range leave the block without progress.
test.each<[string, unknown, object[]]>([
  ['nothing', undefined, [text('')]],
  ['words', ' Hello ', [text('Hello')]],
  ['a bare list', '["Hi", " ", 5, null]', [text('Hi')]],
  ['a list of nothing', '[" ", null]', [text('[" ", null]')]],
  ['an empty list', '{"blocks":[]}', [text('{"blocks":[]}')]],
  [
    'too many blocks',
    JSON.stringify(Array(17).fill('a')),
    [text(JSON.stringify(Array(17).fill('a')))],
  ],
  ['broken JSON', '{"blocks":[', [text('{"blocks":[')]],
  [
    'what is no block',
    json(
      { type: 'card', text: 'Words' },
      { type: 'constructor', title: 'Title' },
      { label: 'Label' },
    ),
    [text('Words'), text('Title'), text('Label')],
  ],
  [
    'options',
    json({
      type: 'options',
      prompt: 'Which?',
      items: [' ', { id: 'b', text: 'B' }, { label: 'C' }],
    }),
    [
      {
        type: 'options',
        prompt: 'Which?',
        items: [
          { id: 'b', label: 'B' },
          { id: 'opt-3', label: 'C' },
        ],
      },
    ],
  ],
  ['too many options', json('Hi', { type: 'options', items: Array(9).fill('a') }), [text('Hi')]],
  [
    'cards, whose way on is checked',
    json(
      { type: 'card', title: 'A', action: { label: 'Go', appId: 'no app', href: '/explore' } },
      {
        type: 'card',
        title: 'B',
        summary: 'b',
        action: { label: 'Go', href: 'javascript:alert(1)' },
      },
      { type: 'card', title: 'C', action: { appId: 'app_a' } },
    ),
    [
      { type: 'card', title: 'A', action: { label: 'Go', href: '/explore' } },
      { type: 'card', title: 'B', summary: 'b' },
      { type: 'card', title: 'C' },
    ],
  ],
  [
    'an app',
    json({
      type: 'miniapp',
      title: 'A',
      appId: 'app_a',
      script: { template: 't' },
      taskPrompt: ' Go ',
    }),
    [
      {
        type: 'miniapp',
        title: 'A',
        appId: 'app_a',
        ghostScript: { template: 't' },
        taskPrompt: 'Go',
      },
    ],
  ],
  [
    'progress',
    json(
      { type: 'progress', title: 'A', percent: 45, meta: 'Soon' },
      { type: 'progress', title: 'B', progress: 0, value: 1 },
      { type: 'progress', title: 'C', progress: -1, percent: 150 },
    ),
    [
      { type: 'progress', title: 'A', progress: 0.45, status: 'Soon' },
      { type: 'progress', title: 'B', progress: 0 },
      { type: 'progress', title: 'C' },
    ],
  ],
  [
    'a question',
    json({ type: 'confirm', title: 'Save?', text: 'As a note', confirm: 'Yes', reject: 'No' }),
    [{ type: 'confirm', title: 'Save?', body: 'As a note', accept: 'Yes', reject: 'No' }],
  ],
])('a message of %s', (_, message, payload) => {
  // toEqual takes a key that is undefined for one that is absent, so these cases don't tell the
  // two apart.
  expect(parseImPayload(message)).toEqual(payload);
});

const app = (appId: string, title: string, ghostScript?: object) => ({
  type: 'miniapp',
  appId,
  title,
  ...(ghostScript && { ghostScript }),
});

// A task without a template gets one by a word in the id: "memo" gives "list.add". For "water" it
// would be "form.submit", but a task with an option becomes "option.tap". The id "app_x" matches
// no word and gets parameters alone. An id that no app can have is dropped from the text around
// it, but a message of nothing else stays as typed. In the last case the tag ends at the first
// closing bracket, which leaves "}]" as text.
test.each<[string, object[]]>([
  ['Try [miniapp:app_a] now', [text('Try'), app('app_a', 'app_a'), text('now')]],
  ['Try [miniapp:settings|Settings] now', [text('Try'), text('now')]],
  ['[miniapp:settings]', [text('[miniapp:settings]')]],
  [
    '[miniapp:app_memo| Memo |{"item1":"Milk"}]',
    [app('app_memo', 'Memo', { template: 'list.add', params: { item1: 'Milk' } })],
  ],
  [
    '[miniapp:app_water|Water|{"option":1}]',
    [app('app_water', 'Water', { template: 'option.tap', params: { option: 1 } })],
  ],
  ['[miniapp:app_x|X|{"template":"t"}]', [app('app_x', 'X', { template: 't' })]],
  ['[miniapp:app_x|X|{"a":1}]', [app('app_x', 'X', { params: { a: 1 } })]],
  ['[miniapp:app_x|X|5]', [app('app_x', 'X')]],
  ['[miniapp:app_x|X|{"a":[1]}]', [app('app_x', 'X'), text('}]')]],
])('the tag in %s', (message, payload) => {
  expect(parseImPayload(message)).toEqual(payload);
});

test('a tag can be read again, whatever it was made of, and nobody else can put one in', () => {
  const task = { template: 'list.add', params: { item1: 'Milk [2 l]' } };
  const tag = appTag({ appId: 'app_a', title: 'Tip [miniapp:app_b|x] Splitter', task });
  // The title loses its brackets, and its bar becomes a space, so it can't open a tag of its own.
  // The task comes back unchanged, even with a bracket inside.
  expect(splitAtAppTags(`Hi ${tag}`)).toEqual([
    'Hi ',
    { appId: 'app_a', title: 'Tip miniapp:app_b x Splitter', task },
    '',
  ]);
  // Cutting the inner "[miniapp:" out once would join the rest into a new tag. A length of 1 means
  // that no tag was found.
  expect(splitAtAppTags(withoutAppTags('[[miniapp:miniapp:app_b|x]'))).toHaveLength(1);
});

/**
 * Three ways to mark an answer. On lines of their own the marks needn't match or count up.
 */
const LIST = '1. Red\n2) Blue\nc. Green';

// A list needs a phrase that asks for a choice, at least two answers, and no sign of instructions.
// That sign is matched by case: "step 1" keeps the text whole, "Step 1" doesn't. "It is 1.0.2"
// holds two full stops, reads as more than one sentence and so spoils the whole list.
test.each<[string, object[]]>([
  [
    `Please choose:\n${LIST}\nor wait`,
    [text('Please choose:'), options('Red', 'Blue', 'Green'), text('or wait')],
  ],
  [
    `Which one would you like?\r\n\r\n1. Red\r\n2. Blue`,
    [text('Which one would you like?'), options('Red', 'Blue')],
  ],
  [`In step 1, please choose:\n${LIST}`, [text(`In step 1, please choose:\n${LIST}`)]],
  [
    `In Step 1, please choose:\n${LIST}`,
    [text('In Step 1, please choose:'), options('Red', 'Blue', 'Green')],
  ],
  [`Colours:\n${LIST}`, [text(`Colours:\n${LIST}`)]],
  ['Please choose:\n1. Red', [text('Please choose:\n1. Red')]],
  ['Please choose:\n1. Red\n2. It is 1.0.2', [text('Please choose:\n1. Red\n2. It is 1.0.2')]],
  [
    'So, please choose one: 1. Red 2. Blue',
    [text('So, please choose one:'), options('Red', 'Blue')],
  ],
  ['请选择：1.红色 2.蓝色', [text('请选择：'), options('红色', '蓝色')]],
  ['Please choose: 1. Red', [text('Please choose: 1. Red')]],
])('the answers in %j', (message, payload) => {
  expect(parseImPayload(message)).toEqual(payload);
});

test('no text keeps the reader busy', () => {
  const began = performance.now();
  // At 15 + 210 + 3 = 228 characters the text stays within the 240 allowed for answers in one
  // line, so the list is really split and counted. It fails there, because 9 doesn't follow 1.
  parseImPayload(`please choose: ${'1.1'.repeat(70)} 9.`);
  expect(performance.now() - began).toBeLessThan(500);
});

test('tags that are never closed take no time', () => {
  const start = performance.now();
  // Each opening could send a search to the end of the text, which adds up over 10,000 of them.
  // The single block is the message itself.
  expect(parseImPayload('[miniapp:a|b|'.repeat(10_000))).toHaveLength(1);
  expect(performance.now() - start).toBeLessThan(200);
});

test('while a reply of blocks grows, nobody reads its JSON', () => {
  const card = { type: 'card', title: 'Tea', action: { label: 'Open', appId: 'app_a' } };
  // Quotes, a line break and a control character are escaped in JSON, so some of the cuts below
  // fall in the middle of an escape.
  const whole = json({ type: 'text', markdown: 'Say "hi",\n{you} \u0007' }, card, {
    progress: 0.5,
  });
  // Every beginning of the reply, one character longer each time.
  const shown = [...whole].map((_, at) => readableSoFar(whole.slice(0, at + 1)));
  // Beginnings with nothing to show yet are left out.
  const read = shown.filter(Boolean).map(parseImPayload);
  // An empty pair of brackets would be a payload without blocks.
  expect(JSON.stringify(read.map((blocks) => blocks.map(({ type }) => type)))).not.toContain('[]');
  // The words never get fewer.
  const words = read.map(([first]) => (first?.type === 'text' ? first.markdown : '').length);
  // Sorting works in place, hence the copy.
  expect(words).toEqual([...words].sort((a, b) => a - b));
  expect(read.at(-1)).toEqual(parseImPayload(whole));
  // The outer key "blocks" would turn up in a block if raw JSON had been taken for words.
  expect(read.flat().filter((block) => JSON.stringify(block).includes('blocks'))).toEqual([]);
});

// A bracket or brace at the start doesn't make a text JSON. An app tag is held back until it is
// complete, but another open bracket is shown at once.
test.each([
  ['[Note] One, {two', '[Note] One, {two'],
  ['{a, b} is a set', '{a, b} is a set'],
  ['Try [miniapp:app_a|Ti', 'Try '],
  ['Try [link', 'Try [link'],
])('of "%s" one reads "%s"', (text, readable) => {
  expect(readableSoFar(text)).toBe(readable);
});
