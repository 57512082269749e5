import { DisputeRow, type DisputeRowProps } from './DisputeRow';

/** A dispute that the company looks into. */
export const ActiveDisputeRow = (props: DisputeRowProps) => <DisputeRow {...props} isActive />;
