import { CountSheet } from './CountSheet';

export interface CountModalProps {
  showModal: boolean;
  count: number;
  /** Called with the chosen number of travellers when the sheet closes. */
  onClose: (count: number) => void;
}

export const CoTravellerSelectModal = ({ showModal, ...count }: CountModalProps) => (
  <CountSheet
    {...count}
    isVisible={showModal}
    title="Select Travellers"
    question="How many people will travel, including you?"
    most={10}
    tooFew="Add at least 1 traveller"
    tooMany="You can add up to 10 travellers"
  />
);
