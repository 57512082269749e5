/*
 * Maps the type of a carousel card to the component that renders it. The map is also the source of
 * the TypeScript types: the allowed card types, and the data and press handler that go with each,
 * are derived from its entries. `CardFactory` looks up the component at run time and passes the
 * other props on to it.
 */
import type { ComponentProps, ComponentType } from 'react';
import { BlockCard } from '../BlockCard';
import type { CardProps } from './CardProps';
import { ActivatedPlansCard } from './cards/ActivatedPlansCard';
import { BlogCard } from './cards/BlogCard';
import { BrandCardContainer } from './cards/BrandCardContainer';
import { BrandOfferDetailsCard } from './cards/BrandOfferDetailsCard';
import { ClickableSecondaryBanner, PrimaryBannerCard, SecondaryBannerCard } from './cards/campaignCards';
import { FeaturedOfferCard } from './cards/FeaturedOfferCard';
import { FilterCard } from './cards/FilterCard';
import { RepaymentBlog, VideoCard } from './cards/repaymentCards';
import { StaticOfferCard } from './cards/StaticOfferCard';
import { TickingDealCard } from './cards/TickingDealCard';

/** Renders nothing, because the carousel doesn't show credit limit offers. */
const CLIBanner = (_: CardProps<unknown>) => null;

/**
 * To add a card, add an entry whose component takes `CardProps`. The types below then follow by
 * themselves.
 */
const cardComponentEnum = {
  CAMPAIGN_PRIMARY_BANNERS: PrimaryBannerCard,
  CAMPAIGN_SECONDARY_BANNERS: SecondaryBannerCard,
  CAMPAIGN_HYPERLINKED_SECONDARY_BANNERS: ClickableSecondaryBanner,
  BLOCK_CARD: BlockCard,
  BRAND_OFFER_DETAIL: BrandOfferDetailsCard,
  AROUND_YOU_FILTER: FilterCard,
  VOREDOV_ACTIVATED_PLANS: ActivatedPlansCard,
  BLOG_CARD: BlogCard,
  CLI_BANNER: CLIBanner,
  REPAYMENT_VIDEO_CARD: VideoCard,
  REPAYMENT_BLOG_CARD: RepaymentBlog,
  TICKING_DEAL_CARD: TickingDealCard,
  NEARBY_BRAND_CARD: BrandCardContainer,
  FEATURED_OFFER_CARD: FeaturedOfferCard,
  STATIC_OFFER_CARD: StaticOfferCard,
};

type Cards = typeof cardComponentEnum;
export type CardType = keyof Cards;
/**
 * Takes the type from the component's own props. For example, `CardData<'BRAND_OFFER_DETAIL'>` is
 * `string`, and the handler for `BLOG_CARD` receives the `src` of the article.
 */
export type CardData<Type extends CardType> = ComponentProps<Cards[Type]>['data'];
export type PressAction<Type extends CardType> = ComponentProps<Cards[Type]>['pressAction'];

interface CardFactoryProps<Type extends CardType> {
  cardType: Type;
  data: CardData<Type>;
  index: number;
  pressAction?: PressAction<Type>;
}

export function CardFactory<Type extends CardType>({ cardType, ...card }: CardFactoryProps<Type>) {
  // An own-property check is needed because a plain object inherits members. A lookup of
  // "toString" would otherwise find a function, and React would try to render it as a component.
  if (!Object.hasOwn(cardComponentEnum, cardType)) return null;
  // This cast is safe, because the card type determines both the component and the type of `data`.
  const Card = cardComponentEnum[cardType] as ComponentType<object>;
  return <Card {...card} />;
}
