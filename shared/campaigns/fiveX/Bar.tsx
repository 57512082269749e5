import { View } from 'react-native';
import { THEME } from '../../../ui/theme/THEME';

interface BarProps {
  /** Width of the whole progress bar, in points. */
  total: number;
  /** Coloured part of the progress bar, in percent. */
  filled: number;
}

const shape = { height: 6, borderRadius: 3 };

export const Bar = ({ total, filled }: BarProps) => (
  <View style={[shape, { width: total, backgroundColor: THEME.bg_grey }]}>
    <View
      style={[
        shape,
        { width: `${filled}%`, backgroundColor: filled === 100 ? THEME.fivexProgress : THEME.bg_button },
      ]}
    />
  </View>
);
