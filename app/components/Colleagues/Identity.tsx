/*
 * Turns a role into a small coloured tag by two lookups with the same key: the text comes from
 * `texts`, the colours from `looks`. A new role needs an entry in both.
 */
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { ColleaguesType } from '../../state/colleagues/colleague';
import { createStyles } from '../../theme/styleSheet';

/** The first two are called so in every language. */
const texts = new Map<string | undefined, () => string>([
  [ColleaguesType.Admin, () => '管理员'],
  [ColleaguesType.ExternalPhysician, () => '特聘专家'],
  [ColleaguesType.DepartmentHead, () => strings('colleagues.department_head')],
]);

/** What a colleague is in the hospital, as a small tag behind the name. */
export function Identity({ role }: { role?: string }) {
  useTheme();
  // The map holds functions, so the translated text is looked up at each drawing and not once when
  // the module loads.
  return (
    <Text numberOfLines={1} style={[styles.tag, looks[role as keyof typeof looks]]}>
      {texts.get(role)?.()}
    </Text>
  );
}

const styles = createStyles({
  tag: {
    flexShrink: 0,
    overflow: 'hidden',
    height: 16,
    marginLeft: 10,
    paddingHorizontal: 5,
    borderRadius: 4,
    fontSize: 10,
    lineHeight: 16,
  },
});

/**
 * The names of these styles must equal the role values, since `role` itself is the key.
 */
const looks = createStyles({
  Admin: { color: '$themeColor', backgroundColor: '#C8F0FA' },
  ExternalPhysician: { color: '#FC4300', backgroundColor: '#FFE584' },
  DepartmentHead: { color: '#0FB700', backgroundColor: '#EFFBEC' },
});
