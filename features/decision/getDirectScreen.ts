/** The page of an offer that needs no deposit, however it was reached. */
export function getDirectScreen(): 'DirectOfferScreen' {
  return 'DirectOfferScreen';
}
