import type { ReactElement } from 'react';

export interface PagerProps {
  /** One page each; their keys keep them apart. */
  children: ReactElement[];
  page: number;
  /** Pages do not follow the finger. */
  locked?: boolean;
  onChangePage: (page: number) => void;
}
