import type { ComponentType } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useParams } from '../../../core/navigation/useParams';
import { Redirect } from '../../../ui/Redirect';

export interface LandlordPageProps {
  /** Landlord id. */
  id: string;
}

/** Renders a page for the landlord in the route parameters. Without a landlord, opens the dashboard. */
export function ForLandlord({ page: Page }: { page: ComponentType<LandlordPageProps> }) {
  // Any of these page names works here, because all landlord pages have the parameter `id`.
  const id = idAt('id', useParams('SelectLandlordAddress'));
  // The key resets the page if it opens for another landlord.
  return id ? <Page key={id} id={id} /> : <Redirect to="RentDashboard" />;
}
