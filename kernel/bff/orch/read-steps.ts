import { listOf, textOf, withoutNone } from '@/kernel/net/fields';
import type { OrchStep } from './orch-model';

/** The steps of a run or a playbook that the platform has sent; none when there is no list. */
export function readOrchSteps(list: unknown): OrchStep[] {
  return listOf(list, [], readStep) ?? [];
}

function readStep(step: unknown): OrchStep | null {
  const id = textOf(step, 'id');
  const kind = textOf(step, 'kind');
  const title = textOf(step, 'title');
  return id && kind && title ? withoutNone({ id, kind, title, port: textOf(step, 'port') }) : null;
}
