import type { PictureName } from '../../core';

export interface Slide {
  title: string;
  image: PictureName;
  info: string;
}

export const SLIDES: readonly Slide[] = [
  {
    title: 'LUCKY SEASON',
    image: 'slider_lucky_season_1',
    info: 'This season, you can turn unlucky outcomes in your favor, or even pick the desired outcome yourself! It takes a bit of luck, but there are huge prizes on the table!',
  },
  {
    title: 'NEW CLOVER CARD',
    image: 'slider_lucky_season_2',
    info: 'This powerful new card acts as a Joker. It can replace any other card, turning unlucky outcomes into 3 of a kind match!',
  },
  {
    title: 'PICK YOUR OUTCOME',
    image: 'slider_lucky_season_3',
    info: 'Hit 3 Clovers and pick your most desired outcome instantly. Wether you need Shields, Energy, or just dominate your opponent with Possession, choice is yours!',
  },
  {
    title: 'HUGE PRIZES AWAIT',
    image: 'slider_lucky_season_4',
    info: 'And that’s not all! Collect Clovers and unlock countless instant rewards. Checkout also the Grand Prize as it can be yours! Good Luck!',
  },
];
