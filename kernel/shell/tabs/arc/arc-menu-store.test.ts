/*
 * Checks how the arc menu and a sheet take turns on the stage they share, with a clock that the
 * tests move by hand. The store and the stage live outside the tests, so each one begins by
 * closing the menu.
 */
import { bindStageCloser, stageIsFree, takeStage } from '@/kernel/stage/stage';
import { currentArcMenu, setArcMenuOpen, subscribeArcMenu, toggleArcMenu } from './arc-menu-store';

const shown: boolean[] = [];
subscribeArcMenu(({ open }) => shown.push(open));

// The record is emptied last, since the closing itself may add to it.
beforeEach(() => {
  setArcMenuOpen(false);
  jest.advanceTimersByTime(1000);
  shown.length = 0;
});

test('two quick presses leave the menu closed, say nothing and keep the stage free', () => {
  const closeSheet = jest.fn();
  bindStageCloser('sheet', closeSheet);
  takeStage('sheet', () => {});
  toggleArcMenu();
  toggleArcMenu();
  jest.advanceTimersByTime(1000);
  expect(shown).toEqual([]);
  expect(closeSheet).toHaveBeenCalledTimes(1);
  expect(stageIsFree()).toBe(true);
});

test('the menu waits for the exit of an open sheet, and goes when another one opens', () => {
  takeStage('sheet', () => {});
  jest.advanceTimersByTime(1000);
  toggleArcMenu();
  // The exit takes 240 ms in all: at 239 the menu must still be closed.
  jest.advanceTimersByTime(239);
  expect(currentArcMenu().open).toBe(false);
  jest.advanceTimersByTime(1);
  expect(currentArcMenu().open).toBe(true);

  const showSheet = jest.fn();
  takeStage('sheet', showSheet);
  expect(currentArcMenu().open).toBe(false);
  jest.advanceTimersByTime(240);
  expect(showSheet).toHaveBeenCalledTimes(1);
  expect(shown).toEqual([true, false]);
});
