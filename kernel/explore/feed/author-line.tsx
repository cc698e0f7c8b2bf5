/*
 * Draws the top line of a feed row: a round face with the author's initial, the name, and then the
 * tag and time as one muted text. Name and initial come together from getAuthorInfo, so they
 * match. The separator and the facts appear only if there is a fact to show.
 */
import { StyleSheet, View } from 'react-native';
import type { ChannelCard } from '@/kernel/explore/cards/channel-card';
import { exploreTagLabel } from '@/kernel/explore/explore-copy';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { getAuthorInfo } from './card-author';

interface AuthorLineProps {
  card: ChannelCard;
  /** When it was made, in words. */
  stamp: string;
}

export function AuthorLine({ card, stamp }: AuthorLineProps) {
  const { accent } = useColors();
  // The translated default author is passed in for cards that name nobody; its first letter then
  // becomes the initial.
  const { name, initial } = getAuthorInfo(card, useTexts(EXPLORE_TEXTS).row.defaultAuthor);
  // Empty parts are dropped before joining, so no separator is left hanging: a tag 'Music' with an
  // empty stamp gives just 'Music'.
  const facts = [exploreTagLabel(useLocale(), card.tag), stamp].filter(Boolean).join(' · ');
  return (
    <View style={styles.line}>
      <View style={[styles.face, { backgroundColor: colorAlpha(accent, 0.18) }]}>
        <AppText size="caption" tone="accent" style={styles.initial}>
          {initial}
        </AppText>
      </View>
      <AppText size="caption" numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      {facts !== '' && (
        <>
          {/* A text of its own: before Arabic words it would stand at their other end. */}
          <AppText size="caption" tone="muted">
            {'·'}
          </AppText>
          <AppText size="caption" tone="muted" numberOfLines={1} style={styles.facts}>
            {facts}
          </AppText>
        </>
      )}
    </View>
  );
}

/**
 * When the line is too narrow, the facts give way faster than the name. If both are equally wide
 * and 30 points are missing, the facts lose 20 and the name 10.
 */
const styles = StyleSheet.create({
  line: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: 6 },
  face: {
    width: 24,
    height: 24,
    marginEnd: space.xs - 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  initial: { fontWeight: '700' },
  name: { flexShrink: 1, fontWeight: '600' },
  facts: { flexShrink: 2, minWidth: 0 },
});
