import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNoteCreatedAt } from '@/kernel/i18n/note-stamp';
import { PressArea } from '@/kernel/ui/buttons/press-area';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark, useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { feedCardClass, isFeedCardBusy } from './feed-card-class';
import { FeedTag } from './feed-tag';
import { BusyThumbnail, FeedThumbnail } from './feed-thumbnail';

interface AppFeedCardProps {
  title: string;
  body?: string | null;
  tag?: string | null;
  tagColor?: string;
  cover?: string | null;
  /** What the item is ("music", "coding" …); the tag tells where this is missing. */
  kind?: string | null;
  /** "running" and "queued" show the progress in place of the picture. */
  status?: string | null;
  /** From 0 to 1. */
  progress?: number | null;
  /** Audio that can be played. */
  play?: boolean;
  createdAt?: number | string | null;
  /** The card's place in its list: the first cards get their pictures first. */
  index?: number;
  /** Buttons at the end of the card, outside of what opens it. */
  actions?: ReactNode;
  /** Beside the tag, where the words of the buttons would take the room of the text. */
  actionsOnTop?: boolean;
  onPress?: () => void;
}

export function AppFeedCard({
  title,
  body,
  tag,
  tagColor,
  cover,
  kind,
  status,
  progress,
  play = false,
  createdAt,
  index = 0,
  actions,
  actionsOnTop = false,
  onPress,
}: AppFeedCardProps) {
  const look = cardLook(useColors(), useIsDark());
  const tagText = tag?.trim();
  const isLarge = useLargeText();
  return (
    <PressArea
      label={title}
      onPress={onPress}
      actions={actions}
      actionsBelow={isLarge && !actionsOnTop}
      actionsStyle={actionsOnTop && styles.onTop}
      style={[styles.card, look]}
    >
      {isFeedCardBusy(status, progress) ? (
        <BusyThumbnail progress={progress ?? BARELY_BEGUN} />
      ) : (
        <FeedThumbnail
          feedClass={feedCardClass({ kind, tag: tagText, play })}
          cover={cover?.trim()}
          play={play}
          index={index}
        />
      )}
      <View style={styles.texts}>
        {tagText ? (
          <FeedTag text={tagText} color={tagColor} style={actionsOnTop && styles.beside} />
        ) : null}
        <AppText
          size="heading"
          numberOfLines={2}
          android_hyphenationFrequency="normal"
          style={styles.title}
        >
          {title}
        </AppText>
        <Stamp text={formatNoteCreatedAt(createdAt)} />
        <AppText size="caption" tone="muted" numberOfLines={2}>
          {body}
        </AppText>
      </View>
    </PressArea>
  );
}

function Stamp({ text }: { text: string }) {
  const { textMuted } = useColors();
  if (text === '') return null;
  return (
    <View style={styles.stamp}>
      <AppIcon name="clock" size={10} color={textMuted} />
      <AppText tone="muted" numberOfLines={1} style={styles.stampText}>
        {text}
      </AppText>
    </View>
  );
}

const BARELY_BEGUN = 0.15;

const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: radius.md },
  onTop: { position: 'absolute', top: space.sm, end: space.sm, flexDirection: 'row' },
  beside: { maxWidth: '42%', marginBottom: space.xs },
  texts: { flex: 1, minWidth: 0, gap: space.xs },
  title: { fontWeight: '600' },
  stamp: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stampText: { flexShrink: 1, fontSize: 11, fontWeight: '500' },
});
