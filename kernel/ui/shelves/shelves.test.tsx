/*
 * Checks the words on a poster's chip as a plain function, then renders the rail and the grid to
 * see what a poster and a tile show.
 */
import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { AppPosterRail } from './app-poster-rail';
import { AppTileGrid } from './app-tile-grid';
import { posterTag } from './poster-tag';

// Case and outer spaces don't matter, but the whole tag must match: "mine!" stays as it is.
test.each([
  [' MINE ', 'My creation · App'],
  ['My creation', 'My creation · App'],
  ['我發布的', 'My creation · App'],
  ['mine!', 'mine!'],
  [' Jazz ', 'Jazz'],
  ['  ', 'App'],
  [undefined, 'App'],
])('a poster tagged %j says "%s"', (tag, words) => {
  expect(posterTag(tag, 'App', 'My creation')).toBe(words);
});

test('a poster shows what its work is, and no empty badge', async () => {
  await renderInApp(
    <AppPosterRail items={[{ id: 'a', title: '贪吃蛇', hot: '  ', cover: '  ' }]} />,
  );
  // The chip's word comes right before the title; a hot word would stand ahead of both.
  expect(screen.getByRole('button', { name: /贪吃蛇/ })).toHaveTextContent('App贪吃蛇');
});

test('the letters of a tile win over its icon', async () => {
  const tile = { id: 'a', title: 'Quick Notes', body: '', hint: '', icon: 'bell' } as const;
  await renderInApp(<AppTileGrid items={[tile]} />);
  expect(screen.getByText('QN')).toBeVisible();
});
