/*
 * Joins a suggestion tile to the sheet that invites the relative. `usePotentialCard` holds the
 * state, and this component only displays it and forwards presses. The sheet shows one step at a
 * time, first the monthly limit and then the phone number, with a single footer button whose text,
 * look and handler change with the step. Relatives with a valid known number skip the second step.
 * Each card has its own hook state, so a limit or number entered for one relative doesn't reach
 * another.
 */
import { StyleSheet, View } from 'react-native';
import { hasContactPicker } from '../../../core/helpers/hasContactPicker';
import { getAvatarInitials } from '../../../core/helpers/initialsOf';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { Avatar } from '../../../ui/Avatar';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { isLimitEnough } from '../familyLimits';
import { LimitChoice } from '../invite/LimitChoice';
import { PhoneField } from '../invite/PhoneField';
import { isPhoneNumber } from '../invite/phoneNumbers';
import { relationLabelOf } from '../relations';
import { PotentialTile } from './PotentialTile';
import type { PotentialMember } from './suggestions';
import { usePotentialCard } from './usePotentialCard';

interface PotentialFamilyCardProps {
  data: PotentialMember;
  /**
   * Preselected as the monthly limit until the customer chooses one, and also passed to
   * `LimitChoice`.
   */
  cardLimit: number | null;
  /**
   * Asks for access to the contacts and resolves to whether it was given. The hook calls it before
   * opening the contact picker, except on iOS.
   */
  mayReadContacts: () => Promise<boolean>;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** Suggests a relative to invite. Pressing the tile opens a sheet for the monthly limit and the phone number. */
export function PotentialFamilyCard({
  data: member,
  cardLimit,
  mayReadContacts,
  navigation,
}: PotentialFamilyCardProps) {
  // `lastName` can be empty, so the tile's name is trimmed to drop the space left after the first
  // name. Without a `mobile`, the tile shows a masked number in its place.
  const { firstName, lastName, relationship, mobile } = member;
  const card = usePotentialCard({ member, cardLimit, mayReadContacts, navigation });
  // Icon, heading, content and footer button all depend on this one value. A further step would
  // need a change in each of these places, because everything that isn't the limit step is treated
  // as the phone step.
  const isLimitStep = card.step === 'limit';
  return (
    <>
      <PotentialTile
        picture={
          <Avatar placeholder={getAvatarInitials(`${firstName} ${lastName}`)} width={44} height={44} />
        }
        name={`${firstName} ${lastName}`.trim()}
        relation={relationLabelOf(relationship)}
        number={mobile ?? '+91-*********'}
        onPress={card.open}
        onPlusPress={() => {
          // The plus button starts again at the monthly limit. Pressing the tile itself only opens
          // the sheet, which then shows the step it was left on, for example the phone number
          // after an invitation was sent on to the confirmation page. Limits and numbers already
          // entered are kept in both cases.
          card.restart();
          card.open();
        }}
      />
      <Drawer isVisible={card.isOpen} closeModal={card.close} label={`Invite ${firstName}`} propagateSwipe>
        <DrawerMarker />
        <SheetScroll
          footer={
            <VynButton
              text={isLimitStep ? 'Continue' : 'Proceed'}
              type={
                (isLimitStep ? isLimitEnough(card.limit) : isPhoneNumber(card.phone))
                  ? VynButtonTypes.ACTIVE
                  : VynButtonTypes.INACTIVE
              }
              onPress={isLimitStep ? card.confirmLimit : card.confirmPhone}
            />
          }
        >
          <View style={styles.column}>
            <RoundIcon name={isLimitStep ? 'account-balance' : 'call'} size={56} />
            <VynText size="r" fontStyle="bold" accessibilityRole="header" numberOfLines={2}>
              {isLimitStep ? 'Select Monthly Limit' : `Add Phone Number for ${firstName}`}
            </VynText>
            {isLimitStep ? (
              <>
                <VynText color={THEME.text_body_main} style={styles.text}>
                  Your credit limit will be shared with {firstName}. You can set a monthly spends limit.
                </VynText>
                <LimitChoice limit={card.limit} onChoose={card.setLimit} cardLimit={cardLimit} />
              </>
            ) : (
              <>
                <View style={styles.phone}>
                  <PhoneField value={card.phone} onChange={card.setPhone} />
                </View>
                {hasContactPicker() && (
                  <UnderlineButton text="Pick From Contacts" onPress={card.pickFromContacts} />
                )}
                <VynText size="xxs" color={THEME.text_body_main} style={styles.text}>
                  <VynText size="xxs" fontStyle="bold">
                    {'Note: '}
                  </VynText>
                  You have the freedom to choose your family member whose contact will be shared for quick
                  invites
                </VynText>
              </>
            )}
          </View>
        </SheetScroll>
      </Drawer>
    </>
  );
}

/**
 * The column centres its children, which would shrink the phone field to its content, so `phone`
 * stretches it to the full width.
 */
const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
  text: { lineHeight: 20 },
  phone: { alignSelf: 'stretch' },
});
