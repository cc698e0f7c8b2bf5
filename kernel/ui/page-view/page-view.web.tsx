import { useEffect, useEffectEvent, useState } from 'react';
import { type FramePage, openFramePage } from './open-frame-page';
import { PageFailure } from './page-failure';
import { PageFrame } from './page-frame';
import type { PageSource, PageViewProps } from './page-view-types';

interface Shown {
  /** Where the page is now: a link may have led it on. */
  source: PageSource;
  page: FramePage | null;
}

export function PageView(props: PageViewProps) {
  const { ref, label, mayOpen, onLeave, failureText, onMessage, onLoad, onFail } = props;
  const [first] = useState(props);
  const [source, setSource] = useState(first.source);
  const [shown, setShown] = useState<Shown | null>(null);

  const open = useEffectEvent(() => openFramePage({ ...first, source, mayOpen }));
  const fail = useEffectEvent(onFail);
  useEffect(() => {
    let wanted = true;
    void open().then((page) => {
      if (!wanted) return;
      setShown({ source, page });
      if (!page) fail();
    });
    return () => {
      wanted = false;
    };
  }, [source]);

  if (!shown) return null;
  if (!shown.page) return <PageFailure text={failureText} />;
  return (
    <PageFrame
      key={'uri' in shown.source ? shown.source.uri : ''}
      ref={ref}
      page={shown.page}
      label={label}
      storageName={first.storageName}
      script={first.script}
      onMessage={onMessage}
      onLink={(uri) => {
        if (mayOpen(uri)) setSource({ uri });
        else onLeave?.(uri);
      }}
      onLoad={onLoad}
    />
  );
}
