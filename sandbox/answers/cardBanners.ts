import { on } from '../handlers';

// What the banners of the card tab ask: subscriptions and the metal card.

on('getSubscriptions', 'GET', ({ person }) => {
  const active = person.mandates.filter(({ status }) => status === 'activated');
  return {
    MANDATE_STATUS: [
      ...person.mandates.map((mandate) => ({ MANDATE: mandate })),
      { NOTIFICATION: { email: true, sms: true, push: false } },
      { ACTIVE_AMOUNT: active.reduce((total, { amount }) => total + amount, 0) },
    ],
  };
});

/** A debit that needs a second proof, on a page of the gateway. */
on<{ mandateId: string }>('optInSubscription', 'POST', ({ body: { mandateId }, headers }) => ({
  key: 'redirect',
  gateway: 'arborpay',
  orderNo: mandateId,
  url: `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/gateway/mandate/${mandateId}`,
}));

on('getReissuance', 'GET', ({ person }) => ({
  result: person.awaitsMetalCard
    ? [{ type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0, refNum: `R-${person.customerNo}` }]
    : [],
}));
on('postReissuance', 'POST', ({ person }) => {
  person.awaitsMetalCard = false;
  return {};
});
