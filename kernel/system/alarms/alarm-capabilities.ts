/*
 * Lets pages set, cancel, list and finish alarms by handing each call to the scheduler. The app's
 * id comes from the call's context and not from the payload, so a page can't name another app as
 * the owner.
 */
import { runningAppName } from '@/kernel/apps/active-run-context';
import { textOf } from '@/kernel/net/fields';
import { registerCapability } from '@/kernel/system/capability-registry';
import { cancelAlarm, listAlarms, markAlarmDone, scheduleAlarm } from './alarm-scheduler';

export function registerAlarmCapabilities(): void {
  registerCapability({
    id: 'system.alarm.schedule',
    tier: 1,
    label: '设定闹钟提醒',
    permissionOf: () => 'notifications',
    handler: async (payload, { appId = '', tenantId, userId, isOwnPage }) => {
      // The name ends up in the notification's title; Orvanta's own pages go without one.
      const name = isOwnPage ? undefined : await runningAppName(appId);
      return scheduleAlarm(appId, tenantId, userId, payload, name);
    },
  });
  registerCapability({
    id: 'system.alarm.cancel',
    tier: 1,
    label: '取消闹钟',
    handler: (payload, { appId = '' }) => cancelAlarm(appId, textOf(payload, 'taskId') ?? ''),
  });
  registerCapability({
    id: 'system.alarm.list',
    tier: 1,
    label: '查询闹钟列表',
    handler: (_payload, { appId = '' }) => listAlarms(appId),
  });
  registerCapability({
    id: 'system.alarm.markDone',
    tier: 1,
    label: '标记闹钟完成',
    handler: (payload, { appId = '' }) => markAlarmDone(appId, textOf(payload, 'taskId') ?? ''),
  });
}
