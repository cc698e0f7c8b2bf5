/*
 * Checks how a job becomes a preview, and when its media count as still on their way. Each table
 * row lays a few fields over the same finished song, so those fields alone explain the result, and
 * null means that nothing is shown.
 */
import { buildSettings } from '@/kernel/env/build-settings';
import { isJobMediaAwaiting, type PreviewedJob, resolveJobPreview } from './resolve-preview';

const SONG = 'https://cdn.example/a.wav';
const SAMPLE = buildSettings.sampleAudioUrl;
/**
 * Finished but without any address or text: a signed-in user gets null for it, a guest the sample.
 */
const song: PreviewedJob = { kind: 'music', status: 'completed', progress: 1, preview: false };

// The base has progress 1, so a `running` row still counts as finished, while 0.9 does not. In
// `b.MP3?c.png#d.png` only the part before the query tells the kind: `mp3` gives audio, although a
// `visual` is usually an image.
test.each<[Partial<PreviewedJob>, object | null]>([
  [
    { status: 'running', audioUrl: SONG },
    { kind: 'audio', url: SONG },
  ],
  [{ status: 'running', progress: 0.9, audioUrl: SONG }, null],
  [{ status: 'failed', audioUrl: SONG }, null],
  [{ kind: 'code', body: 'x = 1' }, null],
  [{}, null],
  [
    { mime: 'application/json', body: 'Words' },
    { kind: 'text', body: 'Words' },
  ],
  [
    { mime: 'IMAGE/png', imageUrl: SONG },
    { kind: 'image', url: SONG },
  ],
  [{ kind: 'visual', mediaUrl: 'https://a.example/b.MP3?c.png#d.png' }, { kind: 'audio' }],
  [
    { kind: 'video', body: 'Words' },
    { kind: 'text', body: 'Words' },
  ],
  [{ audioUrl: `${SAMPLE}?v=2` }, { url: `${SAMPLE}?v=2`, sample: true }],
  [{ audioUrl: 'orvanta-preview:song' }, { url: SAMPLE, sample: true }],
  [{ kind: 'visual', imageUrl: 'orvanta-preview:a' }, null],
  [{ audioUrl: 'http://elsewhere.example/a.wav' }, null],
  [{ preview: true }, { kind: 'audio', url: SAMPLE, sample: true }],
  [{ audioUrl: SONG, imageUrl: '/a.png' }, { coverUrl: 'https://cdn.orvanta.example/a.png' }],
  [
    { kind: 'manga', panels: [{ index: 1, caption: 'Dawn' }], panelCount: 4 },
    { kind: 'image', panelCount: 4 },
  ],
])('a signed-in user gets of the job %j the preview %j', (more, preview) => {
  const shown = resolveJobPreview({ ...song, ...more }, { signedIn: true });
  // Only the fields named in the row are compared; others may be present.
  if (preview) expect(shown).toMatchObject(preview);
  else expect(shown).toBeNull();
});

test('media that are on their way are awaited by their owner alone; a guest has a sample', () => {
  expect(resolveJobPreview(song, { signedIn: false })).toMatchObject({ url: SAMPLE, sample: true });
  // An unknown viewer gets neither the guest's sample nor the owner's waiting state.
  expect(resolveJobPreview(song)).toBeNull();
  expect(isJobMediaAwaiting(song, null, { signedIn: true })).toBe(true);
  expect(isJobMediaAwaiting(song, null, { signedIn: false })).toBe(false);
  expect(isJobMediaAwaiting(song, null)).toBe(false);
  expect(isJobMediaAwaiting({ ...song, status: 'failed' }, null, { signedIn: true })).toBe(false);
  expect(isJobMediaAwaiting({ ...song, kind: 'text' }, null, { signedIn: true })).toBe(false);
});
