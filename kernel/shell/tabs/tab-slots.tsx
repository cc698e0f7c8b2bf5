/*
 * Lays out the tab bar's content as a list of tabs, the orb and a second list of tabs. Three thin
 * variants choose the caption, the flat orb and the indicator, then hand everything to one shared
 * component. That component puts the order into its normal form, splits it in two and routes
 * presses: tabs to go with their id, the orb to onToggleArc.
 */
import { StyleSheet, View } from 'react-native';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { DEFAULT_TAB_ORDER, normaliseTabOrder } from '@/kernel/nav/tab-order';
import { iconForTab, titleForTab } from '@/kernel/nav/tab-table';
import type { TabId } from '@/kernel/signals/pref-types';
import { a11yTabList } from '@/kernel/ui/a11y/a11y-props';
import { KernelTabItem } from './tab-item';
import { KernelTabOrb } from './tab-orb';

interface TabSlotsProps {
  copy: CopyTree;
  focusedName?: string;
  go: (name: TabId) => void;
  arcOpen?: boolean;
  darkSurface?: boolean;
  onToggleArc?: () => void;
  tabOrder?: readonly TabId[];
}

export function KernelLineSlots(props: TabSlotsProps) {
  return <SlotsAroundOrb {...props} orbCaption={props.copy.shell.quickOpen} flatOrb />;
}

/**
 * The one variant without a caption under the orb; its accessible label is still set, since that
 * comes from the texts directly.
 */
export function KernelWideSlots(props: TabSlotsProps) {
  return <SlotsAroundOrb {...props} indicator />;
}

export function KernelFloatSlots(props: TabSlotsProps) {
  return <SlotsAroundOrb {...props} orbCaption={props.copy.shell.quickOpen} indicator />;
}

interface SlotsAroundOrbProps extends TabSlotsProps {
  orbCaption?: string;
  flatOrb?: boolean;
  indicator?: boolean;
}

function SlotsAroundOrb({
  copy,
  focusedName,
  go,
  arcOpen,
  darkSurface = false,
  onToggleArc = () => {},
  tabOrder = DEFAULT_TAB_ORDER,
  orbCaption,
  flatOrb,
  indicator = false,
}: SlotsAroundOrbProps) {
  const order = normaliseTabOrder(tabOrder);
  // An odd count puts the extra tab after the orb: five tabs give floor(2.5) = 2 before it and 3
  // behind, four give 2 and 2.
  const half = Math.floor(order.length / 2);
  // Each list weighs as much as it has tabs, and the orb's own style weighs 1. Four tabs thus
  // share the width 2 : 1 : 2, which gives the orb the room of one tab.
  const items = (tabs: readonly TabId[]) => (
    <View {...a11yTabList()} style={[styles.items, { flex: tabs.length }]}>
      {tabs.map((id) => (
        <KernelTabItem
          key={id}
          label={titleForTab(id, copy)}
          icon={iconForTab(id)}
          focused={focusedName === id}
          indicator={indicator}
          darkSurface={darkSurface}
          onPress={() => go(id)}
        />
      ))}
    </View>
  );
  // Two lists, since the orb between them is no tab.
  return (
    <>
      {items(order.slice(0, half))}
      <KernelTabOrb
        label={copy.shell.quickOpen}
        caption={orbCaption}
        flat={flatOrb}
        open={arcOpen}
        darkSurface={darkSurface}
        onPress={onToggleArc}
      />
      {items(order.slice(half))}
    </>
  );
}

const styles = StyleSheet.create({
  items: { flexDirection: 'row' },
});
