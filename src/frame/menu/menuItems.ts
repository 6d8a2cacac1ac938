import { ModalTypes } from '../../core';

/** The captions, translated when shown. */
export const MenuItemsNames = {
  PlayerProfile: 'Profile',
  TeamProfile: 'Team',
  Friends: 'Friends',
  News: 'News',
  Chat: 'Chat',
} as const;

export type MenuItemName = (typeof MenuItemsNames)[keyof typeof MenuItemsNames];

/** What a press opens. */
export const MENU_MODALS = {
  Profile: ModalTypes.PlayerProfile,
  Team: ModalTypes.TeamProfile,
  Friends: ModalTypes.Friends,
  News: ModalTypes.News,
  Chat: ModalTypes.Chat,
} as const satisfies Record<MenuItemName, string>;
