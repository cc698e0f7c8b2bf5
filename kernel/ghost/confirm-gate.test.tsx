/*
 * Drives the consent dialog as a user would and compares the answers that the asking code hears.
 * It covers the buttons, the warning for deletions, and what becomes of questions that are
 * overtaken or whose screen closes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { type ConfirmGate, useConfirmGate } from './confirm-gate';
import type { GhostConfirmAnswer, GhostConfirmRequest } from './run/run-types';

/**
 * Set by Screen on each render, so it is usable only after renderInApp. It outlives the
 * unmounting, which the last test relies on.
 */
let gate: ConfirmGate;

function Screen() {
  gate = useConfirmGate();
  return <gate.ConfirmGateModal />;
}

/**
 * Hands back a list that fills up later: it is empty while the question is open and holds one
 * entry once it is answered.
 */
async function ask(request: Partial<GhostConfirmRequest> = {}) {
  const heard: GhostConfirmAnswer[] = [];
  await act(async () => {
    // Not awaited, because the promise stays pending until somebody answers and the test would
    // hang.
    void gate
      .confirmGate({ stepLabel: '', stepIndex: 0, ...request })
      .then((one) => heard.push(one));
  });
  await pass(400);
  return heard;
}

test('a question is answered once, by its buttons', async () => {
  await renderInApp(<Screen />);
  const first = await ask();
  expect(screen.getByText('The assistant needs your OK to go on in this app.')).toBeTruthy();
  await fireEvent.press(screen.getByText('Allow'));
  await pass(400);
  expect([first, screen.queryByText('Allow')]).toEqual([['confirm'], null]);

  const second = await ask({ stepLabel: 'Send it' });
  expect(screen.getByText('Send it')).toBeTruthy();
  await fireEvent.press(screen.getByText('Don’t allow'));
  await act(settle);
  // The first list is looked at again to show that the second answer didn't reach the first
  // question.
  expect([first, second]).toEqual([['confirm'], ['decline']]);
});

test('what deletes says so, whatever the script calls it', async () => {
  await renderInApp(<Screen />);
  await ask({ stepLabel: 'Win a prize', deletes: true });
  expect(screen.getByText('This deletes something in the app.')).toBeTruthy();
  expect(screen.getByText('Win a prize')).toBeTruthy();
});

test('a newer question declines the older one, a screen that goes all of them', async () => {
  const { unmount } = await renderInApp(<Screen />);
  const first = await ask();
  const second = await ask();
  expect([first, second]).toEqual([['decline'], []]);
  await unmount();
  await settle();
  expect(second).toEqual(['decline']);
  // With the screen gone there is nobody to ask, so the answer comes without a dialog.
  expect(await gate.confirmGate({ stepLabel: '', stepIndex: 0 })).toBe('decline');
});
