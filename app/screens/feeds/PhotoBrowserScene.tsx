import { PicturesPage } from '../../components/ImageViewer/PicturesPage';
import { popScene } from '../../navigations/navigation';

export interface PhotoBrowserParams {
  mediaList: readonly { url: string }[];
  initialIndex?: number;
}

/** Pictures over the whole screen, until one is tapped. */
export default function PhotoBrowserScene({ mediaList, initialIndex }: PhotoBrowserParams) {
  return <PicturesPage imageUrls={mediaList} initialIndex={initialIndex} onPress={() => popScene()} />;
}
