import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { isRunInFront } from '@/kernel/apps/run-in-front';
import { TRIAL_APP_ID } from '@/kernel/env/app-id';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { asNumber, type JsonRecord } from '@/kernel/net/values';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';

export function registerDialogCapabilities(): void {
  registerCapability({
    id: 'system.ui.alert',
    tier: 0,
    needsFront: true,
    label: '原生提示对话框',
    handler: showAlert,
  });
  registerCapability({
    id: 'system.ui.actionSheet',
    tier: 0,
    needsFront: true,
    label: '底部原生操作列表',
    handler: showChoice,
  });
  registerCapability({
    id: 'system.ui.prompt',
    tier: 0,
    label: '原生输入提示框',
    handler: ({ defaultValue }) => ({
      ok: false,
      reason: 'prompt_not_supported_on_android',
      text: givenText(defaultValue),
    }),
  });
}

async function showAlert(payload: JsonRecord, context: CapabilityContext): Promise<object> {
  const { title, message, showCancel, confirmText, cancelText } = payload;
  const confirm = {
    label: givenText(confirmText, getSystemCapText('confirm')),
    value: 'confirm',
    look: 'primary',
  } as const;
  const cancel = {
    label: givenText(cancelText, getSystemCapText('cancel')),
    value: 'cancel',
  } as const;
  const action = await askUser({
    // A sheet without a name would have nothing to say who asks.
    title: givenText(title) || getActiveRunApp()?.title || confirm.label,
    body: givenText(message),
    answers: showCancel ? [confirm, cancel] : [confirm],
    ...overItsPage(context),
  });
  // Closed by another way than its button, a mere notice has been read.
  return { ok: true, action: action ?? (showCancel ? 'cancel' : 'confirm') };
}

async function showChoice(payload: JsonRecord, context: CapabilityContext): Promise<object> {
  const options = Array.isArray(payload.options) ? payload.options : [];
  const cancelAt = asNumber(payload.cancelButtonIndex) ?? options.length - 1;
  const dangerAt = asNumber(payload.destructiveButtonIndex);
  const chosen = await askUser({
    title: givenText(payload.title) || getSystemCapText('pleaseSelect'),
    answers: options.map((option, at) => ({
      label: givenText(option),
      value: at,
      look: at === dangerAt ? 'danger' : at === cancelAt ? 'ghost' : 'primary',
    })),
    ...overItsPage(context),
  });
  const selectedIndex = chosen ?? cancelAt;
  return { ok: true, selectedIndex, isCancel: selectedIndex === cancelAt };
}

/**
 * What a page asks must not stand over the screen that follows it, and a stranger's page might write its question as if
 * it were part of one of Orvanta's own sheets.
 */
function overItsPage({ appId = TRIAL_APP_ID, isOwnPage, registerCleanup }: CapabilityContext) {
  const run = new AbortController();
  registerCleanup(() => run.abort());
  return {
    until: run.signal,
    ...(!isOwnPage && { isUncalled: true, fitsNow: () => isRunInFront(appId) }),
  };
}
