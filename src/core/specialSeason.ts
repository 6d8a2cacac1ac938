import { MAX_SHIELDS } from './constants';
import { useAppSelector } from './hooks';
import { IMAGES } from './images';
import type { PictureName } from './pictures';

export const SPECIAL_SEASON_IMAGES: Partial<Record<PictureName, PictureName>> = {
  [IMAGES.MVP_HEADER_BG]: 'special_season_bg_mvp_header',
  [IMAGES.HOME_MVP_BG]: 'special_season_bg_home_mvp',
  [IMAGES.HOME_MVP_BG_SMALL]: 'special_season_bg_home_mvp_small',
  [IMAGES.MVP_BANNER_BG]: 'special_season_bg_banner_mvp',
  [IMAGES.MVP_PASS_MODAL_BG]: 'special_season_bg_mvp_pass',
  [IMAGES.HOMESCREEN_BG]: 'special_season_bg_home_screen',
  [IMAGES.GIFTS_SCREEN_BG]: 'special_season_bg_gifts_screen',
  [IMAGES.SHOOTING_SCREEN_BG]: 'special_season_bg_shooting_screen',
  [IMAGES.COURT_HOME]: 'special_season_court_home',
  [IMAGES.COURT_AWAY]: 'special_season_court_away',
  [IMAGES.MISSIONS_BG]: 'special_season_bg_missions',
  [IMAGES.ENERGY_OFFER_BANNER_BG]: 'special_season_bg_banner_energy_offer',
  [IMAGES.TRAINING_COURT_5_BG]: 'special_season_court_home',
  [IMAGES.TRAINING_COURT_5_PREVIEW_BG]: 'special_season_training_court_5_preview',
  [IMAGES.WELCOME_TEAM_LOGO_BG]: 'special_season_bg_welcome_team_logo',
  [IMAGES.HOME_MISSIONS_BG]: 'special_season_bg_home_missions',
};

/** These change only for a player who may hold the extra shield. */
const SHIELD_IMAGES: Partial<Record<PictureName, PictureName>> = {
  [IMAGES.SHIELDS_PLACEHOLDER_BG]: 'special_season_bg_shields_placeholder',
};

/** The picture to draw for another, which a special season may replace. */
export const useSpecialSeasonImage = (name: PictureName): PictureName =>
  useAppSelector(({ userAccount: { hasSpecialSeason, shieldsData } }) => {
    if (!hasSpecialSeason) return name;
    const shield = SHIELD_IMAGES[name];
    if (shield) return shieldsData.maxShields > MAX_SHIELDS ? shield : name;
    return SPECIAL_SEASON_IMAGES[name] ?? name;
  });
