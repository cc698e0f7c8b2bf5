/*
 * Tells by its title which page a wish opens; the book list matches no pattern and gets the
 * checklist.
 */
import { pageForWish } from './sample-apps.ts';

test.each([
  ['A tip calculator for six friends', 'Tip Splitter'],
  ['Remind me to water the plants', 'Spoken Alerts'],
  ['一个番茄钟，帮我专注', 'Deep Work'],
  ['A list of books to read', 'Daily Checklist'],
])('"%s" opens as %s', (wish, title) => {
  expect(pageForWish(wish)).toContain(`<title>${title}</title>`);
});
