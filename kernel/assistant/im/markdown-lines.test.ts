/*
 * Runs the Markdown reader on small texts, from the words of a line through the entries of a part
 * to the cutting of a whole reply. One test limits the reading time and another replays a reply as
 * it grows.
 */
import { markdownEntries, markdownParts, wordsOf } from './markdown-lines';

// Asterisks that mark nothing come through as typed: "****" has no words between its pairs, and in
// "2*3*4" a digit touches the first asterisk.
test.each([
  ['**a**', [{ text: 'a', look: 'bold' }]],
  ['****', [{ text: '****' }]],
  [
    'Run `npm i` **now**!',
    [
      { text: 'Run ' },
      { text: 'npm i', look: 'code' },
      { text: ' ' },
      { text: 'now', look: 'bold' },
      { text: '!' },
    ],
  ],
  ['2 * 3 ** 4', [{ text: '2 * 3 ** 4' }]],
  ['2*3*4, *so* 24', [{ text: '2*3*4, ' }, { text: 'so', look: 'italic' }, { text: ' 24' }]],
])('%s is read as words', (line, words) => {
  expect(wordsOf(line)).toEqual(words);
});

test('a long line below a row takes no time', () => {
  const start = performance.now();
  markdownEntries(`| a |\n${'-'.repeat(31_000)}x`);
  expect(performance.now() - start).toBeLessThan(200);
});

test('headings, code and tables are told from what only looks like them', () => {
  const text = [
    '## Plan\r',
    '#### Day one',
    '---',
    '#5 is none',
    '```ts',
    '# no heading',
    '',
    '| no | table |',
    '```',
    '| Day | Place |',
    '|:---|---:|',
    '| 1 | Alfama |',
    '| only | a line |?',
  ].join('\n');
  // Four signs give level 3, the deepest there is, and "#5" lacks the space of a heading. The last
  // line ends in "?" instead of a bar, so it closes the table and becomes a paragraph.
  expect(markdownEntries(text)).toEqual([
    { kind: 'heading', level: 2, text: 'Plan' },
    { kind: 'heading', level: 3, text: 'Day one' },
    { kind: 'rule' },
    { kind: 'paragraph', text: '#5 is none' },
    { kind: 'code', text: '# no heading\n\n| no | table |' },
    {
      kind: 'table',
      rows: [
        ['Day', 'Place'],
        ['1', 'Alfama'],
      ],
    },
    { kind: 'paragraph', text: '| only | a line |?' },
  ]);
});

test('while a reply grows, the parts before the last one stay', () => {
  const text = 'One\n\nTwo\n```\na\n\nb\n```\n\nThree';
  const whole = markdownParts(text);
  expect(whole).toEqual(['One\n', 'Two\n```\na\n\nb\n```\n', 'Three']);
  expect(whole.join('\n')).toBe(text);
  for (let length = 1; length < text.length; length += 1) {
    // The last part may still change, so it is left out of the comparison.
    const settled = markdownParts(text.slice(0, length)).slice(0, -1);
    expect(whole.slice(0, settled.length)).toEqual(settled);
  }
});
