import { memo, useEffect } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { getNameFromObj } from '../../services/translations/byLanguage';
import { getOpportunitySuggests, opportunityTranslate } from '../../state/opportunity/actions';
import type { OpportunitySummary } from '../../state/opportunity/opportunitySummary';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { InstitutionLogo } from '../InstitutionLogo';
import { ModuleTitle } from '../ModuleHeader/ModuleTitle';
import { OpportunityTitleTranslate } from '../Opportunity/OpportunityTitleTranslate';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import type { SuggestionsProps } from './FeedSuggestModule';

interface RowProps {
  data: OpportunitySummary;
  language: Language;
  isLast: boolean;
}

const OpportunityRow = memo(function OpportunityRow({ data, language, isLast }: RowProps) {
  useTheme();
  const dispatch = useDispatch();
  const { kqvId, Title, TitleLang, Institution } = data;
  const translation = useSelector(({ opportunity }: RootState) => opportunity.contentTranslated[kqvId]);
  return (
    <TouchableHighlightEx testID="suggest_opportunity" onPress={() => openScene('opportunityDetail', { oId: kqvId })}>
      <View style={styles.row}>
        <InstitutionLogo
          id={Institution?.Id}
          logoFilename={Institution?.LogoFilename}
          logoVersion={Institution?.LogoVersion}
          logoStyle={styles.logo}
        />
        <View style={[styles.texts, isLast && styles.last]}>
          <Text numberOfLines={2} style={styles.opportunity}>
            {Title}
          </Text>
          <OpportunityTitleTranslate
            contentLang={TitleLang}
            language={language}
            translateId={kqvId}
            translationObj={translation?.TitleTranslate}
            translateAction={(OpportunityId, LangCode) => dispatch(opportunityTranslate({ OpportunityId, LangCode }))}
          />
          <Text numberOfLines={1} style={styles.institution}>
            {getNameFromObj(Institution, language)}
          </Text>
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

/** Two opportunities that may suit the reader. */
export const OpportunitySuggest = memo(function OpportunitySuggest(props: SuggestionsProps) {
  const { moduleTitle, language, style, refreshTime } = props;
  useTheme();
  const dispatch = useDispatch();
  const opportunities = useSelector(({ feeds }: RootState) => feeds.suggestList);
  useEffect(() => {
    dispatch(getOpportunitySuggests());
  }, [refreshTime, dispatch]);
  if (!opportunities?.length) return null;
  return (
    <View style={[styles.module, style]}>
      <ModuleTitle titleText={moduleTitle} containerStyle={styles.title} />
      {opportunities.map((opportunity, index) => (
        <OpportunityRow
          key={opportunity.kqvId}
          data={opportunity}
          language={language}
          isLast={index === opportunities.length - 1}
        />
      ))}
    </View>
  );
});

const styles = createStyles({
  module: { marginBottom: '$grid', paddingTop: 16, backgroundColor: '$backgroundThirdColor' },
  title: { marginHorizontal: 16, paddingBottom: 0, borderBottomWidth: 0 },
  row: { flexDirection: 'row', paddingLeft: 16 },
  logo: { width: 50, height: 50, marginTop: 16, borderRadius: 2 },
  texts: {
    flex: 1,
    marginLeft: 12,
    paddingVertical: 16,
    paddingRight: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  last: { borderBottomWidth: 0 },
  opportunity: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  institution: { marginTop: 6, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
