import { observer } from 'mobx-react-lite';
import type { ListRenderItem, ListRenderItemInfo } from 'react-native';

type Props<Item> = ListRenderItemInfo<Item> & { renderItem: ListRenderItem<Item> };

/** One entry of a list, drawn again only when it or `renderItem` changes: not each time that the list scrolls on. */
export const ListCell = observer(function ListCell<Item>({ renderItem, ...info }: Props<Item>) {
  return renderItem(info);
});
