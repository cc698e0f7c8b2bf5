/*
 * Shows a session's id, the version of its board and its participants. All of it comes from the
 * session passed in, so a newer version or a new participant appears when the caller passes a new
 * session. The one action is copying the id.
 */
import { StyleSheet, View } from 'react-native';
import type { CollabSession } from '@/kernel/bff/orch/collab-session';
import { GOOD } from '@/kernel/engine/lab/trace/status-color';
import { LAB_TEXTS } from '@/kernel/i18n/english/lab';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppIconButton } from '@/kernel/ui/buttons/app-icon-button';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { copyAndTell } from '@/kernel/ui/share/copy-and-tell';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { TitledPart } from './titled-part';

/** Which session it is, and who takes part. */
export function SessionCard({ session }: { session: CollabSession }) {
  const texts = useTexts(LAB_TEXTS).trace;
  const { common } = useTexts();
  const { sessionId, blackboard, participants } = session;

  // The id is cut to one line on screen, but the copy button takes the full string. Roles fall
  // into two cases: owner gets the accent badge, and whatever else is shown as contributor in the
  // muted tone.
  return (
    <TitledPart icon="people" title={texts.participants}>
      <View style={styles.line}>
        <AppText size="caption" tone="muted" numberOfLines={1} style={styles.id}>
          {sessionId}
        </AppText>
        <View>
          <AppBadge label={`v${blackboard.version}`} />
        </View>
        <AppIconButton
          name="copy"
          accessibilityLabel={common.copy}
          onPress={() => void copyAndTell(sessionId)}
        />
      </View>
      {participants.map(({ id, name, role }) => (
        <View key={id} style={styles.line}>
          <View style={styles.dot} />
          <AppText numberOfLines={1} style={styles.grows}>
            {name}
          </AppText>
          <AppBadge
            tone={role === 'owner' ? 'accent' : 'muted'}
            label={role === 'owner' ? texts.roleOwner : texts.roleContributor}
          />
        </View>
      ))}
    </TitledPart>
  );
}

/**
 * The zero minimum width lets a long id or name shrink, so that the badges and the button stay in
 * view. The dot has one fixed colour and doesn't depend on the participant.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  id: { flex: 1, minWidth: 0, fontFamily: 'monospace' },
  grows: { flex: 1, minWidth: 0 },
  dot: { width: 8, height: 8, borderRadius: radius.pill, backgroundColor: GOOD },
});
