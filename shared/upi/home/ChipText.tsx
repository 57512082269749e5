/*
 * Nests the bold value inside the label's text, so both share one line and are cut off together.
 */
import { type FontStyle, VynText } from '../../../ui/VynText';

interface ChipTextProps {
  label?: string;
  value: string;
  /**
   * Without a colour, the value falls back to "primary", while the label is left to the default of
   * `VynText`.
   */
  color?: string;
  fontStyle?: FontStyle;
}

/** Shows a label and a bold value: "UPI ID: asha@qv". */
export const ChipText = ({ label, value, color, fontStyle = 'normal' }: ChipTextProps) => (
  <VynText
    size="xxs"
    fontStyle={fontStyle}
    color={color}
    numberOfLines={1}
    textAlign="left"
    style={{ flexShrink: 1 }}
  >
    {label ? `${label} ` : ''}
    <VynText size="xxs" fontStyle="bold" color={color ?? 'primary'}>
      {value}
    </VynText>
  </VynText>
);
