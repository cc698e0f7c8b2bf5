/*
 * Shows a message in one card, or a question and its answer in two cards under a shared header.
 * Job tags are cut from what is displayed and copied, while the job they name is looked up in the
 * raw texts and shown below the message.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MessagePreview } from '@/kernel/assistant/history/history-records';
import { plainTextOf } from '@/kernel/assistant/history/snippet';
import { ImSurfaceHost } from '@/kernel/assistant/im/im-surface-host';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useTexts } from '@/kernel/i18n/use-texts';
import { jobIdInText, withoutJobTags } from '@/kernel/inbox/job-tags';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';
import { NamedJob } from './named-job';
import { PreviewHeader } from './preview-header';

interface PreviewMessageProps {
  preview: MessagePreview;
  /** Title and time stand above it already. */
  named?: boolean;
  onCopy?: () => void;
  /**
   * Goes to the message alone; options inside the reply get no handler from here.
   */
  onSendText?: (text: string) => void;
}

/** A message, or a question beside its answer. */
export function PreviewMessage({ preview, named, onCopy, onSendText }: PreviewMessageProps) {
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  // Used for display only. The job id has to be read from preview.body, as the tags are gone from
  // this one.
  const body = withoutJobTags(preview.body);
  const reply = withoutJobTags(preview.reply ?? '');
  const header = (
    <PreviewHeader
      preview={preview}
      named={named}
      texts={[body, reply].filter(Boolean).map(plainTextOf)}
      onCopy={onCopy}
    />
  );
  const message = body !== '' && (
    <ImSurfaceHost payload={body} ctx={onSendText && { onSelectOption: onSendText }} />
  );
  // The message is searched first, the reply only if the message names no job.
  const jobId = jobIdInText(preview.body) ?? jobIdInText(preview.reply ?? '');
  // The key makes a new job start afresh instead of taking over the state of the one before.
  const job = jobId && <NamedJob key={jobId} jobId={jobId} />;
  // The raw reply decides: one that holds just a job tag still counts as an answer and gets its
  // own card, with no text in it.
  if (!preview.reply?.trim()) {
    return (
      <AppCard style={styles.card}>
        {header}
        {message}
        {job}
      </AppCard>
    );
  }
  return (
    <View style={styles.pair}>
      {header}
      <PreviewGlass label={assistant.previewNeed}>
        {message}
        {job}
      </PreviewGlass>
      <PreviewGlass label={assistant.previewReply}>
        {reply !== '' && <ImSurfaceHost payload={reply} />}
      </PreviewGlass>
    </View>
  );
}

function PreviewGlass({ label, children }: { label: string; children: ReactNode }) {
  return (
    <AppCard style={styles.card}>
      <AppText size="caption" tone="accent" style={styles.bold}>
        {label}
      </AppText>
      {children}
    </AppCard>
  );
}

const styles = StyleSheet.create({
  pair: { gap: space.md },
  card: { gap: space.sm },
  bold: { fontWeight: '700' },
});
