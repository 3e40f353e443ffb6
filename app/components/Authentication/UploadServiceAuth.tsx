import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { config } from '../../services/config';
import { strings } from '../../services/translations';
import type { SamplePaper } from '../../state/profile/serverRequests';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { UploadField } from '../Form/UploadField';
import type { usePictureField } from '../Form/usePictureField';
import { PicturesWindow } from '../ImageViewer/PicturesWindow';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { paperStyles } from './paperStyles';

interface Props {
  title: string;
  field: Parameters<typeof UploadField>[0]['field'] & Pick<ReturnType<typeof usePictureField>, 'pictures'>;
  editable: boolean;
  require?: boolean;
  maxFiles?: number;
  /** Sample pictures of this kind of paper. */
  exampleImages?: readonly SamplePaper[];
  /** Replaces the text that says how many pictures are allowed. */
  note?: string;
  testID: string;
}

/** One kind of paper for the review of the practice. */
export function UploadServiceAuth({
  title,
  field,
  editable,
  require,
  maxFiles = 2,
  exampleImages = [],
  note = strings('common.upload_max_num', { num: maxFiles }),
  testID,
}: Props) {
  useTheme();
  const [showsExamples, setShowsExamples] = useState(false);
  const closeExamples = () => setShowsExamples(false);
  if (!editable && !field.pictures.length) return null;

  return (
    <View testID={testID} style={paperStyles.block}>
      <View style={styles.header}>
        <Text style={[paperStyles.title, styles.title, !editable && paperStyles.quiet]}>
          {title}
          {editable && require && <Text style={styles.required}>{`  (${strings('common.require')})`}</Text>}
        </Text>
        {editable && exampleImages.length > 0 && (
          <PressableOpacity
            testID={`${testID}_example`}
            hitSlop={12}
            style={styles.example}
            onPress={() => setShowsExamples(true)}
          >
            <Picture source={Images.profile.verify_example} style={styles.exampleIcon} />
            <Text style={styles.exampleText}>{strings('profile.example')}</Text>
          </PressableOpacity>
        )}
      </View>
      <UploadField
        isPrivate
        field={field}
        maxFiles={maxFiles}
        editable={editable}
        imageWidth={70}
        sheetTitle={strings('userInfo.upload_certificate')}
      />
      {editable && <Text style={paperStyles.tip}>{note}</Text>}
      <PicturesWindow
        visible={showsExamples}
        imageUrls={exampleImages.map(({ Name }) => ({ url: config.staticAuthExampleUrl + Name }))}
        onClose={closeExamples}
      />
    </View>
  );
}

const styles = createStyles({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  required: { fontSize: 13, color: '$commonDarkFont2' },
  example: { flexDirection: 'row', gap: 4, height: 22, alignItems: 'center' },
  exampleIcon: { width: 16, height: 16 },
  exampleText: { fontSize: 13, color: '$themeColor' },
});
