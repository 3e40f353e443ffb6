export const setAppBadge = async (count: number) => {
  await navigator.setAppBadge?.(count).catch(() => undefined);
};
