export const lightTap = () => undefined;
