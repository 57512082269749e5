/*
 * Draws the content for choosing the bill day, both as a page and as a sheet. `BillDayViews` reads
 * the state from `useBillDay` and picks one view: loader, failed check, confirmation, note about
 * an earlier change, choice or lock. The view hands its content and buttons to the `Frame` from
 * the props, which arranges them. `Choice` changes the state through the same hook, and
 * `BillDayViews` then picks the next view.
 */
import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { formatDate, localDay, nthForDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import type { BillDayConfig } from './billDays';
import { DaySelector } from './DaySelector';
import { BillGenerationNote } from './notes';
import { currentDay, useBillDay } from './useBillDay';

export interface FrameProps {
  /**
   * Separate from `children`, so that a layout can keep the buttons outside the scrolling content.
   * The loader and the failed check pass none.
   */
  buttons?: ReactNode;
  children: ReactNode;
}

interface ViewsProps {
  /**
   * Component that lays out the content. A page and a sheet both show `BillDayViews`, and each passes its own layout.
   */
  Frame: ComponentType<FrameProps>;
  /**
   * Also tells the page from the sheet. "BillingDetailsProfile" is the page, which shortens the
   * list of days and logs more actions than the sheet.
   */
  pageName: 'DashboardProfileScreen' | 'BillingDetailsProfile';
  onClose: () => void;
}

/**
 * Number of days that the page lists at first. With seven options, it shows three and a button
 * that reveals the other four. With three or fewer, there is no button. The sheet lists all days
 * at once.
 */
const COLLAPSED_COUNT = 3;

/**
 * Lets the customer choose the day of the month on which the bill is generated, or explains why the day can't be
 * changed.
 */
export function BillDayViews(props: ViewsProps) {
  const { config, isBusy, hasChanged, isUnknown, checkChange } = useBillDay();
  const { Frame } = props;
  // Comes first, because the views below need `config`. While `isBusy` is true, the loader also
  // replaces the buttons, so a change can't be sent twice by a second press.
  if (isBusy || !config)
    return (
      <Frame>
        <View style={styles.loader}>
          <VynLoader />
        </View>
      </Frame>
    );
  // Checked before the flags in `config`, which may be out of date as long as the result of a
  // change is unknown.
  if (isUnknown)
    return (
      <Frame>
        <QueryContent what="your bill date" hasFailed onRetry={checkChange} placeholder={null} />
      </Frame>
    );
  // Has to precede the check of `billDayChanged`. After a successful change, a reloaded config may
  // have that flag too, and the customer would then see the note about an earlier change instead
  // of the confirmation.
  if (hasChanged) return <Changed {...props} />;
  if (config.billDayChanged) return <ChangedBefore config={config} {...props} />;
  return config.editBillDay ? <Choice config={config} {...props} /> : <Locked config={config} {...props} />;
}

type WithConfig = ViewsProps & { config: BillDayConfig };

const Title = ({ children }: { children: string }) => (
  <VynText size="m" fontStyle="bold" accessibilityRole="header">
    {children}
  </VynText>
);

const points = [
  "Billing cycle once set, can't be updated later",
  'This change will reflect from next billing cycle',
  'Autopay if set, will be revised accordingly',
];

function Choice({ Frame, config, pageName, onClose }: WithConfig) {
  // Must be the same state that `BillDayViews` reads. Otherwise, a change made here would never
  // lead to another view.
  const { selected, select, setBillDate } = useBillDay();
  // Lost when `Choice` is unmounted, so the list is collapsed again after the loader has taken its
  // place.
  const [showsAll, setShowsAll] = useState(false);
  const isPage = pageName === 'BillingDetailsProfile';
  // True only if the choice would change something. If the current day is 5, a selection of 5 or
  // none at all leaves the button "Set Bill Date" inactive, and a selection of 12 activates it.
  const isNew = selected !== null && selected !== currentDay(config);
  const log = (action: string) => EventLogger.actionEvent({ action, pageName });

  return (
    <Frame
      buttons={
        <View style={styles.buttons}>
          <VynButton
            {...tinted}
            text="Cancel"
            width="48.5%"
            onPress={() => {
              if (isPage) log('CancelButton');
              onClose();
            }}
          />
          <VynButton
            text="Set Bill Date"
            type={isNew ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            width="48.5%"
            onPress={() => {
              // Page and sheet log this press under different names. The event comes before the
              // request, so it records the press and not a success.
              log(isPage ? 'SetBillDate' : 'DateSet');
              setBillDate();
            }}
          />
        </View>
      }
    >
      <Title>Change Bill Generation Date</Title>
      <DayList scrolls={!isPage}>
        {(isPage && !showsAll ? config.options.slice(0, COLLAPSED_COUNT) : config.options).map((option) => (
          <DaySelector
            key={option.bill_day}
            option={option}
            isSelected={option.bill_day === selected}
            onPress={() => {
              if (isPage) log(`DateSelected_${option.bill_day}`);
              select(option);
            }}
          />
        ))}
      </DayList>
      {isPage && config.options.length > COLLAPSED_COUNT && (
        <UnderlineButton
          text={showsAll ? 'Show Less Dates' : 'Show More Dates'}
          onPress={() => {
            // Logged under the same name whether the list expands or collapses.
            log('See_More_Dates');
            setShowsAll(!showsAll);
          }}
        />
      )}
      <View style={styles.points}>
        {points.map((point) => (
          <View key={point} style={styles.point}>
            <Icon name="info" size={16} color={THEME.text_gray} />
            <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.pointText}>
              {point}
            </VynText>
          </View>
        ))}
      </View>
    </Frame>
  );
}

/**
 * List of the days that the customer can choose. If `scrolls` is true, only the list scrolls, so that the buttons below
 * it stay visible. Otherwise, the whole page scrolls.
 */
const DayList = ({ scrolls, children }: { scrolls: boolean; children: ReactNode }) =>
  scrolls ? (
    <ScrollView style={styles.list} contentContainerStyle={styles.days} accessibilityRole="radiogroup">
      {children}
    </ScrollView>
  ) : (
    <View style={[styles.days, { width: '100%' }]} accessibilityRole="radiogroup">
      {children}
    </View>
  );

/**
 * Shows a dash for a date that can't be read. A valid date appears without its year, such as "05
 * Mar".
 */
const dayOf = (date: string) => {
  const day = localDay(date);
  return Number.isNaN(day.getTime()) ? '–' : formatDate(day, 'DD MMM');
};

function ChangedBefore({ config, ...props }: WithConfig) {
  const { billDay, nxtBillDate, nxtDueDate } = config;
  // Left out if `billDay` is missing or 0, so that the note consists only of the rule about a
  // single update.
  const since = billDay ? `New Bill generation date was set on ${billDay}${nthForDate(billDay)}, \n` : '';
  return (
    <Closing {...props} icon={<RoundIcon name="calendar-today" size={64} />}>
      <VynText>
        {'Next Bill Generation Date: '}
        <VynText fontStyle="bold">{dayOf(nxtBillDate)}</VynText>
      </VynText>
      <VynText>
        {'Payment Due Date: '}
        <VynText fontStyle="bold">{dayOf(nxtDueDate)}</VynText>
      </VynText>
      <BillGenerationNote textMsg={`${since}Billing cycle can only be updated once.`} />
    </Closing>
  );
}

/**
 * The reason comes from the config and may be empty, in which case the title has to explain the
 * state alone.
 */
const Locked = ({ config, ...props }: WithConfig) => (
  <Closing {...props} icon={<RoundIcon name="lock" size={64} />}>
    <Title>Editing Bill Generation Date is Currently Locked!</Title>
    {config.noChangeMsg ? <BillGenerationNote textMsg={config.noChangeMsg} /> : null}
  </Closing>
);

const Changed = (props: ViewsProps) => (
  <Closing {...props} icon={<StatusMark isGood />} button="Done">
    <AnnouncedText size="m" fontStyle="bold" accessibilityRole="header">
      Bill Generation Date successfully updated!
    </AnnouncedText>
  </Closing>
);

/**
 * Props of the layout shared by the views that offer no choice: an icon, some content and a single
 * button that closes.
 */
interface ClosingProps extends ViewsProps {
  icon: ReactNode;
  /**
   * Limited to two texts, because the logged action is derived from the text: "Done" stays "Done",
   * and "Got it" becomes "Got_It".
   */
  button?: 'Got it' | 'Done';
  children: ReactNode;
}

function Closing({ Frame, pageName, onClose, icon, button = 'Got it', children }: ClosingProps) {
  const leave = () => {
    if (pageName === 'BillingDetailsProfile')
      EventLogger.actionEvent({ action: button === 'Done' ? 'Done' : 'Got_It', pageName });
    onClose();
  };
  return (
    <Frame buttons={<VynButton text={button} onPress={leave} />}>
      {icon}
      {children}
    </Frame>
  );
}

/**
 * `flexGrow: 0` stops the list from stretching, so a few days take only the height they need. More
 * days scroll within 38% of the screen height, which is 304 on a screen 800 high.
 */
const styles = StyleSheet.create({
  loader: { height: SCREEN_HEIGHT * 0.4 },
  list: { width: '100%', maxHeight: SCREEN_HEIGHT * 0.38, flexGrow: 0 },
  days: { gap: DIMENSIONS.SPACING.s },
  points: { width: '100%', gap: DIMENSIONS.SPACING.xs },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  pointText: { flex: 1 },
  buttons: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
});
