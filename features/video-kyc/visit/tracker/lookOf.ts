const looks = {
  don: { fill: '#f0fffa', ring: '#49d6b6' },
  pen: { fill: '#fff4e5', ring: '#ffb339' },
};
const neutral = { fill: '#f4f4f4', ring: '#f4f4f4' };

/** Returns the colours of a step: green if done, orange if pending, otherwise grey. */
export const lookOf = (status: string) => (status === 'don' || status === 'pen' ? looks[status] : neutral);

/** Returns the colours of an event. Events are either pending or done. */
export const subLookOf = (status: string) => looks[status === 'pen' ? 'pen' : 'don'];
