/*
 * Turns the readings script, which is kept as text, into functions and checks them without a page
 * or sensors: headings, tilt, the bubble's limits, the dial's turns and the direction names.
 */
import { SUPPORTED_LOCALES } from '@/kernel/i18n/locale';
import { getSensorMotionCompassDirs } from './compass-directions';
import { SENSOR_READINGS_SCRIPT } from './sensor-readings-script';

const { headingOf, tiltOf, bubbleOf, turnTo } = new Function(
  `${SENSOR_READINGS_SCRIPT} return { headingOf, tiltOf, bubbleOf, turnTo };`,
)();

test.each([
  ['north', { x: 0, y: 40 }, 0],
  ['east', { x: -40, y: 0 }, 90],
  ['south', { x: 0, y: -40 }, 180],
  ['west', { x: 40, y: 0 }, 270],
])('a phone that points %s reads %j as %i°', (_, field, heading) => {
  expect(headingOf(field)).toBe(heading);
});

test('a phone raised at its side by 30° says so', () => {
  const tilt = tiltOf({ x: 0.5, y: 0, z: Math.sqrt(0.75) });
  expect(tilt.x).toBeCloseTo(30);
  expect(tilt.y).toBeCloseTo(0);
});

test('the bubble stays in its box', () => {
  expect(bubbleOf({ x: 2, y: -2 })).toEqual({ x: 50, y: 18 });
  expect(bubbleOf({ x: -0.5, y: 0.5 })).toEqual({ x: -15, y: -9 });
});

// The angle keeps counting past a full turn. From -1 to the heading 359 the difference is -358,
// which becomes 182 after + 540 and % 360, then 2 after - 180, so the dial goes on to 1.
test.each([
  [-359, 1, -361],
  [-1, 359, 1],
  [-361, 350, -350],
  [0, 90, -90],
  [-720, 10, -730],
])('from %i° the dial turns to the heading %i by the short way', (angle, heading, next) => {
  expect(turnTo(angle, heading)).toBe(next);
});

test.each(SUPPORTED_LOCALES)('%s tells eight directions apart', (locale) => {
  expect(new Set(getSensorMotionCompassDirs(locale)).size).toBe(8);
});
