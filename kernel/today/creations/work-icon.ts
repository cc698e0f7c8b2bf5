/*
 * Picks the icon for a work's button: the state of its job is asked first, and its kind counts
 * only after that.
 */
import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import type { CreationWork } from '@/kernel/creation/works/creation-work';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

const ICONS: { readonly [kind in CreationWork['kind']]?: AppIconName } = {
  music: 'play',
  video: 'play',
  coding: 'code',
  comic: 'palette',
  visual: 'photo',
  writing: 'doc',
  analysis: 'chart',
};

/** For the button that opens a work, or has it made again. */
export function workActionIcon(work: Pick<CreationWork, 'kind' | 'status'>): AppIconName {
  // Goes before the table, or a lost video would show 'play' although it has to be made again.
  if (isJobLost(work)) return 'wand';
  return isJobInFlight(work) ? 'chart' : (ICONS[work.kind] ?? 'wand');
}
