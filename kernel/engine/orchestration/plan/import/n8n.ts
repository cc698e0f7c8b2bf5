/*
 * Reads an exported n8n workflow and compiles it into a playbook, all or nothing. The nodes are
 * found, read and checked for kinds that can't be done, then put in line by their connections, and
 * only then mapped to steps. Connections refer to nodes by name, so names must be unique
 * throughout. The playbook is compiled without a memory, so nothing is stored here.
 */
import type { OrchStep, Playbook } from '@/kernel/bff/orch/orch-model';
import { analyzeOrch } from '@/kernel/engine/orchestration/plan/analyze-goal';
import { compilePlaybook } from '@/kernel/engine/orchestration/plan/playbook';
import { recordOf, textOf } from '@/kernel/net/fields';
import { parseJson } from '@/kernel/net/parse-json';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { type Edge, orderByEdges } from './linear-order';
import { mapN8nNode, type N8nNode } from './n8n-steps';

/** What decides, repeats or runs code: none of it fits into one line of steps. */
const CONTROL_KEYS =
  'if switch merge splitinbatches splitout comparedatasets filter executeworkflow executeworkflowtrigger scheduletrigger cron interval code function functionitem stopanderror'.split(
    ' ',
  );
/** What only begins, notes or reshapes. */
const PASSED_KEYS =
  'start manualtrigger webhook stickynote annotation noop set editfields sort limit removeduplicates itemlists datetime html markdown renamekeys'.split(
    ' ',
  );
/**
 * Tested against the lower-case key. The words lm and agent count only at its start, the others
 * anywhere in it.
 */
const AI_KEY = /^(?:lm|agent)|langchain|openai|lmchat|chatmodel|toolagent/;

/** An exported workflow as a playbook; null when any of it can't be done here, or not in one line. */
export function importN8nWorkflow(input: unknown): Playbook | null {
  const workflow = findWorkflow(typeof input === 'string' ? parseJson(input) : input);
  const nodes = workflow && readNodes(workflow.nodes);
  // A disabled node is never a reason to refuse, whatever its type, because it is passed over
  // later.
  if (!nodes || nodes.some((node) => !node.disabled && isRefused(node))) return null;
  const line = orderNodes(nodes, recordOf(workflow, 'connections') ?? {});
  // Nodes to pass over leave only after ordering, since they may hold the line together: in
  // trigger, set, slack the last is reached only through set.
  const steps = line?.filter((node) => !isPassedOver(node)).map(mapN8nNode);
  // A single node without a step refuses the workflow, as leaving it out would silently change
  // what the workflow does. A line of nothing but triggers and notes ends here too.
  if (!steps || steps.length === 0 || !steps.every((step): step is OrchStep => step !== null)) {
    return null;
  }
  // A nameless workflow takes its step titles as the goal, and the goal then decides the kind of
  // the playbook.
  const goal = textOf(workflow, 'name') ?? steps.map(({ title }) => title).join(' ');
  return compilePlaybook(analyzeOrch(goal).kind, goal, steps);
}

/** Only says where a webhook is: nothing calls it. */
export function n8nWebhookAction(url: string) {
  return { type: 'n8n.webhook', url: url.trim(), fetch: false } as const;
}

function findWorkflow(input: unknown): JsonRecord | null {
  const root = Array.isArray(input) && input.length === 1 ? input[0] : input;
  if (!isRecord(root)) return null;
  const holders = [root, recordOf(root, 'data'), recordOf(root, 'workflow')];
  return holders.find((holder) => Array.isArray(holder?.nodes)) ?? null;
}

function readNodes(rows: unknown): N8nNode[] | null {
  const nodes = Array.isArray(rows) ? rows.map(readNode) : [];
  // Two nodes of one name would share one entry in the connections and in the map by name, so
  // duplicates are refused.
  const names = new Set(nodes.map((node) => node?.name));
  const areAllRead = nodes.every((node) => node !== null) && names.size === nodes.length;
  return areAllRead && nodes.length > 0 ? nodes : null;
}

function readNode(row: unknown, at: number): N8nNode | null {
  const type = textOf(row, 'type');
  if (!type || !isRecord(row)) return null;
  // Fallbacks count from one: the first row without name and id becomes node_1 with the id n8n_1.
  // The key of n8n-nodes-base.httpRequest is httprequest; a type without a dot is used whole.
  return {
    id: textOf(row, 'id') ?? `n8n_${at + 1}`,
    name: textOf(row, ['name', 'id']) ?? `node_${at + 1}`,
    type,
    key: type
      .slice(type.lastIndexOf('.') + 1)
      .replace(/[^A-Za-z0-9]/g, '')
      .toLowerCase(),
    parameters: row.parameters,
    disabled: row.disabled === true,
  };
}

function isRefused({ key, type }: N8nNode): boolean {
  return CONTROL_KEYS.includes(key) || AI_KEY.test(key) || /langchain/i.test(type);
}

function isPassedOver({ key, disabled }: N8nNode): boolean {
  return disabled || PASSED_KEYS.includes(key);
}

function orderNodes(nodes: readonly N8nNode[], connections: JsonRecord): N8nNode[] | null {
  const edges: Edge[] = [];
  for (const { name } of nodes) {
    const targets = readTargets(connections, name);
    if (!targets) return null;
    edges.push(...targets.map((target): Edge => [name, target]));
  }
  const joined = new Set(edges.flat());
  // A loose sticky note would look like a second start to orderByEdges and refuse the workflow, so
  // unconnected nodes of this sort go first. A loose node with work to do stays and does cause
  // refusal.
  const active = nodes.filter((node) => joined.has(node.name) || !isPassedOver(node));
  const byName = new Map(active.map((node) => [node.name, node]));
  const line = orderByEdges([...byName.keys()], edges);
  return line?.flatMap((name) => byName.get(name) ?? []) ?? null;
}

/** The nodes after one, of all its outputs; null when they can't be read. */
function readTargets(connections: JsonRecord, name: string): string[] | null {
  // A node named like an inherited member, such as constructor, must not find that member here.
  if (!Object.hasOwn(connections, name)) return [];
  const entry = connections[name];
  if (!isRecord(entry) || Object.keys(entry).some((key) => key !== 'main')) return null;
  const outputs = entry.main ?? [];
  if (!Array.isArray(outputs)) return null;
  // The targets of all outputs go into one list, so a node with two outputs in use looks like a
  // fork, which orderByEdges refuses.
  const targets = outputs
    .filter(Array.isArray)
    .flat()
    .map((target) => textOf(target, 'node'));
  return targets.every((target) => target !== null) ? targets : null;
}
