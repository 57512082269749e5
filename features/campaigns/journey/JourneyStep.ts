/** What each template of a journey gets. */
export interface JourneyStep {
  /** As the company describes the step. */
  data: unknown;
  /** Shows the next step. */
  goOn: () => void;
  fail: () => void;
}
