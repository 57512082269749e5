/*
 * Shows the customer's overall limit per payment and the way to the page with the remaining ones.
 * Everything hangs on one query: until it has data there is no section, and a retry asks that
 * query again. Editing goes through the controls' store, as it does for the limits of single
 * channels.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { limits } from '../../../shared/controls/cardQueries';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { THEME } from '../../../ui/theme/THEME';
import { ControlsSection } from './ControlsSection';
import { CardToggleLoader, HeaderLoader } from './loaders';
import { ArrowIcon, EditIcon } from './rowEnds';

/** Shows the per transaction limit and a link to all other limits. */
export function LimitSection() {
  const navigation = useNavigation();
  const { data, hasFailed } = limits.useData();
  // Read without a subscription, because nothing drawn here depends on the store.
  const { openLimit } = useCardControls.getState();

  // Imitates the loaded section, a heading above two rows, so that little moves when the content
  // takes its place.
  const placeholder = (
    <>
      <HeaderLoader />
      <CardToggleLoader />
      <CardToggleLoader />
    </>
  );
  // The amount is compared with undefined, so a limit of 0 keeps its row, which a plain truth test
  // would hide. The link below doesn't depend on the amount and stays if there is none. The limit
  // is opened with an empty object, where the rows of single channels name a channel and a domain.
  return (
    <QueryContent
      what="your payment limits"
      hasFailed={hasFailed}
      onRetry={limits.fetchIfNeeded}
      placeholder={placeholder}
    >
      {data && (
        <ControlsSection title="Limit Control">
          {data.amountLimit !== undefined && (
            <ToggleControlBar
              header="Per Transaction Limit"
              icon={<ControlBarIcon id="Rupee" />}
              centerComp={
                <MoneyComp
                  amount={data.amountLimit}
                  size="xs"
                  fontStyle="medium"
                  textColor={THEME.text_status_good}
                />
              }
              leftComp={<EditIcon label="Change the per transaction limit" onPress={() => openLimit({})} />}
            />
          )}
          <ToggleControlBar
            header="Advanced Limit Controls"
            icon={<ControlBarIcon id="OverLimit" />}
            leftComp={
              <ArrowIcon
                label="See more payment limits"
                onPress={() => navigation.navigate('AdvancedCardControls')}
              />
            }
          />
        </ControlsSection>
      )}
    </QueryContent>
  );
}
