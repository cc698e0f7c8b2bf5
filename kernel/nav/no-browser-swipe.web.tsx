const RULE = 'html{overscroll-behavior-x:none}';

/** Mounted once, at the root: a browser would go back by the same swipe that closes a sheet or scrolls a rail. */
export function NoBrowserSwipe() {
  return <style>{RULE}</style>;
}
