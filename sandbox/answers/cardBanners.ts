import { on, reply } from '../handlers';

// Simulates the backend endpoints for the banner on the card tab that promotes the metal card.

on('getReissuance', 'GET', ({ person }) => ({
  result: person.awaitsMetalCard
    ? [{ type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0, refNum: `R-${person.customerNo}` }]
    : [],
}));
on('postReissuance', 'POST', ({ person }) => {
  if (!person.awaitsMetalCard) return reply(409, {});
  person.awaitsMetalCard = false;
  return {};
});
