/*
 * Mounts the app in the registry, with bridges that lead to its overlay, feedback, inbox and
 * requests. The session is read at mounting, so each change of it mounts again; callers keep their
 * handle, and its next call finds the new configuration.
 */
import { openApp } from '@/kernel/apps/open-app';
import { submitFeedback } from '@/kernel/bff/feedback/submit-feedback';
import { HOST_APP_ID } from '@/kernel/env/app-id';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { toBaseLocale } from '@/kernel/i18n/locale';
import { readSession, subscribeSession } from '@/kernel/session/session-store';
import { createOnce } from '@/kernel/signals/single-flight';
import { stageIsFree } from '@/kernel/stage/stage';
import { whenStageFree } from '@/kernel/stage/when-stage-free';
import { openInbox } from '@/kernel/surfaces/chrome/chrome-open';
import { closeChromeSheet } from '@/kernel/surfaces/chrome/chrome-trail';
import {
  closeOverlay,
  currentOverlay,
  openAssistant,
  sendOpen,
} from '@/kernel/surfaces/overlay/overlay-store';
import { stillSameHand, workspaceCacheBucket } from '@/kernel/workspace/bucket';
import { type ImHost, mount } from './im-registry';
import { requestAsHost } from './request-bridge';

/**
 * Mounting calls this again, also from the listener itself, so it must subscribe just once.
 */
const followSession = createOnce(() => subscribeSession(() => void mountOrvantaImHost()));

/** The app as a host of its own assistant. */
export function mountOrvantaImHost(): ImHost {
  followSession();
  const account = readSession();
  const session =
    account.kind === 'signed-in' ? { userId: account.userId, token: account.token } : undefined;
  return mount({
    hostAppId: HOST_APP_ID,
    locale: toBaseLocale(activeLocale()),
    theme: 'modern',
    session,
    bridges: {
      request: requestAsHost,
      session,
      openApp,
      // Only text to be sent waits its turn, and the caller isn't told when it has gone.
      openAssistant: (text, options) =>
        options?.send ? void sendInTurn(text) : openAssistant(text, options),
      isAssistantOpen: () => currentOverlay() === 'assistant',
      sendOpen,
      submitFeedback: (category, message) =>
        submitFeedback({ category, message, appId: HOST_APP_ID }),
      openInbox: () => openInbox(),
      close() {
        closeOverlay();
        closeChromeSheet();
      },
    },
  });
}

/** Sending may take a while. If the user has opened something else meanwhile, that is not closed. */
async function sendInTurn(text?: string): Promise<void> {
  // Taken before the wait and compared after it: if the workspace has changed hands meanwhile, the
  // text is dropped.
  const bucket = workspaceCacheBucket();
  // With a free stage nothing is awaited, so the assistant opens within the same call.
  if (!stageIsFree()) await whenStageFree();
  if (stillSameHand(bucket)) openAssistant(text, { send: true });
}
