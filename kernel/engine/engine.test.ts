/*
 * Checks the rules that lead from a request to a branch, and those that tidy text on its way in
 * and out. The routing test goes through the fake server, since it is about how an answer is read.
 * The others call plain functions with fixed input.
 */
import { routeIntent } from '@/kernel/bff/intent/route-intent';
import { server } from '@/testing/fake-server';
import { branchToStart, intentSheetChoices, intentSheetPreferred } from './branches/branch-choices';
import {
  cleanEnginePrompt,
  type EngineAttachment,
  mergeEnginePrompt,
  withNote,
  withoutNote,
} from './draft/engine-prompt';
import { cleanOptimizedPrompt } from './optimize/clean-reply';

/**
 * A valid answer that needs tidying: a padded, capitalised branch, candidates as both strings and
 * objects, a 'none' among them, and a missing item of 81 characters. Each row below changes at
 * most one field of it.
 */
const ROUTE = {
  branch: ' Music',
  confidence: 0.9,
  candidates: ['music', { id: 'video' }, 'none'],
  missing: ['Tempo', 'x'.repeat(81)],
  restated: '',
};

test.each([
  [{}, { branch: 'music', candidates: [{ id: 'music' }, { id: 'video' }], missing: ['Tempo'] }],
  [{ branch: null }, { branch: null }],
  [{ branch: 'none' }, null],
  [{ confidence: 1.2 }, null],
  [{ restated: undefined }, null],
  [{ candidates: undefined }, null],
])('a routing with %j reads as %j', async (changes, expected) => {
  server.answer('/v1/intent/route', { ok: true, data: { ...ROUTE, ...changes } });
  const route = await routeIntent('A song');
  if (expected) expect(route).toMatchObject(expected);
  else expect(route).toBeNull();
});

// Confidence is not the whole story: 'coding' starts at 0.1, while 'writing' at 0.4 does not.
// 'music' starts nothing when it is listed second. A 'visual' guess replaces 'writing' even at
// 0.9, but gives way to 'video' at 0.3.
test.each([
  ['music', ['music', 'video'], 0.9, null, 'music'],
  ['music', ['video', 'music'], 0.9, null, null],
  ['writing', ['writing'], 0.4, null, null],
  ['coding', [], 0.1, null, 'coding'],
  ['writing', ['writing'], 0.9, 'visual', 'visual'],
  ['video', ['video'], 0.3, 'visual', 'video'],
] as const)(
  '%s of %j at %d with the guess %s starts %s',
  (branch, ids, confidence, guess, starts) => {
    const candidates = ids.map((id) => ({ id }));
    const route = { branch, confidence, candidates, missing: [], restated: '' };
    expect(branchToStart(route, guess)).toBe(starts);
  },
);

// The guesses 'visual' and 'coding' go to the front, whereas 'music' is offered after 'writing',
// the branch that would be started.
test.each([
  ['visual', ['visual', 'writing', 'analysis']],
  ['coding', ['coding', 'writing', 'analysis']],
  ['music', ['writing', 'music', 'analysis']],
  [null, ['writing', 'analysis']],
] as const)(
  'a link asks with what sending by hand would begin first, for the guess %s',
  (guess, offered) => {
    const candidates = [{ id: 'writing' as const }, { id: 'analysis' as const }];
    const branch = 'writing' as const;
    const route = { branch, confidence: 0.9, candidates, missing: [], restated: '' };
    const preferred = intentSheetPreferred(route, guess);
    expect(intentSheetChoices(candidates, preferred, guess)).toEqual(offered);
  },
);

test('one choice alone is never offered', () => {
  const others = [{ id: 'video' as const }, { id: 'visual' as const }];
  expect(intentSheetChoices(others, 'music')).toEqual(['music', 'video', 'visual']);
  expect(intentSheetChoices([{ id: 'video' }], 'video')).toHaveLength(6);
});

test('an attachment is a line of the request, which comes and goes with it', () => {
  const note = 'Attach · report.pdf';
  const asset: EngineAttachment = { id: 'a', kind: 'attach', mime: '', name: '', uri: '', note };
  const draft = withNote('Summarise  ', note);
  expect(draft).toBe(`Summarise\n${note}`);
  expect(mergeEnginePrompt(draft, [asset])).toBe(draft);
  expect(mergeEnginePrompt(' ', [asset])).toBe(note);
  expect(withoutNote(`${draft}\nand ${note}`, note)).toBe(`Summarise\nand ${note}`);
  // Both introductions go because they are removed in this order: the second pattern matches only
  // at the start, which is free once the first is gone.
  expect(cleanEnginePrompt('例如： AI Reference: A song ')).toBe('A song');
});

test.each([
  ['```text\nA prompt\n```', 'A prompt'],
  ['好的，这是优化后的提示词：\nA prompt', 'A prompt'],
  ['Here is a prompt', 'Here is a prompt'],
  ['A prompt\n\nHope this helps!', 'A prompt'],
  ['Hope this helps\nA prompt', 'Hope this helps\nA prompt'],
])('of the reply %j the prompt is %j', (reply, prompt) => {
  expect(cleanOptimizedPrompt(reply)).toBe(prompt);
});
