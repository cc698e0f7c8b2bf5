/*
 * Supplies the common head for cards without a large picture: emblem on one side, chips, title and
 * time in the middle, progress on the other side, and room for extra content below. The app,
 * article and audio heroes pass their title, marks and time straight through and add their own
 * emblem and children. The time line is also exported, so that cards with a picture can use it
 * under their title.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { WorkChips, type WorkMarks, WorkMeter } from './work-marks';

export interface HeroProps {
  title: string;
  marks: WorkMarks;
  /** When it was made, in words; empty for none. */
  timeText: string;
}

interface HeroFrameProps extends HeroProps {
  emblem: ReactNode;
  /**
   * The title is cut after this many lines; two when not given.
   */
  titleLines?: number;
  /** More words behind the time, such as the status. */
  state?: string | null;
  /** What this kind of work has below its head. */
  children?: ReactNode;
}

/** The head of a card without a large picture. */
export function HeroFrame({
  title,
  marks,
  timeText,
  emblem,
  titleLines = 2,
  state,
  children,
}: HeroFrameProps) {
  return (
    <View style={styles.hero}>
      <View style={styles.head}>
        {emblem}
        <View style={styles.words}>
          <WorkChips marks={marks} />
          <AppText numberOfLines={titleLines} style={styles.title}>
            {title}
          </AppText>
          <WorkStamp text={timeText} state={state} />
        </View>
        <WorkMeter marks={marks} />
      </View>
      {children}
    </View>
  );
}

/**
 * The time decides over the whole line: with an empty text nothing is drawn, and a state passed
 * with it is not shown either. A null or empty state leaves just the clock and the time.
 */
export function WorkStamp({ text, state }: { text: string; state?: string | null }) {
  const { textMuted } = useColors();
  if (text === '') return null;
  return (
    <View style={styles.stamp}>
      <View style={styles.time}>
        <AppIcon name="clock" size={10} color={textMuted} />
        <AppText tone="muted" numberOfLines={1} style={styles.small}>
          {text}
        </AppText>
      </View>
      {state ? (
        <AppText tone="accent" numberOfLines={1} style={styles.small}>
          {state}
        </AppText>
      ) : null}
    </View>
  );
}

/**
 * Width and height of the emblem. Each hero applies it to its own view, so the picture sizes kept
 * in those files depend on it.
 */
export const EMBLEM = 52;

/**
 * There is no padding at the bottom because what follows in the card brings its own at the top.
 */
const styles = StyleSheet.create({
  hero: { gap: space.md, padding: space.md, paddingBottom: 0 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.md },
  words: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontSize: 16, fontWeight: '700', letterSpacing: -0.2 },
  stamp: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  small: { flexShrink: 1, fontSize: 11 },
});
