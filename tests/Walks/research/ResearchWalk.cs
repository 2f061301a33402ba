/*
 * Plays the research page with one client, in the fixed order that Play sets. The steps build on
 * one another: the next one starts on the page and with the research, credits and rank that the
 * last one left, so moving or dropping one upsets those after it. Clicks drive the client. Where
 * time or money must be set, Server.Do changes the server's world, and the walk then waits until
 * the client shows the change.
 */
using LocalServer.Accounts;

namespace Walks;

/// <summary>
/// A player researches cheaper riflemen: it is paid once although the line is cut, goes on while the server is down, and is announced
/// when it is done. The next one is hurried and taken back for its credits, the strike silo's is hurried for gold, another is cancelled
/// and begun anew, and ends during a battle.
/// </summary>
internal sealed class ResearchWalk : Walk
{
    private const int RiflemanId = 30;

    /// <summary>
    /// Read anew from the client's profile at each use, so a step that compares before and after
    /// must keep the old value in a local first.
    /// </summary>
    private static int Credits => ClientContext.ActiveProfile!.Credits;

    protected override void Play()
    {
        StartAsNewPlayer();
        SkipGuide();
        Click("tabResearch");
        Click("pages/research");
        WaitForText("Cheaper production");
        Pass(1);
        PictureAtAllSizes("research", "panel_upgrades");
        LookAround();
        Begin();
        Finish();
        Hurry();
        TakeBack();
        OpenSilo();
        Cancel();
        FinishInBattle();
        RunOut();
    }

    private static int Price() => ClientMainContext.UnitPrototypes.Find(unit => unit.Id == RiflemanId)!.Price;

    /// <summary>
    /// Nothing is bought here. It ends on the units again, because Begin looks for the riflemen's
    /// research there.
    /// </summary>
    private void LookAround()
    {
        Click("spriteArmorType");
        Pass(0.5f);
        Picture("armour");
        ExpectEqual("", string.Join("; ", Tidiness.FindFaults([Find("window_hint"), Find("labelDescription")])), "what the hint covers");
        ClickText("Assault rifle");
        Pass(1);
        Picture("weapon");
        Click("buildingsToggle");
        WaitForText("Supply depot");
        Click("level1");
        Pass(0.5f);
        Picture("headquarters");
        ClickText("Barracks");
        Pass(0.5f);
        Picture("barracks");
        Wheel(new(120, 450), -20);
        ClickText("Satellite uplink");
        WaitForText("Strike clearance");
        Pass(1);
        Picture("building");
        Click("unitsToggle");
    }

    private void Begin()
    {
        ClickText("Cheaper production");
        Picture("offer");
        // Set before the click, so that the line breaks at the very request that buys.
        Server.CutAt<UpgradeRequest>();
        Click("buyAction");
        WaitForText("Reconnecting");
        WaitUntil("the research runs", () => IsShown("inProgressPanel"));
        // If the request were paid again after the reconnect, fewer than 1850 would be left.
        ExpectEqual(1850, Credits, "the credits");
        Picture("running");
    }

    private void Finish()
    {
        // Taken while the research still runs. Read after the notice, it would already be the
        // lower price, and the comparison below would fail.
        int price = Price();
        Click("BtnHome");
        Pass(1);
        Picture("home");
        HurryUntil("the research is done", () => IsShown("window_research_done"), 150);
        Picture("finished");
        Expect(Price() < price, "riflemen are cheaper");
        // Leads from home back to the research page, where Hurry goes on with the next level.
        ClickText("Show");
        WaitForText("1/3");
    }

    /// <summary>The next level of the riflemen needs a higher rank, so it is the scout car's turn.</summary>
    private void Hurry()
    {
        Click("buyAction");
        WaitForText("Needed first");
        ClickText("Scout car");
        ClickText("Faster production");
        Click("requiredUpgrades/item0");
        WaitForText("This is needed first");
        Picture("needed");
        ClickText("Cheaper production");
        Click("buyAction");
        WaitUntil("the next research runs", () => IsShown("inProgressPanel"));
        // Here the click alone finishes the research; in OpenSilo a question about gold comes
        // first.
        Click("upgradeAccelerateBig");
        WaitUntil("it is done", () => IsShown("window_research_done"));
        // Closing the notice leaves the page in place, and TakeBack takes back the research shown
        // there.
        ClickText("Close");
    }

