/*
 * Checks which name `resolveTaskDisplayName` picks for a locale and a task.
 */
import { resolveTaskDisplayName } from './task-names';

const sent = { displayNameZh: '服务器', displayNameEn: 'Server' };

// The `constructor` row needs `Object.hasOwn`: a plain lookup would find the member that every
// object inherits, not a name.
test.each([
  ['fr', { taskType: 'image_generation', ...sent }, 'Art visuel'],
  [undefined, { taskType: 'image_generation', ...sent }, 'Visual Art'],
  ['zh-TW', { taskType: 'new', ...sent }, '服务器'],
  ['de', { taskType: 'new', ...sent }, 'Server'],
  ['de', { taskType: 'new', displayNameZh: '服务器' }, '服务器'],
  ['en', { taskType: 'constructor' }, 'constructor'],
])('in %s a task is called by our name, else by the one that was sent', (locale, task, name) => {
  expect(resolveTaskDisplayName(task, locale)).toBe(name);
});
