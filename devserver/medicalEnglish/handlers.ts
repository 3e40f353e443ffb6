import type { Handlers } from '../handlers';
import { words } from './words';

const MODULE_SIZE = 5;

export const medicalEnglishHandlers: Handlers = {
  /** Every day begins with another word; a refresh shows others. */
  getMedWordModule({ rf } = {}) {
    const all = words.all();
    const first =
      (Math.floor(Date.now() / 86_400_000) + (rf ? Math.floor(Date.now() / 1000) : 0)) % Math.max(all.length, 1);
    return { MedWords: [...all.slice(first), ...all.slice(0, first)].slice(0, MODULE_SIZE) };
  },
};
