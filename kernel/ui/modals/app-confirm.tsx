import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { subscribeAccountChange } from '@/kernel/session/session-store';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface ConfirmAlternate {
  label: string;
  onPress: () => void;
}

interface Question {
  title: string;
  body?: string | null;
  confirmLabel?: string;
  /** Further answers, between confirm and cancel. */
  alternates?: readonly ConfirmAlternate[];
}

interface AppConfirmProps extends Question {
  visible: boolean;
  tone?: 'default' | 'danger';
  /** The question stays open until its owner hides it. */
  onConfirm: () => void;
  onClose: () => void;
  cancelLabel?: string;
}

/** Asks before something happens that cannot be taken back. */
export function AppConfirm({
  visible,
  title,
  body,
  confirmLabel,
  alternates,
  tone,
  onConfirm,
  onClose,
  cancelLabel,
}: AppConfirmProps) {
  const { common } = useTexts();
  const asked = useQuestion(visible, { title, body, confirmLabel, alternates });

  // Closes the question when an account leaves: the next one must not answer it. It stays when a guest signs in.
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    if (!visible) return;
    return subscribeAccountChange((_session, before) => {
      if (before.kind !== 'guest') leave();
    });
  }, [visible]);

  return (
    <AppSheet
      visible={visible}
      title={asked.title}
      bodyKey={`${asked.title} ${asked.body}`}
      isQuestion
      onClose={onClose}
    >
      {asked.body ? <AppText tone="muted">{asked.body}</AppText> : null}
      <View style={styles.answers}>
        <AppButton
          feedback="confirm"
          variant={tone === 'danger' ? 'danger' : 'primary'}
          label={asked.confirmLabel || common.confirm}
          onPress={onConfirm}
        />
        {asked.alternates?.map((answer) => (
          <AppButton
            key={answer.label}
            variant="ghost"
            label={answer.label}
            onPress={answer.onPress}
          />
        ))}
        <AppButton
          variant="ghost"
          feedback="none"
          label={cancelLabel || common.cancel}
          onPress={onClose}
        />
      </View>
    </AppSheet>
  );
}

/** A question keeps its words while it slides out, also when its owner has already forgotten them. */
function useQuestion(visible: boolean, now: Question): Question {
  const [kept, setKept] = useState(now);
  if (!visible) return kept;
  const changed =
    kept.title !== now.title ||
    kept.body !== now.body ||
    kept.confirmLabel !== now.confirmLabel ||
    kept.alternates !== now.alternates;
  if (changed) setKept(now);
  return now;
}

const styles = StyleSheet.create({
  answers: { gap: space.sm, marginTop: space.sm },
});
