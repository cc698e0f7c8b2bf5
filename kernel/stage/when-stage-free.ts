import { SURFACE_EXIT_MS, stageIsFree, subscribeStage } from './stage';

/** Waits until nothing is in front any more, what was opened just now included. */
export async function whenStageFree(): Promise<void> {
  // A surface takes the stage once it is drawn.
  await new Promise((done) => setTimeout(done, SURFACE_EXIT_MS));
  if (stageIsFree()) return;
  await new Promise<void>((done) => {
    const leave = subscribeStage(() => {
      if (!stageIsFree()) return;
      leave();
      done();
    });
  });
  await whenStageFree();
}
