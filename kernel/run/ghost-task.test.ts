/*
 * Checks how a task is read into steps and how the runner then carries them out in a page. The
 * first table calls readGhostTask alone. The other tests run the real hook against a fake page
 * that answers its messages, a mocked question to the user and, where a run id is given, a fake
 * server. They begin with the page not running, start it, let time pass, and then compare what the
 * page was told to do with the status on show.
 */
import { act } from '@testing-library/react-native';
import { setActiveRunApp } from '@/kernel/apps/active-run-context';
import { noteWishedTask } from '@/kernel/apps/wished-tasks';
import { ALL_CORE_CAPS } from '@/kernel/ghost/script/operations';
import type { GhostStep } from '@/kernel/ghost/script/script-types';
import type { GhostWireMessage } from '@/kernel/ghost/wire/wire-messages';
import type { JsonRecord } from '@/kernel/net/values';
import { leaveStage, takeStage } from '@/kernel/stage/stage';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { server } from '@/testing/fake-server';
import { pass, renderHookInApp } from '@/testing/render-in-app';
import { readGhostTask } from './ghost-task-script';
import { useGhostTaskRunner } from './use-ghost-task-runner';

// By default the user leaves without an answer, so a test in which something is allowed has to
// queue its own yes.
jest.mock('@/kernel/ui/modals/ask-user', () => ({ askUser: jest.fn(async () => null) }));

test.each<[string, JsonRecord, string, string[] | null]>([
  [
    'a template by its name',
    { template: 'timer.run', params: { option: 2 } },
    'app_x',
    ['option 2'],
  ],
  ['one that only apps name', { template: 'option.tap', params: { option: 1 } }, 'x', ['option 1']],
  ['the words for a list', { params: { text: 'Milk' } }, 'My_Notes', ['main.input Milk']],
  ['a prompt as the item', { params: { prompt: 'Milk' } }, 'todo', ['main.input Milk']],
  ['an item in any app', { params: { item1: 'Milk' } }, 'app_x', ['main.input Milk']],
  ['a timer without more words', {}, 'app_focus', ['option 0']],
  ['a list without an item', {}, 'todo', null],
  ['an unknown name and no hint', { template: 'app.buy', params: { a: 1 } }, 'app_x', null],
])('a task may be %s', (_, task, appId, expected) => {
  // Puts a step into one short string, with its text or else the place of its target. An option of
  // 2 thus reads 'option 2'.
  const said = ({ target, text }: GhostStep) => `${target?.slot} ${text ?? target?.nth}`;
  const steps = readGhostTask(task, { appId, locale: 'en' })?.steps.map(said) ?? null;
  // A null must be matched exactly. A list need only be contained in the steps, so a template may
  // have other steps around the one that matters here.
  expect(steps).toEqual(expected && expect.arrayContaining(expected));
});

/** A page that does whatever it is told, except for what it does not have. */
function fakePage() {
  const listeners = new Set<(raw: unknown) => void>();
  const say = (message: object) => {
    // Goes through a copy, because a listener may unsubscribe or add another while it is being
    // told.
    for (const listener of [...listeners]) listener(message);
  };
  const page = {
    runId: '',
    acted: [] as string[],
    // Stands for the user touching the page. It carries the id of the run that last sent a
    // message, so it means nothing before the first one.
    touch: () => say({ t: 'ghost.touch', runId: page.runId }),
    transport: {
      send({ t, runId, seq, target, step }: GhostWireMessage) {
        page.runId = runId;
        // 'missing' is the one target without a rectangle. Any other is found at once, even if it
        // has no name.
        const isThere = (target as GhostStep['target'])?.gt !== 'missing';
        const { gt } = (target as GhostStep['target']) ?? {};
        // What "late" stands for is there only after the first touch.
        const isNamed = gt === 'b7' || (gt === 'late' && page.acted.length > 0);
        const name = isNamed ? 'Delete all' : undefined;
        const rect = isThere ? { x: 0, y: 0, w: 1, h: 1, name } : null;
        // Only acts are noted, not greetings or searches, so this list is what was really done to
        // the page.
        if (t === 'ghost.act') page.acted.push((step as GhostStep).op);
        const replies: Record<string, object> = {
          'ghost.hello': { t: 'ghost.ready', caps: ALL_CORE_CAPS },
          'ghost.resolve': { t: 'ghost.rect', rect },
          'ghost.act': { t: 'ghost.acted', ok: true },
        };
        // Answers in a microtask, after send has returned, as a real page would. The sequence
        // number goes back with the reply, so that it can be matched to its question.
        void Promise.resolve().then(() => say({ runId, seq, ...replies[t] }));
      },
      subscribe(listener: (raw: unknown) => void) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    },
  };
  return page;
}

