/*
 * Draws the coloured card above the comment thread, in one form for each side of an application.
 * Both forms fill the same frame, which lays a background picture, a status label in the corner,
 * the middle part and the title of the opportunity over one another. The institution's side gets
 * the applicant in the middle, the applicant's side gets the institution. The cards hold no state:
 * a press opens the scene of the person, institution or opportunity, and does nothing when the id
 * or record it needs is missing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Address } from '../../../components/Address';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { InstitutionSummary } from '../../../state/group/institution';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { FROMAPPLICANT } from '../../../state/opportunity/opportunityTypes';
import { FontStyles } from '../../../theme/fonts';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { ThemeColors } from '../../../theme/palette';
import { ProfileBaseInfoHeader } from './ProfileBaseInfoHeader';

interface Props {
  data: ApplicationDetail;
  language: Language;
}

/**
 * The frame draws this only when there is a status, so the question mark below answers the type
 * and not a case that occurs here.
 */
const ApplicationStatusLabel = ({ data: { Status }, language }: Props) => (
  <View style={styles.status}>
    <Text style={styles.statusText}>{inEitherLanguage(Status?.DisplayText, language)}</Text>
  </View>
);

interface OpportunityProps {
  applyData: ApplicationDetail;
  /**
   * Makes its own check for an id, as the title row stays pressable in any case.
   */
  goOpporDetail: () => void;
}

/**
 * The whole row takes the press, the coloured bar included, and a long title is cut after two
 * lines.
 */
const AppliedTitleOppor = ({ applyData, goOpporDetail }: OpportunityProps) => (
  <PressableOpacity testID="application_opportunity" style={styles.opportunity} onPress={goOpporDetail}>
    <View style={styles.bar} />
    <Text numberOfLines={2} style={styles.title}>
      {applyData.OpportunityTitle}
    </Text>
  </PressableOpacity>
);

interface InstitutionProps {
  /**
   * Partial, because an application without an institution still gives its city, state and
   * country, and the row is then drawn from those alone.
   */
  groupData: Partial<InstitutionSummary>;
  language: Language;
  goGroupDetail: () => void;
}

/**
 * Without an Id there is no institution to open, so the press is switched off, while the address
 * can still be shown.
 */
const AppliedTitleGroup = ({ groupData, language, goGroupDetail }: InstitutionProps) => (
  <PressableOpacity disabled={!groupData.Id} style={styles.institution} onPress={goGroupDetail}>
    <InstitutionLogo
      id={groupData.Id}
      logoFilename={groupData.LogoFilename}
      logoVersion={groupData.LogoVersion}
      logoStyle={styles.logo}
    />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {inEitherLanguage(groupData.Name, language)}
      </Text>
      <Address data={groupData} language={language} customStyles={[styles.address]} />
    </View>
  </PressableOpacity>
);

interface FrameProps extends Props {
  picture: PictureSource;
  /** Opens the opportunity. */
  goOpporDetail: () => void;
  /**
   * Stands between the status label and the title of the opportunity.
   */
  children: ReactNode;
}

/**
 * The order matters: the picture fills the card and comes first, so that what follows is drawn
 * over it. The label is positioned absolutely and takes no room from the middle part. The title
 * comes last and so stands below the children.
 */
const Frame = ({ data, language, picture, goOpporDetail, children }: FrameProps) => (
  <View style={styles.card}>
    <Picture source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
    {data.Status && <ApplicationStatusLabel data={data} language={language} />}
    {children}
    <AppliedTitleOppor applyData={data} goOpporDetail={goOpporDetail} />
  </View>
);

/** Who has applied, and for what: the institution's side sees it. */
export function ApplicantCard({ data, language }: Props) {
  // Both may be missing, so each press below tests its id before it opens a scene.
  const { Applicant, OpportunityId } = data;
  // Taken out of the optional applicant once, so the handler tests and passes the same value. The
  // handler is given even without an id, which keeps the header pressable; the press then does
  // nothing.
  const memberId = Applicant?.MemberId;
  return (
    <Frame
      {...{ data, language }}
      picture={OpportunityPictures['card-1']}
      goOpporDetail={() => OpportunityId && openScene('opportunityDetail', { oId: OpportunityId })}
    >
      <ProfileBaseInfoHeader
        data={Applicant}
        language={language}
        size={40}
        onPress={() => memberId && openScene('friendDetail', { id: memberId })}
      />
    </Frame>
  );
}

/** To whom the member has applied, and for what. */
export function ApplicantOpportCard({ data, language }: Props) {
  // The application's own place goes into the group data first and the institution is spread over
  // it, so the institution wins where both have a field: City "A" on the application and City "B"
  // on the institution show "B". Spreading a missing institution adds nothing, and the
  // application's place remains. This card also tells the opportunity scene where it was opened
  // from, which the other card does not.
  const { OpportunityInstitution: institution, OpportunityId, City, State, Country } = data;
  return (
    <Frame
      {...{ data, language }}
      picture={OpportunityPictures['card-2']}
      goOpporDetail={() => OpportunityId && openScene('opportunityDetail', { oId: OpportunityId, from: FROMAPPLICANT })}
    >
      <AppliedTitleGroup
        groupData={{ City, State, Country, ...institution }}
        language={language}
        goGroupDetail={() => institution && openScene('groupDetail', { gId: institution.Id })}
      />
    </Frame>
  );
}

/**
 * The height of 143 is a minimum, so a title of two lines can make the card taller. The hidden
 * overflow cuts the picture and the corner label to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { minHeight: 143, margin: 12, padding: 16, borderRadius: 8, overflow: 'hidden' },
  status: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderBottomLeftRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.25)',
  },
  statusText: { fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  institution: { flexDirection: 'row', alignItems: 'center', paddingTop: 8 },
  logo: { width: 40, height: 40, borderRadius: 3 },
  texts: { flex: 1, marginLeft: 12 },
  name: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: ThemeColors.white },
  address: { fontSize: 13, lineHeight: 18, color: ThemeColors.white },
  opportunity: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 14, paddingVertical: 2 },
  bar: { width: 3, height: 14, marginTop: 4, marginRight: 8, borderRadius: 2, backgroundColor: '#FE9137' },
  title: { flex: 1, fontSize: 15, lineHeight: 22, color: ThemeColors.white },
});
