export const titles = {
  blockAccount: { en: 'Block an account', hi: 'खाता ब्लॉक करें', ka: 'ಖಾತೆ ನಿರ್ಬಂಧಿಸಿ', ta: 'கணக்கை முடக்கு' },
  unblockAccount: { en: 'Unblock an account', hi: 'खाता अनब्लॉक करें', ka: 'ಖಾತೆ ನಿರ್ಬಂಧ ತೆಗೆಯಿರಿ', ta: 'கணக்கு முடக்கத்தை நீக்கு' },
  updatePan: { en: 'Update PAN', hi: 'पैन अपडेट करें', ka: 'ಪ್ಯಾನ್ ನವೀಕರಿಸಿ', ta: 'பான் புதுப்பி' },
  accountVariant: {
    en: 'Change the type of account',
    hi: 'खाते का प्रकार बदलें',
    ka: 'ಖಾತೆಯ ಪ್ರಕಾರ ಬದಲಾಯಿಸಿ',
    ta: 'கணக்கு வகையை மாற்று',
  },
  demandDraft: { en: 'Demand draft', hi: 'डिमांड ड्राफ़्ट', ka: 'ಡಿಮ್ಯಾಂಡ್ ಡ್ರಾಫ್ಟ್', ta: 'டிமாண்ட் டிராஃப்ட்' },
  interestCertificate: { en: 'Interest certificate', hi: 'ब्याज प्रमाणपत्र', ka: 'ಬಡ್ಡಿ ಪ್ರಮಾಣಪತ್ರ', ta: 'வட்டிச் சான்றிதழ்' },
  balanceCertificate: {
    en: 'Balance certificate',
    hi: 'शेष राशि प्रमाणपत्र',
    ka: 'ಬ್ಯಾಲೆನ್ಸ್ ಪ್ರಮಾಣಪತ್ರ',
    ta: 'இருப்புச் சான்றிதழ்',
  },
}
