import type { PermissionQuery } from '@/kernel/platform/local-notice';
import { noticePermission } from '@/kernel/platform/local-notices';
import { safeRequire } from '@/kernel/platform/optional-modules';

/** What a device asks its user for. */
export type PermissionKind =
  'camera' | 'mediaLibrary' | 'microphone' | 'location' | 'notifications';

export interface PermissionStatus {
  /** False when the user could not be asked. A refusal counts as true. */
  ok: boolean;
  granted: boolean;
  /** The platform's own word, or "unavailable". */
  status: string;
  canAskAgain?: boolean;
}

const QUERIES: Record<PermissionKind, () => PermissionQuery | null> = {
  camera: () => {
    const picker = safeRequire('expo-image-picker');
    return (
      picker && {
        read: () => picker.getCameraPermissionsAsync(),
        ask: () => picker.requestCameraPermissionsAsync(),
      }
    );
  },
  mediaLibrary: () => {
    const picker = safeRequire('expo-image-picker');
    if (picker) {
      return {
        read: () => picker.getMediaLibraryPermissionsAsync(),
        ask: () => picker.requestMediaLibraryPermissionsAsync(),
      };
    }
    const library = safeRequire('expo-media-library/legacy');
    return (
      library && {
        read: () => library.getPermissionsAsync(),
        ask: () => library.requestPermissionsAsync(),
      }
    );
  },
  microphone: () => {
    const audio = safeRequire('expo-audio');
    return (
      audio && {
        read: () => audio.getRecordingPermissionsAsync(),
        ask: () => audio.requestRecordingPermissionsAsync(),
      }
    );
  },
  location: () => {
    const location = safeRequire('expo-location');
    return (
      location && {
        read: () => location.getForegroundPermissionsAsync(),
        ask: () => location.requestForegroundPermissionsAsync(),
      }
    );
  },
  notifications: noticePermission,
};

/** Never asks the user. Any other text than a kind is "unavailable". */
export async function checkPermission(kind: string): Promise<PermissionStatus> {
  return (await answerOf(kind, 'read')) ?? { ok: true, granted: false, status: 'unavailable' };
}

/** May show the system's own question. */
export async function requestPermission(kind: string): Promise<PermissionStatus> {
  return (await answerOf(kind, 'ask')) ?? { ok: false, granted: false, status: 'unavailable' };
}

/** True when all of them are granted. After a refusal the later ones are not asked for. */
export async function ensurePermissions(kinds: readonly PermissionKind[] = []): Promise<boolean> {
  for (const kind of kinds) {
    const { granted } = await checkPermission(kind);
    if (!granted && !(await requestPermission(kind)).granted) return false;
  }
  return true;
}

async function answerOf(kind: string, way: 'read' | 'ask'): Promise<PermissionStatus | null> {
  if (!Object.hasOwn(QUERIES, kind)) return null;
  try {
    const answer = await QUERIES[kind as PermissionKind]()?.[way]();
    if (!answer) return null;
    const { granted, status, canAskAgain } = answer;
    return { ok: true, granted, status, canAskAgain };
  } catch {
    return null;
  }
}
