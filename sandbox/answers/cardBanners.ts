import { on } from '../handlers';

// Simulates the data for a banner of the card tab, which offers the metal card.

on('getReissuance', 'GET', ({ person }) => ({
  result: person.awaitsMetalCard
    ? [{ type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0, refNum: `R-${person.customerNo}` }]
    : [],
}));
on('postReissuance', 'POST', ({ person }) => {
  person.awaitsMetalCard = false;
  return {};
});
