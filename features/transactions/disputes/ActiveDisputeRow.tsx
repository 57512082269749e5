import { DisputeRow, type DisputeRowProps } from './DisputeRow';

/** A dispute that the backend looks into. */
export const ActiveDisputeRow = (props: DisputeRowProps) => <DisputeRow {...props} isActive />;
