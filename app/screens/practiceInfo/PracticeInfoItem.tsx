import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import type { EditTextInputParams } from '../../components/TextInput/EditTextInput';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';

interface Props extends Required<
  Pick<EditTextInputParams, 'title' | 'maxLength' | 'editType' | 'canEdit' | 'onUpdateMyPracticeInfo'>
> {
  content: string;
}

/** The beginning of a text that the doctor writes for patients, and the way to change it. */
export function PracticeInfoItem({ content, ...editing }: Props) {
  useTheme();
  const edit = () =>
    openScene('editTextInput', {
      ...editing,
      defaultValue: content,
      editTipsText: editing.canEdit ? undefined : strings('chronicPain.modified_this_month'),
    });
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <Text style={styles.title}>{editing.title}</Text>
        <PressableOpacity
          testID={`edit_${editing.editType}`}
          accessibilityLabel={`${strings('common.edit')} ${editing.title}`}
          style={styles.edit}
          onPress={edit}
        >
          <Picture source={Images.profile.icon_edit} style={styles.icon} />
          <Text style={styles.editText}>{strings('common.edit')}</Text>
        </PressableOpacity>
      </View>
      {content !== '' && (
        <Text numberOfLines={3} style={styles.content}>
          {content}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles({
  item: {
    marginTop: '$grid',
    paddingLeft: 20,
    paddingBottom: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 4 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  edit: { flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 20 },
  icon: { width: 16, height: 16, marginRight: 4 },
  editText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
  content: { marginRight: 20, marginBottom: 8, fontSize: 14, lineHeight: 22, color: '$commonDarkFont2' },
});
