import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { isURL } from '../../utils/validation';
import { FloatingInput } from '../TextInput/FloatingInput';

interface Props {
  label: string;
  link: string;
  onChange: (link: string) => void;
}

/** A form row for the address of a web page. */
export const LinkField = ({ label, link, onChange }: Props) => (
  <FloatingInput
    testID="resume_link"
    label={label}
    value={link}
    keyboardType="url"
    autoCapitalize="none"
    autoCorrect={false}
    clearButtonMode="while-editing"
    // A pasted one may end in a blank.
    onChangeText={(text) => onChange(text.trim())}
  />
);

/** Says so when a link leads nowhere. */
export function isGoodLink(link: string) {
  if (!link || isURL(link)) return true;
  showRootToast(strings('profile.wrong_url'));
  return false;
}
