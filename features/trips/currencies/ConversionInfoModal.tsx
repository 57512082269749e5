import { InfoSheet } from '../../../ui/sheets/InfoSheet';

interface ConversionInfoModalProps {
  showConversionInfoModal: boolean;
  setShowConversionInfoModal: (isShown: false) => void;
}

/** Explains that the exchange rate can be different when the customer pays abroad. */
export const ConversionInfoModal = ({
  showConversionInfoModal,
  setShowConversionInfoModal,
}: ConversionInfoModalProps) => (
  <InfoSheet
    isVisible={showConversionInfoModal}
    onClose={() => setShowConversionInfoModal(false)}
    title="About these rates"
    text="Actual conversion rates & charges are subject to change as per the actual rate applied by Visa at the time of transaction"
    button="Got It"
  />
);
