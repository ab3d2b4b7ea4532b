/**
 * Wordings in four languages for asking customers how they prove their identity, video call
 * included.
 */
export const texts = {
  route: {
    en: 'How do you prove it is you?',
    hi: 'आप अपनी पहचान कैसे देंगे?',
    ka: 'ನಿಮ್ಮ ಗುರುತನ್ನು ಹೇಗೆ ಸಾಬೀತುಪಡಿಸುತ್ತೀರಿ?',
    ta: 'உங்களை எப்படி உறுதிப்படுத்துவீர்கள்?',
  },
  byCall: { en: 'Video call', hi: 'वीडियो कॉल', ka: 'ವೀಡಿಯೊ ಕರೆ', ta: 'வீடியோ அழைப்பு' },
}
