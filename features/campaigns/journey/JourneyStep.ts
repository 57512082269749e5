/** Props of all components that show one step of a journey campaign. */
export interface JourneyStep {
  data: unknown;
  /**
   * Loads and shows the next step. If the backend has refused the customer's choice, pass the choice's id as
   * `refusedChoice`. The page then shows an error if the backend asks for this choice again.
   */
  goOn: (refusedChoice?: string) => void;
}
