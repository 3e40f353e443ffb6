import { View } from 'react-native';
import { CommonImageEmpty } from '../../../app/components/Empty/CommonImageEmpty';
import { Empty } from '../../../app/components/Empty/Empty';
import { EmptyWithAddWeChat } from '../../../app/components/Empty/EmptyWithAddWeChat';
import { EmptyWithOffLine } from '../../../app/components/Empty/EmptyWithOffLine';
import { EmptyWithoutButton } from '../../../app/components/Empty/EmptyWithoutButton';
import { GlobalSearchEmpty } from '../../../app/components/Empty/GlobalSearchEmpty';
import { LoadingView } from '../../../app/components/LoadingView';
import { EMPTY_TYPE } from '../../../app/services/constants/lists';
import { strings } from '../../../app/services/translations';
import { Images } from '../../../app/theme/images';
import { Shown } from '../Shown';

export default function EmptyStates() {
  const views = {
    'page error': <Empty onPress={() => undefined} type={EMPTY_TYPE.PageError} />,
    'no moderator': <Empty onPress={() => undefined} type={EMPTY_TYPE.NoModerator} />,
    'own texts': (
      <Empty
        onPress={() => undefined}
        type={EMPTY_TYPE.PageError}
        title="A title that is so long that it needs a second line"
      />
    ),
    offline: <EmptyWithOffLine />,
    'without button': <EmptyWithoutButton />,
    'global search': <GlobalSearchEmpty />,
    'picture of the kind': <CommonImageEmpty type={EMPTY_TYPE.NoPatient} />,
    'picture of the caller': <CommonImageEmpty type={EMPTY_TYPE.PDFError} image={Images.empty.pdf} />,
    WeChat: <EmptyWithAddWeChat />,
    loading: <LoadingView statusText={strings('common.loading')} />,
  };
  return Object.entries(views).map(([name, view]) => (
    <Shown key={name} as={name}>
      <View style={{ height: 480 }}>{view}</View>
    </Shown>
  ));
}
