/*
 * Lets two clients talk, the walk's own player and bob, and checks each step on the side that has
 * to see it. The parts build on one another: bob's first post leads to his card, the card to a
 * private room, and the posts in that room are looked for again in MakeFriends and PartInAnger.
 * WriteOnPage posts from the chat page, WriteInWindow from the chat window. Steps of one client
 * wait for texts of the other, so the order in Play matters.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>Two players talk: in the general channel, from a name to a room of their own, and until one of them has had enough.</summary>
internal sealed class TalkWalk : Walk
{
    /// <summary>
    /// Number of the notice that begins with "The Confederation has taken".
    /// </summary>
    private const int RegionTakenText = 45052;
    private const int Pirate = 90;
    /// <summary>
    /// The other side waits for exactly these characters, so colour and icon tags in a post must
    /// appear as plain text.
    /// </summary>
    private const string Markup = "[ff0000]Hello #ico_gold#";

    protected override void Play()
    {
        Server.Do(world => world.Content.Profile.Languages.Add(new() { Id = Pirate, Name = "Pirate", Code = "en", Chat = Pirate }));
        var bob = AddClient("bob");
        // The own player starts before bob and so is account 1, bob account 2; the parts that
        // change the world rely on these numbers.
        StartAsNewPlayer();
        SkipGuide();
        // Has to come before bob writes anything, while the channels are still without company.
        LookAround();
        bob.Do(() =>
        {
            StartAsNewPlayer(joinsResistance: true);
            SkipGuide();
            Click("chatBar");
            LookForCompany();
            WriteInWindow(Markup);
            Pass(0.5f);
            Picture("window");
            Click("chat_window/buttonClose");
        });
        WaitForText(Markup);
        TalkAlone(bob);
        ChangeLanguage();
        UseScreenKeyboard();
        MakeFriends(bob);
        GetABan();
        ReadFurtherUp(bob);
        PartInAnger(bob);
    }

    /// <summary>Whoever is alone finds something to read in each channel.</summary>
    private void LookAround()
    {
        Click("tabChat");
        ClickText("OK");
        // GeneralTab stands last because bob's first post is awaited there.
        foreach (string tab in (string[])["FractionTab", "NationalTab", "ClanTab", "PrivateTab", "supportTab", "newsTab", "rulesTab", "GeneralTab"])
        {
            Click("panel_new_chat/" + tab);
            Pass(1);
            Picture("alone-" + tab);
        }
    }

    /// <summary>Tabs that have nothing for a newcomer lead to those that have.</summary>
    private void LookForCompany()
    {
        Click("fraction_item");
        Pass(0.5f);
        Picture("no-clan");
        Click("no_clan_tip/act");
        WaitForText("Apply");
        Click("friend_item");
        Pass(0.5f);
        Picture("no-friends");
        // This button leads on to the channel in which the caller then writes the first post.
        Click("nobody_tip/act");
    }

    private void ChangeLanguage()
    {
        Click("panel_new_chat/NationalTab");
        WriteOnPage("Anybody here?");
        Click("NationalTab/choose");
        ClickText("Pirate");
        Click("window_select_chat_language/buttonOk");
        // The own post belongs to the old language's channel, so its disappearance shows that the
        // channel has changed and not just the tab's title.
        WaitUntil("he has left the others", () => Read("NationalTab").Contains("Pirate") && !Shows("Anybody here?"));
        Pass(0.5f);
        Picture("language");
        Click("panel_new_chat/GeneralTab");
    }

    /// <summary>Whoever has no keys answers with the text that begins with a name.</summary>
    private void UseScreenKeyboard()
    {
        // Bob gets his premium straight on the server, so that his badge can be checked beside his
        // name in the answer.
        Server.Do(world => (world.Accounts[2].ShowsPremium, world.Accounts[2].PremiumEnd) = (true, DateTime.MaxValue));
        ClientConfiguration.UsesScreenKeyboard = true;
        // Leaving the tab and returning makes it show its posts under the changed setting; the
        // same is done after switching back.
        Click("panel_new_chat/ClanTab");
        Click("panel_new_chat/GeneralTab");
        WaitForText(Markup);
        Pass(0.5f);
        Picture("without-keys");
        Click("PostsReconstructor/answer");
        // Begins with a blank because the answer button has already put the name into the line.
        Type(" well met");
        Picture("screen-keyboard");
        Key(KeyCode.Enter);
        WaitForText("well met");
        Expect(IsShown("PostsReconstructor/iconPremiumReceiver"), "he is named, with his badge");
        Pass(0.5f);
        Picture("answer");
        ClientConfiguration.UsesScreenKeyboard = false;
        Click("panel_new_chat/ClanTab");
        Click("panel_new_chat/GeneralTab");
    }

    /// <summary>From a name in a post to his card, and from there to a room of two. He hears of it on his home page.</summary>
    private void TalkAlone(OtherClient bob)
    {
        Click("PostsReconstructor/senderName");
        // The card opens before the server has told whether bob is online.
        WaitUntil("the server knows that he is there", () => Find("PlayerInfo").GetComponentInChildren<GUIMainPlayerInfoSubBasic>(true)!.State == ProfileChangeState.ONLINE);
        Pass(0.5f);
        PictureAtAllSizes("card", "panel_new_chat");
        Click("goPrivateButton3");
        WriteOnPage("Come over here");
        Pass(0.5f);
        PictureAtAllSizes("private-room", "panel_new_chat");
        bob.Do(() =>
        {
            WaitForText("Come over here");
            Picture("popup");
            Click("goToChat");
            // On his first visit to the chat page bob has to confirm the rules, as LookAround did
            // for the other.
            ClickText("OK");
            WaitUntil("the room has opened", () => IsShown("panel_new_chat/EnterPostPanel"));
            WriteOnPage("On my way");
        });
        WaitForText("On my way");

        // What is on its way when the line breaks arrives all the same, and once.
        Server.Cut();
        bob.Do(() =>
        {
            WriteOnPage("Wait for me");
            // Leaves bob on the home page, where MakeFriends begins with the chat bar.
            Click("BtnBack");
        });
        WaitForText("Wait for me");
        // "Come over here", "On my way" and "Wait for me": a post lost at the cut would leave two,
        // one delivered twice would make four.
        ExpectEqual(3, MainUI.Screen.GUIDispatcher.ChatWindow!.GetComponentsInChildren<GUIMainNewChatPost>().Count(), "the posts in their room");
    }

    private void MakeFriends(OtherClient bob)
    {
        bob.Do(() =>
        {
            Click("chatBar");
            Click("private_chat_item");
            WaitForText("On my way");
            Pass(0.5f);
            PictureAtAllSizes("window-private", "chat_window");
            Click("leftWindow/state_label");
            Click("add_friend");
            WaitUntil("she is his friend", () => IsShown("friend_chat") || !IsShown("add_friend"));
            Pass(0.5f);
            Picture("window-card");
            Click("PlayerInfoWindow/close");
            Click("friend_item");
            WaitForText("Online");
            Pass(0.5f);
            Picture("friends");
            // The tab is open before the notice is added below, so bob has to see it arrive.
            Click("system_item");
            WaitForText("News of the war will appear here");
        });
        Server.Do(world => world.Notices.Add(RegionTakenText, "#17061"));
        bob.Do(() =>
        {
            WaitForText("The Confederation has taken");
            Pass(0.5f);
            Picture("notices");
            Click("clan_item");
            Pass(1);
            Picture("clans");
        });
    }

    /// <summary>Six lines at once are too many.</summary>
    private void GetABan()
    {
        Click("panel_new_chat/GeneralTab");
        WaitForText(Markup);
        // Lets time pass after the earlier posts, so that the lines that follow are what brings
        // the ban.
        Pass(10);
        for (int i = 1; i <= 5; i++)
            WriteOnPage($"Line {i}");
        // Sent by hand because WriteOnPage waits for an empty line, and a refused text stays where
        // it is.
        Click("panel_new_chat/inputPost");
        Type("Line 6");
        Key(KeyCode.Enter);
        WaitForText("You can't write for");
        Pass(0.5f);
        Picture("banned");
        ClickText("OK");
        ExpectEqual("Line 6", Find("panel_new_chat/inputPost").GetComponent<UITextField>()!.Value, "what was refused is still in the line");
        // The ban is lifted on the server; then the refused line is sent by button, without typing
        // it again.
        Server.Do(world => world.PlayerOf(1)!.Account.ChatBan = default);
        Click("EnterPostPanel/send");
        WaitUntil("his posts are no longer grey", () => !MainUI.Screen.GUIDispatcher.ChatWindow!.TabsReconstructor.GeneralTab.IsProfileBanned(MainUI.Player));
    }

    /// <summary>Whoever does so is left there, and finds what has been written meanwhile at the end.</summary>
    private void ReadFurtherUp(OtherClient bob)
    {
        // Nine times 20 characters less the last blank make 179, long enough to fill several
        // lines.
        WriteOnPage(string.Concat(Enumerable.Repeat("It is a long story. ", 9)).Trim());
        bob.Do(() =>
        {
            Click("general_item");
            WaitForText("It is a long story");
            // Scrolls up until the first post is seen. Bob stays there, so "The end" must be
            // counted as one new post and not pull him down.
            Wheel(Point("general_window/msg"), 20);
            WaitForText(Markup);
        });
        WriteOnPage("The end");
        bob.Do(() =>
        {
            WaitForText("New posts: 1");
            Picture("further-up");
            Wheel(Point("general_window/msg"), -20);
            WaitForText("The end");
            WaitUntil("nothing waits", () => !IsShown("unReadBtn"));
        });
    }

    private void PartInAnger(OtherClient bob)
    {
        Click("panel_new_chat/PrivateTab");
        WaitForText("On my way");
        Click("PrivateReconstructor/labelPlayerName");
        Click("ignoreButton2");
        ClickText("Ignore");
        WaitForText("You are talking with nobody yet");
        bob.Do(() =>
        {
            Click("private_chat_item");
            // Written by hand, since this post is to be refused and WriteInWindow waits for its
            // text.
            Click("chat_window/inputPost");
            Type("Are you there?");
            Key(KeyCode.Enter);
            WaitForText("You can't talk with this player");
            Picture("refused");
            ClickText("OK");
        });
    }

    /// <summary>
    /// Only for posts that the server accepts: the emptied line is the sign that the text has gone
    /// out, and after it the post itself must appear.
    /// </summary>
    private void WriteOnPage(string text)
    {
        Click("panel_new_chat/inputPost");
        Type(text);
        Key(KeyCode.Enter);
        WaitUntil("the line is free again", () => Find("panel_new_chat/inputPost").GetComponent<UITextField>()!.Value == "");
        WaitForText(text);
    }

    private void WriteInWindow(string text)
    {
        Click("chat_window/inputPost");
        Type(text);
        Key(KeyCode.Enter);
        WaitForText(text);
    }
}
