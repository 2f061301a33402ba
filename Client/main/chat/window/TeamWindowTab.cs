/*
 * Sends and shows the talk of the player's custom room. The tab passes typed text to the room
 * chat, while the window stores each received post before deciding whether to draw it. Show
 * replays the stored posts, and posts that come while the window is active are drawn at once.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The talk of those who sit in the player's custom room.</summary>
public sealed class ModifyNewChatTabTeam : ModifyNewChatTabBase, ICanWriteMessages
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Team;

    public override void OnActivated()
    {
        base.OnActivated();
        ChatWindow.EnterPostWindow.Show(this);
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent)
    {
        SendTeamMsg(text, isTemplate: false);
        onSent();
    }

    public void SendTeamMsg(string text, bool isTemplate)
    {
        // The room id comes from the custom window, so nothing is sent unless that window is
        // alive.
        if (MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms))
            Module.SendMsgInRoomChat(text, rooms.GetRoomId(), false, isTemplate);
    }
}

/// <summary>Its lines come through the room, also while the window is closed.</summary>
public sealed class ModifyNewChatTeamWindow : ModifyNewChatCommonWindow
{
    private readonly List<ChatPost> m_lines = [];

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        AddPostList(m_lines);
    }

    public void CachePost(JsonNode line)
    {
        // The time is text holding Unix seconds and is kept as UTC. A line without content, time
        // or postid throws here, before anything is stored.
        var post = new CommonChatPost(line["content"]!.ToString(), DateTimeOffset.FromUnixTimeSeconds(long.Parse(line["time"]!.ToString())).UtcDateTime)
        {
            Id = (int)line["postid"]!,
            Sender = ChatRules.Describe(line),
        };
        m_lines.Add(post);
        // The post is already stored, so one that comes while the window is hidden appears at the
        // next Show.
        if (!SceneObject.ActiveInHierarchy)
            return;
        if (ChatRules.IsOwn(post.Sender))
            AddPostList([post]);
        else
            AddPost(post);
    }

    public void ClearTeamData()
    {
        // The stored posts must go too, or the next Show would bring them back.
        m_lines.Clear();
        Clear();
    }
}
