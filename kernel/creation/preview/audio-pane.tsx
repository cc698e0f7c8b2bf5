/*
 * Puts the play and pause button for one sound below its cover, if it has one. `useSound` gives
 * the playing state and the toggle for the address; both go straight on to the brief, so its
 * button and title follow the player.
 */
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { space } from '@/kernel/ui/theme/tokens';
import { AppAudioBrief } from './audio-brief';
import { StillFrame } from './still-frame';
import { useSound } from './use-sound';

interface JobAudioPaneProps {
  /** Another address needs another pane: a pane keeps its player. */
  url: string;
  coverUrl?: string;
}

export function JobAudioPane({ url, coverUrl }: JobAudioPaneProps) {
  const { job } = useTexts(CREATION_TEXTS);
  const { playing, toggle } = useSound(url);
  // The title names what a press will do, not the state: it reads `job.pause` while the sound
  // plays.
  return (
    <View style={styles.pane}>
      {coverUrl && <StillFrame uri={coverUrl} fallbackIcon="music" />}
      <AppAudioBrief
        size={48}
        playing={playing}
        onPlay={toggle}
        playLabel={job.play}
        pauseLabel={job.pause}
        title={playing ? job.pause : job.play}
        preview={job.preview}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pane: { gap: space.md } });
