/*
 * Fills the right panel for the region on turn and runs its controls: battle types, rating links
 * and the start of a PvP search. SetCurrentRegion has to come before FillInfo, because both fill
 * methods return at once unless the stored region is on turn. The figures come from MapContext's
 * shared War object, whose switcher the checkboxes also change. A click on start only sends a
 * message; the search begins in Search, reached through the WWRegionInfoStartMatch event or a test
 * button. WarScore draws the score bar from the same turn.
 */
using static com.stonecrow.vyr.scenes.main.gui.battle.MapContext;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The region that is fought over in this turn: score, prices, top lists, and the start of the search for a battle.</summary>
public sealed class GUIMainStrategicMapWwRegionInfo : RightPanelElement, ILocalizable
{
    private const int CanMatchModule = 102, TypesHeaderText = 1615, TypesText = 1620, PenaltyText = 1619, SearchRunsText = 1954;

    [FromTemplate] private UILabel m_regionName = null!, m_fractionName = null!, m_labelStageNumber = null!, m_labelTimerValue = null!;
    [FromTemplate] private UILabel m_labelPriceValue = null!, m_labelAwardValue = null!, m_labelPointsValue = null!, m_labelPointsClanValue = null!;
    [FromTemplate] private UILabel m_clanWarning = null!, m_penaltyText = null!;
    [FromTemplate] private GUIHintable m_labelAwardHint = null!, m_labelFlagHint = null!;
    [FromTemplate] private UISprite m_flagSprite = null!;
    [FromTemplate] private SceneObject m_flagEffect = null!, m_tutorialAnchor = null!;
    [FromTemplate] private WarScore m_score = null!;
    [FromTemplate] private GUIMainActionButton m_startButton = null!, m_startButtonTest1 = null!, m_startButtonTest2 = null!;
    [FromTemplate] private GUIMainActionButton m_playerRatingButton = null!, m_clanRatingButton = null!, m_battleTypeHeader = null!, m_penaltyButton = null!;
    [FromTemplate] private GUIMainStrategicMapWwRegionInfoPlayersListReconstructor m_playerReconstructor = null!;
    [FromTemplate] private GUIMainStrategicMapWwRegionInfoClansListReconstructor m_clansReconstructor = null!;
    [FromTemplate] private GUIMainCheckboxText m_type1 = null!, m_type2 = null!, m_type3 = null!;

    /// <summary>
    /// Null until SetCurrentRegion is called. Setting it draws nothing; FillInfo has to follow.
    /// </summary>
    private WorldWarRegion? m_currentRegion;

    public int RegionType { get; private set; } = 1;

    public void SetCurrentRegion(WorldWarRegion region) => m_currentRegion = region;

    public void SetWWRegionType(int type) => RegionType = type;

    /// <summary>
    /// Has no check of its own and relies on the one in FillInfo, which leaves the panel alone
    /// while its region isn't on turn.
    /// </summary>
    public void OnLocalizationChange() => FillInfo();

    public void FillInfo()
    {
        if (!IsOnTurn(m_currentRegion))
            return;
        (m_regionName.Text, m_fractionName.Text, m_labelStageNumber.Text) = (NameOf(m_currentRegion), OwnerOf(m_currentRegion!), $"{War.Turn.Id}");
        (m_labelPointsValue.Text, m_labelPointsClanValue.Text) = ($"{War.ScoreProfile}", $"{War.ScoreClan}");
        m_clanWarning.SetActive(MainUI.Player.Clan == null);
        // Initiate fills the list and returns whether it has rows, so the link to the full rating
        // is offered only below a list that isn't empty.
        Offer(m_playerRatingButton, m_playerReconstructor.Initiate(War.TopProfiles), "rating;player;6");
        Offer(m_clanRatingButton, m_clansReconstructor.Initiate(War.TopClans, War.ScoreClan, War.PositionClan), "rating;clan;6");
        UpdateBattleTypeSwitcherValues();
        m_score.FillProgress();
        // Comes last because it ends by asking for a new layout, when the texts and lists above
        // are already set.
        FillPricesInfo();
    }

