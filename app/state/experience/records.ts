import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { NamedOption } from '../lookups/actions';

/** In milliseconds; missing where it is not known, or where something still goes on. */
type Moment = number | null;

/** The institution of an entry: one that is known here, or only a name that was typed. */
export interface ExperienceGroup {
  Id?: string;
  Name?: NameByLanguage | string;
  LogoFilename?: string;
  LogoVersion?: string;
}

interface Entry {
  /** Missing until the server has stored it. */
  kqvId?: string;
  Url?: string;
}
interface Period extends Entry {
  StartDate?: Moment;
  EndDate?: Moment;
  IsCurrent?: boolean;
  Group?: ExperienceGroup;
}

/** One position that a member has or had. */
export interface Profession extends Period {
  Title?: NameByLanguage;
  Department?: { kqvId?: string; Name?: NameByLanguage };
  SubDepartment?: { kqvId?: string; Name?: NameByLanguage };
  Description?: string;
}

/** One school or training. */
export interface Education extends Period {
  /** `Name` is one of `EducationTypeEnum`. */
  EducationType?: NamedOption;
  /** Of schools only. */
  Degree?: { Name?: NameByLanguage };
}

/** As the editor sends it: the kind by its name. */
export type SentEducation = Omit<Education, 'EducationType'> & { EducationType?: string };

export interface Publication extends Entry {
  /** Title, authors and whatever else belongs to the citation, in one text. */
  Info?: string | NameByLanguage;
  PublishDate?: Moment;
}
