/*
 * Loads a Lua hot fix into a running game and looks for its two effects in the chat, then lets the
 * server post calls into rooms and tries to join them. The hot fix must be in place before the
 * chat is opened. Call posts from the server's side and Join clicks the entry on the client's.
 */
using com.stonecrow.vyr.messages.chat.commonchat;
using LocalServer;

namespace Walks;

/// <summary>What a hot fix can do to the chat: pin a line, change words. And calls into rooms that only scripts can open.</summary>
internal sealed class ChatScriptsWalk : Walk
{
    /// <summary>
    /// Tabs other than General get an empty line. The brackets around gsub matter: it also returns
    /// the number of replacements, and they keep only the text.
    /// </summary>
    private const string HotFix = """
        function GameMain.GetTopChat(tab) return tab == "General" and "The server rests at eight" or "" end
        function GameMain.UpdateText(text) return (text:gsub("tank", "kitten")) end
        """;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        // StartGame runs the scripts anew, so the content has to be set before it.
        LuaManager.Instance.HotFixContent = HotFix;
        LuaManager.Instance.StartGame();
        Click("chatBar");
        WaitForText("The server rests at eight");
        Click("chat_window/inputPost");
        Type("My tank is hungry");
        Key(KeyCode.Enter);
        WaitForText("My kitten is hungry");
        Call("8¤ranking¤Who is the best?");
        Call("9¤doubleMatching¤Who joins me?");
        WaitForText("Who joins me?");
        Pass(0.5f);
        Picture("window");
        Join("best");
        WaitForText("This server doesn't offer that");
        Picture("ranked");
        Click(new Vector2(640, 40));
        Join("joins");
        WaitForText("Not open yet");
        // The emoticons answer with the same words, so the first message has to go before the
        // second can be told from it.
        WaitUntil("the message has gone", () => !Shows("Not open yet"));
        // Hidden, since no service has emoticons here.
        Find("chat_window").GetComponentsInChildren<UIButton>(true).First(button => button.Name == "emoticons").SetActive(true);
        Click("emoticons");
        WaitForText("Not open yet");
    }

    /// <summary>
    /// The words pick the entry by its post's text, so they must occur in one call only: "best" in
    /// the first, "joins" in the second.
    /// </summary>
    private void Join(string words) => ClickEntry<CommonChatItem>("general_window", item => item.Post.Text.Contains(words), "join");

    /// <summary>
    /// Goes to all players in the world, with the first commander as its sender and an id of its
    /// own from the store.
    /// </summary>
    private void Call(string text) => Server.Do(world => world.Send(world.Players, new CommonChatPostNotification(new CommonChatPost(text, World.Now)
    {
        Id = world.Store.NextId("post"),
        Sender = world.Describe(world.Commanders.All[0]),
    })));
}
