/*
 * Draws a short text centred in a coloured circle whose size and colours the caller can override.
 */
import { StyleSheet, View } from 'react-native';
import { type FontSize, VynText } from '../../../ui/VynText';

interface RoundBoxTextProps {
  text: string;
  /**
   * Used as width and height, and half of it as the corner radius, which keeps the shape a circle:
   * 40 gives a radius of 20.
   */
  width?: number;
  textSize?: FontSize;
  backgroundColor?: string;
  color?: string;
}

/** Round avatar with a person's initials. */
export const RoundBoxText = ({
  text,
  width = 40,
  textSize = 'xs',
  backgroundColor = '#EBF6FF',
  color = '#0093FF',
}: RoundBoxTextProps) => (
  <View style={[styles.box, { width, height: width, borderRadius: width / 2, backgroundColor }]}>
    <VynText size={textSize} fontStyle="semiBold" color={color}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
