import { Text, View } from 'react-native';
import { LoadedPage } from '../../../app/components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../app/components/LoadedPage/useApiRequest';
import { strings } from '../../../app/services/translations';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const answers = {
  'the answer is on its way': () => new Promise<string>(() => undefined),
  'the request has failed; a tap repeats it': () => Promise.reject<string>(new Error('No connection')),
  'the answer': () => Promise.resolve(strings('common.details')),
};

function Page({ load }: { load: () => Promise<string> }) {
  return (
    <View style={styles.page}>
      <LoadedPage
        title={strings('common.details')}
        request={useApiRequest(load)}
        renderPage={(text) => <Text style={styles.text}>{text}</Text>}
      />
    </View>
  );
}

export default function LoadedPages() {
  return Object.entries(answers).map(([as, load]) => (
    <Shown key={as} as={as}>
      <Page load={load} />
    </Shown>
  ));
}

const styles = createStyles({
  page: { height: 210 },
  text: { padding: 16, fontSize: 14, color: '$fontColor2' },
});
