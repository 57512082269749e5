/*
 * Shows a drawer as long as the store's `saved` field names the settings that were just saved.
 * Closing it in the usual way clears that field and goes to the home screen. The other way out
 * stays on the page and loads the limits, which replaces the controls with the limits page.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { savedTexts } from './declinedTexts';
import { useInternationalDeclined } from './useInternationalDeclined';

/**
 * Confirms that the change was saved. After a change of the controls, the dialog also has a button to review the
 * limits.
 */
export function SuccessModal() {
  const navigation = useNavigation();
  const saved = useInternationalDeclined((state) => state.saved);
  const domain = useInternationalDeclined((state) => state.notice?.domain) ?? 'domestic';
  const { closeSuccess, getLimits } = useInternationalDeclined.getState();
  // `closeSuccess` sets `saved` to null at once. The last value keeps the text and the review
  // button in place while the drawer closes.
  const shown = useLastNonNull(saved);
  // For an add-on holder, `getLimits` returns early without clearing `saved`, so the drawer would
  // stay open over the limits page. The review button is therefore hidden from them.
  const isAddOnHolder = useIsAddOnHolder();

  // Shared by the "Ok" button and the drawer's own close action, so that both clear `saved` before
  // leaving.
  const leave = () => {
    closeSuccess();
    navigation.navigate('HomeScreen');
  };
  // `closeSuccess` isn't needed here, because `getLimits` sets `saved` to null itself before it
  // loads. `LIMIT_SAFE` replaces the default `LIMIT_EXCEEDED` header, since the customer comes
  // here from a saved change and not from an exceeded limit.
  const reviewLimits = () => {
    EventLogger.actionEvent({ action: 'ReviewLimits', pageName: 'InternationalTransDeclined' });
    getLimits('LIMIT_SAFE');
  };
  // For example, `LIMITS` with the domain `international` gives "Your limits for international
  // payments are saved". The text stays empty until something has been saved.
  const text = shown ? savedTexts[shown](domain) : '';
  return (
    <Drawer isVisible={saved !== null} closeModal={leave} label={text}>
      <DrawerMarker />
      <View style={styles.column}>
        <StatusMark isGood />
        <AnnouncedText size="r" fontStyle="bold">
          {text}
        </AnnouncedText>
        <VynButton text="Ok" type={VynButtonTypes.ACTIVE} width={VynButtonWidthSize.MEDIUM} onPress={leave} />
        {shown === 'CONTROLS' && !isAddOnHolder && (
          <>
            <VynText size="xxs" color={THEME.text_body_main} style={styles.hint}>
              {`To ensure your transaction goes through successfully, you may want to review your ${domain} transaction limits as well!`}
            </VynText>
            <UnderlineButton text="Review Limits" fontStyle="bold" onPress={reviewLimits} />
          </>
        )}
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  hint: { lineHeight: 18 },
});
