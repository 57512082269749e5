import { View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';

interface BannerButtonProps {
  text: string;
  onPress: () => void;
  disabled?: boolean;
}

export const BannerButton = ({ disabled, ...button }: BannerButtonProps) => (
  // The wrapper keeps the button at the left edge, because `VynButton` centers itself in a column.
  <View>
    <VynButton
      {...button}
      type={disabled ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
      width="auto"
      height={36}
    />
  </View>
);
