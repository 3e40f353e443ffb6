import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { api } from '../../../services/api';
import { isDecided } from '../../../services/api/http';
import type { PlayPosition } from '../../../services/api/endpoints/academy';
import { session } from '../../../services/session';
import { playType } from '../../../state/academy/courseTypes';
import { showError } from '../../../utils/rootToast';
import type { ValueOf } from '../../../utils/valueOf';

type PlayReport = PlayPosition & { CourseId: string };

const RETRY_PAUSE = 10_000;
const pause = () => new Promise((resolve) => setTimeout(resolve, RETRY_PAUSE));

/**
 * Sends one report, and returns whether the server has accepted it. Without a connection it tries again, even after the
 * page was left, but never under another member's account.
 */
async function send(kind: ValueOf<typeof playType>, report: PlayReport, memberId: string | undefined) {
  while (session.auth.token && session.auth.currentUserId === memberId) {
    try {
      await api[kind](report);
      return true;
    } catch (error) {
      if (isDecided(error as object)) {
        showError(error);
        return false;
      }
    }
    await pause();
  }
  return false;
}

/** Tells the server of each start and each stop of a film, one after the other. */
export function createPlayReports() {
  const memberId = session.auth.currentUserId;
  /** Whether the film plays, as the server was last told. A refused report changes nothing. */
  let isPlaying = Promise.resolve(false);
  let report: PlayReport = { CourseId: '', FileIndex: 0, TimeCursor: 0 };

  return {
    /** Takes the new position in the film. */
    follow(position: Partial<PlayReport>) {
      report = { ...report, ...position };
    },
    tell(plays: boolean) {
      const now = report;
      isPlaying = isPlaying.then(async (was) => {
        if (was === plays) return was;
        return (await send(plays ? playType.Play : playType.Stop, now, memberId)) ? plays : was;
      });
    },
    /** The player goes away. A film that has not begun was not watched. */
    end() {
      if (report.TimeCursor) this.tell(false);
    },
  };
}

/** Reports what is watched while a player is shown. Returns a function that takes the player's progress. */
export function usePlayReports({ CourseId, FileIndex, paused }: Omit<PlayReport, 'TimeCursor'> & { paused: boolean }) {
  const [reports] = useState(createPlayReports);
  useEffect(() => reports.follow({ CourseId, FileIndex, TimeCursor: 0 }), [reports, CourseId, FileIndex]);
  useEffect(() => reports.tell(!paused), [reports, paused]);
  useEffect(() => {
    // Reported directly, without drawing first: a browser that closes the page leaves no time to draw.
    const listener = AppState.addEventListener('change', (state) => state === 'background' && reports.tell(false));
    return () => {
      listener.remove();
      reports.end();
    };
  }, [reports]);
  return (TimeCursor: number) => reports.follow({ TimeCursor });
}
