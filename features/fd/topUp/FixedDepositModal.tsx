/*
 * Explains in an info sheet why the card needs an FD, while the parent decides when the sheet is
 * visible.
 */
import { InfoSheet } from '../../../ui/sheets/InfoSheet';

interface FixedDepositModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * In a template literal, line breaks and indentation are part of the text. The empty line
 * separates the two paragraphs, and indenting the second one would add spaces to it.
 */
const text = `This FD secures your credit card against any unforeseen situations related to bill payment. That's not all! With the attractive interest rate, you will also be multiplying your money while enjoying your credit card! The higher the FD amount, the higher your credit limit! So choose wisely!

And guess what! You can close the FD anytime from this app with no charges`;

export const FixedDepositModal = ({ isVisible, closeModal }: FixedDepositModalProps) => (
  <InfoSheet
    isVisible={isVisible}
    onClose={closeModal}
    icon="account-balance"
    title="Why Fixed Deposit"
    text={text}
    button="Got It"
  />
);
