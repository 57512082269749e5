import { authSession } from '../../../../core/session/authSession';
import type { SignIn } from '../signIn/SignIn';

/** Who proved which address, as every request of the verification sends it. */
export const customerDetailsOf = ({ state, mobile }: SignIn) => ({
  email: state.userSignedInEmail,
  mobile,
  emailToken: state.userIdentityUid,
  instanceId: authSession.instanceId,
});
