/*
 * Holds the world war's right-hand panels other than the one for the region on turn: the buttons
 * with their rules, the state of the war, and a region without fighting. The buttons and the war
 * state lead to each other through RightPanel. Both FillInfo methods take a snapshot, and only the
 * time left is refreshed on each update. For the region without fighting, SetCurrentRegion comes
 * first, then FillInfo, then FillList once its top clans are known.
 */
using static com.stonecrow.vyr.scenes.main.gui.battle.MapContext;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Shown in the world war while no region is selected.</summary>
public sealed class GUIMainStrategicMapWwButtons : RightPanelElement
{
    public void OnInfoButtonClick() => MainUI.Map.RightPanel.ShowWwInfo();

    public void OnRulesButtonClick() => MainUI.Map.WwRules.Show();

    public override void Hide(bool instantly = false)
    {
        // The rules are a separate object opened from this panel, so they would stay on screen if
        // they weren't hidden along with it.
        MainUI.Map.WwRules.Hide();
        base.Hide(instantly);
    }
}

public sealed class GUIMainStrategicMapWwRules : SceneComponent
{
    public void Show() => SceneObject.SetActive(true);

    public void Hide() => SceneObject.SetActive(false);
}

/// <summary>The state of the war: who attacks where, and how many regions each faction holds.</summary>
public sealed class GUIMainStrategicMapWwInfo : RightPanelElement, ILocalizable
{
    private const int ConfederationText = 78, ResistanceText = 79, AttackerText = 1658, DefenderText = 1659;

    [FromTemplate] private UILabel m_regionNameValue = null!, m_stageValue = null!, m_timeValue = null!, m_attacker = null!, m_defender = null!;
    [FromTemplate] private UILabel m_confPts = null!, m_resPts = null!;
    [FromTemplate] private UISprite m_attackerSprite = null!, m_defenderSprite = null!;
    [FromTemplate] private UISprite[] m_progress = [];
    [FromTemplate] private Color[] m_colors = [];

    public void FillInfo()
    {
        (m_regionNameValue.Text, m_stageValue.Text) = (Texts.Expand(War.Turn.Region.Name), $"{War.Turn.Id}");
        ShowSide(m_attacker, m_attackerSprite, AttackerText, ConfederationAttacks);
        ShowSide(m_defender, m_defenderSprite, DefenderText, !ConfederationAttacks);
        var confederation = War.Regions.Values.Count(static region => region.Owner?.Id == Fraction.CONFEDERATION_ID);
        // Regions without an owner count for neither side: of 12 regions with 3 unowned and 5 held
        // by the Confederation, 9 - 5 = 4 are the Resistance's.
        var resistance = War.Regions.Values.Count(static region => region.Owner != null) - confederation;
        (m_confPts.Text, m_resPts.Text) = ($"{confederation}", $"{resistance}");
        // The Confederation fills the bar from the start and the Resistance from the end. With 12
        // markers, 5 and 4 regions, markers 0 to 4 are the Confederation's, 5 to 7 are empty as
        // they lie below 12 - 4 = 8, and 8 to 11 are the Resistance's.
        foreach (var (index, marker) in m_progress.Index())
            marker.SpriteName = index < confederation ? "ww_progress_conf" : index < m_progress.Length - resistance ? "ww_progress_empty" : "ww_progress_sopr";
    }

    public void OnLocalizationChange()
    {
        // Off screen the old texts stay until FillInfo is called again.
        if (m_isOnScreen)
            FillInfo();
    }

    public void OnBackButtonClick() => MainUI.Map.RightPanel.ShowWwButtons();

    public void OnRatingButtonClick() => GUIMainWindowHelper.SelectMainMenu("rating;clan;8");

    protected override void OnUpdate()
    {
        if (m_isOnScreen)
            m_timeValue.Text = TurnTimeLeft;
    }

    /// <summary>
    /// The role text takes the faction's name as its argument. FillInfo passes opposite flags in
    /// its two calls, so the two sides never show the same faction.
    /// </summary>
    private void ShowSide(UILabel caption, UISprite emblem, int roleText, bool isConfederation)
    {
        caption.Text = Texts.Format(roleText, Texts.Get(isConfederation ? ConfederationText : ResistanceText));
        caption.Color = m_colors[isConfederation ? 0 : 1];
        emblem.SpriteName = isConfederation ? "ico_conf_chat" : "ico_sopr_chat";
    }
}

/// <summary>A region in which nobody fights in this turn.</summary>
public sealed class GUIMainStrategicMapWwAnyRegionInfo : RightPanelElement
{
    [FromTemplate] private UILabel m_regionName = null!, m_regionOwner = null!;
    [FromTemplate] private UISprite m_emblem = null!;
    [FromTemplate] private GUIMainStrategicMapWwRegionInfoClansListReconstructor m_clansReconstructor = null!;

    private WorldWarRegion? m_currentRegion;

    public void SetCurrentRegion(WorldWarRegion region) => m_currentRegion = region;

    public void FillInfo()
    {
        if (m_currentRegion == null)
            return;
        (m_regionName.Text, m_regionOwner.Text) = (NameOf(m_currentRegion), OwnerOf(m_currentRegion));
        // Without an owner the emblem is hidden, and its sprite name is left as it was.
        m_emblem.SetActive(m_currentRegion.Owner != null);
        if (m_currentRegion.Owner is { } owner)
            m_emblem.SpriteName = ClientContext.GetCountryFlag(owner);
        // Clears the clans of the region shown before, until FillList is called with new ones.
        FillList(null);
    }

    public void OnFrontButtonClick() => MainUI.Map.ChangeToPvp();

    public void FillList(List<RatingPublicClan>? topClans)
    {
        // The zeros keep the player's own clan from being added as an extra row; it is still
        // marked when it is among the top.
        m_clansReconstructor.Initiate(topClans, 0, 0);
        RepositionSoon(true);
    }
}
