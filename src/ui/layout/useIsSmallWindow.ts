import { useWindowDimensions } from 'react-native';

const SMALL_HEIGHT = 700;

/** Whether the phone is so small that pictures have to leave room for what there is to do. */
export const useIsSmallWindow = () => useWindowDimensions().height <= SMALL_HEIGHT;
