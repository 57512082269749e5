import { ListError } from '../../../ui/placeholders/ListError';

interface NoVorEdovProps {
  title?: string;
  description?: string;
}

/** Shown if there are no plans or benefits yet. */
export const NoVorEdov = ({
  title = 'No New VorEdov',
  description = "Your VorEdov is in the works. We're working on bringing you the best deals and discounts\nwith VorEdov. Check this space later.",
}: NoVorEdovProps) => <ListError header={title} description={description} />;
