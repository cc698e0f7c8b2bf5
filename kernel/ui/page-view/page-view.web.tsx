/*
 * Opens a page in the background and shows nothing, a failure text or a frame, depending on what
 * came of it. Links and reloads only set a new source, which makes the effect open it; the fresh
 * key of the result then mounts a new frame.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type FramePage, openFramePage } from './open-frame-page';
import { PageFailure } from './page-failure';
import { PageFrame } from './page-frame';
import type { PageSource, PageViewProps } from './page-view-types';

export function PageView(props: PageViewProps) {
  const { ref, label, mayOpen, onLeave, failureText, onLoad, onFail } = props;
  const [first] = useState(props);
  /** Where the page is now: a link may have led it on. */
  const [source, setSource] = useState(first.source);
  /** Undefined until it is there. */
  const [page, setPage] = useState<FramePage | null>();

  const open = useEffectEvent((from: PageSource) =>
    openFramePage({ ...first, source: from, mayOpen }),
  );
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    let wanted = true;
    // A new source or an unmount clears the flag, so a slow answer can't replace a later page or
    // report a failure.
    void open(source).then((opened) => {
      if (!wanted) return;
      setPage(opened);
      if (!opened) fail();
    });
    return () => {
      wanted = false;
    };
  }, [source]);

  // Holds for the first opening alone: later ones leave the old page standing until their result
  // arrives.
  if (page === undefined) return null;
  if (!page) return <PageFailure text={failureText} />;
  return (
    <PageFrame
      key={page.key}
      ref={ref}
      page={page}
      label={label}
      storageName={first.storageName}
      script={first.script}
      onMessage={props.onMessage}
      onTouch={props.onTouch}
      onReload={() => setSource({ ...source })}
      onLink={(uri) => {
        if (mayOpen(uri)) setSource({ uri });
        else onLeave?.(uri);
      }}
      onLoad={onLoad}
    />
  );
}
