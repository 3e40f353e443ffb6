import { View } from 'react-native';

/** Holds a scene. Phones lead their screen readers into a new one themselves. */
export const SceneFrame = View;
