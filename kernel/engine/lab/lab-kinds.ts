import { ORCH_KINDS, type OrchKind } from '@/kernel/bff/orch/orch-model';
import type { OrchAnalysis } from '@/kernel/engine/orchestration/plan/analyze-goal';
import { fingerprintOf, playbookIdOf } from '@/kernel/engine/orchestration/plan/fingerprint';
import { previewOrch } from '@/kernel/engine/orchestration/plan/preview';
import type { OrchPlan } from '@/kernel/engine/orchestration/plan/step-templates';
import type { HomeTexts } from '@/kernel/i18n/english/home';

type HomeKey = keyof HomeTexts;

/** A kind of work that the lab can shape a plan for. */
interface LabKindRow {
  id: OrchKind;
  labelKey: Extract<HomeKey, `labKind${string}`>;
  hintKey: Extract<HomeKey, `labHint${string}`>;
}

/** A plan as the lab hands it over, for the next send. */
export interface OrchPending {
  /** The text that the lab puts into the composer. Never empty. */
  text: string;
  /** Trimmed; empty when only a kind was chosen. */
  goal: string;
  kindId: string | null;
  /** In the order shown. */
  stepIds: string[];
}

/** What a plan would be, before anything runs. */
interface LabPreview {
  analyze: OrchAnalysis;
  /** The steps' titles are not translated. `titledSteps` gives them in the user's language. */
  plan: OrchPlan;
  fingerprint: string;
  playbookId: string;
}

const LAB_KINDS: readonly LabKindRow[] = [
  { id: 'app', labelKey: 'labKindApp', hintKey: 'labHintApp' },
  { id: 'music', labelKey: 'labKindMusic', hintKey: 'labHintMusic' },
  { id: 'visual', labelKey: 'labKindVisual', hintKey: 'labHintVisual' },
  { id: 'video', labelKey: 'labKindVideo', hintKey: 'labHintVideo' },
  { id: 'research', labelKey: 'labKindResearch', hintKey: 'labHintResearch' },
  { id: 'general', labelKey: 'labKindGeneral', hintKey: 'labHintGeneral' },
  { id: 'writing', labelKey: 'labKindWriting', hintKey: 'labHintWriting' },
  { id: 'coding', labelKey: 'labKindCoding', hintKey: 'labHintCoding' },
  { id: 'analysis', labelKey: 'labKindAnalysis', hintKey: 'labHintAnalysis' },
];

export function labKindRow(id: string | null | undefined): LabKindRow | null {
  return LAB_KINDS.find((row) => row.id === id) ?? null;
}

/** Those that the lab offers: all of them, on every channel. */
export function visibleLabKinds(): readonly LabKindRow[] {
  return LAB_KINDS;
}

export function labKindToOrch(id: string | null | undefined): OrchKind | null {
  return ORCH_KINDS.find((kind) => kind === id) ?? null;
}

/** What the lab puts into the composer. */
export function composeLabInput(
  home: HomeTexts,
  kindId: string | null | undefined,
  goal: string,
): string {
  const wanted = goal.trim();
  const row = labKindRow(kindId);
  if (!row) return wanted;
  return [home[row.labelKey], ...(wanted ? [wanted] : []), home[row.hintKey]].join('\n');
}

export function previewLab(kindId: string | null | undefined, goal: string): LabPreview {
  const wanted = goal.trim() || kindId || 'general';
  const { analyze, plan } = previewOrch({ goal: wanted, kind: labKindToOrch(kindId) });
  const fingerprint = fingerprintOf(analyze.kind, analyze.goal);
  return { analyze, plan, fingerprint, playbookId: playbookIdOf(fingerprint) };
}
