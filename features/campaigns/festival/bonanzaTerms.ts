/**
 * Official terms of the festival. Don't correct the mistakes in these texts, because they must match the backend's
 * terms.
 */
export const bonanzaTerms = [
  'Christmas Bonanza offer will be valid from 25 December, 2020 to 05 January, 2021.',
  'Everytime you make a purchase of  ₹100 or more with Quorvel, you earn a Christmas stamp.',
  'Each Christmas stamp helps you earn bonus points. These stamps will open on the next day of the transaction at 12 PM.',
  'Each stamp can earn you anything between 75 to 50,000 points.',
  'Points will be credited to your account on 20 January, 2021.',
  'You can win multiple times during the offer period. You can earn maximum 10 stamps a day.',
  'Bonus reward points earned will be issued in-addition to the base reward points earned on using Quorvel.',
  'Bonus reward points will not be eligible for monthly 5X boost.',
  'Offer not valid on Transfers',
  'In case a transaction gets reversed then you will not receive the bonus points',
];
