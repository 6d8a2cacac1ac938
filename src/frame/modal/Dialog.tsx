import type { ComponentProps, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { PictureName } from '../../core';
import {
  CommonModalBgContainer,
  CommonModalContainer,
  CommonModalFooterContainer,
  CommonModalHeader,
} from './StandardModal';

interface DialogProps
  extends
    Pick<ComponentProps<typeof CommonModalHeader>, 'title' | 'titleStyles' | 'mood' | 'banner'>,
    Pick<ComponentProps<typeof CommonModalContainer>, 'crowning' | 'floor' | 'propStyles'> {
  /** Below the title. */
  header?: ReactNode;
  headerStyles?: StyleProp<ViewStyle>;
  picture: PictureName;
  /** In front of the picture. */
  scene?: ReactNode;
  /** What the player reads and presses, below the picture. */
  children: ReactNode;
  footerStyles?: StyleProp<ViewStyle>;
}

/** The usual dialog: a title, a picture, and a footer with its children. */
export function Dialog({
  header,
  headerStyles,
  picture,
  scene,
  children,
  footerStyles,
  propStyles,
  crowning,
  floor = 'modal_floor',
  ...title
}: DialogProps) {
  return (
    <CommonModalContainer propStyles={propStyles} crowning={crowning} floor={floor}>
      <CommonModalHeader {...title} propStyles={headerStyles}>
        {header}
      </CommonModalHeader>
      <CommonModalBgContainer bgUri={picture}>{scene}</CommonModalBgContainer>
      <CommonModalFooterContainer propStyles={footerStyles}>{children}</CommonModalFooterContainer>
    </CommonModalContainer>
  );
}
