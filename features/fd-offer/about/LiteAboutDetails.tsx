/*
 * Shows the texts from `topics` as a scrolling list and holds the key of the open section. A press
 * stores the key of the pressed section, and each `FadedCollapse` then gets 'open' or 'close' from
 * comparing its own key with the stored one. The sections keep the default `disableToggleOnOpen`,
 * so an open one can't be pressed, and `onToggle` can ignore its argument because it always means
 * opening.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { CollapsableContentText } from './CollapsableContentText';
import { FadedCollapse } from './FadedCollapse';
import { topics } from './topics';

/**
 * Six evenly spread stops: the preview is almost clear at its top edge and fully white over its
 * last fifth. `as const` gives the tuple type that the colours prop demands.
 */
const fade = ['#F6F6F610', '#F6F6F690', '#F6F6F690', '#F6F6F690', 'white', 'white'] as const;

/** Lists all topics about the card as collapsible sections. Only one section is open at a time. */
export default function LiteAboutDetails() {
  const navigation = useNavigation();
  // Starts with the key from the route parameters. It must equal a topic's `key`, such as 'Why
  // FD', not its `text`, 'Why FD?'. Without a match, all sections start closed.
  const [openKey, setOpenKey] = useState(useParams('LiteAboutDetails')?.openCollapseKey);
  useEffect(() => EventLogger.pageEvent({ pageName: 'LiteAboutDetails' }), []);

  return (
    <ScreenWithHeader navigation={navigation} title="About Quorvel Lite" screenBgColor={THEME.bg_white}>
      <ScrollView contentContainerStyle={styles.page}>
        {topics.map(({ key, title, content }, index) => (
          <FadedCollapse
            key={key}
            titleText={title}
            isOpenInitially={key === openKey}
            forceToggle={key === openKey ? 'open' : 'close'}
            onToggle={() => setOpenKey(key)}
            hiddenContentOption={{ titleLinesGreaterEquals: 2, hiddenContentHeightBecomes: 20 }}
            hiddenOverlayGradientColors={fade}
            showHorizontalRule={index < topics.length - 1}
          >
            {content.map((paragraph) => (
              <CollapsableContentText key={paragraph}>{paragraph}</CollapsableContentText>
            ))}
          </FadedCollapse>
        ))}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.r },
});
