/** The ten digits of a mobile number, however it was typed or pasted; undefined while it isn't whole. */
export function typedNumber(text: string): string | undefined {
  const digits = text.replace(/\D/g, '');
  return /^(?:91|0)?([6-9]\d{9})$/.exec(digits)?.[1];
}
