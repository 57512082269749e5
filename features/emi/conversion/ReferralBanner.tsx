/*
 * Renders the dashboard banner that invites a customer to refer friends. A `BannerRecord` is built
 * from the referral programme and handed to `DashboardBanner`, which gets the navigation it needs
 * to follow the button's redirect.
 */
import { View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { inviteReward } from '../../../shared/rewards/referral/inviteReward';
import type { ReferralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import { Icon } from '../../../ui/icons/Icon';
import { Illustration } from '../../../ui/illustrations/Illustration';
import { Ground, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type BannerRecord, DashboardBanner } from './DashboardBanner';

interface ReferralBannerProps {
  programme: ReferralProgramme;
  /**
   * Only `navigate` is required, so a caller needn't hold a whole navigation object.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * A function rather than a constant, because the reward in the text depends on the programme. The
 * space before the reward separates it from the star, as the row sets no gap. In the picture later
 * shapes cover earlier ones: the lid (y 82 to 112) hides the top 8 units of the box, which starts
 * at 104, and the ribbon runs over both from 82 to 192, the box's lower edge (104 + 88).
 */
const banner = (programme: ReferralProgramme): BannerRecord => ({
  title: 'Invite your friends',
  body: (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <VynText size="xxs">Get </VynText>
        <Icon name="star" size={8} color={palette.amber} />
        <VynText size="xxs" fontStyle="bold">
          {` ${inviteReward(programme)}`}
        </VynText>
      </View>
      <VynText size="xxs" textAlign="left">
        {'when your friend activates \ntheir Quorvel.'}
      </VynText>
    </View>
  ),
  button: { title: 'Send Invite', action: 'redirect', redirectTo: 'ReferralProgram' },
  image: (
    <Illustration width={SCREEN_WIDTH * 0.3}>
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
    </Illustration>
  ),
  options: {
    hideBanner: false,
    actionEvent: { action: 'InviteDBProfile', pageName: 'DashboardProfileScreen' },
  },
});

export const ReferralBanner = ({ programme, navigation }: ReferralBannerProps) => (
  <DashboardBanner data={banner(programme)} navigation={navigation} />
);
