/*
 * Lays out one kept idea: its category and two icon buttons on top, then title, body and prompt,
 * and two wider buttons at the bottom. The card changes nothing itself. Each press goes to a
 * callback of the parent, which knows the list and the sheet around it. The texts come from two
 * tables, since the label for asking belongs to the general Wonder texts and the others to those
 * of the games.
 */
import { StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppText } from '@/kernel/ui/text/app-text';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { wonderCardShell } from '@/kernel/wonder/cards/card-shell';
import { MarkPill } from '@/kernel/wonder/cards/mark-pill';
import { getSparkCategoryMeta } from '@/kernel/wonder/sparks/category-look';
import { wonderRadius, wonderType } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { sparkToneColor } from '@/kernel/wonder/sparks/spark-tone';
import type { KeptSpark } from '@/kernel/wonder/sparks/wonder-spark';

interface SatchelCardProps {
  /**
   * The title also goes into the labels of the icon buttons. Without it, a screen reader would
   * read the same two words on every card of a list.
   */
  spark: KeptSpark;
  onCopy: () => void;
  /**
   * Called at once on press, without a question first; a way back is up to the parent.
   */
  onRelease: () => void;
  onAsk: () => void;
  onResume: () => void;
}

/** A kept idea with its whole prompt. */
export function SatchelCard({ spark, onCopy, onRelease, onAsk, onResume }: SatchelCardProps) {
  const { satchel } = useTexts(WONDER_PLAY_TEXTS);
  const { ask } = useTexts(WONDER_TEXTS);
  // Both the label and the tone come from the category. The spark's own `tone` is not used here,
  // so all cards of one category share a color.
  const { label, tone } = getSparkCategoryMeta(spark.category, useLocale());
  const skin = useWonderSkin();
  // One color serves two places: as it is for the tint of the last button, and through `tagInk`
  // for the pill, where it has to be readable as text.
  const color = sparkToneColor(tone, skin.isDark);
  return (
    <View style={[styles.card, wonderCardShell(skin, wonderRadius.tile)]}>
      <View style={styles.head}>
        <MarkPill label={label} color={tagInk(color, skin.isDark)} />
        <View style={styles.tools}>
          <AppIconButton
            name="copy"
            accessibilityLabel={`${satchel.copy}: ${spark.title}`}
            onPress={onCopy}
          />
          <AppIconButton
            name="close"
            accessibilityLabel={`${satchel.release}: ${spark.title}`}
            onPress={onRelease}
          />
        </View>
      </View>
      <AppText style={[styles.title, { color: skin.text }]}>{spark.title}</AppText>
      <AppText style={[styles.body, { color: skin.muted }]}>{spark.body}</AppText>
      <AppText style={[styles.prompt, { color: skin.text }]}>{spark.prompt}</AppText>
      <View style={styles.buttons}>
        <CardButton icon="chat" label={ask} onPress={onAsk} />
        <CardButton icon="wand" label={satchel.resume} tint={color} onPress={onResume} />
      </View>
    </View>
  );
}

/**
 * None of the texts has a limit of lines, so the card grows with its prompt.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  tools: { flexDirection: 'row', gap: 8 },
  title: { fontSize: wonderType.cardTitle, fontWeight: '800' },
  body: { fontSize: wonderType.body, lineHeight: 18 },
  prompt: { fontFamily: 'monospace', fontSize: 12, lineHeight: 18 },
  buttons: { flexDirection: 'row', gap: 8, marginTop: 4 },
});
