import { useAppDispatch, useAppSelector } from '../core';
import { ModalView } from '../flip';
import { ModalError } from '../frame';
import { setModalShopError } from './shopModal.slice';

export function ShopErrors() {
  const dispatch = useAppDispatch();
  const error = useAppSelector(({ shopModal }) => shopModal.error);
  return (
    error && (
      <ModalView>
        <ModalError message={error.message} onClose={() => dispatch(setModalShopError(null))} />
      </ModalView>
    )
  );
}
