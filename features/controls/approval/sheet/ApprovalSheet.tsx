import { type ComponentType, useEffect } from 'react';
import { approvalChannel } from '../../../../shared/controls/approval/service/approvalRequests';
import { type ModalType, modalTypes } from '../../../../shared/controls/approval/service/swipeToPayEnums';
import { restart } from '../../../../shared/controls/approval/store/steps';
import { hideSheet, useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../../ui/sheets/DrawerMarker';
import { SwipeToPayAuth } from '../proof/SwipeToPayAuth';
import { TokenPushAuth } from '../tokens/TokenPushAuth';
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
  TOKEN_AUTH: TokenPushAuth,
};

/**
 * Restarts the approval after the customer has logged in, because the purchase or the card controls may have changed.
 */
function restartAfterProof(): void {
  const { isVisible, modalType } = useSwipeToPay.getState();
  // Only restarts the approval if the sheet shows its login step, because `AUTH_SUCCESS` is also emitted after logins
  // outside this sheet.
  if (isVisible && modalType === modalTypes.AUTH) restart({ get: useSwipeToPay.getState });
}

function close(): void {
  const { modalType, data } = useSwipeToPay.getState();
  if (modalType !== modalTypes.LOADER || !data.LOADER.isFinal) hideSheet();
}

function forget(): void {
  const { isVisible, clean } = useSwipeToPay.getState();
  // During the closing animation, the sheet may have opened again for the next purchase, whose data must not be cleared.
  if (isVisible) return;
  clean();
  approvalChannel.emitEvent('postClose');
}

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
      propagateSwipe
      label={modalType === 'TOKEN_AUTH' ? 'Save your card with merchants' : 'Approve a purchase'}
      onHidden={forget}
    >
      <DrawerMarker />
      {View && <View />}
    </Drawer>
  );
}
