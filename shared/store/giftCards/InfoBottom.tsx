/*
 * Maps each entry that has a description to a titled block, in the order of the list, and passes
 * the text through `LinkedText`.
 */
import { type DimensionValue, View } from 'react-native';
import { LinkedText } from '../../../ui/LinkedText';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { CollapsibleBlock } from '../../rewards/storeOffer/CollapsibleBlock';

interface InfoBottomProps {
  /**
   * `header` is both the title and the React key, so it must be unique within the list.
   */
  data: readonly { header: string; description: string | undefined }[];
  width?: DimensionValue;
}

/** Shows product information in collapsible sections. Sections without a description are left out. */
export const InfoBottom = ({ data, width = DIMENSIONS.CONTAINER_WIDTH }: InfoBottomProps) => (
  <View style={{ width, alignSelf: 'center' }}>
    {data.map(
      ({ header, description }) =>
        description && (
          <CollapsibleBlock key={header} title={header}>
            <LinkedText size="xxs" textAlign="left">
              {description}
            </LinkedText>
          </CollapsibleBlock>
        ),
    )}
  </View>
);
