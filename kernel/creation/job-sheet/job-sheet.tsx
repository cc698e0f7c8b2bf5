/*
 * Draws one job in a bottom sheet: its head and result in the body, the steps through the queue
 * and the actions in the footer, and two questions before a job is cancelled or removed.
 * `CreateJobSheet` holds the state, and `ShownJobSheet` derives from it what can be opened, copied
 * and published. Server actions run in the state hook, while download, share, favorite, copy and
 * revise come from `useCreateJobVerbs`. The props `job` and `shown.seed` differ while the sheet
 * closes: the first is already null, the second still fills the body.
 */
import { StyleSheet, View } from 'react-native';
import { openApp } from '@/kernel/apps/open-app';
import type { CreateJobSeed } from '@/kernel/creation/jobs/create-job';
import { removeBodyFor } from '@/kernel/creation/jobs/job-copy';
import { CreateJobCaption } from '@/kernel/creation/preview/preview-card';
import { isJobMediaAwaiting, resolveJobPreview } from '@/kernel/creation/preview/resolve-preview';
import { PublishAction } from '@/kernel/creation/publish/publish-action';
import { publishableWork } from '@/kernel/creation/publish/publishable-work';
import { useSession } from '@/kernel/hooks';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openTodayRoom } from '@/kernel/surfaces/links/today-links';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppStepRow } from '@/kernel/ui/progress/app-step-row';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { space } from '@/kernel/ui/theme/tokens';
import { CreateJobActionBar } from './action-bar';
import { appToOpen } from './app-to-open';
import { CreateJobEndRow } from './end-row';
import { JobHead } from './job-head';
import { jobPiece, pieceWords } from './job-piece';
import { JobResult } from './job-result';
import {
  type JobSheetOwner,
  type JobSheetState,
  type ShownJob,
  useCreateJobSheetState,
} from './use-job-sheet-state';
import { useCreateJobVerbs } from './use-job-verbs';
import { CreateJobWorksCard } from './works-card';

interface CreateJobSheetProps extends JobSheetOwner {
  /** The jobs among which the open one stands. */
  queue?: readonly CreateJobSeed[];
  /**
   * Gets the neighbour's seed out of `queue`. The owner has to pass it back as `job`, as the sheet
   * does not change the job by itself.
   */
  onStep?: (job: CreateJobSeed) => void;
  /** How many more the owner has behind the queue. */
  more?: number;
  /** Unfolds them, and steps to the next. */
  onMore?: () => void;
  /** True where the sheet was opened from the list of works: the hint that leads there is not needed. */
  hideWorksGuide?: boolean;
}

/** One job, from its start to the finished work. */
export function CreateJobSheet(props: CreateJobSheetProps) {
  // The state lives out here because `shown` is null until a first job comes. After that it keeps
  // the last seed even when `job` is null, so the inner part stays mounted and the sheet can slide
  // out with its content.
  const state = useCreateJobSheetState(props);
  return state.shown && <ShownJobSheet {...props} state={state} shown={state.shown} />;
}

interface ShownJobSheetProps extends CreateJobSheetProps {
  state: JobSheetState;
  /**
   * The same as `state.shown`, but known not to be null, so the inner part needs no checks for it.
   */
  shown: ShownJob;
}

