/*
 * Draws one pressable row for a phone number and hands the name and number back as one object. An
 * empty name shows as "New Number", but `onPress` still gets the empty string, so callers must
 * treat "" as unknown.
 */
import { memo } from 'react';
import { getAvatarInitials } from '../../../core/helpers/initialsOf';
import { ContactListItem } from '../../../shared/family/contacts/ContactListItem';
import { Avatar } from '../../../ui/Avatar';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';

interface ContactCardProps {
  /** Name of the contact. "" if the name is unknown. */
  name: string;
  number: string;
  /** Image URL. */
  picture?: string;
  onPress: (chosen: { name: string; number: string }) => void;
}

/**
 * `memo` skips a render only while the props keep their identity, so a list should pass the same
 * `onPress` to its rows each time.
 */
export const ContactCard = memo(function ContactCard({ name, number, picture, onPress }: ContactCardProps) {
  return (
    <ContactListItem
      leftElement={<Avatar img={picture} placeholder={getAvatarInitials(name)} width={40} height={40} />}
      rightElement={<Icon name="chevron-right" size={20} color={THEME.text_gray} />}
      title={name || 'New Number'}
      description={number}
      onPress={() => onPress({ name, number })}
    />
  );
});
