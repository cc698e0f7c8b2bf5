import { openSettings } from 'expo-linking';

/** Opens the app's page in the system's settings, where its permissions stand. Null where there is none. */
export const openSystemSettings: (() => void) | null = () => {
  openSettings().catch(() => undefined);
};
