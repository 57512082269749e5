/*
 * Draws a dispute as a `DisputeRow` in its active look, without an outcome.
 */
import { DisputeRow, type DisputeRowProps } from './DisputeRow';

export const ActiveDisputeRow = (props: DisputeRowProps) => <DisputeRow {...props} isActive />;
