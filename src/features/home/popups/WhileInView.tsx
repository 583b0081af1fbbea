import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';

/** What a home has to say waits here while the user is on another screen. */
export const WhileInView = ({ children }: PropsWithChildren) => (useIsFocused() ? children : null);
