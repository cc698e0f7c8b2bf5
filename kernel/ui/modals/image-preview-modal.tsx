/*
 * Draws one picture over a dark scrim, with its name and a close button above and an optional
 * caption below. The owner's `visible` and the address together decide whether the surface is
 * wanted; `useSurfaceLife` gives back the progress that fades and scales the panel, and the
 * `close` that the button calls. Apart from that, a small state follows the picture from loading
 * to loaded or failed, and is stored with the address it was reported for. It lives in the modal
 * and not in the panel, so closing the preview does not forget a failure.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '@/kernel/i18n/use-texts';
import { subscribeOnlineReturn } from '@/kernel/signals/online';
import { AppCloseButton } from '@/kernel/ui/buttons/app-close-button';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { PictureView } from '@/kernel/ui/images/picture-view';
import { grow } from '@/kernel/ui/motion/entry-motion';
import { useReducedMotion } from '@/kernel/ui/motion/reduced-motion';
import { SurfaceWindow } from '@/kernel/ui/sheets/surface-window';
import { useSurfaceLife } from '@/kernel/ui/sheets/use-surface-life';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { previewHeight } from './center-geometry';

interface ImagePreviewModalProps {
  visible: boolean;
  /** Without one nothing shows. */
  imageUrl?: string | null;
  /**
   * Blank text counts as none. The name is drawn in the head and also labels the picture and the
   * surface.
   */
  title?: string | null;
  caption?: string | null;
  /** The preview has closed, or must make room for another surface: `visible` has to turn false. */
  onClose: () => void;
}

export function ImagePreviewModal({
  visible,
  imageUrl,
  title,
  caption,
  onClose,
}: ImagePreviewModalProps) {
  const { common } = useTexts();
  const colors = useColors();
  // With less motion the scale starts from 1 and so stays there; only the opacity still moves.
  const still = useReducedMotion();
  const { top, bottom } = useSafeAreaInsets();
  const windowHeight = useWindowDimensions().height;
  const address = imageUrl ?? '';
  // An owner may set `visible` before it has an address: the surface stays unwanted until both are
  // there.
  const life = useSurfaceLife({
    visible: visible && address !== '',
    onClose,
    enterMs: 260,
    exitMs: 200,
    dropsKeyboard: true,
  });
  const { state, settle } = usePictureState(address);
  // `||` and not `??`, since a title of spaces trims to an empty string, which must fall back too.
  const name = title?.trim() || common.imagePreview;

  // Without an address the panel is not drawn, and the scrim is hidden with it, or a dark layer
  // could stay over nothing while the surface leaves. The panel has a set height, so the picture
  // takes what head and caption leave of it.
  return (
    <SurfaceWindow
      life={life}
      title={name}
      scrimStyle={[styles.scrim, address === '' && styles.gone]}
      style={styles.window}
    >
      {address !== '' && (
        <Animated.View
          style={[
            styles.panel,
            previewHeight({ windowHeight, top, bottom }),
            {
              backgroundColor: colorAlpha(colors.surface, 0.96),
              borderColor: colorAlpha(colors.text, 0.14),
              opacity: life.progress,
              transform: [{ scale: grow(life.progress, still ? 1 : 0.92) }],
            },
          ]}
        >
          <View style={styles.head}>
            <AppText size="heading" numberOfLines={1} style={styles.title}>
              {name}
            </AppText>
            <AppCloseButton label={common.close} onPress={life.close} />
          </View>
          <View style={[styles.picture, { backgroundColor: colorAlpha(colors.bg, 0.6) }]}>
            {state === 'failed' ? (
              <AppIcon name="photo" size={40} color={colors.accent} />
            ) : (
              <PictureView
                key={address}
                address={address}
                label={name}
                contentFit="contain"
                transition={100}
                onLoad={() => settle('loaded')}
                onError={() => settle('failed')}
              />
            )}
            {state === 'loading' && (
              <ActivityIndicator size="small" color={colors.accent} style={styles.spinner} />
            )}
          </View>
          {caption ? (
            <AppText size="caption" tone="muted" numberOfLines={2}>
              {caption}
            </AppText>
          ) : null}
        </Animated.View>
      )}
    </SurfaceWindow>
  );
}

type PictureState = 'loading' | 'loaded' | 'failed';

/** A picture that failed is tried again only when its address has changed in between, or the network has returned. */
function usePictureState(address: string) {
  // The address is kept beside the state, to show when the state belongs to an earlier picture.
  const [load, setLoad] = useState<{ address: string; state: PictureState }>({
    address,
    state: 'loading',
  });
  // Set while drawing, so that React draws again before a new address can show with the old state.
  // The condition ends this after one round. A failed address that gives way to an empty one and
  // then returns is therefore loading again.
  if (load.address !== address) setLoad({ address, state: 'loading' });
  const hasFailed = load.state === 'failed';
  // Listens only while the picture has failed. Going back to loading puts the picture view in the
  // icon's place, which mounts it anew, and the cleanup then ends the subscription.
  useEffect(() => {
    if (hasFailed) return subscribeOnlineReturn(() => setLoad({ address, state: 'loading' }));
  }, [hasFailed, address]);
  return { state: load.state, settle: (state: PictureState) => setLoad({ address, state }) };
}

/**
 * The panel stops growing at 640 points, which 94% reaches in a window about 681 wide. `minHeight:
 * 0` lets the picture shrink within it, and the spinner lies over the picture without taking its
 * touches.
 */
const styles = StyleSheet.create({
  window: { zIndex: 110, alignItems: 'center', justifyContent: 'center' },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.88)' },
  gone: { display: 'none' },
  panel: {
    width: '94%',
    maxWidth: 640,
    padding: space.md,
    gap: space.sm,
    borderWidth: 1,
    borderRadius: radius.lg,
    boxShadow: '0px 12px 36px rgba(0,0,0,0.55)',
    elevation: 24,
    zIndex: 111,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  title: { flex: 1, minWidth: 0, fontWeight: '700' },
  picture: {
    flex: 1,
    minHeight: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    overflow: 'hidden',
  },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
