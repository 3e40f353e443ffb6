/** Native crashes come with the error-reporting service, which hooks into them itself; no second hook can be installed. */
export const onNativeCrash = (_handle: (crash: string) => void) => {};
