/*
 * Reports the introduction's screens and presses under one name for each slide, counted from 1,
 * such as `app_ptv_onboarding_1`.
 */
import { genericClick, genericScreenName } from '@/core/analytics/events';

const nameOf = (slide: number) => `app_ptv_onboarding_${slide}`;
const tagClick = (slide: number, button: string) =>
  genericClick(nameOf(slide), button, nameOf(slide), 'clicou');

export const tagOnboardingScreen = (slide: number) => genericScreenName(nameOf(slide));
export const tagSkipButton = (slide: number) => tagClick(slide, 'btn_pular');
/**
 * Fixed at 3 because the enter button appears only on the last of three slides.
 */
export const tagEnterButton = () => tagClick(3, 'btn_entrar');
