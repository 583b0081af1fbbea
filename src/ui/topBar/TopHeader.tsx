import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { getIsCorvenaOrg } from '@/core/appTypes';
import { HALVREN_LIGHT_MAUVE } from '@/editions/colors';
import { theme } from '@/editions/theme';
import { TopBarCoins } from '../coins/TopBarCoins';
import { DebouncedSearch, type DebouncedSearchProps } from '../search/DebouncedSearch';
import { SearchButton } from '../search/SearchField';
import { BackArrow } from './BackArrow';
import { BackIcon, type BackIconProps } from './BackIcon';
import { headerLook } from './headerLook';
import { HeadLine } from './HeadLine';
import { QuestionsIcon } from './HelpIcon';
import { TopBarRow } from './TopBarRow';

interface Props
  extends
    Pick<BackIconProps, 'onBackPressed' | 'isMerova'>,
    Pick<DebouncedSearchProps, 'initialText' | 'onTextSearchChanged' | 'onClearPressed'> {
  isBack?: boolean;
  /** The title, or the search field's placeholder. */
  titleText?: string;
  /** The title's style and test id. */
  style?: StyleProp<TextStyle>;
  testID?: string;
  /** A focused search field in place of the title. */
  isSearch?: boolean;
  /** Shows, in place of the title, a button that looks like the search field. */
  onSearchButtonPress?: () => unknown;
  isCoins?: boolean;
  /** A help button at the end, when there are no coins. */
  isQuestion?: boolean;
  onQuestionPress?: () => unknown;
  /** The tinted bar, slim back arrow and large coin total of HALVREN's new-business and collection lists. */
  isHalvren?: boolean;
  tintColor?: string;
}

/** A light header whose middle is a title or a search field. */
export function TopHeader(props: Props) {
  const {
    isBack,
    onBackPressed,
    isMerova,
    isSearch,
    onSearchButtonPress,
    isCoins,
    isQuestion,
    onQuestionPress,
    isHalvren,
    tintColor = theme.text,
  } = props;
  const isFlat = isMerova || isHalvren || getIsCorvenaOrg();
  return (
    <TopBarRow
      start={
        isBack && (
          <BackIcon
            isMerova={isMerova}
            backButtonIcon={isHalvren ? <BackArrow size={26} color={tintColor} /> : undefined}
            onBackPressed={onBackPressed}
          />
        )
      }
      center={<Middle {...props} />}
      end={
        isCoins ? (
          <TopBarCoins look={isHalvren ? 'large' : 'small'} />
        ) : (
          isQuestion && <QuestionsIcon onPress={onQuestionPress} />
        )
      }
      layout={isSearch || onSearchButtonPress ? 'fill' : 'centered'}
      tintColor={tintColor}
      style={[headerLook.bar, !isFlat && headerLook.shadow, isHalvren && styles.halvren]}
    />
  );
}

function Middle({
  titleText,
  isSearch,
  initialText,
  onTextSearchChanged,
  onClearPressed,
  onSearchButtonPress,
  style,
  testID,
}: Props) {
  if (isSearch)
    return (
      <DebouncedSearch
        autoFocus
        initialText={initialText}
        placeholder={titleText}
        onTextSearchChanged={onTextSearchChanged}
        onClearPressed={onClearPressed}
      />
    );
  if (onSearchButtonPress) return <SearchButton text={titleText} onPress={onSearchButtonPress} />;
  return titleText ? (
    <HeadLine testID={testID} style={[headerLook.title, style]}>
      {titleText}
    </HeadLine>
  ) : null;
}

const styles = StyleSheet.create({
  halvren: { backgroundColor: HALVREN_LIGHT_MAUVE },
});
