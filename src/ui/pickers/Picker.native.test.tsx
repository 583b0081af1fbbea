import { render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { createRootStore } from '@/shell/RootStore';
import { Picker } from './Picker';

test('TalkBack goes on to the sizes below those in view: it knows the list as one that scrolls', async () => {
  createRootStore();
  const options = Array.from({ length: 30 }, (_, size) => ({ label: `Size ${size}`, value: String(size) }));
  await render(<Picker options={options} selected="3" setSelected={() => {}} onPressOk={() => {}} />);
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView');
  // On iOS a wheel, which is read as a whole.
  expect(screen.queryAllByRole('radio')).toHaveLength(Platform.OS === 'ios' ? 0 : 30);
  if (Platform.OS === 'android') expect(list!.props).not.toHaveProperty('role');
});
