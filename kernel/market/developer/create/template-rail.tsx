/*
 * Shows a labelled rail of templates for a new app and hands the picked one to the parent. It
 * keeps no choice of its own: selectedId comes from above, and a pick shows only once the parent
 * has changed it.
 */
import { StyleSheet, View } from 'react-native';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import type { DevAppTemplate } from './app-templates';

interface DevTemplateRailProps {
  templates: readonly DevAppTemplate[];
  /** Empty for none. */
  selectedId: string;
  onSelect: (template: DevAppTemplate) => void;
}

/** Ready ideas for an app. */
export function DevTemplateRail({ templates, selectedId, onSelect }: DevTemplateRailProps) {
  const { templatesLabel, selectTemplate } = useTexts(DEVELOPER_TEXTS).create;
  return (
    <View style={styles.room}>
      <AppText size="caption" tone="muted">
        {templatesLabel}
      </AppText>
      <AppFilterRail
        bleed
        repeats
        label={templatesLabel}
        options={templates.map(({ id, icon, name }) => ({
          id,
          icon,
          label: name,
          reading: interpolate(selectTemplate, { name }),
        }))}
        value={selectedId as DevAppTemplate['id']}
        onChange={(id) => {
          // The rail gives back an id alone, but the parent wants the whole template, so it is
          // looked up in the same list the options were made from. An id that is not in it changes
          // nothing.
          const picked = templates.find((template) => template.id === id);
          if (picked) onSelect(picked);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ room: { gap: space.sm } });
