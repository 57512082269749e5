/*
 * Draws a pressable pill with a label, a value and a chevron.
 */
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { ChipText } from './ChipText';
import { Pill } from './Pill';

interface ChipLinkProps {
  label?: string;
  value: string;
  color?: string;
  backgroundColor?: string;
  onPress: () => void;
}

/**
 * One `color` tints both the text and the chevron. `flexShrink` lets the pill give way in a narrow
 * row, so `ChipText` cuts off a long value.
 */
export const ChipLink = ({
  color = THEME.waitlist_blue,
  backgroundColor = THEME.pl_border_blue,
  onPress,
  ...text
}: ChipLinkProps) => (
  <Pill backgroundColor={backgroundColor} onPress={onPress} extraStyle={{ flexShrink: 1 }}>
    <ChipText {...text} color={color} />
    <Icon name="chevron-right" size={14} color={color} />
  </Pill>
);
