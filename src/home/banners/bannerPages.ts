import {
  BannerTypes,
  BETTER_PACKS,
  hasFreePack,
  MATCH_REQUIRED_ACADEMY_LEVEL,
  type ModalEntry,
  ModalTypes,
  openModal,
  openShop,
  type PictureName,
  type ShopTab,
  starterPackOf,
  TransferWindowStatuses,
  type UserAccount,
} from '../../core';
import { ANNIVERSARY_SEASON, type Banner, OfferType, VALENTINES_SEASON_NUMBER } from '../../protocol';

export interface BannerPage {
  name: string;
  picture: PictureName;
  /** A special season has a picture of its own. */
  isSeasonal?: boolean;
  /** Translated. Pictures that include their text have none. */
  title?: string;
  /** The remaining seconds at `updatedAt`. */
  countdown?: { expiresIn: number; updatedAt: number };
  button: 'GET' | 'HOW TO' | 'SEARCH' | 'COLLECT';
  open: () => void;
}

/** The part of the account that the pages depend on, so that other changes do not render them again. */
export const bannerAccount = ({
  academyLevel,
  banners,
  userOffers,
  season,
  transferWindow,
  hasMvpPass,
}: UserAccount) => ({ academyLevel, banners, userOffers, season, transferWindow, hasMvpPass });

interface Given {
  account: ReturnType<typeof bannerAccount>;
  /** Home lists an academy: the player has not finished them all. */
  hasAcademies: boolean;
  today: Date;
}

const BIGGER_PACKS = { season: 33, firstDay: 4, lastDay: 8 };

const modal = (entry: ModalEntry) => () => void openModal(entry);
const shop = (tab: ShopTab) => () => openShop(tab);

type Kept = UserAccount['banners'][number];
const hasPacksLeft = ({ bundlePacks = [] }: Kept) => bundlePacks.some(({ purchased }) => !purchased);

