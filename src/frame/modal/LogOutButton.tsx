import { dispatch, toggleForceLogout, useAppSelector } from '../../core';
import type { ButtonProps } from '../../ui';
import { DialogButton } from './DialogButton';

/** For screens outside the game, which have no other way out. */
export function LogOutButton({ children = 'LOG OUT', ...button }: Partial<ButtonProps>) {
  const isLeaving = useAppSelector(({ navigation }) => navigation.forceLogout);
  return (
    <DialogButton {...button} isLoading={isLeaving} onPress={() => dispatch(toggleForceLogout(true))}>
      {children}
    </DialogButton>
  );
}
