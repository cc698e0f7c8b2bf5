import { isRecord } from '@/kernel/net/values';
import type { CapabilityRequest } from './capability-types';

const CLOUD_IDS = ['habit.checkin', 'focus.complete', 'app.action.submit', 'task.done'];
const PREFIXES = ['system.', 'ai.', 'host.'];

/** Tells what a page asks of the phone or the platform from all else that it posts. */
export function isCapabilityRequest(message: unknown): message is CapabilityRequest {
  if (!isRecord(message)) return false;
  const { type, requestId } = message;
  if (typeof requestId !== 'string' || typeof type !== 'string') return false;
  return CLOUD_IDS.includes(type) || PREFIXES.some((prefix) => type.startsWith(prefix));
}
