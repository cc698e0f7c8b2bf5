/*
 * Follows a goal from its fingerprint through ordering, replay and memory to the actions on the
 * device, and checks the validators for plans, receipts and cancel requests. The tests of replay
 * and memory use the real store, so within them each call builds on what earlier calls left
 * behind.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { fingerprintOf, playbookIdOf } from './fingerprint';
import { runOrch } from './local-run';
import { compilePlaybook } from './playbook';
import { createMemoryStore } from './playbook-memory';
import { actionsFromSteps } from './step-actions';
import { decomposeOrch } from './step-templates';
import { validateCancelRequest, validateLinearSteps, validateStepReceipt } from './validate';

const step = (id: string, rest: Partial<OrchStep> = {}): OrchStep => ({
  id,
  kind: 'memory.write',
  title: id,
  ...rest,
});
const idsOf = (steps: readonly { id: string }[]) => steps.map(({ id }) => id);

// Width, case and punctuation make no difference, and only the first eight words count: "nine"
// leaves no trace.
test.each([
  ['Write a song, please!', 'music:write+a+song+please'],
  ['  ｗｒｉｔｅ a SONG — please  ', 'music:write+a+song+please'],
  ['one two three four five six seven eight nine', 'music:one+two+three+four+five+six+seven+eight'],
  [' !? ', 'music:'],
])('the goal %j has the fingerprint %s', (goal, fingerprint) => {
  expect(fingerprintOf('music', goal)).toBe(fingerprint);
});

test('playbooks have the ids that the platform gives them', () => {
  // Written out instead of computed, so that a change in how ids are made fails here.
  expect(['', 'abc'].map(playbookIdOf)).toEqual(['pb_811c9dc5', 'pb_1a47e90b']);
});

test.each([
  [
    ['s3', 's1'],
    ['s3', 's1', 's2'],
  ],
  [['s9'], ['s1', 's2', 's3']],
  [[], ['s1', 's2', 's3']],
])('music in the order %j runs as %j', (wanted, order) => {
  // Steps that aren't named follow the named ones, so s3, s1 is completed by s2. The unknown s9
  // changes nothing.
  expect(idsOf(decomposeOrch('music', wanted))).toEqual(order);
});

test('a plan is replayed until the user wants another order, which is then the one remembered', () => {
  const memory = createMemoryStore();
  // All runs share one memory, so the order of the calls below matters.
  const run = (stepIds?: string[]) => runOrch({ goal: 'Write a song', stepIds }, memory);
  const first = run();
  expect(first).toMatchObject({ mode: 'plan', kind: 'music', compiled: true });
  expect(run()).toMatchObject({ mode: 'replay', playbookId: first.playbookId });
  // The goal is known but stored as s1, s2, s3, hence a match and not a replay. This run stores
  // the new order under the same fingerprint, which lets the next call replay it.
  expect(run(['s3', 's1', 's2']).mode).toBe('match');
  const again = run(['s3', 's1', 's2']);
  expect([again.mode, idsOf(again.steps)]).toEqual(['replay', ['s3', 's1', 's2']]);
  // A replay reuses the playbook but is still a run of its own.
  expect(again.runId).not.toBe(first.runId);
});

test('the memory lets go of the oldest, never of its seed', () => {
  const seed = compilePlaybook('music', 'seed', []);
  // The limit of 2 doesn't count the seed, so three playbooks remain after a, b and c are added,
  // and only a is gone.
  const memory = createMemoryStore([seed], 2);
  const [a, b, c] = ['a', 'b', 'c'].map((goal) => compilePlaybook('music', goal, [], memory));
  expect(memory.list()).toEqual([seed, b, c]);
  // The store keeps a second map for fingerprints, which must forget the playbook as well.
  expect(memory.getByFingerprint(a?.fingerprint ?? '')).toBeNull();
});

// A job needs a medium from its port or from the run's kind; coding is none, so no action follows.
// The hyphen in app_a-b breaks the pattern for app ids, which turns that step into a message. Only
// the first prefix of template:ghost:tip is cut off, leaving ghost:tip.
test.each<[Partial<OrchStep>, string, object[]]>([
  [{ kind: 'create.job' }, 'coding', []],
  [{ kind: 'create.job' }, 'video', [{ type: 'create.job', kind: 'video', prompt: 'Go' }]],
  [{ kind: 'branch' }, 'general', []],
  [{ kind: 'open.lumekit' }, 'app', [{ type: 'open.lumekit', appId: '', prompt: 'Go' }]],
  [{ kind: 'invoke.decl', port: 'app_a-b' }, 'app', [{ type: 'im.send', prompt: 'Go' }]],
  [
    { kind: 'invoke.decl', port: 'app_ab1', capability: 'template:ghost:tip', inputMappings: {} },
    'app',
    [
      {
        type: 'open.lumekit',
        appId: 'app_ab1',
        prompt: 'Go',
        script: { template: 'ghost:tip', params: {} },
      },
    ],
  ],
  [
    { kind: 'rag.search' },
    'research',
    [{ type: 'invoke', capability: 'system.rag.search', input: { query: 'Go' } }],
  ],
  [{ kind: 'invoke' }, 'general', [{ type: 'invoke', capability: '', input: { prompt: 'Go' } }]],
])('the step %j of a %s run does %j', (rest, kind, actions) => {
  // The spaces around the goal show that prompts are trimmed.
  expect(actionsFromSteps(kind, ' Go ', [step('s1', rest)])).toEqual(actions);
});

// A step may depend only on steps before it, so depending on itself is refused like depending on a
// later one.
test.each([
  [[step('a'), step('b', { dependsOn: ['a'] })], null],
  [
    [step('a', { dependsOn: ['b'] }), step('b')],
    'Step "a" at index 0 references future or unknown',
  ],
  [[step('a', { dependsOn: ['a'] })], 'references future or unknown step "a"'],
  [[step('a'), step('a')], 'Duplicate step id "a" at index 1'],
  [[step('')], 'Step at index 0 has empty or invalid id'],
])('the steps %j are refused for %s', (steps, reason) => {
  const expected = reason ? { ok: false, reason: expect.stringContaining(reason) } : { ok: true };
  expect(validateLinearSteps(steps)).toEqual(expected);
});

test('of a receipt what is wrong is left out, unless it says nothing without it', () => {
  const telemetry = { gestures: [' tap ', 3], skipRatio: 'x' };
  // The negative duration and the blank error disappear from the result, while the null output
  // stays, as null is a valid output.
  const receipt = { stepId: ' s1 ', status: 'success', durationMs: -5, output: null, error: ' ' };
  expect(validateStepReceipt({ ...receipt, telemetry, timestamp: 7 })).toEqual({
    ok: true,
    receipt: {
      stepId: 's1',
      status: 'success',
      output: null,
      telemetry: { gestures: ['tap'] },
      timestamp: 7,
    },
  });
  // A timestamp of 0 doesn't count as one, and the present time takes its place.
  expect(validateStepReceipt({ ...receipt, timestamp: 0 })).toMatchObject({
    receipt: { timestamp: Date.now() },
  });
  // A receipt can't do without a step id and a known status, and the status is case-sensitive.
  for (const bad of [null, [], { status: 'success' }, { stepId: 's1', status: 'Success' }]) {
    expect(validateStepReceipt(bad).ok).toBe(false);
  }
});

// A reason is trimmed before it is cut to 256 characters. One that isn't text is dropped without
// refusing the wish; only a wish of the wrong shape is refused.
test.each([
  [null, { ok: true }],
  [{ reason: ` ${'x'.repeat(300)}` }, { ok: true, reason: 'x'.repeat(256) }],
  [{ reason: 5 }, { ok: true }],
  ['stop', { ok: false, reason: 'Cancel request must be an object or empty' }],
  [[], { ok: false, reason: 'Cancel request must be an object or empty' }],
])('the wish to cancel %j is read as %j', (wish, verdict) => {
  expect(validateCancelRequest(wish)).toEqual(verdict);
});
