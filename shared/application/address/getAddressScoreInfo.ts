/** Quality levels of an address score, lowest first. The limits `from` and `to` are inclusive. */
const bands = [
  { scoreType: 'LOW', from: Number.MIN_SAFE_INTEGER, to: 59, color: '#d85252' },
  { scoreType: 'MEDIUM', from: 60, to: 69, color: '#fdd566' },
  { scoreType: 'GOOD', from: 70, to: Number.MAX_SAFE_INTEGER, color: '#56bf8f' },
] as const;

export const BAND_COLOURS = [bands[0].color, bands[1].color, bands[2].color] as const;

/**
 * Returns the quality and colour of an address score. The score must be a whole number, because there are gaps between
 * the ranges.
 */
export function getAddressScoreInfo(score: number) {
  const band = bands.find(({ from, to }) => score >= from && score <= to);
  return band && { scoreType: band.scoreType, color: band.color };
}
