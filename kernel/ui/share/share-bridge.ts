import type { TextsOf } from '@/kernel/i18n/define-texts';
import { UI_TEXTS } from '@/kernel/i18n/english/ui';
import { textsNow } from '@/kernel/i18n/texts';
import { interpolate, type TextParams } from '@/kernel/i18n/translate';
import { hapticLight } from '@/kernel/platform/haptics';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { copyText } from './clipboard';
import { openShareSheet } from './share-sheet';

interface ShareRequest {
  title: string;
  content?: string | null;
  url?: string | null;
  dialogTitle?: string;
  successToast?: string;
  fallbackToast?: string;
}

export type ShareOutcome = 'shared' | 'copied' | 'dismissed' | 'failed';

interface ReportSection {
  title: string;
  body: string;
}

/** Offers the text to other apps, or puts it on the clipboard where that cannot be, and tells the user which. */
export async function nativeShareOrCopy(request: ShareRequest): Promise<ShareOutcome> {
  const title = request.title.trim();
  const { message, copy } = shareTexts(title, request.content, request.url);
  hapticLight();
  const outcome = await openShareSheet({
    title,
    message,
    dialogTitle: request.dialogTitle || title,
  });
  if (outcome === 'dismissed') return 'dismissed';

  if (outcome === 'shared') {
    // The toast tells of the copy alone: people see that they shared, but not what lies on the clipboard.
    if (copy && (await copyText(copy))) {
      showToast(request.successToast || say('successToast'), { type: 'success' });
    }
    return 'shared';
  }
  if (!copy || !(await copyText(copy))) {
    showToast(say('failedToast'), { type: 'error' });
    return 'failed';
  }
  showToast(request.fallbackToast || say('fallbackToast'), { type: 'success' });
  return 'copied';
}

export function shareAnalysisReport(
  title: string | null | undefined,
  sections: readonly ReportSection[],
): Promise<ShareOutcome> {
  return nativeShareOrCopy({
    title: title?.trim() || say('defaultReportTitle'),
    content: sections.map((section) => `### ${section.title}\n${section.body}`).join('\n\n'),
    dialogTitle: say('exportReportDialog'),
    successToast: say('reportShareSuccess'),
    fallbackToast: say('reportShareFallback'),
  });
}

/** For cards of an app. @public */
export function shareAppCard(
  title: string,
  content?: string | null,
  url?: string | null,
): Promise<ShareOutcome> {
  return shareNamed('App', { title, content, url });
}

/** For cards of a work. @public */
export function shareWorkPiece(
  title: string,
  content?: string | null,
  url?: string | null,
): Promise<ShareOutcome> {
  return shareNamed('Work', { title, content, url });
}

function shareNamed(kind: 'App' | 'Work', piece: ShareRequest): Promise<ShareOutcome> {
  return nativeShareOrCopy({
    ...piece,
    dialogTitle: say(`share${kind}Dialog`, { name: piece.title }),
    successToast: say(`share${kind}Success`),
    fallbackToast: say(`share${kind}Fallback`),
  });
}

/** Other apps set the link apart from the words; a paste takes one line less. */
function shareTexts(title: string, content?: string | null, url?: string | null) {
  const words = content?.trim() ?? '';
  const link = url?.trim() ?? '';
  return {
    message: join([words, link], '\n\n') || title,
    copy: join([words || title, link], '\n'),
  };
}

function join(parts: string[], separator: string): string {
  return parts.filter(Boolean).join(separator);
}

function say(key: keyof TextsOf<typeof UI_TEXTS>['share'], params?: TextParams): string {
  return interpolate(textsNow(UI_TEXTS).share[key], params);
}
