/*
 * Lays out one message of a conversation: a row with the speaker's mark, and a column with the
 * bubble and its caption. The alignment is first turned into a side, and the side's name then
 * picks the styles of row, column and bubble alike. The content is built once and put into either
 * a pressable or a plain view. Colours and spacing come from the theme around it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { KitText } from './text';

interface AppChatBubbleProps {
  /** "end" is the user's side, the middle nobody's. */
  align?: 'start' | 'end' | 'center';
  size?: 'compact';
  focused?: boolean;
  /** Who speaks. */
  mark?: ReactNode;
  /** Under the bubble. */
  stamp?: string;
  modelBadge?: string;
  /** Inside, under the content. */
  footer?: ReactNode;
  /**
   * Decides what the bubble is: with it a touchable without feedback or added hit area, without it
   * a plain view in the same styles.
   */
  onPress?: () => void;
  /** What a screen reader says for the bubble that can be pressed; one without it is a button. */
  pressLabel?: string;
  /** It shows more words than that, and they are read. */
  worded?: boolean;
  children?: ReactNode;
}

export function AppChatBubble({
  align = 'start',
  size,
  focused = false,
  mark,
  stamp,
  modelBadge,
  footer,
  onPress,
  pressLabel,
  worded,
  children,
}: AppChatBubbleProps) {
  const styles = stylesOf(useAssistantTheme());
  const side = SIDES[align];
  // Later styles win, so the order counts. The side replaces the shared padding and corners,
  // compact tightens whatever padding came out, and focus comes last so that its accent border
  // covers the side's own.
  const body = [
    styles.body,
    styles[side],
    size === 'compact' && styles.compact,
    focused && styles.focused,
  ];
  // Only null and undefined mean no footer; any other value gets the view around it.
  const content = (
    <>
      {children}
      {footer != null && <View style={styles.footer}>{footer}</View>}
    </>
  );
  // The mark stands before a reply and after the user's bubble, and a system line shows none even
  // if one is passed. The caption row appears when the stamp or the badge has text, so an empty
  // string counts as absent.
  return (
    <View style={[styles.row, styles[`${side}Row`]]}>
      {side === 'reply' && mark}
      <View style={[styles.column, styles[`${side}Column`]]}>
        {onPress ? (
          <Touchable
            role={pressLabel === undefined ? 'button' : 'group'}
            label={pressLabel ?? ''}
            worded={worded}
            feedback="none"
            hitSlop={0}
            onPress={onPress}
            onLongPress={selectText}
            style={body}
          >
            {content}
          </Touchable>
        ) : (
          <View style={body}>{content}</View>
        )}
        {(stamp || modelBadge) && (
          <View style={[styles.caption, side === 'reply' && styles.replyCaption]}>
            {stamp ? (
              <KitText size="caption" tone="muted">
                {stamp}
              </KitText>
            ) : null}
            {modelBadge ? (
              <View style={styles.badge}>
                <KitText size="caption" tone="accent" style={styles.bold}>
                  {modelBadge}
                </KitText>
              </View>
            ) : null}
          </View>
        )}
      </View>
      {side === 'user' && mark != null && <View style={styles.userMark}>{mark}</View>}
    </View>
  );
}

/**
 * Does nothing: the phone itself selects the text on a long press. But with this handler, a long press no longer counts
 * as a press.
 */
function selectText() {}

/**
 * Each value is also the stem of style names: "end" gives user, userRow and userColumn. A new side
 * needs all three, and `as const` lets the compiler check the composed names.
 */
const SIDES = { start: 'reply', end: 'user', center: 'system' } as const;

/**
 * The radius of the one tight corner, at the top on the speaker's side. System lines have none.
 */
const TAIL = 4;

/**
 * The user's bubble takes the fill tone and not the plain accent, because words in the text colour
 * stand on it. Corners and margins are named by start and end, so they follow the writing
 * direction.
 */
const stylesOf = assistantStyles(({ colors, radius, space }, { fill }) => ({
  row: { flexDirection: 'row', gap: space.sm },
  replyRow: { alignItems: 'flex-start' },
  userRow: { width: '100%', justifyContent: 'flex-end' },
  systemRow: { justifyContent: 'center' },
  column: { flexShrink: 1, gap: 4 },
  replyColumn: { flexGrow: 1, maxWidth: '88%' },
  userColumn: { maxWidth: '78%', alignItems: 'flex-end' },
  systemColumn: { maxWidth: '92%', alignItems: 'center' },
  body: {
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  reply: {
    borderWidth: 1,
    borderColor: colors.border,
    borderTopStartRadius: TAIL,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.9),
  },
  user: { borderTopEndRadius: TAIL, backgroundColor: colorAlpha(fill, 0.88) },
  system: {
    paddingVertical: space.xs,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.7),
  },
  compact: { paddingHorizontal: space.sm, paddingVertical: 6 },
  focused: { borderWidth: 1, borderColor: colors.accent },
  footer: { gap: space.xs },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  replyCaption: { marginStart: 4 },
  badge: {
    paddingHorizontal: 6,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.accent, 0.16),
  },
  bold: { fontWeight: '700' },
  userMark: { flexShrink: 0 },
}));
