/*
 * Renders a button from backend data, and on a press logs the target and then redirects to it. The
 * redirect values pass through unchecked here, because `redirectTo` receives them as they are.
 */
import { objectAt, stringAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { redirectTo } from '../../../../shared/links/redirectTo';
import { VynButton } from '../../../../ui/buttons/VynButton';
import type { CampaignElement } from './CampaignElement';

/** Button of a league page. The backend decides which page or link it opens. */
export function EngageButton({ compDetails }: Pick<CampaignElement, 'compDetails'>) {
  const navigation = useNavigation();
  // The empty object keeps the destructuring from throwing if the element isn't an object.
  const { redirectType, redirectValue } = objectAt('', compDetails) ?? {};
  const text = stringAt('text', compDetails);
  // A button without a text isn't rendered, even if it has a target.
  if (!text) return null;
  const open = () => {
    EventLogger.actionEvent({
      action: 'CampaignButton_Pressed',
      pageName: 'VynEngageCampaign',
      redirectType,
      redirectValue,
    });
    redirectTo(navigation, redirectType, redirectValue);
  };
  return <VynButton text={text} color={stringAt('backgroundColourHexCode', compDetails)} onPress={open} />;
}
