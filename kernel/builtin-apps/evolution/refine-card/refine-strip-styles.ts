import { StyleSheet } from 'react-native';
import { radius, space } from '@/kernel/ui/theme/tokens';

const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.xs,
  borderWidth: 1,
  borderRadius: radius.pill,
} as const;

/** One low row that scrolls sideways: the app, what can be done with it, and wishes ready to be sent. */
export const refineStripStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm, paddingVertical: space.xs },
  badge: { ...pill, paddingHorizontal: space.sm, paddingVertical: space.xs },
  statusDot: { width: 6, height: 6, borderRadius: radius.pill },
  refine: { ...pill, paddingHorizontal: space.md, paddingVertical: space.xs },
  prompt: { ...pill, paddingHorizontal: space.md, paddingVertical: space.xs },
  promptPressed: { opacity: 0.6 },
  action: { ...pill, height: 26, paddingHorizontal: space.sm },
});
