import type { ScreenErrorViewProps } from '../../ui/errorPages/ScreenErrorView';

/**
 * What stands in the place of a page that has nothing to show. Its button leads back, or asks again where the page adds
 * how: `errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: retry }}`.
 */
export const ErrorEnums = {
  DATA_NOT_AVAILABLE: {
    errorTitle: 'We couldn’t load this',
    errorDescription: 'Nothing is lost, and nothing was paid. Please try again in a moment.',
  },
  API_FAIL_GO_BACK: {
    errorTitle: 'Something went wrong',
    errorDescription: 'We couldn’t reach our service. Please go back and try again.',
  },
  OPERATOR_ERROR: {
    errorTitle: 'Is this the right operator?',
    errorDescription:
      'There are no plans for this number with its operator and circle. Please choose them yourself.',
    retryBtnText: 'Choose Operator',
  },
  BSNL_NOT_SERVICABLE: {
    errorTitle: 'BSNL can’t be recharged here',
    errorDescription: 'We don’t offer recharges for BSNL numbers yet. Please try another number.',
  },
} satisfies Record<string, ScreenErrorViewProps>;
