/*
 * Shows a card for each coupon code that the campaign defines, in a fixed order: new users first,
 * then existing users. The codes come from the campaign, so the winnings play no part.
 */
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { CardTitle } from '../CardTitle';
import { CopyCode } from '../prizes/CopyCode';
import type { StampCampaign } from './StampCampaign';

/** Shows the coupon codes that all customers get, even if they have won nothing. */
export function CouponCodes({ campaign }: { campaign: StampCampaign }) {
  // Each label is used as the title, the React key and the `couponType` in analytics, so rewording
  // it also changes the logged events.
  const codes = [
    ['New User', campaign.newUserCouponCode],
    ['Existing User', campaign.couponCode],
  ] as const;
  // A missing code leaves an empty entry, which React doesn't render.
  return codes.map(
    ([couponType, code]) =>
      code && (
        <View key={couponType} style={styles.column}>
          <CardTitle>{`${couponType} Coupon Code`}</CardTitle>
          <CopyCode
            code={code}
            onCopy={() =>
              analytics.event('Action_CouponClick', { redemptionCode: code, name: campaign.name, couponType })
            }
          />
        </View>
      ),
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.s },
});
