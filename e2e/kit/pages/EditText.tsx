import { useWindowDimensions, View } from 'react-native';
import EditTextInput from '../../../app/components/TextInput/EditTextInput';

export default function EditText() {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height }}>
      <EditTextInput
        title="Expertise"
        defaultValue="Chronic pain"
        maxLength={300}
        editTipsText="You can modify once a month."
        editType="Expertise"
        onUpdateMyPracticeInfo={async (text) => console.log(`saved "${text}"`)}
      />
    </View>
  );
}
