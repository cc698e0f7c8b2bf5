import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius as radii } from '@/kernel/ui/theme/tokens';
import { resolveImageAddress } from './image-address';
import { hashPlaceholder, type ImageHashes } from './image-presets';
import { PictureView } from './picture-view';
import { usePictureStart } from './use-picture-start';

interface AppImageProps extends ImageHashes {
  uri?: string | null;
  width?: number;
  height?: number;
  /** Covers the parent instead of drawing a box of its own. */
  fill?: boolean;
  radius?: number;
  backgroundColor?: string;
  contentFit?: 'cover' | 'contain' | 'fill' | 'none';
  transitionMs?: number;
  /** "none" loads from the network every time. */
  cachePolicy?: string;
  fallback?: ReactNode;
  fallbackIcon?: AppIconName;
  fallbackIconColor?: string;
  glyph?: number;
  label?: string;
  /** Cells out of view release their picture with false. */
  active?: boolean;
  /** Long lists let their pictures start after the first frames. */
  defer?: boolean;
  deferMs?: number;
  priority?: 'high' | 'normal' | 'low';
  recyclingKey?: string;
  onLoad?: () => void;
  onError?: () => void;
}

/** One picture in a box that has its size from the first frame, with an icon while there is nothing to show. */
export function AppImage({
  uri,
  width = 72,
  height = 72,
  fill = false,
  radius = radii.md,
  backgroundColor,
  contentFit = 'cover',
  transitionMs = 150,
  cachePolicy,
  fallback,
  fallbackIcon = 'photo',
  fallbackIconColor,
  glyph,
  label,
  active = true,
  defer = false,
  deferMs = 50,
  thumbhash,
  blurhash,
  priority,
  recyclingKey,
  onLoad,
  onError,
}: AppImageProps) {
  const colors = useColors();
  const address = resolveImageAddress(uri, width, fill);
  const started = usePictureStart(active, defer, deferMs);
  const { loading, failed, settle } = usePictureLoad(address);

  const box = [
    styles.centred,
    fill ? StyleSheet.absoluteFill : [styles.box, { width, height, borderRadius: radius }],
    { backgroundColor: backgroundColor ?? colorAlpha(colors.surfaceMuted, 0.8) },
  ];
  const iconColor = fallbackIconColor ?? colors.accent;
  const iconSize = glyph ?? (fill ? 22 : Math.max(9, Math.round(0.4 * Math.min(width, height))));

  if (!address || !started || failed) {
    return (
      <View
        style={box}
        accessible={Boolean(label)}
        accessibilityRole={label ? 'image' : undefined}
        accessibilityLabel={label}
      >
        {fallback ?? <AppIcon name={fallbackIcon} color={iconColor} size={iconSize} />}
      </View>
    );
  }

  const placeholder = hashPlaceholder({ thumbhash, blurhash });
  return (
    <View style={box}>
      <PictureView
        address={address}
        label={label}
        contentFit={contentFit}
        cachePolicy={cachePolicy === 'none' ? 'none' : 'memory-disk'}
        transition={transitionMs}
        placeholder={placeholder}
        placeholderContentFit="cover"
        priority={priority}
        // Without a key, a row that is used again would show the last row's picture until its own is there.
        recyclingKey={recyclingKey ?? address}
        onLoad={() => {
          settle(false);
          onLoad?.();
        }}
        onError={() => {
          settle(true);
          onError?.();
        }}
      />
      {loading &&
        !placeholder &&
        (fallback ?? (
          <AppIcon name={fallbackIcon} color={colorAlpha(iconColor, 0.4)} size={iconSize} />
        ))}
    </View>
  );
}

/** An address that failed is not tried again while it is the last one that failed, unless the network was away. */
function usePictureLoad(address: string | null) {
  const [load, setLoad] = useState({ address, loading: true });
  const [failedAddress, setFailedAddress] = useState<string | null>(null);
  if (load.address !== address) setLoad({ address, loading: true });
  useEffect(() => {
    if (failedAddress === null) return;
    return subscribeOnlineReturn(() => {
      setLoad((held) => ({ ...held, loading: true }));
      setFailedAddress(null);
    });
  }, [failedAddress]);
  return {
    loading: load.loading,
    failed: address !== null && address === failedAddress,
    settle(failed: boolean) {
      setLoad({ address, loading: false });
      if (failed) setFailedAddress(address);
    },
  };
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center', flexGrow: 0, flexShrink: 0, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
