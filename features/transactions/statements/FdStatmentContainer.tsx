import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { EntryCardProps } from './OldStatementContainer';

/** Row that opens the page about the fixed deposit of the customer's old card. */
export const FdStatmentContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="account-balance" title="FD Statement" onPress={onPress} /> : null;
