/*
 * Checks what `parseJob` makes of one raw job record by laying small changes over a single valid
 * music job. The first table holds changes that turn the whole record down, the second those that
 * alter or drop a field. The remaining tests cover which address a field takes, when a sample
 * replaces a placeholder, and how the panels of a comic are counted.
 */
import { buildSettings } from '@/kernel/env/build-settings';
import { parseJob } from './parse-job';

/**
 * Valid as it stands, so a row that expects null shows the effect of its own change alone.
 */
const job = { job_id: 'a', kind: 'music', status: 'completed', progress: 1 };
const song = 'https://cdn.orvanta.example/song.mp3';

test.each([
  [{ price: null }],
  [{ is_seed_fixture: true }],
  [{ kind: 'poem' }],
  [{ job_id: 'a b' }],
  [{ status: undefined }],
  [{ artifact: null }],
  [{ artifact: { sku: 'x' } }],
  [{ error_code: 'X' }],
  [{ status: 'failed', artifact: { title: 'Song' } }],
  [{ status: 'running', artifact: { media_url: song } }],
  [{ artifact: { media_url: 'https://cdn.orvanta.example/a.stub.mp3' } }],
  [{ artifact: { media_url: song, asset_id: 'AST_STUB_1' } }],
])('a record with %j is refused', (change) => {
  expect(parseJob({ ...job, ...change }, true)).toBeNull();
});

test.each([
  [{ status: 'failed' }, { status: 'failed' }],
  [{ status: 'paused' }, { status: 'paused' }],
  [{ error_code: ' ' }, { status: 'completed' }],
  [{ progress: 50 }, { progress: 0.5 }],
  [{ progress: 1.5 }, { progress: 0.015 }],
  [{ progress: -3 }, { progress: 0 }],
  [{ progress: undefined }, { progress: 1 }],
  [{ progress: undefined, status: 'queued' }, { progress: 0 }],
  [{ prompt: 'p'.repeat(801) }, { prompt: undefined }],
  [{ artifact: { asset_id: 'ast_stub_12' } }, { assetId: undefined }],
  [{ artifact: { asset_id: 'ast_1234' } }, { assetId: 'ast_1234' }],
  [{ open_url: 'javascript:alert(1)//x' }, { openUrl: undefined }],
  [{ open_url: '/apps/a' }, { openUrl: 'https://apps.lumekit.example/apps/a' }],
  [{ i18n: { de: { title: 'Lied', summary: 3 } } }, { i18n: { de: { title: 'Lied' } } }],
])('a record with %j gives %j', (change, part) => {
  // Laying the expected part over the result and comparing that with the result itself checks just
  // the named fields. `toEqual` ignores undefined keys, so `{ prompt: undefined }` passes whether
  // the key is missing or undefined.
  expect({ ...parseJob({ ...job, ...change }, true), ...part }).toEqual(
    parseJob({ ...job, ...change }, true),
  );
});

test.each([
  [{ artifact: { cover: '/a.png' }, image_url: '/b.png' }, 'imageUrl', '/a.png'],
  [{ artifact: {}, result: { audio_url: '/a.mp3' } }, 'audioUrl', '/a.mp3'],
  [{ audio_url: 'http://elsewhere.example/a.mp3' }, 'audioUrl', undefined],
  [{ status: 'running', progress: 0.5, audio_url: '/a.mp3' }, 'audioUrl', undefined],
] as const)('%j: the %s is %s', (change, field, path) => {
  const url = path && `https://cdn.orvanta.example${path}`;
  expect(parseJob({ ...job, ...change }, true)?.[field]).toBe(url);
});

test('a sample stands in for a placeholder, but only for guests', () => {
  const shown = { ...job, audio_url: 'orvanta-preview:song' };
  expect(parseJob(shown, false)?.audioUrl).toBe(buildSettings.sampleAudioUrl);
  expect(parseJob(shown, true)?.audioUrl).toBeUndefined();
});

const panel = { caption: 'Dawn' };

// Panels are numbered from 1 after the empty ones are dropped: of four entries, `null` and `{}`
// go, and the others become 1 and 2. A stated count of 6 stands above a single panel, 2.5 gives
// way to the number of panels, and 25 is held to 24.
test.each([
  [{ panels: [panel, null, {}, { prompt: 'A pier' }] }, [1, 2], 2],
  [{ panels: [panel], panel_count: 6 }, [1], 6],
  [{ panels: [panel], panel_count: 2.5 }, [1], 1],
  [{ panel_count: 3 }, undefined, 3],
  [{ panels: Array(30).fill(panel), panel_count: 25 }, expect.arrayContaining([24]), 24],
])('a comic with %j has the panels %j of %d', (artifact, indices, count) => {
  const comic = parseJob({ ...job, kind: 'manga', artifact }, true);
  expect(comic?.panels?.map(({ index }) => index)).toEqual(indices);
  expect(comic?.panelCount).toBe(count);
});
