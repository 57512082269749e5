import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OfferRowProps {
  icon: string;
  title: string;
  text: string;
  onPress: () => void;
}

/** Something that is on offer to this customer. */
export const OfferRow = ({ icon, title, text, onPress }: OfferRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <View style={styles.icon}>
      <Icon name={icon} size={22} color={THEME.text_black} />
    </View>
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {title}
      </VynText>
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
        {text}
      </VynText>
    </View>
    <Icon name="chevron-right" size={22} color={THEME.waitlist_blue} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_blue_tint,
  },
  icon: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.rewards_yellow,
  },
  texts: { flex: 1, gap: 2 },
});
