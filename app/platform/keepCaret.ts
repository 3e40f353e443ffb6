import type { TextInput } from 'react-native';

/** Phones keep the caret in its place by themselves. */
export function keepCaret(_input: TextInput | null) {}
