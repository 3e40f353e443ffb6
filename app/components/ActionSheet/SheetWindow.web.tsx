import type { ReactNode } from 'react';
import { WrapperModal } from '../Modal/WrapperModal';

/** The browser's modal window keeps the focus inside, gives it back and listens to the Escape key. */
export const SheetWindow = ({ children, onBack }: { children: ReactNode; onBack: () => void }) => (
  <WrapperModal visible transparent onRequestClose={onBack}>
    {children}
  </WrapperModal>
);
