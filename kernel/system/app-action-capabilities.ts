/*
 * Registers four capabilities that report a user's action to the platform and turn its answer into
 * a result for the page. Each handler submits the action under the calling app's id, or under a
 * default when the call names none. Failures go through `refuse`; successes go through `reward`,
 * which also reloads the wallet and shows a toast, or through the silent `accept`.
 */
import { STARTER_APP_IDS } from '@/kernel/apps/starter/starter-app-ids';
import { submitAppAction } from '@/kernel/bff/checkin/app-action';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { firstOf, numberOf, textOf } from '@/kernel/net/fields';
import type { JsonRecord } from '@/kernel/net/values';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { registerCapability } from './capability-registry';
import type { CapabilityResult } from './capability-types';
import { givenText } from './given-text';

/** What people do in a micro-app, told to the platform, which may pay for it. */
export function registerAppActionCapabilities(): void {
  registerCapability({
    id: 'habit.checkin',
    tier: 0,
    label: '应用习惯打卡与结算',
    handler: async (payload, { appId = 'app_habits' }) => {
      // The habit may come under either name; `habitId` is listed first.
      const habit = givenText(firstOf(payload, ['habitId', 'targetId']));
      const result = await submitAppAction(appId, 'habit_checkin', habit, payload);
      if (!result.ok) return refuse(result.error, { aloud: true });
      // A second check-in on the same day still succeeds for the page, but it shows a plain toast
      // and leaves the wallet alone, as nothing was earned.
      if (result.data.already_done_today === true) {
        showToast(messageIn(result.data) ?? getSystemCapText('habitAlreadyDone'));
        return accept(result.data);
      }
      return reward(result.data, getSystemCapText('habitCheckinSuccess'));
    },
  });
  registerCapability({
    id: 'focus.complete',
    tier: 0,
    label: '专注时钟结算与奖励',
    handler: async (payload, { appId = STARTER_APP_IDS.DEEP_WORK_TIMER }) => {
      // Just the duration is sent, not the whole payload. A missing or null duration counts as 25,
      // while 0 stays 0.
      const metadata = { durationMinutes: payload.durationMinutes ?? 25 };
      const result = await submitAppAction(appId, 'focus_complete', undefined, metadata);
      return result.ok
        ? reward(result.data, getSystemCapText('focusSuccess'))
        : refuse(result.error, { aloud: true });
    },
  });
  registerCapability({
    id: 'app.action.submit',
    tier: 0,
    label: '应用云端行为记录',
    handler: async (payload, { appId = 'generic_app' }) => {
      const action = textOf(payload, 'action') ?? 'action';
      // An empty target becomes undefined, so the action is submitted without one.
      const target = givenText(payload.targetId) || undefined;
      const result = await submitAppAction(appId, action, target, payload);
      if (!result.ok) return refuse(result.error);
      // A missing amount counts as 0, so the wallet is reloaded for a positive reward alone. No
      // toast is shown here, so telling the user is left to the page.
      if ((numberOf(result.data, 'reward_amount') ?? 0) > 0) void walletStore.hydrateCompute(true);
      return accept(result.data);
    },
  });
  registerCapability({
    id: 'task.done',
    tier: 0,
    label: '任务达成与结算',
    handler: async (payload, { appId = STARTER_APP_IDS.TICK_LIST }) => {
      const task = givenText(firstOf(payload, ['taskId', 'id']));
      const result = await submitAppAction(appId, 'task_done', task, payload);
      return result.ok
        ? reward(result.data, getSystemCapText('taskSuccess'))
        : refuse(result.error);
    },
  });
}

function reward(data: JsonRecord, otherwise: string): CapabilityResult {
  // Not waited for, so the page gets its answer before the new balance may have arrived.
  void walletStore.hydrateCompute(true);
  showToast(messageIn(data) ?? otherwise, { type: 'success' });
  return accept(data);
}

function accept(data: JsonRecord): CapabilityResult {
  // `ok` comes last, so a field of that name in the platform's data can't override it.
  return { ...data, ok: true };
}

/** Refuses a request. With `aloud` Orvanta shows the reason itself, for cases in which the page would say nothing. */
function refuse(reason: string, { aloud = false } = {}): CapabilityResult {
  if (aloud) showToast(reason, { type: 'warning' });
  return { ok: false, reason };
}

/**
 * Null when the platform sent no text, which lets callers fall back to their own words.
 */
function messageIn(data: JsonRecord): string | null {
  return textOf(data, 'message');
}
