/*
 * Checks where markup lands in a page: each case splits the page into what may stay ahead of it
 * and what must follow.
 */
import { putFirst } from './head-script';

test.each([
  ['<!DOCTYPE html>\n<html lang="ar" dir=rtl><head>', '<title>a'],
  ["<html><head data-a='\">'>", '<script>1</script>'],
  ['<!doctype html><html>', '<script>1</script><head>'],
  ['<!doctype html>', '<!--<head>--><script>1</script>'],
  ['', '<p>a<head>'],
  // A quote within an unquoted value ends nothing.
  ['', '<html a=b"><script>1</script><p title="><head>'],
  // Nor does a no-break space part two attributes.
  ['', '<html\u00a0a="><script>1</script>">'],
])('after "%s" a page takes what comes first, then "%s"', (start, rest) => {
  expect(putFirst(start + rest, '[ours]')).toBe(`${start}[ours]${rest}`);
});

test('a page that begins with a comment is drawn by the same rules as before', () => {
  const page = '<!-- a --><!DOCTYPE html><head>';
  // The leading comment leaves the matched start empty although a doctype comes later, so a new
  // doctype goes in front.
  expect(putFirst(page, '[ours]')).toBe(`<!doctype html>[ours]${page}`);
});
