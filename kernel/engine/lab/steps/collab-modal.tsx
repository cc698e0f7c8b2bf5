/*
 * Opens a modal on a shared session for one goal. The outer component only handles the modal, and
 * the body inside it calls the hook that supplies session, changes and statistics. Each part
 * appears once its data is there, so the body must cope with a missing session, no changes and no
 * statistics.
 */
import { StyleSheet, View } from 'react-native';
import { isShowcaseSession } from '@/kernel/bff/orch/collab';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { AppSpinner } from '@/kernel/ui/progress/app-spinner';
import { space } from '@/kernel/ui/theme/tokens';
import { CodeBox } from './code-box';
import { DeltaList } from './collab/delta-list';
import { SessionCard } from './collab/session-card';
import { StrategyList } from './collab/strategy-list';
import { TitledPart } from './collab/titled-part';
import { useCollabSession } from './use-collab-session';

/**
 * The goal and the optional playbook id go on to the body and from there to the session hook.
 */
interface CollabSessionModalProps {
  visible: boolean;
  onClose: () => void;
  goal: string;
  playbookId?: string;
}

/** Several people or devices at one plan. */
export function CollabSessionModal({ visible, onClose, ...session }: CollabSessionModalProps) {
  // One text names both the modal and the header inside it.
  const { collabButton } = useTexts(LAB_TEXTS).steps;
  return (
    <AppCenterModal visible={visible} onClose={onClose} title={collabButton}>
      <CollabBody {...session} title={collabButton} onClose={onClose} />
    </AppCenterModal>
  );
}

/**
 * Visibility stays with the outer component; the body gets the title instead.
 */
interface CollabBodyProps extends Omit<CollabSessionModalProps, 'visible'> {
  title: string;
}

/** It is there only while the modal is: each opening is a session of its own. */
function CollabBody({ title, onClose, goal, playbookId }: CollabBodyProps) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { common, surface } = useTexts();
  // Until a session is there, a spinner stands in for its card and the board is shown as an empty
  // object. A showcase session gets a badge that marks it as a sample.
  const { session, deltas, stats } = useCollabSession(goal, playbookId);
  return (
    <View style={styles.body}>
      <AppPanelHeader
        title={title}
        subtitle={goal}
        badge={session && isShowcaseSession(session) ? surface.samplePreview : null}
        closeLabel={common.close}
        onClose={onClose}
      />
      {session ? <SessionCard session={session} /> : <AppSpinner />}
      {deltas.length > 0 && <DeltaList deltas={deltas} />}
      {stats && <StrategyList stats={stats} />}
      <TitledPart icon="code" title={texts.blackboardTitle}>
        <CodeBox text={JSON.stringify(session?.blackboard.data ?? {}, null, 2)} />
      </TitledPart>
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: space.lg, padding: space.lg } });
