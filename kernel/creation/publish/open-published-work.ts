import { openWork } from '@/kernel/apps/open-work';
import type { CreationKind } from '@/kernel/bff/creation/creation-job';
import type { PublishableWork } from '@/kernel/bff/publications/publish-body';

/**
 * The type that Explore uses for each kind of work. Guessed from its words, an article about apps would open as an app.
 */
const WORK_TYPES: Record<CreationKind, string> = {
  music: 'music',
  podcast: 'music',
  visual: 'visual',
  video: 'video',
  manga: 'manga',
  text: 'article',
  analysis: 'article',
  code: 'app',
};

export interface JobWork extends PublishableWork {
  /** The app that the job has made, which runs without its publication. */
  appId?: string;
}

export function publishedWorkType(kind: CreationKind | undefined): string | undefined {
  return kind && WORK_TYPES[kind];
}

export function openPublishedWork(
  { title, summary, kind, appId }: JobWork,
  contentId: string | undefined,
): void {
  if (!contentId) return;
  openWork({ id: contentId, title, meta: summary, type: publishedWorkType(kind), appId });
}
