import { KEPT_STATE_SCRIPT } from './kept-state-script';

type Answer = { ok: boolean; value?: string | null };
interface Kept {
  readonly value: string[];
  readonly opening: Promise<boolean>;
  change(step: (list: string[]) => string[]): Promise<boolean>;
}

/** A page's list in an app whose storage answers as it is told. */
function openPage(get: () => Promise<Answer>) {
  const set = jest.fn(async (_: { key: string; value: string }): Promise<Answer> => ({ ok: true }));
  const drawn: string[][] = [];
  const keepState = new Function('window', `${KEPT_STATE_SCRIPT} return keepState;`)({
    vokt: { system: { storage: { get, set } } },
  });
  const kept: Kept = keepState({
    key: 'list',
    start: ['sample'],
    read: (stored: unknown) => (Array.isArray(stored) ? stored : null),
    draw: (list: string[]) => drawn.push(list),
  });
  return { kept, drawn, written: () => set.mock.calls.map(([{ value }]) => JSON.parse(value)) };
}

const add = (item: string) => (list: string[]) => [...list, item];

test('a change made before the stored list has come is made on that list', async () => {
  let answer: (answer: Answer) => void = () => undefined;
  const page = openPage(() => new Promise((resolve) => (answer = resolve)));
  const saved = page.kept.change(add('early'));
  expect(page.drawn.at(-1)).toEqual(['sample', 'early']);
  expect(page.written()).toEqual([]);
  answer({ ok: true, value: '["own"]' });
  await expect(saved).resolves.toBe(true);
  expect(page.drawn.at(-1)).toEqual(['own', 'early']);
  expect(page.written()).toEqual([['own', 'early']]);
});

test.each([null, 'no JSON', '{}'])(
  'with %p stored there are the samples, not written before a change',
  async (value) => {
    const page = openPage(async () => ({ ok: true, value }));
    await page.kept.opening;
    expect(page.drawn).toEqual([['sample']]);
    expect(page.written()).toEqual([]);
    await page.kept.change(add('new'));
    expect(page.written()).toEqual([['sample', 'new']]);
  },
);

test('a list that could not be read is not written over, and is read again', async () => {
  const answers: Answer[] = [{ ok: false }, { ok: false }, { ok: true, value: '["own"]' }];
  const page = openPage(async () => answers.shift() ?? { ok: false });
  await expect(page.kept.change(add('one'))).resolves.toBe(false);
  expect(page.written()).toEqual([]);
  await expect(page.kept.change(add('two'))).resolves.toBe(true);
  expect(page.written()).toEqual([['own', 'one', 'two']]);
});
