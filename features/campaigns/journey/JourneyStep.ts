/** What each template of a journey gets. */
export interface JourneyStep {
  /** As the backend describes the step. */
  data: unknown;
  /** Shows the next step; after a refusal only if that asks for something else. */
  goOn: (refusedChoice?: string) => void;
}
