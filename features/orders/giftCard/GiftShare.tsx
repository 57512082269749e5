/*
 * Lets the sender of a gift card pass it on, either straight to WhatsApp or through a general
 * share button. Both buttons call the same `share` function and differ only in the channel they
 * hand to `shareGiftCard`. The WhatsApp button depends on a check that runs once after mounting.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { QuorvelShare } from '../../../shared/sharing/QuorvelShare';
import { shareGiftCard } from '../../../shared/sharing/storeSharing';
import { Product } from '../../../shared/store/Product';
import { Button } from '../../../ui/buttons/Button';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { expiryDay } from './expiryDay';
import { worthOf } from './worthOf';

export function GiftShare({ details }: { details: Order }) {
  // Starts as false, so the WhatsApp button is absent at first and appears beside the other one
  // once the check has found the app.
  const [hasWhatsApp, setHasWhatsApp] = useState(false);
  useEffect(() => {
    QuorvelShare.isWhatsAppInstalled().then(({ isInstalled }) => setHasWhatsApp(isInstalled));
  }, []);
  // `netAmount` and `uiData` come after the spread, so they replace fields of the same name in the
  // order. `expiryDate` is undefined if the order has no expiry date.
  const share = (sharedVia: string) =>
    shareGiftCard(Product.productTypes.VOUCHERS, {
      ...details,
      netAmount: worthOf(details),
      uiData: { expiryDate: expiryDay(details) },
      sharedVia,
    });
  return (
    <View style={styles.column}>
      <VynText fontStyle="bold">{`Share directly to ${details.recipientName ?? 'your friend'}`}</VynText>
      <View style={styles.row}>
        {hasWhatsApp && (
          <ShareButton
            text="WhatsApp"
            icon="chat"
            onPress={() => share(QuorvelShare.getAllSocialApp().WHATSAPP)}
          />
        )}
        <ShareButton text="Share" icon="share" onPress={() => share('SHARE')} />
      </View>
    </View>
  );
}

interface ShareButtonProps {
  text: string;
  icon: 'chat' | 'share';
  onPress: () => void;
}

const ShareButton = ({ text, icon, onPress }: ShareButtonProps) => (
  <Button
    text={text}
    width={116}
    height={36}
    fontSize={THEME.text_size_xxs}
    shadow={false}
    prepend={<Icon name={icon} size={16} color={THEME.text_white} />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
