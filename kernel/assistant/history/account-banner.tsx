/*
 * Tells whose chats are listed and offers two chips, one for the compute ledger and one to clear
 * the history. Whether somebody is signed in decides the dot, the name, the badge and the wording,
 * including that of the confirm dialog. The clearing chip just opens the dialog; confirming runs
 * `clear`, which closes it, waits for the host and then shows the toast.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '@/kernel/hooks';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import type { SignedInSession } from '@/kernel/session/session-record';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

interface HistoryAccountBannerProps {
  /**
   * The toast waits for this promise, so it should resolve when the history is gone and not
   * sooner.
   */
  onClearHistory: () => Promise<void>;
  onOpenComputeLedger: () => void;
}

/** Whose chats these are, and where they are kept. */
export function HistoryAccountBanner({
  onClearHistory,
  onOpenComputeLedger,
}: HistoryAccountBannerProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const session = useSession();
  const look = cardLook(useColors(), useIsDark());
  const [asksToClear, setAsksToClear] = useState(false);
  const stack = useStacking();
  // Kept in a constant, the check also narrows `session`, which lets `accountName` take it below
  // without a cast.
  const isSignedIn = session.kind === 'signed-in';

  async function clear(): Promise<void> {
    // Closed before the wait, so the dialog does not stay open while the host clears.
    setAsksToClear(false);
    // If this rejects, the toast is not reached.
    await onClearHistory();
    showToast(assistant.clearToast);
  }

  return (
    <View style={[styles.banner, look]}>
      <View style={[styles.line, stack.row]}>
        <View style={[styles.dot, { backgroundColor: isSignedIn ? '#10b981' : '#f59e0b' }]} />
        <AppText numberOfLines={2} style={[styles.name, stack.words]}>
          {isSignedIn ? assistant.accountPrefix(accountName(session)) : assistant.guestMode}
        </AppText>
        <AppBadge label={isSignedIn ? assistant.isolatedTag : assistant.cachedTag} />
      </View>
      <AppText size="caption" tone="muted">
        {isSignedIn ? assistant.isolatedDesc : assistant.cachedDesc}
      </AppText>
      <View style={styles.chips}>
        <BannerChip
          label={assistant.computeDetails}
          reading={assistant.computeDetailsA11y}
          onPress={onOpenComputeLedger}
        />
        <BannerChip
          label={assistant.clearHistory}
          reading={assistant.clearHistoryA11y}
          onPress={() => setAsksToClear(true)}
        />
      </View>
      <AppConfirm
        visible={asksToClear}
        tone="danger"
        title={assistant.clearTitle}
        body={isSignedIn ? assistant.clearConfirmSigned : assistant.clearConfirmGuest}
        confirmLabel={assistant.clearAction}
        onConfirm={() => void clear()}
        onClose={() => setAsksToClear(false)}
      />
    </View>
  );
}

interface BannerChipProps {
  /**
   * The words on the chip.
   */
  label: string;
  /**
   * Handed to `Touchable` as its label, while `label` is what is drawn; the two may differ.
   */
  reading: string;
  onPress: () => void;
}

function BannerChip({ label, reading, onPress }: BannerChipProps) {
  // The border colour depends on the theme, so it is added to the fixed styles at each drawing.
  const { border } = useColors();
  return (
    <Touchable
      label={reading}
      worded
      onPress={onPress}
      style={[styles.chip, { borderColor: border }]}
    >
      <AppText size="caption">{label}</AppText>
    </Touchable>
  );
}

/**
 * `||` and not `??`, because a name of blanks trims to an empty text and must be passed over as
 * well. With a display name of "  " and a username of " kim " the result is "kim"; with neither,
 * it is the user id.
 */
function accountName({ displayName, username, userId }: SignedInSession): string {
  return displayName?.trim() || username?.trim() || userId.trim();
}

/**
 * The name has `minWidth: 0` beside `flex: 1` so that a long one shrinks and leaves room for the
 * badge. The chips wrap onto a further row where the width is short.
 */
const styles = StyleSheet.create({
  banner: { gap: space.sm, padding: space.md, borderRadius: radius.md },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1, minWidth: 0, fontWeight: '700' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.sm },
  chip: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: radius.pill,
  },
});
