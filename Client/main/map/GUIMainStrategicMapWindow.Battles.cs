/*
 * Takes the player from the battle page into a battle or a replay, and makes the page's waiting
 * panels on demand. Both GoToBattle overloads end in Enter, which prepares the robots, marks the
 * match and hands everything to BattleInitializeHelper. The StartGoToBattle event then leads to
 * OnStartGoToBattle, which starts the connector with m_isReplay. A replay has its own data and
 * calls the connector directly. Panels are copied from templates by Part and SearchPanel, which
 * keep them in the fields passed by reference.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

// The one way from the main scene into a battle, and the panels that wait for one.
public sealed partial class GUIMainStrategicMapWindow
{
    /// <summary>
    /// Types from 12 upwards get their robots renamed; lower ones keep the names they came with.
    /// </summary>
    private const int FirstTypeWithRobots = 12;

    /// <summary>
    /// Static because the handler of StartGoToBattle is static and reads it. Enter resets it, so
    /// that a battle after a replay isn't started as one.
    /// </summary>
    private static bool m_isReplay;

    [FromTemplate] private SceneObject m_sidePanels = null!, m_cooperativeTemplate = null!, m_panelSearchPvpTemplate = null!, m_panelMatchPvpTemplate = null!;

    private GUIMainCooperativePanel? m_cooperativePanel;
    private GUIMainBattleMatchPanel? m_guiMainBattleMatchPanel;
    private GUIMainBattleStopSearchPanel? m_panelStopSearch;
    private GUIMainTournamentSearchPanel? m_panelTournamentSearch;
    private GUIMain2X2BattleSearchPanel? m_panel2X2Search;

    /// <summary>
    /// Static, so that it outlives this window while the battle's scene is up.
    /// </summary>
    public static StrategicMapReturnFromBattle? ReturnFromBattleParams { get; set; }

    /// <summary>
    /// While this is set, the right panel hides itself where it would show the war's buttons.
    /// </summary>
    public bool SearchingPvp { get; set; }

    /// <summary>Never cleared: the scene is left for the battle.</summary>
    public bool MatchedToBattle { get; private set; }

    public void GoToBattle(GoToBattleNotification notification, long sendRequestTime)
    {
        if (Dispatcher.NewChatWindow.IsAlive(out var chat))
            chat.SetActive(false);
        Enter(new NetworkAddress(notification.Host, notification.Port), notification.BattleId, notification.BattleSessionId,
            notification.Description, notification.Identifier, 0, sendRequestTime, notification.UseOrdinal);
    }

    /// <summary>
    /// Carries a start time, where the notification's overload passes 0, and leaves the chat window
    /// as it is.
    /// </summary>
    public void GoToBattle(GoToBattleProposal proposal, long sendRequestTime) =>
        Enter(new NetworkAddress(proposal.Host, proposal.Port), proposal.BattleId, proposal.BattleSessionId,
            proposal.Description, proposal.Identifier, proposal.StartTime, sendRequestTime, proposal.UseOrdinal);

    public void GoToBattleReplay(PublicBattleResults battleResults, ClientByteBuffer replayBuffer, long sendRequestTime)
    {
        MatchedToBattle = m_isReplay = true;
        BattleInitializeHelper.InitializeReplay(battleResults, replayBuffer, sendRequestTime);
        ClientMainContext.NetworkConnector.GoToBattle(true);
    }

    public void HideCooperativePanel()
    {
        // Asks the field and not the property, which would make the panel just to hide it.
        if (m_cooperativePanel != null)
            m_cooperativePanel.Hide();
    }

    private static void OnStartGoToBattle(Dictionary<string, object?>? args) => ClientMainContext.NetworkConnector.GoToBattle(m_isReplay);

    private static void NameRobots(BattleMissionDescription description)
    {
        if (description.BattleType < FirstTypeWithRobots)
            return;
        foreach (var robot in description.AllianceDescriptions.SelectMany(static alliance => alliance.Players).Where(static player => !player.User))
        {
            var profile = robot.Profile;
            // The row is the difficulty plus one, so difficulty 0 reads row 1. If the row or its
            // "diffStr" is missing, the robot keeps its name.
            profile.Name = LuaManager.Instance.GetConfig("robot", robot.Difficulty + 1)?.GetValueOrDefault("diffStr")?.ToString() ?? profile.Name;
            profile.Avatar.HeadName = FractionUtils.GetComputerHead(profile.Fraction.Id);
            profile.Avatar.Head.Atlas = 0;
        }
    }

    /// <summary>Made on first use, and hidden.</summary>
    private static T Part<T>(ref T? part, SceneObject template, SceneObject parent)
        where T : SceneComponent
    {
        // The reference is the caller's own field, so the copy is made once and later calls return
        // it. The caller has to make it visible.
        if (part != null)
            return part;
        var copy = LoomTools.AddChild(parent, template)!;
        copy.SetActive(false);
        return part = copy.GetComponent<T>()!;
    }

    /// <summary>The template carries all three kinds of search; each copy keeps one.</summary>
    private T SearchPanel<T>(ref T? panel)
        where T : SceneComponent
    {
        // Tested before Part, so that the removal below runs just for a new copy.
        if (panel != null)
            return panel;
        var kept = Part(ref panel, m_panelSearchPvpTemplate, m_anchorCenter);
        // The list is completed first, because the loop destroys components of the object that is
        // being searched.
        foreach (var kind in kept.GetComponents<GUIMainSearchPanel>().Where(kind => kind != kept).ToList())
            SceneObject.Destroy(kind);
        return kept;
    }

    private void Enter(NetworkAddress address, int battleId, string sessionId, BattleMissionDescription description, PlayerIdentifier identifier,
        long startTime, long sendRequestTime, bool useOrdinal)
    {
        // Changes the profiles inside the description, so it has to come before the description is
        // handed over.
        NameRobots(description);
        (MatchedToBattle, m_isReplay) = (true, false);
        BattleInitializeHelper.Initialize(address, battleId, sessionId, description, identifier, startTime, isLogoutToLogonScene: false,
            sendRequestTime, isBypassingMainServer: false, useOrdinal, GetPvEAttemptsCount(description.MissionDescription));
        PreBattleProxy.SendPreBattleData(ClientBattleContext.ProfileIds);
    }
}

/// <summary>Where the map returns after a battle. Scripts read it.</summary>
public sealed class StrategicMapReturnFromBattle
{
    /// <summary>
    /// For the campaign: both flags stay false.
    /// </summary>
    public StrategicMapReturnFromBattle(int returnFromRegion, int returnFromMission) =>
        (ReturnFromRegion, ReturnFromMission) = (returnFromRegion, returnFromMission);

    /// <summary>
    /// For a battle between players: region and mission keep None from their initializers.
    /// </summary>
    public StrategicMapReturnFromBattle(bool pvpBattle, bool isTournament) => (PVPBattle, PVPIsTournament) = (pvpBattle, isTournament);

    public bool PVPBattle { get; }
    public bool PVPIsTournament { get; }
    public int ReturnFromRegion { get; } = BattleTabUtil.None;
    public int ReturnFromMission { get; } = BattleTabUtil.None;
}
