import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { os } from '../../../../platform/os';
import { toast } from '../../../../platform/toast';
import { slopFor, Touchable } from '../../../../ui/buttons/Touchable';
import { Skeleton } from '../../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { DomainControls } from '../../../controls/channels';
import type { CardDetails } from '../../details/CardDetails';
import { TabSection } from '../TabSection';
import { ControlIcon } from './ControlIcon';
import { ControlsModal } from './ControlsModal';
import { type ChannelControl, controlNames } from './controlNames';
import { useQuickControls } from './useQuickControls';

const channels: ChannelControl[] = ['allowEcom', 'allowPOS', 'allowContactless', 'allowATM', 'allowBharatQR'];
const regions = ['Domestic', 'International'] as const;

/** A flag of the channel beside the one that allows it: "allowATM" and "LockedByParent" give "atmLockedByParent". */
function isSet(controls: DomainControls, channel: ChannelControl, flag: string): boolean {
  const name = `${channel.slice('allow'.length)}${flag}`.toLowerCase();
  return Object.entries(controls).some(([key, value]) => key.toLowerCase() === name && value);
}

/** Why the control can't be changed, if so. */
function obstacleOf(card: CardDetails, controls: DomainControls, channel: ChannelControl): string | null {
  const { name, use } = controlNames[channel];
  if (card.cardStatus !== 'ACTIVE') return 'Unlock your Quorvel to use this control';
  if (isSet(controls, channel, 'LockedByParent') || controls.debitLockedByParent)
    return `Ask your family member to unlock ${name} for your Quorvel.`;
  if (isSet(controls, channel, 'Locked')) return `Currently we are not allowing ${use}`;
  if (card.virtual && channel !== 'allowEcom' && channel !== 'allowBharatQR')
    return 'This feature will be unlocked post activation of your physical card.';
  return null;
}

interface QuickControlsProps {
  card: CardDetails;
  onSessionExpired: () => void;
}

/** What the card may be used for, at home and abroad: a press asks, and changes it. */
export function QuickControls({ card, onSessionExpired }: QuickControlsProps) {
  const store = useQuickControls();
  const bankCode = useSession((data) => data.bankCode);
  useFocusEffect(() => void store.getNewAllControls(card));
  const region = store.index === 0 ? 'domestic' : 'international';
  const controls = store.controls?.[region];
  const hasQr = store.index === 0 && os.name === 'android' && bankCode !== 'ZARA';
  const shown = channels.filter((channel) => channel !== 'allowBharatQR' || hasQr);

  const press = (channel: ChannelControl, flags: DomainControls) => {
    const obstacle = obstacleOf(card, flags, channel);
    if (obstacle) toast.show(obstacle, 'long');
    else store.controlPress(channel, flags[channel] === true);
  };

  return (
    <TabSection title="Card usage">
      <View accessibilityRole="radiogroup" style={styles.regions}>
        {regions.map((name, index) => (
          <Touchable
            key={name}
            role="radio"
            state={{ checked: store.index === index }}
            hitSlop={slopFor(REGION_HEIGHT)}
            onPress={() => store.setIndex(index === 0 ? 0 : 1)}
            style={[styles.region, store.index === index && styles.chosen]}
          >
            <VynText size="xxs" fontStyle="semiBold" color={store.index === index ? 'primary' : 'inactive'}>
              {name}
            </VynText>
          </Touchable>
        ))}
      </View>
      {!controls && store.hasFailed && (
        <View style={styles.failed}>
          <VynText color={THEME.text_body_main}>Unable to fetch your controls</VynText>
          <Touchable hitSlop={12} onPress={() => store.getNewAllControls(card)}>
            <VynText fontStyle="bold" color="primary">
              Retry
            </VynText>
          </Touchable>
        </View>
      )}
      {!controls && !store.hasFailed && <Skeleton style={styles.placeholder} />}
      {controls && (
        <View style={styles.channels}>
          {shown.map((channel) => {
            const isOn = controls[channel] === true;
            const { name, icon } = controlNames[channel];
            return (
              <Touchable
                key={channel}
                role="switch"
                label={name}
                state={{ checked: isOn }}
                onPress={() => press(channel, controls)}
                style={styles.channel}
              >
                <ControlIcon
                  id={icon}
                  controlState={isOn}
                  showOverLay={obstacleOf(card, controls, channel) !== null}
                />
                <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2}>
                  {name}
                </VynText>
              </Touchable>
            );
          })}
        </View>
      )}
      <ControlsModal
        setModal={store.setModal}
        current={store.current}
        response={controls}
        setLoader={store.setLoader}
        hideModal={store.hideModal}
        handleControls={() => store.handleControls(onSessionExpired)}
        valueForControl={store.valueForControl}
        index={store.index}
      />
    </TabSection>
  );
}

const REGION_HEIGHT = 38;

const styles = StyleSheet.create({
  regions: {
    flexDirection: 'row',
    padding: 3,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.featured_card_bg,
  },
  region: {
    flex: 1,
    minHeight: REGION_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
  },
  chosen: { backgroundColor: THEME.bg_white, boxShadow: '0px 1px 4px rgba(15, 27, 51, 0.12)' },
  failed: { minHeight: 76, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
  placeholder: { height: 76, borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5 },
  channels: { flexDirection: 'row', marginHorizontal: -DIMENSIONS.SPACING.sm },
  channel: { flex: 1, minHeight: 60, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
