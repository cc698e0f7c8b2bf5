import type { GhostStep } from '@/kernel/ghost/script/script-types';
import { isExtensionSlot } from '@/kernel/ghost/script/slots';
import type { GhostErrorCode, GhostStepContext } from './run-types';

export interface GhostPluginOp {
  op: string;
  /** The capability that a page needs for this operation. By default "op:" and the operation's name. */
  cap?: string;
  validate(step: GhostStep): boolean;
  /** The field of the step that holds the target to fly to. */
  pointerField?: string;
}

export interface GhostMiddleware {
  beforeStep?(
    step: GhostStep,
    context: GhostStepContext,
  ): GhostStep | 'skip' | Promise<GhostStep | 'skip'>;
  afterStep?(step: GhostStep, ok: boolean, context: GhostStepContext): void;
  /** "skip" lets the run go on as if the step had been optional. */
  onError?(code: GhostErrorCode, step: GhostStep, context: GhostStepContext): 'skip' | undefined;
}

export interface GhostPlugin {
  name: string;
  slots?: readonly string[];
  ops?: readonly GhostPluginOp[];
  middleware?: readonly GhostMiddleware[];
}

/** Gives the plugin back when its names cannot be taken for the ghost's own. */
export function definePlugin(plugin: GhostPlugin): GhostPlugin {
  const { name, slots = [] } = plugin;
  if (name.startsWith('ghost.')) return plugin;
  if (!isExtensionSlot(name)) {
    throw new Error(`第三方插件名必须带 x-<vendor>. 前缀：${name}`);
  }
  const foreign = slots.find((slot) => !isExtensionSlot(slot));
  if (foreign !== undefined) throw new Error(`扩展槽必须带 x-<vendor>. 前缀：${foreign}`);
  return plugin;
}

/** All operations of the plugins, by name. If two have the same name, the later one is used. */
export function collectOps(plugins: readonly GhostPlugin[]): Map<string, GhostPluginOp> {
  return new Map(plugins.flatMap(({ ops = [] }) => ops.map((op) => [op.op, op] as const)));
}

export function collectMiddleware(plugins: readonly GhostPlugin[]): GhostMiddleware[] {
  return plugins.flatMap(({ middleware = [] }) => middleware);
}
