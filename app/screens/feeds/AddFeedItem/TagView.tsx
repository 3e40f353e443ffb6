import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { strings } from '../../../services/translations';
import type { TagLabel } from '../../../state/tag/tagRecords';
import { icon } from '../../../theme/images/icon';
import { createStyles } from '../../../theme/styleSheet';
import { MedicalCaseCard } from '../../../components/FeedDetail/MedicalCaseCard';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';

interface Props {
  uploadPicture: () => void;
  uploadIsDisable: boolean;
  pressLinkIcon: () => void;
  linkIsDisable: boolean;
  defaultTags: readonly TagLabel[];
  defaultTagsPress: (TagId: string) => void;
  language: 'en' | 'zh';
  uptodateEnabled?: boolean | null;
  /** The member may choose who sees the post. */
  isShowAreaSelect?: boolean;
  areaSelectPress: () => void;
  selectAreaTypeName: string;
  container?: StyleProp<ViewStyle>;
  tagCardContainer?: StyleProp<ViewStyle>;
}

const shape = {
  picture: require('lucide-static/icons/image.svg'),
  link: require('lucide-static/icons/link.svg'),
  area: require('lucide-static/icons/eye.svg'),
};
const areaIcon = icon(shape.area, '$iconColor');

interface ToolProps {
  name: 'picture' | 'link';
  label: string;
  testID: string;
  disabled: boolean;
  onPress: () => void;
}

const Tool = ({ name, label, testID, disabled, onPress }: ToolProps) => (
  <PressableOpacity
    testID={testID}
    accessibilityLabel={label}
    disabled={disabled}
    style={styles.tool}
    onPress={onPress}
  >
    <Picture source={icon(shape[name], disabled ? '$disabledBtnText' : '$themeColor')} style={styles.toolIcon} />
  </PressableOpacity>
);

/** The bar below a new post: what can be attached to it, and who sees it. */
export function TagView({ defaultTags, defaultTagsPress, language, uptodateEnabled, ...props }: Props) {
  useTheme();
  return (
    <View style={[styles.bar, props.container]}>
      {defaultTags.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
          style={styles.tags}
        >
          <MedicalCaseCard
            upToDatePermission
            data={defaultTags}
            language={language}
            uptodateEnabled={uptodateEnabled}
            containerStyle={styles.tagRow}
            tagCardContainer={props.tagCardContainer}
            onCardPress={defaultTagsPress}
          />
        </ScrollView>
      )}
      <View style={styles.tools}>
        <Tool
          name="picture"
          label={strings('common.picture')}
          testID="upload_picture"
          disabled={props.uploadIsDisable}
          onPress={props.uploadPicture}
        />
        <Tool
          name="link"
          label={strings('feeds.addLink')}
          testID="press_link_icon"
          disabled={props.linkIsDisable}
          onPress={props.pressLinkIcon}
        />
        {props.isShowAreaSelect && (
          <PressableOpacity testID={props.selectAreaTypeName} style={styles.area} onPress={props.areaSelectPress}>
            <Picture source={areaIcon} style={styles.areaIcon} />
            <Text style={styles.areaName}>{props.selectAreaTypeName}</Text>
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  bar: { borderTopWidth: 0.5, borderTopColor: '$borderColor2', backgroundColor: '$backgroundThirdColor' },
  tags: { flexGrow: 0 },
  tagRow: { flexWrap: 'nowrap', paddingTop: 10 },
  tools: { flexDirection: 'row', alignItems: 'center', height: 50, paddingHorizontal: 6 },
  tool: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  toolIcon: { width: 24, height: 24 },
  area: { flexDirection: 'row', alignItems: 'center', height: 44, marginLeft: 'auto', paddingHorizontal: 10 },
  areaIcon: { width: 18, height: 18 },
  areaName: { marginLeft: 6, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
});
