/*
 * Puts the same checks in front of each page that explains the deposit. A missing reason is
 * reported and leads to the error page; otherwise a detour from `needsOffer` wins over the page
 * itself.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useParams } from '../../../core/navigation/useParams';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { Redirect } from '../../../ui/Redirect';
import { needsOffer } from '../neededOffer';
import type { ReasonParams } from '../routes';

export interface ReasonProps extends ReasonParams {
  reason: string;
}

/** Wraps a page that explains why the bank requires a deposit. Redirects if the reason or the offer is missing. */
export const forReason = (
  pageName: 'LiteDirectReason' | 'SecuredOffer' | 'LiteNeedMoreInfo',
  Page: ComponentType<ReasonProps>,
) =>
  forApplicants(function Explanation() {
    // The pages can be opened without any parameters, hence the empty object.
    const { reason, ...params } = useParams(pageName) ?? {};
    // `needsOffer` runs once, on the first render, so a later change of the offer can't redirect
    // an open page.
    const [detour] = useState(needsOffer);
    if (reason === undefined) return <Unexplained pageName={pageName} />;
    return detour ? <Redirect {...detour} /> : <Page {...params} reason={reason} />;
  });

function Unexplained({ pageName }: { pageName: string }) {
  // In an effect, so that rendering again doesn't send another report.
  useEffect(() => sendErrorToFirebase(`Error in ${pageName}, reason does not found`), [pageName]);
  return <Redirect to="ErrorScreen" />;
}
