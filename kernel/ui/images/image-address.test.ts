/*
 * Checks how `resolveImageAddress` fits an address to its box.
 */
import { resolveImageAddress } from './image-address';

const PHOTO = 'https://images.unsplash.com/photo-1';
const SECOND = 'https://covers.fastly.net/a.png';

// The hint is twice the width, held between 80 and 320: 40 gives 80, 100 gives 200, and 200 would
// give 400 but gets 320. A `null` in the last column means that the address stays as it was.
test.each([
  ['a small box', PHOTO, 40, `${PHOTO}?w=80&q=75&auto=format`],
  ['twice the width', `${PHOTO}?fit=crop`, 100, `${PHOTO}?fit=crop&w=200&q=75&auto=format`],
  ['no more than 320', PHOTO, 200, `${PHOTO}?w=320&q=75&auto=format`],
  ['a hint it has', `${PHOTO}?w=400&q=90`, 40, `${PHOTO}?w=80&q=75`],
  ['a large box', PHOTO, 360, PHOTO],
  ['the second service', SECOND, 72, `${SECOND}?width=144&quality=75&format=auto`],
  ['a width of its own', `${SECOND}?width=900`, 72, `${SECOND}?width=900`],
  ['our own media', 'https://covers.fastly.net/generated/a.png', 72, null],
  ['what is on the device', 'file:///cache/a.png', 72, null],
])('the address is fitted to its box: %s', (_, uri, width, address) => {
  // The added spaces have to be trimmed off.
  expect(resolveImageAddress(` ${uri} `, width, false)).toBe(address ?? uri);
});

test('a picture that fills its parent keeps its address; a blank one has none', () => {
  expect(resolveImageAddress(PHOTO, 40, true)).toBe(PHOTO);
  expect(resolveImageAddress('  ', 40, false)).toBeNull();
});
