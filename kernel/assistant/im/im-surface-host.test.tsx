/*
 * Draws a whole message whose app tag carries an awkward task.
 */
import { screen } from '@testing-library/react-native';
import { renderInApp } from '@/testing/render-in-app';
import { ImSurfaceHost } from './im-surface-host';

test('a task whose words are none is no reason not to show the message', async () => {
  // With numbers as `toString` and `valueOf`, turning the inner object into a string throws.
  const task = '{"item1":{"toString":1,"valueOf":1}}';
  await renderInApp(<ImSurfaceHost payload={`Here: [miniapp:app_memo|Memo|${task}]`} />);
  expect(screen.getByText('Memo')).toBeTruthy();
});
