import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { QuorvelShare } from '../../../shared/sharing/QuorvelShare';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface ShareButtonsProps {
  /** What analytics call the presses on this page. */
  events?: { whatsapp: string; share: string };
  onShare?: () => void;
}

/** Sends the customer's invitation, by WhatsApp where that is on the phone. */
export function ShareButtons({ events, onShare }: ShareButtonsProps) {
  const [hasWhatsApp, setHasWhatsApp] = useState(false);
  useEffect(() => {
    let isShown = true;
    QuorvelShare.isWhatsAppInstalled().then(({ isInstalled }) => isShown && setHasWhatsApp(isInstalled));
    return () => {
      isShown = false;
    };
  }, []);
  const share = (channel: 'whatsapp' | 'share') => () => {
    if (events) analytics.event(events[channel]);
    shareReferral(channel, null, null, false);
    onShare?.();
  };
  return (
    <View style={styles.row}>
      {hasWhatsApp && (
        <VynButton
          text="WhatsApp"
          width={VynButtonWidthSize.SMALL}
          color={THEME.state_success}
          prepend={<Icon name="call" size={18} color={THEME.text_white} />}
          onPress={share('whatsapp')}
        />
      )}
      <VynButton
        text="Share"
        width={VynButtonWidthSize.SMALL}
        prepend={<Icon name="share" size={18} color={THEME.text_white} />}
        onPress={share('share')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: DIMENSIONS.SPACING.sm },
});
