import {
  type CheckoutKind,
  type ChromeSheetKind,
  type DrawerKind,
  isCheckoutKind,
} from '@/kernel/surfaces/chrome/chrome-kinds';

/** What the two frames draw. Each keeps its last sheet, so that it still shows it while it slides out. */
interface ShownSheets {
  shown: ChromeSheetKind | null;
  drawer: DrawerKind | null;
  drawerCanGoBack: boolean;
  checkout: CheckoutKind;
  /** The settings show their developer lab. */
  labOpen: boolean;
}

export const NO_SHEETS: ShownSheets = {
  shown: null,
  drawer: null,
  drawerCanGoBack: false,
  checkout: 'compute',
  labOpen: false,
};

export function showSheet(
  sheets: ShownSheets,
  shown: ChromeSheetKind | null,
  canGoBack: boolean,
): ShownSheets {
  if (shown === null) return { ...sheets, shown };
  const labOpen = sheets.labOpen && shown === sheets.shown;
  return isCheckoutKind(shown)
    ? { ...sheets, shown, labOpen, checkout: shown }
    : { ...sheets, shown, labOpen, drawer: shown, drawerCanGoBack: canGoBack };
}
