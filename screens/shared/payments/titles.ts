/** The screens of payments, as the menus and their own pages call them. */
export const paymentTitles = {
  payments: {
    en: 'Payments and recharges',
    hi: 'भुगतान और रिचार्ज',
    ka: 'ಪಾವತಿಗಳು ಮತ್ತು ರೀಚಾರ್ಜ್',
    ta: 'பணம் செலுத்தலும் ரீசார்ஜும்',
  },
  payBills: { en: 'Pay my bills', hi: 'मेरे बिल चुकाएँ', ka: 'ನನ್ನ ಬಿಲ್‌ಗಳನ್ನು ಪಾವತಿಸಿ', ta: 'என் பில்களைச் செலுத்து' },
  instantBill: { en: 'Pay a bill once', hi: 'एक बार बिल चुकाएँ', ka: 'ಒಮ್ಮೆ ಬಿಲ್ ಪಾವತಿಸಿ', ta: 'ஒருமுறை பில் செலுத்து' },
  addBiller: { en: 'Register a biller', hi: 'बिलर पंजीकृत करें', ka: 'ಬಿಲ್ಲರ್ ನೋಂದಾಯಿಸಿ', ta: 'பில்லரைப் பதிவுசெய்' },
  mobileRecharge: { en: 'Mobile recharge', hi: 'मोबाइल रिचार्ज', ka: 'ಮೊಬೈಲ್ ರೀಚಾರ್ಜ್', ta: 'மொபைல் ரீசார்ஜ்' },
  dthRecharge: { en: 'DTH recharge', hi: 'डीटीएच रिचार्ज', ka: 'ಡಿಟಿಎಚ್ ರೀಚಾರ್ಜ್', ta: 'டிடிஎச் ரீசார்ஜ்' },
  dataCard: { en: 'Data-card recharge', hi: 'डेटा कार्ड रिचार्ज', ka: 'ಡೇಟಾ ಕಾರ್ಡ್ ರೀಚಾರ್ಜ್', ta: 'டேட்டா கார்டு ரீசார்ஜ்' },
  gstPayment: { en: 'Pay GST', hi: 'जीएसटी चुकाएँ', ka: 'ಜಿಎಸ್‌ಟಿ ಪಾವತಿಸಿ', ta: 'ஜிஎஸ்டி செலுத்து' },
  gstChallan: {
    en: 'Upload a GST challan',
    hi: 'जीएसटी चालान अपलोड करें',
    ka: 'ಜಿಎಸ್‌ಟಿ ಚಲನ್ ಅಪ್‌ಲೋಡ್ ಮಾಡಿ',
    ta: 'ஜிஎஸ்டி சலான் பதிவேற்று',
  },
  gstReport: { en: 'GST payments made', hi: 'किए गए जीएसटी भुगतान', ka: 'ಮಾಡಿದ ಜಿಎಸ್‌ಟಿ ಪಾವತಿಗಳು', ta: 'செலுத்திய ஜிஎஸ்டி' },
  myBills: { en: 'My bills', hi: 'मेरे बिल', ka: 'ನನ್ನ ಬಿಲ್‌ಗಳು', ta: 'என் பில்கள்' },
  billHistory: { en: 'Bill payment history', hi: 'बिल भुगतान का इतिहास', ka: 'ಬಿಲ್ ಪಾವತಿ ಇತಿಹಾಸ', ta: 'பில் செலுத்திய வரலாறு' },
  rechargeHistory: { en: 'Recharge history', hi: 'रिचार्ज का इतिहास', ka: 'ರೀಚಾರ್ಜ್ ಇತಿಹಾಸ', ta: 'ரீசார்ஜ் வரலாறு' },
}
