import { act, render, screen } from '@testing-library/react-native';
import { makeAutoObservable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Text } from 'react-native';
import { createRootStore } from '@/shell/RootStore';
import { createStoreContext } from './createStoreContext';
import { Load } from './Load';

const getTitle = jest.fn<Promise<string>, [number]>();
const onDisposed = jest.fn();

class StoreArticle {
  title: string | undefined = undefined;
  readonly load = new Load(
    'StoreArticle-load',
    () => getTitle(this.articleId),
    (title) => (this.title = title),
  );

  constructor(readonly articleId: number) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  onMount() {
    void this.load.run();
  }

  dispose() {
    onDisposed(this);
  }
}

const [ArticleProvider, useArticle] = createStoreContext(
  (_rootStore, props: { articleId: number }) => new StoreArticle(props.articleId),
);

const Title = observer(function Title() {
  const { load, title } = useArticle();
  return <Text>{`${load.status} ${title}`}</Text>;
});

const Screen = () => (
  <ArticleProvider articleId={7}>
    <Title />
  </ArticleProvider>
);

let answer: (title: string) => void;

beforeEach(() => {
  createRootStore();
  getTitle.mockReset().mockImplementation(() => new Promise((resolve) => (answer = resolve)));
});

test('the store is made once, loads on mount and redraws its readers', async () => {
  await render(<Screen />);
  await screen.rerender(<Screen />);
  await act(async () => answer('Sleep well'));

  expect(screen.getByText('ready Sleep well')).toBeTruthy();
  expect(getTitle.mock.calls).toEqual([[7]]);
});

test('an answer that comes after the screen has gone is dropped', async () => {
  await render(<Screen />);
  await screen.unmount();
  await act(async () => answer('Late'));

  expect(onDisposed).toHaveBeenLastCalledWith(expect.objectContaining({ title: undefined }));
});
