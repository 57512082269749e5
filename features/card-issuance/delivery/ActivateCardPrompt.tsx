/*
 * Asks for the camera permission and then leads to the page for activating the card. A press on
 * the button has one of three results: the page opens, a toast asks for the permission, or a sheet
 * appears because the permission is blocked. The parent decides through `isVisible` whether the
 * prompt is shown.
 */
import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { permissions } from '../../../platform/permissions';
import { toast } from '../../../platform/toast';
import { CameraPermissionSheet } from '../../../shared/card-issuance/plastic/CameraPermissionSheet';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { KitIllustration } from '../plastic/pictures';
import { DeliveryCard } from './DeliveryCard';

/**
 * Lets the customer scan the QR code that came with the card. Show this prompt even before the card's status is
 * "delivered", because the courier may report the delivery late.
 */
export function ActivateCardPrompt({ isVisible }: { isVisible: boolean }) {
  const navigation = useNavigation();
  const [isCameraBlocked, setIsCameraBlocked] = useState(false);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on every render.
  if (!isVisible) return null;

  // The customer may leave the page while the permission is being requested, so the activation
  // page opens only if this page is still focused.
  const scan = async () => {
    // A request that fails is handled like a refusal, so the customer gets the toast.
    const answer = await permissions.request('CAMERA').catch(() => 'denied');
    if (answer === 'blocked') setIsCameraBlocked(true);
    else if (answer !== 'granted') toast.show('Please allow Camera to Activate Quorvel!', 'long');
    else if (navigation.isFocused()) navigation.navigate('ActivateQuorvelInfo');
  };
  return (
    <DeliveryCard style={{ alignItems: 'center' }}>
      <KitIllustration width={SCREEN_WIDTH * 0.36} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Activate Your Card Now
      </VynText>
      <VynText color={THEME.text_body_main}>
        Scan the QR code provided in your kit to activate your Quorvel
      </VynText>
      <VynButton text="Scan QR" type={VynButtonTypes.ACTIVE} onPress={scan} />
      <CameraPermissionSheet isVisible={isCameraBlocked} onClose={() => setIsCameraBlocked(false)} />
    </DeliveryCard>
  );
}
