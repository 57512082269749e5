import { View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { REFERRAL_DATA } from '../../../core/records/REFERRAL_DATA';
import { inviteReward } from '../../../shared/rewards/referral/inviteReward';
import { Icon } from '../../../ui/icons/Icon';
import { Picture } from '../../../ui/illustrations/Picture';
import { Ground, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type BannerRecord, DashboardBanner } from './DashboardBanner';

const banner = (): BannerRecord => ({
  title: 'Invite your friends',
  body: (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <VynText size="xxs">Get </VynText>
        <Icon name="star" size={8} color={palette.amber} />
        <VynText size="xxs" fontStyle="bold">
          {` ${inviteReward(REFERRAL_DATA)}`}
        </VynText>
      </View>
      <VynText size="xxs" textAlign="left">
        {'when your friend activates \ntheir Quorvel.'}
      </VynText>
    </View>
  ),
  button: { title: 'Send Invite', action: 'redirect', redirectTo: 'ReferralProgram' },
  image: (
    <Picture width={SCREEN_WIDTH * 0.3}>
      <Ground fill={palette.amberTint} />
      <Sparks />
      <Rect x="96" y="104" width="128" height="88" rx="10" fill={palette.blue} />
      <Path d="M88 82H232V112H88Z" fill={palette.deepBlue} />
      <Path
        d="M160 82V192M160 80C112 74 122 32 160 74C198 32 208 74 160 80Z"
        stroke={palette.gold}
        strokeWidth="10"
        strokeLinejoin="round"
      />
    </Picture>
  ),
  options: {
    hideBanner: false,
    actionEvent: { action: 'InviteDBProfile', pageName: 'DashboardProfileScreen' },
  },
});

/** For who may invite others. */
export const ReferralBanner = ({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) => (
  <DashboardBanner data={banner()} navigation={navigation} />
);
