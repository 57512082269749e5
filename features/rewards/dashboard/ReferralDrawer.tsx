/*
 * Invites the customer to share a referral, and shows what can be earned. `useReferralRewards`
 * supplies the rewards, and the parent controls visibility. The two coin cards depend on separate
 * flags, so one, both or neither can appear above the share buttons.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FriendsPicture } from '../referral/FriendsPicture';
import { ReferralCoinCard, useReferralRewards } from '../referral/ReferralCoinCard';
import { ShareButtons } from '../referral/ShareButtons';

export function ReferralDrawer({ isVisible, close }: { isVisible: boolean; close: () => void }) {
  // The hook runs even while the drawer is closed, so the rewards can be known before it opens.
  const rewards = useReferralRewards();
  // Without rewards nothing is rendered, even if `isVisible` is true.
  if (!rewards) return null;
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="Invite your friends">
      <DrawerMarker />
      <View style={styles.column}>
        <FriendsPicture />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Invite your friends
        </VynText>
        {rewards.vynScoreReferralRewardsActive && (
          <ReferralCoinCard kind="score" points={rewards.vynScoreReferralRewardPoints} />
        )}
        {rewards.quorvelReferralRewardsActive && (
          <ReferralCoinCard kind="card" points={rewards.quorvelReferralRewardPoints} />
        )}
        <ShareButtons
          events={{
            whatsapp: 'Action_DashBoardRewardsReferWhatsapp',
            share: 'Action_DashBoardRewardsReferShare',
          }}
          onShare={() => EventLogger.handleRating(false, 'NewRewards')}
        />
      </View>
    </Drawer>
  );
}

/**
 * All content shares one centred column, so a coin card that is left out leaves no gap.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
