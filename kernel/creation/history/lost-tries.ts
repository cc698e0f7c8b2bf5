import { isJobLost } from '@/kernel/bff/creation/creation-job';
import type { CreateJob } from '@/kernel/creation/jobs/create-job';
import { isDevPlaceholderTitle, isGenericTitle } from '@/kernel/creation/titles/placeholder-title';

/** The jobs without those that went wrong and came about, or are coming about, at another try. */
export function withoutLostTries(jobs: readonly CreateJob[]): readonly CreateJob[] {
  const made = new Set(jobs.filter((job) => !isJobLost(job)).flatMap(namesOf));
  return jobs.filter((job) => !isJobLost(job) || !namesOf(job).some((name) => made.has(name)));
}

/** By which two tries at one thing know each other. A title that says nothing is none. */
function namesOf({ kind, title = '', prompt = '' }: CreateJob): string[] {
  const own = plain(title).replace(/^(?:微应用|微應用|microapp)[\s:：]*/, '');
  const isName = own !== '' && !isGenericTitle(title) && !isDevPlaceholderTitle(title);
  const wish = plain(prompt);
  return [...(isName ? [`${kind} ${own}`] : []), ...(wish ? [`${kind}: ${wish}`] : [])];
}

function plain(text: string): string {
  return text.trim().toLowerCase();
}
