import { ControlIconSvg } from '../../../../ui/icons/ControlIconSvg';
import { THEME } from '../../../../ui/theme/THEME';

const ids = Object.freeze({
  amountLimit: 'amountLimit',
  ecomLimit: 'ecomLimit',
  posLimit: 'posLimit',
  contactlessLimit: 'contactlessLimit',
} as const);

/** The card's limits by name, and the texts of the one that counts for every transaction. */
export const LimitSetModalUi = {
  ids,
  uiData: Object.freeze({
    [ids.amountLimit]: {
      BAR: {
        header: 'Per Transaction Limit',
        icon: <ControlIconSvg id="Rupee" color={THEME.waitlist_blue} size="100%" />,
      },
      MODAL: {
        header: 'Set Per Transaction Limit',
        subHeader:
          'Per transaction limit will apply to all types of transactions, you can update it anytime you want.',
      },
    },
  }),
};
