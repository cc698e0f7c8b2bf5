/*
 * Holds the styles shared by the sheet's window, panel, header and handle. The panel combines them
 * in arrays where later entries win, so heights computed while rendering override the fixed limits
 * here.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { COLUMN } from '@/kernel/ui/layout/column';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** A browser would scroll the page with a finger that drags the sheet; phones know no such style. */
const DRAGGED = { userSelect: 'none', touchAction: 'none' } as ViewStyle;

/**
 * `sheetContainer` caps a sheet at 90% unless the panel sets its own `maxHeight`. Under that cap
 * `body` may shrink while `footer` may not, so a long body scrolls and the footer keeps its
 * height. The negative margins of `body` and `bodyFill` cancel the container's horizontal padding,
 * and `bodyContent` adds the same `space.md` back: change one and the others must follow.
 * `handleGrip` comes after `handle` in the style array, so the bar is 44 by 5, not 38 by 4.
 */
export const sheetStyles = StyleSheet.create({
  root: { ...StyleSheet.absoluteFill, elevation: 40, zIndex: 800 },
  rootTop: { justifyContent: 'flex-start' },
  rootBottom: { justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.78)' },
  sheetContainer: {
    ...COLUMN,
    maxHeight: '90%',
    paddingHorizontal: space.md,
    gap: 6,
    elevation: 41,
    zIndex: 801,
  },
  sheetContainerTop: {
    borderBottomLeftRadius: radius.lg,
    borderBottomRightRadius: radius.lg,
    borderBottomWidth: 1,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    boxShadow: '0px 16px 32px rgba(0,0,0,0.45)',
  },
  sheetContainerBottom: {
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    boxShadow: '0px -16px 32px rgba(0,0,0,0.45)',
  },
  sheetFill: { flexDirection: 'column', flexShrink: 1, minHeight: 0, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingBottom: space.xs },
  headerCopy: { flex: 1, minWidth: 0, gap: 2 },
  title: { fontWeight: '700' },
  rightSide: { textAlign: 'right' },
  back: {
    flexShrink: 0,
    maxWidth: '40%',
    minHeight: 28,
    justifyContent: 'center',
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  backPressed: { opacity: 0.72 },
  // The body scrolls from edge to edge: a scroller cuts off the shadows and the focus of what it holds.
  body: { flexGrow: 0, flexShrink: 1, marginHorizontal: -space.md },
  bodyFill: { flex: 1, minHeight: 0, marginHorizontal: -space.md },
  bodyOwn: { flex: 1, minHeight: 0 },
  bodyContent: { gap: space.sm, paddingTop: space.xs, paddingHorizontal: space.md },
  footer: { flexShrink: 0, gap: space.sm },
  handleArea: { width: '100%', minHeight: 24, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 38, height: 4, borderRadius: radius.pill },
  handleGrip: { width: 44, height: 5 },
  grab: DRAGGED,
});
