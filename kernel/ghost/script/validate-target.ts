/*
 * Checks the target of a step and supplies the small value tests that the step rules share. Beyond
 * the test for a record, faults are collected and not cut short, each led by the name of the
 * field. An absent field passes its own check, but one of the naming fields must be present.
 */
import { isRecord } from '@/kernel/net/values';

const NAMING_FIELDS = ['gt', 'slot', 'role', 'point', 'ref'];

/** What is wrong with the target under `field`, one message a fault. */
export function targetFaults(field: string, target: unknown, allowRef: boolean): string[] {
  if (!isRecord(target)) return [`${field} 必须是对象`];
  const { gt, slot, nth, name, point, ref } = target;
  const faults: string[] = [];
  const must = (holds: boolean, fault: string) => {
    if (!holds) faults.push(field + fault);
  };
  must(
    NAMING_FIELDS.some((key) => isPresent(target[key])),
    ' 至少需要 gt / slot / role / point 之一',
  );
  must(!isPresent(gt) || typeof gt === 'string', '.gt 必须是字符串');
  must(!isPresent(slot) || typeof slot === 'string', '.slot 必须是字符串');
  must(!isPresent(nth) || (Number.isInteger(nth) && Number(nth) >= 0), '.nth 必须是非负整数');
  must(!isPresent(name) || isGhostText(name), '.name 必须是多语言文本');
  must(!isPresent(point) || isPagePoint(point), '.point 必须是 0..1 的归一化坐标');
  // `ref` is a naming field too, so `{ ref: 4 }` gets this fault alone and not also the one about
  // naming.
  must(!isPresent(ref) || allowRef, '.ref 只能在实时会话中使用，不能写入脚本');
  return faults;
}

export function isPresent(value: unknown): boolean {
  return value !== undefined && value !== null;
}

/**
 * A record without entries passes, because `every` holds over nothing.
 */
export function isGhostText(value: unknown): boolean {
  if (typeof value === 'string') return true;
  return isRecord(value) && Object.values(value).every((text) => typeof text === 'string');
}

/**
 * Both ends are allowed. Strings such as "5" aren't converted, and NaN fails.
 */
export function isNumberIn(value: unknown, min: number, max: number): boolean {
  return typeof value === 'number' && value >= min && value <= max;
}

function isPagePoint(value: unknown): boolean {
  return isRecord(value) && isNumberIn(value.x, 0, 1) && isNumberIn(value.y, 0, 1);
}
