import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { Pressable, Text, View } from 'react-native';
import { createStyles, updateScreen, useAppDispatch } from '../core';

/** Holds the place of a game screen that has no view yet. */
export function ScreenToCome() {
  const { name } = useRoute();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const styles = useStyles();
  useFocusEffect(
    useCallback(() => {
      dispatch(updateScreen(name));
    }, [dispatch, name]),
  );
  return (
    <View style={styles.place}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      {navigation.canGoBack() && (
        <Pressable role="button" aria-label="BACK" onPress={() => navigation.goBack()} style={styles.back}>
          <Text style={styles.backText}>BACK</Text>
        </Pressable>
      )}
    </View>
  );
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#1B1C24' },
  name: text.h1,
  back: { marginTop: vspt(12), paddingVertical: vspt(6), paddingHorizontal: hspt(40) },
  backText: text.h4,
}));
