/** Places in the app that show the points of a transaction. Some places show more details than others. */
export const bonusPointsTypes = Object.freeze({
  TransactionView: 'TransactionView',
  DetailsView: 'DetailsView',
  ListView: 'ListView',
});
