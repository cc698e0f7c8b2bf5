/*
 * Lists the recovery strategies with their bandit figures: rewards, pulls, estimated value and UCB
 * score. The numbers come ready from the statistics; here they are only rounded and put into
 * words. Rows follow the key order of the record, not the score.
 */
import { StyleSheet, View } from 'react-native';
import type { BanditStats } from '@/kernel/bff/orch/evolution';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { TitledPart } from './titled-part';

/** Which ways out of a failed step have worked so far. */
export function StrategyList({ stats }: { stats: BanditStats }) {
  const { banditTitle, banditSubtitle, banditArm } = useTexts(LAB_TEXTS).trace;
  const { surface } = useTexts();
  const { banditStats, totalTrials, isSample } = stats;
  // Sample figures are marked in front of the subtitle, so they aren't taken for measured ones.
  const origin = isSample ? `${surface.samplePreview} · ` : '';
  // The estimated value shows twice: 0.756 reads as 76 in the sentence on the left and as μ=0.76
  // on the right.
  return (
    <TitledPart icon="bolt" title={banditTitle} subtitle={origin + banditSubtitle(totalTrials)}>
      {Object.entries(banditStats).map(([strategy, arm]) => (
        <View key={strategy} style={styles.line}>
          <View style={styles.words}>
            <AppText numberOfLines={1}>{strategy}</AppText>
            <AppText size="caption" tone="muted">
              {banditArm(arm.rewards.toFixed(1), arm.pulls, (arm.estimatedValue * 100).toFixed(0))}
            </AppText>
          </View>
          <View style={styles.figures}>
            <AppBadge label={`UCB: ${arm.ucbScore.toFixed(2)}`} />
            <AppText size="caption" tone="muted">
              {`μ=${arm.estimatedValue.toFixed(2)}`}
            </AppText>
          </View>
        </View>
      ))}
    </TitledPart>
  );
}

/**
 * The words take the free width and the figures keep their own.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  words: { flex: 1, minWidth: 0 },
  figures: { alignItems: 'flex-end', gap: 2 },
});
