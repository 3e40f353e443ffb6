import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setLoadStatus } from '../../state/uptodate/actions';

/** Hidden frames would only fill the browser's history: no script of ours runs in them. */
export default function HiddenPages() {
  const dispatch = useDispatch();
  useEffect(() => void dispatch(setLoadStatus(true)), [dispatch]);
  return null;
}
