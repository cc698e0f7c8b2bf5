/*
 * Pins down when a prompt becomes several works and when it stays one. The first table lists texts
 * that must be split, with the exact parts; the second lists texts that look alike but must stay
 * whole. The last test covers empty input and what each part carries along.
 */
import { splitCompoundPrompt, splitIntoSubtasks } from './split-prompt';

// Separators between parts are dropped, but "和" stays, as that text is cut right before "写".
// Bullets of the same kind are separate requests, while a bullet under a numbered item is its
// detail. After "Draw a cat:" the blank line ends the details, so "Write a song" stands alone;
// "Thank you!" asks for nothing and joins it.
test.each([
  ['画一只猫，写一首诗', ['画一只猫', '写一首诗']],
  ['画一只猫 并且， 写一首诗', ['画一只猫', '写一首诗']],
  ['做一个番茄钟，同时写一首歌，以及画一张海报', ['做一个番茄钟', '写一首歌', '画一张海报']],
  ['画一只猫；然后帮我写一首诗', ['画一只猫', '然后帮我写一首诗']],
  ['Draw a cat\nThen, please write a song', ['Draw a cat', 'Then, please write a song']],
  ['画一只猫和写一首诗', ['画一只猫和', '写一首诗']],
  ['Draw a cat; write a song about it', ['Draw a cat', 'write a song about it']],
  ['Draw a cat\n\nin a hat\nWrite me a song', ['Draw a cat\n\nin a hat', 'Write me a song']],
  ['以秋天为主题，写一首诗；画一只猫', ['以秋天为主题，写一首诗', '画一只猫']],
  [
    '1. Draw a cat\n   - make a hat for it\n2. Write a song',
    ['1. Draw a cat\n   - make a hat for it', '2. Write a song'],
  ],
  [
    'Two things please\n- Draw a cat\n- Write a song',
    ['Two things please\n- Draw a cat', '- Write a song'],
  ],
  [
    'Draw a cat:\n- paint a hat\n\nWrite a song\nThank you!',
    ['Draw a cat:\n- paint a hat', 'Write a song\nThank you!'],
  ],
])('%s: each request by itself', (text, parts) => {
  expect(splitCompoundPrompt(text)).toEqual(parts);
});

// Here the later lines are details, or don't begin with a request. The last text contains kana and
// is returned before any cutting.
test.each([
  '以秋天为主题，写一首诗',
  '以秋天为主题写一首诗',
  '帮我画一张猫的海报',
  '做一个能写一首诗的应用',
  '写首诗',
  '画面要温暖；色彩要柔和',
  'Draw a cat and write a song',
  'A poster for a jazz night\nDate: 5 May\nPlace: the old mill; doors at 8',
  'Ein Plakat; ein Lied',
  'Build a habit tracker\n- Make a calendar for it\n- Write a motto a day\n- Create a chart',
  'Build a habit tracker\n\n1. Make a calendar\n2) Write a motto; draw a chart',
  'Build a habit tracker with:\nMake a calendar\nWrite a motto',
  'Build a habit tracker\nand make a chart\n  draw a line for each week',
  '做一个习惯打卡应用：\n- 制作一个日历\n- 设计一个图表',
  '开发一个记账应用\n1、设计一个图表\n2、写一个提醒',
  'Write a story about a girl.\nShe wants to build a boat; her brother wants to make a kite.',
  'Create a song\nVerse 1: I want to write a letter\nVerse 2: and draw a heart',
  '帮我写一个故事：小明画一只猫；妈妈做一个蛋糕',
  '計画一つ\n企画一つの絵',
])('%s: one request, with all that was said about it', (text) => {
  // The added space and line break must vanish, while everything inside stays as written.
  expect(splitCompoundPrompt(` ${text}\n`)).toEqual([text]);
});

test('nothing asks for nothing, and each part keeps the chosen category', () => {
  expect(splitIntoSubtasks(' \n', 'music')).toEqual([]);
  // The kind follows from the category, not from the words, so poster and song get the same one.
  expect(splitIntoSubtasks('画一张海报；写一首歌', 'notes')).toEqual([
    { prompt: '画一张海报', category: 'notes', kind: 'analysis' },
    { prompt: '写一首歌', category: 'notes', kind: 'analysis' },
  ]);
});
