const begin = /^(\s*<!doctype[^>]*>)?/i;

/**
 * A page given as text contains what others have written. So only the application's own scripts run in it: those with
 * the mark, and those that the phone injects. Its forms cannot be sent, since they might ask for a password.
 */
export function withOwnScriptsOnly(html: string, mark?: string, ownBeginning = '') {
  const scripts = mark ? `'nonce-${mark}'` : "'none'";
  const policy = `script-src ${scripts}; object-src 'none'; base-uri 'none'; form-action 'none'`;
  return html.replace(
    begin,
    (doctype) => `${doctype}<meta http-equiv="Content-Security-Policy" content="${policy}">${ownBeginning}`,
  );
}
