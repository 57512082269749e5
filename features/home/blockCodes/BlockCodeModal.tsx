/*
 * Lists the restrictions it is given in one bottom drawer, with a bordered card for each and a
 * button where there is something to do. There are two ways out: closing hides the drawer through
 * local state, while following an action tells the owner through onHideModal and then redirects.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BlockCodeCard } from '../../kyc-hub/KydStatusCases';
import { redirectTo } from '../redirect/redirectTo';

interface BlockCodeModalProps {
  data: readonly BlockCodeCard[];
  /** The customer has followed one of them. */
  onHideModal: () => void;
}

/** Why the account is restricted, and what lifts it. */
export function BlockCodeModal({ data, onHideModal }: BlockCodeModalProps) {
  const navigation = useNavigation();
  // Starts open, so mounting the component is what shows it. Nothing here sets it back to true: to
  // appear again after closing, it has to be mounted anew.
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => EventLogger.pageEvent({ pageName: 'StatusScreen_Block_code_modal_open' }), []);

  // Doesn't call onHideModal, so the owner isn't told that the customer closed the drawer without
  // following an action.
  const close = () => {
    EventLogger.actionEvent({ action: 'close_block_code_modal', pageName: 'StatusSCreen' });
    setIsVisible(false);
  };

  return (
    <BottomDrawer isVisible={isVisible} closeModal={close} isSwipeable label="About your account">
      <DrawerMarker />
      {data.map(({ additionalDetails: { title, body, cta } }) => {
        // The first call to action is the one offered. A restriction with no list or an empty one
        // gives undefined and shows text without a button.
        const action = cta?.[0];
        return (
          <View key={title} style={styles.card}>
            <VynText size="m" fontStyle="bold" accessibilityRole="header">
              {title}
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main}>
              {body?.trim()}
            </VynText>
            {action && (
              <VynButton
                text={action.name}
                type={VynButtonTypes.ACTIVE}
                width={VynButtonWidthSize.MEDIUM}
                onPress={() => {
                  EventLogger.actionEvent({ action: 'block_code_cta', pageName: 'StatusScreen' });
                  // Comes before the redirection, so the owner can react before another page
                  // opens. This handler leaves isVisible alone; taking the drawer away is up to
                  // the owner.
                  onHideModal();
                  redirectTo(navigation, action.redirectType, action.redirectValue);
                }}
              />
            )}
          </View>
        );
      })}
    </BottomDrawer>
  );
}

const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.9,
    gap: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
  },
});
