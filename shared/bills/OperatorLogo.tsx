import { VynStoreImage } from '../../ui/VynStoreImage';

/** Shows the round logo of an operator, biller or merchant. */
export const OperatorLogo = ({ operatorLogoUri, size = 40 }: { operatorLogoUri?: string; size?: number }) => (
  <VynStoreImage
    uri={operatorLogoUri}
    width={size}
    containerStyle={{ width: size, height: size, borderRadius: size / 2, alignSelf: 'center' }}
  />
);
