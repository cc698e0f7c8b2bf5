/*
 * Plays one recording through a fake sound whose events the test fires by hand: play, pause, play
 * beyond the counted length, end, and removal of the bar.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { VOICE_TEXTS } from '@/kernel/i18n/english/voice';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';
import { pass, renderInApp } from '@/testing/render-in-app';
import { VoicePlayerBar } from './voice-player';

jest.mock('@/kernel/platform/host-audio');

const { voice } = VOICE_TEXTS.english;

test('a recording shows how far it is, begins anew after its end, and stops with the sheet', async () => {
  const listeners: Record<string, () => void> = {};
  const sound = {
    currentTime: 0,
    play: jest.fn(async () => true),
    pause: jest.fn(),
    release: jest.fn(),
    // Keeps one listener for each name, which is enough as the bar adds one of each.
    addEventListener: (name: string, listener: () => void) => {
      listeners[name] = listener;
    },
  };
  jest.mocked(createHostAudio).mockReturnValue(sound as unknown as HostAudio);
  // The time has to be set before the listener is called, because the bar reads it at that moment.
  const tell = (name: string, at: number) =>
    act(async () => {
      sound.currentTime = at;
      listeners[name]?.();
    });
  const { unmount } = await renderInApp(
    <VoicePlayerBar audioUri="file:///a.wav" totalDurationSeconds={4} />,
  );
  await fireEvent.press(screen.getByLabelText(voice.playAudio));
  expect(sound.play).toHaveBeenCalledTimes(1);
  // 2.7 seconds are shown as 2: parts of a second are cut off, not rounded.
  await tell('play', 2.7);
  expect(screen.getByText('00:02 / 00:04')).toBeTruthy();
  await pass(300);
  await fireEvent.press(screen.getByLabelText(voice.pauseAudio));
  expect(sound.pause).toHaveBeenCalledTimes(1);
  // 5.1 is past the counted 4 seconds, so the total grows to 5 with the position.
  await tell('play', 5.1);
  expect(screen.getByText('00:05 / 00:05')).toBeTruthy();
  // The pause stops the playing state; the end then puts the position to 0, and the total falls
  // back to 4.
  await tell('pause', 5.1);
  await tell('ended', 5.1);
  expect(screen.getByText('00:00 / 00:04')).toBeTruthy();
  await unmount();
  expect(sound.release).toHaveBeenCalledTimes(1);
});
