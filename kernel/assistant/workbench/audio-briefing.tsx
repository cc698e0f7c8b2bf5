import { useEffect, useRef, useState } from 'react';
import { AssistantAudioCard } from '@/kernel/assistant/kit/views/audio-card';
import { ASSISTANT_TEXTS } from '@/kernel/i18n/english/assistant';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { useTexts } from '@/kernel/i18n/use-texts';
import { hapticLight } from '@/kernel/platform/haptics';
import { speakText, stopSpeaking } from '@/kernel/system/speech';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { useAssistantBubbleLive } from './live-notice';

/** The first notice of the day, read aloud. */
export function AudioBriefing() {
  const { apps } = useTexts();
  const { assistant } = useTexts(ASSISTANT_TEXTS);
  const language = useLocale();
  const live = useAssistantBubbleLive('notif-1');
  const [isPlaying, setIsPlaying] = useState(false);
  // Counts the playbacks. A stopped one may report its end after the next has begun, and must be ignored then.
  const run = useRef(0);

  useEffect(() => {
    if (isPlaying) return () => void stopSpeaking();
  }, [isPlaying]);

  async function play(): Promise<void> {
    run.current += 1;
    const started = run.current;
    setIsPlaying(true);
    const notice = live ? `${live.title}\n${live.body}` : assistant.notifOneBody;
    const isHeard = await speakText(`${assistant.audioPreview} ${notice}`, { language });
    if (run.current !== started) return;
    setIsPlaying(false);
    if (!isHeard) showToast(apps.unavailableDefault, { type: 'warning' });
  }

  return (
    <AssistantAudioCard
      // Nobody knows how long a voice takes.
      duration=""
      playing={isPlaying}
      onHaptic={hapticLight}
      onPlay={(wanted) => (wanted ? void play() : setIsPlaying(false))}
    />
  );
}
