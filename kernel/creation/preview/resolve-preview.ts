import {
  type CreationKind,
  type CreationPanel,
  isJobLost,
} from '@/kernel/bff/creation/creation-job';
import {
  isPreviewSchemeUrl,
  showcaseMediaUrl,
  withoutQuery,
} from '@/kernel/bff/creation/sample-media';
import type { CreateJobDetail } from '@/kernel/creation/jobs/create-job';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { mediaOriginOf } from './media-origin';

type PreviewKind = 'audio' | 'video' | 'image' | 'text';

/** How a finished job is shown. It always has something: an address, a text or panels. */
export interface JobPreview {
  /** Which view shows it. */
  kind: PreviewKind;
  url?: string;
  coverUrl?: string;
  body?: string;
  panels?: CreationPanel[];
  panelCount?: number;
  /** A sample stands in for the job's own media. */
  sample?: true;
}

/** Without `signedIn` nothing is assumed about who looks. */
interface Viewer {
  signedIn?: boolean;
}

/** A job as its sheet has it, or a row of the list. */
export type PreviewedJob = Omit<CreateJobDetail, 'id'>;

const KIND_OF_MIME = /^(audio|video|image|text)\//;
const EXTENSIONS: Record<PreviewKind, readonly string[]> = {
  audio: ['mp3', 'wav', 'm4a', 'aac', 'ogg', 'flac', 'opus'],
  video: ['mp4', 'webm', 'mov', 'm4v'],
  image: ['png', 'jpg', 'jpeg', 'gif', 'webp', 'avif', 'svg'],
  text: ['txt', 'md'],
};
const PREVIEW_KINDS = Object.keys(EXTENSIONS) as PreviewKind[];
const USUAL_KINDS: Record<CreationKind, PreviewKind> = {
  music: 'audio',
  podcast: 'audio',
  video: 'video',
  text: 'text',
  code: 'text',
  analysis: 'text',
  visual: 'image',
  manga: 'image',
};

export function isCreateJobComplete(job: { status: string; progress: number }): boolean {
  return !isJobLost(job) && (job.status === 'completed' || job.progress >= 1);
}

/** Null for a job that is not finished, and for one that has nothing to show. */
export function resolveJobPreview(job: PreviewedJob, { signedIn }: Viewer = {}): JobPreview | null {
  if (!isCreateJobComplete(job) || job.kind === 'code') return null;
  const caption = sanitizeUserFacingText(job.body || job.summary);
  const kind = previewKindOf(job, caption !== '');
  // The filter cuts and rewrites: right for a caption, not for a text that is the work itself.
  const body = kind === 'text' && caption && job.body ? job.body.trim() : caption;
  const { url, isSample } = findMedia(job, kind, signedIn === false || job.preview);
  const isPlayed = kind === 'audio' || kind === 'video';
  const cover = job.coverUrl || (isPlayed && job.imageUrl);
  const panels = job.panels?.length ? job.panels : null;
  if (!url && !body && !panels) return null;
  return {
    kind,
    ...(url && { url: normalizeCreationMediaUrl(url) }),
    ...(cover && { coverUrl: normalizeCreationMediaUrl(cover) }),
    ...(body && { body }),
    ...(panels && { panels }),
    ...(job.panelCount && { panelCount: job.panelCount }),
    ...(isSample && { sample: true }),
  };
}

/** The job is finished, and what it has made is still on its way to its owner. */
export function isJobMediaAwaiting(
  job: PreviewedJob,
  preview: JobPreview | null,
  { signedIn }: Viewer = {},
): boolean {
  if (signedIn !== true || !isCreateJobComplete(job) || USUAL_KINDS[job.kind] === 'text') {
    return false;
  }
  return (
    !preview || (preview.kind !== 'text' && !preview.sample && !preview.url && !preview.panels)
  );
}

/** The kind follows from the job's first address, which may not be the one that is shown. */
function previewKindOf(job: PreviewedJob, hasBody: boolean): PreviewKind {
  const mime = job.mime?.toLowerCase() ?? '';
  const told = mime === 'application/json' ? 'text' : KIND_OF_MIME.exec(mime)?.[1];
  if (told) return told as PreviewKind;
  const first = job.audioUrl || job.videoUrl || job.imageUrl || job.coverUrl || job.mediaUrl;
  if (!first) return hasBody ? 'text' : USUAL_KINDS[job.kind];
  const extension = withoutQuery(first).split('.').at(-1)?.toLowerCase() ?? '';
  return (
    PREVIEW_KINDS.find((kind) => EXTENSIONS[kind].includes(extension)) ?? USUAL_KINDS[job.kind]
  );
}

function findMedia(
  job: PreviewedJob,
  kind: PreviewKind,
  takesSamples: boolean,
): { url?: string; isSample?: boolean } {
  const url = {
    audio: job.audioUrl,
    video: job.videoUrl,
    image: job.imageUrl || job.coverUrl,
    text: undefined,
  }[kind];
  const own = url || job.mediaUrl;
  // There are no sample pictures.
  const sample = kind === 'image' ? undefined : showcaseMediaUrl(job.kind);
  switch (mediaOriginOf(own)) {
    case 'live':
      return { url: own };
    case 'sample':
      return { url: own && isPreviewSchemeUrl(own) ? sample : own, isSample: true };
    default:
      return takesSamples && kind !== 'text' && sample ? { url: sample, isSample: true } : {};
  }
}
