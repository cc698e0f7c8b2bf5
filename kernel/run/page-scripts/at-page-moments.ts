/** A page script's way to do something as soon as the page can have it: pages build themselves at different times. */
export const AT_PAGE_MOMENTS = `function atPageMoments(attempt, delays) {
  if (document.readyState === 'loading') {
    document.addEventListener('DOMContentLoaded', attempt);
    window.addEventListener('load', attempt);
  } else attempt();
  delays.forEach(function (delay) { setTimeout(attempt, delay); });
}`;
