/** Tells that a secret is there, and nothing of it, not even its length. */
export const maskSecret = (secret: string | null | undefined) => (secret ? '••••••••' : '');
