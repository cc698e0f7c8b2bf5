/*
 * Shows where a work stands on its way to the public and offers the step that fits. The phase
 * comes from `usePublishPress`, and `publishLook` turns it, with the job's status and a running
 * request, into the button and the notes around it. An unfinished work without a receipt gets the
 * promise switch instead of the button. Once there is a receipt, the link to the rules gives way
 * to the links for opening the work and taking it back, the latter behind a confirmation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WideButton } from '@/kernel/creation/wide-button';
import { MODERATION_TEXTS } from '@/kernel/i18n/english/moderation';
import { PUBLISH_TEXTS } from '@/kernel/i18n/english/publish';
import { useTexts } from '@/kernel/i18n/use-texts';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { closeThenOpen } from '@/kernel/stage/stage';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { UgcGuidelinesSheet } from './guidelines-sheet';
import { type JobWork, openPublishedWork } from './open-published-work';
import { publishLook } from './publish-look';
import { PublishPromise } from './publish-promise';
import { withdrawBodyFor } from './publish-words';
import { usePublishPress } from './use-publish-press';

interface PublishActionProps {
  /**
   * Its `jobId` ties the block to the publication. If that is blank, nothing is shown.
   */
  work: JobWork;
  /** What the owner shows of the work may have changed. */
  onChanged?: () => void;
  /** The user leaves for Explore, and the owner is to close. */
  onLeave?: () => void;
  /**
   * Hides only the link to the published work; taking it back stays possible.
   */
  hideDiscoverLink?: boolean;
  /** True where publishing is not the main action on the screen. */
  isSecond?: boolean;
}

/** Publishes one work, follows it until it is live, and takes it back. */
export function PublishAction({
  work,
  onChanged,
  onLeave,
  hideDiscoverLink,
  isSecond = false,
}: PublishActionProps) {
  const texts = useTexts(PUBLISH_TEXTS);
  const { publishComplianceNote } = useTexts(MODERATION_TEXTS);
  const isOffered = useModuleOn('create.publish');
  const [readsRules, setReadsRules] = useState(false);
  const [asksBack, setAsksBack] = useState(false);
  // `onChanged` is handed to the hook and not called in this component, so when it fires is
  // decided there.
  const { state, busy, press, withdraw } = usePublishPress(work, onChanged);
  // Stands after all hooks, since React needs them to run in the same order on each render, also
  // when the module is switched off or on meanwhile.
  if (!isOffered || work.jobId.trim() === '') return null;

  // A work without a status counts as finished. Any status other than "completed" doesn't, so a
  // job that has stopped in another way gets no publish button either.
  const finished = !work.status || work.status === 'completed';
  // For example, a running job in the phase "queued" still gets a button, as its receipt counts
  // more than its status. The same job without a receipt gets null and so the promise.
  const { button, hasReceipt, isPublic } = publishLook({ phase: state.phase, finished, busy });

  return (
    <View style={styles.block}>
      {button ? (
        <WideButton
          label={texts[button.text] as string}
          icon={button.icon}
          disabled={!button.on}
          busy={busy}
          weight={hasReceipt || isSecond ? 'offer' : 'call'}
          onPress={press}
        />
      ) : (
        <PublishPromise jobId={work.jobId} />
      )}
      {hasReceipt && !isPublic && (
        <AppText size="caption" tone="muted" style={styles.note}>
          {texts.queuedBody}
        </AppText>
      )}
      {!hasReceipt && (
        <Touchable label={publishComplianceNote} onPress={() => setReadsRules(true)}>
          <AppText size="caption" tone="muted" selectable={false} style={styles.note}>
            {publishComplianceNote}
          </AppText>
        </Touchable>
      )}
      {hasReceipt && (
        <View style={styles.links}>
          {isPublic && !hideDiscoverLink && (
            <TextLink
              label={texts.openInDiscover}
              onPress={() =>
                closeThenOpen(
                  () => onLeave?.(),
                  () => {
                    // The list is opened first and the work after it, so the work is what the user
                    // ends up at. Without a `contentId` the second call does nothing, and the user
                    // is left with the list.
                    openDiscoverList();
                    openPublishedWork(work, state.contentId);
                  },
                )
              }
            />
          )}
          <TextLink label={texts.withdraw} disabled={busy} onPress={() => setAsksBack(true)} />
        </View>
      )}
      <UgcGuidelinesSheet visible={readsRules} onClose={() => setReadsRules(false)} />
      <AppConfirm
        visible={asksBack}
        tone="danger"
        title={texts.withdrawTitle}
        body={withdrawBodyFor(texts, work.title)}
        confirmLabel={texts.withdraw}
        onConfirm={() => {
          // Closes the question at once instead of waiting for the server. How the withdrawal goes
          // on shows through `busy` and `state`.
          setAsksBack(false);
          withdraw();
        }}
        onClose={() => setAsksBack(false)}
      />
    </View>
  );
}

interface TextLinkProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * A link that is disabled also fades, as the text keeps its accent colour.
 */
function TextLink({ label, disabled, onPress }: TextLinkProps) {
  return (
    <Touchable label={label} disabled={disabled} onPress={onPress} style={disabled && styles.off}>
      <AppText size="caption" tone="accent" selectable={false} style={styles.link}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.sm },
  note: { textAlign: 'center', paddingVertical: space.xs },
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.xl },
  link: { paddingVertical: space.sm, fontWeight: '700' },
  off: { opacity: 0.55 },
});
