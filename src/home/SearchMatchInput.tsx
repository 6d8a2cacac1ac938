import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { catchHandler, createStyles, useAppSelector, useOneAtATime, useScale } from '../core';
import { useGameNavigation } from '../frame';
import { Button, hairline, ImageIcon, Layered, Picture, PlainTextField, SearchIcon } from '../ui';
import { findMatch } from './api';

const EDGES = [{ color: 'rgb(128, 145, 167)', style: { padding: hairline } }];
const FACE = { colors: ['rgb(42, 46, 53)', 'rgb(23, 24, 25)'] } as const;

function SearchMatchInputComponent({ onSubmit }: { onSubmit: (matchId: number) => void }) {
  const styles = useStyles();
  const { vspt } = useScale();
  const [searchMatchInput, setSearchMatchInput] = useState('');
  const [searchMatchInfoError, setSearchMatchInfoError] = useState(false);

  const change = (text: string) => {
    setSearchMatchInput(text);
    setSearchMatchInfoError(false);
  };

  const submit = useOneAtATime(async () => {
    Keyboard.dismiss();
    try {
      const { match, matchPlays } = await findMatch(searchMatchInput);
      if (match && matchPlays?.length) onSubmit(Number(searchMatchInput));
      else setSearchMatchInfoError(true);
    } catch (error) {
      setSearchMatchInfoError(true);
      catchHandler(error, `matches/${searchMatchInput}`);
    }
  });

  return (
    <View style={styles.box}>
      <View style={styles.frame}>
        <Layered edges={EDGES} face={FACE} faceStyle={styles.face}>
          <Picture name="chat_input_shadow" resizeMode="stretch" style={StyleSheet.absoluteFill} />
          <PlainTextField
            value={searchMatchInput}
            onChangeText={change}
            onSubmitEditing={() => void submit()}
            placeholder="Insert match id..."
            keyboardType="numeric"
            maxLength={500}
            style={styles.input}
          />
          <Button label="Search match" color="grey" onPress={submit} propStyles={styles.button}>
            <SearchIcon propStyles={{ height: vspt(13) }} />
          </Button>
        </Layered>
      </View>
      {searchMatchInfoError && (
        <View role="alert" style={styles.error}>
          <ImageIcon type="ALERT" height={vspt(6)} />
          <Text style={styles.errorText}>This match had no plays! Is very old or not his time to play.</Text>
        </View>
      )}
    </View>
  );
}

/** Administrators open any match by its id. */
export function SearchMatchInput() {
  const navigation = useGameNavigation();
  const isVisible = useAppSelector(({ navigation: { isSearchMatchVisible } }) => isSearchMatchVisible);
  return isVisible && <SearchMatchInputComponent onSubmit={(matchId) => navigation.navigate('Match', { matchId })} />;
}

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  box: { width: '90%', marginTop: vspt(8) },
  frame: { height: vspt(20), borderRadius: vspt(2), overflow: 'hidden' },
  face: { flexDirection: 'row', alignItems: 'stretch' },
  input: { ...text.p7small, flex: 1, minWidth: 0, paddingLeft: hspt(10) },
  button: { width: hspt(90), height: '100%' },
  error: { flexDirection: 'row', alignItems: 'center', columnGap: hspt(4), marginTop: vspt(2) },
  errorText: { ...text.h8, flexShrink: 1, color: 'rgb(247,148,2)' },
}));
