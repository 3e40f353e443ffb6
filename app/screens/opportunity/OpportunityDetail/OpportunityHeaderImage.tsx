/*
 * Draws the opportunity's own picture, or a default one when it has no name for it, at a height
 * that follows from the window width.
 */
import { useWindowDimensions } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { config } from '../../../services/config';
import { Images } from '../../../theme/images';

const RATIO = 1.6233766233766234;

/**
 * Also used by the page to size its header and placeholder. A width of 390 gives 240.24, rounded
 * to 240.
 */
export const headerImageHeight = (width: number) => Math.round(width / RATIO);

/** The picture of an opportunity, as wide as the window. */
export function OpportunityHeaderImage({ backgroundImgName }: { backgroundImgName?: string }) {
  const { width } = useWindowDimensions();
  return (
    <Picture
      source={backgroundImgName ? `${config.staticOpportunity}${backgroundImgName}` : Images.opportunity.detail_no_pic}
      contentFit="cover"
      style={{ width, height: headerImageHeight(width) }}
    />
  );
}
