import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { ScheduleDay } from '../../state/chronicPain/practiceInfo';
import { WEEK_DAY_MAP, WEEK_DAY_TYPE, type WeekDay } from '../../state/patientCare/consultationConstants';
import { chinaZone } from '../../utils/chinaTime';

/** The title above the working hours. They are China's, so phones elsewhere also read the zone. */
export const hoursTitle = () => strings('chronicPain.set_work_time') + chinaZone();

/** The hours at which the chosen slots of each day begin. */
type WorkHours = Record<WeekDay, number[]>;

const SLOT_HOURS = 2;
const slotOf = (hour: number) => ({ Start: `${hour}:00`, End: `${hour + SLOT_HOURS}:00` });
export function slotText(hour: number) {
  const { Start, End } = slotOf(hour);
  return `${Start} - ${End}`;
}

export function hoursOf(schedule: readonly ScheduleDay[] = []): WorkHours {
  const hours = (day: WeekDay) => schedule.find(({ Week }) => Week === day)?.Times ?? [];
  return Object.fromEntries(
    WEEK_DAY_MAP.map((day) => [day, hours(day).map(({ Start }) => parseInt(Start, 10))]),
  ) as WorkHours;
}

const inOrder = (hours: readonly number[]) => [...hours].sort((one, other) => one - other);

export const toggleHour = (hours: readonly number[], hour: number) =>
  hours.includes(hour) ? hours.filter((held) => held !== hour) : inOrder([...hours, hour]);

/** Days without hours are left out. */
export const scheduleOf = (hours: WorkHours): ScheduleDay[] =>
  WEEK_DAY_MAP.filter((day) => hours[day].length).map((Week) => ({ Week, Times: inOrder(hours[Week]).map(slotOf) }));

/** All hours in one line. */
export const scheduleText = (schedule: readonly ScheduleDay[], language: Language) =>
  schedule
    .map(({ Week, Times = [] }) => {
      const slots = Times.map(({ Start, End }) => `${Start}-${End}`).join(', ');
      return `${WEEK_DAY_TYPE[Week]?.[language] ?? ''} ${slots}`;
    })
    .join('; ');
