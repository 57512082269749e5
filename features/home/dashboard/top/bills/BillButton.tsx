/*
 * Wraps the app's button so that a main and a second button can stand next to each other in a
 * card.
 */
import { View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../../../ui/buttons/VynButton';
import { palette } from '../../../../../ui/theme/palette';

interface BillButtonProps {
  text: string;
  onPress: () => void;
  isSecond?: boolean;
}

const second = { color: palette.blueTint, textColor: palette.blue };

/** The buttons of a card share its width. */
export const BillButton = ({ text, onPress, isSecond = false }: BillButtonProps) => (
  <View style={{ flex: isSecond ? 2 : 3 }}>
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text={text}
      width="100%"
      onPress={onPress}
      {...(isSecond && second)}
    />
  </View>
);
