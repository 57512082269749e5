import { ListError } from '../../../../ui/placeholders/ListError';

/** In place of the steps, where the backend names none. */
export const NoSteps = () => <ListError header="Nothing has happened with your visit yet." description="" />;
