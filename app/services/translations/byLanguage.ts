/** A text of the server in both languages; either may be missing. */
export interface NameByLanguage {
  en?: string;
  zh?: string;
}
