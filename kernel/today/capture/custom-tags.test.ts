/*
 * Checks the user's own tags against a fake device: which stored values survive loading, which
 * account sees them, and in what order and number they are kept.
 */
import { device } from '@/testing/fake-device';
import { signInAs } from '@/testing/sign-in-as';
import { customTags, removeCustomTag, saveCustomTag } from './custom-tags';

test('what an earlier release has left is the guest’s, and nobody else’s', async () => {
  // ' a ' is trimmed and then meets its duplicate, 7 and '' are dropped, and the last one is cut
  // to twelve characters.
  const left = JSON.stringify([' a ', 'a', 7, '', 'sixteen letters!']);
  device.values.set('orvanta.today.custom_tags', left);
  expect(await customTags.load()).toEqual(['a', 'sixteen lett']);
  signInAs('ana');
  expect(await customTags.load()).toEqual([]);
});

test('the latest tag stands first, each once, and never more than twenty', async () => {
  signInAs('ben');
  expect(await saveCustomTag('  Garden  ')).toBe('Garden');
  expect(await saveCustomTag('a longer tag than that')).toBe('a longer tag');
  expect(await saveCustomTag('Garden')).toBe('Garden');
  expect(await saveCustomTag('  ')).toBeNull();
  expect(await customTags.load()).toEqual(['Garden', 'a longer tag']);
  // t20 to t1 fill all twenty places, which pushes out both older tags; without t20, nineteen
  // remain.
  for (let at = 1; at <= 20; at++) await saveCustomTag(`t${at}`);
  await removeCustomTag('t20');
  expect(await customTags.load()).toEqual(Array.from({ length: 19 }, (_, at) => `t${19 - at}`));
});
