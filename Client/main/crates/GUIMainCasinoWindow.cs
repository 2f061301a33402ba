namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The page of crates: the slots to open them from, the wheel, the list of chances, and the question before a special one. It keeps the
/// server's last prize until the player has taken it. It shows no balances: they would tell the prize before the wheel does.
/// </summary>
public sealed class GUIMainCasinoWindow : GUIMainAbstractWindow
{
    private const int HelpText = 41105, TitleText = 41031, FirstConfirmText = 1858, FirstBonusCrate = 31, PrizeText = 43020;

    [FromTemplate] private GUIMainCasinoContainersPart m_containersPart = null!;
    [FromTemplate] private GUIMainCasinoLotteryPart m_lotteryPart = null!;
    [FromTemplate] private GUIMainCasinoHelpPart m_helpPart = null!;

    private CrateNotificationMessage? m_data;

    public void OnHelpClick() => MainUI.Screen.CommonRuleWindow.ShowRule(TitleText, HelpText);

    public void OnBackClick()
    {
        AudioHelper.StopSounds();
        BackPage();
    }

    public void SetData(CrateNotificationMessage? crate) => m_data = crate;

    public void OpenContainers()
    {
        Show(m_containersPart);
        m_containersPart.Show();
    }

    public void OpenLottery(CrateNotificationMessage crate)
    {
        Show(m_lotteryPart);
        m_lotteryPart.Show(crate);
    }

    public void OpenLottery(int type, Goods? goods)
    {
        Show(m_lotteryPart);
        m_lotteryPart.Show(type, goods);
    }

    public void OpenHelp(int type, Goods? goods)
    {
        Show(m_helpPart);
        m_helpPart.Show(type, goods);
    }

    /// <summary>For crates that are given for a number of others.</summary>
    public void OpenSuperLotteryConfirm(int type) =>
        MainUI.Screen.DialogWindow.Show(Texts.Get(FirstConfirmText + type - FirstBonusCrate), GUIDialogWindowButtons.OkCancel, null, answer =>
        {
            if (answer.Result == GUIDialogWindowResult.Ok)
                OpenLottery(type, null);
        });

    /// <summary>The server has drawn a prize, now or before the player was here.</summary>
    public void HandleCrateNotification(CrateNotificationMessage crate)
    {
        if (!IsActive)
        {
            SetData(crate);
            WindowTab.Toggle.Value = true;
        }
        else if (m_lotteryPart.IsActive)
        {
            m_lotteryPart.HandleCrateNotification(crate);
        }
        else
        {
            OpenLottery(crate);
        }
    }

    /// <summary>Whoever leaves the turning wheel is told what he has won; until that is read, the server shows him nothing else.</summary>
    public void OnLeft()
    {
        if (m_data is not { } crate)
            return;
        SetData(null);
        MainUI.Screen.CustomRewardWindow.Show(new RewardNotificationMessage
        {
            HeaderStr = Texts.Get(PrizeText), String1 = crate.Goods?.Name ?? "", TopIcon = CasinoPart.GetPicture(crate.CrateType, crate.Goods),
            String2 = GUIPromoHelper.NameOf(crate.Item),
            Items = [new() { Icon = GUIPromoHelper.IconOf(crate.Item), Amount = GUIPromoHelper.CountOf(crate.Item) }],
        });
    }

    protected override void OnEnabled()
    {
        // The page is enabled once while it is made, before anybody sees it.
        if (WindowTab == null)
            return;
        if (m_data != null)
            OpenLottery(m_data);
        else
            OpenContainers();
    }

    private void Show(SceneComponent part)
    {
        foreach (var one in new SceneComponent[] { m_containersPart, m_lotteryPart, m_helpPart })
            one.SetActive(one == part);
    }
}

/// <summary>A part of the page of crates.</summary>
public abstract class CasinoPart : SceneComponent
{
    public bool IsActive => SceneObject.ActiveInHierarchy;

    protected static GUIMainCasinoWindow Page => MainUI.Screen.GUIDispatcher.CasinoWindow!;

    protected static LotteryConfiguration Lottery => ClientMainContext.LotteryConfiguration;

    /// <summary>In the order in which they stand on the wheel.</summary>
    protected static List<LotteryItem> GetLotteryItemsByType(int crate)
    {
        if (ClientMainContext.Crates.TryGetValue(crate, out var items))
            return [.. items.OrderBy(item => item.Order)];
        SCDebug.Error("Can't find crates for category " + crate);
        return [];
    }

    public static string GetPicture(int crate, Goods? goods) => goods?.Icon ?? "ico_box_special";
}
