/** Height by width of the card documents. */
const animationAspectRatio = 460 / 1080;
/** The cards stand a little below the middle of their view. */
const SINK = 0.038;

/** The layout of the card view, for effects that must cover its cards exactly. */
export const CardsLayoutClass = {
  animationAspectRatio,
  width: 0,
  height: 0,

  setWidth(width: number) {
    this.width = width;
  },
  setHeight(height: number) {
    this.height = height;
  },
  /** The width that the scaled cards really take. */
  getResizedWidth() {
    const ratio = this.height / this.width;
    return ratio < animationAspectRatio ? (this.width * ratio) / animationAspectRatio : this.width;
  },
  getCardsOffset() {
    return Math.abs(this.height - this.width * animationAspectRatio) / 2 + SINK * this.height;
  },
};
