/*
 * Turns the chrome trail into two windows, the drawer and the checkout, of which one at most is
 * visible. An announced sheet goes through `showSheet` into local state, `useSheetFrames` decides
 * when its window may appear, and `onExited` reports back that a window is gone. The session acts
 * on the trail from the side: the boot restores it, and a sign-in resumes a stored intent.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSession } from '@/kernel/hooks';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { accountDisplayName } from '@/kernel/profile/account-view';
import { useLiveProfile } from '@/kernel/profile/live-profile';
import { bootSession } from '@/kernel/shell/boot/session-boot';
import { signUpShown } from '@/kernel/sign-in/form/sign-up-shown';
import { useValue } from '@/kernel/signals/use-value';
import {
  backChromeSheet,
  chromeCheckoutSeed,
  chromeSheetCanGoBack,
  closeChromeSheet,
  currentChromeSheet,
  restoreChromeTrail,
  resumeStoredChromeIntent,
  subscribeChromeSeeds,
  subscribeChromeSheet,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { AppTopSheet } from '@/kernel/ui/sheets/app-sheet';
import { LATE_SURFACES } from './late-surfaces';
import { SheetBody } from './sheet-body';
import { SHEET_PANELS } from './sheet-panels';
import { NO_SHEETS, showSheet } from './shown-sheets';
import { useSheetFrames } from './use-sheet-frames';

/** Shows the sheet on top of the trail: the checkout in its own frame, every other one in a drawer from above. */
export function ChromeSheetHost() {
  const [sheets, setSheets] = useState(() => withCurrent(NO_SHEETS));
  const { shown, drawer, drawerCanGoBack, checkout, labOpen } = sheets;
  // Changes the latest state, not the one of this drawing, so a sheet announced in the same batch
  // isn't overwritten.
  const setLabOpen = (open: boolean) => setSheets((now) => ({ ...now, labOpen: open }));
  // Between drawer and checkout `visible` is null for a while: the next window waits until the old
  // one has reported its exit or the wait has run out.
  const frames = useSheetFrames(shown);

  const copy = useTexts();
  const locale = useLocale();
  const session = useSession();
  const profile = useLiveProfile();
  const signingUp = useValue(signUpShown);
  const seed = useSyncExternalStore(subscribeChromeSeeds, chromeCheckoutSeed);

  useEffect(() => {
    // Catches a sheet that opened between the first drawing and this effect.
    setSheets(withCurrent);
    // From here on only announced sheets show: a new sheet is in the trail before the stage is free for it.
    return subscribeChromeSheet((kind) =>
      setSheets((now) => showSheet(now, kind, chromeSheetCanGoBack())),
    );
  }, []);

  useEffect(() => {
    // The boot's promise can't be cancelled, so this flag keeps a host that is already gone from
    // restoring the trail.
    let mounted = true;
    const restore = () => {
      if (mounted) restoreChromeTrail();
    };
    // Passed for both outcomes: the trail is restored even when the session's boot fails.
    bootSession().then(restore, restore);
    return () => {
      mounted = false;
    };
  }, []);

  // Depends on the kind alone. It runs on mount and when the kind changes, so a new session object
  // that is still `signed-in` resumes nothing again.
  useEffect(() => {
    if (session.kind === 'signed-in') resumeStoredChromeIntent();
  }, [session.kind]);

  function leaveLab() {
    hapticLight();
    setLabOpen(false);
  }

  const title = drawer
    ? SHEET_PANELS[drawer].title({
        copy,
        locale,
        accountName: accountDisplayName(copy, profile, session),
        signingUp,
      })
    : '';
  // Comes from the state and not from the live trail: a leaving drawer keeps its back button until
  // it is gone, though the trail may be empty by then.
  const back = drawerCanGoBack ? backChromeSheet : undefined;

  return (
    <>
      <AppTopSheet
        visible={frames.visible === 'drawer'}
        tellsAtOnce
        title={labOpen ? copy.settings.devLab : title}
        subtitle={labOpen ? copy.settings.devLabHint : undefined}
        bodyKey={labOpen ? 'settings/lab' : drawer}
        onBack={labOpen ? leaveLab : back}
        onClose={closeChromeSheet}
        onExited={() => frames.exited('drawer')}
      >
        <SheetBody kind={drawer} labOpen={labOpen} onLabChange={setLabOpen} />
      </AppTopSheet>
      <LATE_SURFACES.checkout
        visible={frames.visible === 'checkout'}
        initialMode={checkout === 'vip' ? 'membership' : 'power_credits'}
        initialSelectedId={seed.itemId}
        initialChannel={seed.channel}
        initialAntomMethod={seed.method}
        onClose={backChromeSheet}
        onExited={() => frames.exited('checkout')}
      />
    </>
  );
}

/** A sheet opened before the host was there. */
function withCurrent(sheets: typeof NO_SHEETS): typeof NO_SHEETS {
  // Also serves as a state updater, so it builds on the sheets it is given. A null kind is fine:
  // it means that no sheet is open.
  return showSheet(sheets, currentChromeSheet(), chromeSheetCanGoBack());
}
