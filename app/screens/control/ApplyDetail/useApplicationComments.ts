/*
 * Holds the thread of one application and fills it from the server, either in pages of earlier
 * comments or with what came after a date. Loaded and own comments alike go through `joined`, so
 * overlapping requests may answer in any order without doubling a comment. The count of running
 * requests drives `isLoading` and holds `readOlder` back. A mark in the store tells of new
 * comments and is cleared as soon as they are requested.
 */
import { useEffect, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { useOwnRows } from '../../../components/List/useOwnRows';
import { rowsOf } from '../../../components/List/usePages';
import { useReturn } from '../../../navigations/useReturn';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { NEW_APPLICANT_COMMENT } from '../../../state/opportunity/actions';
import type { ApplicationComment } from '../../../state/opportunity/application';
import { DefaultTake } from '../../../state/opportunity/opportunityTypes';
import { action } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { showError } from '../../../utils/rootToast';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useKeptText } from '../../../utils/useKeptText';
import { useNewest } from '../../../utils/useNewest';
import { useReconnected, useStaysCurrent } from '../../../utils/useReconnected';
import { joined, readUntil } from './threadOrder';

/** The shortest time between two requests for earlier comments, in milliseconds. */
const PAUSE = 500;

/** What the two sides of an application write to each other, the latest first. */
export function useApplicationComments(aId: string) {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { isShown } = useScene();
  const hasNew = useSelector(({ opportunity }: RootState) => opportunity.newApplicantComment);
  const [comments, setComments] = useState<ApplicationComment[]>([]);
  // A count and not a flag, because a page and the latest comments can load at once: when the
  // first of two ends, 1 is left and the thread still counts as loading.
  const [running, setRunning] = useState(0);
  // Starts at minus infinity so that the pause cannot hold back the first call of `readOlder`.
  const askedAt = useRef(-Infinity);
  const list = useRef<FlatList<ApplicationComment>>(null);
  const [ownNumber, setOwnNumber] = useState(0);
  useOwnRows(list, ownNumber);
  const add = (more: readonly ApplicationComment[]) => setComments((held) => joined(held, more));

  const addOwn = (comment: ApplicationComment) => {
    add([comment]);
    // Raised for own comments only, so loaded ones leave the number given to `useOwnRows` as it
    // was.
    setOwnNumber((number) => number + 1);
  };

  const read = async (load: () => Promise<{ Comments?: ApplicationComment[] } | null>) => {
    setRunning((count) => count + 1);
    try {
      add(rowsOf<ApplicationComment>(await load(), 'Comments'));
    } catch (error) {
      showError(error);
    }
    setRunning((count) => count - 1);
  };
  const readPage = (skip = comments.length) => read(() => api.getApplicantComments({ aId, skip, take: DefaultTake }));
  const readLatest = () => {
    // What arrives from now on raises the mark again.
    dispatch(action(NEW_APPLICANT_COMMENT.SUCCESS));
    // Undefined while no comment of the other side is held; the request then goes out without a
    // date.
    const lastReadDate = readUntil(comments, getState().users.userId);
    return read(async () => {
      const latest = await api.getLastCommentsAndClearUnreadNum({ aId, ...(lastReadDate && { lastReadDate }) });
      return latest ?? {};
    });
  };

  useBeforePaint(() => void readPage());
  useReconnected(() => void readLatest());
  useReturn(() => void readLatest());
  useStaysCurrent(() => void readPage(0));
  const newest = useNewest(readLatest);
  useEffect(() => {
    if (hasNew && isShown()) void newest.current();
  }, [hasNew, isShown, newest]);

  const { text, textNow, setText } = useKeptText(`application.${aId}`);
  return {
    comments,
    /** The list that shows them. It goes to what the member has just written. */
    list,
    isLoading: running > 0,
    addOwn,
    readLatest,
    readOlder() {
      // Measured from the last request that was let through: after one at 1000 ms, a call at 1400
      // is dropped and one at 1500 passes.
      if (running || performance.now() - askedAt.current < PAUSE) return;
      askedAt.current = performance.now();
      void readPage();
    },
    field: { value: text, onChangeText: setText },
    async send(written: string) {
      try {
        addOwn(await api.addApplicantComment({ ApplicationId: aId, Text: written }));
      } catch (error) {
        showError(error);
        // Puts the unsent text before whatever has been typed meanwhile: `Hello` and `you` become
        // `Hello you`. The filter avoids a stray space when the field is empty.
        setText([written, textNow()].filter(Boolean).join(' '));
      }
    },
  };
}
