import { StyleSheet, View } from 'react-native';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { NoticeGroup } from './legalNotices';
import { NoticeComponent } from './NoticeComponent';

export const NoticeGroups = ({ groups, dueId }: { groups: readonly NoticeGroup[]; dueId?: string }) =>
  groups.map(({ type, notices, isFirst }) => (
    <View key={type} style={styles.group}>
      <View style={styles.line} />
      <VynText size="xxs" fontStyle="bold" color={palette.red} accessibilityRole="header" style={styles.name}>
        {type}
      </VynText>
      {notices.map((notice, index) => (
        <NoticeComponent
          key={notice.elementId ?? notice.date}
          notice={notice}
          dueId={dueId}
          isNew={isFirst && index === 0}
        />
      ))}
    </View>
  ));

const styles = StyleSheet.create({
  group: { gap: DIMENSIONS.SPACING.sm },
  // Dashed line that connects the notices of a type. The line is the left border of this view. The view is twice as
  // wide as the border, because iPhones would otherwise draw a solid line.
  line: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.r,
    bottom: DIMENSIONS.SPACING.r,
    left: DIMENSIONS.SPACING.l,
    width: 3,
    borderLeftWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.red,
  },
  name: {
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderWidth: 1,
    borderColor: palette.red,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
});
