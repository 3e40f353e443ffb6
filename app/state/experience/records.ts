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

export interface JobDepartment {
  kqvId?: string;
  Id?: string;
  Name?: NameByLanguage | string;
}

/** One position that a member has or had. */
export interface Profession extends Period {
  Title?: NameByLanguage;
  Department?: JobDepartment;
  /** With an empty name where the department has no others below it. */
  SubDepartment?: JobDepartment;
  Description?: string;
}

/** One school or training. */
export interface Education extends Period {
  /** `Name` is one of `EducationTypeEnum`. */
  EducationType?: NamedOption;
  /** Of schools only. */
  Degree?: { Name?: NameByLanguage };
}

/** As the editors send an entry: something that still goes on has `false` as its end, an education its kind by name. */
type Sent<Entry extends Period> = Omit<Entry, 'EndDate' | 'EducationType'> & { EndDate?: Moment | false };
export type SentProfession = Sent<Profession>;
export type SentEducation = Sent<Education> & { EducationType?: string };

export interface Publication extends Entry {
  /** Title, authors and whatever else belongs to the citation, in one text. */
  Info?: string | NameByLanguage;
  /** The first day of its month in UTC; empty when the member gave none. */
  PublishDate?: Moment | '';
}
