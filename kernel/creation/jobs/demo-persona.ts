import { buildSettings } from '@/kernel/env/build-settings';
import { sessionUserId } from '@/kernel/session/session-store';
import type { CreateJob } from './create-job';

/** Leaves out the works that were made for demonstrations, except for the one who shows them. */
export function withoutDemoJobs(rows: readonly CreateJob[]): CreateJob[] {
  const words = buildSettings.demoPersonaWords.filter((word) => word !== '');
  const names = (text: string) => words.some((word) => text.toLowerCase().includes(word));
  if (names(sessionUserId() ?? '')) return [...rows];
  return rows.filter(({ title, summary, prompt }) => !names([title, summary, prompt].join(' ')));
}
