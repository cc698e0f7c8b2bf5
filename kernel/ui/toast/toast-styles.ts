/*
 * Holds the measures and placement of the toast layer and of what a toast is drawn with, in one
 * sheet that the host reads as `styles`. A filled layer covers its whole parent and pushes the
 * toast to the lower edge, while `emptyLayer` has no size of its own and so covers nothing. Touch
 * handling is a separate pair of styles, added after either layer.
 */
import { StyleSheet } from 'react-native';
import { font, radius, space } from '@/kernel/ui/theme/tokens';

/**
 * Shared by `wrapper` and `body`, so that both stop growing at the same width.
 */
const WIDEST = 340;
/**
 * The glow reaches this far beyond each edge. Its corner radius grows by the same amount, which
 * keeps its curve parallel to that of the body.
 */
const GLOW = 6;

export const toastStyles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    elevation: 24,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: space.xl,
  },
  emptyLayer: { position: 'absolute' },
  // Here and not beside the view: a browser knows no "box-none", and only a sheet of styles can make it one.
  letsThrough: { pointerEvents: 'box-none' },
  clear: { pointerEvents: 'none' },
  wrapper: { maxWidth: WIDEST },
  glow: {
    position: 'absolute',
    top: -GLOW,
    bottom: -GLOW,
    start: -GLOW,
    end: -GLOW,
    borderWidth: 1,
    borderRadius: radius.lg + GLOW,
    pointerEvents: 'none',
  },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    maxWidth: WIDEST,
    minHeight: 46,
    paddingHorizontal: space.lg,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: radius.lg,
    boxShadow: '0px 4px 12px rgba(0,0,0,0.12)',
  },
  stacked: { flexDirection: 'column' },
  orb: {
    width: 26,
    height: 26,
    flexShrink: 0,
    borderWidth: 1,
    borderRadius: radius.pill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: {
    flexShrink: 1,
    maxWidth: '100%',
    minWidth: 0,
    fontSize: 14.5,
    fontWeight: '600',
    lineHeight: 20,
    textAlign: 'center',
  },
  action: {
    flexShrink: 0,
    maxWidth: '45%',
    paddingHorizontal: space.md,
    paddingVertical: 5,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  actionBelow: { maxWidth: '100%' },
  actionPressed: { opacity: 0.7 },
  actionLabel: { fontSize: font.caption, fontWeight: '800', textAlign: 'center' },
});
