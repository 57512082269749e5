/*
 * Shows the help videos as a strip of cards. A press logs the video's id and then hands the video
 * to `onPlay`, so the parent decides how it is played.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { Strip } from '../../../ui/Strip';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import type { TopVideo } from './helpCentre';
import { MediaCard } from './MediaCard';
import type { Media } from './MediaModal';

interface TopVideoListProps {
  topVideoList: readonly TopVideo[];
  onPlay: (video: Media) => void;
}

/**
 * On a screen 400 wide, the left padding is 30 and a card 312, which leaves 58 for the gap and the
 * next card.
 */
export const TopVideoList = ({ topVideoList, onPlay }: TopVideoListProps) => (
  <Strip
    data={topVideoList}
    gap={12}
    contentStyle={{ paddingLeft: SCREEN_WIDTH * 0.075, paddingRight: SCREEN_WIDTH * 0.1 }}
    renderItem={({ vid_id, vidURL, text }) => {
      // `as const` keeps the type of `type` as the literal 'video' instead of any string.
      const video = { type: 'video', url: vidURL, title: text } as const;
      const play = () => {
        EventLogger.actionEvent({ action: 'TopVideoList', pageName: 'Page_CustomerSupport', vid_id });
        onPlay(video);
      };
      return <MediaCard {...video} width={SCREEN_WIDTH * 0.78} height={200} onPress={play} />;
    }}
  />
);
