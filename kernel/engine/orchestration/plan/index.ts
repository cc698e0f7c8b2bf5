/**
 * All that makes, keeps and checks plans, for a host that takes them from outside. The app's own screens import the
 * file that they need, and load no more. @public
 */

export { ORCH_KINDS, ORCH_STEP_KINDS } from '@/kernel/bff/orch/orch-model';
export { analyzeOrch } from './analyze-goal';
export { fingerprintOf, normalizeGoal, playbookIdOf } from './fingerprint';
export {
  ADAPTERS,
  DIFY_ADAPTER,
  importExternalPlaybook,
  planWithAdapter,
} from './import/adapter-table';
export {
  CREWAI_ADAPTER_FLAG,
  crewPlanToSteps,
  isCrewAdapterEnabled,
  planWithCrew,
} from './import/crew';
export { importDifyWorkflow } from './import/dify';
export {
  graphToLinearSteps,
  isLangGraphAdapterEnabled,
  LANGGRAPH_ADAPTER_FLAG,
  LANGGRAPH_MAX_STEPS,
  planWithGraph,
} from './import/graph';
export { importN8nWorkflow, n8nWebhookAction } from './import/n8n';
export { runOrch } from './local-run';
export { compilePlaybook, matchPlaybook, replayPlaybook } from './playbook';
export { createMemoryStore } from './playbook-memory';
export { previewOrch } from './preview';
export { actionsFromSteps } from './step-actions';
export { decomposeOrch, planOrch, templateSteps } from './step-templates';
export { validateCancelRequest, validateLinearSteps, validateStepReceipt } from './validate';
