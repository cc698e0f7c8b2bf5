import { useEffect, useRef, useState } from 'react';
import { createHostAudio, type HostAudio } from '@/kernel/platform/host-audio';
import { createCell } from '@/kernel/signals/cell';

/** What was started last: two at once are noise. */
const heard = createCell<{ sound: HostAudio; stop: () => void } | null>(null);

/** One sound for as long as its view shows it. Nothing is loaded before it is first played. */
export function useSound(url: string): { playing: boolean; toggle: () => void } {
  const [playing, setPlaying] = useState(false);
  const held = useRef<HostAudio | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row of a list is used again for another sound.
  useEffect(
    () => () => {
      held.current?.release();
      held.current = null;
      setPlaying(false);
    },
    [url],
  );

  function hold(): HostAudio | null {
    const sound = createHostAudio(url);
    // What the last sound still tells is nothing about the next one.
    const tell = (now: boolean) => () => held.current === sound && setPlaying(now);
    sound?.addEventListener('play', tell(true));
    sound?.addEventListener('pause', tell(false));
    sound?.addEventListener('ended', tell(false));
    return sound;
  }

  async function toggle(): Promise<void> {
    if (!held.current) held.current = hold();
    const sound = held.current;
    if (!sound) return;
    const stop = () => {
      if (held.current !== sound) return;
      sound.pause();
      setPlaying(false);
    };
    if (playing) return stop();
    const last = heard.get();
    if (last?.sound !== sound) last?.stop();
    heard.set({ sound, stop });
    const isOn = await sound.play();
    if (held.current === sound) setPlaying(isOn);
  }

  return { playing, toggle: () => void toggle() };
}
