import { useEffect, useRef, useState } from 'react';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';

/** One sound for as long as its view is there. Nothing is loaded before it is first played. */
export function useSound(url: string): { playing: boolean; toggle: () => void } {
  const [playing, setPlaying] = useState(false);
  const held = useRef<HostAudio | null>(null);

  useEffect(
    () => () => {
      held.current?.release();
      held.current = null;
    },
    [],
  );

  async function toggle(): Promise<void> {
    if (!held.current) held.current = makeSound(url, setPlaying);
    const sound = held.current;
    if (!sound) return;
    if (playing) {
      sound.pause();
      setPlaying(false);
      return;
    }
    setPlaying(await sound.play());
  }

  return { playing, toggle: () => void toggle() };
}

function makeSound(url: string, onPlaying: (playing: boolean) => void): HostAudio | null {
  const sound = createHostAudio(url);
  sound?.addEventListener('play', () => onPlaying(true));
  sound?.addEventListener('pause', () => onPlaying(false));
  sound?.addEventListener('ended', () => onPlaying(false));
  return sound;
}
