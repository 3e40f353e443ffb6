import type { ComponentProps } from 'react';
import { WrapperModal } from '../Modal/WrapperModal';
import type { SheetWindow as PhoneSheetWindow } from './SheetWindow';

/** The browser's modal window keeps the focus inside, gives it back and listens to the Escape key. */
export const SheetWindow = ({ children, label, onBack }: ComponentProps<typeof PhoneSheetWindow>) => (
  <WrapperModal visible transparent accessibilityLabel={label} onRequestClose={onBack}>
    {children}
  </WrapperModal>
);
