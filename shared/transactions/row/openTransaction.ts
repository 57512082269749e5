import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { CardTransaction } from '../CardTransaction';

export interface ListedElement {
  item: CardTransaction;
  index: number;
}

export interface TransactionRowProps {
  element: ListedElement;
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Name of the list in analytics events. If undefined, taps on the row aren't logged. */
  screen?: string;
  /** True if the details page must have a button with which the customer contacts support. */
  showSupport?: boolean;
}

export function openTransaction(
  { element, navigation }: Pick<TransactionRowProps, 'element' | 'navigation'>,
  showSupport: boolean | undefined,
): void {
  const { transactionId } = element.item;
  if (transactionId) navigation.navigate('TransactionsDetails', { transactionId, showSupport });
}
