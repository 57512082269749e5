import { View } from 'react-native';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { EmiNote } from '../EmiNote';

/** Says that the conversion to EMIs has started, after the customer has made the down payment. */
export const ConversionInfo = () => (
  <View style={{ width: SCREEN_WIDTH * 0.8, alignSelf: 'center' }}>
    <EmiNote
      icon="schedule"
      title="EMI Conversion"
      text="We are converting your EMI. It will be completed before your next due date."
    />
  </View>
);
