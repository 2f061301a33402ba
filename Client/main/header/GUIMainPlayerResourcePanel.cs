/*
 * Keeps the displayed balances in step with the client's data and lays out the strip that holds
 * such indicators. While the resource panel is enabled, a range of events leads to UpdateAll,
 * which passes each balance to Show. Show compares it with the last value given to that label and
 * either writes it at once or lets it count up. Null arguments stand for the first fill, which is
 * never animated. WifiBatteryMoney works apart from this and only switches indicators on and off.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The player's balances. One that grows in sight counts up with a sound; any other change is there at once.</summary>
public sealed class GUIMainPlayerResourcePanel : SceneComponent
{
    private const int TopUpView = 1013;
    private const int NothingToExchangeText = 100213;

    // Each has its clips on the object above it.
    [FromTemplate] private GUIIncreasingValueLabel m_labelGolds = null!;
    [FromTemplate] private GUIIncreasingValueLabel m_labelCredits = null!;
    [FromTemplate] private GUIIncreasingValueLabel m_labelTicket = null!;
    /// <summary>
    /// Where the template has no such label, Show returns early and the balance is skipped.
    /// </summary>
    [FromTemplate(Optional = true)] private GUIIncreasingValueLabel? m_labelClanGold;
    [FromTemplate] private bool m_playerTicketAni = true;

    /// <summary>For a second panel, while the header's counts aloud below the page.</summary>
    [FromTemplate] private bool m_isSilent;

    /// <summary>
    /// The value last given to each label. It is emptied on disabling, so that the next enabling
    /// writes every balance anew.
    /// </summary>
    private readonly Dictionary<GUIIncreasingValueLabel, int> m_lastValues = [];

    /// <summary>
    /// All labels share this one sound. Play stops a running one first, so two balances that grow
    /// in one event are heard as one.
    /// </summary>
    private CountingSound AwardSound => field ??= new(this, AudioFile.MainGUI.ItemIntAward);

    // A crate's prize must not show before its wheel has stopped.
    private bool IsShowAnimation => IsActiveAndEnabled && !(ClientMainContext.Screen.GUIDispatcher.CasinoWindow.IsAlive(out var crates) && crates.IsActive);

    private static bool IsSpinning => ClientMainContext.Screen.WindowManager.ActiveWindow?.Window is DailySpinWindow { IsSpinning: true };

    public void UpdateGold(bool animate) => Show(m_labelGolds, ClientContext.Gold, animate);

    public void UpdateCredits(bool animate) => Show(m_labelCredits, ClientContext.ActiveProfile!.Credits, animate);

    public void UpdateTicket(bool animate) => Show(m_labelTicket, ClientContext.Ticket, animate && m_playerTicketAni);

    public void UpdateClanGold(bool animate) => Show(m_labelClanGold, ClientContext.ActiveProfile!.ClanGold, animate);

    public void OnClickAddPoint() => UIHelper.OpenLuaView(TopUpView);

    public void OnClickAddReplaceCoin()
    {
        MainUI.Say(NothingToExchangeText);
        MainTracking.Menu(CustomEvent.panel_money_charge_click, "");
    }

    protected override void OnEnabled()
    {
        if (ClientMainContext.IsWarm)
            return;
        UpdateAll(null);
        // The loop relies on the order of EventID: an id added between these two would be listened
        // to as well. OnDisabled must cover the same range.
        for (var id = EventID.UpdateGold; id <= EventID.UpdateClanGold; id++)
            EventManager.AddListener(id, UpdateAll);
    }

    protected override void OnDisabled()
    {
        for (var id = EventID.UpdateGold; id <= EventID.UpdateClanGold; id++)
            EventManager.SafeRemoveListener(id, UpdateAll);
        m_lastValues.Clear();
    }

    private void UpdateAll(Dictionary<string, object?>? args)
    {
        // Returning before Show leaves the last values as they were, so the next update after the
        // spin still sees the difference and can count it up.
        if (args != null && IsSpinning)
            return;
        UpdateGold(args != null);
        UpdateCredits(args != null);
        UpdateTicket(args != null);
        UpdateClanGold(args != null);
    }

    private void Show(GUIIncreasingValueLabel? label, int value, bool animate)
    {
        if (label == null)
            return;
        // A label not yet shown is written even when its balance is 0, which equals the default of
        // last.
        var wasShown = m_lastValues.TryGetValue(label, out var last);
        if (wasShown && value == last)
            return;
        m_lastValues[label] = value;
        // From 500 to 650 the label counts up; from 650 to 600 it is set at once, as it is when
        // the panel is hidden.
        if (!animate || value < last || !IsShowAnimation)
        {
            label.SetValue(value, true);
            return;
        }
        label.GetComponentInParent<ClipPlayer>()!.Play("anim_main_menu_money_add");
        label.Initialize(value, true);
        if (!m_isSilent)
            AwardSound.Play();
    }
}

/// <summary>The strip with balances, battery and network, of which each page shows what it needs.</summary>
public sealed class WifiBatteryMoney : SceneComponent
{
    [FromTemplate] private SceneObject gold = null!, point = null!, credits = null!, battery = null!, wifi = null!;
    [FromTemplate] private UIGrid moneyGrid = null!;

    public void SetGoldEnable(bool isShown) => ShowMoney(gold, isShown);

    public void SetPointEnable(bool isShown) => ShowMoney(point, isShown);

    public void SetCreditsEnable(bool isShown) => ShowMoney(credits, isShown);

    public void SetBatteryEnable(bool isShown) => battery.SetActive(isShown);

    public void SetWifiEnable(bool isShown) => wifi.SetActive(isShown);

    /// <summary>
    /// The switch comes before Reposition, so that the grid arranges what is shown now. Battery and
    /// network are switched without it.
    /// </summary>
    private void ShowMoney(SceneObject indicator, bool isShown)
    {
        indicator.SetActive(isShown);
        moneyGrid.Reposition();
    }
}
