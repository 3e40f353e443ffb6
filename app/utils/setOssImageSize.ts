/** The ending of a picture's address with which the object storage returns it in another size. */
export const setOssImageSize = (width: number, height: number, format = 'webp') =>
  `?x-oss-process=image/resize,w_${width},h_${height}/format,${format}`;
