/*
 * Gives the Create tab its actions: to order the app, to carry the prompt to the studio, or to
 * open a preview. An order goes from the sign-in through the cost and the request to orderNewApp,
 * and its outcome decides which toast or page follows. The wait can be long, so the workspace and
 * the presence of the screen are looked at again afterwards.
 */
import { useEffect, useRef } from 'react';
import { openApp, openTestAppUrl } from '@/kernel/apps/open-app';
import { runBase } from '@/kernel/apps/page/run-page-url';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { sessionUserId } from '@/kernel/session/session-store';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { LONG_TOAST_MS, showToast } from '@/kernel/ui/toast/show-toast';
import { tellUnheard, unreadWords } from '@/kernel/wallet/spend-words';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { useSpending } from '@/kernel/wallet/use-is-spending';
import { walletStore } from '@/kernel/wallet/wallet-store';
import {
  inThisWorkspace,
  stillCurrentWorkspace,
  workspaceCacheBucket,
} from '@/kernel/workspace/bucket';
import {
  type AppWish,
  creationCost,
  creationRequest,
  passingAppId,
  previewOf,
} from './create-request';
import { NEW_APP_ORDER, orderNewApp } from './order-new-app';

/** What can be done with the description of an app. */
export function useDevCreate(wish: AppWish, onSignedIn: () => void) {
  const texts = useTexts(DEVELOPER_TEXTS).create;
  const { detailOpen, services } = useTexts(MARKET_TEXTS);
  // Null while no order for a new app is under way. It is asked for by the key of the order, not
  // kept in this hook.
  const order = useSpending(NEW_APP_ORDER);
  const isThere = useRef(true);
  useEffect(() => {
    // Set again here and not only at the start: in development, React's strict mode runs the
    // cleanup and then the effect once more, and the ref would stay false.
    isThere.current = true;
    return () => {
      isThere.current = false;
    };
  }, []);

  function openPreview(appId: string, name: string) {
    openTestAppUrl(`${runBase()}/run/${appId}`, name);
  }

  function opener({ appId, title, cdnUrl }: CatalogApp) {
    return inThisWorkspace(() => void openApp(appId, title, cdnUrl));
  }

  /** Who has gone on meanwhile is not called back. */
  function show(app: CatalogApp) {
    const open = opener(app);
    const action = { label: detailOpen, onPress: open };
    // Who is still there sees the app open at once. Who has left gets a button in the toast
    // instead.
    showToast(texts.deploySuccessToast, {
      type: 'success',
      ...(!isThere.current && { action }),
    });
    if (isThere.current) open();
  }

  async function create() {
    // Nothing is bought by itself afterwards: what was written is in front again, with its price.
    const asked = { intentKey: 'market:create', onResume: onSignedIn };
    // Without a sign-in this is false or empty, and the press ends here. So does a second press
    // while an order is under way.
    const userId = ensureSignedIn(asked) && sessionUserId();
    if (!userId || order) return;
    // Read before the wait, to be compared after it: an outcome is not told in a workspace it does
    // not belong to.
    const bucket = workspaceCacheBucket();
    const { hosting, total } = creationCost(wish.hostingPlan);
    const request = creationRequest(wish, texts.customApp, userId);
    const { appName, prompt, template } = wish;
    // The words as they stood at the press. What is typed during the wait does not get into it, so
    // the draft can be compared with what was really sent.
    const draft = { appName, prompt, selectedTemplateId: template?.id ?? '' };
    const outcome = await orderNewApp(request, total, draft);
    // Some may have been spent on another device.
    if (outcome.state === 'short') await walletStore.hydrateCompute(true);
    if (!stillCurrentWorkspace(bucket)) return;
    if (outcome.state === 'made') return show(outcome.app);
    if (outcome.state === 'short') {
      // Read after the refresh above, so the toast names the new balance; an unread one counts as
      // 0.
      const current = walletStore.get().computeBalance ?? 0;
      // The cost of hosting is named only where there is one; otherwise its place in the sentence
      // stays empty.
      const extra = hosting > 0 ? interpolate(texts.hostingCostExtra, { cost: hosting }) : '';
      const figures = { current, needed: total, extra };
      return tellShortage(interpolate(texts.insufficientCreditsToast, figures));
    }
    if (outcome.state === 'unheard') return tellUnheard();
    if (outcome.state === 'unreached') {
      return showToast(unreadWords(services.orderFailed), { type: 'error' });
    }
    // Only 'failed' is left here. The server's reason, if there is one, goes on a second line and
    // keeps the toast up longer.
    const { reason } = outcome;
    showToast([texts.deployFailedToast, reason].filter(Boolean).join('\n'), {
      type: 'error',
      durationMs: reason ? LONG_TOAST_MS : undefined,
    });
    // No app was published, so the preview opens under a passing id, with the name from the
    // request.
    if (isThere.current) openPreview(passingAppId('dev'), request.name);
  }

  return {
    isCreating: order !== null,
    /** From now on the app is made whether anybody waits for it or not. */
    isOrdered: order === 'sent',
    create,
    openStudio() {
      const prompt = wish.prompt.trim();
      if (prompt) openCreateStudio('coding', prompt, texts.promptLoadedToast);
      else showToast(texts.emptyPromptToast, { type: 'warning' });
    },
    // Orders nothing and needs no sign-in here.
    preview() {
      const { appId, name } = previewOf(wish, texts.customApp);
      showToast(interpolate(texts.launchingToast, { name }));
      openPreview(appId, name);
    },
  };
}
