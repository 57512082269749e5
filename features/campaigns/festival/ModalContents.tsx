/*
 * Shows one stamp in a drawer and lets the customer share it. The parent opens the drawer by
 * passing a stamp and closes it by passing null. Because the content is still needed after that
 * null, it is drawn from the last stamp, while the visibility follows the current prop.
 */
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { StampWin } from '../prizes/campaignWinnings';
import { PrizePicture } from '../prizes/PrizePicture';
import { processBeforeSharing } from './processBeforeSharing';

interface ModalContentsProps {
  selectedObject: StampWin | null;
  onPressClose: () => void;
}

/**
 * The keys have to match the channel names that ShareChannels reports, since the channel is used
 * directly for the lookup.
 */
const events = { whatsapp: 'X_Mas_ShareWhatsapp_Stamp', share: 'X_Mas_Share_Common_Stamp' };

/** Shows a stamp that the customer has won at the festival, with buttons to share the stamp. */
export function ModalContents({ selectedObject, onPressClose }: ModalContentsProps) {
  // Without this, the stamp would vanish from the sheet as soon as the parent clears the
  // selection, before the drawer has finished closing.
  const stamp = useLastNonNull(selectedObject);
  // Applies only until a first stamp has been selected. Later the drawer stays mounted and is
  // merely hidden.
  if (!stamp) return null;
  // The drawer shows imageUrl, but imageUrlPng is the one handed over for sharing. Only undefined
  // rewards hide the points line; a value of 0 still shows it.
  const { imageUrl, rewards, shareText = '', imageUrlPng } = stamp;
  return (
    <Drawer isVisible={selectedObject !== null} closeModal={onPressClose} label="Your Christmas stamp">
      <View style={styles.sheet}>
        <BackArrow onPress={onPressClose} icon="arrow-back" color={THEME.text_black} style={styles.back} />
        <PrizePicture url={imageUrl} width={160} height={160} />
        {rewards !== undefined && (
          <View style={styles.points}>
            <VynText size="xl" fontStyle="bold">
              {'+ '}
            </VynText>
            <Coin size={24} />
            <VynText size="xl" fontStyle="bold">
              {getMoney(rewards, true, true)}
            </VynText>
          </View>
        )}
        <VynText fontStyle="semiBold">Share with friends</VynText>
        <ShareChannels
          onShare={(channel) => {
            // Sent before the sharing starts, so it counts taps on a channel, not completed
            // shares.
            analytics.event(events[channel]);
            processBeforeSharing(channel, shareText, imageUrlPng);
          }}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  back: { alignSelf: 'flex-start' },
  points: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
