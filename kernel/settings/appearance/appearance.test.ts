/*
 * Checks the plain functions behind the appearance panel without rendering: moving tabs, finding
 * the current view from a path, and choosing the pinned apps.
 */
import { DEFAULT_TAB_ORDER } from '@/kernel/nav/tab-order';
import { pinsOf } from './live-pins';
import { moveTab } from './move-tab';
import { createWorkspaceViews, readPath, viewActive } from './workspace-views';

// The default order is index, today, create, wonder. Moving place 1 by -1 swaps today with index;
// undefined stands for a move that is refused, such as one past the start.
test.each([
  [1, -1, 'today index create wonder'],
  [1, 1, 'index create today wonder'],
  [0, -1, undefined],
  // Wonder stays the last.
  [2, 1, undefined],
  [3, -1, undefined],
  [3, 1, undefined],
] as const)('the tab at %i, moved by %i', (from, step, order) => {
  expect(moveTab(DEFAULT_TAB_ORDER, from, step)?.join(' ')).toBe(order);
});

// At most one view may match; a path like '/market' belongs to none.
test.each([
  ['/', 'standard'],
  [' ', 'standard'],
  ['/(tabs)/index', 'standard'],
  ['/today/', 'today'],
  ['/create', 'studio'],
  ['/market', undefined],
])('at "%s" the current view is %s', (path, id) => {
  const current = createWorkspaceViews().filter((view) => viewActive(view.id, readPath(path)));
  expect(current.map((view) => view.id)).toEqual(id ? [id] : []);
});

// The blank title and the malformed id drop out, ' app_2 ' adds no second pin, and app_5 comes
// after the three places are taken.
test('three apps are pinned at most, each once and with a name', () => {
  const app = (appId: string, title = appId) => ({ appId, title });
  const apps = [app('app_1', ' '), app('not an id'), app('app_2'), app(' app_2 '), app('app_3')];
  expect(pinsOf([...apps, app('app_4'), app('app_5')]).map(({ appId }) => appId)).toEqual([
    'app_2',
    'app_3',
    'app_4',
  ]);
});
