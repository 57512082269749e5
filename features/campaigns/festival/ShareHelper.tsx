/*
 * Renders a box with a header, a text and the share buttons of `ShareChannels`. A press passes the
 * chosen channel, together with the text and image of `shareObject`, to `processBeforeSharing`,
 * which adds the referral link and does the sharing. The box keeps no state, and the caller can
 * replace its title, text and background colour.
 */
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { processBeforeSharing } from './processBeforeSharing';

interface ShareObject {
  shareText: string;
  imageUrl?: string;
}

interface ShareHelperProps {
  title?: string;
  infoText?: string;
  shareObject: ShareObject;
  backgroundColor?: string;
}

export const ShareHelper = ({
  title = 'Share with friends',
  infoText = "🎅'tis the season to be merry and jolly! Spread the good cheer among your friends and invite them to the Quorvel Christmas Bonanza 🎄🎁",
  shareObject: { shareText, imageUrl },
  backgroundColor = '#f7f7f7',
}: ShareHelperProps) => (
  <View style={[styles.box, { backgroundColor }]}>
    <VynText size="s" fontStyle="bold" accessibilityRole="header">
      {title}
    </VynText>
    <VynText style={styles.text}>{infoText}</VynText>
    <ShareChannels
      onShare={(channel) => {
        // Logged before the link is made, so it counts presses, even those whose sharing fails
        // later. The channel "whatsapp" gives `X_Mas_TellyourFriends_whatsapp`.
        analytics.event(`X_Mas_TellyourFriends_${channel}`);
        // Not awaited, because `processBeforeSharing` catches its own errors and shows the toast
        // itself.
        processBeforeSharing(channel, shareText, imageUrl);
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderWidth: 1,
    borderColor: THEME.bg_grey,
  },
  text: { lineHeight: 21 },
});