    private void TakeBack()
    {
        // The refund must be exactly the 150 that the question names: 1000 credits before would
        // have to become 1150.
        int credits = Credits;
        Click("degradeAction");
        WaitForText("150 credits");
        Picture("take back");
        Click("window_dialog/buttonOk");
        WaitUntil("the credits are back", () => Credits == credits + 150);
    }

    /// <summary>It runs on the building's own page, too, and an advertisement would shorten it.</summary>
    private void OpenSilo()
    {
        GrantRank(3);
        RiseTo(3);
        Click("buildingsToggle");
        Wheel(new(120, 450), -20);
        ClickText("Satellite uplink");
        Click("panelResearch/buyAction");
        WaitUntil("the research runs", () => IsShown("panelBuildingInProgress"));
        Server.Do(world =>
        {
            var running = world.Accounts[1].Profile.RunningResearch;
            // A changed copy replaces the entry, and the message below reads the new finish from
            // the list. The 30 minutes are the 1800 seconds it reports. Both steps are needed: the
            // list holds the server's time, the message tells the client.
            running[0] = running[0] with { Finish = running[0].Finish.AddMinutes(-30) };
            world.PlayerOf(1)!.Send(new AdsAccelerateUpgradeAnswer
            {
                Upgrade = world.Content.Research.Find(running[0].LevelId), UpgFinish = running[0].Finish, SecondsAccelerated = 1800,
            });
        });
        WaitUntil("it is half done", () => Find("panelBuildingInProgress/progressBar").GetComponent<UIProgressBar>()!.Value >= 0.5f);
        Picture("silo");
        // With a known sum, a payment shows at the end as less than 50.
        SetGold(50);
        Click("panelBuildingInProgress/upgradeAccelerateBig");
        WaitForText("Finish now for");
        // Answers the confirmation with an empty notification, at which the client says that it
        // couldn't be finished. The script must stand before OK is clicked, and EndScript must
        // come before the second try, or that would fail in the same way.
        Server.Script<ConfirmAccelerateUpgradeRequest>((connection, _) => connection.Send(new UpgradeNotification()));
        Click("window_dialog/buttonOk");
        WaitForText("That could not be finished now.");
        Picture("not hurried");
        Server.EndScript();
        Click("window_dialog/buttonOk");
        Click("panelBuildingInProgress/upgradeAccelerateBig");
        WaitForText("Finish now for");
        Picture("hurry");
        Click("window_dialog/buttonOk");
        WaitUntil("it is done", () => IsShown("window_research_done"));
        WaitUntil("the gold is paid", () => ClientContext.Gold < 50);
        ClickText("Close");
    }

    private void Cancel()
    {
        // Noted before the purchase, so the wait below asks for the whole price back.
        int credits = Credits;
        ClickText("Cheaper production");
        Click("notFilfilledPanel/buyAction");
        Click("inProgressPanel/upgradeCancelPanel");
        Click("window_dialog/buttonOk");
        WaitUntil("it is cancelled", () => !IsShown("inProgressPanel"));
        WaitUntil("the credits are back", () => Credits == credits);
        // This one stays running: FinishInBattle takes it as the first entry of the server's list.
        Click("notFilfilledPanel/buyAction");
        WaitUntil("it runs again", () => IsShown("inProgressPanel"));
    }

    /// <summary>Nothing disturbs the battle; the notice comes when its result has been read.</summary>
    private void FinishInBattle()
    {
        Click("BtnHome");
        OpenWorldWar();
        Click("wwRegionInfo/startButton");
        WaitForBattle();
        Server.Do(world =>
        {
            var running = world.Accounts[1].Profile.RunningResearch;
            // Moves the finish to the present, so the research is due during the battle and nobody
            // has to wait for it.
            running[0] = running[0] with { Finish = LocalServer.World.Now };
        });
        GiveUpMatch();
        ReadResult("Defeat");
        Picture("result");
        CloseResult();
        WaitUntil("the research is announced", () => IsShown("window_research_done"));
        Picture("after the battle");
        ClickText("Show");
        WaitForText("1/3");
    }

    /// <summary>Who lacks credits is led to where they are sold.</summary>
    private void RunOut()
    {
        // Takes away as much as the client shows, so the server too comes to zero as long as both
        // counts agree.
        Server.Do(world => world.Balances.Add(world.Accounts[1], Balance.Credits, -Credits));
        // The client must know of the loss before the next click, or it would still take the
        // purchase for affordable.
        WaitUntil("there are no credits", () => Credits == 0);
        Click("notFilfilledPanel/buyAction");
        Click("window_dialog/buttonOk");
        WaitForText("Store");
        Pass(1);
        Picture("store");
    }
}
