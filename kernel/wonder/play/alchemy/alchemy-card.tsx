/*
 * Shows one recipe and lets the user add modifiers to its prompt before copying it or taking it to
 * the studio. The chosen ids are the only state. From them and the item a spark is made on each
 * render, and the copy button, the prompt box and the studio link all read their prompt from that
 * spark, so what is seen is what is handed on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openCreateStudio } from '@/kernel/surfaces/links/create-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { PlayActions } from '@/kernel/wonder/play/play-actions';
import { PromptBox } from '@/kernel/wonder/play/prompt-box';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { type AlchemyFormula, alchemySpark } from './formulas';
import { MODIFIER_CHIPS, type ModifierId, toggleModifier } from './modifier-chips';

/** A recipe, and what the user puts into it. */
export function PromptAlchemyCard({ item }: { item: AlchemyFormula }) {
  const { alchemy } = useTexts(WONDER_PLAY_TEXTS);
  const { playSeeded } = useTexts(WONDER_TEXTS);
  const skin = useWonderSkin();
  // Ids in the order that `toggleModifier` returns. They belong to this mounted card: nothing is
  // stored, and a card that is mounted anew starts with none.
  const [chosen, setChosen] = useState<readonly ModifierId[]>([]);
  const { title, desc, tag, accent } = item;
  // Derived, not kept in state, so it cannot lag behind the chips. With none chosen it is still
  // built the same way, from an empty list.
  const spark = alchemySpark(item, chosen);
  // `ink` is for words on the card and knows whether the skin is dark; the plain `accent` serves
  // edges, fills and the actions' tint.
  const ink = tagInk(accent, skin.isDark);

  // The first chip changes three things at once: the pill shows "+1", the prompt box goes from 4
  // lines to 14, and it gets an edge in the accent. Taking the last chip away undoes all three.
  // The constants for this stand below the component, which works because they are read on render,
  // after the module has run.
  return (
    <View
      style={[
        styles.card,
        wonderCardShell(skin, wonderRadius.tile),
        { borderColor: colorAlpha(accent, 0.3) },
      ]}
    >
      <View style={styles.head}>
        <MarkPill label={tag} color={ink} />
        <CardButton
          flat
          icon="copy"
          label={alchemy.copy}
          onPress={() => void copyAndTell(spark.prompt, interpolate(alchemy.copied, { title }))}
        />
      </View>
      <View style={styles.texts}>
        <AppText style={[styles.title, { color: skin.text }]}>{title}</AppText>
        <AppText numberOfLines={2} style={[styles.desc, { color: skin.muted }]}>
          {desc}
        </AppText>
      </View>
      <View style={styles.texts}>
        <View style={styles.chipsHead}>
          <AppText style={[styles.label, { color: skin.muted }]}>{alchemy.chipsLabel}</AppText>
          {chosen.length > 0 && <MarkPill label={`+${chosen.length}`} color={ink} />}
        </View>
        <View style={styles.chips}>
          {MODIFIER_CHIPS.map(({ id }) => {
            const isOn = chosen.includes(id);
            // The press works from `now`, not from `chosen`, so two quick taps build on each
            // other. It passes the recipe's bare prompt, not the one with modifiers already in it.
            // The slop adds 3 above and 3 below, which fills the gap of 6 between rows, so the
            // touch areas of two rows meet without overlapping.
            return (
              <Touchable
                key={id}
                label={alchemy.chips[id]}
                selected={isOn}
                repeats
                feedback="selection"
                hitSlop={CHIP_SLOP}
                onPress={() => setChosen((now) => toggleModifier(item.prompt, now, id))}
                style={[
                  styles.chip,
                  isOn
                    ? { backgroundColor: colorAlpha(accent, 0.2), borderColor: accent }
                    : { backgroundColor: skin.float, borderColor: skin.line },
                ]}
              >
                <AppText
                  selectable={false}
                  style={[styles.chipLabel, { color: isOn ? ink : skin.muted }]}
                >
                  {alchemy.chips[id]}
                </AppText>
              </Touchable>
            );
          })}
        </View>
      </View>
      <PromptBox
        prompt={spark.prompt}
        lines={chosen.length > 0 ? ALL_LINES : 4}
        edge={chosen.length > 0 ? accent : undefined}
      />
      <PlayActions
        spark={spark}
        tint={accent}
        onCreate={() =>
          openCreateStudio(spark.category, spark.prompt, interpolate(playSeeded, { name: title }))
        }
      />
    </View>
  );
}

/** Once the user has added something, the whole prompt is shown, so that they can see it. */
const ALL_LINES = 14;

/** The rows of chips stand close. */
const CHIP_SLOP = { top: 3, bottom: 3, left: 0, right: 0 };

/**
 * The width is fixed, so long words wrap and the card grows in height only. `chipsHead` keeps at
 * least 22 of height even while its pill is missing.
 */
const styles = StyleSheet.create({
  card: { width: 280, gap: 12, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  texts: { gap: 4 },
  title: { fontSize: wonderType.sectionTitle, fontWeight: '800' },
  desc: { fontSize: wonderType.body, lineHeight: 18 },
  chipsHead: { minHeight: 22, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 12, fontWeight: '600' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  chipLabel: { fontSize: 12, fontWeight: '600' },
});
