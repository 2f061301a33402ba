/*
 * Shares out the player's skill points among the skills, at a price that depends on how many have
 * been learned in all. A skill's points are the sum of Learned, read from the shared
 * SkillPointsConfiguration, and PointsAdd, kept in its row until applied. Plus and minus change
 * PointsAdd and call the panel's UpdatePoints, which works out the prices and updates the rows.
 * Apply and reset ask the server, and Take puts in the configuration that a confirmed answer
 * brings.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>Spends the player's skill points. Points that were added wait here until they are applied.</summary>
public sealed class GUIMainProfileSkillPointsPanel : SceneComponent, ILocalizable
{
    private const int HeaderText = 1792, PointsText = 44067, ApplyText = 129, ResetText = 1794, ResetQuestion = 1823, NoGoldText = 100012, RefusedText = 1919;

    [FromTemplate] private UILabel m_header = null!, m_headerPointsValue = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UILayout m_grid = null!;
    [FromTemplate] private ClipPlayer m_notEnoughSkillPoints = null!;
    [FromTemplate] private GUIMainActionButton m_dropButton = null!, m_applyButton = null!;
    private readonly List<GUIMainProfileSkillPointsItem> m_items = [];

    /// <summary>Another point could be learned.</summary>
    public static bool HaveAvailablePoints => Configuration.Skills.Count > 0 && Configuration.SkillPoints >= CalculateSkillPointsToSpend(Learned);

    /// <summary>
    /// Read anew at each access, because Take replaces the whole object; a kept reference would go
    /// on showing the old points.
    /// </summary>
    private static SkillPointsConfiguration Configuration => ClientMainContext.SkillPointsConfiguration;

    private static int Learned => Configuration.Skills.Values.Sum(points => points);

    private int Pending => m_items.Sum(row => row.PointsAdd);

    /// <summary>
    /// Adds up the price of each pending point, as the price can rise in between. With a base of
    /// 10, 2 more for every 5 learned, 4 learned and 2 pending, the range is 4 and 5, and the cost
    /// 10 + 12 = 22.
    /// </summary>
    private int PendingCost => Enumerable.Range(Learned, Pending).Sum(CalculateSkillPointsToSpend);

    /// <summary>The price of the point after that many.</summary>
    public static int CalculateSkillPointsToSpend(int learned)
    {
        // A step of 0 means a price that doesn't rise, and the test also avoids dividing by zero.
        // Otherwise the integer division counts full steps: with base 10, increase 2, step 5 and
        // maximum 13, the price is 10 for 0 to 4 learned, 12 for 5 to 9, and from 10 on the
        // maximum of 13 instead of 14.
        var steps = Configuration.SpendPointsStep == 0 ? 0 : learned / Configuration.SpendPointsStep;
        return Math.Min(Configuration.SpendPointsBase + steps * Configuration.SpendPointsInc, Configuration.SpendPointsMax);
    }

    public void Show()
    {
        SceneObject.SetActive(true);
        // The rows are built once. Hide only deactivates the panel, so points not yet applied are
        // still there at the next Show.
        if (m_items.Count == 0)
            InitiateList();
        UpdatePoints();
    }

    public void Hide() => SceneObject.SetActive(false);

    public void UpdatePoints()
    {
        // The window can call this before the panel was ever shown, when there are no rows to
        // update.
        if (m_items.Count == 0)
            return;
        // What is left after paying for the pending points is compared with the price of one more.
        // With 30 points and a pending cost of 22, 8 are left; at a next price of 12 no further
        // point can be added.
        var (left, nextPrice) = (Configuration.SkillPoints - PendingCost, CalculateSkillPointsToSpend(Learned + Pending));
        var isAvailable = left >= nextPrice;
        m_headerPointsValue.Text = Texts.Format(PointsText, $"{(isAvailable ? "[FFFFFF]" : "[f08a76]")}{left}[-]", nextPrice);
        // One answer serves all the rows, since the price depends on the total and not on the
        // skill.
        foreach (var row in m_items)
            row.UpdateInfo(isAvailable);
        MainUI.Screen.GUIDispatcher.ProfileWindow!.UpdateIndicator();
        m_applyButton.OfferOrGrey(Pending > 0 ? OnSpendPointsClick : null);
        m_dropButton.SetText(1, Configuration.ResetPrice.ToString());
        m_dropButton.OfferOrGrey(Learned > 0 ? OnDropSkillsClick : null);
    }

    public void PlayNotEnoughSkillPointsAnimation() => m_notEnoughSkillPoints.Play();

    public void OnLocalizationChange()
    {
        m_header.Text = Texts.Get(HeaderText);
        m_applyButton.SetText(0, Texts.Get(ApplyText));
        m_dropButton.SetText(0, Texts.Get(ResetText));
    }

    protected override void OnCreated() => OnLocalizationChange();

    private void InitiateList()
    {
        foreach (var type in ClientMainContext.SkillPointTypes)
        {
            var row = LoomTools.AddChild(m_grid.SceneObject, m_itemPrefab)!;
            row.SetActive(true);
            m_items.Add(row.GetComponent<GUIMainProfileSkillPointsItem>()!);
            m_items[^1].Initiate(type, this);
        }
        m_grid.Reposition();
    }

    private void OnSpendPointsClick()
    {
        // Sends the new total of each skill, not the difference, so skills without pending points
        // are in it as well.
        var totals = new OrderedDictionary<int, sbyte>();
        foreach (var row in m_items)
            totals.Add(row.SkillPoint.Id, (sbyte)(row.Learned + row.PointsAdd));
        MainUI.Ask<SkillPointsSpendAnswer>(new SkillPointsSpendRequest { Skills = totals }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            Take(answer.Configuration, answer.Confirm);
            if (!answer.Confirm)
                MainUI.Fail(Texts.Get(RefusedText));
        });
        MainTracking.Report(CustomEvent.panel_self_battle_info_event_id, CustomEvent.panel_skill_point_use, string.Join(',', m_items.Select(row => $"{row.SkillPoint.Id}:{row.PointsAdd}")));
    }

    private void OnDropSkillsClick()
    {
        MainTracking.Report(CustomEvent.panel_self_battle_info_event_id, CustomEvent.panel_reset_skill_point);
        // Spares the player the question when the gold is known to be short. The server may still
        // refuse for the same reason, which DropConfirm handles by the answer's status.
        if (ClientContext.Gold < Configuration.ResetPrice)
            MainUI.Fail(Texts.Get(NoGoldText));
        else
            MainUI.Screen.DialogWindow.Show(
                Texts.Format(ResetQuestion, Configuration.ResetPrice), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, DropConfirm);
    }

    private void DropConfirm(GUIDialogWindowActionArgs dialog)
    {
        if (dialog.Result == GUIDialogWindowResult.Ok)
            MainUI.Ask<SkillPointsResetAnswer>(new SkillPointsResetRequest(), MessageWaiterOptions.ShowWaitingWindow, answer =>
            {
                Take(answer.Configuration, answer.Confirm);
                if (!answer.Confirm)
                    MainUI.Fail(Texts.Get(answer.Status == SkillPointsResetAnswer.STATUS_NOT_ENOUGH_MONEY ? NoGoldText : RefusedText));
            });
    }

    /// <summary>After a no the player's choice stays.</summary>
    private void Take(SkillPointsConfiguration? configuration, bool isConfirmed)
    {
        // The new configuration already contains the applied points, so PointsAdd has to go back
        // to 0 together with the swap, or they would count twice. After a reset this also discards
        // points that were only pending.
        if (isConfirmed && configuration != null)
        {
            ClientMainContext.SkillPointsConfiguration = configuration;
            m_items.ForEach(row => row.PointsAdd = 0);
        }
        // Runs after a refusal too, so that rows and buttons match the state that was kept.
        UpdatePoints();
    }
}

/// <summary>One skill: what it gives, and its points.</summary>
public sealed class GUIMainProfileSkillPointsItem : SceneComponent, ILocalizable
{
    private const int FirstHintText = 2212, HighestText = 2199;

    [FromTemplate] private UILabel m_name = null!, m_skillValue = null!, m_points = null!;
    [FromTemplate] private UISprite m_icon = null!;
    [FromTemplate] private GUIMainActionButton m_plusButton = null!, m_minusButton = null!;
    [FromTemplate] private Color[] m_colors = [];
    private GUIMainProfileSkillPointsPanel m_panel = null!;

    public SkillPointType SkillPoint { get; private set; } = null!;

    /// <summary>Not applied yet.</summary>
    public sbyte PointsAdd { get; set; }

    /// <summary>
    /// A skill without an entry in the configuration has 0 points.
    /// </summary>
    public int Learned => ClientMainContext.SkillPointsConfiguration.Skills.GetValueOrDefault(SkillPoint.Id);

    /// <summary>
    /// Includes the pending points, so the row previews the effect: a PointVal of 2 with 3 learned
    /// and 1 pending gives 8.
    /// </summary>
    private int Bonus => SkillPoint.PointVal * (Learned + PointsAdd);

    public void Initiate(SkillPointType skillPoint, GUIMainProfileSkillPointsPanel panel)
    {
        (SkillPoint, m_panel) = (skillPoint, panel);
        m_icon.SpriteName = skillPoint.Icon;
        OnLocalizationChange();
    }

    public void UpdateInfo(bool isAvailable)
    {
        m_points.Text = (Learned + PointsAdd).ToString();
        m_skillValue.Text = $"+{Bonus}{(SkillPoint.Id == SkillPointType.ID_CP ? "" : "%")}";
        // The second colour marks a row with pending points, so the template has to supply at
        // least two.
        m_points.Color = m_skillValue.Color = m_colors[PointsAdd > 0 ? 1 : 0];
        // Too few points is tested first and plays the animation on a click. Only then comes the
        // limit, the lower of the skill's own and that of the player's rank: with 10 and 6, a row
        // at 6 gets the hint instead of another point.
        if (!isAvailable)
            m_plusButton.ShowHiddenWithAction(m_panel.PlayNotEnoughSkillPointsAnimation);
        else if (Learned + PointsAdd < Math.Min(SkillPoint.PointMax, MainUI.Player.Rank.SkillMax))
            m_plusButton.Show(OnPlusClick);
        else
            m_plusButton.ShowHiddenWithAction(() => MainUI.Hint(Texts.Get(HighestText)));
        m_minusButton.OfferOrGrey(PointsAdd > 0 ? OnMinusClick : null);
    }

    public void OnClick()
    {
        Track(CustomEvent.panel_skill_point_info_click);
        // The hint's text number is the first one plus the skill's id, for example 2215 for id 3,
        // so ids and text numbers have to stay in step.
        MainUI.Hint(Texts.Format(FirstHintText + SkillPoint.Id, Bonus));
    }

    /// <summary>
    /// The skill is still null if this is called before Initiate, which calls it again once the
    /// skill is set.
    /// </summary>
    public void OnLocalizationChange() => m_name.Text = Texts.Expand(SkillPoint?.Name ?? "");

    private void OnPlusClick() => Add(1, CustomEvent.panel_skill_point_add);

    private void OnMinusClick() => Add(-1, CustomEvent.panel_skill_point_minus);

    private void Add(int points, string trackedAs)
    {
        PointsAdd += (sbyte)points;
        // Updates the whole panel and not just this row, because one point more or less changes
        // the price for the other skills too.
        m_panel.UpdatePoints();
        Track(trackedAs);
    }

    private void Track(string parameter) => MainTracking.Report(CustomEvent.panel_self_battle_info_event_id, parameter, SkillPoint.Id.ToString());
}
