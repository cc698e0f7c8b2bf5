/*
 * Renders the preview card and the panel pager and checks them through the buttons and texts a
 * user would find. The sound cases replace the host audio factory with one shared fake player, so
 * loading, pausing and releasing are counted on its mocks and its end is told by hand. A table
 * then compares which buttons each kind of preview offers, and the last test walks a comic and
 * swaps its panels.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createHostAudio, type HostAudioEvent } from '@/kernel/platform/host-audio';
import { renderInApp } from '@/testing/render-in-app';
import { settle } from '@/testing/settle';
import { CreatePanelPager } from './panel-pager';
import { CreateJobPreview } from './preview-card';
import type { JobPreview } from './resolve-preview';

jest.mock('@/kernel/platform/host-audio');

const SONG = 'https://cdn.example/song.wav';
const COVER = 'https://cdn.example/cover.png';

describe('a sound', () => {
  // Holds the latest listener for each event name, so a test can play the part of the platform. A
  // player loaded later replaces the listeners of the one before.
  const heard = new Map<HostAudioEvent, () => void>();
  const player = {
    paused: true,
    play: jest.fn(async () => true),
    pause: jest.fn(),
    seekTo: jest.fn(),
    release: jest.fn(),
    addEventListener: (name: HostAudioEvent, listener: () => void) => heard.set(name, listener),
    removeEventListener: jest.fn(),
  };
  // Starting a sound is answered by a promise, so the button's new name can be looked for only
  // once pending work has settled.
  async function press(name: string) {
    await fireEvent.press(screen.getByRole('button', { name }));
    await act(settle);
  }

  // Clearing mocks forgets their calls but keeps their return values. The player is therefore set
  // anew, or a null from one test would stay for the next.
  beforeEach(() => {
    jest.clearAllMocks();
    jest.mocked(createHostAudio).mockReturnValue(player as never);
  });

  test('is loaded by the first press alone, and says when it has ended', async () => {
    await renderInApp(<CreateJobPreview preview={{ kind: 'audio', url: SONG }} />);
    expect(createHostAudio).not.toHaveBeenCalled();

    // Three presses make one load: the second pauses the player that is held, and the third starts
    // that same player again.
    await press('Play');
    await press('Pause');
    await press('Play');
    expect(createHostAudio).toHaveBeenCalledTimes(1);
    expect(player.pause).toHaveBeenCalledTimes(1);

    await act(async () => heard.get('ended')?.());
    expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
  });

  test('is freed when another takes its place, and when the card goes', async () => {
    const shown = await renderInApp(<CreateJobPreview preview={{ kind: 'audio', url: SONG }} />);
    await press('Play');
    // The card keys its audio pane by address, so `?2` mounts a new pane, and the old one must
    // free its player as it goes.
    await shown.rerender(<CreateJobPreview preview={{ kind: 'audio', url: `${SONG}?2` }} />);
    expect(player.release).toHaveBeenCalledTimes(1);

    await press('Play');
    await shown.unmount();
    expect(player.release).toHaveBeenCalledTimes(2);
  });

  test('that can’t be played leaves the button as it was', async () => {
    jest.mocked(createHostAudio).mockReturnValue(null);
    await renderInApp(<CreateJobPreview preview={{ kind: 'audio', url: SONG }} />);
    await press('Play');
    expect(screen.getByRole('button', { name: 'Play' })).toBeOnTheScreen();
  });
});

// `whole` stands for the button that opens the full picture. A sound without an address offers its
// cover that way, while a film with one keeps its cover in its own frame, where the play icon is
// no button.
test.each<[string, JobPreview, { whole: boolean; play: boolean; copy: boolean }]>([
  ['a picture', { kind: 'image', url: COVER }, { whole: true, play: false, copy: false }],
  [
    'a sound that has only its cover',
    { kind: 'audio', coverUrl: COVER, body: 'Slow' },
    { whole: true, play: false, copy: true },
  ],
  [
    'a film',
    { kind: 'video', url: SONG, coverUrl: COVER },
    { whole: false, play: false, copy: false },
  ],
  [
    'a text with a file',
    { kind: 'text', url: SONG, body: 'Once' },
    { whole: false, play: false, copy: true },
  ],
])('%s shows what it has', async (_what, preview, { whole, play, copy }) => {
  await renderInApp(<CreateJobPreview preview={preview} />);
  const offers = (name: string) => screen.queryByRole('button', { name }) !== null;
  expect({ whole: offers('Preview, 90%'), play: offers('Play'), copy: offers('Copy') }).toEqual({
    whole,
    play,
    copy,
  });
});

test('a comic is walked panel by panel, and another one starts at its first', async () => {
  const panels = [1, 2, 3].map((index) => ({ index, caption: `Line ${index}` }));
  const shown = await renderInApp(<CreatePanelPager panels={panels} panelCount={8} />);
  const next = () => screen.getByRole('button', { name: 'Next panel' });
  expect(screen.getByText('Panel 1 of 8')).toBeOnTheScreen();

  await fireEvent.press(next());
  await fireEvent.press(next());
  expect(screen.getByText('Line 3')).toBeOnTheScreen();
  expect(next()).toBeDisabled();

  // A copied array with the same panels is enough to go back to the first. Without `panelCount`
  // the total falls from the announced 8 to the 3 that are there.
  await shown.rerender(<CreatePanelPager panels={[...panels]} />);
  expect(screen.getByText('Panel 1 of 3')).toBeOnTheScreen();
});
