import { CampaignCompFactory } from './CampaignCompFactory';
import type { CampaignElement } from './CampaignElement';

interface ComponenetsMapperProps extends Pick<CampaignElement, 'campaignUUId'> {
  componenets?: readonly unknown[];
}

/** Renders the elements of a league's page, one below the other. */
export const ComponenetsMapper = ({ componenets = [], campaignUUId }: ComponenetsMapperProps) =>
  componenets.map((data, place) => (
    <CampaignCompFactory key={place} data={data} campaignUUId={campaignUUId} />
  ));
