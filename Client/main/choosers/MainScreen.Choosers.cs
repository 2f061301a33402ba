/*
 * Hands out windows that are built at the first read of their property and then kept in its
 * backing field, which BuildOnce fills by reference. Reading a property is therefore enough to
 * build its window, even if it is never shown. The language changer is not built but looked up on
 * the screen at each read.
 */
namespace com.stonecrow.vyr.scenes.main;

// Windows that only scripts open; each is built when they first ask for it.
public sealed partial class MainScreen
{
    public GUIMainSettingsSelectLanguageWindow SettingsSelectLanguage => BuildOnce<GUIMainSettingsSelectLanguageWindow, Action<VyrLocale>>(ref field, "window_select_language");
    public GUIMainSelectChatLanguageWindow ChatSelectLanguage => BuildOnce<GUIMainSelectChatLanguageWindow, Action<LocaleLanguage>>(ref field, "window_select_chat_language");
    public GUIMainSettingsSelectCountryWindow SettingsSelectCountry => BuildOnce<GUIMainSettingsSelectCountryWindow, Action<Country>>(ref field, "window_select_country");
    public GUIMainGameRatingWindow GameRatingWindow => BuildOnce<GUIMainGameRatingWindow, string>(ref field, "window_rate_game");
    public GUIMainBindPhoneWindow BindPhoneWindow => BuildOnce<GUIMainBindPhoneWindow, GUIMainBindPhoneWindow>(ref field, "bind_phone");
    public GUIMainSettingsLanguageChanger LanguageChanger => GetComponent<GUIMainSettingsLanguageChanger>()!;

    private TWindow BuildOnce<TWindow, TData>(ref TWindow? window, string template)
        where TWindow : GUIPopupWindow<TData>
        where TData : class
    {
        // The field is set before Initiate runs, so reading the property during Initiate wouldn't
        // build a second window.
        if (window == null)
            (window = Build<TWindow>(template)).Initiate(WindowManager);
        return window;
    }
}
