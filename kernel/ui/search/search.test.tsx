/*
 * Covers the pieces of search: how a suggestion is worded, the order of events in the field, the
 * toasts of the recent chips, and what a filter reports. The toast is mocked, so the tests read
 * its calls and press its undo by running the action's callback. No toast is drawn.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { renderInApp } from '@/testing/render-in-app';
import { AppFilterRail } from './app-filter-rail';
import { AppSearchField } from './app-search-field';
import { RecentSearchChips } from './recent-search-chips';
import { suggestLabel } from './suggest-label';

jest.mock('@/kernel/ui/toast/show-toast', () => ({ showToast: jest.fn() }));

const texts = UI_TEXTS.english.recentSearch;
const toasts = () => jest.mocked(showToast).mock.calls.map(([text, how]) => [text, how?.type]);
/**
 * Takes the undo of the newest toast, so repeated presses follow the chain from one missed undo to
 * the next. Without an action it does nothing.
 */
const pressUndo = () =>
  act(async () => jest.mocked(showToast).mock.lastCall?.[1]?.action?.onPress());

beforeEach(() => jest.mocked(showToast).mockClear());

// In the first row both app words stand at the end and go as one run. The second would be left
// empty, so the item itself is kept. In the fourth a trailing space hides the word from the end
// pattern, so it turns into "应用" and the space is trimmed afterwards. "Miniapplause" has no word
// boundary after "app".
test.each([
  ['记账小程序微应用', '记账'],
  ['小程序', '小程序'],
  ['微应用商店', '应用商店'],
  ['做个小程序 ', '做个应用'],
  ['Budget MiniApps and a mini-app', 'Budget App and a App'],
  ['Miniapplause', 'Miniapplause'],
])('the suggestion "%s" reads "%s"', (item, label) => {
  expect(suggestLabel(item)).toBe(label);
});

test('clearing empties the text before it is told', async () => {
  const heard: string[] = [];
  await renderInApp(
    <AppSearchField
      value="a"
      onChangeText={(text) => heard.push(`text "${text}"`)}
      onClear={() => heard.push('clear')}
      voiceLabel="Speak"
    />,
  );
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await fireEvent.press(screen.getByRole('button', { name: 'Clear search' }));
  expect(heard).toEqual(['text ""', 'clear']);
});

test('an undo that misses can be tried again with the terms that were cleared', async () => {
  const onRestore = jest
    .fn()
    .mockResolvedValueOnce({})
    .mockResolvedValueOnce({})
    .mockResolvedValue({ terms: ['sun'] });
  await renderInApp(
    <RecentSearchChips
      title="Recent"
      terms={['sun', 'sea']}
      clearLabel="Clear all"
      onPick={jest.fn()}
      onClear={async () => ({ terms: [], landing: 'run' })}
      onRestore={onRestore}
    />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Clear all' }));
  // Two presses miss and the third succeeds, which adds no toast: one for the clearing and two
  // misses make three.
  for (let press = 0; press < 3; press += 1) await pressUndo();
  expect(toasts()).toEqual([
    [texts.clearedThisRun, 'warning'],
    [texts.undoMissed, 'error'],
    [texts.undoMissed, 'error'],
  ]);
  expect(onRestore.mock.calls).toEqual(Array(3).fill([['sun', 'sea']]));
});

// The second row lacks `terms`, which outweighs its landing of "kept".
test.each([
  [{ terms: [], landing: 'kept' }, texts.cleared, 'success'],
  [{ landing: 'kept' }, texts.clearMissed, 'error'],
])('the outcome %j is told as "%s"', async (outcome, text, type) => {
  await renderInApp(
    <RecentSearchChips
      title="Recent"
      terms={['sun']}
      clearLabel="Clear all"
      onPick={jest.fn()}
      onClear={async () => outcome}
    />,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Clear all' }));
  expect(toasts()).toEqual([[text, type]]);
  // No `onRestore` was given, so there is no undo to offer.
  expect(jest.mocked(showToast).mock.lastCall?.[1]?.action).toBeUndefined();
});

test('a filter reports its id, also where two read alike; the chosen one rests', async () => {
  const choose = jest.fn();
  const options = [
    { id: 'a', label: 'New' },
    { id: 'b', label: 'New' },
  ];
  await renderInApp(<AppFilterRail options={options} value="a" onChange={choose} />);
  // Both tabs are pressed, but "a" is already chosen, so only "b" is reported.
  for (const tab of screen.getAllByRole('tab')) await fireEvent.press(tab);
  expect(choose.mock.calls).toEqual([['b']]);
});
