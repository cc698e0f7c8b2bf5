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
  const word = Object.keys(ANSWERS).find((key) => new RegExp(`\\b${key}\\b`, 'i').test(question));
  return (word && ANSWERS[word]) ?? `In short: ${question.trim().slice(0, 200)}`;
}

/** Before a wish is sent, a model may be asked to put it better. Of all instructions only this one sets a length. */
export function isRewording(messages: unknown): boolean {
  const [first, , third] = Array.isArray(messages) ? messages : [];
  return !third && first?.role === 'system' && String(first.content).includes('8000');
}

/** The words stay in front: works are named after them. */
export function reword(wish: string): string {
  return `${wish.trim()} (put clearly)`;
}

function blocks(...list: object[]): string {
  return JSON.stringify({ blocks: list });
}
