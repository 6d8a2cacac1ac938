import { FlatList, View } from 'react-native';
import { createStyles, dispatch, useAppSelector, useScale } from '../../core';
import { CheckIcon, SlidingPage } from '../../ui';
import { chooseTeamFilterMenu, type TeamFilterType, updateJoinTeamFilters } from '../teamTransfers.slice';
import { FilterIcon, FilterValue, type FilterChoiceProps } from './FilterChoice';
import { FILTERS_ROW_HEIGHT, FiltersRowLayout } from './FiltersRowLayout';

function ChosenFiltersRows(choice: FilterChoiceProps) {
  const styles = useStyles();
  const { vspt } = useScale();
  const { type, position } = choice;
  const isChosen = useAppSelector(({ teamTransfers }) => teamTransfers.filters[type] === position);
  const choose = () => {
    dispatch(updateJoinTeamFilters({ [type]: position }));
    dispatch(chooseTeamFilterMenu(null));
  };
  return (
    <FiltersRowLayout onPress={choose} isChosen={isChosen}>
      <FilterIcon {...choice} />
      <FilterValue {...choice} />
      {isChosen && (
        <View style={styles.mark}>
          <CheckIcon propStyles={{ height: vspt(8) }} />
        </View>
      )}
    </FiltersRowLayout>
  );
}

function Options({ type }: { type: TeamFilterType }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const options = useAppSelector(({ teamTransfers }) => teamTransfers.teamFilters);
  if (!options) return null;
  const length = vspt(FILTERS_ROW_HEIGHT);
  return (
    <FlatList
      style={styles.page}
      contentContainerStyle={styles.list}
      data={[...options[type].keys()]}
      keyExtractor={String}
      getItemLayout={(_, index) => ({ length, offset: length * index, index })}
      renderItem={({ item }) => <ChosenFiltersRows options={options} type={type} position={item} />}
    />
  );
}

/** The options of one filter. */
export function SearchTeamChosenFilter() {
  const type = useAppSelector(({ teamTransfers }) => teamTransfers.chosenTeamFilterMenu);
  return <SlidingPage subject={type}>{(shown) => <Options type={shown} />}</SlidingPage>;
}

const useStyles = createStyles(({ vspt, hspt, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', marginTop: MODAL_HEADER_BAR_HEIGHT + vspt(6) },
  list: { paddingBottom: vspt(6), paddingHorizontal: hspt(10) },
  mark: { flex: 1, alignItems: 'flex-end' },
}));
