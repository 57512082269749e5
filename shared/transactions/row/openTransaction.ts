import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { CardTransaction } from '../CardTransaction';

/** The element of a list: the record and its place. */
export interface ListedElement {
  item: CardTransaction;
  index: number;
}

export interface TransactionRowProps {
  element: ListedElement;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** The list that shows the row, for analytics; without it a press isn't counted. */
  screen?: string;
  /** Whether the customer can ask about the transaction on its page. */
  showSupport?: boolean;
}

export function openTransaction(
  { element, navigation }: Pick<TransactionRowProps, 'element' | 'navigation'>,
  showSupport: boolean | undefined,
): void {
  const { transactionId } = element.item;
  if (transactionId) navigation.navigate('TransactionsDetails', { transactionId, showSupport });
}
