/** The pointer with its views, for hosts of their own. @public */

export { useConfirmGate } from './confirm-gate';
export {
  createWireDriver,
  deriveToolSchema,
  expandDemo,
  expandTemplate,
  planAutoTour,
  runScript,
  templateToTool,
  validateScript,
} from './core';
export { ghostTelemetry } from './ghost-telemetry';
export { GhostOverlay } from './overlay/ghost-overlay';
export {
  BUILTIN_TEMPLATES,
  COUNTER_STEP,
  FORM_SUBMIT,
  findTemplate,
  LIST_ADD,
  SWITCH_TOGGLE,
  TIMER_RUN,
} from './templates/builtin-templates';
export { createAppGhostDriver, createWebViewWireTransport } from './wire/web-view-wire';