    /// <summary>
    /// Repeats the check of FillInfo because it is public: prices can be refreshed alone, without
    /// filling the lists again.
    /// </summary>
    public void FillPricesInfo()
    {
        if (!IsOnTurn(m_currentRegion))
            return;
        var prices = War.Prices;
        (m_labelPriceValue.Text, m_labelAwardValue.Text) = (CostOf(prices.PricesWW.Cost), $"{prices.PricesWW.RewardSum}");
        ShowFirstWin(m_flagSprite, m_flagEffect);
        m_labelFlagHint.SetReplacer(FirstWinHint);
        m_labelAwardHint.SetReplacer(RewardHint(prices.PricesWW));
        m_penaltyText.Text = Texts.Format(PenaltyText, prices.SwitcherPercDecr);
        m_penaltyText.SetActive(prices.SwitcherPercDecr > 0);
        // A decrease of 0 hides the text and withdraws the shop link; at 20 the text names 20 and
        // the link is offered.
        Offer(m_penaltyButton, prices.SwitcherPercDecr > 0, "shop;packs;900");
        RepositionSoon(false);
    }

    public override void Show()
    {
        base.Show();
        m_tutorialAnchor.SetActive(true);
        RepositionSoon(true);
    }

    public override void Hide(bool instantly = false)
    {
        base.Hide(instantly);
        // Goes off right after base.Hide, whatever the value of instantly.
        m_tutorialAnchor.SetActive(false);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        m_startButton.Show(OnStartBattleClick);
        foreach (var (button, debugState) in new[] { (m_startButtonTest1, 1), (m_startButtonTest2, 2) })
        {
            // The test buttons call Search directly with state 1 or 2, while the normal way in
            // uses 0. SetActive comes after Show, so the tester check has the last word on
            // visibility.
            button.Show(Search, debugState);
            button.SetActive(ClientContext.IsTester);
        }
        m_battleTypeHeader.Show(() => MainUI.Screen.BigHint.Show(Texts.Get(TypesHeaderText), Texts.Get(TypesText), true));
        // Each checkbox changes just its own flag; Switch then sends the whole switcher.
        m_type1.Initiate(isOn => Switch(switcher => switcher.Confrontation = isOn));
        m_type2.Initiate(isOn => Switch(switcher => switcher.Domination = isOn));
        m_type3.Initiate(isOn => Switch(switcher => switcher.Maneuvers = isOn));
        EventManager.AddListener(EventID.WWRegionInfoStartMatch, StartMatch);
    }

    /// <summary>
    /// Pairs with AddListener in OnCreated; without it EventManager would keep a reference to the
    /// destroyed panel and go on calling it.
    /// </summary>
    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.WWRegionInfoStartMatch, StartMatch);

    protected override void OnUpdate()
    {
        if (m_isOnScreen)
            m_labelTimerValue.Text = TurnTimeLeft;
    }

    /// <summary>
    /// Passing null instead of an action is how an offer is withdrawn.
    /// </summary>
    private static void Offer(GUIMainActionButton button, bool isOffered, string link) =>
        button.Offer(isOffered ? () => GUIMainWindowHelper.SelectMainMenu(link) : null);

    private static void OnStartBattleClick()
    {
        // The order matters: a running search ends in a hint before the balance is looked at. A
        // balance equal to the minimum is enough. The message sent here doesn't start the search;
        // that waits for the event handled by StartMatch.
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchRunsText));
        else if (ClientContext.ActiveProfile!.Credits >= War.MinimumPvPEnterBalance)
            Module.Send("ROOM_PVP_OPT", ("module", CanMatchModule), ("profile", 0));
        else
            OfferCredits();
    }

    private static void StartMatch(Dictionary<string, object?>? args) => Search(0);

    private static void Search(int debugState)
    {
        // The second click of a double click: the server would refuse it, and the panel would take that for the end of the search.
        if (MainUI.Map.PanelStopSearch.SceneObject.ActiveSelf)
            return;
        // Shown before the request goes out, since its active state is what stops a second call
        // above.
        MainUI.Map.PanelStopSearch.Show();
        MainUI.Send(new JoinPvpPlayersRequest { Players = 1, DebugState = (sbyte)debugState });
    }

    private void Switch(Action<WWBattleTypeSwitcher> change)
    {
        // Changes the shared switcher before the server has answered, so the request carries the
        // new value.
        change(War.Switcher);
        MainUI.Ask<WorldWarBattleTypeSwitcherAnswer>(new WorldWarBattleTypeSwitcherRequest { Switcher = War.Switcher }, MainUI.OptionalWithRing, answer =>
        {
            // An answer without a switcher leaves the local change standing; the checkboxes are
            // redrawn in either case.
            War.Switcher = answer.Switcher ?? War.Switcher;
            UpdateBattleTypeSwitcherValues();
        });
    }

    /// <summary>The last type that is on can't be turned off.</summary>
    private void UpdateBattleTypeSwitcherValues()
    {
        var (first, second, third) = (War.Switcher.Confrontation, War.Switcher.Domination, War.Switcher.Maneuvers);
        m_type1.ChangeValue(first);
        m_type2.ChangeValue(second);
        m_type3.ChangeValue(third);
        // Each box can be used only while another type is on. With only Domination on, first ||
        // third is false, so m_type2 is locked while m_type3 can be switched. The first box needs
        // the rank as well.
        m_type1.MakeEnabled(MainUI.Player.Rank.Id >= War.SwitcherCustomRank.Id && (second || third));
        m_type2.MakeEnabled(first || third);
        m_type3.MakeEnabled(first || second);
    }
}

