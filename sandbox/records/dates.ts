/** The day that many days from today, "2025-03-05". */
export function daysFromNow(days: number): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  const two = (number: number) => String(number).padStart(2, '0');
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** The form in which bills name a day. */
export function dayRecord(day: string) {
  const [year, monthValue, dayOfMonth] = day.split('-').map(Number);
  return { year, monthValue, dayOfMonth };
}
