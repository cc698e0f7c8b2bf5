import {
  classifyTaskIntent,
  mapBranchToNoteKind,
  mapCreateCategoryToNoteKind,
  suggestIntentBranch,
} from './note-kind';

test.each([
  ['', undefined, 'ideas'],
  ['Compose a song', undefined, 'music'],
  ['写一首歌，再画四格漫画', undefined, 'music'],
  ['Draw a manga hero', undefined, 'comic'],
  ['开发一个贪吃蛇，还要 logo', undefined, 'coding'],
  ['Design a game', undefined, 'visual'],
  ['with towers', 'DRAW A castle', 'visual'],
  ['工具', '做一个', 'ideas'],
  ['明天提醒我买牛奶', undefined, 'tasks'],
  ['Trust the therapy, not the silicon', undefined, 'ideas'],
  ['Scripts in Rust, todos in 我的rap歌', undefined, 'music'],
  ['Write speeches', undefined, 'writing'],
  ['Two todos', undefined, 'tasks'],
])('%j below the title %j is of the kind %s', (body, title, kind) => {
  expect(classifyTaskIntent(body, title)).toBe(kind);
});

test('engine and studio name the same kinds in their own words', () => {
  expect(suggestIntentBranch('四格漫画')).toBe('visual');
  expect(suggestIntentBranch('读书笔记')).toBeNull();
  expect(mapBranchToNoteKind('VIDEO ', '条漫')).toBe('comic');
  expect(mapBranchToNoteKind('unknown')).toBe('ideas');
  expect(mapCreateCategoryToNoteKind('assistant')).toBe('tasks');
  expect(mapCreateCategoryToNoteKind('assistant', 'write lyrics')).toBe('music');
});
