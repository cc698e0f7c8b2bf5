/*
 * Holds `branchOf` to the first telling word in English and Chinese; "happy" must not count as
 * "app", nor a bare 2048 as coding.
 */
import { branchOf } from './request-words.ts';

test.each([
  ['Make a picture of a red fox', 'visual'],
  ['Draw a fox that sings a song', 'visual'],
  ['Write an article about music', 'writing'],
  ['Make an app for my band', 'coding'],
  ['Build a 2048', 'coding'],
  ['画一只听音乐的狐狸', 'visual'],
  ['写一首关于大海的歌', 'music'],
  ['Tell me about happy cats', null],
  ['My plans for 2048', null],
])('"%s" is for %s', (request, branch) => {
  expect(branchOf(request)).toBe(branch);
});
