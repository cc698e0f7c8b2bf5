import { splitCompoundPrompt, splitIntoSubtasks } from './split-prompt';

test.each([
  ['画一只猫，写一首诗', ['画一只猫', '写一首诗']],
  ['画一只猫 并且， 写一首诗', ['画一只猫', '写一首诗']],
  ['做一个番茄钟，同时写一首歌，以及画一张海报', ['做一个番茄钟', '写一首歌', '画一张海报']],
  ['画一只猫和写一首诗', ['画一只猫和', '写一首诗']],
  ['Draw a cat; write a song about it', ['Draw a cat', 'write a song about it']],
  ['Draw a cat\n\nin a hat\nWrite me a song', ['Draw a cat\n\nin a hat', 'Write me a song']],
  ['以秋天为主题，写一首诗；画一只猫', ['以秋天为主题，写一首诗', '画一只猫']],
])('%s: each request by itself', (text, parts) => {
  expect(splitCompoundPrompt(text)).toEqual(parts);
});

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
  '計画一つ\n企画一つの絵',
])('%s: one request, with all that was said about it', (text) => {
  expect(splitCompoundPrompt(` ${text}\n`)).toEqual([text]);
});

test('nothing asks for nothing, and each part keeps the chosen category', () => {
  expect(splitIntoSubtasks(' \n', 'music')).toEqual([]);
  expect(splitIntoSubtasks('画一张海报；写一首歌', 'notes')).toEqual([
    { prompt: '画一张海报', category: 'notes', kind: 'analysis' },
    { prompt: '写一首歌', category: 'notes', kind: 'analysis' },
  ]);
});
