import { type CSSProperties, lazy, Suspense, useState } from 'react';
import type { PictureViewProps } from './picture-props';

const HashedPicture = lazy(async () => ({
  default: (await import('./hashed-picture')).HashedPicture,
}));

/**
 * A browser loads, keeps and fits pictures by itself: the library comes for placeholders alone. No request headers: with
 * them the browser would have to fetch by script, which other origins refuse.
 */
export function PictureView(props: PictureViewProps) {
  if (!props.placeholder) return <PlainPicture key={props.address} {...props} />;
  return (
    <Suspense fallback={null}>
      <HashedPicture {...props} />
    </Suspense>
  );
}

function PlainPicture({
  address,
  label = '',
  contentFit,
  priority,
  transition,
  onLoad,
  onError,
}: PictureViewProps) {
  const [shown, setShown] = useState(false);
  const show = () => {
    setShown(true);
    onLoad?.();
  };
  const look: CSSProperties = {
    ...FILL,
    objectFit: contentFit,
    opacity: shown ? 1 : 0,
    transition: `opacity ${transition ?? 0}ms`,
  };
  return (
    <img
      alt={label}
      src={address}
      loading="lazy"
      decoding="async"
      draggable={false}
      fetchPriority={priority === 'high' || priority === 'low' ? priority : 'auto'}
      style={look}
      onLoad={show}
      onError={onError}
    />
  );
}

const FILL = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
