/** The relation to the member behind an entry of the phone book. The server sends the names, not the values. */
export const ConnectionStatus = {
  None: 'none',
  Active: 'active',
  /** The member has asked, and waits for an answer. */
  Received: 'received',
  /** The signed-in member has asked. */
  Waiting: 'waiting',
  Ignored: 'ignored',
} as const;
