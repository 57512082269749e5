/*
 * Asks for the length of a trip in days by filling `CountSheet` with fixed texts, presets and an
 * upper limit of 90.
 */
import type { CountModalProps } from './CoTravellerSelectModal';
import { CountSheet } from './CountSheet';

/**
 * Months are counted as 30 days each, so "2 months" gives 60. Each preset stays within the limit
 * of 90.
 */
const presets = [
  { text: '7 days', count: 7 },
  { text: '10 days', count: 10 },
  { text: '14 days', count: 14 },
  { text: '20 days', count: 20 },
  { text: '1 month', count: 30 },
  { text: '2 months', count: 60 },
];

export const SelectDayCountModal = ({ showModal, ...count }: CountModalProps) => (
  <CountSheet
    {...count}
    isVisible={showModal}
    title="Select Duration"
    question="How many days do you wish to stay?"
    most={90}
    tooFew="Minimum 1 day is required to create trip"
    tooMany="Maximum day count is 90"
    presets={presets}
  />
);
