import { StyleSheet, View } from 'react-native';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { CardButton } from '@/kernel/wonder/cards/card-button';
import { useWonderSatchel } from '@/kernel/wonder/sparks/use-satchel';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import { formatSatchelKeepToast } from './templates';

interface PlayActionsProps {
  /** What the game has come to. Its id tells it from all others, so that the satchel knows whether it has it. */
  spark: WonderSpark;
  tint: string;
  onAsk?: () => void;
  onCreate: () => void;
}

/** The three ways in which every game ends. */
export function PlayActions({ spark, tint, onAsk, onCreate }: PlayActionsProps) {
  const texts = useTexts(WONDER_PLAY_TEXTS);
  const { actions } = texts;
  const { isKept, toggle } = useWonderSatchel();
  const kept = isKept(spark.id);
  return (
    <View style={styles.actions}>
      {onAsk && <CardButton icon="chat" label={actions.ask} onPress={onAsk} />}
      <CardButton
        icon={kept ? 'check' : 'star'}
        label={kept ? actions.kept : actions.keep}
        selected={kept}
        onPress={() => toggle(spark, formatSatchelKeepToast(texts, spark.title))}
      />
      <CardButton icon="wand" label={actions.create} tint={tint} onPress={onCreate} />
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: 8 },
});
