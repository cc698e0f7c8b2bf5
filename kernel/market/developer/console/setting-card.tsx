/*
 * Draws one economic setting, either as its value with a button to change it or as a field with
 * cancel and save. Which of the two appears depends on draft alone: null shows the value, any
 * string, even an empty one, shows the editor. The card keeps no state; typing, cancelling and
 * saving go up through the callbacks, and the new draft comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';
import type { EconomicConfigRow } from '@/kernel/bff/credits/economic-config-console';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { valueText } from './setting-value';

interface SettingCardProps {
  row: EconomicConfigRow;
  /** Null while it is not being edited. */
  draft: string | null;
  /**
   * Makes the save button busy; the field and the cancel button do not heed it.
   */
  isSaving: boolean;
  onEdit: () => void;
  /**
   * Gets the whole text of the field on each change, not just what was added.
   */
  onType: (draft: string) => void;
  onCancel: () => void;
  onSave: () => void;
}

/**
 * All but the row and the draft is gathered in editing, so the editor gets its callbacks in one
 * spread, while the value needs only onEdit.
 */
export function SettingCard({ row, draft, ...editing }: SettingCardProps) {
  const { accent } = useColors();
  const { configName, configKey, unit, valueType, description } = row;
  // The accent border marks the card being edited; otherwise the style is false, which React
  // Native skips. The badge falls back to the type of the value where a setting has no unit.
  return (
    <AppCard style={[styles.card, draft !== null && { borderColor: accent }]}>
      <View style={styles.row}>
        <View style={styles.names}>
          <AppText style={styles.strong}>{configName}</AppText>
          <AppText size="caption" tone="muted">
            {configKey}
          </AppText>
        </View>
        <AppBadge tone="muted" label={unit || valueType} />
      </View>
      {description !== '' && (
        <AppText size="caption" tone="muted">
          {description}
        </AppText>
      )}
      {draft === null ? (
        <Value row={row} onEdit={editing.onEdit} />
      ) : (
        <Editor label={configName} draft={draft} {...editing} />
      )}
    </AppCard>
  );
}

function Value({ row, onEdit }: Pick<SettingCardProps, 'row' | 'onEdit'>) {
  const { tune } = useTexts(DEVELOPER_TEXTS).economics;
  const colors = useColors();
  const ink = accentInk(colors, useIsDark());
  const { configName, configValue, unit, periodUnit, periodValue } = row;
  // A unit of time without a number counts as one: 'month' with a periodValue of null gives "(1
  // month)". With a periodUnit of null the period is null too, and the filter below leaves it out.
  const period = periodUnit && `(${periodValue ?? 1} ${periodUnit})`;
  // The empty first part puts a space between the value and what follows, as nested text joins on
  // directly: 'credits' and "(1 month)" become " credits (1 month)".
  return (
    <View style={styles.row}>
      <AppText tone="accent" style={[styles.names, styles.strong]}>
        {valueText(configValue)}
        <AppText size="caption" tone="muted" style={styles.unit}>
          {['', unit, period].filter((part) => part !== null).join(' ')}
        </AppText>
      </AppText>
      <Touchable
        label={`${tune}: ${configName}`}
        onPress={onEdit}
        style={[styles.tune, { backgroundColor: colorAlpha(colors.accent, 0.12) }]}
      >
        <AppIcon name="sliders" size={12} color={ink} />
        <AppText selectable={false} size="caption" tone="accent" style={styles.strong}>
          {tune}
        </AppText>
      </Touchable>
    </View>
  );
}

/**
 * Here the draft is a plain string: the card has ruled out null before it draws the editor.
 */
interface EditorProps
  extends Pick<SettingCardProps, 'isSaving' | 'onType' | 'onCancel' | 'onSave'> {
  label: string;
  draft: string;
}

/**
 * The field is controlled, so it shows what comes back as draft rather than what was typed. As the
 * editor is mounted only when editing starts, autoFocus puts the cursor into it at that moment.
 */
function Editor({ label, draft, isSaving, onType, onCancel, onSave }: EditorProps) {
  const texts = useTexts(DEVELOPER_TEXTS).economics;
  return (
    <>
      <AppInput
        autoFocus
        label={label}
        placeholder={texts.enterNewValue}
        value={draft}
        onChangeText={onType}
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <AppButton variant="ghost" label={texts.cancel} onPress={onCancel} />
        </View>
        <View style={styles.half}>
          <AppButton label={texts.save} busy={isSaving} onPress={onSave} />
        </View>
      </View>
    </>
  );
}

/**
 * Nested text inherits the bold weight of the value, so unit has to set the normal weight again.
 * The two halves share the row evenly, however long their labels are.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  names: { flex: 1, minWidth: 0 },
  half: { flex: 1 },
  strong: { fontWeight: '700' },
  unit: { fontWeight: '400' },
  tune: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.md,
    paddingVertical: 6,
    borderRadius: radius.pill,
  },
});
