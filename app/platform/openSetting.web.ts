/** A page cannot open the settings of its browser. */
export const openSetting = undefined;
