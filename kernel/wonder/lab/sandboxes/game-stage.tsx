/*
 * Lays out a game from top to bottom: its art, its words, then its controls. Games hand in
 * finished strings and nodes, and the stage adds the colours of the skin and the motion of the
 * words. The words sit in a live region, apart from the controls. `GameProps` is the contract
 * between a game and the parent that owns the slices.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { useSwapMotion } from '@/kernel/ui/motion/entry-motion';
import { AppText } from '@/kernel/ui/text/app-text';
import type { WonderLabItem } from '@/kernel/wonder/lab/lab-items';
import type { LabSlice } from '@/kernel/wonder/lab/lab-spark';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

/** What every game is given. */
export interface GameProps {
  item: WonderLabItem;
  /** Missing until the first is drawn, and where the game has none. */
  slice?: LabSlice;
  /**
   * Returns nothing: the new slice comes back as the `slice` prop of a later render.
   */
  next: () => void;
}

interface GameStageProps {
  mark: string;
  art: ReactNode;
  /**
   * Left out or falsy, it takes no row at all.
   */
  kicker?: string;
  title: string;
  text: string;
  /** The controls of the game. */
  children: ReactNode;
}

export function GameStage({ mark, art, kicker, title, text, children }: GameStageProps) {
  const skin = useWonderSkin();
  // Only the title is handed over, so a kicker or text that changes under the same title is no
  // swap.
  const motion = useSwapMotion(title);
  return (
    <View style={[styles.stage, { backgroundColor: skin.inset, borderColor: skin.line }]}>
      {art}
      <LiveRegion>
        <Animated.View style={[styles.words, motion]}>
          {kicker ? (
            <AppText style={[styles.kicker, { color: tagInk(mark, skin.isDark) }]}>
              {kicker}
            </AppText>
          ) : null}
          <AppText style={[styles.title, { color: skin.text }]}>{title}</AppText>
          <AppText style={[styles.text, { color: skin.muted }]}>{text}</AppText>
        </Animated.View>
      </LiveRegion>
      <View style={styles.controls}>{children}</View>
    </View>
  );
}

/**
 * The 38 in `text` is two lines of 19. One line fills the same room, while a third makes it 57 and
 * pushes the controls down.
 */
const styles = StyleSheet.create({
  stage: { gap: 14, padding: 16, borderWidth: 1, borderRadius: wonderRadius.tile },
  words: { alignItems: 'center', gap: 4 },
  kicker: { fontSize: 12, fontWeight: '800', textAlign: 'center' },
  title: { fontSize: wonderType.sectionTitle, fontWeight: '800', textAlign: 'center' },
  // Two lines, always, or the controls move under the finger.
  text: { minHeight: 38, fontSize: wonderType.body, lineHeight: 19, textAlign: 'center' },
  controls: { flexDirection: 'row', gap: 8 },
});
