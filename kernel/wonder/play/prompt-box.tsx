import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface PromptBoxProps {
  prompt: string;
  lines: number;
  /** Keeps room for all lines: nothing moves while one prompt follows the other. */
  steady?: boolean;
  /** The color of the edge, set when the user has changed the prompt. */
  edge?: string;
}

/** What the studio would begin with. */
export function PromptBox({ prompt, lines, steady = false, edge }: PromptBoxProps) {
  const { inset, text } = useWonderSkin();
  const borderColor = edge ? colorAlpha(edge, 0.5) : 'transparent';
  return (
    <View style={[styles.box, { backgroundColor: inset, borderColor }]}>
      <AppText
        numberOfLines={lines}
        style={[styles.prompt, steady && { minHeight: lines * LINE }, { color: text }]}
      >
        {prompt}
      </AppText>
    </View>
  );
}

const LINE = 18;

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12, paddingVertical: 10, borderWidth: 1, borderRadius: 12 },
  prompt: { fontFamily: 'monospace', fontSize: 12, lineHeight: LINE },
});
