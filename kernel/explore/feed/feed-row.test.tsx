/*
 * Drives a feed row through its accessibility actions alone, as a screen reader would, and checks
 * the callbacks, the saved store and the new label.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { savedContent } from '@/kernel/explore/kept/saved-content';
import { pass, renderInApp } from '@/testing/render-in-app';
import { ExploreFeedRow } from './feed-row';

test('a screen reader finds one stop, which opens the piece and offers the rest', async () => {
  const [onPress, onMenu] = [jest.fn(), jest.fn()];
  const card = { id: 'p1', title: 'Harbour', body: 'Piano', tag: 'Music', author: 'mira' };
  await renderInApp(
    <ExploreFeedRow card={card} stamp="" onPress={onPress} onMenu={onMenu} onEnlarge={jest.fn()} />,
  );
  // The empty stamp leaves no gap in the label.
  const row = screen.getByLabelText('Harbour, mira, Music, Piano');
  const choose = (actionName: string) =>
    fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName } });
  await choose('activate');
  await choose('menu');
  // Each callback has run once, with the card as its only argument.
  expect([onPress.mock.calls, onMenu.mock.calls]).toEqual([[[card]], [[card]]]);
  await choose('save');
  // Saving is not awaited by the row, so the test lets some time pass before it looks.
  await pass(100);
  expect(savedContent.get()).toMatchObject([{ id: 'p1', title: 'Harbour' }]);
  expect(row.props.accessibilityActions).toContainEqual({ name: 'save', label: 'Saved' });
});
