import { settings } from '../../../core/settings';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface BankPictureProps {
  /** Its address; without one the aggregator's picture of any bank stands in. */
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
