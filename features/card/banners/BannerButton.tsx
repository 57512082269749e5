import { View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';

interface BannerButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

export const BannerButton = ({ disabled, ...button }: BannerButtonProps) => (
  // The kit's buttons stand in the middle of their column.
  <View>
    <VynButton
      {...button}
      type={disabled ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
      width="auto"
      height={36}
    />
  </View>
);
