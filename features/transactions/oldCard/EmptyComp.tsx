/*
 * Shows a message for an empty list, with the wording for transactions unless `type` says
 * otherwise.
 */
import { ListError } from '../../../ui/placeholders/ListError';

const texts = {
  TRANS: 'No transactions found',
  STATEMENTS: 'No statements found',
  DEFAULT: 'No details found',
};

export const EmptyComp = ({ type = 'TRANS' }: { type?: keyof typeof texts }) => (
  <ListError header={texts[type]} description="" />
);