const script = (steps: object[], meta?: object) => ({
  v: 1,
  appId: 'a',
  mode: 'task',
  steps,
  meta,
});
const tap = (gt: string, more: object = {}) => ({ op: 'tap', target: { gt }, ...more });

/**
 * Sets up the hook with a page that isn't running yet. A task noted as wished is the user's own
 * and runs without a question, while one that isn't is treated as coming from a link. The ref for
 * the started task is made once and outlives each render, as it does in a screen.
 */
async function open(task: JsonRecord, isWished = true) {
  const page = fakePage();
  if (isWished) noteWishedTask(task);
  const startedTaskRef = { current: '' };
  const { result, rerender } = await renderHookInApp(
    ({ running, taskScriptRef }: { running: boolean; taskScriptRef: JsonRecord }) =>
      useGhostTaskRunner({
        appId: 'app_a',
        running,
        taskScriptRef,
        startedTaskRef,
        wireTransport: page.transport,
        overlayRef: { current: null },
        locale: 'en',
      }),
    { initialProps: { running: false, taskScriptRef: task } },
  );
  const show = () => [result.current.taskStatus, result.current.taskLabel];
  return {
    page,
    show,
    // Notes the new task as wished before the hook sees it, or it would be taken for one from a
    // link.
    give: (next: JsonRecord) => {
      noteWishedTask(next);
      return rerender({ running: true, taskScriptRef: next });
    },
    begin: () => rerender({ running: true, taskScriptRef: task }),
    stopPage: () => rerender({ running: false, taskScriptRef: task }),
  };
}

