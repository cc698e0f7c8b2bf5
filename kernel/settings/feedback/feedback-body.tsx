/*
 * Draws the feedback form: the category, the message with its hint or problem and the characters
 * left, and the button to send. The form's state and its handlers come in through the steps, and
 * formValues derives from them what the body shows, such as the problem and the button's words.
 * Typing and pressing call the handlers, and the outcome comes back with the next render. Category
 * and message are locked while the form isn't ready and while it is sending.
 */
import { StyleSheet, View } from 'react-native';
import { FEEDBACK_CATEGORIES, FEEDBACK_MESSAGE_MIN } from '@/kernel/bff/feedback/feedback-rules';
import { FEEDBACK_TEXTS } from '@/kernel/i18n/english/feedback';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { ChoicePills } from '@/kernel/ui/controls/choice-pills';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppField } from '@/kernel/ui/fields/app-field';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppText } from '@/kernel/ui/text/app-text';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { useDayStamps } from '@/kernel/ui/time/use-day-stamps';
import { FeedbackRefs } from './feedback-refs';
import { withDay } from './feedback-refs-text';
import { formValues } from './form-values';
import type { useFeedbackForm } from './use-feedback-form';

interface FeedbackBodyProps {
  /**
   * Only the type of the hook is imported here. The parent runs it, so the form's state lives
   * there and not in this component.
   */
  steps: ReturnType<typeof useFeedbackForm>;
}

export function FeedbackBody({ steps }: FeedbackBodyProps) {
  const texts = useTexts(FEEDBACK_TEXTS);
  const { common } = useTexts();
  const stampOf = useDayStamps(useLocale());
  const danger = dangerInk(useColors(), useIsDark());
  const { form, isReady, changeMessage, pickCategory, dropResumed, submit } = steps;
  // While resumed is set, the form holds an earlier draft. The hint then tells when that was
  // written, and the clear button drops the draft through its own handler where it would otherwise
  // just empty the message.
  const { category, message, resumed } = form;
  const values = formValues(form, { texts, retry: common.retry });
  // A problem takes the place of the hint and marks the field as invalid; null brings the hint
  // back. The remaining count can fall below zero: at 0 it is still muted, at -1 it turns bold and
  // red.
  const { isSending, problem, remaining, remainingSaid } = values;
  const hint = resumed
    ? withDay(texts.resumedHint, stampOf(resumed.at, ''))
    : texts.minHint(FEEDBACK_MESSAGE_MIN);

  // The live region stays mounted while the problem inside it comes and goes, because screen
  // readers announce changes in a region they already know. The clear button shows only where
  // there is text and nothing is being sent. While sending, the send button counts as busy and not
  // as disabled, even if the form couldn't be submitted at that moment.
  return (
    <View style={styles.form}>
      <AppField label={texts.categoryLabel}>
        <ChoicePills
          label={texts.categoryLabel}
          options={FEEDBACK_CATEGORIES.map((id) => ({ id, label: texts.categories[id] }))}
          value={category}
          onChange={pickCategory}
          disabled={isSending || !isReady}
        />
      </AppField>
      <AppField
        label={texts.messageLabel}
        action={
          message !== '' &&
          !isSending && (
            <InputClearButton
              size="sm"
              label={resumed ? texts.resumedDrop : undefined}
              onClear={resumed ? dropResumed : () => changeMessage('')}
            />
          )
        }
      >
        <AppInput
          multiline
          value={message}
          onChangeText={changeMessage}
          placeholder={texts.placeholder}
          editable={isReady && !isSending}
          invalid={problem !== null}
          style={styles.field}
        />
        <View style={styles.below}>
          <View style={styles.status}>
            {problem === null && (
              <AppText size="caption" tone="muted">
                {hint}
              </AppText>
            )}
            <LiveRegion>
              {problem !== null && (
                <View {...ariaWebOnly({ role: 'alert' })}>
                  <AppText size="caption" style={[styles.bold, { color: danger }]}>
                    {problem}
                  </AppText>
                </View>
              )}
            </LiveRegion>
          </View>
          <AppText
            size="caption"
            tone="muted"
            accessibilityLabel={remainingSaid}
            style={remaining < 0 && [styles.bold, { color: danger }]}
          >
            {`${remaining}`}
          </AppText>
        </View>
      </AppField>
      <View style={styles.send}>
        <AppButton
          label={values.face}
          reading={values.reading}
          busy={isSending}
          disabled={!values.canSubmit && !isSending}
          // Sending has its own.
          feedback="none"
          onPress={() => {
            // Puts the keyboard away first, so it doesn't cover the form while the message is on
            // its way.
            dismissKeyboard();
            // Not awaited, since progress and problems reach the body through the steps.
            void submit();
          }}
        />
        <AppText size="caption" tone="muted" style={styles.note}>
          {texts.privacyNote}
        </AppText>
      </View>
      <FeedbackRefs />
    </View>
  );
}

/**
 * The status takes the free width and may shrink, so a long problem wraps beside the count and
 * doesn't push it off the line.
 */
const styles = StyleSheet.create({
  form: { gap: space.lg, paddingTop: space.sm },
  field: { minHeight: 120 },
  below: { flexDirection: 'row', gap: space.md },
  status: { flex: 1, minWidth: 0 },
  bold: { fontWeight: '600' },
  send: { gap: space.sm },
  note: { textAlign: 'center' },
});
