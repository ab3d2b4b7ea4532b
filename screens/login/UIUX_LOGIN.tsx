import { page } from '#page'

const text = {
  title: { en: 'Sign in', hi: 'साइन इन करें', ka: 'ಸೈನ್ ಇನ್ ಮಾಡಿ', ta: 'உள்நுழைக' },
  user: { en: 'User ID', hi: 'यूज़र आईडी', ka: 'ಬಳಕೆದಾರ ಐಡಿ', ta: 'பயனர் ஐடி' },
  password: { en: 'Password', hi: 'पासवर्ड', ka: 'ಪಾಸ್‌ವರ್ಡ್', ta: 'கடவுச்சொல்' },
}

export default page({
  screen: 'UIUX_LOGIN',
  title: text.title,
  layouts: ['IB', 'MB'],
  view: () => (
    <>
      <header id="header" class="header" />
      <main id="page-body" class="page-body">
        <div id="body_wrapper_div" class="welcome">
          <div id="loginrow_main_div" class="card">
            <h1>{text.title}</h1>
            <div class="field">
              <label for="username" id="username_lbl">{text.user}</label>
              <input type="text" id="username" autocomplete="username" />
            </div>
            <div class="field">
              <label for="password" id="password_lbl">{text.password}</label>
              <input type="password" id="password" autocomplete="current-password" />
            </div>
            <button type="button" id="login" class="button">{text.title}</button>
          </div>
        </div>
      </main>
    </>
  ),
})
