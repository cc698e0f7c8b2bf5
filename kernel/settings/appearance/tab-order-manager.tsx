/*
 * Lists the tabs in their current order, with a way to move each one and to go back to the default
 * order. Each render works out for every row which steps are possible, and a press stores the
 * whole new order through the setter. The changed preference then comes back through the hook and
 * redraws the list, so no copy of the order is kept here.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSetTabOrder, useTabOrder } from '@/kernel/hooks';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import { DEFAULT_TAB_ORDER, normaliseTabOrder } from '@/kernel/nav/tab-order';
import { SettingsCard, SettingsDivider } from '@/kernel/settings/rows/settings-card';
import { SettingsSection } from '@/kernel/settings/rows/settings-section';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppText } from '@/kernel/ui/text/app-text';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { isSameOrder, moveTab } from './move-tab';
import { TabOrderRow } from './tab-order-row';

/** The tabs of the bar as a list, in which each can go up and down. */
export function TabOrderManager() {
  const { tabOrder, tabOrderDesc } = useTexts(SETTINGS_TEXTS);
  // Normalised before anything else uses it, so the rows, the moves and the comparison with the
  // default all go by the same order.
  const order = normaliseTabOrder(useTabOrder());
  const setOrder = useSetTabOrder();

  // Gives the press handler for one step, or null where moveTab refuses it. The first row going up
  // asks for index -1, finds no neighbour and gets null. A step that normalising would undo gets
  // null as well.
  function mover(from: number, step: -1 | 1) {
    const moved = moveTab(order, from, step);
    return moved && (() => setOrder(moved));
  }

  // Rows show places from 1, while the moves count from index 0. The reset hands over a copy, so
  // the shared default array itself never goes into the preference.
  return (
    <SettingsSection title={tabOrder} caption={tabOrderDesc}>
      <SettingsCard>
        {order.map((id, at) => (
          <Fragment key={id}>
            {at > 0 && <SettingsDivider />}
            <TabOrderRow
              id={id}
              place={at + 1}
              count={order.length}
              onUp={mover(at, -1)}
              onDown={mover(at, 1)}
            />
          </Fragment>
        ))}
      </SettingsCard>
      <OrderReset
        isDefault={isSameOrder(order, DEFAULT_TAB_ORDER)}
        onReset={() => setOrder([...DEFAULT_TAB_ORDER])}
      />
    </SettingsSection>
  );
}

function OrderReset({ isDefault, onReset }: { isDefault: boolean; onReset: () => void }) {
  const { resetOrder, resetOrderToast } = useTexts(SETTINGS_TEXTS);
  const { atDefault, resetConfirm } = useTexts(SETTINGS_TEXTS).reorder;
  const [asking, setAsking] = useState(false);

  // Runs only when the dialog is confirmed. Closing the dialog just clears the flag and leaves the
  // order alone.
  function reset() {
    setAsking(false);
    onReset();
    showToast(resetOrderToast, { type: 'success' });
  }

  // The dialog stands outside the choice between note and button, so it stays mounted when a
  // confirmed reset makes the order the default and the button gives way to the note.
  return (
    <View style={styles.reset}>
      {isDefault ? (
        <AppText size="caption" tone="muted">
          {atDefault}
        </AppText>
      ) : (
        <Touchable label={resetOrder} onPress={() => setAsking(true)}>
          <AppText size="caption" tone="accent" selectable={false} style={styles.bold}>
            {resetOrder}
          </AppText>
        </Touchable>
      )}
      <AppConfirm
        visible={asking}
        title={resetOrder}
        body={resetConfirm}
        confirmLabel={resetOrder}
        onConfirm={reset}
        onClose={() => setAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  reset: { minHeight: 24, alignItems: 'flex-end', justifyContent: 'center' },
  bold: { fontWeight: '700' },
});
