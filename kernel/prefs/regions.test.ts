/*
 * Checks the list of offered regions, the lookup by id and the region suggested from the device's
 * locales.
 */
import { getLocales } from 'expo-localization';
import { detectDeviceRegion, findRegionOption, isKnownRegionId, REGION_OPTIONS } from './regions';

jest.mock('expo-localization', () => ({ getLocales: jest.fn() }));

test('a region is found by its exact id and carries its flag', () => {
  expect(findRegionOption('CN')).toEqual({ id: 'CN', flag: '🇨🇳' });
  expect([isKnownRegionId('HK'), isKnownRegionId('hk')]).toEqual([true, false]);
  expect([REGION_OPTIONS.length, REGION_OPTIONS[0]?.id, REGION_OPTIONS.at(-1)?.id]).toEqual([
    30,
    'CN',
    'NG',
  ]);
});

// `hk` is put in capitals before the lookup, whereas `isKnownRegionId` itself is strict about
// case. `FI` gives null because a suggestion must be an offered region.
test.each([
  [[{ regionCode: 'hk' }], 'HK'],
  [[{ regionCode: 'FI' }], null],
  [[{ regionCode: null }], null],
  [[], null],
])('a device with the locales %j suggests %s', (locales, expected) => {
  jest.mocked(getLocales).mockReturnValue(locales as ReturnType<typeof getLocales>);
  expect(detectDeviceRegion()).toBe(expected);
});
