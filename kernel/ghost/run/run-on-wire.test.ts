/*
 * Runs a whole task through the real wire driver, against a transport that answers each message
 * from a fixed table. What is checked is the end of the run and the exact order and numbering of
 * the messages.
 */
import { createWireDriver } from '@/kernel/ghost/wire/wire-driver';
import type { GhostWireMessage } from '@/kernel/ghost/wire/wire-messages';
import { runScript } from './run-script';

const REPLIES: Record<string, object> = {
  'ghost.hello': { t: 'ghost.ready', caps: [] },
  'ghost.resolve': { t: 'ghost.rect', rect: { x: 0.4, y: 0.4, w: 0.2, h: 0.1 } },
  'ghost.act': { t: 'ghost.acted', ok: true },
};

test('a run and its page understand each other', async () => {
  const sent: string[] = [];
  let hear = (_raw: unknown) => {};
  const driver = createWireDriver({
    transport: {
      send(message: GhostWireMessage) {
        const { t, seq = '', runId } = message;
        sent.push(`${t} ${seq}`.trim());
        // The answer comes in a microtask, after `send` has returned, and repeats the `runId` and
        // `seq` of its question.
        queueMicrotask(() => hear(JSON.stringify({ ...REPLIES[t], runId, seq })));
      },
      subscribe(listener) {
        hear = listener;
        return () => {};
      },
    },
  });
  const overlay = {
    flyTo: async () => {},
    press: async () => {},
    fadeIn: () => {},
    fadeOut: () => {},
  };
  const target = { slot: 'main.input' };
  const script = {
    v: 1,
    appId: 'app_a',
    mode: 'task',
    steps: [
      { op: 'type', target, text: 'Milk' },
      { op: 'tap', target },
    ],
  };
  expect(await runScript(script, { driver, overlay }).done).toMatchObject({ ok: true });
  // With an overlay each step resolves its target twice, before the flight and after landing, and
  // only then acts. The greeting carries no number.
  expect(sent).toEqual([
    'ghost.hello',
    'ghost.resolve 1',
    'ghost.resolve 2',
    'ghost.act 3',
    'ghost.resolve 4',
    'ghost.resolve 5',
    'ghost.act 6',
  ]);
});
