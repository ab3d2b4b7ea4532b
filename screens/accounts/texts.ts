/** Captions of the account dashboard. */
export const texts = {
  title: { en: 'Your accounts', hi: 'आपके खाते', ka: 'ನಿಮ್ಮ ಖಾತೆಗಳು', ta: 'உங்கள் கணக்குகள்' },

  savings: { en: 'Savings', hi: 'बचत', ka: 'ಉಳಿತಾಯ', ta: 'சேமிப்பு' },
  current: { en: 'Current', hi: 'चालू', ka: 'ಚಾಲ್ತಿ', ta: 'நடப்பு' },
  deposits: { en: 'Deposits', hi: 'जमा', ka: 'ಠೇವಣಿಗಳು', ta: 'வைப்புகள்' },
  loans: { en: 'Loans', hi: 'ऋण', ka: 'ಸಾಲ', ta: 'கடன்' },

  searchDeposit: { en: 'Find a deposit', hi: 'जमा खाता खोजें', ka: 'ಠೇವಣಿ ಹುಡುಕಿ', ta: 'வைப்பைத் தேடு' },
  searchLoan: { en: 'Find a loan', hi: 'ऋण खोजें', ka: 'ಸಾಲ ಹುಡುಕಿ', ta: 'கடனைத் தேடு' },
  byNumber: { en: 'Account number', hi: 'खाता संख्या', ka: 'ಖಾತೆ ಸಂಖ್ಯೆ', ta: 'கணக்கு எண்' },

  available: { en: 'Available balance', hi: 'उपलब्ध शेष', ka: 'ಲಭ್ಯ ಬ್ಯಾಲೆನ್ಸ್', ta: 'கிடைக்கும் இருப்பு' },
  recent: { en: 'Recent transactions', hi: 'हाल के लेन-देन', ka: 'ಇತ್ತೀಚಿನ ವಹಿವಾಟುಗಳು', ta: 'சமீபத்திய பரிவர்த்தனைகள்' },
  charges: { en: 'Charges', hi: 'शुल्क', ka: 'ಶುಲ್ಕಗಳು', ta: 'கட்டணங்கள்' },
  details: { en: 'Details', hi: 'विवरण', ka: 'ವಿವರಗಳು', ta: 'விவரங்கள்' },
  more: { en: 'Show more', hi: 'और दिखाएँ', ka: 'ಇನ್ನಷ್ಟು ತೋರಿಸಿ', ta: 'மேலும் காட்டு' },
  less: { en: 'Show less', hi: 'कम दिखाएँ', ka: 'ಕಡಿಮೆ ತೋರಿಸಿ', ta: 'குறைவாகக் காட்டு' },

  total: { en: 'Total in deposits', hi: 'जमा खातों का कुल योग', ka: 'ಠೇವಣಿಗಳ ಒಟ್ಟು ಮೊತ್ತ', ta: 'வைப்புகளின் மொத்தம்' },
  noDeposits: {
    en: 'You have no deposits.',
    hi: 'अभी आपका कोई जमा खाता नहीं है।',
    ka: 'ನಿಮ್ಮಲ್ಲಿ ಈಗ ಠೇವಣಿ ಇಲ್ಲ.',
    ta: 'உங்களுக்கு இப்போது வைப்பு இல்லை.',
  },
  amount: { en: 'Deposit amount', hi: 'जमा राशि', ka: 'ಠೇವಣಿ ಮೊತ್ತ', ta: 'வைப்புத் தொகை' },
  depositAccount: { en: 'Deposit account', hi: 'जमा खाता', ka: 'ಠೇವಣಿ ಖಾತೆ', ta: 'வைப்புக் கணக்கு' },
  depositNumber: { en: 'Deposit number', hi: 'जमा खाता संख्या', ka: 'ಠೇವಣಿ ಸಂಖ್ಯೆ', ta: 'வைப்பு எண்' },
  opened: { en: 'Opened on', hi: 'प्रारंभ तिथि', ka: 'ಆರಂಭ ದಿನಾಂಕ', ta: 'தொடங்கிய நாள்' },
  matures: { en: 'Matures on', hi: 'परिपक्वता तिथि', ka: 'ಮುಕ್ತಾಯ ದಿನಾಂಕ', ta: 'முதிர்வுத் தேதி' },
  daysLeft: { en: 'Days left', hi: 'शेष दिन', ka: 'ಉಳಿದ ದಿನಗಳು', ta: 'மீதமுள்ள நாட்கள்' },
  days: { en: 'Tenure in days', hi: 'अवधि, दिनों में', ka: 'ಅವಧಿ, ದಿನಗಳಲ್ಲಿ', ta: 'காலம், நாட்களில்' },
  redeem: { en: 'Redeem', hi: 'भुनाएँ', ka: 'ಹಿಂಪಡೆಯಿರಿ', ta: 'திரும்பப் பெறு' },
  advice: { en: 'Download advice', hi: 'जमा रसीद डाउनलोड करें', ka: 'ಠೇವಣಿ ರಸೀದಿ ಡೌನ್‌ಲೋಡ್ ಮಾಡಿ', ta: 'வைப்பு ரசீதைப் பதிவிறக்கு' },

  outstanding: { en: 'Outstanding', hi: 'बकाया ऋण', ka: 'ಬಾಕಿ ಸಾಲ', ta: 'நிலுவை' },
  loan: { en: 'Your loan', hi: 'आपका ऋण', ka: 'ನಿಮ್ಮ ಸಾಲ', ta: 'உங்கள் கடன்' },
  deposit: { en: 'Your deposit', hi: 'आपका जमा खाता', ka: 'ನಿಮ್ಮ ಠೇವಣಿ', ta: 'உங்கள் வைப்பு' },
  kind: { en: 'Type', hi: 'प्रकार', ka: 'ಪ್ರಕಾರ', ta: 'வகை' },
  branch: { en: 'Branch', hi: 'शाखा', ka: 'ಶಾಖೆ', ta: 'கிளை' },
  borrower: { en: 'Borrower', hi: 'उधारकर्ता', ka: 'ಸಾಲಗಾರರು', ta: 'கடன் பெற்றவர்' },
  mobile: { en: 'Mobile number', hi: 'मोबाइल नंबर', ka: 'ಮೊಬೈಲ್ ಸಂಖ್ಯೆ', ta: 'மொபைல் எண்' },
  coBorrowers: { en: 'Co-borrowers', hi: 'सह-उधारकर्ता', ka: 'ಸಹ-ಸಾಲಗಾರರು', ta: 'இணைக் கடன் பெற்றவர்கள்' },
  nominee: { en: 'Nominee', hi: 'नॉमिनी', ka: 'ನಾಮಿನಿ', ta: 'நாமினி' },
  relation: { en: 'Relation to you', hi: 'आपसे संबंध', ka: 'ನಿಮ್ಮೊಂದಿಗಿನ ಸಂಬಂಧ', ta: 'உங்களுடனான உறவு' },

  fixedSummary: { en: 'Fixed deposits', hi: 'सावधि जमा', ka: 'ನಿಶ್ಚಿತ ಠೇವಣಿಗಳು', ta: 'நிலையான வைப்புகள்' },
  recurringSummary: { en: 'Recurring deposits', hi: 'आवर्ती जमा', ka: 'ಆವರ್ತಿತ ಠೇವಣಿಗಳು', ta: 'தொடர் வைப்புகள்' },
  taxDeducted: { en: 'Tax deducted', hi: 'काटा गया कर', ka: 'ಕಡಿತಗೊಂಡ ತೆರಿಗೆ', ta: 'பிடித்தம் செய்த வரி' },
  loanInfo: { en: 'Loan information', hi: 'ऋण की जानकारी', ka: 'ಸಾಲದ ಮಾಹಿತಿ', ta: 'கடன் விவரம்' },
  payLoan: { en: 'Pay what is due', hi: 'देय राशि चुकाएँ', ka: 'ಬಾಕಿ ಪಾವತಿಸಿ', ta: 'நிலுவையைச் செலுத்து' },
} as const
