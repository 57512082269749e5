const looks = {
  don: { fill: '#f0fffa', ring: '#49d6b6' },
  pen: { fill: '#fff4e5', ring: '#ffb339' },
};
const neutral = { fill: '#f4f4f4', ring: '#f4f4f4' };

/** The colours of a step: done, under way, or still to come. */
export const lookOf = (status: string) => (status === 'don' || status === 'pen' ? looks[status] : neutral);

/** What is within a step has happened, unless it is under way. */
export const subLookOf = (status: string) => looks[status === 'pen' ? 'pen' : 'don'];