/// <summary>The turn's score as a bar that the attacker fills from the left, with the share that would win the region.</summary>
public sealed class WarScore : SceneComponent
{
    [FromTemplate] private UILabel m_attackPoints = null!, m_defencePoints = null!, m_labelAim = null!, m_currentPoints = null!;
    [FromTemplate] private UISprite m_attackEmblem = null!, m_defenceEmblem = null!, m_spriteCurrentPoints = null!;
    [FromTemplate] private UIProgressBar m_confederationProgress = null!, m_resistanceProgress = null!;
    [FromTemplate] private UIWidget m_progressObject = null!;

    public void FillProgress()
    {
        var turn = War.Turn;
        // The two aims add up to 100: a ConfederationPercent of 60 leaves the Resistance 100 - 60
        // = 40.
        var confederation = (Points: $"{turn.ScoreConfederation}", Emblem: "ico_conf_chat", Pointer: "progress_ww_pointer_b", Aim: turn.ConfederationPercent);
        var resistance = (Points: $"{turn.ScoreResistance}", Emblem: "ico_sopr_chat", Pointer: "progress_ww_pointer_r", Aim: 100 - turn.ConfederationPercent);
        // From here on the sides are attacker and defender, so the labels needn't know which
        // faction attacks.
        var (attacker, defender) = ConfederationAttacks ? (confederation, resistance) : (resistance, confederation);
        (m_attackPoints.Text, m_attackEmblem.SpriteName, m_spriteCurrentPoints.SpriteName) = (attacker.Points, attacker.Emblem, attacker.Pointer);
        (m_defencePoints.Text, m_defenceEmblem.SpriteName) = (defender.Points, defender.Emblem);
        ShowShares(m_confederationProgress, m_resistanceProgress, m_progressObject.Transform, !ConfederationAttacks);
        // Aims are percentages, but Mark takes a share from 0 to 1: 60 becomes 0.6. The 100f keeps
        // the division in floating point.
        Mark(m_labelAim, $"{attacker.Aim}%", attacker.Aim / 100f);
        Mark(m_currentPoints, Percent(AttackerShare), AttackerShare);
    }

    private void Mark(UILabel mark, string text, float share)
    {
        mark.Text = text;
        // Measured from the bar's middle: on a width of 200, a share of 0.5 gives X = 0, 0.75
        // gives 50 and 0 gives -100. This needs the mark's parent to have its origin at that
        // middle. Y and Z are kept.
        mark.Transform.LocalPosition = mark.Transform.LocalPosition with { X = (share - 0.5f) * m_progressObject.Width };
    }
}
