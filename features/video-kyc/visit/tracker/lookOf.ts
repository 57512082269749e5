const looks = {
  don: { fill: '#f0fffa', ring: '#49d6b6' },
  pen: { fill: '#fff4e5', ring: '#ffb339' },
};
const neutral = { fill: '#f4f4f4', ring: '#f4f4f4' };

/** Returns the colors for the status of a step: green if done, orange if pending, otherwise gray. */
export const lookOf = (status: string) => (status === 'don' || status === 'pen' ? looks[status] : neutral);

/** Returns the colors of an event in the timeline of the visit: orange if the event is pending, otherwise green. */
export const subLookOf = (status: string) => looks[status === 'pen' ? 'pen' : 'don'];
