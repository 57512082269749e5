/*
 * Shows a placeholder saying that the visit has no updates yet.
 */
import { ListError } from '../../../../ui/placeholders/ListError';

export const NoSteps = () => (
  <ListError header="There is no update on the agent’s visit yet." description="" />
);
