/** The page has a ground of its own. */
export const colourGround = (_colour: string) => {};
export const dressPhone = () => {};
