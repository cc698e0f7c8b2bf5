/*
 * Shows family members as a column of cards joined by short lines, and lets the user append one
 * more generation. The list starts from sample data and lives in component state alone, so it goes
 * back to the samples when the screen is mounted again. Each addition updates the list and then
 * sends the same record to the run as a family.add event.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getInitialFamilyMembers } from '@/kernel/builtin-apps/sample-data';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import type { OnSandboxEvent } from './sandbox-event';

/** A family's generations, the oldest first. */
export function FamilyTreeSandbox({ onEvent }: { onEvent: OnSandboxEvent }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const locale = useLocale();
  const { accent } = useColors();
  // The function form builds the samples on the first render only. A later change of language
  // leaves the cards already in the list as they are.
  const [members, setMembers] = useState(() => getInitialFamilyMembers(locale));

  function add() {
    // The new member's place in the list, counted from one: with three members the next is
    // generation 4.
    const count = String(members.length + 1);
    // The texts are filled in now and stored, so they keep the language of the moment they were
    // added. The id also serves as the card's key in the list.
    const member = {
      id: String(Date.now()),
      gen: interpolate(texts.generationNth, { count }),
      name: texts.descendantLabel,
      desc: texts.nextGenDesc,
    };
    // A new array, since React would see no change if the old one were pushed to. The newest goes
    // last because the list runs from the oldest down.
    setMembers([...members, member]);
    onEvent('family.add', member);
  }

  // The joining line is drawn above each card but the first, so three cards have two lines and
  // nothing hangs below the last.
  return (
    <AppScroll contentContainerStyle={styles.column}>
      <AppCard style={styles.card}>
        <AppText size="heading" style={styles.bold}>
          {texts.familyTreeTitle}
        </AppText>
        <AppText size="caption" tone="muted">
          {texts.familyTreeSub}
        </AppText>
      </AppCard>
      <View>
        {members.map(({ id, gen, name, desc }, index) => (
          <View key={id}>
            {index > 0 && <View style={[styles.link, { backgroundColor: accent }]} />}
            <AppCard style={[styles.card, { borderColor: colorAlpha(accent, 0.4) }]}>
              <View style={styles.head}>
                <AppText size="caption" tone="accent" style={[styles.bold, styles.generation]}>
                  {gen}
                </AppText>
                <AppText style={styles.bold}>{name}</AppText>
              </View>
              <AppText size="caption" tone="muted">
                {desc}
              </AppText>
            </AppCard>
          </View>
        ))}
      </View>
      <AppButton variant="ghost" feedback="light" label={texts.recordNewGenBtn} onPress={add} />
    </AppScroll>
  );
}

/**
 * The joining line is a plain view, 2 wide and 18 high. Its height is also the gap between two
 * cards, as their container sets none.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg, padding: space.lg },
  card: { gap: space.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  generation: { flex: 1 },
  link: { alignSelf: 'center', width: 2, height: 18 },
  bold: { fontWeight: '700' },
});
