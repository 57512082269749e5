/*
 * Shows one chosen stamp in a large panel and lists the winnings of its campaign below, where the
 * customer can open further stamps. The chosen stamp comes from the navigation parameters, while
 * the list comes from `usePrizes` for the campaign's uid. Pressing a row runs `claim`, which calls
 * `openPrize`; the opened prize then reaches this page through `prize` and is shown in the modal
 * until `close` is called. The panel sits in the list's header, so it scrolls with the rows and is
 * visible even while the winnings are loading or have failed.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { Confetti } from '../../../ui/Confetti';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { NothingChosen } from '../NothingChosen';
import type { StampWin } from '../prizes/campaignWinnings';
import { openPrize } from '../prizes/openPrize';
import { PrizePage } from '../prizes/PrizePage';
import { PrizePicture } from '../prizes/PrizePicture';
import { PrizePill } from '../prizes/PrizePill';
import { StampModal } from '../prizes/StampModal';
import { openedFace, stampFace } from '../prizes/stampFace';
import { usePrizes } from '../prizes/usePrizes';
import { StampRow } from './StampRow';

export default function SelectedStampCampaign() {
  const stamp = useParams('StampCampaign')?.stamp;
  const uid = stamp?.campaignUid;
  // The key remounts `Stamp` when another token is passed. Without it, `ChosenStamp` would go on
  // showing the previous stamp, because it works out its face only once. A stamp without a
  // campaign uid can't be looked up, so it is treated like no stamp.
  return stamp && uid ? <Stamp key={stamp.token} uid={uid} stamp={stamp} /> : <NothingChosen />;
}

/**
 * Shows the stamp that the customer has selected in the prize history, with all other stamps of the same campaign
 * below.
 */
function Stamp({ uid, stamp }: { uid: string; stamp: StampWin }) {
  const navigation = useNavigation();
  const { winnings, hasFailed, isError, prize, mayOpen, retry, close } = usePrizes(uid);
  // Takes the campaign name from the chosen stamp, because the rows belong to the same campaign.
  // The event is sent before the prize is opened, so it also counts attempts that fail.
  const claim = (win: StampWin) => {
    analytics.event('Action_StampClaim', { tokenId: win.tokenId, status: win.status });
    openPrize({ uid, name: stamp.campaignName }, { win });
  };
  return (
    <PrizePage
      navigation={navigation}
      title={stamp.campaignName ?? 'Stamps'}
      isError={isError}
      onRetry={retry}
    >
      <FlatList
        data={winnings?.winnings}
        keyExtractor={(win, index) => `${win.token} ${index}`}
        renderItem={({ item, index }) => (
          <StampRow win={item} place={index + 1} onClaim={mayOpen ? () => claim(item) : undefined} />
        )}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={
          <>
            <ChosenStamp stamp={stamp} />
            <QueryContent
              what="your stamps"
              hasFailed={hasFailed}
              onRetry={retry}
              placeholder={<VynLoader />}
            >
              {winnings && <View />}
            </QueryContent>
          </>
        }
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
      <StampModal face={prize && openedFace(prize, stamp.creditOn, 'DD MMMM, YYYY')} onClose={close} />
    </PrizePage>
  );
}

function ChosenStamp({ stamp }: { stamp: StampWin }) {
  // The initialiser runs only on mount, so the face stays the same while the panel is mounted,
  // even if the stamp is passed again with other values.
  const [{ url, content, isLocked, text }] = useState(() => stampFace(stamp));
  return (
    <View style={styles.panel}>
      <PrizePicture url={url} width={SCREEN_WIDTH * 0.4} height={SCREEN_WIDTH * 0.4} />
      <PrizePill content={content} isLocked={isLocked} size="m" />
      {text && (
        <VynText color="white" numberOfLines={2} style={styles.text}>
          {text}
        </VynText>
      )}
      {!isLocked && <Confetti height={PANEL} style={styles.confetti} />}
    </View>
  );
}

/**
 * Height of both the panel and its confetti, so they must change together.
 */
const PANEL = 340;
const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.l },
  panel: {
    height: PANEL,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginBottom: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_black,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
  confetti: { top: 0 },
});
