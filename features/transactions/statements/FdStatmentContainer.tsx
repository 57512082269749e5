import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { EntryCardProps } from './OldStatementContainer';

/** The way to the deposit behind an earlier card. */
export const FdStatmentContainer = ({ show, onPress }: EntryCardProps) =>
  show ? <ActionRow icon="account-balance" title="Fd Statement" onPress={onPress} /> : null;
