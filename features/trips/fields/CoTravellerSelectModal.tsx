import { CountSheet } from './CountSheet';

export interface CountModalProps {
  showModal: boolean;
  count: number;
  /** Called with the count as it closes. */
  onClose: (count: number) => void;
}

/** With how many people one travels, oneself among them. */
export const CoTravellerSelectModal = ({ showModal, ...count }: CountModalProps) => (
  <CountSheet
    {...count}
    isVisible={showModal}
    title="Select Travellers"
    question="How many of you will travel?"
    most={10}
    tooFew="Minimum 1 traveller is required to create trip"
    tooMany="Maximum traveller count is 10"
  />
);
