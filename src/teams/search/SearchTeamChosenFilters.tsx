import { View } from 'react-native';
import { createStyles, dispatch, useAppSelector, useScale } from '../../core';
import { hairline, ImageIcon, Touchable } from '../../ui';
import { removeSearchTeamFilter } from '../teamTransfers.slice';
import { FilterIcon, FilterValue } from './FilterChoice';
import { FILTER_TYPES } from './filters';

/** The applied filters; a press removes one. */
export function SearchTeamChosenFilters() {
  const styles = useStyles();
  const { vspt } = useScale();
  const options = useAppSelector(({ teamTransfers }) => teamTransfers.teamFilters);
  const filters = useAppSelector(({ teamTransfers }) => teamTransfers.finalFilters);
  const chosen = FILTER_TYPES.filter((type) => filters[type] !== 0);
  if (!options || chosen.length === 0) return null;
  return (
    <View style={styles.chips}>
      {chosen.map((type) => {
        const choice = { options, type, position: filters[type] };
        return (
          <Touchable key={type} onPress={() => dispatch(removeSearchTeamFilter(type))} style={styles.chip}>
            <FilterIcon {...choice} />
            <FilterValue {...choice} />
            <ImageIcon type="CLOSE_FILTER" height={vspt(6)} />
          </Touchable>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt }) => ({
  chips: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: vspt(3),
    paddingVertical: vspt(4),
  },
  chip: {
    height: vspt(13),
    flexDirection: 'row',
    alignItems: 'center',
    gap: hspt(6),
    paddingHorizontal: hspt(10),
    borderWidth: hairline,
    borderColor: 'rgba(172, 172, 172, 0.25)',
    borderRadius: vspt(6.5),
    backgroundColor: 'rgb(21, 22, 28)',
  },
}));
