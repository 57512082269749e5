import { Redirect } from '../../../ui/Redirect';

/** Redirects to the loan application. Links and other features open this page for customers who can get a loan. */
export default function EligibleForPlScreen() {
  return <Redirect to="StartLoanApplication" />;
}
