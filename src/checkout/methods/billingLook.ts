import { openChromeCustomTab } from '../../app/links';
import { giapLearnMoreUrl } from '../constants';

// The app store prescribes how its choice looks, down to colours and sizes.

export const billingLook = {
  title: 'font-roboto text-[18px] text-[#202124]',
  text: 'font-roboto text-[14px] leading-5 text-[#5F6368]',
  smallPrint: 'font-roboto text-[12px] leading-4 text-[#5F6368]',
  border: 'border border-[#DADCE0]',
};

export const learnMorePress = () => openChromeCustomTab(giapLearnMoreUrl, 'learn_more_giap_policy');
