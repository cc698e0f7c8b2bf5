import { branchOf } from './request-words.ts';

test.each([
  ['Make a picture of a red fox', 'visual'],
  ['Draw a fox that sings a song', 'visual'],
  ['Write an article about music', 'writing'],
  ['Make an app for my band', 'coding'],
  ['画一只听音乐的狐狸', 'visual'],
  ['写一首关于大海的歌', 'music'],
  ['Tell me about happy cats', null],
])('"%s" is for %s', (request, branch) => {
  expect(branchOf(request)).toBe(branch);
});
