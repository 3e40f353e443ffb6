import { useState } from 'react';
import { Picture, type PictureProps } from '../Picture/Picture';

interface Props extends Omit<PictureProps, 'resizeMode'> {
  height?: number;
  resizeMode?: PictureProps['contentFit'];
}

/** A picture of a given height that is as wide as its own proportions ask for. */
export function AutoImage({ height, resizeMode, style, ...props }: Props) {
  const [proportion, setProportion] = useState<number>();
  return (
    <Picture
      contentFit={resizeMode}
      {...props}
      style={[style, height && proportion ? { height, width: height * proportion } : undefined]}
      onLoad={(event) => {
        const { width: naturalWidth, height: naturalHeight } = event.source;
        if (naturalHeight) setProportion(naturalWidth / naturalHeight);
        props.onLoad?.(event);
      }}
    />
  );
}
