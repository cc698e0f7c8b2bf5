import {
  ORCH_JOB_KINDS,
  type OrchAction,
  type OrchJobKind,
  type OrchStep,
} from '@/kernel/bff/orch/orch-model';
import type { JsonRecord } from '@/kernel/net/values';

/** An app that the platform has made. */
const APP_ID = /^app_[A-Za-z0-9]{1,124}$/;
/** Before the name of a ghost task in a capability. */
const TASK_PREFIX = /^(?:template|ghost):/;

/** The actions on the device for a plan's steps. Steps that need none are left out, and the numbering has no gaps. */
export function actionsFromSteps(
  kind: string,
  prompt: string,
  steps: readonly OrchStep[],
): OrchAction[] {
  const goal = prompt.trim();
  return steps.flatMap((step) => actionOf(step, kind, goal) ?? []);
}

function actionOf(step: OrchStep, runKind: string, prompt: string): OrchAction | null {
  const port = step.port?.trim() ?? '';
  const invoke = (capability: string, input: JsonRecord): OrchAction => ({
    type: 'invoke',
    capability,
    input: step.inputMappings ?? input,
  });
  switch (step.kind) {
    case 'create.job': {
      const medium = asMedium(step.port) ?? asMedium(runKind);
      return medium && { type: 'create.job', kind: medium, prompt };
    }
    case 'open.lumekit':
      return openApp(step, port, prompt);
    case 'invoke.decl':
      return APP_ID.test(port) ? openApp(step, port, prompt) : { type: 'im.send', prompt };
    case 'notify.im':
      return { type: 'im.send', prompt };
    case 'memory.write':
      return { type: 'memory.write', prompt };
    case 'confirm.human':
    case 'confirm':
      return { type: 'confirm.human', prompt };
    case 'rag.search':
      return invoke('system.rag.search', { query: prompt });
    case 'webhook.dispatch':
      return invoke('system.webhook.dispatch', { body: { prompt } });
    case 'loop.eval':
      return invoke('system.orch.loop.eval', { prompt });
    case 'crew.delegate':
      return invoke('system.crew.delegate', { task: prompt });
    case 'invoke':
      return invoke(step.capability ?? step.port ?? '', { prompt });
    default:
      return null;
  }
}

function asMedium(name?: string): OrchJobKind | null {
  return ORCH_JOB_KINDS.find((kind) => kind === name) ?? null;
}

function openApp(step: OrchStep, appId: string, prompt: string): OrchAction {
  const script = scriptOf(step);
  return { type: 'open.lumekit', appId, prompt, ...(script !== undefined && { script }) };
}

/** The ghost task that drives the app: given whole, or named by the capability. */
function scriptOf({ script, capability = '', inputMappings: params }: OrchStep): unknown {
  if (script !== undefined) return script;
  if (!TASK_PREFIX.test(capability)) return undefined;
  return { template: capability.replace(TASK_PREFIX, ''), ...(params && { params }) };
}
