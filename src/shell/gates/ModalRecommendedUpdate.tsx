import { CloseModalButton, useCloseModal } from '../../frame';
import { UpdateDialog } from './UpdateDialog';

export function ModalRecommendedUpdate() {
  const close = useCloseModal();
  return <UpdateDialog onCancel={close} closeButton={<CloseModalButton onPress={close} />} />;
}
