/*
 * Turns a list of graph nodes into a flat list of plan steps. The steps keep the order of the
 * list, and edges play no part. kindOf looks each node up in a table of words and gives one of
 * three answers: a step kind, null for a node to pass over, or undefined for one that makes
 * graphToLinearSteps refuse the whole list.
 */
import type { OrchStep } from '@/kernel/bff/orch/orch-model';
import { cutText } from '@/kernel/i18n/cut-text';
import { fieldOf, textOf, withoutNone } from '@/kernel/net/fields';
import { asWord, isRecord } from '@/kernel/net/values';
import { isAdapterFlagOn } from './adapter-table';

export const LANGGRAPH_ADAPTER_FLAG = 'ORCH_ADAPTER_LANGGRAPH';
export const LANGGRAPH_MAX_STEPS = 8;

const LONGEST_TITLE = 80;

/** What nodes call the kinds of steps; null for those that only begin, end or think. */
const KINDS = new Map<string, string | null>(
  [
    ['open.lumekit', 'open.lumekit open lumekit'],
    ['invoke.decl', 'invoke.decl invoke decl'],
    ['create.job', 'create.job job create'],
    ['memory.write', 'memory.write memory memory.read'],
    ['notify.im', 'notify.im notify im'],
    ['confirm.human', 'confirm.human confirm human interrupt'],
    ['', 'start end __start__ __end__ llm think thought reason reasoning'],
  ].flatMap(([kind, names]) => (names ?? '').split(' ').map((name) => [name, kind || null])),
);

const TITLES: Readonly<Record<string, string>> = {
  'memory.write': '记下目标与待核实项',
  'notify.im': '在助理里展开下一步',
  'confirm.human': '确认后再继续',
  'create.job': '提交创作作业',
  'open.lumekit': '打开可运行的货架应用',
  'invoke.decl': '按声明调用能力',
};

export function isLangGraphAdapterEnabled(): boolean {
  return isAdapterFlagOn(LANGGRAPH_ADAPTER_FLAG);
}

/** The nodes as steps in their order; null when one can't be done here, or there are too many. */
export function graphToLinearSteps(
  nodes: readonly unknown[],
  limit: number = LANGGRAPH_MAX_STEPS,
): OrchStep[] | null {
  if (!Array.isArray(nodes) || !Number.isFinite(limit) || limit <= 0) return null;
  const steps: OrchStep[] = [];
  for (const node of nodes) {
    const kind = kindOf(node);
    if (kind === undefined) return null;
    if (kind === null) continue;
    // Comes after the check for null, so nodes that only think don't count. With a limit of 8,
    // eight memory nodes and an end node pass, but a ninth memory node gives null.
    if (steps.length >= limit) return null;
    const id = textOf(node, ['id', 'name']);
    // A missing or repeated id gives way to one made from the step's place: two nodes with the id
    // m become m and s2.
    const isFree = id !== null && !steps.some((step) => step.id === id);
    steps.push(
      withoutNone({
        id: isFree ? id : `s${steps.length + 1}`,
        kind,
        title: cutText(
          textOf(node, ['title', 'name', 'id']) ?? TITLES[kind] ?? kind,
          LONGEST_TITLE,
        ),
        port: textOf(node, 'port'),
      }),
    );
  }
  return steps.length > 0 ? steps : null;
}

export async function planWithGraph(): Promise<OrchStep[] | null> {
  return null;
}

/** Undefined when no field names one. */
function kindOf(node: unknown): string | null | undefined {
  if (!isRecord(node)) return undefined;
  const name = fieldOf(node, ['kind', 'type', 'name', 'id'], (value) => {
    const word = asWord(value);
    return word !== null && KINDS.has(word) ? word : null;
  });
  // An unknown node must give undefined, not null: null would skip it silently instead of refusing
  // the graph.
  return name === null ? undefined : KINDS.get(name);
}
