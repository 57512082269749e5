/*
 * Picks the component for the current step by the template name that the backend sends. The route
 * parameters choose the campaign, `useCampaignJourney` supplies the state and `goOn`, and `Step`
 * renders the matching component with the step's data. Steps and the retry button share the same
 * `goOn`.
 */
import { type ComponentType, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { NothingChosen } from '../NothingChosen';
import { ChoiceScreen } from './ChoiceScreen';
import { CHOICE, type Flow } from './FlowAction';
import type { JourneyStep } from './JourneyStep';
import { RewardScreen } from './RewardScreen';
import { SummeryScreen } from './SummeryScreen';
import { TaskDashboard } from './TaskDashboard';
import { useCampaignJourney } from './useCampaignJourney';

/**
 * Templates that can be drawn. A name without an entry here ends in the error state of `Screen`,
 * so a new template has to be added to this map.
 */
const screenToDisplay: Readonly<Record<string, ComponentType<JourneyStep>>> = {
  FULL_SCREEN_ICON_TITLE_SUBTITLE_DISPLAY_TEXT_MESSAGE_1: RewardScreen,
  FULL_SCREEN_TITLE_DISPLAY_TEXT_ICON_BUTTON_S_1: SummeryScreen,
  FULL_SCREEN_BANNER_ICON_VALIDITY_TITLE_DISPLAY_TEXT_TASKS_FAQ_TC_1: TaskDashboard,
  [CHOICE]: ChoiceScreen,
};

/**
 * Shows a journey campaign. The name is misleading: most journeys aren't about insurance. In a journey, the backend
 * decides after each step what the customer sees next.
 */
export default function InsuranceDashboard() {
  const { campuid, type, toOptin = false } = useParams('InsuranceEngage') ?? {};
  // Checked before `Journey` mounts, so its hooks run only with a campaign id.
  if (!campuid || type !== 'JOURNEY') return <NothingChosen />;
  // The key remounts `Journey` for another campaign, so no state of the previous one is carried
  // over.
  return <Journey key={campuid} campuid={campuid} toOptin={toOptin} />;
}

function Journey({ campuid, toOptin }: { campuid: string; toOptin: boolean }) {
  const navigation = useNavigation();
  const { state, goOn } = useCampaignJourney(campuid, toOptin);
  const isLoading = state.is === 'loading';
  // `Object.hasOwn` is needed because the name comes from the backend: a plain lookup of
  // "toString" would find an inherited function. An unknown name leaves `flow` undefined, which
  // shows the error once loading is over.
  const flow =
    state.is === 'shown' && Object.hasOwn(screenToDisplay, state.flow.Screen) ? state.flow : undefined;
  // The back button comes after the step so that it is drawn on top of it.
  return (
    <Screen
      navigation={navigation}
      isError={!isLoading && !flow}
      errorConfig={{ onRetryPress: () => goOn() }}
    >
      {isLoading && <VynLoader />}
      {flow && <Step flow={flow} goOn={goOn} />}
      <Touchable label="Back" onPress={navigation.goBack} style={styles.back}>
        <Icon name="arrow-back" />
      </Touchable>
    </Screen>
  );
}

function Step({ flow, ...ways }: { flow: Flow } & Omit<JourneyStep, 'data'>) {
  // Logs once for each new `flow` object, even if the template stays the same, and not on other
  // renders.
  useEffect(() => EventLogger.pageEvent(flow.log), [flow]);
  // This lookup finds a component because `Journey` passes on only flows whose template is in the
  // map.
  const Template = screenToDisplay[flow.Screen];
  return <Template data={flow.ScreenData} {...ways} />;
}

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    top: 12,
    left: 16,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
});
