import { useWindowDimensions, View } from 'react-native';
import { DateField } from '../../../app/components/DatePicker/DateField';
import { EditorPage } from '../../../app/components/Form/EditorPage';
import { UploadField } from '../../../app/components/Form/UploadField';
import { useKeptForm } from '../../../app/components/Form/useKeptForm';
import { FloatingInput } from '../../../app/components/TextInput/FloatingInput';
import { strings } from '../../../app/services/translations';
import { Shown } from '../Shown';

const picture =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"><rect width="99" height="99" fill="teal"/></svg>';
const pictures = ['stored', 'sending', 'failed'].map((name) => ({ name, path: `${picture}#${name}` }));
const nothing = () => undefined;

export const state = { users: { userId: 'lin-yue' } };

export default function Editor() {
  const { height } = useWindowDimensions();
  const { values, change, ...kept } = useKeptForm('kit', { Name: '', AwardDate: '' });
  return (
    <View style={{ height }}>
      <EditorPage
        title={strings('profile.awards')}
        {...kept}
        save={() => new Promise((_, refuse) => setTimeout(refuse, 3000, new Error('No connection')))}
      >
        <Shown as="a form whose saving takes long, and fails">
          <FloatingInput
            testID="name"
            label={strings('profile.awardName')}
            value={values.Name}
            onChangeText={(Name) => change({ Name })}
          />
          <DateField
            label={strings('profile.awardDate')}
            day={values.AwardDate}
            onChange={(AwardDate) => change({ AwardDate })}
          />
        </Shown>
        <Shown as="pictures: stored, being sent, failed">
          <UploadField
            maxFiles={4}
            imageWidth={70}
            field={{
              pictures,
              progress: { sending: 0.45, failed: 'failed' },
              add: nothing,
              remove: nothing,
              store: nothing,
            }}
          />
        </Shown>
      </EditorPage>
    </View>
  );
}
