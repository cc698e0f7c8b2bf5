/*
 * Fills the shared HeroFrame for an app: a square emblem with the app's picture or a grid glyph, a
 * word for the job's state, and three chips with the same texts on every app card. The job status
 * drives both the word and a dot on the emblem's corner. The accent from the marks tints the
 * borders, chips and dot, and the remaining colours follow the theme.
 */
import { StyleSheet, View } from 'react-native';
import { isJobInFlight } from '@/kernel/bff/creation/creation-job';
import { useTexts } from '@/kernel/i18n/use-texts';
import { feedPictureStart } from '@/kernel/ui/feed/feed-card-class';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { radius } from '@/kernel/ui/theme/tokens';
import { EMBLEM, HeroFrame, type HeroProps } from './hero-frame';

interface CreationMicroappHeroProps extends HeroProps {
  /**
   * Address of the app's picture. When it is missing or empty the grid glyph is drawn, the same
   * one AppImage is given as its fallback.
   */
  icon?: string;
  /** Of its job. */
  status: string;
  /** The card's place in its list. */
  index: number;
}

/** An app, and what every app here is. */
export function CreationMicroappHero({ icon, status, index, ...hero }: CreationMicroappHeroProps) {
  const { accent } = hero.marks;
  const { apps } = useTexts();
  const isDark = useIsDark();
  const themed = looks(useColors(), isDark);
  // Text and glyphs take this ink, worked out from the accent and the theme, while borders and
  // fills use the accent itself.
  const ink = tagInk(accent, isDark);
  const busy = isJobInFlight({ status });
  const chip = { borderColor: colorAlpha(accent, 0.22), backgroundColor: colorAlpha(accent, 0.08) };
  // Being in flight is tested first, then completion. A status that is neither, such as that of a
  // failed job, gives null, and the frame then shows no word beside the time.
  return (
    <HeroFrame
      {...hero}
      state={busy ? apps.generating : status === 'completed' ? apps.ready : null}
      emblem={
        <View style={[styles.emblem, themed.emblem, { borderColor: colorAlpha(accent, 0.38) }]}>
          {icon ? (
            <AppImage
              uri={icon}
              width={PICTURE}
              height={PICTURE}
              radius={13}
              fallbackIcon="grid"
              defer
              {...feedPictureStart(index)}
            />
          ) : (
            <AppIcon name="grid" size={24} color={ink} />
          )}
          {busy && <View style={[styles.dot, themed.dot, { backgroundColor: accent }]} />}
        </View>
      }
    >
      <View style={styles.specs}>
        {[apps.specNative, apps.specInteractive, apps.specInstant].map((spec) => (
          <AppText key={spec} numberOfLines={1} style={[styles.spec, chip, { color: ink }]}>
            {spec}
          </AppText>
        ))}
      </View>
    </HeroFrame>
  );
}

/**
 * The emblem's inside: 52 wide less a border of 1.5 on both sides leaves 49. Change it together
 * with EMBLEM or the border width.
 */
const PICTURE = 49;

const looks = themedStyles(({ bg, surface }) => ({
  emblem: { backgroundColor: colorAlpha(surface, 0.95) },
  dot: { borderColor: bg },
}));

/**
 * The dot stands 2 outside the emblem's corner, so the emblem must not clip its overflow. Using
 * end instead of right moves it to the other side in right-to-left layouts.
 */
const styles = StyleSheet.create({
  emblem: {
    width: EMBLEM,
    height: EMBLEM,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 15,
  },
  dot: {
    position: 'absolute',
    end: -2,
    bottom: -2,
    width: 10,
    height: 10,
    borderWidth: 1.5,
    borderRadius: radius.pill,
  },
  specs: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  spec: {
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: radius.pill,
    fontSize: 11,
    fontWeight: '600',
  },
});
