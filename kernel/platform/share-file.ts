/*
 * Opens the system's share dialog through an optional package, with null for a missing package, a
 * refusal or an error.
 */
import type { FileToShare, Handover } from './handover';
import { safeRequire } from './optional-modules';

/** Hands a file on the device to another app. */
export async function shareFile({ uri, name, mime }: FileToShare): Promise<Handover> {
  try {
    const sharing = safeRequire('expo-sharing');
    if (!sharing || !(await sharing.isAvailableAsync())) return null;
    await sharing.shareAsync(uri, {
      ...(name && { dialogTitle: name }),
      ...(mime && { mimeType: mime }),
    });
    // Says only that the call ended without an error.
    return 'shared';
  } catch {
    return null;
  }
}
