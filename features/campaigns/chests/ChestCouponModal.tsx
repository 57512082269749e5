import { useNavigation } from '../../../core/navigation/useNavigation';
import { CouponModal } from '../prizes/CouponModal';
import type { Prize } from '../prizes/Prize';

interface ChestCouponModalProps {
  showCouponModal: boolean;
  setShowCouponModal: (isShown: boolean) => void;
  data: Prize | null;
}

/** Shows the coupon that the customer has found in a prize chest. Closing the sheet opens the list of all coupons. */
export function ChestCouponModal({ showCouponModal, setShowCouponModal, data }: ChestCouponModalProps) {
  const navigation = useNavigation();
  const leave = () => setShowCouponModal(false);
  const close = () => {
    leave();
    navigation.navigate('StampHistory');
  };
  return <CouponModal isVisible={showCouponModal} onClose={close} onLeave={leave} data={data} isNew />;
}
