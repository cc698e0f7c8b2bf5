import type { AudioPlayer, AudioStatus } from 'expo-audio';
import { safeRequire } from './optional-modules';

/** "play" and "pause" come again with each news of the player; "ended" follows the last "pause". */
export type HostAudioEvent = 'play' | 'pause' | 'ended';

/** One sound. Whoever makes it releases it, or it plays on without a view. */
export interface HostAudio {
  readonly paused: boolean;
  /** Seconds. */
  readonly currentTime: number;
  /** From the beginning again, once it has ended. Resolves to whether it can be heard. */
  play(): Promise<boolean>;
  pause(): void;
  seekTo(seconds: number): void;
  addEventListener(name: HostAudioEvent, listener: () => void): void;
  removeEventListener(name: HostAudioEvent, listener: () => void): void;
  release(): void;
}

/** Null where the device can't play it. Nothing is heard before `play`. */
export function createHostAudio(url: string): HostAudio | null {
  try {
    const player = safeRequire('expo-audio')?.createAudioPlayer(url);
    return player ? hold(player) : null;
  } catch {
    return null;
  }
}

function hold(player: AudioPlayer): HostAudio {
  const listeners: Record<HostAudioEvent, Set<() => void>> = {
    play: new Set(),
    pause: new Set(),
    ended: new Set(),
  };
  let starting: ((heard: boolean) => void)[] = [];
  let released = false;

  const emit = (name: HostAudioEvent) => {
    for (const listener of [...listeners[name]]) listener();
  };
  const settle = (heard: boolean) => {
    for (const resolve of starting) resolve(heard);
    starting = [];
  };
  const seekTo = (seconds: number) => {
    player.seekTo(seconds).catch(() => undefined);
  };

  const updates = player.addListener('playbackStatusUpdate', (status: AudioStatus) => {
    if (status.error) settle(false);
    // Until the file has loaded, `playing` only says that the player is going to play.
    else if (player.isLoaded && player.playing) settle(true);
    emit(status.playing ? 'play' : 'pause');
    if (!status.playing && (status.didJustFinish || isOver(status))) emit('ended');
  });

  return {
    get paused() {
      return !player.playing;
    },
    get currentTime() {
      return player.currentTime;
    },
    async play() {
      if (released) return false;
      if (isOver(player)) seekTo(0);
      return new Promise((resolve) => {
        starting.push(resolve);
        player.play();
      });
    },
    pause() {
      player.pause();
      settle(false);
    },
    seekTo,
    addEventListener: (name, listener) => listeners[name].add(listener),
    removeEventListener: (name, listener) => listeners[name].delete(listener),
    release() {
      if (released) return;
      released = true;
      settle(false);
      updates.remove();
      try {
        player.pause();
        player.remove();
      } catch {
        // The player was released before.
      }
    },
  };
}

function isOver({ currentTime, duration }: { currentTime: number; duration: number }): boolean {
  return duration > 0 && currentTime >= duration;
}
