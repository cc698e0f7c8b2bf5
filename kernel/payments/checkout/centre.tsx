/*
 * Puts the whole checkout together: header, product choice, ways to pay, footer and pay bar. The
 * catalog and the wallet feed the selection hook; the ids it returns are turned into products, and
 * from these come the accent colour and the item to pay for. Changes travel back through change
 * and the callbacks of way, while the payment itself belongs to run, which the parent owns. Its
 * pending flag locks the selection and disables the tabs and the footer's links, but leaves
 * closing possible.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { heldPlanIds, mayHoldSubscription } from '@/kernel/payments/membership/held-plans';
import { canManageSubscription } from '@/kernel/payments/membership/subscription-centre';
import { useWaitingNote } from '@/kernel/payments/membership/use-waiting-note';
import type { CheckoutPayRun } from '@/kernel/payments/pay-run/use-pay-run';
import { payHere } from '@/kernel/payments/store/can-pay-here';
import { landOpenPurchases } from '@/kernel/payments/store/open-purchases';
import { useGooglePlayCapability } from '@/kernel/payments/store/play-availability';
import { usePayCatalog } from '@/kernel/payments/use-pay-catalog';
import { useValue } from '@/kernel/signals/use-value';
import { CenterScroll } from '@/kernel/ui/modals/center-modal';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { ToastFloor } from '@/kernel/ui/toast/toast-floor';
import { useWalletBalance } from '@/kernel/wallet/use-wallet-balance';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { checkoutAccent } from './accent';
import { CheckoutFooter } from './centre-footer';
import { CheckoutHeader } from './centre-header';
import { CheckoutAntomSelector } from './channels/antom-selector';
import { CheckoutChannelSwitch } from './channels/channel-switch';
import { CheckoutStepPick } from './packs/pick-step';
import { CheckoutPayBar } from './pay-bar';
import type { CheckoutItem } from './pay-face';
import type { CheckoutMode, Selection } from './selection';
import type { PayWayChoice } from './use-pay-way';
import { useCheckoutSelection } from './use-selection';

interface CheckoutCentreProps {
  initialMode: CheckoutMode;
  initialSelectedId?: string;
  /** What the user has chosen since, also before a sign-in came between. */
  chosen?: Selection;
  run: CheckoutPayRun;
  way: PayWayChoice;
  onChoose: (selection: Selection) => void;
  onClose: () => void;
  /** What the frame around it shows of the choice. */
  onFace: (mode: CheckoutMode, accent: string) => void;
}

