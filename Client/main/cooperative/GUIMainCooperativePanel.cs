/*
 * Switches the cooperative page between description, rating and rules, and fills the rating. Every
 * change goes through Select, which leaves at most one part active and marks the matching button
 * of the right panel. Choosing the rating also requests the standings; the answer is flattened
 * into one list, of which the first places become rows. A row copes with a missing player and
 * shares its duration format with the description.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>The battle page's cooperative mode: the running skirmish, its standings or its rules.</summary>
public sealed class GUIMainCooperativePanel : SceneComponent
{
    [FromTemplate] private GUIMainCooperativeRating m_rating = null!;
    [FromTemplate] private GUIMainCooperativeRules m_rules = null!;

    [field: FromTemplate] public GUIMainCooperativeDescription Description { get; private set; } = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        MainUI.Map.RightPanel.ShowSkirmishButtons();
        SelectDescription();
    }

    public void Hide()
    {
        // Switches the parts off as well, so that the next Show doesn't first wake the part seen
        // last before it selects the description.
        Select(null);
        SceneObject.SetActive(false);
    }

    public void SelectDescription() => Select(Description);

    public void SelectRules() => Select(m_rules);

    /// <summary>
    /// Activating the part loads nothing by itself; Show requests the standings anew on each visit.
    /// </summary>
    public void SelectRating()
    {
        Select(m_rating);
        m_rating.Show();
    }

    /// <summary>
    /// Null switches all parts off and leaves the buttons alone. The rules have no button here, so
    /// with them both are drawn as unselected.
    /// </summary>
    private void Select(SceneComponent? part)
    {
        foreach (var other in new SceneComponent[] { Description, m_rating, m_rules })
            other.SetActive(other == part);
        if (part == null)
            return;
        var buttons = MainUI.Map.RightPanel.SkirmishButtons;
        buttons.InfoButton.SetSprite(0, part == Description ? "tab_on" : "tab", resize: false);
        buttons.RatingButton.SetSprite(0, part == m_rating ? "tab_on" : "tab", resize: false);
    }
}

public sealed class GUIMainCooperativeRules : SceneComponent
{
    [FromTemplate] private UILabel m_header = null!, m_text = null!;

    /// <summary>
    /// Captions are set on each opening and so follow a language changed in the meantime.
    /// </summary>
    protected override void OnEnabled() => MainUI.Caption((m_header, 2196), (m_text, 2197));
}

/// <summary>The pairs with the fastest victories, league by league.</summary>
public sealed class GUIMainCooperativeRating : SceneComponent
{
    private const int TitleText = 2200;

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private GUIMainCooperativeRatingList m_list = null!;

    public void Show()
    {
        m_header.Text = Texts.Get(TitleText);
        MainUI.Ask<SkirmishStandingsAnswer>(new SkirmishStandingsRequest(), MessageWaiterOptions.ShowWaitingWindow, OnStandingsAnswerReceived);
    }

    /// <summary>
    /// Places run on across the leagues: if the first league has 30 pairs, the best pair of the
    /// second becomes number 31. Missing standings give an empty list.
    /// </summary>
    private void OnStandingsAnswerReceived(SkirmishStandingsAnswer answer) => m_list.Show([.. answer.Standings?.Profiles.SelectMany(league => league) ?? []]);
}

/// <summary>The first fifty places, as far as they are taken.</summary>
public sealed class GUIMainCooperativeRatingList : SceneComponent
{
    private const int Places = 50;
    private const string BestPlayersText = "名人榜";

    [FromTemplate] private UILabel m_header = null!;
    [FromTemplate] private UIGrid m_table = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!, m_empty = null!;

    private CellList<GUIMainCooperativeRatingListItem> m_items => field ??= new(m_itemPrefab, m_table);

    /// <summary>
    /// Of 120 pairs the first 50 get rows. The order is taken as it comes, and the index from zero
    /// is raised by one to give the place.
    /// </summary>
    public void Show(List<SkirmishProfile> pairs)
    {
        m_header.Text = FixedTexts.Get(BestPlayersText);
        m_empty.SetActive(pairs.Count == 0);
        m_items.Fill(pairs.Take(Places).Index(), (row, entry) => row.Initiate(entry.Index + 1, entry.Item));
    }
}

public sealed class GUIMainCooperativeRatingListItem : SceneComponent
{
    /// <summary>
    /// Durations count ten to the second: 750 is shown as 75 seconds.
    /// </summary>
    private const int AndText = 2226, TicksPerSecond = 10;
    private const float GreyAlpha = 0.3f;

    [FromTemplate] private UILabel m_place = null!, m_points = null!, m_labelCoop = null!, m_name1 = null!, m_name2 = null!, m_lvl1 = null!, m_lvl2 = null!;
    [FromTemplate] private UISprite m_flag1 = null!, m_flag2 = null!;
    [FromTemplate] private SceneObject m_premium1 = null!, m_premium2 = null!;
    [FromTemplate] private GUIMainActionButton m_buttonPlayer1 = null!, m_buttonPlayer2 = null!;

    /// <summary>Names of the Confederation, of others, and of nobody.</summary>
    [FromTemplate] private Color[] m_colors = [];

    /// <summary>
    /// A missing pair is formatted like a duration of zero; callers who want another text for that
    /// must test it themselves.
    /// </summary>
    public static string FormatDuration(SkirmishProfile? pair) => GUIUtils.FormatTimeTimeTicks((pair?.Duration ?? 0) / TicksPerSecond);

    public void Initiate(int place, SkirmishProfile pair)
    {
        (m_place.Text, m_points.Text, m_labelCoop.Text) = (place + ".", FormatDuration(pair), Texts.Get(AndText));
        ShowPlayer(pair.ProfileFirst, m_name1, m_lvl1, m_flag1, m_buttonPlayer1);
        ShowPlayer(pair.ProfileSecond, m_name2, m_lvl2, m_flag2, m_buttonPlayer2);
        m_premium1.SetActive(pair.ProfileFirst?.ShowPremium == true);
        m_premium2.SetActive(pair.ProfileSecond?.ShowPremium == true);
        // Set both ways, so that a row initiated again with another pair loses the dimming.
        m_name2.Alpha = m_lvl2.Alpha = pair.SecondGrey ? GreyAlpha : 1;
    }

    private static void GoToRating(PublicProfile player) => LuaManager.Instance.OpenProfileView(player.Id);

    /// <summary>
    /// Either player may be null. The name then becomes dots, the level is emptied and the flag
    /// hidden, and the sprite is left alone because there is no Fraction to read.
    /// </summary>
    private void ShowPlayer(PublicProfile? player, UILabel name, UILabel level, UISprite flag, GUIMainActionButton button)
    {
        (name.Text, level.Text) = (player?.Name ?? "...", player?.Rank.Id.ToString() ?? "");
        // Nobody is tested first, since the other cases read the player's Fraction. The template
        // has to supply three colors in the order 0, 1, 2.
        name.Color = m_colors[player == null ? 2 : player.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        flag.SetActive(player != null);
        button.Show(player == null ? null : () => GoToRating(player));
        if (player != null)
            flag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
    }
}
