/*
 * Shows one paragraph about a store: its description or, on request, the text of its exclusive
 * offer.
 */
import { stringAt } from '../../../core/helpers/lookups';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { VynText } from '../../../ui/VynText';

interface TitleProps {
  description?: string;
  /** True to show the text of the store's exclusive offer instead of the description. */
  showExclusiveOffer?: boolean;
  exclusiveOfferData?: unknown;
}

const NO_OFFER = "Currently we don't have any offer for you, kindly check back later!";

export function Title({ description, showExclusiveOffer, exclusiveOfferData }: TitleProps) {
  // The description is required even if the exclusive offer's text is to be shown.
  if (!description) return null;
  // An exclusive offer without a description falls back to `NO_OFFER`, not to the store's
  // description.
  const text = showExclusiveOffer
    ? (stringAt('offerDescription', exclusiveOfferData) ?? NO_OFFER)
    : description;
  return (
    <Block>
      <VynText textAlign="left">{text}</VynText>
    </Block>
  );
}
