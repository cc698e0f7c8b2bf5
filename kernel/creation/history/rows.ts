import {
  type CreationKind,
  isJobInFlight,
  type JobMedia,
} from '@/kernel/bff/creation/creation-job';
import type { CreateJob, CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { createJobPercent } from '@/kernel/creation/jobs/job-detail';
import { seedKindFromCopy } from '@/kernel/creation/jobs/seed-kind';
import { friendlyStatusLabel } from '@/kernel/creation/titles/job-labels';
import { resolveFriendlyJobMeta } from '@/kernel/creation/titles/job-meta';
import { resolveFriendlyJobTitle } from '@/kernel/creation/titles/job-title';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import { placedMedia } from '@/kernel/creation/works/placed-media';
import { creationKindFromNoteKind } from '@/kernel/creation/works/work-kinds';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { sanitizeUserFacingText } from '@/kernel/i18n/user-facing-text';
import { withoutNone } from '@/kernel/net/fields';
import { builtOnce } from './built-once';

/** Something that the user has had made, or tried to. */
export interface CreateHistoryEntry extends JobMedia {
  id: string;
  title: string;
  /** What it is and how it stands, in a line. */
  body: string;
  /** How it stands, in a word. */
  tag: string;
  /** What it says of itself; may be empty. */
  caption: string;
  kind: CreationKind;
  status: string;
  /** From 0 to 1. */
  progress: number;
  prompt?: string;
  createdAt?: string;
  updatedAt?: string;
  assetId?: string;
  appId?: string;
  openUrl?: string;
}

/** A job, or where jobs can't be had a work that the device remembers. */
export type HistoryWork = CreateJob | CreationWork;

export const historyRow = builtOnce((work: HistoryWork, locale) =>
  'preview' in work ? rowFromJob(work, locale) : rowFromWork(work, locale),
);

/** What the row's sheet is opened with. */
export function seedFromRow(row: CreateHistoryEntry): CreateJobSeed {
  const { body, tag, caption, appId, openUrl, ...facts } = row;
  return { ...facts, live: true, ...(caption && { summary: caption }) };
}

function rowFromJob(job: CreateJob, locale: LocaleCode): CreateHistoryEntry {
  const { id, kind, status, progress, prompt, createdAt, updatedAt, assetId, appId, openUrl } = job;
  const title = resolveFriendlyJobTitle(job, locale);
  const label = friendlyStatusLabel(status, locale);
  return withoutNone({
    id,
    title,
    body: resolveFriendlyJobMeta(job, title, locale),
    tag: isJobInFlight(job) ? `${label} · ${createJobPercent(job)}%` : label,
    caption: sanitizeUserFacingText(job.summary),
    kind,
    status,
    progress,
    prompt: sanitizeUserFacingText(prompt) || undefined,
    createdAt,
    updatedAt,
    ...placedMedia(job),
    assetId,
    appId,
    openUrl,
  });
}

function rowFromWork(work: CreationWork, locale: LocaleCode): CreateHistoryEntry {
  const { id, title, body, kind, status, statusLabel, progress, thumbUrl } = work;
  const { prompt, createdAt, assetId, appId, openUrl } = work;
  const picture = work.coverUrl ?? work.imageUrl ?? (thumbUrl || undefined);
  return withoutNone({
    id,
    title,
    body,
    tag: statusLabel || friendlyStatusLabel(status, locale),
    caption: body,
    kind: creationKindFromNoteKind(kind) ?? seedKindFromCopy(title, body),
    status,
    progress: progress / 100,
    prompt,
    createdAt,
    ...placedMedia({ ...work, imageUrl: picture, coverUrl: picture }),
    assetId,
    appId,
    openUrl,
  });
}
