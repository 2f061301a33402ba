/*
 * Keeps the small offers of the home page in step with the time and the store. While a badge is
 * enabled, the store's change event and a timer both lead to the subclass's UpdateContent, which
 * chooses between Show and Hide and sets the effect. Show and Hide also set the flag from which
 * the timer takes its next pause. The event badge and the sale badge read their data from
 * ClientMainContext at each update and hold no copy of it.
 */
using System.Globalization;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A small picture on the home page that leads to an offer, with the time that is left. Without an offer it is hidden.</summary>
public abstract class GUIMainBadge : SceneComponent
{
    private const int SecondsOfMinute = 60;

    protected static readonly RoutineWait Minute = RoutineWait.Seconds(SecondsOfMinute);

    [FromTemplate] private UILabel m_expire = null!;
    [FromTemplate] private SceneObject m_content = null!, m_spriteBlink = null!;

    private bool m_isInLastMinute;

    protected override void OnEnabled()
    {
        // OnDisabled repeats this test, so that the handler is removed under the condition under
        // which it was added; change the two together.
        if (ClientMainContext.IsWarm)
            return;
        MainUI.Screen.Store.Changed += UpdateContent;
        StartRoutine(UpdateContentTimer());
    }

    protected override void OnDisabled()
    {
        if (!ClientMainContext.IsWarm)
            MainUI.Screen.Store.Changed -= UpdateContent;
    }

    /// <summary>Once a minute, in the last one every second, and whenever something has changed.</summary>
    protected abstract void UpdateContent();

    protected abstract void OnClick();

    protected void SetEffect(bool isLit) => m_spriteBlink.SetActive(isLit);

    protected void Show(DateTime? end)
    {
        m_content.SetActive(true);
        // Without an end the seconds are int.MaxValue, which keeps the badge out of its last
        // minute; a time already past counts as 0. With 45 seconds left the flag is set and the
        // next update follows in a second, with 61 it follows in a minute.
        int seconds = end is { } time ? Math.Max(MainUI.SecondsUntil(time), 0) : int.MaxValue;
        m_isInLastMinute = seconds <= SecondsOfMinute;
        m_expire.Text = end == null ? "" : GUIUtils.FormatLocalizedTime1Component(seconds);
        Reposition();
    }

    protected void Hide()
    {
        // Puts the timer of a hidden badge back to one update a minute.
        m_isInLastMinute = false;
        m_content.SetActive(false);
        Reposition();
    }

    private void Reposition()
    {
        // There must be a parent, but it needn't have a layout.
        if (Transform.Parent!.SceneObject.GetComponent<UILayout>().IsAlive(out var layout))
            layout.Reposition();
    }

    private IEnumerator UpdateContentTimer()
    {
        while (true)
        {
            // Comes before the pause, which is chosen by the flag as this update has left it.
            UpdateContent();
            yield return m_isInLastMinute ? Yielders.ForSeconds1 : Minute;
        }
    }
}

/// <summary>An event of the operator: it counts down to its beginning, then to its end.</summary>
public sealed class GUIMainEventsTab : GUIMainBadge
{
    private static ActionEventInfo? Info => ClientMainContext.EventUserConfiguration?.Info;

    protected override void UpdateContent()
    {
        var now = Utils.ServerDateTimeNow;
        if (Info is not { } info || now >= info.DtFinish)
        {
            Hide();
            return;
        }
        // An event from 10:00 to 12:00 shows one hour at 9:00, unlit, and half an hour at 11:30,
        // lit.
        Show(now < info.DtStart ? info.DtStart : info.DtFinish);
        SetEffect(now >= info.DtStart);
    }

    protected override void OnClick()
    {
        // The letter comes when the event names no pictures or none can be loaded. Both callbacks
        // keep the event that was clicked, even if the configuration changes during the loading.
        if (Info is { } info)
            ServerPictures.LoadWithRing(
                info.Icons, ResourceCategory.Texture, picture => MainUI.Screen.PictureWindow.Show(new(picture, info.DtFinish)), () => ShowLetter(info.Id));
    }

