/*
 * Hosts the ratings of players and of clans, one partition at a time, with a single panel beside
 * the list. Another page, a link and the switch all end in MakeListPersonal or MakeListClans of
 * RatingsTabs. The lists and panels reach each other through this window's properties, and a panel
 * comes forward through ShowBeside. If no forced start has come by the first update, the players'
 * first category is shown.
 */
using com.stonecrow.vyr.scenes.main.gui.rating;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The best players and clans. Links and other pages lead to a category of it, and to somebody in there.</summary>
public sealed class GUIMainRatingWindow : GUIMainAbstractWindow, ILinkTarget
{
    /// <summary>Stands for the first category.</summary>
    public const int AnyCategory = -1;

    private const int RuleTitleText = 270000, RuleText = 41102;
    private const string PlayerLink = "player", ClanLink = "clan";

    [FromTemplate] private GUISwitch m_partitions = null!;
    /// <summary>
    /// Set by the forced starts only. OnFirstUpdate reads it, so that the default list doesn't
    /// replace the one a link or another page has asked for.
    /// </summary>
    private bool m_started;

    [field: FromTemplate] public GUIMainRatingsTabsReconstructor RatingsTabs { get; private set; } = null!;
    [field: FromTemplate] public GUIMainRatingsItemsReconstructor ItemsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainRatingsClanItemsReconstructor ClanItemsReconstructor { get; private set; } = null!;
    [field: FromTemplate] public GUIMainRatingsInfoPanel RatingsInfoPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainRatingsPlayerInfoPanel PlayerInfoPanel { get; private set; } = null!;
    [field: FromTemplate] public GUIMainRatingsClanInfoPanel ClanInfoPanel { get; private set; } = null!;

    protected override bool HasHelp => true;

    /// <summary>The player's place in a category, with all around him.</summary>
    public static void Open(int category, PublicProfile? profile) =>
        GUIMainWindowHelper.OpenPage<GUIMainRatingWindow>(GUIWindowType.Rating, page => page.ForcedStartPersonal(category, profile));

    public static void Open(int category, PublicClan? clan) =>
        GUIMainWindowHelper.OpenPage<GUIMainRatingWindow>(GUIWindowType.Rating, page => page.ForcedStartClan(category, clan));

    public void ForcedStartPersonal(int category, PublicProfile? profile)
    {
        m_started = true;
        SelectLeft(category, profile);
    }

    public void ForcedStartClan(int category, PublicClan? clan)
    {
        m_started = true;
        SelectRight(category, clan);
    }

    /// <summary>
    /// The switch is set before the list is made: if that raises Changed, the default list it asks
    /// for comes first and the wanted category last.
    /// </summary>
    public void SelectLeft(int category, PublicProfile? profile)
    {
        m_partitions.Value = (int)RatingTabPartition.Personal;
        RatingsTabs.MakeListPersonal(category, profile);
    }

    public void SelectRight(int category, PublicClan? clan)
    {
        m_partitions.Value = (int)RatingTabPartition.Clan;
        RatingsTabs.MakeListClans(category, clan);
    }

    public void FollowLink(string[] selectors)
    {
        // The selectors "clan" and "11" open category 11 of the clans; a second one that is
        // missing or not a number gives AnyCategory. The first must be there.
        var category = selectors.Length > 1 && int.TryParse(selectors[1], out var id) ? id : AnyCategory;
        if (selectors[0] == PlayerLink)
            ForcedStartPersonal(category, null);
        else if (selectors[0] == ClanLink)
            ForcedStartClan(category, null);
        else
            SCDebug.Error("Wrong menu selector: " + selectors[0], "Wrong menu selector");
    }

    public override void OnClickHelp() => MainUI.Screen.CommonRuleWindow.ShowRule(RuleTitleText, RuleText);

    /// <summary>Beside the list there is room for one.</summary>
    public void ShowBeside(SceneComponent? panel)
    {
        // A panel passes itself, so showing one hides the other two; null matches none and hides
        // all three.
        foreach (var other in new SceneComponent[] { RatingsInfoPanel, PlayerInfoPanel, ClanInfoPanel })
            other.SetActive(other == panel);
    }

    protected override void OnCreated() => m_partitions.Changed = partition =>
    {
        if (partition == (int)RatingTabPartition.Personal)
            RatingsTabs.MakeListPersonal(AnyCategory, null);
        else
            RatingsTabs.MakeListClans(AnyCategory, null);
    };

    protected override void OnFirstUpdate()
    {
        base.OnFirstUpdate();
        if (!m_started)
            SelectLeft(AnyCategory, null);
    }
}
