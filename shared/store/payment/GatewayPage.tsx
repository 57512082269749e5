import { type ReactNode, useEffect, useRef, useState } from 'react';
import { openLink } from '../../../core/links/openLink';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { WebSession } from '../../../ui/web/WebSession';
import { type FirstPage, resultUrl } from './createOrderFormatter';

const results = ['success', 'fail', 'cancel'] as const;

/** Result of the payment gateway's page: the gateway's own result, "left" if the page was unmounted, or an error. */
export type PageEnd = (typeof results)[number] | 'left' | { code?: number; description: string };

/**
 * Time in milliseconds after which the customer can always close the payment gateway's page. Before that, they may
 * still be waiting for an OTP.
 */
const CLOSABLE_AFTER_MS = 180_000;

interface GatewayPageProps {
  page: FirstPage;
  gateway: string;
  loader?: ReactNode;
  /**
   * Called once when the payment gateway's page ends. Fetch the order's status afterwards, because a `PageEnd` doesn't
   * prove whether the payment succeeded.
   */
  onEnd: (end: PageEnd) => void;
}

/** Shows the payment gateway's page until the gateway redirects to a result URL. */
export function GatewayPage({ page, gateway, loader, onEnd }: GatewayPageProps) {
  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsStuck(true), CLOSABLE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const isOver = useRef(false);
  const end = (how: PageEnd) => {
    if (isOver.current) return;
    isOver.current = true;
    onEnd(how);
  };
  const newestEnd = useRef(end);
  useEffect(() => {
    newestEnd.current = end;
  });
  useEffect(() => {
    GLOBAL_DATA.isInAppPayment = true;
    return () => {
      GLOBAL_DATA.isInAppPayment = false;
      newestEnd.current('left');
    };
  }, []);

  return (
    <WebSession<PageEnd>
      page={'html' in page ? { ...page, isSeen: true } : page}
      title="Your payment"
      isCall={false}
      isOneWay
      loader={loader}
      // Compares whole URLs, because other pages may contain a result URL in their query string.
      endAt={(address) => results.find((result) => address === resultUrl(gateway, result)) ?? null}
      onEnd={end}
      onOtherLink={openLink}
      onError={(description, code) => end({ description, code })}
      closes={isStuck ? 'always' : 'whenFailed'}
      onClose={() => end({ description: 'The page was closed' })}
    />
  );
}
