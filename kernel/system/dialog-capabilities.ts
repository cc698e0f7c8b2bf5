/*
 * Lets a page ask the user something through native sheets. Alert and action sheet both build a
 * list of answers, wait for askForPage, and translate the chosen value, or null for a sheet closed
 * otherwise, into the page's result. The text prompt shows nothing and refuses at once.
 */
import { getActiveRunApp } from '@/kernel/apps/active-run-context';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { shortenText } from '@/kernel/i18n/cut-text';
import { asNumber, type JsonRecord } from '@/kernel/net/values';
import { askForPage } from './ask-for-page';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { notePageTouch } from './note-page-touch';

const LONGEST_TITLE = 100;

export function registerDialogCapabilities(): void {
  registerCapability({
    id: 'system.ui.alert',
    tier: 0,
    interrupts: 'inTurn',
    label: '原生提示对话框',
    handler: showAlert,
  });
  registerCapability({
    id: 'system.ui.actionSheet',
    tier: 0,
    interrupts: 'inTurn',
    label: '底部原生操作列表',
    handler: showChoice,
  });
  registerCapability({
    id: 'system.ui.prompt',
    tier: 0,
    label: '原生输入提示框',
    // The default text goes back with the refusal, so that a page can carry on with it.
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
  const action = await askForPage(
    {
      // A sheet without a name would have nothing to say who asks.
      title: titleOf(title) || getActiveRunApp()?.title || confirm.label,
      body: givenText(message),
      answers: showCancel ? [confirm, cancel] : [confirm],
    },
    context,
  );
  // Who only presses a notice away may want to leave.
  if (showCancel && action === 'confirm') notePageTouch(context.appId);
  // Closed by another way than its button, a mere notice has been read.
  return { ok: true, action: action ?? (showCancel ? 'cancel' : 'confirm') };
}

async function showChoice(payload: JsonRecord, context: CapabilityContext): Promise<object> {
  const options = Array.isArray(payload.options) ? payload.options : [];
  // Without an index of its own, the last option is the cancel one: with three options that is 2,
  // and closing the sheet then gives selectedIndex 2 and isCancel true. An empty list gives -1.
  const cancelAt = asNumber(payload.cancelButtonIndex) ?? options.length - 1;
  // Null when none is given, which equals no position. Where both indexes name the same option,
  // the danger look wins.
  const dangerAt = asNumber(payload.destructiveButtonIndex);
  const chosen = await askForPage(
    {
      title: titleOf(payload.title) || getSystemCapText('pleaseSelect'),
      answers: options.map((option, at) => ({
        label: givenText(option),
        value: at,
        look: at === dangerAt ? 'danger' : at === cancelAt ? 'ghost' : 'primary',
      })),
    },
    context,
  );
  // Only null, a sheet closed without a choice, becomes cancel. The first option has the value 0
  // and must survive, hence ?? and not ||.
  const selectedIndex = chosen ?? cancelAt;
  const isCancel = selectedIndex === cancelAt;
  // Pressing the cancel option itself is no touch either, just like closing the sheet.
  if (chosen !== null && !isCancel) notePageTouch(context.appId);
  return { ok: true, selectedIndex, isCancel };
}

/** A title stands above what scrolls, and must leave room for the answers. */
function titleOf(given: unknown): string {
  // Line breaks and runs of blanks shrink to one space before the cut, so they don't use up the
  // limit. A title of blanks alone becomes empty, and the callers' || then picks their substitute.
  return shortenText(givenText(given).replace(/\s+/g, ' ').trim(), LONGEST_TITLE);
}
