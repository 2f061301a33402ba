/*
 * Draws one battle as a row: kind, two sides, time, and the points gained if the template has a
 * place for them. Fill gets the sides from FoughtSide.Of and gives each to a side view, which
 * picks the computer's part, the single player's or the pair's by the number of players. The
 * player views below take null as the order to hide, so a row that is filled again keeps no one
 * from its former battle.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>A battle of a player's or a clan's history: its kind, its two sides and when it was.</summary>
public sealed class GUIMainProfileBattleListItem : ChoiceRow<PublicBattleResults>
{
    [FromTemplate] private UISprite m_iconType = null!;
    [FromTemplate] private GUIHintable m_iconHint = null!;
    [FromTemplate] private GUIMainProfileBattleListItemMultiPartSide[] m_sides = [];
    [FromTemplate] private UILabel m_date = null!, m_duration = null!;

    /// <summary>What the victory has brought to the war or the tournament. A clan's history does without.</summary>
    [FromTemplate(Optional = true)] private SceneObject? m_dominationPoints;
    /// <summary>
    /// This and the next label may be absent only together with m_dominationPoints, since
    /// ShowPoints uses all three once that one is there.
    /// </summary>
    [FromTemplate(Optional = true)] private UISprite? m_dominationPointsIcon;
    [FromTemplate(Optional = true)] private UILabel? m_dominationPointsValue;

    protected override void Fill(int place)
    {
        // Room battles share the icon and the text of training; kinds not named here fall to the
        // last case.
        var (icon, textId) = Entry.BattleType switch
        {
            BattleTypes.TRAINING or BattleTypes.ROOM => ("ico_battle_pvp_rating", 19),
            BattleTypes.TOURNAMENT => ("ico_rating_tournament", 18),
            BattleTypes.SKIRMISH => ("ico_battle_coop", 20),
            _ => ("ico_battle_pvp_rating", 17),
        };
        m_iconType.SpriteName = icon;
        m_iconHint.SetReplacer(Texts.Get(textId));
        foreach (var (view, side) in m_sides.Zip(FoughtSide.Of(Entry)))
            view.Show(side);
        if (m_dominationPoints != null)
            ShowPoints();
        // Despite the names, m_date shows the time of day and m_duration the calendar day.
        var date = Utils.SCToLocalTime(Entry.Date);
        (m_date.Text, m_duration.Text) = (date.ToString("HH:mm:ss"), date.ToString("yyyy.MM.dd"));
    }

    private void ShowPoints()
    {
        // Needs both a victory of Player1 and Xp above 0.
        m_dominationPoints!.SetActive(Entry.Player1 is { Stars: > 0, Xp: > 0 });
        m_dominationPointsIcon!.SpriteName = Entry.BattleType == BattleTypes.TOURNAMENT ? "ico_point_tournament" : "ico_dp";
        m_dominationPointsValue!.Text = $"{Entry.Player1.Xp}";
    }
}

/// <summary>One player, a pair or the computer, in the colour of the faction.</summary>
public sealed class GUIMainProfileBattleListItemMultiPartSide : SceneComponent
{
    [FromTemplate] private UISprite m_back = null!, m_backIcon = null!;
    [FromTemplate] private SceneObject m_winner = null!, m_aiPart = null!;
    [FromTemplate] private GUIMainProfileBattleListItemPlayer m_1x1Part = null!;
    [FromTemplate] private GUIMainProfileBattleListItemPlayer[] m_multiPart = [];

    /// <summary>Of a pair; most are of one clan.</summary>
    [FromTemplate] private UILabel m_clanNames = null!;
    /// <summary>
    /// Confederation first, then the colour for any other faction.
    /// </summary>
    [FromTemplate] private Color[] m_colors = [];

    public void Show(FoughtSide side)
    {
        var isConfederation = side.FractionId == Fraction.CONFEDERATION_ID;
        m_back.Color = m_colors[isConfederation ? 0 : 1];
        m_backIcon.SpriteName = isConfederation ? "ico_conf_battles" : "ico_ref_battles";
        m_winner.SetActive(side.IsWinner);
        m_aiPart.SetActive(side.Players.Count == 0);
        // Null for an empty side or a pair, which hides this part.
        m_1x1Part.Show(side.Players.Count == 1 ? side.Players[0] : null);
        // Every view asks for the player at its own index once there is more than one, so the
        // template must not hold more views than a pair has players.
        foreach (var (index, view) in m_multiPart.Index())
            view.Show(side.Players.Count > 1 ? side.Players[index] : null);
        m_clanNames.SetActive(side.Players.Count > 1);
        // Players without a clan are left out and a shared clan is named once: clans A and A give
        // "A", A and B give "A, B", and none gives an empty text.
        m_clanNames.Text = string.Join(", ", side.Players.Select(player => MainUI.NameOf(player.Clan)).Where(name => name != "").Distinct());
    }
}

/// <summary>Name, clan and faction. The first of a side also shows the rank, which explains itself.</summary>
public sealed class GUIMainProfileBattleListItemPlayer : SceneComponent
{
    [FromTemplate] private UILabel m_name = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate(Optional = true)] private UILabel? m_clanName;
    [FromTemplate(Optional = true)] private UISprite? m_rankIcon, m_rankIconAdd;
    [FromTemplate(Optional = true)] private UILabel? m_rankNumber;
    /// <summary>
    /// Decides for the whole rank: where it is present, the two icons and the number must be too.
    /// </summary>
    [FromTemplate(Optional = true)] private GUIMainActionButton? m_rankHint;

    public void Show(PublicBattleSideResults? player)
    {
        SceneObject.SetActive(player != null);
        if (player == null)
            return;
        m_name.Text = MainUI.NameOf(player.Profile);
        if (m_clanName != null)
            m_clanName.Text = MainUI.NameOf(player.Clan);
        m_flag.SpriteName = ClientContext.GetCountryFlag(player.Profile.Fraction);
        if (m_rankHint != null)
            ShowRank(player);
    }

    private void ShowRank(PublicBattleSideResults player)
    {
        GUIUtils.SetSpriteProfileRank(player.Profile, m_rankIcon!, m_rankIconAdd!, 1);
        m_rankNumber!.Text = player.Rank.Id.ToString();
        // The click handler keeps this player, so it has to be set anew whenever the view gets
        // another one.
        m_rankHint!.Show(() => MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Expand(player.Rank.Str), player.Rank));
    }
}
