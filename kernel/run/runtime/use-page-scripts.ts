import { useRef, useState } from 'react';
import type { PageViewHandle } from '@/kernel/ui/page-view/page-view-types';

/** Runs scripts in the page. Those that come before the page is there wait for it. */
export function usePageScripts() {
  const page = useRef<PageViewHandle>(null);
  const [line] = useState(() => {
    let waiting: string[] | null = [];
    const run = (script: string) => page.current?.injectJavaScript(`${script}; true;`);
    return {
      inject(script: string) {
        if (!script) return;
        if (waiting) waiting.push(script);
        else run(script);
      },
      /** Another page is on its way. */
      awaitPage() {
        waiting = waiting ?? [];
      },
      notePage() {
        const scripts = waiting ?? [];
        waiting = null;
        scripts.forEach(run);
      },
    };
  });
  return { page, ...line };
}
