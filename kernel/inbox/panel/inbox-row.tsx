/*
 * Draws one message of the inbox as a pressable card and leaves it to the caller what counts as
 * unread and what a press does. The category picks icon, tint and label, and the destination picks
 * the words that say where a press leads. Title and body lose their job tags before they are
 * shown.
 */
import { StyleSheet, View } from 'react-native';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { INBOX_TEXTS } from '@/kernel/i18n/english/inbox';
import { useTexts } from '@/kernel/i18n/use-texts';
import { inboxDestination } from '@/kernel/inbox/destination';
import { withoutJobTags } from '@/kernel/inbox/job-tags';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { rose } from '@/kernel/ui/theme/palette';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CATEGORY_LOOKS } from './category-look';
import { categoryLabel } from './head-texts';
import { inboxGoLabel, inboxRowReading } from './row-reading';

interface InboxRowProps {
  item: InboxItem;
  /**
   * The item's own read flag doesn't settle this: a mark kept on this device makes a message read
   * as well.
   */
  unread: boolean;
  /** When it came, in words. */
  stamp: string;
  /**
   * The row marks nothing as read itself. It changes its look only when the caller hands in a new
   * value for unread.
   */
  onOpen: (item: InboxItem) => void;
  /**
   * Marks the message as unread. Absent for messages that the server itself has marked as read, since that can't be
   * undone here.
   */
  onUnread?: (item: InboxItem) => void;
}

export function InboxRow({ item, unread, stamp, onOpen, onUnread }: InboxRowProps) {
  const texts = useTexts(INBOX_TEXTS);
  const colors = useColors();
  const isDark = useIsDark();
  const stack = useStacking();
  // Serves as the fallback tint, the border of an unread card and the colour of the chevron, so
  // these three follow the theme together.
  const accent = accentInk(colors, isDark);
  // The default fills in only where a look has no tint, as with system; agent and interaction keep
  // mint and violet in any theme.
  const { icon, tint = accent } = CATEGORY_LOOKS[item.category];
  const category = categoryLabel(item.category, texts);
  // Used for both the spoken label and the visible title: "[job:abc123] Ready" becomes "Ready" in
  // both.
  const title = withoutJobTags(item.title);
  // Null for the destination "preview"; then neither the words nor the chevron at the end of the
  // card are drawn.
  const go = inboxGoLabel(texts, inboxDestination(item));
  // The spoken label skips parts that are false, null or empty, so a read message that leads
  // nowhere is announced by category, title and stamp. The body is not part of it.
  return (
    <PressArea
      label={inboxRowReading([unread && texts.unread, category, title, stamp, go])}
      onPress={() => onOpen(item)}
      selected={unread}
      actions={
        onUnread && (
          <AppIconButton
            name="undo"
            accessibilityLabel={texts.markUnread}
            onPress={() => onUnread(item)}
          />
        )
      }
      style={[
        styles.card,
        cardLook(colors, isDark),
        unread && { borderColor: colorAlpha(accent, 0.28) },
      ]}
      areaStyle={styles.area}
    >
      <IconDisc icon={icon} tint={tint} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <AppText numberOfLines={1} tone={unread ? 'primary' : 'muted'} style={styles.title}>
            {title}
          </AppText>
          {unread && (
            // The row is named by what it shows, this dot too.
            <View accessibilityRole="image" accessibilityLabel={texts.unread} style={styles.dot} />
          )}
        </View>
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {withoutJobTags(item.body)}
        </AppText>
        <View style={[styles.line, stack.row]}>
          <AppText size="caption" tone="muted" numberOfLines={2} style={[styles.meta, stack.first]}>
            {[category, stamp].filter(Boolean).join(' · ')}
          </AppText>
          {go && (
            <AppText size="caption" tone="accent" numberOfLines={1} style={styles.go}>
              {go}
            </AppText>
          )}
          {go && <AppIcon name="chevronRight" weight="line" size={10} color={accent} />}
        </View>
      </View>
    </PressArea>
  );
}

/**
 * The title may shrink but doesn't grow, so the dot stands right behind a short title and keeps
 * its room beside a long one.
 */
const styles = StyleSheet.create({
  card: { paddingEnd: space.sm, borderRadius: radius.md },
  area: { alignItems: 'flex-start', gap: space.md, padding: space.md },
  texts: { flex: 1, minWidth: 0, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flexShrink: 1, fontWeight: '700' },
  dot: { width: 8, height: 8, borderRadius: radius.pill, backgroundColor: rose },
  meta: { flex: 1, minWidth: 0 },
  go: { flexShrink: 0, fontWeight: '700' },
});
