/** On phones a field keeps the focus while another application is in front. */
export const isWindowInFront = () => true;
