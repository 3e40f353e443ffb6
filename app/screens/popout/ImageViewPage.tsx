import { DownloadImageButton } from '../../components/ImageViewer/DownloadImageButton';
import { FullPicture } from '../../components/ImageViewer/FullPicture';
import { popScene } from '../../navigations/navigation';

export default function ImageViewPage({ imageUrl }: { imageUrl: string }) {
  return (
    <FullPicture source={imageUrl} onClose={popScene}>
      <DownloadImageButton imageUrl={imageUrl} />
    </FullPicture>
  );
}
