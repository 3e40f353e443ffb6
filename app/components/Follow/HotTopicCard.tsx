import { memo, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { setfollowSummary } from '../../state/connection/actions';
import type { HotTag } from '../../state/tag/tagRecords';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { FollowBtn } from '../button/FollowBtn';
import { showAtOnce } from '../Connection/showAtOnce';
import { Picture } from '../Picture/Picture';
import { holdsControls } from '../Pressable/holdsControls';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { useUncoveredSending } from '../../utils/useSending';

interface Props {
  index: number;
  TagInfo: HotTag;
  language: Language;
  /** Notes that the topic's page was opened. */
  addHistoryType: (tagId: string) => void;
  /** For a list that does not follow what the store tells of follows. */
  onFollowHandler?: (tagId: string) => void;
}

/** A topic with its follow button. */
export const HotTopicCard = memo(function HotTopicCard({ index, TagInfo, language, ...handlers }: Props) {
  useTheme();
  const { TagId, TagName, Description, IconFileNames, Following } = TagInfo;
  const dispatch = useDispatch();
  const icon = IconFileNames?.[language];
  const [failedIcon, setFailedIcon] = useState<string>();
  const description = inEitherLanguage(Description, language);

  const open = () => {
    openScene('tagPageList', { TagId, tName: TagName });
    handlers.addHistoryType(TagId);
  };
  const [follow] = useUncoveredSending(() => {
    const show = (isOn: boolean) => {
      dispatch(setfollowSummary({ deltaFolloweeNum: isOn ? 1 : -1, id: TagId }));
      handlers.onFollowHandler?.(TagId);
    };
    return showAtOnce(show, !Following, () => (Following ? api.unFollowTag : api.followTag)({ TagId }));
  });

  return (
    <PressableOpacity {...holdsControls} testID={`hot_topic_${index}`} style={styles.row} onPress={open}>
      <Picture
        source={icon && icon !== failedIcon ? `${config.staticAcademyIcon}${icon}` : Images.feed.topics_default_icon}
        placeholder={Images.feed.topics_default_icon}
        placeholderContentFit="contain"
        style={styles.icon}
        onError={() => setFailedIcon(icon)}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {`# ${inEitherLanguage(TagName, language)}`}
        </Text>
        {Boolean(description) && (
          <Text numberOfLines={1} style={styles.description}>
            {description}
          </Text>
        )}
      </View>
      <FollowBtn
        testID={`hot_topic_follow_${index}`}
        follow={!Following}
        containerStyle={[styles.button, language === 'en' && styles.wideButton]}
        onPressBtn={() => void follow()}
      >
        {Following ? strings('contact.following') : strings('contact.follow')}
      </FollowBtn>
    </PressableOpacity>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', height: 76, paddingHorizontal: 16 },
  icon: { width: 44, height: 44, borderRadius: 6 },
  texts: { flex: 1, marginHorizontal: 12 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
  description: { marginTop: 2, fontSize: 13, lineHeight: 18, color: '$grayDarkFont2' },
  button: { width: 64, height: 30, paddingHorizontal: 0 },
  wideButton: { width: 80 },
});
