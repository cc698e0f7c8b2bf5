/*
 * Opens the sheet through openVoiceSheet, as a screen would, and checks what its callbacks
 * receive. Each opening brings a text, so the sheet begins with editing and no microphone is
 * needed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { pass, renderInApp } from '@/testing/render-in-app';
import { GlobalVoiceOverlay } from './global-voice-overlay';
import { getVoiceState, openVoiceSheet } from './voice-state';

const { voice } = VOICE_TEXTS.english;

test('the mended text goes to whoever opened the sheet, and a blank one to nobody', async () => {
  const onApply = jest.fn();
  await renderInApp(
    <StageHeld>
      <GlobalVoiceOverlay />
    </StageHeld>,
  );
  await act(async () => openVoiceSheet({ initialText: ' hello ', onApply }));
  const field = screen.getByDisplayValue('hello');
  expect(screen.queryByText(voice.attachAudio)).toBeNull();

  // Blanks are no text: handOver returns before it calls back or closes, so the sheet stays open
  // for another try.
  await fireEvent.changeText(field, '   ');
  await fireEvent.press(screen.getByLabelText(voice.apply));
  expect(onApply).not.toHaveBeenCalled();
  expect(getVoiceState().isOpen).toBe(true);

  await fireEvent.changeText(field, 'hello 😀 ');
  // Counted untrimmed and in UTF-16 units: five letters, a space, two for the emoji and a last
  // space make 9. What is handed over is trimmed.
  expect(screen.getByText(voice.charCount.replace('{count}', '9'))).toBeTruthy();
  await pass(300);
  await fireEvent.press(screen.getByLabelText(voice.apply));
  expect(onApply.mock.calls).toEqual([['hello 😀', { attachAudio: false, durationSeconds: 0 }]]);
  expect(getVoiceState().isOpen).toBe(false);
});

test('a recording goes along only with who can use it, and if the user lets it', async () => {
  const onSend = jest.fn();
  await renderInApp(
    <StageHeld>
      <GlobalVoiceOverlay />
    </StageHeld>,
  );
  const send = async () => {
    await pass(300);
    await fireEvent.press(screen.getByLabelText(voice.send));
  };
  const open = (initialText: string) =>
    act(async () => openVoiceSheet({ initialText, takesAudio: true, onSend }));
  // attachAudio begins as true whenever a session opens with a text, so 'one' goes out with true,
  // and a single press for 'two' turns it to false.
  await open('one');
  await send();
  await open('two');
  await pass(300);
  await fireEvent.press(screen.getByLabelText(voice.attachAudio));
  await send();
  expect(onSend.mock.calls.map(([text, { attachAudio }]) => [text, attachAudio])).toEqual([
    ['one', true],
    ['two', false],
  ]);
});
