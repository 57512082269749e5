import { endPointOf } from '../../../../core/requests/endPointOf';

/** How logs name a request of this screen; of its address they hold only what names no customer. */
export const stepOf = (methodName: string, url?: string) => ({
  pageName: 'EmailSignIn',
  methodName,
  ...(url && { endPoint: endPointOf(url, '/quorvel/bff/') }),
});
