/*
 * Shows the top card of a campaign page, with a coloured tag, the description and the offer
 * details. `returnTextForCampaign` derives the tag's text, colour and icon from the untyped
 * `entry`, while the caller passes the other two parts.
 */
import { StyleSheet, View } from 'react-native';
import { returnTextForCampaign } from '../../../shared/rewards/exclusives/campaignTags';
import { BulletList } from '../../../ui/BulletList';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardTitle } from '../CardTitle';
import { pageCard } from '../pageCard';

interface CampaignHeaderProps {
  entry: Record<string, unknown>;
  /**
   * A string is shown as a paragraph, and a list as bullet points.
   */
  description: readonly string[] | string | undefined;
  offerDetails: readonly string[];
}

export function CampaignHeader({ entry, description, offerDetails }: CampaignHeaderProps) {
  const { text, color, icon } = returnTextForCampaign(entry);
  // `!description?.length` covers undefined, an empty string and an empty list. Without this
  // check, a campaign with none of the three parts would show an empty card.
  if (!text && !description?.length && offerDetails.length === 0) return null;
  // Colour of the tag's text and icon: black on `#ffa700`, white on any other background. The
  // comparison is exact, so `#FFA700` would give white.
  const tagColor = color === '#ffa700' ? 'black' : 'white';
  return (
    <View style={styles.column}>
      {text && (
        <View style={[styles.tag, { backgroundColor: color }, text === 'Offer Ended' && styles.ended]}>
          {icon && (
            <Icon name={icon} size={14} color={tagColor} fill={icon === 'brightness-1' ? tagColor : 'none'} />
          )}
          <VynText size="xxxs" fontStyle="semiBold" color={tagColor}>
            {text}
          </VynText>
        </View>
      )}
      {typeof description === 'string' ? (
        <VynText textAlign="left" style={styles.text}>
          {description}
        </VynText>
      ) : (
        description && <BulletList texts={description} />
      )}
      {offerDetails.length > 0 && (
        <>
          <DashedLine />
          <CardTitle>Offer Details</CardTitle>
          <BulletList texts={offerDetails} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: pageCard,
  tag: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
  },
  ended: { opacity: 0.8 },
  text: { lineHeight: 21 },
});
