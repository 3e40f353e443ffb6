import { useState } from 'react';
import { Text, View } from 'react-native';
import Svg, { Text as Word } from 'react-native-svg';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { SearchStatistic } from '../../state/uptodate/learningRecords';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { LoadedPart } from '../LoadedPage/LoadedPart';
import type { ApiRequest } from '../LoadedPage/useApiRequest';
import { MarkedTitle } from '../ModuleHeader/MarkedTitle';
import { Picture } from '../Picture/Picture';
import { CLOUD, layOutWords } from './wordCloud';

const COLOURS = ['#1F99B2', '#8B6BC4', '#97D08F', '#6180B8', '#778EA9', '#C09D93'];

/** Fewer terms than these make no cloud. */
export const CLOUD_TERMS = 15;

function Cloud({ searchHistory }: { searchHistory: readonly SearchStatistic[] }) {
  const [words] = useState(() => {
    const terms = [...searchHistory].sort((one, other) => other.Count - one.Count);
    return layOutWords(terms.map(({ SearchTerm }) => SearchTerm));
  });
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={words.map(({ text }) => text).join(', ')}
      style={styles.cloud}
    >
      <Svg {...CLOUD} viewBox={[-CLOUD.width / 2, -CLOUD.height / 2, CLOUD.width, CLOUD.height].join(' ')}>
        {words.map(({ text, size, x, y, isTurned, isBold }, index) => (
          <Word
            key={text + index}
            fontFamily="Impact"
            fontSize={size}
            fontWeight={isBold ? 'bold' : 'normal'}
            fill={COLOURS[index % COLOURS.length]}
            textAnchor="middle"
            transform={`translate(${x} ${y}) rotate(${isTurned ? 90 : 0}) translate(0 ${size * 0.35})`}
          >
            {text}
          </Word>
        ))}
      </Svg>
    </View>
  );
}

interface Props {
  request: ApiRequest<SearchStatistic[]>;
  displaySearchCount?: number;
}

/** What a member searches for, the more often the larger. */
export function MyLabelCloud({ request, displaySearchCount = CLOUD_TERMS }: Props) {
  useTheme();
  return (
    <View style={styles.block}>
      <MarkedTitle title={strings('study.search_record')} />
      <View style={styles.content}>
        <LoadedPart
          request={request}
          renderPart={(searchHistory) =>
            searchHistory.length >= displaySearchCount ? (
              <Cloud searchHistory={searchHistory} />
            ) : (
              <>
                <Picture source={Images.learn.search_empty} style={styles.emptyPicture} />
                <Text style={styles.emptyText}>{strings('study.empty_search')}</Text>
              </>
            )
          }
        />
      </View>
    </View>
  );
}

const styles = createStyles({
  block: { marginTop: '$grid', paddingHorizontal: 16, paddingBottom: 20, backgroundColor: '$backgroundThirdColor' },
  content: { alignItems: 'center', justifyContent: 'center', minHeight: CLOUD.height },
  cloud: CLOUD,
  emptyPicture: { width: 157, height: 116 },
  emptyText: { marginTop: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$grayDarkFont2' },
});
