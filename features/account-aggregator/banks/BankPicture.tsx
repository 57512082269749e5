import { settings } from '../../../core/settings';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface BankPictureProps {
  /** Logo URL. Without it, the aggregator's default bank icon is shown. */
  logo?: string;
  size: number;
}

export const BankPicture = ({ logo, size }: BankPictureProps) => (
  <VynStoreImage
    uri={logo || `${settings.aggregatorAssetsUrl}/cdn/finvu_bank_icon.png`}
    width={size}
    containerStyle={{ width: size, height: size }}
  />
);
