/*
 * Checks the order in which surfaces show and close, and which route changes spare the one in
 * front. Each surface is just an id whose show and close callbacks write to one shared list. The
 * stage keeps its state in the module, so every test starts from a cleared stage, and Jest's clock
 * steps through the waits.
 */
import * as stage from './stage';

const heard: string[] = [];
const ids = ['a', 'b', 'c'];
const take = (id: string) => stage.takeStage(id, () => heard.push(`${id} shows`));

beforeEach(() => {
  // clearStage does nothing on an empty stage, so one is taken first to make sure the time of
  // leaving is set anew.
  take('before');
  stage.clearStage();
  // Far beyond the 32 ms hand-off, so the first surface a test takes shows at once.
  jest.advanceTimersByTime(5000);
  for (const id of ids) stage.bindStageCloser(id, () => heard.push(`${id} closes`));
  heard.length = 0;
});

afterEach(() => {
  for (const id of ids) stage.unbindStageCloser(id);
});

test('a newcomer waits for the exit of whom it displaces', () => {
  take('a');
  take('b');
  expect(heard).toEqual(['a shows', 'a closes']);
  // b is the occupant by now, so this late leave changes nothing and b still waits its full 240
  // ms.
  stage.leaveStage('a');
  expect(stage.stageOccupant()).toBe('b');
  jest.advanceTimersByTime(239);
  expect(heard).toHaveLength(2);
  jest.advanceTimersByTime(1);
  expect(heard).toEqual(['a shows', 'a closes', 'b shows']);
});

test('a third newcomer shows when the second was due, and the second never does', () => {
  take('a');
  take('b');
  jest.advanceTimersByTime(200);
  take('c');
  // c took over b's running timer: 200 + 40 makes the 240 ms counted from b's arrival.
  jest.advanceTimersByTime(40);
  expect(heard).toEqual(['a shows', 'a closes', 'b closes', 'c shows']);
  jest.advanceTimersByTime(1000);
  expect(heard).toHaveLength(4);
});

test('after a surface left by itself, the next one comes within a blink', () => {
  take('a');
  stage.leaveStage('a');
  jest.advanceTimersByTime(10);
  take('b');
  // 10 ms of the 32 had passed when b came, so it waits 22: not yet at 21, but one later.
  jest.advanceTimersByTime(21);
  expect(heard).toEqual(['a shows']);
  jest.advanceTimersByTime(1);
  expect(heard).toEqual(['a shows', 'b shows']);
});

test('listeners hear only real changes; the holder may take the stage again', () => {
  const events: string[] = [];
  const stop = stage.subscribeStage((event) => events.push(event));
  stage.clearStage();
  stage.leaveStage('a');
  take('a');
  // Taking again emits another event and shows at once, but doesn't close the holder.
  take('a');
  stage.leaveStage('b');
  stage.leaveStage('a');
  stop();
  expect(events).toEqual(['taken', 'taken', 'left']);
  expect(heard).toEqual(['a shows', 'a shows']);
});

test('clearing sends away a newcomer that still waits, without ever showing it', () => {
  take('a');
  take('b');
  stage.clearStage();
  jest.advanceTimersByTime(1000);
  expect(heard).toEqual(['a shows', 'a closes', 'b closes']);
  expect(stage.stageIsFree()).toBe(true);
});

test('a surface whose closing opens another one leaves a single newcomer to show', () => {
  stage.bindStageCloser('a', () => take('c'));
  take('a');
  // Closing a takes the stage for c while b still waits, so c replaces b's show callback and b is
  // told to close.
  take('b');
  jest.advanceTimersByTime(1000);
  expect(heard).toEqual(['a shows', 'b closes', 'c shows']);
  expect(stage.stageOccupant()).toBe('c');
});

test('of several screens asked for in a row, none closes what was opened after them', () => {
  stage.expectRouteChange();
  stage.expectRouteChange();
  take('a');
  stage.clearStageOnRouteChange();
  // No path is given, so each call uses up the oldest announcement still within its grace time.
  stage.clearStageOnRouteChange();
  expect(heard).toEqual(['a shows']);
  stage.clearStageOnRouteChange();
  expect(heard).toEqual(['a shows', 'a closes']);
});

test('a surface stays however late the route arrives where the change led, and by whatever screens', () => {
  stage.expectRouteChange('/run/a');
  stage.expectRouteChange('/');
  take('a');
  // Well past the 1200 ms grace, so only a matching path can spare the surface now.
  jest.advanceTimersByTime(60_000);
  stage.clearStageOnRouteChange('/run/a');
  stage.clearStageOnRouteChange('/');
  expect(heard).toEqual(['a shows']);
  stage.clearStageOnRouteChange('/');
  expect(heard).toEqual(['a shows', 'a closes']);
});

test('only the first route change after its announcement spares what is in front', () => {
  stage.expectRouteChange();
  take('a');
  jest.advanceTimersByTime(1199);
  expect(stage.isRouteChangeDue()).toBe(true);
  stage.clearStageOnRouteChange();
  expect(stage.isRouteChangeDue()).toBe(false);
  expect(stage.stageOccupant()).toBe('a');
  stage.clearStageOnRouteChange();
  expect(heard).toEqual(['a shows', 'a closes']);
});
