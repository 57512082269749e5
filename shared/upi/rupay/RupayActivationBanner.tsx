import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ConfigManager } from '../../card/ConfigManager';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { useCardControls } from '../../controls/useCardControls';

/** Shows a button to activate the RuPay card, until the card is active. */
export function RupayActivationBanner() {
  const navigation = useNavigation();
  const [isVisible, setIsVisible] = useState(false);
  /**
   * True after the backend has confirmed the activation. The banner then disappears, even if the customer is looking at
   * it.
   */
  const isActive = useCardControls(({ locks }) => locks.RUPAY?.status) === 'ACTIVE';

  useFocusEffect(() => {
    let isFocused = true;
    const show = (state?: string) => isFocused && setIsVisible(state === RupayActivation.state.SETUP);
    ConfigManager.prepareUpiState()
      .then(RupayActivation.getRupayState)
      .then(show, () => show());
    return () => {
      isFocused = false;
    };
  });

  if (!isVisible || isActive) return null;

  const open = () => {
    EventLogger.actionEvent({
      action: 'RupayActivationBannerPress',
      pageName: navigation.currentRouteName,
    });
    navigation.navigate('RupayActivation');
  };
  return (
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text="Activate RuPay credit card for UPI >>>"
      width="100%"
      height={50}
      borderRadius={0}
      onPress={open}
    />
  );
}
