/*
 * Converts an exported workflow graph into a playbook of steps in one line. Nodes are read first,
 * then the edges between them, then the order that the edges give, and each stage passes null on
 * when something can't be read or placed. Start, end and answer nodes take part in the ordering
 * and are dropped afterwards, since they link the others but do no work. The remaining steps also
 * help to choose the title and the kind.
 */
import {
  ORCH_JOB_KINDS,
  ORCH_KINDS,
  type OrchKind,
  type OrchStep,
  type Playbook,
} from '@/kernel/bff/orch/orch-model';
import { compilePlaybook } from '@/kernel/engine/orchestration/plan/playbook';
import { fieldOf, recordOf, textOf, withoutNone } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { asNumber, asOneOf, asText, isRecord } from '@/kernel/net/values';
import { type Edge, orderByEdges } from './linear-order';

/**
 * A node as a step, with the id of its successor if the node itself names one.
 */
interface DifyNode {
  step: OrchStep;
  next: string | null;
}

const PASSED_OVER = ['start', 'end', 'answer'];
const STEP_KINDS = ['open.lumekit', 'invoke.decl', 'create.job', 'memory.write'];
/** The editor gives every node one of these types. The real kind is in the node's data. */
const CANVAS_TYPES = ['custom', 'custom-iteration'];

/** A workflow as a playbook; null when any of it can't be done here, or not in one line. */
export function importDifyWorkflow(input: unknown): Playbook | null {
  const root = typeof input === 'string' ? parseJson(input) : input;
  const nodes = readNodes(root);
  const edges = nodes && readEdges(root, nodes);
  const steps = edges && orderSteps(nodes, edges);
  // Stops both for a failed stage and for a workflow that holds nothing but passed-over nodes.
  if (!steps?.[0]) return null;
  const title =
    textOf(root, ['title', 'name']) ??
    textOf(recordOf(root, 'app'), 'name') ??
    textOf(root, 'description') ??
    steps[0].title;
  return compilePlaybook(kindOf(root, steps), title, steps);
}

function readNodes(root: unknown): DifyNode[] | null {
  // A bare array is taken as the nodes themselves. Otherwise the first holder with an array of
  // nodes counts, even if that array is empty.
  const rows = Array.isArray(root) ? root : holdersOf(root).map(nodesIn).find(Array.isArray);
  if (!Array.isArray(rows) || rows.length === 0) return null;
  const nodes = rows.map(readNode);
  const ids = new Set(nodes.map((node) => node?.step.id));
  // Ids must be unique, because edges refer to nodes by id and a duplicate would make one step
  // replace another in the map.
  return nodes.every((node) => node !== null) && ids.size === nodes.length ? nodes : null;
}

/** The places in the file where nodes and edges can be. */
function holdersOf(root: unknown) {
  const graph = recordOf(recordOf(root, 'workflow'), 'graph');
  return [isRecord(root) ? root : null, recordOf(root, 'graph'), graph];
}

function nodesIn(holder: ReturnType<typeof recordOf>): unknown {
  return holder?.nodes;
}

function readNode(node: unknown, at: number): DifyNode | null {
  if (!isRecord(node)) return null;
  const data = recordOf(node, 'data');
  const ownType = textOf(node, 'type');
  // The type in the data wins. A node of type "custom" with "create.job" in its data becomes a
  // create.job step, and one without a type in its data is refused.
  const type =
    textOf(data, 'type') ?? (isCanvasType(ownType) ? null : textOf(node, ['type', 'kind']));
  if (!type || ![...PASSED_OVER, ...STEP_KINDS].includes(type)) return null;
  const step = withoutNone({
    id: nameOf(node, 'id') ?? `n${at + 1}`,
    kind: type,
    title: textOf(data, 'title') ?? textOf(node, 'title') ?? type,
    port: textOf(data, 'port') ?? textOf(node, 'port') ?? textOf(data, 'app_id'),
  });
  return { step, next: nameOf(node, 'next') ?? nameOf(data, 'next') };
}

function isCanvasType(type: string | null): boolean {
  return type !== null && CANVAS_TYPES.includes(type);
}

/** Reads an id, which may also be a number. */
function nameOf(record: unknown, keys: string | readonly string[]): string | null {
  return fieldOf(record, keys, (value) => asText(value) ?? asNumber(value)?.toString() ?? null);
}

/** Null when one can't be read. */
function readEdges(root: unknown, nodes: readonly DifyNode[]): Edge[] | null {
  const rows = edgeRows(root);
  if (!rows) return null;
  const edges: Edge[] = [];
  for (const row of rows) {
    const from = nameOf(row, ['source', 'from']);
    const to = nameOf(row, ['target', 'to']);
    if (!from || !to) return null;
    edges.push([from, to]);
  }
  for (const { step, next } of nodes) if (next) edges.push([step.id, next]);
  // A link may be given both as an edge and as a node's next. Keying by the JSON text keeps one
  // copy of each pair, and ["a","b"] stays distinct from ["b","a"].
  return [...new Map(edges.map((edge) => [JSON.stringify(edge), edge])).values()];
}

function edgeRows(root: unknown): readonly unknown[] | null {
  for (const holder of holdersOf(root)) {
    // Missing edges count as none and the next holder is tried, but a value that isn't an array
    // refuses the whole workflow.
    const edges = holder?.edges ?? [];
    if (!Array.isArray(edges)) return null;
    if (edges.length > 0) return edges;
  }
  return [];
}

function orderSteps(nodes: readonly DifyNode[], edges: readonly Edge[]): OrchStep[] | null {
  const steps = new Map(nodes.map(({ step }) => [step.id, step]));
  const ids = [...steps.keys()];
  // Without any edges the nodes keep the order of the file.
  const line = edges.length > 0 ? orderByEdges(ids, edges) : ids;
  const ordered = line?.flatMap((id) => steps.get(id) ?? []);
  return ordered?.filter(({ kind }) => !PASSED_OVER.includes(kind)) ?? null;
}

function kindOf(root: unknown, steps: readonly OrchStep[]): OrchKind {
  const named = fieldOf(root, 'kind', (value) => asOneOf(value, ORCH_KINDS));
  if (named) return named;
  const jobs = steps.filter(({ kind }) => kind === 'create.job');
  // The first job whose port is a known medium names the kind, so a video job before a music job
  // makes it a video playbook.
  const medium = jobs.flatMap(({ port }) => asOneOf(port, ORCH_JOB_KINDS) ?? [])[0];
  if (medium) return medium;
  return steps.some(({ kind }) => kind === 'open.lumekit') ? 'app' : 'general';
}
