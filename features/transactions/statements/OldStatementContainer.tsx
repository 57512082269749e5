import { ActionRow } from '../../../ui/boxes/ActionRow';

export interface EntryCardProps {
  show: boolean;
  onPress: () => void;
}

/** Row that opens the statements of the previous card. */
export const OldStatementContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="history" title="Old Quorvel Statement" onPress={onPress} /> : null;
