/*
 * Checks readDataUrl on odd letter case, outer spaces, extra parameters and addresses that must
 * give null.
 */
import { readDataUrl } from './data-url';

test.each([
  ['data:image/svg+xml;charset=utf-8,%3Csvg%3E', ['svg', 'utf8', '<svg>']],
  [' DATA:Image/PNG;base64,AA== ', ['png', 'base64', 'AA==']],
  ['data:image/png;name=a;base64,AA==', ['png', 'base64', 'AA==']],
  ['data:text/plain,%', null],
  ['https://a.example/a.png', null],
])('%s holds the file %j', (url, file) => {
  const data = readDataUrl(url);
  // A null result skips the list and is compared as null.
  expect(data && [data.extension, data.encoding, data.content]).toEqual(file);
});
