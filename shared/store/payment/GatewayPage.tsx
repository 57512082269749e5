import { type ReactNode, useEffect, useState } from 'react';
import { openLink } from '../../../core/links/openLink';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { WebSession } from '../../../ui/web/WebSession';
import { type FirstPage, resultUrl } from './createOrderFormatter';

const results = ['success', 'fail', 'cancel'] as const;

/** By which address the gateway's page was left, or that it couldn't be had. */
export type PageEnd = (typeof results)[number] | { code?: number; description: string };

/** Milliseconds. Who is still on a page by then isn't looking for a code any more: it leads nowhere. */
const PATIENCE = 180_000;

interface GatewayPageProps {
  page: FirstPage;
  gateway: string;
  loader?: ReactNode;
  /** The first one counts. That a page was left by "success" proves nothing: ask the company. */
  onEnd: (end: PageEnd) => void;
}

/** The pages of a gateway on which customers pay. They lead back by themselves. */
export function GatewayPage({ page, gateway, loader, onEnd }: GatewayPageProps) {
  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsStuck(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    GLOBAL_DATA.isInAppPayment = true;
    return () => {
      GLOBAL_DATA.isInAppPayment = false;
    };
  }, []);

  return (
    <WebSession<PageEnd>
      page={'html' in page ? { ...page, isSeen: true } : page}
      title="Your payment"
      isCall={false}
      loader={loader}
      // Whole addresses count: a page may carry them in its query.
      endAt={(address) => results.find((result) => address === resultUrl(gateway, result)) ?? null}
      onEnd={onEnd}
      onOtherLink={openLink}
      onError={(description, code) => onEnd({ description, code })}
      closes={isStuck ? 'always' : 'whenFailed'}
      onClose={() => onEnd({ description: 'The page was closed' })}
    />
  );
}
