/**
 * Checks when a tap reaches the vibration call and with which pattern. Each test loads its own
 * copy of the module through `freshHaptics`, because the on/off switch, the reduced-motion answer
 * and the time of the last vibration live in module variables. The clock stands still unless a
 * test moves `now`.
 */
type Haptics = typeof import('./haptics');

/**
 * Far above the module's initial `lastPlayedAt` of 0, so the first tap of a fresh copy is outside
 * the 40 ms gap.
 */
let now = 1_000_000;
const vibrate = jest.fn();
const isReduceMotionEnabled = jest.fn();
const addEventListener = jest.fn();

function freshHaptics(system = 'android'): Haptics {
  jest.resetModules();
  jest.doMock('react-native', () => ({
    AccessibilityInfo: { isReduceMotionEnabled, addEventListener },
    Platform: { OS: system },
    Vibration: { vibrate },
  }));
  return require('./haptics');
}

beforeEach(() => {
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  vibrate.mockReset();
  addEventListener.mockReset();
  isReduceMotionEnabled.mockReset().mockResolvedValue(false);
});

afterEach(() => jest.restoreAllMocks());

test('a quick run of taps is felt at most every 40 ms', () => {
  const { hapticLight } = freshHaptics();
  // The steps add up to taps at 0, 10 and 45 ms. The second is dropped without moving
  // `lastPlayedAt`, so the third counts 45 ms from the first and is felt.
  for (const step of [0, 10, 35]) {
    now += step;
    hapticLight();
  }
  expect(vibrate.mock.calls).toEqual([[10], [10]]);
});

test('switched back on, the very next tap is felt', () => {
  const { hapticPress, setHapticActive } = freshHaptics();
  setHapticActive(false);
  hapticPress();
  setHapticActive(true);
  hapticPress();
  expect(vibrate).toHaveBeenCalledTimes(1);
});

test('nothing vibrates while the system asks for reduced motion', async () => {
  isReduceMotionEnabled.mockResolvedValue(true);
  const { hapticSend, setHapticActive } = freshHaptics();
  setHapticActive(true);
  // Lets the promised answer reach `note`; until then `reduced` is still false.
  await Promise.resolve();
  hapticSend();
  expect(vibrate).not.toHaveBeenCalled();
  const tellReduced = addEventListener.mock.calls[0][1];
  tellReduced(false);
  hapticSend();
  expect(vibrate).toHaveBeenCalledTimes(1);
});

test.each([
  ['android', [0, 12, 35, 18]],
  ['harmony', 16],
])('success on %s is %j', (system, felt) => {
  freshHaptics(system).hapticSuccess();
  expect(vibrate.mock.calls).toEqual([[felt]]);
});

test('a browser vibrates once its page was touched, and its lists begin with the vibration', () => {
  freshHaptics('web');
  const browser: typeof import('./vibrate') = require('./vibrate.web');
  const page = jest.spyOn(globalThis, 'navigator', 'get');
  for (const hasBeenActive of [false, true]) {
    page.mockReturnValue({ userActivation: { hasBeenActive } } as Navigator);
    browser.vibrate([0, 12, 35, 18]);
  }
  expect(vibrate.mock.calls).toEqual([[[12, 35, 18]]]);
});

test('a platform that can neither vibrate nor be asked fails no tap', () => {
  // Both failures are caught apart: the one while asking leaves `reduced` false, so the tap still
  // goes on to vibrate.
  for (const service of [vibrate, addEventListener]) {
    service.mockImplementation(() => {
      throw new Error('no service');
    });
  }
  expect(() => freshHaptics().hapticError()).not.toThrow();
  expect(vibrate).toHaveBeenCalled();
});
