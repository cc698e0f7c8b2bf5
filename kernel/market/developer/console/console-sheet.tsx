/*
 * Shows the economic settings in a sheet, filtered by category, and lets them be edited one at a
 * time. useSettings owns the rows, the draft and the saving; this code only chooses which rows to
 * show and hands each card its part of that state. Cards report back through callbacks, so a draft
 * goes up to the hook and comes down again as a prop.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ListState } from '@/kernel/ui/lists/list-state';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { SettingCard } from './setting-card';
import { useSettings } from './use-settings';

interface EconomicConfigConsoleSheetProps {
  visible: boolean;
  onClose: () => void;
}

/**
 * Apart from 'all', each id is compared with the configCategory of a row and also picks its label
 * from the texts. A row of a category not listed here shows up under 'all' alone.
 */
const ECONOMIC_CONSOLE_CATEGORIES = [
  'all',
  'dev_fee',
  'creator_share',
  'cloud_service',
  'lifecycle',
  'vip_privilege',
] as const;

/** Prices and shares of the platform, for those who set them. The server says who may. */
export function EconomicConfigConsoleSheet(props: EconomicConfigConsoleSheetProps) {
  // The key ties the state to the session: when the identity changes, React mounts a new console,
  // and the rows, the draft and the chosen category of the former account are gone.
  return <AccountConsole key={useSessionIdentityKey()} {...props} />;
}

function AccountConsole({ visible, onClose }: EconomicConfigConsoleSheetProps) {
  const texts = useTexts(DEVELOPER_TEXTS).economics;
  const [category, setCategory] = useState<(typeof ECONOMIC_CONSOLE_CATEGORIES)[number]>('all');
  const { rows, failure, read, edited, saving, edit, type, cancel, save } = useSettings(visible);
  // Stays without a value while there are no rows yet, so the list can tell "not read" from
  // "nothing in this category".
  const shown = rows?.filter(
    ({ configCategory }) => category === 'all' || configCategory === category,
  );
  return (
    <AppBottomSheet
      visible={visible}
      onClose={onClose}
      title={texts.title}
      subtitle={texts.subtitle}
      bodyKey="economic-console"
    >
      <View style={styles.body}>
        <AppFilterRail
          bleed
          options={ECONOMIC_CONSOLE_CATEGORIES.map((id) => ({ id, label: texts.categories[id] }))}
          value={category}
          onChange={setCategory}
        />
        <ListState rows={shown} failure={failure} onRetry={read}>
          {(settings) =>
            settings.map((row) => {
              // Only the row whose key matches the edited one gets a draft, so one editor at most
              // is open. An empty draft is still a draft; null alone means not editing.
              const draft = edited?.key === row.configKey ? edited.draft : null;
              return (
                <SettingCard
                  key={row.configKey}
                  row={row}
                  draft={draft}
                  isSaving={saving.includes(row.configKey)}
                  onEdit={() => edit(row)}
                  onType={type}
                  onCancel={cancel}
                  onSave={() => void save(row, draft ?? '')}
                />
              );
            })
          }
        </ListState>
      </View>
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: space.md } });
