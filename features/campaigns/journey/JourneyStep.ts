/** Props of all components that show a step of a journey. */
export interface JourneyStep {
  /** Data of the step as the backend sent it. */
  data: unknown;
  /**
   * Shows the next step. Pass `refusedChoice` if the backend refused a choice: an error is shown then if the backend
   * still asks for that choice.
   */
  goOn: (refusedChoice?: string) => void;
}
