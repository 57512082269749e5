import { VynStoreImage } from '../../ui/VynStoreImage';

/** The round logo of an operator, a biller or a merchant. */
export const OperatorLogo = ({ operatorLogoUri, size = 40 }: { operatorLogoUri?: string; size?: number }) => (
  <VynStoreImage
    uri={operatorLogoUri}
    width={size}
    containerStyle={{ width: size, height: size, borderRadius: size / 2, alignSelf: 'center' }}
  />
);
