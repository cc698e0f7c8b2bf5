import { Share } from 'react-native';

type ShareSheetOutcome = 'shared' | 'dismissed' | 'failed';

interface ShareSheetRequest {
  title: string;
  message: string;
  /** The title of the sheet itself. */
  dialogTitle?: string;
}

/** The system's share sheet alone; what to tell the user, and what to try next, is the caller's. */
export async function openShareSheet(request: ShareSheetRequest): Promise<ShareSheetOutcome> {
  const { title, message, dialogTitle = title } = request;
  try {
    // A browser answers with nothing, and Android with a share whatever the user did.
    const answer: { action?: string } | undefined = await Share.share(
      { title, message },
      { dialogTitle },
    );
    return answer?.action === Share.dismissedAction ? 'dismissed' : 'shared';
  } catch (error) {
    return isShareCancel(error) ? 'dismissed' : 'failed';
  }
}

/** Whether a failed share only means that the user backed out. */
export function isShareCancel(error: unknown): boolean {
  const { name, message } = (error ?? {}) as { name?: unknown; message?: unknown };
  return name === 'AbortError' || /cancel|dismiss|abort/i.test(String(message ?? ''));
}
