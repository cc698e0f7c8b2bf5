/*
 * Finds what a finished job has made inside answers of many shapes. The artifact is searched
 * first, then the record, then the objects nested in them. Each field is looked for on its own, so
 * the address may come from one place and the text from another. Addresses pass through one
 * filter, which drops what can't be played and may give guests sample media for preview addresses.
 * Panels are read apart, from the artifact or the record alone.
 */
import { isLoopbackUrl } from '@/kernel/env/loopback';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import { fieldOf, firstOf, listOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asNumber, asText, isRecord, type JsonRecord } from '@/kernel/net/values';
import type { CreationKind, CreationOutput, CreationPanel } from './creation-job';
import { isPreviewSchemeUrl, showcaseMediaUrl } from './sample-media';

/** Long enough for an address that contains a whole image or sound (`data:`). */
const LONGEST_ADDRESS = 2_000_000;
const LONGEST_BODY = 8000;
const LONGEST_PANEL_TEXT = 2000;
const LONGEST_MIME = 128;
const MOST_PANELS = 24;

const COVER = ['cover_url', 'coverUrl', 'cover'];
const IMAGE = ['image_url', 'imageUrl', ...COVER];
const ADDRESSES = {
  mediaUrl: [
    'media_url',
    'mediaUrl',
    'cdn_url',
    'cdnUrl',
    'open_url',
    'openUrl',
    'result_url',
    'resultUrl',
    'asset_url',
    'assetUrl',
    'audio_url',
    'audioUrl',
    'video_url',
    'videoUrl',
    ...IMAGE,
    'url',
  ],
  audioUrl: ['audio_url', 'audioUrl'],
  videoUrl: ['video_url', 'videoUrl'],
  imageUrl: IMAGE,
  coverUrl: ['logo_url', 'logoUrl', ...COVER],
};
const MIME = ['content_type', 'contentType', 'mime', 'mime_type', 'mimeType'];
const BODY = ['body', 'text', 'caption', 'draft', 'content', 'code'];
const NESTED = ['result', 'output', 'assets', 'data'];

const INLINE_MEDIA = /^data:(?:image|audio|video)\//i;

/** Where a job's answer may hold what the job made. */
export interface JobSource {
  artifact: JsonRecord | null;
  record: JsonRecord;
}

/** What a finished job has made. The services write it in many ways: the first place that holds a field counts. */
export function readCreationOutput(
  { kind, status, progress }: { kind: CreationKind; status: string; progress: number },
  { artifact, record }: JobSource,
  signedIn: boolean,
): CreationOutput {
  // Progress of 1 counts as finished under any status. A job running at 0.5 gives nothing, even
  // with an address in the answer.
  if (status !== 'completed' && progress < 1) return {};
  // For each key the artifact's value comes before the record's, so at most five nested places
  // follow.
  const nested = NESTED.map((key) => firstOf(artifact, key) ?? record[key]);
  const places = [artifact, record, ...nested].filter(isRecord);
  const find = <T>(read: (place: JsonRecord) => T | null): T | null => {
    for (const place of places) {
      const value = read(place);
      if (value !== null) return value;
    }
    return null;
  };
  // Places come before keys: an artifact with nothing but a usable `url` wins over a record with
  // `media_url`.
  const addressAt = (keys: readonly string[]) =>
    find((place) => fieldOf(place, keys, (url) => resolvePlayableUrl(url, kind, signedIn)));

  return withoutNone({
    mediaUrl: addressAt(ADDRESSES.mediaUrl),
    audioUrl: addressAt(ADDRESSES.audioUrl),
    videoUrl: addressAt(ADDRESSES.videoUrl),
    imageUrl: addressAt(ADDRESSES.imageUrl),
    coverUrl: addressAt(ADDRESSES.coverUrl),
    mime: find((place) => textOf(place, MIME, { max: LONGEST_MIME, cut: true })),
    body:
      find((place) => textOf(place, BODY, { max: LONGEST_BODY })) ??
      textOf(artifact, 'summary', { max: LONGEST_BODY }),
    ...readCreationPanels({ artifact, record }),
  });
}

export function readCreationPanels({
  artifact,
  record,
}: JobSource): Pick<CreationOutput, 'panels' | 'panelCount'> {
  const given = firstOf(artifact, 'panels') ?? record.panels;
  const told = asNumber(firstOf(artifact, 'panel_count') ?? record.panel_count, {
    min: 1,
    max: MOST_PANELS,
    whole: true,
  });
  // The list is cut before it is read, so a 25th panel never takes the place of an unreadable one.
  const found = Array.isArray(given) ? listOf(given.slice(0, MOST_PANELS), [], readPanel) : null;
  // Numbered after the unreadable ones are gone: if the second of three is dropped, the third gets
  // index 2.
  const panels = found?.map((panel, at): CreationPanel => ({ index: at + 1, ...panel })) ?? [];
  // A told count wins: 3 readable panels and a `panel_count` of 5 give 5. Without one, the number
  // of panels read is used, and if that is 0 the field is left out.
  return withoutNone({
    panels: panels.length > 0 ? panels : null,
    panelCount: told ?? (panels.length || null),
  });
}

function readPanel(panel: unknown): Omit<CreationPanel, 'index'> | null {
  const max = LONGEST_PANEL_TEXT;
  const caption = asText(firstOf(panel, ['caption', 'text', 'line']), { max });
  const scene = asText(firstOf(panel, ['scene', 'description', 'prompt']), { max });
  return caption || scene ? withoutNone({ caption, scene }) : null;
}

/** An address that can be played or shown, at its present place. */
export function resolvePlayableUrl(
  value: unknown,
  kind: CreationKind,
  signedIn: boolean,
): string | null {
  const url = asText(value, { max: LONGEST_ADDRESS });
  if (url === null) return null;
  // Comes before the stub test so that the data itself isn't searched for stub marks. Other
  // `data:` addresses, such as text/html, end as null below.
  if (INLINE_MEDIA.test(url)) return url;
  if (isStubAddress(url)) return null;
  // A signed-in user gets null here, so sample media never pass for their own work.
  if (isPreviewSchemeUrl(url)) return (!signedIn && showcaseMediaUrl(kind)) || null;
  // Plain http passes for loopback addresses alone.
  const isServed = /^(?:https:\/\/|\/)/i.test(url) || isLoopbackUrl(url);
  return isServed ? normalizeCreationMediaUrl(url) : null;
}

/** Names a file that was never made. */
export function isStubAddress(url: string): boolean {
  // Matches `song.stub.mp3` by its middle part, and `/files/ast_stub_1` by a name that starts
  // right after a slash or a hash.
  return url.includes('.stub.') || /[#/]ast_stub_/i.test(url);
}
