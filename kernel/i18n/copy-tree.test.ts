/*
 * Checks the choice of a language's tree and the merging of an overlay with English.
 */
import { getCopy, mergeWithFallback } from './copy-tree';
import { en } from './english/shared/index';

test('every tag that is no other language of ours gives the English dictionary itself', () => {
  // Identity, not equality: English must not be copied.
  for (const tag of [undefined, '', 'en', 'EN-us', 'xx']) expect(getCopy(tag)).toBe(en);
});

test('a tree is built once for each language', () => {
  // Two tags of one language must share one cached tree.
  expect(getCopy('zh-TW')).toBe(getCopy('zh-Hant'));
  expect(getCopy('de')).not.toBe(en);
});

test('texts, functions and lists are replaced whole, records key by key, and English stays as it was', () => {
  const before = { ...en.common };
  const days = () => 'Tage';
  // The undefined "back" must leave the English text, while the unknown "own" is kept.
  const merged = mergeWithFallback({
    common: { retry: 'Nochmal', back: undefined, own: 'x' },
    refine: { label: ['So'], hint: days },
  });
  expect(merged.common).toEqual({ ...en.common, retry: 'Nochmal', own: 'x' });
  expect(merged.refine).toEqual({ ...en.refine, label: ['So'], hint: days });
  // Sections without an overlay are the English objects themselves, so a write into them would
  // change English.
  expect(merged.shell).toBe(en.shell);
  expect(en.common).toEqual(before);
  expect(mergeWithFallback(null)).toBe(en);
});
