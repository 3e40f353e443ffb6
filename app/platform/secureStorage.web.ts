import { openText, sealText } from './sealedText';

const entry = (name: string) => `secure:${name}`;

export const secureStorage = {
  async get(name: string) {
    const stored = localStorage.getItem(entry(name));
    return stored ? openText(stored) : null;
  },
  async set(name: string, value: string) {
    localStorage.setItem(entry(name), await sealText(value));
  },
  async delete(name: string) {
    localStorage.removeItem(entry(name));
  },
  /** Calls the handler when another window of the browser has written or deleted the entry. */
  onChangedElsewhere(name: string, handle: () => void) {
    addEventListener('storage', ({ key }) => key === entry(name) && handle());
  },
};
