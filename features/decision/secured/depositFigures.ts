const none = '- %';

export const interestText = (rate: number | undefined): string => (rate ? `${rate}%` : none);

/** 1.1 times the deposit is 110 %. Fractions of a percent are dropped, but not those that the product invents. */
export const limitText = (multiplier: number | undefined): string =>
  multiplier ? `${Math.trunc(Number((multiplier * 100).toFixed(2)))}%` : none;
