/*
 * Draws a grid of buttons that lead to the search, the favorites, the assistant, the settings, the
 * market and other places. A hook builds the list from the current texts on each render, and the
 * panel maps it to buttons in the same order. An entry carries its own way of opening, so the
 * panel only decides whether the sheet has to close first. To add a place, add an entry to the
 * list; the panel needs no change.
 */
import { StyleSheet, View } from 'react-native';
import { getImHost } from '@/kernel/assistant/host/im-host';
import { MARKET_TEXTS } from '@/kernel/i18n/english/market';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { SETTINGS_TEXTS } from '@/kernel/i18n/english/settings';
import { useTexts } from '@/kernel/i18n/use-texts';
import {
  closeChromeSheet,
  openFavorites,
  openPublishCenter,
  openSettings,
} from '@/kernel/surfaces/chrome/chrome-sheets';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { openAppMarket } from '@/kernel/surfaces/links/market-links';
import { openWonderHome } from '@/kernel/surfaces/links/wonder-links';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface Shortcut {
  /**
   * Also the React key of the button, so no two shortcuts may share an icon.
   */
  icon: AppIconName;
  label: string;
  /** It leads away from the sheets; the others open above this one, and lead back to it. */
  leaves?: boolean;
  /**
   * Called without arguments on a press.
   */
  open: () => void;
}

/** The way to the main places of the app. */
export function PanelShortcuts() {
  const colors = useColors();
  const isDark = useIsDark();
  const look = cardLook(colors, isDark);
  return (
    <View style={styles.grid}>
      {useShortcuts().map(({ icon, label, leaves, open }) => (
        <Touchable
          key={icon}
          label={label}
          hitSlop={0}
          onPress={() => {
            // The sheet closes before the new place opens, so that place isn't left lying behind
            // it. The order matters: closing afterwards could also close what has just been
            // opened.
            if (leaves) closeChromeSheet();
            // The wrapper keeps the press event away from openers that are passed by reference,
            // such as openSettings.
            open();
          }}
          style={[styles.shortcut, look]}
        >
          <AppIcon name={icon} size={14} color={accentInk(colors, isDark)} />
          <AppText
            size="caption"
            selectable={false}
            android_hyphenationFrequency="normal"
            style={styles.label}
          >
            {label}
          </AppText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Calls hooks, so it must run on each render of the panel and never under a condition, even though
 * the call stands inside the JSX.
 */
function useShortcuts(): Shortcut[] {
  const { dropdown } = useTexts(SETTINGS_TEXTS);
  const market = useTexts(MARKET_TEXTS);
  const { centerTitle } = useTexts(PUBLISH_TEXTS);
  const { search, shell } = useTexts();
  return [
    { icon: 'search', label: dropdown.openSearch, open: () => openSearch() },
    { icon: 'star', label: search.favorites, open: () => openFavorites() },
    {
      icon: 'robot',
      label: dropdown.openAssistant,
      leaves: true,
      // The host is asked for at the press and not while the list is built, so the button uses the
      // host of that moment.
      open: () => getImHost().openAssistant(),
    },
    { icon: 'sliders', label: dropdown.openSettings, open: openSettings },
    { icon: 'store', label: market.title, leaves: true, open: openAppMarket },
    { icon: 'explore', label: shell.tabDiscover, leaves: true, open: openDiscoverList },
    { icon: 'bulb', label: shell.tabWonder, leaves: true, open: openWonderHome },
    { icon: 'rocket', label: centerTitle, open: openPublishCenter },
  ];
}

/**
 * Two buttons take 92% of a line and leave 8% for the gap, so a third wraps to the next line.
 * Growing then fills what is left, and the eight entries stand in four lines of two.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: space.sm },
  shortcut: {
    flexGrow: 1,
    flexBasis: '46%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  label: { flex: 1, minWidth: 0, fontWeight: '600' },
});
