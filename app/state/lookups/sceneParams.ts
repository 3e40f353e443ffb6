import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { CityEntry, CountryEntry, StateEntry } from './actions';

/** A row of a picker shows its `DisplayText`, else its `Name`, else the text that the record itself holds. */
export interface Choice extends NameByLanguage {
  kqvId?: string;
  Id?: string;
  Name?: NameByLanguage | string;
  DisplayText?: NameByLanguage;
}

// The functions are written as methods, so that a caller may name the very records that it handed over.

/** What was chosen. */
export interface Picked {
  item?: Choice;
  index?: number;
  /** The choice was made on a second page, below `parentData`. */
  subPage?: boolean;
  parentData?: Choice;
  /** Several were chosen there. */
  multiple?: boolean;
  data?: Choice[];
}

interface ListParams {
  dataList: readonly Choice[] | null;
  pageTitle: string;
  /** Rows are named after it, with their place. */
  testID?: string;
}

interface SingleChoiceParams extends ListParams {
  selectData?: Choice | readonly Choice[];
  /** Whether a row is the present choice. */
  selectDataFilter?(selected: Choice, choice: Choice): boolean;
  getSelectData(picked: Picked): void;
}

export interface PageSelectParams extends SingleChoiceParams {
  /** Each row leads to a second page, of departments or of specialties. */
  hasSubMenu?: boolean;
  subPageType?: 'getSubDepartment' | 'getSubSpecialty';
  /** The specialty whose sub-specialties `selectData` holds. */
  specialty?: Choice;
  numberOfLines?: number;
  /** Ends the list with a field for a choice of one's own. */
  showOtherText?: boolean;
  /** Given by the second page on the way back. */
  parentId?: string;
}

export interface SubPageSelectParams extends SingleChoiceParams {
  parentData: Choice;
}

export interface MultiSelectParams extends ListParams {
  /** The ids of what is ticked. */
  selectData?: readonly string[];
  maxLength?: number;
  hasSelectAllBtn?: boolean;
  /** Receives the ticked records; below a specialty, one record that holds them as `data`. */
  getSelectData(picked: Choice[] | Picked): void;
  /** In place of going back. */
  pressLeft?(): void;
  subPageType?: 'getSubSpecialty';
  parentData?: Choice;
  /** What is ticked counts only while these two are equal. */
  specialtyId?: string;
  sId?: string;
}

export interface FillContentParams {
  /** What is typed is kept under this name until it is saved or given up, as by `useKeptForm`. */
  keptAs: string;
  title?: string;
  text?: string;
  maxLength?: number;
  placeholder?: string;
  /** The page stays open when this yields another outcome of `ask` than "done". */
  getSelectData?(text: string): unknown;
  rightNavText?: string;
  /** Either one offers to delete the text. */
  showDel?: boolean;
  isDelShow?: string | boolean;
  /** Receives the deleted text as `Expertise`, or as `Area` without `isExper`. */
  delFn?(deleted: { Expertise?: string; Area?: string }): void;
  isExper?: boolean;
  /** Deleting closes the page below as well. */
  popTwo?: boolean;
  /** Follows the scene's name in the usage statistics. */
  umengPageKey?: string;
}

/** Where somebody lives or works; a country without states or cities leaves those empty. */
export interface PickedPlace {
  Country: NameByLanguage;
  State: NameByLanguage;
  City: NameByLanguage;
}
export interface CountrySelectParams {
  /** Also closes the pickers. */
  getFinalSelectedData(place: PickedPlace): void;
}
export interface StateSelectParams extends CountrySelectParams {
  title: string;
  countryData: CountryEntry;
}
export interface CitySelectParams extends StateSelectParams {
  stateData?: StateEntry;
  selectData?: CityEntry;
  selectDataFilter?(selected: CityEntry, city: CityEntry): boolean;
}

export interface GroupLookUpParams {
  title: string;
  placeholder?: string;
  selectedData?: Choice;
  /** A typed name comes without an id. The page is covered until what this returns has settled. */
  onSelected(group: Choice): unknown;
}

/** One short text in the member's language. */
export interface EnterProfileParams {
  title: string;
  /** A record with a `Name`, or without `hasNameField` the name itself. */
  defaultValue?: Choice;
  hasNameField?: boolean;
  /** The page closes when it is done, as for the `save` of an `EditorPage`. */
  onSave(value: Choice): Promise<unknown>;
}
