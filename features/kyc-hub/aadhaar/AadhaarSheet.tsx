import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AadhaarSheetProps {
  isVisible: boolean;
  close: () => void;
  title: string;
  text: string;
  button?: string;
  /** Name of the button press in analytics. */
  event?: string;
  /** Called when the applicant presses the button, which also closes the sheet. */
  onPress?: () => void;
}

/** Sheet that explains a problem with the Aadhaar verification. Its button leads to a solution, such as "Retry". */
export function AadhaarSheet(props: AadhaarSheetProps) {
  const { isVisible, close, title, text, button = 'Retry', event, onPress } = props;
  const press = () => {
    if (event) analytics.event(event);
    close();
    onPress?.();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} label={title}>
      <DrawerMarker />
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <View style={styles.row}>
        <Icon name="error-outline" size={36} color={THEME.text_blue} />
        <VynText textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
      <VynButton
        text={button}
        type={VynButtonTypes.ACTIVE}
        width={DIMENSIONS.CONTAINER_WIDTH}
        onPress={press}
      />
    </Drawer>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginVertical: DIMENSIONS.SPACING.l,
  },
  text: { flex: 1 },
});
