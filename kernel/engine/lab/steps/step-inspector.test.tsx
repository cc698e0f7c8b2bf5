/*
 * Plays a failed step through the drawer: the suggestion is applied, a first retry fails and a
 * second succeeds. The fake server supplies the advice and records the feedback, which is checked
 * at the end along with the closing of the drawer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { EVOLUTION_PATH } from '@/kernel/bff/orch/evolution';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { StepInspectorDrawer } from './step-inspector';

/**
 * Settles after the press, so that the promises it started are done before the test goes on.
 */
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await act(settle);
};

test('a failed try keeps the note, and the service learns how its advice fared', async () => {
  const recommendation = { recommendedStrategy: 'retry', rationale: 'Wait a little' };
  server.answer(`${EVOLUTION_PATH}/recommend`, { ok: true, data: { recommendation } });
  server.answer(`${EVOLUTION_PATH}/feedback`, { ok: true });
  // The first retry rejects and later ones resolve, which is the order the steps below rely on.
  const onRetryStep = jest.fn().mockRejectedValueOnce(new Error('late')).mockResolvedValue(null);
  const onClose = jest.fn();
  const drawer = (id: string) => (
    <StepInspectorDrawer
      visible
      step={{ id, kind: 'invoke', title: `Step ${id}` }}
      index={0}
      status="failed"
      onClose={onClose}
      onRetryStep={onRetryStep}
    />
  );
  const { rerender } = await renderInApp(drawer('s1'));
  await pass(500);
  await press('Use suggestion');
  await press('Play it through');
  expect(onRetryStep).toHaveBeenCalledWith('s1', 'Wait a little');
  screen.getByDisplayValue('Wait a little');
  expect(onClose).not.toHaveBeenCalled();

  await pass(1000);
  await press('Play it through');
  await pass(1000);
  // Not called by the failed try. After the good one the sheet closes first, and onClose follows
  // when it has gone.
  expect(onClose).toHaveBeenCalledTimes(1);
  const told = server.received.filter(({ path }) => path.endsWith('/feedback'));
  // Three reports in order: the advice was accepted, the first retry failed, the second succeeded.
  expect(told.map(({ body }) => body)).toMatchObject([
    { error: 'Step failed in invoke', strategy: 'retry', success: true, userAccepted: true },
    { success: false, userAccepted: true },
    { success: true, patchDetail: 'Wait a little' },
  ]);

  // Another step id gives the inspector a new key, so it mounts anew with an empty note.
  await rerender(drawer('s2'));
  await pass(500);
  expect(screen.queryByDisplayValue('Wait a little')).toBeNull();
});
