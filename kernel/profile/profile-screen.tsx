/*
 * Puts the profile panel in a scroll view that can be pulled down to refresh. One ref ties the
 * scroll view to the tab's scroll-to-top hook, so both must be given the same one.
 */
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { reloadInboxUnread } from '@/kernel/inbox/inbox-unread';
import { useTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { space } from '@/kernel/ui/theme/tokens';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { profileStore } from './live-profile';
import { KernelProfilePanel } from './profile-panel';

/** The profile tab. Pulling it down reads again what the server holds. */
export function KernelProfileScreen() {
  const scroll = useRef<ScrollViewInstance>(null);
  useTabScrollTop('profile', scroll);
  // The three reads start together, and allSettled waits until each has ended. If the wallet read
  // fails, the refresh still waits for the profile and the unread count, and the failure doesn't
  // reject the whole.
  const { refreshing, refresh } = useRefresh(() =>
    Promise.allSettled([profileStore.load(true), walletStore.reread(), reloadInboxUnread()]),
  );

  return (
    <AppScreen>
      <AppScroll
        scrollRef={scroll}
        refreshing={refreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.content}
      >
        <KernelProfilePanel />
      </AppScroll>
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: space.md, paddingHorizontal: space.lg, paddingBottom: TAB_SCROLL_PAD },
});
