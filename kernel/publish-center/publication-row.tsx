/*
 * Draws one publication as a card: a pressable area with picture, title and status line, and below
 * it a wrapping row of small verbs. It keeps no state and decides nothing itself; the caller
 * supplies the wording, the actions and the two flags. Here busy blocks every press in the card,
 * while held marks the one row that is being worked on, by passing it to the card area and fading
 * the verbs.
 */
import { StyleSheet, View } from 'react-native';
import type { Publication } from '@/kernel/bff/publications/publication';
import { WorkThumb } from '@/kernel/creation/works/work-thumb';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

export interface PublicationVerb {
  /**
   * Serves as the React key in the verb list, so it has to be unique within a row.
   */
  key: string;
  label: string;
  /**
   * Only swaps the muted ink of the label for the danger ink. The press itself is the same, so any
   * question to the user first has to come from onPress.
   */
  danger?: boolean;
  onPress: () => void;
}

interface PublishCenterRowProps {
  publication: Publication;
  /** How it stands, in words. */
  line: string;
  /** What a press on it does, in words. */
  openLabel: string;
  /**
   * Runs on a press anywhere on the picture or the texts, but not on the verbs, which lie outside
   * that area.
   */
  onOpen: () => void;
  verbs: readonly PublicationVerb[];
  /** Something is being done with this one. */
  held: boolean;
  /** True while an action on any publication is running. */
  busy: boolean;
}

/** Something that one has published. */
export function PublishCenterRow({
  publication,
  line,
  openLabel,
  onOpen,
  verbs,
  held,
  busy,
}: PublishCenterRowProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const { title, kind, coverUrl } = publication;
  return (
    <View style={[styles.card, cardLook(colors, isDark)]}>
      <CardPress
        label={`${title}, ${openLabel}`}
        busy={held}
        disabled={busy}
        onPress={onOpen}
        style={styles.area}
      >
        <WorkThumb kind={kind} cover={coverUrl} />
        <View style={styles.texts}>
          <AppText numberOfLines={2} style={styles.title}>
            {title}
          </AppText>
          <AppText size="caption" tone="muted">
            {line}
          </AppText>
        </View>
      </CardPress>
      <View style={[styles.verbs, held && styles.off]}>
        {verbs.map(({ key, label, danger, onPress }) => (
          <Touchable key={key} label={label} disabled={busy} onPress={onPress} feedback="light">
            <AppText
              size="caption"
              tone="muted"
              selectable={false}
              style={[styles.verb, danger && { color: dangerInk(colors, isDark) }]}
            >
              {label}
            </AppText>
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * The start padding of the verbs adds up the padding and the gap of the area around a fixed 40, so
 * a change to either of them in area has to be made in verbs as well.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.md },
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    padding: space.md,
    paddingBottom: space.xs,
  },
  // Beside the picture, in whichever direction each line runs.
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: 2 },
  title: { fontWeight: '700' },
  verbs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space.lg,
    // In line with the title.
    paddingStart: space.md + 40 + space.md,
    paddingEnd: space.md,
    paddingBottom: space.xs,
  },
  verb: { paddingVertical: space.sm, fontWeight: '600' },
  off: { opacity: 0.55 },
});
