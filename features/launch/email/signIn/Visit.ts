/** From one focus of the screen to its next blur. What was asked for one visit must not disturb the next. */
export interface Visit {
  isOver: boolean;
}
