/*
 * Shows the chosen region as one row that unfolds into grouped pills. The stored region is the
 * only source for the summary and for the selected pill; local state holds just whether the list
 * is open. A press on a pill goes through `choose`, which stores the id and folds the list, and
 * the summary then follows from the new region.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRegion, useSetRegion } from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { findRegionOption, REGION_GROUPS, type RegionOption } from '@/kernel/prefs/regions';
import { ChoicePills } from '@/kernel/ui/controls/choice-pills';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { PressRow } from '@/kernel/ui/rows/press-row';
import { AppText } from '@/kernel/ui/text/app-text';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { SettingsCard } from './rows/settings-card';
import { SettingsSection } from './rows/settings-section';

/** The chosen region, which unfolds all others. */
export function SettingsRegionPicker() {
  const texts = useTexts(SETTINGS_TEXTS);
  const region = useRegion();
  const setRegion = useSetRegion();
  const colors = useColors();
  const accent = accentInk(colors, useIsDark());
  // Folded at first, and again whenever the picker is mounted anew.
  const [isOpen, setIsOpen] = useState(false);

  // Falsy when the stored id is not among the options. Such a region is still shown, by its bare
  // id behind a globe, and the open list then starts with an extra pill for it. Without that pill
  // none of the groups would hold the current value.
  const known = findRegionOption(region);
  const labelOf = ({ id, flag }: RegionOption) => `${flag} ${texts.regionNames[id]}`;
  const summary = known ? labelOf(known) : `🌐 ${region}`;

  // Shared by the pills of the groups and by the extra one. Pressing the extra pill stores the
  // same id again and so merely folds the list.
  function choose(id: string) {
    setRegion(id);
    setIsOpen(false);
  }

  return (
    <SettingsSection title={texts.region}>
      <SettingsCard>
        <PressRow label={summary} expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
          <AppText size="caption" tone="accent" selectable={false} style={styles.switch}>
            {texts.regionSwitch}
          </AppText>
          <AppIcon
            name={isOpen ? 'chevronUp' : 'chevronDown'}
            weight="line"
            size={12}
            color={accent}
          />
        </PressRow>
      </SettingsCard>
      {isOpen && (
        <View style={styles.groups}>
          {!known && (
            <ChoicePills
              label={texts.region}
              options={[{ id: region, label: summary }]}
              value={region}
              onChange={choose}
            />
          )}
          {REGION_GROUPS.map(({ id, regions }) => (
            <View key={id} style={styles.group}>
              <AppText size="caption" tone="muted">
                {texts.regionGroups[id]}
              </AppText>
              <ChoicePills<string>
                label={texts.regionGroups[id]}
                options={regions.map((option) => ({ id: option.id, label: labelOf(option) }))}
                value={region}
                onChange={choose}
              />
            </View>
          ))}
        </View>
      )}
    </SettingsSection>
  );
}

/**
 * `groups` sets the groups apart, and the smaller gap in `group` keeps each caption close to its
 * own pills.
 */
const styles = StyleSheet.create({
  switch: { fontWeight: '700' },
  groups: { gap: space.md },
  group: { gap: space.sm },
});
