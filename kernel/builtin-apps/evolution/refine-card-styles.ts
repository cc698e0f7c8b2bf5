import { StyleSheet } from 'react-native';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** What the card that improves an app looks like, apart from its colours. */
export const refineCardStyles = StyleSheet.create({
  card: {
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  iconBox: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  names: { flex: 1, minWidth: 0, gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontWeight: '700' },
  ownerBadge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderRadius: radius.pill,
  },
  ownerDot: { width: 6, height: 6, borderRadius: radius.pill, backgroundColor: '#22C55E' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 32,
    paddingHorizontal: space.md,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  /** The row reaches to the edges of the card. So a chip is cut off there, which shows that one can scroll. */
  ideas: { marginHorizontal: -space.md },
  row: { gap: space.sm, paddingHorizontal: space.md, paddingBottom: 0 },
  preset: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  chip: {
    justifyContent: 'center',
    minHeight: 36,
    paddingHorizontal: space.md,
    paddingVertical: space.xs,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
  chosen: { fontWeight: '700' },
  execute: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  input: { minHeight: 52, paddingEnd: 84 },
  clear: { position: 'absolute', top: space.sm, end: space.sm },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: space.sm },
  /** Its words are long in some languages. */
  submit: { flexShrink: 1 },
  off: { opacity: 0.4 },
  pressed: { opacity: 0.65, transform: [{ scale: 0.98 }] },
});
