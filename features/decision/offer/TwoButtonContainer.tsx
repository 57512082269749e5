import { View } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { THEME } from '../../../ui/theme/THEME';

interface TwoButtonContainerProps {
  padding?: number;
  /** The name is misleading: `true` enables the button, and `false` disables it. */
  disabled?: boolean;
  onPress: () => void;
  primaryText: string;
}

/** Renders a single button, despite its name. */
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
