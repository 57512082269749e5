import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RentIcon } from '../RentIcon';
import type { Landlord } from './landlords';

interface LandlordRowsProps {
  landlords: readonly Landlord[];
  button: string;
  onPress: (landlord: Landlord) => void;
}

/**
 * Width of the button in each landlord's row. The button is narrower on small phones, to leave space for large amounts.
 */
const BUTTON = Math.min(100, SCREEN_WIDTH * 0.27);

/**
 * Returns true if `RentIcon` has a separate icon for this type of property. The other types share one icon, so their
 * rows also show the type as text.
 */
const hasPicture = (paidFor: string) => ['home', 'office'].includes(paidFor.toLowerCase());

export const LandlordRows = ({ landlords, button, onPress }: LandlordRowsProps) =>
  landlords.length > 0 && (
    <View style={styles.card}>
      {landlords.map((landlord, index) => {
        const { id, recipientName, rentAmount, paidFor } = landlord;
        return (
          <View key={id} style={[styles.row, index > 0 && styles.line]}>
            <RentIcon paidFor={paidFor} />
            <View style={styles.texts}>
              <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
                {recipientName || 'New landlord'}
              </VynText>
              {rentAmount !== undefined && <MoneyComp amount={rentAmount} size="xs" fontStyle="medium" />}
              {paidFor && !hasPicture(paidFor) && (
                <VynText size="xxs" color={THEME.text_gray} textAlign="left" numberOfLines={1}>
                  {`# ${paidFor}`}
                </VynText>
              )}
            </View>
            <View>
              <VynButton
                text={button}
                type={VynButtonTypes.ACTIVE}
                width={BUTTON}
                height={35}
                onPress={() => onPress(landlord)}
              />
            </View>
          </View>
        );
      })}
    </View>
  );

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  line: { borderTopWidth: 1, borderTopColor: THEME.borderColor },
  texts: { flex: 1, minWidth: 0, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
