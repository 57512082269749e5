/*
 * Draws the marker of one KYC step: a pill with the step's number or a check mark, and a dashed
 * line below it. The status selects the colours and the border, while the position in the list
 * decides whether the line is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CardState } from './UIConfig';

interface StepIndicatorProps {
  /**
   * A missing status looks the same as INACTIVE.
   */
  cardStatus?: CardState;
  /** Number of the step, starting at 1. */
  index: number;
  /**
   * Only the length is used. With three cards, steps 1 and 2 get a connector, and step 3 gets none
   * because its `index` equals the length.
   */
  cardlist: readonly string[];
}

/**
 * The `Record` type makes the compiler ask for a look for each new `CardState`. COMPLETED needs no
 * `borderColor`, because its border has no width.
 */
const looks: Record<CardState, { borderColor?: string; backgroundColor: string; borderWidth: number }> = {
  ACTIVE: { borderColor: '#0093FF', backgroundColor: '#0093FF26', borderWidth: 2 },
  INACTIVE: { borderColor: THEME.bg_inactive_gray, backgroundColor: '#FFFFFF', borderWidth: 2 },
  FAILED: { borderColor: '#F06464', backgroundColor: '#F0646426', borderWidth: 2 },
  COMPLETED: { backgroundColor: '#E3FFE5', borderWidth: 0 },
  PENDING: { borderColor: '#EBA300', backgroundColor: '#FFB6100D', borderWidth: 2 },
};

export const StepIndicator = ({ cardStatus = 'INACTIVE', index, cardlist }: StepIndicatorProps) => (
  <View style={styles.column}>
    <View style={[styles.pill, looks[cardStatus]]}>
      {cardStatus === 'COMPLETED' ? (
        <Icon name="check" size={18} color={THEME.state_success} />
      ) : (
        <VynText
          size="xxs"
          fontStyle="semiBold"
          numberOfLines={1}
          color={cardStatus === 'INACTIVE' ? THEME.bg_inactive_gray : THEME.text_black}
        >
          {`step ${index}`}
        </VynText>
      )}
    </View>
    {index !== cardlist.length && <View style={styles.connector} />}
  </View>
);

const styles = StyleSheet.create({
  column: { width: 62, alignItems: 'center' },
  pill: {
    height: 30,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
  },
  // The view is twice as wide as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  connector: {
    flex: 1,
    width: 4,
    marginRight: -2,
    borderLeftWidth: 2,
    borderStyle: 'dashed',
    borderColor: THEME.bg_grey,
  },
});
