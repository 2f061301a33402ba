/*
 * Breaks the connection at a purchase and kills the client after a crate, then checks the server's
 * books. The client runs as one of its own, named player, and acts through Do, while the checks
 * outside Do ask the server directly and therefore work even when no client is alive.
 */
namespace Walks;

/// <summary>Whatever ends in between, a purchase and a crate are paid once and bring their goods once.</summary>
internal sealed class BookedOnceWalk : Walk
{
    private const int Attack = 1;

    protected override void Play()
    {
        var player = AddClient("player");
        player.Do(() =>
        {
            StartAsNewPlayer();
            SkipGuide();
            Click("tabStore");
            WaitForText("Boosts");
        });
        // Has to be set before the click on the buy button, since it waits for that very request.
        Server.CutAt<BuyGoodsRequest>();
        player.Do(() =>
        {
            Click("buyButton");
            WaitForText("Bought");
        });
        // The player had 2 and bought 1. A request that was repeated and booked twice would make
        // 4.
        ExpectEqual(3, Server.Ask(world => world.Accounts[1].Profile.Boosts[Attack]), "one boost was bought");
        player.Do(() =>
        {
            Click("BtnHome");
            Click("tabCrates");
            ClickText("Free");
            Click("receiveButton");
        });
        // The client may be killed only when the prize is on the account; earlier there would be
        // nothing to come back to.
        WaitUntil("the prize is booked", () => Server.Ask(world => world.Accounts[1].Profile.Popups.Exists(popup => popup.Kind == "crate")));
        player.Kill();
        player.Start();
        player.Do(() =>
        {
            StartAsKnownPlayer();
            WaitForText("Claim", 30);
            Pass(1);
            Picture("prize");
            Click("receiveButton");
            WaitForText("Blue crate");
            Click("BtnBack");
            Find("tabCrates");
        });
        Expect(Server.Ask(world => !world.Accounts[1].Profile.Popups.Exists(popup => popup.Kind == "crate")), "the prize was shown once");
    }
}
