/*
 * Runs the one chat window of the main scene: which tab is open, which shared parts lie over it,
 * and what happens when it closes. Entry points such as OnActivated, SelectPrivateTab and
 * ShowFromCustomRoom go through Open, which shows the window and hands the tab to ClickTab; that
 * leaves the old tab and starts the new one. The tabs call back here for the tips, the bottom
 * label, the writing line and the player card, which HideAllWindows clears at each change of tab.
 * Whoever opens the window may leave an action in m_action, and Hide runs it once.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>
/// The names leave the program as text: they are tracked, and they are the key with which the
/// scripts are asked for a pinned post. Renaming a member changes both.
/// </summary>
public enum ModifyNewChatTab { General, Friend, PrivateChat, Clan, Fraction, System, Rule, Team }

/// <summary>The chat that opens over whatever is there. There is one for as long as the main scene lasts, made by the chat bar.</summary>
public sealed class GUIMainModifyNewChatWindow : SceneComponent
{
    /// <summary>
    /// The lobby and the custom text go out with the same kind of call, RoomCall.CustomRoom, and
    /// differ only in their wording.
    /// </summary>
    private const int LobbyCallText = 30307, CustomCallText = 30305, BotCallText = 290204, RankingCallText = 440006, DoubleMatchCallText = 200101;

    /// <summary>
    /// Runs at the next Hide. A later opening replaces it, and the replaced one is dropped without
    /// being run.
    /// </summary>
    private Action? m_action;

    [FromTemplate] private ModifyNewChatTabGeneral m_general_item = null!;
    [FromTemplate] private ModifyNewChatTabPrivateChat m_private_chat_item = null!;
    [FromTemplate] private ModifyNewChatTabClan m_clan_item = null!;
    [FromTemplate] private ModifyNewChatTabTeam m_team_item = null!;
    [FromTemplate] private ModifyNewChatTeamWindow m_team_window = null!;
    [FromTemplate] private UILabel m_nobody_tip = null!, m_no_clan_tip = null!, m_common_bottom_label = null!;
    /// <summary>
    /// The tab left last, but never the team tab. It outlives Hide and serves only to report where
    /// the player came from.
    /// </summary>
    private ModifyNewChatTabBase? m_last_tab;

    [field: FromTemplate] public ModifyNewChatEnterPostWindow EnterPostWindow { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewPlayerInfoWindow PlayerInfoWindow { get; private set; } = null!;

    /// <summary>
    /// Null while the window is closed, which is why opening the same tab again starts it afresh.
    /// </summary>
    public ModifyNewChatTabBase? CurrentTab { get; private set; }

    public bool IsActive => SceneObject.ActiveInHierarchy;

    public void OnActivated()
    {
        // The team tab belongs to custom rooms. Hide leaves it as it is, so an ordinary opening
        // has to take it away.
        m_team_item.SetActive(false);
        Open(m_general_item);
        m_action = () => Track(CustomEvent.panel_exit_chat_click, CustomEvent.mainPanel);
    }

    /// <summary>Called by its closing button, too.</summary>
    public void Hide()
    {
        // The tab is left while the window still stands, so it can end its work and the shared
        // parts are hidden before the next opening.
        DeselectTab();
        SceneObject.SetActive(false);
        var action = m_action;
        // Emptied before the call: the action may open the chat again and leave a new action, or
        // call Hide, without the old one running twice.
        m_action = null;
        action?.SCSafeInvoke();
    }

    public void ClickTab(ModifyNewChatTabBase tab)
    {
        if (tab == CurrentTab)
            return;
        // Has to come before the check below, since it stores the tab being left in m_last_tab.
        // Going from Clan to General therefore reports "Clan"; at the very first opening there is
        // none, and nothing is reported.
        DeselectTab();
        if (tab == m_general_item && m_last_tab != null)
            Track(CustomEvent.panel_chat_general_click, m_last_tab.GetTabType.ToString());
        // Set before the tab starts, as the tab's IsOpen compares itself with this.
        CurrentTab = tab;
        tab.OnActivated();
    }

    /// <summary>Opens the room with that player, or a new one.</summary>
    /// <param name="onClosed">When the player closes the window.</param>
    public void GoPrivateChat(PublicProfile partner, Action? onClosed = null) => PrivateChat.Open(MainUI.Screen, partner, found =>
    {
        SelectPrivateTab(found);
        // Set only once the room is found, so until then closing the window still runs the earlier
        // action.
        m_action = onClosed;
    });

    public void SelectPrivateTab(PublicProfile partner)
    {
        // The partner is chosen before the tab opens, because its activation goes straight on to
        // Chat.OpenTab. If the tab is open already, ClickTab returns at once and this call alone
        // does the work.
        m_private_chat_item.Chat.SelectNext(partner);
        Open(m_private_chat_item);
    }

    /// <summary>Opens the talk of a custom room, which has its tab only then.</summary>
    public void ShowFromCustomRoom(Action? onClosed)
    {
        m_team_item.SetActive(true);
        Open(m_team_item);
        EnterPostWindow.BeginTyping();
        m_action = onClosed;
    }

    /// <summary>Calls players into a custom room, in the general channel.</summary>
    public void StartSendLobbyMsg(int roomId, string playname) => Call(roomId, RoomCall.CustomRoom, LobbyCallText, playname);

    public void StartSendCustomMsg(int roomId, string nickname) => Call(roomId, RoomCall.CustomRoom, CustomCallText, nickname);

    public void StartSendBotMsg(int roomId, string nickname) => Call(roomId, RoomCall.BotRoom, BotCallText, nickname);

    /// <summary>Into the rooms of ranked play and of pairs, which only scripts can open.</summary>
    public void StartSendRankingMsg(int roomId, string nickname) => Call(roomId, RoomCall.Ranking, RankingCallText, nickname);

    public void SendDoubleMatchRecruitMsg(int roomId, string nickname) => Call(roomId, RoomCall.DoubleMatching, DoubleMatchCallText, nickname);

    /// <summary>
    /// Goes through the team tab whichever tab is open, and is marked as a template rather than
    /// typed text.
    /// </summary>
    public void QuickSendMessage(string text) => m_team_item.SendTeamMsg(text, isTemplate: true);

    /// <summary>
    /// Lines are handed to the team window whether or not its tab is open; null is ignored.
    /// </summary>
    public void ReceiveChatFromCustomRoom(JsonNode? line)
    {
        if (line != null)
            m_team_window.CachePost(line);
    }

    public void ClearTeamData() => m_team_window.ClearTeamData();

    /// <summary>Instead of posts.</summary>
    public void ShowNobody(int textId) => Show(m_nobody_tip, Texts.Get(textId));

    public void ShowNoClan(int textId) => Show(m_no_clan_tip, Texts.Get(textId));

    /// <summary>Called by the button below "nobody".</summary>
    public void MeetPlayers() => Open(m_general_item);

    /// <summary>Called by the button below "no clan".</summary>
    public void FindClan() => Open(m_clan_item);

    /// <summary>Instead of the line to write in.</summary>
    public void ShowBottom(string text) => Show(m_common_bottom_label, text);

    /// <summary>
    /// These parts are shared by the tabs. A tab must show its own after this has run, or they
    /// vanish again.
    /// </summary>
    public void HideAllWindows()
    {
        foreach (var part in (SceneComponent[])[m_nobody_tip, m_no_clan_tip, m_common_bottom_label, EnterPostWindow, PlayerInfoWindow])
            part.SetActive(false);
    }

    public static void Track(string action, string value, PublicProfile? player = null) => MainTracking.Report(
        CustomEvent.panel_chat_event_id, action, value, player == null ? null : new() { ["profileID"] = player.Id });

    protected override void OnCreated() => HideAllWindows();

    /// <summary>
    /// The listener lives only while the window is visible, and OnDisabled takes it away again.
    /// </summary>
    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.JoinCustomRoom, OnRoomJoined);
        AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition4);
    }

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.JoinCustomRoom, OnRoomJoined);

    /// <summary>
    /// Posts through a channel object of its own, so no tab has to be open. The post carries room
    /// and kind in written form, which RoomCall.Read finds again to offer the join button. The
    /// outcome is ignored.
    /// </summary>
    private static void Call(int roomId, string kind, int textId, string name) =>
        new GeneralChannel().Post(MainUI.Screen, new RoomCall(roomId, kind, Texts.Format(textId, name)).Write(), null, _ => { });

    private static void Show(UILabel label, string text)
    {
        label.Text = text;
        label.SetActive(true);
    }

    /// <summary>
    /// If the tab is already current, this only makes the window visible.
    /// </summary>
    private void Open(ModifyNewChatTabBase tab)
    {
        SceneObject.SetActive(true);
        ClickTab(tab);
    }

    private void DeselectTab()
    {
        if (CurrentTab == null)
            return;
        var tab = CurrentTab;
        // Cleared before OnDeactivated, so the tab already counts as closed while it cleans up.
        CurrentTab = null;
        if (tab != m_team_item)
            m_last_tab = tab;
        tab.OnDeactivated();
        HideAllWindows();
    }

    /// <summary>
    /// Closing this way runs the action in m_action as well.
    /// </summary>
    private void OnRoomJoined(Dictionary<string, object?>? arguments) => Hide();
}
