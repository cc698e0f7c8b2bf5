import { isJobLost } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { isDevPlaceholderTitle, isGenericTitle } from '@/kernel/creation/titles/placeholder-title';

/** Leaves out failed jobs whose wish was fulfilled by another try, or still may be. */
export function withoutLostTries(jobs: readonly CreateJob[]): readonly CreateJob[] {
  const made = new Set(jobs.filter((job) => !isJobLost(job)).flatMap(namesOf));
  return jobs.filter((job) => !isJobLost(job) || !namesOf(job).some((name) => made.has(name)));
}

/** Two jobs that share one of these names are tries at the same thing. A generic title doesn't count. */
function namesOf({ kind, title = '', prompt = '' }: CreateJob): string[] {
  const own = plain(title).replace(/^(?:微应用|微應用|microapp)[\s:：]*/, '');
  const isName = own !== '' && !isGenericTitle(title) && !isDevPlaceholderTitle(title);
  const wish = plain(prompt);
  return [...(isName ? [`${kind} ${own}`] : []), ...(wish ? [`${kind}: ${wish}`] : [])];
}

function plain(text: string): string {
  return text.trim().toLowerCase();
}
