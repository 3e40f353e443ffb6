export const lightTap = () => undefined;
export const successTap = () => undefined;
