import { Text, View } from 'react-native';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { strings } from '../../../services/translations';
import { FeedArea } from '../../../state/feeds/feedEnums';
import { Images } from '../../../theme/images';
import { icon } from '../../../theme/images/icon';
import { createStyles } from '../../../theme/styleSheet';

const texts = {
  [FeedArea.public]: () => [strings('feeds.area_public'), strings('feeds.area_public_desc')],
  [FeedArea.member]: () => [strings('feeds.area_member'), strings('feeds.area_member_desc')],
  [FeedArea.topNews]: () => [strings('feeds.top_news'), strings('feeds.top_news_desc')],
};
const icons = {
  [FeedArea.public]: icon(require('lucide-static/icons/globe.svg'), '$iconColor'),
  [FeedArea.member]: icon(require('lucide-static/icons/users-round.svg'), '$iconColor'),
  [FeedArea.topNews]: icon(require('lucide-static/icons/newspaper.svg'), '$iconColor'),
};

export const areaName = (area: FeedArea) => texts[area]()[0];

interface Options {
  areas: readonly FeedArea[];
  chosen?: FeedArea;
  onChoose: (area: FeedArea) => void;
  onClose: () => void;
}

/** Asks who may see the new post. */
export const chooseArea = ({ areas, chosen, onChoose, onClose }: Options) =>
  ActionSheet.show({
    hideCancel: true,
    handleClose: onClose,
    // Beside its rows the sheet takes no touch.
    onTouchSheet: () => undefined,
    renderItems: () => (
      <View style={styles.sheet}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {strings('feeds.feeds_area')}
          </Text>
          <PressableOpacity
            testID="close_areas"
            accessibilityLabel={strings('common.close')}
            style={styles.close}
            onPress={ActionSheet.hide}
          >
            <Picture source={Images.nav.close} style={styles.icon} />
          </PressableOpacity>
        </View>
        {areas.map((area) => {
          const [name, description] = texts[area]();
          return (
            <PressableOpacity
              key={area}
              testID={`area_${area}`}
              accessibilityRole="radio"
              aria-checked={area === chosen}
              style={styles.row}
              onPress={() => {
                onChoose(area);
                ActionSheet.hide();
              }}
            >
              <Picture source={icons[area]} style={styles.icon} />
              <View style={styles.texts}>
                <Text style={styles.name}>{name}</Text>
                <Text style={styles.description}>{description}</Text>
              </View>
              {area === chosen && <Picture source={Images.common.contacts_icon_selected} style={styles.icon} />}
            </PressableOpacity>
          );
        })}
      </View>
    ),
  });

const styles = createStyles({
  sheet: {
    paddingBottom: 24,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '$actionSheetBack',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: 56 },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  close: { position: 'absolute', right: 6, alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64, paddingHorizontal: 20 },
  icon: { width: 22, height: 22 },
  texts: { flex: 1, marginHorizontal: 14 },
  name: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  description: { fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
});
