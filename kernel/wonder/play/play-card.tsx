/*
 * Frames whatever is passed as children: a head with a title and a line of text, and the children
 * below it. It holds no state and handles no taps; the colors come from the skin on each render,
 * and a control in the head is the caller's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface PlayCardProps {
  title: string;
  sub: string;
  /** Beside the title. Where there is none, the line about the game takes that place. */
  action?: ReactNode;
  children: ReactNode;
}

/** Around a game. */
export function PlayCard({ title, sub, action, children }: PlayCardProps) {
  const skin = useWonderSkin();
  return (
    <View style={[styles.card, wonderCardShell(skin, wonderRadius.card)]}>
      <View style={styles.head}>
        <View style={[styles.titles, !action && styles.side]}>
          <Heading>
            <AppText style={[styles.title, { color: skin.text }]}>{title}</AppText>
          </Heading>
          <AppText style={[styles.sub, { color: skin.muted }]}>{sub}</AppText>
        </View>
        {action}
      </View>
      {children}
    </View>
  );
}

/**
 * In the head, `minWidth: 0` lets long titles shrink and wrap instead of pushing the action out.
 * `side` is laid over `titles`, so its row direction wins, and its `columnGap` of 12 replaces the
 * gap of 2 between the two texts.
 */
const styles = StyleSheet.create({
  card: { gap: 14, padding: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  // Below the title where the two are too long for one line.
  side: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  title: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  sub: { flexShrink: 1, fontSize: 12 },
});
