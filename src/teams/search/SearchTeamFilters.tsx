import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector, useScale } from '../../core';
import type { SearchFilters } from '../../protocol';
import { Arrow, Button, type ButtonColor, SlidingPage, Translation } from '../../ui';
import {
  chooseTeamFilterMenu,
  resetSearchTeamFilters,
  setTeamFilters,
  toggleSearchTeamFiltersMenu,
} from '../teamTransfers.slice';
import { FilterIcon, FilterValue } from './FilterChoice';
import { FILTER_TYPES, isFiltered, MENU_OPTIONS } from './filters';
import { FiltersRowLayout } from './FiltersRowLayout';
import type { TeamSearch } from './useTeamSearch';

interface FiltersButtonLayoutProps {
  onPress: () => unknown;
  /** Translated. */
  info: string;
  color?: ButtonColor;
  isLoading?: boolean;
}

function FiltersButtonLayout({ info, ...button }: FiltersButtonLayoutProps) {
  const styles = useStyles();
  return (
    <Button {...button} propStyles={styles.button}>
      {info}
    </Button>
  );
}

function FiltersHeader() {
  const styles = useStyles();
  const hasApplied = useAppSelector(({ teamTransfers }) => isFiltered(teamTransfers.finalFilters));
  const reset = () => hasApplied && dispatch(resetSearchTeamFilters());
  return (
    <View style={styles.header}>
      <Translation textStyles={styles.title}>FILTERS</Translation>
      <FiltersButtonLayout info="RESET" color="grey" onPress={reset} />
    </View>
  );
}

function FiltersRows({ options }: { options: SearchFilters }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const filters = useAppSelector(({ teamTransfers }) => teamTransfers.filters);
  return FILTER_TYPES.map((type) => {
    const choice = { options, type, position: filters[type] };
    return (
      <FiltersRowLayout key={type} onPress={() => dispatch(chooseTeamFilterMenu(type))}>
        <View style={styles.name}>
          <Translation textStyles={styles.nameText}>{MENU_OPTIONS[type].name}</Translation>
          <Translation textStyles={styles.nameText}>:</Translation>
        </View>
        <FilterIcon {...choice} />
        <FilterValue {...choice} />
        <View style={styles.arrow}>
          <Arrow direction="right" propStyles={{ height: vspt(8) }} />
        </View>
      </FiltersRowLayout>
    );
  });
}

interface SearchTeamFiltersProps {
  search: Pick<TeamSearch, 'isLoading' | 'hasFailed' | 'loadAgain'>;
}

function SearchTeamFiltersOptions({ options, search }: SearchTeamFiltersProps & { options: SearchFilters }) {
  const styles = useStyles();
  const { isLoading, hasFailed, loadAgain } = search;
  const isEdited = useAppSelector(({ teamTransfers }) => teamTransfers.filters !== teamTransfers.finalFilters);
  const [isApplied, setIsApplied] = useState(false);
  const apply = () => {
    setIsApplied(isEdited || hasFailed);
    if (isEdited) dispatch(setTeamFilters());
    else if (hasFailed) loadAgain();
  };
  const isChoosing = useAppSelector(({ teamTransfers }) => teamTransfers.chosenTeamFilterMenu !== null) || isEdited;
  // The menu stays open until the teams are loaded, and longer for a player who has gone on choosing meanwhile.
  const isDone = isApplied && !isLoading && !hasFailed && !isChoosing;
  useEffect(() => {
    if (isDone) dispatch(toggleSearchTeamFiltersMenu(false));
  }, [isDone]);
  return (
    <View style={styles.page}>
      <FiltersHeader />
      <FiltersRows options={options} />
      <View style={styles.footer}>
        <FiltersButtonLayout info="APPLY" isLoading={isLoading && !isEdited} onPress={apply} />
      </View>
    </View>
  );
}

/** The menu of all filters. */
export function SearchTeamFilters({ search }: SearchTeamFiltersProps) {
  const options = useAppSelector(({ teamTransfers }) => teamTransfers.isTeamFilterMenu && teamTransfers.teamFilters);
  const hasOptions = useAppSelector(({ teamTransfers }) => teamTransfers.chosenTeamFilterMenu !== null);
  return (
    <SlidingPage subject={options} isCovered={hasOptions}>
      {(shown) => <SearchTeamFiltersOptions options={shown} search={search} />}
    </SlidingPage>
  );
}

const useStyles = createStyles(({ vspt, hspt, text, MODAL_HEADER_BAR_HEIGHT }) => ({
  page: { flex: 1, width: '100%', paddingTop: MODAL_HEADER_BAR_HEIGHT, paddingHorizontal: hspt(10) },
  header: {
    height: vspt(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: hspt(6),
  },
  title: text.h6,
  name: { flexDirection: 'row' },
  nameText: text.h7,
  arrow: { flex: 1, alignItems: 'flex-end' },
  footer: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: vspt(10) },
  button: { width: hspt(110), height: vspt(20) },
}));
