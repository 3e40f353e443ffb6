import { config } from '../services/config';

/** The pictures of a post lie in the folder of its author's institution. */
export const postPicture = (post: { GroupId?: string; DateBucket?: string }, name: string) =>
  `${config.staticPostImageUrl}${post.GroupId}/${post.DateBucket}/${name}`;
