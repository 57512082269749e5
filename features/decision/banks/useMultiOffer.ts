/*
 * Connects the offers in the route parameters with the shared offer lock. The selected object is
 * looked up in the current list on each render, and both the button state and `confirmOffer`
 * depend on whether it is still there. The loading state comes from the session store behind
 * `useOfferLock`, while the selection and the visibility of the terms belong to this hook.
 */
import { useState } from 'react';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ModalAction, type ModalActionName } from './TncModal';
import { useOfferLock } from './useOfferLock';

type Offer = Readonly<Record<string, unknown>>;
const none: Offer[] = [];

/** Stores the bank offer that the applicant has selected, and accepts this offer when the applicant confirms. */
export function useMultiOffer({ navigation }: { navigation: ScreenNavigation }) {
  const offersData = useParams('MultiOffer')?.offers ?? none;
  // Stores the offer instead of its index, because the list of offers can change while the page is open.
  const [selected, setSelected] = useState<Offer>();
  const { isLocking: isBtnLoading, lockOffer } = useOfferLock();
  const [lockedOfferError, handelModalClose] = useState(false);
  const [showTncModal, setShowTncModal] = useState(false);
  // `indexOf` compares by identity. If the third of six offers is selected, the index is 2, and it
  // becomes 1 when the first offer disappears. If the selected object itself disappears, the index
  // is -1, `offer` is undefined and the button turns inactive.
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

    confirmOffer(): void {
      if (!offer) return;
      // Stored before the request, so that a later visit can compare lengths: a shorter list means
      // a withdrawn offer, an equal one an unsaved choice.
      GLOBAL_DATA.offerListLength = offersData.length;
      const fields = { selected: offer.bankCode };
      lockOffer({ offer, offerIndex: selectedOfferIndex, pageName: 'MultiOffer', fields, navigation });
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
