/*
 * Lets a page look up a permission or ask for it. Both ways read the kind from the payload, run
 * one of two queries and answer with the kind added.
 */
import { textOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { registerCapability } from './capability-registry';
import { checkPermission, requestPermission } from './permissions';

export function registerPermissionCapabilities(): void {
  registerCapability({
    id: 'system.permission.check',
    tier: 0,
    label: '查询权限状态',
    handler: (payload) => answerFor(payload, checkPermission),
  });
  registerCapability({
    id: 'system.permission.request',
    tier: 1,
    label: '申请系统权限',
    permissionOf: kindIn,
    async handler(payload, { allowCapture }) {
      const answer = await answerFor(payload, requestPermission);
      const { type, granted } = answer;
      // Only a permission granted in this answer opens capture for the page, and only for these
      // two kinds.
      if (granted && (type === 'microphone' || type === 'camera')) allowCapture(type);
      return answer;
    },
  });
}

function kindIn(payload: JsonRecord): string {
  // permissionOf uses this too, so the registry and the handler agree on the kind, "camera" if
  // none is named.
  return textOf(payload, ['type', 'capability']) ?? 'camera';
}

async function answerFor(payload: JsonRecord, query: typeof checkPermission) {
  const type = kindIn(payload);
  return { type, ...(await query(type)) };
}
