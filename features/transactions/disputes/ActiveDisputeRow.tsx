import { DisputeRow, type DisputeRowProps } from './DisputeRow';

/** Shows a dispute that is in progress. */
export const ActiveDisputeRow = (props: DisputeRowProps) => <DisputeRow {...props} isActive />;
