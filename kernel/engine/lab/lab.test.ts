/*
 * Checks the plain functions beneath the lab: step order, step moves, the trace built from a plan,
 * the rows and bars drawn from it, and the plan's text form. Each is called with small literal
 * input and nothing is rendered or mocked.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { inOrder, moved } from './step-order';
import { objectToYamlString } from './steps/yaml-text';
import { barWidth, openSpans } from './trace/span-rows';
import { buildFlameGraphFromSteps } from './trace/steps-to-trace';

const step = (id: string, kind: string, more: Partial<OrchStep> = {}): OrchStep => ({
  id,
  kind,
  title: '',
  ...more,
});

test.each([
  [
    ['s3', 's1'],
    ['s2', 's3', 's1'],
  ],
  [[], ['s1', 's2', 's3']],
  [['x'], ['s1', 's2', 's3']],
])('the order %j shows the steps as %j', (order, shown) => {
  // For the order s3, s1 the step s2 has index -1, s3 has 0 and s1 has 1, hence s2, s3, s1. An
  // unknown id such as x leaves each step at -1, and the stable sort keeps them as they were.
  const steps = ['s1', 's2', 's3'].map((id) => step(id, 'invoke'));
  expect(inOrder(steps, order).map(({ id }) => id)).toEqual(shown);
});

test.each([
  [2, 0, ['c', 'a', 'b']],
  [0, 1, ['b', 'a', 'c']],
  [0, -1, null],
  [2, 3, null],
  [5, 0, null],
])('a step moved from %d to %d gives %j', (from, to, ids) => {
  expect(moved(['a', 'b', 'c'], from, to)).toEqual(ids);
});

test('a plan lets expect a trace, in which what holds for the whole run holds for each step', () => {
  const steps = [
    step('s1', 'rag.search', { title: 'Look up' }),
    step('s2', 'invoke', { dependsOn: ['s1'] }),
    step('s3', 'crew.delegate'),
  ];
  // The root lasts as long as its children together: 46 + 40 + 78 = 164. Its id ends in the last
  // eight characters of the trace id.
  const root = buildFlameGraphFromSteps(steps, 'tr_0123456789', { kind: 'Research' });
  expect(root).toMatchObject({ spanId: 'sp_root_23456789', durationMs: 164, selfTimeMs: 13 });
  expect(root.children?.map(({ name, durationMs }) => [name, durationMs])).toEqual([
    ['Look up', 46],
    ['invoke', 40],
    ['crew.delegate', 78],
  ]);
  // The step's own kind is invoke; the kind given for the run replaces it.
  expect(root.children?.[1]?.attributes).toEqual({
    stepId: 's2',
    kind: 'Research',
    dependsOnCount: 1,
  });
  expect(openSpans(root, () => true)).toHaveLength(1);
  expect(openSpans(root, () => false).map(({ depth }) => depth)).toEqual([0, 1, 1, 1]);
  // The three cases are the floor of 4, a plain share (41 of 164 is 25 percent) and the cap of
  // 100.
  expect([barWidth(0, 1), barWidth(41, 164), barWidth(9, 1)]).toEqual([4, 25, 100]);
});

test.each<[object, string]>([
  [{}, ''],
  [{ a: [], b: {}, c: null }, 'a:\nb:\n\nc: null'],
  [
    { title: 'Say "hi"\nC:\\', parts: ['plain', 'two\nlines', 2, null] },
    'title: "Say \\"hi\\"\\nC:\\\\"\nparts:\n  - plain\n  - "two\\nlines"\n  - 2\n  - null',
  ],
  [
    { steps: [{ id: 's1' }, { id: 's2', dependsOn: ['s1'] }] },
    'steps:\n  - id: "s1"\n  - id: "s2"\n    dependsOn:\n      - s1',
  ],
  [{ rows: [[1, true]] }, 'rows:\n  - 0: 1\n    1: true'],
])('%j as text', (value, text) => {
  expect(objectToYamlString(value)).toBe(text);
});
