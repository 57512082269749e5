import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { EntryCardProps } from './OldStatementContainer';

/** Row that opens the fixed deposit that secured the previous card. */
export const FdStatmentContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="account-balance" title="Fd Statement" onPress={onPress} /> : null;
