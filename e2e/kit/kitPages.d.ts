declare module 'kit-pages' {
  import type { ComponentType } from 'react';

  /** Every page of the folder `pages` that this bundle holds. */
  export const pages: Record<string, () => Promise<{ default: ComponentType; state?: object }>>;
}
