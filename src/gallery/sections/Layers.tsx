/*
 * Shows notices, loaders and a sliding page, each within its shelf except for the loading modal.
 * Two separate states drive the moving parts: the page starts open and is switched by its button,
 * while the modal opens on a press and is closed by a timer.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../core';
import {
  AnimatedAlert,
  AnimatedOverlay,
  AppInfo,
  Button,
  GlowAlert,
  LoadingContainer,
  LoadingModal,
  Translation,
} from '../../ui';
import { Shelf } from '../Shelf';

export function Layers() {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(true);
  const [isLoading, setIsLoading] = useState(false);
  // Nothing is really loaded here, so the timer stands for the end of the work and takes the modal
  // away after two seconds.
  const load = () => {
    setIsLoading(true);
    setTimeout(() => setIsLoading(false), 2000);
  };
  return (
    <>
      <Shelf name="Notices">
        <GlowAlert propStyles={styles.wide}>
          <Translation textStyles={styles.text}>Your team is full</Translation>
        </GlowAlert>
        <GlowAlert type="red" propStyles={styles.wide}>
          <Translation textStyles={styles.text}>Something went wrong</Translation>
        </GlowAlert>
        <AnimatedAlert />
      </Shelf>
      <Shelf name="Loading">
        <View style={styles.box}>
          <LoadingContainer />
        </View>
        <Button onPress={load}>LOADING MODAL</Button>
        <LoadingModal isLoading={isLoading} />
      </Shelf>
      <Shelf name="Overlay page">
        <Button onPress={() => setIsOpen(!isOpen)}>SLIDE</Button>
        <View style={[styles.wide, styles.box]}>
          <AnimatedOverlay isVisible={isOpen}>
            <Translation textStyles={styles.text}>A page inside a modal</Translation>
            <AppInfo />
          </AnimatedOverlay>
        </View>
      </Shelf>
    </>
  );
}

/**
 * The box needs a fixed size, since it gives the loader and the page their room, and overflow:
 * 'hidden' cuts off the page where it slides past the edge.
 */
const useStyles = createStyles(({ vspt, hspt, text }) => ({
  wide: { width: '100%' },
  box: { width: hspt(130), height: vspt(50), overflow: 'hidden', backgroundColor: 'rgb(32, 33, 41)' },
  text: text.p7small,
}));
