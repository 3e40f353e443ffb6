import { Asset } from 'expo-asset';
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { BannerItem } from '../../../app/components/Banner/BannerItem';
import { CommonBanner } from '../../../app/components/Banner/CommonBanner';
import { BannerPlaceholder } from '../../../app/components/CustomPlaceholder/BannerPlaceholder';
import { Placeholder, PlaceholderLine, PlaceholderRound } from '../../../app/components/CustomPlaceholder/Placeholder';
import { AutoImage } from '../../../app/components/ImageViewer/AutoImage';
import { ImagePreview } from '../../../app/components/ImageViewer/ImagePreview';
import { PreViewImage } from '../../../app/components/ImageViewer/PreViewImage';
import { SingleImageViewer } from '../../../app/components/ImageViewer/SingleImageViewer';
import { SvgImage } from '../../../app/components/SvgImage';
import { UpdatePreviewPics, type UpdatePreviewPicsHandle } from '../../../app/components/UpdatePreviewPics';
import { UserAvatar, type UserAvatarHandle } from '../../../app/components/UserAvatar';
import type { PickedPicture } from '../../../app/platform/imagePicker';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const poster = Asset.fromModule(require('../../../app/theme/pictures/guide/welcome.svg')).uri;
const inlineSvg =
  "data:image/svg+xml;utf8,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 20 10'><script>alert(1)</script><rect width='20' height='10' fill='#07BFE3'/></svg>";
const banner = { RouteType: 'friendDetail', RouteData: { id: '1' }, Title: { en: 'Spring school' } };

function Openers() {
  const [open, setOpen] = useState('');
  return (
    <View style={styles.row}>
      <Text testID="open_viewer" style={styles.link} onPress={() => setOpen('viewer')}>
        Viewer
      </Text>
      <Text testID="open_preview" style={styles.link} onPress={() => setOpen('preview')}>
        Preview
      </Text>
      {open === 'viewer' && (
        <SingleImageViewer previewSrc="/missing.png" fallbackSrc={poster} onClose={() => setOpen('')} />
      )}
      <ImagePreview source={poster} visible={open === 'preview'} close={() => setOpen('')} showDownload url={poster} />
    </View>
  );
}

function Grid() {
  const grid = useRef<UpdatePreviewPicsHandle>(null);
  const [pictures, setPictures] = useState<(PickedPicture | string)[]>([poster, `${poster}#2`]);
  return (
    <UpdatePreviewPics
      ref={grid}
      maxFiles={4}
      imagesSource={pictures}
      onPress={() => grid.current?.choosePic()}
      updateCertificate={(_, picked) => setPictures([...pictures, ...picked])}
      deleteCertificate={(gone) => setPictures(pictures.filter((picture) => picture !== gone))}
    />
  );
}

function OwnAvatar() {
  const avatar = useRef<UserAvatarHandle>(null);
  return (
    <UserAvatar
      ref={avatar}
      avatar="u1"
      avatarStyle={styles.avatar}
      onAvatarPress={() => avatar.current?.pickUpImage('openPicker')}
    />
  );
}

export default function PictureViews() {
  return (
    <>
      <Shown as="full window">
        <Openers />
      </Shown>
      <Shown as="grid to add to; to look at; empty">
        <Grid />
        <UpdatePreviewPics imagesSource={[poster]} editable={false} showNote={false} imageWidth={70} />
        <UpdatePreviewPics imagesSource={[]} showNote={false} />
      </Shown>
      <Shown as="avatar to change">
        <OwnAvatar />
      </Shown>
      <Shown as="by height; drawing from a text; loading or missing">
        <View style={styles.row}>
          <AutoImage source={poster} height={60} />
          <SvgImage source={inlineSvg} style={styles.small} />
          <PreViewImage source="/missing.png" style={styles.small} />
        </View>
      </Shown>
      <Shown as="banners, placeholders">
        <CommonBanner
          data={[1, 2, 3]}
          renderItem={(key, index) => (
            <BannerItem
              key={key}
              item={banner}
              index={index}
              language="en"
              width={160}
              height={60}
              style={styles.banner}
            />
          )}
        />
        <BannerPlaceholder itemCount={2} width={160} height={60} animate="fade" itemStyle={styles.banner} />
        <Placeholder
          animate="fade"
          shapes={
            <View style={styles.row}>
              <PlaceholderRound />
              <View style={styles.lines}>
                <PlaceholderLine width="90%" />
                <PlaceholderLine width="50%" />
              </View>
            </View>
          }
        />
      </Shown>
    </>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  link: { paddingVertical: 12, color: '$themeColor' },
  small: { width: 80, height: 60 },
  avatar: { width: 60, height: 60 },
  banner: { marginRight: 8, backgroundColor: '$lightBlue' },
  lines: { flex: 1 },
});
