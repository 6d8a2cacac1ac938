import { Pressable, Text } from 'react-native';
import { createStyles } from '../../core';
import { GateBackground } from '../gates/GateBackground';
import { getUserLoginToken } from './login';

export function AuthScreen() {
  const styles = useStyles();
  return (
    <GateBackground>
      <Pressable role="button" onPress={() => void getUserLoginToken(4)}>
        <Text style={styles.text}>Continue as a Guest</Text>
      </Pressable>
    </GateBackground>
  );
}

const useStyles = createStyles(({ text }) => ({ text: text.h6 }));
