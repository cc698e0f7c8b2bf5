import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession, useSessionIdentityKey } from '@/kernel/hooks';
import { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { useTexts } from '@/kernel/i18n/use-texts';
import { wonderVoices } from '@/kernel/wonder/lists/community-list';
import { useCommunityRows } from '@/kernel/wonder/lists/use-community-rows';
import { useWonderRail } from '@/kernel/wonder/lists/use-wonder-rail';
import { WonderMindClash } from '@/kernel/wonder/play/mind-clash';
import { useWonderRefresh } from '@/kernel/wonder/screen/reread';
import { wonderComments } from '@/kernel/wonder/showcase-people';
import { wonderRhythm } from '@/kernel/wonder/sparks/look/tokens';
import { localVoice } from './comment-rows';
import { WonderSparkDispatch } from './spark-dispatch';
import { Voices } from './voices';

interface Own {
  account: string;
  /** What the user has said since they came, the newest first. */
  voices: readonly ReturnType<typeof localVoice>[];
}

/** A question to take sides on, room for a thought, and what others say. */
export function WonderComments() {
  const texts = useTexts(WONDER_PLAY_TEXTS);
  const session = useSession();
  const account = useSessionIdentityKey();
  const rail = useWonderRail('buzz', account);
  const told = useCommunityRows(wonderVoices);
  useWonderRefresh('buzz', wonderVoices.read);
  const [own, setOwn] = useState<Own>({ account, voices: [] });
  if (own.account !== account) setOwn({ account, voices: [] });

  function drop(text: string) {
    setOwn({ account, voices: [localVoice(text, session), ...own.voices] });
    // The list shows only what the user likes. Their new comment would not be in it, so all are shown.
    if (rail.only) rail.move(false);
  }

  // The time is added here, so that it follows a change of the app's language.
  const said = own.voices.map((voice) => ({ ...voice, time: texts.showcase.justNow }));
  return (
    <View style={styles.segment}>
      <WonderMindClash />
      <WonderSparkDispatch onDropSpark={drop} />
      <Voices
        rows={[...said, ...(told ?? wonderComments(texts))]}
        only={rail.only}
        onMove={rail.move}
      />
    </View>
  );
}

const styles = StyleSheet.create({ segment: { gap: wonderRhythm.block } });
