/*
 * Shows the parts of the voice sheet without recording anything. The player is given a sample song
 * from the app's own server, and plain flags take the place of a real recording.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getAppEnv } from '@/kernel/env/app-env';
import { space } from '@/kernel/ui/theme/tokens';
import { VoiceOptionRow } from '@/kernel/voice/voice-option-row';
import { VoiceOrb } from '@/kernel/voice/voice-orb';
import { VoicePlayerBar } from '@/kernel/voice/voice-player';
import { VoiceWave } from '@/kernel/voice/voice-wave';

/** What the voice sheet shows only with a recording, which a browser does not keep. */
export function VoiceGallery() {
  const [attaches, setAttaches] = useState(true);
  // Drives the wave and the orb together: a press on the orb flips it, and both follow.
  const [records, setRecords] = useState(false);
  return (
    <View style={{ gap: space.md }}>
      <VoicePlayerBar
        audioUri={`${getAppEnv().apiBaseUrl}/samples/song.wav`}
        totalDurationSeconds={3}
      />
      <VoiceOptionRow attachAudio={attaches} onToggle={setAttaches} />
      <VoiceWave active={records} />
      <VoiceOrb recording={records} onToggle={() => setRecords(!records)} />
    </View>
  );
}
