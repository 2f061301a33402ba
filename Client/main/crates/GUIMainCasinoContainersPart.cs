namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A slot for each crate, and what others have won lately.</summary>
public sealed class GUIMainCasinoContainersPart : CasinoPart
{
    private static readonly RoutineWait pause = RoutineWait.Seconds(4), longPause = RoutineWait.Seconds(10);

    [FromTemplate] private SceneObject m_slot = null!;
    [FromTemplate] private GUIMainCasinoAnotherWinner m_anotherWinner = null!;

    private readonly MessageListeners m_listeners = new();
    private CellList<GUIMainCasinoContainersItem> m_items = null!;
    private List<CrateWin>? m_wins;

    public void Show()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemMsgLotInvite);
        m_items.Fill(
            ClientMainContext.Goods.GetValueOrDefault((int)StoreCategories.Containers, []).Where(goods => goods.Invisible == 0),
            (slot, goods) => slot.Initiate(goods));
        m_anotherWinner.Clear();
        StopAllRoutines();
        StartRoutine(ContainersUpdate());
        StartRoutine(AnotherWinners());
    }

    protected override void OnCreated()
    {
        m_items = new(m_slot);
        m_listeners.Add<CrateWinsAnswer>(answer => m_wins = answer.CrateWins);
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    private IEnumerator ContainersUpdate()
    {
        while (true)
        {
            foreach (var slot in m_items.Shown)
                slot.UpdateContent();
            yield return Yielders.ForSeconds1;
        }
    }

    /// <summary>One after the other; then it asks for newer ones.</summary>
    private IEnumerator AnotherWinners()
    {
        while (!MainUI.Map.MatchedToBattle)
        {
            m_wins = null;
            MainUI.Send(new CrateWinsRequest());
            yield return pause;
            while (m_wins == null)
                yield return pause;
            foreach (var win in m_wins)
            {
                m_anotherWinner.Show(win);
                yield return pause;
            }
            yield return longPause;
        }
    }
}

/// <summary>One crate: opened with a permit from the backpack or, the first, for nothing from time to time.</summary>
public sealed class GUIMainCasinoContainersItem : SceneComponent
{
    private const int OpenText = 47121, FreeText = 47122, HaveText = 47082;

    private static readonly Dictionary<int, int> permits = new()
    {
        [Goods.ID_CRATE_BLUE] = BagConfig.NormalSupply, [Goods.ID_CRATE_RED] = BagConfig.AdvanceSupply, [Goods.ID_CRATE_GOLD] = BagConfig.TopSupply,
    };

    [FromTemplate] private UISprite m_icon = null!, m_iconSupply = null!;
    [FromTemplate] private UILabel m_boxType = null!, m_supplyCount = null!, m_timerLabel = null!;
    [FromTemplate] private GUIMainActionButton m_buttonBuy = null!;

    private Goods m_goods = null!;

    private int Permit => permits.GetValueOrDefault(m_goods.Id);

    private bool IsOpen => Permit == 0
        ? ClientMainContext.LotteryConfiguration.LotteryDate <= Utils.ServerDateTimeNow
        : BackpackUtil.GetSumNumByMetaId(Permit) > 0;

    public void Initiate(Goods goods)
    {
        m_goods = goods;
        (m_icon.SpriteName, m_boxType.Text) = (goods.Icon, Texts.Expand(goods.Name));
        m_iconSupply.SetActive(Permit != 0);
        m_iconSupply.SpriteName = BackpackUtil.GetProductMetaById(Permit)?.icon ?? "";
        UpdateContent();
    }

    public void UpdateContent()
    {
        m_supplyCount.Text = Permit == 0 ? "" : $"{Texts.Get(HaveText)}: {BackpackUtil.GetSumNumByMetaId(Permit)}";
        m_buttonBuy.SetText(0, Texts.Get(Permit == 0 ? FreeText : OpenText));
        if (IsOpen)
            m_buttonBuy.Show(() => OpenCrate((page, crate) => page.OpenLottery(crate, m_goods)));
        else
            m_buttonBuy.ShowHidden();
        m_timerLabel.Text = Permit != 0 || IsOpen ? "" : GUIUtils.FormatLocalizedTime(MainUI.SecondsUntil(ClientMainContext.LotteryConfiguration.LotteryDate));
    }

    public void OnButtonInfoClick() => OpenCrate((page, crate) => page.OpenHelp(crate, m_goods));

    private void OpenCrate(Action<GUIMainCasinoWindow, int> open)
    {
        if (ClientMainContext.LotteryConfiguration.GoodsToCrates.TryGetValue(m_goods.Id, out var crate))
            open(MainUI.Screen.GUIDispatcher.CasinoWindow!, crate);
        else
            SCDebug.Error("Can't find GoodsToCrates value for " + m_goods.Id);
    }
}

/// <summary>A line about a prize that somebody has won.</summary>
public sealed class GUIMainCasinoAnotherWinner : SceneComponent
{
    private const int WonText = 1864;

    [FromTemplate] private UILabel m_name = null!, m_prizeText = null!;
    [FromTemplate] private UISprite m_prizeIcon = null!;
    [FromTemplate] private UIWidget m_widget = null!;

    public void Show(CrateWin win)
    {
        m_name.Text = Texts.Format(WonText, MainUI.NameOf(win.Profile));
        GUIPromoHelper.MakeLotteryItem(win.LotteryItem, m_prizeIcon, null, m_prizeText, null);
        m_widget.Alpha = 1;
    }

    public void Clear() => m_widget.Alpha = 0;
}
