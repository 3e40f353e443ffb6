/*
 * Draws a titled card with the first entries of the list it is given, in the order in which they
 * come. Each entry becomes an ActivityCard, and the way to the rest is offered only when the list
 * holds more than the card shows.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { FeedItem } from '../../state/feeds/feedItem';
import { createStyles } from '../../theme/styleSheet';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import { sectionStyles } from '../Profile/sectionStyles';
import { SeeMoreContainer } from '../Translate/SeeMoreContainer';
import { ActivityCard } from './ActivityCard';

interface Props {
  /**
   * Not sorted here, so the caller puts the entries to be shown first. An entry without ActivityId
   * is keyed by its FeedItemId.
   */
  data: readonly FeedItem[];
  seeMore?: () => void;
  /**
   * Replaces the translated default title; an empty string counts as a title too.
   */
  activityTitle?: string;
}

/**
 * With two entries seeMore is dropped, and with three it is passed on while two cards are drawn.
 */
const SHOWN = 2;

/** What a member did last. */
export function Activity({ data, seeMore, activityTitle }: Props) {
  useTheme();
  return (
    <SeeMoreContainer containerStyle={sectionStyles.card} seeMore={data.length > SHOWN ? seeMore : undefined}>
      <ModuleTitle
        titleText={activityTitle ?? strings('contact.activity')}
        titleTextStyle={sectionStyles.titleText}
        containerStyle={styles.title}
      />
      <View>
        {data.slice(0, SHOWN).map((item, index) => (
          <ActivityCard key={item.ActivityId ?? item.FeedItemId} item={item} isLast={index === data.length - 1} />
        ))}
      </View>
    </SeeMoreContainer>
  );
}

const styles = createStyles({
  title: { marginHorizontal: 16, paddingTop: 12, paddingBottom: 12 },
});
