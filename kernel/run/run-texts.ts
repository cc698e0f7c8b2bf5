// The texts of the run screen and of what it shows, for whoever needs more than one of them.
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
export { APP_REFINE_TEXTS } from '@/kernel/i18n/modules/app-refine/en';
export { FAB_TEXTS } from '@/kernel/i18n/modules/fab/en';
export { NATIVE_DEV_TEXTS } from '@/kernel/i18n/modules/native-dev/en';
export { NATIVE_SANDBOXES_TEXTS } from '@/kernel/i18n/modules/native-sandboxes/en';
export { RUN_SCREEN_TEXTS } from '@/kernel/i18n/modules/run-screen/en';
export { RUNTIME_HOST_TEXTS } from '@/kernel/i18n/modules/runtime-host/en';
