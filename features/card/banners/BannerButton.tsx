import { View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';

interface BannerButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

export const BannerButton = ({ disabled, ...button }: BannerButtonProps) => (
  // Without this wrapper, the button would be centered in the banner instead of at the left edge.
  <View>
    <VynButton
      {...button}
      type={disabled ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
      width="auto"
      height={36}
      numberOfLines={2}
    />
  </View>
);
