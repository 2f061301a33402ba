/*
 * Fills the briefing of one mission and handles the button that claims its reward or starts its
 * battle. FillInfo sets the mission and RefillInfo writes the whole panel, calling
 * UpdateGoToBattleAction for the button and OnLocalizationChange for the texts; these two can also
 * be called alone, after a claim or a change of language. They do nothing while no mission is set.
 * Hide clears the mission, so the next FillInfo starts afresh.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The briefing of a mission, with what the player has reached in it.</summary>
public sealed class GUIMainStrategicMapMissionInfo : RightPanelElement, ILocalizable
{
    private const int RefillGroup = 2, InTimeText = 30271, AllAimsText = 30272, NoAimsText = 30273;

    [FromTemplate] private GUIMainStrategicMapGoToBattleAction m_goToBattleAction = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private UILabel m_missionDescription = null!;
    [FromTemplate] private UILabel m_nextAward = null!;
    [FromTemplate] private UILabel m_nextAwardMax = null!;
    [FromTemplate] private UILabel m_rewardLabel = null!;
    [FromTemplate] private GUIMainBattleMissionObjective[] m_objectives = [];
    [FromTemplate] private GUIMainTutorialAnchorDynamic m_tutorialAnchor = null!;
    [FromTemplate] private SceneObject m_hasGetIcon = null!;
    [FromTemplate] private SceneObject m_hasGetEffect = null!;
    [FromTemplate] private MissionStars m_stars = null!;
    [FromTemplate] private BattlefieldPicture m_battlefield = null!;
    [FromTemplate] private UILabel m_secondStar = null!, m_thirdStar = null!;

    private MissionResult? m_mission;

    public void FillInfo(MissionResult mission, GUIMainStrategicMapMissionsContainer activeMissionsContainer)
    {
        // The same object again changes nothing; to redraw a mission whose values have changed,
        // call RefillInfo.
        if (mission == m_mission)
            return;
        m_mission = mission;
        RefillInfo();
    }

    public void RefillInfo()
    {
        if (m_mission == null)
            return;
        var description = m_mission.Description;
        // UpdateOwnPveMissions may have put another object in the list for this mission, as when
        // it was merely open and has now been won. It is looked up by id again; one that isn't in
        // the list keeps the object at hand.
        m_mission = BattleTabUtil.GetMissionById(description.Id) ?? m_mission;
        UpdateGoToBattleAction();
        // The call above switches the effect on for a claimed reward. Switching it off here keeps
        // it from appearing whenever such a mission is opened, so it remains for a direct
        // UpdateGoToBattleAction, as after a claim.
        m_hasGetEffect.SetActive(false);
        // The goal is twice Xp3: with an Xp3 of 500 it is 1000, so 999 gets the first colour and
        // 1000 the second.
        var goal = 2 * description.Xp3;
        m_nextAward.Text = $"[{(m_mission.Xp < goal ? "f0472b" : "36CD36")}]{m_mission.Xp}[-]";
        m_nextAwardMax.Text = $"/{goal}";
        m_stars.Show(m_mission.Stars);
        m_battlefield.Show(description);
        m_rewardLabel.Text = $"{description.Credits1}";
        // The template has a fixed number of rows. Rows without an aim are hidden, and aims beyond
        // the last row aren't shown.
        foreach (var (index, row) in m_objectives.Index())
        {
            if (description.AimStr.ElementAtOrDefault(index) is { } aim)
                row.Initiate(aim, description.AimXp.ElementAtOrDefault(index), m_mission.Objectives.ElementAtOrDefault(index));
            else
                row.SetActive(false);
        }
        // The name ends in the mission's id, for instance battle_button_start_pve_12, so a
        // tutorial can point at one mission's button.
        m_tutorialAnchor.Initiate("battle_button_start_pve_" + description.Id);
        OnLocalizationChange();
    }

    public void UpdateGoToBattleAction()
    {
        if (m_mission == null)
            return;
        m_goToBattleAction.Initiate(m_mission);
        var isClaimed = BattleTabUtil.NormalHasGetReward.Contains(m_mission.Description.Id);
        m_hasGetIcon.SetActive(isClaimed);
        m_hasGetEffect.SetActive(isClaimed);
    }

    /// <summary>
    /// Holds the texts that depend on the language, apart from the rest, so that they can be
    /// renewed without a full refill.
    /// </summary>
    public void OnLocalizationChange()
    {
        if (m_mission == null)
            return;
        m_labelHeader.Text = MapContext.TitleOf(m_mission.Description);
        m_missionDescription.Text = ClientMainContext.LocalizationContext.GetLocalizedMission(m_mission.Description).Description;
        m_secondStar.Text = Texts.Format(InTimeText, m_mission.Description.TimeMax);
        m_thirdStar.Text = Texts.Get(m_mission.Description.AimStr.Length > 0 ? AllAimsText : NoAimsText);
    }

    public override void Show()
    {
        m_tutorialAnchor.SetActive(true);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntMissionOpen);
        RepositionSoon(true);
        // If the panel is open already, its refill animation is replayed to mark the change of
        // mission. The template must have a tween of this group, since First throws without one.
        if (m_isOnScreen)
        {
            var refill = GetComponents<Tween>().First(static tween => tween.Group == RefillGroup);
            refill.ResetToBeginning();
            refill.Play();
        }
        base.Show();
    }

    public override void Hide(bool instantly = false)
    {
        m_tutorialAnchor.SetActive(false);
        // Otherwise FillInfo would take the same mission for already shown when the panel opens
        // again.
        m_mission = null;
        base.Hide(instantly);
    }
}

/// <summary>The button below a briefing: it claims a reward that waits, and else starts the mission.</summary>
public sealed class GUIMainStrategicMapGoToBattleAction : SceneComponent
{
    private const int TooNewText = 1928;

    [FromTemplate] private GUIMainActionButton m_startInitialButton = null!;
    [FromTemplate] private GUIMainActionButton m_getRewardButton = null!;

    private MissionResult m_mission = null!;

    /// <summary>
    /// Gives 0 when no region is selected; real ids start at 1.
    /// </summary>
    public static int GetRegionIdForThisMission() => MainUI.Map.MapPanel.SelectedRegion.IsAlive(out var region) ? region.WwRegionId : 0;

    /// <summary>
    /// Must run before any click, as the handlers read m_mission. Both buttons are shown with their
    /// actions and then one is hidden, so that exactly one remains whatever the previous mission
    /// left behind.
    /// </summary>
    public void Initiate(MissionResult mission)
    {
        m_mission = mission;
        m_getRewardButton.Show(OnGetRewardClick);
        m_startInitialButton.Show(OnStartNormalClick);
        (BattleTabUtil.NormalNotHasGetReward.Contains(mission.Description.Id) ? m_startInitialButton : m_getRewardButton).Hide();
    }

    /// <summary>
    /// More than a test: if the mission needs a newer battle version than this client has, it also
    /// opens the offer to update.
    /// </summary>
    public bool CanStartBattle()
    {
        if (m_mission.Description.AiVersion <= Battle.VERSION_CURR)
            return true;
        MapContext.OfferUpdate(TooNewText);
        return false;
    }

    public void OnStartNormalClick()
    {
        if (!CanStartBattle())
            return;
        // Stored before the battle starts, so that the map can find its way back to this region
        // and mission.
        GUIMainStrategicMapWindow.ReturnFromBattleParams = new StrategicMapReturnFromBattle(GetRegionIdForThisMission(), m_mission.Description.Id);
        PVEBattleStarter.StartBattle(m_mission, ClientBattleDifficulty.Normal, GUIMainStrategicMapWindow.IsNeedEnsureCacheStuffing);
    }

    /// <summary>
    /// Sends the claim and changes nothing here; the button changes when BattleTabProxy handles the
    /// answer and calls UpdateGoToBattleAction.
    /// </summary>
    public void OnGetRewardClick() => BattleTabProxy.SendGetPveMissionReward(m_mission.Description.Id, (int)ClientBattleDifficulty.Normal);
}
