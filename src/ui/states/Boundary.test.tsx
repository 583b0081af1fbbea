/*
 * Checks that a part which throws while drawing takes nothing else down with it, in lists,
 * sections, slides, popups and toasts. The failures come mostly from `Name`, which throws for a
 * person without a name, so a test breaks a part by leaving the name out and mends it by filling
 * it in. Logging is replaced by a spy, whose recorded tags tell which boundary caught the failure.
 * The popup tests also press the phone's back key, to see that a failed popup no longer holds it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { t } from '@/core/i18n/t';
import * as log from '@/core/logging/log';
import { showToast } from '@/core/toast/showToast';
import { phoneControls } from '@/platform/simulator/controls';
import { renderPopup } from '@test/renderPopup';
import { PlatformTouchable } from '../buttons/PlatformTouchable';
import { List } from '../lists/List';
import { Modal } from '../modals/Modal';
import { PopupBoundary } from '../overlay/PopupBoundary';
import { Popups } from '../overlay/Popups';
import { SwipePager } from '../paging/SwipePager';
import { ToastHost } from '../toast/ToastHost';
import { Boundary, Siblings } from './Boundary';

jest.useFakeTimers();

interface Person {
  name?: string;
}

/**
 * The `!` only quiets the type checker: without a name this throws a TypeError, which is the
 * failure the tests rely on.
 */
const Name = ({ name }: Person) => <Text>{name!.toUpperCase()}</Text>;

/**
 * The tag is the second argument that `logOnce` hands to `logException`.
 */
const logged = () => jest.mocked(log.logException).mock.calls.map(([, tag]) => tag);

