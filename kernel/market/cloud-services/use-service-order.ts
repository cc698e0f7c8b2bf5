/*
 * Takes an order from the press on a card to the message about its outcome. Control passes through
 * two steps: ask settles the price and fills asked, then confirm spends what asked holds. Between
 * them the user may drop the order, which only clears asked. No credits are spent before confirm.
 */
import { useState } from 'react';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { groupCount } from '@/kernel/i18n/group-amount';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { readCreditsFor } from '@/kernel/wallet/credits-for';
import { tellUnbought, unreadWords } from '@/kernel/wallet/spend-words';
import { tellShortage } from '@/kernel/wallet/tell-shortage';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { inThisWorkspace } from '@/kernel/workspace/bucket';
import { purchaseCloudServiceWithCredits, tellOrdered } from './order-service';
import { type CloudService, getEffectiveServicePricing } from './services';

interface AskedOrder {
  service: CloudService;
  cost: number;
}

/** Orders a service for an app, once the user has agreed to the price. */
export function useServiceOrder(appId: string, onSuccess?: () => void) {
  const [asked, setAsked] = useState<AskedOrder | null>(null);

  async function ask(service: CloudService): Promise<void> {
    // Wrapped ahead of the first await, so that it belongs to the workspace in which the user
    // pressed.
    const show = inThisWorkspace(setAsked);
    await walletStore.hydrateMembership();
    // Read only after the membership has been fetched, as the tier decides the discount.
    const { membershipTier, membershipSource } = walletStore.get();
    const cost = getEffectiveServicePricing(service, membershipTier).finalCost;
    const credits = await readCreditsFor(cost);
    // Without a known balance or tier there is no price to agree to, so no question is asked.
    if (credits === null || membershipSource === 'ready') {
      showToast(unreadWords(textsNow(MARKET_TEXTS).services.orderFailed));
    } else if (credits < cost) {
      // Credits that equal the cost are enough and do not come here.
      const figures = { balance: groupCount(credits), required: groupCount(cost) };
      tellShortage(interpolate(textsNow(MARKET_TEXTS).app.insufficientCredits, figures));
    } else {
      show({ service, cost });
    }
  }

  async function confirm(): Promise<void> {
    if (!asked) return;
    // Closes the dialog before the purchase starts; the asked of this call keeps its value for the
    // lines below.
    setAsked(null);
    const tell = inThisWorkspace((outcome: Awaited<ReturnType<typeof order>>) => {
      const texts = textsNow(MARKET_TEXTS).services;
      if (!outcome.ok) {
        tellUnbought(outcome.failure, texts.orderFailed);
      } else {
        tellOrdered(asked.service.key);
        onSuccess?.();
      }
    });
    // Hands on the stored cost without working it out again.
    const order = () => purchaseCloudServiceWithCredits({ appId, ...asked });
    tell(await order());
  }

  return { asked, ask, confirm, drop: () => setAsked(null) };
}
