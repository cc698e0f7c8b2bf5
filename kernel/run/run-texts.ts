/** The texts of the run screen and of what it shows, for whoever needs more than one of them. @public */

export {
  INSPIRATION_TAGS,
  PRESET_OPTIONS,
} from '@/kernel/builtin-apps/evolution/refine-card/refine-presets';
export {
  getInitialExpenses,
  getInitialFamilyMembers,
  getInitialSplitMembers,
  getInitialVoiceTodos,
} from '@/kernel/builtin-apps/sample-data';
export { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
export { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
