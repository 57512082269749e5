import { shortMonthOf } from '../../../../core/helpers/dates';

const two = (number: number) => String(number).padStart(2, '0');

/** "Initiated on 07 Mar, 4:05 pm", by the phone's clock. Empty without a time. */
export function initiatedOn(timeStamp?: string): string {
  const date = new Date(Number(timeStamp || Number.NaN));
  if (Number.isNaN(date.getTime())) return '';
  const hours = date.getHours();
  const time = `${hours % 12 || 12}:${two(date.getMinutes())} ${hours < 12 ? 'am' : 'pm'}`;
  return `Initiated on ${two(date.getDate())} ${shortMonthOf(date)}, ${time}`;
}
