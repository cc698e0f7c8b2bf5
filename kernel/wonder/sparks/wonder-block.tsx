/*
 * Draws a section with a heading row above a body, where the row can carry a badge, a subtitle and
 * two links. The block settles on one badge text from its optional inputs and takes its colours
 * from the skin. Both links go through one small component, which differs for them only in icon
 * side, colour and how it treats quick taps. What a press does comes entirely from the callbacks
 * that the caller passes in.
 */
import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { AppText } from '@/kernel/ui/text/app-text';
import { wonderRadius, wonderRhythm, wonderType } from './look/tokens';
import { useWonderSkin } from './look/use-skin';

interface WonderBlockProps {
  title: string;
  subtitle?: string;
  /**
   * Zero, the default, hides the badge, and so does a negative count.
   */
  count?: number;
  /** In place of the count. */
  tally?: string;
  /**
   * Each link needs both its label and its callback; with only one of the two, no link is drawn.
   */
  actionLabel?: string;
  onAction?: () => void;
  backLabel?: string;
  onBack?: () => void;
  /** It rises into view again whenever this changes. */
  revealToken?: string;
  delay?: number;
  children?: ReactNode;
}

/** A section of the playful surfaces. */
export function WonderBlock({
  title,
  subtitle,
  count = 0,
  tally,
  actionLabel,
  onAction,
  backLabel,
  onBack,
  revealToken = title,
  delay = 0,
  children,
}: WonderBlockProps) {
  const { text, muted, accent, isDark, float, line } = useWonderSkin();
  // The token falls back to the title, so a block without one of its own rises again when its
  // title changes.
  const motion = useRevealMotion(revealToken, delay);
  const ink = tagInk(accent, isDark);
  // Its parts stand after the base styles in the arrays below, so whatever they set wins over the
  // plain row.
  const stack = useStacking();
  // A non-empty tally wins over the count. With tally "3/6" and count 3 the badge reads "3/6",
  // with count 3 alone it reads "3", and with count 0 alone it is empty and not drawn.
  const badge = tally || (count > 0 ? String(count) : '');
  return (
    <Animated.View style={[styles.block, motion]}>
      <View style={[styles.head, stack.row]}>
        <View style={[styles.titles, stack.first]}>
          <View style={styles.line}>
            <Heading style={styles.shrink}>
              <AppText numberOfLines={1} style={[styles.title, { color: text }]}>
                {title}
              </AppText>
            </Heading>
            {badge !== '' && (
              <View
                accessible
                accessibilityRole="text"
                accessibilityLabel={`${title} ${badge}`}
                style={[styles.badge, { backgroundColor: float, borderColor: line }]}
              >
                <AppText style={[styles.count, { color: ink }]}>{badge}</AppText>
              </View>
            )}
          </View>
          {subtitle ? (
            <AppText numberOfLines={2} style={[styles.subtitle, { color: muted }]}>
              {subtitle}
            </AppText>
          ) : null}
        </View>
        {backLabel && onBack && (
          <BlockLink
            repeats
            label={backLabel}
            before="chevronLeft"
            color={muted}
            onPress={onBack}
          />
        )}
        {actionLabel && onAction && (
          <BlockLink
            label={actionLabel}
            after="chevronRight"
            color={ink}
            repeats={backLabel !== undefined}
            onPress={onAction}
          />
        )}
      </View>
      <View style={styles.body}>{children}</View>
    </Animated.View>
  );
}

interface BlockLinkProps {
  label: string;
  color: string;
  before?: AppIconName;
  after?: AppIconName;
  /** For steps: each of two quick taps counts. */
  repeats?: boolean;
  onPress: () => void;
}

/**
 * The back link always repeats. The forward one does so only when a back label is given, as the
 * two then serve as a pair of steps.
 */
function BlockLink({ label, color, before, after, repeats, onPress }: BlockLinkProps) {
  return (
    <Touchable label={label} repeats={repeats} onPress={onPress} style={styles.link}>
      {before && <AppIcon name={before} weight="line" size={9} color={color} />}
      <AppText selectable={false} style={[styles.linkText, { color }]}>
        {label}
      </AppText>
      {after && <AppIcon name={after} weight="line" size={9} color={color} />}
    </Touchable>
  );
}

/**
 * `minWidth: 0` lets the titles become narrower than their text, while `link` never shrinks, so a
 * long title is cut before a link loses room. Inside the line, `shrink` makes the heading give way
 * to the badge.
 */
const styles = StyleSheet.create({
  block: { gap: wonderRhythm.stack },
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: wonderRhythm.stack },
  titles: { flex: 1, minWidth: 0, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: wonderRhythm.tight },
  shrink: { flexShrink: 1 },
  title: { fontSize: wonderType.sectionTitle, fontWeight: '800' },
  // Begins where the title does, in languages written from the right too.
  subtitle: { alignSelf: 'flex-start', fontSize: wonderType.caption },
  badge: {
    minWidth: 22,
    alignItems: 'center',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: wonderRadius.pill,
  },
  count: { fontSize: wonderType.kicker, fontWeight: '800', fontVariant: ['tabular-nums'] },
  link: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: 12, fontWeight: '700' },
  body: { gap: wonderRhythm.tight },
});
