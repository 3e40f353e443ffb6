import { useEffect, useState } from 'react';
import type { CourseSummary } from '../../state/academy/courseSummary';
import { followRecords } from '../../state/followedRecords';
import { useNewest } from '../../utils/useNewest';

/** The course of a card with the counts that its page has read or changed since, wherever that was opened. */
export function useFollowedCourse<Course extends CourseSummary>(listed: Course): Course {
  const [held, setHeld] = useState({ listed, course: listed });
  const newest = useNewest(listed);
  useEffect(
    () =>
      followRecords<Course>('Course', (mirror) =>
        setHeld((last) => {
          const known = last.listed === newest.current ? last.course : newest.current;
          const [course] = mirror([known]);
          return course === known ? last : { listed: newest.current, course };
        }),
      ),
    [newest],
  );
  return held.listed === listed ? held.course : listed;
}
