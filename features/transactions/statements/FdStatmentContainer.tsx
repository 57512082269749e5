import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { EntryCardProps } from './OldStatementContainer';

/** Opens the page about the fixed deposit that has secured the customer's old card. */
export const FdStatmentContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="account-balance" title="Fd Statement" onPress={onPress} /> : null;
