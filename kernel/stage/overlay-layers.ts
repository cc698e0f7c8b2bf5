import { useEffect, useEffectEvent } from 'react';
import { coverPage } from '@/kernel/platform/browser-back';
import { useStageDepth } from './stage-depth';

/** Answers whether it handled the key. */
type LayerKeyHandler = (key: string) => boolean;

interface OverlayLayer {
  depth: number;
  close: () => void;
  onKey?: LayerKeyHandler;
}

/** In the order of opening. */
const layers = new Set<OverlayLayer>();

export function registerOverlayLayer(
  depth: number,
  close: () => void,
  onKey?: LayerKeyHandler,
): () => void {
  const layer = { depth, close, onKey };
  layers.add(layer);
  coverPage();
  return () => {
    layers.delete(layer);
  };
}

export function closeTopOverlayLayer(): boolean {
  const top = topLayer();
  top?.close();
  return top !== null;
}

/** For hosts with keys of their own. @public */
export function sendKeyToTopOverlayLayer(key: string): boolean {
  return topLayer()?.onKey?.(key) ?? false;
}

export function overlayLayerCount(): number {
  return layers.size;
}

/** Keeps an open surface among the layers that a back swipe closes, the topmost first. */
export function useEscapeToClose(
  open: boolean,
  onClose: () => void,
  onKey?: LayerKeyHandler,
): void {
  const depth = useStageDepth();
  const close = useEffectEvent(onClose);
  const handleKey = useEffectEvent((key: string) => onKey?.(key) ?? false);

  useEffect(() => {
    if (!open) return;
    return registerOverlayLayer(
      depth,
      () => close(),
      (key) => handleKey(key),
    );
  }, [open, depth]);
}

/** A system modal hands its surface the back key, and in a browser Escape, as its close request. */
export function requestCloseOnNative(onRequestClose: () => void): () => void {
  return onRequestClose;
}

/** The deepest layer, of equally deep ones the last opened. */
function topLayer(): OverlayLayer | null {
  let top: OverlayLayer | null = null;
  for (const layer of layers) {
    if (!top || layer.depth >= top.depth) top = layer;
  }
  return top;
}
