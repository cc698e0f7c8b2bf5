import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import { useHomeReveal } from './home-motion';

interface HomeDeferredProps {
  ready: boolean;
  children: ReactNode;
}

/** Sections that come after the first frame, and rise into their place. */
export function HomeDeferred({ ready, children }: HomeDeferredProps) {
  const motion = useHomeReveal(ready ? 'ready' : 'hold');
  return ready ? <Animated.View style={[styles.column, motion]}>{children}</Animated.View> : null;
}

const styles = StyleSheet.create({ column: { gap: space.xl } });
