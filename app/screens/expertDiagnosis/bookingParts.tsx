/*
 * Small display parts for a booking: expert portraits, the booked time, a record row and a
 * placeholder. They keep no state of their own and draw what they are given; BookedTime and
 * RecordRow leave room for controls passed as children. RecordUploads, for one, puts its spinner
 * or its retry and drop buttons at the end of a RecordRow.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { useTheme } from '../../context/ThemeManager';
import { config } from '../../services/config';
import type { DiagnosisDate, DiagnosisFile, Specialist } from '../../state/edChoose/expertDiagnosis';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { chinaZone } from '../../utils/chinaTime';

/**
 * Just the fields that the picture's address is built from, so an expert kept in a shorter form
 * than Specialist fits too.
 */
type Portrait = Pick<Specialist, 'AvatarFileName' | 'AvatarVersion'>;

/**
 * Half the size as radius makes a circle: a size of 48 gives a radius of 24.
 */
export function ExpertAvatar({ expert, size }: { expert: Portrait; size: number }) {
  const { AvatarFileName, AvatarVersion } = expert;
  // A missing, empty or '0' version means that there is no picture, and the default one is shown.
  // The text '0' needs its own test because Boolean('0') is true. Otherwise the version goes into
  // the address, so a new version gives a new address and a cached older picture is not used
  // again.
  const hasPicture = Boolean(AvatarVersion) && AvatarVersion !== '0';
  return (
    <Picture
      source={
        hasPicture
          ? { uri: `${config.staticDoctorsUrl}${AvatarFileName}?v=${AvatarVersion}` }
          : Images.chronicPain.studio_default_avatar
      }
      contentFit="cover"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  );
}

/** The chosen experts side by side. */
export function ExpertFaces({ experts }: { experts: readonly (Portrait & { id: string; name: string })[] }) {
  useTheme();
  // Keyed by id, so the ids have to differ within the list.
  return (
    <View style={styles.faces}>
      {experts.map((expert) => (
        <View key={expert.id} style={styles.face}>
          <ExpertAvatar expert={expert} size={48} />
          <Text numberOfLines={2} style={styles.name}>
            {expert.name}
          </Text>
        </View>
      ))}
    </View>
  );
}

/** A day with its slot, and what can be done about it. */
export function BookedTime({ time, children }: { time: DiagnosisDate; children?: ReactNode }) {
  useTheme();
  // The day takes up the free width, which pushes the children to the right end of its row.
  return (
    <View>
      <View style={styles.dayRow}>
        <Text style={styles.day}>{time.Day}</Text>
        {children}
      </View>
      <View style={styles.slot}>
        <Text style={styles.slotText}>{`${time.StartTime} - ${time.EndTime}${chinaZone()}`}</Text>
      </View>
    </View>
  );
}

/** An uploaded record, and what stands at its end. */
export function RecordRow({ file, children }: { file: Pick<DiagnosisFile, 'OriginalName'>; children?: ReactNode }) {
  // Only the name is needed, so a file that is still uploading and has no FileName yet can be
  // shown in the same row as an uploaded one.
  useTheme();
  return (
    <View style={styles.record}>
      <Picture source={Images.chronicPain.edc_file_image} style={styles.recordIcon} />
      <Text numberOfLines={2} style={styles.recordName}>
        {file.OriginalName}
      </Text>
      {children}
    </View>
  );
}

/** In place of what has not been chosen yet. */
export function NothingChosen({ text }: { text: string }) {
  useTheme();
  return (
    <View style={styles.nothing}>
      <Picture source={Images.chronicPain.edc_file_empty} style={styles.nothingIcon} />
      <Text style={styles.nothingText}>{text}</Text>
    </View>
  );
}

/**
 * The bold font is spread before fontSize and lineHeight, so the sizes written here win over any
 * that it brings along.
 */
const styles = createStyles({
  faces: { flexDirection: 'row', gap: 12 },
  face: { width: 64, alignItems: 'center' },
  name: { marginTop: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$fontColor2' },
  dayRow: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  day: { flex: 1, ...FontStyles.style.bold, fontSize: 15, lineHeight: 20, color: '$fontColor' },
  slot: { height: 40, justifyContent: 'center', borderRadius: 8, backgroundColor: ThemeColors.theme },
  slotText: { ...FontStyles.style.bold, fontSize: 15, textAlign: 'center', color: ThemeColors.white },
  record: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  recordIcon: { width: 28, height: 28 },
  recordName: { flex: 1, marginHorizontal: 12, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  nothing: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 20,
    borderRadius: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  nothingIcon: { width: 36, height: 36 },
  nothingText: { flex: 1, marginLeft: 16, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
