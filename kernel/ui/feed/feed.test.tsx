/*
 * Checks the rules of the feed's cards: which class their hints lead to, what progress they show,
 * how long their pictures wait and whether their tags can be read. Most rules are tested as plain
 * functions from tables, while progress and presses go through a rendered card.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppFeedCard } from './app-feed-card';
import { feedCardClass, feedPictureStart } from './feed-card-class';
import { tagInk } from './tag-ink';

// Some rows are about precedence: a kind of code wins over play, and play wins over the tag
// "Video". "geklappt" has the letters "app" in it and must still not make an app.
test.each([
  [{ kind: 'code', play: true }, 'app'],
  [{ tag: 'WebApp · Music' }, 'app'],
  [{ tag: 'Personal' }, 'audio'],
  [{ tag: 'Vidéo' }, 'video'],
  [{ kind: 'analysis' }, 'article'],
  [{ kind: 'visual', tag: 'Hat nicht geklappt' }, 'plain'],
  [{ play: true, tag: 'Video' }, 'audio'],
  [{ tag: 'Idea' }, 'plain'],
])('%j is shown as %s', (hints, name) => {
  expect(feedCardClass(hints)).toBe(name);
});

// With a status the number shows even at 0 or 1. Without one, only progress between the two ends
// counts as under way.
test.each([
  [{ status: 'queued' }, '15%'],
  [{ status: 'queued', progress: 0 }, '0%'],
  [{ status: 'running', progress: 1 }, '100%'],
  [{ progress: 0.5 }, '50%'],
  [{ progress: 1 }, null],
  [{ progress: 0 }, null],
])('%j reads %s', async (state, percent) => {
  await render(<AppFeedCard title="Song" kind="music" {...state} />);
  expect(screen.queryByText(/%$/)?.props.children ?? null).toBe(percent);
});

test('pictures start one after the other, and none waits for long', () => {
  // Places 0 to 4 go in pairs, then each place adds 50: place 11 waits 120 + 7 × 50 = 470. Place
  // 12 would come to 520 and is held at 500.
  const waits = [0, 1, 2, 3, 4, 5, 11, 12, 40].map((place) => feedPictureStart(place).deferMs);
  expect(waits).toEqual([0, 0, 60, 60, 120, 170, 470, 500, 500]);
});

test('the buttons of a card do not open it', async () => {
  const open = jest.fn();
  const share = jest.fn();
  const actions = <AppIconButton name="share" accessibilityLabel="Share" onPress={share} />;
  await render(<AppFeedCard title="Song" onPress={open} actions={actions} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Share' }));
  expect([share.mock.calls.length, open.mock.calls.length]).toEqual([1, 0]);
});

const GROUNDS = { light: [255, 255, 255], dark: [27, 30, 39] };

/** By the rule of the web's accessibility guidelines. */
function luminance(color: number[]): number {
  const [red = 0, green = 0, blue = 0] = color.map((value) => {
    const part = value / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function channels(color: string): number[] {
  // An ink comes back either as the hex colour that went in or as rgb() with whole numbers, so
  // runs of digits are enough here.
  if (!color.startsWith('#')) return (color.match(/\d+/g) ?? []).map(Number);
  return [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
}

test.each(['#B099FF', '#FBBF24', '#49DE80', '#38BDF8', '#FF75C3', '#5B21B6', '#E11D48'])(
  'a tag in %s can be read on light and on dark',
  (color) => {
    for (const mode of ['light', 'dark'] as const) {
      // The tint of a tag without its view: 16% of the colour over the ground, the same share that
      // FeedTag paints. For #FBBF24 on white, blue is 255 × 0.84 + 36 × 0.16, about 220.
      const ground = GROUNDS[mode].map((v, at) => v * 0.84 + (channels(color)[at] ?? 0) * 0.16);
      const ink = luminance(channels(tagInk(color, mode === 'dark')));
      // Sorted because the ink is the darker of the two on light and the brighter on dark, and the
      // ratio needs the brighter on top.
      const [low = 0, high = 0] = [ink, luminance(ground)].sort((a, b) => a - b);
      expect((high + 0.05) / (low + 0.05)).toBeGreaterThanOrEqual(4.5);
    }
  },
);
