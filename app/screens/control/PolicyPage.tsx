import NavbarWebView from '../../components/WebView/NavbarWebView';
import { config } from '../../services/config';
import { getLanguage } from '../../services/translations';

/** A legal document of the application's web site, in the language that is spoken. */
export const PolicyPage = ({ name, title }: { name: string; title: string }) => (
  <NavbarWebView title={title} url={`${config.appWebUrl}/policy/${name}-${getLanguage()}.html`} />
);
