/*
 * Drives the whole dock through its labels, with a small parent that owns the draft, a fake device
 * for storage and a mocked file picker. The cases cover the consent question, stopping a reply, a
 * double tap on send and a pick that finishes late.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { pickFile } from '@/kernel/platform/pick-file';
import type { FilePick } from '@/kernel/platform/picked-file';
import { getVoiceState } from '@/kernel/voice/voice-state';
import { device } from '@/testing/fake-device';
import { pass, renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { AssistantDock } from './dock';

// Mocked at the platform level, so the dock's own handling of a pick still runs for real.
jest.mock('@/kernel/platform/pick-file', () => ({ pickFile: jest.fn() }));

/**
 * Both mocks are shared and each test counts from zero, so their calls must be cleared between
 * tests.
 */
const onSend = jest.fn();
const onStop = jest.fn();

/**
 * The draft is real state because the dock may pass an updater function, which a bare mock would
 * never run. It starts as "Hi" because a blank draft can't be sent.
 */
function Composer({ busy = false }: { busy?: boolean }) {
  const [draft, setDraft] = useState('Hi');
  return (
    <AssistantDock
      draft={draft}
      busy={busy}
      onChangeDraft={setDraft}
      onSend={onSend}
      onStop={onStop}
      onLocalReply={jest.fn()}
    />
  );
}

async function press(label: string) {
  await fireEvent.press(screen.getByLabelText(label));
  await act(settle);
}

const field = () => screen.getByLabelText('Message to the assistant');

test('who has refused is asked before anything goes out, also while that is still being read', async () => {
  device.values.set('ai_privacy_consent_v1', 'false');
  let read = () => {};
  // Keeps the stored answer from arriving until `read` is called. During that time the synchronous
  // consent check still says true, so a send that relied on it would fail the first expectation.
  device.busy = new Promise<void>((resolve) => {
    read = resolve;
  });
  await renderInApp(<Composer />);
  await press('Send');
  expect(onSend).not.toHaveBeenCalled();
  await act(async () => {
    read();
    await settle();
  });
  await pass(400);
  expect(screen.getByText('Send to the AI?')).toBeVisible();
  expect(onSend).not.toHaveBeenCalled();
  // Agreeing stores the answer and also sends the message that was held back, with no second press
  // on send.
  await press('Agree and send');
  expect(onSend).toHaveBeenCalledTimes(1);
  expect(device.values.get('ai_privacy_consent_v1')).toBe('true');
});

test('while a reply runs, whatever would send stops it', async () => {
  await renderInApp(<Composer busy />);
  // While busy, the microphone and the button beside the field are both labelled "Stop". The
  // microphone comes first in the tree; the double tap test takes the last match to get the other
  // one.
  const [mic] = screen.getAllByLabelText('Stop');
  await fireEvent.press(mic as never);
  await fireEvent(field(), 'submitEditing');
  expect(onStop).toHaveBeenCalledTimes(2);
  expect(onSend).not.toHaveBeenCalled();
  expect(getVoiceState().isOpen).toBe(false);
});

test('a double tap on the send button does not stop what it has sent', async () => {
  const { rerender } = await renderInApp(<Composer />);
  await press('Send');
  await rerender(<Composer busy />);
  const stop = () => fireEvent.press(screen.getAllByLabelText('Stop').at(-1) as never);
  // This press lands where the send button has just been and must not count. After another 700 ms
  // the same press does stop the reply.
  await stop();
  expect([onSend, onStop].map((told) => told.mock.calls.length)).toEqual([1, 0]);
  await pass(700);
  await stop();
  expect(onStop).toHaveBeenCalledTimes(1);
});

test('a file that took its time is added to what has been written since', async () => {
  let finish = (_pick: FilePick) => {};
  jest.mocked(pickFile).mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  await renderInApp(<Composer />);
  await press('Gallery');
  // The first pick is still open, so this press must not open a second picker.
  await press('Gallery');
  expect(pickFile).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(field(), 'Look at this');
  await act(async () => {
    finish({ ok: true, files: [{ uri: 'file:///a.png', name: 'a.png', mime: '' }] });
    await settle();
  });
  expect(field().props.value).toBe('Look at this\nGallery · a.png');
});
