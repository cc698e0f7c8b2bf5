import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { textsNow } from '@/kernel/i18n/texts';
import { resetSurfaces } from '@/kernel/shell/errors/reset-surfaces';
import { createLateCode, type LateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import type { LazyScreen } from '@/kernel/surfaces/screens/lazy-screen';
import { showToast } from '@/kernel/ui/toast/show-toast';

/** A surface with a window of its own: it is fetched and mounted when it first opens, and stays from then on. */
export function lateSurface<Props extends object>(
  fetch: () => Promise<ComponentType<Props>>,
): LazyScreen<Props & { visible: boolean }> {
  const code = createLateCode(fetch);
  const draw = (props: Props & { visible: boolean }) => (
    <Late code={code} visible={props.visible} props={props} />
  );
  return Object.assign(draw, { load: code.load });
}

interface LateProps<Props> {
  code: LateCode<ComponentType<Props>>;
  visible: boolean;
  props: Props;
}

function Late<Props extends object>({ code, visible, props }: LateProps<Props>) {
  const [opened, setOpened] = useState(visible);
  if (visible && !opened) setOpened(true);
  const { value: Surface, misses } = useLateCode(code, visible);

  const giveUp = useEffectEvent(() => {
    if (visible) closeMissedSurface();
  });
  useEffect(() => {
    if (misses > 0) giveUp();
  }, [misses]);

  return opened && Surface ? <Surface {...props} /> : null;
}

/** What was opened can't be shown: it must not hold the stage, and the next tap tries again. */
export function closeMissedSurface(): void {
  resetSurfaces();
  showToast(textsNow().common.unreachedBody, { type: 'warning' });
}
