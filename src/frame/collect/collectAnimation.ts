import { getScale, type Layout, type PictureName } from '../../core';
import { imageLayer, keys, type LayerDraft, type LottieDocument, lottieDocument, type Vector } from '../../ui';
