/*
 * Leads a second player from a chat post to the clan of its writer, and then has both use the
 * clan's and the faction's channel. The walk's own game founds the clan and writes; bob reads,
 * applies through the card and receives. The two take turns, and a post is written before bob is
 * told to look for it.
 */
namespace Walks;

/// <summary>From a post to its writer's clan: a card leads to the application, and members have two more channels.</summary>
internal sealed class ClanTalkWalk : Walk
{
    private const string Clan = "Night Owls";

    protected override void Play()
    {
        StartAsNewPlayer();
        var bob = AddClient("bob");
        bob.Do(() => StartAsNewPlayer());
        GrantRank(LowestClanRank);
        Rise();
        bob.Do(Rise);
        // ClanWalk shows that founding uses up exactly this much.
        SetGold(60);
        FoundClan(Clan);
        Click("BtnHome");

        OpenChat();
        Write("We need more owls");
        bob.Do(() =>
        {
            OpenChat();
            WaitForText("We need more owls");
            Click("PostsReconstructor/senderName");
            WaitForText(Clan);
            Pass(0.5f);
            Picture("card");
            ClickText(Clan);
            Pass(1);
            Picture("ratings");
            Click("buttonApply");
            Acknowledge(Clan + " has your application");
        });

        Click("BtnHome");
        Click("tabClan");
        OpenClanTab(ClanTabCategory.Requests);
        ClickText("Commander 2");
        Click("acceptClanRequestButton");
        Acknowledge("is a member now");
        Click("BtnHome");
        Click("tabChat");
        Click("panel_new_chat/ClanTab");
        Write("Welcome!");
        bob.Do(() =>
        {
            Acknowledge(Clan + " has let you in");
            // Bob is on the home page with the chat closed, so the one post in the clan's channel
            // counts as unread. The count has to be checked before he opens the window.
            Click("BtnHome");
            WaitUntil("the unread post is counted", () => ClientContext.ChatData!.UnreadClanPostsAmount == 1);
            Pass(1);
            Picture("unread");
            Click("chatBar");
            Click("clan_item");
            WaitForText("Welcome!");
            Pass(0.5f);
            Picture("clan-window");
        });
        Click("panel_new_chat/FractionTab");
        Write("For the faction!");
        bob.Do(() =>
        {
            Click("fraction_item");
            WaitForText("For the faction!");
            Pass(0.5f);
            Picture("faction");
        });
    }

    private void Rise()
    {
        RiseTo(LowestClanRank);
        SkipGuide();
    }

    private void OpenChat()
    {
        Click("tabChat");
        // This belongs to the first opening; when Play comes back to the chat later, it clicks the
        // tab alone.
        ClickText("OK");
    }

    private void Write(string text)
    {
        Click("panel_new_chat/inputPost");
        Type(text);
        Key(KeyCode.Enter);
        // Waits until the post is in the writer's own list, so the other client isn't sent to look
        // too early.
        WaitForText(text);
    }
}
