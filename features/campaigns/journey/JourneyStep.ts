/** Props of all components that show one step of a journey campaign. */
export interface JourneyStep {
  data: unknown;
  /**
   * Loads and shows the next step. `refusedChoice` is the id of a choice that the backend has refused. If the backend
   * asks for this choice again, the page shows an error.
   */
  goOn: (refusedChoice?: string) => void;
}
