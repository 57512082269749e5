/*
 * Draws the steps from the invitation to the activated card for one family member. getTimeLineData
 * turns the member's name, number and status into points, and MemberTimeline hands them to
 * FDTimeline together with a default bullet and dash. The first point carries its own blue bullet
 * and dash colour; the other two have none and take the grey defaults.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMember } from '../../../shared/family/familyList';
import { FDTimeline, type TimelinePoint } from '../../../ui/FDTimeline';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { isOnboarding } from './cardDataAccToStatus';

function getTimeLineData({ firstName = 'them', mobileNo, status }: FamilyMember): TimelinePoint[] {
  // Leaves the phrase out if there is no number; otherwise the text would read “on +91-undefined”.
  const where = mobileNo ? ` on +91-${mobileNo}` : '';
  // Asks the customer to remind the family member only if the member has to complete the next step.
  const wish = isOnboarding(status) ? `. Ask ${firstName} to complete the onboarding process` : '';
  // For Vivaan with status INVITED and no number, the text is “Invitation has been sent. Ask
  // Vivaan to complete the onboarding process”.
  return [
    {
      title: 'Invitation Sent',
      subPoints: [{ title: `Invitation has been sent${where}${wish}` }],
      bulletOptions: {
        singlePointCustomBullet: (
          <View style={[styles.bullet, styles.done]}>
            <Icon name="upload" size={14} color={THEME.waitlist_blue} />
          </View>
        ),
      },
      dashOptions: { customDashColor: '#9DC7EA' },
    },
    { title: 'Card Approval' },
    { title: 'Card Activation Pending' },
  ];
}

/** Timeline of the steps until a family member gets the card. Future steps are grey. */
export const MemberTimeline = ({ member }: { member: FamilyMember }) => (
  <FDTimeline
    data={getTimeLineData(member)}
    customBullets={<View style={[styles.bullet, styles.toCome]} />}
    dashStyles={{ dashThickness: 1.5, dashColor: '#c4c4c4', dashGap: 0 }}
    hideSubpointBullets
  />
);

const styles = StyleSheet.create({
  bullet: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 14,
  },
  done: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_blue_tint },
  toCome: { borderColor: THEME.divider_grey, backgroundColor: THEME.bg_white },
});
