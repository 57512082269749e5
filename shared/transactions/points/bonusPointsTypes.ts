/** Where a transaction's points stand, which decides how much is said of them. */
export const bonusPointsTypes = Object.freeze({
  TransactionView: 'TransactionView',
  DetailsView: 'DetailsView',
  ListView: 'ListView',
});
