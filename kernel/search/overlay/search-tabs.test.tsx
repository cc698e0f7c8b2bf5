/*
 * Checks that an empty tab tells a failed read from a true lack of apps, by rendering the same
 * empty lists with and without a retry callback.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { SearchTabs } from './search-tabs';
import { shownLists } from './shown-lists';

test('apps that could not be read do not pass for none', async () => {
  const onReadApps = jest.fn();
  // All sources are empty, samples too, so that the tab has no rows to show.
  const nothing = { history: [], favorites: [], trending: [], recommend: [], samples: [] };
  const tabs = (tab: 'favorite' | 'recent', onRead: (() => void) | null) => (
    <SearchTabs
      tab={tab}
      lists={shownLists({ ...nothing, query: '', tab })}
      listKey=""
      isIdle
      onReadApps={onRead}
      onTab={() => {}}
      onStar={() => {}}
      onOpen={() => {}}
    />
  );
  const { rerender } = await renderInApp(tabs('favorite', onReadApps));
  await fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onReadApps).toHaveBeenCalledTimes(1);
  // The callback is still given here, but the recent tab shows its plain empty text in spite of
  // it.
  await rerender(tabs('recent', onReadApps));
  expect(screen.getByText('Apps you open show up here.')).toBeTruthy();
  await rerender(tabs('favorite', null));
  expect(screen.getByText('Apps you save show up here.')).toBeTruthy();
});
