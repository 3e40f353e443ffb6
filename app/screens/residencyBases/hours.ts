import { renderCount } from '../../utils/counts';

/** Minutes as whole hours, in the short form of counts. */
export const renderHours = (minutes?: number) => renderCount(Math.floor((minutes ?? 0) / 60));
