/*
 * Opens a bottom sheet with a turn's question and, when there is one, its reply as two cards. The
 * caller holds the preview and whether the sheet is visible; the sheet itself keeps one flag,
 * which delays the way back into the chat until the closing has finished. Both texts are wrapped
 * as assistant lines and pass through the same Message, so a host that draws its own content
 * through the slots draws the preview too.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { KitBottomSheet } from '@/kernel/assistant/embed/ui/bottom-sheet';
import { KitButton } from '@/kernel/assistant/embed/ui/button';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { snippetFromText } from '@/kernel/assistant/history/snippet';
import { useAssistantCopy } from '@/kernel/assistant/kit/providers/copy';
import { useKitSlots } from '@/kernel/assistant/kit/providers/slots';
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { assistantTurnLabels } from '@/kernel/assistant/kit/views/history-words';
import type { AssistantLine } from '@/kernel/bff/threads/assistant-line';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface MessagePreviewSheetProps {
  preview: MessagePreview | null;
  visible: boolean;
  onClose: () => void;
  /** Leads back into the chat. Without it there is no such button. */
  onContinue?: () => void;
  continueLabel?: string;
}

/**
 * Passed to snippetFromText for the kit's own text. A host's renderContent is handed the line with
 * its text uncut.
 */
const LONGEST = 4000;

/** One turn in full. */
export function KitMessagePreviewSheet({
  preview,
  visible,
  onClose,
  onContinue,
  continueLabel,
}: MessagePreviewSheetProps) {
  const copy = useAssistantCopy();
  const { assistant, common } = copy;
  const labels = assistantTurnLabels(copy);
  // The defaults cover the renders in which preview is null. The sheet stays mounted then, so that
  // it can play its exit, but has no cards.
  const { id = '', stamp = '' } = preview ?? {};
  const title = preview?.title.trim();
  // A reply of blanks trims to an empty string and counts as none: its card is left out, and the
  // question's card loses its label, since there is nothing to tell it apart from.
  const reply = preview?.reply?.trim();
  // As long as the sheet is there, nothing below it can take the focus.
  const [goesOn, setGoesOn] = useState(false);

  // Runs after any exit of the sheet. Closing with cancel leaves goesOn false, so nothing follows;
  // the footer button sets it, which hides the sheet first and gets here once it is gone. Since
  // the flag is cleared here, onContinue has to make the caller drop preview or visible, or the
  // sheet would come up again.
  function goOn(): void {
    if (!goesOn) return;
    setGoesOn(false);
    onContinue?.();
  }

  return (
    <KitBottomSheet
      visible={visible && preview !== null && !goesOn}
      onExited={goOn}
      title={assistant.previewTitle}
      subtitle={stamp.trim() || assistant.historySubtitle}
      closeLabel={common.cancel}
      onClose={onClose}
      footer={
        onContinue && (
          <KitButton
            label={continueLabel ?? assistant.previewContinue}
            onPress={() => setGoesOn(true)}
          />
        )
      }
    >
      {preview && (
        <>
          {title ? (
            <KitText size="heading" style={{ fontWeight: '700' }}>
              {title}
            </KitText>
          ) : null}
          <PreviewCard label={reply ? labels.ask : undefined}>
            <Message line={{ id, role: 'user', kind: 'text', text: preview.body, stamp }} />
          </PreviewCard>
          {reply ? (
            <PreviewCard label={labels.reply}>
              <Message
                line={{ id: `${id}-reply`, role: 'assistant', kind: 'text', text: reply, stamp }}
              />
            </PreviewCard>
          ) : null}
        </>
      )}
    </KitBottomSheet>
  );
}

function Message({ line }: { line: AssistantLine }) {
  const { renderContent } = useKitSlots();
  // Called as a plain function, so what it returns stands in place of the kit's text, with no
  // size, tone or selection added.
  if (renderContent) return renderContent(line);
  const isReply = line.role === 'assistant';
  return (
    <KitText size={isReply ? 'body' : 'caption'} tone={isReply ? 'primary' : 'muted'} selectable>
      {snippetFromText(line.text, LONGEST)}
    </KitText>
  );
}

function PreviewCard({ label, children }: { label?: string; children: ReactNode }) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <View style={styles.card}>
      {label ? (
        <KitText size="caption" tone="accent" style={styles.label}>
          {label}
        </KitText>
      ) : null}
      {children}
    </View>
  );
}

const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  card: {
    gap: space.xs,
    padding: space.md,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.md,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  label: { fontWeight: '700', letterSpacing: 0.4 },
}));
