import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { serverTime } from '../services/api/http';
import type { Time } from './datePatterns';

dayjs.extend(utc);

const HOURS_AHEAD = 8;

/**
 * A time as clocks in China show it, to be read only. All of China has one zone, which never changes: the server's days
 * are days there.
 */
export const inChina = (time: Time | null | undefined) => dayjs.utc(time ?? NaN).add(HOURS_AHEAD, 'hour');

export const nowInChina = () => inChina(serverTime());
export const todayInChina = () => nowInChina().format('YYYY-MM-DD');

/** The moment at which a month begins in China; months count from 0. */
export const startOfMonth = (year: number, month: number) => Date.UTC(year, month, 1, -HOURS_AHEAD);

/** Written after a time in China, unless the phone's clock shows the same time. */
export const chinaZone = () => (dayjs().utcOffset() === HOURS_AHEAD * 60 ? '' : ' UTC+8');
