/*
 * Renders a heading and one card for each pending task, in the order of the array. It holds no
 * state and sends no requests, so the caller decides when the list is shown or refreshed. An empty
 * array still leaves the heading.
 */
import { StyleSheet, View } from 'react-native';
import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { DIMENSIONS, PANEL_STYLE } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { PendingTask } from './MigrationApi';

/**
 * `stausBody` doubles as the React key, so it has to be unique within the list.
 */
export const PendingTasks = ({ pendingTasks }: { pendingTasks: readonly PendingTask[] }) => (
  <>
    <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
      {'Please wait for the following actions to\nbe completed.'}
    </VynText>
    {pendingTasks.map((task) => (
      <StatusCard key={task.stausBody} {...task} />
    ))}
  </>
);

/**
 * The pill and the note are left out if their text is '', so that no empty box appears.
 * `stausBody` is rendered regardless.
 */
const StatusCard = ({ statusText, stausBody, statusMessage }: PendingTask) => (
  <View style={styles.card}>
    {statusText !== '' && (
      <View style={styles.pill}>
        <VynText size="xxs" fontStyle="bold" color="white">
          {statusText}
        </VynText>
      </View>
    )}
    <VynText size="xs" fontStyle="semiBold" textAlign="left" style={styles.text}>
      {stausBody}
    </VynText>
    {statusMessage !== '' && <InfoNoteContainer text={statusMessage} style={{ containerWidth: '100%' }} />}
  </View>
);

const styles = StyleSheet.create({
  title: { lineHeight: 24 },
  card: { ...PANEL_STYLE, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: 'black',
  },
  text: { lineHeight: 20 },
});
