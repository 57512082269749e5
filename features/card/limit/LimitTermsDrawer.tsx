import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const rest = (change: string) =>
  `I have read, understood and accepted all terms and conditions for my Quorvel credit card, its credit limit, its charges and its other features. I understand that ${change} once I accept. My acceptance counts as my consent. It is kept as proof of my consent, as the law requires.`;

/** Terms that the customer agrees to when they accept a new credit limit. Use `enhancement` only for a higher limit. */
const limitTerms = {
  enhancement: `I hereby agree and accept the enhancement to my Quorvel credit card limit as requested by me and offered/approved by bank. ${rest('the bank will increase my card limit')}`,
  revision: `I hereby agree and accept the revision in my Quorvel credit limit as requested by me and offered/approved by bank. ${rest('the bank will change my card limit')}`,
};

interface LimitTermsDrawerProps {
  isVisible: boolean;
  /**
   * True to show the terms for a higher limit. False to show terms that fit any new limit, for example if the current
   * limit is unknown.
   */
  isIncrease: boolean;
  closeModal: () => void;
}

export function LimitTermsDrawer({ isVisible, isIncrease, closeModal }: LimitTermsDrawerProps) {
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Terms & Conditions">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Terms & Conditions
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {isIncrease ? limitTerms.enhancement : limitTerms.revision}
        </VynText>
        <VynButton
          text="Got It"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={closeModal}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.m },
  text: { lineHeight: 22 },
});
