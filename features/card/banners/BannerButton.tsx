import { View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';

export const BannerButton = (props: { text: string; onPress: () => void }) => (
  // The kit's buttons stand in the middle of their column.
  <View>
    <VynButton {...props} type={VynButtonTypes.ACTIVE} width="auto" height={36} />
  </View>
);
