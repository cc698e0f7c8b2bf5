import { DEMO_APP_ID } from '@/kernel/env/app-id';

/** The app, when the text does nothing but name it or ask to open it. */
export function knownDemoAppId(text: string, appId: string | null = DEMO_APP_ID): string | null {
  const asked = text.trim();
  const named = /^(?:打开|open)\s+(\S+)$/i.exec(asked)?.[1] ?? asked;
  return named === appId ? named : null;
}