describe('a task in a page', () => {
  // The second start gets the same task and the same ref, and must not tap again. By the end the
  // completed status has also gone back to idle.
  test('waits for the page, and is done once however often that comes back', async () => {
    const { page, show, begin, stopPage } = await open(script([tap('a')]));
    await pass(100);
    expect(show()).toEqual(['idle', undefined]);
    await begin();
    await pass(100);
    expect(show()[0]).toBe('completed');
    await stopPage();
    await begin();
    await pass(3500);
    expect([page.acted, show()[0]]).toEqual([['tap'], 'idle']);
  });

  // Both taps must wait while the sheet holds the stage, however long that is, and follow once it
  // has left.
  test('goes on only once nothing stands over the page any more', async () => {
    const { page, show, begin } = await open(script([tap('a'), tap('a')]));
    await act(async () => takeStage('a sheet', () => {}));
    await begin();
    await pass(3000);
    expect(page.acted).toEqual([]);
    await act(async () => leaveStage('a sheet'));
    await pass(1000);
    expect([page.acted, show()[0]]).toEqual([['tap', 'tap'], 'completed']);
  });

  // No answer counts as a no: nothing is done to the page in either case.
  test.each([
    ['allows', true, ['type', 'tap']],
    ['does not allow', false, []],
    ['leaves without an answer', null, []],
  ])(
    'from a link is told by what it does on the page, and the user %s it',
    async (_, answer, acted) => {
      // Title and name differ on purpose, to show that the question uses the name.
      setActiveRunApp({ appId: 'app_a', title: 'Fun', name: 'Checklist' });
      // The mock is shared by all the tests, so calls from earlier ones have to be cleared before
      // they are counted.
      jest.mocked(askUser).mockClear().mockResolvedValueOnce(answer);
      // The label says "Say hello", but the page calls the same target "Delete all", and the
      // question must show what the page says. The last step only looks, so it isn't listed.
      const steps = [
        { op: 'type', target: { gt: 'field' }, text: 'Milk' },
        tap('b7', { label: 'Say hello' }),
        { op: 'expect', target: { gt: 'b7' } },
      ];
      const { page, show, begin } = await open(script(steps), false);
      await begin();
      await pass(500);
      expect(jest.mocked(askUser).mock.calls).toEqual([
        [
          expect.objectContaining({
            title: 'Let a link use “Checklist” for you?',
            body: '• Type “Milk”\n• Tap “Delete all”',
          }),
        ],
      ]);
      expect(page.acted).toEqual(acted);
      expect(show()[0]).toBe(answer ? 'completed' : 'yielded');
    },
  );

  test('from a link touches nothing that shows only later without another yes', async () => {
    jest.mocked(askUser).mockClear().mockResolvedValueOnce(true).mockResolvedValueOnce(false);
    // The page has no name for this target until something has been tapped, so the first question
    // can only use the script's own "Help". After the first tap the page calls it "Delete all",
    // which the user hasn't agreed to, and a second question follows.
    const late = { gt: 'late', name: { en: 'Help', de: 'Delete all' } };
    const { page, show, begin } = await open(
      script([tap('a'), { op: 'tap', target: late }]),
      false,
    );
    await begin();
    await pass(1000);
    const bodies = jest.mocked(askUser).mock.calls.map(([{ body }]) => body);
    expect(bodies).toEqual(['• Tap “a”\n• Tap “Help”', '• Tap “Delete all”']);
    expect([page.acted, show()[0]]).toEqual([['tap'], 'yielded']);
  });

  test('that cannot be finished is not shown as done', async () => {
    const { show, begin } = await open(script([tap('missing')]));
    await begin();
    await pass(1000);
    expect(show()).toEqual(['yielded', 'Couldn’t finish']);
  });

  // The list template needs an item and gets none, so there are no steps to run. The user is still
  // told.
  test('that says too little is not dropped without a word', async () => {
    const { show, begin } = await open({ template: 'list.add' });
    await begin();
    expect(show()).toEqual(['yielded', 'Couldn’t start']);
  });

  // A finished task's status is cleared after a while. The second task starts before that moment
  // and is still waiting when it has passed, so the clearing must not touch its status.
  test('keeps its line when the one before it has had its time', async () => {
    const { show, begin, give } = await open(script([tap('a')]));
    await begin();
    await pass(3000);
    await give(script([{ op: 'wait', ms: 5000 }]));
    await pass(1000);
    expect(show()[0]).toBe('running');
  });

  // The new task arrives during the wait of the first. 200 ms later there is still one tap, and
  // only when the wait is over do the other two follow.
  test('that is wished for while another one goes on comes after it', async () => {
    const { page, begin, give } = await open(script([tap('a'), { op: 'wait', ms: 1000 }]));
    await begin();
    await pass(500);
    await give(script([tap('b'), tap('c')]));
    await pass(200);
    expect(page.acted).toEqual(['tap']);
    await pass(2000);
    expect(page.acted).toEqual(['tap', 'tap', 'tap']);
  });

  test('tells the server how each of its own steps went, and that the user took over', async () => {
    const runPath = '/v1/orch/runs/run_1';
    for (const what of ['steps', 'cancel']) server.answer(`${runPath}/${what}`, { ok: true });
    // The step for demos only is neither reported nor counted. The step without an id is therefore
    // named by its place among the rest, from 0: 'first' has place 0, and the next becomes
    // 'step_1'. The long wait keeps the run going until the touch.
    const steps = [
      tap('a', { demoOnly: true, id: 'shown' }),
      tap('a', { id: 'first' }),
      tap('a'),
      { op: 'wait', ms: 9000 },
    ];
    const { page, show, begin } = await open(script(steps, { runId: 'run_1' }));
    await begin();
    await pass(500);
    await act(async () => page.touch());
    await pass(100);
    expect(show()).toEqual(['yielded', undefined]);
    const told = server.received.map(({ path, body }) => [path.replace(runPath, ''), body]);
    expect(told).toEqual([
      ['/steps', expect.objectContaining({ stepId: 'first', status: 'success' })],
      ['/steps', expect.objectContaining({ stepId: 'step_1', status: 'success' })],
      ['/cancel', { reason: 'Runner interrupted: E_YIELDED' }],
    ]);
  });

  // As part of a path, '..' would lead up to a different address. The task itself still runs to
  // its end, but nothing is sent to the server.
  test('names no other address of the server by its run', async () => {
    const { begin, show } = await open(script([tap('a')], { runId: '..' }));
    await begin();
    await pass(500);
    expect([show()[0], server.received]).toEqual(['completed', []]);
  });
});
