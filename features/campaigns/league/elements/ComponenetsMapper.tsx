/*
 * Renders the backend's elements in their given order, or nothing without a list.
 */
import { CampaignCompFactory } from './CampaignCompFactory';
import type { CampaignElement } from './CampaignElement';

interface ComponenetsMapperProps extends Pick<CampaignElement, 'campaignUUId'> {
  componenets?: readonly unknown[];
}

/**
 * Keys are positions, so React keeps a component's state by place.
 */
export const ComponenetsMapper = ({ componenets = [], campaignUUId }: ComponenetsMapperProps) =>
  componenets.map((data, place) => (
    <CampaignCompFactory key={place} data={data} campaignUUId={campaignUUId} />
  ));
