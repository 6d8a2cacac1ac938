import { Text } from 'react-native';
import { createStyles, fonts } from '../core';

interface BoldedTextProps {
  message: string;
  numberOfLines?: number;
}

/** A chat message with bold parts between <b> and </b>. It is not translated. */
export function BoldedText({ message, numberOfLines }: BoldedTextProps) {
  const styles = useStyles();
  const parts = message.includes('<b>') ? message.split(/(?=<b>)|(?<=<\/b>)/i) : [message];
  return (
    <Text style={styles.text} numberOfLines={numberOfLines}>
      {parts.map((part, index) =>
        part.includes('<b>') ? (
          <Text key={index} style={styles.bold}>
            {part.replace('<b>', '').replace('</b>', '')}
          </Text>
        ) : (
          part
        ),
      )}
    </Text>
  );
}

const useStyles = createStyles(({ text }) => ({
  text: text.p7small,
  bold: { ...text.p7small, fontFamily: fonts.mainFFB },
}));
