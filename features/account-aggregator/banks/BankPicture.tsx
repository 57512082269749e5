import { settings } from '../../../core/settings';
import { VynStoreImage } from '../../../ui/VynStoreImage';

interface BankPictureProps {
  /** URL of the bank's logo. If undefined, a default bank icon is shown. */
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
