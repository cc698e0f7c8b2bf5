/*
 * Shows a rail of topics and, once one is picked, a foot whose button opens the create studio with
 * a prompt about it. The picked id is the only state held here: the look of the tags, the accent,
 * the hint and the button's topic all follow from it. Labels and prompt come from the texts in
 * use, and the list of tags adds just ids and colours.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { cyan, palette } from '@/kernel/ui/theme/palette';
import { CardButton } from './cards/card-button';
import { CARD_PRESSED, wonderCardShell } from './cards/card-shell';
import { formatTrendingTopicPrompt } from './play/templates';
import { wonderRadius, wonderType } from './sparks/look/tokens';
import { useWonderSkin } from './sparks/look/use-skin';

/**
 * Each id is a key into `radar.tags` and each colour a key into `palette`, so a new tag needs an
 * entry in both. The order here is the order on the rail.
 */
const TAGS = [
  ['t1', 'violet'],
  ['t2', 'cyan'],
  ['t3', 'mint'],
  ['t4', 'sky'],
  ['t5', 'mint'],
  ['t6', 'violet'],
] as const;

/**
 * Derived from the list, so a tag added there belongs to the type at once.
 */
type TagId = (typeof TAGS)[number][0];

/** Six topics, of which one becomes a picture. */
export function WonderTrendingRadar() {
  const texts = useTexts(WONDER_PLAY_TEXTS);
  const { radar } = texts;
  const skin = useWonderSkin();
  // Null means that nothing is picked, and then the foot isn't drawn.
  const [active, setActive] = useState<TagId | null>(null);
  // With "t3" active, the search finds its pair and the accent is the mint of the palette. The
  // fallback to violet only satisfies the lookup while nothing is active, since the button that
  // takes the accent is then absent.
  const accent = palette[TAGS.find(([id]) => id === active)?.[1] ?? 'violet'];

  function craft(label: string) {
    // The label goes in twice, once worked into the prompt and once by itself.
    openCreateStudio('visual', formatTrendingTopicPrompt(texts, label), label);
  }

  return (
    <View style={[styles.card, wonderCardShell(skin, wonderRadius.card)]}>
      <View style={styles.head}>
        <AppIcon name="bolt" size={13} color={cyan} />
        <Heading style={styles.titleBox}>
          <AppText numberOfLines={1} style={[styles.title, { color: skin.text }]}>
            {radar.title}
          </AppText>
        </Heading>
        <AppText numberOfLines={1} style={[styles.subtitle, { color: skin.muted }]}>
          {radar.subtitle}
        </AppText>
      </View>
      <AppHScroll compact gap={8} style={styles.rail} contentContainerStyle={styles.tags}>
        {TAGS.map(([id, color]) => {
          // A press on the active tag sets null and closes the foot again; a press on another
          // moves the choice there, so two are never active together.
          const isActive = id === active;
          const mark = palette[color];
          // Both looks set the same two properties and leave the border's width alone, so a tag
          // keeps its size when it is picked.
          const look = isActive
            ? { backgroundColor: colorAlpha(mark, 0.2), borderColor: mark }
            : { backgroundColor: skin.float, borderColor: skin.line };
          return (
            <Touchable
              key={id}
              label={radar.tags[id]}
              selected={isActive}
              onPress={() => setActive(isActive ? null : id)}
              style={[styles.tag, look]}
              pressedStyle={CARD_PRESSED}
            >
              <AppText
                selectable={false}
                style={[styles.label, { color: isActive ? tagInk(mark, skin.isDark) : skin.text }]}
              >
                {radar.tags[id]}
              </AppText>
            </Touchable>
          );
        })}
      </AppHScroll>
      {active && (
        <View style={[styles.foot, { borderColor: skin.line }]}>
          <AppText style={[styles.hint, { color: skin.muted }]}>
            {`${radar.tags[active]} · ${radar.ready}`}
          </AppText>
          <CardButton
            icon="wand"
            label={radar.craft}
            tint={accent}
            onPress={() => craft(radar.tags[active])}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The rail's margin of -16 cancels the card's padding of 16, and the tags' own padding of 16
 * brings the first one back in line with the head. Change the three together. The card's hidden
 * overflow clips tags that scroll past its edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 16, overflow: 'hidden' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titleBox: { flexShrink: 0 },
  title: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  subtitle: { flex: 1, minWidth: 0, fontSize: 12, textAlign: 'right' },
  // From edge to edge of the card.
  rail: { marginHorizontal: -16 },
  tags: { paddingHorizontal: 16, paddingBottom: 0 },
  tag: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  label: { fontSize: wonderType.body, fontWeight: '700' },
  foot: { gap: 10, paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth },
  hint: { fontSize: 12 },
});
