import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { CardTransaction } from '../CardTransaction';

/** List item with its index. */
export interface ListedElement {
  item: CardTransaction;
  index: number;
}

export interface TransactionRowProps {
  element: ListedElement;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Name of the list for analytics. If undefined, presses aren't logged. */
  screen?: string;
  /** True if the details page shows a button for questions about the transaction. */
  showSupport?: boolean;
}

export function openTransaction(
  { element, navigation }: Pick<TransactionRowProps, 'element' | 'navigation'>,
  showSupport: boolean | undefined,
): void {
  const { transactionId } = element.item;
  if (transactionId) navigation.navigate('TransactionsDetails', { transactionId, showSupport });
}
