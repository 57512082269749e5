import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/**
 * Error messages for pages whose data couldn't be loaded. The button goes back, unless the page passes `onRetryPress`:
 * `errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: retry }}`.
 */
export const ErrorEnums = {
  DATA_NOT_AVAILABLE: {
    errorTitle: 'We couldn’t load this page',
    errorDescription: 'No money was paid. Please try again in a moment.',
  },
  API_FAIL_GO_BACK: {
    errorTitle: 'Something went wrong',
    errorDescription: 'We couldn’t reach our service. Please go back and try again.',
  },
  OPERATOR_ERROR: {
    errorTitle: 'Check your operator',
    errorDescription: 'We found no plans for this number. Please choose your operator and circle.',
    retryBtnText: 'Choose Operator',
  },
  BSNL_NOT_SERVICABLE: {
    errorTitle: 'BSNL can’t be recharged here',
    errorDescription: 'We don’t offer recharges for BSNL numbers yet. Please try another number.',
  },
} satisfies Record<string, ScreenErrorViewProps>;
