/** What a job can make, in the platform's words. */
export const CREATION_KINDS = [
  'music',
  'visual',
  'video',
  'manga',
  'podcast',
  'text',
  'code',
  'analysis',
] as const;
export type CreationKind = (typeof CREATION_KINDS)[number];

/** For whoever keeps a status apart from its job. @public */
export type CreationJobStatus = 'queued' | 'running' | 'completed' | 'failed' | 'cancelled';

/** One panel of a comic, with at least one of its texts. */
export interface CreationPanel {
  /** From 1. */
  index: number;
  caption?: string;
  scene?: string;
}

/** Titles and summaries by language. */
export type JobWordings = Readonly<Record<string, { title?: string; summary?: string }>>;

/** Where the things lie that a job has made. */
export interface JobMedia {
  mediaUrl?: string;
  audioUrl?: string;
  videoUrl?: string;
  imageUrl?: string;
  coverUrl?: string;
}

/** What a job has made, as far as it was found. */
export interface CreationOutput extends JobMedia {
  /** The content type. */
  mime?: string;
  body?: string;
  panels?: CreationPanel[];
  /** The total number of panels. The answer may hold fewer. */
  panelCount?: number;
}

/** What is known of a job wherever it is shown. */
export interface JobFacts extends JobMedia {
  kind: CreationKind;
  /** A `CreationJobStatus`, or a newer word of the server, which is shown as it came. */
  status: string;
  /** From 0 to 1. */
  progress: number;
  /** An example, not a real work. If it has no media, sample media are shown. */
  preview: boolean;
  title?: string;
  summary?: string;
  /** What was asked for. */
  prompt?: string;
  /** Of one that is too long to be shown: by it the work is known. */
  promptStart?: string;
  /** The work's file at the platform. */
  assetId?: string;
  /** The micro-app that was made. */
  appId?: string;
  openUrl?: string;
  /** In ISO 8601, as they came. */
  createdAt?: string;
  updatedAt?: string;
}

/** A work that the platform makes, or has made. */
export interface CreationJob extends JobFacts, CreationOutput {
  jobId: string;
  i18n?: JobWordings;
}

export interface CreationJobSubmit {
  kind: CreationKind;
  prompt: string;
  idempotencyKey?: string;
  modelId?: string;
  aspectRatio?: string;
  styleId?: string;
  negativePrompt?: string;
}

/** The one failure that callers must catch: only they can offer to top up. */
export class InsufficientCreditsError extends Error {
  override name = 'InsufficientCreditsError';

  constructor() {
    super('Insufficient credits');
  }
}

export function isJobInFlight({ status }: { status?: string }): boolean {
  return status === 'queued' || status === 'running';
}

/** It ended without a work. */
export function isJobLost({ status }: { status?: string }): boolean {
  return status === 'failed' || status === 'cancelled';
}
