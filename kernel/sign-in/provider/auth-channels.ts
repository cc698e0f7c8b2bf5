import { createOnce } from '@/kernel/signals/single-flight';

type AuthSurface = 'android' | 'ios' | 'web';
export type AuthChannelId = 'google' | 'microsoft' | 'apple';

export interface AuthChannel {
  id: AuthChannelId;
  /** The brand's glyph. */
  icon: AuthChannelId;
  /** Key of the spoken label in the `auth` texts. */
  label: 'oauthGoogle' | 'oauthMicrosoft' | 'oauthApple';
  /** Whether the app can sign in through it. */
  wired: boolean;
  surfaces: readonly AuthSurface[];
}

const AUTH_CHANNELS: readonly AuthChannel[] = [
  {
    id: 'google',
    icon: 'google',
    label: 'oauthGoogle',
    wired: true,
    surfaces: ['android', 'web'],
  },
  {
    id: 'microsoft',
    icon: 'microsoft',
    label: 'oauthMicrosoft',
    wired: true,
    surfaces: ['android', 'web'],
  },
  { id: 'apple', icon: 'apple', label: 'oauthApple', wired: false, surfaces: ['ios', 'web'] },
];

export function currentAuthSurface(): AuthSurface {
  return 'android';
}

/** The same list at every call. */
export const offeredAuthChannels = createOnce((): readonly AuthChannel[] =>
  AUTH_CHANNELS.filter(({ wired, surfaces }) => wired && surfaces.includes(currentAuthSurface())),
);

export function isWiredChannel(id: string): boolean {
  return AUTH_CHANNELS.some((channel) => channel.id === id && channel.wired);
}
