import { useState } from 'react';
import { getProductType } from '../../../core/helpers/product';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { approvedLimitOf, limitOffer } from '../../../shared/card/limit/limitOffer';
import { useNotifyWish } from '../../../shared/card/limit/useNotifyWish';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { useIsMoving } from '../../../shared/repayment/oldCard/offeredMove';
import { referralProgramme, useInvitation } from '../../../shared/rewards/referral/referralProgramme';
import { limitBanners, type ProfileBanner, referralBanner, revisionOf } from './profileBanners';

/**
 * Returns the banners of the profile page, in this order: change the credit limit, invite friends, and "Notify me" for
 * customers who want to know when a higher limit is available. Call `notify` when the customer presses "Notify me".
 */
export function useProfileBanners(): { banners: ProfileBanner[]; notify: () => void } {
  const [productType, setProductType] = useState<ProductType>();
  const [mayRaiseDeposit, setMayRaiseDeposit] = useState(false);
  const isMoving = useIsMoving();
  const { isNotified, notify } = useNotifyWish();
  const { data: offer, hasFailed } = limitOffer.useData();
  const presentLimit = useSession((data) => data.cardLimit[0]);
  const programme = useInvitation();
  // Only the main card holder can change the credit limit.
  const ownsLimit = useIsMainHolder();

  useFocusEffect(() => {
    referralProgramme.fetchIfNeeded();
    if (!ownsLimit) return;
    getProductType().then(
      (type) => {
        setProductType(type);
        if (type === 'UNSECURED') limitOffer.fetchIfNeeded();
        if (type === 'SECURED') readCreditLimitIncrease().then(setMayRaiseDeposit, () => {});
      },
      // If the product type can't be loaded, no banner about the credit limit is shown.
      () => {},
    );
  });

  const approved = approvedLimitOf(offer);
  const revision = approved === null ? null : revisionOf(approved, presentLimit);
  const first = () => {
    if (!ownsLimit) return undefined;
    if (productType === 'SECURED' && mayRaiseDeposit && !isMoving) return limitBanners.largerDeposit;
    if (productType === 'UNSECURED' && revision) return limitBanners[revision];
  };
  const last = () => {
    if (!ownsLimit || productType !== 'UNSECURED' || revision || (offer === undefined && !hasFailed))
      return undefined;
    return isNotified ? limitBanners.notified : limitBanners.notifyMe;
  };
  const invitation = programme && referralBanner(programme);
  return { banners: [first(), invitation, last()].filter((banner) => banner !== undefined), notify };
}
