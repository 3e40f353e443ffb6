import { type ReactNode, useEffect, useState } from 'react';
import { PreCheckLogin } from './PreCheckLogin';
import { PreRenderUpToDate } from './PreRenderUpToDate';

const CHECK_DELAY = 3000;

/**
 * What the clinical reference needs to have ready before the member opens it. It stands beside the scenes: phones freeze
 * those that are covered, and the pages in them would hear nothing of the application any more.
 */
export default function HiddenPages(): ReactNode {
  const [isChecking, setChecking] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setChecking(true), CHECK_DELAY);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <PreRenderUpToDate />
      {isChecking && <PreCheckLogin initCheck />}
    </>
  );
}
