/*
 * Draws one row of the family list and passes the whole member on to the details page when
 * pressed. While the page has the focus, it also loads the card controls of an activated member.
 * The query for those controls is looked up by `realId`, so a member without that id gets a row
 * but no request.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAvatarInitials } from '../../../core/helpers/initialsOf';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { refetchStaleQueries } from '../../../core/requests/refetchQueries';
import type { FamilyMember } from '../../../shared/family/familyList';
import { Avatar } from '../../../ui/Avatar';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { memberControls } from '../member/memberControls';
import { StatusTag } from '../member/StatusTag';
import { relationLabelOf } from '../relations';

interface FamilyCardProps {
  data: FamilyMember;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/**
 * Shows a family member, and the status of their invitation or add-on card. Pressing the row opens the member's page.
 */
export function FamilyCard({ data, navigation }: FamilyCardProps) {
  const { firstName, relationshipType, status, realId } = data;
  const isFocused = useIsFocused();
  // Depends on the focus, so the controls are checked again when the customer comes back from
  // another page, such as the member's own. Depending on `status` and `realId` starts the first
  // load if the member's card becomes activated while the list is on screen.
  useEffect(() => {
    if (!isFocused || status !== 'ACTIVATED' || !realId) return;
    const controls = memberControls(realId);
    controls.fetchIfNeeded();
    refetchStaleQueries([controls]);
  }, [isFocused, status, realId]);
  // A relationship without a label gives no text, and the row then leaves that line out.
  const relation = relationLabelOf(relationshipType);
  return (
    <Touchable
      onPress={() => navigation.navigate('FamilyMemberDetails', { memberData: data })}
      style={styles.card}
    >
      <Avatar placeholder={getAvatarInitials(firstName)} width={44} height={44} />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1}>
          {firstName ?? 'Family member'}
        </VynText>
        {relation && (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {relation}
          </VynText>
        )}
        <StatusTag member={data} />
      </View>
      <Icon name="chevron-right" size={22} color={THEME.waitlist_blue} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
