import { type ReactNode, useRef, useState } from 'react';
import { Keyboard, type TextInput, View } from 'react-native';
import {
  createStyles,
  dispatch,
  MATCH_REQUIRED_ACADEMY_LEVEL,
  setSearchedTeamName,
  useAppSelector,
  useScale,
  useTranslation,
} from '../../core';
import { Button, ImageIcon, TextField, Touchable } from '../../ui';
import { toggleSearchTeamFiltersMenu } from '../teamTransfers.slice';

/** Opens the filter menu. */
export function FiltersMainButton() {
  const styles = useStyles();
  const { vspt } = useScale();
  const hasFilters = useAppSelector(
    ({ userAccount, teamTransfers }) =>
      userAccount.academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL && teamTransfers.teamFilters !== null,
  );
  if (!hasFilters) return null;

  const open = () => {
    Keyboard.dismiss();
    dispatch(toggleSearchTeamFiltersMenu(true));
  };
  return (
    <Button label="Advanced Search" color="grey" onPress={open} hitSlop={{ left: 0 }} propStyles={styles.filters}>
      <ImageIcon type="SEARCH_FILTERS" height={vspt(9)} />
    </Button>
  );
}

/** The input for a team's name; the search starts when the player submits it. */
export function SearchInput({ children }: { children?: ReactNode }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const placeholder = useTranslation('Search team...');
  const searchedName = useAppSelector(({ teamTransfers }) => teamTransfers.searchedTeamName);
  const input = useRef<TextInput>(null);
  const [text, setText] = useState(searchedName);
  const [lastName, setLastName] = useState(searchedName);

  // The name may have been reset together with the filters.
  if (searchedName !== lastName) {
    setLastName(searchedName);
    setText(searchedName);
  }

  const change = (name: string) => {
    setText(name);
    if (!name) dispatch(setSearchedTeamName(''));
  };

  const search = () => {
    if (!text) return input.current?.focus();
    Keyboard.dismiss();
    dispatch(setSearchedTeamName(text));
  };

  return (
    <View style={styles.row}>
      <View style={styles.field}>
        <TextField
          ref={input}
          value={text}
          onChangeText={change}
          onSubmitEditing={search}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          maxLength={30}
          returnKeyType="search"
          submitBehavior="submit"
          style={styles.input}
        />
        {text !== '' && (
          <Touchable label="Clear" hitSlop={vspt(4)} onPress={() => change('')} style={styles.clear}>
            <ImageIcon type="CLOSE_FILTER" height={vspt(8)} />
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  row: { width: '100%', height: vspt(18), flexDirection: 'row', alignItems: 'center', gap: hspt(6) },
  field: { flex: 1, height: '100%', justifyContent: 'center' },
  input: { ...text.p7, width: '100%', height: '100%', paddingLeft: hspt(12), paddingRight: hspt(36) },
  clear: { position: 'absolute', right: hspt(10) },
  filters: { width: hspt(42), height: vspt(18) },
}));
