/*
 * Switches one account between its two commanders and compares id, side and credits afterwards.
 * Play first tries the change during a search, where it is refused, then makes it with a room
 * open, and finally goes back while the connection is cut. ChangeSide makes both real changes and
 * returns only when a new logon has led to the main screen.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>An account plays both sides: each has a commander with credits, rank and campaign of his own.</summary>
internal sealed class TwoSidesWalk : Walk
{
    /// <summary>
    /// The id under which the client knows the second commander; the first has 1.
    /// </summary>
    private const int Second = 50000001;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        RefuseDuringSearch();
        HoldRoom();
        ChangeSide("Resistance", isCut: false);
        ExpectEqual((Second, Fraction.RESISTANCE_ID), (MainUI.Player.Id, MainUI.Player.Fraction.Id), "the commander");
        Picture("resistance");
        // Read from the second commander before the gift. The first must show the same sum at the
        // end, so both have to start equal: with 500 each, he must have 500 and not 611.
        int credits = MainUI.Player.Credits;
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Credits, 111));
        ChangeSide("Confederation", isCut: true);
        ExpectEqual((1, credits), (MainUI.Player.Id, MainUI.Player.Credits), "the first commander and his credits");
    }

    private void OpenOtherSide()
    {
        Click("ProfileInfo/head");
        ClickText("The other side");
        Point("buttonChangeFraction");
    }

    private void RefuseDuringSearch()
    {
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        Point("stopSearchButton");
        Click("map_strategic/BtnBack");
        OpenOtherSide();
        Click("buttonChangeFraction");
        WaitForText("being sought");
        Picture("refused");
        Click("BtnHome");
        Click("tabBattle");
        // The refused change has left the search running; it has to be stopped, or the next change
        // would be refused too.
        Click("stopSearchButton");
        Click("map_strategic/BtnBack");
    }

    /// <summary>It lets him go when he changes the side.</summary>
    private void HoldRoom()
    {
        Click("tabModes");
        Click("panel_pvp/custom");
        WaitUntil("the room is open", () => Read("red1").Contains("Commander 1"));
        Click("BtnHome");
        WaitForText("Your room");
    }

    /// <summary>A cut at the worst moment changes nothing: the client asks again.</summary>
    private void ChangeSide(string faction, bool isCut)
    {
        OpenOtherSide();
        Click("buttonChangeFraction");
        if (isCut)
            Server.Do(world => world.PlayerOf(1)!.Session.Connection?.Close());
        // The old main screen may still be up just after the click, so the logon is awaited first;
        // otherwise the next wait could take the old screen for the new one.
        WaitUntil("another logon has begun", () => SceneLoader.ActiveScene.Contains("Logon"));
        WaitForMainScreen();
        WaitForText(faction);
    }
}
