import { stringAt } from '../../../core/helpers/lookups';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { VynText } from '../../../ui/VynText';

interface TitleProps {
  description?: string;
  /** The shop's exclusive offer stands in the place of the description. */
  showExclusiveOffer?: boolean;
  exclusiveOfferData?: unknown;
}

const NO_OFFER = "Currently we don't have any offer for you, kindly check back later!";

/** What the offer is. */
export function Title({ description, showExclusiveOffer, exclusiveOfferData }: TitleProps) {
  if (!description) return null;
  const text = showExclusiveOffer
    ? (stringAt('offerDescription', exclusiveOfferData) ?? NO_OFFER)
    : description;
  return (
    <Block>
      <VynText textAlign="left">{text}</VynText>
    </Block>
  );
}
