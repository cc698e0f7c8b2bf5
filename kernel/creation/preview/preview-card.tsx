import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { ImagePreviewModal } from '@/kernel/ui/modals/image-preview-modal';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { JobAudioPane } from './audio-pane';
import { CreatePanelPager } from './panel-pager';
import type { JobPreview } from './resolve-preview';
import { StillFrame } from './still-frame';
import { JobTextHead } from './text-head';

/** How much of the screen the picture fills once it is tapped. */
const WHOLE_SIZE = '90%';

interface CreateJobPreviewProps {
  preview: JobPreview;
  /** For an owner who has something to put between the work and what is told of it. */
  withoutCaption?: boolean;
}

/** A finished work, to be looked at, heard or read. */
export function CreateJobPreview({ preview, withoutCaption = false }: CreateJobPreviewProps) {
  const { job } = useTexts(CREATION_TEXTS);
  const [isWhole, setWhole] = useState(false);
  const { kind, url, coverUrl, body, panels, panelCount, sample } = preview;
  const showsWords = body && (kind === 'text' || !withoutCaption);
  const still = stillOf(preview);
  const isHeard = kind === 'audio' && url;
  const isFilm = kind === 'video' && url;
  if (!isHeard && !isFilm && !still && !panels?.length && !showsWords) return null;

  return (
    <>
      <View style={styles.parts}>
        {isHeard && <JobAudioPane key={url} url={url} coverUrl={coverUrl} />}
        {/* Without a cover the film's own address may still give a picture. */}
        {isFilm && <StillFrame uri={coverUrl ?? url} label={job.preview} fallbackIcon="play" />}
        {still && (
          <Touchable
            label={sample ? job.preview : `${job.preview}, ${WHOLE_SIZE}`}
            onPress={() => setWhole(true)}
          >
            <StillFrame uri={still}>
              {!sample && (
                <View style={styles.zoom}>
                  <AppIcon name="search" size={11} color="#fff" />
                  <AppText size="caption" selectable={false} style={styles.white}>
                    {WHOLE_SIZE}
                  </AppText>
                </View>
              )}
            </StillFrame>
          </Touchable>
        )}
        {panels && <CreatePanelPager panels={panels} panelCount={panelCount} />}
        {showsWords && (
          <PreviewWords title={kind === 'text' ? job.fullText : job.caption} text={body} />
        )}
      </View>
      <ImagePreviewModal
        visible={isWhole}
        imageUrl={still}
        title={job.preview}
        caption={body}
        onClose={() => setWhole(false)}
      />
    </>
  );
}

/** What is told of a work that is looked at or heard. */
export function CreateJobCaption({ preview: { kind, body } }: { preview: JobPreview }) {
  const { caption } = useTexts(CREATION_TEXTS).job;
  return kind !== 'text' && body ? <PreviewWords title={caption} text={body} /> : null;
}

function PreviewWords({ title, text }: { title: string; text: string }) {
  return (
    <AppCard style={styles.words}>
      <JobTextHead title={title} text={text} />
      <AppText selectable>{text}</AppText>
    </AppCard>
  );
}

/** The picture that fills the screen when it is tapped. Beside a sound or a film the cover stands in their own pane. */
function stillOf({ kind, url, coverUrl }: JobPreview): string | undefined {
  if (kind === 'text') return undefined;
  if (kind === 'image') return url ?? coverUrl;
  return url ? undefined : coverUrl;
}

const styles = StyleSheet.create({
  parts: { gap: space.md },
  words: { gap: space.xs, padding: space.md },
  zoom: {
    position: 'absolute',
    end: space.sm,
    bottom: space.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: space.xs,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  white: { color: '#fff' },
});
