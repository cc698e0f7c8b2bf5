import { useState, useSyncExternalStore } from 'react';
import { CHECKOUT_TEXTS } from '@/kernel/i18n/english/checkout';
import { useTexts } from '@/kernel/i18n/use-texts';
import { forcedChannel } from '@/kernel/surfaces/chrome/chrome-seeds';
import { chromeCheckoutSeed, subscribeChromeSeeds } from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { checkoutAccent } from './checkout/accent';
import { CheckoutCentre } from './checkout/centre';
import type { CheckoutMode, Selection } from './checkout/selection';
import { useBuyersChoice } from './checkout/use-buyers-choice';
import { usePayWay } from './checkout/use-pay-way';
import type { OrderItem } from './orders/order-item';
import type { PayChannel } from './pay-run/pay-order';
import { useCheckoutPayRun } from './pay-run/use-pay-run';

/** Told to whoever opened the checkout. The credits are the wallet's to tell. */
interface SettledOrder {
  mode: CheckoutMode;
  /** The id of the plan or the pack. */
  itemTitle: string;
  addedCredits: 0;
}

interface AntomCheckoutModalProps {
  visible: boolean;
  initialMode?: CheckoutMode;
  /** The plan or pack to select. */
  initialSelectedId?: string;
  initialChannel?: PayChannel;
  forceStripe?: boolean;
  forceAntom?: boolean;
  initialAntomMethod?: string;
  onClose: () => void;
  onExited: () => void;
  onSuccess?: (settled: SettledOrder) => void;
}

/**
 * Where credits and memberships are bought. Once opened it stays mounted, and with it the payments that run: all that
 * follows the wallet stands inside of the frame, which is empty while it is away.
 */
export function AntomCheckoutModal({
  visible,
  initialMode = 'power_credits',
  initialSelectedId,
  initialChannel,
  forceStripe,
  forceAntom,
  initialAntomMethod,
  onClose,
  onExited,
  onSuccess,
}: AntomCheckoutModalProps) {
  const { shell } = useTexts();
  const { hold } = useTexts(CHECKOUT_TEXTS).plans;
  const run = useCheckoutPayRun(visible, finish);
  const channel = forcedChannel(forceAntom, forceStripe) ?? initialChannel;
  const way = usePayWay({ channel, method: initialAntomMethod }, run.dropTicket);
  const showing = useShowing(visible, initialMode, initialSelectedId);
  const [face, setFace] = useState<{ showing: number; mode: CheckoutMode; accent: string }>();
  const [choice, setChoice] = useBuyersChoice<{ showing: number; selection: Selection } | null>(
    null,
  );
  const { mode, accent } =
    face?.showing === showing.count
      ? face
      : { mode: showing.mode, accent: checkoutAccent(showing.mode, 'pro') };

  function finish({ kind, id }: OrderItem) {
    const mode = kind === 'membership' ? 'membership' : 'power_credits';
    onSuccess?.({ mode, itemTitle: id, addedCredits: 0 });
    onClose();
  }

  function choose(selection: Selection) {
    run.dropTicket();
    setChoice({ showing: showing.count, selection });
  }

  function close() {
    if (run.pending) showToast(hold.settlingOnClose);
    onClose();
  }

  return (
    <AppCenterModal
      visible={visible}
      tellsAtOnce
      title={mode === 'membership' ? shell.vip : shell.compute}
      accent={accent}
      scrollsItself
      onClose={close}
      onExited={onExited}
    >
      <CheckoutCentre
        key={showing.count}
        initialMode={showing.mode}
        initialSelectedId={showing.id}
        chosen={choice?.showing === showing.count ? choice.selection : undefined}
        run={run}
        way={way}
        onChoose={choose}
        onClose={close}
        onFace={(shownMode, shownAccent) =>
          setFace({ showing: showing.count, mode: shownMode, accent: shownAccent })
        }
      />
    </AppCenterModal>
  );
}

/**
 * Counts how often the checkout was opened, or asked for something else while it is open: each time it begins anew. It
 * goes on when another sheet, such as the sign-in, only came between. What it was opened for is forgotten before it has
 * left the screen, and must not change it then.
 */
function useShowing(visible: boolean, mode: CheckoutMode, id: string | undefined) {
  const seed = useSyncExternalStore(subscribeChromeSeeds, chromeCheckoutSeed);
  const [held, setHeld] = useState({ count: 0, visible, mode, id, seed });
  const isOpened = !held.visible && seed !== held.seed;
  const isNew = visible && (isOpened || mode !== held.mode || (id !== undefined && id !== held.id));
  const showing = isNew
    ? { count: held.count + 1, visible, mode, id, seed }
    : { ...held, visible, seed: visible ? seed : held.seed };
  if (isNew || visible !== held.visible || showing.seed !== held.seed) setHeld(showing);
  return showing;
}
