/*
 * Shows a strip of tabs and, below it, the one game whose tab is chosen. A single table drives
 * both: it gives the tabs their ids, icons and colors, and it holds the component that is
 * rendered. The only state here is the chosen id; a press on a tab sets it, and the next render
 * looks up the game and repaints the tabs.
 */
import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { OptionTabs } from '@/kernel/ui/controls/option-tabs';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppHScroll } from '@/kernel/ui/layout/app-h-scroll';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { cyan, sky, violet } from '@/kernel/ui/theme/palette';
import { space } from '@/kernel/ui/theme/tokens';
import { wonderRadius, wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { WonderPromptAlchemy } from './alchemy/prompt-alchemy';
import { WonderCapsuleGacha } from './capsule-gacha';
import { WonderIdeaCollider } from './collider/idea-collider';
import { WonderMindClash } from './mind-clash';

interface Generator {
  /**
   * The id is also the key under which the play texts hold the name of the tab, so a new id needs
   * an entry there with a `tab`.
   */
  id: 'gacha' | 'collider' | 'alchemy' | 'clash';
  icon: AppIconName;
  /** The color of the tab. By default it is the screen's own. */
  color?: string;
  /**
   * Rendered without props, so a game has to get all it needs by itself.
   */
  View: ComponentType;
}

/**
 * The order here is the order of the tabs, and the first entry is the one the screen opens with.
 * The tuple type demands at least one entry, which is why `GENERATORS[0]` can serve as a default
 * without a check.
 */
const GENERATORS: readonly [Generator, ...Generator[]] = [
  { id: 'gacha', icon: 'spark', View: WonderCapsuleGacha },
  { id: 'collider', icon: 'layers', color: cyan, View: WonderIdeaCollider },
  { id: 'alchemy', icon: 'wand', color: sky, View: WonderPromptAlchemy },
  { id: 'clash', icon: 'bolt', color: violet, View: WonderMindClash },
];

/** Four games that lead to an idea. Leaving one resets it. */
export function WonderPlayGenerators() {
  const texts = useTexts(WONDER_PLAY_TEXTS);
  const { segPlay } = useTexts(WONDER_TEXTS);
  const { accent, glass, line, text, muted, isDark } = useWonderSkin();
  const [chosen, setChosen] = useState<Generator['id']>(GENERATORS[0].id);
  // Each entry has a component of its own, so another choice changes the element type below the
  // strip. React then unmounts the old game, and its local state goes with it.
  const generator = GENERATORS.find(({ id }) => id === chosen) ?? GENERATORS[0];
  const colorOf = (id: string) => GENERATORS.find((other) => other.id === id)?.color ?? accent;
  return (
    <View style={styles.generators}>
      <AppHScroll
        compact
        gap={wonderRhythm.tight}
        style={styles.strip}
        contentContainerStyle={styles.track}
      >
        <View {...a11yTabList(segPlay)} style={styles.tabs}>
          <OptionTabs
            options={GENERATORS.map(({ id, icon }) => ({ id, icon, label: texts[id].tab }))}
            value={chosen}
            onChange={setChosen}
            oneLine
            look={(selected, id) => {
              // With the collider chosen, its tile is filled with cyan at 0.22 and the other three
              // take the plain glass look. The gacha has no color in the table, so it gets the
              // skin's accent once chosen.
              const color = colorOf(id);
              return {
                tile: [
                  styles.tab,
                  selected
                    ? {
                        backgroundColor: colorAlpha(color, 0.22),
                        borderColor: tagInk(color, isDark),
                      }
                    : { backgroundColor: glass, borderColor: line },
                ],
                ink: selected ? text : muted,
                words: selected ? styles.chosen : styles.other,
              };
            }}
          />
        </View>
      </AppHScroll>
      <generator.View />
    </View>
  );
}

/**
 * The strip's negative margin and the track's padding are both `space.lg`. They have to change
 * together, or the first tab no longer lines up with the content below.
 */
const styles = StyleSheet.create({
  generators: { gap: wonderRhythm.tight },
  // To the edges of the screen, whose content is padded.
  strip: { marginHorizontal: -space.lg },
  track: { paddingHorizontal: space.lg },
  tabs: { flexDirection: 'row', gap: wonderRhythm.tight },
  tab: { minHeight: 40, paddingHorizontal: 14, borderWidth: 1, borderRadius: wonderRadius.pill },
  chosen: { fontWeight: '700' },
  other: { fontWeight: '600' },
});
