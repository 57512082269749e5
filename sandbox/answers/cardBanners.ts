import { on, reply } from '../handlers';

// What the banners of the card tab ask: subscriptions, the metal card, a move to another card.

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

on('getReissuance', 'GET', ({ person }) => ({
  result: person.awaitsMetalCard
    ? [{ type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0, refNum: `R-${person.customerNo}` }]
    : [],
}));
on('postReissuance', 'POST', ({ person }) => {
  person.awaitsMetalCard = false;
  return {};
});

// 412: the customer keeps the card they have.
on('fetch_credit_offer', 'GET', ({ person }) =>
  person.migrationOffer ? { offer: person.migrationOffer } : reply(412, {}),
);
