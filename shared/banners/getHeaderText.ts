type Titles = readonly [one: string, several: string];

const usual: Titles = ['Offer For You', 'Offers For You'];
const titles: Readonly<Record<string, Titles>> = {
  Offers: ['Top Offer', 'Top Offers'],
  EmiOffersDashboard: ['Top Offer', 'Top Offers'],
  DashBoardEmi: ['Top EMI Offer', 'Top EMI Offers'],
  ReferralProgram: ['More Referral Offer', 'More Referral Offers'],
  FamilyPrimaryDashboard: ['', ''],
  BudgetSpendsPlanner: ['Insights', 'Insights'],
  VynTripsHome: ['Offers for you', 'Offers for you'],
};

/**
 * Returns the title above the campaign banners of a page, such as "Offers For You". Returns "" if the page shows no
 * title.
 */
export function getHeaderText(screenName: string, count: number): string {
  if (count === 0) return '';
  const [one, several] = Object.hasOwn(titles, screenName) ? titles[screenName] : usual;
  return count === 1 ? one : several;
}
