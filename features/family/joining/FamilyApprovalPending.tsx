/*
 * Tells a family member that the application is waiting for the main card holder's approval. When
 * the page gets focus, it logs the visit and asks for the invitation, which supplies the name and
 * the spending limit. Until the invitation is there, the page shows fallbacks instead of a loading
 * state. Refresh fetches nothing here but moves on to StatusScreen.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Tag } from '../../../ui/Tag';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { familyInvitation } from './familyInvitation';

export default function FamilyApprovalPending() {
  const navigation = useNavigation();
  const firstName = useSession((data) => data.firstName);
  // The selector picks just the data, so this page doesn't react to loading or failure. Without an
  // invitation the limit is left out and the rest stays usable.
  const invitation = familyInvitation.useData(({ data }) => data);
  // An empty name falls back as well, which ?? wouldn't do. The text then reads "Ask the main card
  // holder to approve your application".
  const who = invitation?.primaryName || 'the main card holder';

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'FamilyApprovalPending' });
    // Nothing is invalidated first, unlike in FamilyOfferScreen, so an invitation that is already
    // loaded can be used again.
    familyInvitation.fetchIfNeeded();
  });

  // The title is trimmed because an empty first name would leave a space after "Welcome". The
  // limit is compared with undefined instead of being tested for truth, so a limit of 0 is still
  // shown.
  return (
    <MessagePage
      picture={<DecisionIllustration subject="card" mark="clock" />}
      title={`Welcome ${firstName}`.trim()}
      subject={
        <>
          {invitation?.limit !== undefined && (
            <View style={styles.limit}>
              <VynText color={THEME.text_body_main}>Monthly Spends Limit</VynText>
              <MoneyComp amount={invitation.limit} size="xl" hideSuperScript />
            </View>
          )}
          <Tag text="Approval Pending" tone="open" />
        </>
      }
      paragraphs={[
        `Ask ${who} to approve your application`,
        `Please activate your card after ${who} approves your request.`,
      ]}
      footer={<VynButton text="Refresh" onPress={() => navigation.navigate('StatusScreen')} />}
    />
  );
}

const styles = StyleSheet.create({
  limit: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_item,
  },
});
