import { plainAnswer, sampleAnswer } from './sample-answers.ts';

/** What a reply can bring besides words; a question that holds the word gets it. */
const ANSWERS: Record<string, string> = {
  options: 'What shall it be? Please choose:\n1. A song\n2. A poster\n3. A short story',
  card: blocks({
    type: 'card',
    title: 'Night song',
    summary: 'Two minutes, calm and slow',
    action: { label: 'See more', href: '/explore' },
  }),
  app: 'This splits a bill for you. [miniapp:app_0a1b2c3d4e|Tip Splitter] Tell me how it went.',
  progress: blocks({
    type: 'progress',
    title: 'Painting your poster',
    status: 'Colors',
    progress: 0.4,
  }),
  confirm: blocks({
    type: 'confirm',
    title: 'Save this as a note?',
    body: 'You’ll find it in Today.',
    accept: 'Save',
    reject: 'Not now',
  }),
  table:
    '## Two ways\n\n| Way | Time |\n| --- | --- |\n| **Train** | 2 h |\n| Car | 3 h |\n\n```js\nconst faster = "train";\n```\n\n- Book early\n- See [more](https://example.com)',
};

export function answerTo(question: string): string {
  const sample = sampleAnswer(question);
  if (sample) return sample;
  const word = Object.keys(ANSWERS).find((key) => new RegExp(`\\b${key}\\b`, 'i').test(question));
  return (word && ANSWERS[word]) ?? plainAnswer(question);
}

/**
 * A wish put better; null for any other question. The app has it done before it sends a wish, by the only instruction
 * that sets a length, and more fully at the press of a button: there the wish stands below a line of its own.
 */
export function rewordWish(messages: unknown, asked: string): string | null {
  const [first, , third] = Array.isArray(messages) ? messages : [];
  const task = !third && first?.role === 'system' ? String(first.content) : '';
  if (task.includes('8000')) return capitalize(asked.trim());
  if (!/prompt alone|提示词本身/.test(task)) return null;
  const wish = capitalize(asked.slice(asked.indexOf('\n\n')).trim()).replace(/[.。]$/, '');
  return /\p{Script=Han}/u.test(wish)
    ? `${wish}。简单一点，再加一个让人意外的细节。`
    : `${wish}. Keep it simple, with one detail that surprises.`;
}

export function capitalize(words: string): string {
  return words.charAt(0).toUpperCase() + words.slice(1);
}

function blocks(...list: object[]): string {
  return JSON.stringify({ blocks: list });
}
