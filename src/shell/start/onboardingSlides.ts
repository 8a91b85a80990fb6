import { texts } from '@/ui/texts/texts';

/** `frames`: the part of the animation that leads on from the slide. */
export const slides = [
  {
    title: texts.getOnBoardingTitleSlide1Text(),
    description: texts.getOnBoardingDescSlide1Text(),
    screen: 'zelto_fibra_muda_tudo',
    frames: [25, 63],
  },
  {
    title: texts.getOnBoardingTitleSlide2Text(),
    description: texts.getOnBoardingDescSlide2Text(),
    screen: 'precisou_resolva_pelo_app_portavo',
    frames: [64, 83],
  },
  {
    title: texts.getOnBoardingTitleSlide3Text(),
    description: texts.getOnBoardingDescSlide3Text(),
    screen: 'tem_mais_pra_ficar_conectado',
    frames: [84, 127],
  },
] as const;
