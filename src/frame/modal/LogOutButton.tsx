import { dispatch, toggleForceLogout, useAppSelector } from '../../core';
import type { ButtonProps } from '../../ui';
import { DialogButton } from './DialogButton';

/** The way out of a screen that shows nothing of the game. */
export function LogOutButton({ children = 'LOG OUT', ...button }: Partial<ButtonProps>) {
  const isLeaving = useAppSelector(({ navigation }) => navigation.forceLogout);
  return (
    <DialogButton {...button} isLoading={isLeaving} onPress={() => dispatch(toggleForceLogout(true))}>
      {children}
    </DialogButton>
  );
}
