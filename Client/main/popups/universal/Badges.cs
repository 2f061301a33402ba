using System.Globalization;
using System.Text.Json;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A small picture on the home page that leads to an offer, with the time that is left. Without an offer it is hidden.</summary>
public abstract class GUIMainBadge : SceneComponent
{
    [FromTemplate] private UILabel m_expire = null!;
    [FromTemplate] private SceneObject m_content = null!, m_spriteBlink = null!;

    private const int SecondsOfMinute = 60;

    private static readonly RoutineWait minute = RoutineWait.Seconds(SecondsOfMinute);

    private bool m_isInLastMinute;

    protected override void OnEnabled()
    {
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

    protected void Show(DateTime? end, bool isLit)
    {
        m_content.SetActive(true);
        m_spriteBlink.SetActive(isLit);
        int seconds = end is { } time ? Math.Max(MainUI.SecondsUntil(time), 0) : int.MaxValue;
        m_isInLastMinute = seconds <= SecondsOfMinute;
        m_expire.Text = end == null ? "" : GUIUtils.FormatLocalizedTime1Component(seconds);
        Reposition();
    }

    protected void Hide()
    {
        m_isInLastMinute = false;
        m_content.SetActive(false);
        Reposition();
    }

    /// <summary>Shows the first of the pictures that can be had, and tells whether there was one.</summary>
    protected void LoadImage(List<string>? addresses, Action onReceive, Action? onFailed)
    {
        if (addresses is not [_, ..])
        {
            onFailed?.Invoke();
            return;
        }
        var waiting = MainUI.Screen.WaitingWindow;
        var handle = waiting.Show(null, GUIWaitingWindowOptions.Unostentatious, GUIManagedWindowDepth.Normal, 0);
        var loader = new WWWTexture2DLoader(addresses, ResourceCategory.Promo, 1, MainUI.Screen, picture =>
        {
            waiting.Close(handle);
            MainUI.Screen.PictureWindow.Show(picture, onReceive);
        }, () =>
        {
            waiting.Close(handle);
            onFailed?.Invoke();
        });
        MainUI.Screen.StartRoutine(loader.LoadCoroutine());
    }

    private void Reposition()
    {
        if (Transform.Parent!.SceneObject.GetComponent<UILayout>().IsAlive(out var layout))
            layout.Reposition();
    }

    private IEnumerator UpdateContentTimer()
    {
        while (true)
        {
            UpdateContent();
            yield return m_isInLastMinute ? Yielders.ForSeconds1 : minute;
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
        if (Info is { } info && now < info.DtFinish)
            Show(now < info.DtStart ? info.DtStart : info.DtFinish, isLit: now >= info.DtStart);
        else
            Hide();
    }

    protected override void OnClick() => LoadImage(Info?.Icons, () => { }, null);
}

/// <summary>The sale that the store advertises. A new one shows its picture by itself, once.</summary>
public sealed class GUIMainPromoTab : GUIMainBadge
{
    private static SaleUserConfiguration Sales => ClientMainContext.SaleConfiguration;

    private static ClientConfigurationPrefKeys Keys => ClientConfiguration.Instance.PrefKeys;

    private static bool IsNew => Preferences.GetInt(Keys.LastSaleId, 0) != Sales.Sale.Data.Id;

    private static bool IsLit => IsNew
        || (DateTime.TryParse(Preferences.GetString(Keys.LastSaleLook, ""), CultureInfo.InvariantCulture, out var look)
            && (Utils.ServerDateTimeNow - look).TotalHours > Sales.Sale.Cooldown && Sales.Sale.Cooldown > 0);

    protected override void UpdateContent()
    {
        if (Sales.Sale == null || Utils.ServerDateTimeNow >= Sales.Sale.DtFinish)
        {
            Hide();
            return;
        }
        if (IsNew && Sales.Promo is [_, ..])
            ShowPromoWindow(onFailed: null);
        Show(Sales.Sale.DtFinish, IsLit);
    }

    protected override void OnClick() => ShowPromoWindow(GoToShop);

    private static void GoToShop()
    {
        if (Sales.Sale?.Data.Sale is not { } sale)
            return;
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.PromoToShop, new() { { CEParamNameI.SaleId, sale.Id } });
        GUIMainWindowHelper.SelectMainMenu(sale.Location);
    }

    private void ShowPromoWindow(Action? onFailed)
    {
        Preferences.SetInt(Keys.LastSaleId, Sales.Sale.Data.Id);
        Preferences.SetString(Keys.LastSaleLook, Utils.ServerDateTimeNow.ToString(CultureInfo.InvariantCulture));
        Preferences.Save();
        LoadImage(Sales.Promo, GoToShop, onFailed);
    }
}

/// <summary>The offers that the server composes itself. Each lights up again eight hours after it was looked at.</summary>
public sealed class GUIMainUniversalTab : GUIMainBadge
{
    private const double HoursOfRest = 8;

    [FromTemplate] private int m_place;
    [FromTemplate] private UISprite m_spriteIcon = null!;

    private static string StatusKey => ClientConfigurationPrefKeys.GetFractionKey(ClientConfiguration.Instance.PrefKeys.UniversalTabsView);

    private UniversalTab? Tab => ClientMainContext.SaleConfiguration.Tabs?.Where(tab => tab.NoDate || tab.Dt > Utils.ServerDateTimeNow).ElementAtOrDefault(m_place);

    protected override void UpdateContent()
    {
        if (Tab is not { } tab)
        {
            Hide();
            return;
        }
        m_spriteIcon.SpriteName = tab.Icon;
        var lastLook = LoadTabsViewConfiguration().GetValueOrDefault(tab.tId);
        Show(tab.NoDate ? null : tab.Dt, tab.ShowEffect && (Utils.ServerDateTimeNow - lastLook).TotalHours > HoursOfRest);
    }

    protected override void OnClick()
    {
        if (Tab is not { } tab)
            return;
        SaveLook(tab.tId);
        MainUI.Screen.UniversalWindow.Run(tab.Action, isWaiting: false);
        UpdateContent();
    }

    private static Dictionary<int, DateTime> LoadTabsViewConfiguration()
    {
        string text = Preferences.GetString(StatusKey, "");
        return text == "" ? [] : JsonSerializer.Deserialize<Dictionary<int, DateTime>>(text)!;
    }

    /// <summary>Forgets the tabs that are gone.</summary>
    private static void SaveLook(int tabId)
    {
        var looks = LoadTabsViewConfiguration();
        looks[tabId] = Utils.ServerDateTimeNow;
        Preferences.SetString(StatusKey, JsonSerializer.Serialize(
            looks.Where(look => ClientMainContext.SaleConfiguration.Tabs.Exists(tab => tab.tId == look.Key)).ToDictionary()));
        Preferences.Save();
    }
}

/// <summary>The picture of an event or a sale.</summary>
public sealed class GUIMainPictureWindow : GUIMainPopup<GUIMainPictureWindow.Content>
{
    [FromTemplate] private UITexture m_picture = null!;

    public void Show(Texture2D picture, Action onReceive) => Push(new Content(picture, onReceive));

    public void Close() => CloseActive();

    public void Receive() => CloseActive().OnReceive();

    protected override void Fill(Content content)
    {
        m_picture.MainTexture = content.Picture;
        if (m_activeWindowHandle!.ActivationCount == 1)
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntSale);
    }

    public sealed record Content(Texture2D Picture, Action OnReceive);
}
