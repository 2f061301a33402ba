using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>The talk of those who sit in the player's custom room. Its lines come through the room, also while the window is closed.</summary>
public sealed class ModifyNewChatTabTeam : ModifyNewChatTabBase, ICanWriteMessages
{
    private readonly List<ChatPost> m_lines = [];

    [FromTemplate] private ModifyNewChatCommonWindow m_posts = null!;

    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Team;

    public override void OnActivated()
    {
        base.OnActivated();
        m_posts.Clear(this);
        m_posts.Add(m_lines);
        ChatWindow.EnterPostWindow.Show(this);
    }

    public void TryToSendMessage(string text, PublicProfile? receiver, Action onSent)
    {
        Send(text, isTemplate: false);
        onSent();
    }

    public void Send(string text, bool isTemplate)
    {
        if (MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms))
            Module.SendMsgInRoomChat(text, rooms.GetRoomId(), false, isTemplate);
    }

    public void Take(JsonNode line)
    {
        var post = new CommonChatPost(line["content"]!.ToString(), DateTimeOffset.FromUnixTimeSeconds(long.Parse(line["time"]!.ToString())).UtcDateTime)
        {
            Id = (int)line["postid"]!,
            Sender = ChatRules.Describe(line),
        };
        m_lines.Add(post);
        if (IsOpen)
            m_posts.Add([post]);
    }

    public void Clear()
    {
        m_lines.Clear();
        if (IsOpen)
            m_posts.Clear(this);
    }
}
