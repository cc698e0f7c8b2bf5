/*
 * Turns the pending plan and the typed prompt into a small badge, or into nothing. orchSendHint
 * decides which case holds, and the component only picks the words for it.
 */
import { labKindRow, type OrchPending } from '@/kernel/engine/lab/lab-kinds';
import { orchSendHint } from '@/kernel/engine/orchestration/orch-gate';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';

interface LabSendChipProps {
  pending: OrchPending | null;
  prompt: string;
}

/** Says before a send that the request will be carried out as a plan. */
export function LabSendChip({ pending, prompt }: LabSendChipProps) {
  const home = useTexts(HOME_TEXTS);
  const hint = orchSendHint(pending, prompt);
  if (hint === 'engine') return <AppBadge label={home.labOrchEngine} />;
  if (hint !== 'aligned') return null;
  // A kind without a row adds no prefix, so the badge then shows the pending text alone.
  const row = labKindRow(pending?.kindId);
  const kind = row ? `${home[row.labelKey]} · ` : '';
  return <AppBadge label={kind + home.labOrchPending} />;
}
