import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';

/** Holds a scene. Phones lead their screen readers into a new one themselves. */
export const SceneFrame: ComponentType<ViewProps> = View;
