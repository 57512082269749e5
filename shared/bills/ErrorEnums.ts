import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/**
 * Error messages for pages whose data couldn't be loaded. The button goes back, unless the page passes `onRetryPress`:
 * `errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: retry }}`.
 */
export const ErrorEnums = {
  DATA_NOT_AVAILABLE: {
    errorTitle: 'We couldn’t load this page',
    errorDescription: 'Please try again in a moment.',
  },
  API_FAIL_GO_BACK: {
    errorTitle: 'Something went wrong',
    errorDescription: 'We couldn’t connect to Quorvel. Please go back and try again.',
  },
  OPERATOR_ERROR: {
    errorTitle: 'Choose the mobile operator',
    errorDescription: 'We found no plans for this number. Please choose its operator and region.',
    retryBtnText: 'Choose mobile operator',
  },
  BSNL_NOT_SERVICABLE: {
    errorTitle: 'You can’t recharge BSNL numbers here',
    errorDescription: 'We don’t offer recharges for BSNL numbers yet. Please try another number.',
  },
} satisfies Record<string, ScreenErrorViewProps>;
