import { ModalTypes, removeModalByType, useAppDispatch } from '../../core';
import { CloseModalButton } from '../../frame';
import { UpdateDialog } from './UpdateDialog';

export function ModalRecommendedUpdate() {
  const dispatch = useAppDispatch();
  const close = () => dispatch(removeModalByType(ModalTypes.RecommendedUpdate));
  return <UpdateDialog onCancel={close} closeButton={<CloseModalButton onPress={close} />} />;
}
