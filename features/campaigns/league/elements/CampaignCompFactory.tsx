/*
 * Chooses the component for one untyped element of a league page. The element's type is looked up
 * in a fixed table, and the chosen component receives the whole element as `compDetails`, from
 * which it reads its own fields.
 */
import type { ComponentType as Component } from 'react';
import { checkForKey } from '../../../../core/helpers/lookups';
import { AvatarNameRankMedals } from './AvatarNameRankMedals';
import { AvatarRanking } from './AvatarRanking';
import { BenefitBanner } from './BenefitBanner';
import type { CampaignElement } from './CampaignElement';
import { HyperlinkedSecondaryBanners, PrimaryBanner, SecondaryBanners } from './campaignBanners';
import { Heading, IconText, OnlyText, Separator, SpacePadding } from './campaignTexts';
import type { ComponentType } from './componentTypesEnum';
import { EngageButton } from './EngageButton';
import { LeaderBoardRankings } from './LeaderBoardRankings';
import { MedalsList } from './MedalsList';
import { TermsConditionDrawer } from './TermsConditionDrawer';

/**
 * The `Record` type demands an entry for every name in `componentTypesEnum`, so a new type
 * compiles only once it has a component here.
 */
const blocks: Readonly<Record<ComponentType, Component<CampaignElement>>> = {
  SEPARATOR: Separator,
  HEADING: Heading,
  ONLY_TEXT: OnlyText,
  ICON_TEXT: IconText,
  SPACE_PADDING: SpacePadding,
  ENGAGE_BUTTON: EngageButton,
  BENEFIT_BANNER: BenefitBanner,
  AVATAR_NAME_RANK_MEDALS: AvatarNameRankMedals,
  AVATAR_RANKING: AvatarRanking,
  LEADER_BOARD_RANKINGS: LeaderBoardRankings,
  MEDALS_LIST: MedalsList,
  TERMS_CONDITION_DRAWER: TermsConditionDrawer,
  PRIMARY_BANNER: PrimaryBanner,
  SECONDARY_BANNERS: SecondaryBanners,
  HYPERLINKED_SECONDARY_BANNERS: HyperlinkedSecondaryBanners,
};

/**
 * `hasOwn` ignores inherited keys. With the `in` operator, a type such as "constructor" would
 * pass, and React would get a function that isn't a component of this table. The guard also lets
 * `blocks[type]` compile without a cast.
 */
const isKnown = (type: unknown): type is ComponentType =>
  typeof type === 'string' && Object.hasOwn(blocks, type);

interface CampaignCompFactoryProps extends Pick<CampaignElement, 'campaignUUId'> {
  data: unknown;
}

/**
 * Renders one element from the backend's description of a league page. Renders nothing if this app version doesn't know
 * the element's type.
 */
export function CampaignCompFactory({ data, campaignUUId }: CampaignCompFactoryProps) {
  const type = checkForKey('type', data, true);
  if (!isKnown(type)) return null;
  const Block = blocks[type];
  return <Block compDetails={data} campaignUUId={campaignUUId} />;
}
