import { type ReactNode, useState } from 'react';
import { Keyboard, Pressable, View } from 'react-native';
import { COMMON_GRADIENT_COLORS, createStyles } from '../../core';
import {
  AndroidBackPressEventCatcher,
  CheckIcon,
  DownFullArrowIcon,
  hairline,
  InputBackground,
  LinearGradient,
  Touchable,
  Translation,
} from '../../ui';

interface DropdownProps<Option> {
  /** Translated. */
  title: string;
  options: readonly Option[];
  value: Option;
  onChange: (option: Option) => void;
  children: (option: Option) => ReactNode;
}

/** A choice of a few options. The open list overlaps the content below; a press outside closes it. */
export function Dropdown<Option extends string | number>({
  title,
  options,
  value,
  onChange,
  children,
}: DropdownProps<Option>) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const toggle = () => {
    // It would lie over the list.
    Keyboard.dismiss();
    setIsOpen(!isOpen);
  };
  const choose = (option: Option) => {
    onChange(option);
    close();
  };
  return (
    <View style={[styles.field, isOpen && styles.open]}>
      {isOpen && (
        <>
          <Pressable accessible={false} tabIndex={-1} onPress={close} style={styles.shade} />
          <AndroidBackPressEventCatcher onAndroidBackPress={close} />
        </>
      )}
      <Translation textStyles={styles.title}>{title}</Translation>
      <Touchable aria-expanded={isOpen} onPress={toggle}>
        <InputBackground>
          <View style={styles.face}>
            {children(value)}
            <DownFullArrowIcon propStyles={styles.arrow} />
          </View>
        </InputBackground>
      </Touchable>
      {isOpen && (
        <View role="radiogroup" style={styles.list}>
          {options.map((option) => (
            <Touchable
              key={option}
              accessibilityRole="radio"
              aria-checked={option === value}
              onPress={() => choose(option)}
            >
              <LinearGradient
                {...(option === value ? CHOSEN : COMMON_GRADIENT_COLORS)}
                style={[styles.face, styles.option]}
              >
                {children(option)}
                {option === value && <CheckIcon propStyles={styles.check} />}
              </LinearGradient>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

const CHOSEN = { colors: ['rgb(94, 96, 110)', 'rgb(67, 68, 80)'], locations: [0, 1] } as const;

const useStyles = createStyles(({ vspt, hspt, text }) => ({
  field: { width: '100%', height: vspt(29) },
  open: { zIndex: 10 },
  // The modal's frame cuts it off.
  shade: {
    position: 'absolute',
    top: -vspt(400),
    right: -hspt(500),
    bottom: -vspt(400),
    left: -hspt(500),
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
  },
  title: { ...text.p8, marginBottom: vspt(2), textAlign: 'left', textTransform: 'uppercase' },
  face: {
    height: vspt(18),
    flexDirection: 'row',
    alignItems: 'center',
    gap: hspt(8),
    paddingHorizontal: hspt(12),
  },
  arrow: { position: 'absolute', right: hspt(12), height: vspt(6) },
  list: {
    position: 'absolute',
    top: vspt(29),
    width: '100%',
    overflow: 'hidden',
    borderWidth: hairline,
    borderColor: 'black',
    borderRadius: vspt(2),
  },
  option: { height: vspt(22), borderBottomWidth: hairline, borderColor: 'rgba(0, 0, 0, 0.5)' },
  check: { position: 'absolute', right: hspt(12), height: vspt(7) },
}));
