import { View } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { THEME } from '../../../ui/theme/THEME';

interface TwoButtonContainerProps {
  padding?: number;
  /** Means the reverse of its name: only then the button can be pressed. */
  disabled?: boolean;
  onPress: () => void;
  primaryText: string;
}

/** One button, whatever the name says. */
export const TwoButtonContainer = ({
  padding,
  disabled = false,
  onPress,
  primaryText,
}: TwoButtonContainerProps) => (
  <View style={{ paddingTop: padding }}>
    <Button
      text={primaryText}
      onPress={onPress}
      disabled={!disabled}
      color={disabled ? THEME.waitlist_blue : '#A2A2A2'}
      shadow={false}
    />
  </View>
);
