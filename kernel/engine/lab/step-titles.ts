import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_TEXTS } from '@/kernel/i18n/english/lab';

/** The steps of a template with titles in the user's language; the records have theirs in Chinese. */
export function titledSteps(
  texts: TextsOf<typeof LAB_TEXTS>['plan'],
  kind: string,
  steps: readonly OrchStep[],
): OrchStep[] {
  const titles: { readonly [kind: string]: { readonly [id: string]: string } } = texts;
  return steps.map((step) => ({ ...step, title: titles[kind]?.[step.id] ?? step.title }));
}
