/*
 * Draws the framed picture of an app at a given size. One resolved look colours the frame, the
 * fallback picture and the corner label alike, so the parts match. The logo itself, and what
 * replaces it when it fails, are left to the icon component, which gets its measures from here.
 * The whole badge is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { resolveDataTypeVisual } from '@/kernel/ui/visuals/data-type-visual';
import { MicroAppIcon } from './micro-app-icon';

interface MicroAppBadgeProps {
  appId: string;
  title: string;
  domain?: string;
  uri?: string | null;
  size: number;
  /** Allows the word "RUN" in the corner of a badge that has the room. */
  showBadge?: boolean;
}

/**
 * Inclusive: a badge of exactly 40 still shows the word.
 */
const LEAST_FOR_PILL = 40;

/** The picture of a micro-app in a list. */
export function MicroAppBadge({
  appId,
  title,
  domain,
  uri,
  size,
  showBadge = true,
}: MicroAppBadgeProps) {
  const locale = useLocale();
  // Resolved even when there is a logo, because the frame and the label take their colours from it
  // and the icon needs it as a fallback.
  const look = resolveDataTypeVisual({ id: appId, appId, title, domain, locale });
  const { tintColor, bgColor, icon, monogram } = look;
  // Grows with the badge: 56 * 0.28 = 15.68 gives 16. The icon gets the same radius, so that a
  // picture fits the corners of the frame.
  const radius = Math.round(size * 0.28);
  const frame = {
    width: size,
    height: size,
    borderRadius: radius,
    borderColor: colorAlpha(tintColor, 0.28),
    backgroundColor: bgColor,
  };
  return (
    // Beside the name of the app its initials would only be read twice.
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.frame, frame]}>
      <MicroAppIcon
        uri={uri}
        size={size}
        radius={radius}
        iconSize={Math.max(14, Math.round(size * 0.46))}
        profile={{ icon, monogram, bgTint: bgColor, iconTint: tintColor }}
      />
      {showBadge && size >= LEAST_FOR_PILL && (
        <View style={[styles.pill, { backgroundColor: colorAlpha(tintColor, 0.85) }]}>
          <AppText selectable={false} style={styles.run}>
            RUN
          </AppText>
        </View>
      )}
    </View>
  );
}

/**
 * The frame clips what reaches beyond its round corners, and the label is placed over the picture
 * without moving it.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  pill: {
    position: 'absolute',
    bottom: 2,
    right: 2,
    borderRadius: 5,
    paddingHorizontal: 3.5,
    paddingVertical: 1,
  },
  run: { color: '#0f172a', fontSize: 7.5, fontWeight: '800', letterSpacing: 0.4 },
});
