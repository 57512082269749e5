/*
 * Tells the customer how the activation went and leaves the next step to the caller's `onDone`.
 * The caller controls the visibility, while the texts come from a table keyed by product type or
 * by the migration flow.
 */
import { StyleSheet } from 'react-native';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Dialog } from '../../../ui/sheets/Dialog';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DialogTexts {
  popUpTitle: string;
  popUpSubTitle: string;
}

/**
 * Shared by both product types, so a change here affects the two of them.
 */
const activated: DialogTexts = {
  popUpTitle: 'Virtual Card is activated',
  popUpSubTitle: 'You can start using your\nVirtual Card now.',
};
/**
 * The `Record` type makes the compiler demand an entry for every product type, so a new one can't
 * be left without texts.
 */
const texts: Readonly<Record<ProductType | 'MIGRATION', DialogTexts>> = {
  UNSECURED: activated,
  SECURED: activated,
  MIGRATION: {
    popUpTitle: 'Activation in progress',
    popUpSubTitle: 'This may take a day to complete',
  },
};

interface VirtualCardModalProps {
  isVisible: boolean;
  productType: ProductType;
  onDone: () => void;
}

/** Confirms that the virtual card is active. Only the "Done" button closes this dialog. */
export function VirtualCardModal({ isVisible, productType, onDone }: VirtualCardModalProps) {
  // The migration flag wins over the product type: with 'SECURED' and the flag set, the
  // 'MIGRATION' texts appear. It is read without a subscription, so a change shows up only at the
  // next render.
  const { popUpTitle, popUpSubTitle } = texts[GLOBAL_DATA.isMigrationFlow ? 'MIGRATION' : productType];
  return (
    <Dialog isVisible={isVisible} label={popUpTitle} entrance="fade" boxStyle={styles.card}>
      <Icon name="check-circle" size={40} color={THEME.state_success} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {popUpTitle}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {popUpSubTitle}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray} style={styles.text}>
        {'Physical card will be delivered within\n10 working days'}
      </VynText>
      <VynButton text="Done" type={VynButtonTypes.ACTIVE} width={160} onPress={onDone} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: {
    width: 300,
    minHeight: 280,
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.m,
  },
  text: { lineHeight: 20 },
});
