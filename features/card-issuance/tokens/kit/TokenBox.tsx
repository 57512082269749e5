/*
 * Renders a merchant row in two modes, decided by whether `onPress` is given. With it, the row is
 * a checkbox that the merchant selection uses. Without it, the row is a plain view that shows a
 * result. The status picks the colours and the icon from one table, and `isSelected` decides
 * between the filled mark and an empty ring.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TokenPushStatus } from '../../../../shared/card-issuance/tokens/TokenPushGroup';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { RenderImage } from './RenderImage';

/**
 * `mark` and `markColor` belong to the round mark at the end of the row. The other fields are
 * spread into the row's style, so a field added here must be a valid view style or be taken out in
 * `TokenBox` as well.
 */
interface Look {
  backgroundColor: string;
  borderColor: string;
  opacity?: number;
  mark: IconName;
  markColor: string;
}

/**
 * The `Record` type makes the compiler demand a look for each status, so the lookup in `TokenBox`
 * always finds one.
 */
const looks: Readonly<Record<TokenPushStatus, Look>> = {
  SUCCESS: { backgroundColor: '#F0F8FF', borderColor: '#0093F7', mark: 'check', markColor: '#0093F7' },
  PENDING: { backgroundColor: '#FFFBE8', borderColor: '#FFDA3F', mark: 'schedule', markColor: '#FFDA3F' },
  FAILURE: { backgroundColor: '#FEF0F0', borderColor: '#F06464', mark: 'close', markColor: '#F06464' },
  ALREADY_TOKENIZED: {
    backgroundColor: '#F0F8FF',
    borderColor: '#0093F7',
    opacity: 0.7,
    mark: 'check',
    markColor: '#808080',
  },
};

interface TokenBoxProps {
  /**
   * Defaults to SUCCESS, so selectable rows, which pass no status, get the blue look with a check
   * mark.
   */
  status?: TokenPushStatus;
  logoSrc?: string;
  title: string;
  /** True if the customer has selected the merchant. Only used together with `onPress`. */
  isSelected?: boolean;
  onPress?: () => void;
}

/**
 * Row height including the gap below: the box is shorter by the bottom margin, so both add up to
 * 76. `TokenPush` passes this value to its list as `rowHeight`, so the styles and this constant
 * must change together.
 */
export const BOX_HEIGHT = 76;

/** Row for a merchant. The customer can select the merchant, or sees whether the merchant has saved the card. */
export const TokenBox = memo(function TokenBox({
  status = 'SUCCESS',
  logoSrc,
  title,
  isSelected = true,
  onPress,
}: TokenBoxProps) {
  // Separates the two values for the mark, so that `box` holds just the view styles: background,
  // border colour and, for ALREADY_TOKENIZED, the opacity.
  const { mark, markColor, ...box } = looks[status];
  const content = (
    <>
      <RenderImage logoUrl={logoSrc} width={40} />
      <VynText fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.title}>
        {title}
      </VynText>
      {isSelected ? (
        <View style={[styles.mark, { backgroundColor: markColor }]}>
          <Icon name={mark} size={14} color={THEME.text_white} strokeWidth={3} />
        </View>
      ) : (
        <View style={[styles.mark, styles.open]} />
      )}
    </>
  );
  const style = [styles.box, box];
  // Result rows end here and don't pretend to be checkboxes. They still show their mark, because
  // `isSelected` defaults to true.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Touchable role="checkbox" label={title} state={{ checked: isSelected }} onPress={onPress} style={style}>
      {content}
    </Touchable>
  );
});

/**
 * `open` adds only a border to `mark`, so the empty ring has the same size as the filled mark and
 * the title doesn't shift when the selection changes.
 */
const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: BOX_HEIGHT - DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderRadius: 16,
  },
  title: { flex: 1 },
  mark: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  open: { borderWidth: 1, borderColor: '#0093F7' },
});
