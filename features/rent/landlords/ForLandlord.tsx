import type { ComponentType } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { useParams } from '../../../core/navigation/useParams';
import { Redirect } from '../../../ui/Redirect';

export interface LandlordPageProps {
  /** The landlord's. */
  id: string;
}

/** A page about the landlord who is its parameter. Opened without one it gives way to the dashboard. */
export function ForLandlord({ page: Page }: { page: ComponentType<LandlordPageProps> }) {
  // All these pages name their landlord alike.
  const id = idAt('id', useParams('SelectLandlordAddress'));
  // Nothing that was entered for one landlord is there for the next.
  return id ? <Page key={id} id={id} /> : <Redirect to="RentDashboard" />;
}