/** Which offers and events are shown above the shortcuts, in this order. */
export const bannerPages = ({ account, hasAcademies, today }: Given): BannerPage[] => {
  const { academyLevel, banners, userOffers, season, transferWindow, hasMvpPass } = account;
  const isGrown = academyLevel >= MATCH_REQUIRED_ACADEMY_LEVEL;
  const find = (type: Banner['type'], currency?: Banner['currencyType']) =>
    banners.find((banner) => banner.type === type && (!currency || banner.currencyType === currency));
  const grown = (...of: Parameters<typeof find>) => (isGrown ? find(...of) : undefined);

  const conversion = grown(BannerTypes.CONVERSION_PACK);
  const hasFreeHalf = !!conversion && hasFreePack(conversion);
  const better = userOffers.find(({ offerType }) => BETTER_PACKS.includes(offerType));
  const starter = userOffers.find(({ offerType }) => offerType === OfferType.STARTER_PACK);
  const specialDouble = grown(BannerTypes.SPECIAL_DOUBLE_PACKS);
  const special = grown(BannerTypes.SPECIAL_PACKS);
  const gold = grown(BannerTypes.DOUBLE_PACKS, 'hardCurrency');
  const trainingsEvent = hasAcademies ? undefined : find(BannerTypes.TRAININGS_EVENT);
  const supercup = grown(BannerTypes.SUPERCUP_PACKS);
  const training = grown(BannerTypes.TRAINING_PACKS);
  const energy = grown(BannerTypes.EXTRA_ENERGY_PACKS, 'energy');
  const isTransferTime = isGrown && transferWindow.status === TransferWindowStatuses.OPEN;
  const day = today.getDate();
  const hasBiggerPacks =
    season.number === BIGGER_PACKS.season && day >= BIGGER_PACKS.firstDay && day <= BIGGER_PACKS.lastDay;

  const pages: (BannerPage | false | undefined)[] = [
    conversion &&
      (hasFreeHalf || !conversion.bundlePacks?.[0]?.purchased) && {
        name: 'conversion',
        picture: 'bg_banner_conversion_pack',
        countdown: hasFreeHalf ? undefined : conversion,
        button: hasFreeHalf ? 'COLLECT' : 'GET',
        open: modal({ type: ModalTypes.ConversionPackOffer }),
      },
    better && {
      name: 'better',
      picture: 'bg_banner_better_pack',
      title: better.offerType === OfferType.EXTRA_GOLD ? 'BONUS OFFER' : 'HUGE OFFER',
      countdown: better,
      button: 'GET',
      open: modal({ type: ModalTypes.BetterPack }),
    },
    starter && {
      name: 'starter',
      picture: starterPackOf(starter.level).banner,
      title: starterPackOf(starter.level).title,
      countdown: starter,
      button: 'GET',
      open: modal({ type: ModalTypes.StarterPacks }),
    },
    !!grown(BannerTypes.LUCKY_SEASON) && {
      name: 'luckySeason',
      picture: 'bg_banner_lucky_season',
      isSeasonal: true,
      title: 'LUCKY SEASON',
      button: 'HOW TO',
      open: modal({ type: ModalTypes.LuckySeasonSlider }),
    },
    specialDouble && {
      name: 'specialDouble',
      picture: 'bg_banner_spring_madness',
      countdown: specialDouble,
      button: 'GET',
      open: shop('GOLD'),
    },
    special && {
      name: 'special',
      picture: 'bg_banner_special_packs',
      title: 'BIGGER PACKS',
      countdown: special,
      button: 'GET',
      open: shop('GOLD'),
    },
    gold && {
      name: 'gold',
      picture: 'bg_banner_gold_offer',
      countdown: gold,
      button: 'GET',
      open: shop('GOLD'),
    },
    trainingsEvent && {
      name: 'trainingsEvent',
      picture:
        season.number === VALENTINES_SEASON_NUMBER ? 's45_bg_banner_trainings_event' : 'bg_banner_trainings_event',
      countdown: trainingsEvent,
      button: 'HOW TO',
      open: modal({ type: ModalTypes.TrainingsEvent }),
    },
    !hasMvpPass &&
      !!grown(BannerTypes.MVP_PASS) && {
        name: 'mvpPass',
        picture: 'bg_banner_mvp',
        isSeasonal: true,
        button: 'GET',
        open: modal({ type: ModalTypes.MvpPass }),
      },
    supercup &&
      hasPacksLeft(supercup) && {
        name: 'supercup',
        picture: 'bg_banner_better_supercup_packs',
        title: 'SUPERCUP OFFER',
        countdown: supercup,
        button: 'GET',
        open: shop('BUNDLE'),
      },
    training &&
      hasPacksLeft(training) && {
        name: 'training',
        picture: 'bg_banner_training_packs',
        title: 'TRAINING PACKS',
        countdown: training,
        button: 'GET',
        open: shop('BUNDLE'),
      },
    energy && {
      name: 'energy',
      picture:
        season.number === ANNIVERSARY_SEASON ? 'anniversary_season_bg_banner_energy_offer' : 'bg_banner_energy_offer',
      countdown: energy,
      button: 'GET',
      open: shop('ENERGY'),
    },
    isTransferTime && {
      name: 'transfers',
      picture: 'bg_banner_transfer',
      title: 'TRANSFER WINDOW IS OPEN',
      countdown: { expiresIn: transferWindow.endsIn, updatedAt: transferWindow.updatedAt },
      button: 'SEARCH',
      open: modal({ type: ModalTypes.Transfers }),
    },
    gold &&
      hasBiggerPacks && {
        name: 'biggerPacks',
        picture: 'bg_banner_bigger_packs',
        title: 'BIGGER PACKS',
        countdown: gold,
        button: 'GET',
        open: shop('GOLD'),
      },
  ];
  return pages.filter((page) => !!page);
};
