import { ThemeColors } from '../../theme/palette';

/** The invitation's pages are coloured in both modes, like the poster. */
export const INVITE_GROUND = ['#2CC7E8', ThemeColors.dffColor] as const;
/** The width for which they are drawn. */
export const DRAWN_WIDTH = 375;
