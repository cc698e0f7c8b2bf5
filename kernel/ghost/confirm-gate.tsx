/*
 * Asks the user for consent and turns the answer into a promise. A cell made once per screen holds
 * the open question: confirmGate puts it there, the mounted dialog shows it, and a button or
 * closing the dialog answers it, which empties the cell and resolves the promise. There is at most
 * one open question, and whatever ends it other than the confirm button counts as a decline.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RUN_SCREEN_TEXTS } from '@/kernel/i18n/english/run-screen';
import { useTexts } from '@/kernel/i18n/use-texts';
import { createCell } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import type { GhostConfirmAnswer, GhostConfirmRequest } from './run/run-types';

/**
 * A request together with the function that settles its promise, so the dialog can answer without
 * knowing who asked.
 */
interface Question extends GhostConfirmRequest {
  answer(answer: GhostConfirmAnswer): void;
}

export interface ConfirmGate {
  /** Resolves with the user's answer. A second question declines the first. */
  confirmGate(request: GhostConfirmRequest): Promise<GhostConfirmAnswer>;
  /** To be mounted once by the screen. */
  ConfirmGateModal: ComponentType;
}

/**
 * Asks the user before the ghost does something that needs their consent. If the screen closes, that counts as a "no".
 */
export function useConfirmGate(): ConfirmGate {
  // Made once and kept in state. A new gate on each render would lose the open question, and its
  // ConfirmGateModal would be a new component type that React mounts afresh.
  const [{ open, ...gate }] = useState(createGate);
  // The function that open returns becomes the effect's cleanup, so leaving the screen closes the
  // gate.
  useEffect(() => open(), [open]);
  return gate;
}

function createGate() {
  const asked = createCell<Question | null>(null);
  // Does nothing when no question is open.
  const decline = () => asked.get()?.answer('decline');
  let isOpen = false;
  return {
    open() {
      // Set here and not at creation, so that the gate works again if React runs the effect once
      // more after its cleanup.
      isOpen = true;
      return () => {
        isOpen = false;
        decline();
      };
    },
    confirmGate(request: GhostConfirmRequest): Promise<GhostConfirmAnswer> {
      // Settles the older question before the cell is overwritten; its promise would otherwise
      // stay pending for good, and the run behind it with it.
      decline();
      // True before the screen's effect has run and after its cleanup. A question asked then would
      // have no dialog to answer it.
      if (!isOpen) return Promise.resolve('decline');
      return new Promise((resolve) => {
        const answer = (given: GhostConfirmAnswer) => {
          // Emptying the cell is what hides the dialog, since it is visible only while there is a
          // question.
          asked.set(null);
          resolve(given);
        };
        asked.set({ ...request, answer });
      });
    },
    // biome-ignore lint/correctness/noComponentHookFactories: made once for a screen, which has a question of its own
    ConfirmGateModal: () => <ConfirmDialog question={useValue(asked)} />,
  };
}

/**
 * A deletion is announced first, with the step's label muted below it, so a script's own words
 * can't replace the warning. Without a deletion the label stands alone, or a general text if it is
 * empty, so the body is never blank.
 */
function ConfirmDialog({ question }: { question: Question | null }) {
  const texts = useTexts(RUN_SCREEN_TEXTS).ghost;
  const colors = useColors();
  // The last question is kept, so that the dialog isn't empty while it closes.
  const [kept, setKept] = useState(question);
  // Setting state while rendering makes React render again at once. The comparison ends that: on
  // the second pass the question is already the kept one.
  if (question && question !== kept) setKept(question);
  // After an answer the question is null and the kept one supplies the words, while the buttons,
  // which go by the question, no longer do anything.
  const { deletes = false, stepLabel = '' } = question ?? kept ?? {};

  return (
    <AppCenterModal
      visible={question !== null}
      title={texts.confirmTitle}
      onClose={() => question?.answer('decline')}
    >
      <View style={styles.panel}>
        <View style={styles.title}>
          <View style={[styles.dot, { backgroundColor: colors.accent }]} />
          <Heading>
            <AppText size="heading" style={styles.titleText}>
              {texts.confirmTitle}
            </AppText>
          </Heading>
        </View>
        <View style={[styles.body, { backgroundColor: colors.surfaceMuted }]}>
          {deletes && <AppText>{texts.deletesDesc}</AppText>}
          {(stepLabel !== '' || !deletes) && (
            <AppText tone={deletes ? 'muted' : 'primary'} numberOfLines={4}>
              {stepLabel || texts.confirmDesc}
            </AppText>
          )}
        </View>
        <View style={styles.answers}>
          <View style={styles.answer}>
            <AppButton
              variant="ghost"
              feedback="none"
              label={texts.cancelBtn}
              onPress={() => question?.answer('decline')}
            />
          </View>
          <View style={styles.answer}>
            <AppButton
              variant={deletes ? 'danger' : 'primary'}
              feedback="confirm"
              label={texts.confirmBtn}
              onPress={() => question?.answer('confirm')}
            />
          </View>
        </View>
      </View>
    </AppCenterModal>
  );
}

const styles = StyleSheet.create({
  panel: { padding: space.lg, gap: space.lg },
  title: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  titleText: { fontWeight: '700' },
  dot: { width: 8, height: 8, borderRadius: radius.pill },
  body: { padding: space.md, gap: space.xs, borderRadius: radius.sm },
  answers: { flexDirection: 'row', gap: space.sm },
  answer: { flex: 1 },
});
