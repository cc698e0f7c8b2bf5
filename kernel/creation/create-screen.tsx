/*
 * Puts the Create tab together: one head above either the studio or the history, with the job
 * sheet and the replace question beside both. The mode lane decides which of the two is drawn, and
 * the head and the studio can both change it. The job lane has to be set up before the studio,
 * which is given its openAlone for opening a job. All hooks of the screen run before its early
 * return, because their order must be the same on each render.
 */
import { type ReactElement, useRef } from 'react';
import { type ScrollViewInstance, StyleSheet } from 'react-native';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { space } from '@/kernel/ui/theme/tokens';
import { walletStore } from '@/kernel/wallet/wallet-store';
import { ReplaceQuestion } from './create-tab/replace-question';
import { CreateScreenHead } from './create-tab/screen-head';
import { useCreateJobLane } from './create-tab/use-job-lane';
import { useCreateModeLane } from './create-tab/use-mode-lane';
import { useCreateScreenLive } from './create-tab/use-screen-live';
import { type CreateStudio, useCreateStudio } from './create-tab/use-studio';
import { CreateHistory } from './history/create-history';
import { CreateJobSheet } from './job-sheet/job-sheet';
import { CreateStudioPanel } from './studio/studio-panel';

/** The Create tab: what can be made, or what has been. */
export function KernelCreateScreen() {
  // The mode and the studio are both tied to this key, so that they belong to the same account.
  const account = useSessionIdentityKey();
  const { mode, isKnown, change } = useCreateModeLane(account);
  const offersHistory = useModuleOn('create.history');
  const { jobCount, refreshing, refresh } = useCreateScreenLive();
  const lane = useCreateJobLane();
  const studio = useCreateStudio({
    account,
    isOpen: mode === 'create',
    onMode: change,
    onOpenJob: lane.openAlone,
  });
  const { prompt } = studio;

  // Neither refresh is waited for. The spinner follows the `refreshing` of the live hook, so a
  // slow wallet does not hold it.
  function refreshAll() {
    void refresh();
    void walletStore.hydrateCompute(true);
  }

  // The screen stays empty until the user's last choices have been read. Otherwise it would change under the finger.
  if (!isKnown || !studio.isKnown) return <AppScreen />;
  // Built once and handed to whichever branch is drawn. The studio puts it inside its scroller, so
  // it moves with the content.
  const head = (
    <CreateScreenHead
      category={studio.category}
      jobCount={jobCount}
      mode={mode}
      onChangeMode={change}
    />
  );
  // In history mode with the history module off, the second branch is drawn with a null studio,
  // which leaves just the head. The sheet and the question stay mounted across a change of mode.
  return (
    <AppScreen>
      {mode === 'history' && offersHistory ? (
        <CreateHistory
          header={head}
          onOpen={lane.openFromList}
          onPage={lane.adoptPage}
          refreshing={refreshing}
          onRefresh={refreshAll}
        />
      ) : (
        <Studio
          head={head}
          studio={mode === 'create' ? studio : null}
          refreshing={refreshing}
          onRefresh={refreshAll}
        />
      )}
      <CreateJobSheet {...lane.sheet} />
      <ReplaceQuestion
        incoming={prompt.incoming}
        onReplace={prompt.replaceDraft}
        onKeep={studio.keepDraft}
      />
    </AppScreen>
  );
}

interface StudioProps {
  head: ReactElement;
  /** Null hides everything below the head. */
  studio: CreateStudio | null;
  refreshing: boolean;
  onRefresh: () => void;
}

/**
 * A component of its own, so that its scroller is registered for the "create" tab only while this
 * branch is mounted.
 */
function Studio({ head, studio, refreshing, onRefresh }: StudioProps) {
  // Shared by the scroller, which fills it, and the tab hook, which needs it to reach that
  // scroller.
  const scroll = useRef<ScrollViewInstance>(null);
  useTabScrollTop('create', scroll);
  return (
    <AppScroll
      fill
      scrollRef={scroll}
      refreshing={refreshing}
      onRefresh={onRefresh}
      contentContainerStyle={styles.studio}
    >
      {head}
      {studio && <CreateStudioPanel studio={studio} />}
    </AppScroll>
  );
}

const styles = StyleSheet.create({
  studio: {
    gap: space.sm,
    paddingHorizontal: space.lg,
    paddingTop: space.sm,
    paddingBottom: TAB_SCROLL_PAD,
  },
});
