import { config } from '../../services/config';

/** A picture of a survey is named by its whole address, or by its path in the storage. */
export const pictureAddress = (name: string) =>
  /^https?:\/\//i.test(name) ? name : `${config.ossPath.replace(/\/$/, '')}/${name.replace(/^\//, '')}`;
