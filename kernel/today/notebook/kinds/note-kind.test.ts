/*
 * Runs real prompts in several languages through the word lists and checks what comes out at each
 * stage: the kind of a note, the branch offered for a prompt, and whether the prompt is a question
 * at all. The tables pair near misses, such as a word inside another word or one that means
 * something else in another language, with prompts that should match. Whoever adds a word or
 * reorders the rules sees here which neighbours it disturbs.
 */
import { isQuestion } from './is-question';
import {
  classifyTaskIntent,
  mapBranchToNoteKind,
  mapCreateCategoryToNoteKind,
  suggestIntentBranch,
} from './note-kind';

// Several rows hold words of two kinds and so fix the order of the rules: "Design a game" gets
// past the early visual check because of "game", but is still visual, as CODING_WORDS has no bare
// "game".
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

// A technique counts only when something to build follows it directly. In "a python quiz" the name
// stays and gives coding; in "Python是做什么的？" it is blanked out and nothing is left to match.
test.each([
  ['build a react app', 'coding'],
  ['a python quiz', 'coding'],
  ['用python写一个脚本', 'coding'],
  ['用HTML做一个网页', 'coding'],
  ['Python是做什么的？', null],
  ['My python escaped', null],
  ['O que é HTML?', null],
  ['HTML क्या है', null],
  ['J’ai perdu la vue', null],
  ['My plans for 2048', null],
])('%j is offered as %s', (prompt, branch) => {
  expect(suggestIntentBranch(prompt)).toBe(branch);
});

// "Come up with" and "Come si crea" share a first word, so the wish has to be tested before the
// first words. The cafe row is true only because its last sentence is asked again by itself.
test.each([
  ['how do i get rust off a pan', true],
  ['Can you please build a website?', false],
  ['Kannst du mir eine App bauen?', false],
  ['画一张哪吒', false],
  ['Come up with a logo for a bakery', false],
  ['Come si crea un logo', true],
  ['Dove over the sea at dawn', false],
  ['どうぶつの森みたいなゲームを作って', false],
  ['开发一个今天吃什么的应用', false],
  ['Make a quiz: who invented what?', false],
  ['Wie lerne ich HTML', true],
  ['做饭需要什么工具？', true],
  ['五子棋怎么玩', true],
  ['能帮我做一个计算器吗？', false],
  ['做一个教人如何理财的应用', false],
  ['CSSとは何ですか', true],
  ['Hi, how do I make an app?', true],
  ['Can you tell me how to make an app?', true],
  ['I have a question: how do I make an app?', true],
  ['Please explain this python code', true],
  ['我想知道怎么做一个应用', true],
  ['Kannst du mir sagen, wie man eine App macht?', true],
  ['アプリはどうやって作りますか', true],
  ['An app that tells me how to cook', false],
  ['Short video showing how to tie a tie', false],
  ['Lied darüber, wie ich dich vermisse', false],
  ['Vídeo cómo hacer pan', false],
  ['生成教人怎么做饭的视频', false],
  ['I want to know where my money goes: build a tracker', false],
  ['Explain our product in a short video', false],
  ['Hey, please come up with a game', false],
  ['Can I make an app without coding?', true],
  ['I have a cafe. How do I make an app for it?', true],
  ['世界上真的有外星人吗？', true],
  ['Can I have a picture of my cat?', false],
  ['Est-ce que tu peux me faire un logo ?', false],
  ['タイマーを作れますか？', false],
  ['帮我做个应用，记录我每天吃了什么', false],
])('%j is a question: %s', (prompt, expected) => {
  expect(isQuestion(prompt)).toBe(expected);
});

test('engine and studio name the same kinds in their own words', () => {
  // The kind here is comic, which the engine makes under its visual branch.
  expect(suggestIntentBranch('四格漫画')).toBe('visual');
  expect(suggestIntentBranch('读书笔记')).toBeNull();
  // The name is trimmed and lowercased before the lookup, then the text refines it.
  expect(mapBranchToNoteKind('VIDEO ', '条漫')).toBe('comic');
  expect(mapBranchToNoteKind('unknown')).toBe('ideas');
  // With no text an assistant job is a task; with text its words decide.
  expect(mapCreateCategoryToNoteKind('assistant')).toBe('tasks');
  expect(mapCreateCategoryToNoteKind('assistant', 'write lyrics')).toBe('music');
});
