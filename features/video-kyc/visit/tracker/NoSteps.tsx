import { ListError } from '../../../../ui/placeholders/ListError';

/** In place of the steps, where the backend names none. */
export const NoSteps = () => <ListError header="No updates on your visit yet." description="" />;
