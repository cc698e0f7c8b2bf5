/*
 * Tables of examples fix two heuristics: which items pass for apps, and what is left of an app's
 * title once words for "app" are taken out.
 */
import { isAppLikeItem } from './app-likeness';
import { cleanAppDisplayTitle } from './display-title';

test.each([
  [false, undefined],
  [false, { kind: 'music', title: 'Game of puzzle' }],
  [false, { id: 'app_x', openUrl: 'https://a.example/apps/clip.MP4?x=1' }],
  [false, { kind: 'text', title: 'Plan a game night' }],
  [true, { kind: 'code', title: 'A drawing board for my kids' }],
  [false, { title: '做一张海报' }],
  [true, { prompt: '一键开发海报小程序' }],
  [false, { title: 'Concept art of a timer' }],
  [true, { title: 'A pomodoro timer' }],
  [true, { kind: 'Game' }],
  [true, { mediaUrl: 'https://a.example/x/index.html' }],
  [false, { id: 'n1', title: 'Memories of gamers' }],
])('app-like: %p for %j', (isApp, item) => {
  expect(isAppLikeItem(item)).toBe(isApp);
});

// Inner spaces stay as they were, so "My mini app for tea" keeps two; a title with nothing left
// becomes "App".
test.each([
  ['App: Timer', 'Timer'],
  ['微应用 - 番茄钟小程序', '番茄钟'],
  ['Apple Picker', 'Apple Picker'],
  ['My mini app for tea', 'My  for tea'],
  ['MiniApp 小程序', 'App'],
  [' ', 'App'],
])('%j is shown as %j', (title, shown) => {
  expect(cleanAppDisplayTitle(title)).toBe(shown);
});