beforeEach(() => {
  jest.spyOn(log, 'logException').mockImplementation(() => {});
  // React reports what a boundary catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

/**
 * Two people lack a name, so that one fault happens twice in a single drawing and can be seen to
 * be logged once.
 */
const PEOPLE: Person[] = [{ name: 'noa' }, {}, {}, { name: 'omer' }];
const renderItem = ({ item }: { item: Person }) => <Name {...item} />;

test.each([
  { tag: 'drawRow', draw: (people: Person[]) => <List data={people} renderItem={renderItem} /> },
  {
    tag: 'drawSection',
    draw: (people: Person[]) => (
      <Siblings subject={people}>
        {people.map((person, index) => (
          <Name key={index} {...person} />
        ))}
      </Siblings>
    ),
  },
  {
    tag: 'drawSlide',
    draw: (people: Person[]) => (
      <GestureHandlerRootView>
        <SwipePager
          items={people}
          index={0}
          onIndexChange={() => {}}
          accessibilityLabel="People"
          renderItem={(item) => renderItem({ item })}
        />
      </GestureHandlerRootView>
    ),
  },
])('$tag: what cannot be drawn is left out and logged once, until it is mended', async ({ tag, draw }) => {
  await render(draw(PEOPLE));
  // Hidden elements count too, so a name is absent here only if it was not drawn at all.
  const names = () => screen.getAllByText(/./, { includeHiddenElements: true }).map(({ children }) => children[0]);
  expect(names()).toEqual(['NOA', 'OMER']);

  // The copies are new objects in a new array, so the boundaries try again and fail in the same
  // way. The fault is already in `loggedFaults`, and the log stays at one entry.
  await screen.rerender(draw(PEOPLE.map((person) => ({ ...person }))));
  expect(logged()).toEqual([tag]);

  // The default fills in only the two absent names; 'noa' and 'omer' stay as they are.
  await screen.rerender(draw(PEOPLE.map(({ name = 'dana' }) => ({ name }))));
  expect(names()).toEqual(['NOA', 'DANA', 'DANA', 'OMER']);
});

test('a list of which no row can be drawn says so, and a row without its key is still a row', async () => {
  const people: Person[] = [{}, {}];
  // Throws for a person without a name, just as the row does, so keys and rows can fail
  // separately.
  const keyExtractor = ({ name }: Person) => name!.toUpperCase();
  await render(<List data={people} keyExtractor={keyExtractor} renderItem={renderItem} />);
  expect(screen.getByText(t('displays:failed.ourFault'))).toBeOnTheScreen();

  // The people are mended in place: the array and its objects remain the same, and it is the press
  // that asks for a new drawing.
  for (const person of people) person.name = 'noa';
  await fireEvent.press(screen.getByText(t('displays:failed.retry')));
  expect(screen.getAllByText('NOA')).toHaveLength(2);

  // Reads only the index, so for `{}` the key fails while the row itself can be drawn.
  const nameless = ({ index }: { index: number }) => <Text>{`Row ${index}`}</Text>;
  await screen.rerender(<List data={[{}]} keyExtractor={keyExtractor} renderItem={nameless} />);
  expect(screen.getByText('Row 0')).toBeOnTheScreen();
});

test('a heading and a footer that cannot be drawn leave the rows between them', async () => {
  const broken = <Name />;
  await render(
    <List data={PEOPLE} renderItem={renderItem} ListHeaderComponent={broken} ListFooterComponent={broken} />,
  );
  expect(screen.getByText('NOA')).toBeOnTheScreen();
});

test('what stands in for a failed part can try again', async () => {
  // Changed in place further down. The boundary has no `subject`, so only `retry` can clear its
  // failure.
  const person: Person = {};
  const Profile = () => <Name {...person} />;
  await render(
    <Boundary tag="drawProfile" renderFailed={(retry) => <PlatformTouchable aria-label="Again" onPress={retry} />}>
      <Profile />
    </Boundary>,
  );
  person.name = 'noa';
  await fireEvent.press(screen.getByLabelText('Again'));
  expect(screen.getByText('NOA')).toBeOnTheScreen();
});

const Broken = () => <Name />;

/**
 * Goes from '' to 'first' on a press, to 'second' when the first popup reports its failure, and
 * back to '' when the second is dismissed. The second popup can therefore appear only if the
 * failure was reported.
 */
function TwoPopups({ onDismiss }: { onDismiss?: () => void }) {
  const [open, setOpen] = useState('');
  return (
    <>
      <PlatformTouchable aria-label="Open" onPress={() => setOpen('first')} />
      {open === 'first' && (
        <PopupBoundary onFailed={() => setOpen('second')}>
          <Modal isVisible onBackdropPress={onDismiss}>
            <Broken />
          </Modal>
        </PopupBoundary>
      )}
      <Modal isVisible={open === 'second'} onBackdropPress={() => setOpen('')}>
        <Text>The next popup</Text>
      </Modal>
    </>
  );
}

test.each([
  { title: 'that must be answered', onDismiss: undefined },
  {
    title: 'that cannot even be dismissed',
    // The failed popup must give way even if its own dismissal handler throws.
    onDismiss() {
      throw new Error('No subject');
    },
  },
])('a popup $title closes when it cannot be drawn, and the next one comes', async ({ onDismiss }) => {
  await renderPopup(<TwoPopups onDismiss={onDismiss} />);
  await fireEvent.press(screen.getByLabelText('Open'));
  expect(screen.getByText('The next popup')).toBeOnTheScreen();

  // Dismisses the second popup, which shows that the back key reaches it and not the failed one
  // before it.
  await act(async () => phoneControls.pressBack());
  expect(screen.getByLabelText('Open')).toBeOnTheScreen();
});

// `Broken` stands directly in `Popups`, outside a `Modal`, so it throws before there is a popup to
// close.
test('a popup that throws before it opens leaves the screen and the other popups', async () => {
  await renderPopup(
    <>
      <Text>The screen</Text>
      <Popups>
        <Broken />
        <Modal isVisible>
          <Text>Another popup</Text>
        </Modal>
      </Popups>
    </>,
  );
  // Another popup is open over the screen, so the text is looked up among hidden elements as well.
  expect(screen.getByText('The screen', { includeHiddenElements: true })).toBeOnTheScreen();
  expect(screen.getByText('Another popup')).toBeOnTheScreen();
  expect(logged()).toEqual(['drawPopup']);
});

test('a popup without a queue is dismissed, and leaves the screen and the back key as they were', async () => {
  // Returns true to claim the key press. It is called only if the failed popup has let go of the
  // back key.
  const onBack = jest.fn(() => true);
  const { backKey } = await import('@/platform/backKey');
  backKey.subscribe(onBack);
  await renderPopup(
    <>
      <Text>The screen</Text>
      <Modal isVisible>
        <Broken />
      </Modal>
    </>,
  );
  // Looked up without hidden elements: the screen must be within reach again, not merely mounted.
  expect(screen.getByText('The screen')).toBeOnTheScreen();
  await act(async () => phoneControls.pressBack());
  expect(onBack).toHaveBeenCalled();
});

test('a toast that cannot be drawn does not stop the next one', async () => {
  await renderPopup(<ToastHost />);
  // The double cast gets an object past the type checker; React cannot draw a plain object as
  // text, so the toast fails.
  await act(async () => showToast({ text: 'damaged' } as unknown as string));
  expect(screen.queryByTestId('toast')).toBeNull();
  await act(async () => showToast('Saved'));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
});
