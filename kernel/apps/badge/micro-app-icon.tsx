/*
 * Chooses between three ways to show an app: a vector drawing, a picture, or a tile with letters
 * or an icon. An address that is not worth loading leads straight to the tile. A drawing that
 * fails is replaced by the picture component with the same address, and that one has the tile as
 * its own fallback.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { normalizeR2CdnUrl } from '@/kernel/env/asset-url';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { AppText } from '@/kernel/ui/text/app-text';
import { useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { isEffectiveAppLogoUri } from './app-logo';

/** How an app looks without a logo. */
export interface BadgeProfile {
  icon: AppIconName;
  bgTint: string;
  iconTint: string;
  /**
   * Takes the place of the icon when present; an empty one counts as missing.
   */
  monogram?: string;
}

interface MicroAppIconProps {
  uri?: string | null;
  size: number;
  radius: number;
  iconSize: number;
  profile: BadgeProfile;
}

/**
 * Looks only at what stands before the first question mark, in capitals or not: "one.SVG?v=2"
 * matches, "logo.png?from=x.svg" does not.
 */
const SVG = /^[^?]*\.svg(?:\?|$)/i;

/** The logo; without one, or when it fails, the letters or the icon of the app. */
export function MicroAppIcon({ uri, size, radius, iconSize, profile }: MicroAppIconProps) {
  // Remembers the address that failed, not just that one did: a list reuses this view for other apps.
  const [failedSvg, setFailedSvg] = useState<string | null>(null);
  const logo = isEffectiveAppLogoUri(uri) ? normalizeR2CdnUrl(uri) : undefined;
  const tile = <Tile iconSize={iconSize} profile={profile} />;
  if (!logo) return tile;
  // Compares addresses, so a new address gets its own try without the state being reset.
  if (SVG.test(logo) && failedSvg !== logo) {
    // A drawing leaves a margin inside the frame, at size 40 a side of 27, while a picture fills
    // the full size.
    const side = Math.round(size * 0.68);
    return <SvgUri uri={logo} width={side} height={side} onError={() => setFailedSvg(logo)} />;
  }
  return <AppImage uri={logo} width={size} height={size} radius={radius} fallback={tile} />;
}

function Tile({ iconSize, profile }: Pick<MicroAppIconProps, 'iconSize' | 'profile'>) {
  const { icon, iconTint, monogram } = profile;
  // Letters are smaller than an icon would be: an iconSize of 26 gives 19. They never fall below
  // 10.
  const fontSize = Math.max(10, Math.round(iconSize * 0.72));
  // Only the letters take this ink, which depends on the dark theme; the icon keeps the plain
  // tint.
  const ink = tagInk(iconTint, useIsDark());
  return (
    <View style={styles.tile}>
      {monogram ? (
        <AppText
          allowFontScaling={false}
          selectable={false}
          style={[styles.letters, { color: ink, fontSize }]}
        >
          {monogram}
        </AppText>
      ) : (
        <AppIcon name={icon} size={iconSize} color={iconTint} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center' },
  letters: { fontWeight: '800', letterSpacing: 0.5 },
});
