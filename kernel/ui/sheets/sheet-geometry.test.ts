/*
 * Checks the pure geometry functions with plain numbers, so heights and closing drags can be
 * tested without rendering a sheet.
 */
import {
  dragCloses,
  dragOffset,
  fullSheetHeight,
  sheetListRoom,
  visibleSheetHeight,
} from './sheet-geometry';

test('a full sheet leaves room above it, and a list in a sheet room for its head', () => {
  // An inset of 24 gives 40 with its gap, less than the least room of 64, hence 800 − 64; an inset
  // of 50 gives 66, hence 900 − 66.
  expect(fullSheetHeight(800, 24)).toBe(736);
  expect(fullSheetHeight(900, 50)).toBe(834);
  expect(sheetListRoom(800, 24)).toBe(548);
  expect(sheetListRoom(400, 0)).toBe(260);
});

test.each([
  ['bottom', 'auto', 0, null],
  ['bottom', 'full', 0, 736],
  ['bottom', 'auto', 300, 460],
  ['top', 'full', 300, 436],
  ['bottom', 'auto', 560, 220],
] as const)(
  'a %s sheet of size %s over a keyboard of %d shows %s',
  (placement, size, keyboard, height) => {
    // With a keyboard of 560, 800 − 560 − 40 leaves 200, which the lower limit raises to 220.
    const window = { windowHeight: 800, topInset: 24 };
    expect(visibleSheetHeight({ placement, size, keyboard, ...window })).toBe(height);
  },
);

test.each([
  ['bottom', 96, 0.8, false],
  ['bottom', 97, 0, true],
  ['bottom', 20, 0.81, true],
  ['bottom', -300, -3, false],
  ['top', -97, 0, true],
  ['top', 300, 3, false],
] as const)('a %s sheet dragged by %d at %d closes: %s', (placement, dy, vy, closes) => {
  expect(dragCloses(placement, { dy, vy })).toBe(closes);
  if (Math.sign(dy) !== (placement === 'top' ? -1 : 1)) {
    expect(Math.abs(dragOffset(placement, dy))).toBe(0);
  }
});
