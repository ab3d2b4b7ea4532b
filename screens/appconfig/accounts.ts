import { feature } from '#page'

/** The account dashboard. */
export default feature({
  messages: {
    NO_CASA_ALERT: {
      type: 'E', en: 'A deposit is paid from a savings or current account. Please open one first.', hi: 'जमा का भुगतान बचत या चालू खाते से होता है। कृपया पहले एक खाता खोलें।',
      ka: 'ಠೇವಣಿಯನ್ನು ಉಳಿತಾಯ ಅಥವಾ ಚಾಲ್ತಿ ಖಾತೆಯಿಂದ ಪಾವತಿಸಲಾಗುತ್ತದೆ. ದಯವಿಟ್ಟು ಮೊದಲು ಒಂದು ಖಾತೆ ತೆರೆಯಿರಿ.', ta: 'வைப்பு சேமிப்பு அல்லது நடப்புக் கணக்கிலிருந்து செலுத்தப்படும். முதலில் ஒரு கணக்கைத் தொடங்கவும்.',
    },
    PLIMSY_INFO_ALERT: {
      type: 'I', en: 'Deposits of your account are opened on the page of that account.', hi: 'आपके खाते की जमा उसी खाते के पेज पर खोली जाती है।',
      ka: 'ನಿಮ್ಮ ಖಾತೆಯ ಠೇವಣಿಗಳನ್ನು ಆ ಖಾತೆಯ ಪುಟದಲ್ಲಿ ತೆರೆಯಲಾಗುತ್ತದೆ.', ta: 'உங்கள் கணக்கின் வைப்புகள் அந்தக் கணக்கின் பக்கத்தில் தொடங்கப்படும்.',
    },
  },
  literals: {
    LIT_ACCOUNTDASHBOARD: { en: 'Your accounts', hi: 'आपके खाते', ka: 'ನಿಮ್ಮ ಖಾತೆಗಳು', ta: 'உங்கள் கணக்குகள்' },
  },
})