/** What stands in the checkout's frame, for one showing of it. */
export function CheckoutCentre({
  initialMode,
  initialSelectedId,
  chosen,
  run,
  way,
  onChoose,
  onClose,
  onFace,
}: CheckoutCentreProps) {
  const { pay } = useTexts(CHECKOUT_TEXTS);
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;
  const { border } = useColors();
  const { pending } = run;
  const { channel, method } = way;
  // Separates the phone's own store from the other channels; the footer's store actions depend on
  // it.
  const isStore = channel === 'store';

  const wallet = useWalletBalance();
  const { packs, plans } = usePayCatalog();
  // Plans held according to the wallet. This set alone decides isHeld below; plans that merely
  // wait are added only for the selection hook.
  const held = heldPlanIds(plans, wallet);
  const waitingNote = useWaitingNote();
  // Ids of the plans that have a waiting note. With a held and b waiting, the offer's held set is
  // {a, b}, yet item for b has isHeld false and carries its note instead, so the pay bar can tell
  // the two cases apart.
  const waiting = plans.filter((plan) => waitingNote(plan) !== null).map(({ id }) => id);
  const { selection, change } = useCheckoutSelection({
    initialMode,
    initialSelectedId,
    chosen,
    offer: { packs, plans, held: new Set([...held, ...waiting]), heldTier: wallet.membershipTier },
    locked: pending,
    onChoose,
  });
  const { activeTab, planId, packId } = selection;
  const isMembership = activeTab === 'membership';
  // Plan and pack are both looked up whatever the tab is, because the accent reads plan.tier
  // before it is known whether a plan is being bought.
  const plan = productOf(plans, planId);
  const pack = productOf(packs, packId);
  // On the credits tab the tier has no effect. On the membership tab plus gives the fixed violet
  // and any other tier its own colour from TIER_LOOKS.
  const accent = checkoutAccent(activeTab, plan.tier);
  const item: CheckoutItem = isMembership
    ? { kind: 'membership', plan, isHeld: held.has(plan.id), waitingNote: waitingNote(plan) }
    : { kind: 'credits', pack };

  // Serves only the Antom selector, which gets a notice when Google Play is not available and
  // undefined otherwise.
  const { googlePlayAvailable } = useGooglePlayCapability();
  const { restore } = useValue(payHere);
  const mayHold = mayHoldSubscription(plans, wallet);
  // False on the credits tab and for any channel but the store. Within the store's membership tab
  // one reason is enough: that payHere allows restoring, or that a subscription may be held and
  // can be managed. With restore true and mayHold false, the footer shows the restore action
  // without the manage action.
  const showsStoreActions =
    isStore && isMembership && (restore || (mayHold && canManageSubscription()));

  // Runs on mounting, not on each change of tab or plan. Nothing is awaited, so the checkout is
  // drawn at once with what the wallet holds and follows later through the hooks above.
  useEffect(() => {
    void walletStore.hydrateCompute();
    void walletStore.hydrateMembership();
    // Hands over what was paid and not handed over yet. This also reads which membership the phone's store renews, so
    // that the checkout can say what another plan does to it.
    void landOpenPurchases();
  }, []);
  // Lets the effect call the latest onFace without depending on it. As a dependency, a parent that
  // passes a new function on each render and sets state in it would start the effect again and
  // again. So the frame is told after mounting and when the tab or the accent changes.
  const showFace = useEffectEvent(onFace);
  useEffect(() => showFace(activeTab, accent), [activeTab, accent]);

  // The pay bar stands outside the scroll view, so it stays in sight however long the list of
  // products is.
  return (
    <>
      <CenterScroll>
        <View style={styles.body}>
          <CheckoutHeader
            activeTab={activeTab}
            onTabChange={(tab) => change({ tab })}
            closeLabel={pending ? hold.closeSettling : hold.close}
            onClose={onClose}
            disabled={pending}
          />
          <CheckoutStepPick
            selection={selection}
            packs={packs}
            plans={plans}
            locked={pending}
            isStore={isStore}
            onChange={change}
          >
            <CheckoutChannelSwitch
              activeChannel={channel}
              rim={accent}
              onSelectChannel={way.chooseChannel}
            />
            {channel === 'antom' && (
              <CheckoutAntomSelector
                selected={method}
                onSelect={way.chooseMethod}
                disabled={pending}
                noticeText={googlePlayAvailable ? undefined : pay.methodAntomNotice}
              />
            )}
          </CheckoutStepPick>
          <CheckoutFooter
            notice={isMembership ? pay.footerNotice : pay.footerNoticePacks}
            settling={pending}
            showStoreActions={showsStoreActions}
            showManage={isStore && isMembership && mayHold}
          />
        </View>
      </CenterScroll>
      <ToastFloor style={[styles.bar, { borderColor: border }]}>
        <CheckoutPayBar item={item} plans={plans} run={run} way={way} accentColor={accent} />
      </ToastFloor>
    </>
  );
}

/** The catalog is never empty, and the selection names what is in it. */
function productOf<Product extends { id: string }>(products: readonly Product[], id: string) {
  // An id that matches nothing falls back to the first product: 'x' among a and b gives a. The
  // cast rests on the list having at least one entry; with an empty one the result would be
  // undefined despite its type, and reading plan.tier would throw.
  return (products.find((product) => product.id === id) ?? products[0]) as Product;
}

const styles = StyleSheet.create({
  body: { gap: space.lg, padding: space.lg },
  bar: { padding: space.md, borderTopWidth: 1 },
});
