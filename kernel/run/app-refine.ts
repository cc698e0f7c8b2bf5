import { createCell } from '@/kernel/signals/cell';

/** The platform's own app that is improved where nobody names another. */
export const PRESET_REFINE_APP_ID = 'daraz_orvanta_refine';

/** Whether the assistant is in front to improve the running app. */
const refineOpen = createCell(false);

export const getAppRefineOpen = refineOpen.get;
export const setAppRefineOpen = refineOpen.set;
export const subscribeAppRefineOpen = refineOpen.subscribe;
