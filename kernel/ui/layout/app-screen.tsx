import type { ReactNode } from 'react';
import { AppKeyboardAvoid } from '@/kernel/keyboard/keyboard-avoid';
import { SwipeGestureContainer } from '@/kernel/nav/swipe-gesture-container';
import { AppSurface } from './app-surface';
import { COLUMN } from './column';

interface AppScreenProps {
  disableSwipeBack?: boolean;
  children?: ReactNode;
}

/** The root of a full screen: makes room for the keyboard and takes the back swipe. */
export function AppScreen({ disableSwipeBack = false, children }: AppScreenProps) {
  return (
    <AppKeyboardAvoid>
      <AppSurface>
        <SwipeGestureContainer disabled={disableSwipeBack} style={COLUMN}>
          {children}
        </SwipeGestureContainer>
      </AppSurface>
    </AppKeyboardAvoid>
  );
}