function ShownJobSheet({
  job,
  onClose,
  onChanged,
  queue = [],
  onStep,
  more,
  onMore,
  hideWorksGuide = false,
  state,
  shown,
}: ShownJobSheetProps) {
  const { job: texts } = useTexts(CREATION_TEXTS);
  const signedIn = useSession().kind === 'signed-in';
  // `seed` and `detail` are about the job in view, also while `job` is null. Use them for content,
  // and `job` only for whether the sheet is visible.
  const { seed, detail, busy, reloading, confirmKind, removeShared } = shown;
  const { title, live, inFlight, canRetry, reload, onRetry } = state;

  const preview = resolveJobPreview(detail, { signedIn });
  // While the media is awaited, the caption below is held back, even if there is a preview.
  const awaiting = isJobMediaAwaiting(detail, preview, { signedIn });
  const piece = jobPiece(title, detail, preview);
  const verbs = useCreateJobVerbs(piece, { inFlight, onClose });
  const app = appToOpen(detail, seed, title);
  // Without words in the piece, both the action bar and the end row are told that there is nothing
  // to copy.
  const canCopy = pieceWords(piece) !== '';
  // A failed job is never publishable, nor is a completed one that is not live. A running job
  // passes, so `PublishAction` is mounted before the work is finished, though the tests expect no
  // "Publish" button at that time.
  const isPublishable = live && (inFlight || detail.status === 'completed');
  // It is -1 when the open job is not in the queue, as with the empty default.
  const place = queue.findIndex(({ id }) => id === seed.id);

  // Past either end nothing happens: in a queue of three, from place 2, a step of 1 reads
  // `queue[3]`, which is undefined.
  function step(by: number) {
    const next = queue[place + by];
    if (next) onStep?.(next);
  }

  // This return has to stay below all the hooks, or their order would change when a work is
  // deleted while its sheet is open. Without a footer, no action is offered on a work that is
  // gone. A job removed in this very sheet does not come here, since `isGone` leaves it out until
  // the sheet has slid out.
  if (state.isGone) {
    return (
      <AppBottomSheet visible={job !== null} title={title} onClose={onClose}>
        <AppEmpty title={texts.gone} />
      </AppBottomSheet>
    );
  }
  // The sheet stays mounted from job to job, so `PublishAction` is keyed by the seed's id to begin
  // anew with each one. Both questions share `confirmActive`, which chooses by `confirmKind`
  // whether to cancel or to remove; that is also why only one of them can be visible. The end row
  // gets `live && canRetry`, because `act` returns at once for a job that is not live, and the
  // press would do nothing. Whatever leads elsewhere goes through `closeThenOpen` with this
  // sheet's `onClose`.
  return (
    <AppBottomSheet
      visible={job !== null}
      title={title}
      subtitle={texts.title}
      reading={`${title}, ${texts.title}`}
      bodyKey={seed.id}
      onClose={onClose}
      footer={
        <View style={styles.footer}>
          <AppStepRow
            index={place}
            total={queue.length}
            onStep={step}
            prevLabel={texts.stepPrev}
            nextLabel={texts.stepNext}
            position={texts.stepPosition}
            more={more}
            onMore={onMore}
            moreLabel={texts.stepMore}
          />
          <CreateJobActionBar
            busy={busy}
            live={live}
            inFlight={inFlight}
            canRetry={canRetry}
            hasMedia={piece.mediaUrl !== undefined}
            canCopy={canCopy}
            favored={verbs.favored}
            onCancel={state.askCancel}
            onRetry={onRetry}
            onDownload={verbs.onDownload}
            onShare={verbs.onShare}
            onFavorite={verbs.onFavorite}
            onRemove={state.askRemove}
          />
        </View>
      }
    >
      <View style={styles.body}>
        <JobHead seed={seed} detail={detail} reloading={reloading} onReload={reload} />
        <JobResult
          title={title}
          seed={seed}
          detail={detail}
          preview={preview}
          inFlight={inFlight}
          awaiting={awaiting}
          reloading={reloading}
          onReload={reload}
        />
        {app && (
          <AppButton
            label={texts.openApp}
            onPress={() => closeThenOpen(onClose, () => void openApp(app.appId, title, app.url))}
          />
        )}
        {isPublishable && (
          <PublishAction
            key={seed.id}
            work={publishableWork(detail, title)}
            onChanged={onChanged}
            onLeave={onClose}
            isSecond={app !== null}
          />
        )}
        {preview && !inFlight && !awaiting && <CreateJobCaption preview={preview} />}
        <CreateJobEndRow
          busy={busy}
          canCopy={canCopy}
          canRetry={live && canRetry}
          canRevise={verbs.canRevise}
          onCopyPrompt={verbs.onCopyPrompt}
          onRetry={onRetry}
          onRevise={verbs.onRevise}
        />
        {!hideWorksGuide && (
          <CreateJobWorksCard
            onPress={() => closeThenOpen(onClose, () => openTodayRoom('creations'))}
          />
        )}
      </View>
      <AppConfirm
        visible={confirmKind === 'cancel'}
        tone="danger"
        title={texts.cancelTitle}
        body={texts.cancelBody}
        confirmLabel={texts.cancel}
        // The usual "Cancel" would seem to mean the task.
        cancelLabel={texts.cancelKeep}
        onConfirm={state.confirmActive}
        onClose={state.closeConfirm}
      />
      <AppConfirm
        visible={confirmKind === 'remove'}
        tone="danger"
        title={texts.removeTitle}
        body={removeBodyFor(texts, title, removeShared)}
        confirmLabel={texts.remove}
        onConfirm={state.confirmActive}
        onClose={state.closeConfirm}
      />
    </AppBottomSheet>
  );
}

const styles = StyleSheet.create({ body: { gap: space.md }, footer: { gap: space.md } });
