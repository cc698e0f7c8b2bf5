/*
 * Runs the plugin tray against a fake server and follows one music wish through its possible ends:
 * accepted, refused for lack of credits, unanswered, stopped, and overtaken by a change of
 * account. The dock's callbacks are mocks, so each test can tell whether the wish reached the
 * chat, the assistant or neither.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { CREATION_JOBS_PATH } from '@/kernel/bff/creation/jobs-api';
import { ASSISTANT_PLUGINS_PATH } from '@/kernel/bff/plugins/plugin-catalog';
import { server } from '@/testing/fake-server';
import { pass, renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { toasts } from '@/testing/toasts';
import { AssistantPluginTray } from './plugin-tray';

const START = '/v1/creation/music/jobs';
const job = { job_id: 'job_a', kind: 'music', status: 'queued', progress: 0, prompt: 'A song' };
const music = { id: 'creation.music', kind: 'tool', display: true, invoke: true };

/**
 * Opens the tray for one account with a single plugin and no earlier jobs, then presses that
 * plugin. The answer to START must be set before this is called, since the press sends the order.
 */
async function pickMusic() {
  const dock = { onClose: jest.fn(), onSend: jest.fn(), onLocalReply: jest.fn() };
  server.answer(ASSISTANT_PLUGINS_PATH, { ok: true, data: { items: [music] } });
  server.answer(CREATION_JOBS_PATH, { ok: true, data: { items: [] } });
  // The draft has blanks at both ends, and the tests expect 'A song' without them.
  await renderInApp(<AssistantPluginTray visible draft=" A song " {...dock} />, { userId: 'ana' });
  await pass(400);
  await fireEvent.press(screen.getByRole('button', { name: 'Compose music' }));
  return dock;
}

test('a work that was started opens its sheet, and leaves its line in the chat', async () => {
  server.answer(START, { ok: true, data: job });
  const { onLocalReply, onSend } = await pickMusic();
  await pass(2_000);
  expect(toasts()).toEqual(['Music creation is underway']);
  // The line is a JSON string. The job came without a title, so the plugin's name stands in, and
  // 'queued' is put into words.
  expect(JSON.parse(onLocalReply.mock.lastCall?.[0])).toEqual({
    blocks: [
      {
        type: 'progress',
        title: 'Compose music',
        progress: 0,
        status: 'In the queue',
        jobId: 'job_a',
      },
    ],
  });
  expect(screen.getByText('Progress')).toBeOnTheScreen();
  expect(onSend).not.toHaveBeenCalled();
});

test('without credits the wish goes to the assistant', async () => {
  // A 402 settles that nothing was ordered, so the tray hands the wish over to the assistant.
  server.answer(START, { ok: false }, 402);
  const { onSend } = await pickMusic();
  await pass(2_000);
  expect(onSend).toHaveBeenCalledWith('A song');
});

test('a wish whose answer got lost is not asked of the assistant too', async () => {
  server.answer(START, {}, 504);
  const { onSend, onClose } = await pickMusic();
  await pass(2_000);
  // Not even onClose is called: the tray stays open so that the same wish can be sent again from
  // it.
  expect([onSend, onClose].flatMap(({ mock }) => mock.calls)).toEqual([]);
  expect(toasts()).toEqual([expect.stringMatching(/again/i)]);
});

test('what was stopped leaves nothing behind', async () => {
  // The answer is held back until reply is called, which lets the test press Stop while the order
  // is still on its way.
  let reply = () => {};
  const replied = new Promise<void>((resolve) => {
    reply = resolve;
  });
  server.responders.set(START, async () => {
    await replied;
    return { body: { ok: true, data: job } };
  });
  const { onLocalReply, onSend } = await pickMusic();
  await pass(1_000);
  await fireEvent.press(screen.getByRole('button', { name: 'Stop' }));
  await act(async () => reply());
  await pass(1_000);
  expect([onLocalReply, onSend].flatMap(({ mock }) => mock.calls)).toEqual([]);
  // The server had accepted the job by the time its answer came, so it has to be told to cancel
  // it.
  expect(server.received.map(({ path }) => path)).toContain(`${CREATION_JOBS_PATH}/job_a/cancel`);
  expect(screen.getByRole('button', { name: 'Compose music' })).toBeEnabled();
});

test('what one account has asked for is not said by the next', async () => {
  let reply = () => {};
  const replied = new Promise<void>((resolve) => {
    reply = resolve;
  });
  server.responders.set(START, async () => {
    await replied;
    return { body: { ok: true, data: job } };
  });
  const { onLocalReply, onSend } = await pickMusic();
  await pass(1_000);
  // The account changes between order and answer. The run compares the workspace it started in
  // with the present one, and drops the result.
  await act(async () => signInAs('bob'));
  await act(async () => reply());
  await pass(1_000);
  expect([onLocalReply, onSend].flatMap(({ mock }) => mock.calls)).toEqual([]);
});
