/** The player keeps what it has loaded by itself, so that every address plays as it is. */
export const VideoCache = { convert: async (address: string) => address };
