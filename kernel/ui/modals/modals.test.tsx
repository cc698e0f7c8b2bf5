/*
 * Checks the sizes of centred panels, how a question behaves as it opens, leaves and changes
 * accounts, and when the image preview tries a failed picture again. The modals are drawn by
 * `renderInApp`, and `pass` lets time go by between the steps, so the waits are chosen against the
 * lengths of the entries and exits.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { tellConnection } from '@/testing/fake-connection';
import { pass, renderInApp } from '@/testing/render-in-app';
import { signInAs } from '@/testing/sign-in-as';
import { AppConfirm } from './app-confirm';
import { centerBodyHeight, centerPanelWidth, previewHeight } from './center-geometry';
import { ImagePreviewModal } from './image-preview-modal';

const nothing = () => {};

test('panels fit their window', () => {
  // 0.92 of 390 is 358.8, which rounds to 359; 0.92 of 600 is 552, which the limit cuts to 440.
  expect([centerPanelWidth(390), centerPanelWidth(600)]).toEqual([359, 440]);
  // 800 less both insets is 742, and 0.86 of that rounds to 638. A window of 300 is counted as
  // 320, which gives 275.
  expect(centerBodyHeight({ windowHeight: 800, top: 24, bottom: 34 })).toBe(638);
  expect(centerBodyHeight({ windowHeight: 300, top: 0, bottom: 0 })).toBe(275);
  // Here the room decides, not the share of the window: 800 - 56 - 50 = 694 is below 704, and 400
  // - 56 - 32 = 312 is below 352.
  expect(previewHeight({ windowHeight: 800, top: 24, bottom: 34 }).height).toBe(694);
  expect(previewHeight({ windowHeight: 400, top: 0, bottom: 0 }).height).toBe(312);
});

test('a question keeps its words while it slides out, though its owner has forgotten them', async () => {
  const ask = (visible: boolean, title: string, body?: string) => (
    <AppConfirm visible={visible} title={title} body={body} onConfirm={nothing} onClose={nothing} />
  );
  const { rerender } = await renderInApp(ask(true, 'Delete “Sun”?', 'For good'));
  await pass(400);
  // The owner clears title and body in the same draw that closes the question; 100 ms later the
  // exit is still under way.
  await rerender(ask(false, ''));
  await pass(100);
  expect(screen.getByText('Delete “Sun”?')).toBeTruthy();
  expect(screen.getByText('For good')).toBeTruthy();
  await pass(400);
  expect(screen.queryByText('For good')).toBeNull();
});

function Leaving({ onLeave }: { onLeave: () => void }) {
  const [isAsked, setIsAsked] = useState(false);
  return (
    <>
      <AppButton label="Leave" onPress={() => setIsAsked(true)} />
      <AppConfirm
        visible={isAsked}
        title="Leave?"
        confirmLabel="Yes"
        onConfirm={onLeave}
        onClose={nothing}
      />
    </>
  );
}

test('a slow double tap on what asks does not say yes at once', async () => {
  const onLeave = jest.fn();
  // Both presses carry the same place, as two taps of one finger would.
  const tap = (label: string) =>
    fireEvent.press(screen.getByText(label), { nativeEvent: { pageX: 200, pageY: 700 } });
  await renderInApp(<Leaving onLeave={onLeave} />);
  // The question comes at once only when the surface of the last test is long gone.
  await pass(1000);
  await tap('Leave');
  await pass(400);
  await tap('Yes');
  expect(onLeave).not.toHaveBeenCalled();
  // The first yes came 400 ms after the question was asked and is dropped; at 550 ms it counts.
  await pass(150);
  await tap('Yes');
  expect(onLeave).toHaveBeenCalledTimes(1);
});

test('what an account was asked is not left for the next one to answer', async () => {
  const onClose = jest.fn();
  await renderInApp(<AppConfirm visible title="Buy it?" onConfirm={nothing} onClose={onClose} />);
  // The first sign-in leaves the question open; only the change from one account to another closes
  // it.
  await act(async () => signInAs('ana'));
  expect(onClose).not.toHaveBeenCalled();
  await act(async () => signInAs('ben'));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a picture that failed is tried again after its address has changed, or the network is back', async () => {
  const preview = (imageUrl: string, visible = true) => (
    <ImagePreviewModal visible={visible} imageUrl={imageUrl} onClose={nothing} />
  );
  const picture = () => screen.queryByTestId('picture');
  const { rerender } = await renderInApp(preview('https://cdn.test/a.png'));
  await pass(400);
  // The error is reported by hand, and the icon then stands in the picture's place.
  await act(async () => picture()?.props.onError());
  expect(picture()).toBeNull();

  await rerender(preview('https://cdn.test/a.png', false));
  await pass(400);
  await rerender(preview('https://cdn.test/a.png'));
  await pass(400);
  // The fallback name shows that the panel is open, so the picture is missing because of its
  // failure.
  expect(screen.getByText('Image')).toBeTruthy();
  expect(picture()).toBeNull();

  // No time passes before the check: without an address the panel goes at once, though `visible`
  // is still true.
  await rerender(preview(''));
  expect(screen.queryByText('Image')).toBeNull();
  await pass(400);
  await rerender(preview('https://cdn.test/a.png'));
  await pass(400);
  expect(picture()).not.toBeNull();

  await act(async () => picture()?.props.onError());
  await act(async () => [false, true].forEach(tellConnection));
  expect(picture()).not.toBeNull();
});
