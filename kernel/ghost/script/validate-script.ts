/*
 * Checks an unknown value as a script and returns either that same object, typed, or the issues
 * found. Faults of the whole script come first, then those of the steps in their order, then the
 * size. Only a value that is no record ends the check at once, so one call can report many faults.
 */
import { utf8Size } from '@/kernel/net/utf8-size';
import { isRecord, type JsonRecord } from '@/kernel/net/values';
import { SCRIPT_MAX_BYTES, SCRIPT_MAX_STEPS } from './limits';
import { isCoreOp } from './operations';
import type { GhostScript, GhostScriptIssue } from './script-types';
import { fieldFaults } from './step-rules';

type ScriptCheck = { ok: true; script: GhostScript } | { ok: false; issues: GhostScriptIssue[] };

interface CheckOptions {
  /** For the scripts of a live drive, which may aim at the nodes of a snapshot. */
  allowRef?: boolean;
  /** The operations of plugins. */
  extraOps?: ReadonlySet<string>;
}

/** Every script passes here before it runs, wherever it came from. */
export function validateScript(script: unknown, options: CheckOptions = {}): ScriptCheck {
  if (!isRecord(script)) return { ok: false, issues: [{ at: null, message: '脚本必须是对象' }] };
  const { v, appId, mode, steps } = script;
  // A check that passes leaves `false`, a failed one its message; the `flatMap` drops the former
  // and wraps the latter.
  const issues = [
    v !== 1 && 'v 必须为 1',
    (typeof appId !== 'string' || appId === '') && 'appId 缺失',
    mode !== 'showcase' && mode !== 'task' && 'mode 必须为 showcase 或 task',
    ...(Array.isArray(steps) ? countFaults(steps.length) : ['steps 必须是数组']),
  ].flatMap((message): GhostScriptIssue[] => (message ? [{ at: null, message }] : []));
  if (Array.isArray(steps)) {
    steps.forEach((step, at) => {
      issues.push(...stepFaults(step, options).map((message) => ({ at, message })));
    });
  }
  const tooLarge = sizeFault(script);
  if (tooLarge) issues.push({ at: null, message: tooLarge });
  if (issues.length > 0) return { ok: false, issues };
  // This is the object passed in and no copy, so changes made to it afterwards go unchecked.
  return { ok: true, script: script as unknown as GhostScript };
}

export function scriptNeedsConfirm({ steps }: Pick<GhostScript, 'steps'>): boolean {
  return steps.some(({ op, confirm }) => op === 'tap' && confirm === true);
}

function countFaults(count: number): string[] {
  if (count === 0) return ['steps 不能为空'];
  return count > SCRIPT_MAX_STEPS ? [`步数超过上限 ${SCRIPT_MAX_STEPS}`] : [];
}

/**
 * Core names are tried first, so a plugin can't replace the rules of a core operation. Of a
 * plugin's step only the operation's name is checked here.
 */
function stepFaults(step: unknown, { allowRef = false, extraOps }: CheckOptions): string[] {
  if (!isRecord(step) || typeof step.op !== 'string') return ['步骤缺少 op'];
  if (isCoreOp(step.op)) return fieldFaults(step.op, step, allowRef);
  return extraOps?.has(step.op) ? [] : [`未知 op：${step.op}`];
}

/**
 * `JSON.stringify` throws on cycles and BigInts; the caller gets that as an issue like the others.
 */
function sizeFault(script: JsonRecord): string | null {
  try {
    const bytes = utf8Size(JSON.stringify(script));
    return bytes > SCRIPT_MAX_BYTES ? `体积 ${bytes}B 超过上限 ${SCRIPT_MAX_BYTES}B` : null;
  } catch {
    return '脚本无法序列化';
  }
}
