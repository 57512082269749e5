import { type ComponentType, useEffect } from 'react';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { VynAuth } from '../../../launch/signIn/VynAuth';
import { SwipeToPayAuth } from '../proof/SwipeToPayAuth';
import { approvalChannel } from '../service/approvalRequests';
import { type ModalType, modalTypes } from '../service/swipeToPayEnums';
import { useSwipeToPay } from '../store/useSwipeToPay';
import { Activation } from './Activation';
import { Loader } from './Loader';
import { Success } from './Success';
import { SwiperBody } from './SwiperBody';
import { TransactionLimit } from './TransactionLimit';
import { TransactionStatus } from './TransactionStatus';

const views: Partial<Record<ModalType, ComponentType>> = {
  LOADER: Loader,
  CONTROL_ACTIVATION: Activation,
  TRANSACTION_LIMIT: TransactionLimit,
  SWIPER: SwiperBody,
  SUCCESS: Success,
  TRANSACTION_STATUS: TransactionStatus,
  AUTH: SwipeToPayAuth,
};

/** The purchase waited for the customer to sign in; it goes on from its start, for anything may have changed. */
function restartAfterProof(): void {
  const { modalType, transactionData, clean, startFlow } = useSwipeToPay.getState();
  // The same event ends other confirmations too.
  if (modalType !== modalTypes.AUTH) return;
  clean();
  startFlow(transactionData);
}

/** Decides nothing: the purchase goes on waiting. */
function close(): void {
  const { modalType, data, clean } = useSwipeToPay.getState();
  if (modalType !== modalTypes.LOADER || !data.LOADER.isFinal) clean();
}

/** Each step of an approval in one sheet. */
export default function ApprovalSheet() {
  const isVisible = useSwipeToPay((state) => state.isVisible);
  const modalType = useSwipeToPay((state) => state.modalType);
  const View = views[modalType];

  useEffect(() => new VynAuth().eventSubscriber.addListener('AUTH_SUCCESS', restartAfterProof), []);

  return (
    <Drawer
      isVisible={isVisible}
      closeModal={close}
      closesBeside={false}
      label="Approve a purchase"
      onHidden={() => approvalChannel.emitEvent('postClose')}
    >
      <DrawerMarker />
      {View && <View />}
    </Drawer>
  );
}
