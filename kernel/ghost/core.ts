/** The pointer without views, for whoever drives pages of their own. @public */

export { GhostAIAgentBridge } from './agent/agent-bridge';
export {
  deriveToolSchema,
  exportMcpTools,
  templateToTool,
  toolCallToScript,
} from './agent/tool-export';
export { AUTOTOUR_DEFAULT_SAMPLE, planAutoTour } from './auto-tour';
export { systemClock } from './run/clock';
export {
  arcControlPoint,
  arcPoint,
  distance,
  easeInOut,
  flightDuration,
  landingPoint,
  rectCenter,
} from './run/flight';
export { PauseGate } from './run/pause-gate';
export { collectMiddleware, collectOps, definePlugin } from './run/plugins';
export { pollUntil } from './run/poll-until';
export { createRunId } from './run/run-id';
export { runScript } from './run/run-script';
export { canTransition, TERMINAL_STATES, transition } from './run/run-states';
export { interpolate } from './script/interpolate';
export * from './script/limits';
export { ALL_CORE_CAPS, BASELINE_CAPS, CORE_OPS } from './script/operations';
export { pickLocalized } from './script/pick-localized';
export {
  CORE_SLOT_LIST,
  isExtensionSlot,
  isKnownSlot,
  NEVER_TAP_SLOTS,
  SLOTS,
} from './script/slots';
export { scriptNeedsConfirm, validateScript } from './script/validate-script';
export { expandDemo, expandTemplate, GhostTemplateMismatch } from './templates/expand-template';
export { GhostError, isGhostError, SHOWCASE_SILENT_RETRY } from './wire/ghost-error';
export { createWireDriver } from './wire/wire-driver';
export { parseWire } from './wire/wire-messages';
