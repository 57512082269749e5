import type { ComponentType } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useParams } from '../../../core/navigation/useParams';
import { Redirect } from '../../../ui/Redirect';

export interface LandlordPageProps {
  id: string;
}

/** Renders a page for the landlord whose id is in the route parameters. Without an id, opens the rent dashboard. */
export function ForLandlord({ page: Page }: { page: ComponentType<LandlordPageProps> }) {
  // Uses the parameter type of `SelectLandlordAddress` for all landlord pages, because all of them have the parameter
  // `id`.
  const id = idAt('id', useParams('SelectLandlordAddress'));
  // The key resets the state of the page if the page is opened for another landlord.
  return id ? <Page key={id} id={id} /> : <Redirect to="RentDashboard" />;
}
