/** While the bank is asked there is time for the page that its yes will open. */
export function loadOfferPage(): void {
  import('./DirectOfferScreen').catch(() => {});
}
