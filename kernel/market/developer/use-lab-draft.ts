/*
 * Joins the kept record with what was typed since, so a view renders again when either changes.
 */
import { useValue } from '@/kernel/signals/use-value';
import { draftOf, labDraftParts, updateDevLabDraft } from './lab-draft';

export function useDevLabDraft() {
  const kept = useValue(labDraftParts.record);
  const typed = useValue(labDraftParts.fresh);
  return { draft: draftOf(kept, typed), setPatch: updateDevLabDraft };
}
