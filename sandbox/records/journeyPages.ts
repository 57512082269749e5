/*
 * Builds the question, pages and tasks of a campaign journey as sample data. A journey starts with
 * the question from `journeyChoice`, whose IDs derive from the journey's ID: "jr-1" gives
 * "choice-jr-1" and the answers "jr-1-1" to "jr-1-3". `journeyPage` then uses the journey's `step`
 * to select one page, and returns it together with the tasks. Nothing here changes the journey, so
 * the caller must increase `step` to reach the next page.
 */
import type { CampaignJourney } from './journey';

/**
 * Turns a path such as "icons/security-blue" into the string that the app receives for the image.
 * The caller supplies it, so the pages contain no fixed image addresses.
 */
type PictureOf = (path: string) => string;

/** Returns the question that the customer must answer at the start of a campaign journey. */
export const journeyChoice = ({ id }: CampaignJourney, picture: PictureOf) => ({
  choiceUUId: `choice-${id}`,
  title: 'What should we insure first?',
  displayText: 'You can add the others later.',
  icon: picture('icons/security-blue'),
  status: 'ACTIVE',
  type: 'SINGLE_SELECT',
  metaData: { background: '#E8EDFF' },
  selections: [
    ['My health', '#0A7A4B'],
    ['My travels', '#1F4BFF'],
    ['My phone', '#9A5B00'],
  ].map(([displayText, buttonColour], index) => ({
    displayText,
    choiceSelectionUUId: `${id}-${index + 1}`,
    metaData: { buttonColour },
  })),
});

/**
 * Returns a task with the customer's progress. `icon` must already be the result of `picture`,
 * because it is copied unchanged. A task is complete once the count reaches the maximum: 1 of 1 is
 * complete, 1 of 3 isn't.
 */
const task = (icon: string, title: string, points: number, instancesCount: number, maxAllowed: number) => ({
  maxAllowed,
  customerStatus: { instancesCount, completed: instancesCount >= maxAllowed },
  metaData: {
    benefitSummaries: { points: { value: String(points) } },
    screens: { VISIBLE_SCREEN: { icon, title, displayText: 'With your Quorvel card' } },
  },
});

export function journeyPage({ step }: CampaignJourney, picture: PictureOf) {
  // The position in this list is the step number, so the order matters: 0 is the question and 3
  // the summary. `LAST_STEP` must stay equal to the last index when a page is added or removed.
  const pages = [
    { template: 'FULL_SCREEN_ICON_TITLE_DISPLAY_TEXT_SELECTIONS_1', pageName: 'InsuranceChoice' },
    {
      template: 'FULL_SCREEN_BANNER_ICON_VALIDITY_TITLE_DISPLAY_TEXT_TASKS_FAQ_TC_1',
      pageName: 'InsuranceTasks',
      data: {
        DASHBOARD_SCREEN: {
          bannerURL: picture('banners/umbrella-green'),
          icon: picture('icons/security-blue'),
          title: 'Your cover is free this month',
          displayText: 'Do these three things to keep it free for a year.',
          termsAndConditions: [
            'One policy per customer.',
            'If a purchase is refunded, its task is not done.',
          ],
          frequentlyAskedQuestions: {
            'When does the cover begin?': 'On the first day of next month.',
            'Can I cancel it?': 'At any time, in this app.',
          },
        },
      },
    },
    {
      template: 'FULL_SCREEN_ICON_TITLE_SUBTITLE_DISPLAY_TEXT_MESSAGE_1',
      pageName: 'InsuranceReward',
      data: {
        backgroundImage: picture('grounds/tint'),
        icon: picture('icons/redeem-green'),
        title: 'All done',
        subtitle: '1,500 points are yours',
        displayText: 'They will be in your balance within ten days.',
      },
    },
    {
      template: 'FULL_SCREEN_TITLE_DISPLAY_TEXT_ICON_BUTTON_S_1',
      pageName: 'InsuranceSummary',
      data: {
        backgroundImage: picture('grounds/tint'),
        icon: picture('icons/check-circle-green'),
        title: 'You are insured',
        displayText: 'We have sent the policy to your email ID.',
        proceedButtonEnabled: true,
        proceedButton: { text: 'See more offers', redirectType: 'SCREEN' },
      },
    },
  ];
  // The points add up to 500 + 600 + 400 = 1,500, the number in the subtitle of "InsuranceReward".
  // Change both together. The progress is fixed and doesn't depend on the step.
  const campaignActions = [
    task(picture('icons/receipt-blue'), 'Pay your bill', 500, 1, 1),
    task(picture('icons/store-blue'), 'Buy at three stores', 600, 1, 3),
    task(picture('icons/group-blue'), 'Invite a friend', 400, 0, 1),
  ];
  // `nextStep` is undefined if `step` is outside 0 to 3. The tasks are returned at every step, not
  // only with the page that shows them.
  return { nextStep: pages[step], campaignActions };
}

/**
 * Number of the last step of a campaign journey. A journey starts with a question, and the first step is complete when
 * the customer has answered it. Each later step is complete when the customer opens the journey again.
 */
export const LAST_STEP = 3;
