/*
 * Runs the casino's page of crates. Show sorts the visible crates into the free slot and the slots
 * opened by permit, then starts two routines: one refreshes the slots every second, the other asks
 * for recent wins and shows them in turn. The wins pass through m_wins, which the message listener
 * fills and the routine polls. A click on a slot translates its goods into a crate number and
 * opens the casino window with it.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A slot for each crate, and what others have won lately.</summary>
public sealed class GUIMainCasinoContainersPart : CasinoPart
{
    private static readonly RoutineWait pause = RoutineWait.Seconds(4), longPause = RoutineWait.Seconds(10);

    [FromTemplate] private SceneObject m_slot = null!;
    [FromTemplate] private GUIMainCasinoContainersItemAds m_freeSlot = null!;
    [FromTemplate] private GUIMainCasinoAnotherWinner m_anotherWinner = null!;

    private readonly MessageListeners m_listeners = new();
    private CellList<GUIMainCasinoContainersItem> m_items = null!;
    private List<CrateWin>? m_wins;

    public void Show()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemMsgLotInvite);
        var crates = ClientMainContext.Goods.GetValueOrDefault((int)StoreCategories.Containers, []).Where(goods => goods.Invisible == 0).ToList();
        m_freeSlot.SetActive(false);
        // The green crate goes to the free slot. Initiate ends in UpdateContent, which shows the
        // slot if the player has enough stars.
        if (crates.Find(goods => goods.Id == Goods.ID_CRATE_GREEN) is { } free)
            m_freeSlot.Initiate(free);
        // The filter is needed because a slot looks up its permit by goods id and would throw for
        // a crate without one.
        m_items.Fill(crates.Where(GUIMainCasinoContainersItem.IsOpenedByPermit), (slot, goods) => slot.Initiate(goods));
        m_anotherWinner.Clear();
        // Show can be called again while the page is open; without this, each call would add
        // another pair of routines.
        StopAllRoutines();
        StartRoutine(ContainersUpdate());
        StartRoutine(AnotherWinners());
    }

    protected override void OnCreated()
    {
        m_items = new(m_slot);
        // Only stores the wins; AnotherWinners notices them at its next check.
        m_listeners.Add<CrateWinsAnswer>(answer => m_wins = answer.CrateWins);
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    private IEnumerator ContainersUpdate() => Yielders.EverySecond(() =>
    {
        m_freeSlot.UpdateContent();
        foreach (var slot in m_items.Shown)
            slot.UpdateContent();
    });

    /// <summary>One after the other; then it asks for newer ones.</summary>
    private IEnumerator AnotherWinners()
    {
        while (true)
        {
            // Asks for nothing and shows nothing new while the player is matched to a battle,
            // looking again every 4 seconds.
            while (MainUI.Map.MatchedToBattle)
                yield return pause;
            // Cleared before the request, so that the wait below ends with a new answer and not
            // with the wins already shown.
            m_wins = null;
            MainUI.Send(new CrateWinsRequest());
            yield return pause;
            while (m_wins == null)
                yield return pause;
            // Three wins take 12 seconds. The last one then stays on display for the long pause of
            // 10 before the next request. An empty list goes straight to that pause.
            foreach (var win in m_wins)
            {
                m_anotherWinner.Show(win);
                yield return pause;
            }
            yield return longPause;
        }
    }
}

/// <summary>A crate that can be opened, or looked into first.</summary>
public abstract class CrateSlot : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private UILabel m_boxType = null!;

    protected Goods Goods { get; private set; } = null!;

    public void Initiate(Goods goods)
    {
        // Set first, because UpdateContent reads it in the derived slots.
        Goods = goods;
        (m_icon.SpriteName, m_boxType.Text) = (goods.Icon, Texts.Expand(goods.Name));
        UpdateContent();
    }

    /// <summary>
    /// Called by Initiate and then every second, so it has to be cheap and must bear repetition.
    /// </summary>
    public abstract void UpdateContent();

    public void OnButtonInfoClick() => Open((page, crate) => page.OpenHelp(crate, Goods));

    protected void OpenLottery() => Open((page, crate) => page.OpenLottery(crate, Goods));

    /// <summary>
    /// The window works with crate numbers and not with goods ids. Goods without an entry in
    /// GoodsToCrates are logged and open nothing.
    /// </summary>
    private void Open(Action<GUIMainCasinoWindow, int> open)
    {
        if (ClientMainContext.LotteryConfiguration.GoodsToCrates.TryGetValue(Goods.Id, out var crate))
            open(MainUI.Screen.GUIDispatcher.CasinoWindow!, crate);
        else
            SCDebug.Error("Can't find GoodsToCrates value for " + Goods.Id);
    }
}

/// <summary>Takes a permit from the backpack.</summary>
public sealed class GUIMainCasinoContainersItem : CrateSlot
{
    private const int OpenText = 47121, HaveText = 47082, NoPermitText = 30286;

    /// <summary>
    /// Maps each crate to the backpack item that opens it. It also decides which crates get a slot,
    /// through IsOpenedByPermit, so a new entry here makes its crate appear.
    /// </summary>
    private static readonly Dictionary<int, int> permits = new()
    {
        [Goods.ID_CRATE_BLUE] = BagConfig.NormalSupply, [Goods.ID_CRATE_RED] = BagConfig.AdvanceSupply, [Goods.ID_CRATE_GOLD] = BagConfig.TopSupply,
    };

    [FromTemplate] private UISprite m_iconSupply = null!;
    [FromTemplate] private UILabel m_supplyCount = null!;
    [FromTemplate] private GUIMainActionButton m_buttonBuy = null!;

    public static bool IsOpenedByPermit(Goods goods) => permits.ContainsKey(goods.Id);

    public override void UpdateContent()
    {
        var supplyId = permits[Goods.Id];
        // Counted anew at every refresh, so the button locks or unlocks within about a second of a
        // change in the backpack.
        var owned = BackpackUtil.GetSumNumByMetaId(supplyId);
        m_iconSupply.SpriteName = BackpackUtil.GetProductIcon(supplyId);
        m_supplyCount.Text = $"{Texts.Get(HaveText)}: {owned}";
        m_buttonBuy.SetText(0, Texts.Get(OpenText));
        if (owned > 0)
            m_buttonBuy.Show(OpenLottery);
        else
            m_buttonBuy.ShowHiddenWithAction(static () => MainUI.Hint(Texts.Get(NoPermitText)));
    }
}

/// <summary>Costs nothing, from time to time, for those who have enough stars.</summary>
public sealed class GUIMainCasinoContainersItemAds : CrateSlot
{
    private const int FreeText = 47122;

    [FromTemplate] private UILabel m_timerLabel = null!;
    [FromTemplate] private GUIMainActionButton m_buttonFree = null!;

    public override void UpdateContent()
    {
        var lottery = ClientMainContext.LotteryConfiguration;
        // The limit itself is enough. The refresh runs on the page and not on this slot, so a
        // hidden slot can reappear once the stars suffice.
        SceneObject.SetActive(MainUI.Player.Stars >= lottery.StarsMin);
        var seconds = MainUI.SecondsUntil(lottery.LotteryDate);
        m_timerLabel.Text = seconds > 0 ? GUIUtils.FormatLocalizedTime(seconds) : "";
        m_buttonFree.SetText(0, Texts.Get(FreeText));
        // With 90 seconds left the timer shows them and the button is locked; at zero or below the
        // timer is empty and the crate can be opened.
        if (seconds > 0)
            m_buttonFree.ShowHidden();
        else
            m_buttonFree.Show(OpenLottery);
    }
}

/// <summary>A line about a prize that somebody has won.</summary>
public sealed class GUIMainCasinoAnotherWinner : SceneComponent
{
    private const int WonText = 1864;

    [FromTemplate] private UILabel m_name = null!, m_prizeText = null!;
    [FromTemplate] private UISprite m_prizeIcon = null!, m_back = null!;
    [FromTemplate] private UIWidget m_widget = null!;

    /// <summary>For blue, red and golden crates, and for those of events.</summary>
    [FromTemplate] private Color[] m_backColors = [];

    public void Show(CrateWin win)
    {
        // A color missing from the template gives the default color instead of an exception.
        m_back.Color = m_backColors.ElementAtOrDefault(GetColorIndexForType(win.CrateType));
        m_name.Text = Texts.Format(WonText, MainUI.NameOf(win.Profile));
        GUIPromoHelper.MakeLotteryItem(win.LotteryItem, m_prizeIcon, null, m_prizeText, null);
        m_widget.Alpha = 1;
    }

    /// <summary>
    /// Only turns the line transparent; the object stays active, and Show makes it opaque again.
    /// </summary>
    public void Clear() => m_widget.Alpha = 0;

    /// <summary>
    /// Gives the position in m_backColors, which needs four entries. Types 21 to 24 share the last
    /// one with the epic crate, so 22 gives 3, and a type not named here falls to 2.
    /// </summary>
    private static int GetColorIndexForType(int crate) => crate switch
    {
        LotteryItem.TYPE_CRATE_BLUE => 0,
        LotteryItem.TYPE_CRATE_RED => 1,
        LotteryItem.TYPE_CRATE_EPIC or (>= 21 and <= 24) => 3,
        _ => 2,
    };
}
