import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';
import type { InstitutionSummary, SuggestedInstitution } from '../group/institution';
import type { MedWord } from '../medicalEnglish/medWord';
import type { SelectedMedicine } from '../medicine/medicineRecords';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { PrescriptionStatus } from '../patientCare/careEnums';

/** Some texts come in one language, some in both. */
type MessageText = string | NameByLanguage;

/** What was shared into a chat, in the fields that its card draws: one record for each kind. */
interface SharedContent {
  /** The title of an article. */
  tlt?: string;
  /** The folder of a shared picture. */
  dateBucket?: string;
  /** The author of a post. */
  EADisplayName?: NameByLanguage;
  EAAffiliationName?: MessageText;
  SharedProfile?: Partial<MemberSummary>;
  Opportunity?: Pick<OpportunitySummary, 'Title' | 'Institution'>;
  Guide?: { NewTitle?: NameByLanguage; NewSetter?: NameByLanguage };
  Course?: {
    Title?: MessageText;
    Description?: MessageText;
    BroadCastType?: string;
    /** `Length` in seconds. */
    Files?: { Length?: number }[];
    ViewCount?: number;
    PreviewFileName?: string;
  };
  UtdSummary?: NameByLanguage;
  SharedGroup?: Partial<SuggestedInstitution>;
  Meetup?: Pick<InstitutionSummary, 'Country' | 'State' | 'City'> & {
    Title?: NameByLanguage;
    StartDate?: string | number;
  };
  MedWord?: Pick<MedWord, 'Word' | 'Translation'>;
  Academy?: { Name?: NameByLanguage; Description?: NameByLanguage; ShareImage?: NameByLanguage };
  Tag?: { Name?: NameByLanguage; Description?: NameByLanguage; IconFileNames?: NameByLanguage };
}

/** What doctor and patient send each other beside texts and pictures. */
export interface CareContent {
  /** A voice message: its file, its length in seconds, and what was understood of it. */
  voice?: string;
  duration?: number;
  audioText?: string;
  doctorPlayedAudio?: boolean;

  /** A patient's request for a consultation; the pictures lie in the folder `DateBucket`. */
  PictureFileNames?: string[];
  DateBucket?: string;

  /** A doctor's conclusion; prescriptions have a `Diagnosis`, too. */
  DoctorAdvice?: string;
  Diagnosis?: MessageText;
  MedicineArray?: SelectedMedicine[];

  PrescriptionStatus?: PrescriptionStatus;
  RejectReason?: string;

  SurveyTitle?: NameByLanguage;
  SurveyDescription?: NameByLanguage;
  /** "Pending" until the patient has answered. */
  SurveyStatus?: string;

  FollowUpPlanTitle?: NameByLanguage;

  /** A service package: its price in yuan, and in `duration` its days. */
  Title?: NameByLanguage;
  Price?: number;
  OriginalPrice?: number;
  PromoNote?: NameByLanguage;

  /** The length of a course's film in seconds. */
  Length?: number;

  /** A patient's rating, from 0 to 5. */
  Score?: number;

  /** A coupon: the price it leaves, how many are not used yet, and its last moment in milliseconds. */
  Value?: number;
  Count?: number;
  EndDate?: number;
}

export interface MessageContent extends SharedContent, CareContent {
  text?: MessageText;
  /** A stored file's name, or the address of a picture that is being sent. */
  image?: string;
  /** An uncompressed copy of the picture is stored, too. */
  original?: boolean;
  /** What the message is about. */
  entityId?: string;
}
