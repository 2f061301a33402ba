using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

public enum ModifyNewChatTab { General, Friend, PrivateChat, Clan, Fraction, System, Rule, Team }

/// <summary>The chat that opens over whatever is there. There is one for as long as the main scene lasts, made by the chat bar.</summary>
public sealed class GUIMainModifyNewChatWindow : SceneComponent
{
    private const int LobbyCallText = 30307, CustomCallText = 30305, BotCallText = 290204;

    private Action? m_action;

    [field: FromTemplate] public ModifyNewChatTabGeneral GeneralTab { get; private set; } = null!;
    [field: FromTemplate] public ModifyNewChatTabPrivateChat PrivateTab { get; private set; } = null!;
    [field: FromTemplate] public ModifyNewChatTabFriend FriendTab { get; private set; } = null!;
    [field: FromTemplate] public ModifyNewChatTabTeam TeamTab { get; private set; } = null!;
    [field: FromTemplate] public ModifyNewChatEnterPostWindow EnterPostWindow { get; private set; } = null!;
    [field: FromTemplate] public GUIMainNewPlayerInfoWindow PlayerInfoWindow { get; private set; } = null!;
    [FromTemplate] private UILabel m_center_tip = null!, m_common_bottom_label = null!;

    public ModifyNewChatTabBase? CurrentTab { get; private set; }

    public bool IsActive => SceneObject.ActiveInHierarchy;

    public void OnActivated()
    {
        TeamTab.SetActive(false);
        Open(GeneralTab);
        m_action = () => Track("panel_exit_chat_click", "mainPanel");
    }

    /// <summary>Called by its closing button, too.</summary>
    public void Hide()
    {
        DeselectTab();
        SceneObject.SetActive(false);
        var action = m_action;
        m_action = null;
        action?.SCSafeInvoke();
    }

    public void ClickTab(ModifyNewChatTabBase tab)
    {
        if (tab == CurrentTab)
            return;
        DeselectTab();
        CurrentTab = tab;
        tab.OnActivated();
    }

    /// <summary>Opens the room with that player, or a new one.</summary>
    /// <param name="onClosed">When the player closes the window.</param>
    public void GoPrivateChat(PublicProfile partner, Action? onClosed = null) => PrivateChat.Open(MainUI.Screen, partner, found =>
    {
        SelectPrivateTab(found);
        m_action = onClosed;
    });

    public void SelectPrivateTab(PublicProfile partner)
    {
        PrivateTab.SelectNext(partner);
        Open(PrivateTab);
    }

    /// <summary>Opens the talk of a custom room, which has its tab only then.</summary>
    public void ShowFromCustomRoom(Action? onClosed)
    {
        TeamTab.SetActive(true);
        Open(TeamTab);
        m_action = onClosed;
    }

    /// <summary>Calls players into a custom room, in the general channel.</summary>
    public void StartSendLobbyMsg(int roomId, string playname) => Call(roomId, LobbyCallText, playname);

    public void StartSendCustomMsg(int roomId, string nickname) => Call(roomId, CustomCallText, nickname);

    public void StartSendBotMsg(int roomId, string nickname) => Call(roomId, BotCallText, nickname, hasBots: true);

    public void QuickSendMessage(string text) => TeamTab.Send(text, isTemplate: true);

    public void ReceiveChatFromCustomRoom(JsonNode? line)
    {
        if (line != null)
            TeamTab.Take(line);
    }

    public void ClearTeamData() => TeamTab.Clear();

    /// <summary>Instead of posts.</summary>
    public void ShowCenter(string text) => Show(m_center_tip, text);

    /// <summary>Instead of the line to write in.</summary>
    public void ShowBottom(string text) => Show(m_common_bottom_label, text);

    public void HideAllWindows()
    {
        foreach (SceneComponent part in (SceneComponent[])[m_center_tip, m_common_bottom_label, EnterPostWindow, PlayerInfoWindow])
            part.SetActive(false);
    }

    public static void Track(string action, string value, PublicProfile? player = null) => SDKCtrl.Instance!.TrackCustomEventFlow(
        "panel_chat_event_id", action, value, player == null ? null : new Dictionary<string, object> { ["profileID"] = player.Id });

    protected override void OnCreated() => HideAllWindows();

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.JoinCustomRoom, OnRoomJoined);
        AudioHelper.PlaySound(AudioFile.PanelTransition.Int_transition4);
    }

    protected override void OnDisabled() => EventManager.SafeRemoveListener(EventID.JoinCustomRoom, OnRoomJoined);

    private static void Call(int roomId, int textId, string name, bool hasBots = false) =>
        new GeneralChannel().Post(MainUI.Screen, RoomCall.Write(roomId, hasBots, Texts.Format(textId, name)), null, _ => { });

    private static void Show(UILabel label, string text)
    {
        label.Text = text;
        label.SetActive(true);
    }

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
        CurrentTab = null;
        tab.OnDeactivated();
        HideAllWindows();
    }

    private void OnRoomJoined(Dictionary<string, object?>? arguments) => Hide();
}
