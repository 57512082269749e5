import { useState } from 'react';
import { textAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { lockOffer } from './lockOffer';
import { ModalAction, type ModalActionName } from './TncModal';

type Offer = Readonly<Record<string, unknown>>;
const none: Offer[] = [];

const pageName = 'MultiOffer';

/** The choice among the banks' offers. */
export function useMultiOffer({ navigation }: { navigation: ScreenNavigation }) {
  const offersData = useParams('MultiOffer')?.offers ?? none;
  // The offer itself, not its place: another list may come while this one is open.
  const [selected, setSelected] = useState<Offer>();
  const [isBtnLoading, setIsBtnLoading] = useState(false);
  const [lockedOfferError, handelModalClose] = useState(false);
  const [showTncModal, setShowTncModal] = useState(false);
  const selectedOfferIndex = selected ? offersData.indexOf(selected) : -1;
  const offer = offersData[selectedOfferIndex];

  return {
    offersData,
    selectedOfferIndex,
    handlerForofferSelection: (index: number) => setSelected(offersData[index]),
    isBtnLoading,
    handleButtonState() {
      if (isBtnLoading) return VynButtonTypes.LOADING;
      return offer ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
    },

    async confirmOffer(): Promise<void> {
      if (!offer || isBtnLoading) return;
      setIsBtnLoading(true);
      EventLogger.actionEvent({
        action: 'offerConfirm',
        pageName,
        selected: textAt('bankCode', offer),
      });
      GLOBAL_DATA.offerListLength = offersData.length;
      await lockOffer({ offer, offerIndex: selectedOfferIndex, pageName, navigation });
      setIsBtnLoading(false);
    },

    lockedOfferError,
    handelModalClose,
    showTncModal,
    handleModalAction(action: ModalActionName): void {
      if (action === ModalAction.OPEN || action === ModalAction.CLOSE)
        setShowTncModal(action === ModalAction.OPEN);
    },
  };
}
