/*
 * Joins the data of one opportunity with the actions on it and lays them out under a folding
 * picture. useOpportunity reads the record, the related opportunities and the applications;
 * useOpportunityActions gets that same result, so what an action changes is drawn here at once.
 * Until there is a record that may be shown, the page draws a placeholder, a failure with a retry,
 * or the notice that it was recycled. Title and introduction share one translation request, whose
 * result is kept in this component's state.
 */
import { useEffect, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { CollapsingHeader } from '../../../components/CollapsingHeader';
import { OpportunityPlaceholder } from '../../../components/CustomPlaceholder/OpportunityPlaceholder';
import { EmptyWithoutButton } from '../../../components/Empty/EmptyWithoutButton';
import { OpportunityItem } from '../../../components/FeedCard/OpportunityItem';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { Refresh } from '../../../components/List/Refresh';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { OpportunityTitleTranslate } from '../../../components/Opportunity/OpportunityTitleTranslate';
import { useOpportunityTypes } from '../../../components/Opportunity/useOpportunityTypes';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { opportunityTranslate } from '../../../state/opportunity/actions';
import { CONFERENCE } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';
import { NAV_BAR_HEIGHT } from '../../../theme/adaptStyles';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { DetailBar } from './DetailBar';
import { DetailPlaceholder } from './DetailPlaceholder';
import { ConferenceCards, GroupCard, OpporDetailTypeAndTime, OpporSpotsAndDuration } from './DetailCards';
import { OpporDetailSpecialties } from './OpporDetailSpecialties';
import { OpportunityApplicationsSeeMore } from './OpportunityApplicationsSeeMore';
import { OpportunityBottom } from './OpportunityBottom';
import { headerImageHeight, OpportunityHeaderImage } from './OpportunityHeaderImage';
import { OpportunitySummary } from './OpportunitySummary';
import { useOpportunity } from './useOpportunity';
import { useOpportunityActions } from './useOpportunityActions';

interface Props {
  oId: string;
  /** `FROMAPPLICANT`: opened from the member's own application, which lies below. */
  from?: string;
}

/**
 * Sets the number of placeholder rows only; it does not limit how many related opportunities are
 * drawn.
 */
const RELATED = 4;

/** An opportunity: what it offers, to whom, and what the member can do about it. */
export default function OpportunityDetail({ oId, from }: Props) {
  useTheme();
  const language = useLanguage();
  const { width } = useWindowDimensions();
  const dispatch = useDispatch();
  const { names } = useOpportunityTypes();
  // Handed on whole to the actions below, which use its `change` to alter the record that this
  // page draws from.
  const page = useOpportunity(oId);
  const { opportunity, isShown, related, applications } = page;
  const actions = useOpportunityActions(oId, page, from);

  // A list that is read anew forgets the translations; the page keeps its own.
  const stored = useSelector((state: RootState) => state.opportunity.contentTranslated[oId]);
  // Starts with what the store holds, so a text translated earlier has its translation at the
  // first render.
  const [translation, setTranslation] = useState(stored);
  // Setting state while rendering makes React render again before it draws the children. The
  // comparison ends this after one round, and the check on `stored` keeps the last translation
  // when the store drops its entry.
  if (stored && stored !== translation) setTranslation(stored);
  // Ignores the arguments that the summary's translate button passes, since the id and the
  // language are already known here. The title and the introduction both call it, and each takes
  // its own part of the result.
  const translate = () => void dispatch(opportunityTranslate({ OpportunityId: oId, LangCode: language }));

  // The cleanup reports the view, so it is sent when the page goes away or `oId` changes. It still
  // holds the id and the starting time of the view that is ending.
  useEffect(() => {
    const shownAt = Date.now();
    return () => analytics.onWrapperAttrDurations('page_opportunityDetail_view', oId, shownAt);
  }, [oId]);

  // Without CanDelete this is false or undefined, and spreading that into a bar adds no props, so
  // the bar gets no menu button. Both the early return and the full page use it, which lets a
  // recycled opportunity be deleted too.
  const menu = opportunity?.CanDelete && {
    imageSourceRight: Images.nav.more,
    rightLabel: strings('common.more'),
    onPressRight: () =>
      void ActionSheet.show({ itemTitles: [strings('common.del')], selectionCallbacks: [actions.askToDelete] }),
  };
  // Shared by the header and the placeholder, so that the content does not jump when the record
  // arrives.
  const pictureHeight = headerImageHeight(width);
  // Covers three cases, checked in this order: a record that may not be shown gives the recycled
  // notice, no record during loading gives the placeholder, and no record after loading gives the
  // failure with a retry. Every hook has to stay above this return, because React needs the same
  // hooks in the same order on each render.
  if (!opportunity || !isShown) {
    return (
      <View style={[styles.page, page.isLoading && styles.loading]}>
        <CommonNavBar
          showShadowStyle={!page.isLoading}
          containerStyle={page.isLoading && [styles.bar, styles.barOnPicture]}
          {...menu}
        />
        {opportunity ? (
          <EmptyWithoutButton desc={strings('control.recycled')} />
        ) : page.isLoading ? (
          <DetailPlaceholder pictureHeight={pictureHeight} />
        ) : (
          <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={page.load} />
        )}
      </View>
    );
  }

  // Taken into a constant so that TypeScript still knows it is defined inside the press handler
  // further down.
  const { Institution } = opportunity;
  // Counts as empty until there is an answer. If the request fails or finds nothing, the whole
  // section is left out, heading included.
  const relatedRows = related.data?.Opportunities ?? [];
  // True only while nothing has been received. When the page is read again, the rows already there
  // stay and no placeholder appears beside them.
  const isRelatedAwaited = related.loading && !related.data;
  return (
    <View style={styles.page}>
      <CollapsingHeader
        picture={<OpportunityHeaderImage backgroundImgName={opportunity.BackgroundImgName} />}
        height={pictureHeight}
        foldedHeight={NAV_BAR_HEIGHT}
        coverStyle={styles.noCover}
        refreshControl={<Refresh refreshing={false} onRefresh={page.load} />}
        bar={(_, covered) => <DetailBar covered={covered} {...menu} />}
      >
        <View style={styles.column}>
          <OpporDetailTypeAndTime data={opportunity} language={language} mapOpportunityTypes={names} />
          <Text accessibilityRole="header" selectable style={styles.title}>
            {opportunity.Title}
          </Text>
          <OpportunityTitleTranslate
            contentLang={opportunity.TitleLang}
            language={language}
            translateId={oId}
            translationObj={translation?.TitleTranslate}
            translateAction={translate}
          />
          <OpporDetailSpecialties data={opportunity} language={language} />
          {opportunity.Type?.Name === CONFERENCE && <ConferenceCards data={opportunity} language={language} />}
          <OpporSpotsAndDuration data={opportunity} />
          {opportunity.Content && (
            <OpportunitySummary
              title={strings('group.intro')}
              text={opportunity.Content}
              translateParams={{
                contentLang: opportunity.ContentLang,
                language,
                translateId: oId,
                translationObj: translation?.ContentTranslate,
                translateAction: translate,
              }}
            />
          )}
        </View>
        {Institution && (
          <View style={styles.group}>
            <GroupCard
              institution={Institution}
              language={language}
              onPress={() => openScene('groupDetail', { gId: Institution.Id })}
            />
          </View>
        )}
        {Boolean(applications?.Total) && (
          <View style={styles.applications}>
            <OpportunityApplicationsSeeMore
              data={applications?.Applications ?? []}
              total={applications?.Total ?? 0}
              language={language}
              seeMore={() => openScene('opportunityApplicationList', { oId })}
            />
          </View>
        )}
        {(isRelatedAwaited || relatedRows.length > 0) && (
          <View style={styles.related}>
            <Text accessibilityRole="header" style={styles.relatedTitle}>
              {strings('opportunity.related_opportunities')}
            </Text>
            {isRelatedAwaited && <OpportunityPlaceholder animate="fade" itemCount={RELATED} />}
            {relatedRows.map((row) => (
              <OpportunityItem key={row.kqvId} item={row} language={language} />
            ))}
          </View>
        )}
      </CollapsingHeader>
      <OpportunityBottom data={opportunity} {...actions} />
    </View>
  );
}

/**
 * Names that start with a dollar sign are theme values for `createStyles`, not plain colours or
 * sizes. In `title` and `relatedTitle` the font style is spread first, so the size and colour
 * after it win.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  loading: { backgroundColor: '$backgroundThirdColor' },
  bar: { backgroundColor: 'transparent' },
  /** The picture stays as it is; the bar alone comes over it. */
  noCover: { backgroundColor: 'transparent' },
  barOnPicture: { position: 'absolute', top: 0, right: 0, left: 0 },
  column: { paddingHorizontal: 16, paddingBottom: 24, backgroundColor: '$backgroundThirdColor' },
  title: { marginTop: 16, ...FontStyles.style.bold, fontSize: 22, lineHeight: 28, color: '$fontColor2' },
  group: { marginTop: '$grid' },
  applications: { marginTop: '$grid' },
  related: { gap: 16, paddingHorizontal: 12, paddingVertical: 24 },
  relatedTitle: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor2' },
});
