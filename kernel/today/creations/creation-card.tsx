/*
 * Shows one work as a card: a pressable upper part and two buttons below it. Status and progress
 * are first turned into marks, and feedCardClass picks a look from the kind, the tag and whether
 * it is audio. The look selects one of the app, audio and article heroes, or the media layout with
 * its optional cover. The marks travel to whichever part draws the head, so chips and meter are
 * worked out once for all looks.
 */
import { StyleSheet, View } from 'react-native';
import { isJobInFlight, isJobLost } from '@/kernel/bff/creation/creation-job';
import type { WorkMediaKind } from '@/kernel/creation/works/creation-work';
import { formatNoteCreatedAt } from '@/kernel/i18n/note-stamp';
import { CardPress } from '@/kernel/ui/buttons/card-press';
import { PillButton } from '@/kernel/ui/buttons/pill-button';
import { feedCardClass } from '@/kernel/ui/feed/feed-card-class';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CreationMicroappHero } from './card/app-hero';
import { CreationArticleHero } from './card/article-hero';
import { CreationAudioHero } from './card/audio-hero';
import { CreationCover } from './card/cover';
import { WorkStamp } from './card/hero-frame';
import { WorkChips, type WorkMarks, WorkMeter } from './card/work-marks';
import { askAboutWork } from './work-chat';

interface AppCreationCardProps {
  title: string;
  body?: string;
  createdAt?: string;
  tag: string;
  tagColor?: string;
  /** Whether the work is published, in a word. */
  badge?: string | null;
  status?: string;
  statusLabel?: string;
  /** Percent. */
  progress?: number;
  /**
   * Its use depends on the look: the icon of an app, the record of a sound work, or the large
   * picture of a media card. An article does not use it.
   */
  cover?: string;
  mediaKind?: WorkMediaKind;
  kind?: string;
  /** The card's place in its list. */
  index?: number;
  previewLabel: string;
  icon?: AppIconName;
  chatLabel: string;
  onPreview: () => void;
  /** Without it the assistant is asked about the work. */
  onChat?: () => void;
}

/** Something that the user has made, or is having made. */
export function AppCreationCard({
  title,
  body = '',
  createdAt,
  tag,
  tagColor,
  badge,
  status = 'completed',
  statusLabel,
  progress = 100,
  cover,
  mediaKind = 'image',
  kind,
  index = 0,
  previewLabel,
  icon,
  chatLabel,
  onPreview,
  onChat,
}: AppCreationCardProps) {
  const colors = useColors();
  const isDark = useIsDark();
  // A work without a colour of its own takes the theme's accent, and all parts of the card then
  // share it.
  const accent = tagColor ?? colors.accent;
  const busy = isJobInFlight({ status });
  // A job in flight shows its meter even at 0. Otherwise the progress must lie strictly between
  // the ends: 40 is shown, while 0 and 100 give a null meter. With the default of 100, a finished
  // work has none.
  const isGrowing = busy || (progress > 0 && progress < 100);
  const marks: WorkMarks = {
    tag,
    accent,
    badge,
    statusLabel,
    lost: isJobLost({ status }),
    meter: isGrowing ? progress : null,
  };
  const look = feedCardClass({ kind, tag, play: mediaKind === 'audio' });
  const timeText = formatNoteCreatedAt(createdAt);
  const hero = { title, marks, timeText };
  // The looks without a hero. With a cover the marks lie on the picture; without one PlainHead
  // draws them above the title, so they appear once either way.
  const isMedia = look === 'video' || look === 'plain';

  // The buttons stand outside CardPress, so pressing one does not also press the card. The body is
  // skipped for an article, whose hero already quotes it. Overflow is hidden on the card so that
  // the cover follows its rounded corners.
  return (
    <View style={[styles.card, cardLook(colors, isDark)]}>
      <CardPress label={title} onPress={onPreview} pressedStyle={styles.pressed}>
        {look === 'app' && (
          <CreationMicroappHero {...hero} icon={cover} status={status} index={index} />
        )}
        {look === 'audio' && <CreationAudioHero {...hero} cover={cover} index={index} />}
        {look === 'article' && <CreationArticleHero {...hero} quote={body} />}
        {isMedia && cover ? (
          <CreationCover
            uri={cover}
            marks={marks}
            mediaKind={mediaKind}
            play={!busy && mediaKind === 'video'}
            busy={busy}
            index={index}
          />
        ) : null}
        {isMedia && (
          <View style={styles.texts}>
            {!cover && <PlainHead marks={marks} />}
            <AppText numberOfLines={2} style={styles.title}>
              {title}
            </AppText>
            <WorkStamp text={timeText} />
          </View>
        )}
        {body !== '' && look !== 'article' && (
          <AppText size="caption" tone="muted" numberOfLines={2} style={styles.body}>
            {body}
          </AppText>
        )}
      </CardPress>
      <View style={styles.actions}>
        <PillButton
          label={previewLabel}
          icon={icon ?? (look === 'app' ? 'play' : 'wand')}
          color={accent}
          hitSlop={REACH}
          style={styles.action}
          onPress={onPreview}
        />
        <PillButton
          label={chatLabel}
          icon="robot"
          quiet
          hitSlop={REACH}
          style={styles.action}
          onPress={onChat ?? (() => askAboutWork({ title, body, kind }))}
        />
      </View>
    </View>
  );
}

/**
 * WorkMeter draws nothing for a null meter, and the chips then take the full width.
 */
function PlainHead({ marks }: { marks: WorkMarks }) {
  return (
    <View style={styles.head}>
      <WorkChips marks={marks} />
      <WorkMeter marks={marks} />
    </View>
  );
}

/**
 * The drawn height of a button. The reach below adds (44 - 34) / 2 = 5 above and below, which
 * brings the touch area to 44. The buttons' minHeight must stay tied to it.
 */
const ACTION = 34;
/** A finger's height, known beforehand: measured, each button would be drawn twice. */
const REACH = { top: (44 - ACTION) / 2, bottom: (44 - ACTION) / 2 };

const styles = StyleSheet.create({
  card: { borderRadius: 18, overflow: 'hidden' },
  pressed: { opacity: 0.9 },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  texts: { gap: space.xs, padding: space.md, paddingBottom: 0 },
  body: { paddingTop: space.xs, paddingHorizontal: space.md },
  title: { fontSize: 16, fontWeight: '700', letterSpacing: -0.2 },
  actions: {
    flexDirection: 'row',
    gap: space.sm,
    padding: space.md,
  },
  action: { flex: 1, minWidth: 0, minHeight: ACTION, borderRadius: radius.md },
});
