/*
 * Feeds made-up scroll events to an `AppScroll` and counts the calls of `onEndReached`. The
 * scroller is 600 high and the threshold is the default 160.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { AppScroll } from './app-scroll';

const at = (y: number, height = 2000) => ({
  nativeEvent: {
    contentOffset: { x: 0, y },
    contentSize: { width: 300, height },
    layoutMeasurement: { width: 300, height: 600 },
  },
});

test('the end is reported when it comes near, once in a while, and never for short content', async () => {
  const onEndReached = jest.fn();
  const { root } = await render(<AppScroll onEndReached={onEndReached} />);
  const scroll = (event: ReturnType<typeof at>) => root && fireEvent.scroll(root, event);
  await scroll(at(0, 500));
  await scroll(at(1239));
  expect(onEndReached).not.toHaveBeenCalled();
  // The end counts as near from 2000 - 160 = 1840 on: 600 + 1239 falls one short, 600 + 1240 meets
  // it.
  await scroll(at(1240));
  await scroll(at(1300));
  expect(onEndReached).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(501);
  await scroll(at(1400));
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
