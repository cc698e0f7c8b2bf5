import { textOf } from '@/kernel/net/fields';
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
    handler: (payload) => answerFor(payload, requestPermission),
  });
}

async function answerFor(payload: unknown, query: typeof checkPermission): Promise<object> {
  const type = textOf(payload, ['type', 'capability']) ?? 'camera';
  return { type, ...(await query(type)) };
}
