interface Choice {
  label: string;
  value: string;
}

export interface SelectCoverProps {
  /** What a screen reader says for it. */
  label?: string;
  choices: readonly Choice[];
  selected: string;
  onSelect: (value: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
}
