import { safeRequire } from './optional-modules';

export interface FileToShare {
  uri: string;
  name?: string;
  mime?: string;
}

/** Hands a file on the device to another app. Resolves to whether the system took it, not to what the user did. */
export async function shareFile({ uri, name, mime }: FileToShare): Promise<boolean> {
  try {
    const sharing = safeRequire('expo-sharing');
    if (!sharing || !(await sharing.isAvailableAsync())) return false;
    await sharing.shareAsync(uri, {
      ...(name && { dialogTitle: name }),
      ...(mime && { mimeType: mime }),
    });
    return true;
  } catch {
    return false;
  }
}
