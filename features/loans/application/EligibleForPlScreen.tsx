import { Redirect } from '../../../ui/Redirect';

/** Links and other features send here a customer who may borrow: the application begins at once. */
export default function EligibleForPlScreen() {
  return <Redirect to="StartLoanApplication" />;
}
