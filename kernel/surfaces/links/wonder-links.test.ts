/*
 * Follows requests for a segment while the Wonder screen offers nothing, then some segments, then
 * nothing again. The steps share the state of the module, so their order matters.
 */
import { currentAddress } from '@/testing/fake-router';
import {
  consumePendingWonderSegment,
  deliverWonderSegment,
  openWonderSegment,
  publishWonderSegments,
  readWonderSegmentParam,
  subscribeWonderSegment,
  wonderSegmentReady,
} from './wonder-links';

test('a segment goes to the screen that offers it, or waits for the next one', () => {
  expect(deliverWonderSegment('play')).toBe(false);
  // A refused delivery parks nothing; only openWonderSegment does.
  expect(consumePendingWonderSegment()).toBeNull();
  openWonderSegment('play');
  expect(currentAddress()).toBe('/wonder?segment=play');
  expect(consumePendingWonderSegment()).toBe('play');

  const heard: string[] = [];
  const leave = subscribeWonderSegment((segment) => heard.push(segment));
  publishWonderSegments(['featured', 'play']);
  expect(deliverWonderSegment('play')).toBe(true);
  // "buzz" isn't among the offered segments, so it is parked unheard and can still be taken at the
  // end.
  openWonderSegment('buzz');
  expect(heard).toEqual(['play']);
  leave();
  publishWonderSegments([]);
  expect(wonderSegmentReady('play')).toBe(false);
  expect(consumePendingWonderSegment()).toBe('buzz');
});

// Case counts, and of several values the first is read.
test.each([
  [' board ', 'board'],
  ['Board', null],
  [['buzz', 'play'], 'buzz'],
  [undefined, null],
])('the address names a segment: %j', (param, segment) => {
  expect(readWonderSegmentParam(param)).toBe(segment);
});
