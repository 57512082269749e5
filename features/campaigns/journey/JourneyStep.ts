/** Props of all components that show one step of a journey campaign. */
export interface JourneyStep {
  data: unknown;
  /**
   * Shows the next step. If the backend has refused the customer's choice, pass the choice's id as `refusedChoice`: the
   * page then shows an error if the next step is that choice again.
   */
  goOn: (refusedChoice?: string) => void;
}
