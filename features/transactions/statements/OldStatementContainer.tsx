import { ActionRow } from '../../../ui/boxes/ActionRow';

export interface EntryCardProps {
  show: boolean;
  onPress: () => void;
}

/** Row that opens the statements of the card that the customer had before moving to another bank. */
export const OldStatementContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="history" title="Old Quorvel Statement" onPress={onPress} /> : null;
