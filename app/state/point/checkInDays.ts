import type { TextKey } from '../../services/translations';

interface CheckInDay {
  index: number;
  /** What the check-in of that day brings. */
  Point: number;
  label?: TextKey;
}

/** The days of a check-in cycle; after the last one the first follows. */
export const CHECKINDATA: CheckInDay[] = [
  { index: 1, Point: 1 },
  { index: 2, Point: 1 },
  { index: 3, Point: 1 },
  { index: 4, Point: 2, label: 'point.double' },
  { index: 5, Point: 1 },
  { index: 6, Point: 1 },
  { index: 7, Point: 5, label: 'point.bonus' },
];
