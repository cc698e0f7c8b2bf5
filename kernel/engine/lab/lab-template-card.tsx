/*
 * Offers two ways to shape a plan: chips that choose its kind, and presets that bring a goal
 * along. The choice itself is not kept here. A press reports to the parent, and the new kindId and
 * hint come back as props.
 */
import { StyleSheet, View } from 'react-native';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppDivider } from '@/kernel/ui/layout/app-divider';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { LabCardTitle } from './lab-card-title';
import { visibleLabKinds } from './lab-kinds';
import type { OfficialPreset } from './lab-presets';
import { PresetGrid } from './preset-grid';

interface LabTemplateCardProps {
  /**
   * Null when no kind is chosen; then no chip is marked and the hint is hidden, whatever its text.
   */
  kindId: string | null;
  /** What the chosen kind is good for. */
  hint: string;
  /**
   * Also called for the chip that is already chosen, so the receiver has to handle a second press.
   */
  onToggleKind: (id: string) => void;
  /**
   * Hands over the whole preset, since its kind and its goal key belong together.
   */
  onSelectOfficialPreset: (preset: OfficialPreset) => void;
}

/** The kinds of plans, and goals to begin with. */
export function LabTemplateCard({
  kindId,
  hint,
  onToggleKind,
  onSelectOfficialPreset,
}: LabTemplateCardProps) {
  // The labels are looked up by key: the music row names labKindMusic, and its chip shows
  // home.labKindMusic.
  const home = useTexts(HOME_TEXTS);
  return (
    <View style={styles.section}>
      <LabCardTitle icon="wrench" title={home.labTemplate} />
      <View>
        <AppText size="caption" style={styles.lead}>
          {home.labPreviewTitle}
        </AppText>
        <AppText size="caption" tone="muted">
          {home.labPreviewBody}
        </AppText>
      </View>
      <View style={styles.chips}>
        {visibleLabKinds().map(({ id, labelKey }) => (
          <AppChip
            key={id}
            label={home[labelKey]}
            selected={id === kindId}
            onPress={() => onToggleKind(id)}
          />
        ))}
      </View>
      {kindId !== null && hint !== '' && <AppText size="caption">{hint}</AppText>}
      <AppDivider />
      <PresetGrid onSelect={onSelectOfficialPreset} />
      <AppText size="caption" tone="muted">
        {home.labPreviewFoot}
      </AppText>
    </View>
  );
}

/**
 * The chips wrap onto further lines, so longer translations need no sideways scrolling.
 */
const styles = StyleSheet.create({
  section: { gap: space.sm, paddingTop: space.lg },
  lead: { fontWeight: '700' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
});
