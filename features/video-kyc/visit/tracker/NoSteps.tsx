import { ListError } from '../../../../ui/placeholders/ListError';

export const NoSteps = () => <ListError header="No updates on your visit yet." description="" />;
