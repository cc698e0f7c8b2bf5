/*
 * Checks, as tables of cases, how a file's type is read from its name and how a picked file joins
 * the draft.
 */
import { appendDockMediaName, mimeForFileName } from './media-names';

// `x.constructor` would find an inherited member if the types were kept in a plain object.
test.each([
  ['photo.JPG', 'image/jpeg'],
  ['.png', 'image/png'],
  ['archive.tar.gz', ''],
  ['name.', ''],
  ['name', ''],
  ['x.constructor', ''],
])('%s is of the type "%s"', (name, type) => {
  expect(mimeForFileName(name)).toBe(type);
});

test.each([
  ['hello   ', 'a.png', 'Gallery', 'hello\nGallery · a.png'],
  ['  ', ' a.png ', 'Gallery', 'Gallery · a.png'],
  ['hello', 'a.png', undefined, 'hello\na.png'],
  ['hello  ', ' ', 'Gallery', 'hello  '],
])('"%s" takes "%s"', (draft, name, label, expected) => {
  expect(appendDockMediaName(draft, name, label)).toBe(expected);
});
