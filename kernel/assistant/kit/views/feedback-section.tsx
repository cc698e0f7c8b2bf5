/*
 * Shows a feedback form with topics, a text field, a line for the outcome and a send button. Text
 * and topic live in local state, which begins with the host's draft and passes through
 * takeLateStart on each render, so that a draft that arrives later can still get in. Edits go
 * through change, which updates the state and tells the host. Sending goes through send, which
 * asks refuse first, then awaits the host and turns its answer into words. Topics, field and
 * button are disabled while a send runs.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import type { AssistantCopyTree } from '@/kernel/assistant/kit/texts/en';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { startFeedback, takeLateStart } from './feedback-state';
import { type FeedbackTopic, FeedbackTopics } from './feedback-topics';

export interface AssistantFeedback {
  text: string;
  category?: string;
}

interface AssistantFeedbackSectionProps {
  /** The topics to choose from; an empty list offers none. */
  categories?: readonly FeedbackTopic[];
  /** Both may come late, as from the device. */
  initialText?: string;
  initialCategory?: string;
  /** Hears of each change, and of the form that is empty again after it was sent. */
  onDraftChange?: (draft: AssistantFeedback) => void;
  /** Why a text can't be sent as it is, for the user; null when it can. */
  refuse?: (text: string) => string | null;
  /** Whether it got through. */
  onSubmitFeedback: (feedback: AssistantFeedback) => Promise<boolean>;
}

export function KitFeedbackSection({
  categories,
  initialText = '',
  initialCategory,
  onDraftChange,
  refuse,
  onSubmitFeedback,
}: AssistantFeedbackSectionProps) {
  const { assistant } = useAssistantCopy();
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  // Only an absent list falls back to the built-in topics. An empty one stays empty: no topics are
  // drawn, topics[0]?.id is undefined, and the report has a category only if the host gave one.
  const topics = categories ?? ownTopics(assistant);
  // A new object on each render. That does no harm to the check below, because takeLateStart
  // compares the two fields and not the object.
  const start = { text: initialText, category: initialCategory };
  // The initialiser runs on the first render only; later values of the props get in through
  // takeLateStart.
  const [held, setForm] = useState(() => startFeedback(start, topics[0]?.id));
  const [isSending, setIsSending] = useState(false);
  const [outcome, setOutcome] = useState<{ isSent: boolean; words: string } | null>(null);

  const form = takeLateStart(held, start, topics[0]?.id);
  // React allows a component to set its own state while rendering if a condition ends it, and then
  // renders again at once, so the old draft is never painted. The condition ends it here: the new
  // form holds the start just given, and the next takeLateStart returns that same object.
  if (form !== held) setForm(form);
  const { text, category } = form;
  // Text of nothing but spaces or line breaks counts as empty.
  const canSend = !isSending && text.trim() !== '';

  // Takes both fields, since the host is told the whole draft each time. Spreading `form` first
  // keeps `given`, which takeLateStart needs to tell a new draft from the old one.
  function change(next: AssistantFeedback) {
    setForm({ ...form, ...next });
    onDraftChange?.(reportOf(next.text, next.category));
  }

  async function send() {
    if (!canSend) return;
    // Runs before the form is locked, so a refusal leaves the text in place and editable. Null, an
    // empty string or no refuse function at all lets the text go on.
    const refusal = refuse?.(text);
    if (refusal) {
      setOutcome({ isSent: false, words: refusal });
      return;
    }
    setIsSending(true);
    // succeeds turns a throw or a rejection into false, so the next line is reached and the form
    // is unlocked after a failure too.
    const isSent = await succeeds(() => onSubmitFeedback(reportOf(text.trim(), category)));
    setIsSending(false);
    setOutcome({ isSent, words: isSent ? assistant.feedbackSent : assistant.feedbackRetry });
    if (!isSent) return;
    // Works on the current state, not on the `form` of this closure, which dates from before the
    // await: a draft given in the meantime would otherwise lose its `given`. The topic stays
    // chosen for the next message.
    setForm((now) => ({ ...now, text: '' }));
    onDraftChange?.(reportOf('', category));
  }

  return (
    <ScrollView
      style={styles.scroller}
      contentContainerStyle={styles.column}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <KitText size="caption" style={styles.lead}>
        {assistant.feedbackLead}
      </KitText>
      {topics.length > 0 && (
        <FeedbackTopics
          label={assistant.feedbackCategory}
          topics={topics}
          value={category}
          disabled={isSending}
          onChange={(id) => change({ text, category: id })}
        />
      )}
      <AppInput
        label={assistant.feedbackTitle}
        placeholder={assistant.feedbackPlaceholder}
        value={text}
        onChangeText={(typed) => {
          // The words about the last attempt go as soon as the text is edited; choosing another
          // topic leaves them standing.
          setOutcome(null);
          change({ text: typed, category });
        }}
        editable={!isSending}
        multiline
        style={[styles.field, isSending && styles.off]}
      />
      <LiveRegion>
        {outcome && (
          <KitText size="caption" tone={outcome.isSent ? 'accent' : 'muted'}>
            {outcome.words}
          </KitText>
        )}
      </LiveRegion>
      <Touchable
        label={isSending ? assistant.feedbackSending : assistant.feedbackSend}
        busy={isSending}
        disabled={!canSend}
        feedback="none"
        onPress={() => void send()}
        style={[styles.send, !canSend && styles.unsendable]}
      >
        <KitText style={styles.bold}>
          {isSending ? assistant.feedbackSending : assistant.feedbackSend}
        </KitText>
      </Touchable>
    </ScrollView>
  );
}

/**
 * The ids travel to the host as the report's category, while the labels are only shown. The first
 * entry is preselected when the host gives no category, so the order matters as well.
 */
function ownTopics(texts: AssistantCopyTree['assistant']): FeedbackTopic[] {
  return [
    { id: 'experience', label: texts.feedbackCatExperience },
    { id: 'issue', label: texts.feedbackCatIssue },
    { id: 'other', label: texts.feedbackCatOther },
  ];
}

/**
 * Without a topic the category key is absent instead of undefined: spreading undefined or an empty
 * string adds no keys.
 */
function reportOf(text: string, category: string | undefined): AssistantFeedback {
  return { text, ...(category && { category }) };
}

/**
 * The call itself stands inside the try, so a host that throws before it returns a promise is
 * caught as well. Only exactly true counts as success.
 */
async function succeeds(send: () => Promise<boolean>): Promise<boolean> {
  try {
    return (await send()) === true;
  } catch {
    return false;
  }
}

/**
 * `unsendable` follows `send` in the style list and replaces only its background, which thins the
 * fill from 0.9 to 0.35 and leaves the size alone.
 */
const stylesOf = assistantStyles(({ colors, radius, space }, { fill }) => ({
  scroller: { flex: 1 },
  column: { gap: space.sm, paddingBottom: space.md },
  lead: { color: colorAlpha(colors.textMuted, 0.85) },
  field: {
    minHeight: 132,
    borderColor: colors.border,
    borderRadius: radius.md,
    color: colors.text,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  off: { opacity: 0.6 },
  send: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorAlpha(colors.accent, 0.45),
    borderRadius: radius.md,
    backgroundColor: colorAlpha(fill, 0.9),
  },
  unsendable: { backgroundColor: colorAlpha(fill, 0.35) },
  bold: { fontWeight: '700' },
}));
