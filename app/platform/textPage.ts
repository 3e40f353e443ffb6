const begin = /^(\s*<!doctype[^>]*>)?/i;

/**
 * A page given as text holds what others have written. Of all scripts only the application's own run in it: those that
 * carry the mark, or that the phone runs past the page. It sends no forms, which might ask for a password.
 */
export function withOwnScriptsOnly(html: string, mark?: string, ownBeginning = '') {
  const scripts = mark ? `'nonce-${mark}'` : "'none'";
  const policy = `script-src ${scripts}; object-src 'none'; base-uri 'none'; form-action 'none'`;
  return html.replace(
    begin,
    (doctype) => `${doctype}<meta http-equiv="Content-Security-Policy" content="${policy}">${ownBeginning}`,
  );
}
