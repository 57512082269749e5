const looks = {
  don: { fill: '#f0fffa', ring: '#49d6b6' },
  pen: { fill: '#fff4e5', ring: '#ffb339' },
};
const neutral = { fill: '#f4f4f4', ring: '#f4f4f4' };

/** Returns the colors for the status of a step: green if done, orange if pending, otherwise gray. */
export const lookOf = (status: string) => (status === 'don' || status === 'pen' ? looks[status] : neutral);

/** Returns the colors for the status of an event, which is either pending or done. */
export const subLookOf = (status: string) => looks[status === 'pen' ? 'pen' : 'don'];
