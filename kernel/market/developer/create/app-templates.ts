/*
 * Joins a fixed list of app ideas with their translated texts, so that order, icons and example
 * apps are the same in each language while name and prompt change.
 */
import { STARTER_APP_IDS as ids } from '@/kernel/apps/starter/starter-app-ids';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

type DevCreateCopy = TextsOf<typeof DEVELOPER_TEXTS>['create'];
/**
 * Taken from the keys of the texts, so an id without texts does not compile.
 */
type TemplateId = keyof DevCreateCopy['templates'];

/** An idea to begin with. */
export interface DevAppTemplate {
  id: TemplateId;
  icon: AppIconName;
  /** An app of that kind, which shows what one may expect. */
  targetAppId: string;
  name: string;
  prompt: string;
}

const TEMPLATES: readonly Pick<DevAppTemplate, 'id' | 'icon' | 'targetAppId'>[] = [
  { id: 'focusTimer', icon: 'clock', targetAppId: ids.DEEP_WORK_TIMER },
  { id: 'habits', icon: 'calendar', targetAppId: ids.ROUTINE_TRACKER },
  { id: 'tripMoney', icon: 'coins', targetAppId: ids.TRIP_EXPENSES },
  { id: 'checklist', icon: 'check', targetAppId: ids.TICK_LIST },
  { id: 'familyTree', icon: 'people', targetAppId: ids.LINEAGE_BOOK },
  { id: 'gifts', icon: 'heart', targetAppId: ids.PRESENT_LEDGER },
];

export function devAppTemplates({ templates }: DevCreateCopy): DevAppTemplate[] {
  // The id is the key to both halves: focusTimer gets its clock icon from the list and its name
  // and prompt from templates.focusTimer.
  return TEMPLATES.map((template) => ({ ...template, ...templates[template.id] }));
}
