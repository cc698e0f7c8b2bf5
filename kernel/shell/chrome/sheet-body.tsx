import type { DrawerKind } from '@/kernel/surfaces/chrome/chrome-kinds';
import {
  backChromeSheet,
  closeChromeSheet,
  dropAuthStep,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { type PanelProps, SHEET_PANELS } from './sheet-panels';

interface SheetBodyProps extends Pick<PanelProps, 'labOpen' | 'onLabChange'> {
  kind: DrawerKind | null;
}

/** What "done" does in panels that lead back to another sheet. All others close the drawer. */
const WAYS_ON: Partial<Record<DrawerKind, () => void>> = {
  'profile-edit': backChromeSheet,
  auth: dropAuthStep,
};

export function SheetBody({ kind, ...lab }: SheetBodyProps) {
  if (!kind) return null;
  const Panel = SHEET_PANELS[kind].panel;
  return <Panel {...lab} onOpen={closeChromeSheet} onDone={WAYS_ON[kind] ?? closeChromeSheet} />;
}