    /// <summary>An event without a picture still has words.</summary>
    private static void ShowLetter(int id)
    {
        if (ClientContext.NewMailManager.GetMail(id, isOstrel: false) is { } letter)
            MainUI.Screen.MailInfoPanel.Show(letter);
    }
}

/// <summary>The sale that the store advertises. A new one shows its picture by itself, once.</summary>
public sealed class GUIMainPromoTab : GUIMainBadge
{
    private static SaleUserConfiguration Sales => ClientMainContext.SaleConfiguration;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    /// <summary>
    /// Compares with the id that ShowPromoWindow stored last, or with 0 if there is none. There
    /// must be a sale, so UpdateContent checks for that first.
    /// </summary>
    private static bool IsNew => Preferences.GetInt(Keys.LastSaleId, 0) != Sales.Sale.Data.Id;

    /// <summary>
    /// Lit while the sale is new, and again when more than Cooldown hours have passed since the
    /// last look: with a Cooldown of 5, a look at 9:00 lights it after 14:00. For a sale already
    /// seen, a Cooldown of 0 or a stored time that can't be parsed leaves it dark.
    /// </summary>
    private static bool IsLit => IsNew
        || (DateTime.TryParse(Preferences.GetString(Keys.LastSaleLook, ""), CultureInfo.InvariantCulture, out var look)
            && (Utils.ServerDateTimeNow - look).TotalHours > Sales.Sale.Cooldown && Sales.Sale.Cooldown > 0);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (!ClientMainContext.IsWarm)
            StartRoutine(CheckForUpdates());
    }

    protected override void UpdateContent()
    {
        if (Sales.Sale == null || Utils.ServerDateTimeNow >= Sales.Sale.DtFinish)
        {
            Hide();
            return;
        }
        // ShowPromoWindow stores the id before the picture is loaded, so the next update doesn't
        // open the window again. If that picture fails nothing else opens, whereas a failure after
        // a click leads to the shop.
        if (IsNew && Sales.Promo is [_, ..])
            ShowPromoWindow(onFailed: null);
        Show(Sales.Sale.DtFinish);
        SetEffect(IsLit);
    }

    protected override void OnClick() => ShowPromoWindow(GoToShop);

    /// <summary>The server says when the sales change, and is asked for the new ones then.</summary>
    private static IEnumerator CheckForUpdates()
    {
        while (true)
        {
            // The request is repeated every minute for as long as NextUpdate lies in the past.
            if (Utils.ServerDateTimeNow >= Sales.NextUpdate)
                MainUI.Send(new SaleUpdateRequest());
            yield return Minute;
        }
    }

    private static void GoToShop()
    {
        if (Sales.Sale?.Data.Sale is not { } sale)
            return;
        SendEventPromoToShop(sale);
        GUIMainWindowHelper.SelectMainMenu(sale.Location);
    }

    private static void SendEventPromoToShop(Sale sale) =>
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.PromoToShop, new() { { CEParamNameI.SaleId, sale.Id } });

    private void ShowPromoWindow(Action? onFailed)
    {
        // Kept for the callback, so that the picture gets the end and the sound of the sale it was
        // loaded for.
        var sale = Sales.Sale;
        Preferences.SetInt(Keys.LastSaleId, sale.Data.Id);
        // IsLit parses this in the invariant culture too, so the stored time stays readable when
        // the device's language changes.
        Preferences.SetString(Keys.LastSaleLook, Utils.ServerDateTimeNow.ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
        ServerPictures.LoadWithRing(Sales.Promo, ResourceCategory.Promo,
            picture => MainUI.Screen.PictureWindow.Show(new(picture, sale.DtFinish, sale.Data.Sale.Sound, GoToShop)), onFailed);
    }
}
