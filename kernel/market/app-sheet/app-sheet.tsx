import { useEffect, useRef, useState } from 'react';
import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { shownTexts } from '@/kernel/market/shelf/shown-texts';
import { stepInList } from '@/kernel/nav/list-steps';
import { resumeAfterSignIn } from '@/kernel/session/resume-after-sign-in';
import { isSignedIn } from '@/kernel/session/session-settle';
import { ensureSignedIn } from '@/kernel/sign-in/auth-guard';
import { AppStepRow } from '@/kernel/ui/progress/app-step-row';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppSheetBody } from './app-sheet-body';
import type { MarketAppSheetProps } from './app-sheet-props';
import { handlePurchaseWithCredits } from './buy-app';

/** One app by itself: what it is, what it costs, and what can be done with it. */
export function MarketAppSheet(props: MarketAppSheetProps) {
  const { app } = props;
  const [shown, setShown] = useState(app);
  // It stays drawn while the sheet slides out.
  if (app && app !== shown) setShown(app);
  return shown && <ShownAppSheet {...props} shown={shown} />;
}

function ShownAppSheet({
  app,
  shown,
  queue,
  shelfLeft,
  onClose,
  onOpenApp,
  onStep,
  onReturn,
  onMore,
  onBrowseFeatured,
  onToggleFavorite,
}: MarketAppSheetProps & { shown: CatalogApp }) {
  const copy = useTexts(MARKET_TEXTS);
  const words = shownTexts({ title: shown.title, body: shown.subtitle }, useLocale());
  const isInFront = useIsInFront(app?.appId);
  const steps = queue.map((listed) => ({ id: listed.appId, listed }));

  /** For who has to sign in first, which takes the place of the sheet. */
  const asked = { intentKey: 'market:app', onResume: () => onStep(shown) };

  async function buy(): Promise<void> {
    // Nothing is bought by itself afterwards: the user finds the app again, with its price.
    if (!ensureSignedIn(asked)) return;
    const mayRun = await handlePurchaseWithCredits(shown, {
      onBack: () => onReturn(shown),
      onChange: (now) => isInFront(now.appId) && onStep(now),
    });
    if (mayRun && isInFront(shown.appId)) onOpenApp(shown);
  }

  return (
    <AppBottomSheet
      visible={app !== null}
      tellsAtOnce
      title={words.title}
      bodyKey={shown.appId}
      onClose={onClose}
      footer={
        <AppStepRow
          index={steps.findIndex(({ id }) => id === shown.appId)}
          total={steps.length + shelfLeft}
          onStep={(by) => {
            const next = stepInList(steps, shown.appId, by);
            if (next) onStep(next.listed);
            else if (by > 0) onMore();
          }}
          prevLabel={copy.detailPrev}
          nextLabel={copy.detailNext}
          position={copy.detailPosition}
        />
      }
    >
      <AppSheetBody
        app={shown}
        words={words}
        onOpen={() => onOpenApp(shown)}
        onBuy={() => void buy()}
        onBrowseFeatured={onBrowseFeatured}
        onToggleFavorite={(appId, favorite) => {
          onToggleFavorite(appId, favorite);
          if (!isSignedIn()) resumeAfterSignIn(asked.intentKey, asked.onResume);
        }}
      />
    </AppBottomSheet>
  );
}

/** Tells, when something has come of what was pressed, whether the sheet still shows that app. */
function useIsInFront(appId: string | undefined): (wanted: string) => boolean {
  const front = useRef<string>(undefined);
  useEffect(() => {
    front.current = appId;
    return () => {
      front.current = undefined;
    };
  }, [appId]);
  return (wanted) => front.current === wanted;
}
