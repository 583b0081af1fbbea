import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { getTourScrollOffset } from './tour/steps';
import { useHomeCorvenaOrgStore } from './useHomeCorvenaOrgStore';

/** The home's scrolling frame. During the tour only the tour moves it. */
export const HomeScroll = observer(function HomeScroll({ children }: PropsWithChildren) {
  const { tour, conversion } = useHomeCorvenaOrgStore();
  const scroll = useRef<ScrollViewInstance>(null);
  const y = getTourScrollOffset(tour.tourCurrentStep, conversion.isShown);

  useEffect(() => {
    if (y !== undefined) scroll.current?.scrollTo({ y, animated: true });
  }, [y]);

  return (
    <ScrollView
      ref={scroll}
      bounces={false}
      scrollEnabled={!tour.isOnSelfServiceTour}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      testID="corvenaScreenRootScroll"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ content: { paddingBottom: 12 } });
