/*
 * Draws an offer as a row that can be tapped, with an icon, two texts and a chevron. It has no
 * state and knows nothing about the offer itself; the parent supplies the content and decides in
 * `onPress` what a tap does.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OfferRowProps {
  icon: string;
  title: string;
  text: string;
  onPress: () => void;
}

export const OfferRow = ({ icon, title, text, onPress }: OfferRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <RoundIcon name={icon} size={44} color={THEME.text_black} backgroundColor={THEME.rewards_yellow} />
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

/**
 * `flex: 1` limits the texts to the width between the icon and the chevron, so a long text wraps
 * instead of pushing the chevron out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1, gap: 2 },
});
