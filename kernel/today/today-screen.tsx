/*
 * Lays out the Today tab as one scrolling dashboard with the brief sheet beside it. The brief is
 * read once here and given to both, so they show the same state. Pulling down starts a refresh
 * that is handed the brief's reread, and the reload key it yields goes to the dashboard.
 */
import { useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { useTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayBrief } from './brief/use-day-brief';
import { TodayBriefSheet } from './screen/brief-sheet';
import { KernelTodayDashboard } from './screen/today-dashboard';
import { useTodayRefresh } from './screen/use-today-refresh';

/** The Today tab: the day, and one of its rooms at a time. */
export function KernelTodayScreen() {
  const scroll = useRef<ScrollViewInstance>(null);
  // The same ref goes to the tab's scroll-to-top hook and to the scroller below; without it there
  // the hook would have no view to move.
  useTabScrollTop('today', scroll);
  const brief = useDayBrief();
  const { refreshing, reloadKey, refresh } = useTodayRefresh(brief.reread);
  const [showsBrief, setShowsBrief] = useState(false);
  return (
    <AppScreen>
      <AppScroll
        fill
        scrollRef={scroll}
        refreshing={refreshing}
        onRefresh={refresh}
        contentContainerStyle={styles.content}
      >
        <KernelTodayDashboard
          brief={brief}
          reloadKey={reloadKey}
          onBrief={() => setShowsBrief(true)}
        />
      </AppScroll>
      <TodayBriefSheet visible={showsBrief} brief={brief} onClose={() => setShowsBrief(false)} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: space.lg,
    paddingHorizontal: space.lg,
    paddingTop: space.sm,
    paddingBottom: TAB_SCROLL_PAD,
  },
});
