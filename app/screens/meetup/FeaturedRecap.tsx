/*
 * Draws a gradient banner that opens the page of a meetup's main tag. Without a tag id it draws
 * nothing, so the conference page can include it without checking first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Text } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { Meetup } from '../../state/meetup/meetupRecord';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/**
 * The constant assertion keeps this a readonly pair instead of a string array of unknown length.
 * The gradient runs from the first colour at the top left to the second at the bottom right.
 */
const GROUND = ['#FFB45C', '#F07A1A'] as const;

/** Leads to what has been written about a meetup afterwards. */
export function FeaturedRecap({ tag }: { tag: Meetup['MainTag'] | null }) {
  // The optional chaining covers a null or missing tag, and the check below covers an empty id as
  // well. Held in a constant, the id stays narrowed to a present value inside the onPress
  // callback.
  const TagId = tag?.TagId;
  if (!TagId) return null;
  return (
    <PressableOpacity testID="meetup_recap" onPress={() => openScene('tagPageList', { TagId })}>
      <LinearGradient colors={GROUND} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.banner}>
        <Text style={styles.text}>{strings('meetup.featured_recap')}</Text>
        <Picture source={Images.arrow.right_arrow_white} style={styles.arrow} />
      </LinearGradient>
    </PressableOpacity>
  );
}

const styles = createStyles({
  banner: { flexDirection: 'row', alignItems: 'center', minHeight: 93, paddingHorizontal: 20 },
  text: { flex: 1, fontSize: 24, lineHeight: 32, fontWeight: '600', color: ThemeColors.white },
  arrow: { width: 24, height: 24 },
});
