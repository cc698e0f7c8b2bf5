import { StyleSheet, View } from 'react-native';
import { AppText, type TextTone } from '@/kernel/ui/text/app-text';

interface RowWordsProps {
  label: string;
  hint?: string | null;
  /** Of the label, where it has a colour of its own. */
  ink?: string;
  hintTone?: TextTone;
}

/** The words of a row that is pressed as a whole. They take the width that is left. */
export function RowWords({ label, hint, ink, hintTone = 'muted' }: RowWordsProps) {
  return (
    <View style={styles.words}>
      <AppText
        selectable={false}
        android_hyphenationFrequency="normal"
        style={[styles.label, ink !== undefined && { color: ink }]}
      >
        {label}
      </AppText>
      {hint ? (
        <AppText size="caption" tone={hintTone} selectable={false}>
          {hint}
        </AppText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1, minWidth: 0, gap: 2 },
  label: { fontWeight: '700' },
});
