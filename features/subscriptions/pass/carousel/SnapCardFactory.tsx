import type { ComponentType } from 'react';
import type { Benefit } from '../Plan';
import { PlanBenefitCard } from './PlanBenefitCard';
import { ProductPic } from './ProductPic';

/** What each type of card shows. */
export interface SnapCards {
  VYN_PASS_BENEFIT_CARD: Benefit;
  /** The address of a picture. */
  PHYSICAL_GOOD_PRODUCT_GALLERY: string;
}

const cards: { [Type in keyof SnapCards]: ComponentType<{ data: SnapCards[Type] }> } = {
  VYN_PASS_BENEFIT_CARD: PlanBenefitCard,
  PHYSICAL_GOOD_PRODUCT_GALLERY: ProductPic,
};

interface SnapCardFactoryProps<Type extends keyof SnapCards> {
  data: SnapCards[Type];
  cardType: Type;
}

/** Draws one item as a card of that type. */
export function SnapCardFactory<Type extends keyof SnapCards>({
  data,
  cardType,
}: SnapCardFactoryProps<Type>) {
  const Card = cards[cardType] as ComponentType<{ data: SnapCards[Type] }>;
  return <Card data={data} />;
}
