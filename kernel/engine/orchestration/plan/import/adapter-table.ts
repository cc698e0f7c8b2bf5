import type { OrchStep, Playbook } from '@/kernel/bff/orch/orch-model';

/** What may come of a plan that another tool has made. */
interface PlanAdapter {
  id: 'dify' | 'n8n' | 'crewai' | 'langgraph';
  enabled: boolean;
  kind: 'import' | 'plan';
  reason: string;
}

export const DIFY_ADAPTER: PlanAdapter = {
  id: 'dify',
  enabled: false,
  kind: 'import',
  reason: 'DSL import only; never a control plane',
};

/** None is switched on: the importers and planners beside this table wait for a screen that offers them. */
export const ADAPTERS: readonly PlanAdapter[] = [
  DIFY_ADAPTER,
  {
    id: 'n8n',
    enabled: false,
    kind: 'import',
    reason: 'Export JSON / webhook only; never embed n8n as runtime',
  },
  {
    id: 'crewai',
    enabled: false,
    kind: 'plan',
    reason: 'Plan-phase roles only; never Replay kernel',
  },
  {
    id: 'langgraph',
    enabled: false,
    kind: 'plan',
    reason: 'Plan-phase graph only; must compile to linear IR',
  },
];

export function importExternalPlaybook(): Playbook | null {
  return null;
}

export async function planWithAdapter(): Promise<OrchStep[] | null> {
  return null;
}

/** Whether an environment variable is set to "1". */
export function isAdapterFlagOn(name: string): boolean {
  return process.env[name]?.trim() === '1';
}
