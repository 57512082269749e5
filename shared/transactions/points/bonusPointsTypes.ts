/** Places that show the points of a transaction. The place determines how many details are shown. */
export const bonusPointsTypes = Object.freeze({
  TransactionView: 'TransactionView',
  DetailsView: 'DetailsView',
  ListView: 'ListView',
});
