import { type ReactNode, useEffect, useRef, useState } from 'react';
import { openLink } from '../../../core/links/openLink';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { WebSession } from '../../../ui/web/WebSession';
import { type FirstPage, resultUrl } from './createOrderFormatter';

const results = ['success', 'fail', 'cancel'] as const;

/** By which address the gateway's page led back, that a link or a message took it away, or that it couldn't be had. */
export type PageEnd = (typeof results)[number] | 'left' | { code?: number; description: string };

/** Milliseconds. A customer who is still on a page by then isn't looking for a code any more: it leads nowhere. */
const PATIENCE = 180_000;

interface GatewayPageProps {
  page: FirstPage;
  gateway: string;
  loader?: ReactNode;
  /** Comes once, however the page ends. None of them proves that something was paid, or that nothing was. */
  onEnd: (end: PageEnd) => void;
}

/** The pages of a gateway on which customers pay. They lead back by themselves. */
export function GatewayPage({ page, gateway, loader, onEnd }: GatewayPageProps) {
  const [isStuck, setIsStuck] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsStuck(true), PATIENCE);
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
      // Whole addresses count: a page may carry them in its query.
      endAt={(address) => results.find((result) => address === resultUrl(gateway, result)) ?? null}
      onEnd={end}
      onOtherLink={openLink}
      onError={(description, code) => end({ description, code })}
      closes={isStuck ? 'always' : 'whenFailed'}
      onClose={() => end({ description: 'The page was closed' })}
    />
  );
}
